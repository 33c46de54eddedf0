import Phaser from "phaser";
import { UiTheme } from "../../../core/enums/ui";
import { globalScene } from "../../../core/global-scene";
import { getTypeDamageMultiplierColor } from "../../../core/rules/type-chart";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../../moves/move";
import { inWindow } from "../../text/styles";

/** As far as the player can know it: an ability that has not shown itself gives nothing away. */
export function getKnownEffectiveness(user: Critter, move: Move, opponent: Critter): number {
  return opponent.getMoveEffectiveness(user, move, !opponent.battleData?.abilityRevealed);
}

/** Beside each opponent's panel. Without a move the hints go. */
export function showEffectiveness(user: Critter | undefined, move?: Move): void {
  for (const opponent of user?.getOpponents() ?? []) {
    opponent.updateEffectiveness(move && `${getKnownEffectiveness(user!, move, opponent)}x`);
  }
}

/** Nothing for an ordinary hit. Thin letters need more light on a dark window, and less on a cream one. */
export function getHintColor(multiplier: number): string | undefined {
  const color = multiplier === 1 ? undefined : getTypeDamageMultiplierColor(multiplier);
  if (!color) {
    return undefined;
  }
  return globalScene.uiTheme === UiTheme.LEGACY
    ? inWindow(color, color)[0]
    : Phaser.Display.Color.HexStringToColor(color).lighten(18).rgba;
}
