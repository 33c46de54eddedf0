import type { BattlerIndex } from "../../../core/enums/battle";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import type { MoveId } from "../../../core/enums/move-id";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { CritterPhase } from "../bases/critter-phase";

/** Asks the player for the target of a move or a ball. */
export class SelectTargetPhase extends CritterPhase {
  override start(): void {
    const move = globalScene.currentBattle!.turnCommands[this.fieldIndex]?.move?.move;
    const choose = (targets: BattlerIndex[]): void => {
      void globalScene.ui.setMode(UiMode.MESSAGE).then(() => {
        this.#take(move, targets);
        this.end();
      });
    };
    void globalScene.ui.setMode(UiMode.TARGET_SELECT, { fieldIndex: this.fieldIndex, move, choose });
  }

  #take(move: MoveId | undefined, targets: BattlerIndex[]): void {
    const { turnCommands, preTurnCommands } = globalScene.currentBattle!;
    const critter = this.getCritter()!;
    const target = targets[0] === undefined ? undefined : globalScene.getField()[targets[0]];
    const denial = target && move ? getDenial(critter, move, target) : null;
    if (denial) {
      globalScene.queueMessage(denial, { prompt: true });
    }
    if (!target || denial) {
      turnCommands[this.fieldIndex] = null;
      preTurnCommands[this.fieldIndex] = null;
      globalScene.unshiftPhase(phases.create("CommandPhase", this.fieldIndex));
      return;
    }
    const command = turnCommands[this.fieldIndex]!;
    const picksFirst = !!command.picksFirstTarget && targets.length === 1;
    command.targets = picksFirst ? orderTargetsFromPrimaryTarget(targets[0]!, command.move?.targets) : targets;
  }
}
phases.register("SelectTargetPhase", SelectTargetPhase);

function getDenial(critter: Critter, move: MoveId, target: Critter): string | null {
  return critter.isMoveTargetRestricted(move, critter, target)
    ? critter.getRestrictingTag(move, critter, target)!.selectionDeniedText(critter, move)
    : null;
}

export function orderTargetsFromPrimaryTarget(primary: BattlerIndex, targets: BattlerIndex[] = []): BattlerIndex[] {
  return targets.length <= 1 ? [primary] : [primary, ...targets.filter((target) => target !== primary)];
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    SelectTargetPhase: typeof SelectTargetPhase;
  }
}
