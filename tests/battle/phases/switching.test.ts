import { expect, test, vi } from "vitest";
import { ArenaTagSide, ArenaTagType } from "../../../src/core/enums/arena-tag-type";
import { BattleType, SwitchType } from "../../../src/core/enums/battle";
import { BattlerTagType } from "../../../src/core/enums/battler-tag-type";
import { Stat } from "../../../src/core/enums/creature";
import { GameModes } from "../../../src/core/enums/run";
import { TrainerSlot } from "../../../src/core/enums/trainer";
import { phases } from "../../../src/core/phase";
import { getStatKey } from "../../../src/core/rules/stats";
import { t } from "../../../src/core/text/i18n";
import { type Fight, type Fighter, fight, foe, mine, switchTo, type Traits, use, wait } from "../../headless/fight";

const twoOfMine = (first: Traits = {}, second: Traits = {}): Promise<Fight> =>
  fight({
    mine: [
      ["SHELLIP", 50, first],
      ["WIMBLE", 50, second],
    ],
    foes: [["WIMBLE", 50]],
    double: false,
  });

test.each([
  ["BATON_PASS", 2, true],
  ["U_TURN", 0, false],
] as const)("%s leaves the next one stages of %i", async (move, stages, isPassed) => {
  const battle = await twoOfMine();
  const [leaver, newcomer] = battle.scene.party;
  leaver!.setStatStage(Stat.ATK, 2);
  leaver!.addTag(BattlerTagType.CRIT_BOOST);
  battle.critter(foe(0)).addTag(BattlerTagType.SYRUP_BOMB, 3, { sourceId: leaver!.id });
  battle.critter(foe(0)).addTag(BattlerTagType.TRAPPED, 0, { sourceId: leaver!.id });
  await battle.turn(use(move));
  expect(battle.critter(mine(0))).toBe(newcomer);
  expect(newcomer!.getStatStage(Stat.ATK)).toBe(stages);
  expect(!!newcomer!.getTag(BattlerTagType.CRIT_BOOST)).toBe(isPassed);
  const tags = battle.critter(foe(0)).summonData!.tags.map(({ tagType, sourceId }) => [tagType, sourceId]);
  expect(tags).toEqual(isPassed ? [[BattlerTagType.SYRUP_BOMB, newcomer!.id]] : []);
  expect([leaver!.isOnField(), leaver!.getStatStage(Stat.ATK)]).toEqual([false, 0]);
});

test.each([GameModes.CLASSIC, GameModes.QORVA])(
  "whoever an attack brings in, or anew, is hurt by spikes only while an enemy stands: mode %i",
  async (mode) => {
    const fighter: Fighter = ["WIMBLE", 50, { stats: { HP: 80 } }];
    for (const [hp, left] of [
      [900, 70],
      [1, 80],
    ] as const) {
      const foes: Fighter[] = [["WIMBLE", 50, { stats: { HP: 900 }, hp }]];
      const battle = await fight({ mine: [fighter, fighter], foes, double: false, mode });
      battle.scene.arena.addTag(ArenaTagType.SPIKES, 0, { sourceId: 0, side: ArenaTagSide.PLAYER });
      await battle.turn(use("U_TURN", foe(0)));
      expect(battle.hp(mine(0))).toBe(left);
    }
  },
);

test("only a switch before the wave leaves the whole first turn to the newcomer", async () => {
  const during = await twoOfMine();
  await during.turn(switchTo(mine(1)));
  const turnCount = during.critter(mine(0)).battleSummonData!.turnCount;
  const before = await twoOfMine({ ability: "FAINT_HEART" });
  before.scene.unshiftPhase(phases.create("SwitchSummonPhase", SwitchType.INITIAL_SWITCH, 0, 1, { doReturn: true }));
  await before.turn(wait());
  expect([turnCount, before.critter(mine(0)).battleSummonData!.turnCount]).toEqual([1, 2]);
});

