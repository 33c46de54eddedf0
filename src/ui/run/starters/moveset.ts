import type { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { critterFormLevelMoves } from "../../../data/learnsets/level-moves";
import { getCritterSpecies } from "../../../data/species/all-species";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { STARTER_MOVE_LEVEL } from "../../../data/species/moves";
import { isEryouBannedMove } from "../../../eryou/roster/bans";
import { eryouLineMoveset, setEryouMoveset } from "../../../eryou/roster/movesets";
import { getOrCreateProgress } from "../../../eryou/roster/progress";
import type { EryouProgress } from "../../../eryou/save/eryou-data";
import { getCaughtAttr } from "../../species-grid/unlocks";
import { formOf, type StarterChoice } from "./choice";

export const MOVESET_SIZE = 4;

export const eryouProgressOf = (species: CritterSpecies): EryouProgress =>
  getOrCreateProgress(globalScene.gameData.getEryouData(), species.getRootSpeciesId());

/** What it may start with: its first moves and its unlocked egg moves. */
export function getStarterMoves(choice: StarterChoice, isEryouTeam: boolean): MoveId[] {
  const { species } = choice;
  // Squads take species that were never caught.
  if (!getCaughtAttr(species) && !isEryouTeam && !globalScene.gameMode.lendsStarters) {
    return [];
  }
  const { gameData } = globalScene;
  const levelMoves = isEryouTeam
    ? eryouChainLearnableMoves(choice)
    : formOf(choice)
        .getLevelMoves()
        .flatMap(([level, move]) => (level > 0 && level <= STARTER_MOVE_LEVEL ? [move] : []));
  const { eggMoves } = gameData.starterData[species.speciesId]!;
  const unlocked = gameData.getEffectiveEggMoves(species.speciesId).filter((_, i) => eggMoves & (1 << i));
  return [...new Set([...levelMoves, ...unlocked])].filter((move) => !isEryouTeam || !isEryouBannedMove(move));
}

/** A trained line has all that its unlocked stages learn up to its level. */
function eryouChainLearnableMoves(choice: StarterChoice): MoveId[] {
  const root = choice.species.getRootSpeciesId();
  const { level, selectedForm, unlockedForms } = eryouProgressOf(choice.species);
  const stages = [root, selectedForm, ...unlockedForms]
    .flatMap((id) => getCritterSpecies(id) ?? [])
    .filter((stage) => stage !== choice.species && stage.getRootSpeciesId() === root);
  return [formOf(choice), ...stages]
    .flatMap((stage) => stage.getLevelMoves())
    .flatMap(([from, move]) => (from >= 0 && from <= Math.max(level, STARTER_MOVE_LEVEL) ? [move] : []));
}

/** The stored moves that it still may have, filled up with the first of the others. A preset team shows what it fields. */
export function getMoveset(choice: StarterChoice, isEryouTeam: boolean): MoveId[] {
  const { species, formIndex } = choice;
  if (isEryouTeam) {
    return eryouLineMoveset(species.getRootSpeciesId());
  }
  const learnable = getStarterMoves(choice, false);
  const stored = globalScene.gameData.starterData[species.speciesId]!.moveset;
  const chosen = (Array.isArray(stored) ? stored : stored?.[formIndex]) ?? [];
  return [...new Set([...chosen.filter((move) => learnable.includes(move)), ...learnable])].slice(0, MOVESET_SIZE);
}

/** A move that is in the set already trades places. */
export function switchMove(choice: StarterChoice, slot: number, move: MoveId, isEryouTeam: boolean): void {
  const { species, formIndex } = choice;
  const moveset = choice.moveset.map((known) => (known === move ? choice.moveset[slot]! : known));
  moveset[slot] = move;
  const starter = globalScene.gameData.starterData[species.speciesId]!;
  if (isEryouTeam) {
    setEryouMoveset(globalScene.gameData.getEryouData(), species.getRootSpeciesId(), moveset);
  } else if (species.speciesId in critterFormLevelMoves) {
    starter.moveset = { ...(Array.isArray(starter.moveset) ? {} : starter.moveset), [formIndex]: moveset };
  } else {
    starter.moveset = moveset;
  }
}
