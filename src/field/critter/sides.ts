import { ask } from "../../battle/moments";
import { BattleType } from "../../core/enums/battle";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import type { Critter } from "../critter";

// Who stands where, and on whose side.

export function isOnField(critter: Critter): boolean {
  return !critter.switchOutStatus && !!critter.scene && globalScene.field.exists(critter);
}

/** A wild creature that is gone for good. Its place stays empty, and nothing reaches it or comes of it there. */
export function hasFled(critter: Critter): boolean {
  return critter.switchOutStatus && !critter.isPlayer() && globalScene.currentBattle?.battleType === BattleType.WILD;
}

export const isAllowedInChallenge = (critter: Critter): boolean =>
  !critter.isPlayer() || !ask("isBarredFromBattle", { critter });

export function isActive(critter: Critter, onField: boolean): boolean {
  return !!critter.scene && critter.isAllowedInBattle() && (!onField || critter.isOnField());
}

export function getAlliedField(critter: Critter): Critter[] {
  return critter.isPlayer() ? globalScene.getPlayerField() : globalScene.getEnemyField();
}

export function getOpponents(critter: Critter): Critter[] {
  const field: Critter[] = critter.isPlayer() ? globalScene.getEnemyField() : globalScene.getPlayerField();
  return field.filter((other) => other.isActive() && !other.hasFled());
}

export function getOpponent(critter: Critter, index: number): Critter | null {
  const opponent = critter.getOpponents()[index];
  return opponent?.summonData ? opponent : null;
}

export function getOpponentDescriptor(critter: Critter): string {
  const opponents = critter.getOpponents();
  if (opponents.length === 1) {
    return opponents[0]!.name;
  }
  return t(critter.isPlayer() ? "arenaTag:opposingTeam" : "arenaTag:yourTeam");
}

export function getAllies(critter: Critter): Critter[] {
  return critter.getAlliedField().filter((other) => other && other !== critter);
}

/** In pairs the creature in the other place, which may be empty; in squads the first of the others. */
export function getAlly(critter: Critter): Critter | undefined {
  const field = critter.getAlliedField();
  if (field.length > 2) {
    return field.find((other) => other !== critter);
  }
  return field[critter.getFieldIndex() === 0 ? 1 : 0];
}

export function getAllyOfSpecies(critter: Critter, species: SpeciesId): Critter | undefined {
  return critter.getAllies().find((ally) => ally.species.speciesId === species);
}

/** It sits in an ally's mouth and tells it what to do. */
export function isCommandingAlly(critter: Critter): boolean {
  return critter
    .getAllies()
    .some((ally) => ally.isActive(true) && ally.getTag(BattlerTagType.COMMANDED)?.getSourceCritter() === critter);
}
