import Phaser from "phaser";
import { TextStyle } from "../../../../core/enums/text-style";
import { WindowVariant } from "../../../../core/enums/ui";
import { globalScene } from "../../../../core/global-scene";
import { padInt } from "../../../../core/numbers";
import { getLocalizedAtlasKey } from "../../../../core/text/localized-sprites";
import type { CritterSpecies } from "../../../../data/species/critter-species";
import type { BestiaryAttrProps } from "../../../../save/collection/bestiary";
import { Portrait } from "../../../species-grid/portrait";
import { addIcon, drawTypes } from "../../../species-grid/species-panel";
import { squeezeToFit } from "../../../text/fit";
import { addTextObject } from "../../../text/text";
import { addWindow } from "../../../window";
import { getKnowledge, getShownFormName, Knowledge, say } from "../catches";

const TEXT_WIDTH = 62;

/** The species or form under the cursor, in the lower left corner. */
export class Preview extends Phaser.GameObjects.Container {
  readonly portrait = new Portrait(101, 174, 74, 74);
  readonly #number = addTextObject(8, 101, "", TextStyle.WINDOW, { fontSize: "64px" });
  readonly #name = addTextObject(8, 111, "", TextStyle.WINDOW);
  readonly #form = addTextObject(8, 127, "", TextStyle.WINDOW, { fontSize: "48px" });
  readonly #types = [8, 26].map((x) => addIcon(x, 138, 0.5, getLocalizedAtlasKey("types")));

  constructor() {
    super(globalScene);
    const window = addWindow(1, 95, 140, 84, { variant: WindowVariant.THIN });
    this.add([window, this.portrait, this.#number, this.#name, this.#form, ...this.#types]);
  }

  show(species: CritterSpecies, look: BestiaryAttrProps): void {
    const { formIndex } = look;
    const isKnown = getKnowledge(species) !== Knowledge.UNKNOWN;
    const knowledge = getKnowledge(species, formIndex);
    const form = knowledge === Knowledge.UNKNOWN ? null : (species.forms[formIndex] ?? species);
    this.#number.setText(say("critterNumber") + padInt(species.speciesId, 4));
    squeezeToFit(this.#name.setText(isKnown ? species.name : "???"), TEXT_WIDTH);
    squeezeToFit(this.#form.setText(form ? getShownFormName(species, formIndex) : ""), TEXT_WIDTH);
    drawTypes(this.#types, form);
    this.portrait.sprite.setTint(knowledge);
    void this.portrait.show(species, look);
  }

  clear(): void {
    [this.#number, this.#name, this.#form].forEach((text) => text.setText(""));
    drawTypes(this.#types, null);
    this.portrait.hide();
  }
}
