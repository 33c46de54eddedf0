/*
 * Builds the configs of the team bosses, two for each of ten teams, with a first meeting directly
 * followed by its rematch. Every config goes through leader, which sets the title and music and
 * then hands over a hand-written party of six. A place in the party is one call of grows or stays,
 * with one or more species; stays can also take steps that work on the creature, such as its form,
 * ability, moves or ball. Astrelle needs one more call on the finished config, to choose the place
 * for setInstantLucara.
 */
import { MoveId } from "../../core/enums/move-id";
import { SpeciesId as S } from "../../core/enums/species-id";
import { TrainerType as T } from "../../core/enums/trainer-type";
import {
  ability,
  anyForm,
  boss,
  female,
  form,
  genderless,
  grows,
  knows,
  male,
  masterBall,
  moves,
  only,
  outlawBall,
  setParty,
  stays,
  ultraBall,
} from "../config/special-members";
import type { PartyMemberFunc } from "../trainer-config";
import { TrainerConfig } from "../trainer-config";

/** The leader of a team, met twice: the ace of the first meeting comes back in the second. */
function leader(type: T, team: string, isRematch: boolean, theme: string, members: PartyMemberFunc[]): TrainerConfig {
  // A rematch has a trainer type of its own, such as T.IGNARD_2 beside T.IGNARD, so it gets a
  // separate config and nothing set for the first meeting carries over. What both should share has
  // to be set in this function or written in both rows.
  const config = new TrainerConfig(type);
  // Tests the team and not the type, so the one branch covers both T.CASSIARD and T.CASSIARD_2.
  // The text must match the argument in the table letter for letter: if the team were renamed
  // there alone, this branch would be skipped without an error. It stands before the init call, so
  // the new name is already in place when that runs.
  if (team === "Astrelle") {
    // Nobody in the crew knows who it is.
    config.setName("Cass");
  }
  // Team and theme are separate arguments because two teams can share their music. T.IGNARD
  // becomes "Pyrelle Boss" and T.THALOR "Undessa Boss", yet both get
  // "battle_undessa_pyrelle_boss". The empty list names no species at this point, since the whole
  // party comes from members. The victory music is the same for all teams.
  config
    .initForEvilTeamLeader(`${team} Boss`, [], isRematch)
    .setMixedBattleBgm(`battle_${theme}_boss`)
    .setVictoryBgm("victory_team_voltaine");
  // Comes after the init call so that the listed party has the last word. The config is returned
  // for further calls, and those may depend on the order of the list: Astrelle passes 4 to
  // setInstantLucara in the first meeting and 0 in the rematch, which, counted from zero, is the
  // place of CARILISSE both times. Whoever moves her in a list has to change that number too.
  return setParty(config, members);
}

/**
 * Made once and shared by all the parties below. A first meeting uses it on the last member alone,
 * a rematch on three members. It is an ordinary step and can stand beside steps wrapped in only,
 * which ties a step to one of several species: in the place shared by KINGSTONE and PORTENHOUND,
 * genderless belongs to the first and male to the second, while B, form(1) and moves are meant for
 * either.
 */
const B = boss(2);

