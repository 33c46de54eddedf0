import type { ModifierTier } from "../../core/enums/item";
import type { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";
import { defineWhenRead } from "../when-read";
import { formKnackRows, knacksOf } from "./table/knacks";
import { machineRows } from "./table/machines";

/** A species that learns the move, or only those of its forms whose keys follow it. */
export type MachineMoveEntry = SpeciesId | [SpeciesId, ...formKeys: string[]];

/** A move that every form of a species learns, or one form only. */
export type SpeciesMachineMove = MoveId | [formKey: string, move: MoveId];

/** Who learns what from machines. The place of a move, by ascending number, is the number of its machine. */
export const tmSpecies: Partial<Record<MoveId, MachineMoveEntry[]>> = {};

/** The tier of the machine that offers a move. */
export const tmPoolTiers: Partial<Record<MoveId, ModifierTier>> = {};

/** What each species learns from machines, in the order of their numbers. */
export const speciesTmMoves: Partial<Record<SpeciesId, SpeciesMachineMove[]>> = {};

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
