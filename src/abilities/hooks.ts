import type { BattlerIndex } from "../core/enums/battle";
import type { CritterType, StatusEffect } from "../core/enums/creature";
import { type HitResult, MoveCategory } from "../core/enums/move";
import type { TerrainType, WeatherType } from "../core/enums/world";
import type { BattleStat } from "../core/rules/stats";
import type { Critter } from "../field/critter";
import type { Weather } from "../field/weather";
import type { Move } from "../moves/move";
import type { MoveUse } from "../moves/move-use";
import type { BattlerTag } from "../moves/tags/battler-tag";
import { AbAttr, abAttrs, type AbilityUse, type CritterCondition, type Question } from "./ab-attr";
import { getWeatherCondition } from "./conditions";

// One base class for each moment at which abilities act. Its check answers yes and its effect does nothing.

export interface MoveQuestion<Value> extends Question<Value> {
  move: Move;
}

export interface StatQuestion<Value> extends Question<Value> {
  stat: BattleStat;
}

export interface StatusQuestion<Value> extends Question<Value> {
  effect: StatusEffect;
}

export interface TypeQuestion extends Question<boolean> {
  moveType: CritterType;
  defenderType: CritterType;
}

export interface StatusTypeQuestion extends StatusQuestion<boolean> {
  defenderType: CritterType;
}

/** At whom a move will go. */
export interface Redirection extends MoveQuestion<BattlerIndex> {
  user: Critter;
}

export interface TypeChange {
  type: CritterType;
  powerFactor: number;
}

export interface Strikes {
  count: number;
  /** How strong the present one is. */
  factor: number;
}

/** A wave begins: asked of the player's party members. */
export class PostBattleInitAbAttr extends AbAttr {}
abAttrs.register("PostBattleInitAbAttr", PostBattleInitAbAttr);

export interface Defence<Value = unknown> extends Question<Value> {
  user: Critter;
  move: Move;
}

/** How well a move does that the owner may be immune to. */
export interface Effectiveness {
  factor: number;
  /** Something else happens in place of the usual words. */
  isAnswered: boolean;
}

export type DefenceCondition = (owner: Critter, user: Critter, move: Move) => boolean;

/** A move is about to hit the owner: asked while effectiveness, damage, accuracy and extra effects are worked out. */
export class PreDefendAbAttr extends AbAttr {}
abAttrs.register("PreDefendAbAttr", PreDefendAbAttr);

export interface HitTaken extends AbilityUse {
  use: MoveUse;
  user: Critter;
  move: Move;
  hitResult: HitResult | null;
}

/** A move has hit the owner. */
export class PostDefendAbAttr extends AbAttr {}
abAttrs.register("PostDefendAbAttr", PostDefendAbAttr);

export interface Attack<Value = unknown> extends Question<Value> {
  target: Critter | null;
  move: Move;
}

/** The owner is about to use a move: asked while its type, power, hits and damage are worked out. */
export class PreAttackAbAttr extends AbAttr {}
abAttrs.register("PreAttackAbAttr", PreAttackAbAttr);

export interface MoveBegins extends AbilityUse {
  move: Move;
}

export interface HitLanded extends AbilityUse {
  use: MoveUse;
  target: Critter;
  move: Move;
  hitResult: HitResult | null;
}

export type AttackCondition = (user: Critter, target: Critter | null, move: Move) => boolean;

export const isAttack: AttackCondition = (_user, _target, move) => move.category !== MoveCategory.STATUS;

/** The owner's move has hit. */
export class PostAttackAbAttr extends AbAttr {
  readonly #attackCondition: AttackCondition;

  constructor(attackCondition: AttackCondition = isAttack, showAbility = true) {
    super(showAbility);
    this.#attackCondition = attackCondition;
  }

  override canApply({ critter, target, move }: HitLanded): boolean {
    return this.#attackCondition(critter, target, move);
  }
}
abAttrs.register("PostAttackAbAttr", PostAttackAbAttr);

export interface StatusInflicted extends AbilityUse {
  use: MoveUse;
  target: Critter;
  effect: StatusEffect;
}

export interface StatusReceived extends AbilityUse {
  source: Critter | null;
  effect: StatusEffect;
}

/** The owner has received a status condition. */
export class PostSetStatusAbAttr extends AbAttr {}
abAttrs.register("PostSetStatusAbAttr", PostSetStatusAbAttr);

/** The owner has knocked a creature out. */
export class PostVictoryAbAttr extends AbAttr {}
abAttrs.register("PostVictoryAbAttr", PostVictoryAbAttr);

