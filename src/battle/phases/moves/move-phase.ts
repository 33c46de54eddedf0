import { Witness } from "../../../abilities/apply";
import { debugLog } from "../../../core/debug-log";
import { ArenaTagType } from "../../../core/enums/arena-tag-type";
import { BattlerIndex } from "../../../core/enums/battle";
import { BattlerTagLapseType, BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MoveCategory, MoveFlags, MoveResult } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { MoveUsedEvent } from "../../../core/scene-events";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import { getTerrainBlockMessage } from "../../../field/arena/terrain-texts";
import { getWeatherBlockMessage } from "../../../field/arena/weather-texts";
import type { Critter } from "../../../field/critter";
import type { CritterMove } from "../../../field/critter-move";
import { hasEndlessPp } from "../../../field/critter/moveset/moves";
import { frenzyMissFunc } from "../../../moves/attrs/flow/rampage";
import type { MoveUse } from "../../../moves/move-use";
import { arenaTags } from "../../../moves/tags/arena-tag";
import { battlerTags } from "../../../moves/tags/battler-tag";
import { isEnemyPartyWipedOut } from "../../line-up";
import { ask, tell } from "../../moments";
import { BattlePhase } from "../bases/battle-phase";
import { passesStatus } from "./pre-move-status";
import { findAttacker, redirect } from "./redirection";

/** Moves that change the user's type even when they fail. */
const TYPE_CHANGING_FAILURES = [MoveId.ROAR, MoveId.WHIRLWIND, MoveId.TRICK_OR_TREAT, MoveId.FORESTS_CURSE];
/** Tags that know moves which their holder cannot use. */
const BARS = ["MoveRestrictionBattlerTag", "PowderTag"] as const;
const DELAYED_ATTACKS = [ArenaTagType.FUTURE_SIGHT, ArenaTagType.DOOM_DESIRE, ArenaTagType.RAV];

/** One creature uses one move: whether it can act, at whom, for how much PP, and whether the move works at all. */
export class MovePhase extends BattlePhase {
  override readonly use: MoveUse;
  #failed = false;
  #cancelled = false;

  constructor(use: MoveUse) {
    super();
    this.use = use;
  }

  get critter(): Critter {
    return this.use.user;
  }
  get move(): CritterMove {
    return this.use.slot;
  }
  get targets(): BattlerIndex[] {
    return this.use.targets;
  }
  set targets(targets: BattlerIndex[]) {
    this.use.targets = targets;
  }

  /** The move doesn't work. */
  fail(): void {
    this.#failed = true;
  }

  /** The user doesn't get to move. */
  cancel(): void {
    this.#cancelled = true;
  }

  canMove({ ignoreRestriction = false, ignorePp }: { ignoreRestriction?: boolean; ignorePp?: boolean } = {}): boolean {
    return this.critter.isActive(true) && this.targets.length > 0 && this.use.isPossible(ignoreRestriction, ignorePp);
  }

  getActiveTargetCritter(): Critter[] {
    return globalScene.getField(true).filter((critter) => this.targets.includes(critter.getBattlerIndex()));
  }

  override start(): void {
    const { use, critter } = this;
    const { move } = use;
    debugLog("battle", MoveId[move.id]);
    if (!this.canMove({ ignoreRestriction: true })) {
      if (critter.isActive(true)) {
        this.showMoveText();
        this.showFailedText();
        use.leavePlans();
      }
      super.end();
      return;
    }
    if (use.hasBegun) {
      // It was charged in no time, and whatever could hold its user back has had its chance.
      this.#useMove();
      super.end();
      return;
    }
    use.hasBegun = true;
    critter.turnData.acted ||= use.rules.takesTurn;
    use.ignoresAbilities = move.checkFlag(MoveFlags.IGNORE_ABILITIES, critter, null);
    if (this.#comesTooLate()) {
      this.cancel();
    } else {
      this.#getReady();
    }

    if (this.#failed || this.#cancelled) {
      this.#handlePreMoveFailures();
    } else if (move.isChargingMove() && !use.isCharged) {
      this.#chargeMove();
    } else {
      this.#useMove();
    }
    // The last PP may be gone by now, which changes nothing about the end of the move.
    if (use.rules.takesTurn && this.canMove({ ignorePp: true })) {
      globalScene.unshiftPhase(phases.create("MoveEndPhase", critter.getBattlerIndex()));
    }
    this.end();
  }

