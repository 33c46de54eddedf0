import Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { colorAs, colorInWindow } from "../../../ui/text/text";
import { EryouButton } from "../kit/button";
import { eryouBackdrop, eryouCursor, eryouWindow } from "../kit/frames";
import { eryouText, EryouTextSize, fitText, goldIf } from "../kit/text";
import { say } from "./view";

const OPTIONS = ["edit", "use"] as const;
export type TeamOption = (typeof OPTIONS)[number];

const BOX = { x: 85, y: 44, width: 150, height: 84 };
const MIDDLE = BOX.x + BOX.width / 2;

/** Asks what to do with a team. */
export class TeamPrompt extends Phaser.GameObjects.Container {
  /** While it is open. */
  team?: number;
  option: TeamOption = "edit";
  readonly #title = line(6, TextStyle.SUMMARY_GOLD, EryouTextSize.body);
  readonly #hint = line(60, TextStyle.WINDOW, EryouTextSize.tiny);
  readonly #arrow = eryouCursor();
  readonly #buttons: EryouButton[];

  constructor(onChoose: (option: TeamOption) => void, onDismiss: () => void) {
    super(globalScene, 0, 0);
    this.#buttons = OPTIONS.map(
      (option, i) =>
        new EryouButton([MIDDLE - 48, BOX.y + 20 + 19 * i, 96, 17], say(`prompt.${option}`), () => onChoose(option)),
    );
    this.setVisible(false).add([
      eryouBackdrop(0.55).on("pointerdown", onDismiss),
      // A tap that misses a button by a little should not close it.
      eryouWindow(BOX.x, BOX.y, BOX.width, BOX.height).setInteractive(),
      this.#title,
      ...this.#buttons,
      this.#arrow,
      this.#hint,
      fitText(line(70, TextStyle.SUMMARY_GRAY, EryouTextSize.tiny), say("prompt.keys"), BOX.width - 12),
    ]);
  }

  open(team: number, title: string): void {
    this.team = team;
    fitText(this.#title, title, BOX.width - 12);
    this.setVisible(true).#focus("edit");
  }

  toggle(): void {
    this.#focus(this.option === "edit" ? "use" : "edit");
  }

  close(): void {
    this.team = undefined;
    this.setVisible(false);
  }

  #focus(option: TeamOption): void {
    this.option = option;
    this.#buttons.forEach((button, i) => {
      const isFocused = OPTIONS[i] === option;
      colorInWindow(colorAs(button.setFocus(isFocused).label, goldIf(isFocused)));
      if (isFocused) {
        this.#arrow.setPosition(button.x - 9, button.y + 8.5);
      }
    });
    fitText(this.#hint, say(`prompt.${option}Hint`), BOX.width - 12);
  }
}

function line(y: number, style: TextStyle, size: number): Phaser.GameObjects.Text {
  return eryouText(MIDDLE, BOX.y + y, "", { style, size }).setOrigin(0.5, 0);
}
