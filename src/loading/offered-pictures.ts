import Phaser from "phaser";
import { fetchFile, isLineGone, untilLineIsBack } from "../core/platform/requests";
import { reportFailedFile } from "../core/rendering/failed-files";
import { paintWhenShown } from "../core/rendering/late-pictures";
import { PNG_HEAD_BYTES } from "../core/startup/pack-format";
import { findInPacks, toText } from "./packs";
import { noteRequest, noteShownSheet } from "./passing-files";
import { decodePng, readPngSize } from "./png";
import { toFrameList } from "./reels";
import { trimFrames } from "./trim";

type Textures = Phaser.Textures.TextureManager;

/** Platforms and props: each is a patch on a sheet as large as the field. */
const MOSTLY_CLEAR = /^images\/arenas\/\w+_[ab](_\d)?\.png/;

/** Keys of pictures that are in use, but of which only the size has come. */
const unpainted = new Set<string>();

/** For what would hang in the air without the picture under it. Called too when that can't be had. */
export function whenPainted(textures: Textures, key: string, done: () => void): void {
  if (unpainted.has(key)) {
    textures.once(`painted-${key}`, done);
  } else {
    done();
  }
}

/** Whether the packs have the picture. For hundreds of them the engine's loader would take as long as for their files. */
export function offerPacked(textures: Textures, key: string, url: string, framesUrl?: string): boolean {
  const isPacked = !!findInPacks(url) && (!framesUrl || !!findInPacks(framesUrl));
  if (isPacked) {
    offerPicture(textures, key, url, framesUrl);
  }
  return isPacked;
}

/**
 * Lets a picture from the packs exist under its key. It becomes a texture when it is first looked up: of many hundreds,
 * the title shows a dozen.
 */
export function offerPicture(textures: Textures, key: string, url: string, framesUrl?: string): void {
  offer(textures, key, () => {
    noteRequest(key, url);
    textures.once(`${Phaser.Textures.Events.REMOVE_KEY}${key}`, () => offerPicture(textures, key, url, framesUrl));
    const png = findInPacks(url)!;
    const [width, height] = readPngSize(png);
    const canvas = createCanvas(width, height);
    const pixels = MOSTLY_CLEAR.test(url) ? decodePng(png) : undefined;
    const paintNow = (): void =>
      paint(canvas, url, pixels ?? decodePng(png), () => {
        textures.get(key).source[0].update();
        unpainted.delete(key);
        textures.emit(`painted-${key}`);
      });
    if (png.length > PNG_HEAD_BYTES) {
      paintWhenShown(canvas, paintNow);
    } else {
      unpainted.add(key);
      paintNow();
    }
    // The engine takes a canvas for an image, and does not read it back then.
    const source = canvas as unknown as HTMLImageElement;
    if (framesUrl) {
      return textures.addAtlas(key, source, toFrameList(JSON.parse(toText(findInPacks(framesUrl)!))))!;
    }
    const texture = textures.addImage(key, source)!;
    if (pixels) {
      trimFrames(texture, pixels);
    }
    return texture;
  });
}

/** The same for a sheet of effects that has come by itself: a battle fetches many that it never shows, or not again. */
export function offerSheet(
  textures: Textures,
  key: string,
  image: HTMLImageElement,
  frames: Phaser.Types.Textures.SpriteSheetConfig,
): void {
  offer(textures, key, () => {
    noteShownSheet(key);
    textures.once(`${Phaser.Textures.Events.REMOVE_KEY}${key}`, () => offerSheet(textures, key, image, frames));
    // Through a canvas, as the browser would decode an image anew for each use.
    const canvas = createCanvas(image.width, image.height);
    const context = getContext(canvas);
    context.drawImage(image, 0, 0);
    const texture = textures.addSpriteSheet(key, canvas as unknown as HTMLImageElement, frames)!;
    trimFrames(texture, context.getImageData(0, 0, image.width, image.height).data);
    return texture;
  });
}

function offer(textures: Textures, key: string, make: () => Phaser.Textures.Texture): void {
  const get = (): Phaser.Textures.Texture => {
    textures.removeKey(key);
    return make();
  };
  if (!textures.exists(key)) {
    Object.defineProperty(textures.list, key, { get, configurable: true });
  }
}

export function addPackedFont({ textures, cache }: Phaser.Scene, key: string, lettersUrl: string): void {
  const letters = new DOMParser().parseFromString(toText(findInPacks(lettersUrl)!), "text/xml");
  const data = Phaser.GameObjects.BitmapText.ParseXMLBitmapFont(letters, textures.getFrame(key));
  cache.bitmapFont.add(key, { data, texture: key, frame: null });
}

/** A picture of which only the size is known yet stays empty until its own file has come. */
function paint(canvas: HTMLCanvasElement, url: string, pixels: Uint8Array | undefined, onRepaint: () => void): void {
  const context = getContext(canvas);
  if (pixels) {
    context.putImageData(new ImageData(new Uint8ClampedArray(pixels.buffer as ArrayBuffer), canvas.width), 0, 0);
    return;
  }
  void fetchPicture(url)
    .then(
      (image) => context.drawImage(image, 0, 0),
      () => reportFailedFile(url),
    )
    .then(onRepaint);
}

async function fetchPicture(url: string): Promise<ImageBitmap> {
  const fetchOnce = async (): Promise<ImageBitmap> => createImageBitmap(await (await fetchFile(url)).blob());
  try {
    return await fetchOnce();
  } catch (error) {
    if (!isLineGone()) {
      throw error;
    }
    // Nobody would ask for it again.
    await untilLineIsBack();
    return fetchOnce();
  }
}

const createCanvas = (width: number, height: number): HTMLCanvasElement =>
  Object.assign(document.createElement("canvas"), { width, height });

const getContext = (canvas: HTMLCanvasElement): CanvasRenderingContext2D =>
  canvas.getContext("2d", { willReadFrequently: true })!;
