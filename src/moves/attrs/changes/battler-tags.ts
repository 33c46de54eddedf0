/*
 * Lets moves put tags on critters, run them down and take them off. AddBattlerTagAttr carries the
 * common path: canApply decides whether the effect may happen, apply rolls the chance and the
 * length and adds the tag, and onAdded runs only if the tag was really added. Its subclasses
 * mostly supply a tag and options, then tighten canApply or announce the result in onAdded. The
 * same class rates its tag for the enemy's choice of move, using the score table filled at load.
 * The remaining classes handle whole sides, lapsing and removal on their own.
 */
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MoveEffectTrigger, MoveResult } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import type { MovePredicate } from "../../conditions";
import { say } from "../../effects";
import type { Move } from "../../move";
import { type Aim, canReach, CheckedEffectAttr, type Effect, moveAttrs } from "../../move-attr";
import { tellOfSafeguard } from "./status";
import { ask } from "../../../battle/moments";

/** Kinds that hold a creature and hurt it each turn. */
export const BINDING_TAGS = [
  BattlerTagType.BIND,
  BattlerTagType.WRAP,
  BattlerTagType.FIRE_SPIN,
  BattlerTagType.WHIRLPOOL,
  BattlerTagType.CLAMP,
  BattlerTagType.SAND_TOMB,
  BattlerTagType.MAGMA_STORM,
  BattlerTagType.SNAP_TRAP,
  BattlerTagType.THUNDER_CAGE,
  BattlerTagType.INFESTATION,
] as const;

/** How good a tag is for its owner, for the enemy's choice. Kinds that are not listed count nothing. */
const TAG_SCORES = new Map<BattlerTagType, number>();
// Each row is one score with the tags that share it, spread out below into one map entry per tag.
// Below zero is bad for the owner: FLINCHED gives -5, and every binding tag -3 through
// BINDING_TAGS. A tag named in two rows would keep the later score.
for (const [score, tags] of [
  [-16, [BattlerTagType.RECHARGING, BattlerTagType.PERISH_SONG]],
  [
    -5,
    [
      BattlerTagType.FLINCHED,
      BattlerTagType.CONFUSED,
      BattlerTagType.INFATUATED,
      BattlerTagType.NIGHTMARE,
      BattlerTagType.DROWSY,
      BattlerTagType.DISABLED,
      BattlerTagType.HEAL_BLOCK,
      BattlerTagType.RECEIVE_DOUBLE_DAMAGE,
    ],
  ],
  [
    -3,
    [
      BattlerTagType.SEEDED,
      BattlerTagType.SALT_CURED,
      BattlerTagType.CURSED,
      BattlerTagType.FRENZY,
      BattlerTagType.TRAPPED,
      ...BINDING_TAGS,
    ],
  ],
  [-2, [BattlerTagType.ENCORE]],
  [3, [BattlerTagType.INGRAIN, BattlerTagType.IGNORE_ACCURACY, BattlerTagType.AQUA_RING, BattlerTagType.MAGIC_COAT]],
  [5, [BattlerTagType.PROTECTED, BattlerTagType.FLYING, BattlerTagType.CRIT_BOOST, BattlerTagType.ALWAYS_CRIT]],
] as const) {
  for (const tag of tags) {
    TAG_SCORES.set(tag, score);
  }
}

/**
 * What may be set when a tag attribute is built. Left out entirely, it gives a tag for the target,
 * with no overlap check and a length of 0.
 */
interface BattlerTagOptions {
  selfTarget?: boolean;
  /** The move fails when the tag is there already. */
  failOnOverlap?: boolean;
  /** How long it stays, or from how many to how many; the tag itself decides unless given. */
  turns?: number | readonly [least: number, most: number];
  lastHitOnly?: boolean;
  /** Not when the user's latest move has failed. */
  cancelOnFail?: boolean;
}

/** Puts a tag on the user or the target. */
export class AddBattlerTagAttr extends CheckedEffectAttr {
  readonly tagType: BattlerTagType;
  readonly #failOnOverlap: boolean;
  readonly #turns: readonly [least: number, most: number];
  readonly #cancelOnFail: boolean;

  constructor(
    tagType: BattlerTagType,
    { selfTarget, failOnOverlap = false, turns = 0, lastHitOnly, cancelOnFail = false }: BattlerTagOptions = {},
  ) {
    super(selfTarget, { lastHitOnly });
    this.tagType = tagType;
    this.#failOnOverlap = failOnOverlap;
    // A single number becomes a range with equal ends, so apply can always draw from a range: 3
    // turns into [3, 3], while [2, 5] stays as it is.
    this.#turns = typeof turns === "number" ? [turns, turns] : turns;
    this.#cancelOnFail = cancelOnFail;
  }

