/*
 * Works out who learns which machine move by comparing bits: a learner qualifies when its knacks
 * share a bit with those the move's row asks for. The same rows serve both directions, from a move
 * to its learners and from a species to its moves. Both are registered through defineWhenRead as
 * functions, since canUse needs the species records, which are filled at loading.
 */
import { CritterType } from "../../core/enums/creature";
import { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";
import { getCritterSpecies } from "../species/all-species";
import type { CritterSpecies } from "../species/critter-species";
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

/** Moves that fail for all others, or do nothing for them, whatever their knacks. */
const usersOf: Partial<Record<MoveId, (species: CritterSpecies) => boolean>> = {
  [MoveId.ATTRACT]: ({ malePercent }) => malePercent !== null,
  [MoveId.MAGNET_RISE]: (species) => !species.isOfType(CritterType.FLYING),
  [MoveId.BFSJ]: (species) =>
    [species, ...species.forms].some((form) => form.isOfType(CritterType.ICE) || form.isOfType(CritterType.DRAGON)),
};

for (const [move, tier, learners] of machines) {
  tmPoolTiers[move] = tier;
  defineWhenRead(tmSpecies, move, () => findLearners(move, learners));
}
for (const species of pupils) {
  defineWhenRead(speciesTmMoves, species, () => findMachineMoves(species));
}

/**
 * Compared with !== 0 and not > 0, because a shared bit 31 makes the result negative. Knacks of
 * WATER | FINS against learners of FINS | TAIL share FINS, so the species qualifies.
 */
const knows = (species: SpeciesId, learners: number): boolean => (knacksOf[species]! & learners) !== 0;
const canUse = (species: SpeciesId, move: MoveId): boolean => usersOf[move]?.(getCritterSpecies(species)!) ?? true;

function findLearners(move: MoveId, learners: number): MachineMoveEntry[] {
  const entries: MachineMoveEntry[] = pupils.filter((species) => knows(species, learners) && canUse(species, move));
  for (const [species, formKey, knacks] of formKnackRows) {
    // Forms get entries of their own just where the species' own knacks do not match.
    if ((knacks & learners) !== 0 && !knows(species, learners)) {
      entries.push([species, formKey]);
    }
  }
  return entries;
}

function findMachineMoves(species: SpeciesId): SpeciesMachineMove[] {
  const forms = formKnackRows.filter(([owner]) => owner === species);
  const usable = machines.filter(([move]) => canUse(species, move));
  return usable.flatMap(([move, , learners]): SpeciesMachineMove[] =>
    knows(species, learners)
      ? [move]
      : forms.filter(([, , knacks]) => (knacks & learners) !== 0).map(([, formKey]) => [formKey, move]),
  );
}
