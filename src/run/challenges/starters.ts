import type { Hooks } from "../../battle/moments";
import { ChallengeId } from "../../core/enums/run";
import { SpeciesId } from "../../core/enums/species-id";
import { getDefaultStarterSpeciesAndEvolutions } from "../../data/evolutions/critter-evolutions";
import { speciesStarterCosts } from "../../data/starters/starter-costs";
import type { Critter } from "../../field/critter";
import { CritterMove } from "../../field/critter-move";
import { Challenge } from "./challenge";

const FULL_BUDGET = 10;
const FRESH_IV = 15;
const FRESH_LEVEL = 5;
/** Their other forms have to be earned. */
const PLAIN_ONLY = new Set([
  SpeciesId.TOVEL,
  SpeciesId.EBBIN,
  SpeciesId.ZEPLIT,
  SpeciesId.FLICKETT,
  SpeciesId.SORENNE,
  SpeciesId.BUBBRIN,
]);

/** Nothing that earlier runs have won counts; at 1 not even the species. */
export class FreshStartChallenge extends Challenge {
  readonly id = ChallengeId.FRESH_START;
  override readonly maxValue = 2;
  override readonly hooks: Hooks = {
    isBarredFromStart: ({ species: { speciesId } }) =>
      this.value === 1 && !getDefaultStarterSpeciesAndEvolutions().includes(speciesId),
    starterCost: ({ species }, cost) => speciesStarterCosts[species] ?? cost,
    starterMade: ({ critter }) => {
      makePlain(critter);
      return true;
    },
  };
}

/** Of the forms that have to be earned the one it has before that. */
export function getFreshForm(species: SpeciesId, formIndex: number): number {
  if (species === SpeciesId.CELLARCH && formIndex >= 2) {
    return formIndex - 2;
  }
  return PLAIN_ONLY.has(species) ? 0 : formIndex;
}

function makePlain(critter: Critter): void {
  const { species } = critter;
  critter.abilityIndex %= 2;
  critter.passive = false;
  critter.customCritterData.passive = -1;
  critter.moveset = freshMoveset(critter);
  critter.luck = 0;
  critter.shiny = false;
  critter.variant = 0;
  critter.setForm(getFreshForm(species.speciesId, critter.formIndex));
  critter.ivs = critter.ivs.map((iv) => Math.min(iv, FRESH_IV));
  critter.lucaraType = species.type1;
  critter.calculateStats();
}

function freshMoveset({ species, moveset }: Critter): CritterMove[] {
  const early = species.getLevelMoves().flatMap(([level, move]) => (level >= 1 && level <= FRESH_LEVEL ? [move] : []));
  const kept = moveset.flatMap((move) => (move && early.includes(move.moveId) ? [move.moveId] : []));
  return [...new Set([...kept, ...early])].slice(0, 4).map((move) => new CritterMove(move));
}

/** No starter may cost more than what is left of ten. */
export class LowerStarterMaxCostChallenge extends Challenge {
  readonly id = ChallengeId.LOWER_MAX_STARTER_COST;
  override readonly maxValue = 9;
  override readonly hooks: Hooks = {
    isBarredFromStart: ({ species: { speciesId } }) => (speciesStarterCosts[speciesId] ?? 0) > FULL_BUDGET - this.value,
  };

  override getValue(value = this.value): string {
    return String(FULL_BUDGET - value);
  }
}

/** Fewer points for the whole team. */
export class LowerStarterPointsChallenge extends Challenge {
  readonly id = ChallengeId.LOWER_STARTER_POINTS;
  override readonly maxValue = 9;
  override readonly hooks: Hooks = {
    starterPoints: (_, points) => points - this.value,
  };

  override getValue(value = this.value): string {
    return String(FULL_BUDGET - value);
  }
}
