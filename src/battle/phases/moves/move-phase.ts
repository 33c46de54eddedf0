import { applyPostMoveUsedAbAttrs, applyPreAttackAbAttrs } from "../../../abilities/apply";
import { series } from "../../../constellations/hooks";
import { debugLog } from "../../../core/debug-log";
import { ArenaTagType } from "../../../core/enums/arena-tag-type";
import { BattlerIndex } from "../../../core/enums/battle";
import { BattlerTagLapseType, BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MoveFlags, MoveResult } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { MoveUsedEvent } from "../../../core/scene-events";
import { getLingPpSkipProvider } from "../../../core/series-hooks";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import type { CritterMove } from "../../../field/critter-move";
import { applyMoveAttrs } from "../../../moves/apply";
import { frenzyMissFunc } from "../../../moves/attrs/flow/rampage";
import { arenaTags } from "../../../moves/tags/arena-tag";
import { applyMenghuoMenghuoPostMoveCost } from "../../../talents/effects/kazbo";
import { getTerrainBlockMessage } from "../../terrain-texts";
import { getWeatherBlockMessage } from "../../weather-texts";
import { phases } from "../../phase";
import { BattlePhase } from "../bases/battle-phase";
import { passesStatus } from "./pre-move-status";
import { findAttacker, redirect } from "./redirection";

/** Moves that change the user's type even when they fail. */
const TYPE_CHANGING_FAILURES = [MoveId.ROAR, MoveId.WHIRLWIND, MoveId.TRICK_OR_TREAT, MoveId.FORESTS_CURSE];
const DELAYED_ATTACKS = [ArenaTagType.FUTURE_SIGHT, ArenaTagType.DOOM_DESIRE, ArenaTagType.RAV];

/** One creature uses one move: whether it can act, at whom, for how much PP, and whether the move works at all. */
export class MovePhase extends BattlePhase {
  critter: Critter;
  /** May hold `ATTACKER` until the phase starts. */
  targets: BattlerIndex[];
  move: CritterMove;
  readonly #followUp: boolean;
  #ignorePp: boolean;
  readonly #reflected: boolean;
  readonly #forcedLast: boolean;
  readonly #ignoreAssaultVest: boolean;
  readonly #sureHit: boolean;
  #failed = false;
  #cancelled = false;
  #queuedHit = false;
  #primaryTarget?: BattlerIndex;

  constructor(
    critter: Critter,
    targets: BattlerIndex[],
    move: CritterMove,
    /** Another move or effect calls this one: no condition holds the user back, and it doesn't close its turn. */
    followUp = false,
    ignorePp = false,
    reflected = false,
    forcedLast = false,
    ignoreAssaultVest = false,
    sureHit = false,
  ) {
    super();
    this.critter = critter;
    this.targets = targets;
    this.move = move;
    this.#followUp = followUp;
    this.#ignorePp = ignorePp;
    this.#reflected = reflected;
    this.#forcedLast = forcedLast;
    this.#ignoreAssaultVest = ignoreAssaultVest;
    this.#sureHit = sureHit;
  }

  isFollowUp(): boolean {
    return this.#followUp;
  }
  shouldIgnorePp(): boolean {
    return this.#ignorePp;
  }
  isReflected(): boolean {
    return this.#reflected;
  }
  isForcedLast(): boolean {
    return this.#forcedLast;
  }
  shouldIgnoreAssaultVest(): boolean {
    return this.#ignoreAssaultVest;
  }
  shouldSureHit(): boolean {
    return this.#sureHit;
  }
  getPrimaryTarget(): BattlerIndex | undefined {
    return this.#primaryTarget;
  }

  /** The move doesn't work. */
  fail(): void {
    this.#failed = true;
  }

  /** The user doesn't get to move. */
  cancel(): void {
    this.#cancelled = true;
  }

  canMove(ignoreRestriction = false): boolean {
    return this.#canUse(this.#ignorePp, ignoreRestriction);
  }

  #canUse(ignorePp: boolean, ignoreRestriction: boolean): boolean {
    const { critter, move, targets } = this;
    return (
      critter.isActive(true) &&
      move.isUsable(critter, ignorePp, ignoreRestriction, this.#ignoreAssaultVest) &&
      targets.length > 0
    );
  }

  getActiveTargetCritter(): Critter[] {
    return globalScene.getField(true).filter((critter) => this.targets.includes(critter.getBattlerIndex()));
  }

