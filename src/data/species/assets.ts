/*
 * Turns a species and a look into the names of its pictures, icons and cries, and loads, animates
 * and plays what those names stand for. The sprite id uses two underscores for folders; it serves
 * as the path into variantData and, once rewritten, as the path of the atlas. loadAssets queues
 * files with the scene's loader and makes the animation when they have come; generateCandyColors
 * reads the loaded texture, so it has to come after that.
 */
import type { AnySound } from "../../battle/scene/sounds";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { type Variant, type VariantSet, type VariantTree, variantData } from "../../core/rules/variants";
import { getCritterSpecies } from "./all-species";
import type { CritterSpeciesForm } from "./critter-species";
import { clampFormIndex } from "./forms";
import { getMainColors } from "./main-colors";
import { IDS_PER_REGION } from "./regions";

/** Codes of the variant masterlist. */
const NO_VARIANT = 0;
const OWN_SHEET = 2;

/** Which of the pictures of a species; without a form, the record's own. */
export interface SpeciesLook {
  female?: boolean;
  formIndex?: number;
  shiny?: boolean;
  variant?: Variant;
  back?: boolean;
}

/**
 * Take species 25 with the variant set [0, 1, 2]: shiny variant 0 gives shiny__25, variant 1 gives
 * plain 25, and variant 2 gives 25_3, a sheet of its own. Without a set, a shiny look gives
 * shiny__25 for each variant. The back pictures are looked up in a set of their own.
 */
export function getSpriteId(
  species: CritterSpeciesForm,
  { female, formIndex = species.formIndex, shiny, variant = 0, back }: SpeciesLook = {},
): string {
  const formKey = species.getFormSpriteKey(formIndex);
  const isFemale = species.genderDiffs && female && formKey !== "mega" && formKey !== "colossize";
  const base = `${isFemale ? "female__" : ""}${species.speciesId}${formKey && `-${formKey}`}`;
  const backPrefix = back ? "back__" : "";

  const variants = findVariantSet(`${backPrefix}${base}`);
  const isPlainShiny = shiny && (!variants || (variant === 0 && !variants[0]));
  const hasOwnSheet = shiny && variants?.[variant] === OWN_SHEET;
  return `${backPrefix}${isPlainShiny ? "shiny__" : ""}${base}${hasOwnSheet ? `_${variant + 1}` : ""}`;
}

/**
 * Walks one level down per folder: back__female__25 is looked up as back, then female, then 25. A
 * missing step, or a list met too early, ends in undefined, which counts as having no variants.
 */
function findVariantSet(spriteId: string): VariantSet | undefined {
  let node: VariantTree | VariantSet | undefined = variantData;
  for (const step of spriteId.split("__")) {
    node = Array.isArray(node) ? undefined : node?.[step];
  }
  return Array.isArray(node) ? node : undefined;
}

/**
 * 25_2 becomes variant/25_2 and back__25_2 becomes variant/back/25_2, while back__1 becomes just
 * back/1: the pattern asks for a character other than an underscore before the last one.
 */
export function getSpriteAtlasPath(spriteId: string): string {
  // Two underscores come before a folder's file, as in "back__1".
  return `${/[^_]_[1-3]$/.test(spriteId) ? "variant/" : ""}${spriteId.replaceAll("__", "/")}`;
}

export function getVariantDataIndex(species: CritterSpeciesForm, formIndex?: number): string | number {
  const form = formIndex === undefined ? undefined : getCritterSpecies(species.speciesId)?.forms[formIndex];
  const formKey = form?.getFormSpriteKey();
  return formKey ? `${species.speciesId}-${formKey}` : species.speciesId;
}

/**
 * Needs shiny, a stated variant and a set whose entry for it is not 0. A shiny look without a
 * variant gets false, and getIconId then marks it with an s.
 */
function isVariantIcon(species: CritterSpeciesForm, { formIndex, shiny, variant }: SpeciesLook): boolean {
  const variants = variantData[species.getVariantDataIndex(formIndex)];
  return !!shiny && variant !== undefined && Array.isArray(variants) && variants[variant] !== NO_VARIANT;
}

export function getIconAtlasKey(species: CritterSpeciesForm, look: SpeciesLook = {}): string {
  return `critter_icons_${species.generation}${isVariantIcon(species, look) ? "v" : ""}`;
}

/** Their females have icons of their own, whatever their other pictures do. */
const FEMALE_ICONS = new Set([
  SpeciesId.DUVVET,
  SpeciesId.TRISK,
  SpeciesId.FLORAVEL,
  SpeciesId.EMBRIT,
  SpeciesId.KORRICK,
  SpeciesId.KESTARO,
  SpeciesId.SANDLOW,
  SpeciesId.BRACKHORN,
  SpeciesId.PHESKEL,
  SpeciesId.JELLIN,
  SpeciesId.MORVESSA,
  SpeciesId.FLAMANE,
]);

export function getIconId(
  species: CritterSpeciesForm,
  { female, formIndex = species.formIndex, shiny, variant }: SpeciesLook = {},
): string {
  const isVariant = isVariantIcon(species, { formIndex, shiny, variant });
  const formKey = getIconFormKey(species, formIndex);
  // For species 25, a plain shiny gives 25s, and shiny variant 1 with an icon of its own gives
  // 25_2; the s and the suffix exclude each other.
  return [
    species.speciesId,
    shiny && !isVariant ? "s" : "",
    female && FEMALE_ICONS.has(species.speciesId) ? "-f" : "",
    formKey && `-${formKey}`,
    isVariant ? `_${variant! + 1}` : "",
  ].join("");
}

