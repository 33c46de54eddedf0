/*
 * Turns a compact table of trainers and their creatures into enemy party configs, one for each
 * trainer. The tuples in FAMILY are unpacked by toConfig, which looks up the species and generates
 * the held items from their ids. The order of the table is the order of the result, so moving a
 * row changes who comes when.
 */
import { CritterType, Nature, Stat } from "../../core/enums/creature";
import { TrainerType } from "../../core/enums/trainer-type";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterHeldItemModifierType } from "../../items/kinds/bases";
import { type ModifierTypeId, modifierTypes } from "../../items/modifier-types";
import type { EnemyCritterConfig, EnemyPartyConfig } from "../battle/enemy-config";
import { generateModifierType } from "../tools/rewards";
import { BerryType as B } from "../../core/enums/item";
import { MoveId as M } from "../../core/enums/move-id";
import { SpeciesId as S } from "../../core/enums/species-id";

/**
 * The kind narrows down an item that comes in several sorts: ["BERRY", 2, B.LUM] is a stack of two
 * with B.LUM as the argument of the generator.
 */
type Item = [id: ModifierTypeId, stackCount?: number, kind?: number];
type Build = Pick<EnemyCritterConfig, "abilityIndex" | "formIndex">;
/**
 * The last place is either true or left out, and leaving it out means that the items can't be
 * transferred.
 */
type Member = [species: S, build: Build, nature: Nature, moves: M[], items: Item[], areTransferable?: true];

const ability = (abilityIndex: number): Build => ({ abilityIndex });
/**
 * A build sets either the ability or the form, not both. Members with this one therefore have no
 * abilityIndex in their config.
 */
const MEGA: Build = { formIndex: 1 };
// oxfmt-ignore
const LARDER = [B.SITRUS, B.APICOT, B.GANLON, B.STARF, B.SALAC, B.LUM, B.LANSAT, B.LIECHI, B.PETAYA, B.ENIGMA, B.LEPPA];

/** In the order in which they step up. */
// oxfmt-ignore
const FAMILY: [TrainerType, Member[]][] = [
  [TrainerType.BERTRAM, [
    [S.TIRREL,           ability(0), Nature.ADAMANT, [M.FACADE, M.BRAVE_BIRD, M.PROTECT, M.QUICK_ATTACK],          [["FLAME_ORB"], ["FOCUS_BAND", 2]]],
    [S.GRIMBLADE,        ability(1), Nature.ADAMANT, [M.FACADE, M.OBSTRUCT, M.NIGHT_SLASH, M.FIRE_PUNCH],          [["FLAME_ORB"], ["LEFTOVERS", 2]]],
  ]],
  [TrainerType.BETTINA, [
    [S.THORNELLE,        ability(0), Nature.CALM,    [M.SYNTHESIS, M.SLUDGE_BOMB, M.GIGA_DRAIN, M.SLEEP_POWDER],   [["SOUL_DEW"], ["QUICK_CLAW", 2]]],
    [S.AMOREL,           MEGA,       Nature.TIMID,   [M.PSYSHOCK, M.MOONBLAST, M.SHADOW_BALL, M.WILL_O_WISP],      [["ATTACK_TYPE_BOOSTER", 1, CritterType.PSYCHIC], ["ATTACK_TYPE_BOOSTER", 1, CritterType.FAIRY]]],
  ]],
  [TrainerType.BIBI, [
    [S.FINLORD,          ability(2), Nature.ADAMANT, [M.WATERFALL, M.MEGAHORN, M.KNOCK_OFF, M.REST],               [["BERRY", 2, B.LUM], ["BASE_STAT_BOOSTER", 4, Stat.HP]]],
    [S.TESSOP,           ability(1), Nature.JOLLY,   [M.SPORE, M.SWORDS_DANCE, M.SEED_BOMB, M.DRAIN_PUNCH],        [["BASE_STAT_BOOSTER", 4, Stat.HP], ["TOXIC_ORB"]]],
    [S.HADRASK,          MEGA,       Nature.CALM,    [M.EARTH_POWER, M.FIRE_BLAST, M.YAWN, M.PROTECT],             [["QUICK_CLAW", 3]]],
  ]],
  [TrainerType.BETSY, [
    [S.SERENKO,          MEGA,       Nature.IMPISH,  [M.AXE_KICK, M.ICE_PUNCH, M.ZEN_HEADBUTT, M.BULLET_PUNCH],    [["SHELL_BELL"]]],
  ]],
  [TrainerType.BENNO, [
    [S.KORVANNE_VOLTRIP, ability(0), Nature.MODEST,  [M.THUNDERBOLT, M.GIGA_DRAIN, M.FOUL_PLAY, M.THUNDER_WAVE],   [["BASE_STAT_BOOSTER", 2, Stat.SPD]]],
    [S.GULPON,           ability(2), Nature.QUIET,   [M.SLUDGE_BOMB, M.GIGA_DRAIN, M.ICE_BEAM, M.EARTHQUAKE],      LARDER.map((berry) => ["BERRY", 2, berry]), true],
    [S.TRISK,            ability(2), Nature.JOLLY,   [M.DRILL_PECK, M.QUICK_ATTACK, M.THRASH, M.KNOCK_OFF],        [["KINGS_ROCK", 2]]],
    [S.ZENNIMAR,         MEGA,       Nature.BOLD,    [M.PSYCHIC, M.SHADOW_BALL, M.FOCUS_BLAST, M.THUNDERBOLT],     [["WIDE_LENS", 2]]],
    [S.RUDDOCH,          ability(0), Nature.IMPISH,  [M.EARTHQUAKE, M.U_TURN, M.FLARE_BLITZ, M.ROCK_SLIDE],        [["QUICK_CLAW", 2]]],
  ]],
];

/**
 * The configs are built anew at each call, five of them, with 2, 2, 3, 1 and 5 creatures.
 */
export function getDunmoreConfigs(): EnemyPartyConfig[] {
  return FAMILY.map(([trainerType, members]) => ({ trainerType, critterConfigs: members.map(toConfig) }));
}

function toConfig([id, build, nature, moveSet, items, areTransferable]: Member): EnemyCritterConfig {
  // A member's items all share one transferable flag. Of the whole family only Gulpon sets it: its
  // eleven kinds of berry become eleven entries with a stack of 2 each, 22 berries in all. A
  // missing stackCount stays undefined, as no default is filled in here. The kind is compared with
  // undefined because a numeric enum may have a member of value 0, which a plain truth test would
  // drop.
  const modifierConfigs = items.map(([item, stackCount, kind]) => ({
    modifier: generateModifierType(
      modifierTypes[item],
      kind === undefined ? undefined : [kind],
    ) as CritterHeldItemModifierType,
    stackCount,
    isTransferable: !!areTransferable,
  }));
  // The move list is the very array that stands in FAMILY, not a copy, so whoever receives the
  // config must not change it in place.
  return { species: getCritterSpecies(id)!, isBoss: false, ...build, nature, moveSet, modifierConfigs };
}
