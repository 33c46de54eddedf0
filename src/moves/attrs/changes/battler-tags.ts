import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MoveEffectTrigger, MoveFlags, MoveResult } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import type { MovePredicate } from "../../conditions";
import { say } from "../../effects";
import type { Move } from "../../move";
import { moveAttrs, MoveEffectAttr, rollsEffect } from "../../move-attr";
import type { MoveUse } from "../../move-use";
import { isEryouAllyTargetableSelfMove } from "../../targets";
import { tellOfSafeguard } from "./status";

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

/** Puts a tag on the user or the target; a turn count of 0 leaves its length to the tag. */
export class AddBattlerTagAttr extends MoveEffectAttr {
  readonly tagType: BattlerTagType;
  readonly #failOnOverlap: boolean;
  readonly #turnCountMin: number;
  readonly #turnCountMax: number;
  readonly #cancelOnFail: boolean;

  constructor(
    tagType: BattlerTagType,
    selfTarget = false,
    failOnOverlap = false,
    turnCountMin = 0,
    turnCountMax = turnCountMin,
    lastHitOnly = false,
    cancelOnFail = false,
  ) {
    super(selfTarget, { lastHitOnly });
    this.tagType = tagType;
    this.#failOnOverlap = failOnOverlap;
    this.#turnCountMin = turnCountMin;
    this.#turnCountMax = turnCountMax;
    this.#cancelOnFail = cancelOnFail;
  }

  override canApply(user: Critter, target: Critter | null, move: Move, args: any[] = []): boolean {
    return (
      !(this.#cancelOnFail && user.getLastXMoves()[0]?.result === MoveResult.FAIL) &&
      (isForAlly(user, target, move, this.selfTarget)
        ? canReach(user, target!, move)
        : super.canApply(user, target, move, args))
    );
  }

  override apply(user: Critter, target: Critter | null, move: Move, args: any[]): boolean {
    const actsOnUser = this.selfTarget && !isForAlly(user, target, move, this.selfTarget);
    return (
      this.canApply(user, target, move, args) &&
      rollsEffect(user, this.getMoveChance(user, target, move, actsOnUser, true)) &&
      (actsOnUser ? user : target!).addTag(this.tagType, this.#drawTurns(user), move.id, user.id)
    );
  }

  #drawTurns(user: Critter): number {
    return user.randSeedIntRange(this.#turnCountMin, this.#turnCountMax);
  }

  override getCondition(): MovePredicate | null {
    return this.#failOnOverlap ? (user, target) => !(this.selfTarget ? user : target).getTag(this.tagType) : null;
  }

  getTagTargetBenefitScore(): number {
    return TAG_SCORES.get(this.tagType) ?? 0;
  }

  override getTargetBenefitScore(user: Critter, target: Critter, move: Move): number {
    const chance = this.getMoveChance(user, target, move, this.selfTarget);
    return Math.floor((this.getTagTargetBenefitScore() * (chance < 0 ? 100 : chance)) / 100);
  }
}

/** In an Eryou run a player may use such a move for an ally instead of the user. */
export function isForAlly(user: Critter, target: Critter | null, move: Move, selfTarget: boolean): boolean {
  return (
    selfTarget &&
    !!globalScene.gameMode.isEryou &&
    user.isPlayer() &&
    target !== null &&
    target !== user &&
    target.isPlayer() &&
    target.isActive(true) &&
    isEryouAllyTargetableSelfMove(move.id)
  );
}

function canReach(user: Critter, target: Critter, move: Move): boolean {
  return (
    target.hp > 0 &&
    (!target.getTag(BattlerTagType.PROTECTED) || move.checkFlag(MoveFlags.IGNORE_PROTECT, user, target))
  );
}

/** Effects that a doll in front of the target takes. */
abstract class BlockedBySubstituteAttr extends AddBattlerTagAttr {
  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    return (this.selfTarget || !move.hitsSubstitute(user, target)) && super.apply(user, target, move, args);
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
    super(BattlerTagType.CONFUSED, selfTarget, false, 2, 5);
  }

  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    if (!this.selfTarget && target.isSafeguarded(user)) {
      tellOfSafeguard(target, move);
      return false;
    }
    return super.apply(user, target, move, args);
  }
}

/** Costs the user its next turn. */
export class RechargeAttr extends AddBattlerTagAttr {
  constructor() {
    super(BattlerTagType.RECHARGING, true, false, 1, 1, true, true);
  }

  override apply(user: Critter, target: Critter, move: Move, args: [MoveUse]): boolean {
    return args[0].rules.tires && super.apply(user, target, move, args);
  }
}

/** Binds the target for four or five turns. */
export class TrapAttr extends AddBattlerTagAttr {
  constructor(tagType: BattlerTagType) {
    super(tagType, false, false, 4, 5);
  }
}

