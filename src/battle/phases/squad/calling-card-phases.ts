import { Command } from "../../../core/enums/command";
import { globalScene } from "../../../core/global-scene";
import { type Phase, phases } from "../../../core/phase";
import { isEnemyPartyWipedOut } from "../../line-up";
import { FieldPhase } from "../bases/field-phase";
import { createUse, skipActions } from "../turn/queueing";

// An action bought with calling cards is carried out as soon as it is chosen, before anybody else's.

const hasPaid = (fieldIndex: number): boolean =>
  globalScene.callingCardExtraTurn && globalScene.callingCardFieldIndex === fieldIndex;

/** Only once, however often the player backs out of its targets and chooses again. */
export function queueCallingCardAction(fieldIndex: number): void {
  if (
    hasPaid(fieldIndex) &&
    !globalScene.findPhase((phase) => phases.is(phase, "CallingCardResolvePhase") && phase.fieldIndex === fieldIndex)
  ) {
    globalScene.unshiftPhase(phases.create("CallingCardResolvePhase", fieldIndex));
  }
}

/** The buyer has chosen to do something else than fight. The cards stay spent. */
export function forfeitCallingCardAction(fieldIndex: number): void {
  if (hasPaid(fieldIndex)) {
    globalScene.callingCardExtraTurn = false;
  }
}

export class CallingCardResolvePhase extends FieldPhase {
  readonly fieldIndex: number;

  constructor(fieldIndex: number) {
    super();
    this.fieldIndex = fieldIndex;
  }

  override start(): void {
    this.#queueMove();
    globalScene.unshiftPhase(phases.create("CallingCardEndPhase", this.fieldIndex));
    this.end();
  }

  #queueMove(): void {
    const { turnCommands, preTurnCommands } = globalScene.currentBattle!;
    const critter = globalScene.getPlayerField()[this.fieldIndex];
    const { command, move, targets } = turnCommands[this.fieldIndex] ?? {};
    if (!critter || command !== Command.FIGHT || !move) {
      return;
    }
    if (preTurnCommands[this.fieldIndex]?.command === Command.LUCARA) {
      globalScene.unshiftPhase(phases.create("LucaraPhase", critter));
    }
    turnCommands[this.fieldIndex] = null;
    preTurnCommands[this.fieldIndex] = null;
    globalScene.unshiftPhase(phases.create("MovePhase", createUse(critter, targets ?? move.targets, move)));
  }
}
phases.register("CallingCardResolvePhase", CallingCardResolvePhase);

/** The buyer still has its own action, if it stands and the battle goes on. */
export class CallingCardEndPhase extends FieldPhase {
  readonly #fieldIndex: number;
  readonly #earlierOrder = getEarlierOrder();
  readonly #beganAlone = !globalScene.currentBattle!.double;

  constructor(fieldIndex: number) {
    super();
    this.#fieldIndex = fieldIndex;
  }

  override start(): void {
    globalScene.callingCardExtraTurn = false;
    if (isEnemyPartyWipedOut()) {
      // A turn that started now would queue its end behind the wave's, and so take the first turn of the next.
      skipActions();
    } else {
      const field = globalScene.getPlayerField();
      const { turnCommands } = globalScene.currentBattle!;
      if (getEarlierOrder().some((member, i) => member !== this.#earlierOrder[i])) {
        turnCommands[0] = null;
      }
      const slots = globalScene.gameMode.fightsInSquads ? [this.#fieldIndex] : [0, 1].slice(0, this.#fieldIndex + 1);
      const standing = slots.filter((slot) => !turnCommands[slot] && field[slot]?.isActive(true));
      // Its turn is still to come, for whatever asks who has acted.
      standing.forEach((slot) => (field[slot]!.turnData.acted = false));
      const putOff = takePutOff();
      if (this.#beganAlone && putOff.length > 0) {
        // A legend that was called, or the last boss's second life, may give the buyer a partner.
        standing.push(1);
      }
      globalScene.unshiftPhase(...putOff, ...standing.map((slot) => phases.create("CommandPhase", slot)));
    }
    this.end();
  }
}
phases.register("CallingCardEndPhase", CallingCardEndPhase);

/** The first of a pair has its order already: who that is, and who is to come in for it. */
function getEarlierOrder(): unknown[] {
  const order = globalScene.currentBattle!.turnCommands[0];
  return [globalScene.getPlayerField()[0], order?.command === Command.CRITTER && globalScene.party[order.cursor!]];
}

/** Whom the action has brought comes before anybody else is asked, and not behind the turn. */
function takePutOff(): Phase[] {
  const { phaseQueue } = globalScene;
  const isNext = (phase: Phase): boolean => phases.is(phase, "TurnStartPhase") || phases.is(phase, "SpeedTurnPhase");
  return phaseQueue.splice(phaseQueue.findLastIndex(isNext) + 1);
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    CallingCardResolvePhase: typeof CallingCardResolvePhase;
    CallingCardEndPhase: typeof CallingCardEndPhase;
  }
}
