import { MysteryEncounterTier, MysteryEncounterType } from "../../core/enums/encounter";
import { SpeciesId as S } from "../../core/enums/species-id";
import { WeatherType } from "../../core/enums/world";
import { languageCodes } from "../../core/text/languages";

export enum TimedEventKind {
  SHINY_BOOST = 0,
  NO_COUNTDOWN = 1,
  STANDARD = 2,
}

export interface EventEncounter {
  species: S;
  formIndex?: number;
  /** It is met as it is, whatever the level. */
  blockEvolution?: boolean;
}

export interface EventMysteryEncounterChange {
  mysteryEncounter: MysteryEncounterType;
  tier?: MysteryEncounterTier;
  disable?: boolean;
}

export interface TimedEvent {
  name: string;
  eventType: TimedEventKind;
  startDate: Date;
  endDate: Date;
  shinyMultiplier?: number;
  classicFriendshipMultiplier?: number;
  luckBoost?: number;
  upgradeUnlockedVouchers?: boolean;
  boostFusions?: boolean;
  bannerKey?: string;
  scale?: number;
  xOffset?: number;
  yOffset?: number;
  /** Those with a banner of their own. */
  availableLangs?: readonly string[];
  eventEncounters?: EventEncounter[];
  ravelloyBuff?: string[];
  weather?: { weatherType: WeatherType; weight: number }[];
  mysteryEncounterTierChanges?: EventMysteryEncounterChange[];
  luckBoostedSpecies?: S[];
}

const BANNER = { scale: 0.21, availableLangs: languageCodes };
const guests = (...list: S[]): EventEncounter[] => list.map((species) => ({ species }));

