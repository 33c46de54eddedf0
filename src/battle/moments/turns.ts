import { ability } from "../../abilities/apply";
import type { WeatherPassed, WeatherThreat } from "../../abilities/hooks";
import type { BattlerIndex } from "../../core/enums/battle";
import type { TurnMove } from "../../field/critter/records";
import type { EnemyCritter } from "../../field/enemy-critter";
import { items } from "../../items/apply";
import type { ModifierOf } from "../../items/modifier";
import { attributes } from "../../moves/apply";
import type { SeriesCommand } from "../phases/commands/command-phase";
import { change, factor, type Facts, first, type Holder, type Intent, question, told, yesOrNo } from "./kinds";

/** A turn from its preparation to its end. What a creature's own move does in between stands in moves.ts. */
export const turnMoments = {
  /** Nobody has been asked for a command yet. */
  turnPrepared: told(),
  /** The player is asked for a command. */
  commandAwaited: told<Holder>(),
  /** The player gives a command that a series offers. Whoever carries it out says so; otherwise the choice goes on. */
  seriesCommand: first<Holder & { fieldIndex: number; command: SeriesCommand }, true>(),
  /** The player has the supporter use a skill, in the same way. */
  supporterSkill: first<{ fieldIndex: number; skillId: string; targetIndex?: BattlerIndex }, true>(),
  /** An enemy with habits of its own asks nobody. */
  enemyHabit: question<{ enemy: EnemyCritter }, TurnMove>(),
  /** What an enemy would do, before it is sure. */
  enemyChoice: change<{ enemy: EnemyCritter }, TurnMove>(),

  /** Before anything else in a turn. An enemy that falls here does not act. */
  turnBeginning: told<{ turn: number }>(),
  /** In a squad battle once a round. */
  turnStart: told(),
  /** Of the speed that orders a squad's round. */
  orderSpeedFactor: factor<Holder>(),
  /** That an attack comes first, in percent. */
  chanceToMoveFirst: change<Holder, number>(ability("BypassSpeedChanceAbAttr")),
  keepsItsTurn: yesOrNo<Holder>(ability("PreventBypassSpeedChanceAbAttr")),
  /** Who acts first is being settled. */
  orderSettled: first<Holder>(items("BypassSpeedChanceModifier")),
  /** Who of a squad battle has yet to act. */
  orderChanged: told<{ order: readonly BattlerIndex[] }>(),
  /** A creature's own turn begins, before it moves. Outside squads everybody's come before anybody moves. */
  ownTurnStart: told<Holder>(),
  /** What a move does before anybody has acted. */
  moveHeralded: told<Intent>(attributes("MoveHeaderAttr")),
  /** What a squad's member does in its turn is queued. What is pushed now comes behind it. */
  commandCarriedOut: told(),
  /** A creature of the player's has had its action. */
  allyActed: told(),

  // Everybody has acted, and the weather is about to hurt
  suppressesWeather: yesOrNo<Facts<WeatherThreat>>(ability("SuppressWeatherEffectAbAttr")),
  blocksWeatherDamage: yesOrNo<Facts<WeatherThreat>>(ability("PreWeatherDamageAbAttr")),
  weatherPassed: told<Facts<WeatherPassed>>(ability("PostWeatherLapseAbAttr")),

  // Berries. Some are also eaten in the middle of a move
  blocksBerries: yesOrNo<Holder>(ability("PreventBerryUseAbAttr")),
  mealtime: told<Holder, ModifierOf<"BerryModifier">>(items("BerryModifier")),
  /** Whoever takes effect keeps the berry. */
  berrySpent: first<Holder>(items("PreserveBerryModifier")),
  berryThreshold: change<Holder, number>(ability("ReduceBerryUseThresholdAbAttr")),
  berryAmount: change<Holder, number>(ability("DoubleBerryEffectAbAttr")),
  berryEaten: told<Holder>(ability("HealFromBerryUseAbAttr")),

  // Poison and burns
  blocksStatusDamage: yesOrNo<Holder>(ability("BlockStatusDamageAbAttr")),
  burnDamage: change<Holder, number>(ability("ReduceBurnDamageAbAttr")),

  /** Each creature of a squad battle has acted, or the last enemy is gone; elsewhere a turn ends. */
  roundEnded: told(),
  /** Of each creature that isn't switched out, before the grass heals it. */
  turnEnding: told<Holder>(items("TurnHealModifier", "BlackSludgeModifier")),
  /** Of each such enemy, after the grass. */
  enemyTurnEnding: told<Holder>(items("EnemyTurnHealModifier", "EnemyStatusEffectHealChanceModifier")),
  /** Of each such creature. */
  turnEnded: told<Holder>(ability("PostTurnAbAttr")),
  /** Of each creature, also of those that are switched out. */
  turnOver: told<Holder>(items("TurnStatusEffectModifier", "TurnHeldItemTransferModifier")),
  /** The very end: effects on the field have run out. */
  turnClosed: told<{ wave: number }>(),
};
