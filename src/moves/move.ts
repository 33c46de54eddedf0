import type { Witness } from "../abilities/apply";
import { ask } from "../battle/moments";
import { AbilityId } from "../core/enums/ability-id";
import { BattlerTagType } from "../core/enums/battler-tag-type";
import { CritterType, StatusEffect } from "../core/enums/creature";
import { MoveCategory, MoveFlags, MoveTarget } from "../core/enums/move";
import { MoveId } from "../core/enums/move-id";
import { toCamelCaseString } from "../core/format";
import { t } from "../core/text/i18n";
import type { Critter } from "../field/critter";
import { calculateBattleAccuracy } from "./accuracy";
import type { ChargingMove } from "./charging-move";
import { MoveCondition, type MovePredicate } from "./conditions";
import type { MoveAttr, MoveAttrArgs, MoveAttrName, MoveAttrOf } from "./move-attr";
import { moveAttrs } from "./move-attr";
import { calculateBattlePower, calculateEffectivePower } from "./power";
import { getPriority } from "./priority";
import { getAttackTargetBenefitScore, getTargetBenefitScore, getUserBenefitScore } from "./scores";
import { strikesSeveral } from "./targets";

const MULTI_TARGETS = new Set([
  MoveTarget.ALL_OTHERS,
  MoveTarget.ALL_NEAR_OTHERS,
  MoveTarget.ALL_NEAR_ENEMIES,
  MoveTarget.ALL_ENEMIES,
  MoveTarget.USER_AND_ALLIES,
  MoveTarget.ALL,
  MoveTarget.USER_SIDE,
  MoveTarget.ENEMY_SIDE,
  MoveTarget.BOTH_SIDES,
]);
const ALLY_TARGETS = new Set([
  MoveTarget.USER,
  MoveTarget.NEAR_ALLY,
  MoveTarget.ALLY,
  MoveTarget.USER_OR_NEAR_ALLY,
  MoveTarget.USER_AND_ALLIES,
  MoveTarget.USER_SIDE,
]);
const PASSES_SUBSTITUTE = new Set([
  MoveTarget.USER,
  MoveTarget.USER_SIDE,
  MoveTarget.ENEMY_SIDE,
  MoveTarget.BOTH_SIDES,
]);
/** Moves that no item or ability makes strike once more. */
const SINGLE_STRIKE = new Set([MoveId.FLING, MoveId.UPROAR, MoveId.ROLLOUT, MoveId.ICE_BALL, MoveId.ENDEAVOR]);

/** The numbers of a move. */
export interface MoveRow {
  id: MoveId;
  type: CritterType;
  category: MoveCategory;
  /** -1 for none, or when the attributes work it out. */
  power: number;
  /** -1 never misses. */
  accuracy: number;
  /** -1 never runs out. */
  pp: number;
  /** In percent for the side effects; -1 makes them certain without a roll. */
  chance: number;
  priority: number;
  generation: number;
}

/**
 * One move of the table: its numbers and traits, what it needs to succeed, and what it does, in the order in which it
 * happens. Built once from its row; creatures hold only its id.
 */
export abstract class Move {
  readonly attrs: MoveAttr[] = [];
  readonly conditions: MoveCondition[] = [];
  flags = 0;
  nameAppend = "";
  readonly id: MoveId;
  readonly type: CritterType;
  readonly category: MoveCategory;
  moveTarget: MoveTarget;
  readonly power: number;
  readonly accuracy: number;
  readonly pp: number;
  readonly chance: number;
  readonly priority: number;
  readonly generation: number;
  name = "";
  effect = "";
  readonly #attrsByName = new Map<MoveAttrName, MoveAttr[]>();

  constructor(row: MoveRow, moveTarget = MoveTarget.NEAR_OTHER) {
    this.id = row.id;
    this.type = row.type;
    this.category = row.category;
    this.moveTarget = moveTarget;
    this.power = row.power;
    this.accuracy = row.accuracy;
    this.pp = row.pp;
    this.chance = row.chance;
    this.priority = row.priority;
    this.generation = row.generation;
    this.setFlag(MoveFlags.IGNORE_PROTECT, moveTarget === MoveTarget.USER);
    this.setFlag(MoveFlags.MAKES_CONTACT, row.category === MoveCategory.PHYSICAL);
    this.localize();
  }

  localize(): void {
    const key = toCamelCaseString(MoveId[this.id]);
    this.name = this.id ? t(`move:${key}.name`) + this.nameAppend : "";
    this.effect = this.id ? t(`move:${key}.effect`) + this.nameAppend : "";
  }

