/*
 * Checks how the item pools are weighted and drawn from, for the player, wild creatures and enemy
 * buffs. Weights come from the pool entries and depend on the party and the scene;
 * regenerateModifierPoolThresholds turns them into running totals, and the draws use those. A test
 * that changes the party, the modifiers or the mode must therefore regenerate the thresholds
 * before it looks at them or draws. Each test starts with three equal, healthy creatures and no
 * unlocks.
 */
import { beforeEach, expect, test } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { AbilityId } from "../../src/core/enums/ability-id";
import { ModifierPoolType, ModifierTier, SnareballType } from "../../src/core/enums/item";
import { MoveId } from "../../src/core/enums/move-id";
import { ChallengeId, GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { CritterMove } from "../../src/field/critter-move";
import type { PlayerCritter } from "../../src/field/player-critter";
import { addHeldItem, makeModifierType } from "../../src/items/give";
import type { PersistentModifier } from "../../src/items/modifier";
import type { ModifierTypeId } from "../../src/items/modifier-types";
import { getModifierPoolForType } from "../../src/items/rolls/pool-registry";
import {
  getDefaultModifierTypeForTier,
  getEnemyBuffModifierForWave,
  getEnemyModifierTypesForWave,
  getNewModifierTypeOption,
  getThresholds,
  regenerateModifierPoolThresholds,
} from "../../src/items/rolls/pools";
import { copyChallenge } from "../../src/run/challenges/copy-challenge";
import { getGameMode } from "../../src/run/game-mode/modes";
import { meet, sendOut, setUpBattle } from "../field/stage";

const { PLAYER, WILD, ENEMY_BUFF } = ModifierPoolType;
const { COMMON, GREAT, ULTRA, OUTLAW, MASTER } = ModifierTier;
let scene: BattleScene;
let party: PlayerCritter[];

beforeEach(async () => {
  scene = await setUpBattle(35);
  // EVIOLITE weighs nothing in the table below because of this, except in a daily run.
  scene.gameData.unlocks = {};
  party = gather(3);
});

/** Creatures that no item is made for. */
function gather(count: number): PlayerCritter[] {
  return Array.from({ length: count }, () => {
    const critter = sendOut(scene, SpeciesId.WIMBLE, 20, MoveId.TACKLE);
    critter.customCritterData.ability = AbilityId.NONE;
    critter.passive = false;
    critter.ivs.fill(15);
    // Stats have to be worked out after the IVs change and before the HP are filled up from the
    // new maximum.
    critter.calculateStats();
    critter.hp = critter.getMaxHp();
    critter.getLearnableLevelMoves = () => [];
    return critter;
  });
}

/**
 * Puts the item straight into the list, past scene.addModifier, so that nothing is merged with a
 * stack already there and the caller can set any stackCount.
 */
function own(id: ModifierTypeId): PersistentModifier {
  const item = makeModifierType(id, party)!.newModifier() as PersistentModifier;
  scene.modifiers = [...scene.modifiers, item];
  return item;
}

test("a healthy party is offered little medicine and much equipment", () => {
  regenerateModifierPoolThresholds(party, PLAYER);
  // Each key is the running total up to and including one kind, so the last key is the weight of
  // the whole tier.
  const totals = getThresholds(PLAYER).map((ends) => [...ends.keys()].at(-1));
  expect(totals).toEqual([18, 49, 220, 243, 103]);
  // Kinds that weigh nothing keep their places.
  expect([...getThresholds(PLAYER)[COMMON]!]).toEqual([
    [6, 0],
    [8, 1],
    [10, 7],
    [14, 8],
    [16, 9],
    [18, 15],
  ]);
});

/**
 * Asks the pool entry itself, so no thresholds are needed and the answer fits the party as it is
 * now. The id must be in the given tier, or the lookup fails.
 */
function weigh(id: ModifierTypeId, tier: ModifierTier, rerolls = 0): number {
  const entry = getModifierPoolForType(PLAYER)[tier]!.find(({ modifierType }) => modifierType.id === id)!;
  return entry.getWeight(party, rerolls);
}

/**
 * The table's rows are built while the file loads, when scene and party are still unset. Each
 * situation is therefore a function that runs inside the test.
 */
type Situation = () => void;
const wave = (waveIndex: number) => () => void Object.assign(scene.currentBattle!, { waveIndex });
const mode = (id: GameModes) => () => void (scene.gameMode = getGameMode(id));
const hurt = (missing: number) => () => party.forEach((critter) => (critter.hp -= missing));
/**
 * Level 100 leaves no room to grow, so grown(2) keeps one of the three able to gain experience and
 * grown(3) none.
 */
const grown = (count: number) => () => party.slice(0, count).forEach((critter) => (critter.level = 100));
const singing = (index: number) => () => void (party[index]!.moveset = [new CritterMove(MoveId.ROUND)]);
/**
 * Joins as the fourth, at index 3, where the rows in QORVA mode treat it as a supporter outside
 * the squad of three. That is why singing(3) means the supporter.
 */
const supported = () => void party.push(sendOut(scene, SpeciesId.OLKA, 20));
/**
 * Stops at the third member, so that a supporter added before it still has no passive.
 */
const awakened = () => party.slice(0, 3).forEach((critter) => (critter.passive = true));
const talented = () => void party.push(sendOut(scene, SpeciesId.KAZBO, 20));
/**
 * A new LURE lasts 10 battles, so it lapses 10 minus battlesLeft times: lure(6) uses up four, and
 * lure(10) none.
 */
const lure = (battlesLeft: number) => () => {
  const item = own("LURE") as ReturnType<typeof own> & { lapse(): boolean };
  Array.from({ length: 10 - battlesLeft }, () => item.lapse());
};

// Many rows come in pairs on both sides of a limit. With 9 HP missing from each member a POTION
// weighs nothing, with 20 missing it weighs 9; a LURE with 6 battles left blocks another, one with
// 5 lets it weigh 2; EXP_SHARE still weighs 10 in wave 198 and nothing in 199, unless the mode
// goes on.
test.each<[ModifierTypeId, ModifierTier, weight: number, when: string, ...Situation[]]>([
  ["POTION", COMMON, 0, "all miss a little", hurt(9)],
  ["POTION", COMMON, 9, "all miss more", hurt(20)],
  ["REVIVE", GREAT, 0, "all are up"],
  ["REVIVE", GREAT, 27, "all have fainted", () => party.forEach((critter) => (critter.hp = 0))],
  ["SACRED_ASH", GREAT, 0, "one has fainted", () => (party[0]!.hp = 0)],
  ["SACRED_ASH", GREAT, 1, "two have fainted", () => party.slice(1).forEach((critter) => (critter.hp = 0))],
  ["ETHER", COMMON, 3, "one move is nearly used up", () => party[0]!.moveset[0]!.usePp(32)],
  [
    "ETHER",
    COMMON,
    0,
    "its user can help itself",
    () => party[0]!.moveset[0]!.usePp(32),
    () => addHeldItem(party[0]!, "BERRY", [10]),
  ],
  ["SNAREBALL", COMMON, 0, "the bag is full", () => (scene.snareballCounts[SnareballType.SNAREBALL] = 99)],
  ["LURE", COMMON, 0, "another is nearly new", lure(6)],
  ["LURE", COMMON, 2, "another is nearly gone", lure(5)],
  ["LURE", COMMON, 0, "squads fight in every wave", mode(GameModes.QORVA)],
  ["MAX_LURE", ULTRA, 4, "another is shorter", lure(10)],
  ["MAP", GREAT, 2, "a crossroads is ahead", wave(179)],
  ["ASSAULT_VEST", ULTRA, 0, "it would leave nobody a move", mode(GameModes.HUIZHI)],
  ["METRONOME", ULTRA, 0, "no attack comes twice in a row", mode(GameModes.HUIZHI)],
  ["EXP_SHARE", ULTRA, 10, "the end is near", wave(198)],
  ["EXP_SHARE", ULTRA, 0, "the end is here", wave(199)],
  ["EXP_SHARE", ULTRA, 10, "the run goes on after it", mode(GameModes.PT_SOUDACHE), wave(199)],
  ["EXP_SHARE", ULTRA, 10, "one squad member can still grow", mode(GameModes.QORVA), grown(2)],
  ["EXP_SHARE", ULTRA, 0, "nobody in the squad can", mode(GameModes.QORVA), grown(3)],
  ["RARE_CANDY", COMMON, 0, "nobody in the squad can grow", mode(GameModes.QORVA), grown(3)],
  ["THROAT_SPRAY", COMMON, 1, "somebody sings", mode(GameModes.QORVA), singing(2)],
  ["THROAT_SPRAY", COMMON, 0, "only a squad's supporter sings", mode(GameModes.QORVA), supported, singing(3)],
  ["BEIDONG", ULTRA, 10, "somebody has no passive", mode(GameModes.QORVA), supported],
  ["BEIDONG", ULTRA, 0, "only a squad's supporter has none", mode(GameModes.QORVA), supported, awakened],
  ["MEMORY_MUSHROOM", GREAT, 0, "only a squad's supporter can remember moves", mode(GameModes.QORVA), supported],
  ["BERRY_POUCH", OUTLAW, 4, "berries are used up"],
  ["BERRY_POUCH", OUTLAW, 0, "no berry ever is", mode(GameModes.QORVA)],
  ["RED_CARD", GREAT, 4, "only encounters bring trainers", mode(GameModes.ENDLESS)],
  ["IV_SCANNER", ULTRA, 4, "everybody has IVs of its own"],
  ["IV_SCANNER", ULTRA, 0, "all have the same", mode(GameModes.QORVA)],
  ["NUGGET", GREAT, 5, "the run is an ordinary one"],
  ["NUGGET", GREAT, 1, "money is rare", mode(GameModes.PT_SOUDACHE)],
  ["FORM_CHANGE_ITEM", ULTRA, 24, "the run has just begun", wave(2)],
  ["TOXIC_ORB", ULTRA, 0, "nobody gains by it"],
  [
    "TOXIC_ORB",
    ULTRA,
    10,
    "poison heals somebody",
    () => (party[1]!.customCritterData.ability = AbilityId.POISON_HEAL),
  ],
  ["FLAME_ORB", ULTRA, 0, "poison heals somebody", () => (party[1]!.customCritterData.ability = AbilityId.POISON_HEAL)],
  ["EVIOLITE", ULTRA, 0, "it isn't unlocked"],
  ["EVIOLITE", ULTRA, 10, "the run is a daily one", mode(GameModes.DAILY)],
  ["MYSTICAL_ROCK", ULTRA, 10, "somebody brings rain", () => party[0]!.setMove(0, MoveId.RAIN_DANCE)],
  ["BLUNDER_POLICY", GREAT, 0, "somebody holds one", () => addHeldItem(party[0]!, "BLUNDER_POLICY")],
  ["JIHUO", MASTER, 3, "somebody has a talent", talented],
  ["JIHUO", MASTER, 0, "it has been released", talented, () => addHeldItem(party[3]!, "JIHUO")],
])("%s at tier %i weighs %i when %s", (id, tier, weight, _when, ...situation) => {
  // The order counts: JIHUO is given to party[3], who is there only once talented has run.
  situation.forEach((prepare) => prepare());
  expect(weigh(id, tier)).toBe(weight);
});

test("vouchers grow rarer with every reroll", () => {
  // One row for each number of rerolls. VOUCHER_PLUS loses 1 each time and VOUCHER_PREMIUM 2, from
  // 5 to 3 to 1, where the next step ends at 0 and not below.
  const weights = [0, 1, 2, 3].map((rerolls) => [
    weigh("VOUCHER", GREAT, rerolls),
    weigh("VOUCHER_PLUS", OUTLAW, rerolls),
    weigh("VOUCHER_PREMIUM", MASTER, rerolls),
  ]);
  expect(weights).toEqual([
    [1, 3, 5],
    [0, 2, 3],
    [0, 1, 1],
    [0, 0, 0],
  ]);
});

/** Whether an item can be drawn. */
function isDrawable(id: ModifierTypeId, poolType: ModifierPoolType, tier: ModifierTier): boolean {
  regenerateModifierPoolThresholds(party, poolType);
  // The thresholds hold places in the tier, and a kind without weight has none there. An id that
  // the tier lacks gives -1, which isn't there either, so the answer is false.
  const index = getModifierPoolForType(poolType)[tier]!.findIndex(({ modifierType }) => modifierType.id === id);
  return [...getThresholds(poolType)[tier]!.values()].includes(index);
}

test.each(["REVIVE", "MAX_REVIVE"] as const)("%s is not drawn in a run that bars it", (id) => {
  // Somebody has to have fainted, or a revive would weigh nothing anyway and the challenge would
  // prove nothing.
  party[0]!.hp = 0;
  expect(isDrawable(id, PLAYER, GREAT)).toBe(true);
  scene.gameMode.challenges = [copyChallenge({ id: ChallengeId.HARDCORE, value: 1, severity: 0 })];
  expect(isDrawable(id, PLAYER, GREAT)).toBe(false);
});

test("what a side has enough of is not drawn any more", () => {
  own("COIN_CASE").stackCount = 4;
  expect(isDrawable("COIN_CASE", PLAYER, ULTRA)).toBe(true);
  // Emptied first, so that the stack of 4 isn't there beside the next one.
  scene.modifiers = [];
  // Five is a full stack: at 4 one more could still be drawn, at 5 none.
  own("COIN_CASE").stackCount = 5;
  expect(isDrawable("COIN_CASE", PLAYER, ULTRA)).toBe(false);
  // For a held item, one holder that has it doesn't bar it while others are without.
  addHeldItem(party[0]!, "FOCUS_SASH");
  expect(isDrawable("FOCUS_SASH", PLAYER, ULTRA)).toBe(true);

  own("ENEMY_DAMAGE_REDUCTION").stackCount = 99;
  expect(isDrawable("ENEMY_DAMAGE_REDUCTION", ENEMY_BUFF, COMMON)).toBe(true);
  // The same 99 count against the buff only once they are on the enemy's side.
  scene.enemyModifiers = scene.modifiers;
  expect(isDrawable("ENEMY_DAMAGE_REDUCTION", ENEMY_BUFF, COMMON)).toBe(false);
});

test("a family that has nothing for a creature gives way to a lower tier", () => {
  const enemy = meet(scene, SpeciesId.WIMBLE, 20, MoveId.GROWL);
  regenerateModifierPoolThresholds([enemy], WILD);
  // Starts at ULTRA as if already lifted once. Giving way to a lower tier takes that lift back, so
  // the count comes out as 0.
  const option = getNewModifierTypeOption([enemy], WILD, ULTRA, { upgradeCount: 1 })!;
  expect([option.type.id, option.upgradeCount]).toEqual(["BASE_STAT_BOOSTER", 0]);
});

test("luck lifts the tiers", () => {
  const countRare = (luck: number): number => {
    // Both amounts of luck start from the same seed, so a difference comes from the luck and not
    // from other random numbers.
    scene.resetSeed(35);
    // Set on all three members, so 5 means 15 for the party.
    party.forEach((critter) => (critter.luck = luck));
    regenerateModifierPoolThresholds(party, PLAYER);
    const options = Array.from({ length: 2000 }, () => getNewModifierTypeOption(party, PLAYER)!);
    // Taking the upgrades off gives the tier before luck. Neither that nor the lifted one may
    // leave the range from COMMON to MASTER.
    expect(options.every(({ type, upgradeCount }) => type.tier! <= MASTER && type.tier! - upgradeCount >= COMMON)).toBe(
      true,
    );
    return options.filter(({ type }) => type.tier! > COMMON).length / options.length;
  };
  // A quarter of the draws is rare by itself; of the others one in 32, or one in 7, is lifted.
  expect(countRare(0)).toBeCloseTo(0.27, 1);
  // With luck, 0.25 + 0.75 / 7 is about 0.36; without, 0.25 + 0.75 / 32 is about 0.27. One decimal
  // lets the count miss by less than 0.05.
  expect(countRare(5)).toBeCloseTo(0.36, 1);
});

test("the ball of each tier takes the place of what is too much", () => {
  // No tier at all stands for the plainest ball.
  const tiers = [undefined, GREAT, ULTRA, OUTLAW, MASTER];
  const balls = ["SNAREBALL", "GREAT_BALL", "ULTRA_BALL", "OUTLAW_BALL", "MASTER_BALL"];
  expect(tiers.map((tier) => getDefaultModifierTypeForTier(tier).id)).toEqual(balls);
});

test("the thousandth enemy draws items towards it, and those of endless runs gather strength", () => {
  const enemy = meet(scene, SpeciesId.WIMBLE, 20, MoveId.TACKLE);
  regenerateModifierPoolThresholds([enemy], WILD);
  // Two are asked for and three come, as the hole is added behind the ordinary draws.
  const ids = getEnemyModifierTypesForWave(1000, 2, [enemy], WILD).map(({ id }) => id);
  expect([ids.length, ids.at(-1)]).toEqual([3, "MINI_BLACK_HOLE"]);

  // Thresholds are kept for each pool type, so those made for WILD don't serve here.
  regenerateModifierPoolThresholds([enemy], ENEMY_BUFF);
  expect([COMMON, GREAT, ULTRA].map((tier) => getEnemyBuffModifierForWave(tier, []).stackCount)).toEqual([1, 3, 5]);
});
