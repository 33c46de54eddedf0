import Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { EryouButton } from "./button";
import { eryouWindow, SCREEN_WIDTH } from "./frames";
import { eryouText, EryouTextSize, fitText } from "./text";

export const TITLE_BAND_HEIGHT = 22;

/** The top of a screen: its title, a note such as what the player owns, and the way back. */
export class EryouTitleBand extends Phaser.GameObjects.Container {
  readonly #title = eryouText(7, 4.5, "", { size: EryouTextSize.title });
  readonly #note: Phaser.GameObjects.Text;

  constructor(onBack: () => unknown, noteStyle = TextStyle.MONEY) {
    super(globalScene, 0, 0);
    this.#note = eryouText(280, 6, "", { style: noteStyle, size: EryouTextSize.small }).setOrigin(1, 0);
    const back = new EryouButton([284, 3, 33, 16], t("eryou/screens:back"), onBack);
    this.add([eryouWindow(0, 0, SCREEN_WIDTH, TITLE_BAND_HEIGHT), this.#title, this.#note, back]);
  }

  /** The title has whatever room the note leaves. */
  write(title: string, note: string, noteWidth: number): void {
    fitText(this.#note, note, noteWidth);
    fitText(this.#title, title, this.#note.x - this.#note.displayWidth - this.#title.x - 3);
  }
}