  /**
   * The user's latest move is looked at first. An effect meant for the user but redirected to an
   * ally then needs only canReach, in place of the inherited check.
   */
  override canApply(aim: Aim<Critter | null>): boolean {
    return (
      !(this.#cancelOnFail && aim.user.getLastXMoves()[0]?.result === MoveResult.FAIL) &&
      (isForAlly(aim, this.selfTarget) ? canReach(aim) : super.canApply(aim))
    );
  }

  override apply(effect: Effect): void {
    const { user, target, move } = effect;
    // Even with selfTarget set, the tag goes to the target when the effect serves an ally.
    const isOnUser = this.selfTarget && !isForAlly(effect, this.selfTarget);
    // The order matters: the length is drawn only after the chance has come up, so an unlucky
    // effect uses no random number for it. If addTag refuses, onAdded is not called.
    if (
      this.isLucky(effect, isOnUser) &&
      (isOnUser ? user : target).addTag(this.tagType, user.randSeedIntRange(...this.#turns), {
        sourceMove: move.id,
        sourceId: user.id,
      })
    ) {
      this.onAdded(effect);
    }
  }

  /** The tag is there: time to say so. */
  protected onAdded(_effect: Effect): void {}

  override getCondition(): MovePredicate | null {
    // Null stands for no condition at all. Otherwise the move fails if the one who would get the
    // tag already has it.
    return this.#failOnOverlap ? (user, target) => !(this.selfTarget ? user : target).getTag(this.tagType) : null;
  }

  getTagTargetBenefitScore(): number {
    return TAG_SCORES.get(this.tagType) ?? 0;
  }

  override getTargetBenefitScore(user: Critter, target: Critter, move: Move): number {
    const chance = this.getMoveChance({ user, target, move });
    // A negative chance counts as certain. Rounding goes downwards, also below zero: -5 at 30
    // percent is -1.5 and becomes -2, while 3 at 30 percent is 0.9 and becomes 0.
    return Math.floor((this.getTagTargetBenefitScore() * (chance < 0 ? 100 : chance)) / 100);
  }
}

/**
 * Also a type guard: after a true answer the compiler knows that the target is not null. Without
 * selfTarget or without a target, nobody is asked.
 */
export function isForAlly(aim: Aim<Critter | null>, selfTarget: boolean): aim is Aim {
  const { user, target, move } = aim;
  return selfTarget && target !== null && ask("servesAlly", { user, target, move: move.id });
}

/** Effects that a doll in front of the target takes. */
abstract class BlockedBySubstituteAttr extends AddBattlerTagAttr {
  override canApply(aim: Aim<Critter | null>): boolean {
    // An effect on the user passes by the doll, since that check concerns only what is aimed at
    // the target.
    return (this.selfTarget || !aim.move.hitsSubstitute(aim.user, aim.target)) && super.canApply(aim);
  }
}

/** Plants a seed that drains the target. */
export class LeechSeedAttr extends BlockedBySubstituteAttr {
  constructor() {
    super(BattlerTagType.SEEDED);
  }
}

/** Makes the target flinch. */
export class FlinchAttr extends BlockedBySubstituteAttr {
  constructor() {
    super(BattlerTagType.FLINCHED);
  }
}

/** Confuses for two to five turns. */
export class ConfuseAttr extends BlockedBySubstituteAttr {
  constructor(selfTarget?: boolean) {
    super(BattlerTagType.CONFUSED, { selfTarget, turns: [2, 5] });
  }

  override apply(effect: Effect): void {
    const { user, target, move } = effect;
    // A safeguard stops only confusion aimed at the target. It leads to its own message, and
    // neither the chance nor the length is rolled.
    if (!this.selfTarget && target.isSafeguarded(user)) {
      tellOfSafeguard(target, move);
    } else {
      super.apply(effect);
    }
  }

