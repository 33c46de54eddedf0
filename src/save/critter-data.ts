import Phaser from "phaser";
import type { AbilityId } from "../core/enums/ability-id";
import { BattleType } from "../core/enums/battle";
import { type CritterType, Gender, Nature } from "../core/enums/creature";
import type { SnareballType } from "../core/enums/item";
import { MoveId } from "../core/enums/move-id";
import type { SpeciesId } from "../core/enums/species-id";
import { TrainerSlot } from "../core/enums/trainer";
import type { BiomeId } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import { Status } from "../core/rules/status";
import type { Variant } from "../core/rules/variants";
import { getCritterSpecies } from "../data/species/all-species";
import type { Critter } from "../field/critter";
import { CritterMove } from "../field/critter-move";
import { type CritterBattleSummonData, CritterSummonData, type QorvaEffect } from "../field/critter/records";
import { CustomCritterData } from "../field/custom-critter-data";
import type { EnemyCritter } from "../field/enemy-critter";
import { getUsedConsumableIds } from "../items/squad-consumables";
import { loadBattlerTag } from "../moves/tags/battler-tag-factory";
import { readCritterRecord } from "./records/critter-record";
import { dropLooseEnds } from "../field/critter/moveset/begun-moves";

const RUNTIME_FIELDS = [
  "seaGuardLayers",
  "seaGuardDefRatio",
  "seaGuardAtkRatio",
  "jiemingShareRatio",
  "jiemingShieldBroken",
  "jiemingShieldSeaGuardCost",
  "controlBlockCharges",
  "nextTurnSpeedMultiplier",
] as const;

/** What squad battles and their support have put on a creature. */
export interface QorvaRuntime extends Pick<Critter, (typeof RUNTIME_FIELDS)[number]> {
  qorvaEffects: Record<string, QorvaEffect>;
  jiemingShareBonus: number[];
  jiemingShield: number;
  qorvaUsedConsumableIds: string[];
}

/** A creature as a save holds it. Older games have written less. */
export type SavedCritter = Pick<CritterData, "formIndex" | "id" | "level" | "player" | "species"> &
  Partial<Omit<CritterData, "toCritter">>;

/**
 * A creature in a save, or on its way to become another creature. It shares nothing with its source, as both may go on
 * living. The fields are written in this order.
 */
export class CritterData {
  id: number;
  player: boolean;
  species: SpeciesId;
  nickname?: string;
  formIndex: number;
  abilityIndex?: number;
  passive?: boolean;
  shiny?: boolean;
  variant?: Variant;
  snareball?: SnareballType;
  level: number;
  exp?: number;
  levelExp?: number;
  gender?: Gender;
  hp?: number;
  stats?: number[];
  ivs?: number[];
  nature: Nature;
  friendship: number;
  metLevel: number;
  metBiome: BiomeId | -1;
  metSpecies?: SpeciesId;
  metWave: number;
  luck: number;
  pauseEvolutions: boolean;
  evoCounter: number;
  mirevax: boolean;
  lucaraType?: CritterType;
  isLucaralized: boolean;
  stellarTypesBoosted: CritterType[];
  /** 0 for none. */
  fusionSpecies: SpeciesId | 0;
  fusionFormIndex: number;
  fusionAbilityIndex: number;
  fusionShiny: boolean;
  fusionVariant: Variant;
  fusionGender: Gender;
  fusionLuck: number;
  fusionCustomCritterData: CustomCritterData | null;
  fusionLucaraType: CritterType;
  usedTMs: MoveId[];
  customCritterData: CustomCritterData;
  qorvaRuntime?: Partial<QorvaRuntime>;
  /** This and the next two only pass through, for those who bring old saves up to date. */
  natureOverride?: Nature | -1;
  mysteryEncounterCritterData: CustomCritterData | null;
  fusionMysteryEncounterCritterData: CustomCritterData | null;
  boss: boolean;
  bossSegments?: number;
  moveset: (CritterMove | null)[];
  status: Status | null;
  summonData?: CritterSummonData;
  /** Only of the player's creatures that stand on the field. */
  battleSummonData?: CritterBattleSummonData;
  /** Lasts from wave to wave while the player's creature stays on the field, and its stats may depend on it. */
  forcedAbility?: AbilityId;

