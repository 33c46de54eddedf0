import { Gender } from "../../../core/enums/creature";
import { activeEryouSkinForSpecies, type EryouSkinDef } from "../../../eryou/skins/skins";
import { eryouSkinSpriteKey, eryouSkinTextureReady } from "../../../eryou/skins/textures";
import type { Critter } from "../../critter";

/** The texture keys of the skin that a creature wears; both absent when it wears none. */
export interface SkinKeys {
  front: string | null;
  back: string | null;
}

export function eryouSkin(critter: Critter, ignoreOverride: boolean): EryouSkinDef | null {
  try {
    return activeEryouSkinForSpecies(critter.getSpeciesForm(ignoreOverride).speciesId);
  } catch {
    return null;
  }
}

/** Settles once for each form which pictures are shown. While they are loading it stays open. */
export function lockEryouSkinKeys(critter: Critter): void {
  const { formIndex } = critter;
  if (critter.skinKeysLocked && critter.skinLockedFormIndex === formIndex) {
    return;
  }
  const skin = critter.eryouSkin();
  const isFemale = critter.getGender() === Gender.FEMALE;
  const keys: SkinKeys = {
    front: skin && eryouSkinSpriteKey(skin, isFemale, formIndex, false),
    back: skin && eryouSkinSpriteKey(skin, isFemale, formIndex, true),
  };
  const isReady = [keys.front, keys.back].every((key) => key === null || eryouSkinTextureReady(key));
  critter.skinKeysLocked = isReady ? keys : null;
  critter.skinLockedFormIndex = isReady ? formIndex : Number.NaN;
}

export function lockedSkinKey(critter: Critter, back: boolean): string | null {
  critter.lockEryouSkinKeys();
  return critter.skinKeysLocked?.[back ? "back" : "front"] ?? null;
}
