import Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import type { EryouBattlePanel } from "../../../eryou/screens/kit/battle-panel";
import { addLevelBadge } from "../../../eryou/screens/kit/icons";
import { eryouText, fitText } from "../../../eryou/screens/kit/text";
import type { Critter } from "../../../field/critter";
import { addWindow, type Area } from "../../window";

// A squad's display is refreshed at every frame. These parts let it say what it wants, and redraw only what differs.

type GameObject = Phaser.GameObjects.GameObject;
type Text = Phaser.GameObjects.Text;

/** Cards and badges are dark in both themes. */
export const ON_CARD = TextStyle.MESSAGE;

/** Its frame is a sixth as thick as that of other windows. */
export function addSquadWindow(...area: Area): Phaser.GameObjects.NineSlice {
  return placeWindow(addWindow(0, 0, 48, 48).setScale(1 / 6), ...area);
}

export function placeWindow(window: Phaser.GameObjects.NineSlice, ...area: Area): Phaser.GameObjects.NineSlice {
  const [x, y, width, height] = area;
  if (window.width !== 6 * width || window.height !== 6 * height) {
    window.setSize(6 * width, 6 * height);
  }
  return window.setPosition(x, y);
}

/** `size` is in pixels of the canvas. The shadow is as small as the letters. */
export function label(x: number, y: number, size: number, style = TextStyle.WINDOW, text = ""): Text {
  return eryouText(x, y, text, { style, size }).setShadowOffset(size / 20, size / 20);
}

const written = new WeakMap<Text, string>();

/** `short` stands in for a value that would lose its end. */
export function write(text: Text, value: string, width: number, short?: string): Text {
  const key = `${width} ${value}`;
  if (written.get(text) !== key) {
    written.set(text, key);
    fitText(text, value, width);
    if (short && text.text !== value) {
      fitText(text, short, width);
    }
  }
  return text;
}

/** Its content is built anew when the signature changes. */
export class Rebuilt extends Phaser.GameObjects.Container {
  #signature: unknown = Symbol("nothing yet");

  constructor(x = 0, y = 0) {
    super(globalScene, x, y);
  }

  show(signature: unknown, build: () => GameObject | GameObject[]): void {
    if (signature !== this.#signature) {
      this.#signature = signature;
      this.removeAll(true).add(build());
    }
  }
}

export function showLevel(place: Rebuilt, { level }: Critter): void {
  const isCapped = level >= globalScene.getMaxExpLevel();
  place.show(`${level} ${isCapped}`, () => addLevelBadge(0, 0, level, 0.5, isCapped));
}

const hpFrame = (ratio: number): string => (ratio > 0.5 ? "high" : ratio > 0.25 ? "medium" : "low");

export const hpShareOf = (critter: Critter): number => Phaser.Math.Clamp(critter.getHpRatio(true), 0, 1);

export function fillTrough(
  fill: Phaser.GameObjects.Image,
  { x, y, width, height }: ReturnType<EryouBattlePanel["trough"]>,
  share: number,
): void {
  fill
    .setFrame(hpFrame(share))
    .setOrigin(0)
    .setPosition(x, y)
    .setVisible(share > 0);
  fill.setDisplaySize(Math.max(width * share, 0.5), height);
}

/** The other buttons of a mouse have their own meaning on every screen. */
export function onPress<T extends GameObject>(object: T, action: () => unknown): T {
  return object.on("pointerdown", (pointer?: Phaser.Input.Pointer) => {
    if (!pointer?.button) {
      action();
    }
  });
}