  override start(): void {
    const { critter } = this;
    const move = this.move.getMove();
    debugLog("battle", MoveId[move.id]);
    if (!this.canMove(true)) {
      if (critter.isActive(true)) {
        this.fail();
        this.showMoveText();
        this.showFailedText();
      }
      super.end();
      return;
    }
    critter.turnData.acted = true;
    if (this.#followUp) {
      critter.turnData.hitsLeft = -1;
      critter.turnData.hitCount = 0;
    }
    if ((!this.#followUp || this.#reflected) && move.checkFlag(MoveFlags.IGNORE_ABILITIES, critter, null)) {
      globalScene.arena.setIgnoreAbilities(true, critter.getBattlerIndex());
    }

    this.#recordEryouSpreadPrimaryTarget();
    if (this.targets.length === 1) {
      this.targets = [redirect(critter, this.targets[0]!, move)];
    }
    this.#resolveCounterAttackTarget();
    if (!this.#followUp && !passesStatus(critter, move)) {
      this.cancel();
    }
    this.#lapsePreMoveAndMoveTags();
    if (!this.#failed && !this.#cancelled) {
      this.#resolveFinalPreMoveCancellationChecks();
    }

    if (this.#failed || this.#cancelled) {
      this.#handlePreMoveFailures();
    } else if (move.isChargingMove() && !critter.getTag(BattlerTagType.CHARGING)) {
      this.#chargeMove();
    } else {
      this.#useMove();
    }
    this.end();
  }

  override end(): void {
    if (this.#reflected && !this.#queuedHit) {
      globalScene.arena.setIgnoreAbilities(false);
    }
    // The last PP may be gone by now, which changes nothing about the end of the move.
    if (!this.#followUp && this.#canUse(true, false)) {
      globalScene.unshiftPhase(phases.create("MoveEndPhase", this.critter.getBattlerIndex()));
    }
    super.end();
  }

  /** The player chose which of all targets comes first. */
  #recordEryouSpreadPrimaryTarget(): void {
    const chosen = this.critter.turnData.eryouSpreadPrimaryTarget;
    const isStanding = chosen !== undefined && globalScene.getField()[chosen]?.isActive();
    if (this.targets.length > 1 && isStanding && this.targets.includes(chosen)) {
      this.#primaryTarget = chosen;
      debugLog("battle", `[二游] 群攻主目标：${BattlerIndex[chosen]}，共 ${this.targets.length} 个目标`);
    }
  }