  /** Throws when a stored record does not say who the creature is. */
  constructor(given: Critter | SavedCritter) {
    const critter = isAlive(given) ? given : null;
    const saved = isAlive(given) ? null : given instanceof CritterData ? given : readCritterRecord(given);
    const source = critter ?? saved!;
    const species = critter ? critter.species : getCritterSpecies(saved!.species)!;

    this.id = source.id;
    this.player = critter?.isPlayer() ?? saved!.player;
    this.species = species.speciesId;
    this.nickname = source.nickname;
    this.formIndex = Math.max(Math.min(source.formIndex, species.forms.length - 1), 0);
    this.abilityIndex = source.abilityIndex;
    this.passive = source.passive;
    this.shiny = source.shiny;
    this.variant = source.variant;
    this.snareball = source.snareball;
    this.level = source.level;
    this.exp = source.exp;
    this.levelExp = source.levelExp;
    this.gender = source.gender;
    this.hp = source.hp;
    this.stats = source.stats && [...source.stats];
    this.ivs = source.ivs && [...source.ivs];
    this.nature = source.nature ?? Nature.HARDY;
    this.friendship = source.friendship ?? species.baseFriendship;
    this.metLevel = source.metLevel || 5;
    this.metBiome = source.metBiome ?? -1;
    this.metSpecies = source.metSpecies;
    this.metWave = source.metWave ?? (this.metBiome === -1 ? -1 : 0);
    this.luck = source.luck ?? (source.shiny ? (source.variant ?? 0) + 1 : 0);
    this.pauseEvolutions = !!source.pauseEvolutions;
    this.evoCounter = source.evoCounter ?? 0;
    this.mirevax = !!source.mirevax;
    this.lucaraType = source.lucaraType;
    this.isLucaralized = !!source.isLucaralized;
    this.stellarTypesBoosted = [...(source.stellarTypesBoosted ?? [])];
    this.fusionSpecies = (critter ? critter.fusionSpecies?.speciesId : saved!.fusionSpecies) ?? 0;
    this.fusionFormIndex = source.fusionFormIndex ?? 0;
    this.fusionAbilityIndex = source.fusionAbilityIndex ?? 0;
    this.fusionShiny = !!source.fusionShiny;
    this.fusionVariant = source.fusionVariant ?? 0;
    this.fusionGender = source.fusionGender ?? Gender.MALE;
    this.fusionLuck = source.fusionLuck ?? (source.fusionShiny ? (source.fusionVariant ?? 0) + 1 : 0);
    this.fusionCustomCritterData =
      critter && !critter.fusionCustomCritterData ? null : new CustomCritterData(source.fusionCustomCritterData);
    this.fusionLucaraType = source.fusionLucaraType ?? 0;
    this.usedTMs = [...(source.usedTMs ?? [])];
    this.customCritterData = new CustomCritterData(source.customCritterData);
    this.qorvaRuntime = critter ? getQorvaRuntime(critter) : saved!.qorvaRuntime;
    this.natureOverride = saved?.natureOverride;
    this.mysteryEncounterCritterData = saved?.mysteryEncounterCritterData ?? null;
    this.fusionMysteryEncounterCritterData = saved?.fusionMysteryEncounterCritterData ?? null;
    this.boss = critter?.isBoss() ?? (!this.player && !!saved!.boss);
    if (this.player) {
      this.forcedAbility = source.forcedAbility;
    } else {
      this.bossSegments = critter ? (critter as EnemyCritter).bossSegments : saved!.bossSegments;
    }
    this.moveset = critter
      ? critter.moveset.map((slot) => slot && CritterMove.loadMove(slot))
      : (saved!.moveset ?? [new CritterMove(MoveId.TACKLE), new CritterMove(MoveId.GROWL)]).flatMap((slot) =>
          slot ? CritterMove.loadMove(slot) : [],
        );
    this.status = copyStatus(source.status, !!critter || source instanceof CritterData);
    if (critter) {
      this.summonData = this.player && critter.summonData ? copySummonData(critter.summonData) : undefined;
      this.battleSummonData = this.player && critter.isOnField() ? copyBattleSummonData(critter) : undefined;
    } else {
      this.summonData = loadSummonData(saved!.summonData);
      this.battleSummonData = saved!.battleSummonData;
    }
  }

  /** Made and set up by the scene. Slots of the party belong to the two trainers of a pair in turn. */
  toCritter(battleType?: BattleType, partyIndex = 0, double = false): Critter {
    const critter = this.player ? this.#toPlayerCritter() : this.#toEnemyCritter(battleType, partyIndex, double);
    if (this.summonData) {
      critter.primeSummonData(copySummonData(this.summonData), this.battleSummonData);
    }
    if (this.qorvaRuntime) {
      applyQorvaRuntime(critter, this.qorvaRuntime);
    }
    return critter;
  }