export interface KnockOut extends AbilityUse {
  knockedOut: Critter;
}

/** Any creature was knocked out while the owner is on the field. */
export class PostKnockOutAbAttr extends AbAttr {}
abAttrs.register("PostKnockOutAbAttr", PostKnockOutAbAttr);

/** The owner has entered the field, or gained the ability there. */
export class PostSummonAbAttr extends AbAttr {
  readonly #activateOnGain: boolean;

  constructor(showAbility = true, { activateOnGain = true } = {}) {
    super(showAbility);
    this.#activateOnGain = activateOnGain;
  }

  shouldActivateOnGain(): boolean {
    return this.#activateOnGain;
  }
}
abAttrs.register("PostSummonAbAttr", PostSummonAbAttr);

export interface Meeting extends AbilityUse {
  met: Critter;
}

/** The owner is about to be switched out. */
export class PreSwitchOutAbAttr extends AbAttr {}
abAttrs.register("PreSwitchOutAbAttr", PreSwitchOutAbAttr);

/** The owner leaves the field for any reason, or loses the ability. */
export class PreLeaveFieldAbAttr extends AbAttr {}
abAttrs.register("PreLeaveFieldAbAttr", PreLeaveFieldAbAttr);

export interface StatDrop extends Question<boolean> {
  stat: BattleStat;
  stages: number;
  /** Whose stat it is. */
  target: Critter;
  source: Critter | null;
}

/** Another creature is about to lower a stat of the owner, or of one on its side. */
export class PreStatStageChangeAbAttr extends AbAttr {}
abAttrs.register("PreStatStageChangeAbAttr", PreStatStageChangeAbAttr);

export interface StatsChanged extends AbilityUse {
  stats: BattleStat[];
  stages: number;
  selfTarget: boolean;
}

/** What an opponent has gained. */
export interface StatsRaised extends AbilityUse {
  stats: BattleStat[];
  stages: number;
}

/** Stats of the owner have changed. */
export class PostStatStageChangeAbAttr extends AbAttr {}
abAttrs.register("PostStatStageChangeAbAttr", PostStatStageChangeAbAttr);

export interface StatusThreat extends Question<boolean> {
  effect: StatusEffect;
  target: Critter;
  source: Critter | null;
}

/** The owner, or a creature on its side, is about to receive a status condition. */
export class PreSetStatusAbAttr extends AbAttr {}
abAttrs.register("PreSetStatusAbAttr", PreSetStatusAbAttr);

export interface TagThreat extends Question<boolean> {
  tag: BattlerTag;
  target: Critter;
}

/** The owner, or a creature on its side, is about to receive a tag. */
export class PreApplyBattlerTagAbAttr extends AbAttr {}
abAttrs.register("PreApplyBattlerTagAbAttr", PreApplyBattlerTagAbAttr);

export interface WeatherThreat extends Question<boolean> {
  weather: Weather;
}

/** The weather is about to hurt. */
export class PreWeatherEffectAbAttr extends AbAttr {}
abAttrs.register("PreWeatherEffectAbAttr", PreWeatherEffectAbAttr);

/** The weather is about to hurt the owner. */
export class PreWeatherDamageAbAttr extends PreWeatherEffectAbAttr {}
abAttrs.register("PreWeatherDamageAbAttr", PreWeatherDamageAbAttr);

export interface WeatherChanged extends AbilityUse {
  weatherType: WeatherType;
}

/** The weather has changed. */
export class PostWeatherChangeAbAttr extends AbAttr {}
abAttrs.register("PostWeatherChangeAbAttr", PostWeatherChangeAbAttr);

export interface WeatherPassed extends AbilityUse {
  weather: Weather;
}

/** A turn has passed in one of the given weathers. */
export class PostWeatherLapseAbAttr extends AbAttr {
  readonly #weatherCondition: CritterCondition;

  constructor(...weatherTypes: WeatherType[]) {
    super();
    this.#weatherCondition = getWeatherCondition(...weatherTypes);
  }

  override getCondition(): CritterCondition {
    return this.#weatherCondition;
  }
}
abAttrs.register("PostWeatherLapseAbAttr", PostWeatherLapseAbAttr);

export interface TerrainChanged extends AbilityUse {
  terrainType: TerrainType;
}

/** The terrain has changed. */
export class PostTerrainChangeAbAttr extends AbAttr {}
abAttrs.register("PostTerrainChangeAbAttr", PostTerrainChangeAbAttr);

