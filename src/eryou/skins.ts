import type { SpeciesId } from "../core/enums/species-id";

// Skins that replace a species' pictures in Eryou runs. None can be worn yet.

export interface EryouSkinDef {
  id: string;
  speciesId: SpeciesId;
}

/** Begins to fetch their pictures. */
export function prepareEryouSkins(): void {}

export function activeEryouSkinForSpecies(_species: SpeciesId): EryouSkinDef | null {
  return null;
}

export function eryouSkinSpriteKey(skin: EryouSkinDef, female: boolean, formIndex: number, back: boolean): string {
  return `eryou_skin__${skin.id}__${formIndex}${female ? "__female" : ""}${back ? "__back" : ""}`;
}

export function eryouSkinTextureReady(_key: string): boolean {
  return false;
}

export function eryouSkinAtlasPath(skin: EryouSkinDef, female: boolean, formIndex: number, back: boolean): string {
  return eryouSkinSpriteKey(skin, female, formIndex, back).replaceAll("__", "/");
}

/** Answers whether anything is still to be fetched. */
export function queueEryouSkinAtlases(_skin: EryouSkinDef): boolean {
  return false;
}

export function createEryouSkinAnims(_skin: EryouSkinDef): void {}
