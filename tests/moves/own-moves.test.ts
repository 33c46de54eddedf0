import { expect, test } from "vitest";
import { recover } from "../../src/battle/phases/healing/party-heal-phase";
import { SwitchType } from "../../src/core/enums/battle";
import { MoveId } from "../../src/core/enums/move-id";
import { phases } from "../../src/core/phase";
import { addHeldItem } from "../../src/items/give";
import { getSessionSaveData, parseSessionData } from "../../src/save/game-data/session-record";
import { fight, type Fighter, foe, mine, switchTo, use, wait } from "../headless/fight";

test("an ability forced on a creature reshapes its stats until it leaves the field", async () => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50],
      ["SOOTKIN", 50],
    ],
    foes: [["TATTLET", 50]],
    double: false,
  });
  const victim = battle.critter(mine(0));
  const before = [...victim.stats];
  await battle.turn(wait(), use("FAN"));
  expect(victim.stats).not.toEqual(before);
  await battle.turn(switchTo(mine(1)));
  expect(victim.stats).toEqual(before);
});

test("a rest restores a creature's own moves, too, while it knows another's", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["TATTLET", 50]] });
  const member = battle.scene.party[0]!;
  const [own] = member.moveset;
  own!.usePp(5);
  await battle.turn(use("TRANSFORM"), wait());
  expect(member.getMoveset()).not.toContain(own);
  recover(member);
  expect(own!.ppUsed).toBe(0);
});

test("a Sketch that was only borrowed leaves a creature its own moves", async () => {
  const battle = await fight({
    mine: [["SHELLIP", 50, { moves: ["TRANSFORM", "SURF"] }]],
    foes: [
      ["BRUSHET", 50, { moves: ["SKETCH"] }],
      ["TATTLET", 50],
    ],
  });
  const member = battle.scene.party[0]!;
  const own = [...member.moveset];
  await battle.turn(use("TRANSFORM", foe(0)), wait(), use("GROWL"));
  await battle.turn(use("SKETCH", foe(1)), wait(), use("GROWL"));
  expect([member.moveset, member.getMoveset()[0]!.moveId]).toEqual([own, MoveId.GROWL]);
});

test("a called legend fights on, but no save keeps it", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["TATTLET", 50]] });
  await battle.turn(use("JIEHU"));
  expect(battle.scene.getPlayerParty()).toHaveLength(2);
  expect(battle.scene.getPlayerField()).toHaveLength(2);
  expect(getSessionSaveData().party.map(({ species }) => species)).toEqual([battle.critter(mine(0)).species.speciesId]);
  expect(battle.hp(foe(0))).toBeGreaterThan(0);
});

test("a save keeps a called legend while nobody else can fight, with all that it holds", async () => {
  const fallen: Fighter = ["SHELLIP", 50, { hp: 0 }];
  const caller: Fighter = ["SHELLIP", 50, { hp: 1, items: ["LEFTOVERS"] }];
  const battle = await fight({
    mine: [caller, fallen, fallen, fallen, fallen, fallen],
    foes: [["TATTLET", 50]],
    double: false,
  });
  const { id } = battle.critter(mine(0));
  await battle.turn(use("JIEHU"), use("TACKLE"));
  const legend = battle.scene.party.find(({ hp }) => hp > 0)!;
  addHeldItem(legend, "SHELL_BELL");
  const { party, modifiers } = parseSessionData(JSON.stringify(getSessionSaveData()));
  expect(party.filter(({ hp }) => hp! > 0)).toHaveLength(1);
  expect([party.length, modifiers.map(({ args, isTransferable = true }) => [args[0], isTransferable])]).toEqual([
    7,
    [
      [id, true],
      [legend.id, false],
      [legend.id, true],
    ],
  ]);
});

test("what a called legend was given while it fought alone stays with the party when it goes", async () => {
  const one: Fighter = ["SHELLIP", 50];
  const legend: Fighter = ["SHELLIP", 50, { items: ["LEFTOVERS", "SHELL_BELL"] }];
  const battle = await fight({ mine: [legend, one], foes: [["TATTLET", 50]], double: false });
  battle.critter(mine(0)).customCritterData.jiehuReleaseOnExit = true;
  await battle.turn(switchTo(mine(1)));
  expect(battle.scene.getPlayerParty()).toHaveLength(1);
  expect(battle.scene.modifiers.map(({ type }) => type.id)).toEqual(["LEFTOVERS", "SHELL_BELL"]);
});

test("a called legend is nobody's twin, though it is born of the same draws as its enemy", async () => {
  const callAgainst = async (enemyId?: number): Promise<number> => {
    const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["TATTLET", 50]] });
    const enemy = battle.critter(foe(0));
    enemy.id = enemyId ?? enemy.id;
    await battle.turn(use("JIEHU"));
    return battle.scene.party[1]!.id;
  };
  const id = await callAgainst();
  expect(await callAgainst()).toBe(id);
  expect(await callAgainst(id)).not.toBe(id);
});

test("a called legend that has followed a fallen partner stays", async () => {
  const one: Fighter = ["SHELLIP", 50];
  const battle = await fight({ mine: [one, ["WIMBLE", 50, { hp: 1 }]], foes: [one, one] });
  await battle.turn(use("JIEHU"), wait(), use("TACKLE", mine(1)));
  expect(battle.scene.getPlayerField().map((member) => member.isActive(true))).toEqual([true, true]);
  expect(battle.phases.filter((name) => name === "PostSummonPhase")).toHaveLength(1);
});

test("a waiting switch brings whom it named, though a guest before them has left the party", async () => {
  const names = ["SHELLIP", "WIMBLE", "HEDLIN", "EBBIN"] as const;
  const battle = await fight({ mine: names.map((name) => [name, 50]), foes: [["TATTLET", 50]], double: false });
  const { scene } = battle;
  const [, guest, named] = scene.getPlayerParty();
  scene.unshiftPhase(phases.create("SwitchSummonPhase", SwitchType.SWITCH, 0, 2, { doReturn: true }));
  scene.removeCritterFromPlayerParty(guest!);
  await battle.turn(wait());
  expect(scene.getPlayerField()[0]!.name).toBe(named!.name);
});

test("both of a pair are called back, though the first is a guest and leaves the party", async () => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50],
      ["WIMBLE", 50],
      ["EBBIN", 50],
    ],
    foes: [
      ["TATTLET", 50],
      ["TATTLET", 50],
    ],
  });
  const { scene } = battle;
  const [guest, partner] = scene.getPlayerParty();
  guest!.customCritterData.jiehuReleaseOnExit = true;
  const returns = [0, 1].map((slot) => phases.create("ReturnPhase", slot));
  scene.removeCritterFromPlayerParty(guest!);
  expect(returns[1]!.getCritter()).toBe(partner);
});
