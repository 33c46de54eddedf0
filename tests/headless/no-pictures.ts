import Phaser from "phaser";

/** Lets the engine run without textures: nothing is fetched, and no sprite has frames to play. */
export function hidePictures(): void {
  const load = Phaser.Loader.LoaderPlugin.prototype;
  load.addFile = function (): void {};
  load.start = function (): void {
    this.emit("complete", this, 0, 0);
  };
  Phaser.GameObjects.Sprite.prototype.play = function () {
    return this;
  };
}
