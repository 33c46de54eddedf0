import { BattleType } from "../core/enums/battle";
import { GameModes } from "../core/enums/run";
import { GameDataType } from "../core/enums/save";
import { BiomeId } from "../core/enums/world";
import { isRecord } from "../core/records/stored-values";
import { decrypt, encrypt } from "./encoding";
import type { GameData } from "./game-data";
import { applySystemVersionMigration } from "./migration/system";
import type { SessionSaveData } from "./records/session-save-data";

// What a save looks like outside the game, and what is believed of one that comes in.

export const SAVE_FILE_ENDING = ".vnsv";

/** In this order both ways: "$sa" and "$ca" must be gone before "$s" and "$c" are looked for. */
const bestiaryExportKeys = Object.entries({
  seenAttr: "$sa",
  caughtAttr: "$ca",
  natureAttr: "$na",
  seenCount: "$s",
  caughtCount: "$c",
  hatchedCount: "$hc",
  ivs: "$i",
  moveset: "$m",
  eggMoves: "$em",
  candyCount: "$x",
  friendship: "$f",
  abilityAttr: "$a",
  passiveAttr: "$pa",
  valueReduction: "$vr",
  classicWinCount: "$wc",
});

/** Shortens the keys of a system save or spells them out again. Either way it gets this player's ids. */
export function convertSystemDataStr(gameData: GameData, text: string, toExport = false): string {
  let converted = (toExport ? text : text.replaceAll("$pAttr", () => "$pa"))
    .replace(/"trainerId":\d+/g, `"trainerId":${gameData.trainerId}`)
    .replace(/"secretId":\d+/g, `"secretId":${gameData.secretId}`);
  for (const [long, short] of bestiaryExportKeys) {
    converted = toExport ? converted.replaceAll(long, () => short) : converted.replaceAll(short, long);
  }
  return converted;
}

export function toFileText(gameData: GameData, type: GameDataType, text: string): string {
  return encrypt(type === GameDataType.SYSTEM ? convertSystemDataStr(gameData, text, true) : text, false);
}

/** The text to be stored. Throws when the file is not a usable save of that kind. */
export function fromFileText(gameData: GameData, type: GameDataType, fileText: string): string {
  const plain = fromHex(decrypt(fileText, false)).trim();
  const text = type === GameDataType.SYSTEM ? convertSystemDataStr(gameData, plain) : plain;
  if (!isUsable(gameData, type, text)) {
    throw new Error(`Not a save of the kind ${GameDataType[type]}`);
  }
  // Of two copies the later one counts, and that is the one the player brings in now.
  return type === GameDataType.SYSTEM || type === GameDataType.SESSION
    ? JSON.stringify({ ...JSON.parse(text), timestamp: gameData.player.now() })
    : text;
}

/** What can't be read passes for progress, and is refused as that. */
export function kindOfFile(fileText: string): GameDataType {
  try {
    const save: unknown = JSON.parse(fromHex(decrypt(fileText, false)));
    if (isRecord(save) && save.party && save.enemyParty && save.timestamp) {
      return GameDataType.SESSION;
    }
    return isRunHistory(save) ? GameDataType.RUN_HISTORY : GameDataType.SYSTEM;
  } catch {
    return GameDataType.SYSTEM;
  }
}

/** Early files hold their bytes as pairs of digits. */
function fromHex(text: string): string {
  const digits = text.trim();
  if (/[^\da-f]/i.test(digits)) {
    return text;
  }
  return new TextDecoder().decode(Uint8Array.from(digits.match(/../g) ?? [], (pair) => Number.parseInt(pair, 16)));
}

function isUsable(gameData: GameData, type: GameDataType, text: string): boolean {
  switch (type) {
    case GameDataType.SYSTEM:
      return isUsableSystem(gameData, text);
    case GameDataType.SESSION:
      return isUsableSession(gameData.parseSessionData(text));
    case GameDataType.RUN_HISTORY:
      return isRunHistory(JSON.parse(text));
    default:
      return type === GameDataType.SETTINGS || type === GameDataType.TUTORIALS;
  }
}

/** One that the next start can't take would leave the player with no progress at all, and one full of gaps with little. */
function isUsableSystem(gameData: GameData, text: string): boolean {
  const save = gameData.parseSystemData(text);
  applySystemVersionMigration(save);
  save.eggs.forEach((egg) => egg.toEgg());
  const { bestiaryData, starterData, ...rest } = JSON.parse(text) as Record<string, unknown>;
  return (
    !!save.timestamp &&
    isTable(bestiaryData, ({ ivs }) => Array.isArray(ivs)) &&
    (!starterData || isTable(starterData)) &&
    [rest.eggPity, rest.unlockPity].every((list) => Array.isArray(list ?? [])) &&
    [rest.ptShop, rest.dailyQuests, rest.ptSoudacheData].every((record) => isRecord(record ?? {}))
  );
}

/** One that can't be played on must not take the place of a run that can. */
function isUsableSession(run: SessionSaveData): boolean {
  return (
    [run.timestamp, run.waveIndex].every((count) => Number.isInteger(count) && count > 0) &&
    typeof (run.seed ?? "") === "string" &&
    isMember(run.gameMode ?? GameModes.CLASSIC, GameModes) &&
    isMember(run.arena.biome, BiomeId) &&
    run.party.length > 0 &&
    (run.enemyParty.length > 0 || run.battleType === BattleType.MYSTERY_ENCOUNTER) &&
    [run.modifiers, run.enemyModifiers].every(Array.isArray) &&
    isRecord(run.snareballCounts)
  );
}

const isRunHistory = (save: unknown): boolean =>
  isTable(save, (run) => Object.keys(run).toSorted().join() === "entry,isFavorite,isVictory");

const isMember = (value: unknown, enumeration: object): boolean => typeof value === "number" && value in enumeration;

/** At least one record, and each under a number. */
function isTable(table: unknown, isFit: (row: Record<string, unknown>) => boolean = () => true): boolean {
  const rows = isRecord(table) ? Object.entries(table) : [];
  return rows.length > 0 && rows.every(([key, row]) => /^\d+$/.test(key) && isRecord(row) && isFit(row));
}