  /** With nobody left to fight, a move would be in vain, or strike partners whom it was not meant for. */
  #comesTooLate(): boolean {
    const { user, move } = this.use;
    const isForOwnSide = this.targets.every((slot) => slot < BattlerIndex.ENEMY === user.isPlayer());
    const isPointless =
      this.getActiveTargetCritter().length === 0 || (move.category !== MoveCategory.STATUS && !isForOwnSide);
    return !!move.id && isPointless && isBattleDecided();
  }

  /** Finds out whether the user can act, and at whom. */
  #getReady(): void {
    const { critter } = this;
    const { move } = this.use;
    if (this.targets.length === 1) {
      this.targets = [redirect(critter, this.targets[0]!, move)];
    }
    this.#resolveCounterAttackTarget();
    if (this.use.rules.takesTurn && !passesStatus(critter, move)) {
      this.cancel();
    }
    this.#lapsePreMoveAndMoveTags();
    if (!this.#failed && !this.#cancelled) {
      this.#resolveFinalPreMoveCancellationChecks();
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
    const { critter } = this;
    if (!this.use.rules.takesTurn) {
      // What waits for the user's own move goes on waiting. Only what it cannot do at all stops it.
      const { PRE_MOVE } = BattlerTagLapseType;
      for (const tag of critter.findTags(({ lapseTypes }) => lapseTypes.includes(PRE_MOVE))) {
        if (BARS.some((name) => battlerTags.is(tag, name))) {
          tag.lapse(critter, PRE_MOVE);
        }
      }
      return;
    }
    critter.lapseTags(BattlerTagLapseType.PRE_MOVE);
    if (this.canMove() && !this.#cancelled) {
      critter.lapseTags(BattlerTagLapseType.MOVE);
    }
  }

  #resolveFinalPreMoveCancellationChecks(): void {
    if (this.getActiveTargetCritter().length === 0 || this.move.moveId === MoveId.NONE) {
      this.showMoveText();
      this.showFailedText();
      this.cancel();
    }
  }

  #handlePreMoveFailures(): void {
    const { use, critter, move, targets } = this;
    if (this.#failed) {
      this.#spendPp(1);
      globalScene.eventTarget.dispatchEvent(new MoveUsedEvent(critter.id, use.move, move.ppUsed));
    }
    critter.pushMoveHistory({ move: MoveId.NONE, result: MoveResult.FAIL, targets, cause: use.cause });
    if (use.rules.takesTurn) {
      if (this.#cancelled && critter.getTag(BattlerTagType.FRENZY)) {
        frenzyMissFunc(critter);
      }
      use.leavePlans();
      critter.lapseTags(BattlerTagLapseType.MOVE_EFFECT);
      critter.lapseTags(BattlerTagLapseType.AFTER_MOVE);
    }
  }

  #spendPp(amount: number): void {
    if (!this.use.isFree && !hasEndlessPp(this.critter)) {
      this.move.usePp(amount);
    }
  }

  #chargeMove(): void {
    const { use, critter } = this;
    const { move } = use;
    const [target] = this.getActiveTargetCritter();
    if (!this.#meetsConditions(target!)) {
      this.#recordFailure();
      this.showMoveText();
      this.showFailedText(move.getFailedText(critter, target!) ?? undefined);
      use.comeOut();
      return;
    }
    this.#recordChoice();
    tell("moveBegins", { critter, move });
    this.showMoveText();
    globalScene.unshiftPhase(phases.create("MoveChargePhase", use));
  }

  #recordChoice(): void {
    this.critter.recordChoiceItemMove(this.use.move.id, !this.use.rules.isLocked);
  }

  #recordFailure(): void {
    const { use, critter, move, targets } = this;
    critter.pushMoveHistory({ move: move.moveId, targets, result: MoveResult.FAIL, cause: use.origin });
  }

  #useMove(): void {
    const { use, critter } = this;
    const { move } = use;
    const targets = this.getActiveTargetCritter();
    const target = targets[0]!;
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangePreMoveTrigger");
    if (move.hasAttr("DelayedAttackAttr") && isAimedAt(target.getBattlerIndex())) {
      this.showMoveText();
      this.showFailedText();
      return;
    }

    const isInterrupted = ask("isCalledOff", { user: critter, target, move });
    if (!isInterrupted) {
      this.#recordChoice();
      this.showMoveText();
    }
    use.leavePlans();
    this.#payForMove(targets);

    const { arena } = globalScene;
    const meetsConditions = !isInterrupted && this.#meetsConditions(target);
    const isWeatherCancelled = meetsConditions && arena.isMoveWeatherCancelled(critter, move);
    const isTerrainCancelled = meetsConditions && arena.isMoveTerrainCancelled(critter, this.targets, move);
    if (meetsConditions && !isWeatherCancelled && !isTerrainCancelled) {
      this.#succeed(target);
    } else {
      if (TYPE_CHANGING_FAILURES.includes(move.id)) {
        tell("moveBegins", { critter, move });
      }
      this.#recordFailure();
      const text =
        move.getFailedText(critter, target) ??
        (isTerrainCancelled ? getTerrainBlockMessage(target, arena.getTerrainType()) : null) ??
        (isWeatherCancelled ? getWeatherBlockMessage(arena.getWeatherType()) : null);
      this.showFailedText(text || undefined);
      use.comeOut();
    }
    if (use.rules.takesTurn) {
      this.#letOthersAnswer();
    }
    tell("moveOpened", { user: critter });
  }

  /** An ability that stands in the way shows itself. */
  #meetsConditions(target: Critter): boolean {
    const witness = new Witness();
    const isMet = this.use.move.applyConditions(this.critter, target, witness);
    witness.speak();
    return isMet;
  }

  #payForMove(targets: Critter[]): void {
    const { use, critter } = this;
    if (!use.isFree && !ask("sparesPp", { use, targets })) {
      this.#spendPp(1 + this.getPpIncreaseFromPressure(targets));
      globalScene.eventTarget.dispatchEvent(new MoveUsedEvent(critter.id, use.move, this.move.ppUsed));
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
    const { use, critter } = this;
    const { move } = use;
    const battle = globalScene.currentBattle!;
    if (!move.hasAttr("CopyMoveAttr")) {
      battle.lastMove = move.id;
    }
    if (!critter.isPlayer() && move.category !== MoveCategory.STATUS) {
      battle.lastEnemyAttack = battle.turn;
    }
    tell("moveBegins", { critter, move });
    if (!use.keepsPace) {
      critter.turnData.prioritySpeedDelta += move.getPriority(critter) * 0.1;
    }
    globalScene.unshiftPhase(phases.create("MoveEffectPhase", use));
    tell("moveLaunched", { use, firstTarget: target });
  }

  /** Dancers join in, and others answer any move. */
  #letOthersAnswer(): void {
    const { use } = this;
    const field = globalScene.getField(true);
    if (use.move.hasFlag(MoveFlags.DANCE_MOVE)) {
      for (const other of field) {
        tell("danced", { critter: other, use });
      }
    }
    for (const other of field) {
      tell("moveSeen", { critter: other, use });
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
    const key = this.use.cause === "reflected" ? "battle:magicCoatActivated" : "battle:useMove";
    const text = t(key, { critterNameWithAffix: getCritterNameWithAffix(critter), moveName: move.name });
    globalScene.queueMessage(text, { callbackDelay: 500 });
    tell("announced", { user: critter, target: this.getActiveTargetCritter()[0] ?? null, move });
  }

  showFailedText(text = t("battle:attackFailed")): void {
    globalScene.queueMessage(text);
  }
}
phases.register("MovePhase", MovePhase);

const isBattleDecided = (): boolean => globalScene.getEnemyParty().length > 0 && isEnemyPartyWipedOut();

/** An attack foreseen earlier will already strike there. */
function isAimedAt(slot: BattlerIndex): boolean {
  return globalScene.arena
    .findTags((tag) => DELAYED_ATTACKS.includes(tag.tagType))
    .some((tag) => arenaTags.is(tag, "DelayedAttackTag") && tag.targetIndex === slot);
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    MovePhase: typeof MovePhase;
  }
}
