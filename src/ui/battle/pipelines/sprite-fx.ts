import type Phaser from "phaser";
import type { Rgb } from "../../../core/colors";

/** What the field's picture needs to know of a sprite. */
export interface FieldFx {
  /** How much of the terrain's colour is mixed in. */
  terrainColorRatio: number;
}

export interface CritterFx {
  tone: [red: number, green: number, blue: number, gray: number];
  hasShadow: boolean;
  ignoreOverride: boolean;
  lucaraColor: Rgb | null;
  isLucaralized: boolean;
}

const fields = new WeakMap<Phaser.GameObjects.Sprite, FieldFx>();
const critters = new WeakMap<Phaser.GameObjects.Sprite, CritterFx>();

export function fieldFx(sprite: Phaser.GameObjects.Sprite): FieldFx {
  let fx = fields.get(sprite);
  if (!fx) {
    fx = { terrainColorRatio: 0 };
    fields.set(sprite, fx);
  }
  return fx;
}

export function useFieldPipeline(sprite: Phaser.GameObjects.Sprite, terrainColorRatio: number): void {
  fieldFx(sprite).terrainColorRatio = terrainColorRatio;
}

export function useCritterPipeline(sprite: Phaser.GameObjects.Sprite, fx: CritterFx): void {
  critters.set(sprite, fx);
}

export function critterFx(sprite: Phaser.GameObjects.Sprite): CritterFx {
  let fx = critters.get(sprite);
  if (!fx) {
    fx = { tone: [0, 0, 0, 0], hasShadow: false, ignoreOverride: false, lucaraColor: null, isLucaralized: false };
    critters.set(sprite, fx);
  }
  return fx;
}
