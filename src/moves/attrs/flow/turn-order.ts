import { type Phase, type PhaseOf, phases } from "../../../battle/phase";
import { ArenaTagType } from "../../../core/enums/arena-tag-type";
import { Stat } from "../../../core/enums/creature";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { say } from "../../effects";
import { moveAttrs, MoveEffectAttr } from "../../move-attr";

const isMovePhase = (phase: Phase): phase is PhaseOf<"MovePhase"> => phases.is(phase, "MovePhase");

function findMovePhaseOf(critter: Critter): PhaseOf<"MovePhase"> | undefined {
  return globalScene.findPhase((phase) => isMovePhase(phase) && phase.critter === critter);
}

function remake(phase: PhaseOf<"MovePhase">, forcedLast: boolean): PhaseOf<"MovePhase"> {
  return phases.create(
    "MovePhase",
    phase.critter,
    phase.targets.slice(),
    phase.move,
    phase.isFollowUp(),
    phase.shouldIgnorePp(),
    phase.isReflected(),
    forcedLast,
    phase.shouldIgnoreAssaultVest(),
  );
}

/** Lets the target move next; in an Eryou run, first in the next round. */
export class AfterYouAttr extends MoveEffectAttr {
  override apply(_user: Critter, target: Critter): boolean {
    const targetName = getCritterNameWithAffix(target);
    if (globalScene.gameMode.isEryou) {
      say("constellations/hud:moves.actsFirst", { name: targetName });
      globalScene.currentBattle!.delayQorvaTargetToFirst(target.getBattlerIndex());
      return true;
    }
    say("moveTriggers:afterYou", { targetName });
    const waiting = findMovePhaseOf(target);
    if (waiting && globalScene.tryRemovePhase((phase) => phase === waiting)) {
      globalScene.prependToPhase(remake(waiting, waiting.isForcedLast()), "MovePhase");
    }
    return true;
  }
}

/** Lets the target move last; in an Eryou run, in the next round. */
export class ForceLastAttr extends MoveEffectAttr {
  override apply(_user: Critter, target: Critter): boolean {
    const targetCritterName = getCritterNameWithAffix(target);
    if (globalScene.gameMode.isEryou) {
      say("constellations/hud:moves.actsLast", { name: targetCritterName });
      globalScene.currentBattle!.delayQorvaTargetToLast(target.getBattlerIndex());
      return true;
    }
    say("moveTriggers:forceLast", { targetCritterName });
    const waiting = findMovePhaseOf(target);
    if (!waiting || waiting.isForcedLast() || !globalScene.tryRemovePhase((phase) => phase === waiting)) {
      return true;
    }
    const trickRoom = globalScene.arena.hasTag(ArenaTagType.TRICK_ROOM);
    const { phaseQueue } = globalScene;
    const place = phaseQueue.findIndex((phase) =>
      isMovePhase(phase) ? phaseForcedSlower(phase, target, trickRoom) : !phases.is(phase, "MoveEndPhase"),
    );
    phaseQueue.splice(place < 0 ? phaseQueue.length : place, 0, remake(waiting, true));
    return true;
  }
}

/** Whether a move phase that was itself forced to the end belongs behind the target's. */
function phaseForcedSlower(phase: PhaseOf<"MovePhase">, target: Critter, trickRoom: boolean): boolean {
  const speed = phase.critter.getEffectiveStat(Stat.SPD);
  const targetSpeed = target.getEffectiveStat(Stat.SPD);
  const isSlower =
    speed === targetSpeed ? target.randSeedInt(2) !== 0 : trickRoom ? speed > targetSpeed : speed < targetSpeed;
  return phase.isForcedLast() && isSlower;
}

/** The next ROUND that waits follows at once. */
export class CueNextRoundAttr extends MoveEffectAttr {
  constructor() {
    super(true, { lastHitOnly: true });
  }

  override apply(): boolean {
    const next = globalScene.findPhase<PhaseOf<"MovePhase">>(
      (phase) => isMovePhase(phase) && phase.move.moveId === MoveId.ROUND,
    );
    if (!next) {
      return false;
    }
    if (globalScene.findPhase(isMovePhase) !== next) {
      globalScene.tryRemovePhase((phase) => phase === next);
      globalScene.prependToPhase(next, "MovePhase");
    }
    next.critter.turnData.joinedRound = true;
    return true;
  }
}

moveAttrs.register("AfterYouAttr", AfterYouAttr);
moveAttrs.register("ForceLastAttr", ForceLastAttr);
moveAttrs.register("CueNextRoundAttr", CueNextRoundAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    AfterYouAttr: typeof AfterYouAttr;
    ForceLastAttr: typeof ForceLastAttr;
    CueNextRoundAttr: typeof CueNextRoundAttr;
  }
}
