import type { MysteryEncounterTier, MysteryEncounterType } from "../core/enums/encounter";
import { mysteryEncounterRegistry } from "./registry";

/** In 256ths; grows with every wave that could have been an encounter and was not. */
export const ENCOUNTER_BASE_SPAWN_CHANCE = 3;

/** An encounter of this run, as the later ones look back on it. */
export class SeenEncounterData {
  constructor(
    public type: MysteryEncounterType,
    public tier: MysteryEncounterTier,
    public waveIndex: number,
    /** On its first option screen, counted from 0. */
    public selectedOption = -1,
  ) {}
}

export interface QueuedEncounterEntry {
  type: MysteryEncounterType;
  spawnPercent: number;
}

/** The encounters of a run, kept in its save. */
export class MysteryEncounterSaveData {
  encounteredEvents: SeenEncounterData[];
  encounterSpawnChance: number;
  queuedEncounters: QueuedEncounterEntry[];

  /** An imported save may hold anything. */
  constructor(saved?: Partial<MysteryEncounterSaveData> | null) {
    this.encounteredEvents = ofKnownType(saved?.encounteredEvents)
      .map(({ type, tier, waveIndex, selectedOption }) => new SeenEncounterData(type, tier, waveIndex, selectedOption))
      .filter(holdsWholeNumbers);
    const chance = saved?.encounterSpawnChance;
    this.encounterSpawnChance = Number.isInteger(chance) ? chance! : ENCOUNTER_BASE_SPAWN_CHANCE;
    this.queuedEncounters = ofKnownType(saved?.queuedEncounters)
      .map(({ type, spawnPercent }) => ({ type, spawnPercent }))
      .filter(holdsWholeNumbers);
  }
}

function ofKnownType<T extends { type: MysteryEncounterType }>(entries: T[] | undefined): T[] {
  return Array.isArray(entries) ? entries.filter((entry) => mysteryEncounterRegistry.has(entry?.type)) : [];
}

function holdsWholeNumbers(entry: object): boolean {
  return Object.values(entry).every(Number.isInteger);
}
