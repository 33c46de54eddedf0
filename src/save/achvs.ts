import { CritterType } from "../core/enums/creature";
import { AttackTypeBoosterItem } from "../core/enums/item";
import { ChallengeId } from "../core/enums/run";
import { globalScene } from "../core/global-scene";
import { critterEvolutions } from "../data/evolutions/critter-evolutions";
import { type Modifier, modifierClasses } from "../items/modifier";
import type { Challenge } from "../run/challenges/challenge";
import { Achv, ChallengeAchv, DamageAchv, HealAchv, LevelAchv, ModifierAchv, MoneyAchv, MonoTypeAchv } from "./achv";
import type { GameStats } from "./game-stats";

/** In the order in which they are shown. */
export const achvs = {
  _10K_MONEY: new MoneyAchv(10_000, "nugget", 10),
  _100K_MONEY: new MoneyAchv(100_000, "big_nugget", 25).setSecret(true),
  _1M_MONEY: new MoneyAchv(1_000_000, "relic_gold", 50).setSecret(true),
  _10M_MONEY: new MoneyAchv(10_000_000, "coin_case", 100).setSecret(true),
  _250_DMG: new DamageAchv(250, "lucky_punch", 10),
  _1000_DMG: new DamageAchv(1000, "lucky_punch_great", 25).setSecret(true),
  _2500_DMG: new DamageAchv(2500, "lucky_punch_ultra", 50).setSecret(true),
  _10000_DMG: new DamageAchv(10_000, "lucky_punch_master", 100).setSecret(true),
  _250_HEAL: new HealAchv(250, "potion", 10),
  _1000_HEAL: new HealAchv(1000, "super_potion", 25).setSecret(true),
  _2500_HEAL: new HealAchv(2500, "hyper_potion", 50).setSecret(true),
  _10000_HEAL: new HealAchv(10_000, "max_potion", 100).setSecret(true),
  LV_100: new LevelAchv(100, "rare_candy", 25).setSecret(),
  LV_250: new LevelAchv(250, "rarer_candy", 50).setSecret(true),
  LV_1000: new LevelAchv(1000, "candy_jar", 100).setSecret(true),
  TRANSFER_MAX_STAT_STAGE: new Achv("baton", 20),
  MAX_FRIENDSHIP: new Achv("soothe_bell", 25),
  MEGA_EVOLVE: new Achv("mega_bracelet", 50),
  COLOSSIZE: new Achv("towerize_band", 50),
  LUCARALIZE: new Achv("lucara_orb", 25),
  STELLAR_LUCARALIZE: new Achv("stellar_lucara_shard", 25).setSecret(true),
  SPLICE: new Achv("dna_splicers", 10),
  MINI_BLACK_HOLE: new ModifierAchv("mini_black_hole", 25, isBlackHole).setSecret(),
  CATCH_MYTHICAL: new Achv("strange_ball", 50).setSecret(),
  CATCH_SUB_LEGENDARY: new Achv("ozb", 75).setSecret(),
  CATCH_LEGENDARY: new Achv("mb", 100).setSecret(),
  SEE_SHINY: new Achv("snb_gold", 75),
  SHINY_PARTY: new Achv("shiny_charm", 100).setSecret(true),
  HATCH_MYTHICAL: new Achv("mystery_egg", 75).setSecret(),
  HATCH_SUB_LEGENDARY: new Achv("oval_stone", 100).setSecret(),
  HATCH_LEGENDARY: new Achv("lucky_egg", 125).setSecret(),
  HATCH_SHINY: new Achv("golden_egg", 100).setSecret(),
  HIDDEN_ABILITY: new Achv("ability_charm", 75),
  PERFECT_IVS: new Achv("blunder_policy", 100),
  CLASSIC_VICTORY: new Achv("relic_crown", 150, () => stats().sessionsWon === 0),
  UNEVOLVED_CLASSIC_VICTORY: new Achv("eviolite", 175, hasUnevolvedMember),
  HUIZHI_VICTORY: new Achv("max_revive", 150, () => stats().huizhiSessionsWon >= 1),
  SHUANGDA_VICTORY: new Achv("lure", 150, () => stats().shuangdaSessionsWon >= 1),
  MONO_GEN_ONE_VICTORY: monoGeneration(1),
  MONO_GEN_TWO_VICTORY: monoGeneration(2),
  MONO_GEN_THREE_VICTORY: monoGeneration(3),
  MONO_GEN_FOUR_VICTORY: monoGeneration(4),
  MONO_GEN_FIVE_VICTORY: monoGeneration(5),
  MONO_GEN_SIX_VICTORY: monoGeneration(6),
  MONO_GEN_SEVEN_VICTORY: monoGeneration(7),
  MONO_GEN_EIGHT_VICTORY: monoGeneration(8),
  MONO_GEN_NINE_VICTORY: monoGeneration(9),
  MONO_NORMAL: monoType(CritterType.NORMAL),
  MONO_FIGHTING: monoType(CritterType.FIGHTING),
  MONO_FLYING: monoType(CritterType.FLYING),
  MONO_POISON: monoType(CritterType.POISON),
  MONO_GROUND: monoType(CritterType.GROUND),
  MONO_ROCK: monoType(CritterType.ROCK),
  MONO_BUG: monoType(CritterType.BUG),
  MONO_GHOST: monoType(CritterType.GHOST),
  MONO_STEEL: monoType(CritterType.STEEL),
  MONO_FIRE: monoType(CritterType.FIRE),
  MONO_WATER: monoType(CritterType.WATER),
  MONO_GRASS: monoType(CritterType.GRASS),
  MONO_ELECTRIC: monoType(CritterType.ELECTRIC),
  MONO_PSYCHIC: monoType(CritterType.PSYCHIC),
  MONO_ICE: monoType(CritterType.ICE),
  MONO_DRAGON: monoType(CritterType.DRAGON),
  MONO_DARK: monoType(CritterType.DARK),
  MONO_FAIRY: monoType(CritterType.FAIRY),
  FRESH_START: new ChallengeAchv("reviver_seed", (won) => is(won, ChallengeId.FRESH_START) && !isFlipped()),
  INVERSE_BATTLE: new ChallengeAchv("inverse", (won) => is(won, ChallengeId.INVERSE_BATTLE)),
  FLIP_STATS: new ChallengeAchv("dubious_disc", (won) => is(won, ChallengeId.FLIP_STAT)),
  FLIP_INVERSE: new ChallengeAchv("cracked_pot", isFlippedTwice).setSecret(),
  BREEDERS_IN_SPACE: new Achv("moon_stone", 50).setSecret(),
  TOVIK_VICTORY: new Achv("light_ball", 150, () => stats().tovikSessionsWon >= 1),
  KEWA_VICTORY: new Achv("ribbon_gen9", 150, () => stats().kewaSessionsWon >= 1),
};