  #resolveCounterAttackTarget(): void {
    if (this.targets.length !== 1 || this.targets[0] !== BattlerIndex.ATTACKER) {
      return;
    }
    this.targets = [findAttacker(this.critter, this.move.getMove())];
    if (this.targets[0] === BattlerIndex.ATTACKER) {
      this.fail();
      this.showMoveText();
      this.showFailedText();
    }
  }

  #lapsePreMoveAndMoveTags(): void {
    this.critter.lapseTags(BattlerTagLapseType.PRE_MOVE);
    if (!this.#followUp && this.canMove() && !this.#cancelled) {
      this.critter.lapseTags(BattlerTagLapseType.MOVE);
    }
  }

  #resolveFinalPreMoveCancellationChecks(): void {
    if (this.getActiveTargetCritter().length === 0 || this.critter.getMoveQueue()[0]?.move === MoveId.NONE) {
      this.showMoveText();
      this.showFailedText();
      this.cancel();
    }
  }

  #handlePreMoveFailures(): void {
    const { critter, move, targets } = this;
    if (this.#failed) {
      this.#spendPp(1);
      globalScene.eventTarget.dispatchEvent(new MoveUsedEvent(critter.id, move.getMove(), move.ppUsed));
    }
    if (this.#cancelled && critter.getTag(BattlerTagType.FRENZY)) {
      frenzyMissFunc(critter, move.getMove());
    }
    // A broken charge must not let the next move strike without one.
    critter.removeTag(BattlerTagType.CHARGING);
    critter.pushMoveHistory({ move: MoveId.NONE, result: MoveResult.FAIL, targets });
    critter.lapseTags(BattlerTagLapseType.MOVE_EFFECT);
    critter.lapseTags(BattlerTagLapseType.AFTER_MOVE);
    critter.getMoveQueue().shift();
  }

  #spendPp(amount: number): void {
    if (!this.#ignorePp) {
      this.move.usePp(amount);
    }
  }

  #chargeMove(): void {
    const { critter, targets } = this;
    const move = this.move.getMove();
    const [target] = this.getActiveTargetCritter();
    if (!move.applyConditions(critter, target!)) {
      this.#recordFailure();
      this.showMoveText();
      this.showFailedText(move.getFailedText(critter, target!) ?? undefined);
      critter.lapseTags(BattlerTagLapseType.MOVE_EFFECT);
      return;
    }
    critter.recordChoiceItemMove(move.id, this.#followUp);
    applyPreAttackAbAttrs("CritterTypeChangeAbAttr", critter, null, move);
    this.showMoveText();
    globalScene.unshiftPhase(phases.create("MoveChargePhase", critter.getBattlerIndex(), targets, this.move));
  }

  #recordFailure(): void {
    const { critter, move, targets } = this;
    critter.pushMoveHistory({ move: move.moveId, targets, result: MoveResult.FAIL, virtual: move.virtual });
  }

  #useMove(): void {
    const { critter } = this;
    const move = this.move.getMove();
    const targets = this.getActiveTargetCritter();
    const target = targets[0]!;
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangePreMoveTrigger");
    if (move.hasAttr("DelayedAttackAttr") && isAimedAt(target.getBattlerIndex())) {
      this.showMoveText();
      this.showFailedText();
      return;
    }

    const isInterrupted = move.getAttrs("PreUseInterruptAttr").some((attr) => attr.apply(critter, target, move));
    if (!isInterrupted) {
      critter.recordChoiceItemMove(move.id, this.#followUp);
      this.showMoveText();
    }
    const queued = critter.getMoveQueue().shift();
    if (queued) {
      this.#ignorePp = queued.ignorePP ?? false;
    }
    if (critter.getTag(BattlerTagType.CHARGING)?.sourceMove === move.id) {
      critter.lapseTag(BattlerTagType.CHARGING);
    }
    this.#payForMove(targets);

    const { arena } = globalScene;
    const meetsConditions = !isInterrupted && move.applyConditions(critter, target);
    const isWeatherCancelled = meetsConditions && arena.isMoveWeatherCancelled(critter, move);
    const isTerrainCancelled = meetsConditions && arena.isMoveTerrainCancelled(critter, this.targets, move);
    if (meetsConditions && !isWeatherCancelled && !isTerrainCancelled) {
      this.#succeed(target);
    } else {
      if (TYPE_CHANGING_FAILURES.includes(move.id)) {
        applyPreAttackAbAttrs("CritterTypeChangeAbAttr", critter, null, move);
      }
      this.#recordFailure();
      const text =
        move.getFailedText(critter, target) ??
        (isTerrainCancelled ? getTerrainBlockMessage(target, arena.getTerrainType()) : null) ??
        (isWeatherCancelled ? getWeatherBlockMessage(arena.getWeatherType()) : null);
      this.showFailedText(text || undefined);
      critter.lapseTags(BattlerTagLapseType.MOVE_EFFECT);
    }
    if (!this.#followUp) {
      this.#letOthersAnswer();
    }
    applyMenghuoMenghuoPostMoveCost(critter);
  }

  #payForMove(targets: Critter[]): void {
    const { critter } = this;
    const move = this.move.getMove();
    if (!this.#ignorePp && !getLingPpSkipProvider()?.(critter, move, targets)) {
      this.#spendPp(1 + this.getPpIncreaseFromPressure(targets));
      globalScene.eventTarget.dispatchEvent(new MoveUsedEvent(critter.id, move, this.move.ppUsed));
    }
  }

  getPpIncreaseFromPressure(targets: Critter[]): number {
    return this.critter
      .getOpponents()
      .filter(
        (opponent) =>
          targets.includes(opponent) && opponent.isActive(true) && opponent.hasAbilityWithAttr("IncreasePpAbAttr"),
      ).length;
  }

  #succeed(target: Critter): void {
    const { critter, move: slot, targets } = this;
    const move = slot.getMove();
    if (!move.hasAttr("CopyMoveAttr")) {
      globalScene.currentBattle!.lastMove = move.id;
    }
    applyPreAttackAbAttrs("CritterTypeChangeAbAttr", critter, null, move);
    if (!series.ask("isAddedMove")) {
      critter.turnData.prioritySpeedDelta += move.getPriority(critter) * 0.1;
    }
    const index = critter.getBattlerIndex();
    globalScene.unshiftPhase(phases.create("MoveEffectPhase", index, targets, slot, this.#reflected, this.#sureHit));
    this.#queuedHit = true;
    series.tell("moveLaunched", critter, slot, target);
  }

  /** Dancers join in, and others answer any move. */
  #letOthersAnswer(): void {
    const { critter, move, targets } = this;
    const field = globalScene.getField(true);
    if (move.getMove().hasFlag(MoveFlags.DANCE_MOVE)) {
      for (const other of field) {
        applyPostMoveUsedAbAttrs("PostMoveUsedAbAttr", other, move, critter, targets);
      }
    }
    for (const other of field) {
      applyPostMoveUsedAbAttrs("PostYixinMoveAbAttr", other, move, critter, targets);
    }
  }

  showMoveText(): void {
    const { critter } = this;
    const move = this.move.getMove();
    if (
      move.id === MoveId.NONE ||
      critter.getTag(BattlerTagType.RECHARGING) ||
      critter.getTag(BattlerTagType.INTERRUPTED)
    ) {
      return;
    }
    const key = this.#reflected ? "battle:magicCoatActivated" : "battle:useMove";
    const text = t(key, { critterNameWithAffix: getCritterNameWithAffix(critter), moveName: move.name });
    globalScene.queueMessage(text, 500);
    applyMoveAttrs("PreMoveMessageAttr", critter, critter.getOpponents()[0] ?? null, move);
  }

  showFailedText(text = t("battle:attackFailed")): void {
    globalScene.queueMessage(text);
  }
}
phases.register("MovePhase", MovePhase);

/** An attack foreseen earlier will already strike there. */
function isAimedAt(slot: BattlerIndex): boolean {
  return globalScene.arena
    .findTags((tag) => DELAYED_ATTACKS.includes(tag.tagType))
    .some((tag) => arenaTags.is(tag, "DelayedAttackTag") && tag.targetIndex === slot);
}

declare module "../../phase" {
  interface PhaseClasses {
    MovePhase: typeof MovePhase;
  }
}
