import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import type { EnemyCritter } from "../../../field/enemy-critter";
import type { PlayerCritter } from "../../../field/player-critter";
import { isNeededGuest } from "../../line-up";

/** Whoever was only called in for the battle goes for good once it has left the field. Answers whether it did. */
export function releaseGuest(leaver: Critter): boolean {
  if (isNeededGuest(leaver)) {
    return false;
  }
  const { customCritterData } = leaver;
  const { isGuest } = customCritterData;
  delete customCritterData.jiehuReleaseOnExit;
  delete customCritterData.jiehuShouldRemove;
  const party: Critter[] = leaver.isPlayer() ? globalScene.getPlayerParty() : globalScene.getEnemyParty();
  if (!isGuest || !party.includes(leaver)) {
    return false;
  }
  if (leaver.isPlayer()) {
    globalScene.removeCritterFromPlayerParty(leaver as PlayerCritter);
  } else {
    globalScene.getEnemyParty().splice(party.indexOf(leaver as EnemyCritter), 1);
    leaver.destroy();
    globalScene.updateModifiers(false);
  }
  return true;
}
