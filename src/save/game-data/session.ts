import { appVersion } from "../../core/version";
import { ArenaData } from "../records/arena-data";
import { BattleType } from "../../core/enums/battle";
import { beforeTimeout } from "../sync";
import { bypassLogin } from "../../core/standalone";
import { ChallengeData } from "../records/challenge-data";
import { clientSessionId, loggedInUser, updateUserInfo } from "../account";
import { CritterData } from "../critter-data";
import type { GameData } from "../game-data";
import { GameDataType } from "../../core/enums/save";
import { getTalentSaveData } from "../../talents/save-data";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { ModifierData } from "../records/modifier-data";
import { MysteryEncounterSaveData } from "../../encounters/save-data";
import { NO_ANSWER } from "../api/savedata-api";
import { applySessionVersionMigration } from "../migration/session";
import { readStored, StorageFullError, userKey, writeStored } from "../storage";
import { reloadWhenOutOfDate } from "../out-of-date";
import type { SessionSaveData } from "../records/session-save-data";
import { toSaveJson } from "../encoding";
import { TrainerData } from "../records/trainer-data";
import { vantrelApi } from "../api/vantrel-api";

const slotKey = (slot: number): string => userKey(GameDataType.SESSION, slot);

export function getSessionSaveData(): SessionSaveData {
  const scene = globalScene;
  const { arena, gameMode } = scene;
  const battle = scene.currentBattle!;
  return {
    seed: scene.seed,
    playTime: scene.sessionPlayTime ?? 0,
    gameMode: gameMode.modeId,
    party: scene
      .getPlayerParty()
      .filter((critter) => !critter.customCritterData.isGuest)
      .map((critter) => new CritterData(critter)),
    enemyParty: scene.getEnemyParty().map((critter) => new CritterData(critter)),
    modifiers: scene.modifiers.map((modifier) => new ModifierData(modifier, true)),
    enemyModifiers: scene.enemyModifiers.map((modifier) => new ModifierData(modifier, false)),
    arena: new ArenaData(arena),
    snareballCounts: scene.snareballCounts,
    money: Math.floor(scene.money),
    score: scene.score,
    waveIndex: battle.waveIndex,
    battleType: battle.battleType,
    trainer: battle.battleType === BattleType.TRAINER ? new TrainerData(battle.trainer!) : null,
    gameVersion: appVersion,
    timestamp: Date.now(),
    challenges: gameMode.challenges.map((challenge) => new ChallengeData(challenge)),
    mysteryEncounterType: battle.mysteryEncounter?.encounterType ?? -1,
    mysteryEncounterSaveData: scene.mysteryEncounterSaveData,
    playerFaints: arena.playerFaints,
    moreMoneyLessMoneyBonus: scene._moreMoneyLessMoneyBonus || 0,
    ...(gameMode.isEryou && scene.eryouSession ? { eryouSession: scene.eryouSession } : {}),
    ...(gameMode.isPtSoudache ? getPtModeFields() : {}),
    ...(scene.sessionName ? { name: scene.sessionName } : {}),
  };
}

function getPtModeFields(): Partial<SessionSaveData> {
  const scene = globalScene;
  return {
    ptSoudacheEarned: scene.ptSoudacheEarned,
    ptSoudacheStartingItems: Object.entries(scene.ptSoudacheStartingItems),
    ptSoudacheRetreatFloors: scene.ptSoudacheRetreatFloors,
    ptSoudachePassiveEnabled: scene.ptSoudachePassiveEnabled,
    ptSoudacheNoRetreatMode: scene.ptSoudacheNoRetreatMode,
    dynamicBalanceEnabled: scene.gameMode.hasDynamicBalance,
    talentSystemData: guarded("Talents can't be saved:", getTalentSaveData, undefined),
  };
}

/** Rejects when there is something that can't be read. */
export async function getSession(slotId: number): Promise<SessionSaveData | null> {
  if (slotId < 0) {
    return null;
  }
  const key = slotKey(slotId);
  if (bypassLogin || localStorage.getItem(key)) {
    const text = readStored(key);
    return text ? parseSessionData(text) : null;
  }
  const answer = await vantrelApi.savedata.session.get({ slot: slotId, clientSessionId });
  if (!answer?.startsWith("{")) {
    console.log(`Slot ${slotId} holds no session:`, answer);
    return null;
  }
  guarded("The session can't be kept on the device:", () => writeStored(key, answer), undefined);
  return parseSessionData(answer);
}

type StoredItem = ConstructorParameters<typeof ModifierData>[0] & { className: string; stackCount: number };

const items = (stored: StoredItem[] | null, player: boolean): ModifierData[] =>
  (stored ?? []).map((item) => {
    if (item.className === "ExpBalanceModifier") {
      item.stackCount = Math.min(item.stackCount, 4);
    }
    return new ModifierData(item, player);
  });

const revivers: Record<string, (value: any) => unknown> = {
  party: (party: CritterData[] | null) => (party ?? []).map((critter) => new CritterData(critter)),
  enemyParty: (party: CritterData[] | null) => (party ?? []).map((critter) => new CritterData(critter)),
  trainer: (trainer) => (trainer ? new TrainerData(trainer) : null),
  modifiers: (stored) => items(stored, true),
  enemyModifiers: (stored) => items(stored, false),
  arena: (arena) => new ArenaData(arena),
  challenges: (challenges: ChallengeData[] | null) => (challenges ?? []).map((data) => new ChallengeData(data)),
  mysteryEncounterSaveData: (data) => new MysteryEncounterSaveData(data),
};

