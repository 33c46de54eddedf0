import { ask } from "../abilities/apply";
import { ArenaTagType } from "../core/enums/arena-tag-type";
import { WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import { askItems } from "../items/apply";
import { askMove } from "./apply";
import type { Move } from "./move";

/** The accuracy before the stages of accuracy and evasion; -1 cannot miss. */
export function calculateBattleAccuracy(move: Move, user: Critter, target: Critter): number {
  const ownAccuracy = askMove(move, "accuracy", { user, target }, move.accuracy);
  let accuracy = ask(target, "accuracy", { attacker: user, move }, ownAccuracy);
  if (accuracy === -1) {
    return -1;
  }

  const isOneHitKo = move.hasAttr("OneHitKOAccuracyAttr");
  if (!isOneHitKo) {
    accuracy = askItems("accuracy", { critter: user }, accuracy);
  }
  if (globalScene.arena.getWeatherType() === WeatherType.FOG) {
    accuracy = Math.floor(accuracy * 0.9);
  }
  if (!isOneHitKo && globalScene.arena.hasTag(ArenaTagType.GRAVITY)) {
    accuracy = Math.floor(accuracy * 1.67);
  }
  return accuracy;
}
