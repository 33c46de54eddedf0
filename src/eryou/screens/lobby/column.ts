import { TextStyle } from "../../../core/enums/text-style";
import type { EryouBarKind } from "../kit/bar";
import type { EryouPanel } from "../kit/panel";
import { EryouTextSize, revelationRarityStyle } from "../kit/text";
import type { DungeonRewardPreviewRow } from "./previews";

const LEFT = 6;
const WIDTH = 194;
const LINE_PITCH = 11;

/** Writes down the lobby's panel, each thing below the last, however many lines the language has taken. */
export class Column {
  y: number;
  readonly #panel: EryouPanel;

  constructor(panel: EryouPanel, y = 5) {
    this.#panel = panel;
    this.y = y;
  }

  title(text: string, style = TextStyle.SUMMARY_GOLD): this {
    this.#panel.text(LEFT, this.y, text, { style, size: EryouTextSize.body, width: WIDTH });
    return this.skip(13);
  }

  line(text: string, style = TextStyle.WINDOW): this {
    return this.#write(text, style, EryouTextSize.small);
  }

  note(text: string, style = TextStyle.WINDOW): this {
    return this.#write(text, style, EryouTextSize.tiny);
  }

  bar(ratio: number, kind: EryouBarKind): this {
    this.#panel.bar(LEFT, this.y, 190, ratio, kind);
    return this.skip(LINE_PITCH);
  }

  rewardLines(lines: DungeonRewardPreviewRow[]): this {
    const { small, tiny } = EryouTextSize;
    for (const { label, amount, chance, grade } of lines) {
      this.#panel.text(LEFT + 2, this.y, label, {
        style: grade ? revelationRarityStyle(grade) : TextStyle.WINDOW,
        size: small,
        width: 120,
      });
      this.#panel.text(LEFT + 126, this.y, amount, { style: TextStyle.MONEY, size: small, width: chance ? 34 : 68 });
      if (chance) {
        this.#panel.text(LEFT + 162, this.y + 0.5, chance, { style: TextStyle.SUMMARY_GRAY, size: tiny, width: 34 });
      }
      this.skip(LINE_PITCH);
    }
    return this;
  }

  skip(units: number): this {
    this.y += units;
    return this;
  }

  #write(text: string, style: TextStyle, size: number): this {
    return this.skip(this.#panel.paragraph(LEFT, this.y, text, { size, style, width: WIDTH }) + 2);
  }
}
