/*
 * Chooses six starters for the PT mode each day and lends them to the player with unlimited uses.
 * The choice is stored with its date in ptSoudacheData, so it is made once a day. Applying a new
 * day's list first gives the species of the old one their counts back, and only then lends the new
 * ones.
 */
import { t } from "../../core/text/i18n";
import { defaultStarterSpecies } from "../../data/evolutions/default-starters";
import type { GameData } from "../game-data";
import { type PtSoudacheData, UNLIMITED_USES } from "../../pt/records";
import type { SpeciesId } from "../../core/enums/species-id";

const FREE_STARTERS = 6;

export function initPtSoudacheData(gameData: GameData): PtSoudacheData {
  gameData.ptSoudacheData ??= {
    critterInventory: Object.fromEntries(defaultStarterSpecies.map((species) => [species, 0])),
    eggMovesUnlocked: {},
    passivesUnlocked: {},
    ptBalance: 0,
    borrowedCritter: {},
    juexingStoneCount: 0,
    constellations: {},
    constellationChoices: {},
    constellationModes: {},
    version: 1,
  };
  // Also fills records that exist but lack these two fields. An empty date equals no day, so the
  // first request makes a list.
  gameData.ptSoudacheData.dailyStarterDate ??= "";
  gameData.ptSoudacheData.dailyStarters ??= [];
  return gameData.ptSoudacheData;
}

/**
 * The day is that of UTC, so the list changes at the same moment everywhere.
 */
const today = (): string => new Date().toISOString().slice(0, 10);

/** The starters that are free in the PT mode today, the same for everybody who owns the same. */
export function getDailyStarters(gameData: GameData): SpeciesId[] {
  const data = gameData.initPtSoudacheData();
  if (data.dailyStarterDate === today() && data.dailyStarters!.length === FREE_STARTERS) {
    return data.dailyStarters!;
  }
  const uses = (species: SpeciesId): number => data.critterInventory[species] || 0;
  // Species without uses come first, and later groups only fill what is left of the six places.
  const groups = [
    defaultStarterSpecies.filter((species) => uses(species) === 0),
    defaultStarterSpecies.filter((species) => uses(species) === UNLIMITED_USES),
    defaultStarterSpecies.filter((species) => uses(species) > 0),
  ];
  // Year, month and day as one number, which seeds the shuffle.
  const date = Number(today().replaceAll("-", ""));
  data.dailyStarterDate = today();
  data.dailyStarters = groups.flatMap((group) => shuffledByDate(group, date)).slice(0, FREE_STARTERS);
  return data.dailyStarters;
}

function shuffledByDate(group: SpeciesId[], date: number): SpeciesId[] {
  const shuffled = [...group];
  for (let i = shuffled.length - 1; i > 0; i--) {
    // The fraction of a sine stands in for a random number, so a date repeats its order.
    // Subtracting the floor keeps it from 0 up to 1 for negative waves too: -3.4 gives 0.6, and
    // with i = 4 that makes j = 3.
    const wave = Math.sin(date + i) * 10000;
    const j = Math.floor((wave - Math.floor(wave)) * (i + 1));
    [shuffled[i], shuffled[j]] = [shuffled[j]!, shuffled[i]!];
  }
  return shuffled;
}

export function applyDailyStarters(gameData: GameData): void {
  const data = gameData.initPtSoudacheData();
  const { critterInventory } = data;
  // The new list overwrites the date by which the old one is known to have run out.
  if (data.dailyStarterDate && data.dailyStarterDate !== today() && data.dailyStarters!.length) {
    for (const species of defaultStarterSpecies.filter((id) => critterInventory[id] === UNLIMITED_USES)) {
      // At least one use remains after the loan: a former count of 0 becomes 1, while 3 stays 3.
      critterInventory[species] = Math.max(1, data.dailyStarterFormerCounts?.[species] ?? 0);
    }
    data.dailyStarterFormerCounts = {};
  }
  for (const species of gameData.getDailyStarters()) {
    const former = critterInventory[species] || 0;
    // A second call on the same day finds the uses unlimited already and leaves the noted count
    // alone.
    if (former !== UNLIMITED_USES) {
      (data.dailyStarterFormerCounts ??= {})[species] = former;
      critterInventory[species] = UNLIMITED_USES;
    }
  }
  void gameData.saveSystem();
}

/** What is wrong with a creature whose individual values nobody knows. */
export function checkPtSoudacheAbnormalCritter(gameData: GameData, species: SpeciesId, ivs?: number[]): string | null {
  return [ivs, gameData.bestiaryData[species]?.ivs].some((known) => known?.length === 6)
    ? null
    : t("ptMode:ticket.noIvs");
}
