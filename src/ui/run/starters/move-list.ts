import Phaser from "phaser";
import { CritterType } from "../../../core/enums/creature";
import type { MoveId } from "../../../core/enums/move-id";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { allMoves } from "../../../moves/all-moves";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { MOVESET_SIZE } from "./moveset";

const BAR_WIDTH = 92;
const BAR_HEIGHT = 14;

/** Four small bars in the colours of their moves' types, hanging from their upper right corner. */
export class MoveList extends Phaser.GameObjects.Container {
  readonly rows = Array.from({ length: MOVESET_SIZE }, (_, i) => ({
    bar: globalScene.add.image(0, i * BAR_HEIGHT, "type_bgs", "unknown").setOrigin(1, 0),
    label: addTextObject(-BAR_WIDTH / 2, (i + 0.5) * BAR_HEIGHT, "", TextStyle.PARTY, { fontSize: "80px" }).setOrigin(
      0.5,
    ),
  }));
  readonly caption: Phaser.GameObjects.Text;

  constructor(x: number, y: number, captionY: number) {
    super(globalScene, x, y);
    this.caption = addTextObject(-BAR_WIDTH / 2, captionY, "", TextStyle.SUMMARY).setOrigin(0.5, 0);
    this.setScale(0.375).add([
      ...this.rows.map(({ bar }) => bar),
      ...this.rows.map(({ label }) => label),
      this.caption,
    ]);
  }

  /** A move that is not known yet gives away only its type. */
  draw(moves: MoveId[], caption: string, isKnown = (_slot: number): boolean => true): void {
    this.setVisible(moves.length > 0);
    this.caption.setText(caption);
    this.rows.forEach(({ bar, label }, slot) => {
      const move = slot < moves.length ? allMoves[moves[slot]!] : undefined;
      bar.setVisible(!!move);
      label.setVisible(!!move);
      if (move) {
        bar.setFrame(CritterType[move.type].toLowerCase());
        squeezeToFit(label.setText(isKnown(slot) ? move.name : "???"), BAR_WIDTH - 6);
      }
    });
  }
}
