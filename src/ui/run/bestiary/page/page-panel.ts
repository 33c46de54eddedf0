import { BestiaryAttr } from "../../../../core/bestiary-attr";
import { getVariantIcon, getVariantTint, type Variant } from "../../../../core/rules/variants";
import { addIcon, SpeciesPanel } from "../../../species-grid/species-panel";
import { getShinyVariants } from "../../../species-grid/unlocks";
import { getKnowledge, getShownFormName, Knowledge } from "../catches";
import type { Subject } from "./subject";

const VARIANTS: Variant[] = [0, 1, 2];

/** The page tells the more of a form the better the player knows it. */
export class PagePanel extends SpeciesPanel {
  readonly #coats = VARIANTS.map((i) => addIcon(72 + 10 * i, 90, 0.6, "shiny_icons", String(getVariantIcon(i))));

  constructor() {
    super();
    this.ofCaught.add(this.#coats);
  }

  draw(subject: Subject, back: boolean): void {
    const { species, look } = subject;
    const form = species.forms[look.formIndex] ?? species;
    const knowledge = getKnowledge(species, subject.caught ? look.formIndex : undefined);
    const isKnown = knowledge !== Knowledge.UNKNOWN;
    const isCaught = knowledge === Knowledge.CAUGHT;
    this.drawTitle(species.speciesId, isKnown ? species.name : "???", look.shiny);
    this.drawForm(isKnown ? form : null, getShownFormName(species, look.formIndex));
    this.uncaughtText.setVisible(!isCaught);
    this.ofCaught.setVisible(isCaught);
    this.tips.refill(() => isCaught && this.drawRecord(species, look.female, subject.starterId));
    this.#drawCoats(subject);
    this.portrait.sprite.setTint(knowledge);
    void this.portrait.show(species, look, back).then((hasAppeared) => hasAppeared && isCaught && form.cry());
  }

  #drawCoats({ species, caught, look }: Subject): void {
    const hasVariants = !!(species.getFullUnlocksData() & BestiaryAttr.VARIANT_3);
    const owned = getShinyVariants(caught);
    for (const variant of VARIANTS) {
      const dimmed = owned.includes(variant) ? Knowledge.SEEN : Knowledge.UNKNOWN;
      this.#coats[variant]!.setVisible(hasVariants || variant === 0).setTint(
        look.shiny && look.variant === variant ? getVariantTint(variant) : dimmed,
      );
    }
  }
}
