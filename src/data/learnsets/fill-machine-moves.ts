import type { SpeciesId } from "../../core/enums/species-id";
import { defineWhenRead } from "../when-read";
import {
  type MachineMoveEntry,
  type SpeciesMachineMove,
  speciesTmMoves,
  tmPoolTiers,
  tmSpecies,
} from "./machine-moves";
import { formKnackRows, knacksOf } from "./table/knacks";
import { machineRows } from "./table/machines";

const pupils = Object.keys(knacksOf).map((species): SpeciesId => Number(species));
const machines = machineRows.toSorted(([a], [b]) => a - b);

for (const [move, tier, learners] of machines) {
  tmPoolTiers[move] = tier;
  defineWhenRead(tmSpecies, move, () => findLearners(learners));
}
for (const species of pupils) {
  defineWhenRead(speciesTmMoves, species, () => findMachineMoves(species));
}

const knows = (species: SpeciesId, learners: number): boolean => (knacksOf[species]! & learners) !== 0;

function findLearners(learners: number): MachineMoveEntry[] {
  const entries: MachineMoveEntry[] = pupils.filter((species) => knows(species, learners));
  for (const [species, formKey, knacks] of formKnackRows) {
    if ((knacks & learners) !== 0 && !knows(species, learners)) {
      entries.push([species, formKey]);
    }
  }
  return entries;
}

function findMachineMoves(species: SpeciesId): SpeciesMachineMove[] {
  const forms = formKnackRows.filter(([owner]) => owner === species);
  return machines.flatMap(([move, , learners]): SpeciesMachineMove[] =>
    knows(species, learners)
      ? [move]
      : forms.filter(([, , knacks]) => (knacks & learners) !== 0).map(([, formKey]) => [formKey, move]),
  );
}
