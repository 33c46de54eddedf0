import Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { addTextObject } from "../../text/text";

/** Below the enemies' panels and what is listed under them; in a squad battle to the right of the turn order. */
const PLACES = { usual: [-196, -39], squad: [-178, -80] } as const;
export const getJiemingPlace = (): readonly [x: number, y: number] =>
  PLACES[globalScene.gameMode.fightsInSquads ? "squad" : "usual"];
const BLUE = "#7fd4ff";

type Mood = "hidden" | "cooling" | "ready" | "selected";

/** Leads to the skills of whoever supports the squad: dim while they cool down, alive when one is ready. */
export class JiemingButton extends Phaser.GameObjects.Container {
  readonly radius: number;
  readonly #label = addTextObject(0, 0, t("commandUiHandler:jieming"), TextStyle.SUMMARY, {
    fontSize: "50px",
    color: BLUE,
  }).setOrigin(0.5);
  readonly #badge: Phaser.GameObjects.Graphics;
  #mood: Mood = "hidden";
  #animation: Phaser.Tweens.Tween | null = null;

  constructor() {
    super(globalScene);
    this.radius = Math.max(this.#label.displayWidth, this.#label.displayHeight) / 2 + 3;
    this.#badge = globalScene.add
      .graphics()
      .fillStyle(0x0b1b2b, 0.9)
      .fillCircle(0, 0, this.radius)
      .lineStyle(1.7, 0x7fd4ff, 0.95)
      .strokeCircle(0, 0, this.radius)
      .lineStyle(1, 0xcdeeff, 0.45)
      .strokeCircle(0, 0, this.radius - 2.6);
    this.add([this.#badge, this.#label]).setVisible(false);
  }

  /** A ring takes the badge's place. */
  setInRing(isInRing: boolean): void {
    this.#badge.setVisible(!isInRing);
    this.#label.setFontSize(isInRing ? 40 : 50).setColor(isInRing ? "#ffffff" : BLUE);
  }

  sync({ visible, ready }: { visible: boolean; ready: boolean }, isSelected: boolean): void {
    const mood = !visible ? "hidden" : !ready ? "cooling" : isSelected ? "selected" : "ready";
    if (mood === this.#mood) {
      return;
    }
    this.#mood = mood;
    this.#animation?.remove();
    this.#animation = null;
    this.#label.setAlpha(1);
    this.setVisible(visible).setAlpha(mood === "cooling" ? 0.6 : 1);
    if (mood === "ready" || mood === "selected") {
      const pulse = { targets: this.#label, alpha: 0.45, duration: 700, ease: "Sine.easeInOut" };
      const blink = { targets: this, alpha: 0.15, duration: 130 };
      this.#animation = globalScene.tweens.add({ ...(isSelected ? blink : pulse), yoyo: true, repeat: -1 });
    }
  }

  hide(): void {
    this.sync({ visible: false, ready: false }, false);
  }
}
