import { SpeciesId } from "../../core/enums/species-id";
import { TalentConditionType, TalentId as Id, TalentRarity, TalentTag } from "../../core/enums/talent";
import { speciesBoosters } from "../../items/species/species-boosters";
import { createSpeciesPartyWeightModifiers, type Extras, mechanic, needs, talent } from "./define";
import {
  createAttackTalent,
  createBasicStatBoostTalents,
  createDefenseTalent,
  createSpecializationTalents,
  talentElementTypes,
} from "./families";

const { COMMON, RARE, EPIC, ULTIMATE } = TalentRarity;
const { BUFF, CRITTER, CRITTER_ITEM: ITEM, DEBUFF, HELD_ITEM, MECHANIC, MONEY, ULTIMATE: ULT } = TalentTag;

export const generatedTalents = generateTestTalents();

// oxfmt-ignore
function generateTestTalents() {
  return [
    ...talentElementTypes.flatMap((row) => [createAttackTalent(row), createDefenseTalent(row)]),
    talent(Id.SAN_BEIDONG_JUEXING, ULTIMATE, [MECHANIC, ULT],       1, mechanic("triple_passive"), needs(1, ULT)),
    talent(Id.CHAOJI_BEIBAO,       ULTIMATE, [MECHANIC, ITEM, ULT], 1, mechanic("super_backpack"), needs(3, ITEM)),
    talent(Id.GENGDUO_JUECE,       EPIC,     [ITEM, MECHANIC],      1, mechanic("more_decisions", { goldenSnareballCount: 3 })),
    ...createTamblinMoneyTalents(),
    talent(Id.NONGYE_DAKA,         ULTIMATE, [ITEM, ULT],           1, mechanic("agriculture_master", { berryPouchCount: 3 })),
    talent(Id.JINGYAN_XIAOZI,      COMMON,   [ITEM],                3, mechanic("exp_boy", { expCharmCount: 1 })),
    ...createBasicStatBoostTalents(),
    ...createSpecializationTalents(),
    talent(Id.FOUJI_TAILAI,        ULTIMATE, [ULT, DEBUFF, BUFF],   1, mechanic("negative_to_positive"), needs(6, DEBUFF)),
    ...createOrveskThickClubTalents(),
    ...createCritterExclusiveMechanicTalents(),
  ];
}

// oxfmt-ignore
function createTamblinMoneyTalents() {
  return [
    talent(Id.TANBULIN_CUNQIANGUAN,       COMMON,   [MONEY],                  5, mechanic("tamblin_piggy_bank", { percentage: 1 })),
    talent(Id.TANBULIN_JUBAOGONG,         RARE,     [MONEY, MECHANIC],        1, mechanic("tamblin_pay_day", { percentage: 50 }), needs(3)),
    talent(Id.JINQIAN_GONGSHI,            EPIC,     [BUFF, MONEY],            1, mechanic("money_offensive", { moneyPerPercent: 20000, maxBonus: 500 })),
    talent(Id.JIUJIQIAN,                  COMMON,   [MONEY],                999, mechanic("emergency_money", { percentage: 15 })),
    talent(Id.QIAN_YUE_DUO_QIAN_YUE_SHAO, ULTIMATE, [MONEY, BUFF, ULT],       1, mechanic("more_money_less_money", { consumePercentage: 50, moneyPerPercent: 20000 }), needs(5)),
    talent(Id.SANBAOGONG,                 ULTIMATE, [MECHANIC, MONEY, ULT],   1, mechanic("scatter_coins", { consumePercentage: 10, moneyPerPercent: 2000, maxBonus: 300 }), needs(5)),
  ];
}

// oxfmt-ignore
function createOrveskThickClubTalents() {
  const { species } = speciesBoosters.THICK_CLUB;
  const withClubBearer: Extras = {
    conditions: [{ type: TalentConditionType.CRITTER_SPECIES, value: species }],
    poolWeightModifiers: createSpeciesPartyWeightModifiers(species),
  };
  return [
    talent(Id.GUTOU_SHOUJI, RARE,     [ITEM, HELD_ITEM],      3, mechanic("thick_club_collector", { count: 2 }), withClubBearer),
    talent(Id.GUTOU_DASHI,  EPIC,     [ITEM, HELD_ITEM],      1, mechanic("thick_club_master", { boostPerClub: 5 }), withClubBearer),
    talent(Id.GU_ZHI_JIYI,  ULTIMATE, [ITEM, HELD_ITEM, ULT], 1, mechanic("bone_mastery", { requiredClubs: 1 }), withClubBearer),
  ];
}

/** Offered without their species too, but less often. */
function createCritterExclusiveMechanicTalents() {
  const exclusive = <One extends Id>(id: One, ...species: SpeciesId[]) =>
    talent(id, ULTIMATE, [CRITTER, MECHANIC, ULT], 1, mechanic(id, { species }), {
      poolWeightModifiers: createSpeciesPartyWeightModifiers(species),
    });
  return [exclusive(Id.MENGHUO_MENGHUO, SpeciesId.KAZBO), exclusive(Id.BUG_YAN, SpeciesId.TIRREL)];
}
