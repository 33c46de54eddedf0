import { ask, decide } from "../abilities/apply";
import { ArenaTagSide, ArenaTagType } from "../core/enums/arena-tag-type";
import { BattlerTagType } from "../core/enums/battler-tag-type";
import { MoveEffectTrigger, MoveFlags } from "../core/enums/move";
import { globalScene } from "../core/global-scene";
import { NumberHolder } from "../core/holders";
import { ClassRegistry, type Member } from "../core/registry";
import type { Critter } from "../field/critter";
import type { MoveCondition, MovePredicate } from "./conditions";
import type { Move } from "./move";

/** Each module of attributes adds its classes here: `interface MoveAttrClasses { HighCritAttr: typeof HighCritAttr }`. */
export interface MoveAttrClasses {
  MoveAttr: typeof MoveAttr;
  MoveEffectAttr: typeof MoveEffectAttr;
}
export type MoveAttrName = keyof MoveAttrClasses;
export type MoveAttrOf<K extends MoveAttrName> = Member<MoveAttrClasses, K>;
export type MoveAttrArgs<K extends MoveAttrName> = MoveAttrClasses[K] extends new (...args: infer A) => object
  ? A
  : never;

export const moveAttrs = new ClassRegistry<MoveAttrClasses>();

/**
 * One trait of a move beyond its numbers. Everybody who uses the move shares the object. The battle asks for a move's
 * attributes of one kind at each point of its use and hands them holders to change in place.
 */
export class MoveAttr {
  /** Acts on the user, not on the target. */
  readonly selfTarget: boolean;

  constructor(selfTarget = false) {
    this.selfTarget = selfTarget;
  }

  /** `args` are what the caller adds, most often a holder. Callers that apply all attributes ignore the answer. */
  apply(_user: Critter, _target: Critter | null, _move: Move, _args: any[]): boolean {
    return true;
  }

  /** What the whole move needs to succeed. */
  getCondition(): MoveCondition | MovePredicate | null {
    return null;
  }

  /** Said in place of the usual words when the move fails. */
  getFailedText(_user: Critter, _target: Critter, _move: Move): string | null {
    return null;
  }

  /** How much the enemy likes what this does to the user. */
  getUserBenefitScore(_user: Critter, _target: Critter, _move: Move): number {
    return 0;
  }

  /** How good this is for the target. */
  getTargetBenefitScore(_user: Critter, _target: Critter, _move: Move): number {
    return 0;
  }
}
moveAttrs.register("MoveAttr", MoveAttr);

export interface MoveEffectOptions {
  /** POST_APPLY unless given. */
  trigger?: MoveEffectTrigger;
  firstHitOnly?: boolean;
  lastHitOnly?: boolean;
  /** Only for HIT: once for all targets of a strike. */
  firstTargetOnly?: boolean;
  /** In place of the move's own chance; 0 counts. */
  effectChanceOverride?: number;
}

/** A side effect: it happens at one point of a strike, often by chance. */
export class MoveEffectAttr extends MoveAttr {
  readonly options: MoveEffectOptions;

  constructor(selfTarget?: boolean, options: MoveEffectOptions = {}) {
    super(selfTarget);
    this.options = options;
  }

  get trigger(): MoveEffectTrigger {
    return this.options.trigger ?? MoveEffectTrigger.POST_APPLY;
  }

  get firstHitOnly(): boolean {
    return this.options.firstHitOnly ?? false;
  }

  get lastHitOnly(): boolean {
    return this.options.lastHitOnly ?? false;
  }

  get firstTargetOnly(): boolean {
    return this.options.firstTargetOnly ?? false;
  }

  canApply(user: Critter, target: Critter | null, move: Move, _args: any[] = []): boolean {
    if (this.selfTarget) {
      return user.hp > 0 && !user.getTag(BattlerTagType.FRENZY);
    }
    return (
      !!target?.hp &&
      (!target.getTag(BattlerTagType.PROTECTED) || move.checkFlag(MoveFlags.IGNORE_PROTECT, user, target))
    );
  }

  override apply(user: Critter, target: Critter | null, move: Move, args: any[]): boolean {
    return this.canApply(user, target, move, args);
  }

  /** The chance in percent after abilities and the rainbow; below 0 there is no roll. */
  getMoveChance(user: Critter, target: Critter | null, move: Move, selfEffect = false, showAbility = false): number {
    const chance = new NumberHolder(this.options.effectChanceOverride ?? move.chance);
    chance.value = ask(user, "effectChance", { move }, chance.value);
    if (!move.hasAttr("SecretPowerAttr") && !(move.hasAttr("FlinchAttr") && chance.value > move.chance)) {
      const side = user.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY;
      globalScene.arena.applyTagsForSide(ArenaTagType.WATER_FIRE_PLEDGE, side, chance);
    }
    if (!selfEffect && target) {
      // Whoever only weighs the move's worth must not bring the ability on stage.
      chance.value = (showAbility ? decide : ask)(target, "effectChanceReceived", {}, chance.value);
    }
    return chance.value;
  }
}
moveAttrs.register("MoveEffectAttr", MoveEffectAttr);

/** Draws only when the outcome is open. */
export function rollsEffect(user: Critter, chance: number): boolean {
  return chance < 0 || chance === 100 || user.randSeedInt(100) < chance;
}
