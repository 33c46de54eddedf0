import type { ItemQuestion, ModifierName, ModifierOf } from "./modifier";

// Everything that items are asked and told, and whose turn it is. What must be known is said by the classes themselves:
// their `answer` or `apply` takes it. With a creature those on its side are meant, without one the player's.

export const questions = {
  // Creatures for good
  /** Before those of a fusion's other half come in. */
  baseStats: ["CritterBaseStatTotalModifier", "CritterBaseStatFlatModifier"],
  trainedBaseStats: ["BaseStatModifier"],
  /** What a nature makes of a stat. */
  natureFactor: ["CritterNatureWeightModifier"],
  permanentStat: ["CritterIncrementingStatModifier"],

  // Creatures in battle
  stat: ["StatBoosterModifier"],
  /** Of accuracy it is the stage, of any other stat the factor that the stage stands for. */
  statStage: ["TempStatStageBoosterModifier"],
  critStage: ["CritBoosterModifier", "TempCritBoosterModifier"],
  movePower: ["AttackTypeBoosterModifier", "MetronomeModifier", "LifeOrbModifier"],
  accuracy: ["CritterMoveAccuracyBoosterModifier"],
  strikes: ["CritterMultiHitModifier"],
  damageDealt: ["EnemyDamageBoosterModifier"],
  damageTaken: ["EnemyDamageReducerModifier"],
  healingFactor: ["HealingBoosterModifier"],
  weatherTurns: ["FieldEffectModifier", "WeatherRockModifier"],
  terrainTurns: ["FieldEffectModifier", "TerrainExtenderModifier"],

  // Growth
  /** What a member has learned from a battle. */
  experience: ["CritterExpBoosterModifier"],
  /** The same, when it is given to the member. */
  experienceGained: ["ExpBoosterModifier"],
  friendship: ["CritterFriendshipBoosterModifier"],
  levelsOfCandy: ["LevelIncrementBoosterModifier"],

  // Luck and money
  /** One battle in so many is double. */
  doubleBattleOdds: ["DoubleBattleChanceBoosterModifier"],
  /** One creature in so many has one. */
  hiddenAbilityOdds: ["HiddenAbilityRateBoosterModifier"],
  /** Of 65536 equal chances so many are shiny. */
  shinyThreshold: ["ShinyRateBoosterModifier"],
  criticalCaptureFactor: ["CriticalCatchChanceBoosterModifier"],
  rewardCount: ["ExtraModifierModifier", "TempExtraModifierModifier"],
  moneyWon: ["MoneyMultiplierModifier"],
  price: ["HealShopCostModifier"],
} as const satisfies Record<string, readonly ModifierName[]>;

export const moments = {
  /** A wild creature may turn out to be two in one. */
  wildCritterMade: ["EnemyFusionChanceModifier"],
  /** Who acts first is being settled. */
  orderSettled: ["BypassSpeedChanceModifier"],

  /** An enemy is about to lose all its HP to a hit. */
  enemyOverpowered: ["EnemyEndureChanceModifier"],
  /** No HP would be left, and no tag has saved the creature. */
  lethalDamage: ["SurviveDamageModifier", "FocusSashModifier"],
  fainting: ["CritterInstantReviveModifier"],
  /** A creature of the player's has taken HP from an enemy. */
  enemyHurt: ["DamageMoneyRewardModifier"],

  entered: ["BoosterEnergyModifier", "TerrainSeedModifier", "AirBalloonModifier"],
  /** The terrain has changed, or whoever stands on it was hit. */
  terrainFelt: ["TerrainSeedModifier"],
  chargeBegins: ["PowerHerbModifier"],
  moveMissed: ["BlunderPolicyModifier"],
  /** Before a move's own effects on its target. */
  damagingHitLanded: ["FlinchChanceModifier"],
  hitTaken: ["WeaknessPolicyModifier"],
  touched: ["RockyHelmetModifier"],
  /** After everything else that a strike sets off. */
  struck: ["RedCardModifier"],
  attackLanded: ["ContactHeldItemTransferChanceModifier"],
  /** A creature of the player's was attacked. */
  enemyAttackLanded: ["EnemyAttackStatusEffectChanceModifier"],
  moveUsed: ["ThroatSprayModifier", "LifeOrbModifier", "HitHealModifier"],
  statsLowered: ["ResetNegativeStatStageModifier"],
  /** Opponents have raised stats, and no more of that is waiting. */
  opponentsRaisedStats: ["MirrorHerbModifier"],
  tagReceived: ["MentalHerbModifier"],

  mealtime: ["BerryModifier"],
  /** Whoever takes effect keeps the berry. */
  berryEaten: ["PreserveBerryModifier"],
  turnEnded: ["TurnHealModifier", "BlackSludgeModifier"],
  /** After the grass has healed, and before abilities act. */
  enemyTurnEnded: ["EnemyTurnHealModifier", "EnemyStatusEffectHealChanceModifier"],
  /** After abilities, also for those who are switched out. */
  turnOver: ["TurnStatusEffectModifier", "TurnHeldItemTransferModifier"],
  biomeLeft: ["MoneyInterestModifier"],

  /** The items of the creature's side have changed. */
  itemsUpdated: ["EvoTrackerModifier"],
} as const satisfies Record<string, readonly ModifierName[]>;

/** Several try, and only the first can succeed. */
export const inRandomOrder: ReadonlySet<MomentName> = new Set(["enemyAttackLanded"]);

export type QuestionName = keyof typeof questions;
export type MomentName = keyof typeof moments;

type Listener<Item, Way extends "answer" | "apply"> =
  Item extends Record<Way, (record: infer Needed) => unknown> ? (record: Needed) => void : never;
/** What is enough for every one of the classes. */
type Needed<Names extends readonly ModifierName[], Way extends "answer" | "apply"> =
  Listener<ModifierOf<Names[number]>, Way> extends (record: infer All) => void ? All : never;

type Asked<Q extends QuestionName> = Needed<(typeof questions)[Q], "answer">;
/** What must be known to answer. */
export type Matter<Q extends QuestionName> = Omit<Asked<Q>, keyof ItemQuestion>;
export type Answer<Q extends QuestionName> = Asked<Q> extends ItemQuestion<infer Value> ? Value : never;

/** The facts that a moment brings. */
export type Facts<M extends MomentName> = Needed<(typeof moments)[M], "apply"> & object;
/** Items that are told of it. */
export type Actor<M extends MomentName> = ModifierOf<(typeof moments)[M][number]>;
