import { loadMoveAnimAssets } from "../../../anims/anim-assets";
import { initMoveAnim } from "../../../anims/anim-records";
import { Gender } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { type Variant, variantColorCache, variantData } from "../../../core/rules/variants";
import { rgbHexToRgba } from "../../../core/colors";
import { isLineGone, untilLineIsBack } from "../../../core/platform/requests";
import { debugLog } from "../../../core/debug-log";
import { lacksPicture } from "../../../core/rendering/failed-files";
import { critterFx } from "../../../core/rendering/sprite-fx";
import { createNumberedAnimation, untilLoaded } from "../../../core/rendering/late-atlases";
import { getSpriteAtlasPath as getSpriteAtlasPathOf, type SpeciesLook } from "../../../data/species/assets";
import type { Critter } from "../../critter";
import { blendPalette, type Color, mergeByHue, quantize } from "./fusion-palette";

const FRAME_RATE = 12;

/** Fetches whatever shows and voices the creature; `ownForm` false takes a borrowed appearance. */
export async function loadAssets(critter: Critter, ownForm: boolean): Promise<void> {
  const moves = critter.getMoveset().flatMap((move) => (move ? [move.moveId] : []));
  await Promise.allSettled(moves.map(initMoveAnim));
  await loadMoveAnimAssets(moves);
  critter.queueSkinAssets();
  void critter.getSpeciesForm(ownForm).loadAssets(lookOf(critter, ownForm));
  const partner = critter.getFusionSpeciesForm(ownForm);
  if (critter.isPlayer() || partner) {
    const key = critter.getBattleSpriteKey(true, ownForm);
    globalScene.loadCritterAtlas(key, critter.getBattleSpriteAtlasPath(true, ownForm));
  }
  if (partner) {
    void partner.loadAssets(lookOfPartner(critter, ownForm));
    const key = critter.getFusionBattleSpriteKey(true, ownForm);
    globalScene.loadCritterAtlas(key, critter.getFusionBattleSpriteAtlasPath(true, ownForm));
  }
  await untilLoaded();
  if (!critter.scene) {
    return;
  }
  const backKey = critter.getBattleSpriteKey(true, ownForm);
  if (critter.isPlayer() && globalScene.textures.exists(backKey)) {
    createNumberedAnimation(backKey, FRAME_RATE);
  }
  critter.playAnim();
  if (critter.shiny) {
    await Promise.all((critter.isPlayer() ? [false, true] : [false]).map((back) => loadVariantColors(critter, back)));
  }
  critter.updateFusionPalette();
  if (critter.summonData?.speciesForm) {
    critter.updateFusionPalette(true);
  }
  if (isLineGone() && lacksPicture(globalScene, critter.getBattleSpriteKey(critter.isPlayer(), ownForm))) {
    // Until then a doll stands in its place.
    void untilLineIsBack().then(() => critter.scene && critter.loadAssets(ownForm));
  }
}

async function loadVariantColors(critter: Critter, back: boolean): Promise<void> {
  const key = critter.getBattleSpriteKey(back);
  const path = critter
    .getBattleSpriteAtlasPath(back)
    .replace("variant/", "")
    .replace(/_[1-3]$/, "");
  let entry: unknown = variantData;
  for (const step of path.split("/")) {
    entry = (entry as Record<string, unknown> | undefined)?.[step];
  }
  if ((entry as number[] | undefined)?.[critter.variant] === 1 && !Object.hasOwn(variantColorCache, key)) {
    await critter.populateVariantColorCache(
      key,
      globalScene.experimentalSprites && globalScene.hasExpSprite(key),
      path,
    );
  }
}

export async function populateVariantColorCache(cacheKey: string, experimental: boolean, path: string): Promise<void> {
  const url = `./images/critter/variant/${experimental ? "exp/" : ""}${path}.json`;
  try {
    const response = await globalScene.cachedFetch(url);
    if (response.ok) {
      variantColorCache[cacheKey] = await response.json();
      return;
    }
    console.warn(`Could not load ${url}!`, response.status, response.statusText);
  } catch (error) {
    console.warn(`Could not load ${url}!`, error);
  }
  if (experimental) {
    await populateVariantColorCache(cacheKey, false, path);
  }
}

export function queueSkinAssets(critter: Critter): void {
  const skin = critter.getSkin();
  if (skin?.queueAtlases()) {
    globalScene.load.once("complete", () => skin.createAnims());
  } else if (skin) {
    skin.createAnims();
  }
}

export function getSpriteId(critter: Critter, ignoreOverride: boolean): string {
  return getFrontOrBackId(critter, false, ignoreOverride);
}
export function getBattleSpriteId(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  return getFrontOrBackId(critter, back, ignoreOverride);
}
export function getSpriteKey(critter: Critter, ignoreOverride: boolean): string {
  return critter.getBattleSpriteKey(false, ignoreOverride);
}
export function getBattleSpriteKey(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  return critter.lockedSkinKey(back) ?? `critter__${critter.getBattleSpriteId(back, ignoreOverride)}`;
}
export function getSpriteAtlasPath(critter: Critter, ignoreOverride: boolean): string {
  return critter.getBattleSpriteAtlasPath(false, ignoreOverride);
}
export function getBattleSpriteAtlasPath(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  const skin = critter.lockedSkinKey(back) && critter.getSkin();
  return skin
    ? skin.atlasPath(critter.getGender() === Gender.FEMALE, critter.formIndex, back)
    : getSpriteAtlasPathOf(critter.getBattleSpriteId(back, ignoreOverride));
}

