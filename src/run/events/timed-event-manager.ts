import type { MysteryEncounterTier, MysteryEncounterType } from "../../core/enums/encounter";
import type { WeatherType } from "../../core/enums/world";

/** Answers what the events of the calendar change. None is planned, so everything is as always. */
export class TimedEventManager {
  isEventActive(): boolean {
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

  getEventMysteryEncountersDisabled(): MysteryEncounterType[] {
    return [];
  }

  getMysteryEncounterTierForEvent(_type: MysteryEncounterType, tier: MysteryEncounterTier): MysteryEncounterTier {
    return tier;
  }
}