test("whoever a trainer's creature makes way for comes once, also when the price of its move drives it out as well", async () => {
  const battle = await fight({
    mine: [["SHELLIP", 50]],
    foes: [
      ["WIMBLE", 50, { ability: "FAINT_HEART" }],
      ["EBBIN", 50],
    ],
    double: false,
  });
  battle.battle.battleType = BattleType.TRAINER;
  await battle.turn(wait(), use("SHED_TAIL"));
  expect(battle.texts.filter((text) => text.includes("sent out"))).toHaveLength(1);
});

test("the next who can fight comes in place of one who cannot", async () => {
  const battle = await twoOfMine({ hp: 0 }, { items: ["LEFTOVERS"] });
  const [fainted, standing] = battle.scene.party;
  battle.scene.unshiftPhase(phases.create("SummonPhase", 0));
  await battle.turn(wait());
  expect(battle.scene.party).toEqual([standing, fainted]);
  expect([standing!.isOnField(), fainted!.isOnField()]).toEqual([true, false]);
});

test("nobody is called back for one who cannot come", async () => {
  const battle = await twoOfMine({}, { hp: 0 });
  const [standing] = battle.scene.party;
  battle.scene.unshiftPhase(phases.create("SwitchSummonPhase", SwitchType.SWITCH, 0, 1, { doReturn: true }));
  await battle.turn(wait());
  expect(battle.texts).toEqual([]);
  expect([battle.critter(mine(0)), standing!.isOnField()]).toEqual([standing, true]);
});

test("with the firefighter left on the bench, the heat raises a stat that has a name", async () => {
  const battle = await twoOfMine({}, { ability: "FIREFIGHTER" });
  await battle.turn(wait(), use("FLAMETHROWER"));
  const raised = battle.critter(mine(0)).getStatStages().indexOf(1) + 1;
  const statName = t(getStatKey(raised));
  expect(battle.texts).toContain(t("abilityTriggers:firefighterStatBoost", { critterName: "Shellip", statName }));
});

test("where a squad has fewer fighters than places, nobody comes twice", async () => {
  const battle = await fight({
    mine: [
      ["CHALMARE", 50],
      ["SHELLIP", 50],
    ],
    foes: [["WIMBLE", 50]],
    mode: GameModes.QORVA,
  });
  battle.scene.unshiftPhase(phases.create("SummonPhase", 0), phases.create("SummonPhase", 1));
  await battle.turn();
  expect(battle.texts).toEqual([t("battle:playerGo", { critterName: "Shellip" })]);
});

test("two places that were promised the same reserve are both filled", async () => {
  const shellip: Fighter = ["SHELLIP", 50];
  const battle = await fight({ mine: [shellip, shellip, shellip], foes: [shellip, shellip] });
  for (const place of [0, 1]) {
    battle.critter(mine(place)).leaveField();
  }
  battle.critter(mine(0)).hp = 0;
  const send = (place: number) => phases.create("SwitchSummonPhase", SwitchType.FORCE_SWITCH, place, 2);
  battle.scene.unshiftPhase(send(0), send(1));
  await battle.turn();
  expect(battle.scene.party.map((member) => member.isOnField())).toEqual([true, true, false]);
});

test("no firefighter is offered for one whom the fire has felled", async () => {
  const battle = await twoOfMine({ hp: 1 }, { ability: "FIREFIGHTER" });
  await battle.turn(wait(), use("FLAMETHROWER"));
  expect(battle.phases).toContain("FaintPhase");
  expect(battle.phases).not.toContain("FirefighterChoicePhase");
});

