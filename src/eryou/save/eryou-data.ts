import { deepCopy } from "../../core/deep-copy";
import type { Gender, Nature } from "../../core/enums/creature";
import type { EryouDungeonKind, RevelationSlot } from "../../core/enums/eryou";
import type { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";
import type { RevelationCard } from "../revelations/card";
import type { EryouShopOffer } from "../shop/offer";
import { getEryouWeekAnchor, getEryouWeekKey } from "./week";

/** By the first stage of a line of evolutions. */
type ByLine<T> = Partial<Record<SpeciesId, T>>;

/** What is not in it counts as 0. */
export type Stock = Partial<Record<string, number>>;

/** All that the mode keeps between runs, as a part of the system save. Rules change it in place; screens save it. */
export interface EryouData {
  version: number;

  candy: number;
  goldCandy: number;
  /** By `breakthroughKey`. */
  breakthroughMaterials: Stock;
  /** By `geneKey`. */
  evolutionGenes: Stock;
  /** By held-item id; those that are being carried count too. */
  heldItems: Stock;
  heldItemAssignments: ByLine<string>;

  critter: ByLine<EryouProgress>;
  presetTeam: SpeciesId[];
  extraPresetTeams: SpeciesId[][];
  presetTeamIndex: number;
  /** Legendary lines that may fight nevertheless. */
  unlockedRestricted: SpeciesId[];

  /** The highest open difficulty, by `dungeonUnlockKey`. */
  dungeonUnlocks: Partial<Record<string, number>>;
  /** The highest open floor. */
  abyssUnlocked: number;
  /** The floors that were cleared in the week named below. */
  abyssFirstClear: Partial<Record<number, true>>;
  abyssFirstClearWeek: string;
  abyssFirstClearAnchor: number;
  /** The reward ids of the latest runs that were paid. */
  rewardedRuns?: string[];

  /** In the order of their arrival. Every save replaces the records: remember a card by its uid. */
  revelationCards: RevelationCard[];
  revelationNextUid: number;
  revelationEquip: ByLine<Partial<Record<RevelationSlot, number>>>;

  ownedSkins: string[];
  equippedSkins: Partial<Record<SpeciesId, string>>;

  shopOffers?: EryouShopOffer[];
  /** The slots that were bought from the present offers. */
  shopPurchased?: number[];
  /** When the period of the present offers began. */
  shopAnchor?: number;
  shopRerollCount?: number;
  /** When the day of `shopRerollDayCount` began. */
  shopRerollDay?: number;
  shopRerollDayCount?: number;
}

/** How far the player has brought a line of evolutions; all its species share it. */
export interface EryouProgress {
  level: number;
  breakthroughs: number;
  /** Always holds the first stage. */
  unlockedForms: SpeciesId[];
  /** The stage that takes the field. */
  selectedForm: SpeciesId;
  /** The form it enters in, for as long as it carries the item that brings that form about. */
  selectedFormKey?: string;
  moveset?: MoveId[];
  /** These three are as its last run began. */
  abilityIndex?: number;
  nature?: Nature;
  gender?: Gender;
}

export function createDefaultEryouData(): EryouData {
  const now = Date.now();
  return {
    version: 1,
    candy: 0,
    goldCandy: 0,
    breakthroughMaterials: {},
    evolutionGenes: {},
    heldItems: {},
    heldItemAssignments: {},
    critter: {},
    presetTeam: [],
    extraPresetTeams: [[], []],
    presetTeamIndex: 0,
    unlockedRestricted: [],
    dungeonUnlocks: {},
    abyssUnlocked: 1,
    abyssFirstClear: {},
    abyssFirstClearWeek: getEryouWeekKey(now),
    abyssFirstClearAnchor: getEryouWeekAnchor(now),
    revelationCards: [],
    revelationNextUid: 1,
    revelationEquip: {},
    ownedSkins: [],
    equippedSkins: {},
  };
}

/** A negative amount takes away. */
export function addToStock(stock: Stock, key: string, amount: number): void {
  stock[key] = (stock[key] ?? 0) + amount;
}

export function dungeonUnlockKey(kind: EryouDungeonKind, attribute?: number | null): string {
  return attribute === undefined || attribute === null ? kind : `${kind}:${attribute}`;
}

/** What a change that must be all or nothing goes back to. */
export const cloneEryouData = (data: EryouData): EryouData => clonePlain(data);

export function clonePlain<T>(value: T): T {
  try {
    return structuredClone(value);
  } catch {
    // Older web views don't have it.
    return deepCopy(value);
  }
}
