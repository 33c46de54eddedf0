import { MoveAnim } from "../../../anims/battle-anim";
import { getMoveVideoSpec, playMoveVideo } from "../../../anims/move-videos";
import { isEnemyPartyWipedOut } from "../../line-up";
import { ask, tell } from "../../moments";
import { BattlerTagLapseType, BattlerTagType } from "../../../core/enums/battler-tag-type";
import {
  HitResult,
  MoveCategory,
  MoveEffectTrigger,
  MoveFlags,
  MoveResult,
  MoveTarget,
} from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { type Phase, phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { CritterMove } from "../../../field/critter-move";
import { findPassiveWith } from "../../../field/critter/abilities";
import type { TurnMove } from "../../../field/critter/records";
import { act } from "../../../moves/apply";
import type { Move } from "../../../moves/move";
import type { MoveEffectAttr } from "../../../moves/move-attr";
import { isOwnUse, MoveUse } from "../../../moves/move-use";
import { canReflect, changesField, hits, isImmuneByAbility, isProtected } from "../../../moves/strike-checks";
import { getMoveTargets } from "../../../moves/targets";
import { CritterPhase } from "../bases/critter-phase";
import { queueFirefighterChoice } from "./firefighter";

const DAMAGING_RESULTS = [
  HitResult.EFFECTIVE,
  HitResult.SUPER_EFFECTIVE,
  HitResult.NOT_VERY_EFFECTIVE,
  HitResult.ONE_HIT_KO,
];

/** What one strike has in common for all its targets. */
interface Strike {
  user: Critter;
  move: Move;
  /** Goes into the user's history; its result changes while the strike is worked out. */
  entry: TurnMove;
  /** By target, whether the accuracy check was passed. */
  passed: Map<Critter, boolean>;
  isFirst: boolean;
}

/** What becomes of a strike at one of its targets. */
type Fate = "lands" | "shielded" | "reflected" | "missed" | "insideAlly" | "gone";

/** One strike of a move that a creature has begun to use. The strikes of one use follow each other as phases. */
export class MoveEffectPhase extends CritterPhase {
  override readonly use: MoveUse;
  #hasDamagedTarget = false;

  constructor(use: MoveUse) {
    super(use.user.getBattlerIndex());
    this.use = use;
    const others = use.targets.filter((target) => target !== this.battlerIndex);
    // A healer's attack may be turned upon the healer alone.
    if (use.move.moveTarget === MoveTarget.ALL_NEAR_OTHERS && others.length > 0) {
      use.targets = others;
    }
  }

  get move(): CritterMove {
    return this.use.slot;
  }

  /** A foreseen attack strikes when its user has no place on the field any more. */
  override getCritter(): Critter {
    return this.use.user;
  }

  getTargets(): Critter[] {
    const { user, move, targets: slots } = this.use;
    const targets = globalScene.getField(true).filter((critter) => slots.includes(critter.getBattlerIndex()));
    // An attack that sweeps both sides spares its own.
    return move.moveTarget !== MoveTarget.BOTH_SIDES || move.category === MoveCategory.STATUS
      ? targets
      : targets.filter((target) => user.isOpponent(target));
  }

  getFirstTarget(): Critter | undefined {
    return this.getTargets()[0];
  }

  override start(): void {
    const { use } = this;
    const { user, move } = use;
    // A foreseen attack strikes without its user, but no longer once the last enemy has fallen.
    if (!user.isOnField() && !(use.cause === "landing" && user.scene && !isEnemyPartyWipedOut())) {
      super.end();
      return;
    }
    this.noteInvolved(user);
    const targets = this.getTargets();
    tell("strikeOpened", { use, user, target: targets[0] ?? null, move });
    if (use.isPostponed) {
      this.end();
      return;
    }
    use.comeOut();
    const isFirst = use.strikes === 0;
    if (isFirst) {
      const stood = !user.isFainted();
      this.#startUse();
      if (stood && user.isFainted()) {
        super.end();
        return;
      }
    }

    const entry = { move: move.id, targets: use.targets, result: MoveResult.PENDING, cause: use.origin };
    const passed = new Map(targets.map((target) => [target, hits(use, target)]));
    const strike: Strike = { user, move, entry, passed, isFirst };
    if (this.#missesAll(strike, targets)) {
      this.#miss(strike, targets[0]);
      this.end();
      return;
    }
    this.#applyEffects(MoveEffectTrigger.PRE_ATTACK, strike, targets[0]!);
    this.#showMove(strike, targets[0]!, () => this.#resolveCoreMoveEffects(strike));
  }

  /** The first strike decides how many there are. */
  #startUse(): void {
    const { use } = this;
    use.strikes = countStrikes(use);
    use.strikesLeft = use.strikes;
    tell("useStarted", { use });
  }

  #missesAll({ user, move, passed }: Strike, targets: Critter[]): boolean {
    const [target] = targets;
    if (!target) {
      return true;
    }
    const isFirstHit = targets.some((other) => other.getBattlerIndex() === this.use.targets[0] && passed.get(other));
    return (
      !isFirstHit &&
      !move.isMultiTarget() &&
      !move.hasAttr("VariableTargetAttr") &&
      !(this.#isReflectable(move) && targets.some(canReflect)) &&
      !target.getTag("ProtectedTag") &&
      !isImmuneByAbility(user, target, move)
    );
  }

  #isReflectable(move: Move): boolean {
    return move.hasFlag(MoveFlags.REFLECTABLE) && this.use.cause !== "reflected";
  }

  #miss({ user, move, entry, isFirst }: Strike, target: Critter | undefined): void {
    this.use.stop();
    if (target) {
      if (isFirst) {
        tell("moveMissed", { critter: user, target, move });
      }
      queueMissText(target);
      entry.result = MoveResult.MISS;
      tell("missed", { user, move });
    } else {
      globalScene.queueMessage(t("battle:attackFailed"));
      entry.result = MoveResult.FAIL;
    }
    user.pushMoveHistory(entry);
  }

  #showMove({ user, move, entry, isFirst }: Strike, target: Critter, proceed: () => void): void {
    const playAnimation = (): void => {
      const playsAnyway = globalScene.currentBattle!.mysteryEncounter?.hasBattleAnimationsWithoutTargets;
      const anim = new MoveAnim(move.id, user, target.getBattlerIndex(), playsAnyway);
      anim.play(move.hitsSubstitute(user, target), proceed);
    };
    const hasVideo = globalScene.moveAnimations && isFirst && isOwnUse(entry);
    const video = hasVideo ? getMoveVideoSpec(move.id, user.isPlayer()) : undefined;
    if (video) {
      playMoveVideo(video, (isLost) => (video.skipBaseAnim && !isLost ? proceed() : playAnimation()));
    } else {
      playAnimation();
    }
  }

  #resolveCoreMoveEffects(strike: Strike): void {
    const { user, move } = strike;
    const targets = this.getTargets();
    if (tell("strikeReplaced", { use: this.use, targets })) {
      this.use.stop();
      this.end();
      return;
    }
    const reflections: Phase[] = [];
    for (const target of this.#getTargetsToProcess(move, targets)) {
      if (!target.isFainted()) {
        this.#strikeTarget(strike, target, reflections);
      }
    }
    if (reflections.length > 0) {
      globalScene.appendToPhase(reflections, "MoveEndPhase");
    }
    if (this.#isLastStrike()) {
      this.#applyEffects(MoveEffectTrigger.POST_TARGET, strike, null);
    }
    for (const target of targets) {
      if ((target.getTag("SubstituteTag")?.hp ?? 1) <= 0) {
        target.lapseTag(BattlerTagType.SUBSTITUTE);
      }
    }
    if (move.category !== MoveCategory.STATUS) {
      const type = user.getMoveType(move);
      if (!user.stellarTypesBoosted.includes(type)) {
        user.stellarTypesBoosted.push(type);
      }
    }
    tell("strikeEnded", { use: this.use });
    this.end();
  }

  /** A move at a whole side deals with one creature of it: whoever can throw it back. */
  #getTargetsToProcess(move: Move, targets: Critter[]): Critter[] {
    if (move.moveTarget !== MoveTarget.ENEMY_SIDE) {
      return targets;
    }
    const reflector = this.#isReflectable(move) ? targets.find(canReflect) : undefined;
    return reflector ? [reflector] : targets.slice(0, 1);
  }

  #strikeTarget(strike: Strike, target: Critter, reflections: Phase[]): void {
    const fate = this.#settleFate(strike, target);
    if (fate === "reflected") {
      reflections.push(...createReflection(strike.user, target, strike.move));
    } else if (fate === "lands" || fate === "shielded") {
      this.#land(strike, target, fate === "shielded");
    } else {
      this.#passBy(strike, target, fate);
    }
  }

  #settleFate({ user, move, passed }: Strike, target: Critter): Fate {
    if (target.getSwitchOutStatus()) {
      return "gone";
    }
    // Asked in any case: a shield is used up, and shows itself.
    const isShielded = isProtected(this.use, target);
    if (globalScene.currentBattle!.double && target.isCommandingAlly() && !changesField(move)) {
      return "insideAlly";
    }
    if (isShielded) {
      return "shielded";
    }
    if (this.#reflects(user, target, move)) {
      return "reflected";
    }
    return passed.get(target) || isImmuneByAbility(user, target, move) ? "lands" : "missed";
  }

  #passBy({ user, move, entry, isFirst }: Strike, target: Critter, fate: Fate): void {
    this.use.stop(target);
    if (fate === "missed" && isFirst) {
      tell("moveMissed", { critter: user, target, move });
    }
    if (fate !== "gone") {
      queueMissText(target);
    }
    entry.result = entry.result === MoveResult.PENDING ? MoveResult.MISS : entry.result;
    remember(user, entry);
    tell("missed", { user, move });
  }

  #land(strike: Strike, target: Critter, isShielded: boolean): void {
    const { user, entry, isFirst } = strike;
    if (isFirst) {
      remember(user, entry);
    }
    entry.result = MoveResult.SUCCESS;
    const result = isShielded ? HitResult.NO_EFFECT : target.apply(this.use);
    const hasNoEffect = result === HitResult.NO_EFFECT || result === HitResult.IMMUNE;
    if (hasNoEffect) {
      entry.result = MoveResult.FAIL;
    }
    if (DAMAGING_RESULTS.includes(result)) {
      this.use.hasConnected = true;
    }
    if (this.#isLastStrike()) {
      globalScene.triggerCritterFormChange(user, "SpeciesFormChangePostMoveTrigger");
      if (this.use.strikes > 1) {
        // Whoever reacts to damage waits for the end of the strikes.
        tell("damageTaken", { critter: target, damage: 0, source: user });
      }
    }
    if (!hasNoEffect) {
      this.#applyEffects(MoveEffectTrigger.PRE_APPLY, strike, target);
    }
    if (result !== HitResult.FAIL) {
      this.#followUp(strike, target, result, hasNoEffect);
    }
  }

  #followUp(strike: Strike, target: Critter, result: HitResult, hasNoEffect: boolean): void {
    const { user, move } = strike;
    const isDamaging = DAMAGING_RESULTS.includes(result);
    const isFirstDamaged = isDamaging && !this.#hasDamagedTarget;
    this.#hasDamagedTarget ||= isDamaging;
    this.#applyEffects(MoveEffectTrigger.POST_APPLY, strike, target, (attr) => attr.selfTarget);
    if (hasNoEffect) {
      tell("hadNoEffect", { user, move });
      return;
    }
    this.#applyEffects(MoveEffectTrigger.POST_APPLY, strike, target, (attr) => !attr.selfTarget);
    if (isDamaging && !isBenched(user)) {
      tell("damagingHitLanded", { critter: user, target, move });
    }
    tell("hitFelt", { critter: target, user, move, hitResult: result });
    this.#applyEffects(MoveEffectTrigger.HIT, strike, target, (attr) => !attr.firstTargetOnly || isFirstDamaged);
    if (!target.isFainted() || target.canApplyAbility()) {
      answerHit(this.use, target, result);
    }
    if (!isBenched(user)) {
      tell("hitLanded", { critter: user, use: this.use, target, move, hitResult: result });
    }
    queueFirefighterChoice(user, target, move);
    if (move.category !== MoveCategory.STATUS && !isBenched(user)) {
      tell("attackLanded", { critter: user, target });
    }
  }

  #reflects(user: Critter, target: Critter, move: Move): boolean {
    return (
      this.#isReflectable(move) &&
      !target.getTag("SemiInvulnerableTag") &&
      (!!target.getTag(BattlerTagType.MAGIC_COAT) ||
        (target.hasAbilityWithAttr("ReflectStatusMoveAbAttr") &&
          !move.checkFlag(MoveFlags.IGNORE_ABILITIES, user, target)))
    );
  }

  #isLastStrike(): boolean {
    return this.use.isLastStrike || !this.getFirstTarget();
  }

  #applyEffects(
    trigger: MoveEffectTrigger,
    { user, move, isFirst }: Strike,
    target: Critter | null,
    filter: (attr: MoveEffectAttr) => boolean = () => true,
  ): void {
    const isLast = this.#isLastStrike();
    const effects = move
      .getAttrs("MoveEffectAttr")
      .filter(
        (attr) =>
          attr.trigger === trigger && (isFirst || !attr.firstHitOnly) && (isLast || !attr.lastHitOnly) && filter(attr),
      );
    for (const effect of effects) {
      act(effect, { use: this.use, user, target, move });
    }
  }

  override end(): void {
    const { use } = this;
    if (use.strikesLeft > 1 && !use.user.isFainted() && this.getFirstTarget()) {
      use.strikesLeft--;
      globalScene.unshiftPhase(new MoveEffectPhase(use));
    } else {
      use.strikesLeft = Math.max(use.strikesLeft - 1, 0);
      this.#closeUse();
    }
    super.end();
  }

  #closeUse(): void {
    const { use } = this;
    const { user, struck } = use;
    // Some moves leave their user or target out of sight, who may not have left the field.
    globalScene.getField(true).forEach((critter) => critter.getSprite()?.setVisible(true));
    tell("strikesOver", { use, targets: this.getTargets() });
    if (struck > 1 || use.strikesLeft > 0) {
      globalScene.queueMessage(t("battle:attackHitsCount", { count: struck }), { before: "FaintPhase" });
    }
    if (!isBenched(user)) {
      tell("moveUsed", { critter: user, use });
    }
    tell("useClosed", { use });
  }
}
phases.register("MoveEffectPhase", MoveEffectPhase);

