import { globalScene } from "../global-scene";

// For pictures that are fetched when a wave needs them.

/** Resolves when all that has been queued is there, or has failed. */
export function untilLoaded(): Promise<void> {
  const { load } = globalScene;
  return new Promise((resolve) => {
    load.once("complete", () => resolve());
    if (!load.isLoading()) {
      load.start();
    }
  });
}

/** A loop through the frames "0001.png" and on, under the key of their atlas. */
export function createNumberedAnimation(key: string, frameRate: number): void {
  if (globalScene.anims.exists(key)) {
    return;
  }
  const frames = globalScene.textures
    .get(key)
    .getFrameNames()
    .filter((name) => /^\d{4}\.png$/.test(name))
    .toSorted()
    .map((frame) => ({ key, frame }));
  globalScene.anims.create({ key, frames, frameRate, repeat: -1 });
}
