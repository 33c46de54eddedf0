import { AbilityId } from "../../core/enums/ability-id";
import { SpeciesId } from "../../core/enums/species-id";
import { TalentId as Id, TalentRarity, TalentTag } from "../../core/enums/talent";
import { boost, mechanic, needs, special, talent } from "./define";

const { COMMON, RARE, EPIC, ULTIMATE } = TalentRarity;
const { BUFF, COUNTER, CRITTER, DEBUFF, DEFENSE, HP, MECHANIC, RECOVERY, STATUS, ULTIMATE: ULT } = TalentTag;

// oxfmt-ignore
export const hpCounterTalents = [
  talent(Id.XIENIU,           RARE,     [HP, BUFF],               6, boost({ hp: 15 })),
  talent(Id.BEISHUIYIZHAN,    COMMON,   [BUFF, HP],               3, special({ atk: 15, spatk: 15, condition: "hp_below_50" })),
  talent(Id.JINGJIZHJIA,      RARE,     [COUNTER, DEFENSE],       3, special({ counterPercentage: 20 })),
  talent(Id.SHIXUEKUANGBAO,   RARE,     [BUFF, HP, MECHANIC],     1, special({ healOnKo: 0.15 })),
  talent(Id.SHENGMINGJIQU,    COMMON,   [HP, RECOVERY],           5, special({ lifestealPercentage: 10 })),
  talent(Id.BINSIFANJI,       EPIC,     [BUFF, HP, COUNTER],      1, special({ critGuaranteed: true, counterDouble: true, condition: "hp_below_25" }), needs(2)),
  talent(Id.TONGGUIYUJIN,     EPIC,     [COUNTER, MECHANIC],      1, special({ deathDamagePercentage: 0.5 }), needs(2)),
  talent(Id.XUEZQIYUE,        ULTIMATE, [HP, DEBUFF, ULT],        1, boost({ hp: -30, atk: 50, spatk: 50 }), needs(5)),
  talent(Id.JINGJILNGYU,      ULTIMATE, [COUNTER, MECHANIC, ULT], 1, special({ fieldDamagePercentage: 0.1 }), needs(5)),
  talent(Id.BUSIZISHEN,       ULTIMATE, [HP, MECHANIC, ULT],      1, special({ survivalHeal: 0.5 }), needs(5)),
  talent(Id.LILIANG_ZUZHOU,   EPIC,     [DEBUFF],                 1, boost({ atk: -50 }), needs(2)),
  talent(Id.FANGYU_BENGKUI,   EPIC,     [DEBUFF],                 1, boost({ def: -50 }), needs(2)),
  talent(Id.MOLI_KUJIE,       EPIC,     [DEBUFF],                 1, boost({ spatk: -50 }), needs(2)),
  talent(Id.MOKANG_POSUI,     EPIC,     [DEBUFF],                 1, boost({ spdef: -50 }), needs(2)),
  talent(Id.CHIHUAN_ZHIZHOU,  EPIC,     [DEBUFF],                 1, boost({ spd: -50 }), needs(2)),
  talent(Id.SHENGMING_LIUSHI, EPIC,     [DEBUFF],                 1, boost({ hp: -50 }), needs(2)),
];

// oxfmt-ignore
export const statusTalents = [
  talent(Id.MENGXING,      EPIC,     [STATUS, MECHANIC], 1, mechanic("sleep_act_freely"), needs(1)),
  talent(Id.MENGJING_HUBI, EPIC,     [STATUS, RECOVERY], 2, mechanic("sleep_guard_wall", { damageReduction: 0.25, healFraction: 1 / 12 })),
  talent(Id.SHIMENG,       EPIC,     [STATUS],           1, mechanic("bad_dreams_talent", { damageFraction: 1 / 8 }), needs(1)),
  talent(Id.TONGXING,      ULTIMATE, [STATUS, MECHANIC], 1, mechanic("status_sync_to_enemies", { berryTriggerBlock: true }), needs(2)),
];

/** The ability is only a note: the lost HP sets it to work. */
const EXCHANGE = { species: [SpeciesId.KAZBO], ability: AbilityId.BLAZE, hpBoost: 50, statBoost: 15 };

export const equivalentExchangeTalents = [
  talent(Id.DENGJIAJIAOHUAN, ULTIMATE, [HP, BUFF, CRITTER], 1, mechanic("dengjiajiaohuan", EXCHANGE)),
];

// oxfmt-ignore
export const bondAndHoroscopeTalents = [
  talent(Id.YIJIAN_QIANGYUAN, ULTIMATE, [STATUS, BUFF, ULT], 1, mechanic("yijian_qingyuan", { damageMultiplier: 5.2, statBoostPerTrigger: 7.7 })),
  talent(Id.ZICAN,            EPIC,     [STATUS, MECHANIC],  1, mechanic("zican_infatuation_always_immobilize")),
  talent(Id.XINGXIANG,        ULTIMATE, [ULT, MECHANIC],     1, mechanic("xingxiang_cycle", { cycleStatBoost: 6 })),
];
