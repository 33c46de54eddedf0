import { BattleType } from "../../core/enums/battle";
import { ModifierTier } from "../../core/enums/item";
import { TrainerType as T } from "../../core/enums/trainer-type";
import type { FixedBattles } from "../game-mode";
import { FixedBattleConfig } from "./config";
import {
  createYoungster,
  getRandomTrainerFunc as anyOf,
  GRUNTS,
  rival,
  type TrainerFunc,
  type TrainerPool,
} from "./random-trainer";

// Villains stand in the order of their teams, the elite and the champions in that of their regions: the same place drawn
// again means the same team.

const ADMINS: TrainerPool = [
  [T.GARRIT, T.SYLKA, T.BROME, T.ODRIK],
  [T.TORVIN, T.EMBRA],
  [T.MARLOCK, T.NERIDA],
  [T.NYXELLE, T.VESPERA, T.ORSIK],
  [T.AMPERIN, T.GALVERIC],
  [T.CINDRA, T.SCORVIN],
  T.ZEFFAN,
  T.PONDRIC,
  T.FAELYN,
  [T.UMBRAN, T.PYRRIN, T.VENNICK, T.LUMIRA, T.BRAWNOR],
];
// oxfmt-ignore
const BOSSES = [
  T.MORVAUGHN_BOSS, T.IGNARD, T.THALOR, T.VORGANE, T.HALCYR,
  T.CAUTHRIN, T.LYSANDE, T.BRANNOC, T.CORDELLE, T.CASSIARD,
];
// oxfmt-ignore
const BOSSES_AGAIN = [
  T.MORVAUGHN_BOSS_2, T.IGNARD_2, T.THALOR_2, T.VORGANE_2, T.HALCYR_2,
  T.CAUTHRIN_2, T.LYSANDE_2, T.BRANNOC_2, T.CORDELLE_2, T.CASSIARD_2,
];

/** The four of each region. Quessa has only three and borrows one from Brenlow. */
// oxfmt-ignore
const ELITE: [TrainerPool, TrainerPool, TrainerPool, TrainerPool] = [
  [T.ISOLDINE, T.MINDEVAR, T.SHADWELL,  T.ENTOMAR, T.PENUMBRA, T.FLAMBELLE,  [T.MAKOAN, T.RIVETON], T.MURIELLE_ELITE,                    T.DUNELLA,      T.BRAZLIN],
  [T.HARGROVE, T.VIPERIC,  T.PHILOMEL,  T.GAEALYN, T.STANNOCK, T.BISQUARD,   T.CORALINE,            T.NAIRELLE_ELITE,                    T.RIVKINE,      T.AMETRINE],
  [T.MORWENNA, T.HARGROVE, T.WINTRELLE, T.ASHBURN, T.GAMBRICK, T.CHEVALARD,  T.SPECTRINE,           [T.GARRANE_ELITE, T.HOLLOWAY_ELITE], T.ORDWAY_ELITE, T.RIBBONNE],
  [T.VALDREN,  T.NOIRETTE, T.SEADRIC,   T.SAGERIC, T.REVERIE,  T.DRACENA,    T.SOARELLE,            T.WYVERIC_ELITE,                     T.FRESCANO,     T.TALWYN],
];
const CHAMPIONS: TrainerPool = [
  T.AURELIO,
  [T.KESTREL, T.VALDREN_CHAMPION],
  [T.STELLAN, T.WALDEMAR],
  T.CYNARA,
  [T.ORMOND, T.IRIDELLE],
  T.CELANDINE,
  [T.HORATIN, T.BRYSON],
  [T.LEOFRIC, T.URSINO],
  [T.GEMMARA, T.NERISSA],
];

