import { CritterType } from "../core/enums/creature";
import type { SpeciesId } from "../core/enums/species-id";
import type { PartyMemberStrength } from "../core/enums/trainer";
import { TrainerPoolTier, TrainerSlot, TrainerVariant } from "../core/enums/trainer";
import { TrainerType } from "../core/enums/trainer-type";
import { toReadableString } from "../core/format";
import { i18n, t } from "../core/text/i18n";
import type { CritterSpecies } from "../data/species/critter-species";
import type { EnemyCritter } from "../field/enemy-critter";
import type { PersistentModifier } from "../items/modifier";
import type { ModifierType, ModifierTypeFactory } from "../items/modifier-type";
import { loadTrainerAssets } from "./config/assets";
import { getDerivedType } from "./config/derived-types";
import { pickLucaras, TrainerAI } from "./config/lucara";
import * as presets from "./config/presets";
import type { PartyTemplateFunc, TrainerPartyTemplate } from "./party-templates";
import { trainerPartyTemplates } from "./party-templates";
import { doubleBattleDialogue } from "./table/paired-dialogue";

/** Makes the creature of one place in the party. */
export type PartyMemberFunc = (level: number, strength: PartyMemberStrength) => EnemyCritter;
/** Of a list within the list, one is taken. */
export type SpeciesList = readonly (SpeciesId | readonly SpeciesId[])[];
export type SpeciesPools = Partial<Record<TrainerPoolTier, SpeciesList>>;
export type SpeciesFilter = (species: CritterSpecies) => boolean;

/** "Ace Trainer" has the text key "ace_trainer". */
export const toTextKey = (name: string): string => name.toLowerCase().replaceAll(" ", "_");

/** A type stands for the tune of its own name. */
const tuneOf = (tune: string | TrainerType): string =>
  typeof tune === "string" ? tune : TrainerType[tune].toLowerCase();

const nameOf = (key: string): string => t(`trainerNames:${toTextKey(key)}`);

/**
 * What the trainers of one type have in common: names, music, pay, words, and how their parties are made. Setters and
 * presets build it up in one chain, the later one winning. Whoever needs a variation changes a clone.
 */
// oxfmt-ignore
export class TrainerConfig {
  readonly trainerType: TrainerType;
  /** Whom this trainer pairs up with. */
  trainerTypeDouble?: TrainerType;
  name: string;
  nameFemale?: string;
  /** Of a named pair, also the key of what it says. */
  nameDouble?: string;
  title?: string;
  titleFemale?: string;
  titleDouble?: string;
  hasGenders = false;
  hasDouble = false;
  /** A portrait is shown while it speaks. */
  hasCharSprite = false;
  doubleOnly = false;
  moneyMultiplier = 1;
  isBoss = false;
  /** The party stays the same for the whole run. */
  hasStaticParty = false;
  useSameSeedForAllMembers = false;
  hasVoucher = false;

  battleBgm = "battle_trainer";
  /** For players who hear the music of all regions. */
  mixedBattleBgm = "battle_trainer";
  /** What follows "encounter_". */
  encounterBgm?: string;
  femaleEncounterBgm?: string;
  doubleEncounterBgm?: string;
  victoryBgm = "victory_trainer";

  partyTemplates: TrainerPartyTemplate[] = [trainerPartyTemplates.TWO_AVG];
  /** Wins over the templates. */
  partyTemplateFunc?: PartyTemplateFunc;
  /** By place in the party; below 0 counts from the end. */
  partyMemberFuncs: Record<number, PartyMemberFunc> = {};
  /** Win over the filter. */
  speciesPools?: SpeciesPools;
  speciesFilter: SpeciesFilter;
  specialtyType?: CritterType;

  genModifiersFunc?: (party: EnemyCritter[]) => PersistentModifier[];
  genAIFuncs: ((party: EnemyCritter[]) => void)[] = [];
  modifierRewardFuncs: (() => ModifierType)[] = [];
  eventRewardFuncs: (() => ModifierType)[] = [];
  trainerAI = new TrainerAI();
  /** Lucaralize in every battle, besides whomever chance picks. */
  readonly fixedLucaras: number[] = [];

  // Keys of texts, or texts.
  encounterMessages: string[] = [];
  victoryMessages: string[] = [];
  defeatMessages: string[] = [];
  femaleEncounterMessages?: string[];
  femaleVictoryMessages?: string[];
  femaleDefeatMessages?: string[];
  doubleEncounterMessages?: string[];
  doubleVictoryMessages?: string[];
  doubleDefeatMessages?: string[];

