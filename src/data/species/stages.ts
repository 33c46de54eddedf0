/*
 * Decides which stage of its evolution line a creature stands at for a given level, and at which
 * levels it got there. getSpeciesForLevel() first steps back to an earlier stage if the level is
 * too low for this one; otherwise it weighs the evolutions ahead with chances from
 * getEvolutionChance() and asks the chosen target in turn, so a creature can climb more than one
 * stage. The draws are seeded, so their number and order matter to whatever is drawn next.
 */
import Phaser from "phaser";
import { SpeciesWildEvolutionDelay } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import { PartyMemberStrength } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import { randSeedGauss, randSeedInt } from "../../core/random";
import type { GameMode } from "../../run/game-mode";
import { critterEvolutions, critterPrevolutions } from "../evolutions/critter-evolutions";
import type { SpeciesFormEvolution } from "../evolutions/evolution";
import { getCritterSpecies } from "./all-species";
import type { CritterSpecies } from "./critter-species";
import { isRareRegional, isRegional } from "./regions";

/** Over how many levels an evolution becomes certain, by strength. */
const STRENGTH_LEVEL_DIFF = [60, 40, 20, 8, 4, 0];

export function getStrengthLevelDiff(strength: PartyMemberStrength): number {
  return STRENGTH_LEVEL_DIFF[Math.min(strength, PartyMemberStrength.STRONGER)]!;
}

export function getEvolutionLevels(species: SpeciesId): [SpeciesId, number][] {
  return (critterEvolutions[species] ?? []).flatMap((evolution): [SpeciesId, number][] => [
    [evolution.speciesId, evolution.level],
    ...getEvolutionLevels(evolution.speciesId),
  ]);
}

/** From the stage before down to the first. */
export function getPrevolutionLevels(species: CritterSpecies): [SpeciesId, number][] {
  // A pair holds the stage left behind and the level at which it evolves, while
  // getEvolutionLevels() pairs a level with the stage it leads to. Where the species has forms,
  // the evolution must lead to this form or to no particular one.
  const source = critterPrevolutions[species.speciesId];
  const formKey = species.forms[species.formIndex]?.formKey;
  const evolution =
    source &&
    critterEvolutions[source]!.find(
      ({ speciesId, evoFormKey }) =>
        speciesId === species.speciesId && (formKey === undefined || evoFormKey === null || evoFormKey === formKey),
    );
  return evolution ? [[source, evolution.level], ...getPrevolutionLevels(getCritterSpecies(source)!)] : [];
}

export interface WildStageChoice {
  allowEvolving?: boolean;
  isBoss?: boolean;
  gameMode: GameMode;
}

export function getWildSpeciesForLevel(
  species: CritterSpecies,
  level: number,
  { allowEvolving, isBoss, gameMode }: WildStageChoice,
): SpeciesId {
  const strength = isBoss ? PartyMemberStrength.WEAKER : PartyMemberStrength.AVERAGE;
  return species.getSpeciesForLevel(level, { allowEvolving, strength: strength + (gameMode.isEndless ? 1 : 0) });
}

export interface StageChoice {
  allowEvolving?: boolean;
  forTrainer?: boolean;
  strength?: PartyMemberStrength;
  currentWave?: number;
}

export function getSpeciesForLevel(
  species: CritterSpecies,
  level: number,
  { allowEvolving, forTrainer, strength = PartyMemberStrength.WEAKER, currentWave = 0 }: StageChoice = {},
): SpeciesId {
  // The list runs back to the first stage, so findLast() gives the earliest stage that isn't left
  // yet at this level. With A to B at 16 and B to C at 32, C becomes B at level 20 and A at level
  // 10.
  const tooHigh = getPrevolutionLevels(species).findLast(([, evolutionLevel]) => evolutionLevel > level);
  if (tooHigh) {
    return tooHigh[0];
  }
  const evolutions = critterEvolutions[species.speciesId];
  if (!allowEvolving || !evolutions || isFirstGymWave()) {
    return species.speciesId;
  }

  // Each chance is added to those before it; what is left of the smallest remainder stays as it is.
  const pool: [threshold: number, target: SpeciesId][] = [];
  let total = 0;
  let noEvolutionChance = 1;
  for (const evolution of evolutions) {
    if (evolution.level > level) {
      continue;
    }
    const isRegionalEvolution = !species.isRegional() && isRegional(evolution.speciesId);
    let chance = getEvolutionChance(species, evolution, level, strength);
    if (!forTrainer && isRegionalEvolution) {
      chance = 0;
    } else if (forTrainer && currentWave >= 80 && strength > PartyMemberStrength.WEAKER) {
      // Staying is ruled out altogether; the division for regional targets below then only shifts
      // the weights among the targets.
      chance = 1;
      noEvolutionChance = 0;
    }
    if (chance > 0) {
      if (isRegionalEvolution) {
        chance /= isRareRegional(evolution.speciesId) ? 16 : 4;
      }
      total += chance;
      pool.push([total, evolution.speciesId]);
      noEvolutionChance = Math.min(noEvolutionChance, 1 - chance);
    }
  }
  // At exactly 1 no draw is made, so a species with nothing to evolve into takes none from the
  // seeded generator.
  if (noEvolutionChance === 1 || Phaser.Math.RND.realInRange(0, 1) < noEvolutionChance) {
    return species.speciesId;
  }
  const roll = pool.length === 1 ? 0 : randSeedInt(total);
  const target = pool.find(([threshold]) => roll < threshold)?.[1];
  return target === undefined
    ? species.speciesId
    : getCritterSpecies(target)!.getSpeciesForLevel(level, { allowEvolving: true, forTrainer, strength, currentWave });
}

