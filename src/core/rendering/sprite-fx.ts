import type Phaser from "phaser";
import type { Rgb } from "../colors";
import type { Variant } from "../rules/variants";

/** What the field's picture needs to know of a sprite. Its owners change it at will. */
export interface FieldFx {
  /** The bottom part of the texture that takes the terrain's hue, from 0 to 1. */
  terrainColorRatio: number;
  /** It keeps its colours at night, as in menus. */
  ignoreTimeTint?: boolean;
}

/** Red, green, blue and alpha, from 0 to 255. */
type Color = readonly number[];

export interface CritterFx {
  /** The first three from 0 to 255 are added to the colour, after `gray`, from 0 to 1, has taken its share of it. */
  tone: [red: number, green: number, blue: number, gray: number];
  hasShadow: boolean;
  /** Field pixels by which the shadow lies lower. */
  yShadowOffset?: number;
  /** Prefers the palette of the creature's own form to that of a borrowed one. */
  ignoreOverride: boolean;
  lucaraColor: Rgb | null;
  isLucaralized: boolean;
  ignoreTimeTint?: boolean;
  /** Which palette a sprite wears that stands in no creature. */
  spriteKey?: string;
  shiny?: boolean;
  variant?: Variant;
  /** Colours of a fused creature, and what becomes of each. */
  spriteColors?: readonly Color[];
  fusionSpriteColors?: readonly Color[];
  spriteColorsBase?: readonly Color[];
  fusionSpriteColorsBase?: readonly Color[];
}

const records = new WeakMap<Phaser.GameObjects.Sprite, FieldFx & CritterFx>();

function recordOf(sprite: Phaser.GameObjects.Sprite): FieldFx & CritterFx {
  let record = records.get(sprite);
  if (!record) {
    record = {
      terrainColorRatio: 0,
      tone: [0, 0, 0, 0],
      hasShadow: false,
      ignoreOverride: false,
      lucaraColor: null,
      isLucaralized: false,
    };
    records.set(sprite, record);
  }
  return record;
}

export const fieldFx = (sprite: Phaser.GameObjects.Sprite): FieldFx => recordOf(sprite);
export const critterFx = (sprite: Phaser.GameObjects.Sprite): CritterFx => recordOf(sprite);

export function useFieldPipeline(sprite: Phaser.GameObjects.Sprite, terrainColorRatio: number): void {
  recordOf(sprite).terrainColorRatio = terrainColorRatio;
  draw(sprite, "FieldSprite");
}

export function useCritterPipeline(sprite: Phaser.GameObjects.Sprite, fx: CritterFx): void {
  Object.assign(recordOf(sprite), fx);
  draw(sprite, "Sprite");
}

/** Does nothing where nothing is drawn. */
function draw(sprite: Phaser.GameObjects.Sprite, pipeline: string): void {
  sprite.setRenderNodeRole("Submitter", "SpriteSubmitter");
  sprite.setRenderNodeRole("BatchHandler", pipeline);
}
