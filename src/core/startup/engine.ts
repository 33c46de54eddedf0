import Phaser from "phaser";
import "../rendering/position-relative";
import { redrawWhenLettersArrive } from "./late-letters";

/** The page's entry imports nothing of the engine, so that it can prepare the texts while the engine is on its way. */
export function createEngine(config: Phaser.Types.Core.GameConfig): Phaser.Game {
  const game = new Phaser.Game(config);
  redrawWhenLettersArrive(game);
  return game;
}
