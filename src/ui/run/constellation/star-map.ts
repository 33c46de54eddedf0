import Phaser from "phaser";
import { NODES } from "../../../constellations/nodes";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";

export const CENTRE = { x: 160, y: 70 };
const GOLD = 0xf8d038;

const around = (x: number, y: number, across: number, down: number, turn: number): Phaser.Math.Vector2 =>
  new Phaser.Math.Vector2(x + across * Math.sin(turn * 2 * Math.PI), y - down * Math.cos(turn * 2 * Math.PI));

/** Clockwise from the top. */
export const STARS = NODES.map((_, i) => around(CENTRE.x, CENTRE.y, 66, 46, i / NODES.length));

const outlineOf = ({ x, y }: Phaser.Math.Vector2): Phaser.Math.Vector2[] =>
  Array.from({ length: 10 }, (_, i) => around(x, y, i % 2 ? 2.4 : 5.5, i % 2 ? 2.4 : 5.5, i / 10));

/** The night sky and the six stars. The portrait lies above the edges and below the stars. */
export class StarMap extends Phaser.GameObjects.Container {
  readonly #edges = globalScene.add.graphics();
  readonly #stars = globalScene.add.graphics();
  readonly #next = globalScene.add.graphics();
  #blink?: Phaser.Tweens.Tween;

  constructor(portrait: Phaser.GameObjects.GameObject) {
    super(globalScene);
    const sky = globalScene.add.graphics();
    for (let i = 0; i < 40; i++) {
      sky.fillStyle(0xffffff, 0.12 + 0.06 * (i % 4)).fillRect((97 * i + 13) % 320, 14 + ((53 * i + 7) % 110), 1, 1);
    }
    sky.fillStyle(0x5a6cb0, 0.2);
    [40, 33, 25].forEach((radius) => sky.fillCircle(CENTRE.x, CENTRE.y, radius));
    this.add([sky, this.#edges, portrait, this.#stars, this.#next]);
  }

  draw(level: number, cursor: number): void {
    [this.#edges, this.#stars, this.#next].forEach((layer) => layer.clear());
    STARS.forEach((star, i) => {
      const j = (i + 1) % STARS.length;
      const isJoined = i < level && j < level;
      this.#edges
        .lineStyle(1, isJoined ? GOLD : 0x333c5a, isJoined ? 0.9 : 0.8)
        .lineBetween(star.x, star.y, STARS[j]!.x, STARS[j]!.y);
      const outline = outlineOf(star);
      if (i < level) {
        this.#stars.fillStyle(GOLD, 0.25).fillCircle(star.x, star.y, 7).fillStyle(GOLD).fillPoints(outline, true);
      } else if (i === level) {
        this.#next.fillStyle(0x1c2440).fillPoints(outline, true).lineStyle(0.7, 0xffffff);
        // oxlint-disable-next-line vantrel/named-arguments -- the engine's own order
        this.#next.strokePoints(outline, true, true);
      } else {
        this.#stars.fillStyle(0x55607a).fillPoints(outline, true);
      }
    });
    this.#stars.lineStyle(0.7, 0xffffff).strokeCircle(STARS[cursor]!.x, STARS[cursor]!.y, 9);
  }

  setBlinking(isOn: boolean): void {
    this.#blink?.remove();
    const blink = { targets: this.#next.setAlpha(1), alpha: 0.3, duration: fixedInt(650), ease: "Sine.easeInOut" };
    this.#blink = isOn ? globalScene.tweens.add({ ...blink, yoyo: true, repeat: -1 }) : undefined;
  }
}
