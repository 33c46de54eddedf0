import { Gender } from "../../core/enums/creature";
import type { Critter } from "../critter";

// Which pictures show the creature. Loading them, and mixing the colours of fused creatures, is still to come.

export function loadAssets(_critter: Critter, _ownForm: boolean): Promise<void> {
  return Promise.resolve();
}
export function queueEryouSkinAssets(_critter: Critter): void {}
export function populateVariantColorCache(_cacheKey: string, _experimental: boolean, _path: string): Promise<void> {
  return Promise.resolve();
}
export function updateFusionPalette(_critter: Critter, _ignoreOverride: boolean): void {}

export function getSpriteId(critter: Critter, ignoreOverride: boolean): string {
  return getFrontOrBackId(critter, false, ignoreOverride);
}
export function getBattleSpriteId(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  return getFrontOrBackId(critter, back, ignoreOverride);
}
export function getSpriteKey(critter: Critter, ignoreOverride: boolean): string {
  return `critter__${critter.getSpriteId(ignoreOverride)}`;
}
export function getBattleSpriteKey(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  return `critter__${critter.getBattleSpriteId(back, ignoreOverride)}`;
}
export function getSpriteAtlasPath(critter: Critter, ignoreOverride: boolean): string {
  return getAtlasPath(critter.getSpriteId(ignoreOverride));
}
export function getBattleSpriteAtlasPath(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  return getAtlasPath(critter.getBattleSpriteId(back, ignoreOverride));
}

function getFrontOrBackId(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  const form = critter.getSpeciesForm(ignoreOverride);
  const isFemale = critter.getGender(ignoreOverride) === Gender.FEMALE;
  return form.getSpriteId(isFemale, form.formIndex, critter.shiny, critter.variant, back);
}

function getAtlasPath(spriteId: string): string {
  return `${/_[1-3]$/.test(spriteId) ? "variant/" : ""}${spriteId.replaceAll("__", "/")}`;
}

export function getFusionSpriteId(critter: Critter, ignoreOverride: boolean): string {
  return critter.getFusionBattleSpriteId(false, ignoreOverride);
}
export function getFusionBattleSpriteId(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  const form = critter.getFusionSpeciesForm(ignoreOverride)!;
  const isFemale = critter.getFusionGender(ignoreOverride) === Gender.FEMALE;
  return form.getSpriteId(isFemale, form.formIndex, critter.fusionShiny, critter.fusionVariant, back);
}
export function getFusionBattleSpriteKey(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  return `critter__${critter.getFusionBattleSpriteId(back, ignoreOverride)}`;
}
export function getFusionBattleSpriteAtlasPath(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  return critter.getFusionBattleSpriteId(back, ignoreOverride).replaceAll("__", "/");
}

export function getIconAtlasKey(critter: Critter, ignoreOverride: boolean): string {
  const form = critter.getSpeciesForm(ignoreOverride);
  return form.getIconAtlasKey(form.formIndex, critter.shiny, critter.variant);
}
export function getIconId(critter: Critter, ignoreOverride: boolean): string {
  const form = critter.getSpeciesForm(ignoreOverride);
  const isFemale = critter.getGender(ignoreOverride) === Gender.FEMALE;
  return form.getIconId(isFemale, form.formIndex, critter.shiny, critter.variant);
}
export function getFusionIconAtlasKey(critter: Critter, ignoreOverride: boolean): string {
  const form = critter.getFusionSpeciesForm(ignoreOverride)!;
  return form.getIconAtlasKey(form.formIndex, critter.fusionShiny, critter.fusionVariant);
}
export function getFusionIconId(critter: Critter, ignoreOverride: boolean): string {
  const form = critter.getFusionSpeciesForm(ignoreOverride)!;
  const isFemale = critter.getFusionGender(ignoreOverride) === Gender.FEMALE;
  return form.getIconId(isFemale, form.formIndex, critter.fusionShiny, critter.fusionVariant);
}
