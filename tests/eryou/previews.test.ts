/*
 * Checks the texts that the lobby and the search fields show. The reward and enemy previews are
 * compared as finished strings, so a changed amount, chance or order of rows shows up at once. The
 * floor test also changes the account to see a lock open, and the two search tests feed small
 * made-up entries to the matchers.
 */
import { expect, test } from "vitest";
import { EryouDungeonKind } from "../../src/core/enums/eryou";
import type { EryouData } from "../../src/eryou/save/eryou-data";
import { eryouItemSearchText, matchesEryouItemSearch } from "../../src/eryou/screens/item-search";
import {
  abyssLevelInfo,
  abyssRepeatDropText,
  describeWaveLevels,
  dungeonEnemyInfo,
  dungeonRewardPreview,
} from "../../src/eryou/screens/lobby/previews";
import { type EryouSearchCandidate, matchesQuery } from "../../src/eryou/screens/search/candidates";
import { newAccount } from "./fixtures";

let data: EryouData;
newAccount((given) => (data = given));

// Difficulty 9 is past the end and shows the amounts of 7. A chance is printed where a reward is
// not certain, so rows without one are sure to pay.
test.each([
  [EryouDungeonKind.MATERIAL, 2, "火突破材料·白 ×5~8 | 火突破材料·蓝 ×1 30% | 火进化基因 ×2~3"],
  [EryouDungeonKind.EXP, 2, "神奇糖果 ×12"],
  [EryouDungeonKind.PT, 9, "PT 33750~41250"],
  [EryouDungeonKind.HELD_ITEM, 3, "超级球级持有物 ×1"],
  [
    EryouDungeonKind.HELD_ITEM,
    5,
    "普通球级持有物 ×1 | 超级球级持有物 ×1 | 高级球级（含石板等变身道具） ×1 每件 40% | 大师球级（大师 / OUTLAW 两档） 每档 ×1 每件 5%",
  ],
  [EryouDungeonKind.REVELATION, 4, "启示卡：火 ×2~3 | 白卡 10% | 蓝卡 60% | 紫卡 30%"],
])("the %s dungeon promises at difficulty %i what it pays", (kind, difficulty, expected) => {
  // The chance is missing from certain rewards; the empty default and the trim keep such rows from
  // ending in "undefined" or a space.
  const rows = dungeonRewardPreview(kind, difficulty, "火").map(({ label, amount, chance = "" }) =>
    `${label} ${amount} ${chance}`.trim(),
  );
  expect(rows.join(" | ")).toBe(expected);
});

test("a dungeon's enemies are told by wave", () => {
  // Equal levels are gathered and a single one gets no count: this third wave has 1 + 2 + 3 = 6
  // enemies.
  expect(describeWaveLevels(dungeonEnemyInfo(3).waves[2].levels)).toBe("Lv.40 / 35×2 / 32×3");
  expect(dungeonEnemyInfo(5)).toMatchObject({ stages: "二阶 / 三阶（含无进化链）", restricted: false, hpMult: 1 });
  expect(dungeonEnemyInfo(7)).toMatchObject({ bst: [500, 9999], restricted: true, hpMult: 2 });
});

test("a floor tells its buffs, mechanisms and stones, and is open only with the abyss", () => {
  expect([6, 7, 11].map(abyssRepeatDropText)).toEqual(["34% 概率 1 颗", "固定 1 颗 + 39% 再 1 颗", "必定 2 颗"]);
  expect(abyssLevelInfo(data, 6).buffText).toMatch(/随机 1 项.*×1\.2.*×2、HP ×2.*\+1 级/);
  expect(abyssLevelInfo(data, 11).buffText).toMatch(/各 2 项.*×1\.7.*×3 .*×5\.3$/);
  // The last two characters are enough to tell the three endings apart; floor 8 has no mechanism,
  // so its whole text is the one word.
  expect([8, 9, 10].map((floor) => abyssLevelInfo(data, floor).mechanismText.slice(-2))).toEqual(["无", "0%", "理）"]);
  expect(abyssLevelInfo(data, 1).unlocked).toBe(false);
  // Progress in the EXP dungeon opens the abyss, but just its first floor: the second still waits
  // for abyssUnlocked, which starts at 1.
  data.dungeonUnlocks.exp = 5;
  expect([1, 2].map((floor) => abyssLevelInfo(data, floor).unlocked)).toEqual([true, false]);
});

// Full-width capitals count as plain small letters, and words parted by a space may stand in any
// order. "板p" is one word, and the text has no such run of characters.
test.each([
  ["ＰＩＸＩＥ 石板", true],
  ["eryou_form_pixie", true],
  ["· ", true],
  ["板p", false],
])("an item is searched for by %j", (query, isFound) => {
  expect(matchesEryouItemSearch(eryouItemSearchText("变身 · 妖精石板", "eryou_form_pixie_plate"), query)).toBe(isFound);
});

// Ids are matched in part and with leading zeros: "025" is in 0025 and 0250, but not in 0125 or
// 1250. After # just the number is searched, or "#name" would find them all. Spaces at the ends
// and letter case don't matter.
test.each([
  ["#25", [25, 125, 250, 1250]],
  ["025", [25, 250]],
  [" kEy_3", [3]],
  ["#name", []],
])("a species is searched for by %j", (query, found) => {
  const candidate = (speciesId: number) =>
    ({ speciesId, name: "Name", key: `KEY_${speciesId}` }) as EryouSearchCandidate;
  expect([3, 25, 125, 250, 1250].filter((id) => matchesQuery(candidate(id), query))).toEqual(found);
});
