import type { CommandPhase } from "../../../battle/phases/commands/command-phase";
import { Button } from "../../../core/enums/button";
import { Command } from "../../../core/enums/command";
import { SnareballType } from "../../../core/enums/item";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { getSnareballName } from "../../../core/rules/snareballs";
import { t } from "../../../core/text/i18n";
import { addChoiceZone } from "../pointing";
import { registerScreen } from "../../screens";
import { getTextStyleOptions } from "../../text/styles";
import { addTextObject } from "../../text/text";
import { UiHandler } from "../../ui-handler";
import { addWindow } from "../../window";

/** The balls the player has, to throw one. */
export class BallUiHandler extends UiHandler {
  #container!: Phaser.GameObjects.Container;
  #counts!: Phaser.GameObjects.Text;
  #arrow: Phaser.GameObjects.Image | null = null;
  #scale = 1 / 6;

  get #kinds(): number[] {
    return Object.keys(globalScene.snareballCounts).map(Number);
  }

  override setup(): void {
    this.#scale = getTextStyleOptions(TextStyle.WINDOW, globalScene.uiTheme).scale;
    const lineSpacing = 12;
    const names = [...this.#kinds.map((kind) => getSnareballName(kind)), t("menu:cancel")].join("\n");
    const list = addTextObject(0, 0, names, TextStyle.WINDOW, { align: "right", maxLines: 6, lineSpacing });
    const width = Math.max(64, list.displayWidth);
    const height = 32 + 480 * this.#scale;
    list.setPosition(42, 9 - height);
    this.#counts = addTextObject(18, 9 - height, "", TextStyle.WINDOW, { maxLines: 5, lineSpacing });
    this.#container = globalScene.add
      .container(320 - 51 - width, -49, [addWindow(0, 0, 50 + width, height).setOrigin(0, 1), list, this.#counts])
      .setName("balls")
      .setVisible(false);
    const pitch = 96 * this.#scale;
    for (let row = 0; row <= this.#kinds.length; row++) {
      const choice = { mode: UiMode.BALL, select: () => this.setCursor(row), atOnce: row === this.#kinds.length };
      this.#container.add(addChoiceZone([0, 8 - height + pitch * row, 50 + width, pitch], choice));
    }
    this.getUi().add(this.#container);
  }

  override show(): boolean {
    super.show();
    this.updateCounts();
    this.#container.setVisible(true);
    this.setCursor(this.cursor);
    return true;
  }

  updateCounts(): void {
    this.#counts.setText(this.#kinds.map((kind) => `x${globalScene.snareballCounts[kind]}`).join("\n"));
  }

  /** The cursors of both lists stay where the last ball was taken: two presses too many would throw the next of the rarest. */
  override isFinal(button: Button): boolean {
    return button === Button.ACTION && this.cursor === SnareballType.MASTER_BALL;
  }

  /** The key that has opened the list throws none. */
  override repeats(button: Button): boolean {
    return button !== Button.ACTION;
  }

  override processInput(button: Button): boolean {
    const ui = this.getUi();
    const phase = globalScene.getCurrentPhase() as CommandPhase;
    const last = this.#kinds.length;
    switch (button) {
      case Button.ACTION:
      case Button.CANCEL:
        if (button === Button.CANCEL || this.cursor === last) {
          void ui.setMode(UiMode.COMMAND, { fieldIndex: phase.getFieldIndex() });
        } else if (!globalScene.snareballCounts[this.cursor]) {
          ui.playError();
        } else if (phase.handleCommand({ command: Command.BALL, ball: this.cursor })) {
          // Both at once: a target screen may open meanwhile, and a later change would close it.
          void ui.setMode(UiMode.COMMAND, { fieldIndex: phase.getFieldIndex() });
          void ui.setMode(UiMode.MESSAGE);
        }
        break;
      case Button.UP:
        this.setCursor(this.cursor === 0 ? last : this.cursor - 1);
        break;
      case Button.DOWN:
        this.setCursor(this.cursor === last ? 0 : this.cursor + 1);
        break;
      default:
        return false;
    }
    ui.playSelect();
    return true;
  }

  override setCursor(cursor: number): boolean {
    const moved = super.setCursor(cursor);
    if (!this.#arrow) {
      this.#arrow = globalScene.add.image(0, 0, "cursor").setScale(6 * this.#scale);
      this.#container.add(this.#arrow);
    }
    const top = -(32 + 480 * this.#scale);
    this.#arrow.setPosition(12, top + 15 + (6 + this.cursor * 96) * this.#scale);
    return moved;
  }

  override clear(): void {
    super.clear();
    this.#container.setVisible(false);
    this.#arrow?.destroy();
    this.#arrow = null;
  }
}
registerScreen(UiMode.BALL, () => new BallUiHandler(UiMode.BALL), { fade: "shared", leavesBattleInView: true });
