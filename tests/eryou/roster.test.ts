import { expect, test } from "vitest";
import { CritterType } from "../../src/core/enums/creature";
import { EryouMaterialRarity } from "../../src/core/enums/eryou";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { getTypeName } from "../../src/core/rules/type-chart";
import { i18n } from "../../src/core/text/i18n";
import { allSpecies } from "../../src/data/species/all-species";
import { isZenthraMove, revertEryouBannedForm } from "../../src/eryou/roster/bans";
import {
  breakthrough,
  breakthroughRequirementWithStock,
  levelUpAndBreakthroughAll,
} from "../../src/eryou/roster/breakthroughs";
import { speciesTypesOf } from "../../src/eryou/roster/costs";
import { addGenes, evolutionCostWithStock, evolutionOptions, evolve } from "../../src/eryou/roster/evolutions";
import { levelUp, trySpendCandyUnits } from "../../src/eryou/roster/levels";
import {
  addMaterial,
  allMaterialTypes,
  materialStock,
  synthesisOptions,
  synthesize,
  synthesizeAll,
} from "../../src/eryou/roster/materials";
import {
  buildEryouMoveset,
  getEryouMoveset,
  sanitizeEryouMoveset,
  setEryouMoveset,
} from "../../src/eryou/roster/movesets";
import { getOrCreateProgress } from "../../src/eryou/roster/progress";
import { reset } from "../../src/eryou/roster/reset";
import { activeEryouTeam, eryouTeamAt, selectActiveEryouTeam } from "../../src/eryou/roster/teams";
import { cloneEryouData, type EryouData } from "../../src/eryou/save/eryou-data";
import { allMoves } from "../../src/moves/all-moves";
import type { GameData } from "../../src/save/game-data";
import { fight, mine } from "../headless/fight";
import { newAccount } from "./fixtures";

const { WHITE, BLUE, PURPLE, GOLD } = EryouMaterialRarity;
const RARITIES = [WHITE, BLUE, PURPLE, GOLD];
const { SHELLIP, EBBIN } = SpeciesId;
let data: EryouData;
let gameData: GameData;
newAccount((...account) => ([data, gameData] = account));

const lineWithTypes = (count: number): SpeciesId =>
  allSpecies.find(({ speciesId }) => speciesTypesOf(speciesId).length === count)!.speciesId;

function stockUp(): void {
  data.candy = 2000;
  for (const type of allMaterialTypes()) {
    RARITIES.forEach((rarity) => addMaterial(data, type, rarity, 100));
    addGenes(data, type, 100);
  }
}

test.each([
  [1, [45, 45, 25, 5]],
  [2, [23, 23, 13, 3]],
])("a line of %i types grows to the top with one press", (typeCount, materials) => {
  const root = lineWithTypes(typeCount);
  stockUp();
  expect(levelUpAndBreakthroughAll(data, root).message).toBe("一键养成：Lv.5 → 100，突破 0 → 7。已满级");
  expect([2000 - data.candy, 1_000_000 - gameData.pt]).toEqual([1170, 185_500]);
  for (const type of speciesTypesOf(root)) {
    expect(RARITIES.map((rarity) => 100 - materialStock(data, type, rarity))).toEqual(materials);
  }
  expect(levelUpAndBreakthroughAll(data, root)).toEqual({ ok: false, message: "已满级，无需升级或突破" });
});

test("every evolution can be paid for, and a reset gives back exactly what was paid", () => {
  stockUp();
  const roots = allSpecies
    .filter((species) => species.getRootSpeciesId() === species.speciesId)
    .map(({ speciesId }) => speciesId);
  const stock = (): unknown => [gameData.pt, data.candy, { ...data.breakthroughMaterials }, { ...data.evolutionGenes }];
  const before = JSON.stringify(stock());
  const unfair = roots.filter((root) => {
    const progress = getOrCreateProgress(data, root);
    if (root === SHELLIP) {
      levelUpAndBreakthroughAll(data, root);
    }
    for (let option; (option = evolutionOptions(data, root)[0]) && evolve(data, root, option).ok;) {
      progress.unlockedForms.push((progress.selectedForm = option.evoSpeciesId));
    }
    const isStuck = evolutionOptions(data, root).length > 0;
    reset(data, root);
    return isStuck || JSON.stringify(stock()) !== before;
  });
  expect(unfair.map((root) => SpeciesId[root])).toEqual([]);
  expect(data.critter[SHELLIP]).toEqual({
    level: 5,
    breakthroughs: 0,
    unlockedForms: [SHELLIP],
    selectedForm: SHELLIP,
  });
});

