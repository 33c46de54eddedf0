import Phaser from "phaser";
import { AbilityAttr } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { randInt } from "../../core/random";
import { getVariantTint } from "../../core/rules/variants";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { BestiaryAttrProps } from "../../save/collection/bestiary";
import { getCandyColors, hasUpgradeNotice } from "./candy-upgrades";
import { CellLabel } from "./cell-label";
import { drawSpeciesIcon } from "./species-icon";
import { getShinyVariants } from "./unlocks";

const ICON_Y = 2;
/** The setting that chooses between a candy on the cell and a hopping icon. */
const SHOWS_CANDY = 0;

const addMark = (x: number, y: number, texture: string, scale: number): Phaser.GameObjects.Image =>
  globalScene.add.image(x, y, texture).setOrigin(0).setScale(scale).setVisible(false);

/** A place in a grid: the icon of whichever species stands there just now, and marks for what it has earned. */
export class StarterContainer extends Phaser.GameObjects.Container {
  species!: CritterSpecies;
  readonly starterPassiveBgs = addMark(2, 5, "passive_bg", 0.75);
  readonly icon = addMark(-2, ICON_Y, "critter_icons_0", 0.5).setVisible(true);
  readonly shinyIcons = [12, 9, 6].map((x) => addMark(x, 2, "shiny_star_small", 0.5));
  readonly label = new CellLabel(0, 1);
  readonly hiddenAbilityIcon = addMark(12, 7, "ha_capsule", 0.5);
  readonly favoriteIcon = addMark(0, 8, "favorite", 0.5);
  readonly classicWinIcon = addMark(0, 12, "champion_ribbon", 0.5);
  readonly candyUpgradeIcon = addMark(12, 12, "candy", 0.25);
  readonly candyUpgradeOverlayIcon = addMark(12, 12, "candy_overlay", 0.25);
  #hop?: Phaser.Tweens.TweenChain;

  constructor(x = 0, y = 0) {
    super(globalScene, x, y);
    this.add([
      this.starterPassiveBgs,
      this.icon,
      ...this.shinyIcons,
      this.label,
      this.hiddenAbilityIcon,
      this.favoriteIcon,
      this.classicWinIcon,
      this.candyUpgradeIcon,
      this.candyUpgradeOverlayIcon,
    ]);
    this.once("destroy", () => this.#hop?.destroy());
  }

  /** What is not given is the best that the player has caught. */
  setSpecies(species: CritterSpecies, look: Partial<BestiaryAttrProps> = {}): void {
    const { gameData } = globalScene;
    const best = gameData.getSpeciesBestiaryAttrProps(species, gameData.getSpeciesDefaultBestiaryAttr(species, true));
    this.species = species;
    drawSpeciesIcon(this.icon, species, { ...best, ...look });
  }

  /** `starter` is the species whose candies and unlocks count for this one. */
  showMarks(isFavorite: boolean, starter = this.species): void {
    const { bestiaryData, starterData } = globalScene.gameData;
    const { caughtAttr } = bestiaryData[this.species.speciesId]!;
    const { passiveAttr, abilityAttr, classicWinCount } = starterData[starter.speciesId]!;
    const variants = getShinyVariants(caughtAttr);
    this.shinyIcons.forEach((star, i) =>
      star.setVisible(i < variants.length).setTint(getVariantTint(variants[i] ?? 0)),
    );
    this.starterPassiveBgs.setVisible(passiveAttr !== 0);
    this.hiddenAbilityIcon.setVisible(!!caughtAttr && !!(abilityAttr & AbilityAttr.ABILITY_HIDDEN));
    this.classicWinIcon.setVisible(classicWinCount > 0);
    this.favoriteIcon.setVisible(isFavorite);
    const hasCandy = globalScene.candyUpgradeDisplay === SHOWS_CANDY && hasUpgradeNotice(this.species);
    const colors = getCandyColors(starter.speciesId);
    [this.candyUpgradeIcon, this.candyUpgradeOverlayIcon].forEach((layer, i) =>
      layer.setVisible(hasCandy).setTint(Number.parseInt(colors[i]!, 16)),
    );
  }

  /** The icon hops while something can be bought, where the player prefers that to the candy. */
  setUpgradeAnimation(mayHop: boolean): void {
    const hops = mayHop && globalScene.candyUpgradeDisplay !== SHOWS_CANDY && hasUpgradeNotice(this.species);
    if (hops && !this.#hop) {
      const jump = (y: number, milliseconds: number) => ({
        targets: this.icon,
        y: { from: ICON_Y, to: y },
        duration: fixedInt(milliseconds),
        ease: "Cubic.easeOut",
        yoyo: true,
      });
      const tweens = [jump(-3, 125), jump(-1, 150)];
      this.#hop = globalScene.tweens.chain({ tweens, loop: -1, delay: randInt(50) * 5, loopDelay: 1000 });
    } else if (!hops && this.#hop) {
      this.#hop.stop();
      this.#hop = undefined;
      this.icon.y = ICON_Y;
    }
  }
}

/** The bestiary's cell also marks what its searches for two moves and two abilities have found. */
export class BestiaryCritterContainer extends StarterContainer {
  readonly eggMove1Icon = addMark(0, 12, "mystery_egg", 0.25);
  readonly tmMove1Icon = addMark(0, 12, "normal_memory", 0.25);
  readonly eggMove2Icon = addMark(7, 12, "mystery_egg", 0.25);
  readonly tmMove2Icon = addMark(7, 12, "normal_memory", 0.25);
  readonly passive1Icon = addMark(3, 3, "candy", 0.25);
  readonly passive2Icon = addMark(12, 3, "candy", 0.25);

  constructor(x = 0, y = 0) {
    super(x, y);
    this.add([this.eggMove1Icon, this.tmMove1Icon, this.eggMove2Icon, this.tmMove2Icon]);
    this.add([this.passive1Icon, this.passive2Icon]);
  }

  /** All but those of the searches. */
  hideMarks(): void {
    const candy = [this.candyUpgradeIcon, this.candyUpgradeOverlayIcon];
    const earned = [this.starterPassiveBgs, this.hiddenAbilityIcon, this.favoriteIcon, this.classicWinIcon];
    [this.label, ...this.shinyIcons, ...earned, ...candy].forEach((mark) => mark.setVisible(false));
  }
}
