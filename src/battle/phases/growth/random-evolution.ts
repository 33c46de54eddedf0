import { ChallengeId } from "../../../core/enums/run";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { SpeciesFormEvolution } from "../../../data/evolutions/evolution";
import { allSpecies } from "../../../data/species/all-species";
import type { PlayerCritter } from "../../../field/player-critter";
import {
  drawUnseeded,
  type SuijiChallenge,
  type TriplePassiveChallenge,
} from "../../../run/challenges/random-abilities";

const LEVELS_BETWEEN = 10;

/** Under the random challenge a member turns into anything every ten levels. Answers whether it does. */
export function queueRandomEvolution(critter: PlayerCritter, level: number, lastLevel: number): boolean {
  const { challenges } = globalScene.gameMode;
  const random = challenges.find(({ id }) => id === ChallengeId.SUIJI) as SuijiChallenge | undefined;
  if (!random?.value || level % LEVELS_BETWEEN !== 0) {
    return false;
  }
  const candidates = allSpecies.filter(
    (species) => species.isObtainable() && species.speciesId !== critter.species.speciesId,
  );
  const { speciesId } = candidates[drawUnseeded(candidates.length)]!;
  dealAbilities(critter, random);
  const triplePassive = challenges.find(({ id }) => id === ChallengeId.TRIPLE_PASSIVE) as
    | TriplePassiveChallenge
    | undefined;
  if (triplePassive?.value) {
    triplePassive.applyCritterInBattle(critter);
  }
  const evolution = new SpeciesFormEvolution(speciesId, level);
  globalScene.unshiftPhase(phases.create("EvolutionPhase", critter, evolution, lastLevel));
  return true;
}

function dealAbilities(critter: PlayerCritter, random: SuijiChallenge): void {
  const seed = critter.id + (globalScene.currentBattle?.waveIndex ?? 0) * 1000;
  if (random.isRandomAbilityEnabled()) {
    critter.abilityIndex = 0;
    critter.customCritterData.ability = random.getRandomAbilityWithSeed(seed + 1);
  }
  if (random.isRandomPassiveEnabled()) {
    critter.customCritterData.passive = random.getRandomPassiveWithSeed(seed + 2);
  }
}
