import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import type { EnemyCritter } from "../../../field/enemy-critter";
import type { PlayerCritter } from "../../../field/player-critter";
import { bequeath } from "../../../items/bequeath";
import { getTransferableItems } from "../../../items/held-item";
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
    takeBackItems(leaver as PlayerCritter);
    globalScene.removeCritterFromPlayerParty(leaver as PlayerCritter);
  } else {
    globalScene.getEnemyParty().splice(party.indexOf(leaver as EnemyCritter), 1);
    leaver.destroy();
    globalScene.updateModifiers(false);
  }
  return true;
}

/** What a guest was given, while nobody else could fight, stays with the party. The copies it came with go with it. */
export function takeBackItems(guest: PlayerCritter): void {
  const members = globalScene
    .getPlayerParty()
    .filter((member) => member !== guest && !member.customCritterData.isGuest);
  getTransferableItems(guest).forEach((item) => bequeath(item, members));
  globalScene.updateModifiers(true, { instant: true });
}
