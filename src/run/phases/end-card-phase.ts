import { PlayerGender } from "../../core/enums/settings";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import { addTextObject } from "../../ui/text/text";

/** The picture at the end of a run that was won. Whoever leads on takes it down, and shows the message window again. */
export class EndCardPhase extends Phase {
  endCard!: Phaser.GameObjects.Image;
  text!: Phaser.GameObjects.Text;

  override start(): void {
    this.endAfter(this.#show());
  }

  async #show(): Promise<void> {
    const { ui, field, game, gameData } = globalScene;
    const messageHandler = ui.getMessageHandler();
    messageHandler.bg.setVisible(false);
    messageHandler.hideNameText();
    for (const text of [globalScene.biomeWaveText, globalScene.moneyText, globalScene.ptText, globalScene.scoreText]) {
      text.setVisible(false);
    }
    globalScene.setModifiersVisible(false);

    const texture = gameData.gender === PlayerGender.FEMALE ? "end_f" : "end_m";
    this.endCard = globalScene.add.image(0, 0, texture).setOrigin(0).setScale(0.5);
    const { width, height } = game.canvas;
    const x = width / 12;
    const y = height / 6 - 16;
    this.text = addTextObject(x, y, t("battle:congratulations"), TextStyle.SUMMARY, { fontSize: "128px" });
    this.text.setOrigin(0.5);
    const arrow = globalScene.add.sprite(x + this.text.displayWidth / 2 + 8, y + 2, "prompt").setVisible(false);
    field.add([this.endCard, this.text, arrow]);

    ui.clearText();
    await ui.fadeIn(1000);
    arrow.play("prompt");
    await messageHandler.waitForAction();
    arrow.destroy();
  }
}
phases.register("EndCardPhase", EndCardPhase);

declare module "../../core/phase" {
  interface PhaseClasses {
    EndCardPhase: typeof EndCardPhase;
  }
}
