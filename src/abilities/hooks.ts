import type { Weather } from "../battle/weather";
import type { StatusEffect } from "../core/enums/creature";
import { type HitResult, MoveCategory } from "../core/enums/move";
import type { TerrainType, WeatherType } from "../core/enums/world";
import type { BooleanHolder } from "../core/holders";
import type { BattleStat } from "../core/rules/stats";
import type { Critter } from "../field/critter";
import type { Move } from "../moves/move";
import type { MoveUse } from "../moves/move-use";
import type { BattlerTag } from "../moves/tags/battler-tag";
import { AbAttr, abAttrs, type AbilityUse, type CritterCondition } from "./ab-attr";
import { getWeatherCondition } from "./conditions";

// One base class for each moment at which abilities act. Its check answers yes and its effect does nothing.

/** A wave begins: asked of the player's party members. */
export class PostBattleInitAbAttr extends AbAttr {
  canApplyPostBattleInit(_use: AbilityUse): boolean {
    return true;
  }
  applyPostBattleInit(_use: AbilityUse): void {}
}
abAttrs.register("PostBattleInitAbAttr", PostBattleInitAbAttr);

export interface Defence<Args extends unknown[] = unknown[]> extends AbilityUse<Args> {
  attacker: Critter;
  /** Absent, as `cancelled`, where only the chance of extra effects is asked for. */
  move: Move;
  cancelled: BooleanHolder;
}

export type DefenceCondition = (owner: Critter, attacker: Critter, move: Move) => boolean;

/** A move is about to hit the owner: asked while effectiveness, damage, accuracy and extra effects are worked out. */
export class PreDefendAbAttr extends AbAttr {
  canApplyPreDefend(_use: Defence): boolean {
    return true;
  }
  applyPreDefend(_use: Defence): void {}
}
abAttrs.register("PreDefendAbAttr", PreDefendAbAttr);

export interface HitTaken extends AbilityUse {
  use: MoveUse;
  attacker: Critter;
  move: Move;
  hitResult: HitResult | null;
}

/** A move has hit the owner. */
export class PostDefendAbAttr extends AbAttr {
  canApplyPostDefend(_use: HitTaken): boolean {
    return true;
  }
  applyPostDefend(_use: HitTaken): void {}
}
abAttrs.register("PostDefendAbAttr", PostDefendAbAttr);

export interface Attack<Args extends unknown[] = unknown[]> extends AbilityUse<Args> {
  defender: Critter | null;
  move: Move;
}

/** The owner is about to use a move: asked while its type, power, hits and damage are worked out. */
export class PreAttackAbAttr extends AbAttr {
  canApplyPreAttack(_use: Attack): boolean {
    return true;
  }
  applyPreAttack(_use: Attack): void {}
}
abAttrs.register("PreAttackAbAttr", PreAttackAbAttr);

export interface HitLanded extends AbilityUse {
  use: MoveUse;
  defender: Critter;
  move: Move;
  hitResult: HitResult | null;
}

export type AttackCondition = (user: Critter, target: Critter | null, move: Move) => boolean;

const isAttack: AttackCondition = (_user, _target, move) => move.category !== MoveCategory.STATUS;

/** The owner's move has hit. */
export class PostAttackAbAttr extends AbAttr {
  readonly #attackCondition: AttackCondition;

  constructor(attackCondition: AttackCondition = isAttack, showAbility = true) {
    super(showAbility);
    this.#attackCondition = attackCondition;
  }

  canApplyPostAttack({ critter, defender, move }: HitLanded): boolean {
    return this.#attackCondition(critter, defender, move);
  }
  applyPostAttack(_use: HitLanded): void {}
}
abAttrs.register("PostAttackAbAttr", PostAttackAbAttr);

export interface StatusReceived extends AbilityUse {
  source: Critter | null;
  effect: StatusEffect;
}

/** The owner has received a status condition. */
export class PostSetStatusAbAttr extends AbAttr {
  canApplyPostSetStatus(_use: StatusReceived): boolean {
    return true;
  }
  applyPostSetStatus(_use: StatusReceived): void {}
}
abAttrs.register("PostSetStatusAbAttr", PostSetStatusAbAttr);

/** The owner has knocked a creature out. */
export class PostVictoryAbAttr extends AbAttr {
  canApplyPostVictory(_use: AbilityUse): boolean {
    return true;
  }
  applyPostVictory(_use: AbilityUse): void {}
}
abAttrs.register("PostVictoryAbAttr", PostVictoryAbAttr);