  #toPlayerCritter(): Critter {
    return globalScene.addPlayerCritter(getCritterSpecies(this.species)!, this.level, {
      abilityIndex: this.abilityIndex,
      formIndex: this.formIndex,
      gender: this.gender,
      shiny: this.shiny,
      variant: this.variant,
      ivs: this.ivs,
      nature: this.nature,
      dataSource: this,
    });
  }

  #toEnemyCritter(battleType: BattleType | undefined, partyIndex: number, double: boolean): Critter {
    const ownSlot = double && partyIndex % 2 === 1 ? TrainerSlot.TRAINER_PARTNER : TrainerSlot.TRAINER;
    const trainerSlot = battleType === BattleType.TRAINER ? ownSlot : TrainerSlot.NONE;
    const species = getCritterSpecies(this.species)!;
    return globalScene.addEnemyCritter(species, this.level, trainerSlot, { isBoss: this.boss, dataSource: this });
  }
}

function isAlive(source: Critter | SavedCritter): source is Critter {
  return source instanceof Phaser.GameObjects.Container;
}

/** Burns that have piled up start anew with a load. */
function copyStatus(status: Status | null | undefined, keepsBurnStacks: boolean): Status | null {
  if (!status) {
    return null;
  }
  const copy = new Status(status.effect, status.toxicTurnCount, status.sleepTurnsRemaining);
  copy.burnStacks = keepsBurnStacks ? status.burnStacks : copy.burnStacks;
  return copy;
}

function copySummonData(record: CritterSummonData): CritterSummonData {
  const { speciesForm, fusionSpeciesForm } = record;
  return Object.assign(loadSummonData(record), { speciesForm, fusionSpeciesForm });
}

function copyBattleSummonData(critter: Critter): CritterBattleSummonData {
  const record = critter.ensureBattleSummonData();
  return { ...record, moveHistory: record.moveHistory.map((use) => ({ ...use })) };
}

/** All of a stay on the field outlives a reload, except a borrowed look: its pictures are not loaded. */
function loadSummonData(record: CritterSummonData | undefined): CritterSummonData {
  const copy = new CritterSummonData();
  if (record) {
    copy.stats = [...(record.stats ?? copy.stats)];
    copy.statStages = [...(record.statStages ?? copy.statStages)];
    copy.moveQueue = (record.moveQueue ?? []).map((move) => ({ ...move }));
    copy.abilitySuppressed = !!record.abilitySuppressed;
    copy.abilitiesApplied = [...(record.abilitiesApplied ?? [])];
    copy.ability = record.ability ?? copy.ability;
    copy.passiveAbility = record.passiveAbility ?? copy.passiveAbility;
    copy.addedType = record.addedType ?? null;
    copy.moveset = record.moveset?.length
      ? record.moveset.map((slot) => slot && CritterMove.loadMove(slot))
      : undefined;
    copy.gender = record.gender;
    copy.fusionGender = record.fusionGender;
    copy.types = [...(record.types ?? [])];
    copy.tags = (record.tags ?? []).map(loadBattlerTag);
    dropLooseEnds(copy);
  }
  return copy;
}

function getQorvaRuntime(critter: Critter): QorvaRuntime {
  const fields = Object.fromEntries(RUNTIME_FIELDS.map((field) => [field, critter[field]]));
  return {
    ...(fields as Pick<QorvaRuntime, (typeof RUNTIME_FIELDS)[number]>),
    qorvaEffects: Object.fromEntries([...critter.qorvaEffects].map(([key, effect]) => [key, { ...effect }])),
    jiemingShareBonus: [...critter.jiemingShareBonus],
    jiemingShield: critter.jiemingShield,
    qorvaUsedConsumableIds: [...(critter.battleData?.qorvaUsedConsumableIds ?? [])],
  };
}

/** The shield goes its usual way, so that it is kept in bounds and announced. */
function applyQorvaRuntime(critter: Critter, runtime: Partial<QorvaRuntime>): void {
  for (const field of RUNTIME_FIELDS) {
    Reflect.set(critter, field, runtime[field] ?? critter[field]);
  }
  for (const [key, effect] of Object.entries(runtime.qorvaEffects ?? {})) {
    critter.qorvaEffects.set(key, { ...effect });
  }
  if (runtime.jiemingShareBonus?.length) {
    critter.jiemingShareBonus = [...runtime.jiemingShareBonus];
  }
  critter.setJiemingShield(runtime.jiemingShield ?? critter.jiemingShield);
  if (runtime.qorvaUsedConsumableIds?.length) {
    getUsedConsumableIds(critter).push(...runtime.qorvaUsedConsumableIds);
  }
}
