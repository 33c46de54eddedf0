import { type Variant, variantColorCache, variantData, type VariantTree } from "../../core/rules/variants";
import { fetchFile } from "../../core/platform/requests";
import { dropStandIn, reportFailedFile } from "../../core/rendering/failed-files";
import { findInPacks } from "../../loading/packs";
import { noteRequest } from "../../loading/passing-files";
import type { BattleScene } from "../battle-scene";

type StarterColors = Record<number, [icon: string, overlay: string]>;

/** Tints of each starter's candies; empty until they are loaded. */
export const starterColors: StarterColors = {};
let hasStarterColors = false;

/** Sprites that exist in the experimental set. */
const expSpriteKeys: string[] = [];

export function cachedFetch(scene: BattleScene, url: string): Promise<Response> {
  const packed = findInPacks(url);
  if (packed) {
    return Promise.resolve(new Response(packed));
  }
  const hash = scene.game.manifest?.[`/${url.replace(/^\.\//, "")}`];
  return fetchFile(hash ? `${url}?t=${hash}` : url);
}

/** A file that can't be had or read must not hold up the game: its table stays empty. */
async function fetchTable<T extends object>(scene: BattleScene, url: string, empty: T): Promise<T> {
  try {
    const response = await scene.cachedFetch(url);
    if (response.ok) {
      return (await response.json()) as T;
    }
  } catch {
    // Told below, like a file that is missing.
  }
  reportFailedFile(url);
  return empty;
}

export async function initVariantData(scene: BattleScene): Promise<void> {
  const list = await fetchTable<VariantTree>(scene, "./images/critter/variant/_masterlist.json", {});
  for (const key of Object.keys(variantData)) {
    delete variantData[key];
  }
  Object.assign(variantData, list);
  if (scene.experimentalSprites) {
    const experimental = (list.exp ?? {}) as VariantTree;
    for (const [key, entry] of Object.entries(experimental)) {
      if (key !== "back" && key !== "female" && key in list) {
        variantData[key] = entry;
      }
    }
  }
}

export function initExpSprites(scene: BattleScene): void {
  if (expSpriteKeys.length === 0) {
    void fetchTable<string[]>(scene, "./exp-sprites.json", []).then((keys) => {
      if (Array.isArray(keys)) {
        expSpriteKeys.push(...keys);
      }
    });
  }
}

const SPRITE_KEY = /^critter_?_(back__)?(shiny__)?(female__)?(\d+)(-.*?)?(?:_[1-3])?$/;

export function hasExpSprite(key: string): boolean {
  const found = SPRITE_KEY.exec(key);
  if (!found) {
    return false;
  }
  const [, back, shiny, female, species, form] = found;
  return expSpriteKeys.includes(`${species}${shiny ? "s" : ""}${back ? "b" : ""}${female ? "f" : ""}${form ?? ""}`);
}

export function loadCritterAtlas(
  scene: BattleScene,
  key: string,
  atlasPath: string,
  experimental = scene.experimentalSprites,
): void {
  const isVariant = atlasPath.includes("variant/") || /_[0-3]$/.test(atlasPath);
  const exp = experimental && scene.hasExpSprite(key) ? "exp/" : "";
  const path = `images/critter/${isVariant ? "variant/" : ""}${exp}${atlasPath.replace("variant/", "")}`;
  dropStandIn(scene, key);
  if (scene.textures.exists(key)) {
    noteRequest(key, path);
    return;
  }
  scene.load.atlas(key, scene.getCachedUrl(`${path}.png`), scene.getCachedUrl(`${path}.json`));
}

export async function loadCritterVariantAssets(
  scene: BattleScene,
  key: string,
  fileRoot: string,
  variant: Variant | undefined,
): Promise<void> {
  const path = scene.experimentalSprites && scene.hasExpSprite(key) ? `exp/${fileRoot}` : fileRoot;
  let entry: unknown = variantData;
  for (const part of path.split("/")) {
    entry = (entry as Record<string, unknown> | undefined)?.[part];
  }
  const codes = entry as Record<number, number> | undefined;
  if (variant === undefined || codes?.[variant] !== 1 || Object.hasOwn(variantColorCache, key)) {
    return;
  }
  variantColorCache[key] = await fetchTable(scene, `./images/critter/variant/${path}.json`, {});
}

export async function initStarterColors(scene: BattleScene): Promise<void> {
  if (!hasStarterColors) {
    Object.assign(starterColors, await fetchTable<StarterColors>(scene, "./starter-colors.json", {}));
    hasStarterColors = true;
  }
}

/** Textures and cries that somebody still needs. */
export function getActiveKeys(scene: BattleScene): string[] {
  return [...scene.getPlayerParty(), ...scene.getEnemyParty()].flatMap((critter) => [
    critter.getSpriteKey(true),
    ...(critter.isPlayer() ? [critter.getBattleSpriteKey(critter.isPlayer(), true)] : []),
    critter.species.getCryKey(critter.formIndex),
    ...(critter.fusionSpecies ? [critter.fusionSpecies.getCryKey(critter.fusionFormIndex)] : []),
  ]);
}
