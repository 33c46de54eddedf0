import type { MysteryEncounterTier, MysteryEncounterType } from "../core/enums/encounter";

/** An encounter of this run, as the later ones look back on it. */
export interface SeenEncounterData {
  type: MysteryEncounterType;
  tier: MysteryEncounterTier;
  waveIndex: number;
  selectedOption: number;
}

export interface QueuedEncounter {
  type: MysteryEncounterType;
  spawnPercent: number;
}

/** In 256ths; grows with every wave that could have been an encounter and was not. */
export const BASE_MYSTERY_ENCOUNTER_SPAWN_WEIGHT = 3;

/** The encounters of a run, kept in its save. */
export class MysteryEncounterSaveData {
  encounteredEvents: SeenEncounterData[] = [];
  encounterSpawnChance = BASE_MYSTERY_ENCOUNTER_SPAWN_WEIGHT;
  queuedEncounters: QueuedEncounter[] = [];

  constructor(data?: Partial<MysteryEncounterSaveData> | null) {
    this.encounteredEvents = data?.encounteredEvents ?? [];
    this.encounterSpawnChance = data?.encounterSpawnChance ?? BASE_MYSTERY_ENCOUNTER_SPAWN_WEIGHT;
    this.queuedEncounters = data?.queuedEncounters ?? [];
  }
}
