/*
 * Makes the trainer config of a fan of bugs, whose party grows and improves with the wave. Two
 * favourites always come first, and getCollection adds up to three more from a table of wave
 * thresholds. The template that sets the strength of the slots has to match the resulting number
 * of members, so the table and the template must be changed together.
 */
import { PartyMemberStrength } from "../../core/enums/trainer";
import { TrainerType } from "../../core/enums/trainer-type";
import { randSeedShuffle } from "../../core/random";
import { t } from "../../core/text/i18n";
import { boss, form, moves, setParty, stays } from "../../trainers/config/special-members";
import { TrainerPartyCompoundTemplate, TrainerPartyTemplate } from "../../trainers/party-templates";
import type { PartyMemberFunc, TrainerConfig } from "../../trainers/trainer-config";
import { trainerConfigs } from "../../trainers/trainer-configs";
import { SpeciesId as S } from "../../core/enums/species-id";

// oxfmt-ignore
const COMMON_BUGS = [
  S.JOISTLE, S.FLATTERFLY, S.ZIPWING, S.NIMBREL, S.TAVERNAIL, S.CRICKLOW, S.ZODIWORM, S.QUEUERPILLAR, S.DAYSCARAB,
  S.CROQUILOP, S.WENDMOOR_CROQUILOP, S.GOALCREEPER, S.HAMMOCKNID, S.HEARTHCRICK, S.PALUMI_FANFARROW, S.VERGRAVE,
  S.SHRINANT, S.CRITICADA, S.RELAYMOTH, S.APIARCH, S.BEEBONNE, S.HORNIT, S.LEVERANT,
];

// oxfmt-ignore
const STRONG_BUGS = [
  S.CROCHELLE, S.PALUMI_CROCHELLE, S.FANFARROW, S.ROBELLE, S.ABACIPEDE, S.SCHOLAMP, S.TOXILOOM, S.FENNOCK, S.TRAWLACE,
  S.COLEOPIT, S.ESCALIPEDE, S.CONCREPOD, S.BOUFFANT, S.CONSTELLARVA, S.MOSQUITAR, S.FRONTERFLY, S.SIGNALMANTIS,
  S.COBWEDDING, S.HELIOSCARAB, S.GRANDHOTAIL, S.WENDMOOR_TAVERNAIL, S.ESCARGO, S.BIGTOPPLE,
];

/** Beebonne's mega form comes after its female one. */
// oxfmt-ignore
const SHOWPIECES: [species: S, formIndex?: number][] = [
  [S.TOXILOOM, 1], [S.CONSTELLARVA, 1], [S.ROBELLE, 1], [S.BEEBONNE, 2], [S.BOUFFANT, 1],
  [S.FRONTERFLY], [S.GRANDHOTAIL], [S.HELIOSCARAB],
];

/**
 * These come in from wave 140 on, and then in the last place of the party.
 */
const RARE_BUGS = [S.VEKTRIS, S.MADAMFAUX, S.BUTTERSTORM, S.HILBEEHIVE];

/** The two that she is never seen without. */
export const FAVOURITES = [S.ZARRIK, S.LIRROWE];
export const MEGA_WAVE = 100;
/**
 * Shared by the template and the table, so that the stronger last slot and the first rare bug
 * arrive together: at 139 neither is there yet, at 140 both are.
 */
const STRONG_LAST_WAVE = 140;
const BOSS_WAVE = 160;

export function getSuperfanConfig(waveIndex: number): TrainerConfig {
  // The steps add up: none at wave 99, form and moves from 100, and the boss step on top of them
  // from 160. They apply to the favourites alone.
  const steps = [...(waveIndex >= MEGA_WAVE ? [form(1), moves] : []), ...(waveIndex >= BOSS_WAVE ? [boss(2)] : [])];
  const members = [...FAVOURITES.map((species) => stays(species, ...steps)), ...getCollection(waveIndex)];
  const { AVERAGE, STRONG } = PartyMemberStrength;
  // Below wave 140 there is a slot for each member, such as 2 + 1 = 3 at wave 30. From 140 on the
  // table yields three after the two favourites, which fills the 4 + 1 slots.
  const template =
    waveIndex < STRONG_LAST_WAVE
      ? new TrainerPartyTemplate(members.length, AVERAGE)
      : new TrainerPartyCompoundTemplate(new TrainerPartyTemplate(4, AVERAGE), new TrainerPartyTemplate(1, STRONG));
  // The registered config is shared, while the name, template and party set here belong to one
  // wave; hence the clone.
  const config = trainerConfigs[TrainerType.BUG_TYPE_SUPERFAN]!.clone().setName(t("trainerNames:bug_type_superfan"));
  return setParty(config.setPartyTemplates(template), members);
}

/** Those that follow her favourites. */
function getCollection(waveIndex: number): PartyMemberFunc[] {
  const [common, strong, rare] = [stays(COMMON_BUGS), stays(STRONG_BUGS), stays(RARE_BUGS)];
  // An entry without a form index is taken as it is. An index of 0 would count as none too.
  const showpieces = SHOWPIECES.map(([species, index]) =>
    index ? stays(species, form(index), moves) : stays(species),
  );
  // Two different showpieces, as the list names no species twice. The shuffle runs at early waves
  // as well, where no row uses its result.
  const [second, first] = randSeedShuffle(showpieces).slice(-2) as [PartyMemberFunc, PartyMemberFunc];
  // oxfmt-ignore
  const byWave: [from: number, members: PartyMemberFunc[]][] = [
    [0,                []],
    [30,               [common]],
    [50,               [common, strong]],
    [70,               [common, strong, strong]],
    [MEGA_WAVE,        [strong, strong, first]],
    [120,              [strong, first, second]],
    [STRONG_LAST_WAVE, [strong, first, rare]],
    [BOSS_WAVE,        [first, second, rare]],
  ];
  // The rows must stay in ascending order, since the last one reached wins: wave 110 takes the row
  // of 100. The row of 0 ensures a match.
  return byWave.findLast(([from]) => waveIndex >= from)![1];
}
