import { tell } from "../../../battle/moments";
import type { Gender, Nature } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { randSeedInt, randSeedItem } from "../../../core/random";
import { getLevelTotalExp } from "../../../core/rules/growth";
import { EVEN_IV, getIvsFromId } from "../../../core/rules/stats";
import type { Variant } from "../../../core/rules/variants";
import { getCritterSpecies } from "../../../data/species/all-species";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { CritterData } from "../../../save/critter-data";
import type { Critter, CritterSource } from "../../critter";
import { takeFields } from "../saved-fields";
import { generateGender, rollAbility } from "./rolls";

/** How many ids there are. */
const IDS = 2 ** 32;

/** What is known of a creature before it is made. All else is taken from the source or, without one, drawn. */
export interface CritterTraits {
  abilityIndex?: number;
  formIndex?: number;
  gender?: Gender;
  shiny?: boolean;
  variant?: Variant;
  ivs?: number[];
  nature?: Nature;
  dataSource?: CritterSource;
}

/** Runs repeat from their seed: what is drawn here, and in which order, is part of every save. */
export function create(critter: Critter, species: CritterSpecies, level: number, traits: CritterTraits): void {
  const { dataSource: source } = traits;
  const { abilityIndex = source?.abilityIndex, formIndex = source?.formIndex } = traits;
  if (!species.isObtainable() && critter.isPlayer()) {
    throw new Error(`Cannot create a player Critter for species '${species.getName(formIndex)}'`);
  }
  critter.species = species;
  const ability = abilityIndex ?? rollAbility(critter)(species);
  if (source) {
    copyFrom(critter, new CritterData(source));
  }
  critter.level = level;
  critter.abilityIndex = ability;
  critter.exp ||= getLevelTotalExp(level, species.growthRate);
  if (source) {
    const { shiny = source.shiny, variant = source.variant, gender = source.gender } = traits;
    critter.formIndex = formIndex ?? 0;
    critter.shiny = shiny ?? false;
    critter.variant = variant ?? 0;
    critter.gender = gender ?? generateGender(critter, species);
  } else {
    rollNew(critter, traits);
  }

  critter.generateName();
  if (!species.isObtainable()) {
    critter.shiny = false;
  }
  if (critter.hp === undefined || critter.stats.length === 0 || !source) {
    critter.calculateStats();
  }
}

/** Nothing is drawn here but the new id of an enemy that mirrors one of the player's creatures: both live at once. */
function copyFrom(critter: Critter, record: CritterData): void {
  const { species } = critter;
  const { ivs, metBiome, metSpecies, fusionSpecies, fusionCustomCritterData } = record;
  takeFields(critter, record);
  critter.id = record.player && !critter.isPlayer() ? randSeedInt(IDS) : record.id;
  critter.ivs = ivs ? [...ivs] : birthIvs(getIvsFromId(critter.id));
  critter.metSpecies = metSpecies ?? (metBiome === -1 ? species.getRootSpeciesId(true) : species.speciesId);
  critter.forcedAbility = critter.isPlayer() && record.player ? record.forcedAbility : undefined;
  critter.fusionSpecies = (fusionSpecies && getCritterSpecies(fusionSpecies)) || null;
  critter.fusionCustomCritterData = critter.fusionSpecies && fusionCustomCritterData;
  tell("statusSet", { critter });
}

function rollNew(critter: Critter, { formIndex, gender, shiny, variant, ivs, nature }: CritterTraits): void {
  const { species, level } = critter;
  const battle = globalScene.currentBattle;
  critter.id = randSeedInt(IDS);
  critter.ivs = birthIvs(ivs ?? getIvsFromId(critter.id));
  critter.gender = gender ?? generateGender(critter, species);
  critter.formIndex = formIndex ?? globalScene.getSpeciesFormIndex(species, critter.gender, nature, critter.isPlayer());
  critter.shiny = shiny ?? critter.trySetShiny();
  critter.variant = variant ?? critter.generateShinyVariant();
  if (nature === undefined) {
    critter.generateNature();
  } else {
    critter.setNature(nature);
  }
  critter.friendship = species.baseFriendship;
  critter.metLevel = level;
  critter.metBiome = battle ? globalScene.arena.biomeType : -1;
  critter.metSpecies = species.speciesId;
  critter.metWave = battle?.waveIndex ?? -1;
  if (level > 1 && isBornFused(critter)) {
    critter.calculateStats();
    critter.generateFusionSpecies();
  }
  critter.luck = (critter.shiny ? critter.variant + 1 : 0) + (critter.fusionShiny ? critter.fusionVariant + 1 : 0);
  critter.fusionLuck = critter.luck;
  critter.lucaraType = randSeedItem(critter.getTypes({ ignoreOverride: true }));
}

function isBornFused(critter: Critter): boolean {
  return !!globalScene.gameMode.isSplicedOnly || (!critter.hasTrainer() && !!tell("wildCritterMade", { critter }));
}

const birthIvs = (ivs: number[]): number[] =>
  globalScene.gameMode.evenIvs === "everybody" ? ivs.map(() => EVEN_IV) : [...ivs];
