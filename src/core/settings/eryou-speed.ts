import { globalScene } from "../global-scene";
import { getChosenSpeed, setChosenSpeed } from "./cut-in-speed";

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
    rememberedSpeed ??= getChosenSpeed() || 1;
    setChosenSpeed(clampEryouSpeed(rememberedSpeed));
  }
}

/** Called whenever the speed has changed. */
export function enforceEryouSpeedCap(): void {
  if (isEryouContext()) {
    rememberedSpeed ??= getChosenSpeed();
    setChosenSpeed(clampEryouSpeed(getChosenSpeed()));
  }
}

/** Called when the title appears. */
export function exitEryouSpeedCap(): void {
  if (globalScene && rememberedSpeed !== undefined) {
    setChosenSpeed(rememberedSpeed);
    rememberedSpeed = undefined;
  }
}
