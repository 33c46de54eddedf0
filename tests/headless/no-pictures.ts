import Phaser from "phaser";

let clashes = 0;

/** Lets the engine run without textures: nothing is fetched, and no sprite has frames to play. */
export function hidePictures(): void {
  const load = Phaser.Loader.LoaderPlugin.prototype;
  load.addFile = function (): void {};
  load.start = function (): void {
    this.emit("complete", this, 0, 0);
  };
  // Every text has a texture of its own, under a name drawn by chance. Where chance repeats itself, names would clash.
  const textures = Phaser.Textures.TextureManager.prototype;
  const { addCanvas } = textures;
  textures.addCanvas = function (key, source) {
    return addCanvas.call(this, this.exists(key) ? `${key} ${++clashes}` : key, source);
  };
  // The engine would tell of every frame that it misses.
  Phaser.Textures.Texture.prototype.get = function (name) {
    const frames = this.frames as Record<string, Phaser.Textures.Frame>;
    return frames[name || this.firstFrame] ?? frames[this.firstFrame]!;
  };
  Phaser.GameObjects.Sprite.prototype.play = function () {
    return this;
  };
}
