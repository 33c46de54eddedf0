import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { eryouBackdrop, eryouCursor, eryouTapZone, eryouWindow, SCREEN_WIDTH } from "../kit/frames";
import { EryouPanel } from "../kit/panel";
import { EryouTextSize } from "../kit/text";
import { say } from "./card-view";

const { WINDOW, SUMMARY_GOLD, SUMMARY_GREEN, MONEY } = TextStyle;
const { small, tiny } = EryouTextSize;

const BOX = { x: 60, y: 39, width: 200, height: 102 };
const CHOICES = [true, false];
/** High enough for a finger: beside "no" lies what can't be undone. */
const CHOICE_HEIGHT = 16;

/** The last word before cards are spent. It takes every tap while it stands. */
export class SynthesisQuestion extends Phaser.GameObjects.Container {
  readonly #choices = new EryouPanel(0, 0, SCREEN_WIDTH);
  readonly #onAnswer: (isYes: boolean) => void;
  isYes = true;

  constructor(
    [spent, cards, product]: [spent: string, cards: string, product: string],
    onAnswer: (isYes: boolean) => void,
  ) {
    super(globalScene, 0, 0);
    this.#onAnswer = onAnswer;
    const texts = new EryouPanel(BOX.x + 8, BOX.y + 5, BOX.width - 16);
    texts.text(0, 0, say("fuse.ask.title"), { style: SUMMARY_GOLD, size: small });
    texts.text(0, 11, spent, { size: tiny });
    texts.paragraph(0, 19.5, cards, { size: tiny - 6, style: MONEY, width: texts.panelWidth, maxLines: 3 });
    texts.text(0, 42, product, { size: tiny });
    texts.text(0, 50.5, say("fuse.ask.final"), { size: tiny });
    const blocker = eryouBackdrop(0.5).setName("eryou-synthesis-confirm-blocker");
    this.add([blocker, eryouWindow(BOX.x, BOX.y, BOX.width, BOX.height), texts, this.#choices]);
    this.setName("eryou-synthesis-confirm").#drawChoices();
  }

  processInput(button: Button): boolean {
    switch (button) {
      case Button.UP:
      case Button.DOWN:
        this.isYes = !this.isYes;
        globalScene.ui.playSelect();
        this.#drawChoices();
        return true;
      case Button.ACTION:
      case Button.SUBMIT:
      case Button.CANCEL:
        this.#onAnswer(this.isYes && button !== Button.CANCEL);
        return true;
      default:
        return false;
    }
  }

  #drawChoices(): void {
    const panel = this.#choices;
    panel.wipe();
    CHOICES.forEach((isYes, i) => {
      const y = BOX.y + 64 + CHOICE_HEIGHT * i;
      const isChosen = isYes === this.isYes;
      const middle = y + CHOICE_HEIGHT / 2;
      const style = isChosen ? SUMMARY_GREEN : WINDOW;
      panel.text(75, middle, say(isYes ? "fuse.ask.yes" : "fuse.ask.no"), { style, size: small }).setOrigin(0, 0.5);
      panel.put(isChosen ? eryouCursor().setPosition(67, middle) : null);
      panel.put(eryouTapZone(BOX.x + 2, y, BOX.width - 4, CHOICE_HEIGHT, () => this.#tap(isYes)));
    });
  }

  #tap(isYes: boolean): void {
    const hasMoved = isYes !== this.isYes;
    this.isYes = isYes;
    this.#drawChoices();
    globalScene.ui.gate.tap(isYes && hasMoved);
  }
}
