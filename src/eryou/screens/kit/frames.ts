import type Phaser from "phaser";
import { WindowVariant } from "../../../core/enums/ui";
import { globalScene } from "../../../core/global-scene";
import { onTapEnd } from "../../../ui/tap-zone";
import { addWindow, type Area } from "../../../ui/window";

type NineSlice = Phaser.GameObjects.NineSlice;

export const SCREEN_WIDTH = 320;
export const SCREEN_HEIGHT = 180;

/** Thin, unless told otherwise: these screens write close to their frames. */
export function eryouWindow(
  x: number,
  y: number,
  width: number,
  height: number,
  variant = WindowVariant.THIN,
): NineSlice {
  return addWindow(x, y, width, height, { variant });
}

export const eryouCursor = (): Phaser.GameObjects.Image => globalScene.add.image(0, 0, "cursor").setOrigin(0, 0.5);

export function eryouSelectFrame(x: number, y: number, width: number, height: number, highlight = false): NineSlice {
  const texture = highlight ? "select_cursor_highlight" : "select_cursor";
  return globalScene.add.nineslice(x, y, texture, undefined, width, height, 6, 6, 6, 6).setOrigin(0);
}

/** Covers the screen, and takes the taps that would reach what lies below. */
export function eryouBackdrop(opacity = 1, color = 0x000000): Phaser.GameObjects.Rectangle {
  return globalScene.add.rectangle(0, 0, SCREEN_WIDTH, SCREEN_HEIGHT, color, opacity).setOrigin(0).setInteractive();
}

/** In pixels of the canvas. A finger that has moved further pulls a list, or swipes back. */
const FARTHEST_TAP = 60;

/** Acts when the finger leaves it: only then a tap is known from a swipe, which must spend nothing. */
export function eryouTapZone(
  x: number,
  y: number,
  width: number,
  height: number,
  onPress: () => unknown,
): Phaser.GameObjects.Zone {
  const zone = globalScene.add.zone(x, y, width, height).setOrigin(0).setInteractive({ useHandCursor: true });
  return zone.on("pointerdown", (pointer: Phaser.Input.Pointer) => {
    onTapEnd(pointer, FARTHEST_TAP, () => zone.active && onPress());
  });
}

/** Gives a part of a texture a name, and answers it. */
export function ensureFrame(key: string, name: string, [x, y, width, height]: Area): string {
  // An image gets the theme's twin of the texture, where there is one.
  const probe = globalScene.add.image(0, 0, key);
  const { texture } = probe;
  probe.destroy();
  if (!texture.has(name)) {
    // The engine would make the first frame that is added the one that everybody else gets.
    const { firstFrame } = texture;
    texture.add(name, 0, x, y, width, height);
    texture.firstFrame = firstFrame;
  }
  return name;
}
