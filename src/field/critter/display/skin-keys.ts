import { ask } from "../../../battle/moments";
import { Gender } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../critter";

/** Another look that the player has chosen for a species. */
export interface Skin {
  /** Of the size in which its pictures are drawn. */
  scale: number;
  spriteKey(isFemale: boolean, formIndex: number, back: boolean): string;
  atlasPath(isFemale: boolean, formIndex: number, back: boolean): string;
  /** Answers whether anything was missing. Starting the loader is the caller's. */
  queueAtlases(): boolean;
  createAnims(): void;
}

/** The texture keys of the skin that a creature wears; both absent when it wears none. */
export interface SkinKeys {
  front: string | null;
  back: string | null;
  scale: number;
}

export function getSkin(critter: Critter, ignoreOverride: boolean): Skin | null {
  return ask("skin", { species: critter.getSpeciesForm(ignoreOverride).speciesId }) ?? null;
}

/** Settles once for each form which pictures are shown. While they are loading it stays open. */
export function lockSkinKeys(critter: Critter): void {
  const { formIndex } = critter;
  if (critter.skinKeysLocked && critter.skinLockedFormIndex === formIndex) {
    return;
  }
  const skin = critter.getSkin();
  const isFemale = critter.getGender() === Gender.FEMALE;
  const keys: SkinKeys = {
    front: skin && skin.spriteKey(isFemale, formIndex, false),
    back: skin && skin.spriteKey(isFemale, formIndex, true),
    scale: skin?.scale ?? 1,
  };
  const isReady = [keys.front, keys.back].every((key) => key === null || globalScene.textures.exists(key));
  critter.skinKeysLocked = isReady ? keys : null;
  critter.skinLockedFormIndex = isReady ? formIndex : Number.NaN;
}

export function lockedSkinKey(critter: Critter, back: boolean): string | null {
  critter.lockSkinKeys();
  return critter.skinKeysLocked?.[back ? "back" : "front"] ?? null;
}
