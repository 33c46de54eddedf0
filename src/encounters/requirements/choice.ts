import { globalScene } from "../../core/global-scene";
import { randSeedInt } from "../../core/random";
import type { Critter } from "../../field/critter";
import type { PlayerCritter } from "../../field/player-critter";
import type { EncounterCritterRequirement } from "./critter";

/** An encounter or an option: both choose the members they are about. */
export interface Chooser {
  primaryCritterRequirements: EncounterCritterRequirement[];
  secondaryCritterRequirements: EncounterCritterRequirement[];
  primaryCritter?: PlayerCritter;
  secondaryCritter: PlayerCritter[];
}

export function qualifiesForAll({ id }: Critter, requirements: EncounterCritterRequirement[]): boolean {
  const party = globalScene.getPlayerParty();
  return requirements.every((requirement) => requirement.queryParty(party).some((member) => member.id === id));
}

/**
 * Nothing when a requirement does not hold; an empty list when all do, but for different members. The fainted come last,
 * as they gain no experience.
 */
function findQualified(requirements: EncounterCritterRequirement[]): PlayerCritter[] | undefined {
  return requirements.every((requirement) => requirement.meetsRequirement())
    ? globalScene
        .getPlayerParty()
        .filter((member) => qualifiesForAll(member, requirements))
        .toSorted((a, b) => Number(a.isFainted()) - Number(b.isFainted()))
    : undefined;
}

export function chooseSecondaries(chooser: Chooser): boolean {
  const requirements = chooser.secondaryCritterRequirements;
  const qualified = requirements.length > 0 ? findQualified(requirements) : [];
  chooser.secondaryCritter = qualified ?? [];
  return qualified !== undefined;
}

/** `pickPlace` decides among the candidates where no secondary creature has to be spared. */
export function choosePrimary(
  chooser: Chooser,
  sparesSecondaries: boolean,
  pickPlace: (count: number) => number,
): boolean {
  const candidates = findQualified(chooser.primaryCritterRequirements);
  if (!candidates) {
    chooser.primaryCritter = undefined;
  }
  if (!candidates?.length) {
    return false;
  }
  const secondaries = chooser.secondaryCritter;
  if (!sparesSecondaries || secondaries.length === 0) {
    chooser.primaryCritter = candidates[pickPlace(candidates.length)];
    return true;
  }
  const free = candidates.filter((member) => !secondaries.includes(member));
  if (free.length === 0 && secondaries.length === 1) {
    console.warn("The only creature that could be the primary one is needed as the secondary one.");
    return false;
  }
  const pool = free.length > 0 ? free : candidates;
  chooser.primaryCritter = pool[randSeedInt(pool.length)];
  chooser.secondaryCritter = secondaries.filter((member) => member !== chooser.primaryCritter);
  return true;
}
