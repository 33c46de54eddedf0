/*
 * Takes revelation cards through their life: rolling, naming, wearing, filtering, upgrading,
 * resetting and synthesis, and then the bonuses of worn sets. Most actions change data in place
 * and answer with a message, so tests compare both the text and what is left in the warehouse.
 * Cards get their uids from the record's counter in the order they are added, and many
 * expectations are lists of these uids. Where chance matters, a fixed sequence of draws replaces
 * it.
 */
import { expect, test } from "vitest";
import { CritterType } from "../../src/core/enums/creature";
import { RevelationRarity, RevelationSlot, RevelationSpecialSet } from "../../src/core/enums/eryou";
import { SpeciesId } from "../../src/core/enums/species-id";
import { revelationBonusOf } from "../../src/eryou/revelations/bonus";
import { REVELATION_RARITIES, REVELATION_SET_SLOTS, revelationMainStatValue } from "../../src/eryou/revelations/card";
import { assignRevelation, revelationOwnerOf } from "../../src/eryou/revelations/equip";
import { applyRevelationFilter, emptyRevelationFilter } from "../../src/eryou/revelations/filter";
import { defaultRevelationFodderAllowed } from "../../src/eryou/revelations/fodder";
import {
  revelationAttrGroupName,
  revelationCardLabel,
  revelationGroupSetNames,
  revelationSetName,
} from "../../src/eryou/revelations/names";
import { normalizeRevelationCards } from "../../src/eryou/revelations/repair";
import {
  rollRevelationCard,
  rollSpaceRevelationCard,
  rollSpecialRevelationCard,
} from "../../src/eryou/revelations/rolls";
import { emptyRevelationSetAggregate } from "../../src/eryou/revelations/set-bonuses";
import {
  revelationSetBonusSummary,
  revelationSpecialSetHint,
  revelationSpecialSetShortHint,
} from "../../src/eryou/revelations/set-texts";
import { synthesizeRevelation } from "../../src/eryou/revelations/synthesis";
import {
  resetRevelation,
  revelationNextNodePreview,
  revelationUpgradeCost,
  upgradeRevelationCard,
  upgradeRevelationCardBy,
} from "../../src/eryou/revelations/upgrade";
import { toggleRevelationLock } from "../../src/eryou/revelations/warehouse";
import { cloneEryouData, type EryouData } from "../../src/eryou/save/eryou-data";
import type { GameData } from "../../src/save/game-data";
import { addCard, draws, four, newAccount, subs, wear, wearSets } from "./fixtures";

const { WHITE, BLUE, PURPLE, GOLD } = RevelationRarity;
const { SPACE, SUN, MOON, STAR } = RevelationSlot;
const { BULWARK, EDGE, AEGIS } = RevelationSpecialSet;
const { FIRE, WATER, NORMAL } = CritterType;
const { SHELLIP, TOVEL } = SpeciesId;
let data: EryouData;
let gameData: GameData;
newAccount((...account) => ([data, gameData] = account));

/**
 * Reads the record at the time of the call, so it still works after an action has put a new array
 * in place.
 */
const uids = (): number[] => data.revelationCards.map(({ uid }) => uid);

test.each([
  ["hpFlat", [18, 56, 78, 112, 120]],
  ["atkPct", [4.6, 14.5, 20, 28.8, 31]],
  ["hpPct", [3.2, 9.8, 13.6, 19.5, 21]],
] as const)("the main stat %s grows with the level", (main, values) => {
  // The cards are gold, the one rarity that reaches level 25. The values show the rounding: whole
  // numbers for a flat stat, one decimal for a percentage.
  expect([1, 10, 15, 23, 25].map((level) => revelationMainStatValue(addCard(data, { main, level })))).toEqual(values);
});

test("a card is drawn in order: main stat, number of sub-stats, and for each its key and tier", () => {
  // 0.2 picks the main stat and 0.6 is just enough for four sub-stats. Pairs of key and tier
  // follow. The two zeros pick different keys because a stat once taken leaves the list. 0.119
  // still falls in the first tier, 0.12 in the next. One draw more or less in the code would shift
  // everything after it.
  const card = rollRevelationCard(STAR, GOLD, 7, FIRE, draws(0.2, 0.6, 0, 0.119, 0, 0.12, 0.999, 0.999, 0.999, 0.5));
  expect(card).toMatchObject({
    main: "critDmg",
    subs: subs({ atkFlat: 10, spatkFlat: 8, penetration: 1.3, dmgBonus: 2.1 }),
  });
  // 0.599 is just short of a fourth sub-stat. The draws that are not given count as 0.
  expect(rollRevelationCard(STAR, GOLD, 7, FIRE, draws(0, 0.599)).subs).toHaveLength(3);
});