  constructor(trainerType: TrainerType, allowLegendaries = false) {
    this.trainerType = trainerType;
    this.name = toReadableString(TrainerType[this.getDerivedType()]);
    this.speciesFilter = (species) =>
      (allowLegendaries || !species.isLegend()) && !species.isTrainerForbidden();
  }

  // Who it is
  setName(name: string): this { this.name = name === "Rafe" ? nameOf("rival") : name; return this; }
  setLocalizedName(name: string): this { this.name = nameOf(name); return this; }
  setTitle(title: string, female = title): this {
    this.title = t(`titles:${toTextKey(title)}`);
    this.titleFemale = t(`titles:${toTextKey(female)}`);
    return this;
  }
  setDoubleTitle(title: string): this { this.titleDouble = t(`titles:${toTextKey(title)}`); return this; }
  setHasGenders(nameFemale?: string, encounterBgm?: string | TrainerType): this {
    this.hasGenders = true;
    this.nameFemale = nameFemale === "Maren" ? nameOf("rival_female") : nameFemale;
    this.femaleEncounterBgm = encounterBgm === undefined ? this.femaleEncounterBgm : tuneOf(encounterBgm);
    return this;
  }
  setHasDouble(nameDouble: string, encounterBgm?: string | TrainerType): this {
    this.hasDouble = true;
    this.nameDouble = nameDouble;
    this.doubleEncounterBgm = encounterBgm === undefined ? this.doubleEncounterBgm : tuneOf(encounterBgm);
    return this;
  }
  /** Comes after `setHasDouble`, whose name tells what the two say. */
  setDoubleTrainerType(partner: TrainerType): this {
    this.trainerTypeDouble = partner;
    this.setDoubleMessages(this.nameDouble);
    return this;
  }
  setDoubleMessages(nameDouble: string | undefined): void {
    const messages = doubleBattleDialogue[nameDouble ?? ""];
    if (messages) {
      this.doubleEncounterMessages = messages.encounter;
      this.doubleVictoryMessages = messages.victory;
      this.doubleDefeatMessages = messages.defeat;
    }
  }
  setHasCharSprite(): this { this.hasCharSprite = true; return this; }
  setDoubleOnly(): this { this.doubleOnly = true; return this; }
  setBoss(): this { this.isBoss = true; return this; }

  // What it is worth
  setMoneyMultiplier(multiplier: number): this { this.moneyMultiplier = multiplier; return this; }
  setHasVoucher(hasVoucher: boolean): void { this.hasVoucher = hasVoucher; }
  /** Each function answers the factory of an item; after the battle the player gets one of each. */
  setModifierRewardFuncs(...funcs: (() => ModifierTypeFactory)[]): this { this.modifierRewardFuncs = funcs.map(toReward); return this; }
  setEventModifierRewardFuncs(...funcs: (() => ModifierTypeFactory)[]): this { this.eventRewardFuncs = funcs.map(toReward); return this; }

  // Music
  setBattleBgm(key: string): this { this.battleBgm = key; return this; }
  setMixedBattleBgm(key: string): this { this.mixedBattleBgm = key; return this; }
  setVictoryBgm(key: string): this { this.victoryBgm = key; return this; }
  setEncounterBgm(tune: string | TrainerType): this { this.encounterBgm = tuneOf(tune); return this; }

  // The party
  setPartyTemplates(...templates: TrainerPartyTemplate[]): this { this.partyTemplates = templates; return this; }
  setPartyTemplateFunc(func: PartyTemplateFunc | undefined): this { this.partyTemplateFunc = func; return this; }
  setPartyMemberFunc(slot: number, func: PartyMemberFunc): this { this.partyMemberFuncs[slot] = func; return this; }
  /** A list without tiers is the common one. */
  setSpeciesPools(pools: SpeciesPools | SpeciesList): this { this.speciesPools = isList(pools) ? { [TrainerPoolTier.COMMON]: pools } : pools; return this; }
  setSpeciesFilter(filter: SpeciesFilter, replace = false): this {
    const before = this.speciesFilter;
    this.speciesFilter = replace ? filter : (species) => filter(species) && before(species);
    return this;
  }
  setSpecialtyType(type: CritterType): this { this.specialtyType = type; return this; }
  setStaticParty(): this { this.hasStaticParty = true; return this; }
  setUseSameSeedForAllMembers(): this { this.useSameSeedForAllMembers = true; return this; }
  setGenModifiersFunc(func: (party: EnemyCritter[]) => PersistentModifier[]): this { this.genModifiersFunc = func; return this; }
  setRandomLucaraModifiers(count: () => number, slot?: number): this {
    this.genAIFuncs.push((party) => pickLucaras(this, party, count(), slot));
    return this;
  }
  setInstantLucara(index: number): this {
    this.fixedLucaras.push(index);
    this.trainerAI.setInstantLucara(index);
    return this;
  }

