import type { BattleScene } from "../../battle/battle-scene";
import type { AnySound } from "../../data/species/assets";
import type { Critter } from "../critter";

// Creatures are silent for now.

export function cry(
  _critter: Critter,
  _soundConfig?: Phaser.Types.Sound.SoundConfig,
  _scene?: BattleScene,
): AnySound | null {
  return null;
}

export function faintCry(_critter: Critter, callback: () => void): void {
  callback();
}