/** In the order in which a gauntlet of all of them meets them; Tamsin closes it. */
const GAUNTLET = [
  T.FINAL_CHAMPION_3,
  T.FINAL_CHAMPION_4,
  T.FINAL_CHAMPION_1,
  T.FINAL_CHAMPION_6,
  T.FINAL_CHAMPION_5,
  T.FINAL_CHAMPION_2,
  T.FINAL_CHAMPION_7,
];
// oxfmt-ignore
const FINALISTS = [
  T.FINAL_CHAMPION_1, T.TAMSIN, T.FINAL_CHAMPION_2, T.FINAL_CHAMPION_3,
  T.FINAL_CHAMPION_4, T.FINAL_CHAMPION_5, T.FINAL_CHAMPION_6, T.FINAL_CHAMPION_7,
];
// oxfmt-ignore
const PT_FINALISTS = [
  T.FINAL_CHAMPION_7, T.TAMSIN, T.FINAL_CHAMPION_6, T.FINAL_CHAMPION_5,
  T.FINAL_CHAMPION_4, T.FINAL_CHAMPION_3, T.FINAL_CHAMPION_2, T.FINAL_CHAMPION_1,
];

const TIERS = { G: ModifierTier.GREAT, U: ModifierTier.ULTRA, O: ModifierTier.OUTLAW, M: ModifierTier.MASTER };

/** The wave whose seed counts, if not its own, and a letter for the tier of each reward. */
function meet(getTrainer: TrainerFunc, seedOffsetWave?: number, rewards = ""): FixedBattleConfig {
  const config = new FixedBattleConfig().setBattleType(BattleType.TRAINER).setGetTrainerFunc(getTrainer);
  if (seedOffsetWave !== undefined) {
    config.setSeedOffsetWave(seedOffsetWave);
  }
  if (rewards) {
    const guaranteedModifierTiers = rewards.split("").map((letter) => TIERS[letter as keyof typeof TIERS]);
    config.setCustomModifierRewards({ guaranteedModifierTiers, allowLuckUpgrades: false });
  }
  return config;
}

const VILLAINS = 35;
const LEAGUE = 182;

/** What all long runs have in common. */
const road: FixedBattles = {
  5: meet(createYoungster),
  8: meet(rival(T.RIVAL)),
  25: meet(rival(T.RIVAL_2), undefined, "UGG"),
  35: meet(anyOf(GRUNTS, true)),
  55: meet(rival(T.RIVAL_3), undefined, "UUGG"),
  62: meet(anyOf(GRUNTS, true), VILLAINS),
  64: meet(anyOf(GRUNTS, true), VILLAINS),
  66: meet(anyOf(ADMINS, true), VILLAINS),
  95: meet(rival(T.RIVAL_4), undefined, "UUUU"),
  112: meet(anyOf(GRUNTS, true), VILLAINS),
  114: meet(anyOf(ADMINS, true, 1), VILLAINS),
  115: meet(anyOf(BOSSES), VILLAINS, "OOUUU"),
  145: meet(rival(T.RIVAL_5), undefined, "OOOUU"),
  165: meet(anyOf(BOSSES_AGAIN), VILLAINS, "OOUUUU"),
  182: meet(anyOf(ELITE[0])),
  184: meet(anyOf(ELITE[1]), LEAGUE),
  186: meet(anyOf(ELITE[2]), LEAGUE),
  188: meet(anyOf(ELITE[3]), LEAGUE),
  190: meet(anyOf(CHAMPIONS), LEAGUE),
};
const lastRival = meet(rival(T.RIVAL_6), undefined, "OOUUGG");

/** Each of the gauntlet draws from the wave at which the Tovik run meets it. */
const gauntletFrom = (firstWave: number): FixedBattles => ({
  ...Object.fromEntries(GAUNTLET.map((type, i) => [firstWave + i, meet(anyOf([type]), 192 + i)])),
  [firstWave + GAUNTLET.length]: meet(anyOf([T.TAMSIN]), 199, "OUU"),
});

export const classicFixedBattles: FixedBattles = {
  ...road,
  195: lastRival,
  198: meet(anyOf(FINALISTS), 200, "OOUUGM"),
};

export const tovikFixedBattles: FixedBattles = {
  ...road,
  191: lastRival,
  ...gauntletFrom(192),
  200: meet(anyOf([T.KESTREL_SHADOW])),
};

