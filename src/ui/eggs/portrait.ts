import type Phaser from "phaser";
import { Gender } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { critterFx } from "../../core/rendering/sprite-fx";
import type { SpeciesLook } from "../../data/species/assets";
import type { Critter } from "../../field/critter";

const lookOf = ({ gender, formIndex, shiny, variant }: Critter): SpeciesLook => ({
  female: gender === Gender.FEMALE,
  formIndex,
  shiny,
  variant,
});

export const getPortraitKey = (critter: Critter): string => critter.getSpeciesForm().getSpriteKey(lookOf(critter));

/** Hidden until it shows somebody. */
export function addPortrait(x: number, y: number): Phaser.GameObjects.Sprite {
  const sprite = globalScene.initCritterSprite(globalScene.add.sprite(x, y, "critter__sub"), { ignoreOverride: true });
  critterFx(sprite).ignoreTimeTint = true;
  return sprite.setVisible(false);
}

/** Its front and its cry: one that joins no battle needs neither its back nor its moves. */
export function loadPortrait(critter: Critter): Promise<void> {
  return critter.getSpeciesForm().loadAssets({ ...lookOf(critter), startLoad: true });
}

export function showPortrait(sprite: Phaser.GameObjects.Sprite, critter: Critter): void {
  const spriteKey = getPortraitKey(critter);
  try {
    sprite.play(spriteKey);
  } catch (error) {
    console.error(`Failed to play animation for ${spriteKey}`, error);
  }
  Object.assign(critterFx(sprite), { spriteKey, shiny: critter.shiny, variant: critter.variant });
  sprite.setVisible(true);
}
