import type { SpeciesId } from "../../core/enums/species-id";
import type { Gender, Nature } from "../../core/enums/creature";
import { SnareballType } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { BooleanHolder } from "../../core/holders";
import { randSeedInt, randSeedItem } from "../../core/random";
import { getLevelTotalExp } from "../../core/rules/growth";
import { getIvsFromId } from "../../core/rules/stats";
import { Status } from "../../core/rules/status";
import type { Variant } from "../../core/rules/variants";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { clampEryouAbyssSleepTurns } from "../../eryou/battle-effects";
import type { Critter, CritterSource } from "../critter";
import { CritterMove } from "../critter-move";
import { CustomCritterData } from "../custom-critter-data";
import { generateGender, rollAbility } from "./rolls";

/** How many ids there are. */
const IDS = 2 ** 32;

/** Runs repeat from their seed: what is drawn here, and in which order, is part of every save. */
export function create(
  critter: Critter,
  species: CritterSpecies,
  level: number,
  abilityIndex: number | undefined,
  formIndex: number | undefined,
  gender: Gender | undefined,
  shiny: boolean | undefined,
  variant: Variant | undefined,
  ivs: number[] | undefined,
  nature: Nature | undefined,
  source: CritterSource | undefined,
): void {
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
    copyFrom(critter, source);
    critter.gender = gender ?? generateGender(critter, species);
  } else {
    rollNew(critter, formIndex, gender, shiny, variant, ivs, nature);
  }

  critter.generateName();
  if (!species.isObtainable()) {
    critter.shiny = false;
  }
  if (!source) {
    critter.calculateStats();
  }
}

/** Nothing is drawn here but the new id of an enemy that mirrors one of the player's creatures: both live at once. */
function copyFrom(critter: Critter, source: CritterSource): void {
  const mirrorsPlayer = !critter.isPlayer() && "player" in source && source.player;
  critter.id = mirrorsPlayer ? randSeedInt(IDS) : source.id;
  critter.hp = source.hp!;
  critter.stats = [...(source.stats ?? [])];
  critter.ivs = applyQorvaIvs(source.ivs ?? getIvsFromId(critter.id));
  critter.passive = !!source.passive;
  critter.nature = source.nature ?? 0;
  critter.nickname = source.nickname;
  critter.moveset = source.moveset.map((slot) => slot && CritterMove.loadMove(slot));
  critter.status = copyStatus(source.status);
  clampEryouAbyssSleepTurns(critter);
  critter.friendship = source.friendship ?? critter.species.baseFriendship;
  critter.metLevel = source.metLevel || 5;
  critter.luck = source.luck;
  critter.metBiome = source.metBiome;
  critter.metSpecies =
    source.metSpecies ?? (source.metBiome === -1 ? critter.species.getRootSpeciesId(true) : critter.species.speciesId);
  critter.metWave = source.metWave ?? (source.metBiome === -1 ? -1 : 0);
  critter.pauseEvolutions = source.pauseEvolutions;
  critter.mirevax = !!source.mirevax;
  critter.evoCounter = source.evoCounter ?? 0;
  critter.usedTMs = [...(source.usedTMs ?? [])];
  critter.customCritterData = new CustomCritterData(source.customCritterData);
  critter.lucaraType = source.lucaraType ?? critter.lucaraType;
  critter.isLucaralized = source.isLucaralized;
  critter.stellarTypesBoosted = [...(source.stellarTypesBoosted ?? [])];

  const partner = source.fusionSpecies;
  critter.fusionSpecies = typeof partner === "object" ? partner : findSpecies(partner);
  critter.fusionFormIndex = source.fusionFormIndex;
  critter.fusionAbilityIndex = source.fusionAbilityIndex;
  critter.fusionShiny = source.fusionShiny;
  critter.fusionVariant = source.fusionVariant ?? 0;
  critter.fusionGender = source.fusionGender;
  critter.fusionLuck = source.fusionLuck;
  critter.fusionLucaraType = source.fusionLucaraType;
  critter.fusionCustomCritterData = critter.fusionSpecies && new CustomCritterData(source.fusionCustomCritterData);
}

const findSpecies = (id: SpeciesId | 0): CritterSpecies | null => (id && getCritterSpecies(id)) || null;

function copyStatus(status: Status | null | undefined): Status | null {
  return status
    ? Object.assign(new Status(status.effect, status.toxicTurnCount, status.sleepTurnsRemaining), {
        burnStacks: status.burnStacks,
      })
    : null;
}

function rollNew(
  critter: Critter,
  formIndex: number | undefined,
  gender: Gender | undefined,
  shiny: boolean | undefined,
  variant: Variant | undefined,
  ivs: number[] | undefined,
  nature: Nature | undefined,
): void {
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
  critter.lucaraType = randSeedItem(critter.getTypes(false, false, true));
}

function isBornFused(critter: Critter): boolean {
  const isFused = new BooleanHolder(!!globalScene.gameMode.isSplicedOnly);
  if (!isFused.value && !critter.hasTrainer()) {
    globalScene.applyModifier("EnemyFusionChanceModifier", false, isFused);
  }
  return isFused.value;
}

/** In squad battles nobody is born better than the others. */
function applyQorvaIvs(ivs: number[]): number[] {
  return globalScene.gameMode.isQorva ? ivs.map(() => 15) : [...ivs];
}
