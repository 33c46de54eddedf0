import { expect, test, vi } from "vitest";
import { sendOutParty } from "../../src/battle/phases/wave/sending-out";
import { BattleType, FieldPosition } from "../../src/core/enums/battle";
import { WeatherType } from "../../src/core/enums/world";
import { t } from "../../src/core/text/i18n";
import {
  type Fight,
  type Fighter,
  fight,
  mine,
  type Order,
  squad,
  switchTo,
  type Traits,
  use,
  wait,
} from "../headless/fight";

const one = (traits: Traits = {}): Fighter => ["SHELLIP", 50, traits];
const names = (battle: Fight): (string | false)[] =>
  battle.scene.party.map((member) => member.isOnField() && member.getNameToRender());

test("who has left a place comes back when the only reserve has come in for one who fell", async () => {
  const timid: Traits = { ability: "FAINT_HEART", hp: 80, stats: { HP: 150 } };
  const battle = await fight({ mine: [one({ hp: 1 }), ["WIMBLE", 50, timid], ["EBBIN", 50]], foes: [one()] });
  battle.scene.arena.trySetWeather(WeatherType.SANDSTORM, false);
  await battle.turn();
  expect([names(battle), battle.left]).toEqual([["Ebbin", "Wimble", false], []]);
});

test("the guest of the last one who can fight goes on alone when its host falls", async () => {
  const battle = await fight({ mine: [one({ hp: 1 }), one({ hp: 0 })], foes: [one()], double: false });
  const [host] = battle.scene.party;
  await battle.turn(use("JIEHU"), use("TACKLE"));
  expect(host!.isFainted()).toBe(true);
  expect(names(battle).filter(Boolean)).toHaveLength(1);
  expect(battle.left).not.toContain("GameOverPhase");
});

test("after a double battle the second is called back and stands in for a first whom a challenge bars", async () => {
  const battle = await fight({ mine: [one(), ["WIMBLE", 50]], foes: [one()], double: true });
  vi.spyOn(battle.scene.party[0]!, "isAllowedInBattle").mockReturnValue(false);
  battle.battle.double = false;
  const waiting = battle.scene.phaseQueue.splice(0);
  sendOutParty(false);
  battle.scene.phaseQueue.push(...waiting);
  await battle.turn();
  expect(names(battle)).toEqual(["Wimble", false]);
});

test.each([false, true])(
  "who is left of a pair begins the next wave in the middle, double: %s, with its wish",
  async (double) => {
    const battle = await fight({ mine: [one({ hp: 1 }), one({ hp: 9 })], foes: [one({ hp: 1, status: "POISON" })] });
    const last = battle.scene.party[1]!;
    await battle.turn(wait(), use("WISH"), use("TACKLE", mine(0)));
    expect(battle.left).toEqual(["NewBattlePhase"]);
    battle.battle.double = double;
    const waiting = battle.scene.phaseQueue.splice(0);
    sendOutParty(false);
    battle.scene.phaseQueue.push(...waiting);
    await battle.turn();
    expect([last.fieldPosition, last.hp > 9]).toEqual([FieldPosition.CENTER, true]);
  },
);

const { LEFT, RIGHT, CENTER } = FieldPosition;
test.each<[name: string, pair: Traits[], moves: Order[], battleType: BattleType, positions: FieldPosition[]]>([
  [
    "who is revived when its partner has fallen",
    [{ hp: 1 }, { hp: 1, items: ["REVIVER_SEED"] }],
    [wait(), wait(), use("ICY_WIND")],
    BattleType.WILD,
    [CENTER],
  ],
  ["who has called a legend to its side", [{}, { hp: 0 }], [use("JIEHU")], BattleType.WILD, [LEFT, RIGHT]],
  [
    "who has made way for a legend beside an empty place",
    [{}, { hp: 0 }],
    [use("JIEHU")],
    BattleType.TRAINER,
    [LEFT, RIGHT],
  ],
])("%s has its place when the next turn begins", async (_name, pair, moves, battleType, positions) => {
  const battle = await fight({ mine: pair.map(one), foes: [one()], double: true });
  battle.battle.battleType = battleType;
  await battle.turn(...moves);
  await battle.turn();
  const standing = battle.scene.getPlayerField().filter((member) => member.isOnField());
  expect(standing.map((member) => member.fieldPosition)).toEqual(positions);
  expect(standing[0]).toBe(battle.scene.party[0]);
});

test("who has left a doll to another comes back to its own place", async () => {
  const battle = await fight({ mine: [one(), one()], foes: [one()], double: false });
  const [first] = battle.scene.party;
  const { x, y } = first!;
  await battle.turn(use("SHED_TAIL"));
  await battle.turn(switchTo(mine(1)));
  expect(first).toMatchObject({ x, y });
});

test("a squad of which nobody may take the field has lost", async () => {
  const battle = await squad({ mine: [["TIDRIN", 50]], foes: [one()], lit: { TIDRIN: 1 } });
  await battle.turn();
  expect(battle.left).toEqual(["GameOverPhase"]);
});

test.each([
  ["BATON_PASS", true],
  ["TELEPORT", true],
  ["HEALING_WISH", false],
] as const)("with only a supporter behind a squad, %s works: %s", async (move, works) => {
  const battle = await squad({ mine: [one(), one(), one(), one(), ["TIDRIN", 50]], foes: [one()], lit: { TIDRIN: 1 } });
  await battle.turn(use(move));
  expect(battle.texts.includes(t("battle:attackFailed"))).toBe(!works);
});

test("a squad closes its ranks behind a member that has left it since the last wave", async () => {
  const battle = await squad({ mine: [one(), one(), one()], foes: [one()] });
  const { party } = battle.scene;
  await battle.turn();
  const last = party[2]!;
  party.splice(1, 1);
  sendOutParty(false);
  expect(last.fieldPosition).toBe(FieldPosition.PLAYER_SLOT_2);
});

test("whoever has made way in a squad can come back for another in the same round", async () => {
  const names = ["SHELLIP", "EBBIN", "WIMBLE", "HEDLIN", "SOOTKIN"] as const;
  const battle = await squad({ mine: names.map((name, i) => [name, 50, { stats: { SPD: 90 - i } }]), foes: [one()] });
  await battle.turn(switchTo(mine(4)), switchTo(mine(4)));
  expect(battle.scene.party.map((member) => member.getNameToRender())).toEqual([
    "Sootkin",
    "Shellip",
    "Wimble",
    "Hedlin",
    "Ebbin",
  ]);
});

test("the only one to be revived has a row on the party screen, also with a guest in the party", async () => {
  const battle = await fight({
    mine: [one(), one({ hp: 0 }), one(), one(), one(), one(), one()],
    foes: [one()],
    double: false,
  });
  const { party } = battle.scene;
  const [fallen] = party.splice(1, 1);
  party.push(fallen!);
  await battle.turn(use("REVIVAL_BLESSING"));
  expect(fallen!.isFainted()).toBe(false);
});