function getIconFormKey(species: CritterSpeciesForm, formIndex: number): string {
  const formKey = species.getFormSpriteKey(formIndex);
  switch (species.speciesId) {
    case SpeciesId.BANDONEEL:
      return "";
    case SpeciesId.BLADWOLF:
    case SpeciesId.SHIELDWOLF:
      return formKey.startsWith("behemoth") ? "crowned" : formKey;
    default:
      return formKey;
  }
}

/** Relatives above the national numbers that do not sound like their namesake. */
const OWN_VOICES = new Set([SpeciesId.WENDMOOR_DAWDLIN, SpeciesId.ETERNAL_LISETTE, SpeciesId.BLOODMOON_GORVATH]);

/** Forms that do not sound like their species. */
const FORMS_WITH_CRIES = new Set(
  [
    "mega mega-x mega-y colossize colossize-single colossize-rapid white black therian sky gorging gulping no-ice",
    "hangry crowned aeonize four droopy stretchy hero roaming complete 10-complete 10 10-pc super unbound pau pompom",
    "sensu dusk midnight school dawn-wings dusk-mane ultra",
  ]
    .join(" ")
    .split(" "),
);

export function getCryKey(speciesId: SpeciesId, formIndex = 0): string {
  // The remainder leads a regional relative to the number of its namesake: with 1000 ids per
  // region, 3019 would give 19. The form is then looked up in that species, which may have other
  // forms, hence clampFormIndex.
  const voice = OWN_VOICES.has(speciesId) ? speciesId : speciesId % IDS_PER_REGION;
  const species = getCritterSpecies(voice);
  const formKey = species?.forms.length ? species.forms[clampFormIndex(species, formIndex)]!.formKey : "";
  return `cry/${voice}${FORMS_WITH_CRIES.has(formKey) ? `-${formKey}` : ""}`;
}

export function loadAssets(
  species: CritterSpeciesForm,
  { startLoad, ...look }: SpeciesLook & { startLoad?: boolean } = {},
): Promise<void> {
  const spriteKey = species.getSpriteKey(look);
  const atlasPath = species.getSpriteAtlasPath(look);
  const cryKey = species.getCryKey(look.formIndex);
  globalScene.loadCritterAtlas(spriteKey, atlasPath);
  const cryComes = globalScene.loadCry(cryKey);

  return new Promise((resolve) => {
    // Must be set before the loader starts below, or the event could be missed. It also serves a
    // caller who starts the loader later.
    globalScene.load.once("complete", () => {
      createAnimation(spriteKey);
      // The colours are filed under the base picture: variant/back/25_2 leads to back/25.
      const fileRoot = atlasPath.replace("variant/", "").replace(/_[1-3]$/, "");
      const colorsCome = globalScene.loadCritterVariantAssets(spriteKey, fileRoot, look.variant);
      void Promise.all([colorsCome, cryComes]).then(() => resolve());
    });
    // Without startLoad the promise settles at once with the files just queued, and the later
    // resolve has no effect; with it, the promise waits for the colours and the cry.
    if (!startLoad) {
      resolve();
    } else if (!globalScene.load.isLoading()) {
      globalScene.load.start();
    }
  });
}

const FRAME_RATE = 17;

function createAnimation(spriteKey: string): void {
  const existing = globalScene.anims.get(spriteKey) as Phaser.Animations.Animation | undefined;
  if (existing) {
    existing.frameRate = FRAME_RATE;
    return;
  }
  // Numbers may be missing from the row, which the engine would report one by one.
  const { warn } = console;
  console.warn = () => {};
  const frames = globalScene.anims.generateFrameNames(spriteKey, {
    zeroPad: 4,
    suffix: ".png",
    start: 1,
    end: getLastFrameNumber(spriteKey),
  });
  console.warn = warn;
  globalScene.anims.create({ key: spriteKey, frames, frameRate: FRAME_RATE, repeat: -1 });
}

/**
 * 0012.png counts as 12 and a name without a number as 1; the 1 in Math.max covers a texture
 * without names.
 */
function getLastFrameNumber(spriteKey: string): number {
  const numbers = globalScene.textures
    .get(spriteKey)
    .getFrameNames()
    .map((name) => Number(/(\d+)\.png$/.exec(name)?.[1] ?? 1));
  return Math.max(1, ...numbers);
}

export function cry(
  species: CritterSpeciesForm,
  soundConfig?: Phaser.Types.Sound.SoundConfig,
  ignorePlay?: boolean,
): AnySound {
  const cryKey = species.getCryKey(species.formIndex);
  const existing = globalScene.sound.get(cryKey) as AnySound | null;
  // A sound about to be removed is not reused; the key is played afresh instead.
  const sound = globalScene.playSound(existing && !existing.pendingRemove ? existing : cryKey, soundConfig);
  if (ignorePlay) {
    sound.stop();
  }
  return sound;
}

/** The two colours that stand out in the creature's picture, as red, green, blue and alpha. */
export function generateCandyColors(species: CritterSpeciesForm): number[][] {
  const { frames } = globalScene.textures.get(species.getSpriteKey()) as { frames: object };
  // Phaser puts the whole image first as __BASE, so the second entry is the first real frame.
  const frame = Object.values(frames)[1] as Phaser.Textures.Frame;
  const canvas = document.createElement("canvas");
  canvas.width = frame.width;
  canvas.height = frame.height;
  const context = canvas.getContext("2d")!;
  const source = frame.source.image as CanvasImageSource;
  context.drawImage(source, frame.cutX, frame.cutY, frame.width, frame.height, 0, 0, frame.width, frame.height);
  return getMainColors(context.getImageData(0, 0, frame.width, frame.height).data);
}