test("whatever is rolled and upgraded comes back from a save as it was", () => {
  let uid = 0;
  // Each rarity gives a card for each set slot, a special one and a space card, upgraded by far
  // more levels than there are, so they all stop at their caps.
  const cards = REVELATION_RARITIES.flatMap((rarity) => [
    ...REVELATION_SET_SLOTS.map((slot) => rollRevelationCard(slot, rarity, ++uid, NORMAL)),
    rollSpecialRevelationCard(EDGE, rarity, ++uid),
    rollSpaceRevelationCard("def", rarity, ++uid),
  ]).map((card) => upgradeRevelationCard(card, 99).card);
  // The repair on loading must accept whatever play can produce. If a roll gave a value that the
  // repair rounds or limits differently, cards would change between sessions.
  expect(normalizeRevelationCards(JSON.parse(JSON.stringify(cards)))).toEqual(cards);
  // Reads as level and number of sub-stats: white ends at 10 with 2, gold at 25 with 4. The zeros
  // are the space cards, which never open any.
  expect(new Set(cards.map((card) => `${card.level}:${card.subs.length}`))).toEqual(
    new Set(["10:2", "15:3", "20:4", "25:4", "10:0", "15:0", "20:0", "25:0"]),
  );
});

test("cards and groups have names, unknown ones too", () => {
  expect(revelationCardLabel(addCard(data, { slot: SPACE, kind: "atk", rarity: BLUE, main: "critRate" }))).toBe(
    "宙·攻 Lv.1/15　暴击率 +3.9%",
  );
  // Index -1 stands for no chosen group and is named as a random one.
  expect([0, -1].flatMap((i) => [revelationAttrGroupName(i), revelationGroupSetNames(i)])).toEqual([
    "自然",
    "烈焰/繁茂/群生",
    "启示卡本",
    "随机",
  ]);
  expect([NORMAL, CritterType.CS, undefined].map(revelationSetName)).toEqual(["常世", "未知", "未知"]);
});

test("a card is worn in its own slot, by one line at a time", () => {
  const { uid } = wear(data, TOVEL, {});
  const say = (slot: RevelationSlot, id: number | null): string => assignRevelation(data, SHELLIP, slot, id).message;
  // The calls run in the order written and build on each other. The first three are refused and
  // change nothing; the fourth takes the card off Tovel, so the fifth finds it in place.
  expect([say(SUN, null), say(SUN, 99), say(MOON, uid), say(SUN, uid), say(SUN, uid)]).toEqual([
    "日位没有装备启示卡",
    "这张启示卡不在仓库里（可能已被炼成消耗）",
    "月位只能装备月卡",
    "日位已装备 烈焰（日） Lv.1/25　生命 +18（已自动从 1 处卸下，同一张卡不能同时装在两处）",
    "日位已经装备了这张卡",
  ]);
  expect(revelationOwnerOf(data, uid)).toBe(SHELLIP);
  // The record is left empty, without hollow entries for either line.
  expect([say(SUN, null), data.revelationEquip]).toEqual(["已卸下日位启示卡", {}]);
});

test("a filter wants one value of each of its dimensions, and a space card has no set", () => {
  [{ set: BULWARK }, { set: BULWARK, rarity: BLUE }, { attr: NORMAL }, { slot: SPACE, kind: "hp" as const }].forEach(
    (traits) => addCard(data, traits),
  );
  // Starts from the filter that lets everything through, so a case names just the dimensions it
  // narrows.
  const found = (filter: object): number[] =>
    applyRevelationFilter(data.revelationCards, { ...emptyRevelationFilter(), ...filter }).map(({ uid }) => uid);
  expect(found({})).toEqual([1, 2, 3, 4]);
  // Values within a dimension are alternatives, while the dimensions must all agree. Card 2 fails
  // by its rarity and card 4 because it has no set. Special sets and types share the one
  // dimension.
  expect(found({ rarities: new Set([GOLD]), sets: new Set([BULWARK, NORMAL]) })).toEqual([1, 3]);
  expect(found({ slots: new Set([SPACE]), mains: new Set(["hpFlat"]) })).toEqual([4]);
});