export interface KnockOut extends AbilityUse {
  knockedOut: Critter;
}

/** Any creature was knocked out while the owner is on the field. */
export class PostKnockOutAbAttr extends AbAttr {
  canApplyPostKnockOut(_use: KnockOut): boolean {
    return true;
  }
  applyPostKnockOut(_use: KnockOut): void {}
}
abAttrs.register("PostKnockOutAbAttr", PostKnockOutAbAttr);

/** The owner has entered the field, or gained the ability there. */
export class PostSummonAbAttr extends AbAttr {
  readonly #activateOnGain: boolean;

  constructor(showAbility = true, activateOnGain = true) {
    super(showAbility);
    this.#activateOnGain = activateOnGain;
  }

  shouldActivateOnGain(): boolean {
    return this.#activateOnGain;
  }
  canApplyPostSummon(_use: AbilityUse): boolean {
    return true;
  }
  applyPostSummon(_use: AbilityUse): void {}
}
abAttrs.register("PostSummonAbAttr", PostSummonAbAttr);

/** The owner is about to be switched out. */
export class PreSwitchOutAbAttr extends AbAttr {
  canApplyPreSwitchOut(_use: AbilityUse): boolean {
    return true;
  }
  applyPreSwitchOut(_use: AbilityUse): void {}
}
abAttrs.register("PreSwitchOutAbAttr", PreSwitchOutAbAttr);

/** The owner leaves the field for any reason, or loses the ability; then the last of `args` is true. */
export class PreLeaveFieldAbAttr extends AbAttr {
  canApplyPreLeaveField(_use: AbilityUse): boolean {
    return true;
  }
  applyPreLeaveField(_use: AbilityUse): void {}
}
abAttrs.register("PreLeaveFieldAbAttr", PreLeaveFieldAbAttr);

export interface StatDrop<Args extends unknown[] = unknown[]> extends AbilityUse<Args> {
  stat: BattleStat;
  cancelled: BooleanHolder;
}

/** Another creature is about to lower a stat of the owner, or of one on its side. */
export class PreStatStageChangeAbAttr extends AbAttr {
  canApplyPreStatStageChange(_use: StatDrop): boolean {
    return true;
  }
  applyPreStatStageChange(_use: StatDrop): void {}
}
abAttrs.register("PreStatStageChangeAbAttr", PreStatStageChangeAbAttr);

export interface StatsChanged extends AbilityUse {
  stats: BattleStat[];
  stages: number;
  selfTarget: boolean;
}

/** Stats of the owner have changed. */
export class PostStatStageChangeAbAttr extends AbAttr {
  canApplyPostStatStageChange(_use: StatsChanged): boolean {
    return true;
  }
  applyPostStatStageChange(_use: StatsChanged): void {}
}
abAttrs.register("PostStatStageChangeAbAttr", PostStatStageChangeAbAttr);

export interface StatusThreat<Args extends unknown[] = unknown[]> extends AbilityUse<Args> {
  effect: StatusEffect;
  cancelled: BooleanHolder;
}

/** The owner, or a creature on its side, is about to receive a status condition. */
export class PreSetStatusAbAttr extends AbAttr {
  canApplyPreSetStatus(_use: StatusThreat): boolean {
    return true;
  }
  applyPreSetStatus(_use: StatusThreat): void {}
}
abAttrs.register("PreSetStatusAbAttr", PreSetStatusAbAttr);

export interface TagThreat<Args extends unknown[] = unknown[]> extends AbilityUse<Args> {
  tag: BattlerTag;
  cancelled: BooleanHolder;
}

/** The owner, or a creature on its side, is about to receive a tag. */
export class PreApplyBattlerTagAbAttr extends AbAttr {
  canApplyPreApplyBattlerTag(_use: TagThreat): boolean {
    return true;
  }
  applyPreApplyBattlerTag(_use: TagThreat): void {}
}
abAttrs.register("PreApplyBattlerTagAbAttr", PreApplyBattlerTagAbAttr);

export interface WeatherThreat extends AbilityUse {
  weather: Weather;
  cancelled: BooleanHolder;
}

/** The weather is about to hurt. */
export class PreWeatherEffectAbAttr extends AbAttr {
  canApplyPreWeatherEffect(_use: WeatherThreat): boolean {
    return true;
  }
  applyPreWeatherEffect(_use: WeatherThreat): void {}
}
abAttrs.register("PreWeatherEffectAbAttr", PreWeatherEffectAbAttr);