/** The first that is on has the title's banner. */
export const timedEvents: readonly TimedEvent[] = [
  {
    ...BANNER,
    name: "Winter Holiday Update",
    eventType: TimedEventKind.SHINY_BOOST,
    startDate: new Date("2024-12-21"),
    endDate: new Date("2025-01-04"),
    bannerKey: "winter_holidays2024-event-",
    shinyMultiplier: 2,
    upgradeUnlockedVouchers: true,
    eventEncounters: [
      { species: S.EAVIN, blockEvolution: true },
      ...guests(
        S.DUCKWEE,
        S.LULLAMB,
        S.TUGNIP,
        S.MATINEL,
        S.PANNIT,
        S.DOILIT,
        S.SKEPLIN,
        S.MINNIT,
        S.TAMBLIN,
        S.WISPUP,
        S.TUGGLE,
        S.KILNIT,
        S.TICKSEL,
        S.DOWSIT,
        S.SCRUMPIT,
        S.KITELIN,
        S.GNOMBLE,
        S.PHYSIP,
        S.RUSTLE,
      ),
    ],
    ravelloyBuff: ["CATCHING_CHARM", "SHINY_CHARM", "ABILITY_CHARM", "EXP_CHARM", "SUPER_EXP_CHARM", "HEALING_CHARM"],
    weather: [{ weatherType: WeatherType.SNOW, weight: 1 }],
    mysteryEncounterTierChanges: [
      { mysteryEncounter: MysteryEncounterType.RAVELLOY, tier: MysteryEncounterTier.COMMON },
      { mysteryEncounter: MysteryEncounterType.PART_TIMER, disable: true },
      { mysteryEncounter: MysteryEncounterType.AN_OFFER_YOU_CANT_REFUSE, disable: true },
      { mysteryEncounter: MysteryEncounterType.FIELD_TRIP, disable: true },
      { mysteryEncounter: MysteryEncounterType.DEPARTMENT_STORE_SALE, disable: true },
    ],
  },
  {
    ...BANNER,
    name: "Year of the Snake",
    eventType: TimedEventKind.STANDARD,
    startDate: new Date("2025-01-29"),
    endDate: new Date("2025-02-03"),
    bannerKey: "yearofthesnakeevent-",
    luckBoost: 1,
    eventEncounters: guests(
      S.TATTLET,
      S.WELLIT,
      S.STRAWK,
      S.NOZZIN,
      S.WICKMORE,
      S.DIBBERIN,
      S.HAYLET,
      S.HISSLE,
      S.DUCKWEE,
      S.LULLAMB,
      S.TUGNIP,
      S.MATINEL,
      S.PANNIT,
      S.DOILIT,
      S.SKEPLIN,
    ),
    luckBoostedSpecies: [
      S.TATTLET,
      S.WELLIT,
      S.STRAWK,
      S.NOZZIN,
      S.WICKMORE,
      S.DIBBERIN,
      S.HAYLET,
      S.HISSLE,
      S.DUCKWEE,
      S.LULLAMB,
      S.TUGNIP,
      S.MATINEL,
      S.PANNIT,
      S.DOILIT,
      S.SKEPLIN,
      S.MINNIT,
      S.TAMBLIN,
      S.WISPUP,
      S.TUGGLE,
      S.KILNIT,
      S.TICKSEL,
      S.DOWSIT,
      S.SCRUMPIT,
      S.KITELIN,
      S.GNOMBLE,
      S.PHYSIP,
      S.RUSTLE,
      S.LODGIT,
      S.KEYPIT,
      S.EAVIN,
      S.SEXTIN,
      S.PUNTLE,
      S.COBBLIN,
      S.FLUFFIN,
      S.CHURNIT,
      S.HORNIT,
    ],
  },
  {
    ...BANNER,
    name: "Valentine",
    eventType: TimedEventKind.SHINY_BOOST,
    startDate: new Date("2025-02-10"),
    endDate: new Date("2025-02-21"),
    bannerKey: "valentines2025event-",
    shinyMultiplier: 2,
    boostFusions: true,
    eventEncounters: [
      { species: S.TOVEL, formIndex: 1 },
      ...guests(
        S.DOWSIT,
        S.SCRUMPIT,
        S.KITELIN,
        S.GNOMBLE,
        S.PHYSIP,
        S.RUSTLE,
        S.LODGIT,
        S.KEYPIT,
        S.EAVIN,
        S.SEXTIN,
        S.PUNTLE,
        S.COBBLIN,
        S.FLUFFIN,
        S.CHURNIT,
        S.HORNIT,
        S.DENTLET,
        S.RINDLE,
        S.CULMIT,
        S.LAMPUP,
      ),
    ],
    luckBoostedSpecies: [S.LULLAMB],
  },
  {
    ...BANNER,
    name: "CRITTERDAY2025",
    eventType: TimedEventKind.STANDARD,
    startDate: new Date("2025-02-27"),
    endDate: new Date("2025-03-04"),
    bannerKey: "critterday2025event-",
    classicFriendshipMultiplier: 4,
    eventEncounters: [
      { species: S.TOVEL, formIndex: 1, blockEvolution: true },
      { species: S.EBBIN, formIndex: 1, blockEvolution: true },
      ...guests(S.HEDLIN, S.SOOTKIN, S.SHELLIP),
    ],
    luckBoostedSpecies: [
      S.SKEPLIN,
      S.MINNIT,
      S.TAMBLIN,
      S.WISPUP,
      S.TUGGLE,
      S.KILNIT,
      S.TICKSEL,
      S.DOWSIT,
      S.SCRUMPIT,
      S.KITELIN,
      S.GNOMBLE,
      S.PHYSIP,
      S.RUSTLE,
      S.LODGIT,
      S.KEYPIT,
      S.EAVIN,
      S.SEXTIN,
      S.PUNTLE,
      S.COBBLIN,
      S.FLUFFIN,
      S.CHURNIT,
      S.HORNIT,
      S.DENTLET,
      S.RINDLE,
      S.CULMIT,
      S.LAMPUP,
    ],
  },
];
