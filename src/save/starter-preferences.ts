import type { AbilityId } from "../core/enums/ability-id";
import type { CritterType, Nature } from "../core/enums/creature";
import type { Variant } from "../core/rules/variants";
import { loggedInUser } from "./account";
import type { EggMoveShopState } from "./pt/records";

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
  customIvs?: number[];
  /** The ability bought in place of its passive; -1 for none. */
  ptPassive?: AbilityId | -1;
  /** Read at the start of an Eryou run; nothing sets these two. */
  ptTraitAbilityId?: AbilityId | -1;
  ptTraitOverrideIndex?: number;
  eggMoveShop?: EggMoveShopState;
}
export type StarterPreferences = Record<number, StarterAttributes | undefined>;

/** Spares the writes that would change nothing. */
let storedText = "";

const key = (): string => `starterPrefs_${loggedInUser?.username}`;

export function loadStarterPreferences(): StarterPreferences {
  storedText = localStorage.getItem(key()) ?? "{}";
  try {
    return (JSON.parse(storedText) as StarterPreferences | null) ?? {};
  } catch {
    return {};
  }
}

export function saveStarterPreferences(preferences: StarterPreferences): void {
  const text = JSON.stringify(preferences);
  if (text === storedText) {
    return;
  }
  try {
    localStorage.setItem(key(), text);
  } catch {
    // Only a convenience: not worth a word to the player.
  }
  storedText = text;
}
