/*
 * Works out a move's accuracy in steps, each starting from the number the step before left: the
 * listeners' answer, the user's items, fog, then gravity.
 */
import { ask } from "../battle/moments";
import { ArenaTagType } from "../core/enums/arena-tag-type";
import { WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import type { Move } from "./move";

/** The accuracy before the stages of accuracy and evasion; -1 cannot miss. */
export function calculateBattleAccuracy(move: Move, user: Critter, target: Critter): number {
  let accuracy = ask("accuracy", { user, target, move }, move.accuracy);
  if (accuracy === -1) {
    return -1;
  }

  const isOneHitKo = move.hasAttr("OneHitKOAccuracyAttr");
  if (!isOneHitKo) {
    accuracy = ask("itemAccuracy", { critter: user }, accuracy);
  }
  if (globalScene.arena.getWeatherType() === WeatherType.FOG) {
    accuracy = Math.floor(accuracy * 0.9);
  }
  if (!isOneHitKo && globalScene.arena.hasTag(ArenaTagType.GRAVITY)) {
    // Fractions are dropped after each step: 100 in fog becomes 90, and gravity then turns 150.3
    // into 150. Nothing here caps the result at 100.
    accuracy = Math.floor(accuracy * 1.67);
  }
  return accuracy;
}
