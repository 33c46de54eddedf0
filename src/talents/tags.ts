import { TalentTag } from "../core/enums/talent";
import { safeT } from "./texts";

export interface TalentTagDefinition {
  readonly id: string;
  readonly displayName: string;
  readonly color: string;
  readonly description: string;
}

const row = (id: TalentTag, color: string): TalentTagDefinition => ({
  id,
  get displayName() {
    return safeT(`talent:tags.${id}.name`, id);
  },
  color,
  get description() {
    return safeT(`talent:tags.${id}.description`, id);
  },
});

export const defaultTalentTags = [
  row(TalentTag.BUFF, "#4CAF50"),
  row(TalentTag.ATTACK, "#F44336"),
  row(TalentTag.DEFENSE, "#2196F3"),
  row(TalentTag.MONEY, "#FFC107"),
  row(TalentTag.GOLD, "#FFD700"),
  row(TalentTag.PT, "#9C27B0"),
  row(TalentTag.CRITTER, "#8BC34A"),
  row(TalentTag.CRITTER_ITEM, "#00BCD4"),
  row(TalentTag.HELD_ITEM, "#795548"),
  row(TalentTag.BERRY, "#E91E63"),
  row(TalentTag.SNAREBALL, "#FF5722"),
  row(TalentTag.ULTIMATE, "#FFD700"),
  row(TalentTag.MECHANIC, "#607D8B"),
  row(TalentTag.HP, "#E53935"),
  row(TalentTag.COUNTER, "#D32F2F"),
  row(TalentTag.RECOVERY, "#43A047"),
  row(TalentTag.DEBUFF, "#FF6B6B"),
  row(TalentTag.STATUS, "#7E57C2"),
];

export class TagRegistry {
  readonly #tags = new Map<string, TalentTagDefinition>();

  constructor() {
    this.registerDefaultTags();
  }

  registerDefaultTags(): void {
    defaultTalentTags.forEach((tag) => this.registerTag(tag));
  }

  registerTag(tag: TalentTagDefinition): void {
    if (this.hasTag(tag.id)) {
      console.warn(`[TagRegistry] Tag "${tag.id}" already exists, overwriting.`);
    }
    this.#tags.set(tag.id, tag);
  }

  getTag(id: string): TalentTagDefinition | undefined {
    return this.#tags.get(id);
  }

  hasTag(id: string): boolean {
    return this.#tags.has(id);
  }

  getDisplayName(id: string): string {
    return this.getTag(id)?.displayName ?? id;
  }
}

export const tagRegistry = new TagRegistry();
