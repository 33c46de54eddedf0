/*
 * Builds the configs of the grunts and admins of ten teams. Grunts draw from the species pools of
 * their team, while admins are set up around one favourite species; both end in setVillain, which
 * gives them their music and the function that picks the party template. The five Astrelle admins
 * come from a table of their own, because each also gets a specialty and a trolley with a fixed
 * moveset.
 */
import { CritterType as TYPE } from "../../core/enums/creature";
import { MoveId } from "../../core/enums/move-id";
import { SpeciesId as S } from "../../core/enums/species-id";
import { TrainerSlot } from "../../core/enums/trainer";
import { TrainerType as T } from "../../core/enums/trainer-type";
import { CritterMove } from "../../field/critter-move";
import { getRandomPartyMemberFunc } from "../config/party-members";
import { getEvilGruntPartyTemplate } from "../party-templates";
import type { PartyMemberFunc, SpeciesPools } from "../trainer-config";
import { TrainerConfig } from "../trainer-config";
import { gruntSpecies } from "./villain-species";

/**
 * Encounter and victory music are the same for every team; only the two battle themes vary. The
 * template function is handed over and not called, so the choice is left until a party is needed.
 * GALVERIC is the one admin who brings his own battleBgm in place of the default.
 */
const setVillain = (config: TrainerConfig, battleBgm: string, mixedBattleBgm: string): TrainerConfig =>
  config
    .setEncounterBgm(T.VOLTAINE_GRUNT)
    .setBattleBgm(battleBgm)
    .setMixedBattleBgm(mixedBattleBgm)
    .setVictoryBgm("victory_team_voltaine")
    .setPartyTemplateFunc(getEvilGruntPartyTemplate);

/**
 * Grunts of all teams share the plain battle music; the theme of the team is heard as mixed music
 * only.
 */
function grunt(type: T, mixedBattleBgm: string, species: SpeciesPools): TrainerConfig {
  // Kept in a variable because the next line reads the name back from it.
  const config = new TrainerConfig(type);
  // Both texts are built from the name as it is now: a config called "X" gives "X Female" and
  // "Xs". A name set later would not reach them.
  config.setHasGenders(`${config.name} Female`).setHasDouble(`${config.name}s`).setSpeciesPools(species);
  return setVillain(config, "battle_voltaine_grunt", mixedBattleBgm);
}

// oxlint-disable-next-line max-params -- a row of the table below
const admin = (
  type: T,
  title: string,
  team: string,
  favourite: S,
  mixedBattleBgm: string,
  battleBgm = "battle_voltaine_grunt",
): TrainerConfig =>
  setVillain(new TrainerConfig(type).initForEvilTeamAdmin(title, team, [favourite]), battleBgm, mixedBattleBgm);

/** Each of the five crews drives a trolley of its own. */
const CREWS: [type: T, favourite: S, specialty: TYPE, torque: MoveId][] = [
  [T.UMBRAN, S.SHAMLAMB, TYPE.DARK, MoveId.WICKED_TORQUE],
  [T.PYRRIN, S.WICKFAWN, TYPE.FIRE, MoveId.BLAZING_TORQUE],
  [T.VENNICK, S.DARTPOLE, TYPE.POISON, MoveId.NOXIOUS_TORQUE],
  [T.LUMIRA, S.MIRRIT, TYPE.FAIRY, MoveId.MAGICAL_TORQUE],
  [T.BRAWNOR, S.TUGGLE, TYPE.FIGHTING, MoveId.COMBAT_TORQUE],
];
/**
 * The one place of an Astrelle admin's party that crews sets itself.
 */
const TROLLEY_SLOT = 3;

/**
 * With a single species in the list the draw has one possible result; form and torque are what
 * tell the trolleys apart.
 */
const trolley = (form: number, torque: MoveId): PartyMemberFunc =>
  getRandomPartyMemberFunc([S.TROLLEYOTE], TrainerSlot.TRAINER, true, (critter) => {
    // The crew's own torque comes first, followed by three moves that all trolleys share, four in
    // total.
    const moves = [torque, MoveId.SHIFT_GEAR, MoveId.HEAVY_RIVETS, MoveId.CRUNCH];
    // The form is set before the moves, so the list below stands whatever the change of form does
    // to the moveset.
    critter.setForm(form);
    // Replaces the whole moveset. The moves are created inside the callback, so no two creatures
    // share a move object.
    critter.moveset = moves.map((move) => new CritterMove(move));
  });

