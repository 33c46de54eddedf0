import { applyConstellationBaseStats } from "../../constellations/generic-nodes";
import type { Nature } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import { getNatureStatMultiplier } from "../../core/rules/natures";
import { PERMANENT_STATS } from "../../core/rules/stats";
import { getCritterSpecies, getCritterSpeciesForm } from "../../data/species/all-species";
import { calculateStat } from "../../field/critter/stat-formula";
import { safeRevelationBonus } from "../battle/card-effects";
import { eryouDisplayFormOf } from "../items/tickets";
import { withRevelationBonus } from "../revelations/bonus";

// The stats that a line would fight with, worked out without making a creature of it.

type Constellations = Parameters<typeof applyConstellationBaseStats>[2];

const PREVIEW_IV = 15;

/** In the order of `Stat`. With a root, its form and constellation count, and within the mode its cards. */
export function eryouPanelStats(
  speciesId: SpeciesId,
  level: number,
  nature: Nature,
  rootId?: SpeciesId,
  constellations?: Constellations,
): number[] {
  const baseStats = eryouBaseStats(speciesId, rootId, constellations);
  const bonus = rootId === undefined ? null : safeRevelationBonus(rootId);
  return PERMANENT_STATS.map((stat) => {
    const value = calculateStat(stat, baseStats[stat]!, PREVIEW_IV, level, getNatureStatMultiplier(nature, stat));
    return bonus ? withRevelationBonus(value, stat, bonus) : value;
  });
}

export function eryouBaseStats(speciesId: SpeciesId, rootId?: SpeciesId, constellations?: Constellations): number[] {
  const form = rootId === undefined ? null : eryouDisplayFormOf(rootId, getCritterSpecies(speciesId)!);
  const stats = [...getCritterSpeciesForm(speciesId, form?.formIndex ?? 0).baseStats];
  if (rootId !== undefined) {
    applyConstellationBaseStats(stats, rootId, constellations);
  }
  return stats;
}
