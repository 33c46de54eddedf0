/*
 * Collects the sprite keys a variant needs, loads their atlases, then makes one numbered animation
 * under each of those keys.
 */
import { TrainerVariant } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import { createNumberedAnimation, untilLoaded } from "../../core/rendering/late-atlases";
import type { TrainerConfig } from "../trainer-config";

const FRAME_RATE = 24;

/** Fetches the pictures of a trainer, of a pair both. */
export async function loadTrainerAssets(config: TrainerConfig, variant: TrainerVariant): Promise<void> {
  const keys = [config.getSpriteKey(variant === TrainerVariant.FEMALE)];
  if (variant === TrainerVariant.DOUBLE) {
    keys.push(config.getSpriteKey(true, { isDouble: true }));
  }
  for (const key of keys) {
    globalScene.loadAtlas(key, "trainer");
  }
  // The animations are built from these atlases, so making them any earlier would find no frames.
  await untilLoaded();
  keys.forEach((key) => createNumberedAnimation(key, FRAME_RATE));
}