/** The weather is about to hurt the owner. */
export class PreWeatherDamageAbAttr extends PreWeatherEffectAbAttr {}
abAttrs.register("PreWeatherDamageAbAttr", PreWeatherDamageAbAttr);

export interface WeatherChanged extends AbilityUse {
  weatherType: WeatherType;
}

/** The weather has changed. */
export class PostWeatherChangeAbAttr extends AbAttr {
  canApplyPostWeatherChange(_use: WeatherChanged): boolean {
    return true;
  }
  applyPostWeatherChange(_use: WeatherChanged): void {}
}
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
  canApplyPostWeatherLapse(_use: WeatherPassed): boolean {
    return true;
  }
  applyPostWeatherLapse(_use: WeatherPassed): void {}
}
abAttrs.register("PostWeatherLapseAbAttr", PostWeatherLapseAbAttr);

export interface TerrainChanged extends AbilityUse {
  terrainType: TerrainType;
}

/** The terrain has changed. */
export class PostTerrainChangeAbAttr extends AbAttr {
  canApplyPostTerrainChange(_use: TerrainChanged): boolean {
    return true;
  }
  applyPostTerrainChange(_use: TerrainChanged): void {}
}
abAttrs.register("PostTerrainChangeAbAttr", PostTerrainChangeAbAttr);

/** The run has reached a new biome with the owner on the field: asked through `apply`. */
export class PostBiomeChangeAbAttr extends AbAttr {}
abAttrs.register("PostBiomeChangeAbAttr", PostBiomeChangeAbAttr);

/** The turn ends. */
export class PostTurnAbAttr extends AbAttr {
  canApplyPostTurn(_use: AbilityUse): boolean {
    return true;
  }
  applyPostTurn(_use: AbilityUse): void {}
}
abAttrs.register("PostTurnAbAttr", PostTurnAbAttr);

export interface MoveUsed extends AbilityUse {
  use: MoveUse;
}

/** Any creature has used a move while the owner is on the field. */
export class PostMoveUsedAbAttr extends AbAttr {
  canApplyPostMoveUsed(_use: MoveUsed): boolean {
    return true;
  }
  applyPostMoveUsed(_use: MoveUsed): void {}
}
abAttrs.register("PostMoveUsedAbAttr", PostMoveUsedAbAttr);

export interface DamageTaken extends AbilityUse {
  damage: number;
  source?: Critter;
}

/** The owner has taken damage. */
export class PostDamageAbAttr extends AbAttr {
  canApplyPostDamage(_use: DamageTaken): boolean {
    return true;
  }
  applyPostDamage(_use: DamageTaken): void {}
}
abAttrs.register("PostDamageAbAttr", PostDamageAbAttr);

/** The owner has lost a held item. */
export class PostItemLostAbAttr extends AbAttr {
  canApplyPostItemLost(_use: AbilityUse): boolean {
    return true;
  }
  applyPostItemLost(_use: AbilityUse): void {}
}
abAttrs.register("PostItemLostAbAttr", PostItemLostAbAttr);

export interface TrapCheck extends AbilityUse {
  trapped: BooleanHolder;
  other: Critter;
}

/** An opponent wants to leave. */
export class CheckTrappedAbAttr extends AbAttr {
  readonly arenaTrapCondition: (holder: Critter, other: Critter) => boolean;

  constructor(arenaTrapCondition: (holder: Critter, other: Critter) => boolean) {
    super(false);
    this.arenaTrapCondition = arenaTrapCondition;
  }

  canApplyCheckTrapped(_use: TrapCheck): boolean {
    return true;
  }
  applyCheckTrapped(_use: TrapCheck): void {}
}
abAttrs.register("CheckTrappedAbAttr", CheckTrappedAbAttr);

/** The battle has ended; the first of `args` says whether it was won. */
export class PostBattleAbAttr extends AbAttr {
  canApplyPostBattle(_use: AbilityUse): boolean {
    return true;
  }
  applyPostBattle(_use: AbilityUse): void {}
}
abAttrs.register("PostBattleAbAttr", PostBattleAbAttr);

/** What knocked the owner out, when a hit did it this turn. */
export interface Faint extends AbilityUse {
  attacker?: Critter;
  move?: Move;
  hitResult?: HitResult;
}

/** The owner has fainted. */
export class PostFaintAbAttr extends AbAttr {
  canApplyPostFaint(_use: Faint): boolean {
    return true;
  }
  applyPostFaint(_use: Faint): void {}
}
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
