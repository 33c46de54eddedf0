import Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";

/** A place for a picture that few players ever see: it is fetched now, and appears there when it has come. */
export function addLatePicture(x: number, y: number, key: string, folder: string): Phaser.GameObjects.Container {
  const { add, load, textures } = globalScene;
  const place = add.container(x, y);
  const draw = (): void => {
    if (place.active && textures.exists(key)) {
      place.add(add.image(0, 0, key));
    }
  };
  if (textures.exists(key)) {
    draw();
  } else {
    globalScene.loadImage(key, folder);
    load.once(Phaser.Loader.Events.COMPLETE, draw).start();
  }
  return place;
}
