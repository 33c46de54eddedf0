import type { TalentRarity, TalentTag } from "../core/enums/talent";

export interface Talent {
  rarity: TalentRarity;
  tags: TalentTag[];
}

export interface TalentRegistry {
  getTalent(id: string): Talent | undefined;
}

export function initializeTalentSystem(): void {}

/** No talent is written yet, so it knows none. */
export function getTalentRegistry(): TalentRegistry {
  return { getTalent: () => undefined };
}
