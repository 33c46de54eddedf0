import type { EryouMaterialRarity } from "../../core/enums/eryou";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { getTypeName } from "../../core/rules/type-chart";
import { t } from "../../core/text/i18n";
import { done, type EryouActionResult, refused } from "../result";
import type { EryouData, EryouProgress } from "../save/eryou-data";
import { ptShortage, ptWithStock, splitByTypes, type TypedCount } from "./costs";
import { levelUp } from "./levels";
import { addMaterial, materialRarityName, materialStock } from "./materials";
import { getOrCreateProgress, levelCapOfProgress, MAX_BREAKTHROUGHS, MAX_LEVEL } from "./progress";

/** From the first breakthrough to the last, for a line of one type. */
// oxfmt-ignore
const COSTS: [pt: number, white: number, blue: number, purple: number, gold: number][] = [
  [ 2000,  5,  0,  0, 0],
  [ 4000, 10,  0,  0, 0],
  [ 8000, 10,  5,  0, 0],
  [12000, 20, 10,  0, 0],
  [20000,  0, 10,  5, 0],
  [30000,  0, 20, 10, 0],
  [50000,  0,  0, 10, 5],
];

export interface BreakthroughRequirement {
  materials: (TypedCount & { rarity: EryouMaterialRarity })[];
  pt: number;
}

export function breakthrough(data: EryouData, rootId: SpeciesId): EryouActionResult {
  const progress = getOrCreateProgress(data, rootId);
  if (!canBreakthrough(progress)) {
    return refused(t("eryou/roster:breakthrough.notDue"));
  }
  const refusal = tryPayBreakthrough(data, breakthroughRequirement(progress, rootId));
  if (refusal) {
    return refused(refusal);
  }
  progress.breakthroughs++;
  return done(t("eryou/roster:breakthrough.done", { cap: levelCapOfProgress(progress) }));
}

/** Step by step at the usual prices, as far as the stock lasts. */
export function levelUpAndBreakthroughAll(data: EryouData, rootId: SpeciesId): EryouActionResult {
  const progress = getOrCreateProgress(data, rootId);
  const before = { ...progress };
  if (progress.level >= MAX_LEVEL) {
    return refused(t("eryou/roster:growth.nothingLeft"));
  }
  let step: EryouActionResult;
  do {
    step = canBreakthrough(progress) ? breakthrough(data, rootId) : levelUp(data, rootId, 1);
  } while (step.ok && progress.level < MAX_LEVEL);

  if (progress.level === before.level && progress.breakthroughs === before.breakthroughs) {
    return step;
  }
  const reason = step.ok ? t("eryou/roster:growth.atTop") : step.message;
  return done(t("eryou/roster:growth.done", { before, after: progress, reason }));
}

export function canBreakthrough(progress: EryouProgress): boolean {
  return progress.breakthroughs < MAX_BREAKTHROUGHS && progress.level === levelCapOfProgress(progress);
}

/** Of the next one; nothing after the last. */
export function breakthroughRequirement(
  progress: EryouProgress | undefined,
  rootId: SpeciesId,
): BreakthroughRequirement {
  return breakthroughCost(rootId, progress?.breakthroughs ?? MAX_BREAKTHROUGHS);
}

/** `index` 0 is the first. */
export function breakthroughCost(rootId: SpeciesId, index: number): BreakthroughRequirement {
  const [pt, ...counts] = COSTS[index] ?? [0];
  const materials = counts.flatMap((count, rarity) =>
    count > 0 ? splitByTypes(rootId, count).map((share) => ({ ...share, rarity })) : [],
  );
  return { materials, pt };
}

/** Answers the refusal, or null when it is paid. */
export function tryPayBreakthrough(data: EryouData, { materials, pt }: BreakthroughRequirement): string | null {
  const short = materials.find(({ type, rarity, count }) => materialStock(data, type, rarity) < count);
  const refusal = short ? t("eryou/roster:breakthrough.short", wordsFor(data, short)) : ptShortage(pt);
  if (!refusal) {
    materials.forEach(({ type, rarity, count }) => addMaterial(data, type, rarity, -count));
    globalScene.gameData.trySpendPt(pt);
  }
  return refusal;
}

export function breakthroughRequirementWithStock(data: EryouData, rootId: SpeciesId): string {
  const { materials, pt } = breakthroughRequirement(getOrCreateProgress(data, rootId), rootId);
  const parts = materials.map((material) => t("eryou/roster:breakthrough.withStock", wordsFor(data, material)));
  return [...parts, ...ptWithStock(pt)].join(t("eryou/roster:breakthrough.between"));
}

function wordsFor(
  data: EryouData,
  { type, rarity, count }: BreakthroughRequirement["materials"][number],
): Record<string, unknown> {
  const have = materialStock(data, type, rarity);
  return { rarity: materialRarityName(rarity), type: getTypeName(type), need: count, have };
}
