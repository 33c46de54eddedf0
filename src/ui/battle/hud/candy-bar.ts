import Phaser from "phaser";
import { starterColors } from "../../../battle/scene/assets";
import type { SpeciesId } from "../../../core/enums/species-id";
import { UiMode } from "../../../core/enums/ui-mode";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { tween } from "../../../core/rendering/tween";
import { addTextObject } from "../../text/text";

const AUTO_HIDE_MS = 2500;
/** Those of eggs cover the field and tell of the candies themselves; in the shop it would lie over the wares. */
const SCREENS_WITHOUT = [UiMode.EGG_HATCH_SCENE, UiMode.EGG_HATCH_SUMMARY, UiMode.MODIFIER_SELECT];
const UNKNOWN_COLORS = ["ffffff", "ffffff"];

/** Tells of candies that a line has earned. */
export class CandyBar extends Phaser.GameObjects.Container {
  bg!: Phaser.GameObjects.NineSlice;
  candyIcon!: Phaser.GameObjects.Image;
  candyOverlayIcon!: Phaser.GameObjects.Image;
  countText!: Phaser.GameObjects.Text;
  shown = false;
  autoHideTimer?: ReturnType<typeof setTimeout>;
  /** Gains that come together are shown one after the other. */
  #lastShow = Promise.resolve();

  constructor() {
    super(globalScene, globalScene.scaledCanvas.width, -globalScene.scaledCanvas.height + 15);
  }

  setup(): void {
    this.bg = globalScene.add.nineslice(0, 0, "party_exp_bar", undefined, 8, 18, 21, 5, 6, 4).setOrigin(0);
    // Empty until there is a candy: the title must not wait for the icons of the items.
    const addIcon = (): Phaser.GameObjects.Image =>
      globalScene.add.image(9, 1, "__DEFAULT").setOrigin(0.5, 0).setScale(0.5);
    [this.candyIcon, this.candyOverlayIcon] = [addIcon(), addIcon()];
    this.countText = addTextObject(22, 4, "", TextStyle.BATTLE_INFO).setOrigin(0);
    this.add([this.bg, this.candyIcon, this.candyOverlayIcon, this.countText]).setVisible(false);
  }

  /** The gain is not yet among the species' candies. */
  showStarterSpeciesCandy(species: SpeciesId, gain: number): Promise<void> {
    const text = `${globalScene.gameData.starterData[species]!.candyCount + gain} (+${gain})`;
    this.#lastShow = this.#lastShow.then(() => this.#show(species, text));
    return this.#lastShow;
  }

  async #show(species: SpeciesId, text: string): Promise<void> {
    await this.hide();
    if (SCREENS_WITHOUT.includes(globalScene.ui.getMode())) {
      return;
    }
    const [color, overlayColor] = starterColors[species] ?? UNKNOWN_COLORS;
    this.candyIcon.setTexture("items", "candy").setTint(Number.parseInt(color!, 16));
    this.candyOverlayIcon.setTexture("items", "candy_overlay").setTint(Number.parseInt(overlayColor!, 16));
    this.countText.setText(text);
    this.bg.width = this.countText.displayWidth + 28;
    const { critterInfoContainer: facts, fieldUI, scaledCanvas } = globalScene;
    fieldUI.bringToTop(this as Phaser.GameObjects.GameObject);
    if (facts.shown) {
      // It comes out from beneath what is told of the catch.
      fieldUI.moveBelow(this as Phaser.GameObjects.GameObject, facts as Phaser.GameObjects.GameObject);
    }
    globalScene.playSound("se/shing");
    this.setVisible(true);
    this.shown = true;
    await this.#slide((facts.shown ? facts.leftmost : scaledCanvas.width) - (this.bg.width - 5), "Sine.easeOut");
    this.resetAutoHideTimer();
  }

  async hide(): Promise<void> {
    if (!this.shown) {
      return;
    }
    clearTimeout(this.autoHideTimer);
    await this.#slide(globalScene.scaledCanvas.width, "Sine.easeIn");
    this.shown = false;
    this.setVisible(false);
  }

  /** Real time: it passes while the game is paused, and no faster when it is sped up. */
  resetAutoHideTimer(): void {
    clearTimeout(this.autoHideTimer);
    this.autoHideTimer = setTimeout(() => void this.hide(), AUTO_HIDE_MS);
  }

  #slide(x: number, ease: string): Promise<void> {
    return tween({ targets: this, x, duration: 500, ease });
  }
}
