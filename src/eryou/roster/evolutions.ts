import type { CritterType } from "../../core/enums/creature";
import { EvolutionItem } from "../../core/enums/evolution-item";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { getTypeName } from "../../core/rules/type-chart";
import { t } from "../../core/text/i18n";
import { critterEvolutions, critterPrevolutions } from "../../data/evolutions/critter-evolutions";
import type { SpeciesFormEvolution } from "../../data/evolutions/evolution";
import { getCritterSpecies } from "../../data/species/all-species";
import { done, type EryouActionResult, refused } from "../result";
import { addToStock, type EryouData, type EryouProgress } from "../save/eryou-data";
import { ptShortage, ptWithStock, splitByTypes, type TypedCount } from "./costs";
import { getOrCreateProgress } from "./progress";

/** By the stage that is reached. Whatever else an evolution asks for in a run doesn't count here. */
export const EVOLUTION_COSTS = {
  1: { level: 20, genes: 3, pt: 3000 },
  2: { level: 50, genes: 8, pt: 8000 },
};
const GENES_INSTEAD_OF_ITEM = 2;

export interface EryouEvolutionOption {
  evoSpeciesId: SpeciesId;
  evoName: string;
  stage: 1 | 2;
  geneCost: TypedCount[];
  pt: number;
  meetsLevel: boolean;
  wasItemEvolution: boolean;
  entry: SpeciesFormEvolution;
}

export const geneKey = (type: CritterType): string => `${type}`;

export const geneStock = (data: EryouData, type: CritterType): number => data.evolutionGenes[geneKey(type)] ?? 0;

export function addGenes(data: EryouData, type: CritterType, count: number): void {
  addToStock(data.evolutionGenes, geneKey(type), count);
}

export function evolutionStageOf(speciesId: SpeciesId): 0 | 1 | 2 {
  const before = critterPrevolutions[speciesId];
  return before === undefined ? 0 : before in critterPrevolutions ? 2 : 1;
}

export function evolutionOptions(data: EryouData, rootId: SpeciesId): EryouEvolutionOption[] {
  return evolutionOptionsFor(getOrCreateProgress(data, rootId));
}

export function evolutionOptionsFor({ unlockedForms, level }: EryouProgress): EryouEvolutionOption[] {
  const entries = unlockedForms
    .flatMap((form) => critterEvolutions[form] ?? [])
    .filter(({ speciesId }) => !unlockedForms.includes(speciesId));
  return entries
    .filter((entry) => entry === entries.find(({ speciesId }) => speciesId === entry.speciesId))
    .flatMap((entry) => toOption(entry, level) ?? []);
}

/** Only pays: the evolution's scene unlocks the stage. That the level is met is the screen's to see to. */
export function evolve(data: EryouData, _rootId: SpeciesId, option: EryouEvolutionOption): EryouActionResult {
  const refusal = tryPayEvolution(data, option);
  return refusal ? refused(refusal) : done(t("eryou/roster:evolution.done", { name: option.evoName }));
}

/** Answers the refusal, or null when it is paid. */
export function tryPayEvolution(data: EryouData, { geneCost, pt }: EryouEvolutionOption): string | null {
  const short = geneCost.find(({ type, count }) => geneStock(data, type) < count);
  const refusal = short ? t("eryou/roster:evolution.short", wordsFor(data, short)) : ptShortage(pt);
  if (!refusal) {
    geneCost.forEach(({ type, count }) => addGenes(data, type, -count));
    globalScene.gameData.trySpendPt(pt);
  }
  return refusal;
}

export function evolutionCostWithStock(data: EryouData, { geneCost, pt }: EryouEvolutionOption): string {
  const parts = geneCost.map((genes) => t("eryou/roster:evolution.withStock", wordsFor(data, genes)));
  return [...parts, ...ptWithStock(pt)].join(" + ");
}

/** Leaves the line with its first stage alone. */
export function refundEvolutions(data: EryouData, rootId: SpeciesId, progress: EryouProgress): void {
  const entries = Object.values(critterEvolutions).flat();
  for (const form of progress.unlockedForms.filter((id) => id !== rootId)) {
    const entry = entries.find(({ speciesId }) => speciesId === form);
    const paid = entry && toOption(entry, progress.level);
    if (paid) {
      paid.geneCost.forEach(({ type, count }) => addGenes(data, type, count));
      globalScene.gameData.addPt(paid.pt);
    }
  }
  progress.unlockedForms = [rootId];
  progress.selectedForm = rootId;
}

function toOption(entry: SpeciesFormEvolution, lineLevel: number): EryouEvolutionOption | null {
  const { speciesId } = entry;
  const stage = evolutionStageOf(speciesId);
  if (stage === 0) {
    return null;
  }
  const { level, genes, pt } = EVOLUTION_COSTS[stage];
  const wasItemEvolution = entry.item !== EvolutionItem.NONE;
  return {
    evoSpeciesId: speciesId,
    evoName: getCritterSpecies(speciesId)!.name,
    stage,
    geneCost: splitByTypes(speciesId, genes + (wasItemEvolution ? GENES_INSTEAD_OF_ITEM : 0)),
    pt,
    meetsLevel: lineLevel >= level,
    wasItemEvolution,
    entry,
  };
}

function wordsFor(data: EryouData, { type, count }: TypedCount): Record<string, unknown> {
  return { type: getTypeName(type), need: count, have: geneStock(data, type) };
}
