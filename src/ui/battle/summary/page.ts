import Phaser from "phaser";
import { SummaryUiPage } from "../../../core/enums/menus";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { addTextObject } from "../../text/text";

/** The pages lie to the right of the creature's own panel. */
export const PAGE_X = 106;
export const PAGE_WIDTH = 214;

/** One page about a creature, built anew each time it is turned to. */
export abstract class SummaryPage extends Phaser.GameObjects.Container {
  /** Takes the taps that turn the page. */
  readonly background: Phaser.GameObjects.Image;

  constructor(page: SummaryUiPage) {
    super(globalScene, PAGE_X, 0);
    this.background = globalScene.add.image(0, 0, `summary_${SummaryUiPage[page].toLowerCase()}`).setOrigin(0);
    this.add(this.background);
  }

  get hasOtherSide(): boolean {
    return false;
  }

  turn(): void {}
}

/** The key that turns a page, as the player's device names it. */
export const getPromptTexture = (): string =>
  `summary_profile_prompt_${["gamepad", "touch"].includes(globalScene.inputMethod) ? "a" : "z"}`;

/** Says whether an ability or a passive one is named beside it. */
export function createAbilityLabel(x: number, y: number, kind: "ability" | "passive"): Phaser.GameObjects.Container {
  const plate = globalScene.add.image(0, 0, `summary_profile_${kind}`).setOrigin(0);
  const word = addTextObject(plate.width / 2, 6.5, t(`critterSummary:${kind}`), TextStyle.SUMMARY, {
    fontSize: "64px",
  });
  return globalScene.add.container(x, y, [plate, word.setOrigin(0.5)]);
}

/** Points at an object to read about it. */
export function explain(object: Phaser.GameObjects.GameObject, title: string, content: string): void {
  object
    .off("pointerover")
    .off("pointerout")
    .on("pointerover", () => globalScene.ui.showTooltip(title, content, true, object))
    .on("pointerout", () => globalScene.ui.hideTooltip());
}
