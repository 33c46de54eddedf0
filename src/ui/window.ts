/*
 * Draws framed windows in the current theme and type, and gives open ones a new frame when the
 * type changes. `addWindow` reads the type from `globalScene` to pick a texture;
 * `updateWindowType` stores a new type there, sets the page's colours to match and walks the
 * scene's tree for objects to change. Texture keys tie the two together: `updateWindowType`
 * recognises a window by the key that `addWindow` gave it.
 */
import Phaser from "phaser";
import { UiTheme, WindowVariant } from "../core/enums/ui";
import { globalScene } from "../core/global-scene";
import { look } from "../core/look";
import { clipTo } from "./clip";

type PageColors = [base: string, light: string, dark: string];

/**
 * One row a window type, counted from 1, so type 3 reads index 2. Each theme has five rows; a type
 * outside 1 to 5 finds none, and `updateWindowType` throws as it unpacks the colours.
 */
const COLORS: Record<UiTheme, PageColors[]> = {
  [UiTheme.DEFAULT]: [
    ["#6b5a73", "#DD5748", "#7E4955"],
    ["#6b5a73", "#48DDAA", "#4D7574"],
    ["#6b5a73", "#C5C5C5", "#766D7E"],
    ["#6b5a73", "#EBC07C", "#836C66"],
    ["#686868", "#E8E8E8", "#919191"],
  ],
  [UiTheme.LEGACY]: [
    ["#706880", "#8888c8", "#484868"],
    ["#d04028", "#e0a028", "#902008"],
    ["#48b840", "#88d880", "#089040"],
    ["#2068d0", "#80b0e0", "#104888"],
    ["#706880", "#8888c8", "#484868"],
  ],
};

export function getWindowVariantSuffix(variant: WindowVariant): string {
  return { [WindowVariant.NORMAL]: "", [WindowVariant.THIN]: "_thin", [WindowVariant.XTHIN]: "_xthin" }[variant];
}

/** Where something lies, and how large it is. */
export type Area = readonly [x: number, y: number, width: number, height: number];

interface WindowLook {
  trimMaskTop?: boolean;
  trimMaskLeft?: boolean;
  maskOffsetX?: number;
  maskOffsetY?: number;
  variant?: WindowVariant;
}

export function addWindow(
  x: number,
  y: number,
  width: number,
  height: number,
  { trimMaskTop, trimMaskLeft, maskOffsetX = 0, maskOffsetY = 0, variant = WindowVariant.NORMAL }: WindowLook = {},
): Phaser.GameObjects.NineSlice {
  const slice = globalScene.uiTheme === UiTheme.LEGACY ? 6 : 8;
  const texture = `window_${globalScene.windowType}${getWindowVariantSuffix(variant)}`;
  const window = globalScene.add
    .nineslice(x, y, texture, undefined, width, height, slice, slice, slice, slice)
    .setOrigin(0);
  if (trimMaskTop || trimMaskLeft || maskOffsetX || maskOffsetY) {
    // The clip area counts six to one window unit. With only `trimMaskTop`, y 10 and height 40
    // become 72 and 228: the top moves down, the bottom edge stays at 300.
    clipTo(
      window,
      (x - (trimMaskLeft ? 2 : 0) - maskOffsetX) * 6,
      (y + (trimMaskTop ? 2 : 0) + maskOffsetY) * 6,
      (width - (trimMaskLeft ? 2 : 0)) * 6,
      (height - (trimMaskTop ? 2 : 0)) * 6,
    );
  }
  return window;
}

/** Every open window, message window and name box takes the new frame at once. */
export function updateWindowType(windowType: number): void {
  const frames = allObjects(globalScene.children.list);
  globalScene.windowType = windowType;
  const [base, light, dark] = COLORS[globalScene.uiTheme][windowType - 1]!;
  const { style } = document.documentElement;
  style.setProperty("--color-base", base);
  style.setProperty("--color-light", light);
  style.setProperty("--color-dark", dark);
  for (const object of frames) {
    const key = object.texture.key.replace(/_legacy$/, "");
    if (object instanceof Phaser.GameObjects.NineSlice && key.startsWith("window_")) {
      // The thickness survives the change: for type 4, `window_2_xthin` becomes `window_4_xthin`.
      object.setTexture(`window_${windowType}${/_x?thin$/.exec(key)?.[0] ?? ""}`);
    } else if (key === "namebox" || key === "bg") {
      object.setFrame(String(windowType));
    }
  }
}

type Framed = Phaser.GameObjects.NineSlice | Phaser.GameObjects.Image;

/**
 * Flattens containers and layers to any depth, keeping just the two kinds whose texture may be a
 * frame.
 */
function allObjects(list: Phaser.GameObjects.GameObject[]): Framed[] {
  return list.flatMap((object) => {
    if (object instanceof Phaser.GameObjects.Container || object instanceof Phaser.GameObjects.Layer) {
      return allObjects(object.list);
    }
    return object instanceof Phaser.GameObjects.NineSlice || object instanceof Phaser.GameObjects.Image ? [object] : [];
  });
}

// Code that knows only `look` can call it once this module has loaded.
look.updateWindowType = updateWindowType;
