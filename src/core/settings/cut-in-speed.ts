import { globalScene } from "../global-scene";

export const CUT_IN_GAME_SPEED = 3.4;

/** Cut-ins may overlap: the first one takes the speed, and the last one gives it back. */
let cutInSpeedDepth = 0;
let savedGameSpeed: number | undefined;

export function beginCutInSpeed(): void {
  if (cutInSpeedDepth++ === 0) {
    savedGameSpeed = globalScene.gameSpeed;
    globalScene.gameSpeed = CUT_IN_GAME_SPEED;
  }
}

export function endCutInSpeed(): void {
  cutInSpeedDepth = Math.max(0, cutInSpeedDepth - 1);
  if (cutInSpeedDepth === 0 && savedGameSpeed !== undefined) {
    globalScene.gameSpeed = savedGameSpeed;
    savedGameSpeed = undefined;
  }
}

/** The speed at which the game runs when no cut-in holds it. */
export function getChosenSpeed(): number {
  return savedGameSpeed ?? globalScene.gameSpeed;
}

export function setChosenSpeed(speed: number): void {
  if (savedGameSpeed === undefined) {
    globalScene.gameSpeed = speed;
  } else {
    savedGameSpeed = speed;
  }
}