/** The first gym leader of these modes meets players who have hardly evolved anything yet. */
function isFirstGymWave(): boolean {
  const { currentBattle, gameMode } = globalScene;
  return currentBattle?.waveIndex === 20 && !!currentBattle.trainer && !!gameMode.leadsToSummit;
}

function getEvolutionChance(
  species: CritterSpecies,
  evolution: SpeciesFormEvolution,
  level: number,
  strength: PartyMemberStrength,
): number {
  const span = getStrengthLevelDiff(strength);
  // Strength 1 has a span of 40 and starts at 0.75; 20 levels past the evolution level the chance
  // is 0.75 + 0.29 * 0.25, about 0.82. The early return keeps the strongest's span out of the
  // division.
  if (evolution.wildDelay === SpeciesWildEvolutionDelay.NONE) {
    if (strength === PartyMemberStrength.STRONGER) {
      return 1;
    }
    const start = 0.875 - 0.125 * strength;
    return Math.min(start + easeIn(Math.min(level - evolution.level, span) / span) * (1 - start), 1);
  }

  // The chance is 0 at the start level and grows along two curves. With level 30, a wildDelay of 1
  // and a span of 40, the preferred span is 69: level 99 gives 0.65 + 0.21, and 1 is reached only
  // after 2.5 times that span.
  const preferredSpan = Math.max(evolution.level - 1 + evolution.wildDelay * span, 1);
  let start = evolution.level > 1 ? evolution.level : Math.max(Math.floor(preferredSpan / 2), 1);
  if (evolution.level <= 1) {
    // An evolution without a real level counts from the level at which this stage itself was
    // reached, or else from half the preferred span.
    const previous = getPrevolutionLevels(species)[0]?.[1] ?? 1;
    start = previous > 1 ? previous : start;
  }
  const levelsPast = Math.max(level - start, 0);
  const early = 0.65 * easeIn(Math.min(levelsPast, preferredSpan) / preferredSpan);
  const late = 0.35 * easeOut(Math.min(levelsPast, preferredSpan * 2.5) / (preferredSpan * 2.5));
  return Math.min(early + late, 1);
}

const easeIn = (x: number): number => 1 - Math.cos((x * Math.PI) / 2);
const easeOut = (x: number): number => Math.sin((x * Math.PI) / 2);

/** At which levels a creature of this species and level has evolved; the player's own evolve with little delay. */
export function getSimulatedEvolutionChain(
  species: CritterSpecies,
  currentLevel: number,
  isTrainer: boolean,
  isBoss: boolean,
  isPlayer: boolean,
): [SpeciesId, number][] {
  const earlier = getPrevolutionLevels(species)
    .map(([stage]) => stage)
    .reverse();
  if (earlier.length === 0) {
    return [[species.speciesId, 1]];
  }
  const reluctance = isPlayer ? 0 : 10 / (1 + Number(isTrainer)) / (1 + Number(isBoss));
  // At a wildDelay of 0.5 or less, a Gaussian draw of 1 gives floor(1 * 0.5 * 5 + 0.5) = 3 levels,
  // and a draw of 3 gives 8.
  const drawDelay = ({ wildDelay }: SpeciesFormEvolution): number =>
    Math.floor(randSeedGauss(0.5, 1 + 0.2 * reluctance) * Math.max(wildDelay, 0.5) * 5 + 0.5);
  const findEvolution = (from: SpeciesId, to: SpeciesId): SpeciesFormEvolution =>
    critterEvolutions[from]!.find((evolution) => evolution.speciesId === to)!;

  const chain: [SpeciesId, number][] = [[earlier[0]!, 1]];
  for (let i = 1; i < earlier.length; i++) {
    const evolution = findEvolution(earlier[i - 1]!, earlier[i]!);
    const level = Math.max(evolution.level + drawDelay(evolution) - 1, 2, evolution.level);
    // The cap leaves a level for the last stage and outweighs the evolution's own level: 16 with a
    // delay of 8 gives 23, but 19 for a creature at level 20.
    chain.push([earlier[i]!, Math.min(level, currentLevel - 1)]);
  }
  const [lastStage, lastLevel] = chain.at(-1)!;
  const evolution = findEvolution(lastStage, species.speciesId);
  const level = Math.max(lastLevel + drawDelay(evolution), lastLevel + 1, evolution.level);
  chain.push([species.speciesId, Math.min(level, currentLevel)]);
  return chain;
}