/** Lets the user's next move hit for certain. */
export class IgnoreAccuracyAttr extends AddBattlerTagAttr {
  constructor() {
    super(BattlerTagType.IGNORE_ACCURACY, true, false, 2);
  }

  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    const isAdded = super.apply(user, target, move, args);
    if (isAdded) {
      say("moveTriggers:tookAimAtTarget", {
        critterName: getCritterNameWithAffix(user),
        targetName: getCritterNameWithAffix(target),
      });
    }
    return isAdded;
  }
}

const FAINT_COUNT = 4;

/** Everybody who hears it faints three turns later. */
export class FaintCountdownAttr extends AddBattlerTagAttr {
  constructor() {
    super(BattlerTagType.PERISH_SONG, false, true, FAINT_COUNT);
  }

  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    const isAdded = super.apply(user, target, move, args);
    if (isAdded) {
      say("moveTriggers:faintCountdown", {
        critterName: getCritterNameWithAffix(target),
        turnCount: FAINT_COUNT - 1,
      });
    }
    return isAdded;
  }
}

/** Takes away an immunity that a type gives the target. */
export class ExposedMoveAttr extends AddBattlerTagAttr {
  constructor(tagType: BattlerTagType) {
    super(tagType, false, true);
  }

  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    const isAdded = super.apply(user, target, move, args);
    if (isAdded) {
      say("moveTriggers:exposedMove", {
        critterName: getCritterNameWithAffix(user),
        targetCritterName: getCritterNameWithAffix(target),
      });
    }
    return isAdded;
  }
}

/** Strikes a target that has grown stronger this turn with a tag. */
export class AddBattlerTagIfBoostedAttr extends AddBattlerTagAttr {
  constructor(tagType: BattlerTagType) {
    super(tagType, false, false, 2, 5);
  }

  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    if (target.turnData.statStagesIncreased) {
      super.apply(user, target, move, args);
    }
    return true;
  }
}

/** Neither the user nor the target gets away from the other. */
export class JawLockAttr extends AddBattlerTagAttr {
  constructor() {
    super(BattlerTagType.TRAPPED);
  }

  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    if (
      !this.canApply(user, target, move, args) ||
      user.getTag("TrappedTag") ||
      target.getTag("TrappedTag") ||
      !rollsEffect(user, this.getMoveChance(user, target, move))
    ) {
      return false;
    }
    return (
      target.addTag(BattlerTagType.TRAPPED, 1, move.id, user.id) &&
      user.addTag(BattlerTagType.TRAPPED, 1, move.id, target.id)
    );
  }
}

/** Gives a tag to the user and everybody beside it. */
export class AddTagToAlliesAttr extends MoveEffectAttr {
  readonly #tagType: BattlerTagType;
  readonly #failOnOverlap: boolean;
  readonly #turnCount: number;

  constructor(tagType: BattlerTagType, failOnOverlap = true, turnCount = 0) {
    super(true, { trigger: MoveEffectTrigger.HIT });
    this.#tagType = tagType;
    this.#failOnOverlap = failOnOverlap;
    this.#turnCount = turnCount;
  }

  override apply(user: Critter, target: Critter | null, move: Move, args: any[]): boolean {
    if (!super.apply(user, target, move, args)) {
      return false;
    }
    for (const critter of [user, ...user.getAllies()]) {
      if (!this.#failOnOverlap || !critter.getTag(this.#tagType)) {
        critter.addTag(this.#tagType, this.#turnCount, move.id, user.id);
      }
    }
    return true;
  }
}

/** Makes tags run down, as far as one step goes. */
export class LapseBattlerTagAttr extends MoveEffectAttr {
  readonly #tagTypes: readonly BattlerTagType[];

  constructor(tagTypes: readonly BattlerTagType[], selfTarget = false) {
    super(selfTarget);
    this.#tagTypes = tagTypes;
  }

  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    if (!super.apply(user, target, move, args)) {
      return false;
    }
    for (const tagType of this.#tagTypes) {
      (this.selfTarget ? user : target).lapseTag(tagType);
    }
    return true;
  }
}

/** Takes tags away. */
export class RemoveBattlerTagAttr extends MoveEffectAttr {
  readonly #tagTypes: readonly BattlerTagType[];

  constructor(tagTypes: readonly BattlerTagType[], selfTarget = false) {
    super(selfTarget);
    this.#tagTypes = tagTypes;
  }

  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    if (!super.apply(user, target, move, args)) {
      return false;
    }
    for (const tagType of this.#tagTypes) {
      (this.selfTarget ? user : target).removeTag(tagType);
    }
    return true;
  }
}

/** Sweeps every doll off the field. */
export class RemoveAllSubstitutesAttr extends MoveEffectAttr {
  constructor() {
    super(true);
  }

  override apply(user: Critter, target: Critter | null, move: Move, args: any[]): boolean {
    if (!super.apply(user, target, move, args)) {
      return false;
    }
    for (const critter of globalScene.getField(true)) {
      critter.removeTag(BattlerTagType.SUBSTITUTE);
    }
    return true;
  }
}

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