export function parseSessionData(text: string): SessionSaveData {
  const session = JSON.parse(text, (key, value: unknown) =>
    Object.hasOwn(revivers, key) ? revivers[key]!(value) : value,
  ) as SessionSaveData;
  applySessionVersionMigration(session);
  return session;
}

export async function renameSession(gameData: GameData, slotId: number, name: string): Promise<[success: boolean]> {
  if (slotId < 0) {
    return [false];
  }
  if (!name) {
    return [true];
  }
  const session = await getSession(slotId);
  if (!session) {
    return [false];
  }
  session.name = name;
  session.timestamp++;
  const text = toSaveJson(session);
  if (!bypassLogin) {
    const { trainerId, secretId } = gameData;
    const query = { slot: slotId, trainerId, secretId, clientSessionId };
    if (await vantrelApi.savedata.session.update(query, text)) {
      return [false];
    }
  }
  try {
    writeStored(slotKey(slotId), text);
  } catch (error) {
    console.error("The session can't be renamed:", error);
    return [false];
  }
  if (!bypassLogin) {
    await updateUserInfo();
  }
  return [true];
}

/** The account's last run is no longer in its slot. */
function forget(slotId: number): void {
  if (loggedInUser) {
    loggedInUser.lastSessionSlot = -1;
  }
  localStorage.removeItem(slotKey(slotId));
}

export async function deleteSession(slotId: number): Promise<boolean> {
  if (bypassLogin) {
    localStorage.removeItem(slotKey(slotId));
    await updateUserInfo();
    return true;
  }
  await updateUserInfo();
  const error = await vantrelApi.savedata.session.delete({ slot: slotId, clientSessionId });
  if (error) {
    reloadWhenOutOfDate(error);
    console.error(error);
    return false;
  }
  forget(slotId);
  return true;
}

export async function tryClearSession(
  gameData: GameData,
  slotId: number,
): Promise<[success: boolean, newClear: boolean]> {
  if (bypassLogin) {
    localStorage.removeItem(slotKey(slotId));
    await updateUserInfo();
    return [true, true];
  }
  const query = { slot: slotId, trainerId: gameData.trainerId, clientSessionId };
  const { error, success } = await vantrelApi.savedata.session.clear(query, toSaveJson(getSessionSaveData()));
  if (error) {
    reloadWhenOutOfDate(error);
    console.error(error);
  } else {
    forget(slotId);
  }
  await updateUserInfo();
  return error ? [false, false] : [true, !!success];
}

/** A daily run counts once for each seed. */
export async function offlineNewClear(): Promise<boolean> {
  if (!globalScene.gameMode.isDaily) {
    return true;
  }
  const stored = localStorage.getItem("daily");
  const seeds = stored ? (JSON.parse(decodeURIComponent(atob(stored))) as string[]) : [];
  if (seeds.includes(globalScene.seed)) {
    return false;
  }
  seeds.push(globalScene.seed);
  localStorage.setItem("daily", btoa(encodeURIComponent(JSON.stringify(seeds))));
  return true;
}

/**
 * Saves run and progress together on the device; with `sync` also on the server. The last two arguments take what is
 * stored in place of the live state.
 */
export async function saveAll(
  gameData: GameData,
  skipAccountCheck: boolean,
  sync: boolean,
  storedSession: boolean,
  storedSystem: boolean,
): Promise<boolean> {
  if (!skipAccountCheck) {
    await updateUserInfo();
  }
  const icon = globalScene.ui.savingIcon;
  if (sync) {
    icon.show();
  }
  try {
    const texts = {
      system: storedSystem ? stored(userKey(GameDataType.SYSTEM)) : toSaveJson(gameData.getSystemSaveData()),
      session: storedSession ? stored(slotKey(globalScene.sessionSlotId)) : toSaveJson(getSessionSaveData()),
    };
    writeStored(userKey(GameDataType.SYSTEM), texts.system);
    writeStored(slotKey(globalScene.sessionSlotId), texts.session);
    if (!bypassLogin && sync) {
      return await synchronise(texts);
    }
    return (await beforeTimeout(gameData.verify())) ?? true;
  } catch (error) {
    console.error("Could not write savedata to localStorage!", error);
    gameData.lastSaveError = error instanceof StorageFullError ? error.message : null;
    return false;
  } finally {
    icon.hide();
  }
}

function stored(key: string): string {
  const text = readStored(key);
  if (!text) {
    throw new Error(`${key} is missing`);
  }
  return text;
}

async function synchronise({ system, session }: { system: string; session: string }): Promise<boolean> {
  const others = JSON.stringify({ sessionSlotId: globalScene.sessionSlotId, clientSessionId });
  // Both are JSON already.
  const answer = await beforeTimeout(
    vantrelApi.savedata.updateAll(`{"system":${system},"session":${session},${others.slice(1)}`),
  );
  globalScene.lastSavePlayTime = 0;
  if (answer === undefined || answer === NO_ANSWER) {
    console.warn("saveAll sync timed out (server not reachable?)");
    return true;
  }
  if (answer) {
    reloadWhenOutOfDate(answer);
    console.error(answer);
  }
  return !answer;
}