  /** Strength that comes along makes it no gift. */
  override getTargetBenefitScore(user: Critter, target: Critter, move: Move): number {
    const score = super.getTargetBenefitScore(user, target, move);
    const gifts = move.getAttrs("StatStageChangeAttr").filter(({ selfTarget }) => !selfTarget);
    // Only a harmful score is lowered further, by the best stat change that the move gives the
    // target: -5 with a gift worth 6 becomes -11. The 0 in Math.max covers a move without gifts,
    // where the maximum would otherwise be -Infinity.
    return score < 0 ? score - Math.max(...gifts.map((gift) => gift.getTargetBenefitScore(user, target)), 0) : score;
  }
}

/** Costs the user its next turn. */
export class RechargeAttr extends AddBattlerTagAttr {
  constructor() {
    // In a move of several hits the tag waits for the last one, and it is left out when the user's
    // latest move failed.
    super(BattlerTagType.RECHARGING, { selfTarget: true, turns: 1, lastHitOnly: true, cancelOnFail: true });
  }

  override canApply(effect: Effect): boolean {
    // The rules under which the move is used can spare the user the pause altogether.
    return effect.use.rules.tires && super.canApply(effect);
  }
}

/** Binds the target for four or five turns. */
export class TrapAttr extends AddBattlerTagAttr {
  constructor(tagType: BattlerTagType) {
    // The range reaches the constructor as a pair, so the length is drawn anew for each target
    // when the tag is added.
    super(tagType, { turns: [4, 5] });
  }
}

/** Lets the user's next move hit for certain. */
export class IgnoreAccuracyAttr extends AddBattlerTagAttr {
  constructor() {
    super(BattlerTagType.IGNORE_ACCURACY, { selfTarget: true, turns: 2 });
  }

  protected override onAdded({ user, target }: Effect): void {
    say("moveTriggers:tookAimAtTarget", {
      critterName: getCritterNameWithAffix(user),
      targetName: getCritterNameWithAffix(target),
    });
  }
}

/**
 * The tag is given 4, while the message names one less, so players read 3. Change both together
 * through this constant.
 */
const FAINT_COUNT = 4;

/** Everybody who hears it faints three turns later. */
export class FaintCountdownAttr extends AddBattlerTagAttr {
  constructor() {
    super(BattlerTagType.PERISH_SONG, { failOnOverlap: true, turns: FAINT_COUNT });
  }

  protected override onAdded({ target }: Effect): void {
    say("moveTriggers:faintCountdown", {
      critterName: getCritterNameWithAffix(target),
      turnCount: FAINT_COUNT - 1,
    });
  }
}

/** Takes away an immunity that a type gives the target. */
export class ExposedMoveAttr extends AddBattlerTagAttr {
  constructor(tagType: BattlerTagType) {
    // Fails on a target that is already exposed by the same tag.
    super(tagType, { failOnOverlap: true });
  }

  protected override onAdded({ user, target }: Effect): void {
    say("moveTriggers:exposedMove", {
      critterName: getCritterNameWithAffix(user),
      targetCritterName: getCritterNameWithAffix(target),
    });
  }
}

/** Strikes a target that has grown stronger this turn with a tag. */
export class AddBattlerTagIfBoostedAttr extends AddBattlerTagAttr {
  constructor(tagType: BattlerTagType) {
    super(tagType, { turns: [2, 5] });
  }

  override canApply(effect: Effect): boolean {
    // Needs a stat stage raised in the current turn; the flag is read from turnData, not from the
    // stages themselves.
    return effect.target.turnData.statStagesIncreased && super.canApply(effect);
  }
}

/** Neither the user nor the target gets away from the other. */
export class JawLockAttr extends AddBattlerTagAttr {
  constructor() {
    super(BattlerTagType.TRAPPED, { turns: 1 });
  }

  override canApply(effect: Effect): boolean {
    // If either of the two is already trapped, neither gets the tag, so a hold that is already
    // there is left alone.
    return !effect.user.getTag("TrappedTag") && !effect.target.getTag("TrappedTag") && super.canApply(effect);
  }

  protected override onAdded({ user, target, move }: Effect): void {
    // Runs only once the target has its tag, so the user is never tied alone. The target is
    // entered as the source here, which makes each the holder of the other.
    user.addTag(BattlerTagType.TRAPPED, 1, { sourceMove: move.id, sourceId: target.id });
  }
}

/** Gives a tag to the user and everybody beside it. */
export class AddTagToAlliesAttr extends CheckedEffectAttr {
  readonly #tagType: BattlerTagType;
  readonly #failOnOverlap: boolean;
  readonly #turnCount: number;

  constructor(tagType: BattlerTagType, failOnOverlap = true, turnCount = 0) {
    super(true, { trigger: MoveEffectTrigger.HIT });
    this.#tagType = tagType;
    this.#failOnOverlap = failOnOverlap;
    this.#turnCount = turnCount;
  }

