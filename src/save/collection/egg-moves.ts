/*
 * Unlocks egg moves for starters and tells which moves a species has to offer. An unlocked move is
 * a bit in the starter's eggMoves, placed by its index in the effective list. The bit therefore
 * belongs to the slot and not to the move: a bought set of moves takes over the slots already
 * open.
 */
import { allMoves } from "../../moves/all-moves";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { GameData } from "../game-data";
import { globalScene } from "../../core/global-scene";
import type { MoveId } from "../../core/enums/move-id";
import { speciesEggMoves } from "../../data/starters/egg-moves";
import type { SpeciesId } from "../../core/enums/species-id";
import { t } from "../../core/text/i18n";
import { RARE_EGG_MOVE } from "../../eggs/egg-rolls";

export async function setEggMoveUnlocked(
  gameData: GameData,
  species: CritterSpecies,
  eggMoveIndex: number,
  { showMessage = true, prependSpeciesName }: { showMessage?: boolean; prependSpeciesName?: boolean } = {},
): Promise<boolean> {
  const move = getEffectiveEggMoves(gameData, species.speciesId)[eggMoveIndex];
  const starter = gameData.starterData[species.speciesId];
  const bit = 1 << eggMoveIndex;
  // False stands for nothing new: an empty slot, a species without a starter entry, or a move
  // already unlocked.
  if (!move || !starter || starter.eggMoves & bit) {
    return false;
  }
  // Set before the message, so the unlock holds while the player has yet to confirm.
  starter.eggMoves |= bit;
  if (showMessage) {
    globalScene.playSound("level_up_fanfare");
    const rarity = eggMoveIndex === RARE_EGG_MOVE ? "rareEggMoveUnlock" : "eggMoveUnlock";
    const key = `egg:${rarity}${prependSpeciesName ? "Of" : ""}`;
    const text = t(key, { speciesName: species.name, moveName: allMoves[move]!.name });
    await new Promise<void>((resolve) => globalScene.ui.showText(text, { callback: resolve, prompt: true }));
  }
  return true;
}

/** The species' own, or the four that the player has bought in their place. */
export function getEffectiveEggMoves(gameData: GameData, species: SpeciesId): MoveId[] {
  const bought = gameData.starterData[species]?.eggMoveOverride;
  // A bought list of any other length is ignored as a whole.
  return bought?.length === 4 ? bought : (speciesEggMoves[species] ?? []);
}
