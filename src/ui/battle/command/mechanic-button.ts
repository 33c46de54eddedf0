import Phaser from "phaser";
import { readySeriesCommand } from "../../../constellations/commands";
import { Command } from "../../../core/enums/command";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import { addTextObject } from "../../text/text";
import type { Mechanic } from "./offer";

/** Beside the supporter's button. A squad's panels leave room between the turn order and the first enemy. */
const PLACES = { usual: [-165, -33], squad: [-92, -80] } as const;
export const getEmblemPlace = (): readonly [x: number, y: number] =>
  PLACES[globalScene.gameMode.fightsInSquads ? "squad" : "usual"];
const SIZE = 21;
const HALO_RADIUS = 13;
/** How much faster the halo turns under the cursor. */
const SELECTED_PACE = 2.2;

interface Look {
  createEmblem(): Phaser.GameObjects.GameObject;
  arcs: [number, number, number, number];
  spark: number;
  color: string;
}

const LOOKS: Record<Mechanic, Look> = {
  [Command.CALLING_CARD]: {
    createEmblem: () => createPicture("constellation_hat", 500 / 478),
    arcs: [0xff5b6e, 0xff3b52, 0xff8a95, 0xff8a95],
    spark: 0xfff2f4,
    color: "#ff5b6e",
  },
  [Command.WISH]: {
    createEmblem: () => createPicture("constellation_wish"),
    arcs: [0xff9ec4, 0xff6fa8, 0xffc9dd, 0xffc9dd],
    spark: 0xfff0f6,
    color: "#ff9ec4",
  },
  [Command.ALL_OUT]: {
    createEmblem: () => createPicture("constellation_allout"),
    arcs: [0x8fc9ff, 0x3f7fd0, 0xc9e6ff, 0xc9e6ff],
    spark: 0xf0f8ff,
    color: "#8fc9ff",
  },
  [Command.SWEET]: {
    createEmblem: createSweet,
    arcs: [0xff9ec4, 0xd94f8a, 0xffd479, 0xffd9e8],
    spark: 0xffd9e8,
    color: "#ffd9e8",
  },
};

/** In radians. */
const ARCS: [middle: number, reach: number, alpha: number][] = [
  [0, 0.34, 0.95],
  [Math.PI, 0.26, 0.8],
  [Math.PI / 2, 0.2, 0.5],
  [-Math.PI / 2, 0.2, 0.5],
];

/** The emblem of a command that a constellation gives, in a turning halo, with what it has gathered below. */
export class MechanicButton extends Phaser.GameObjects.Container {
  readonly emblem: Phaser.GameObjects.GameObject;
  readonly countText: Phaser.GameObjects.Text;
  readonly #mechanic: Mechanic;
  readonly #halo: Phaser.GameObjects.Container;
  #rotation: Phaser.Tweens.Tween | null = null;

  constructor(mechanic: Mechanic) {
    super(globalScene);
    this.#mechanic = mechanic;
    const look = LOOKS[mechanic];
    this.emblem = look.createEmblem();
    this.#halo = createHalo(look);
    this.countText = addTextObject(0, 11.5, "", TextStyle.SUMMARY, { fontSize: "50px", color: look.color });
    // It stands before the field, whatever is there: a dark hat would be lost in the night, or on an enemy.
    const disc = globalScene.add.circle(0, 0, HALO_RADIUS - 1, look.spark, 0.85);
    this.add([disc, this.emblem, this.#halo, this.countText.setOrigin(0.5, 0).setStroke("#2a2434", 12)]).setVisible(
      false,
    );
  }

  show(critter: Critter): void {
    this.countText.setText(readySeriesCommand(this.#mechanic, critter)?.label(critter) ?? "");
    this.setVisible(true);
    this.#rotation ??= globalScene.tweens.add({ targets: this.#halo, angle: 360, duration: 2200, repeat: -1 });
  }

  hide(): void {
    this.#rotation?.remove();
    this.#rotation = null;
    this.#halo.setAngle(0);
    this.setVisible(false);
  }

  setSelected(isSelected: boolean): void {
    this.#rotation?.setTimeScale(isSelected ? SELECTED_PACE : 1);
  }
}

function createPicture(texture: string, aspect = 1): Phaser.GameObjects.Image {
  return globalScene.add
    .image(0, 0, texture)
    .setDisplaySize(SIZE * aspect, SIZE)
    .setInteractive({ useHandCursor: true });
}

function createSweet(): Phaser.GameObjects.Graphics {
  return globalScene.add
    .graphics()
    .fillStyle(0xd94f8a)
    .fillCircle(0, 0, SIZE / 2)
    .lineStyle(1.5, 0xffd479, 0.95)
    .strokeCircle(0, 0, SIZE / 2)
    .fillStyle(0xffd9e8)
    .fillCircle(-2.2, -2.6, 2.4)
    .setInteractive(new Phaser.Geom.Circle(0, 0, 12.5), Phaser.Geom.Circle.Contains);
}

function createHalo({ arcs, spark }: Look): Phaser.GameObjects.Container {
  const lines = globalScene.add.graphics();
  ARCS.forEach(([middle, reach, alpha], i) =>
    lines
      .lineStyle(1.7, arcs[i]!, alpha)
      .beginPath()
      .arc(0, 0, HALO_RADIUS, middle - reach, middle + reach)
      .strokePath(),
  );
  const light = globalScene.add.circle(HALO_RADIUS, 0, 1.5, spark).setBlendMode(Phaser.BlendModes.ADD);
  return globalScene.add.container(0, 0, [lines, light]);
}
