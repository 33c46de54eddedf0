import { MoveCategory } from "../../../core/enums/move";
import { MoveId as M } from "../../../core/enums/move-id";
import { SpeciesId as S } from "../../../core/enums/species-id";
import type { Critter } from "../../../field/critter";
import type { BattleFormRow } from "../row";
import {
  SorenneFormChangePostMoveTrigger,
  SpeciesFormChangeMoveLearnedTrigger,
  SpeciesFormChangePreMoveTrigger,
} from "../triggers";

const isAttack = (move: M, critter: Critter): boolean =>
  critter
    .getMoveset()
    .find((slot) => slot?.moveId === move)
    ?.getMove().category !== MoveCategory.STATUS;

const before = (move: M): SpeciesFormChangePreMoveTrigger => new SpeciesFormChangePreMoveTrigger(move);
const beforeAttack = new SpeciesFormChangePreMoveTrigger(isAttack);
const beforeOtherMove = new SpeciesFormChangePreMoveTrigger(isAttack, false);
const afterSong = new SorenneFormChangePostMoveTrigger(M.RELIC_SONG);

// oxfmt-ignore
export const moveForms: BattleFormRow[] = [
  [S.SHURRIK,    "",           "ash",        before(M.HJSLJ)],
  [S.BLADWOLF,   "crowned",    "jian",       before(M.JIANWANG)],
  [S.BLADWOLF,   "dun",        "jian",       before(M.JIANWANG)],
  [S.BLADWOLF,   "crowned",    "dun",        before(M.DUNWANG)],
  [S.BLADWOLF,   "jian",       "dun",        before(M.DUNWANG)],
  [S.SHIELDWOLF, "crowned",    "jian",       before(M.JIANWANG)],
  [S.SHIELDWOLF, "dun",        "jian",       before(M.JIANWANG)],
  [S.SHIELDWOLF, "crowned",    "dun",        before(M.DUNWANG)],
  [S.SHIELDWOLF, "jian",       "dun",        before(M.DUNWANG)],
  [S.KINGSTONE,  "",           "drawn",      beforeAttack],
  [S.KINGSTONE,  "drawn",      "",           before(M.KINGS_SHIELD)],
  [S.CLOCKAIMAN, "",           "silent",     beforeAttack],
  [S.CLOCKAIMAN, "silent",     "",           beforeOtherMove],
  [S.EDENORA,    "",           "bloom",      before(M.GEOMANCY)],
  [S.TOVEL,      "",           "cosplay",    afterSong],
  [S.TOVEL,      "cosplay",    "",           afterSong],
  [S.SORENNE,    "aria",       "pirouette",  afterSong],
  [S.SORENNE,    "pirouette",  "aria",       afterSong],
  [S.LOGONYMPH,  "",           "remembered", new SpeciesFormChangeMoveLearnedTrigger(M.WHISPERED_SECRET)],
  [S.LOGONYMPH,  "remembered", "",           new SpeciesFormChangeMoveLearnedTrigger(M.WHISPERED_SECRET, false)],
];