function countStrikes(use: MoveUse): number {
  const { user, move } = use;
  const [multiHit] = move.getAttrs("MultiHitAttr");
  const count = multiHit?.getHitCount(use) ?? 1;
  if (ask("barsExtraStrikes", { use })) {
    return count;
  }
  const strikes = ask("strikes", { user, target: null, move }, { count, factor: 1 });
  return ask("itemStrikes", { critter: user, move }, strikes).count;
}

/** A delayed attack may strike when its user has no place on the field any more. Nothing acts for or on it there. */
function isBenched(user: Critter): boolean {
  return user.getFieldIndex() === -1;
}

/** Once, however many the strike is aimed at: there are powers that grow with every use. */
function remember(user: Critter, entry: TurnMove): void {
  if (!user.getMoveHistory().includes(entry)) {
    user.pushMoveHistory(entry);
  }
}

function queueMissText(target: Critter): void {
  globalScene.queueMessage(t("battle:attackMissed", { critterNameWithAffix: getCritterNameWithAffix(target) }));
}

/** The target uses the same move, at whoever used it or at all that it reaches from there. */
function createReflection(user: Critter, target: Critter, move: Move): Phase[] {
  const targets = move.isMultiTarget() ? getMoveTargets(target, move.id).targets : [user.getBattlerIndex()];
  const use = new MoveUse(target, new CritterMove(move.id), targets, "reflected");
  const reflection = phases.create("MovePhase", use);
  if (target.getTag(BattlerTagType.MAGIC_COAT)) {
    return [reflection];
  }
  const passive = findPassiveWith(target, "ReflectStatusMoveAbAttr");
  return [phases.create("ShowAbilityPhase", target.getBattlerIndex(), !!passive, passive?.id), reflection];
}

/** What the target, and what it holds, has to say to the hit. */
function answerHit(use: MoveUse, target: Critter, result: HitResult): void {
  const { user, move } = use;
  tell("hitTaken", { critter: target, use, user, move, hitResult: result });
  const hit = { critter: target, user, move };
  const { knockedOffHelmet } = target;
  target.knockedOffHelmet = undefined;
  if (!user.isFainted()) {
    tell("touched", hit);
    if (knockedOffHelmet?.worksFor(target)) {
      knockedOffHelmet.apply(hit);
    }
  }
  if (!move.hitsSubstitute(user, target)) {
    if (!user.isPlayer() && move.category !== MoveCategory.STATUS) {
      tell("enemyAttackLanded", { critter: user, target });
    }
    target.lapseTags(BattlerTagLapseType.AFTER_HIT);
  }
  tell("struck", hit);
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    MoveEffectPhase: typeof MoveEffectPhase;
  }
}
