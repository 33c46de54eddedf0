import { BestiaryAttr } from "../core/bestiary-attr";
import type { BestiaryEntry, StarterDataEntry, SystemSaveData } from "./records/system-save-data";
import type { CritterSpecies } from "../data/species/critter-species";
import * as savings from "../pt/savings";
import type { DailyQuestsData, PtShopData, PtSoudacheData } from "../pt/records";
import type { Egg } from "../eggs/egg";
import type { EryouData } from "../eryou/save/eryou-data";
import { GameStats } from "./game-stats";
import type { SessionSaveData } from "./records/session-save-data";
import type { SpeciesId } from "../core/enums/species-id";
import type { Unlockables } from "../core/enums/save";
import { estimateLocalStorageUsage, safeWriteLocalStorage } from "./storage";
import type { Critter } from "../field/critter";
import type { GameDataType } from "../core/enums/save";
import type { InputDevice } from "../core/enums/button";
import type { MoveId } from "../core/enums/move-id";
import type { Nature } from "../core/enums/creature";
import type { Player } from "./player";
import type { PlayerGender } from "../core/enums/settings";
import type { Tutorial } from "../core/enums/ui";
import * as bestiary from "./collection/bestiary";
import * as dailyStarters from "./collection/daily-starters";
import * as eggMoves from "./collection/egg-moves";
import * as starters from "./collection/starters";
import * as files from "./game-data/files";
import * as history from "./game-data/run-history";
import * as session from "./game-data/session";
import * as sessionLoad from "./game-data/session-load";
import * as sessionRecord from "./game-data/session-record";
import * as system from "./game-data/system";
import * as systemRecord from "./game-data/system-record";
import * as preferences from "./preferences";

/** The player's progress outside runs, and the saves of the runs. */
export class GameData {
  trainerId: number;
  secretId: number;
  /** Absent until the player has chosen. */
  gender?: PlayerGender;
  bestiaryData: Record<number, BestiaryEntry>;
  /** The fresh entries; fills gaps of the first save that is loaded. */
  defaultBestiaryData: Record<number, BestiaryEntry> | null = null;
  starterData: Record<number, StarterDataEntry>;
  gameStats = new GameStats();
  unlocks: Record<number, boolean>;
  achvUnlocks: Record<string, number> = {};
  voucherUnlocks: Record<string, number> = {};
  voucherCounts: Record<number, number>;
  eggs: Egg[] = [];
  eggPity = [0, 0, 0, 0];
  unlockPity = [0, 0, 0, 0];
  pt = 0;
  ptShop: PtShopData;
  dailyQuests: DailyQuestsData;
  talentCodexDiscovered: string[] = [];
  ptSoudacheData?: PtSoudacheData;
  eryouData?: EryouData;
  eryouDataNormalized = false;
  importingData = false;
  /** Another page has taken the save over: nothing is written until it has been loaded again. */
  isOutOfDate = false;
  /** By slot, what stood there when the page failed to take it up. */
  readonly failedRuns = new Map<number, string>();
  /** What went wrong with a save, until the player has been told. */
  readonly notices = new Set<string>();

  /** A player's own, whom nobody else's save can become. */
  constructor(readonly player: Player) {
    const fresh = systemRecord.freshFields();
    this.trainerId = fresh.trainerId;
    this.secretId = fresh.secretId;
    this.unlocks = fresh.unlocks;
    this.voucherCounts = fresh.voucherCounts;
    this.ptShop = fresh.ptShop;
    this.dailyQuests = fresh.dailyQuests;
    this.bestiaryData = bestiary.initBestiaryData(this);
    this.starterData = starters.initStarterData();
  }

  // System save
  getSystemSaveData(): SystemSaveData { return systemRecord.getSystemSaveData(this); }
  saveSystem(): Promise<boolean> { return system.saveSystem(this); }
  loadSystem(): Promise<boolean> { return system.loadSystem(this); }
  initSystem(systemText: string): Promise<boolean> { return system.initSystem(this, systemText); }
  parseSystemData(text: string): SystemSaveData { return systemRecord.parseSystemData(text); }
  verify(who?: { plays?: boolean }): Promise<boolean> { return system.verify(this, who); }
  clearLocalData(): void { system.clearLocalData(this); }
  isUnlocked(unlockable: Unlockables): boolean { return systemRecord.isUnlocked(this, unlockable); }
  getEryouData(): EryouData { return systemRecord.getEryouData(this); }
  markEryouDataDirty(): void { this.eryouDataNormalized = false; }

