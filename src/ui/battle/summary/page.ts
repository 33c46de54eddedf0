import Phaser from "phaser";
import { SummaryUiPage } from "../../../core/enums/menus";
import { globalScene } from "../../../core/global-scene";

/** The pages lie to the right of the creature's own panel. */
export const PAGE_X = 106;
export const PAGE_WIDTH = 214;

/** One page about a creature, built anew each time it is turned to. */
export abstract class SummaryPage extends Phaser.GameObjects.Container {
  constructor(page: SummaryUiPage) {
    super(globalScene, PAGE_X, 0);
    this.add(globalScene.add.image(0, 0, `summary_${SummaryUiPage[page].toLowerCase()}`).setOrigin(0));
  }

  /** Shows the page's other side, if it has one. */
  turn(): void {}
}

/** The key that turns a page, as the player's device names it. */
export const getPromptTexture = (): string =>
  `summary_profile_prompt_${globalScene.inputController?.gamepadSupport ? "a" : "z"}`;

/** Points at an object to read about it. */
export function explain(object: Phaser.GameObjects.GameObject, title: string, content: string): void {
  object
    .off("pointerover")
    .off("pointerout")
    .on("pointerover", () => globalScene.ui.showTooltip(title, content, true))
    .on("pointerout", () => globalScene.ui.hideTooltip());
}
