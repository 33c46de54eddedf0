/*
 * Builds the trainers of the final battles, with parties described step by step. A hero is created
 * by stays, with the row's own steps first and boss and moves after them, and inTune may throw the
 * result away and create it again if its weather clashes with the party so far. A lead skips that
 * check and gets its four fixed moves after the moves step, so that they are what remains in slots
 * 0 to 3. The helpers quell, finalist and theme then join party, setup and music into a config.
 */
import { MoveId as M } from "../../core/enums/move-id";
import { SpeciesId as S } from "../../core/enums/species-id";
import { TrainerType as T } from "../../core/enums/trainer-type";
import type { WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { PostProcess } from "../config/party-members";
import {
  ability,
  boss,
  form,
  formCalled,
  friendly,
  moves,
  passive,
  setParty,
  shiny,
  stays,
  variant,
} from "../config/special-members";
import type { PartyMemberFunc } from "../trainer-config";
import { TrainerConfig } from "../trainer-config";

// Those who wait at the end of the long roads. Each of their creatures is a boss.

const [HE, SHE] = [true, false];

/** All values but the last, which is that of speed. */
const ivs =
  (most: number, speed: number): PostProcess =>
  (critter) =>
    (critter.ivs = [most, most, most, most, most, speed]);

/**
 * Takes the values as they are, in the same order as above with speed last; give six, because the
 * number is not checked. The spread makes a new array for each creature. Without it, all creatures
 * made by one step would share the array, and a change to one would show in the others.
 */
const exactIvs =
  (...values: number[]): PostProcess =>
  (critter) =>
    (critter.ivs = [...values]);

/** The moves and the name come last, as they follow from the rest. */
const hero = (species: S | S[], segments: number, ...steps: PostProcess[]): PartyMemberFunc =>
  inTune(stays(species, ...steps, boss(segments), moves));

/**
 * Keeps the search for a fitting member finite. Some rows allow a single species, and a clash
 * there may come back on every attempt.
 */
const MOST_TRIES = 20;

/** Nobody whose weather another member would take away again: the two would change places for ever. */
const inTune =
  (create: PartyMemberFunc): PartyMemberFunc =>
  (...args) => {
    // Read when a member is being created, not when the table is built, so it holds those who came
    // before. The order within a row thus decides who has to give way: later members adapt to
    // earlier ones, leads included.
    const party = globalScene.getEnemyParty();
    // The loop has no condition of its own and ends only through the return inside. Counting from
    // 1 makes the value of tries the number of members created so far.
    for (let tries = 1; ; tries++) {
      // The arguments are the same on each attempt, so another try helps only where creation can
      // turn out differently, for instance with a list of species.
      const member = create(...args);
      // Fewer than two kinds of weather means none at all or one that everybody agrees on; two
      // members bringing the same weather are fine. If the party has sun and the candidate brings
      // rain, the set has two entries and the candidate is refused. The twentieth is accepted in
      // any case, clash or not, so this lowers the chance of a conflict but does not rule it out.
      if (tries === MOST_TRIES || getWeathers([...party, member]).size < 2) {
        return member;
      }
      // A refused candidate never joins the party, so nothing later would clean it up; up to 19 of
      // them can arise for one place.
      member.destroy();
    }
  };

function getWeathers(party: EnemyCritter[]): Set<WeatherType> {
  // Passive abilities count only for members that really have them. In hero the passive step runs
  // before this check, so a weather that comes through a passive is noticed as well.
  const abilities = party.flatMap((member) => [
    member.getAbility(),
    ...(member.hasPassive() ? member.getAllPassiveAbilities() : []),
  ]);
  // A set, because the caller asks for the number of different weathers and not of members who
  // bring one. Abilities without the attribute add nothing, so a party with no weather gives an
  // empty set.
  return new Set(
    abilities.flatMap((owned) => owned.getAttrs("PostSummonWeatherChangeAbAttr").map(({ weatherType }) => weatherType)),
  );
}

/** The first to come out, with moves of its own. */
const lead = (species: S, steps: PostProcess[], ...known: [M, M, M, M]): PartyMemberFunc =>
  stays(
    species,
    ...steps,
    ability(1),
    passive,
    exactIvs(255, 120, 120, 120, 120, 131),
    friendly,
    boss(12),
    moves,
    (critter) => known.forEach((move, slot) => critter.setMove(slot, move)),
  );

/**
 * Asks for the form by its name and not by its number, so that one step can serve a whole list of
 * species, such as COLOSSI, whose forms need not be in the same order.
 */
const COLOSSAL = formCalled("colossize");
const MEGA = formCalled("mega");
/**
 * A number, by contrast, means whatever form the species in question has at that place, so check
 * it when adding a species to a row that uses this.
 */
const F1 = form(1);
/**
 * Comes out as 31 for all six values, speed included.
 */
const GOOD = ivs(31, 31);
const FAST = ivs(62, 120);
/**
 * Differs from FAST in speed alone, 131 against 120; the other five values stay at 62.
 */
const FASTER = ivs(62, 131);
/**
 * Gives 120 five times and 131 for speed, and is kept for the first member of some parties.
 */
const BEST = ivs(120, 131);

// oxfmt-ignore
const COLOSSI = [
  S.HARBORNE, S.CASTELLORN, S.LARDERIK, S.SMITHEREN, S.ROBELLE, S.BARDUME, S.SHADRIN, S.THORNELLE, S.LANDLOBST,
  S.SELANDRA, S.PUMISLE, S.EMBERION, S.MUCKRAM, S.VACANCEE, S.SKYCRANE, S.BOUNCEROS, S.DETOURTLE, S.FLORAVEL,
  S.SWANTILLY, S.STEWPENDO, S.SPINEAPPLE, S.TARTANOR, S.LOCOMOLE, S.KELPARION, S.VELLIMAR, S.HENGEREEL, S.ELEVENSAUR,
  S.HAMMERCY,
];
// oxfmt-ignore
const MEGAS = [
  S.MAZEWYN, S.ZARRIK, S.GANDARME, S.WYVERGALE, S.GNOMARCH, S.BAMBARD, S.FESTIVAR, S.CLEPSARA, S.MORTHARE,
  S.FABRISSE, S.GRIMACLAW, S.PYROPHEN, S.LANTHOLD, S.STREAMARP, S.NIMBEARD, S.SHADRIN, S.VOLTRIP, S.KINTSURGE,
  S.PARASOMBRE, S.OCULONG, S.HALISTAG, S.ATTENDLE, S.GALLEOAK, S.PHAROSTER, S.TEMPETREL, S.AMOREL, S.SERENKO,
  S.HADRASK, S.LIRROWE, S.SEAGLAMOR, S.DREADPROW, S.HARELEQUIN, S.TURBANGOL, S.BRILLANTE, S.KESTARO, S.KAYDREL,
  S.PETRITROLL, S.ZENNIMAR, S.TORRENTIFF, S.STANDSTEEL, S.GNASHOR, S.VOLTNOX, S.CANDELHART, S.LUPINOIR,
  S.CHANDELWYRM,
];

/**
 * Without a second track the first one serves for both. T.FINAL_CHAMPION_2 is the row that passes
 * two. T.FINAL_CHAMPION_5 and T.FINAL_CHAMPION_6 do not come through here: they set the mixed
 * track alone and leave the battle track as their setup has it.
 */
const theme = (config: TrainerConfig, battleBgm: string, mixedBattleBgm = battleBgm): TrainerConfig =>
  config.setBattleBgm(battleBgm).setMixedBattleBgm(mixedBattleBgm);
const QUESSA = "battle_quessa_champion";

/**
 * The music is set last, after initForquell and the party, so that it has the final say over any
 * track chosen earlier. T.CORVELL has a setup method of its own and therefore spells out the same
 * sequence in its row.
 */
const quell = (type: T, isMale: boolean, party: PartyMemberFunc[]): TrainerConfig =>
  theme(setParty(new TrainerConfig(type).initForquell(isMale), party), QUESSA);
/**
 * Leaves the music open, since it differs from row to row; the caller wraps the result in theme or
 * sets a track itself.
 */
const finalist = (type: T, isMale: boolean, party: PartyMemberFunc[]): TrainerConfig =>
  setParty(new TrainerConfig(type).initFortovik(isMale), party);

// oxfmt-ignore
export const createFinalists = (): TrainerConfig[] => [
  quell(T.HARROW, HE, [
    lead(S.ZARRIK, [F1], M.FELL_STINGER, M.U_TURN, M.PROTECT, M.POISON_JAB),
    hero(S.NOETHAR, 4, form(3), passive, FAST, shiny),
    hero(S.NOETHAR, 4, form(4), passive, FAST, friendly, shiny),
    hero([S.LIMNARETH, S.CAELAVOR, S.OROGATH, S.SPANDREL, S.GARLANDE], 4, F1, passive, FAST, friendly, shiny),
    hero(S.VEYRITH, 4, form(19), passive, FASTER, friendly, shiny),
    hero([S.RURUVAZED, S.WIMBLES], 5, passive, FASTER, friendly),
  ]).setDoubleTrainerType(T.HARROW),
  quell(T.TAVI, SHE, [
    lead(S.VEXMOOR, [], M.PARTING_SHOT, M.TAUNT, M.CLEAR_SMOG, M.DARK_PULSE),
    hero(S.THALIORAX, 4, F1, passive, FAST, shiny),
    hero(S.MELPORAX, 4, F1, FAST, shiny),
    hero([S.ENCORELLE, S.RUDDOCH], 4, passive, FAST, shiny),
    hero(S.VEYRITH, 4, form(19), FASTER, shiny),
    hero([S.IMMOVYX, S.INEXORYX], 5, FASTER),
  ]).setHasDouble("Tavi_double", T.TAVI).setDoubleTrainerType(T.TAVI).setDoubleOnly().setDoubleTitle("champion_double"),
  quell(T.DORRIN, SHE, [
    lead(S.PRUNK, [F1], M.SPIKES, M.CLEAR_SMOG, M.TOXIC, M.ICE_SHARD),
    lead(S.RAVELLO, [F1], M.ICY_WIND, M.ICICLE_SPEAR, M.PROTECT, M.BRAVE_BIRD),
    hero(S.TEMPESTRA, 4, passive, FAST, friendly, shiny),
    hero(S.FLORALANCHE, 4, F1, passive, FAST, friendly, shiny),
    hero(S.KERNELLE, 4, form(19), passive, FASTER, friendly, shiny),
    // Only one of the party may bring the snow back: the others would take turns at it for ever.
    hero(S.KORVANNE_MILLICRANE, 5, ability(1), passive, FASTER, friendly),
  ]).setDoubleTrainerType(T.HARROW),
  theme(setParty(new TrainerConfig(T.CORVELL).initForcorvell(HE), [
    lead(S.LUPINOIR, [F1], M.U_TURN, M.PLAY_ROUGH, M.FLOWER_TRICK, M.FOUL_PLAY),
    lead(S.HARELEQUIN, [F1], M.MALICIOUS_MOONSAULT, M.FLARE_BLITZ, M.FAKE_OUT, M.PARTING_SHOT),
    hero([S.URBANETH, S.EVERAFTRA], 4, passive, FAST, friendly, shiny),
    hero(S.VOLTRIP, 4, F1, passive, FAST, friendly, shiny),
    hero(S.CELLARCH, 4, form(19), passive, FASTER, friendly, shiny),
    hero(S.BARDUME, 5, F1, passive, FASTER, friendly),
  ]), QUESSA).setDoubleTrainerType(T.HARROW),

  theme(finalist(T.TAMSIN, SHE, [
    hero(S.TOVEL, 4, form(2), ability(1), passive, exactIvs(62, 62, 31, 31, 31, 131), friendly),
    hero([S.THORNELLE, S.PYROPHEN, S.TORRENTIFF, S.MAZEWYN, S.KAYDREL, S.ARCHIPELAGON], 3, MEGA, passive, exactIvs(40, 31, 31, 31, 31, 131)),
    hero([S.BARDUME, S.SELANDRA, S.HAMMERCY, S.SHADRIN], 3, COLOSSAL, passive, exactIvs(40, 31, 31, 31, 31, 131), shiny, variant(1)),
    hero(S.LUMNAR, 4, form(3), passive, exactIvs(40, 31, 31, 31, 31, 131), shiny),
    hero([S.GRIMACLAW, S.VERTIBEX, S.NIMBEARD, S.LIRROWE, S.PETRITROLL], 3, F1, passive, exactIvs(40, 31, 31, 31, 31, 131), shiny),
    hero([S.COMMANDRUM, S.KAZBO, S.OCULONG, S.WYVERGALE, S.VEYRITH, S.SNEEZWYRM], 3, passive, FASTER, shiny),
  ]), QUESSA),
  theme(finalist(T.FINAL_CHAMPION_1, SHE, [
    hero(S.CAELAVOR, 4, ability(1), passive, BEST, friendly),
    hero([S.SIROCCRA, S.TEMPESTRA, S.KHAMSTRA], 4, F1, passive, GOOD, shiny),
    hero([S.NIMBEARD, S.STREAMARP, S.WYVERGALE, S.GARGROUCH], 3, MEGA, passive, FAST, friendly, shiny),
    hero(S.WYVERGALE, 3, F1, passive, FAST, friendly, shiny),
    hero(COLOSSI, 3, COLOSSAL, passive, FASTER, friendly, shiny),
    hero([S.GANDARME, S.PARASOMBRE, S.KESTARO, S.EFFIGAW], 3, passive, FASTER, friendly, shiny),
  ]), QUESSA),
  theme(finalist(T.FINAL_CHAMPION_2, HE, [
    hero(S.STANDSTEEL, 4, F1, ability(1), passive, BEST, friendly),
    hero([S.SMELTERRIER, S.VEKTRIS, S.KINTSURGE], 4, F1, passive, GOOD, shiny),
    hero([S.BULLDOZAUR, S.KINGSTONE, S.BRILLANTE, S.PORTENHOUND, S.GARGROUCH], 3, MEGA, passive, FAST, friendly, shiny),
    hero([S.LIMNARETH, S.OROGATH], 3, F1, passive, FAST, friendly, shiny),
    hero(COLOSSI, 3, COLOSSAL, passive, FASTER, friendly, shiny),
    hero([S.HORADRAX, S.KRUMHOLZ, S.DREADPROW, S.CONCHIEF], 3, passive, FASTER, friendly, shiny),
  ]), "battle_marivel_champion_g5", "battle_marivel_champion_g6"),
  theme(finalist(T.FINAL_CHAMPION_3, HE, [
    hero(S.ARCHIPELAGON, 4, F1, ability(1), passive, FASTER, friendly),
    hero([S.HORADRAX, S.SPATHEON, S.REVENAUT], 4, F1, passive, GOOD, shiny),
    hero([S.KAYDREL, S.WYVERGALE, S.DRUNVEL, S.SERENKO], 3, MEGA, passive, FAST, friendly, shiny),
    hero([S.HORADRAX, S.SPATHEON, S.REVENAUT], 3, F1, passive, FAST, friendly, shiny),
    hero(COLOSSI, 3, COLOSSAL, passive, FASTER, friendly, shiny),
    hero([S.BANSHEIST, S.SWELLION, S.MARESECCA, S.MILLICRANE], 3, passive, FASTER, friendly, shiny),
  ]), "battle_thorvale_champion"),
  theme(finalist(T.FINAL_CHAMPION_4, HE, [
    hero(S.OCULONG, 4, ability(1), passive, BEST, friendly),
    hero([S.THALIORAX, S.MELPORAX, S.IMMOVYX], 3, passive, GOOD, shiny),
    hero([S.DRUNVEL, S.PETRITROLL, S.WYVERGALE, S.VOLTRIP], 3, MEGA, passive, FAST, friendly, shiny),
    hero(S.SUFFLORAX, 4, form(2), passive, FAST, friendly, shiny),
    hero(COLOSSI, 3, COLOSSAL, passive, FASTER, friendly, shiny),
    hero([S.VOLTNOX, S.BOOTSTRAPTOR, S.ELEVENSAUR, S.GORVATH], 3, passive, FASTER, friendly, shiny),
  ]), "battle_iridelle"),
  finalist(T.FINAL_CHAMPION_5, SHE, [
    hero(S.AMOREL, 4, F1, ability(1), passive, FASTER, friendly),
    hero([S.GNOMARCH, S.SERENKO, S.WYVERGALE, S.MIRORACLE], 3, MEGA, passive, FASTER, shiny),
    hero([S.VELLIMAR, S.LARDERIK, S.SWANTILLY, S.SELANDRA], 3, COLOSSAL, passive, FAST, shiny),
    hero([S.EVERAFTRA, S.AMULISSE, S.CELWYN], 4, passive, FAST, shiny),
    hero(MEGAS, 3, MEGA, passive, FASTER, shiny),
    hero([S.ERRATICE, S.GANDARME, S.CARILISSE, S.CANYAWN, S.MANDRAPELLA, S.OCULONG], 3, passive, FASTER, shiny),
  ]).setMixedBattleBgm("battle_lumbria_champion"),
  finalist(T.FINAL_CHAMPION_6, HE, [
    hero(S.EMBERION, 4, F1, ability(1), passive, FASTER, friendly),
    hero([S.PETRITROLL, S.ARCHIPELAGON, S.PATISSWAMP, S.EMBERION], 3, MEGA, passive, FASTER, shiny),
    hero([S.EMBERION, S.LARDERIK, S.THORNELLE, S.HARBORNE], 3, COLOSSAL, passive, FAST, shiny),
    hero([S.WELMORA, S.PARASOMBRE], 4, F1, passive, FAST, friendly, shiny),
    hero(MEGAS, 3, MEGA, passive, FASTER, shiny),
    hero([S.HEAVYWORT, S.POLITETI, S.TURBENGAL, S.GNASHOR, S.SWELLION], 3, passive, FASTER, shiny),
  ]).setMixedBattleBgm("battle_lumbria_champion"),
  theme(finalist(T.FINAL_CHAMPION_7, SHE, [
    hero(S.EMBERION, 4, form(3), ability(1), passive, FASTER, friendly),
    hero(S.VORLAXIS, 4, F1, passive, GOOD, shiny),
    hero([S.SKYCRANE, S.TARTANOR, S.STEWPENDO, S.LANDLOBST], 3, COLOSSAL, passive, FAST, friendly, shiny),
    hero([S.BLADWOLF, S.SHIELDWOLF], 3, F1, passive, FAST, friendly, shiny),
    hero(COLOSSI, 3, COLOSSAL, passive, FASTER, friendly, shiny),
    hero([S.MAZEWYN, S.HEARTHANE, S.TORRENTIFF, S.EUREKLE], 3, passive, FASTER, friendly, shiny),
  ]), QUESSA),
];
