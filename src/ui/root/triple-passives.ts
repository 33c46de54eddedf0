import Phaser from "phaser";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { addTextObject } from "../text/text";
import type { UI } from "../ui";

const OFF = [0x222244, 0.7] as const;
const ON = [0x448844, 0.9] as const;
const HOVERED = [0x444488, 0.9] as const;

/** Draws nothing but takes presses: the place where the third passives are switched on. */
export function createTriplePassiveButton(ui: UI): void {
  const circle = globalScene.add.circle(0, 0, 0, ...OFF).setVisible(false);
  const label = addTextObject(0, 0, "三被动", TextStyle.MESSAGE, { fontSize: "0px" }).setOrigin(0.5);
  const button = globalScene.add.container(18, 18, [circle, label]).setSize(48, 48);
  button.setInteractive(new Phaser.Geom.Circle(0, 0, 20), Phaser.Geom.Circle.Contains);
  button.on("pointerdown", () => ui.toggleTriplePassives());
  button.on("pointerover", () => circle.setFillStyle(...HOVERED));
  button.on("pointerout", () => circle.setFillStyle(...OFF));
  if (globalScene.enableTouchControls) {
    button.setScale(1.3);
  }
  ui.triplePassiveButton = button;
  ui.add(button);
}

export function toggleTriplePassives(ui: UI): void {
  ui.showTriplePassives = !ui.showTriplePassives;
  globalScene.events.emit("toggleTriplePassives", ui.showTriplePassives);
  const circle = ui.triplePassiveButton?.list[0] as Phaser.GameObjects.Arc | undefined;
  circle?.setFillStyle(...(ui.showTriplePassives ? ON : OFF));
}
