import { forfeitCallingCardAction } from "../squad/calling-card-phases";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import type { TurnCommand } from "../../battle";

/** Takes any command but a fight. What the creature was to do first is off: it will not fight. */
export function acceptCommand(fieldIndex: number, command: TurnCommand): void {
  const { turnCommands, preTurnCommands } = globalScene.currentBattle!;
  turnCommands[fieldIndex] = command;
  preTurnCommands[fieldIndex] = null;
  forfeitCallingCardAction(fieldIndex);
}

/** One ball or one flight takes the whole side's turn. */
export function skipPartner(fieldIndex: number): void {
  const { turnCommands, preTurnCommands } = globalScene.currentBattle!;
  const earlier = turnCommands[fieldIndex - 1];
  if (!globalScene.gameMode.fightsInSquads && fieldIndex > 0 && earlier) {
    earlier.skip = true;
    preTurnCommands[fieldIndex - 1] = null;
  }
}

/** Says why a command cannot be given. Where its screen has to make room for that, `askAgain` opens it once more. */
export function refuse(text: string, askAgain?: () => unknown): false {
  const { ui } = globalScene;
  const say = (): void =>
    ui.showText(text, {
      callback: () => {
        ui.clearText();
        askAgain?.();
      },
      prompt: true,
    });
  if (askAgain) {
    void ui.setMode(UiMode.MESSAGE).then(say);
  } else {
    say();
  }
  return false;
}
