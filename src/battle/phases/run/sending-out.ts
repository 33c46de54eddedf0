import { globalScene } from "../../../core/global-scene";
import type { PlayerCritter } from "../../../field/player-critter";
import { systems } from "../../moments";
import { phases } from "../../phase";

export function sendOutEnemyParty(): void {
  const party = globalScene.getEnemyParty();
  const standing = party.filter((enemy) => !enemy.isFainted()).length;
  const count = Math.min(globalScene.currentBattle!.getEnemyBattlerCount(), standing);
  for (let slot = 0; slot < count; slot++) {
    globalScene.unshiftPhase(phases.create("SummonPhase", slot, false));
  }
}

/** Brings the player's side to the size of this battle. With `mayChoose` others may be sent in their place. */
export function sendOutParty(mayChoose: boolean): void {
  const battle = globalScene.currentBattle!;
  const available = globalScene.getCritterAllowedInBattle();
  const count = battle.getBattlerCount();
  const summon = (slot: number): void => {
    if (available[slot] && !available[slot].isOnField()) {
      globalScene.pushPhase(phases.create("SummonPhase", slot));
    }
  };
  if (count > 2) {
    for (const slot of lineUpSquad().filter((place) => !globalScene.getPlayerField()[place]!.isOnField())) {
      globalScene.pushPhase(phases.create("SummonPhase", slot));
    }
  } else {
    summon(0);
    if (!battle.double) {
      if (available[1]?.isOnField()) {
        globalScene.pushPhase(phases.create("ReturnPhase", 1));
      }
      globalScene.pushPhase(phases.create("ToggleDoublePositionPhase", false));
    } else if (available.length > 1) {
      globalScene.pushPhase(phases.create("ToggleDoublePositionPhase", true));
      summon(1);
    }
  }
  for (let slot = 0; mayChoose && available.length > count && slot < count; slot++) {
    globalScene.pushPhase(phases.create("CheckSwitchPhase", slot, count > 1));
  }
}

/**
 * Answers the places of a squad that can fight, after a reserve has taken that of one who has fallen. They are places on
 * the field: a member who may not enter has none, wherever it stands in the party.
 */
export function lineUpSquad(): number[] {
  const party = globalScene.getPlayerParty();
  const isWaiting = (member: PlayerCritter): boolean =>
    member.isAllowedInBattle() &&
    !systems.ask("isBarredFromField", { critter: member }) &&
    !globalScene.getPlayerField().includes(member);
  for (const fallen of globalScene.getPlayerField().filter((one) => !one.isAllowedInBattle() && !one.isOnField())) {
    const reserve = party.findIndex((member) => isWaiting(member) && !member.isOnField());
    if (reserve !== -1) {
      party[party.indexOf(fallen)] = party[reserve]!;
      party[reserve] = fallen;
    }
  }
  return globalScene.getPlayerField().flatMap((member, slot) => (member.isAllowedInBattle() ? slot : []));
}