export const kewaFixedBattles: FixedBattles = {
  ...tovikFixedBattles,
  200: meet(anyOf([T.HARROW, T.TAVI, T.DORRIN, T.CORVELL]), 209, "MMMMMM"),
};

export const hardFixedBattles: FixedBattles = {
  49: meet(anyOf([T.HARROW, [T.TAVI, T.TAVI], T.DORRIN, T.CORVELL, ...PT_FINALISTS]), undefined, "MMMMMM"),
};

export const huizhiFixedBattles: FixedBattles = {
  5: road[5]!,
  8: road[8]!,
  25: road[25]!,
  35: road[35]!,
  45: road[55]!,
  49: meet(anyOf(CHAMPIONS), undefined, "MMMMMM"),
};

// oxfmt-ignore
export const ptSoudacheFixedBattles: FixedBattles = {
  ...road,
  195: lastRival,
  198: meet(anyOf(PT_FINALISTS), 200, "OOUUGM"),
  200: meet(anyOf([T.KESTREL_SHADOW])),
  201: meet(anyOf([
    T.ROSTAN, T.MERILLE, T.FULGAR, T.FLORINE, T.VENORA, T.MENDRIC, T.CALDRA, T.MORVAUGHN, T.AVERIC, T.TIMBRIN, T.HESTRA, T.SOLVEN,
  ]), 269),
  202: meet(anyOf([
    T.PETRANE, T.BRANTEC, T.OHMAR, T.SCORIA, T.WALDRIC, T.WYNDRA, T.MAROVAN, T.GRENNAR, T.VERDINE, T.MAYRETH, T.TORRENCE, T.PHANELLE,
  ]), 270),
  203: meet(anyOf([T.MORVAUGHN_BOSS_2, T.IGNARD_2, T.THALOR_2, T.VORGANE_2]), 279),
  204: meet(anyOf([T.HALCYR_2, T.CAUTHRIN_2, T.LYSANDE_2, T.BRANNOC_2, T.CORDELLE_2]), 280),
  207: meet(anyOf([T.AURELIO, T.KESTREL, T.VALDREN_CHAMPION]), 285),
  208: meet(anyOf([T.STELLAN, T.WALDEMAR, T.CYNARA, T.ORMOND, T.IRIDELLE]), 286),
  209: meet(anyOf([T.CELANDINE, T.HORATIN, T.BRYSON, T.LEOFRIC]), 287),
  ...gauntletFrom(210),
  218: meet(anyOf([T.TAVI]), 298, "MMMMMM"),
  219: meet(anyOf([T.DORRIN]), 299, "MMMMMM"),
  220: meet(anyOf([T.HARROW, T.CORVELL]), 300, "MMMMMM"),
};

/** By generation, the places of its villain teams. */
const TEAMS = [[0], [0], [1, 2], [3], [4], [5], [6, 7], [8], [9]];

/** The villains and the league of one generation's region. */
export function regionalBattles(generation: number): FixedBattles {
  const region = generation - 1;
  const villains = (pool: TrainerPool): TrainerPool => TEAMS[region]!.map((team) => pool[team]!);
  const league = (pool: TrainerPool): FixedBattleConfig => meet(anyOf([pool[region]!].flat()));
  const grunt = anyOf(villains(GRUNTS), true);
  return {
    35: meet(grunt),
    62: meet(grunt, VILLAINS),
    64: meet(grunt, VILLAINS),
    66: meet(anyOf(villains(ADMINS), true), VILLAINS),
    112: meet(grunt, VILLAINS),
    114: meet(anyOf(villains(ADMINS), true, 1), VILLAINS),
    115: meet(anyOf(villains(BOSSES)), VILLAINS, "OOUUU"),
    165: meet(anyOf(villains(BOSSES_AGAIN)), VILLAINS, "OOUUUU"),
    182: league(ELITE[0]),
    184: league(ELITE[1]),
    186: league(ELITE[2]),
    188: league(ELITE[3]),
    190: league(CHAMPIONS),
  };
}
