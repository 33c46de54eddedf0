/*
 * Sets out the player's reward pool in five tiers, with weights that follow the party, the wave,
 * the game mode and the bag. Small helpers build most of the conditional weights as functions, so
 * the tables are made once on load while the conditions are checked whenever a weight is asked
 * for. A weight of 0 stands for an item that has no use or no place at the moment. The finished
 * tiers go through readRows and are registered as the PLAYER pool.
 */
import { AbilityId } from "../../core/enums/ability-id";
import { ModifierPoolType, SnareballType } from "../../core/enums/item";
import { Unlockables } from "../../core/enums/save";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { MAX_SNAREBALLS_PER_KIND } from "../../core/rules/snareballs";
import { critterEvolutions } from "../../data/evolutions/critter-evolutions";
import type { Critter } from "../../field/critter";
import { canGrow } from "../kinds/training";
import { getSpeciesIds, isOfSpecies } from "../species/holder-species";
import { canChangeLucaraType } from "../species/lucara-types";
import { modifierClasses } from "../modifier";
import type { ModifierTypeId } from "../modifier-types";
import { registerPool, type Weight } from "../rolls/pool-registry";
import * as needs from "./needs";
import { type PoolRow, readRows } from "./row";
import * as weights from "./weights";

const { getWave, lureWeightFunc, reducedWeightInPtSoudache, skipInLastClassicWaveOrDefault } = weights;
/**
 * A function rather than a constant, so each weight sees the mode in play when it is asked, not
 * the one at load.
 */
const mode = (): typeof globalScene.gameMode => globalScene.gameMode;

/** No more than one kind of ball fills a bag; outside the classic mode they are offered all the same. */
function hasMaximumBalls(ballType: SnareballType): boolean {
  // A kind that has no count yet is taken as 0.
  return !!mode().isClassic && (globalScene.snareballCounts[ballType] ?? 0) >= MAX_SNAREBALLS_PER_KIND;
}

/**
 * A full bag brings the weight to 0 but leaves the row in its place, at the head of its tier.
 */
const balls =
  (ballType: SnareballType, weight: number): Weight =>
  () =>
    hasMaximumBalls(ballType) ? 0 : weight;

/**
 * The inner weight is worked out only if the party fits. It receives the party alone, so a weight
 * that depends on rerolls would see none if wrapped in this.
 */
const ifParty =
  (isFitting: (party: Critter[]) => boolean, weight: Weight): Weight =>
  (party) =>
    isFitting(party) ? (typeof weight === "number" ? weight : weight(party)) : 0;

/**
 * One fitting member is enough, and more of them don't raise the weight.
 */
const ifAny = (isFitting: (critter: Critter) => boolean, weight: number): Weight =>
  ifParty((party) => party.some(isFitting), weight);

/** Not while anybody holds one. */
const once = (id: ModifierTypeId, weight: number, isFitting: (party: Critter[]) => boolean = () => true): Weight =>
  ifParty((party) => !party.some((critter) => needs.holds(critter, id)) && isFitting(party), weight);

/** Of what brings only levels, and none once everybody has the highest that the mode knows. */
const whileGrowing = (weight: Weight): Weight => ifParty((party) => party.some(canGrow), weight);

/** Less with every reroll. */
const vouchers =
  (weight: number, lossPerReroll: number, isOffered = () => true): Weight =>
  (_party, rerolls = 0) =>
    mode().isDaily || !isOffered() ? 0 : Math.max(weight - lossPerReroll * rerolls, 0);

/**
 * A daily run counts everything as unlocked, whatever the save says. A fresh start counts nothing,
 * and only the other modes ask the save.
 */
const isUnlocked = (unlockable: Unlockables): boolean =>
  !!mode().isDaily || (!mode().isFreshStartChallenge() && globalScene.gameData.isUnlocked(unlockable));

const LEEK_FENCERS = [SpeciesId.QUILLET, SpeciesId.WENDMOOR_QUILLET, SpeciesId.KNIGHTLE];

/**
 * Looks for the item's class rather than its id, so any item of that class counts as having one.
 */
const lacksLeek = (critter: Critter): boolean =>
  isOfSpecies(critter, LEEK_FENCERS) &&
  !critter.getHeldItems().some((item) => modifierClasses.is(item, "SpeciesCritBoosterModifier"));

