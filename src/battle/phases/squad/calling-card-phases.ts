import { Command } from "../../../core/enums/command";
import { globalScene } from "../../../core/global-scene";
import { type Phase, phases } from "../../../core/phase";
import type { PlayerCritter } from "../../../field/player-critter";
import { FieldPhase } from "../bases/field-phase";
import { createUse, skipActions } from "../turn/queueing";
import { isEnemyPartyWipedOut } from "../wave/victory-phase";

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
    const hasMoved = this.#queueMove();
    globalScene.unshiftPhase(phases.create("CallingCardEndPhase", this.fieldIndex, hasMoved));
    this.end();
  }

  #queueMove(): boolean {
    const { turnCommands, preTurnCommands } = globalScene.currentBattle!;
    const critter = globalScene.getPlayerField()[this.fieldIndex];
    const { command, move, targets } = turnCommands[this.fieldIndex] ?? {};
    if (!critter || command !== Command.FIGHT || !move) {
      return false;
    }
    if (preTurnCommands[this.fieldIndex]?.command === Command.LUCARA) {
      globalScene.unshiftPhase(phases.create("LucaraPhase", critter));
    }
    turnCommands[this.fieldIndex] = null;
    preTurnCommands[this.fieldIndex] = null;
    globalScene.unshiftPhase(phases.create("MovePhase", createUse(critter, targets ?? move.targets, move)));
    return true;
  }
}
phases.register("CallingCardResolvePhase", CallingCardResolvePhase);

/** The buyer still has its own action, if it stands and the battle goes on. */
export class CallingCardEndPhase extends FieldPhase {
  readonly #fieldIndex: number;
  readonly #reopens: boolean;
  /** The first of a pair has its order already. In a squad nobody has one beforehand. */
  readonly #partner?: PlayerCritter;
  readonly #beganAlone = !globalScene.currentBattle!.double;

  constructor(fieldIndex: number, reopens: boolean) {
    super();
    this.#fieldIndex = fieldIndex;
    this.#reopens = reopens;
    if (fieldIndex > 0 && !globalScene.gameMode.fightsInSquads) {
      this.#partner = globalScene.getPlayerField()[0];
    }
  }

  override start(): void {
    globalScene.callingCardExtraTurn = false;
    if (isEnemyPartyWipedOut()) {
      // A turn that started now would queue its end behind the wave's, and so take the first turn of the next.
      skipActions();
    } else {
      const field = globalScene.getPlayerField();
      const slots = this.#reopens ? [this.#fieldIndex] : [];
      if (this.#partner && field[0] !== this.#partner) {
        // Whoever has come in for it has to be asked itself.
        globalScene.currentBattle!.turnCommands[0] = null;
        slots.unshift(0);
      }
      const standing = slots.filter((slot) => field[slot]?.isActive(true));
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
