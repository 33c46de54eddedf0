import { ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { Stat, StatusEffect } from "../../core/enums/creature";
import { WeatherType } from "../../core/enums/world";
import { getNonVolatileStatusEffects } from "../../core/rules/status";
import type { Move } from "../move";
import {
  ALL_NEAR_ENEMIES,
  BOTH_SIDES,
  BUG,
  DARK,
  DRAGON,
  ELECTRIC,
  FAIRY,
  FIGHTING,
  FIRE,
  FLYING,
  GHOST,
  GRASS,
  GROUND,
  ICE,
  NEAR_OTHER,
  NORMAL,
  PHYSICAL,
  POISON,
  PSYCHIC,
  ROCK,
  SPECIAL,
  STEEL,
  WATER,
} from "./columns";
import { AIRY_WARDS, SIDE_GUARDS } from "./groups";
import { isColossized } from "./requirements";
import { attack, move } from "./row";

/** Moves of the giant forms. All strike with the user's stronger side; the column only says whether they make contact. */
export const giantMoves = (): Move[] => [
  move("COLOSS_GOLD_RUSH",   attack, NORMAL,   PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).punchingMove().attr("PhotonGeyserCategoryAttr").attr("MoneyAttr").attr("ConfuseAttr"),
  move("COLOSS_RESONANCE",   attack, ICE,      SPECIAL,  100, -1, 5, 100, 0, 9, NEAR_OTHER).ignoresProtect().attr("PhotonGeyserCategoryAttr").attr("RemoveArenaTagsAttr", SIDE_GUARDS, false).attr("AddArenaTagAttr", ArenaTagType.AURORA_VEIL, 5, { selfSideTarget: true }),
  move("COLOSS_FOAM_BURST",  attack, WATER,    PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).ignoresProtect().attr("PhotonGeyserCategoryAttr").attr("StatStageChangeAttr", [Stat.SPD], -2),
  move("COLOSS_WILDFIRE",    attack, FIRE,     SPECIAL,  100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AddArenaTagAttr", ArenaTagType.QINGYUEHUO, 5),
  move("COLOSS_VINE_LASH",   attack, GRASS,    SPECIAL,  100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AddArenaTagAttr", ArenaTagType.COLOSS_VINE_LASH, 5),
  move("COLOSS_CANNONADE",   attack, WATER,    SPECIAL,  100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AddArenaTagAttr", ArenaTagType.QINGYUESHUI, 5),
  move("COLOSS_VOLCALITH",   attack, ROCK,     PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AddArenaTagAttr", ArenaTagType.QINGYUEYAN, 5),
  move("COLOSS_STEELSURGE",  attack, STEEL,    PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AddArenaTrapTagHitAttr", ArenaTagType.QINGYUE_GANG),
  move("COLOSS_WIND_RAGE",   attack, FLYING,   PHYSICAL, 100, -1, 5,  -1, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("ClearWeatherAttr", WeatherType.FOG).attr("ClearTerrainAttr").attr("RemoveScreensAttr").attr("RemoveArenaTrapAttr", true).attr("RemoveArenaTagsAttr", AIRY_WARDS, false),
  move("COLOSS_STONESURGE",  attack, WATER,    PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AddArenaTrapTagHitAttr", ArenaTagType.STEALTH_ROCK),
  move("COLOSS_BEFUDDLE",    attack, BUG,      PHYSICAL, 100, -1, 5, 100, 0, 9, ALL_NEAR_ENEMIES).attr("PhotonGeyserCategoryAttr").attr("MultiStatusEffectAttr", [StatusEffect.POISON, StatusEffect.PARALYSIS, StatusEffect.SLEEP]),
  move("COLOSS_VOLT_CRASH",  attack, ELECTRIC, PHYSICAL, 100, -1, 5, 100, 0, 9, ALL_NEAR_ENEMIES).attr("PhotonGeyserCategoryAttr").attr("StatusEffectAttr", StatusEffect.PARALYSIS),
  move("COLOSS_CHI_STRIKE",  attack, FIGHTING, PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AddTagToAlliesAttr", BattlerTagType.CRIT_BOOST).condition(isColossized),
  move("COLOSS_TERROR",      attack, GHOST,    PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AddBattlerTagAttr", BattlerTagType.TRAPPED),
  move("COLOSS_CUDDLE",      attack, NORMAL,   PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AddBattlerTagAttr", BattlerTagType.INFATUATED),
  move("COLOSS_REPLENISH",   attack, NORMAL,   PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("RestoreAllConsumedBerriesAttr").condition(isColossized),
  move("COLOSS_MALODOR",     attack, POISON,   PHYSICAL, 100, -1, 5, 100, 0, 9, ALL_NEAR_ENEMIES).attr("PhotonGeyserCategoryAttr").attr("StatusEffectAttr", StatusEffect.POISON),
  move("COLOSS_STUN_SHOCK",  attack, ELECTRIC, PHYSICAL, 100, -1, 5, 100, 0, 9, ALL_NEAR_ENEMIES).attr("PhotonGeyserCategoryAttr").attr("MultiStatusEffectAttr", [StatusEffect.POISON, StatusEffect.PARALYSIS]),
  move("COLOSS_FINALE",      attack, FAIRY,    PHYSICAL, 100, -1, 5, 100, 0, 9, ALL_NEAR_ENEMIES).attr("PhotonGeyserCategoryAttr").attr("HealAlliesAttr", 0.167).condition(isColossized),
  move("COLOSS_DEPLETION",   attack, DRAGON,   PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AttackReducePpMoveAttr", 2),
  move("COLOSS_GRAVITAS",    attack, PSYCHIC,  PHYSICAL, 100, -1, 5, 100, 0, 9, BOTH_SIDES).attr("PhotonGeyserCategoryAttr").attr("AddArenaTagAttr", ArenaTagType.GRAVITY, 5),
  move("COLOSS_SANDBLAST",   attack, GROUND,   PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AddBattlerTagAttr", BattlerTagType.SAND_TOMB, { turns: 5 }),
  move("COLOSS_SNOOZE",      attack, DARK,     PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AddBattlerTagAttr", BattlerTagType.DROWSY, { turns: 1 }),
  move("COLOSS_TARTNESS",    attack, GRASS,    PHYSICAL, 100, -1, 5, 100, 0, 9, ALL_NEAR_ENEMIES).attr("PhotonGeyserCategoryAttr").attr("StatStageChangeAttr", [Stat.EVA], -1),
  move("COLOSS_SWEETNESS",   attack, GRASS,    PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("HealStatusAlliesAttr", getNonVolatileStatusEffects()).condition(isColossized),
  move("COLOSS_SMITE",       attack, FAIRY,    PHYSICAL, 100, -1, 5, 100, 0, 9, ALL_NEAR_ENEMIES).attr("PhotonGeyserCategoryAttr").attr("ConfuseAttr"),
  move("COLOSS_MELTDOWN",    attack, STEEL,    PHYSICAL, 100, -1, 5, 100, 0, 9, ALL_NEAR_ENEMIES).attr("PhotonGeyserCategoryAttr").attr("AddBattlerTagAttr", BattlerTagType.TORMENT, { turns: 1 }),
  move("COLOSS_CENTIFERNO",  attack, FIRE,     PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).attr("PhotonGeyserCategoryAttr").attr("AddBattlerTagAttr", BattlerTagType.FIRE_SPIN, { turns: 5 }),
  move("COLOSS_DRUM_SOLO",   attack, GRASS,    PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).ignoresAbilities().attr("PhotonGeyserCategoryAttr"),
  move("COLOSS_FIREBALL",    attack, FIRE,     PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).ignoresAbilities().attr("PhotonGeyserCategoryAttr"),
  move("COLOSS_HYDROSNIPE",  attack, WATER,    PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).ignoresAbilities().attr("PhotonGeyserCategoryAttr"),
  move("COLOSS_ONE_BLOW",    attack, DARK,     PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).ignoresProtect().attr("PhotonGeyserCategoryAttr"),
  move("COLOSS_RAPID_FLOW",  attack, WATER,    PHYSICAL, 100, -1, 5, 100, 0, 9, NEAR_OTHER).ignoresProtect().attr("PhotonGeyserCategoryAttr"),
];