/**
 * One of the creature's species with an entry among the evolutions is enough, unless the creature
 * is in a max form.
 */
const lacksEviolite = (critter: Critter): boolean =>
  !critter.isMax() &&
  getSpeciesIds(critter).some((species) => species in critterEvolutions) &&
  !needs.holds(critter, "EVIOLITE");

function weighMushroom(party: Critter[]): number {
  const isOfUse = party.some((critter) => weights.takesField(critter) && critter.getLearnableLevelMoves().length > 0);
  // Goes by the highest level in the whole party, not just among those who could learn: level 20
  // gives 1, level 45 gives 3, and anything above 60 stays at 4.
  return isOfUse ? Math.min(Math.ceil(Math.max(1, ...party.map(({ level }) => level)) / 20), 4) : 0;
}

/**
 * Weighs the splicers for the great tier: 4 where only fusions are played, 2 while an event boosts
 * them in the daoguan mode, otherwise 0.
 */
function weighSplicers(party: Critter[]): number {
  if (!needs.canFuse(party)) {
    return 0;
  }
  return mode().isSplicedOnly ? 4 : mode().daoguan && globalScene.eventManager.areFusionsBoosted() ? 2 : 0;
}

/**
 * The counterpart for the master tier, with 24 just when the great tier gives 0 for want of those
 * modes. Both test the same conditions, so a change to one must be made in the other, or the
 * splicers could turn up in two tiers or in none.
 */
function weighRareSplicers(party: Critter[]): number {
  const isCommon = mode().isSplicedOnly || (mode().daoguan && globalScene.eventManager.areFusionsBoosted());
  return needs.canFuse(party) && !isCommon ? 24 : 0;
}

/**
 * Weights by need grow with each member up to three, which gives the third entry: POTION has 3 for
 * one hurt member and 9 for three or more.
 */
const common: PoolRow[] = [
  ["SNAREBALL", balls(SnareballType.SNAREBALL, 6), 6],
  ["RARE_CANDY", whileGrowing(2), 2],
  ["ENEMY_DAMAGE_BOOSTER", 0],
  ["POTION", (party) => 3 * needs.countHurt(party, 10, 0.875), 9],
  ["SUPER_POTION", (party) => needs.countHurt(party, 25, 0.75), 3],
  ["ETHER", (party) => 3 * needs.countShortOfPp(party), 9],
  ["MAX_ETHER", needs.countShortOfPp, 3],
  ["LURE", lureWeightFunc(10, 2)],
  ["TEMP_STAT_STAGE_BOOSTER", 4],
  ["BERRY", 2],
  ["ELECTRIC_SEED", ifParty((party) => weights.partyHasAbility(party, [AbilityId.ELECTRIC_SURGE]), 2), 2],
  ["GRASSY_SEED", ifParty((party) => weights.partyHasAbility(party, [AbilityId.GRASSY_SURGE]), 2), 2],
  ["MISTY_SEED", ifParty((party) => weights.partyHasAbility(party, [AbilityId.MISTY_SURGE]), 2), 2],
  ["PSYCHIC_SEED", ifParty((party) => weights.partyHasAbility(party, [AbilityId.PSYCHIC_SURGE]), 2), 2],
  ["THROAT_SPRAY", once("THROAT_SPRAY", 1, weights.partyHasSoundBasedMove), 1],
  ["TM_COMMON", 2],
];

/**
 * FULL_RESTORE halves the sum of two counts and rounds down: one hurt member alone gives 0, but
 * one that is also unwell counts twice and gives 1. SACRED_ASH needs half the party fainted,
 * rounded up, so 3 of 5. EVOLUTION_ITEM gains 1 every 15 waves, with 7 at wave 100 and its limit
 * of 8 from wave 106.
 */
