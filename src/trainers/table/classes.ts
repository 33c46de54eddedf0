/*
 * Builds the configurations of the common trainer classes. A row starts from a bare config and
 * chains setters for money, music, variants, party shape and species. The species come from a pool
 * in classSpecies or from a filter made by the small helpers here, and a row that sets neither
 * keeps what TrainerConfig gives it. The helpers return functions: building the list only stores
 * them, and the lookups in the move tables or by wave happen when a stored function is called.
 * T.TWINS is put together differently, with a separate member function for each of its two places.
 */
import { CritterType as TYPE } from "../../core/enums/creature";
import { MoveId } from "../../core/enums/move-id";
import { TrainerSlot } from "../../core/enums/trainer";
import { TrainerType as T } from "../../core/enums/trainer-type";
import { critterSpeciesLevelMoves } from "../../data/learnsets/level-moves";
import { tmSpecies } from "../../data/learnsets/machine-moves";
import { getRandomPartyMemberFunc } from "../config/party-members";
import type { PartyTemplateFunc, TrainerPartyTemplate } from "../party-templates";
import { getWavePartyTemplate, trainerPartyTemplates as P } from "../party-templates";
import type { SpeciesFilter } from "../trainer-config";
import { TrainerConfig } from "../trainer-config";
import { classSpecies } from "./class-species";

/**
 * Turns a list of templates into a function of the wave, so that the choice is made anew for the
 * wave at hand instead of being settled when the list is built. The templates reach
 * getWavePartyTemplate in the order written, and the rows give them from the lightest to the
 * heaviest: T.TWINS goes from P.TWO_WEAK through P.TWO_AVG to P.TWO_STRONG. Keep that order when
 * adding one. Rows with setPartyTemplates hand over a plain list instead, with no function of the
 * wave.
 */
const byWave =
  (...templates: TrainerPartyTemplate[]): PartyTemplateFunc =>
  (wave) =>
    getWavePartyTemplate(wave, ...templates);

/**
 * One matching type is enough. With isOfAny(TYPE.GRASS, TYPE.FIRE), as for T.BAKER, a species that
 * has just one of the two passes, and so does one that has both; a pure water species fails.
 * Called without types it would reject every species, since some() is false for an empty list. A
 * condition on anything else needs its own filter, like that of T.BREEDER, where the comparison is
 * strict: a baseTotal of 449 passes and 450 does not.
 */
const isOfAny =
  (...types: TYPE[]): SpeciesFilter =>
  (species) =>
    types.some((type) => species.isOfType(type));

/**
 * Looks the species up in the table of level moves and searches its entries for the move. The
 * first element of an entry is skipped in the destructuring, so it does not matter at which level
 * the move comes. A species without an entry yields undefined, which the double negation turns
 * into false, so it is left out and nothing throws. T.FIREBREATHER combines this filter with a
 * type check by "or": a fire species passes without MoveId.SMOG, and a species of another type
 * passes if it learns that move.
 */
const learns =
  (move: MoveId): SpeciesFilter =>
  ({ speciesId }) =>
    !!critterSpeciesLevelMoves[speciesId]?.some(([, learned]) => learned === move);

/**
 * Here the table is keyed the other way round from the one for level moves: the move comes first
 * and leads to a list of species, so the search is for the species id. If the move has no list at
 * all, the result is false for every species, and a class using the filter would have nothing left
 * to choose from. Before using it for another move, check that tmSpecies has an entry for that
 * move.
 */
const learnsByMachine =
  (move: MoveId): SpeciesFilter =>
  ({ speciesId }) =>
    !!tmSpecies[move]?.includes(speciesId);

/**
 * Gives each row a config of its own, so that no setter of one class can touch another. The
 * setters hand the config back, which is why a whole chain can stand as one element of the list.
 * In the row of T.TWINS the two member functions are for places 0 and 1, in line with templates
 * that are all for two; the second draws from the second pool and is made for
 * TrainerSlot.TRAINER_PARTNER. The exclamation marks there rely on classSpecies.TWINS holding at
 * least two pools.
 */
const row = (type: T): TrainerConfig => new TrainerConfig(type);

