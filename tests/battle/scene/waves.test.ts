import { afterEach, expect, test, vi } from "vitest";
import type { BattleScene } from "../../../src/battle/battle-scene";
import { prepareEnemy } from "../../../src/battle/phases/wave/wave-enemies";
import { BattleType } from "../../../src/core/enums/battle";
import { GameModes } from "../../../src/core/enums/run";
import { SpeciesId } from "../../../src/core/enums/species-id";
import { TrainerSlot } from "../../../src/core/enums/trainer";
import { TrainerType } from "../../../src/core/enums/trainer-type";
import { BiomeId } from "../../../src/core/enums/world";
import { allSpecies, getCritterSpecies } from "../../../src/data/species/all-species";
import { MysteryEncounterSaveData } from "../../../src/encounters/save-data";
import { Arena } from "../../../src/field/arena";
import { fixDraws, meet, queuedPhases, sendOut, setUpBattle } from "../../field/stage";
import { openRoad } from "../../trainers/stage";

const { CLASSIC, DAILY, ENDLESS, PT_SOUDACHE, QORVA, SHUANGDA } = GameModes;
const { CLEAR, MYSTERY_ENCOUNTER, TRAINER, WILD } = BattleType;

afterEach(() => vi.restoreAllMocks());

async function standOn(wave: number, mode = CLASSIC): Promise<BattleScene> {
  await openRoad();
  const scene = await setUpBattle(wave, mode);
  scene.disableWave198Trainer = false;
  scene.mysteryEncounterSaveData = new MysteryEncounterSaveData();
  return scene;
}

// oxfmt-ignore
test.each([
  ["a wild pair",                            CLASSIC,  12,  WILD,              true,  true],
  ["an encounter, where no trainers are",    ENDLESS,  12,  MYSTERY_ENCOUNTER, false, false],
  ["a finished run, where no trainers are",  ENDLESS,  12,  CLEAR,             false, false],
  ["an endless boss, always alone",          ENDLESS,  50,  WILD,              true,  false],
  ["any wave of the mode of pairs",          SHUANGDA, 12,  WILD,              false, true],
  ["an encounter in the mode of pairs",      SHUANGDA, 12,  MYSTERY_ENCOUNTER, true,  false],
  ["a wild pair in place of the last duel",  CLASSIC,  198, WILD,              true,  true],
])("a saved wave comes back: %s", async (_, mode, wave, battleType, saved, double) => {
  const scene = await standOn(1, mode);
  expect(scene.newBattle(wave, { battleType, double: saved })).toMatchObject({ battleType, double, turn: 1 });
  expect(queuedPhases(scene)).toEqual([]);
});

// oxfmt-ignore
test.each([
  [CLASSIC, 1,  WILD,    "NextEncounter"],
  [CLASSIC, 4,  TRAINER, "Return ShowTrainer NextEncounter"],
  [CLASSIC, 10, WILD,    "Return ShowTrainer SelectBiome NewBiomeEncounter LevelCap"],
  [ENDLESS, 5,  WILD,    "Return ShowTrainer SelectBiome NewBiomeEncounter"],
  [ENDLESS, 49, WILD,    "Return ShowTrainer SelectBiome NewBiomeEncounter"],
])("in mode %i the way on from wave %i", async (mode, wave, battleType, way) => {
  const scene = await standOn(wave, mode);
  vi.spyOn(scene, "trainer", "get").mockReturnValue({ visible: false } as never);
  const [critter, enemy] = [sendOut(scene, SpeciesId.HEDLIN, 5), meet(scene, SpeciesId.HEDLIN, 5)];
  critter.lastAttacker = enemy;
  expect(scene.newBattle()).toMatchObject({ waveIndex: wave + 1, battleType });
  expect(queuedPhases(scene).join(" ").replaceAll("Phase", "")).toBe(way);
  expect([enemy.scene, critter.lastAttacker]).toEqual([undefined, null]);
});

test("a pair of trainers fights as one in a run's first wave too, as it does when that wave is loaded", async () => {
  const scene = await standOn(1, DAILY);
  vi.spyOn(scene.arena, "randomTrainerType").mockReturnValue(TrainerType.BACKERS);
  expect(scene.newBattle(1, { battleType: TRAINER }).double).toBe(true);
});