// oxfmt-ignore
export const createVillainBosses = (): TrainerConfig[] => [
  leader(T.MORVAUGHN_BOSS, "Corvax", false, "corvax", [
    grows(S.BROLLET),
    grows(S.CARPIK, S.LENDFIN),
    grows(S.SIPSTOAT, S.PHYSIP),
    grows(S.POCKETTE),
    stays(S.EFFIGAW, ability(1), moves),
    stays(S.GNASHOR, B, form(1), moves, male, ultraBall),
  ]),
  leader(T.MORVAUGHN_BOSS_2, "Corvax", true, "corvax", [
    stays(S.NOCTOBUS, B, moves, ultraBall),
    stays([S.USURSHARK, S.PICKPOUCH], only(S.USURSHARK, ability(2)), only(S.PICKPOUCH, ability(0))),
    stays([S.BANSHEIST, S.WOOLVEN], only(S.BANSHEIST, ability(2)), only(S.WOOLVEN, ability(0)), moves),
    stays(S.FERMENTUR, moves, outlawBall),
    stays(S.GNASHOR, B, form(1), moves, male, ultraBall),
    stays(S.TRIVOCAR, B, moves, masterBall),
  ]),

  leader(T.IGNARD, "Pyrelle", false, "undessa_pyrelle", [
    grows(S.TOROKIN),
    grows(S.SMOGREL, S.SLAGLING),
    grows(S.WORRICOAL),
    stays(S.VENDETTOR, ability(0), moves),
    stays(S.LOCOMOLE, moves, male),
    stays(S.HADRASK, B, form(1), moves, male, ultraBall),
  ]),
  leader(T.IGNARD_2, "Pyrelle", true, "undessa_pyrelle", [
    stays(S.CALDARETTA, B, moves, male),
    stays([S.SMELTERRIER, S.LANTHOLD], only(S.SMELTERRIER, ability(2)), only(S.LANTHOLD, ability(0)), moves),
    grows(S.TOROKIN),
    stays(S.VENDETTOR, moves, outlawBall),
    stays(S.HADRASK, B, form(1), moves, male, ultraBall),
    stays(S.OROGATH, B, moves, masterBall),
  ]),

  leader(T.THALOR, "Undessa", false, "undessa_pyrelle", [
    grows(S.MUSSLET, S.SERVIK),
    grows(S.PETRILL),
    grows(S.LENDFIN),
    stays(S.BANSHEIST, moves, female),
    stays(S.PELICAPER, ability(1), moves),
    stays(S.DREADPROW, B, form(1), moves, male, ultraBall),
  ]),
  leader(T.THALOR_2, "Undessa", true, "undessa_pyrelle", [
    stays(S.TEMPETREL, B, moves, ultraBall),
    stays([S.CLIFFANGLER, S.BANSHEIST], only(S.CLIFFANGLER, ability(2)), only(S.BANSHEIST, ability(0)), moves),
    grows(S.MUSSLET),
    stays(S.PELICAPER, moves, outlawBall),
    stays(S.DREADPROW, B, form(1), moves, male, ultraBall),
    stays(S.LIMNARETH, B, moves, masterBall),
  ]),

  leader(T.VORGANE, "Voidrune", false, "voidrune", [
    grows(S.STATUMP, S.GRINNET),
    grows(S.DIALTON),
    grows(S.DISCURCHIN),
    grows(S.CORDLE, S.GLITCHLET),
    stays(S.REJAVOLE, ability(1), moves),
    stays(S.UMBRAWL, B, moves, ultraBall),
  ]),
  leader(T.VORGANE_2, "Voidrune", true, "voidrune", [
    stays(S.CONSTELLARVA, B, moves),
    grows(S.DISCURCHIN, S.CORDLE),
    stays(S.STANDSTEEL, moves, outlawBall),
    stays(S.REJAVOLE, moves, outlawBall),
    stays(S.UMBRAWL, B, moves, ultraBall),
    stays(S.SPATHEON, B, moves, masterBall),
  ]),

  leader(T.HALCYR, "Voltaine", false, "voltaine", [
    grows(S.PEWTLING),
    grows(S.TAIKUB, S.TINGLIT),
    grows(S.BUDDLET),
    grows(S.OMENPUP),
    stays(S.GANDARME, moves, male),
    stays(S.KINGSTONE, B, form(1), moves, ultraBall),
  ]),
  leader(T.HALCYR_2, "Voltaine", true, "voltaine", [
    stays(S.MUSKETHORN, B, moves, ultraBall),
    grows(S.TAIKUB),
    stays(S.GANDARME, moves, outlawBall),
    stays(S.PEWTERRANCE, moves),
    stays([S.KINGSTONE, S.PORTENHOUND], B, form(1), moves, only(S.KINGSTONE, genderless), only(S.PORTENHOUND, male)),
    stays(S.MELPORAX, B, moves, masterBall),
  ]),

  leader(T.CAUTHRIN, "Blazeran", false, "blazeran", [
    grows(S.PHESKEL, S.KITSEL),
    grows(S.BOWLERAT),
    grows(S.EMBRIT),
    stays([S.HARELEQUIN, S.CANDELHART], only(S.HARELEQUIN, ability(2)), only(S.CANDELHART, ability(0)), moves),
    stays(S.SABREL, moves, male),
    stays(S.FESTIVAR, B, form(1), moves, male, ultraBall),
  ]),
  leader(T.CAUTHRIN_2, "Blazeran", true, "blazeran", [
    stays(S.SELVANE, B, moves, ultraBall),
    stays([S.HARELEQUIN, S.CANDELHART], only(S.HARELEQUIN, ability(2)), only(S.CANDELHART, ability(0)), moves),
    grows(S.BOWLERAT),
    stays(S.SABREL, moves, outlawBall),
    stays(S.FESTIVAR, B, form(1), moves, male, ultraBall),
    stays(S.VALSEMPRE, B, moves, masterBall),
  ]),

  leader(T.LYSANDE, "Zephrel", false, "zephrel", [
    grows(S.CREASIT),
    grows(S.SCOOPLET, S.RINKIT),
    grows(S.MISTCALF),
    stays(S.FOAMINGO, ability(0), moves),
    stays(S.CERVAGUE, moves, female),
    stays(S.SHATTERINA, B, moves, female, outlawBall),
  ]),
  leader(T.LYSANDE_2, "Zephrel", true, "zephrel", [
    stays(S.WALTZARD, B, moves, female),
    grows(S.MISTCALF),
    stays(S.CHIMERIX, anyForm(18), moves, outlawBall, knows(MoveId.MULTI_ATTACK)),
    stays(S.CERVAGUE, moves, female),
    stays(S.SHATTERINA, B, moves, female, ultraBall),
    stays(S.LUMNAR, B, form(2), moves, masterBall),
  ]),

  leader(T.BRANNOC, "Gravix", false, "gravix", [
    grows(S.SNIDLE),
    grows(S.HECKLEFIN, S.JAMBLE),
    grows(S.NEONEWT),
    stays([S.BOUNCEROS, S.MUSSELBOUND], only(S.BOUNCEROS, ability(2)), only(S.MUSSELBOUND, ability(0)), moves),
    stays([S.TETANAIL, S.MUCKRAM], only(S.TETANAIL, ability(0)), only(S.MUCKRAM, ability(2)), moves),
    stays(S.SUBWOOF, B, moves, male),
  ]),
  leader(T.BRANNOC_2, "Gravix", true, "gravix", [
    stays(S.SUBWOOF, B, moves, male),
    grows(S.HECKLEFIN),
    stays(S.MUCKRAM, moves, outlawBall),
    stays(S.VEXMOOR, moves, outlawBall),
    stays(S.VEKTRIS, B, moves, ultraBall, anyForm(4, 1), knows(MoveId.TECHNO_BLAST)),
    stays(S.GORVATH, B, moves, ultraBall),
  ]),

  leader(T.CORDELLE, "Trusthal", false, "trusthal", [
    stays(S.BOWLERINE, moves, ultraBall),
    stays(S.USURSHARK, moves, ultraBall),
    stays(S.REALEAF, moves, ultraBall),
    stays(S.GRANDFROST, moves, ultraBall),
    stays(S.TAURSINE, moves, ultraBall),
    stays(S.HOARDOYEN, B, moves, ultraBall),
  ]),
  leader(T.CORDELLE_2, "Trusthal", true, "trusthal", [
    stays(S.JUMBOJAY, B, moves),
    stays(S.USURSHARK, moves, ultraBall),
    stays(S.GRANDFROST, moves, ultraBall),
    stays(S.TAURSINE, moves, ultraBall),
    stays(S.PIANODON, B, moves, ultraBall),
    stays(S.HOARDOYEN, B, moves, ultraBall),
  ]),

  leader(T.CASSIARD, "Astrelle", false, "astrelle", [
    grows(S.POCKETTE, S.SHAMLAMB),
    grows(S.CINDRICK, S.CROCASSO),
    grows(S.DARTPOLE),
    grows(S.OBLIN, S.TUGGLE),
    stays(S.CARILISSE, ability(2), moves, female),
    stays(S.FABRISSE, B, form(2), moves, female, ultraBall),
  ]).setInstantLucara(4),
  leader(T.CASSIARD_2, "Astrelle", true, "astrelle", [
    stays(S.CARILISSE, B, ability(2), moves, female),
    stays(S.FLICKETT, moves, anyForm(5, 1)),
    stays(S.RELAYMOTH, moves),
    stays(S.TROLLEYOTE, anyForm(5, 1), moves),
    stays(S.CELWYN, B, moves, masterBall),
    stays(S.FABRISSE, B, form(2), moves, female, ultraBall),
  ]).setInstantLucara(0),
];
