import { setQorvaTurnOrderFocus } from "../../../constellations/turn-order";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";

/** In squad battles one creature of a side shows its panel at a time. */
export function showBattleInfoExclusively(critter: Critter): void {
  if (critter.isOnField() && globalScene.gameMode.fightsInSquads) {
    const field = critter.isPlayer() ? globalScene.getPlayerField() : globalScene.getEnemyField();
    field.forEach((member) => member.setBattleInfoVisible(member === critter));
  }
}

export function showBattleInfoForActorOnly(critter: Critter | null | undefined): void {
  if (critter && globalScene.gameMode.fightsInSquads) {
    globalScene.getField(true).forEach((member) => member.setBattleInfoVisible(member === critter));
  }
}

/** The player points at a creature: its panel shows, and its place in the turn order stands out. */
export function revealBattleInfo(critter: Critter): void {
  showBattleInfoExclusively(critter);
  setQorvaTurnOrderFocus(critter);
}
