import { ask } from "../../battle/moments";
import type { CritterType } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
import { TrainerSlot } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import { randSeedInt, randSeedItem, randSeedShuffle } from "../../core/random";
import { allSpecies, getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { speciesStarterCosts } from "../../data/starters/starter-costs";
import type { Critter } from "../../field/critter";
import { EnemyCritter } from "../../field/enemy-critter";
import { mayFight } from "../../field/critter/life/shapes";
import { getPartyLuckValue } from "../../items/rolls/luck";
import type { Range } from "../requirements/scene";

// Who is met in an encounter, and at what level.

/** For an enemy that is tougher than the wave's usual ones. */
export const BOOSTED_LEVEL_MODIFIER = 1;

const TOO_FEW = 20;
const WIDENING = 10;
const HIGHEST_COST = 10;
const HIDDEN_ABILITY_INDEX = 2;

export function getLevelBonus(levelAdditiveModifier = 0): number {
  return Math.max(Math.round((globalScene.currentBattle!.waveIndex / 10) * levelAdditiveModifier), 0);
}

export function getEncounterCritterLevelForWave(levelAdditiveModifier = 0): number {
  return globalScene.currentBattle!.getLevelForWave() + getLevelBonus(levelAdditiveModifier);
}

/** A creature of the place or, half of the time, of a running event. It is in no party. */
export function getRandomEncounterSpecies(
  level: number,
  { isBoss = false, rerollHiddenAbility }: { isBoss?: boolean; rerollHiddenAbility?: boolean } = {},
): EnemyCritter {
  const { arena, currentBattle, eventManager, gameMode, party } = globalScene;
  const guests = eventManager.getEventEncounters();
  const guest = guests.length > 0 && randSeedInt(2) === 1 ? randSeedItem(guests) : undefined;
  const guestSpecies =
    guest &&
    getCritterSpecies(guest.species)!.getWildSpeciesForLevel(level, {
      allowEvolving: !guest.blockEvolution,
      isBoss,
      gameMode,
    });
  const species = guestSpecies
    ? getCritterSpecies(guestSpecies)!
    : arena.randomSpecies(currentBattle!.waveIndex, level, {
        attempt: 0,
        luck: getPartyLuckValue(party),
        forceBoss: isBoss,
      });
  const critter = new EnemyCritter(species, level, TrainerSlot.NONE, { isBoss });
  if (guest?.formIndex) {
    critter.setForm(guest.formIndex);
  }
  if (guest && !critter.shiny) {
    critter.trySetShinySeed();
  }
  if (rerollHiddenAbility && species.abilityHidden && critter.abilityIndex !== HIDDEN_ABILITY_INDEX) {
    critter.tryRerollHiddenAbilitySeed();
  }
  return critter;
}

interface CostFilter {
  types?: readonly CritterType[];
  allowSubLegendary?: boolean;
  allowLegendary?: boolean;
  allowMythical?: boolean;
  /** Anybody will do where there is none of these. */
  isWanted?: (species: CritterSpecies) => boolean;
}

/** Where no starter of that cost fits, cheaper ones are tried, and then dearer ones. */
export function getRandomSpeciesByStarterCost(
  cost: number | [min: number, max: number],
  excluded: readonly SpeciesId[] = [],
  {
    types = [],
    allowSubLegendary = true,
    allowLegendary = true,
    allowMythical = true,
    isWanted = () => true,
  }: CostFilter = {},
): SpeciesId {
  const allowed = (Object.keys(speciesStarterCosts).map(Number) as SpeciesId[]).filter((id) => {
    const species = getCritterSpecies(id);
    return (
      species &&
      !excluded.includes(id) &&
      (allowSubLegendary || !species.subLegendary) &&
      (allowLegendary || !species.legendary) &&
      (allowMythical || !species.mythical) &&
      (types.length === 0 || types.some((type) => species.isOfType(type)))
    );
  });
  const wanted = allowed.filter((id) => isWanted(getCritterSpecies(id)!));
  const candidates = wanted.length > 0 ? wanted : allowed;
  let [min, max] = typeof cost === "number" ? [cost, cost] : cost;
  for (;;) {
    const fitting = candidates.filter((id) => speciesStarterCosts[id]! >= min && speciesStarterCosts[id]! <= max);
    if (fitting.length > 0) {
      const place = randSeedInt(fitting.length);
      return randSeedShuffle(fitting)[place]!;
    }
    if (min > 0) {
      min--;
    } else if (max < HIGHEST_COST) {
      max++;
    } else {
      return SpeciesId.GRENNICK;
    }
  }
}

/** One more chance of its hidden ability: one in `odds`, or better with the player's charms. */
export function rollHiddenAbility(
  critter: Critter,
  odds: number,
  hiddenIndex = critter.species.ability2 ? 2 : 1,
): void {
  if (critter.species.abilityHidden && critter.abilityIndex < hiddenIndex) {
    const isHidden = randSeedInt(ask("hiddenAbilityOdds", {}, odds)) === 0;
    critter.abilityIndex = isHidden ? hiddenIndex : critter.abilityIndex;
  }
}

/**
 * One that is allowed and not used, with a base-stat total in the range. The range is widened until there is a real
 * choice; if even all species leave none that is unused, a used one will do.
 */
export function drawSpeciesByTotal(
  [min, max]: Range,
  isAllowed: (species: CritterSpecies) => boolean,
  used: CritterSpecies[],
): CritterSpecies {
  const allowed = allSpecies.filter((species) => species.isObtainable() && isAllowed(species));
  for (let slack = 0; ; slack += WIDENING) {
    const fitting = allowed.filter(({ baseTotal }) => baseTotal >= min - slack && baseTotal <= max + slack);
    const isAll = fitting.length === allowed.length;
    if (fitting.length > TOO_FEW || isAll) {
      const shuffled = randSeedShuffle(fitting);
      const fresh = shuffled.findLast((species) => !used.includes(species) && mayFight(species));
      if (fresh || isAll) {
        return fresh ?? shuffled.findLast((species) => mayFight(species)) ?? shuffled.at(-1)!;
      }
    }
  }
}
