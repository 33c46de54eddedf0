import type { SpeciesId } from "../../core/enums/species-id";
import { Unlockables } from "../../core/enums/save";
import { Overrides } from "../../core/overrides";
import { PlayerGender } from "../../core/enums/settings";
import { SettingKeys } from "../../core/enums/setting-keys";
import { VoucherType } from "../../core/enums/item";
import { isRecord } from "../../core/records/stored-values";
import { achvs } from "../achvs";
import { vouchers } from "../vouchers";
import { addStarterCandyFromBestiary, initStarterData } from "../collection/starters";
import { appVersion } from "../../core/version";
import { applySystemVersionMigration } from "../migration/system";
import { createDefaultEryouData, type EryouData } from "../../eryou/save/eryou-data";
import { repairEryouData } from "../../eryou/save/repair";
import { EggData } from "../../eggs/egg-data";
import { MAX_PT } from "../../pt/savings";
import { getBeijingBusinessDayString } from "../../pt/business-day";
import { ensureDailyQuestsUpToDate } from "../../pt/quests";
import { ensurePtShopUpToDate } from "../../pt/shop";
import { GameStats } from "../game-stats";
import { bypassLogin } from "../../core/platform/standalone";
import { getEnumValues } from "../../core/enumerations";
import { loadStarterPreferences, saveStarterPreferences } from "../starter-preferences";
import { playProgramSometime } from "../../core/play-program";
import { randInt } from "../../core/random";
import { reviveAttrs } from "../encoding";
import type { GameData } from "../game-data";
import { repairSystemData } from "../records/system-repair";
import type { SystemSaveData } from "../records/system-save-data";

const MAX_OVERRIDDEN_PT = 500_000;
const MAX_STONES = 9999;

type FreshFields = Pick<GameData, "trainerId" | "secretId" | "unlocks" | "voucherCounts" | "ptShop" | "dailyQuests">;

export const freshFields = (): FreshFields => ({
  trainerId: randInt(65536),
  secretId: randInt(65536),
  unlocks: Object.fromEntries(getEnumValues(Unlockables).map((unlockable) => [unlockable, false])),
  voucherCounts: Object.fromEntries(getEnumValues(VoucherType).map((type) => [type, 0])),
  ptShop: { date: "", offers: [], pityCounter: 0 },
  dailyQuests: { date: "", quests: [] },
});

export function getSystemSaveData(gameData: GameData): SystemSaveData {
  gameData.markEryouDataDirty();
  return {
    trainerId: gameData.trainerId,
    secretId: gameData.secretId,
    gender: gameData.gender,
    bestiaryData: gameData.bestiaryData,
    starterData: gameData.starterData,
    gameStats: gameData.gameStats,
    unlocks: gameData.unlocks,
    achvUnlocks: gameData.achvUnlocks,
    voucherUnlocks: gameData.voucherUnlocks,
    voucherCounts: gameData.voucherCounts,
    eggs: gameData.eggs.map((egg) => new EggData(egg)),
    gameVersion: appVersion,
    timestamp: gameData.player.now(),
    eggPity: [...gameData.eggPity],
    unlockPity: [...gameData.unlockPity],
    pt: gameData.pt,
    ptShop: gameData.ptShop,
    dailyQuests: gameData.dailyQuests,
    starterPreferences: loadStarterPreferences(gameData.player),
    ptSoudacheData: gameData.ptSoudacheData && { ...gameData.ptSoudacheData, borrowedCritter: {} },
    eryouData: gameData.getEryouData(),
    talentCodexDiscovered: gameData.talentCodexDiscovered,
  };
}

/** Makes a parsed save the player's progress. Throws when it is not one that this game can use. */
export function applySystemData(gameData: GameData, save: SystemSaveData): void {
  applySystemVersionMigration(save);

  gameData.trainerId = save.trainerId;
  gameData.secretId = save.secretId;
  // The setting has no value for who has yet to be asked, and would answer for them.
  gameData.saveSetting(SettingKeys.Player_Gender, save.gender === PlayerGender.FEMALE ? 1 : 0);
  gameData.gender = save.gender;

  // The game may have more starters than the one that wrote the save.
  gameData.starterData = { ...initStarterData(), ...save.starterData };
  if (!save.starterData) {
    adoptEarlyStarterData(gameData, save);
  }
  gameData.gameStats = save.gameStats ?? gameData.gameStats;
  gameData.unlocks = { ...gameData.unlocks, ...onlyKnown(save.unlocks, gameData.unlocks) };
  gameData.achvUnlocks = onlyKnown(save.achvUnlocks, achvs);
  gameData.voucherUnlocks = onlyKnown(save.voucherUnlocks, vouchers);
  for (const type of save.voucherCounts ? getEnumValues(VoucherType) : []) {
    gameData.voucherCounts[type] = save.voucherCounts[type] || 0;
  }
  gameData.eggs = save.eggs.map((egg) => egg.toEgg());
  gameData.eggPity = [...(save.eggPity ?? [0, 0, 0, 0])];
  gameData.unlockPity = [...(save.unlockPity ?? [0, 0, 0, 0])];

  const reasons = applyPtEconomy(gameData, save);
  if (save.starterPreferences) {
    saveStarterPreferences(gameData.player, save.starterPreferences);
  }
  applyPtMode(gameData, save);
  gameData.eryouData = save.eryouData;
  gameData.markEryouDataDirty();
  gameData.talentCodexDiscovered = save.talentCodexDiscovered ?? [];

  Object.assign(gameData.bestiaryData, save.bestiaryData);
  gameData.consolidateBestiaryData(gameData.bestiaryData);
  gameData.defaultBestiaryData = null;

  if (reasons.length) {
    console.log("Saving again:", reasons.join(", "));
    const finish = (): void => {
      ensurePtShopUpToDate(gameData, true);
      // An account's next save brings it along, and until then every login comes to the same. A mere look at the title must
      // not take the saves from a page in which somebody plays.
      if (bypassLogin) {
        void gameData.saveSystem();
      }
    };
    // The shop draws from the table of abilities, which the title does not wait for. Whoever opens it sooner does this too.
    setTimeout(() => void playProgramSometime().then(finish), 1000);
  }
}

