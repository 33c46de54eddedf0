import type { AbilityId } from "../core/enums/ability-id";
import type { CritterType, Nature } from "../core/enums/creature";
import type { Variant } from "../core/rules/variants";
import { guarded } from "../core/guarded";
import type { Player } from "./player";
import type { EggMoveShopState } from "../pt/records";
import { safeWriteLocalStorage } from "./storage";

/** What the player last chose for a species on the starter screen. */
export interface StarterAttributes {
  shiny?: boolean;
  variant?: Variant;
  female?: boolean;
  /** The ability's index. */
  ability?: number;
  form?: number;
  nature?: Nature;
  lucara?: CritterType;
  favorite?: boolean;
  /** Base 64 of its percent encoding. */
  nickname?: string;
  /** The highest there is for what the player has not lowered. */
  customIvs?: number[];
  /** The ability bought in place of its passive; -1 for none. */
  ptPassive?: AbilityId | -1;
  /** Read at the start of an Eryou run; nothing sets these two. */
  ptTraitAbilityId?: AbilityId | -1;
  ptTraitOverrideIndex?: number;
  eggMoveShop?: EggMoveShopState;
}
export type StarterPreferences = Record<number, StarterAttributes | undefined>;

/** The best individual values caught, as far as the player has not lowered them. */
export const getStarterIvs = (best: number[], { customIvs = best }: StarterAttributes = {}): number[] =>
  best.map((iv, stat) => Math.min(iv, customIvs[stat]!));

const keyOf = ({ name }: Player): string => `starterPrefs_${name}`;

export function loadStarterPreferences(player: Player): StarterPreferences {
  try {
    return (JSON.parse(localStorage.getItem(keyOf(player)) ?? "{}") as StarterPreferences | null) ?? {};
  } catch {
    return {};
  }
}

export function saveStarterPreferences(player: Player, preferences: StarterPreferences): void {
  const text = JSON.stringify(preferences);
  if (text === (localStorage.getItem(keyOf(player)) ?? "{}")) {
    return;
  }
  // They hold what was bought as well, and the next save of the progress takes them from here.
  guarded("The starter preferences can't be stored:", () => safeWriteLocalStorage(keyOf(player), text), undefined);
}