const great: PoolRow[] = [
  ["GREAT_BALL", balls(SnareballType.GREAT_BALL, 6), 6],
  ["PP_UP", 2],
  ["FULL_HEAL", (party) => 6 * needs.countUnwell(party), 18],
  ["REVIVE", (party) => 9 * Math.min(needs.countFainted(party), 3), 27],
  ["MAX_REVIVE", (party) => 3 * Math.min(needs.countFainted(party), 3), 9],
  ["SACRED_ASH", ifParty((party) => needs.countFainted(party) >= Math.ceil(party.length / 2), 1), 1],
  ["HYPER_POTION", (party) => 3 * needs.countHurt(party, 100, 0.625), 9],
  ["MAX_POTION", (party) => needs.countHurt(party, 100, 0.5), 3],
  ["FULL_RESTORE", (party) => Math.floor((needs.countHurt(party, 100, 0.5) + needs.countUnwell(party)) / 2), 3],
  ["ELIXIR", (party) => 3 * needs.countShortOfPp(party), 9],
  ["MAX_ELIXIR", needs.countShortOfPp, 3],
  ["DIRE_HIT", 4],
  ["SUPER_LURE", lureWeightFunc(15, 4)],
  ["NUGGET", reducedWeightInPtSoudache(5, 1)],
  ["EVOLUTION_ITEM", () => Math.min(Math.ceil(getWave() / 15), 8), 8],
  ["MAP", () => (mode().daoguan && getWave() < 180 ? 2 : 0), 2],
  ["SOOTHE_BELL", 2],
  ["TM_GREAT", 3],
  ["MEMORY_MUSHROOM", weighMushroom, 4],
  ["BASE_STAT_BOOSTER", 3],
  ["LUCARA_SHARD", ifAny(canChangeLucaraType, 1)],
  ["DNA_SPLICERS", weighSplicers, 4],
  ["VOUCHER", vouchers(1, 1), 1],
  ["BLUNDER_POLICY", once("BLUNDER_POLICY", 3), 3],
  ["WEAKNESS_POLICY", once("WEAKNESS_POLICY", 3), 3],
  ["MENTAL_HERB", once("MENTAL_HERB", 2, weights.partyHasStatusMove), 2],
  ["MIRROR_HERB", once("MIRROR_HERB", 3), 3],
  ["POWER_HERB", once("POWER_HERB", 2, weights.partyHasChargingMove), 2],
  ["RED_CARD", () => (mode().isShuangda || mode().fightsInSquads ? 0 : 4), 4],
];

/**
 * RARE_EVOLUTION_ITEM climbs in steps of 4, from 4 in the first 15 waves to 32 from wave 106.
 * FORM_CHANGE_ITEM is at its full 48 by wave 4. LUCARA_ORB has 1 before wave 50, 2 up to wave 99
 * and 4 from then on.
 */
const ultra: PoolRow[] = [
  ["ULTRA_BALL", balls(SnareballType.ULTRA_BALL, 15), 15],
  ["MAX_LURE", lureWeightFunc(30, 4)],
  ["BIG_NUGGET", reducedWeightInPtSoudache(12, 1)],
  ["PP_MAX", 3],
  ["MINT", 4],
  ["AIR_BALLOON", 3],
  ["ASSAULT_VEST", ifParty(weights.partyHasAttack, 3), 3],
  ["CHOICE_BAND", 3],
  ["CHOICE_SCARF", 3],
  ["CHOICE_SPECS", 3],
  ["LIFE_ORB", 3],
  ["SAFETY_GOGGLES", 3],
  ["ROCKY_HELMET", 3],
  ["LOADED_DICE", 3],
  ["METRONOME", ifParty(weights.partyHasAttack, 3), 3],
  ["LIGHT_CLAY", 2],
  ["COIN_CASE", 2],
  ["RARE_EVOLUTION_ITEM", () => Math.min(Math.ceil(getWave() / 15) * 4, 32), 32],
  ["FORM_CHANGE_ITEM", () => Math.min(getWave(), 4) * 12, 48],
  ["AMULET_COIN", reducedWeightInPtSoudache(3, 1)],
  ["EVIOLITE", ifParty((party) => isUnlocked(Unlockables.EVIOLITE) && party.some(lacksEviolite), 10)],
  ["SPECIES_STAT_BOOSTER", 12],
  ["LEEK", ifAny(lacksLeek, 12), 12],
  ["BEIDONG", ifAny((critter) => critter.hp > 0 && !critter.hasPassive() && weights.takesField(critter), 10), 3],
  ["TOXIC_ORB", ifAny(needs.wantsToxicOrb, 10), 10],
  ["FLAME_ORB", ifAny(needs.wantsFlameOrb, 10), 10],
  ["MYSTICAL_ROCK", ifAny(needs.wantsMysticalRock, 10), 10],
  ["FOCUS_SASH", 3],
  ["BLACK_SLUDGE", 0],
  ["REVIVER_SEED", 4],
  ["CANDY_JAR", whileGrowing(skipInLastClassicWaveOrDefault(5))],
  ["ATTACK_TYPE_BOOSTER", 9],
  ["TM_ULTRA", 3],
  ["RARER_CANDY", whileGrowing(4), 4],
  ["GOLDEN_PUNCH", reducedWeightInPtSoudache(2, 1)],
  ["IV_SCANNER", ifParty(() => mode().evenIvs !== "everybody", skipInLastClassicWaveOrDefault(4))],
  ["EXP_CHARM", whileGrowing(skipInLastClassicWaveOrDefault(8))],
  ["EXP_SHARE", whileGrowing(skipInLastClassicWaveOrDefault(10))],
  ["LUCARA_ORB", () => Math.min(Math.max(Math.floor(getWave() / 50) * 2, 1), 4), 4],
  ["QUICK_CLAW", 3],
  ["WIDE_LENS", 7],
];