  // Building

  attr<K extends MoveAttrName>(name: K, ...args: MoveAttrArgs<K>): this {
    return this.addAttr(moveAttrs.create(name, ...args) as MoveAttr);
  }

  addAttr(attr: MoveAttr): this {
    this.attrs.push(attr);
    this.#attrsByName.clear();
    const condition = attr.getCondition();
    return condition ? this.condition(condition) : this;
  }

  condition(condition: MoveCondition | MovePredicate): this {
    this.conditions.push(condition instanceof MoveCondition ? condition : new MoveCondition(condition));
    return this;
  }

  /** Traits already drawn from the earlier target stay. */
  target(moveTarget: MoveTarget): this {
    this.moveTarget = moveTarget;
    return this;
  }

  protected setFlag(flag: MoveFlags, value = true): this {
    this.flags = value ? this.flags | flag : this.flags & ~flag;
    return this;
  }

  makesContact(value = true): this {
    return this.setFlag(MoveFlags.MAKES_CONTACT, value);
  }
  ignoresProtect(): this {
    return this.setFlag(MoveFlags.IGNORE_PROTECT);
  }
  soundBased(): this {
    return this.setFlag(MoveFlags.SOUND_BASED);
  }
  hidesUser(): this {
    return this.setFlag(MoveFlags.HIDE_USER);
  }
  hidesTarget(): this {
    return this.setFlag(MoveFlags.HIDE_TARGET);
  }
  bitingMove(): this {
    return this.setFlag(MoveFlags.BITING_MOVE);
  }
  pulseMove(): this {
    return this.setFlag(MoveFlags.PULSE_MOVE);
  }
  punchingMove(): this {
    return this.setFlag(MoveFlags.PUNCHING_MOVE);
  }
  slicingMove(): this {
    return this.setFlag(MoveFlags.SLICING_MOVE);
  }
  recklessMove(): this {
    return this.setFlag(MoveFlags.RECKLESS_MOVE);
  }
  ballBombMove(): this {
    return this.setFlag(MoveFlags.BALLBOMB_MOVE);
  }
  powderMove(): this {
    return this.setFlag(MoveFlags.POWDER_MOVE);
  }
  danceMove(): this {
    return this.setFlag(MoveFlags.DANCE_MOVE);
  }
  windMove(): this {
    return this.setFlag(MoveFlags.WIND_MOVE);
  }
  triageMove(): this {
    return this.setFlag(MoveFlags.TRIAGE_MOVE);
  }
  ignoresAbilities(): this {
    return this.setFlag(MoveFlags.IGNORE_ABILITIES);
  }
  checkAllHits(): this {
    return this.setFlag(MoveFlags.CHECK_ALL_HITS);
  }
  ignoresSubstitute(): this {
    return this.setFlag(MoveFlags.IGNORE_SUBSTITUTE);
  }
  redirectCounter(): this {
    return this.setFlag(MoveFlags.REDIRECT_COUNTER);
  }
  reflectable(): this {
    return this.setFlag(MoveFlags.REFLECTABLE);
  }

  /** Works, but lacks a part of what it should do. */
  partial(): this {
    return this.#mark(" (P)");
  }

  /** Stands in movesets without being usable; everybody knows it by the end of its name. */
  unimplemented(): this {
    return this.#mark(" (N)");
  }

