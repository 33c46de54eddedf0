import { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { MessageUiHandler } from "../message/message-ui-handler";
import { registerScreen } from "../screens";
import { addTextObject } from "../text/text";

/** The stage on which creatures evolve and change their form, with a message box below. */
export class EvolutionSceneHandler extends MessageUiHandler {
  evolutionContainer!: Phaser.GameObjects.Container;
  messageBg!: Phaser.GameObjects.Image;
  messageContainer!: Phaser.GameObjects.Container;
  /** The player may stop what is going on, */
  canCancel = false;
  /** and has done so. */
  cancelled = false;

  override setup(): void {
    const ui = this.getUi();
    this.evolutionContainer = globalScene.add.container(0, -globalScene.game.canvas.height / 6);
    this.messageBg = globalScene.add
      .image(0, 0, "bg", String(globalScene.windowType))
      .setOrigin(0, 1)
      .setVisible(false);
    this.message = addTextObject(0, 0, "", TextStyle.MESSAGE, { maxLines: 2, wordWrap: { width: 1780 } });
    this.messageContainer = globalScene.add.container(12, -39, [this.message]).setVisible(false);
    this.initPromptSprite(this.messageContainer);
    ui.add([this.evolutionContainer, this.messageBg, this.messageContainer]);
  }

  override show(): boolean {
    super.show();
    const ui = this.getUi();
    // What was said before would stand in the battle's box again when all this is over.
    ui.getMessageHandler().clearText();
    ui.bringToTop(this.evolutionContainer).bringToTop(this.messageBg).bringToTop(this.messageContainer);
    this.messageBg.setVisible(true);
    this.messageContainer.setVisible(true);
    return true;
  }

  override processInput(button: Button): boolean {
    if (this.canCancel && !this.cancelled && button === Button.CANCEL) {
      this.cancelled = true;
      return true;
    }
    return this.awaitingActionInput && (button === Button.ACTION || button === Button.CANCEL) && this.answerWait();
  }

  override setCursor(): boolean {
    return false;
  }

  override clear(): void {
    super.clear();
    this.clearText();
    this.canCancel = false;
    this.cancelled = false;
    this.evolutionContainer.removeAll(true);
    this.messageContainer.setVisible(false);
    this.messageBg.setVisible(false);
  }
}
registerScreen(UiMode.EVOLUTION_SCENE, () => new EvolutionSceneHandler(UiMode.EVOLUTION_SCENE), { fade: "own" });
