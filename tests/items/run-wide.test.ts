/*
 * Checks the items that work for a whole side rather than for one holder. Some answer questions
 * put through ask, some act when tell announces a moment, and others take effect as soon as they
 * are added. The helper own puts an item straight into the list, while take goes through
 * scene.addModifier with its limits, refills and rewards. Money starts at 1000 in each test.
 */
import { beforeEach, expect, test } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { ask, tell } from "../../src/battle/moments";
import { Stat, StatusEffect } from "../../src/core/enums/creature";
import { SnareballType } from "../../src/core/enums/item";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { makeModifierType } from "../../src/items/give";
import type { LapsingPersistentModifier } from "../../src/items/lapsing";
import { modifierClasses, type PersistentModifier } from "../../src/items/modifier";
import type { ModifierTypeId } from "../../src/items/modifier-types";
import { allMoves } from "../../src/moves/all-moves";
import { getGameMode } from "../../src/run/game-mode/modes";
import { meet, sendOut, setUpBattle } from "../field/stage";

let scene: BattleScene;
let played: unknown[];

beforeEach(async () => {
  scene = await setUpBattle();
  played = [];
  const still = (): void => {};
  // The methods that show money do nothing here, so amounts can change without any text on the
  // screen.
  Object.assign(scene, {
    money: 1000,
    ptSoudacheEarned: 0,
    playSound: (sound: unknown): void => void played.push(sound),
    updateMoneyText: still,
    updatePtText: still,
    animateMoneyChanged: still,
  });
});

/**
 * The count is set by hand, so it isn't checked against a limit. A member, such as Stat.ATK, picks
 * one item out of a family.
 */
function own(id: ModifierTypeId, stackCount = 1, member?: unknown): PersistentModifier {
  const item = makeModifierType(
    id,
    [],
    member === undefined ? undefined : [member],
  )!.newModifier() as PersistentModifier;
  item.stackCount = stackCount;
  scene.modifiers = [...scene.modifiers, item];
  return item;
}

/**
 * The way of a real find: a stack may take it in, balls may come instead, and money is paid at
 * once.
 */
const take = (id: ModifierTypeId): boolean =>
  scene.addModifier(makeModifierType(id, [])!.newModifier(), { playSound: true });

// Odd numbers show the rounding down: two EXP_CHARMs make 101 into 151.5, so 151, and two
// AMULET_COINs make it 141.4, so 141. Some answers shrink instead, as a LURE brings the odds from
// one in 8 to one in 2.
test.each<[ModifierTypeId, stacks: number, question: string, before: number, after: number]>([
  ["EXP_CHARM", 2, "experienceGained", 101, 151],
  ["HEALING_CHARM", 5, "healingFactor", 1, 1.5],
  ["AMULET_COIN", 2, "moneyWon", 101, 141],
  ["SHINY_CHARM", 1, "shinyThreshold", 16, 64],
  ["ABILITY_CHARM", 1, "hiddenAbilityOdds", 256, 64],
  ["CATCHING_CHARM", 3, "criticalCaptureFactor", 1, 3],
  ["GOLDEN_SNAREBALL", 3, "rewardCount", 3, 6],
  ["SILVER_SNAREBALL", 1, "rewardCount", 3, 4],
  ["LURE", 1, "doubleBattleOdds", 8, 2],
  ["DIRE_HIT", 1, "critStage", 0, 1],
  ["MYSTERY_ENCOUNTER_BLACK_SLUDGE", 1, "price", 101, 252],
])("%s x%i: %s makes %d %d", (id, stacks, question, before, after) => {
  own(id, stacks);
  const critter = sendOut(scene, SpeciesId.WIMBLE, 20, MoveId.TACKLE);
  // One creature fills every role, so the same facts serve each question, whichever of them it
  // reads.
  const strike = { critter, user: critter, target: critter, move: allMoves[MoveId.TACKLE]! };
  // All of them are about a number.
  expect(ask(question as "critStage", strike, before)).toBeCloseTo(after);
});

test("an X item helps its own stat, up to the limit", () => {
  own("TEMP_STAT_STAGE_BOOSTER", 1, Stat.ATK);
  own("TEMP_STAT_STAGE_BOOSTER", 1, Stat.ACC);
  const critter = sendOut(scene, SpeciesId.WIMBLE, 20, MoveId.TACKLE);
  const boost = (stat: Stat, value: number): number => ask("statStage", { critter, stat }, value);
  // An attack stage of 1 becomes 1.3, but 4 is the limit and stays. DEF has no item and keeps its
  // 1. Accuracy gains a whole stage, from 0 to 1.
  expect([boost(Stat.ATK, 1), boost(Stat.ATK, 4), boost(Stat.DEF, 1), boost(Stat.ACC, 0)]).toEqual([1.3, 4, 1, 1]);
});

