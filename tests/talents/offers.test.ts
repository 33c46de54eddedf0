import { afterEach, beforeAll, describe, expect, test, vi } from "vitest";
import { CritterType } from "../../src/core/enums/creature";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TalentId, TalentRarity } from "../../src/core/enums/talent";
import { i18n } from "../../src/core/text/i18n";
import type { TalentDefinition } from "../../src/talents/definition";
import { loadTalents } from "../../src/talents/initialize";
import { TalentManagerV2 } from "../../src/talents/manager";
import { calculateRefreshCostForCount, calculateTotalRefreshCostSpent } from "../../src/talents/offers";
import { getDynamicBalanceManager, setDynamicBalance } from "../../src/pt-mode/balance";
import { getTalentRegistry } from "../../src/talents/registry";
import { loadTexts } from "../core/texts";

const registry = getTalentRegistry();
const talent = (id: string): TalentDefinition => registry.getTalent(id)!;
const idsOf = (talents: TalentDefinition[]): string[] => talents.map(({ id }) => id);
const tally = (values: string[]): object =>
  Object.fromEntries([...new Set(values)].map((value) => [value, values.filter((other) => other === value).length]));

const fireParty = { wave: 10, partyTypes: [CritterType.FIRE], partyGenerations: [1], partySpecies: [] };

function holding(stacksById: Record<string, number>): TalentManagerV2 {
  const manager = new TalentManagerV2();
  for (const [talentId, stacks] of Object.entries(stacksById)) {
    manager.acquiredTalents.set(talentId, { talentId, stacks, acquiredWave: 10, refreshPtSpent: 0 });
  }
  return manager;
}

beforeAll(async () => {
  await loadTexts("en");
  await loadTalents();
});
afterEach(async () => {
  vi.restoreAllMocks();
  await i18n.changeLanguage("en");
});

describe("the catalogue", () => {
  test("is whole", () => {
    const all = registry.getAllTalents();
    expect(Object.values(TalentId).filter((id) => !registry.hasTalent(id))).toEqual([]);
    expect(idsOf(all.filter(({ id }, i) => all.findIndex((other) => other.id === id) !== i))).toEqual([]);
    expect(idsOf(all.filter(({ stackable, maxStacks }) => stackable !== maxStacks > 1))).toEqual([]);
  });

  test.each([
    ["en", "All Sp. Def, No Speed", "Electric Guard"],
    ["zh-CN", "特防极致·弃速", "电之力·防御"],
  ])("has texts in %s, none of which would keep its talent out of the registry", async (language, ...names) => {
    await i18n.changeLanguage(language);
    const all = registry.getAllTalents();
    const isUnwritten = ({ id, name, shortDescription, fullDescription }: TalentDefinition): boolean =>
      [name, shortDescription, fullDescription].some((text) => text === id || /\{\{|\$t|\.name/.test(text));
    expect(idsOf(all.filter((one) => isUnwritten(one) || !registry.validateTalent(one).valid))).toEqual([]);
    expect(new Set(all.map(({ name }) => name)).size).toBe(all.length);
    expect([talent("tefang_jian_sudu_epic").name, talent("dian_fangyu").name]).toEqual(names);
  });

  test.each([
    [{ id: " " }, ["天赋ID不能为空"]],
    [{ shortDescription: "x".repeat(51) }, ["简短描述不能超过50个字符"]],
    [{ stackable: false, maxStacks: 0 }, ["maxStacks必须是大于0的数字", "不可叠加的天赋maxStacks应该为1"]],
  ])("refuses a record with %o", (fault, errors) => {
    expect(registry.validateTalent({ ...talent("xieniu"), ...fault })).toEqual({ valid: false, errors });
  });
});

describe("an offer", () => {
  test("draws a rarity among those that are left, then a talent", () => {
    vi.spyOn(Math, "random").mockReturnValue(0);
    const everything = idsOf(holding({}).generateTalentPool(fireParty, 999));
    expect(everything).toHaveLength(new Set(everything).size);
    expect(everything).not.toContain("shui_gongji");
    expect(idsOf(holding({}).generateTalentPool(fireParty, 5)).join()).toBe(
      "huo_gongji,huo_fangyu,gengduo_juece,tanbulin_cunqianguan,jinqian_gongshi",
    );
  });

  test("begins with a rare talent after three that were all common", () => {
    vi.spyOn(Math, "random").mockReturnValue(0.5);
    const manager = holding({});
    const firsts = [1, 2, 3, 4].map(() => `${manager.generateTalentPool(fireParty, 5)[0]!.id} ${manager.pityCounter}`);
    expect(firsts).toEqual(["fangyu_xunlian 1", "fangyu_xunlian 2", "fangyu_xunlian 3", "tegong_jian_sudu 0"]);
  });

  test.each([50, 200])("is all ultimate on wave %i", (wave) => {
    const offer = holding({}).generateTalentPool({ ...fireParty, wave }, 5);
    expect(tally(offer.map(({ rarity }) => rarity))).toEqual({ [TalentRarity.ULTIMATE]: 5 });
  });

  test.each<[string, Record<string, number>, boolean]>([
    ["san_beidong_juexing", { tongxing: 1 }, false],
    ["san_beidong_juexing", { nongye_daka: 1 }, true],
    ["chaoji_beibao", { jingyan_xiaozi: 2 }, false],
    ["chaoji_beibao", { jingyan_xiaozi: 3 }, true],
    ["binsifanji", { liliang_xunlian: 2 }, false],
    ["binsifanji", { xieniu: 2 }, true],
    ["xieniu", { xieniu: 6 }, false],
    ["gutou_dashi", {}, false],
  ])("may hold %s with %o: %s", (id, held, isOffered) => {
    expect(idsOf(holding(held).generateTalentPool(fireParty, 999)).includes(id)).toBe(isOffered);
  });

  test("favours the talents of the party's species", () => {
    const context = { ...fireParty, partySpecies: [SpeciesId.KAZBO] };
    const pair = [talent("menghuo_menghuo"), talent("bug_yan")];
    vi.spyOn(Math, "random").mockReturnValueOnce(0.85).mockReturnValueOnce(0.86);
    expect(pair.map(() => holding({}).selectTalentByPoolWeight(pair, context))).toEqual(pair);
  });

  test("costs more to replace with every ten waves and every time", () => {
    expect([5, 19, 20, 200].map((wave) => calculateRefreshCostForCount(wave, 0))).toEqual([100, 100, 150, 1050]);
    expect([calculateRefreshCostForCount(30, 4), calculateTotalRefreshCostSpent(30, 2)]).toEqual([1000, 600]);
  });
});

test("the trainers after wave 200 grow stronger, in the talent mode only", () => {
  const balance = getDynamicBalanceManager();
  const scaling = (wave: number): number[] => Object.values(balance.calculateTrainerScaling(wave));
  setDynamicBalance(true);
  expect([...scaling(200), ...scaling(210)]).toEqual([0, 1, 0, 150, 1.9, 50]);
  expect([205, 210].map((wave) => balance.isRetreatPoint(wave))).toEqual([true, false]);
  setDynamicBalance(false);
  expect([...scaling(210), balance.isRetreatPoint(205)]).toEqual([0, 1, 0, false]);
});