  #mark(mark: string): this {
    this.nameAppend += mark;
    this.localize();
    return this;
  }

  // Asking

  getAttrs<K extends MoveAttrName>(name: K): readonly MoveAttrOf<K>[] {
    let found = this.#attrsByName.get(name);
    if (!found) {
      found = moveAttrs.filter(this.attrs, name) as MoveAttr[];
      this.#attrsByName.set(name, found);
    }
    return found as MoveAttrOf<K>[];
  }

  hasAttr(name: MoveAttrName): boolean {
    return this.getAttrs(name).length > 0;
  }

  hasFlag(flag: MoveFlags): boolean {
    return (this.flags & flag) !== 0;
  }

  /** The trait in this situation: abilities and a substitute can change it. */
  checkFlag(flag: MoveFlags, user: Critter, target: Critter | null): boolean {
    switch (flag) {
      case MoveFlags.MAKES_CONTACT:
        if (user.hasAbilityWithAttr("IgnoreContactAbAttr") || this.hitsSubstitute(user, target)) {
          return false;
        }
        break;
      case MoveFlags.IGNORE_ABILITIES:
        if (ask("ignoresAbilities", { user, move: this })) {
          return true;
        }
        break;
      case MoveFlags.IGNORE_PROTECT:
        if (
          user.hasAbilityWithAttr("IgnoreProtectOnContactAbAttr") &&
          this.checkFlag(MoveFlags.MAKES_CONTACT, user, null)
        ) {
          return true;
        }
        break;
    }
    return this.hasFlag(flag);
  }

  isMultiTarget(): boolean {
    return MULTI_TARGETS.has(this.moveTarget);
  }

  isAllyTarget(): boolean {
    return ALLY_TARGETS.has(this.moveTarget);
  }

  isChargingMove(): this is ChargingMove {
    return false;
  }

  isUnimplemented(): boolean {
    return this.nameAppend.includes("(N)");
  }

  /** Whether one type of the target, or what it holds, shrugs the move off. */
  isTypeImmune(user: Critter, target: Critter, defendingType: CritterType): boolean {
    if (this.moveTarget === MoveTarget.USER) {
      return false;
    }
    if (
      this.hasFlag(MoveFlags.POWDER_MOVE) &&
      (defendingType === CritterType.GRASS || target.hasActiveSafetyGoggles())
    ) {
      return true;
    }
    return (
      defendingType === CritterType.DARK &&
      this.category === MoveCategory.STATUS &&
      user.hasAbility(AbilityId.PRANKSTER) &&
      user.isOpponent(target)
    );
  }

  /** Whether this use strikes the doll in front of the target. The user's own never stands in its way. */
  hitsSubstitute(user: Critter, target: Critter | null): boolean {
    if (target === user || PASSES_SUBSTITUTE.has(this.moveTarget) || !target?.getTag(BattlerTagType.SUBSTITUTE)) {
      return false;
    }
    const isPassedBy = this.hasFlag(MoveFlags.SOUND_BASED) || this.hasFlag(MoveFlags.IGNORE_SUBSTITUTE);
    return !isPassedBy && !ask("getsPastBarriers", { critter: user });
  }

  /** Stops at the first that fails. Whoever uses the move brings a witness, and lets it speak. */
  applyConditions(user: Critter, target: Critter, witness?: Witness): boolean {
    return this.conditions.every((condition) => condition.apply(user, target, this, witness));
  }

  getFailedText(user: Critter, target: Critter, move: Move = this): string | null {
    for (const attr of this.attrs) {
      const text = attr.getFailedText(user, target, move);
      if (text) {
        return text;
      }
    }
    return null;
  }

  /** How well the move suits the user now, for the enemy's choice. */
  getUserBenefitScore(user: Critter, target: Critter, move: Move = this): number {
    return getUserBenefitScore(this, user, target, move);
  }

  /** How good the move is for the target: below 0 it hurts. */
  getTargetBenefitScore(user: Critter, target: Critter, move: Move = this): number {
    return getTargetBenefitScore(this, user, target, move);
  }

  /** -1 cannot miss. */
  calculateBattleAccuracy(user: Critter, target: Critter): number {
    return calculateBattleAccuracy(this, user, target);
  }

  calculateBattlePower(source: Critter, target: Critter, witness?: Witness): number {
    return calculateBattlePower(this, source, target, witness);
  }

  /** Expected power a turn, with no target in sight. */
  calculateEffectivePower(user?: Critter): number {
    return calculateEffectivePower(this, user);
  }

  getPriority(user: Critter): number {
    return getPriority(this, user);
  }

  /** Whether an item or an ability may add strikes. */
  canBeMultiStrikeEnhanced(user: Critter, restrictSpread = false): boolean {
    return (
      !(restrictSpread && strikesSeveral(user, this)) &&
      this.category !== MoveCategory.STATUS &&
      !this.isChargingMove() &&
      !this.hasAttr("MultiHitAttr") &&
      !this.hasAttr("SacrificialAttr") &&
      !this.hasAttr("SacrificialAttrOnHit") &&
      !this.hasAttr("ravapp") &&
      !SINGLE_STRIKE.has(this.id)
    );
  }
}

export class AttackMove extends Move {
  constructor(row: MoveRow) {
    super(row);
    // Fire thaws what it hits.
    if (row.type === CritterType.FIRE) {
      this.attr("HealStatusEffectAttr", false, StatusEffect.FREEZE);
    }
  }

  override getTargetBenefitScore(user: Critter, target: Critter, move: Move = this): number {
    return getAttackTargetBenefitScore(this, user, target, move);
  }
}

export class StatusMove extends Move {}

export class SelfStatusMove extends Move {
  constructor(row: MoveRow) {
    super(row, MoveTarget.USER);
  }
}
