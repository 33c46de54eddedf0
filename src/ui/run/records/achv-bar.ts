import Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { Achv } from "../../../save/achv";
import type { Voucher } from "../../../save/vouchers";
import { addTextObject } from "../../text/text";

const LEAST = { width: 200, height: 40 };
const SCALE = 0.5;
const SLIDE_MS = 500;
const STAY_MS = 10_000;

/** Slides in at the right edge and tells of an achievement or a voucher; further ones wait for their turn. */
export class AchvBar extends Phaser.GameObjects.Container {
  shown = false;
  readonly #queue: (Achv | Voucher)[] = [];
  #timer?: Phaser.Time.TimerEvent;
  #slide?: Phaser.Tweens.Tween;

  constructor() {
    super(globalScene, globalScene.scaledCanvas.width, 0);
  }

  /** It stays empty until it has something to tell: the title must not wait for the icons of the items. */
  setup(): void {
    this.setScale(SCALE).setVisible(false);
  }

  showAchv(entry: Achv | Voucher): void {
    if (this.shown) {
      this.#queue.push(entry);
      return;
    }
    const width = this.#fill(entry);
    globalScene.playSound("se/achv");
    const { critterInfoContainer: facts, scaledCanvas } = globalScene;
    // What is told of a catch stays in sight.
    this.#slideTo((facts.shown ? facts.leftmost : scaledCanvas.width) - width * SCALE, "Sine.easeOut");
    this.#timer = globalScene.time.delayedCall(STAY_MS, () => this.hide());
    this.setVisible(true);
    this.shown = true;
  }

  hide(): void {
    if (!this.shown) {
      return;
    }
    this.#timer?.remove();
    this.#slideTo(globalScene.scaledCanvas.width, "Sine.easeIn", () => {
      this.shown = false;
      this.setVisible(false).removeAll(true);
      const next = this.#queue.shift();
      if (next) {
        this.showAchv(next);
      }
    });
  }

  #slideTo(x: number, ease: string, onComplete?: () => void): void {
    this.#slide?.remove();
    this.#slide = globalScene.tweens.add({ targets: this, x, duration: SLIDE_MS, ease, onComplete });
  }

  /** Answers how wide that makes the bar. */
  #fill(entry: Achv | Voucher): number {
    const { add, gameData } = globalScene;
    const [name, points, told] =
      entry instanceof Achv
        ? [entry.getName(gameData.gender), `+${entry.score}pt`, entry.getDescription()]
        : [entry.getName(), "", entry.description];
    const small = { fontSize: "72px" };
    const icon = add.image(4, 4, "items", entry.getIconImage()).setOrigin(0, 0.5);
    const title = addTextObject(43, 3, name, TextStyle.MESSAGE, small);
    const score = addTextObject(0, 3, points, TextStyle.MESSAGE, small).setOrigin(1, 0);
    const width = Math.max(LEAST.width, title.x + title.displayWidth + score.displayWidth + 12);
    const description = addTextObject(43, 17, told, TextStyle.MESSAGE, small);
    description.setWordWrapWidth((width - description.x - 4) * 6).setLineSpacing(-5);
    const height = Math.max(LEAST.height, description.y + description.displayHeight + 4);
    const tier = entry.getTier();
    const texture = tier ? `achv_bar_${tier + 1}` : "achv_bar";
    const ground = add.nineslice(0, 0, texture, undefined, width, height, 41, 6, 16, 4).setOrigin(0);
    this.add([ground, icon.setY(height / 2), title, score.setX(width - 4), description]);
    return width;
  }

  /** The display may be built anew while entries wait. */
  override destroy(fromScene?: boolean): void {
    this.#timer?.remove();
    this.#slide?.remove();
    this.#queue.length = 0;
    super.destroy(fromScene);
  }
}