/**
 * The place in CREWS counts twice, as the number in the team key and as the form of the trolley.
 * UMBRAN is at index 0 and gets "astrelle_1" and form 1, BRAWNOR at index 4 gets "astrelle_5" and
 * form 5. A row put in between would shift both numbers for all crews after it.
 */
const crews = (): TrainerConfig[] =>
  CREWS.map(([type, favourite, specialty, torque], i) =>
    admin(type, "astrelle_admin", `astrelle_${i + 1}`, favourite, "battle_astrelle_admin")
      .setSpecialtyType(specialty)
      .setPartyMemberFunc(TROLLEY_SLOT, trolley(i + 1, torque)),
  );

/** The grunts of the ten teams, each before its admins. */
// oxfmt-ignore
export const createVillains = (): TrainerConfig[] => [
  grunt(T.CORVAX_GRUNT, "battle_corvax_grunt", gruntSpecies.CORVAX),
  admin(T.GARRIT, "corvax_admin", "corvax", S.STRAWK, "battle_corvax_grunt"),
  admin(T.SYLKA, "corvax_admin_female", "corvax", S.RISSEL, "battle_corvax_grunt"),
  admin(T.BROME, "corvax_admin", "corvax", S.DOORCALF, "battle_corvax_grunt"),
  admin(T.ODRIK, "corvax_admin", "corvax", S.QUILLUM, "battle_corvax_grunt"),

  grunt(T.PYRELLE_GRUNT, "battle_undessa_pyrelle_grunt", gruntSpecies.PYRELLE),
  admin(T.TORVIN, "pyrelle_admin", "pyrelle", S.SMOGREL, "battle_undessa_pyrelle_grunt"),
  admin(T.EMBRA, "pyrelle_admin_female", "pyrelle", S.PHESKEL, "battle_undessa_pyrelle_grunt"),

  grunt(T.UNDESSA_GRUNT, "battle_undessa_pyrelle_grunt", gruntSpecies.UNDESSA),
  admin(T.MARLOCK, "undessa_admin", "undessa", S.MUSSLET, "battle_undessa_pyrelle_grunt"),
  admin(T.NERIDA, "undessa_admin_female", "undessa", S.WAILESS, "battle_undessa_pyrelle_grunt"),

  grunt(T.VOIDRUNE_GRUNT, "battle_voidrune_grunt", gruntSpecies.VOIDRUNE),
  admin(T.NYXELLE, "voidrune_commander_female", "voidrune", S.SLEEPOD, "battle_voidrune_admin"),
  admin(T.VESPERA, "voidrune_commander_female", "voidrune", S.DISCURCHIN, "battle_voidrune_admin"),
  admin(T.ORSIK, "voidrune_commander", "voidrune", S.GLITCHLET, "battle_voidrune_admin"),

  grunt(T.VOLTAINE_GRUNT, "battle_voltaine_grunt", gruntSpecies.VOLTAINE),
  admin(T.AMPERIN, "voltaine_sage", "voltaine", S.TAIKUB, "battle_voltaine_grunt"),
  admin(T.GALVERIC, "voltaine_boss", "voltaine_2", S.CELLIN, "battle_galveric", "battle_galveric"),

  grunt(T.BLAZERAN_GRUNT, "battle_blazeran_grunt", gruntSpecies.BLAZERAN),
  admin(T.CINDRA, "blazeran_admin_female", "blazeran", S.EMBRIT, "battle_blazeran_grunt"),
  admin(T.SCORVIN, "blazeran_admin", "blazeran", S.CROCASSO, "battle_blazeran_grunt"),

  grunt(T.ZEPHREL_GRUNT, "battle_zephrel_grunt", gruntSpecies.ZEPHREL),
  admin(T.ZEFFAN, "zephrel_admin", "zephrel", S.CREASIT, "battle_zephrel_grunt"),

  grunt(T.GRAVIX_GRUNT, "battle_gravix_grunt", gruntSpecies.GRAVIX),
  admin(T.PONDRIC, "gravix_admin", "gravix", S.JAMBLE, "battle_gravix_admin"),

  grunt(T.TRUSTHAL_GRUNT, "battle_trusthal_grunt", gruntSpecies.TRUSTHAL),
  admin(T.FAELYN, "trusthal_admin", "trusthal", S.LENDFIN, "battle_faelyn"),

  grunt(T.ASTRELLE_GRUNT, "battle_astrelle_grunt", gruntSpecies.ASTRELLE),
  ...crews(),
];
