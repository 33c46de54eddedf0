import type Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { BestiaryAttrProps } from "../../save/game-data/bestiary";

/** A rare coat that has no icon of its own is shown in the ordinary one. */
export function drawSpeciesIcon(
  icon: Phaser.GameObjects.Image,
  species: CritterSpecies,
  { female, formIndex, shiny, variant }: BestiaryAttrProps,
): void {
  const iconOf = (isShiny: boolean): [atlas: string, frame: string] => [
    species.getIconAtlasKey(formIndex, isShiny, variant),
    species.getIconId(female, formIndex, isShiny, variant),
  ];
  const [atlas, frame] = iconOf(shiny);
  const { textures } = globalScene;
  if (shiny && !(textures.exists(atlas) && textures.get(atlas).has(frame))) {
    console.log(`${species.name}'s variant icon does not exist. Replacing with default.`);
    icon.setTexture(...iconOf(false));
  } else {
    icon.setTexture(atlas, frame);
  }
}
