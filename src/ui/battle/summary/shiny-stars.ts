import Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";
import { getVariantTint } from "../../../core/rules/variants";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { explain } from "./page";

const nameOf = (variant: number): string => t(`common:${["common", "rare", "epic"][variant]}Shiny`);

/** The mark of a shiny creature in its variant's colour; a fusion of two has one colour for each. */
export class ShinyStars extends Phaser.GameObjects.Container {
  readonly #own = globalScene.add.image(0, 0, "shiny_star").setOrigin(0).setInteractive();
  readonly #partner = globalScene.add.image(0, 0, "shiny_star_2").setOrigin(0);

  constructor(x = 0, y = 0) {
    super(globalScene, x, y);
    this.add([this.#own, this.#partner]).setScale(0.75);
  }

  show(critter: Critter): this {
    const areBothShiny = critter.isFusion() && critter.shiny && critter.fusionShiny;
    const tier = areBothShiny ? critter.variant : critter.getVariant();
    this.#own.setTexture(areBothShiny ? "shiny_star_1" : "shiny_star").setTint(getVariantTint(tier));
    this.#partner.setVisible(areBothShiny).setTint(getVariantTint(critter.fusionVariant));
    const tiers = nameOf(tier) + (areBothShiny ? `/${nameOf(critter.fusionVariant)}` : "");
    explain(this.#own, "", t("common:shinyOnHover") + (areBothShiny || tier ? ` (${tiers})` : ""));
    return this.setVisible(critter.isShiny());
  }
}
