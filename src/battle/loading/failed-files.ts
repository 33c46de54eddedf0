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

/** For a creature the doll that takes hits in its place; for anything else, nothing to see. It answers to every frame. */
export function addStandIn(textures: Phaser.Textures.TextureManager, key: string): void {
  if (textures.exists(key)) {
    return;
  }
  const [side] = /^critter__(back__)?/.exec(key) ?? [];
  const model = textures.get(side && textures.exists(`${side}sub`) ? `${side}sub` : "__DEFAULT").getSourceImage();
  const { width, height } = model;
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  canvas.getContext("2d")!.drawImage(model as CanvasImageSource, 0, 0);
  const texture = textures.addImage(key, canvas as unknown as HTMLImageElement)!;
  const frame = texture.add("0001.png", 0, 0, 0, width, height)!;
  texture.get = () => frame;
}