function lookOf(critter: Critter, ignoreOverride: boolean): SpeciesLook {
  const { formIndex } = critter.getSpeciesForm(ignoreOverride);
  const { shiny, variant } = critter;
  return { female: critter.getGender(ignoreOverride) === Gender.FEMALE, formIndex, shiny, variant };
}
function lookOfPartner(critter: Critter, ignoreOverride: boolean): SpeciesLook {
  const { formIndex } = critter.getFusionSpeciesForm(ignoreOverride)!;
  const { fusionShiny: shiny, fusionVariant: variant } = critter;
  return { female: critter.getFusionGender(ignoreOverride) === Gender.FEMALE, formIndex, shiny, variant };
}

function getFrontOrBackId(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  return critter.getSpeciesForm(ignoreOverride).getSpriteId({ ...lookOf(critter, ignoreOverride), back });
}

export function getFusionSpriteId(critter: Critter, ignoreOverride: boolean): string {
  return critter.getFusionBattleSpriteId(false, ignoreOverride);
}
export function getFusionBattleSpriteId(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  const look = { ...lookOfPartner(critter, ignoreOverride), back };
  return critter.getFusionSpeciesForm(ignoreOverride)!.getSpriteId(look);
}
export function getFusionBattleSpriteKey(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  return `critter__${critter.getFusionBattleSpriteId(back, ignoreOverride)}`;
}
export function getFusionBattleSpriteAtlasPath(critter: Critter, back: boolean, ignoreOverride: boolean): string {
  return critter.getFusionBattleSpriteId(back, ignoreOverride).replaceAll("__", "/");
}

export function getIconAtlasKey(critter: Critter, ignoreOverride: boolean): string {
  return critter.getSpeciesForm(ignoreOverride).getIconAtlasKey(lookOf(critter, ignoreOverride));
}
export function getIconId(critter: Critter, ignoreOverride: boolean): string {
  return critter.getSpeciesForm(ignoreOverride).getIconId(lookOf(critter, ignoreOverride));
}
export function getFusionIconAtlasKey(critter: Critter, ignoreOverride: boolean): string {
  return critter.getFusionSpeciesForm(ignoreOverride)!.getIconAtlasKey(lookOfPartner(critter, ignoreOverride));
}
export function getFusionIconId(critter: Critter, ignoreOverride: boolean): string {
  return critter.getFusionSpeciesForm(ignoreOverride)!.getIconId(lookOfPartner(critter, ignoreOverride));
}

/** Gives a fused creature's sprites their partner's colours. */
export function updateFusionPalette(critter: Critter, ignoreOverride: boolean): void {
  const sprites = [critter.getSprite(), critter.getTintSprite()].filter((sprite) => !!sprite);
  const suffix = ignoreOverride && critter.summonData?.speciesForm ? "Base" : "";
  const store = (spriteColors: Color[], fusionSpriteColors: Color[]): void =>
    sprites.forEach((sprite) =>
      Object.assign(critterFx(sprite), {
        [`spriteColors${suffix}`]: spriteColors,
        [`fusionSpriteColors${suffix}`]: fusionSpriteColors,
      }),
    );
  const partner = critter.getFusionSpeciesForm(ignoreOverride);
  if (!partner) {
    store([], []);
    return;
  }
  const frontKey = critter.getSpriteKey(ignoreOverride);
  const partnerKey = `critter__${critter.getFusionBattleSpriteId(false, ignoreOverride)}`;
  const readBothSides = (key: string, variant: Variant | null): TexturePixel[] =>
    [key, key.replace("critter__", "critter__back__")].flatMap((texture) => readColors(texture, variant));
  const own = readBothSides(frontKey, critter.shiny ? critter.variant : null);
  const others = readBothSides(partnerKey, critter.fusionShiny ? critter.fusionVariant : null);
  const isSeen = ([red, green, blue]: Color): boolean => red! + green! + blue! > 0;
  const samples = others.filter(({ original }) => isSeen(original)).map(({ shown }) => shown);
  if (!samples.length) {
    debugLog("battle", "Failed to create fusion palette");
    return;
  }
  const spriteColors = [...new Map(own.map(({ shown }) => [shown.slice(0, 3).join(), shown])).values()];
  const ownPalette = mergeByHue(quantize(own.map(({ original }) => original).filter(isSeen)));
  store(spriteColors, blendPalette(spriteColors, ownPalette, mergeByHue(quantize(samples))));
}

interface TexturePixel {
  original: Color;
  /** After the variant's own colours. */
  shown: Color;
}

/** Every visible point of a texture's first frame. Only a shiny creature has a variant. */
function readColors(key: string, variant: Variant | null): TexturePixel[] {
  if (!globalScene.textures.exists(key)) {
    return [];
  }
  const frame = globalScene.textures.getFrame(key, globalScene.textures.get(key).getFrameNames()[0]);
  const canvas = document.createElement("canvas");
  canvas.width = frame.cutWidth;
  canvas.height = frame.cutHeight;
  const context = canvas.getContext("2d")!;
  const { cutX, cutY, cutWidth, cutHeight } = frame;
  const image = frame.source.image as CanvasImageSource;
  context.drawImage(image, cutX, cutY, cutWidth, cutHeight, 0, 0, cutWidth, cutHeight);
  const { data } = context.getImageData(0, 0, cutWidth, cutHeight);
  const map = variant === null ? undefined : variantColorCache[key]?.[variant];
  const pixels: TexturePixel[] = [];
  for (let i = 0; i < data.length; i += 4) {
    const original = [...data.subarray(i, i + 4)];
    if (original[3]) {
      const hex = original
        .slice(0, 3)
        .map((channel) => channel.toString(16).padStart(2, "0"))
        .join("");
      const replacement = map?.[hex];
      const shown = replacement ? [...Object.values(rgbHexToRgba(replacement)).slice(0, 3), original[3]] : original;
      pixels.push({ original, shown });
    }
  }
  return pixels;
}
