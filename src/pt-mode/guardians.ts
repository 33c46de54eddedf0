import type { GuardianBossConfig } from "../battle/battle";
import { SpeciesId } from "../core/enums/species-id";
import { TalentId as Id } from "../core/enums/talent";
import { randSeedInt, randSeedShuffle } from "../core/random";
import { t } from "../core/text/i18n";
import type { Critter } from "../field/critter";
import { getXingxiangIndex, getXingxiangName } from "../talents/effects/star-signs";
import { getTalentRegistry } from "../talents/registry";
import { getEnemyTalentManager } from "../talents/sides";

const { OSTRAND, OSTREL, OSTRUM, KAZBO, CELWYN, AMOREL } = SpeciesId;

const CROWNS = ["liliang", "fangyu", "tegong", "tefang", "sudu", "tili"].map((stat) => `${stat}_zhizun`);
const CURSES = [
  Id.LILIANG_ZUZHOU,
  Id.FANGYU_BENGKUI,
  Id.MOLI_KUJIE,
  Id.MOKANG_POSUI,
  Id.CHIHUAN_ZHIZHOU,
  Id.SHENGMING_LIUSHI,
];

const OF_THE_ERAS = {
  speciesPool: [OSTRAND, OSTREL, OSTRUM],
  talentForSpecies: { [OSTRAND]: [Id.SHIQISHIDAI], [OSTREL]: [Id.BINGHEQI], [OSTRUM]: [Id.GONGYEGEMING] },
};

const GUARDIANS: GuardianBossConfig[] = [
  { wave: 100, ...OF_THE_ERAS, segments: 8, itemBonus: 0, rewardPt: 6000 },
  {
    wave: 150,
    ...OF_THE_ERAS,
    segments: 12,
    extraTalentPool: CROWNS,
    extraTalentCount: [1, 2],
    itemBonus: 5,
    rewardPt: 15_000,
  },
  {
    wave: 190,
    speciesPool: [KAZBO, CELWYN, AMOREL],
    talentForSpecies: {
      [KAZBO]: [Id.MENGHUO_MENGHUO, Id.DENGJIAJIAOHUAN, ...Array<string>(4).fill(Id.SHENGMINGJIQU), ...CROWNS],
      // The second of these turns the curses into boosts.
      [CELWYN]: [Id.XINGXIANG, Id.FOUJI_TAILAI, ...CURSES],
      [AMOREL]: [Id.YIJIAN_QIANGYUAN, Id.BUSIZISHEN, Id.MENGXING, Id.MENGJING_HUBI, Id.SHIMENG, Id.TONGXING],
    },
    segments: 12,
    itemBonus: 12,
    rewardPt: 50_000,
  },
];

export function getGuardianBossConfig(waveIndex: number): GuardianBossConfig | undefined {
  return GUARDIANS.find(({ wave }) => wave === waveIndex);
}

export function buildGuardianTalentIds(guardian: GuardianBossConfig, species: SpeciesId): string[] {
  const own = guardian.talentForSpecies[species] ?? [];
  if (!guardian.extraTalentPool || !guardian.extraTalentCount) {
    return [...own];
  }
  const [least, most] = guardian.extraTalentCount;
  const count = least + randSeedInt(most - least + 1);
  return [...own, ...randSeedShuffle(guardian.extraTalentPool).slice(0, count)];
}

/** A line for each talent of a guardian. */
export function buildGuardianTalentLines(critter: Critter): string[] {
  const registry = getTalentRegistry();
  return [...getEnemyTalentManager().getTalents()].flatMap(([id, stacks]) => {
    if (id === Id.XINGXIANG) {
      return t("ptMode:guardian.sign", { sign: getXingxiangName(getXingxiangIndex(critter)) });
    }
    const talent = registry.getTalent(id);
    const count = stacks > 1 && id !== Id.SHENGMINGJIQU ? ` ×${stacks}` : "";
    return talent ? registry.getTalentName(talent) + count : [];
  });
}
