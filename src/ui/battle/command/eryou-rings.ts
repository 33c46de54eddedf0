import Phaser from "phaser";
import { Command } from "../../../core/enums/command";
import { globalScene } from "../../../core/global-scene";
import { type Choice, offerToPointer } from "../pointing";
import { type CommandOffer, isOffered } from "./offer";

const RADIUS = 10.5;

export const RING_CENTRES = {
  [Command.FIGHT]: [27, 12.7],
  [Command.JIEMING]: [76, 12.7],
  [Command.CRITTER]: [27, 30.7],
  [Command.WISH]: [76, 30.7],
} as const;

const RINGS = [Command.FIGHT, Command.JIEMING, Command.CRITTER, Command.WISH] as const;

/** The round buttons in which an Eryou run's commands stand. */
export class EryouRings extends Phaser.GameObjects.Container {
  readonly #discs = globalScene.add.graphics();
  readonly #zones: Phaser.GameObjects.Zone[];

  constructor(choiceOf: (command: Command) => Choice) {
    super(globalScene, 0, 0);
    this.#zones = RINGS.map((command) => {
      const [x, y] = RING_CENTRES[command];
      const zone = globalScene.add
        .zone(x, y, 2 * RADIUS, 2 * RADIUS)
        .setInteractive(new Phaser.Geom.Circle(RADIUS, RADIUS, RADIUS), Phaser.Geom.Circle.Contains);
      offerToPointer(zone, choiceOf(command));
      return zone;
    });
    this.add([this.#discs, ...this.#zones]).setVisible(false);
  }

  draw(cursor: Command, offer: CommandOffer): void {
    this.#discs.clear();
    RINGS.forEach((command, i) => {
      const isUsable = isOffered(command, offer);
      this.#zones[i]!.setVisible(isUsable);
      if (isUsable) {
        const [x, y] = RING_CENTRES[command];
        const [width, color, alpha] = command === cursor ? [1.6, 0xf1d598, 1] : [1, 0x7b8a99, 0.9];
        this.#discs.fillStyle(0x1b2229, 0.92).fillCircle(x, y, RADIUS);
        this.#discs.lineStyle(width, color, alpha).strokeCircle(x, y, RADIUS);
      }
    });
  }
}
