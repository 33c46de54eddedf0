import Phaser from "phaser";
import { HitResult } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";

/** Where a creature stands in the turn that is being played. */
export interface TurnPlace {
  /** From 1. */
  place: number;
  isActing: boolean;
}

const ATLAS = "pbinfo_cues";
const LAST_PLACE = 4;

/** The picture, and how far it drifts. */
const HITS: Partial<Record<HitResult, [frame: string, y: number]>> = {
  [HitResult.SUPER_EFFECTIVE]: ["strong", -3],
  [HitResult.NOT_VERY_EFFECTIVE]: ["weak", 2],
};

/** On a panel: when its creature acts, and how well a hit on it told. */
export class PanelCues extends Phaser.GameObjects.Container {
  readonly #place: Phaser.GameObjects.Image;
  readonly #hit: Phaser.GameObjects.Image;
  #barY = 0;

  constructor() {
    super(globalScene);
    this.#place = globalScene.add.image(0, 0, ATLAS).setVisible(false);
    this.#hit = globalScene.add.image(0, 0, ATLAS).setAlpha(0);
    this.add([this.#place, this.#hit]);
  }

  /** A hit is marked at the head of the bar that falls: beside the panel it would lie on some other creature. */
  arrange(place: [x: number, y: number], hpBar: Phaser.GameObjects.Image): void {
    this.#place.setPosition(...place);
    this.#hit.setX(hpBar.x - 8);
    this.#barY = hpBar.y + hpBar.height / 2;
  }

  showPlace(turnPlace: TurnPlace | undefined): void {
    this.#place.setVisible(!!turnPlace);
    if (turnPlace) {
      this.#place.setFrame(`${turnPlace.isActing ? "acts" : "waits"}_${Math.min(turnPlace.place, LAST_PLACE)}`);
    }
  }

  /** An ordinary hit shows nothing. Nobody waits for it, so it can be seen at every game speed. */
  showHit(result: HitResult): void {
    const hit = HITS[result];
    if (!hit) {
      return;
    }
    const [frame, drift] = hit;
    const { tweens } = globalScene;
    const targets = this.#hit.setFrame(frame).setY(this.#barY).setScale(2).setAlpha(1);
    tweens.killTweensOf(targets);
    tweens.add({ targets, scale: 1, y: this.#barY + drift, duration: fixedInt(200), ease: "Back.easeOut" });
    tweens.add({ targets, alpha: 0, delay: fixedInt(800), duration: fixedInt(200) });
  }
}