test("growth stops at the first step that can't be paid, and says why in either language", async () => {
  data.candy = 25;
  expect(levelUpAndBreakthroughAll(data, SHELLIP)).toEqual({
    ok: true,
    message: "一键养成：Lv.5 → 17，突破 0 → 0。资源不足（需糖 2 单位 / PT 100）",
  });
  await i18n.changeLanguage("en");
  expect(levelUpAndBreakthroughAll(data, SHELLIP)).toEqual({
    ok: false,
    message: "Can't afford it (2 candy / 100 PT)",
  });
});

test("a gold candy is broken for what plain candy doesn't cover", () => {
  Object.assign(data, { candy: 3, goldCandy: 2 });
  expect([trySpendCandyUnits(data, 24), trySpendCandyUnits(data, 15)]).toEqual([false, true]);
  expect(data).toMatchObject({ candy: 8, goldCandy: 0 });
});

test("levels end at the cap, and a refused breakthrough costs nothing", () => {
  const root = lineWithTypes(2);
  const [first, second] = speciesTypesOf(root) as [CritterType, CritterType];
  getOrCreateProgress(data, root).level = 27;
  [data.candy, gameData.pt] = [10, 299];
  expect(breakthrough(data, root).message).toBe("还没到突破条件（等级要正好停在当前上限）");
  expect(levelUp(data, root, 10).message).toBe("资源不足（需糖 6 单位 / PT 300）");
  gameData.pt = 301;
  expect(levelUp(data, root, 10).message).toBe("升到 Lv.30（整条进化链共享等级）");
  expect([data.candy, gameData.pt, levelUp(data, root, 1).message]).toEqual([4, 1, "已到当前等级上限，需要先突破"]);

  addMaterial(data, first, WHITE, 3);
  expect(breakthroughRequirementWithStock(data, root)).toBe(
    `白${getTypeName(first)}×3（有 3）　白${getTypeName(second)}×3（有 0）　PT2000（有 1）`,
  );
  expect(breakthrough(data, root).message).toBe("突破材料不足：需要 白色 ×3（现有 0）");
  addMaterial(data, second, WHITE, 3);
  const before = cloneEryouData(data);
  expect(breakthrough(data, root).message).toBe("PT 不足：需要 2000（现有 1）");
  expect(data).toEqual(before);
  gameData.pt = 2000;
  expect(breakthrough(data, root).message).toBe("突破成功！等级上限提升到 40");
});

test("each stage is offered once, and genes stand in for an item", () => {
  const options = evolutionOptions(data, EBBIN);
  expect(new Set(options.map(({ evoSpeciesId }) => evoSpeciesId)).size).toBe(options.length);
  const option = options.find(({ wasItemEvolution, geneCost }) => wasItemEvolution && geneCost.length === 1)!;
  const { type } = option.geneCost[0]!;
  expect(option).toMatchObject({ stage: 1, meetsLevel: false });
  addGenes(data, type, 4);
  expect(evolutionCostWithStock(data, option)).toBe(`${getTypeName(type)}基因×5（有 4） + PT3000（有 1000000）`);
  expect(evolve(data, EBBIN, option).message).toBe("进化基因不足：需要 ×5（现有 4）");

  const progress = Object.assign(getOrCreateProgress(data, SHELLIP), { level: 49 });
  const [middle] = evolutionOptions(data, SHELLIP);
  progress.unlockedForms.push(middle!.evoSpeciesId);
  expect(middle!.meetsLevel).toBe(true);
  expect(evolutionOptions(data, SHELLIP)).toMatchObject([{ stage: 2, pt: 8000, meetsLevel: false }]);
});

