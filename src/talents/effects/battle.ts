import { HitResult } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import { announce } from "../../moves/tags/effects";

// The few things that talents of all kinds ask of a battle, or do in it.

export const getCurrentWave = (): number => globalScene.currentBattle?.waveIndex ?? -1;
export const getCurrentTurn = (): number => globalScene.currentBattle?.turn ?? -1;

/** Those of the creature's party who still stand, on the field or not. */
export function getLivingParty(critter: Critter): Critter[] {
  const party: Critter[] = critter.isPlayer() ? globalScene.getPlayerParty() : globalScene.getEnemyParty();
  return party.filter((member) => !member.isFainted());
}

/** Without a phase or a message: the bar grows, and on the field a number rises. The fallen stay down. */
export function healAndShow(critter: Critter, amount: number): number {
  const healed = amount > 0 && !critter.isFainted() ? critter.heal(amount) : 0;
  if (healed > 0) {
    if (critter.isOnField()) {
      globalScene.damageNumberHandler.add(critter, healed, HitResult.HEAL);
    }
    void critter.updateInfo();
  }
  return healed;
}

/** In place of a lethal hit. */
export function riseAgain(critter: Critter, healedShare: number): void {
  critter.hp = 1;
  critter.heal(Math.round(critter.getMaxHp() * healedShare));
  announce("battlerTags:enduringLapse", critter);
}