  override apply({ user, move }: Effect): void {
    for (const critter of [user, ...user.getAllies()]) {
      // Unlike in AddBattlerTagAttr, an overlap does not fail the move: a critter with the tag is
      // passed over and the others still receive it. The user is the source for all of them.
      if (!this.#failOnOverlap || !critter.getTag(this.#tagType)) {
        critter.addTag(this.#tagType, this.#turnCount, { sourceMove: move.id, sourceId: user.id });
      }
    }
  }
}

/** Makes tags run down, as far as one step goes. */
export class LapseBattlerTagAttr extends CheckedEffectAttr {
  readonly #tagTypes: readonly BattlerTagType[];

  constructor(tagTypes: readonly BattlerTagType[], selfTarget = false) {
    super(selfTarget);
    this.#tagTypes = tagTypes;
  }

  override apply({ user, target }: Effect): void {
    for (const tagType of this.#tagTypes) {
      // Asks for one lapse per listed kind; whether a tag ends with it is up to the tag.
      (this.selfTarget ? user : target).lapseTag(tagType);
    }
  }
}

/** Takes tags away. */
export class RemoveBattlerTagAttr extends CheckedEffectAttr {
  readonly #tagTypes: readonly BattlerTagType[];

  constructor(tagTypes: readonly BattlerTagType[], selfTarget = false) {
    super(selfTarget);
    this.#tagTypes = tagTypes;
  }

  override apply({ user, target }: Effect): void {
    for (const tagType of this.#tagTypes) {
      // Removes the listed kinds outright, however many turns they had left.
      (this.selfTarget ? user : target).removeTag(tagType);
    }
  }
}

/** Sweeps every doll off the field. */
export class RemoveAllSubstitutesAttr extends CheckedEffectAttr {
  constructor() {
    super(true);
  }

  override apply(): void {
    // Ignores user and target and goes through the whole field, so dolls on both sides disappear,
    // the user's own included.
    for (const critter of globalScene.getField(true)) {
      critter.removeTag(BattlerTagType.SUBSTITUTE);
    }
  }
}

// The names are the keys under which other code asks for these classes, as ConfuseAttr does above
// with "StatStageChangeAttr"; renaming one means changing its key in the interface below too.
moveAttrs.register("AddBattlerTagAttr", AddBattlerTagAttr);
moveAttrs.register("LeechSeedAttr", LeechSeedAttr);
moveAttrs.register("FlinchAttr", FlinchAttr);
moveAttrs.register("ConfuseAttr", ConfuseAttr);
moveAttrs.register("RechargeAttr", RechargeAttr);
moveAttrs.register("TrapAttr", TrapAttr);
moveAttrs.register("IgnoreAccuracyAttr", IgnoreAccuracyAttr);
moveAttrs.register("FaintCountdownAttr", FaintCountdownAttr);
moveAttrs.register("ExposedMoveAttr", ExposedMoveAttr);
moveAttrs.register("AddBattlerTagIfBoostedAttr", AddBattlerTagIfBoostedAttr);
moveAttrs.register("JawLockAttr", JawLockAttr);
moveAttrs.register("AddTagToAlliesAttr", AddTagToAlliesAttr);
moveAttrs.register("LapseBattlerTagAttr", LapseBattlerTagAttr);
moveAttrs.register("RemoveBattlerTagAttr", RemoveBattlerTagAttr);
moveAttrs.register("RemoveAllSubstitutesAttr", RemoveAllSubstitutesAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    AddBattlerTagAttr: typeof AddBattlerTagAttr;
    LeechSeedAttr: typeof LeechSeedAttr;
    FlinchAttr: typeof FlinchAttr;
    ConfuseAttr: typeof ConfuseAttr;
    RechargeAttr: typeof RechargeAttr;
    TrapAttr: typeof TrapAttr;
    IgnoreAccuracyAttr: typeof IgnoreAccuracyAttr;
    FaintCountdownAttr: typeof FaintCountdownAttr;
    ExposedMoveAttr: typeof ExposedMoveAttr;
    AddBattlerTagIfBoostedAttr: typeof AddBattlerTagIfBoostedAttr;
    JawLockAttr: typeof JawLockAttr;
    AddTagToAlliesAttr: typeof AddTagToAlliesAttr;
    LapseBattlerTagAttr: typeof LapseBattlerTagAttr;
    RemoveBattlerTagAttr: typeof RemoveBattlerTagAttr;
    RemoveAllSubstitutesAttr: typeof RemoveAllSubstitutesAttr;
  }
}
