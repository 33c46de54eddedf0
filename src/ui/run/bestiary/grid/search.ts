import { allAbilities } from "../../../../abilities/ability";
import { globalScene } from "../../../../core/global-scene";
import { critterFormLevelMoves, critterSpeciesLevelMoves } from "../../../../data/learnsets/level-moves";
import { speciesTmMoves } from "../../../../data/learnsets/machine-moves";
import type { CritterSpecies } from "../../../../data/species/critter-species";
import { starterPassiveAbilities } from "../../../../data/starters/passive-abilities";
import { allMoves } from "../../../../moves/all-moves";
import { getStarterSpeciesId } from "../catches";

/** The names that are searched for; an empty one lets everybody pass. */
export type Search = [name: string, move1: string, move2: string, ability1: string, ability2: string];

/** What a cell tells about how its species came to be found. Egg moves and passives are marked once unlocked. */
export const SEARCH_MARKS = ["eggMove1", "eggMove2", "tmMove1", "tmMove2", "passive1", "passive2"] as const;
export type SearchMarks = Partial<Record<(typeof SEARCH_MARKS)[number], boolean>>;

/** Nothing for a species that does not fit. */
export function matchSearch(species: CritterSpecies, search: Search): SearchMarks | undefined {
  const [name, move1, move2, ability1, ability2] = search;
  if (name && species.name !== name) {
    return undefined;
  }
  const [first, second] = [move1, move2].map((move) => (move ? findMove(species, move) : {}));
  const passives = ability1 || ability2 ? matchAbilities(species, ability1, ability2) : {};
  if (!first || !second || !passives) {
    return undefined;
  }
  return { eggMove1: first.egg, tmMove1: first.tm, eggMove2: second.egg, tmMove2: second.tm, ...passives };
}

function findMove(species: CritterSpecies, name: string): { egg?: boolean; tm?: boolean } | undefined {
  const { gameData } = globalScene;
  const id = species.speciesId;
  const starter = getStarterSpeciesId(id);
  const isSought = (move: number): boolean => allMoves[move]?.name === name;
  const learnsets = [critterSpeciesLevelMoves[id] ?? [], ...Object.values(critterFormLevelMoves[id] ?? {})];
  if (learnsets.some((learnset) => learnset.some(([, move]) => isSought(move)))) {
    return {};
  }
  const slot = gameData.getEffectiveEggMoves(starter).findIndex(isSought);
  if (slot !== -1) {
    return { egg: !!(gameData.starterData[starter]!.eggMoves & (1 << slot)) };
  }
  const hasMachine = speciesTmMoves[id]?.some((entry) => isSought(Array.isArray(entry) ? entry[1] : entry));
  return hasMachine ? { tm: true } : undefined;
}

/** Two names must be an ability and a passive, in either order. */
function matchAbilities(species: CritterSpecies, first: string, second: string): SearchMarks | undefined {
  const starter = getStarterSpeciesId(species.speciesId);
  const regular = [species, ...species.forms].flatMap((form) => [form.ability1, form.ability2, form.abilityHidden]);
  const passives = Object.values(starterPassiveAbilities[starter] ?? {});
  const has = (ids: number[], name: string): boolean => ids.some((id) => id && allAbilities[id]?.name === name);
  const fits = (ability: string, passive: string): boolean =>
    (!ability || has(regular, ability)) && (!passive || has(passives, passive));
  if (!fits(first, second) && !fits(second, first)) {
    return undefined;
  }
  const isUnlocked = globalScene.gameData.starterData[starter]!.passiveAttr !== 0;
  return has(passives, first) ? { passive1: isUnlocked } : { passive2: isUnlocked && has(passives, second) };
}