test("a lure that is still new is worth balls, a used one is filled up", () => {
  take("LURE");
  const lure = scene.modifiers[0] as LapsingPersistentModifier;
  take("LURE");
  expect([scene.modifiers.length, scene.snareballCounts[SnareballType.SNAREBALL]]).toEqual([1, 10]);
  // One battle is used up, so the next LURE fills 9 up to 10 and not to 19. MAX_LURE is another
  // kind and gets a place of its own.
  expect([lure.lapse(), lure.getBattleCount()]).toEqual([true, 9]);
  take("LURE");
  take("MAX_LURE");
  expect([lure.getBattleCount(), scene.modifiers.length]).toEqual([10, 2]);
});

test("more silver adds to what is left of it", () => {
  take("SILVER_SNAREBALL");
  const silver = scene.modifiers[0] as LapsingPersistentModifier;
  // A new one lasts 100 battles. After 40 of them 60 are left, and the next adds its 100, so both
  // the count and its maximum become 160.
  Array.from({ length: 40 }, () => silver.lapse());
  take("SILVER_SNAREBALL");
  expect([silver.getBattleCount(), silver.getMaxBattles()]).toEqual([160, 160]);
});

test("a stack takes all of another or nothing", () => {
  const coins = own("AMULET_COIN", 4);
  const more = coins.clone();
  // Five is the limit. 4 and 2 would be 6, so nothing is taken, not even the one that would fit,
  // and balls come instead; 4 and 1 fit exactly.
  more.stackCount = 2;
  scene.addModifier(more);
  expect([coins.stackCount, scene.snareballCounts[SnareballType.SNAREBALL]]).toEqual([4, 10]);
  more.stackCount = 1;
  scene.addModifier(more);
  expect(coins.stackCount).toBe(5);
});

test("money comes with coins on top, and counts for Coffrey", () => {
  const coffrey = sendOut(scene, SpeciesId.COFFREY, 20, MoveId.TACKLE);
  own("AMULET_COIN", 5);
  const worth = scene.getWaveMoneyAmount(2.5);
  take("BIG_NUGGET");
  // Five coins double the money: two of them added 40 percent in the table above, so five add 100.
  expect(scene.money).toBe(1000 + worth * 2);
  take("RELIC_GOLD");
  expect(coffrey.evoCounter).toBe(5);
  const [tracker] = coffrey.getHeldItems();
  expect([tracker!.type.id, tracker!.stackCount]).toEqual(["EVOLUTION_TRACKER_COFFREY", 6]);
  expect(scene.ptSoudacheEarned).toBe(0);
  // The two finds before this left the earnings at 0; they count only in this mode.
  scene.gameMode = getGameMode(GameModes.PT_SOUDACHE);
  take("BIG_NUGGET");
  expect(scene.ptSoudacheEarned).toBe(3000);
});

test("a coin case pays interest", () => {
  own("COIN_CASE", 5);
  tell("biomeLeft");
  // Five cases pay half of the 1000 there is, a tenth for each.
  expect(scene.money).toBe(1500);
});

test("what strengthens the enemies acts by chance, or on all damage", () => {
  const enemy = meet(scene, SpeciesId.WIMBLE, 20, MoveId.TACKLE);
  // Only the enemies' own list counts for them, so the item has to be put there too.
  scene.enemyModifiers = [own("ENEMY_DAMAGE_BOOSTER", 50)];
  expect(ask("enemyDamageDealt", { critter: enemy }, 100)).toBe(164);

  /** Of two thousand times that a full buff is asked. */
  const count = (
    name: "EnemyFusionChanceModifier" | "EnemyAttackStatusEffectChanceModifier" | "EnemyEndureChanceModifier",
    moment: "wildCritterMade" | "enemyAttackLanded" | "enemyOverpowered",
    ...args: unknown[]
  ): number => {
    // The type comes first, then what the class itself needs, and the stack of 10 last. The type
    // of MAP merely fills its place.
    scene.enemyModifiers = [modifierClasses.create(name, ...([makeModifierType("MAP", []), ...args, 10] as never))];
    const facts = { critter: enemy, target: enemy };
    // Each time the item acts, tell gives back one entry, and otherwise none or nothing at all.
    // The flattened length is therefore the number of times it acted.
    return Array.from({ length: 2000 }, () => tell(moment, facts) ?? []).flat().length;
  };
  // The status always takes hold, so the counts show only the item's own chance.
  enemy.trySetStatus = () => true;
  enemy.resetBattleData();
  expect(count("EnemyFusionChanceModifier", "wildCritterMade", 5) / 2000).toBeCloseTo(0.5, 1);
  expect(count("EnemyAttackStatusEffectChanceModifier", "enemyAttackLanded", StatusEffect.BURN, 0) / 2000).toBeCloseTo(
    0.5,
    1,
  );
  // Sleep comes half as often as a burn from the same stack.
  expect(count("EnemyAttackStatusEffectChanceModifier", "enemyAttackLanded", StatusEffect.SLEEP, 0) / 2000).toBeCloseTo(
    0.25,
    1,
  );
  // The battle data was reset before the first ask and isn't in between, so enduring works once
  // and is then spent for the other 1999.
  expect(count("EnemyEndureChanceModifier", "enemyOverpowered", 0)).toBe(1);
});