  // Sessions
  getSessionSaveData(): SessionSaveData { return sessionRecord.getSessionSaveData(); }
  getSession(slotId: number): Promise<SessionSaveData | null> { return session.getSession(this, slotId); }
  /** The run to go on with. Its slot becomes the account's last one. */
  getLastSession(): Promise<SessionSaveData | null> { return session.getLastSession(this); }
  passOverRun(slotId: number): void { session.passOverRun(this, slotId); }
  /** Rebuilds the scene; rejects, with the scene untouched, when there is nothing to load. */
  loadSession(slotId: number, data?: SessionSaveData): Promise<boolean> { return sessionLoad.loadSession(this, slotId, data); }
  parseSessionData(text: string): SessionSaveData { return sessionRecord.parseSessionData(text); }
  renameSession(slotId: number, name: string): Promise<[success: boolean]> { return session.renameSession(this, slotId, name); }
  deleteSession(slotId: number): Promise<boolean> { return session.deleteSession(this, slotId); }
  tryClearSession(slotId: number): Promise<[success: boolean, newClear: boolean]> { return session.tryClearSession(this, slotId); }
  offlineNewClear(): Promise<boolean> { return session.offlineNewClear(); }
  saveAll(options?: session.SaveOptions): Promise<boolean> { return session.saveAll(this, options); }

  // Run history and files
  saveRunHistory(data: SessionSaveData, isVictory: boolean): Promise<boolean> { return history.saveRunHistory(this.player, data, isVictory); }
  getRunHistoryData(): Promise<history.RunHistoryData> { return history.getRunHistoryData(this.player); }
  clearLocalRunHistory(): number { return history.clearLocalRunHistory(this.player); }
  tryExportData(dataType: GameDataType, slotId = 0): Promise<boolean> { return files.tryExportData(this, dataType, slotId); }
  importData(dataType: GameDataType, slotId = 0): void { files.importData(this, dataType, slotId); }
  importDataFromString(dataType: GameDataType, slotId: number, fileText: string): void { files.processImportedFile(this, dataType, slotId, fileText); }
  importDataFromIncoming(fileText: string, fileName: string): Promise<void> { return files.importDataFromIncoming(this, fileText, fileName); }
  safeWriteLocalStorage(key: string, value: string): void { safeWriteLocalStorage(key, value); }
  getLocalStorageUsage(): { total: number; runHistory: number } { return estimateLocalStorageUsage(); }

  // Preferences
  saveSetting(key: string, valueIndex: number): boolean { return preferences.saveSetting(key, valueIndex); }
  loadSettings(): boolean { return preferences.loadSettings(); }
  saveControlSetting(device: InputDevice, storageKey: string, key: string, defaults: Record<string, number>, valueIndex: number): boolean { return preferences.saveControlSetting(device, storageKey, key, defaults, valueIndex); }
  loadGamepadSettings(): boolean { return preferences.loadGamepadSettings(); }
  saveMappingConfigs(deviceName: string, config: object): boolean { return preferences.saveMappingConfigs(deviceName, config); }
  loadMappingConfigs(): boolean { return preferences.loadMappingConfigs(); }
  resetMappingToFactory(): boolean { return preferences.resetMappingToFactory(); }
  getTutorialFlags(): Record<Tutorial, boolean> { return preferences.getTutorialFlags(); }
  saveTutorialFlag(tutorial: Tutorial, seen: boolean): boolean { return preferences.saveTutorialFlag(tutorial, seen); }
  getSeenDialogues(): Record<string, boolean> { return preferences.getSeenDialogues(); }
  saveSeenDialogue(dialogue: string): boolean { return preferences.saveSeenDialogue(dialogue); }

