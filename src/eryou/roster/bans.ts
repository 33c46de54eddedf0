import { MoveId } from "../../core/enums/move-id";
import { SpeciesId } from "../../core/enums/species-id";
import { SpeciesFormChange } from "../../data/forms/form-change";
import { SpeciesFormChangeManualTrigger } from "../../data/forms/triggers";
import { getRootSpeciesId } from "../../data/species/lineage";
import type { Critter } from "../../field/critter";
import { allMoves } from "../../moves/all-moves";

const BANNED_MOVES = [MoveId.PERISH_SONG];
/** Each of these species in each of these forms. */
const BANNED_FORMS = {
  species: [SpeciesId.TOVEL, SpeciesId.PRUNK, SpeciesId.RAVELLO],
  keys: ["cosplay", "partner", "liu"],
};
/** A first stage bans its whole line. */
const BANNED_SPECIES: SpeciesId[] = [];

export const isEryouBannedMove = (move: MoveId): boolean => BANNED_MOVES.includes(move);

export function isZenthraMove(moveId: MoveId): boolean {
  const move = allMoves[moveId];
  return !!move && (/__(PHYSICAL|SPECIAL)$/.test(MoveId[moveId]) || move.name.startsWith("Ｚ"));
}

/** Whether the start of a run puts another move in its place. */
export const isEryouReplacedMove = (move: MoveId): boolean => isZenthraMove(move) || isEryouBannedMove(move);

export function isEryouBannedForm(speciesId: SpeciesId, formKey: string): boolean {
  return BANNED_FORMS.species.includes(speciesId) && BANNED_FORMS.keys.includes(formKey);
}

/** Answers whether the creature has changed. Its pictures follow later. */
export function revertEryouBannedForm(critter: Critter | null | undefined): boolean {
  if (!critter || !isEryouBannedForm(critter.species.speciesId, critter.getFormKey())) {
    return false;
  }
  const trigger = new SpeciesFormChangeManualTrigger();
  critter
    .changeForm(new SpeciesFormChange(critter.species.speciesId, critter.getFormKey(), "", trigger, { quiet: true }))
    .catch((error: unknown) => console.error("[ERYOU] 回退被禁用的形态失败:", error));
  return true;
}

export function isEryouBannedSpecies(speciesId: SpeciesId): boolean {
  return BANNED_SPECIES.includes(speciesId) || BANNED_SPECIES.includes(getRootSpeciesId(speciesId, false));
}