export type AchvId = keyof typeof achvs;

/** Gives each achievement what follows from its place in the table. */
export function initAchievements(): void {
  let before: string | undefined;
  for (const [id, achv] of Object.entries(achvs)) {
    achv.id = id;
    achv.localizationKey = id.replace(/^_/, "").replace(/^(MONO_GEN_.+)_VICTORY$/, "$1");
    achv.parentId = achv.hasParent ? before : undefined;
    before = id;
  }
}

function stats(): GameStats {
  return globalScene.gameData.gameStats;
}

function isBlackHole(item: Modifier): boolean {
  return modifierClasses.is(item, "TurnHeldItemTransferModifier");
}

function hasUnevolvedMember(): boolean {
  return globalScene.getPlayerParty().some((critter) => critter.getSpeciesForm(true).speciesId in critterEvolutions);
}

function is(challenge: Challenge, id: ChallengeId): boolean {
  return challenge.id === id && challenge.value > 0;
}

function runHas(id: ChallengeId): boolean {
  return globalScene.gameMode.challenges.some((challenge) => is(challenge, id));
}

/** With types or stats turned round, the other challenges are not the same feat. */
function isFlipped(): boolean {
  return runHas(ChallengeId.INVERSE_BATTLE) || runHas(ChallengeId.FLIP_STAT);
}

function isFlippedTwice(won: Challenge): boolean {
  return is(won, ChallengeId.FLIP_STAT) && runHas(ChallengeId.INVERSE_BATTLE);
}

function monoGeneration(generation: number): ChallengeAchv {
  return new ChallengeAchv(
    `ribbon_gen${generation}`,
    ({ id, value }) => id === ChallengeId.SINGLE_GENERATION && value === generation && !isFlipped(),
  );
}

function monoType(type: CritterType): ChallengeAchv {
  return new MonoTypeAchv(
    AttackTypeBoosterItem[type]!.toLowerCase(),
    ({ id, value }) => id === ChallengeId.SINGLE_TYPE && value === type + 1 && !isFlipped(),
  );
}
