import type Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { BestiaryAttrProps } from "../../save/collection/bestiary";

/** A rare coat that has no icon of its own is shown in the ordinary one. */
export function drawSpeciesIcon(
  icon: Phaser.GameObjects.Image,
  species: CritterSpecies,
  look: BestiaryAttrProps,
): void {
  const iconOf = (shiny: boolean): [atlas: string, frame: string] => [
    species.getIconAtlasKey({ ...look, shiny }),
    species.getIconId({ ...look, shiny }),
  ];
  const [atlas, frame] = iconOf(look.shiny);
  const { textures } = globalScene;
  if (look.shiny && !(textures.exists(atlas) && textures.get(atlas).has(frame))) {
    console.log(`${species.name}'s variant icon does not exist. Replacing with default.`);
    icon.setTexture(...iconOf(false));
  } else {
    icon.setTexture(atlas, frame);
  }
}
