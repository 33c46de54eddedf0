import { CritterType } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { getCritterSpecies } from "../../data/species/all-species";

/** So many materials or genes of one type. */
export interface TypedCount {
  type: CritterType;
  count: number;
}

/**
 * How a count is paid, granted and refunded: whole in a species' one type, or half of it, rounded up, in each of two.
 * Of the types behind the last ordinary one, there are no genes and materials.
 */
export function splitByTypes(speciesId: SpeciesId, count: number): TypedCount[] {
  const types = speciesTypesOf(speciesId).filter((type) => type <= CritterType.FAIRY);
  return types.map((type) => ({ type, count: Math.ceil(count / types.length) }));
}

export function speciesTypesOf(speciesId: SpeciesId): CritterType[] {
  const species = getCritterSpecies(speciesId);
  return species ? [...new Set([species.type1, species.type2 ?? species.type1])] : [];
}

export const ownPt = (): number => globalScene.gameData.pt || 0;

/** The refusal for a price that is too high. */
export function ptShortage(pt: number): string | null {
  return ownPt() < pt ? t("eryou/roster:pt.short", { pt, have: ownPt() }) : null;
}

/** The last part of a list of costs; none when it is free. */
export function ptWithStock(pt: number): string[] {
  return pt > 0 ? [t("eryou/roster:pt.withStock", { pt, have: ownPt() })] : [];
}
