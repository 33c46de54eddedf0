import Phaser from "phaser";
import { reportFailedFile } from "./failed-files";
import { findInPacks, toText } from "./packs";
import { decodePng, readPngSize } from "./png";

type Textures = Phaser.Textures.TextureManager;

/**
 * Lets a picture from the packs exist under its key. It becomes a texture when it is first looked up: of many hundreds,
 * the title shows a dozen.
 */
export function offerPicture(textures: Textures, key: string, url: string, framesUrl?: string): void {
  if (textures.exists(key)) {
    return;
  }
  const make = (): Phaser.Textures.Texture | null => {
    textures.removeKey(key);
    const canvas = paint(url, () => textures.get(key).source[0].update());
    // The engine takes a canvas for an image, and does not read it back then.
    const source = canvas as unknown as HTMLImageElement;
    return framesUrl
      ? textures.addAtlas(key, source, JSON.parse(toText(findInPacks(framesUrl)!)))
      : textures.addImage(key, source);
  };
  Object.defineProperty(textures.list, key, { get: make, configurable: true });
}

export function addPackedFont({ textures, cache }: Phaser.Scene, key: string, lettersUrl: string): void {
  const letters = new DOMParser().parseFromString(toText(findInPacks(lettersUrl)!), "text/xml");
  const data = Phaser.GameObjects.BitmapText.ParseXMLBitmapFont(letters, textures.getFrame(key));
  cache.bitmapFont.add(key, { data, texture: key, frame: null });
}

/** A picture of which only the size is known yet stays empty until its own file has come. */
function paint(url: string, onRepaint: () => void): HTMLCanvasElement {
  const png = findInPacks(url)!;
  const [width, height] = readPngSize(png);
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  const context = canvas.getContext("2d", { willReadFrequently: true })!;
  const pixels = decodePng(png);
  if (pixels) {
    context.putImageData(new ImageData(new Uint8ClampedArray(pixels.buffer as ArrayBuffer), width), 0, 0);
    return canvas;
  }
  const image = Object.assign(new Image(), { crossOrigin: "anonymous", src: url });
  image.decode().then(
    () => {
      context.drawImage(image, 0, 0);
      onRepaint();
    },
    () => reportFailedFile(url),
  );
  return canvas;
}
