/*
 * Applies the settings that bosses of one rank share to a trainer config: pay, music, title, party
 * template, signature species and specialty. Each init function starts with setNamedBoss and then
 * adds what is particular to its rank, changing the config it is given and returning nothing. The
 * signature species become party member functions for the last places.
 */
import type { CritterType } from "../../core/enums/creature";
import { TrainerPoolTier } from "../../core/enums/trainer";
import { TrainerType } from "../../core/enums/trainer-type";
import { globalScene } from "../../core/global-scene";
import { getGymLeaderPartyTemplate, trainerPartyTemplates } from "../party-templates";
import { villainPools } from "../table/villain-species";
import type { SpeciesList, SpeciesPools, TrainerConfig } from "../trainer-config";
import { getRandomPartyMemberFunc } from "./party-members";

// What bosses of one rank have in common.

export function initForEvilTeamAdmin(
  config: TrainerConfig,
  title: string,
  team: string,
  signature: SpeciesList,
  specialty: CritterType | undefined,
): void {
  setNamedBoss(config, 1.5, "battle_voltaine_boss", "victory_team_voltaine");
  setSignature(config, signature);
  config
    .setTitle(title)
    .setPartyTemplates(trainerPartyTemplates.RIVAL_5)
    .setSpeciesPools(speciesPoolPerEvilTeamAdmin(team))
    .setHasVoucher(false);
  // An admin's specialty sets the type alone. Unlike setSpecialty it adds no species filter,
  // because the ordinary members come from the team's pools.
  if (specialty !== undefined) {
    config.setSpecialtyType(specialty);
  }
}

export function initForEvilTeamLeader(
  config: TrainerConfig,
  title: string,
  signature: SpeciesList,
  rematch: boolean,
  specialty: CritterType | undefined,
): void {
  setNamedBoss(config, 2.5, "battle_voltaine_boss", "victory_team_voltaine");
  setSignature(config, signature);
  setSpecialty(config, specialty);
  // Both templates have six members. The one for a rematch ends with a STRONGER member, the other
  // with a STRONG one.
  config
    .setTitle(title)
    .setPartyTemplates(rematch ? trainerPartyTemplates.ELITE_FOUR : trainerPartyTemplates.RIVAL_5)
    .setHasVoucher(true);
}

/** From this wave on every leader lets somebody lucaralize. */
const LUCARA_WAVE = 100;

export interface LeaderLucara {
  /** Even before that wave. */
  isForced?: boolean;
  /**
   * Handed on together with the count; undefined names no particular place.
   */
  slot?: number;
}

export function initForGymLeader(
  config: TrainerConfig,
  signature: SpeciesList,
  isMale: boolean,
  specialty: CritterType,
  { isForced, slot }: LeaderLucara = {},
): void {
  setNamedBoss(config, 2.5, "battle_estrava_gym", "victory_gym");
  setSignature(config, signature);
  setSpecialty(config, specialty);
  // The count is a function because the wave is not known while configs are set up. Unless forced,
  // it gives 0 at wave 99 and 1 from wave 100 on, and it needs a current battle when it is called.
  config
    .setTitle(titleOf("gym_leader", isMale))
    .setPartyTemplateFunc(getGymLeaderPartyTemplate)
    .setRandomLucaraModifiers(() => (isForced || globalScene.currentBattle!.waveIndex >= LUCARA_WAVE ? 1 : 0), slot)
    .setHasVoucher(true);
}

export function initForEliteFour(
  config: TrainerConfig,
  signature: SpeciesList,
  isMale: boolean,
  specialty: CritterType | undefined,
  lucaraSlot: number | undefined,
): void {
  setNamedBoss(config, 3.25, "battle_estrava_elite", "victory_gym");
  setSignature(config, signature);
  setSpecialty(config, specialty);
  // The count is 1 at any wave here, with no threshold such as gym leaders have.
  config
    .setTitle(titleOf("elite_four", isMale))
    .setPartyTemplates(trainerPartyTemplates.ELITE_FOUR)
    .setSpeciesFilter((species) => species.baseTotal >= 460)
    .setRandomLucaraModifiers(() => 1, lucaraSlot)
    .setHasVoucher(true);
}

/** Champions, and the game's own bosses, who bear titles of their own. */
export function initForTitle(config: TrainerConfig, title: string, isMale: boolean, money: number): void {
  setNamedBoss(config, money, "battle_champion_ormond", "victory_champion");
  config.setTitle(titleOf(title, isMale)).setPartyTemplates(trainerPartyTemplates.CHAMPION).setHasVoucher(true);
}

/**
 * Sets neither a title nor a voucher, so both stay as the config had them.
 */
export function initForStatTrainer(config: TrainerConfig): void {
  setNamedBoss(config, 2, "battle_trainer", "victory_trainer");
  config.setPartyTemplates(trainerPartyTemplates.ELITE_FOUR);
}

/** Two who can fight side by side. The name of the pair is also the key of what it says. */
export function setPair(config: TrainerConfig, partner: TrainerType, title: string): TrainerConfig {
  // The order matters: IGNARD with partner THALOR gives "ignard_thalor_double", while the reverse
  // pairing gives another key.
  const name = `${TrainerType[config.trainerType]}_${TrainerType[partner]}_double`.toLowerCase();
  return config.setHasDouble(name).setDoubleTrainerType(partner).setDoubleTitle(title);
}

/** What the admins of a villain team bring besides their favourites. */
export function speciesPoolPerEvilTeamAdmin(team: string): SpeciesPools {
  // The keys of the table are in lower case, so the team's name may come in any case. An unknown
  // team costs a warning and gets empty pools instead of an error.
  const pools = villainPools[team.toLowerCase()];
  if (!pools) {
    console.warn(`Evil team admin for ${team} not found. Returning empty species pools.`);
    return {};
  }
  // The position in the table decides the tier, so its three lists must stay in this order.
  const [common, uncommon, rare] = pools;
  return {
    [TrainerPoolTier.COMMON]: common,
    [TrainerPoolTier.UNCOMMON]: uncommon,
    [TrainerPoolTier.RARE]: rare,
  };
}

/**
 * Reads config.name at once, so the name must be set before any of the init functions runs.
 */
function setNamedBoss(config: TrainerConfig, money: number, battleBgm: string, victoryBgm: string): void {
  config
    .setLocalizedName(config.name)
    .setMoneyMultiplier(money)
    .setBoss()
    .setStaticParty()
    .setBattleBgm(battleBgm)
    .setVictoryBgm(victoryBgm);
}

/** The first species comes out last. */
function setSignature(config: TrainerConfig, signature: SpeciesList): void {
  // Three entries go to places -1, -2 and -3, counted from the end. An entry may be one species or
  // a list of alternatives; flat() makes a list of either, and one species is drawn from it.
  signature.forEach((species, i) => config.setPartyMemberFunc(-(i + 1), getRandomPartyMemberFunc([species].flat())));
}

/**
 * Without a specialty both the filter and the type are left alone.
 */
function setSpecialty(config: TrainerConfig, specialty: CritterType | undefined): void {
  if (specialty !== undefined) {
    config.setSpeciesFilter((species) => species.isOfType(specialty)).setSpecialtyType(specialty);
  }
}

/**
 * A woman's title has its own key: "gym_leader" becomes "gym_leader_female".
 */
const titleOf = (title: string, isMale: boolean): string => (isMale ? title : `${title}_female`);
