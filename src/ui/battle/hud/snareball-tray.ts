import Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";
import { wait } from "../../../core/rendering/tween";
import type { Critter } from "../../../field/critter";

const BALLS = 6;
const SLIDE = 104;

/** Shows at the start of a trainer's battle how many of a party can still fight. */
export class SnareballTray extends Phaser.GameObjects.Container {
  readonly player: boolean;
  bg!: Phaser.GameObjects.NineSlice;
  balls: Phaser.GameObjects.Image[] = [];
  shown = false;
  /** From the middle of the screen towards the tray's edge. */
  readonly #outwards: 1 | -1;

  constructor(player: boolean) {
    super(globalScene, player ? globalScene.scaledCanvas.width : 0, player ? -72 : -144);
    this.player = player;
    this.#outwards = player ? 1 : -1;
  }

  setup(): void {
    const texture = `snb_tray_overlay_${this.player ? "player" : "enemy"}`;
    this.bg = globalScene.add
      .nineslice(0, 0, texture, undefined, SLIDE, 4, 48, 8, 0, 0)
      .setOrigin(this.player ? 1 : 0, 0);
    // Hidden, the balls wait a screen's width from their places.
    const first = this.player ? -83 : 76;
    this.balls = Array.from({ length: BALLS }, (_, i) =>
      globalScene.add
        .image(first + this.#outwards * (10 * i - globalScene.scaledCanvas.width), -8, "snb_tray_ball", "empty")
        .setOrigin(0),
    );
    this.add([this.bg, ...this.balls]).setVisible(false);
  }

  showSnbTray(party: Critter[]): Promise<void> {
    if (this.shown) {
      return Promise.resolve();
    }
    globalScene.fieldUI.bringToTop(this as Phaser.GameObjects.GameObject);
    this.x += this.#outwards * SLIDE;
    this.bg.width = SLIDE;
    this.bg.alpha = 1;
    this.balls.forEach((ball, i) => {
      ball.x += this.#outwards * (globalScene.scaledCanvas.width + SLIDE);
      ball.setFrame(getFrame(party[i]));
    });
    globalScene.playSound("se/snb_tray_enter");
    globalScene.tweens.add({
      targets: this,
      x: this.x - this.#outwards * SLIDE,
      duration: 500,
      ease: "Sine.easeIn",
      onComplete: () => this.#rollIn(party.length),
    });
    this.setVisible(true);
    this.shown = true;
    return wait(1100);
  }

  #rollIn(members: number): void {
    this.balls.forEach((ball, i) =>
      globalScene.tweens.add({
        targets: ball,
        x: ball.x - this.#outwards * SLIDE,
        duration: i * 100,
        ease: "Sine.easeIn",
        onComplete: () => globalScene.playSound(i < members ? "se/snb_tray_ball" : "se/snb_tray_empty"),
      }),
    );
  }

  async hide(): Promise<void> {
    if (!this.shown) {
      return;
    }
    this.shown = false;
    this.balls.forEach((ball, i) =>
      globalScene.tweens.add({
        targets: ball,
        x: ball.x - this.#outwards * globalScene.scaledCanvas.width,
        duration: 250,
        delay: i * 100,
        ease: "Sine.easeIn",
      }),
    );
    globalScene.tweens.add({ targets: this.bg, width: 144, alpha: 0, duration: 500, ease: "Sine.easeIn" });
    await wait(850);
    this.setVisible(false);
  }
}

function getFrame(member: Critter | undefined): string {
  if (!member) {
    return "empty";
  }
  return member.hp ? (member.status ? "status" : "ball") : "faint";
}
