import { ask } from "../abilities/apply";
import { ArenaTagType } from "../core/enums/arena-tag-type";
import { WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import { NumberHolder } from "../core/holders";
import type { Critter } from "../field/critter";
import { askItems } from "../items/apply";
import { applyMoveAttrs } from "./apply";
import type { Move } from "./move";

/** The accuracy before the stages of accuracy and evasion; -1 cannot miss. */
export function calculateBattleAccuracy(move: Move, user: Critter, target: Critter): number {
  const accuracy = new NumberHolder(move.accuracy);
  applyMoveAttrs("VariableAccuracyAttr", user, target, move, accuracy);
  accuracy.value = ask(target, "accuracy", { attacker: user, move }, accuracy.value);
  if (accuracy.value === -1) {
    return -1;
  }

  const isOneHitKo = move.hasAttr("OneHitKOAccuracyAttr");
  if (!isOneHitKo) {
    accuracy.value = askItems("accuracy", { critter: user }, accuracy.value);
  }
  if (globalScene.arena.getWeatherType() === WeatherType.FOG) {
    accuracy.value = Math.floor(accuracy.value * 0.9);
  }
  if (!isOneHitKo && globalScene.arena.hasTag(ArenaTagType.GRAVITY)) {
    accuracy.value = Math.floor(accuracy.value * 1.67);
  }
  return accuracy.value;
}
