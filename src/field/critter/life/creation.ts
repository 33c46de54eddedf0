import { systems } from "../../../battle/moments";
import type { Gender, Nature } from "../../../core/enums/creature";
import { SnareballType } from "../../../core/enums/item";
import { globalScene } from "../../../core/global-scene";
import { randSeedInt, randSeedItem } from "../../../core/random";
import { getLevelTotalExp } from "../../../core/rules/growth";
import { getIvsFromId } from "../../../core/rules/stats";
import type { Variant } from "../../../core/rules/variants";
import { getCritterSpecies } from "../../../data/species/all-species";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { tellFirstItem } from "../../../items/apply";
import { CritterData } from "../../../save/critter-data";
import type { Critter, CritterSource } from "../../critter";
import { generateGender, rollAbility } from "./rolls";

/** How many ids there are. */
const IDS = 2 ** 32;

/** What is known of a creature before it is made. All else is drawn, or taken from the source. */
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
  const { abilityIndex, formIndex, gender, shiny, variant, dataSource: source } = traits;
  if (!species.isObtainable() && critter.isPlayer()) {
    throw new Error(`Cannot create a player Critter for species '${species.getName(formIndex)}'`);
  }
  critter.species = species;
  critter.snareball = source?.snareball ?? SnareballType.SNAREBALL;
  critter.level = level;
  critter.abilityIndex = abilityIndex ?? rollAbility(critter)(species);
  critter.exp = source?.exp || getLevelTotalExp(level, species.growthRate);
  critter.levelExp = source?.levelExp || 0;
  if (source) {
    critter.formIndex = formIndex ?? 0;
    critter.shiny = shiny ?? false;
    critter.variant = variant ?? 0;
    copyFrom(critter, new CritterData(source));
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
  critter.id = record.player && !critter.isPlayer() ? randSeedInt(IDS) : record.id;
  critter.hp = record.hp!;
  critter.stats = record.stats ?? [];
  critter.ivs = applyQorvaIvs(record.ivs ?? getIvsFromId(critter.id));
  critter.passive = !!record.passive;
  critter.forcedAbility = critter.isPlayer() ? record.forcedAbility : undefined;
  critter.nature = record.nature;
  critter.nickname = record.nickname;
  critter.moveset = record.moveset;
  critter.status = record.status;
  systems.tell("statusSet", { critter });
  critter.friendship = record.friendship;
  critter.metLevel = record.metLevel;
  critter.luck = record.luck;
  critter.metBiome = record.metBiome;
  critter.metSpecies =
    record.metSpecies ?? (record.metBiome === -1 ? species.getRootSpeciesId(true) : species.speciesId);
  critter.metWave = record.metWave;
  critter.pauseEvolutions = record.pauseEvolutions;
  critter.mirevax = record.mirevax;
  critter.evoCounter = record.evoCounter;
  critter.usedTMs = record.usedTMs;
  critter.customCritterData = record.customCritterData;
  critter.lucaraType = record.lucaraType ?? species.type1;
  critter.isLucaralized = record.isLucaralized;
  critter.stellarTypesBoosted = record.stellarTypesBoosted;

  critter.fusionSpecies = (record.fusionSpecies && getCritterSpecies(record.fusionSpecies)) || null;
  critter.fusionFormIndex = record.fusionFormIndex;
  critter.fusionAbilityIndex = record.fusionAbilityIndex;
  critter.fusionShiny = record.fusionShiny;
  critter.fusionVariant = record.fusionVariant;
  critter.fusionGender = record.fusionGender;
  critter.fusionLuck = record.fusionLuck;
  critter.fusionLucaraType = record.fusionLucaraType;
  critter.fusionCustomCritterData = critter.fusionSpecies && record.fusionCustomCritterData;
}

function rollNew(critter: Critter, { formIndex, gender, shiny, variant, ivs, nature }: CritterTraits): void {
  const { species, level } = critter;
  const battle = globalScene.currentBattle;
  critter.id = randSeedInt(IDS);
  critter.ivs = applyQorvaIvs(ivs ?? getIvsFromId(critter.id));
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
  return (
    !!globalScene.gameMode.isSplicedOnly || (!critter.hasTrainer() && !!tellFirstItem("wildCritterMade", { critter }))
  );
}

/** In squad battles nobody is born better than the others. */
function applyQorvaIvs(ivs: number[]): number[] {
  return globalScene.gameMode.isQorva ? ivs.map(() => 15) : [...ivs];
}