test("a firefighter comes in only for another of its own trainer", async () => {
  const shellip: Fighter = ["SHELLIP", 50];
  const battle = await fight({
    mine: [shellip, shellip],
    foes: [shellip, shellip, ["SHELLIP", 50, { ability: "FIREFIGHTER" }]],
  });
  battle.battle.battleType = BattleType.TRAINER;
  const [first, second, reserve] = battle.battle.enemyParty;
  first!.trainerSlot = TrainerSlot.TRAINER;
  second!.trainerSlot = reserve!.trainerSlot = TrainerSlot.TRAINER_PARTNER;
  const countChoices = (): number => battle.phases.filter((name) => name === "FirefighterChoicePhase").length;
  await battle.turn(use("FLAMETHROWER", foe(0)));
  expect(countChoices()).toBe(0);
  await battle.turn(use("FLAMETHROWER", foe(1)));
  expect(countChoices()).toBe(1);
});

test("the ability of one who has left is not shown over the newcomer", async () => {
  const battle = await twoOfMine();
  const showAbility = vi.spyOn(battle.scene.abilityBar, "showAbility").mockClear();
  const leave = phases.create("SwitchSummonPhase", SwitchType.SWITCH, 0, 1, { doReturn: true });
  battle.scene.unshiftPhase(leave, phases.create("ShowAbilityPhase", 0));
  await battle.turn();
  expect(showAbility).not.toHaveBeenCalled();
});

test("whoever a challenge bars is replaced before the turn, and the newcomer gets a command", async () => {
  const battle = await twoOfMine();
  const [barred, newcomer] = battle.scene.party;
  vi.spyOn(barred!, "isAllowedInBattle").mockReturnValue(false);
  await battle.turnAgainstWill(use("GROWL"));
  const steps = battle.phases.filter((name) => /^(TurnInit|Switch|Command|TurnStart)Phase$/.test(name));
  expect(steps).toEqual(["TurnInitPhase", "SwitchPhase", "TurnInitPhase", "CommandPhase", "TurnStartPhase"]);
  expect(newcomer!.getMoveHistory()).toHaveLength(1);
});

test("a trainer's creature is forced out only for another of the same trainer", async () => {
  const shellip: Fighter = ["SHELLIP", 50];
  const battle = await fight({ mine: [shellip, shellip], foes: [shellip, shellip, shellip] });
  battle.battle.battleType = BattleType.TRAINER;
  const { enemyParty } = battle.battle;
  const [first, second, reserve] = enemyParty;
  first!.trainerSlot = TrainerSlot.TRAINER;
  second!.trainerSlot = reserve!.trainerSlot = TrainerSlot.TRAINER_PARTNER;
  await battle.turn(use("ROAR", foe(0)), use("ROAR", foe(1)));
  expect(enemyParty.map(({ id }) => id)).toEqual([first!.id, reserve!.id, second!.id]);
});

test("a trainer's creature that falls on its way out is replaced once", async () => {
  const shellip: Fighter = ["SHELLIP", 50];
  const foes: Fighter[] = [["WIMBLE", 50, { hp: 1 }], shellip, shellip];
  const battle = await fight({ mine: [["SHELLIP", 50, { ability: "THORNY_HIDE" }]], foes, double: false });
  battle.battle.battleType = BattleType.TRAINER;
  const { enemyParty } = battle.battle;
  const [leaver, next] = enemyParty;
  await battle.turn(wait(), use("U_TURN"));
  expect(leaver!.isFainted()).toBe(true);
  expect(battle.phases.filter((name) => name === "SwitchSummonPhase")).toHaveLength(2);
  expect(enemyParty.filter((member) => member.isOnField()).map(({ id }) => id)).toEqual([next!.id]);
});

test("where trainers' creatures can be caught, one that has dug itself in is not taken for lost", async () => {
  const shellip: Fighter = ["SHELLIP", 50];
  const battle = await fight({ mine: [shellip], foes: [shellip, shellip], double: false, mode: GameModes.DAILY });
  battle.battle.battleType = BattleType.TRAINER;
  await battle.turn(wait(), use("DIG"));
  await battle.turn(wait(), use("DIG"));
  expect(battle.damageTaken(mine(0))).toBeGreaterThan(0);
});
