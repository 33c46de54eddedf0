import type Phaser from "phaser";
import { endStartScreen } from "../startup/start-screen";

/**
 * Lets the game run without drawing it, until `isWorthSeeing` first says yes. Without a graphics card the page stands still
 * for every frame, also an empty one. To be called before the game's first step, with the canvas hidden.
 */
export function holdFrames(game: Phaser.Game, isWorthSeeing: () => boolean): void {
  const step = game.step.bind(game);
  let isHeld = true;
  game.step = (time, delta) => {
    if (isHeld && isWorthSeeing()) {
      isHeld = false;
      game.canvas.style.visibility = "";
      endStartScreen();
    }
    return isHeld ? game.headlessStep(time, delta) : step(time, delta);
  };
}

export const areFramesHeld = (game: Phaser.Game): boolean => game.canvas.style.visibility === "hidden";
