import { getEnumValues } from "../../core/enumerations";
import { BattleType } from "../../core/enums/battle";
import type { Gender, Nature } from "../../core/enums/creature";
import { BiomeId } from "../../core/enums/world";
import { randSeedInt } from "../../core/random";
import { biomeDepths } from "../../data/biomes/biome-links";
import { critterPrevolutions } from "../../data/evolutions/critter-evolutions";
import { ARENA_FORM_SPECIES, formOfSpecialty, formRules } from "../../data/forms/form-rules";
import { allSpecies, getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { getPartyLuckValue } from "../../items/rolls/luck";
import type { BattleScene } from "../battle-scene";
import { ask } from "../moments";

export function getSpeciesFormIndex(
  scene: BattleScene,
  species: CritterSpecies,
  gender: Gender | undefined,
  nature: Nature | undefined,
  ignoreArena: boolean | undefined,
): number {
  if (species.forms.length === 0) {
    return 0;
  }
  const isEggPhase = ["EggLapsePhase", "EggHatchPhase"].includes(scene.currentPhase?.phaseName ?? "");
  const battle = scene.currentBattle;
  const isTrainerWave = battle?.battleType === BattleType.TRAINER && !isEggPhase;
  const specialtyForm = isTrainerWave
    ? formOfSpecialty(species.speciesId, battle.trainer?.config.specialtyType)
    : undefined;
  if (specialtyForm !== undefined) {
    return specialtyForm;
  }
  const rule = formRules[species.speciesId];
  if (rule) {
    return rule({
      formCount: species.forms.length,
      gender,
      nature,
      isTrainerWave,
      isEarlyTrainerWave: isTrainerWave && battle.waveIndex < 30,
      hasMysteryEncounters: !!scene.gameMode.hasMysteryEncounters && !isEggPhase,
    });
  }
  if (ignoreArena) {
    return ARENA_FORM_SPECIES.has(species.speciesId) ? randSeedInt(species.forms.length) : 0;
  }
  return scene.arena.getSpeciesFormIndex(species);
}

export interface SpeciesRoll {
  fromArenaPool?: boolean;
  speciesFilter?: (species: CritterSpecies) => boolean;
  keepsEvolved?: boolean;
  enemySlot?: number;
}

export function randomSpecies(
  scene: BattleScene,
  waveIndex: number,
  level: number,
  { fromArenaPool, speciesFilter, keepsEvolved, enemySlot }: SpeciesRoll = {},
): CritterSpecies {
  const given = ask("enemySpecies", { wave: waveIndex, slot: enemySlot });
  if (given) {
    return given;
  }
  if (fromArenaPool) {
    return scene.arena.randomSpecies(waveIndex, level, { luck: getPartyLuckValue(scene.party) });
  }
  const catchable = allSpecies.filter((species) => species.isCatchable());
  if (!speciesFilter) {
    return catchable[randSeedInt(catchable.length)]!;
  }
  const candidates = new Set(
    catchable.filter(speciesFilter).map((species) => (keepsEvolved ? species : firstOfLine(species))),
  );
  return [...candidates][randSeedInt(candidates.size)]!;
}

function firstOfLine(species: CritterSpecies): CritterSpecies {
  let id = species.speciesId;
  for (let earlier = critterPrevolutions[id]; earlier; earlier = critterPrevolutions[id]) {
    id = earlier;
  }
  return getCritterSpecies(id)!;
}

/** Late in each 250 waves the deeper biomes grow likelier. */
export function generateRandomBiome(waveIndex: number): BiomeId {
  const position = (waveIndex % 250) / 250;
  const maxDepth = biomeDepths[BiomeId.END][0] - 2;
  const weightOf = (depth: number): number =>
    ((1 - Math.min(Math.abs(depth / (maxDepth - 1) - position) + 0.25, 1)) / 0.75) * 250;
  const candidates = getEnumValues(BiomeId).filter((biome) => biome !== BiomeId.TOWN && biome !== BiomeId.END);
  let total = 0;
  const thresholds = candidates.map((biome) => {
    const [depth, linkWeight] = biomeDepths[biome];
    total += Math.ceil(weightOf(depth - 1) / linkWeight);
    return total;
  });
  const drawn = randSeedInt(total);
  const index = thresholds.findIndex((threshold) => threshold > drawn);
  return candidates[index === -1 ? randSeedInt(candidates.length) : index]!;
}