test.each([
  [WHITE, 3150, 13],
  [BLUE, 5950, 27],
  [PURPLE, 9500, 46],
  [GOLD, 13_800, 70],
])("rarity %i costs %i PT and %i points up to its cap, and no more", (rarity, pt, fodderValue) => {
  // The cards start at level 1, and 99 levels are cut to what is left up to the cap, so this is
  // the full price of a card.
  expect(revelationUpgradeCost(addCard(data, { rarity }), 99)).toEqual({ pt, fodderValue });
});

test("an upgrade eats the cheapest free cards of the allowed rarities, or nothing", () => {
  const { uid } = addCard(data, { rarity: WHITE });
  wear(data, TOVEL, { rarity: WHITE });
  toggleRevelationLock(data, addCard(data, { rarity: WHITE }).uid);
  // These become cards 4 to 8. With card 2 worn and card 3 locked, the free ones are a blue of
  // level 2, a blue, two whites and a gold.
  [{ level: 2 }, {}, { rarity: WHITE }, { rarity: WHITE, slot: SPACE }, { rarity: GOLD }].forEach((traits) =>
    addCard(data, { rarity: BLUE, ...traits }),
  );
  const say = (levels: number, allowed = defaultRevelationFodderAllowed()): string =>
    upgradeRevelationCardBy(data, uid, levels, allowed).message;
  const before = cloneEryouData(data);
  gameData.pt = 780;
  // Card 1 can rise by 9 at most, which costs the full 3150. Three levels need 3 points, but the
  // two free whites are worth 1 each.
  expect([say(0), say(9), say(3, new Set([WHITE]))]).toEqual([
    "已经升不动了",
    "PT 不够：需要 3150，现有 780",
    "素材不够：需要 3 点，勾选的颜色只凑得出 2 点（白卡 1 / 蓝卡 2 / 紫卡 4 / 橙卡 8）",
  ]);
  // A refusal must come before anything is spent.
  expect(data).toEqual(before);
  // The two whites and the blue of level 1 give 1 + 1 + 2 = 4 points for the 3 needed, and the
  // surplus is lost. The blue of level 2 is spared because the lower one goes first. PT falls from
  // 780 to 0.
  expect(say(3)).toBe("强化完成：Lv.1 → Lv.4 · 素材 3 张 = 4 点 · 溢出 1 点 · PT 780");
  expect([uids(), gameData.pt]).toEqual([[1, 2, 3, 4, 8], 0]);
  gameData.pt = 999;
  expect(say(1)).toMatch(/^强化完成：Lv.4 → Lv.5 · .* · 新副词条：.+ \+\d/);
});

test("nodes open a sub-stat and then raise one; a reset keeps them at their first values", () => {
  const card = addCard(data, { level: 4, subs: subs({ atkFlat: 10, critRate: 1.3, defFlat: 3 }) });
  // From level 4 to 14 the card passes two nodes. At 5 the draws 0 and 0 open the first free stat,
  // spatkFlat, in the first tier. At 10 the draw 0.25 picks the second of four, critRate, and 0.2
  // the size of its rise, from 1.3 to 3.1.
  const grown = upgradeRevelationCard(card, 10, draws(0, 0, 0.25, 0.2)).card;
  expect(grown.subs.map(({ k, v }) => `${k} ${v}`)).toEqual(["atkFlat 10", "critRate 3.1", "defFlat 3", "spatkFlat 9"]);
  // The first card still stands at level 4: upgrading returned a new one and left it alone. At the
  // cap no node is ahead, hence null.
  expect([card, grown, { ...grown, level: 25 }].map(revelationNextNodePreview)).toEqual([
    { level: 5, kind: "open" },
    { level: 15, kind: "upgrade" },
    null,
  ]);
  data.revelationCards = [grown];
  // critRate returns to 1.3 because its first value was kept beside the present one. The stat
  // opened at level 5 stays, with its 9.
  expect(resetRevelation(data, card.uid).message).toBe(
    "重置完成：烈焰（日） 回到 Lv.1，副词条回到初始值（4 条：物攻 +10、暴击率 +1.3%、物防 +3、特攻 +9）",
  );
  expect(data.revelationCards[0]!.level).toBe(1);
  expect(resetRevelation(data, addCard(data, { slot: SPACE, kind: "hp" }).uid).ok).toBe(false);
});

