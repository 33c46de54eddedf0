import { globalScene } from "../../core/global-scene";
import type { PlayerCritter } from "../../field/player-critter";
import type { PersistentModifier } from "../../items/modifier";
import { getEncounter } from "../current";

// Party members whom an encounter takes out for a while. Until they are back nobody can run or throw a ball, and
// their places are not free.

export interface SetAsideMember {
  critter: PlayerCritter;
  /** An item whose holder is not in the party would be cleared away. */
  items: PersistentModifier[];
}

export function setAsideMembers(members: PlayerCritter[]): void {
  const taken = members.map((critter) => ({ critter, items: critter.getHeldItems() }));
  getEncounter().setAsideMembers.push(...taken);
  taken.forEach(({ critter }) => globalScene.removeCritterFromPlayerParty(critter, false));
}

/** To the end of the party, with what they held. */
export function returnSetAsideMembers(): void {
  for (const { critter, items } of getEncounter().setAsideMembers.splice(0)) {
    globalScene.party.push(critter);
    globalScene.modifiers = [...globalScene.modifiers, ...items];
  }
  globalScene.updateModifiers(true);
}

export function countSetAsideMembers(): number {
  return globalScene.currentBattle?.mysteryEncounter?.setAsideMembers.length ?? 0;
}
