import type Phaser from "phaser";
import { critterFx } from "../core/rendering/sprite-fx";
import { getTypeRgb } from "../core/rules/type-chart";
import type { Critter } from "../field/critter";

/** Gives a sprite that stands outside of its creature the creature's colours, whatever the hour. */
export function wearColorsOf(sprite: Phaser.GameObjects.Sprite, critter: Critter): void {
  const own = critterFx(critter.getSprite());
  const isTransformed = !!critter.summonData?.speciesForm;
  Object.assign(critterFx(sprite), {
    lucaraColor: getTypeRgb(critter.getLucaraType()),
    isLucaralized: critter.isLucaralized,
    ignoreTimeTint: true,
    spriteKey: critter.getSpriteKey(),
    shiny: critter.shiny,
    variant: critter.variant,
    spriteColors: (isTransformed && own.spriteColorsBase) || own.spriteColors,
    fusionSpriteColors: (isTransformed && own.fusionSpriteColorsBase) || own.fusionSpriteColors,
  });
}

/** The sprite shows the creature from the front, in its colours. */
export function playShape(sprite: Phaser.GameObjects.Sprite, critter: Critter): void {
  wearColorsOf(sprite, critter);
  const key = critter.getSpriteKey(true);
  if (sprite.scene.anims.exists(key)) {
    sprite.play(key);
  } else {
    console.error(`Failed to play animation for ${key}`);
  }
}
