import Phaser from "phaser";
import { Gender } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { getVariantTint } from "../../core/rules/variants";
import { HIDDEN_ABILITY_INDEX } from "../../eggs/egg";
import type { EggHatchData } from "../../eggs/egg-hatch-data";
import { findNovelties } from "../critter-info/novelties";
import { drawSpeciesIcon } from "../species-grid/species-icon";

const addMark = (x: number, y: number, texture: string): Phaser.GameObjects.Image =>
  globalScene.add.image(x, y, texture).setOrigin(0).setScale(0.5);

/** A hatched creature in the summary's grid, with marks for what it has brought. */
export class HatchedCritterContainer extends Phaser.GameObjects.Container {
  readonly icon = globalScene.add.image(-1, 1, "critter_icons_0").setOrigin(0).setScale(0.5);
  readonly shinyMark = addMark(12, 2, "shiny_star_small");
  readonly hiddenAbilityMark = addMark(12, 8, "ha_capsule");
  readonly caughtMark = addMark(12, 13, "icon_owned");
  readonly eggMoveMark = addMark(0, 2, "icon_egg_move");
  /** It looks like none that the player had. */
  isNew = false;

  constructor(x: number, y: number) {
    super(globalScene, x, y);
    this.add([this.icon, this.shinyMark, this.hiddenAbilityMark, this.caughtMark, this.eggMoveMark]);
  }

  show(hatch: EggHatchData): void {
    const { species, gender, formIndex, shiny, variant, abilityIndex } = hatch.critter;
    const isNew = findNovelties(hatch.critter, hatch.getBestiary());
    drawSpeciesIcon(this.icon, species, { female: gender === Gender.FEMALE, formIndex, shiny, variant });
    this.shinyMark.setVisible(shiny).setTint(getVariantTint(variant));
    this.hiddenAbilityMark.setVisible(abilityIndex === HIDDEN_ABILITY_INDEX);
    this.caughtMark.setVisible(isNew.species || isNew.form);
    this.eggMoveMark.setVisible(hatch.eggMoveUnlocked);
    this.isNew = isNew.species || isNew.form || isNew.coat;
  }
}
