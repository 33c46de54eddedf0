/*
 * Builds the configs for six meetings with the same rival. Each lists its party as functions that
 * make a member: a starter and a bird at the stage that fits the meeting, and from the second
 * meeting on a loner. The shared setup comes from rival, to which toughRival adds a species
 * filter, and createRivals then chains on what is special to one meeting, such as rewards, boss
 * status or a fixed creature in the last place.
 */
import { SpeciesId as S } from "../../core/enums/species-id";
import { TrainerType as T } from "../../core/enums/trainer-type";
import { globalScene } from "../../core/global-scene";
import { critterEvolutions } from "../../data/evolutions/critter-evolutions";
import { defaultStarterSpecies } from "../../data/evolutions/default-starters";
import { hasPrevolution } from "../../data/species/lineage";
import { modifierTypes as M } from "../../items/modifier-types";
import { getSpeciesFilterRandomPartyMemberFunc, type PostProcess } from "../config/party-members";
import {
  ability,
  boss,
  form,
  lucaraOfFirstType as lucara,
  masterBall,
  moves,
  setParty,
  shiny,
  stays,
  variant,
} from "../config/special-members";
import { trainerPartyTemplates as P, type TrainerPartyTemplate } from "../party-templates";
import type { PartyMemberFunc } from "../trainer-config";
import { TrainerConfig } from "../trainer-config";

/**
 * These numbers serve twice: starter adds them to a species id, and bird uses them as an index
 * into a line. FINAL therefore means id + 2 in one and line[2] in the other.
 */
const [FIRST, SECOND, FINAL] = [0, 1, 2];

/** The later stages of the starters follow them in number. At every meeting the same place is drawn: the same line. */
const starter = (stage: number, ...steps: PostProcess[]): PartyMemberFunc =>
  stays(
    defaultStarterSpecies.map((species) => species + stage),
    ability(0),
    ...steps,
  );

/** What flew alongside from the beginning. */
// oxfmt-ignore
const BIRD_LINES: [first: S, second: S, final: S][] = [
  [S.TATTLET,   S.RUMOREL,   S.GAZETTERN],
  [S.STRAWK,    S.STRAWK,    S.EFFIGAW],
  [S.HISSLE,    S.HISSLE,    S.GANDARME],
  [S.MATINEL,   S.MATINEL,   S.REVEILLON],
  [S.PERROW,    S.PERROW,    S.SEMAPHROW],
  [S.CREASIT,   S.PLEATRIL,  S.MILLICRANE],
  [S.SMUGGULL,  S.SMUGGULL,  S.PELICAPER],
  [S.SPARNIT,   S.SPARNIT,   S.ELMORANT],
  [S.HOISTLING, S.HOISTLING, S.SKYCRANE],
];
/**
 * Row order must be the same at every stage, because the place drawn decides the line. Lines with
 * two species repeat the first to keep all nine places filled: place 1 gives STRAWK, STRAWK, then
 * EFFIGAW.
 */
const bird = (stage: number, ...steps: PostProcess[]): PartyMemberFunc =>
  stays(
    BIRD_LINES.map((line) => line[stage]!),
    ...steps,
  );

/** Somebody who never changes. */
const loner = getSpeciesFilterRandomPartyMemberFunc(
  ({ speciesId, baseTotal }) => !(speciesId in critterEvolutions) && !hasPrevolution(speciesId) && baseTotal >= 450,
);

/** As many bars as a wild one of its kind would have there. */
const wildBoss: PostProcess = (critter) => {
  // Read when the creature is made and not when the config is built, so a battle must be under way
  // by then.
  const { waveIndex } = globalScene.currentBattle!;
  // Unlike boss(2) or boss(3), the number here follows from wave, level and species.
  critter.setBoss(true, globalScene.getEncounterBossSegments(waveIndex, critter.level, critter.species));
};
/**
 * Counted from zero this is the sixth place, past the three that a members list fills. The places
 * between stay free for the species filter.
 */
const LAST_PLACE = 5;

/**
 * Setters chained on the result run later and replace what is set here: the sixth meeting changes
 * the encounter music from T.RIVAL to "final" in this way.
 */
const rival = (
  type: T,
  template: TrainerPartyTemplate,
  money: number,
  battleBgm: string,
  members: PartyMemberFunc[],
): TrainerConfig =>
  setParty(new TrainerConfig(type), members)
    .setName("Rafe")
    .setHasGenders("Maren")
    .setHasCharSprite()
    .setTitle("Rival", "rival_female")
    .setStaticParty()
    .setPartyTemplates(template)
    .setMoneyMultiplier(money)
    .setEncounterBgm(T.RIVAL)
    .setBattleBgm(battleBgm)
    .setMixedBattleBgm(battleBgm);

/** From the third meeting on, the free places are for strong ones. */
const toughRival = (...row: Parameters<typeof rival>): TrainerConfig =>
  rival(...row).setSpeciesFilter(({ baseTotal }) => baseTotal >= 540);

// oxfmt-ignore
export const createRivals = (): TrainerConfig[] => [
  rival(T.RIVAL, P.RIVAL, 1, "battle_rival", [starter(FIRST), bird(FIRST)])
    .setModifierRewardFuncs(() => M.SUPER_EXP_CHARM, () => M.EXP_SHARE)
    .setEventModifierRewardFuncs(() => M.SHINY_CHARM, () => M.ABILITY_CHARM, () => M.CATCHING_CHARM),
  rival(T.RIVAL_2, P.RIVAL_2, 1.25, "battle_rival", [starter(SECOND), bird(SECOND), loner])
    .setModifierRewardFuncs(() => M.EXP_SHARE)
    .setEventModifierRewardFuncs(() => M.SHINY_CHARM),
  toughRival(T.RIVAL_3, P.RIVAL_3, 1.5, "battle_rival", [starter(FINAL), bird(FINAL), loner]),
  toughRival(T.RIVAL_4, P.RIVAL_4, 1.75, "battle_rival_2", [starter(FINAL, lucara), bird(FINAL), loner])
    .setBoss().setModifierRewardFuncs(() => M.LUCARA_ORB).setInstantLucara(0),
  toughRival(T.RIVAL_5, P.RIVAL_5, 2.25, "battle_rival_3", [starter(FINAL, boss(2), lucara), bird(FINAL), loner])
    .setPartyMemberFunc(LAST_PLACE, stays(S.CAELAVOR, boss(3), masterBall, shiny, variant(1)))
    .setBoss().setInstantLucara(0),
  toughRival(T.RIVAL_6, P.RIVAL_6, 3, "battle_rival_3", [starter(FINAL, boss(3), lucara, moves), bird(FINAL, boss(2), moves), loner])
    .setPartyMemberFunc(LAST_PLACE, stays(S.CAELAVOR, wildBoss, moves, masterBall, shiny, variant(1), form(1)))
    .setBoss().setInstantLucara(0).setEncounterBgm("final"),
];