/**
 * The items for changing form gain 12 a wave and stop at 60 from wave 5. VOUCHER_PLUS falls from 3
 * by 1 with each reroll, so the third leaves it at 0.
 */
const outlaw: PoolRow[] = [
  ["OUTLAW_BALL", balls(SnareballType.OUTLAW_BALL, 1), 1],
  ["RELIC_GOLD", reducedWeightInPtSoudache(2, 1)],
  ["LEFTOVERS", 3],
  ["SHELL_BELL", 3],
  ["HEAVY_DUTY_BOOTS", 0],
  ["WHITE_HERB", once("WHITE_HERB", 3, weights.partyHasChargingMove), 3],
  [
    "BOOSTER_ENERGY",
    ifParty((party) => weights.partyHasAbility(party, [AbilityId.PROTOSYNTHESIS, AbilityId.QUARK_DRIVE]), 2),
    2,
  ],
  ["BERRY_POUCH", () => (mode().sparesHeldItems ? 0 : 4), 4],
  ["GRIP_CLAW", 5],
  ["SCOPE_LENS", 4],
  ["TM_OUTLAW", 7],
  ["BATON", 2],
  ["SOUL_DEW", 7],
  ["CATCHING_CHARM", () => (mode().daoguan ? 0 : 4), 4],
  ["ABILITY_CHARM", weights.skipInClassicAfterWave(189, 6)],
  ["FOCUS_BAND", 5],
  ["KINGS_ROCK", 3],
  ["LOCK_CAPSULE", () => (mode().daoguan ? 0 : 3)],
  ["SUPER_EXP_CHARM", whileGrowing(skipInLastClassicWaveOrDefault(8))],
  ["RARE_FORM_CHANGE_ITEM", () => Math.min(getWave(), 5) * 12, 60],
  ["MEGA_BRACELET", () => Math.min(getWave(), 5) * 12, 60],
  ["TOWERIZE_BAND", () => Math.min(getWave(), 5) * 12, 60],
  ["VOUCHER_PLUS", vouchers(3, 1), 3],
];

/**
 * VOUCHER_PREMIUM goes 5, 3, 1, 0 over the rerolls; the floor in vouchers keeps it from turning
 * negative. JIHUO needs a mode that doesn't sell passives and a member whose talent is still
 * hidden.
 */
const master: PoolRow[] = [
  ["MASTER_BALL", balls(SnareballType.MASTER_BALL, 24), 24],
  ["SHINY_CHARM", 14],
  ["HEALING_CHARM", 18],
  ["JUEXING", () => (mode().sellsPassives || mode().fightsInSquads ? 5 : 0), 5],
  ["BAOXIAN", () => (mode().earnsPt ? 9 : 0), 9],
  ["MULTI_LENS", 18],
  ["VOUCHER_PREMIUM", vouchers(5, 2, () => !mode().isEndless && !mode().isSplicedOnly), 5],
  ["DNA_SPLICERS", weighRareSplicers, 24],
  ["MINI_BLACK_HOLE", () => (isUnlocked(Unlockables.MINI_BLACK_HOLE) ? 1 : 0), 1],
  ["JIHUO", (party) => (!mode().sellsPassives && party.some(needs.hidesTalent) ? 3 : 0), 3],
];

/** The rewards after a battle. The first of each tier is its ball. */
const modifierPool = [common, great, ultra, outlaw, master].map(readRows);
// The order of the five lists is the order of the tiers, so they can't be swapped freely.
registerPool(ModifierPoolType.PLAYER, modifierPool);
