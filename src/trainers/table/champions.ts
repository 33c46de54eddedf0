/*
 * Builds the configurations of the champions, one finished row for each trainer. The champion
 * helper sets gender and music on a new TrainerConfig, hands it to setParty with the members, and
 * marks the lucaralizing slot on what comes back; paired may then wrap the result to name a
 * partner. The slot counts from zero: T.VALDREN_CHAMPION passes 4, and the fifth member of that
 * row is the one with lucara(TYPE.DRAGON). Whoever inserts, removes or reorders members must
 * therefore adjust that number too. New configs are made on each call of createChampions, while
 * the steps kept in constants are shared between them.
 */
import { CritterType as TYPE } from "../../core/enums/creature";
import { SpeciesId as S } from "../../core/enums/species-id";
import { TrainerType as T } from "../../core/enums/trainer-type";
import { setPair } from "../config/presets";
import {
  ability,
  anyForm,
  boss,
  female,
  form,
  grows,
  lucara,
  lucaraOfFirstType,
  lucaraOfSecondType,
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

const [HE, SHE] = [true, false];
/**
 * The music key that several rows have in common. T.ORMOND passes it for both tracks, while
 * T.CELANDINE and the rows after hers use it as the battle track and name a mixed track of their
 * own. Changing it here changes the battle music of all these rows at once, but not their mixed
 * music.
 */
const PRESET = "battle_champion_ormond";
/**
 * One step, made once when the module loads and put on a single member in each champion's row. As
 * the same function serves many creatures, it must not remember anything about one of them. Where
 * a row also has an only(...) step, that one stands after the general step it departs from, as
 * with ability(2) followed by only(S.ARCHIPELAGON, ability(1)).
 */
const B = boss(2);

/** The place in the party is that of the member who lucaralizes. */
// oxlint-disable-next-line max-params -- a row of the table below
const champion = (
  type: T,
  isMale: boolean,
  battleBgm: string,
  mixedBattleBgm: string,
  lucaraSlot: number,
  members: PartyMemberFunc[],
): TrainerConfig =>
  setParty(
    new TrainerConfig(type).initForChampion(isMale).setBattleBgm(battleBgm).setMixedBattleBgm(mixedBattleBgm),
    members,
  ).setInstantLucara(lucaraSlot);

/**
 * Ties a finished config to a partner, who is given as a type and not as a config. One call
 * therefore speaks for one side, and the two rows of a pair have to name each other: T.AURELIO
 * names T.KESTREL and T.KESTREL names T.AURELIO, and likewise for T.STELLAN with T.WALDEMAR and
 * T.ORMOND with T.IRIDELLE. When a partner is changed, both rows need the edit.
 */
const paired = (config: TrainerConfig, partner: T): TrainerConfig => setPair(config, partner, "champion_double");

// oxfmt-ignore
export const createChampions = (): TrainerConfig[] => [
  paired(champion(T.AURELIO, HE, "battle_brenlow_champion", "battle_brenlow_champion", 3, [
    grows(S.TATTLET),
    grows(S.HISSLE),
    stays(S.CHALMARE, moves, masterBall),
    grows(S.HEDLIN, S.SOOTKIN, S.SHELLIP),
    stays([S.RICKARD, S.HEAVERNE, S.REVEILLON], moves, B),
    stays(S.WYVERGALE, form(1), moves, male),
  ]), T.KESTREL),
  paired(champion(T.KESTREL, HE, "battle_quessa_champion", "battle_quessa_champion", 3, [
    stays(S.TOVEL, form(8), moves, male),
    grows(S.CULMIT, S.LAMPUP, S.CLEPSIT),
    stays(S.BOURDARA, moves, masterBall),
    grows(S.PHESKEL, S.MENDLIT, S.SCOWLER),
    stays(S.BARDUME, moves, B),
    stays([S.BAMBARD, S.FESTIVAR, S.CLEPSARA], form(1), moves, male),
  ]), T.AURELIO),

  champion(T.VALDREN_CHAMPION, HE, "battle_quessa_champion", "battle_quessa_champion", 4, [
    grows(S.SNEEZWYRM, S.SOCKLET),
    grows(S.MURALET),
    stays(S.DREADPROW, form(1), moves),
    grows(S.HISSLE),
    stays([S.ARCHIPELAGON, S.CANYAWN, S.ELEVENSAUR], lucara(TYPE.DRAGON), ability(2), only(S.ARCHIPELAGON, ability(1))),
    stays(S.WYVERGALE, moves, male, B),
  ]),
  paired(champion(T.STELLAN, HE, "battle_marivel_champion_g5", "battle_marivel_champion_g6", 4, [
    grows(S.FERRIT),
    grows(S.OSSICLE, S.RESINET),
    stays(S.KAYDREL, moves, B),
    grows(S.CROMLECK, S.WORRICOAL),
    stays([S.SEAGLAMOR, S.THUNDEGG, S.SIGILLARD], moves, ultraBall),
    stays(S.KINTSURGE, form(1), moves),
  ]), T.WALDEMAR),
  paired(champion(T.WALDEMAR, HE, "battle_marivel_champion_g5", "battle_marivel_champion_g6", 4, [
    stays(S.CARWAVE, ability(1), moves),
    grows(S.PUNTLE),
    stays([S.AERISSE, S.AERION], form(1), moves, masterBall),
    grows(S.LAPPLE, S.PADDOLIN, S.PETRILL),
    stays([S.NINETENTH, S.LOCHBLUR], moves, ultraBall),
    stays(S.CERVAGUE, moves, female, B),
  ]), T.STELLAN),
  champion(T.CYNARA, SHE, "battle_thorvale_champion", "battle_thorvale_champion", 3, [
    stays(S.FLORALANCHE, moves),
    grows(S.KAYDREL),
    stays(S.HORADRAX, moves, masterBall),
    stays([S.ZENNIMAR, S.OSSIVAR, S.BRILLANTE], lucaraOfFirstType),
    stays(S.GARLANDE, moves, B),
    stays(S.CARILISSE, form(1), moves, female),
  ]),
  paired(champion(T.ORMOND, HE, PRESET, PRESET, 4, [
    grows(S.MANTRIL, S.TUGGLE),
    stays([S.HELIOSCARAB, S.SCHOLAMP, S.FENNOCK], moves, outlawBall),
    stays(S.THALIORAX, moves, masterBall),
    stays(S.SANDWITCH, moves, ultraBall),
    stays([S.GNASHOR, S.VENDETTOR, S.MUSKETHORN, S.TARTANOR], lucaraOfFirstType, only(S.GNASHOR, lucara(TYPE.DARK))),
    stays(S.ALPACALYPSE, moves, male, B),
  ]), T.IRIDELLE),
  paired(champion(T.IRIDELLE, SHE, "battle_iridelle", "battle_iridelle", 3, [
    grows(S.SOCKLET),
    grows(S.BUBBRIN),
    stays(S.SUFFLORAX, moves, masterBall),
    stays([S.CHANDELWYRM, S.OCULONG, S.SHRUGWYRM], lucara(TYPE.DRAGON)),
    stays(S.SELANDRA, form(1), moves),
    stays(S.PAIRAGON, ability(1), moves, female, B),
  ]), T.ORMOND),
  champion(T.CELANDINE, SHE, PRESET, "battle_lumbria_champion", 3, [
    stays(S.SWANTILLY, moves),
    grows(S.TULIPET, S.WALLBUD),
    stays(S.EDENORA, moves, masterBall),
    stays([S.BARITONDO, S.LIMELYNX], moves, ability(2), lucaraOfSecondType),
    stays(S.SHATTERINA, moves, B),
    stays(S.CARILISSE, form(1), moves, female),
  ]),
  champion(T.HORATIN, HE, PRESET, "battle_horatin", 5, [
    stays(S.ROLVANE, moves, form(2)),
    grows(S.SLACKNID, S.SHAKERN),
    stays([S.WELMORA, S.CONSTELLARVA, S.GEYSAURUS], form(1), moves, ultraBall),
    stays([S.MONSOOPIR, S.COMMANDRUM], moves, B, ultraBall),
    stays(S.SELVANE, moves, form(1)),
    stays([S.CALDARETTA, S.UMBRAWL], moves, male, lucaraOfSecondType),
  ]),
  champion(T.BRYSON, HE, PRESET, "battle_palumi_champion", 3, [
    stays(S.PALMOA, moves),
    grows(S.SERVIK),
    stays(S.HALVORN, moves, masterBall),
    stays([S.TOUCANVAS, S.USURSHARK], moves, ultraBall, lucaraOfFirstType),
    stays(S.CELLARCH, form(1), moves, outlawBall),
    stays([S.SWELLION, S.TURBENGAL], moves, B, only(S.SWELLION, female), only(S.TURBENGAL, male)),
  ]),
  champion(T.LEOFRIC, HE, PRESET, "battle_wendmoor_champion", 3, [
    stays(S.KNIGHTLE, moves),
    grows(S.BREWLING, S.HILTKIN, S.OMENPUP),
    stays(S.BLADWOLF, moves, masterBall),
    grows(S.QUICKLE),
    stays([S.TARTANOR, S.LOCOMOLE, S.KELPARION], moves, B),
    stays(S.EMBERION, form(3), moves, male),
  ]),
  champion(T.URSINO, HE, PRESET, "battle_ursino", 2, [
    stays(S.BARDUME, moves, ultraBall),
    stays(S.COCOAHUND, moves, ultraBall),
    stays([S.SLUMBEWE, S.DOGTORATE], moves, ultraBall, lucara(TYPE.PSYCHIC)),
    stays(S.BUSKARD, moves, ultraBall),
    stays([S.MOANOLITH, S.PIANODON], moves, B, ultraBall),
    stays(S.BEARLOW, anyForm(2, 2), moves, male, ultraBall),
  ]),
  champion(T.GEMMARA, SHE, PRESET, "battle_gemmara", 5, [
    stays(S.GORVATH, moves, male, B),
    grows(S.SNOWDRIP, S.HUMPLET),
    stays(S.IMMOVYX, moves, masterBall),
    grows(S.FUMELLA),
    grows(S.TUMBLET, S.MIRAGILL, S.COMMADDER),
    stays(S.POSTCARDINAL, moves, ability(1), lucara(TYPE.FLYING)),
  ]),
  champion(T.NERISSA, SHE, PRESET, "battle_nerissa", 4, [
    stays(S.ROLVANE, form(0), moves),
    grows(S.HOMEWOOF),
    stays(S.INEXORYX, moves, masterBall),
    grows(S.SPLASHERON),
    stays([S.SOLARMOLA, S.CARAVANILLA], lucaraOfSecondType),
    stays([S.COYOTUMBLE, S.ALPACALYPSE, S.FATAMORAY], moves, male, B),
  ]),
];