/** The table's own keys: a save may hold any. */
function onlyKnown<T>(stored: Record<string, T> | undefined, table: object): Record<string, T> {
  return Object.fromEntries(Object.entries(stored ?? {}).filter(([key]) => Object.hasOwn(table, key)));
}

function adoptEarlyStarterData(gameData: GameData, save: SystemSaveData): void {
  const { starterData } = gameData;
  for (const [species, moveset] of Object.entries(onlyKnown(save.starterMoveData, starterData))) {
    starterData[Number(species)]!.moveset = moveset;
  }
  for (const [species, eggMoves] of Object.entries(onlyKnown(save.starterEggMoveData, starterData))) {
    starterData[Number(species)]!.eggMoves = eggMoves;
  }
  gameData.migrateStarterAbilities(save, starterData);
  for (const species of Object.keys(starterData)) {
    addStarterCandyFromBestiary(starterData[Number(species)]!, save.bestiaryData[Number(species) as SpeciesId]);
  }
}

/** Answers why the save should be written again. */
function applyPtEconomy(gameData: GameData, save: SystemSaveData): string[] {
  const reasons: string[] = [];
  gameData.pt = save.pt || 0;
  if (gameData.pt > MAX_PT || gameData.pt < 0 || !Number.isFinite(gameData.pt)) {
    console.warn("PT balance out of range:", gameData.pt);
    gameData.pt = 0;
    reasons.push("PT值被重置");
  }
  gameData.pt = overridden("PT balance", Overrides.PT_BALANCE_OVERRIDE, MAX_OVERRIDDEN_PT) ?? gameData.pt;

  gameData.ptShop = save.ptShop ?? { date: "", offers: [] };
  gameData.dailyQuests = save.dailyQuests ?? { date: "", quests: [] };
  const today = getBeijingBusinessDayString();
  const { weekString, date } = gameData.ptShop;
  const questDate = gameData.dailyQuests.date;
  ensureDailyQuestsUpToDate(gameData);
  if (weekString !== today || date !== today) {
    reasons.push("PT商店更新");
  }
  if (questDate !== today) {
    reasons.push("每日任务更新");
  }
  return reasons;
}

function applyPtMode(gameData: GameData, save: SystemSaveData): void {
  const stones = Overrides.PT_JUEXING_STONE_COUNT_OVERRIDE;
  const data = save.ptSoudacheData;
  if (data) {
    gameData.ptSoudacheData = data;
    const given = overridden("stones", stones, MAX_STONES);
    data.juexingStoneCount = given ?? (typeof data.juexingStoneCount === "number" ? data.juexingStoneCount : 0);
    for (const key of ["constellations", "constellationChoices", "constellationModes"] as const) {
      if (!data[key] || typeof data[key] !== "object") {
        data[key] = {};
      }
    }
  } else {
    const fresh = gameData.initPtSoudacheData();
    fresh.juexingStoneCount = stones > 0 ? Math.min(stones, MAX_STONES) : fresh.juexingStoneCount;
  }
}

/** A developer's value within its limit; nothing when none is set. */
function overridden(what: string, value: number, limit: number): number | undefined {
  if (value > 0 && value <= limit) {
    return value;
  }
  if (value) {
    console.warn(`Ignoring the override of ${what}: ${value}`);
  }
  return undefined;
}

/** Throws when the text is no system save. */
export function parseSystemData(text: string): SystemSaveData {
  const save = JSON.parse(text) as SystemSaveData;
  if (typeof save.timestamp !== "number" || typeof save.gameVersion !== "string" || !save.bestiaryData) {
    throw new Error("Not a system save");
  }
  reviveAttrs(save);
  repairSystemData(save);
  save.gameStats &&= new GameStats(save.gameStats);
  save.eggs = (save.eggs ?? []).map((egg) => new EggData(egg));
  return save;
}

export function isUnlocked(gameData: GameData, unlockable: Unlockables): boolean {
  return Overrides.ITEM_UNLOCK_OVERRIDE.includes(unlockable) || !!gameData.unlocks[unlockable];
}

export function getEryouData(gameData: GameData): EryouData {
  if (!isRecord(gameData.eryouData)) {
    gameData.eryouData = createDefaultEryouData();
  } else if (!gameData.eryouDataNormalized) {
    repairEryouData(gameData.eryouData);
  }
  gameData.eryouDataNormalized = true;
  return gameData.eryouData;
}