test("synthesis takes the five lowest free gold cards", () => {
  wear(data, TOVEL, {});
  [{ locked: true }, { rarity: PURPLE }, { slot: SPACE }, { level: 9 }, {}, {}, {}].forEach((traits) =>
    addCard(data, traits),
  );
  // Card 1 is worn, 2 locked, 3 purple and 4 a space card. That leaves 5 to 8, one short of five.
  expect(synthesizeRevelation(data, MOON, EDGE).message).toMatch(/^橙卡不够：需要 5 张/);
  [1, 2].forEach((level) => addCard(data, { level }));
  expect(synthesizeRevelation(data, SPACE, EDGE).ok).toBe(false);
  // With cards 9 and 10 there are six to choose from. Those of level 1 and the one of level 2 are
  // used, and card 5, at level 9, is spared. The new card gets uid 11.
  expect(synthesizeRevelation(data, MOON, EDGE).message).toBe("炼成完成：消耗 5 张橙卡 → 月位·锐锋（橙）");
  expect([uids(), data.revelationNextUid]).toEqual([[1, 2, 3, 4, 5, 11], 12]);
  expect(data.revelationCards.at(-1)).toMatchObject({ slot: MOON, set: EDGE, rarity: GOLD, level: 1 });
});

// oxfmt-ignore
test.each([
  ["atk", four(FIRE),                 { moveDmg: { [FIRE]: 0.15 } },    ["烈焰4件·火属性招式+15%"]],
  ["def", four(FIRE),                 { defPct: 0.15, spdefPct: 0.15 }, ["烈焰4件·双防+15%"]],
  ["spd", [NORMAL, NORMAL, NORMAL],   { spdPct: 0.02 },                 ["常世2件·速度+2%"]],
  ["hp",  [FIRE, WATER, FIRE, WATER], { hpPct: 0.06 },                  ["烈焰2件·生命+3%", "沧波2件·生命+3%"]],
  ["hp",  [FIRE, FIRE, AEGIS, AEGIS], { hpPct: 0.06 },                  ["庇护2件 生命+3%", "烈焰2件·生命+3%"]],
  ["def", four(BULWARK),              { defPct: 0.05, spdefPct: 0.05 }, ["铁壁2件 双防+5%", "铁壁4件 全队免伤8%"]],
  ["atk", four(EDGE),                 { spdPct: 0.03 },                 ["锐锋2件 速度+3%", "锐锋4件 全队增伤8%"]],
  ["atk", four(BULWARK),              {},                               []],
  [null,  four(FIRE),                 {},                               []],
] as const)("under a space card of kind %s, the pieces %j", (kind, keys, gains, summaries) => {
  // Nothing counts without a space card. Type sets work under any kind, special sets just under
  // their own: Bulwark gives nothing under atk. Three of a type count as two. Four replace the
  // type's gain for two, while a special set lists both steps. Two pairs add up, 3% and 3% making
  // 6%.
  wearSets(data, SHELLIP, kind, [...keys]);
  const { set, setList, flat, cards } = revelationBonusOf(data, SHELLIP);
  // The squad effects of four special pieces are missing from this sum and appear in the summaries
  // alone.
  expect(set).toEqual({ ...emptyRevelationSetAggregate(), ...gains });
  expect(setList.map(revelationSetBonusSummary)).toEqual(summaries);
  // Each card's main stat gives 13 Speed at level 1, the space card included: four pieces and a
  // space card make 65.
  expect(flat.spd).toBe(13 * cards);
});

test("special sets explain themselves", () => {
  // The long text states the gain at two and four pieces, the short one just the goal of four.
  expect(revelationSpecialSetHint(BULWARK)).toBe("宙·防 + 铁壁：2 件 双防 +5%；4 件 全队受到的伤害 -8%（全队唯一）");
  expect(revelationSpecialSetShortHint(AEGIS)).toBe("宙·血+庇护：凑 4 件 → 开局全队护盾（唯一）");
});
