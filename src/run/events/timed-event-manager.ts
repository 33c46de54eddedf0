import type { MysteryEncounterTier, MysteryEncounterType } from "../../core/enums/encounter";
import type { SpeciesId } from "../../core/enums/species-id";
import type { WeatherType } from "../../core/enums/world";

export interface TimedEvent {
  name: string;
}

/** Answers what the events of the calendar change. None is planned, so everything is as always. */
export class TimedEventManager {
  isEventActive(): boolean {
    return false;
  }

  activeEvent(): TimedEvent | undefined {
    return undefined;
  }

  /** Bosses who are beaten again give better vouchers. */
  getUpgradeUnlockedVouchers(): boolean {
    return false;
  }

  getWeather(): { weatherType: WeatherType; weight: number }[] {
    return [];
  }

  getShinyMultiplier(): number {
    return 1;
  }

  getClassicFriendshipMultiplier(): number {
    return 3;
  }

  areFusionsBoosted(): boolean {
    return false;
  }

  /** Each of them brings its party a point more. */
  getEventLuckBoostedSpecies(): SpeciesId[] {
    return [];
  }

  getEventLuckBoost(): number {
    return 0;
  }

  getEventEncounters(): { species: SpeciesId; formIndex?: number; blockEvolution?: boolean }[] {
    return [];
  }

  getEventMysteryEncountersDisabled(): MysteryEncounterType[] {
    return [];
  }

  getMysteryEncounterTierForEvent(_type: MysteryEncounterType, tier: MysteryEncounterTier): MysteryEncounterTier {
    return tier;
  }
}
