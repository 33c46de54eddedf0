import type Phaser from "phaser";

const reported = new Set<string>();

/** Once for each file, however often it is asked for. */
export function reportFailedFile(url: string): void {
  const path = url.replace(/\?.*$/, "");
  if (!reported.has(path)) {
    reported.add(path);
    console.warn(`Could not load ${path}`);
  }
}

/** Keys of pictures that have failed. */
const standIns = new Set<string>();

/** Whether the picture is missing, or only a stand-in: then it should be asked for. */
export const lacksPicture = ({ textures }: Phaser.Scene, key: string): boolean =>
  standIns.has(key) || !textures.exists(key);

/** Makes room for another try. Whoever shows the stand-in goes on doing so. */
export function dropStandIn({ textures, anims }: Phaser.Scene, key: string): void {
  if (standIns.delete(key)) {
    textures.removeKey(key);
    anims.remove(key);
  }
}

/** For a creature the doll that takes hits in its place; for anything else, nothing to see. It answers to every frame. */
export function addStandIn(textures: Phaser.Textures.TextureManager, key: string): void {
  if (textures.exists(key)) {
    return;
  }
  standIns.add(key);
  const [side] = /^critter__(back__)?/.exec(key) ?? [];
  const model = textures.get(side && textures.exists(`${side}sub`) ? `${side}sub` : "__DEFAULT").getSourceImage();
  const { width, height } = model;
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  canvas.getContext("2d")!.drawImage(model as CanvasImageSource, 0, 0);
  const texture = textures.addImage(key, canvas as unknown as HTMLImageElement)!;
  const frame = texture.add("0001.png", 0, 0, 0, width, height)!;
  texture.get = () => frame;
}
