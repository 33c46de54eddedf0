/*
 * Finds the passive ability of a species in a given form by walking back through its prevolutions
 * until an entry turns up.
 */
import { AbilityId } from "../../core/enums/ability-id";
import type { SpeciesId } from "../../core/enums/species-id";
import { critterPrevolutions } from "../evolutions/critter-evolutions";
import { starterPassiveAbilities } from "../starters/passive-abilities";

/** The whole line is searched for the form before the starter's plain passive takes its place. */
export function getPassiveAbility(species: SpeciesId, formIndex: number): AbilityId {
  let current = species;
  for (;;) {
    const passives = starterPassiveAbilities[current];
    const prevolution = critterPrevolutions[current];
    // Entry 0 counts just at the start of the line: for form 2, an evolved species with entry 0
    // alone is passed over and its prevolution asked for form 2.
    const passive = passives?.[formIndex] ?? (prevolution === undefined ? passives?.[0] : undefined);
    if (passive !== undefined) {
      return passive;
    }
    if (prevolution === undefined) {
      console.log("No passive ability found for %s, using run away", current);
      return AbilityId.RUN_AWAY;
    }
    current = prevolution;
  }
}