/** The run has reached a new biome with the owner on the field. */
export class PostBiomeChangeAbAttr extends AbAttr {}
abAttrs.register("PostBiomeChangeAbAttr", PostBiomeChangeAbAttr);

/** The turn ends. */
export class PostTurnAbAttr extends AbAttr {}
abAttrs.register("PostTurnAbAttr", PostTurnAbAttr);

export interface MoveUsed extends AbilityUse {
  use: MoveUse;
}

/** Any creature has used a move while the owner is on the field. */
export class PostMoveUsedAbAttr extends AbAttr {}
abAttrs.register("PostMoveUsedAbAttr", PostMoveUsedAbAttr);

export interface DamageTaken extends AbilityUse {
  damage: number;
  source?: Critter;
}

/** The owner has taken damage. */
export class PostDamageAbAttr extends AbAttr {}
abAttrs.register("PostDamageAbAttr", PostDamageAbAttr);

/** The owner has lost a held item. */
export class PostItemLostAbAttr extends AbAttr {}
abAttrs.register("PostItemLostAbAttr", PostItemLostAbAttr);

export interface TrapCheck extends Question<boolean> {
  other: Critter;
}

/** An opponent wants to leave. */
export class CheckTrappedAbAttr extends AbAttr {
  readonly arenaTrapCondition: (holder: Critter, other: Critter) => boolean;

  constructor(arenaTrapCondition: (holder: Critter, other: Critter) => boolean) {
    super(false);
    this.arenaTrapCondition = arenaTrapCondition;
  }
}
abAttrs.register("CheckTrappedAbAttr", CheckTrappedAbAttr);

export interface BattleEnded extends AbilityUse {
  victory: boolean;
}

/** The battle has ended. */
export class PostBattleAbAttr extends AbAttr {}
abAttrs.register("PostBattleAbAttr", PostBattleAbAttr);

/** What knocked the owner out, when a hit did it this turn. */
export interface Faint extends AbilityUse {
  attacker?: Critter;
  move?: Move;
  hitResult?: HitResult;
}

/** The owner has fainted. */
export class PostFaintAbAttr extends AbAttr {}
abAttrs.register("PostFaintAbAttr", PostFaintAbAttr);

declare module "./ab-attr" {
  interface AbAttrClasses {
    PostBattleInitAbAttr: typeof PostBattleInitAbAttr;
    PreDefendAbAttr: typeof PreDefendAbAttr;
    PostDefendAbAttr: typeof PostDefendAbAttr;
    PreAttackAbAttr: typeof PreAttackAbAttr;
    PostAttackAbAttr: typeof PostAttackAbAttr;
    PostSetStatusAbAttr: typeof PostSetStatusAbAttr;
    PostVictoryAbAttr: typeof PostVictoryAbAttr;
    PostKnockOutAbAttr: typeof PostKnockOutAbAttr;
    PostSummonAbAttr: typeof PostSummonAbAttr;
    PreSwitchOutAbAttr: typeof PreSwitchOutAbAttr;
    PreLeaveFieldAbAttr: typeof PreLeaveFieldAbAttr;
    PreStatStageChangeAbAttr: typeof PreStatStageChangeAbAttr;
    PostStatStageChangeAbAttr: typeof PostStatStageChangeAbAttr;
    PreSetStatusAbAttr: typeof PreSetStatusAbAttr;
    PreApplyBattlerTagAbAttr: typeof PreApplyBattlerTagAbAttr;
    PreWeatherEffectAbAttr: typeof PreWeatherEffectAbAttr;
    PreWeatherDamageAbAttr: typeof PreWeatherDamageAbAttr;
    PostWeatherChangeAbAttr: typeof PostWeatherChangeAbAttr;
    PostWeatherLapseAbAttr: typeof PostWeatherLapseAbAttr;
    PostTerrainChangeAbAttr: typeof PostTerrainChangeAbAttr;
    PostBiomeChangeAbAttr: typeof PostBiomeChangeAbAttr;
    PostTurnAbAttr: typeof PostTurnAbAttr;
    PostMoveUsedAbAttr: typeof PostMoveUsedAbAttr;
    PostDamageAbAttr: typeof PostDamageAbAttr;
    PostItemLostAbAttr: typeof PostItemLostAbAttr;
    CheckTrappedAbAttr: typeof CheckTrappedAbAttr;
    PostBattleAbAttr: typeof PostBattleAbAttr;
    PostFaintAbAttr: typeof PostFaintAbAttr;
  }
}