  // Bestiary
  setCritterSeen(critter: Critter, incrementCount = true, trainer = false): void { bestiary.setCritterSeen(this, critter, incrementCount, trainer); }
  setCritterCaught(critter: Critter, how?: bestiary.Catch): Promise<boolean> { return bestiary.setCritterCaught(this, critter, how); }
  setCritterSpeciesCaught(critter: Critter, species: CritterSpecies, how?: bestiary.Catch): Promise<boolean> { return bestiary.setCritterSpeciesCaught(this, critter, species, how); }
  consolidateBestiaryData(data: Record<number, BestiaryEntry>): void { bestiary.consolidateBestiaryData(this, data); }
  updateSpeciesBestiaryIvs(species: SpeciesId, ivs: number[]): void { bestiary.updateSpeciesBestiaryIvs(this, species, ivs); }
  unlockSpeciesNature(species: CritterSpecies, nature: Nature): void { bestiary.unlockSpeciesNature(this, species, nature); }
  isRootSpeciesUnlocked(species: CritterSpecies): boolean { return bestiary.isRootSpeciesUnlocked(this, species); }
  getSpeciesCount(predicate: (entry: BestiaryEntry) => boolean): number { return Object.values(this.bestiaryData).filter(predicate).length; }
  getStarterCount(predicate: (entry: BestiaryEntry) => boolean): number { return bestiary.getStarterCount(this, predicate); }
  getSpeciesDefaultBestiaryAttr(species: CritterSpecies, preferShiny = false): bigint { return bestiary.getSpeciesDefaultBestiaryAttr(this, species, preferShiny); }
  getSpeciesBestiaryAttrProps(species: CritterSpecies, attr: bigint): bestiary.BestiaryAttrProps { return bestiary.getSpeciesBestiaryAttrProps(species, attr); }
  getFormIndex(attr: bigint): number { return bestiary.getFormIndex(attr); }
  getFormAttr(formIndex: number): bigint { return BestiaryAttr.DEFAULT_FORM << BigInt(formIndex); }
  getBestiaryAttrLuck(attr: bigint): number { return bestiary.getBestiaryAttrLuck(attr); }
  getNaturesForAttr(natureAttr = 0): Nature[] { return bestiary.getNaturesForAttr(natureAttr); }
  getSpeciesDefaultNature(species: CritterSpecies): Nature { return bestiary.getSpeciesDefaultNature(this, species); }

  // Starters
  addStarterCandy(species: CritterSpecies, count: number): void { starters.addStarterCandy(this, species, count); }
  getStarterSpeciesDefaultAbilityIndex(species: CritterSpecies): number { return starters.getStarterSpeciesDefaultAbilityIndex(this, species); }
  getSpeciesStarterValue(species: SpeciesId): number { return starters.getSpeciesStarterValue(this, species); }
  incrementRibbonCount(critter: Critter, forStarter = false): number { return starters.incrementRibbonCount(this, critter, forStarter); }
  migrateStarterAbilities(systemData: SystemSaveData, initialStarterData?: Record<number, StarterDataEntry>): void { starters.migrateStarterAbilities(systemData, initialStarterData); }
  setEggMoveUnlocked(species: CritterSpecies, eggMoveIndex: number, words?: { showMessage?: boolean; prependSpeciesName?: boolean }): Promise<boolean> { return eggMoves.setEggMoveUnlocked(this, species, eggMoveIndex, words); }
  getEffectiveEggMoves(species: SpeciesId): MoveId[] { return eggMoves.getEffectiveEggMoves(this, species); }
  initPtSoudacheData(): PtSoudacheData { return dailyStarters.initPtSoudacheData(this); }
  getDailyStarters(): SpeciesId[] { return dailyStarters.getDailyStarters(this); }
  applyDailyStarters(): void { dailyStarters.applyDailyStarters(this); }
  checkPtSoudacheAbnormalCritter(species: SpeciesId, ivs?: number[]): string | null { return dailyStarters.checkPtSoudacheAbnormalCritter(this, species, ivs); }

  // PT
  addPt(amount: number): void { savings.addPt(this, amount); }
  trySpendPt(amount: number): boolean { return savings.trySpendPt(this, amount); }
}
