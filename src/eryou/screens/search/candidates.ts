import type { SpeciesId } from "../../../core/enums/species-id";
import { foldForSearch } from "../../../core/text/search";

export interface EryouSearchCandidate {
  speciesId: SpeciesId;
  name: string;
  /** The species' identifier, by which it is found in any language. */
  key: string;
  iconKey: string;
  iconFrame: string;
  /** At the right of its row. */
  state: string;
  /** Grey, and yet it can be picked. */
  restricted: boolean;
}

export const fourDigits = (speciesId: SpeciesId): string => String(speciesId).padStart(4, "0");

export function matchesQuery({ speciesId, name, key }: EryouSearchCandidate, typed: string): boolean {
  const query = foldForSearch(typed.trim());
  const digits = /^#?(\d+)$/.exec(query)?.[1];
  return digits
    ? String(speciesId).startsWith(String(Number(digits))) || fourDigits(speciesId).includes(digits)
    : foldForSearch(name).includes(query) || key.toLowerCase().includes(query);
}