/** The ordinary people on the road. */
// oxfmt-ignore
export const createTrainerClasses = (): TrainerConfig[] => [
  row(T.UNKNOWN).setHasGenders(),
  row(T.ACE_TRAINER).setMoneyMultiplier(2.25).setEncounterBgm(T.ACE_TRAINER)
    .setHasGenders("Ace Trainer Female").setHasDouble("Ace Duo")
    .setPartyTemplateFunc(byWave(P.THREE_WEAK_BALANCED, P.FOUR_WEAK_BALANCED, P.FIVE_WEAK_BALANCED, P.SIX_WEAK_BALANCED)),
  row(T.ARTIST).setEncounterBgm(T.RICH)
    .setPartyTemplates(P.ONE_STRONG, P.TWO_AVG, P.THREE_AVG)
    .setSpeciesPools(classSpecies.ARTIST),
  row(T.BACKERS).setEncounterBgm(T.CYCLIST).setHasGenders("Backers").setDoubleOnly(),
  row(T.BACKPACKER).setEncounterBgm(T.BACKPACKER)
    .setHasGenders("Backpacker Female").setHasDouble("Backpackers")
    .setPartyTemplates(P.ONE_STRONG, P.ONE_WEAK_ONE_STRONG, P.ONE_AVG_ONE_STRONG)
    .setSpeciesPools(classSpecies.BACKPACKER),
  row(T.BAKER).setMoneyMultiplier(1.35).setEncounterBgm(T.CLERK).setSpeciesFilter(isOfAny(TYPE.GRASS, TYPE.FIRE)),
  row(T.BEAUTY).setMoneyMultiplier(1.55).setEncounterBgm(T.PARASOL_LADY),
  row(T.BIKER).setMoneyMultiplier(1.4).setEncounterBgm(T.ROUGHNECK).setSpeciesFilter(isOfAny(TYPE.POISON)),
  row(T.BLACK_BELT).setEncounterBgm(T.ROUGHNECK)
    .setHasGenders("Battle Girl", T.PSYCHIC).setHasDouble("Crush Kin")
    .setPartyTemplates(P.TWO_WEAK_ONE_AVG, P.TWO_WEAK_ONE_AVG, P.TWO_AVG, P.TWO_AVG, P.TWO_WEAK_ONE_STRONG, P.THREE_AVG, P.TWO_AVG_ONE_STRONG)
    .setSpeciesPools(classSpecies.BLACK_BELT).setSpecialtyType(TYPE.FIGHTING),
  row(T.BREEDER).setMoneyMultiplier(1.325).setEncounterBgm(T.CRITTERFAN)
    .setHasGenders("Breeder Female").setHasDouble("Breeders")
    .setPartyTemplateFunc(byWave(P.FOUR_WEAKER, P.FIVE_WEAKER, P.SIX_WEAKER))
    .setSpeciesFilter((species) => species.baseTotal < 450),
  row(T.CLERK).setEncounterBgm(T.CLERK)
    .setHasGenders("Clerk Female").setHasDouble("Colleagues")
    .setPartyTemplates(P.TWO_WEAK, P.THREE_WEAK, P.ONE_AVG, P.TWO_AVG, P.TWO_WEAK_ONE_AVG)
    .setSpeciesPools(classSpecies.CLERK),
  row(T.CYCLIST).setMoneyMultiplier(1.3).setEncounterBgm(T.CYCLIST)
    .setHasGenders("Cyclist Female").setHasDouble("Cyclists")
    .setPartyTemplates(P.TWO_WEAK, P.ONE_AVG)
    .setSpeciesPools(classSpecies.CYCLIST),
  row(T.DANCER).setMoneyMultiplier(1.55).setEncounterBgm(T.CYCLIST)
    .setPartyTemplates(P.TWO_WEAK, P.ONE_AVG, P.TWO_AVG, P.TWO_WEAK_SAME_TWO_WEAK_SAME)
    .setSpeciesPools(classSpecies.DANCER),
  row(T.DEPOT_AGENT).setMoneyMultiplier(1.45).setEncounterBgm(T.CLERK),
  row(T.DOCTOR).setMoneyMultiplier(3).setEncounterBgm(T.CLERK)
    .setHasGenders("Nurse", "lass").setHasDouble("Medical Team")
    .setSpeciesFilter(learns(MoveId.HEAL_PULSE)),
  row(T.FIREBREATHER).setMoneyMultiplier(1.4).setEncounterBgm(T.ROUGHNECK)
    .setSpeciesFilter((species) => learns(MoveId.SMOG)(species) || species.isOfType(TYPE.FIRE)),
  row(T.FISHERMAN).setMoneyMultiplier(1.25).setEncounterBgm(T.BACKPACKER)
    .setPartyTemplates(P.TWO_WEAK_SAME_ONE_AVG, P.ONE_AVG, P.THREE_WEAK_SAME, P.ONE_STRONG, P.SIX_WEAKER)
    .setSpeciesPools(classSpecies.FISHERMAN).setSpecialtyType(TYPE.WATER),
  row(T.GUITARIST).setMoneyMultiplier(1.2).setEncounterBgm(T.ROUGHNECK)
    .setSpeciesFilter(isOfAny(TYPE.ELECTRIC)).setSpecialtyType(TYPE.ELECTRIC),
  row(T.HARLEQUIN).setEncounterBgm(T.PSYCHIC).setSpeciesFilter(learnsByMachine(MoveId.TRICK_ROOM)),
  row(T.HIKER).setEncounterBgm(T.BACKPACKER)
    .setPartyTemplates(P.TWO_AVG_SAME_ONE_AVG, P.TWO_AVG_SAME_ONE_STRONG, P.TWO_AVG, P.FOUR_WEAK, P.ONE_STRONG)
    .setSpeciesPools(classSpecies.HIKER),
  row(T.HOOLIGANS).setEncounterBgm(T.ROUGHNECK).setDoubleOnly().setSpeciesFilter(isOfAny(TYPE.POISON, TYPE.DARK)),
  row(T.HOOPSTER).setMoneyMultiplier(1.2).setEncounterBgm(T.CYCLIST),
  row(T.INFIELDER).setMoneyMultiplier(1.2).setEncounterBgm(T.CYCLIST),
  row(T.JANITOR).setMoneyMultiplier(1.1).setEncounterBgm(T.CLERK),
  row(T.LINEBACKER).setMoneyMultiplier(1.2).setEncounterBgm(T.CYCLIST),
  row(T.MAID).setMoneyMultiplier(1.6).setEncounterBgm(T.RICH),
  row(T.MUSICIAN).setEncounterBgm(T.ROUGHNECK).setSpeciesFilter(learns(MoveId.SING)),
  row(T.HEX_MANIAC).setMoneyMultiplier(1.5).setEncounterBgm(T.PSYCHIC)
    .setPartyTemplates(P.TWO_AVG, P.ONE_AVG_ONE_STRONG, P.TWO_AVG_SAME_ONE_AVG, P.THREE_AVG, P.TWO_STRONG)
    .setSpeciesFilter(isOfAny(TYPE.GHOST)),
  row(T.NURSERY_AIDE).setMoneyMultiplier(1.3).setEncounterBgm("lass"),
  row(T.OFFICER).setMoneyMultiplier(1.55).setEncounterBgm(T.CLERK)
    .setPartyTemplates(P.ONE_AVG, P.ONE_STRONG, P.TWO_AVG, P.TWO_WEAK_SAME_ONE_AVG)
    .setSpeciesPools(classSpecies.OFFICER),
  row(T.PARASOL_LADY).setMoneyMultiplier(1.55).setEncounterBgm(T.PARASOL_LADY).setSpeciesFilter(isOfAny(TYPE.WATER)),
  row(T.PILOT).setEncounterBgm(T.CLERK).setSpeciesFilter(learnsByMachine(MoveId.FLY)),
  row(T.CRITTERFAN).setName("CritterFan").setMoneyMultiplier(1.4).setEncounterBgm(T.CRITTERFAN)
    .setHasGenders("CritterFan Female").setHasDouble("CritterFan Family")
    .setPartyTemplates(P.SIX_WEAKER, P.FOUR_WEAK, P.TWO_AVG, P.ONE_STRONG, P.FOUR_WEAK_SAME, P.FIVE_WEAK, P.SIX_WEAKER_SAME),
  row(T.PRESCHOOLER).setMoneyMultiplier(0.2).setEncounterBgm(T.YOUNGSTER)
    .setHasGenders("Preschooler Female", "lass").setHasDouble("Preschoolers")
    .setPartyTemplates(P.THREE_WEAK, P.FOUR_WEAKER, P.TWO_WEAK_SAME_ONE_AVG, P.FIVE_WEAKER)
    .setSpeciesPools(classSpecies.PRESCHOOLER),
  row(T.PSYCHIC).setMoneyMultiplier(1.4).setEncounterBgm(T.PSYCHIC)
    .setHasGenders("Psychic Female").setHasDouble("Psychics")
    .setPartyTemplates(P.TWO_WEAK, P.TWO_AVG, P.TWO_WEAK_SAME_ONE_AVG, P.TWO_WEAK_SAME_TWO_WEAK_SAME, P.ONE_STRONGER)
    .setSpeciesPools(classSpecies.PSYCHIC),
  row(T.RANGER).setName("Critter Ranger").setMoneyMultiplier(1.4).setEncounterBgm(T.BACKPACKER)
    .setHasGenders("Critter Ranger Female").setHasDouble("Critter Rangers")
    .setSpeciesPools(classSpecies.RANGER),
  row(T.RICH).setName("Gentleman").setMoneyMultiplier(5).setHasGenders("Madame").setHasDouble("Rich Couple"),
  row(T.RICH_KID).setName("Rich Boy").setMoneyMultiplier(3.75).setEncounterBgm(T.RICH).setHasGenders("Lady").setHasDouble("Rich Kids"),
  row(T.ROUGHNECK).setMoneyMultiplier(1.4).setEncounterBgm(T.ROUGHNECK).setSpeciesFilter(isOfAny(TYPE.DARK)),
  row(T.SAILOR).setMoneyMultiplier(1.4).setEncounterBgm(T.BACKPACKER).setSpeciesFilter(isOfAny(TYPE.WATER, TYPE.FIGHTING)),
  row(T.SCIENTIST).setMoneyMultiplier(1.7).setEncounterBgm(T.SCIENTIST)
    .setHasGenders("Scientist Female").setHasDouble("Scientists")
    .setSpeciesPools(classSpecies.SCIENTIST),
  row(T.SMASHER).setMoneyMultiplier(1.2).setEncounterBgm(T.CYCLIST),
  row(T.SNOW_WORKER).setName("Worker").setMoneyMultiplier(1.7).setEncounterBgm(T.CLERK)
    .setHasGenders().setHasDouble("Workers")
    .setSpeciesFilter(isOfAny(TYPE.ICE, TYPE.STEEL)),
  row(T.STRIKER).setMoneyMultiplier(1.2).setEncounterBgm(T.CYCLIST),
  row(T.SCHOOL_KID).setMoneyMultiplier(0.75).setEncounterBgm(T.YOUNGSTER)
    .setHasGenders("School Kid Female", "lass").setHasDouble("School Kids")
    .setSpeciesPools(classSpecies.SCHOOL_KID),
  row(T.SWIMMER).setMoneyMultiplier(1.3).setEncounterBgm(T.PARASOL_LADY)
    .setHasGenders("Swimmer Female").setHasDouble("Swimmers")
    .setSpeciesFilter(isOfAny(TYPE.WATER)).setSpecialtyType(TYPE.WATER),
  row(T.TWINS).setMoneyMultiplier(0.65).setEncounterBgm(T.TWINS).setDoubleOnly().setUseSameSeedForAllMembers()
    .setPartyTemplateFunc(byWave(P.TWO_WEAK, P.TWO_AVG, P.TWO_STRONG))
    .setPartyMemberFunc(0, getRandomPartyMemberFunc(classSpecies.TWINS[0]!))
    .setPartyMemberFunc(1, getRandomPartyMemberFunc(classSpecies.TWINS[1]!, TrainerSlot.TRAINER_PARTNER)),
  row(T.VETERAN).setMoneyMultiplier(2.5).setEncounterBgm(T.ACE_TRAINER)
    .setHasGenders("Veteran Female").setHasDouble("Veteran Duo")
    .setSpeciesFilter(isOfAny(TYPE.DRAGON)),
  row(T.WAITER).setMoneyMultiplier(1.5).setEncounterBgm(T.CLERK)
    .setHasGenders("Waitress").setHasDouble("Restaurant Staff")
    .setSpeciesPools(classSpecies.WAITER),
  row(T.WORKER).setMoneyMultiplier(1.7).setEncounterBgm(T.CLERK)
    .setHasGenders("Worker Female").setHasDouble("Workers")
    .setSpeciesFilter(isOfAny(TYPE.ROCK, TYPE.STEEL)),
  row(T.YOUNGSTER).setMoneyMultiplier(0.5).setEncounterBgm(T.YOUNGSTER)
    .setHasGenders("Lass", "lass").setHasDouble("Beginners")
    .setPartyTemplates(P.TWO_WEAKER)
    .setSpeciesPools(classSpecies.YOUNGSTER),
];
