import { getEnumValues } from "../../core/enumerations";
import { CritterType } from "../../core/enums/creature";
import { EryouMaterialRarity } from "../../core/enums/eryou";
import type { SpeciesId } from "../../core/enums/species-id";
import { t } from "../../core/text/i18n";
import { done, type EryouActionResult, refused } from "../result";
import { addToStock, type EryouData } from "../save/eryou-data";
import { speciesTypesOf } from "./costs";

const { WHITE, BLUE, PURPLE, GOLD } = EryouMaterialRarity;

const SYNTHESIS_COST = 5;
const SYNTHESIS_STEPS = [
  { from: WHITE, to: BLUE },
  { from: BLUE, to: PURPLE },
  { from: PURPLE, to: GOLD },
];
type SynthesisStep = (typeof SYNTHESIS_STEPS)[number];

export interface MaterialSynthesisOption extends SynthesisStep {
  type: CritterType;
  have: number;
  haveTarget: number;
  cost: number;
  canSynthesize: boolean;
}

export function allMaterialTypes(): CritterType[] {
  return getEnumValues(CritterType).filter((type) => type >= CritterType.NORMAL && type <= CritterType.FAIRY);
}

export const breakthroughKey = (type: CritterType, rarity: EryouMaterialRarity): string => `${type}:${rarity}`;

export function materialRarityName(rarity: EryouMaterialRarity): string {
  return t(`eryou/roster:materials.rarity.${EryouMaterialRarity[rarity]}`);
}

export function materialStock(data: EryouData, type: CritterType, rarity: EryouMaterialRarity): number {
  return data.breakthroughMaterials[breakthroughKey(type, rarity)] ?? 0;
}

export function addMaterial(data: EryouData, type: CritterType, rarity: EryouMaterialRarity, count: number): void {
  addToStock(data.breakthroughMaterials, breakthroughKey(type, rarity), count);
}

export function synthesisOptions(data: EryouData, speciesId: SpeciesId): MaterialSynthesisOption[] {
  return speciesTypesOf(speciesId).flatMap((type) =>
    SYNTHESIS_STEPS.map(({ from, to }) => {
      const have = materialStock(data, type, from);
      const haveTarget = materialStock(data, type, to);
      return { type, from, to, have, haveTarget, cost: SYNTHESIS_COST, canSynthesize: have >= SYNTHESIS_COST };
    }),
  );
}

export function synthesize(data: EryouData, type: CritterType, fromRarity: EryouMaterialRarity): EryouActionResult {
  const step = SYNTHESIS_STEPS.find(({ from }) => from === fromRarity);
  if (!step) {
    return refused(t("eryou/roster:materials.atTop"));
  }
  const have = materialStock(data, type, fromRarity);
  if (have < SYNTHESIS_COST) {
    return refused(t("eryou/roster:materials.short", { ...wordsFor(step), have }));
  }
  convert(data, type, step, 1);
  return done(t("eryou/roster:materials.done", wordsFor(step)));
}

/** What one step makes feeds the next. */
export function synthesizeAll(data: EryouData, type: CritterType): EryouActionResult {
  const parts: string[] = [];
  for (const step of SYNTHESIS_STEPS) {
    const times = Math.floor(materialStock(data, type, step.from) / SYNTHESIS_COST);
    if (times > 0) {
      convert(data, type, step, times);
      parts.push(t("eryou/roster:materials.part", { ...wordsFor(step), times }));
    }
  }
  return parts.length > 0
    ? done(t("eryou/roster:materials.allDone", { parts: parts.join(t("eryou/roster:materials.between")) }))
    : refused(t("eryou/roster:materials.nothing", { cost: SYNTHESIS_COST }));
}

function convert(data: EryouData, type: CritterType, { from, to }: SynthesisStep, times: number): void {
  addMaterial(data, type, from, -SYNTHESIS_COST * times);
  addMaterial(data, type, to, times);
}

function wordsFor({ from, to }: SynthesisStep): Record<string, unknown> {
  return { from: materialRarityName(from), to: materialRarityName(to), cost: SYNTHESIS_COST };
}
