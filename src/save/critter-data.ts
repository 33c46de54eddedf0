import Phaser from "phaser";
import { BattleType } from "../core/enums/battle";
import type { Nature } from "../core/enums/creature";
import type { SpeciesId } from "../core/enums/species-id";
import { TrainerSlot } from "../core/enums/trainer";
import { globalScene } from "../core/global-scene";
import { getCritterSpecies } from "../data/species/all-species";
import type { CritterSpeciesForm } from "../data/species/critter-species";
import type { Critter } from "../field/critter";
import { CritterMove } from "../field/critter-move";
import { type CritterBattleSummonData, CritterSummonData } from "../field/critter/records";
import { copyFields, type StoredFields } from "../field/critter/saved-fields";
import { CustomCritterData } from "../field/custom-critter-data";
import { loadPutOn } from "../field/system-state";
import type { EnemyCritter } from "../field/enemy-critter";
import { getUsedConsumableIds } from "../items/squad-consumables";
import { loadBattlerTag } from "../moves/tags/battler-tag-factory";
import { readCritterRecord } from "./records/critter-record";
import { dropLooseEnds } from "../field/critter/moveset/begun-moves";

/** What others have put on a creature, and the items that have done their work in this wave. */
export interface QorvaRuntime extends Record<string, unknown> {
  qorvaUsedConsumableIds: string[];
}

/** A creature as a save holds it. Older games have written less. */
export type SavedCritter = Pick<CritterData, "formIndex" | "id" | "level" | "player" | "species"> &
  Partial<Omit<CritterData, "toCritter">>;

/**
 * A creature in a save, or on its way to become another creature. It shares nothing with its source, as both may go on
 * living.
 */
export class CritterData {
  player: boolean;
  species: SpeciesId;
  /** 0 for none. */
  fusionSpecies: SpeciesId | 0;
  fusionCustomCritterData: CustomCritterData | null;
  qorvaRuntime?: Partial<QorvaRuntime>;
  /** This and the next two only pass through, for those who bring old saves up to date. */
  natureOverride?: Nature | -1;
  mysteryEncounterCritterData: CustomCritterData | null;
  fusionMysteryEncounterCritterData: CustomCritterData | null;
  boss: boolean;
  bossSegments?: number;
  summonData?: CritterSummonData;
  /** Only of the player's creatures that stand on the field. */
  battleSummonData?: CritterBattleSummonData;

  /** Throws when a stored record does not say who the creature is. */
  constructor(given: Critter | SavedCritter) {
    const critter = isAlive(given) ? given : null;
    const saved = isAlive(given) ? null : given instanceof CritterData ? given : readCritterRecord(given);
    const source = critter ?? saved!;
    const species = critter ? critter.species : getCritterSpecies(saved!.species)!;

    Object.assign(this, copyFields(source, species));
    this.formIndex = Math.max(Math.min(this.formIndex, species.forms.length - 1), 0);
    this.player = critter?.isPlayer() ?? saved!.player;
    this.species = species.speciesId;
    this.fusionSpecies = (critter ? critter.fusionSpecies?.speciesId : saved!.fusionSpecies) ?? 0;
    this.fusionCustomCritterData =
      critter && !critter.fusionCustomCritterData ? null : new CustomCritterData(source.fusionCustomCritterData);
    this.qorvaRuntime = critter ? getQorvaRuntime(critter) : saved!.qorvaRuntime;
    this.natureOverride = saved?.natureOverride;
    this.mysteryEncounterCritterData = saved?.mysteryEncounterCritterData ?? null;
    this.fusionMysteryEncounterCritterData = saved?.fusionMysteryEncounterCritterData ?? null;
    this.boss = critter?.isBoss() ?? (!this.player && !!saved!.boss);
    if (!this.player) {
      this.bossSegments = critter ? (critter as EnemyCritter).bossSegments : saved!.bossSegments;
    }
    if (critter) {
      this.summonData = this.player && critter.summonData ? loadSummonData(critter.summonData) : undefined;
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
      critter.primeSummonData(loadSummonData(this.summonData), this.battleSummonData);
    }
    applyQorvaRuntime(critter, this.qorvaRuntime ?? {});
    return critter;
  }

  #toPlayerCritter(): Critter {
    return globalScene.addPlayerCritter(getCritterSpecies(this.species)!, this.level, { dataSource: this });
  }

  #toEnemyCritter(battleType: BattleType | undefined, partyIndex: number, double: boolean): Critter {
    const ownSlot = double && partyIndex % 2 === 1 ? TrainerSlot.TRAINER_PARTNER : TrainerSlot.TRAINER;
    const trainerSlot = battleType === BattleType.TRAINER ? ownSlot : TrainerSlot.NONE;
    const species = getCritterSpecies(this.species)!;
    return globalScene.addEnemyCritter(species, this.level, trainerSlot, { isBoss: this.boss, dataSource: this });
  }
}

export interface CritterData extends StoredFields {}

function isAlive(source: Critter | SavedCritter): source is Critter {
  return source instanceof Phaser.GameObjects.Container;
}

function copyBattleSummonData(critter: Critter): CritterBattleSummonData {
  const record = critter.ensureBattleSummonData();
  return { ...record, moveHistory: record.moveHistory.map((use) => ({ ...use })) };
}

/** All of a stay on the field outlives a reload. */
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
    copy.speciesForm = findForm(record.speciesForm);
    copy.fusionSpeciesForm = findForm(record.fusionSpeciesForm);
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

/** A record only names it. */
function findForm(named: CritterSummonData["speciesForm"]): CritterSpeciesForm | undefined {
  const species = named && getCritterSpecies(named.speciesId);
  return species ? (species.forms[named.formIndex] ?? species) : undefined;
}

function getQorvaRuntime({ putOn, battleData }: Critter): QorvaRuntime {
  return { ...putOn, qorvaUsedConsumableIds: [...(battleData?.qorvaUsedConsumableIds ?? [])] };
}

function applyQorvaRuntime(critter: Critter, runtime: Partial<QorvaRuntime>): void {
  loadPutOn(critter, runtime);
  // Lent stats may have raised the maximum, and a record may say anything.
  critter.hp = Math.min(critter.hp, critter.getMaxHp());
  if (runtime.qorvaUsedConsumableIds?.length) {
    getUsedConsumableIds(critter).push(...runtime.qorvaUsedConsumableIds);
  }
}