  // Presets
  initForEvilTeamAdmin(title: string, team: string, signature: SpeciesList, specialty?: CritterType): this { presets.initForEvilTeamAdmin(this, title, team, signature, specialty); return this; }
  initForEvilTeamLeader(title: string, signature: SpeciesList, rematch = false, specialty?: CritterType): this { presets.initForEvilTeamLeader(this, title, signature, rematch, specialty); return this; }
  initForGymLeader(signature: SpeciesList, isMale: boolean, specialty: CritterType, lucara?: presets.LeaderLucara): this { presets.initForGymLeader(this, signature, isMale, specialty, lucara); return this; }
  initForEliteFour(signature: SpeciesList, isMale: boolean, specialty?: CritterType, lucaraSlot?: number): this { presets.initForEliteFour(this, signature, isMale, specialty, lucaraSlot); return this; }
  initForChampion(isMale: boolean): this { presets.initForTitle(this, "champion", isMale, 10); return this; }
  initFortovik(isMale: boolean): this { presets.initForTitle(this, "tovik", isMale, 20); return this; }
  initForquell(isMale: boolean): this { presets.initForTitle(this, "quell", isMale, 30); return this; }
  initForcorvell(isMale: boolean): this { presets.initForTitle(this, "corvell", isMale, 30); return this; }
  initForStatTrainer(): this { presets.initForStatTrainer(this); return this; }

  // Questions
  getDerivedType(type = this.trainerType): TrainerType { return getDerivedType(type); }
  hasSpecialtyType(): boolean { return this.specialtyType !== undefined && this.specialtyType !== CritterType.UNKNOWN; }
  getKey(): string { return TrainerType[this.getDerivedType()].toLowerCase(); }
  getSpriteKey(female: boolean, { isDouble = false } = {}): string {
    if (this.trainerTypeDouble !== undefined && female && isDouble) {
      return TrainerType[this.getDerivedType(this.trainerTypeDouble)].toLowerCase();
    }
    return `${this.getKey()}${this.hasGenders ? (female ? "_f" : "_m") : ""}`;
  }
  /** The name of the class, as it suits who is meant. */
  getTitle(trainerSlot = TrainerSlot.NONE, variant = TrainerVariant.DEFAULT): string {
    if (trainerSlot === TrainerSlot.NONE && variant === TrainerVariant.DOUBLE && this.nameDouble) {
      return this.nameDouble;
    }
    if (this.hasGenders && this.nameFemale) {
      const isFemale = variant === TrainerVariant.FEMALE || (variant === TrainerVariant.DOUBLE && trainerSlot === TrainerSlot.TRAINER_PARTNER);
      return isFemale ? this.nameFemale : this.name;
    }
    const hasOwnText = this.hasGenders && variant !== TrainerVariant.DEFAULT && i18n.exists(`trainerClasses:${this.name.toLowerCase()}`);
    return hasOwnText ? `${this.name}_female` : this.name;
  }
  loadAssets(variant: TrainerVariant): Promise<void> { return loadTrainerAssets(this, variant); }

  /** May be changed freely. Whom it lucaralizes, its voucher and its mixed music start anew. */
  clone(): TrainerConfig {
    const fresh = new TrainerConfig(this.trainerType);
    const { genAIFuncs, trainerAI, fixedLucaras, hasVoucher, mixedBattleBgm, eventRewardFuncs } = fresh;
    const anew = { genAIFuncs, trainerAI, fixedLucaras, hasVoucher, mixedBattleBgm, eventRewardFuncs };
    const own = Object.entries(this).map(([field, value]) => [field, Array.isArray(value) ? [...value] : value]);
    return Object.assign(fresh, Object.fromEntries(own), anew, { partyMemberFuncs: { ...this.partyMemberFuncs } });
  }
}

const isList = (pools: SpeciesPools | SpeciesList): pools is SpeciesList => Array.isArray(pools);

const toReward = (func: () => ModifierTypeFactory) => (): ModifierType => {
  const factory = func();
  return factory().withIdFromFunc(factory);
};
