import { Witness } from "../abilities/apply";
import { ask } from "../battle/moments";
import { ArenaTagSide, ArenaTagType } from "../core/enums/arena-tag-type";
import { BattlerTagType } from "../core/enums/battler-tag-type";
import { MoveEffectTrigger, MoveFlags } from "../core/enums/move";
import { globalScene } from "../core/global-scene";
import { ClassRegistry, type Member } from "../core/registry";
import type { Critter } from "../field/critter";
import type { MoveCondition, MovePredicate } from "./conditions";
import type { Move } from "./move";
import type { MoveUse } from "./move-use";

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

/** Somebody's move, whoever it goes at. */
export interface Intent {
  user: Critter;
  move: Move;
}

export interface Aim<Target = Critter> extends Intent {
  target: Target;
}

/** Whoever has a say in a question changes its value, and nothing else. */
export type Question<Value = unknown, About = Aim> = About & { move: Move; value: Value };

/** What a strike sets off. */
export interface Effect<Target = Critter> extends Aim<Target> {
  use: MoveUse;
}

/** One trait of a move beyond its numbers. Everybody who uses the move shares the object, so it remembers nothing. */
export class MoveAttr {
  /** Acts on the user, not on the target. */
  readonly selfTarget: boolean;

  constructor(selfTarget = false) {
    this.selfTarget = selfTarget;
  }

  /** Has a say in a question: changes its value, and nothing in the game. */
  answer(_question: Question<unknown, object>): void {}

  /**
   * A strike is about to land. Whatever it leaves to chance is drawn now and noted in its use, where the answers find it:
   * they can't draw.
   */
  settle(_strike: Effect): void {}

  canApply(_facts: Intent): boolean {
    return true;
  }

  /** Acts when its moment comes. */
  apply(_facts: Intent): void {}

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

  /** The chance in percent after abilities and the rainbow; below 0 there is no roll. Whoever then rolls brings a witness. */
  getMoveChance({ user, target, move }: Aim<Critter | null>, isOnUser = this.selfTarget, witness?: Witness): number {
    let chance = ask("effectChance", { critter: user, move }, this.options.effectChanceOverride ?? move.chance);
    if (!move.hasAttr("SecretPowerAttr") && !(move.hasAttr("FlinchAttr") && chance > move.chance)) {
      const side = user.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY;
      chance *= 2 ** globalScene.arena.getTags(ArenaTagType.WATER_FIRE_PLEDGE, side).length;
    }
    return isOnUser || !target ? chance : ask("effectChanceReceived", { critter: target }, chance, witness);
  }

  /** Rolls the chance. An ability of the target that has a say in it shows itself. */
  protected isLucky(aim: Aim<Critter | null>, isOnUser?: boolean): boolean {
    const witness = new Witness();
    const chance = this.getMoveChance(aim, isOnUser, witness);
    witness.speak();
    return rollsEffect(aim.user, chance);
  }
}
moveAttrs.register("MoveEffectAttr", MoveEffectAttr);

/** An effect that needs its creature: the user on its feet and its own master, or a target that nothing protects. */
export class CheckedEffectAttr extends MoveEffectAttr {
  override canApply({ user, target, move }: Aim<Critter | null>): boolean {
    return this.selfTarget
      ? user.hp > 0 && !user.getTag(BattlerTagType.FRENZY)
      : !!target && canReach({ user, target, move });
  }
}

export function canReach({ user, target, move }: Aim): boolean {
  return (
    target.hp > 0 &&
    (!target.getTag(BattlerTagType.PROTECTED) || move.checkFlag(MoveFlags.IGNORE_PROTECT, user, target))
  );
}

/** Draws only when the outcome is open. */
export function rollsEffect(user: Critter, chance: number): boolean {
  return chance < 0 || chance === 100 || user.randSeedInt(100) < chance;
}
