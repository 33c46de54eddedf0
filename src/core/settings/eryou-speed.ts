import { globalScene } from "../global-scene";

export const ERYOU_MAX_GAME_SPEED = 8;

/** The speed from before the cap; the title brings it back. */
let rememberedSpeed: number | undefined;

export function isEryouContext(): boolean {
  return !!globalScene?.gameMode?.isEryou;
}

export function clampEryouSpeed(speed: number): number {
  return Math.min(speed, ERYOU_MAX_GAME_SPEED);
}

/** Called when an Eryou run starts or goes on. */
export function enterEryouSpeedCap(): void {
  if (globalScene) {
    rememberedSpeed ??= globalScene.gameSpeed || 1;
    globalScene.gameSpeed = clampEryouSpeed(rememberedSpeed);
  }
}

/** Called whenever the speed has changed. */
export function enforceEryouSpeedCap(): void {
  if (isEryouContext()) {
    rememberedSpeed ??= globalScene.gameSpeed;
    globalScene.gameSpeed = clampEryouSpeed(globalScene.gameSpeed);
  }
}

/** Called when the title appears. */
export function exitEryouSpeedCap(): void {
  if (globalScene && rememberedSpeed !== undefined) {
    globalScene.gameSpeed = rememberedSpeed;
    rememberedSpeed = undefined;
  }
}
