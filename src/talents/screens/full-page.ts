import type Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import { addWindow } from "../../ui/window";

export const [PAGE_WIDTH, PAGE_HEIGHT] = [318, 178];

/** A header and a body over the whole screen, hidden. No tap gets through to what lies below. */
export function addFullPage(headerHeight: number): Phaser.GameObjects.Container {
  const { add, ui } = globalScene;
  const page = add.container(1, -PAGE_HEIGHT - 1, [
    add
      .zone(-1, -1, PAGE_WIDTH + 2, PAGE_HEIGHT + 2)
      .setOrigin(0)
      .setInteractive(),
    addWindow(0, 0, PAGE_WIDTH, headerHeight),
    addWindow(0, headerHeight, PAGE_WIDTH, PAGE_HEIGHT - headerHeight),
  ]);
  ui.add(page.setVisible(false));
  return page;
}
