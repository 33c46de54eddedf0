import { TrainerVariant } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import type { TrainerConfig } from "../trainer-config";

const FRAME_RATE = 24;

/** Fetches the pictures of a trainer, of a pair both. */
export async function loadTrainerAssets(config: TrainerConfig, variant: TrainerVariant): Promise<void> {
  const keys = [config.getSpriteKey(variant === TrainerVariant.FEMALE)];
  if (variant === TrainerVariant.DOUBLE) {
    keys.push(config.getSpriteKey(true, true));
  }
  for (const key of keys) {
    globalScene.loadAtlas(key, "trainer");
  }
  await new Promise<void>((resolve) => {
    globalScene.load.once("complete", () => resolve());
    if (!globalScene.load.isLoading()) {
      globalScene.load.start();
    }
  });
  keys.forEach(createAnimation);
}

function createAnimation(key: string): void {
  if (globalScene.anims.exists(key)) {
    return;
  }
  const frames = globalScene.textures
    .get(key)
    .getFrameNames()
    .filter((name) => /^\d{4}\.png$/.test(name))
    .toSorted()
    .map((frame) => ({ key, frame }));
  globalScene.anims.create({ key, frames, frameRate: FRAME_RATE, repeat: -1 });
}
