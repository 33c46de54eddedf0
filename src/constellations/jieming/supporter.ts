import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { Critter } from "../../field/critter";
import { constellationNodeIsExclusive, hasJiemingNode } from "../nodes";
import { getJiemingSkillsFor, type JiemingSkill } from "./modules";

// Jieming is support from the bench: one member of the party helps the others with skills that cost nobody a turn.

export const JIEMING_SPECIES = [SpeciesId.TULLOW, SpeciesId.TIDRIN, SpeciesId.SORENNE, SpeciesId.OLKA];

/** Whether the line can learn to. */
export const isJiemingSpecies = (root: SpeciesId): boolean => JIEMING_SPECIES.includes(root);
export const isJiemingRosterSpeciesId = isJiemingSpecies;

/** Whether it has: its first node is lit. */
export function speciesIsQorvaJiemingRole(species: CritterSpecies): boolean {
  const root = species.getRootSpeciesId();
  return (
    isJiemingSpecies(root) &&
    hasJiemingNode(root) &&
    constellationNodeIsExclusive(root, 1, globalScene.gameData.ptSoudacheData)
  );
}

export function hasJiemingConstellation(critter: Critter): boolean {
  return speciesIsQorvaJiemingRole(critter.species);
}

/** A fainted one still serves. */
export function isJiemingEligible(critter: Critter): boolean {
  return hasJiemingConstellation(critter) && !critter.isOnField();
}

export function getJiemingCritter(): Critter | undefined {
  return globalScene.getPlayerParty().find(isJiemingEligible);
}

export function getActiveJiemingSkills(): JiemingSkill[] {
  return getJiemingSkillsFor(getJiemingCritter());
}

export function findJiemingSkill(id: string): JiemingSkill | undefined {
  return getActiveJiemingSkills().find((skill) => skill.id === id);
}

/** The allies whom a skill can reach. */
export function getJiemingTargets(): Critter[] {
  return globalScene.getPlayerField().filter((critter) => critter.isActive(true));
}
