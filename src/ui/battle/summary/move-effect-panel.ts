import { MoveCategory } from "../../../core/enums/move";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import type { Move } from "../../../moves/move";
import { addTextObject } from "../../text/text";
import { SlidingPanel } from "./sliding-panel";

const orNone = (value: number): string => (value < 0 ? "---" : String(value));

/** Power, accuracy and category of a move. It lies under the pages until it is wanted. */
export class MoveEffectPanel extends SlidingPanel {
  readonly #power = addTextObject(90, 1, "", TextStyle.SUMMARY).setOrigin(1, 0);
  readonly #accuracy = addTextObject(90, 17, "", TextStyle.SUMMARY).setOrigin(1, 0);
  readonly #category = globalScene.add.image(76, 41, "categories");

  constructor() {
    super(106, 6, 130);
    this.add([
      globalScene.add.image(-6, 0, "summary_moves_effect").setOrigin(0),
      addTextObject(0, 1, t("critterSummary:powerAccuracyCategory"), TextStyle.SUMMARY),
      this.#power,
      this.#accuracy,
      this.#category,
    ]);
  }

  /** Nothing slides it out. */
  describe(move: Move | null): void {
    if (move) {
      this.#power.setText(orNone(move.power));
      this.#accuracy.setText(orNone(move.accuracy));
      this.#category.setFrame(MoveCategory[move.category].toLowerCase());
    }
    this.slide(!!move);
  }
}