test.each([
  [4, [4, 0, 0, 0], "没有凑够 5 个同级材料，无法合成"],
  [24, [4, 4, 0, 0], "一键合成完成：白→蓝 ×4"],
  [126, [1, 0, 0, 1], "一键合成完成：白→蓝 ×25，蓝→紫 ×5，紫→金 ×1"],
])("%i white materials are refined to %j", (white, left, message) => {
  addMaterial(data, CritterType.FIRE, WHITE, white);
  expect(synthesizeAll(data, CritterType.FIRE).message).toBe(message);
  expect(RARITIES.map((rarity) => materialStock(data, CritterType.FIRE, rarity))).toEqual(left);
});

test("one step of refining takes five", () => {
  const root = lineWithTypes(2);
  const type = speciesTypesOf(root)[1]!;
  addMaterial(data, type, BLUE, 9);
  expect(synthesisOptions(data, root).map(({ canSynthesize }) => Number(canSynthesize))).toEqual([0, 0, 0, 0, 1, 0]);
  expect([BLUE, BLUE, GOLD].map((rarity) => synthesize(data, type, rarity).message)).toEqual([
    "合成成功：蓝色×5 → 紫色×1",
    "蓝色材料不足：需要 5 个（现有 4）",
    "金色材料已经到顶，不能再合成",
  ]);
});

test("the three teams are kept apart", () => {
  [0, 1, 7].forEach((index) => eryouTeamAt(data, index).push(index));
  selectActiveEryouTeam(data, 1.9);
  expect([data.presetTeam, data.extraPresetTeams, activeEryouTeam(data)]).toEqual([[0], [[1], [7]], [1]]);
});

const [A, B, C, D, E, F, X] = [1, 2, 3, 4, 5, 6, 7] as MoveId[] as [
  MoveId,
  MoveId,
  MoveId,
  MoveId,
  MoveId,
  MoveId,
  MoveId,
];
const levelMoves = [
  [-1, X],
  [1, A],
  [5, B],
  [10, C],
  [20, D],
  [25, MoveId.PERISH_SONG],
  [30, E],
  [40, F],
] as const;

test.each([
  [{}, [B, C, D, E]],
  [{ unlockedEggMoves: [X] }, [X, B, C, D]],
  [{ unlockedEggMoves: [X], savedMoveset: [F, MoveId.PERISH_SONG, 0, 99_999, A] }, [F, A, X, B]],
  [{ level: 5 }, [A, B, C, D]],
])("the moveset from %j", (sources, moveset) => {
  expect(buildEryouMoveset({ minLevel: 5, level: 30, levelMoves, ...sources })).toEqual(moveset);
});

test("only moves are read back from a stored moveset, and looking begins no line", () => {
  expect([getEryouMoveset(data, SHELLIP), data.critter]).toEqual([null, {}]);
  setEryouMoveset(data, SHELLIP, [0, 33, "5", -1] as MoveId[]);
  expect(getEryouMoveset(data, SHELLIP)).toEqual([33]);
});

test("Zenthra moves give way to level moves for as long as there are any", () => {
  const zenthra = allMoves.findIndex((_, id) => isZenthraMove(id));
  expect(sanitizeEryouMoveset([zenthra, A, MoveId.PERISH_SONG], [...levelMoves, [0, B]], 5)).toEqual({
    moveset: [B, A, MoveId.PERISH_SONG],
    replaced: [{ from: zenthra, to: B }],
  });
});

test("a banned form is left at once", async () => {
  const critter = (await fight({ mine: [["TOVEL", 5]], foes: [["WIMBLE", 5]] })).critter(mine(0));
  critter.formIndex = critter.species.forms.findIndex(({ formKey }) => formKey === "partner");
  expect([revertEryouBannedForm(critter), critter.getFormKey(), revertEryouBannedForm(critter)]).toEqual([
    true,
    "",
    false,
  ]);
});