test.each([
  [3, 3, 4],
  [20, 11, 15],
  [101, 68, 78],
  [200, 200, 200],
])("the enemies of wave %i are of level %i to %i", async (wave, least, most) => {
  const scene = await standOn(1);
  const levels = Array.from({ length: 200 }, (_, i) => {
    scene.setSeed(`run ${i}`);
    return scene.newBattle(wave, { battleType: WILD, double: false }).enemyLevels![0]!;
  });
  expect([Math.min(...levels), Math.max(...levels)]).toEqual([least, most]);
});

const isStrong = ({ baseTotal, legendary }: (typeof allSpecies)[number]): boolean => legendary && baseTotal >= 670;

// oxfmt-ignore
test.each([
  [CLASSIC, 11,  20,  false, 0],
  [CLASSIC, 20,  99,  false, 2],
  [CLASSIC, 20,  100, false, 3],
  [CLASSIC, 11,  20,  true,  3],
  [ENDLESS, 500, 100, true,  6],
  [DAILY,   200, 20,  false, 5],
])("in mode %i on wave %i, level %i, a great legend: %s, an enemy has %i segments", async (mode, wave, level, isGreat, segments) => {
  const scene = await standOn(wave, mode);
  const species = isGreat ? allSpecies.find(isStrong) : getCritterSpecies(SpeciesId.HEDLIN);
  expect(scene.getEncounterBossSegments(wave, level, species)).toBe(segments);
});

test("a boss leans to the better of two rolls, and has the stats and HP that go with it", async () => {
  const scene = await standOn(20);
  // The ids from which the values are read: all 10, then all 30.
  fixDraws({ [2 ** 32]: [10, 30].map((iv) => iv * 0b100001_00001_00001_00001_00001) });
  const boss = scene.addEnemyCritter(getCritterSpecies(SpeciesId.HEDLIN)!, 100, TrainerSlot.NONE, { isBoss: true });
  const { hp, stats } = boss;
  boss.calculateStats();
  expect(boss).toMatchObject({ ivs: [25, 25, 25, 25, 25, 25], stats, hp });
  expect(boss.isFullHp()).toBe(true);
});

test("the last boss is as strong as its kind can be", async () => {
  const scene = await standOn(200);
  scene.arena = new Arena(BiomeId.END, "");
  prepareEnemy(200, 0, false);
  const boss = scene.getEnemyParty()[0]!;
  const { stats } = boss;
  boss.calculateStats();
  expect(boss).toMatchObject({ ivs: [31, 31, 31, 31, 31, 31], stats, hp: boss.getMaxHp() });
});

test.each([
  [PT_SOUDACHE, 259, 31],
  [PT_SOUDACHE, 260, 62],
  [QORVA, 11, 15],
])("in mode %i on wave %i a trainer's creature is born with %i in everything", async (mode, wave, iv) => {
  const scene = await standOn(wave, mode);
  const { ivs } = scene.addEnemyCritter(getCritterSpecies(SpeciesId.HEDLIN)!, 50, TrainerSlot.TRAINER);
  expect(new Set(ivs)).toEqual(new Set([iv]));
});

test.each([
  [51, WILD, 19, true],
  [51, WILD, 20, false],
  [51, TRAINER, 0, false],
  [50, WILD, 0, false],
  [181, WILD, 0, false],
])("wave %i of kind %i with a draw of %i is an encounter: %s", async (wave, battleType, drawn, expected) => {
  const scene = await standOn(wave);
  fixDraws({ 256: [drawn] });
  expect(scene.isWaveMysteryEncounter(battleType, wave)).toBe(expected);
});

test("no encounter deals with a called legend that fights alone, as if it were a member", async () => {
  const scene = await standOn(51);
  const [legend, member] = [sendOut(scene, SpeciesId.HEDLIN, 5), sendOut(scene, SpeciesId.HEDLIN, 5)];
  legend.customCritterData.jiehuReleaseOnExit = true;
  const isEncounter = (): boolean => {
    fixDraws({ 256: [0] });
    return scene.isWaveMysteryEncounter(WILD, 51);
  };
  expect(isEncounter()).toBe(true);
  member.hp = 0;
  expect(isEncounter()).toBe(false);
});
