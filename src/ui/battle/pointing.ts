import Phaser from "phaser";
import type { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { FINGER_WIDTH } from "../gate";

/** Something on a screen that the cursor can stand on. */
export interface Choice {
  mode: UiMode;
  /** Whether it takes the pointer just now; always, when not given. */
  isOpen?(): boolean;
  /** Brings the cursor there, and answers whether that moved it. */
  select(): boolean;
  /** Nothing is lost by it, or nothing lies beside it: the first tap takes it. */
  atOnce?: boolean;
  /** A menu follows, so a finger may miss it: one tap takes it where the cursor stands. */
  opensMenu?: boolean;
}

/** Keys are dropped behind a fade and under another screen, and so are taps. */
export function takesPointer(mode: UiMode): boolean {
  const { ui } = globalScene;
  return !ui.overlayActive && ui.getMode() === mode && ui.getHandler().active;
}

/** Whoever aims at its middle can't miss it with a finger. */
function isWide(object: Phaser.GameObjects.GameObject): boolean {
  const area = object instanceof Phaser.GameObjects.Zone && object.getBounds();
  return !!area && Math.min(area.width, area.height) >= 2 * FINGER_WIDTH;
}

/** A mouse selects what it moves over and a click takes it. A finger selects with one tap and takes with the next. */
export function offerToPointer(object: Phaser.GameObjects.GameObject, choice: Choice): void {
  const isOpen = (): boolean => takesPointer(choice.mode) && (choice.isOpen?.() ?? true);
  object.on("pointermove", (pointer: Phaser.Input.Pointer) => {
    if (!pointer.wasTouch && isOpen() && choice.select()) {
      globalScene.ui.gate.look();
      globalScene.ui.playSelect();
    }
  });
  onTap(object, choice.mode, () => {
    if (!isOpen()) {
      return;
    }
    // The choice may draw it anew.
    const isSure = !!choice.atOnce || !!choice.opensMenu || isWide(object);
    globalScene.ui.gate.tap(choice.select() && !choice.atOnce, isSure);
  });
}

/** The other buttons of a mouse have their own meaning on every screen. */
export function onTap(object: Phaser.GameObjects.GameObject, mode: UiMode, action: () => void): void {
  object.on("pointerdown", (pointer?: Phaser.Input.Pointer) => {
    if (!pointer?.button && takesPointer(mode)) {
      action();
    }
  });
}

/** From its upper left corner. */
export function addZone(x: number, y: number, width: number, height: number): Phaser.GameObjects.Zone {
  return globalScene.add.zone(x, y, width, height).setOrigin(0).setInteractive({ useHandCursor: true });
}

export function addChoiceZone(area: Parameters<typeof addZone>, choice: Choice): Phaser.GameObjects.Zone {
  const zone = addZone(...area);
  offerToPointer(zone, choice);
  return zone;
}
