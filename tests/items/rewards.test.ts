/*
 * Checks what the player is offered after a battle and in the shop. Rewards are drawn from the
 * weighted player pool, and can be shaped by locked tiers, guaranteed options or developer
 * overrides; shop wares depend on the wave and a base cost. The helper offer regenerates the
 * thresholds before every draw, so a test may change the scene in between. Each test starts with
 * two creatures and no unlocks.
 */
import { beforeEach, expect, test, vi } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { ModifierPoolType, ModifierTier } from "../../src/core/enums/item";
import { MoveId } from "../../src/core/enums/move-id";
import { ChallengeId } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { Overrides } from "../../src/core/overrides";
import type { PlayerCritter } from "../../src/field/player-critter";
import type { PersistentModifier } from "../../src/items/modifier";
import type { ModifierType } from "../../src/items/modifier-type";
import { modifierTypes } from "../../src/items/modifier-types";
import { getModifierPoolForType } from "../../src/items/rolls/pool-registry";
import { getThresholds, ModifierTypeOption, regenerateModifierPoolThresholds } from "../../src/items/rolls/pools";
import {
  type CustomModifierSettings,
  getPlayerModifierTypeOptions,
  getPlayerShopModifierTypeOptionsForWave,
} from "../../src/items/rolls/rewards";
import { copyChallenge } from "../../src/run/challenges/copy-challenge";
import { sendOut, setUpBattle } from "../field/stage";

const { GREAT, OUTLAW, MASTER } = ModifierTier;
let scene: BattleScene;
let party: PlayerCritter[];

beforeEach(async () => {
  scene = await setUpBattle(35);
  scene.gameData.unlocks = {};
  party = [sendOut(scene, SpeciesId.WIMBLE, 20, MoveId.TACKLE), sendOut(scene, SpeciesId.SHELLIP, 20, MoveId.TACKLE)];
});

/**
 * The thresholds are made anew each time, so the weights fit the party and the modifiers of this
 * moment.
 */
function offer(count: number, locked?: ModifierTier[], settings?: CustomModifierSettings): ModifierTypeOption[] {
  regenerateModifierPoolThresholds(party, ModifierPoolType.PLAYER);
  return getPlayerModifierTypeOptions(count, party, locked, settings) as ModifierTypeOption[];
}

test("rewards follow the seed and are seldom alike", () => {
  scene.resetSeed(35);
  const offers = Array.from({ length: 200 }, () => offer(3));
  // The 200 offers have used up random numbers, so the seed must be set again before the first
  // offer can be repeated.
  scene.resetSeed(35);
  expect(offer(3).map(({ type }) => type.name)).toEqual(offers[0]!.map(({ type }) => type.name));
  // Two kinds without a group are alike, too.
  const alike = offers.filter((options) => new Set(options.map(({ type }) => type.group)).size < 3);
  // Fewer than three different groups means that two rewards share one; that may happen in under 5
  // of 100 offers.
  expect(alike.length).toBeLessThan(10);
});

test("locked tiers stay or rise", () => {
  // Taking the upgrades off gives back the locked tier even when luck has lifted the reward. The
  // fourth has no lock and is left out.
  const tiers = offer(4, [OUTLAW, MASTER, GREAT]).map(({ type, upgradeCount }) => type.tier! - upgradeCount);
  expect(tiers.slice(0, 3)).toEqual([OUTLAW, MASTER, GREAT]);
});

test("an offer can be shaped", () => {
  const ready = new ModifierTypeOption(modifierTypes.MAP(), 0);
  // The guarantees come in this order: the ready option, those made by functions, then the tiers.
  // The species item drops out and the rest move up, so LEFTOVERS and BERRY are 1 and 2, MASTER is
  // 3, and one free draw makes five.
  const options = offer(5, undefined, {
    guaranteedModifierTypeOptions: [ready],
    guaranteedModifierTypeFuncs: [modifierTypes.LEFTOVERS, modifierTypes.SPECIES_STAT_BOOSTER, modifierTypes.BERRY],
    guaranteedModifierTiers: [MASTER],
    fillRemaining: true,
  });
  // Nobody in the party could use the item made for a species.
  expect(options.slice(0, 3).map(({ type }) => type.id)).toEqual(["", "LEFTOVERS", "BERRY"]);
  expect([options[0], options[1]!.type.tier, options[3]!.type.tier, options.length]).toEqual([
    ready,
    OUTLAW,
    MASTER,
    5,
  ]);
  // Without fillRemaining the guarantees are all there is, although three were asked for.
  expect(offer(3, undefined, { guaranteedModifierTiers: [GREAT] })).toHaveLength(1);
});

test("developers get the rewards they ask for", () => {
  // The 4 picks which berry it is. The second name fits no kind, yet its place must still hold a
  // reward with an id.
  vi.spyOn(Overrides, "ITEM_REWARD_OVERRIDE", "get").mockReturnValue([{ name: "BERRY", type: 4 }, { name: "NOTHING" }]);
  const [first, second] = offer(2);
  expect([first!.type.id, first!.type.iconImage, second!.type.id === ""]).toEqual(["BERRY", "ganlon_berry", false]);
  vi.restoreAllMocks();
});

test("a padlock from the shop is not offered again as a reward", () => {
  const isOffered = (): boolean => {
    regenerateModifierPoolThresholds(party, ModifierPoolType.PLAYER);
    const pool = getModifierPoolForType(ModifierPoolType.PLAYER);
    // The thresholds' values are places in the pool's tier of the same number, so both have to be
    // walked together.
    return getThresholds(ModifierPoolType.PLAYER).some((tier, i) =>
      [...tier.values()].some((index) => isPadlock(pool[i]![index]!)),
    );
  };
  const isPadlock = ({ modifierType }: { modifierType: ModifierType }): boolean => modifierType.id === "LOCK_CAPSULE";
  Object.assign(scene.gameMode, { daoguan: false });
  expect(isOffered()).toBe(true);
  const wares = getPlayerShopModifierTypeOptionsForWave(1, 400).map(({ type }) => type);
  const padlock = wares.find(({ localeKey }) => localeKey.includes("LOCK_CAPSULE"))!;
  // A padlock bought as a ware has to count like one from the pool, or the pool would go on
  // offering it.
  scene.addModifier(padlock.newModifier() as PersistentModifier);
  expect(isOffered()).toBe(false);
});

test("the shop grows as the run goes on", () => {
  const countOf = (wave: number): number => getPlayerShopModifierTypeOptionsForWave(wave, 400).length;
  // Waves 20 and 200 have no wares. From 21 on, the samples lie 30 waves apart, and each finds
  // more than the last.
  expect([19, 20, 21, 51, 81, 111, 141, 171, 200].map(countOf)).toEqual([6, 0, 8, 10, 13, 15, 16, 17, 0]);
  const costs = (): number[] => getPlayerShopModifierTypeOptionsForWave(21, 400).map(({ cost }) => cost);
  // Costs follow the 400 passed in, from a fifth of it, 80, to eight times as much, 3200.
  expect(costs()).toEqual([80, 160, 800, 1200, 3200, 400, 180, 400]);
  scene.gameMode.challenges = [copyChallenge({ id: ChallengeId.TRIPLE_PASSIVE, value: 1, severity: 0 })];
  // The challenge brings the fifth cost down from 3200 to the base.
  expect(costs()[4]).toBe(400);
});
