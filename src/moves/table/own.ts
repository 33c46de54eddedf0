import { AbilityId } from "../../core/enums/ability-id";
import { ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat } from "../../core/enums/creature";
import { failIfLastCondition } from "../conditions";
import type { Move } from "../move";
import {
  ALL_NEAR_ENEMIES,
  DRAGON,
  FAIRY,
  FLYING,
  GHOST,
  ICE,
  NEAR_OTHER,
  NORMAL,
  PHYSICAL,
  SPECIAL,
  STATUS,
  STEEL,
  USER,
  WATER,
} from "./columns";
import { tellOfNewNature } from "./messages";
import { isIcyOrDragon, isTempestra } from "./requirements";
import { attack, move, selfStatus, statusMove } from "./row";

/** This game's own moves. The eleven KB moves keep their numbers free for saves. */
export const ownMoves = (): Move[] => [
  move("YJTL",        attack,     FAIRY,    SPECIAL,   90, 100,  5, 100, 1, 9, ALL_NEAR_ENEMIES).soundBased().attr("ProtectAttr").condition(failIfLastCondition),
  move("CCSH",        attack,     FAIRY,    SPECIAL,  100,  -1,  5,  -1, 1, 9, ALL_NEAR_ENEMIES).ignoresProtect().attr("StatStageChangeAttr", [Stat.SPD], -2, true).attr("AddArenaTagAttr", ArenaTagType.TRICK_ROOM, 5),
  move("FY",          statusMove, FLYING,   STATUS,    -1,  -1,  3,  -1, 1, 9, NEAR_OTHER).attr("StatStageChangeAttr", [Stat.ATK, Stat.SPATK], -2).attr("ravapp"),
  move("BFSJ",        attack,     ICE,      SPECIAL,   70,  -1,  3, 100, 1, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("StatStageChangeAttr", [Stat.SPD, Stat.ATK, Stat.SPATK], -1).attr("AddBattlerTagAttr", BattlerTagType.TAR_BFSJ).condition(isIcyOrDragon).attr("AddBattlerTagAttr", BattlerTagType.BURNED_UP, { selfTarget: true }).attr("csTypeAttr", CritterType.DRAGON, tellOfNewNature),
  move("FAN",         attack,     GHOST,    SPECIAL,   70,  -1,  3, 100, 1, 9, NEAR_OTHER).attr("fanzhuan", AbilityId.FANZHUAN),
  move("JIANWANG",    attack,     STEEL,    PHYSICAL, 110, 100,  3,  -1, 0, 9, NEAR_OTHER).ignoresAbilities(),
  move("DUNWANG",     selfStatus, STEEL,    STATUS,    -1,  -1,  3,  -1, 4, 9, USER).attr("StatStageChangeAttr", [Stat.DEF, Stat.SPDEF], 1, true).attr("ProtectAttr", BattlerTagType.DUNWANG).condition(failIfLastCondition),
  move("JIEHU",       selfStatus, GHOST,    STATUS,    -1,  -1,  3,  -1, 9, 9, USER).attr("JiehuSummonLegendaryAttr"),
  move("KONGJIAN",    attack,     DRAGON,   SPECIAL,   30,  -1,  3, 100, 0, 9, ALL_NEAR_ENEMIES).ignoresProtect().attr("AddArenaTagAttr", ArenaTagType.KONGJIAN, 5).attr("RemoveArenaTagsAttr", [ArenaTagType.TRICK_ROOM], false),
  move("CFPL",        attack,     FLYING,   SPECIAL,   90, 100,  3,  -1, 3, 9, NEAR_OTHER).attr("SpDefAtkAttr").attr("AddArenaTagAttr", ArenaTagType.CHENGFENG, 4, { selfSideTarget: true }).attr("StatStageChangeAttr", [Stat.SPATK, Stat.SPDEF], -2, false, { condition: isTempestra }).attr("StatStageChangeAttr", [Stat.SPDEF], 2, true, { condition: isTempestra }),
  move("DADI",        statusMove, FAIRY,    STATUS,    -1,  -1,  3,  -1, 4, 9, USER).attr("ProtectAttr").attr("HealTeamStatusEffectAttr").attr("AbilityChangeAttr", AbilityId.KBTX1, true),
  move("HJSLJ",       attack,     WATER,    SPECIAL,   70,  -1,  5,  -1, 1, 9, NEAR_OTHER).attr("FixedTypeMultiplierAttr", [CritterType.DRAGON, CritterType.FIRE], 4).attr("StatStageChangeAttr", [Stat.ATK, Stat.SPATK, Stat.SPD], 1, true),
  move("NIHIL_LIGHT", attack,     DRAGON,   SPECIAL,  200, 100,  5,  -1, 0, 9, NEAR_OTHER).attr("FixedTypeMultiplierAttr", [CritterType.FAIRY], 1).attr("IgnoreOpponentStatStagesAttr"),
  move("KB1",         attack,     NORMAL,   SPECIAL,   -1,  -1, -1, 100, 1, 9, NEAR_OTHER),
  move("KB2",         attack,     NORMAL,   SPECIAL,   -1,  -1, -1, 100, 1, 9, NEAR_OTHER),
  move("KB3",         attack,     NORMAL,   SPECIAL,   -1,  -1, -1, 100, 1, 9, NEAR_OTHER),
  move("KB4",         attack,     NORMAL,   SPECIAL,   -1,  -1, -1, 100, 1, 9, NEAR_OTHER),
  move("KB5",         attack,     NORMAL,   SPECIAL,   -1,  -1, -1, 100, 1, 9, NEAR_OTHER),
  move("KB6",         attack,     NORMAL,   SPECIAL,   -1,  -1, -1, 100, 1, 9, NEAR_OTHER),
  move("KB7",         attack,     NORMAL,   SPECIAL,   -1,  -1, -1, 100, 1, 9, NEAR_OTHER),
  move("KB8",         attack,     NORMAL,   SPECIAL,   -1,  -1, -1, 100, 1, 9, NEAR_OTHER),
  move("KB9",         attack,     NORMAL,   SPECIAL,   -1,  -1, -1, 100, 1, 9, NEAR_OTHER),
  move("KB10",        attack,     NORMAL,   SPECIAL,   -1,  -1, -1, 100, 1, 9, NEAR_OTHER),
  move("KB11",        attack,     NORMAL,   SPECIAL,   -1,  -1, -1, 100, 1, 9, NEAR_OTHER),
];
