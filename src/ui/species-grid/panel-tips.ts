import type Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import { addZone } from "../battle/pointing";

type Subject = "ABILITY" | "PASSIVE" | "CANDY";

/** What the panel explains under the pointer. An open tip follows the selection. */
export class PanelTips {
  readonly #tips = new Map<Subject, [title: string, content: string]>();
  #pointedAt?: Subject;

  addZone(subject: Subject, ...area: Parameters<typeof addZone>): Phaser.GameObjects.Zone {
    return addZone(...area)
      .on("pointerover", () => this.pointAt(subject))
      .on("pointerout", () => this.pointAt(undefined));
  }

  pointAt(subject: Subject | undefined): void {
    this.#pointedAt = subject;
    const tip = subject && this.#tips.get(subject);
    if (tip) {
      globalScene.ui.showTooltip(...tip, true);
    } else {
      globalScene.ui.hideTooltip();
    }
  }

  set(subject: Subject, title: string, content: string): void {
    this.#tips.set(subject, [title, content]);
  }

  /** The tips that `fill` does not set again are gone. */
  refill(fill: () => void): void {
    this.#tips.clear();
    fill();
    if (this.#pointedAt) {
      this.pointAt(this.#pointedAt);
    }
  }
}
