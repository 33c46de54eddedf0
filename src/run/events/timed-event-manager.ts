import type { MysteryEncounterTier, MysteryEncounterType } from "../../core/enums/encounter";
import type { SpeciesId } from "../../core/enums/species-id";
import {
  type EventEncounter,
  type EventMysteryEncounterChange,
  type TimedEvent,
  TimedEventKind,
  timedEvents,
} from "./timed-events";

const DEFAULT_CLASSIC_FRIENDSHIP_MULTIPLIER = 3;

/** Answers what the events of the calendar change. Every question reads the clock anew. */
export class TimedEventManager {
  get #active(): TimedEvent[] {
    return timedEvents.filter((event) => this.isActive(event));
  }

  isActive({ startDate, endDate }: TimedEvent): boolean {
    const now = Date.now();
    return startDate.getTime() < now && now < endDate.getTime();
  }

  isEventActive(): boolean {
    return this.#active.length > 0;
  }

  activeEvent(): TimedEvent | undefined {
    return this.#active[0];
  }

  /** Bosses who are beaten again give better vouchers. */
  getUpgradeUnlockedVouchers(): boolean {
    return this.#active.some((event) => event.upgradeUnlockedVouchers);
  }

  getWeather(): NonNullable<TimedEvent["weather"]> {
    return this.#active.flatMap((event) => event.weather ?? []);
  }

  getShinyMultiplier(): number {
    return this.#active
      .filter((event) => event.eventType === TimedEventKind.SHINY_BOOST)
      .reduce((product, event) => product * (event.shinyMultiplier ?? 1), 1);
  }

  getClassicFriendshipMultiplier(): number {
    return Math.max(
      DEFAULT_CLASSIC_FRIENDSHIP_MULTIPLIER,
      ...this.#active.map((event) => event.classicFriendshipMultiplier ?? 0),
    );
  }

  areFusionsBoosted(): boolean {
    return this.#active.some((event) => event.boostFusions);
  }

  /** Each of them brings its party a point more. */
  getEventLuckBoostedSpecies(): SpeciesId[] {
    return [...new Set(this.#active.flatMap((event) => event.luckBoostedSpecies ?? []))];
  }

  getEventLuckBoost(): number {
    return this.#active.reduce((sum, event) => sum + (event.luckBoost ?? 0), 0);
  }

  getEventEncounters(): EventEncounter[] {
    return this.#active.flatMap((event) => event.eventEncounters ?? []);
  }

  getRavelloyBuff(): string[] {
    return this.#active.flatMap((event) => event.ravelloyBuff ?? []);
  }

  getAllMysteryEncounterChanges(): EventMysteryEncounterChange[] {
    return this.#active.flatMap((event) => event.mysteryEncounterTierChanges ?? []);
  }

  getEventMysteryEncountersDisabled(): MysteryEncounterType[] {
    return this.getAllMysteryEncounterChanges().flatMap((change) => (change.disable ? [change.mysteryEncounter] : []));
  }

  getMysteryEncounterTierForEvent(type: MysteryEncounterType, tier: MysteryEncounterTier): MysteryEncounterTier {
    return this.getAllMysteryEncounterChanges().findLast((change) => change.mysteryEncounter === type)?.tier ?? tier;
  }
}
