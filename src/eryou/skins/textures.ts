import type Phaser from "phaser";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { untilLoaded } from "../../core/rendering/late-atlases";
import { getCritterSpecies } from "../../data/species/all-species";
import type { SpeciesLook } from "../../data/species/assets";
import { equippedEryouSkin, type EryouSkinDef, eryouSkinDefs } from "./skins";

/** Skins are drawn finer than other creatures, and shown at this share of their size. */
export const ERYOU_SKIN_SCALE = 0.62;
const FRAME_RATE = { front: 7, back: 6 };

export const eryouSkinIconKey = (id: string): string => `skin_icon__${id}`;

export const skinKeyOf = (skin: EryouSkinDef, spriteId: string): string => `critter__skin__${skin.id}__${spriteId}`;

export function eryouSkinSpriteKey(skin: EryouSkinDef, look: SpeciesLook): string {
  return skinKeyOf(skin, spriteIdOf(skin, look));
}

export function eryouSkinAtlasPath(skin: EryouSkinDef, look: SpeciesLook): string {
  return `${skin.atlasRoot}/${spriteIdOf(skin, look).replaceAll("__", "/")}`;
}

function spriteIdOf({ speciesId }: EryouSkinDef, { formIndex = 0, ...look }: SpeciesLook): string {
  return getCritterSpecies(speciesId)!.getSpriteId({ ...look, formIndex: Math.max(formIndex || 0, 0) });
}

/** All its atlases: for each gender that looks different, each form, front and back. */
export function eryouSkinKeys(skin: EryouSkinDef): { key: string; atlasPath: string }[] {
  const { genderDiffs, forms } = getCritterSpecies(skin.speciesId)!;
  const formIndexes = [...new Set([0, ...forms.keys()])];
  return (genderDiffs ? [false, true] : [false]).flatMap((female) =>
    formIndexes.flatMap((formIndex) =>
      [false, true].map((back) => ({
        key: eryouSkinSpriteKey(skin, { female, formIndex, back }),
        atlasPath: eryouSkinAtlasPath(skin, { female, formIndex, back }),
      })),
    ),
  );
}

export const eryouSkinTextureReady = (key: string): boolean => globalScene.textures.exists(key);

/** For a screen's preview: the picture of the skin that the species wears, once it is there. */
export function eryouSkinKeyForSpecies(speciesId: SpeciesId, formIndex = 0, back = false): string | null {
  const skin = equippedEryouSkin(speciesId);
  const key = skin && eryouSkinSpriteKey(skin, { formIndex, back });
  return key && eryouSkinTextureReady(key) ? key : null;
}

/** Answers whether anything was missing. Starting the loader is the caller's. */
export function queueEryouSkinAtlases(skin: EryouSkinDef): boolean {
  const atlases = eryouSkinKeys(skin).filter(({ key }) => !eryouSkinTextureReady(key));
  const hasIcon = eryouSkinTextureReady(eryouSkinIconKey(skin.id));
  atlases.forEach(({ key, atlasPath }) => globalScene.loadCritterAtlas(key, atlasPath));
  if (!hasIcon) {
    globalScene.load.image(eryouSkinIconKey(skin.id), globalScene.getCachedUrl(`images/critter/${skin.iconPath}`));
  }
  return atlases.length > 0 || !hasIcon;
}

export function createEryouSkinAnims(skin: EryouSkinDef): void {
  const { anims, textures } = globalScene;
  for (const { key } of eryouSkinKeys(skin)) {
    const frameRate = key.includes("__back__") ? FRAME_RATE.back : FRAME_RATE.front;
    if (anims.exists(key)) {
      anims.get(key)!.frameRate = frameRate;
    } else if (textures.exists(key)) {
      const names = textures.get(key).getFrameNames();
      const frames = names.filter((name) => /^\d{4}\.png$/.test(name)).toSorted();
      anims.create({ key, frames: frames.map((frame) => ({ key, frame })), frameRate, repeat: -1 });
    }
  }
}

let pass: Promise<void> | null = null;

/** Fetches what is missing of all skins, and never fails: whoever lacks a picture shows the species' own. */
export function ensureEryouSkinTextures(): Promise<void> {
  return (pass ??= loadSkins().finally(() => (pass = null)));
}

export const prepareEryouSkins = (): void => void ensureEryouSkinTextures();

export const ensureEryouSkinsLoaded = (then: () => void): void => void ensureEryouSkinTextures().then(then);

async function loadSkins(): Promise<void> {
  if (eryouSkinDefs.filter(queueEryouSkinAtlases).length > 0) {
    globalScene.load.on("loaderror", noteFailure);
    await untilLoaded();
    globalScene.load.off("loaderror", noteFailure);
  }
  eryouSkinDefs.forEach(createEryouSkinAnims);
}

function noteFailure({ key, url }: Phaser.Loader.File): void {
  if (key.startsWith("skin_icon__")) {
    console.error("[ERYOU] 皮肤图标加载失败：", url);
  } else if (key.startsWith("critter__skin__")) {
    console.error("[ERYOU] 皮肤图集加载失败：", url);
  }
}
