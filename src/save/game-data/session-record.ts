import { BattleType } from "../../core/enums/battle";
import { GameModes } from "../../core/enums/run";
import { isNeededGuest } from "../../battle/line-up";
import { tell } from "../../battle/moments";
import { globalScene } from "../../core/global-scene";
import { appVersion } from "../../core/version";
import { MysteryEncounterSaveData } from "../../encounters/save-data";
import { getGameMode } from "../../run/game-mode/modes";
import { getLastWave } from "../../run/game-mode/rules";
import { storeFields } from "../../run/saved-fields";
import { CritterData } from "../critter-data";
import type { GameData } from "../game-data";
import { applySessionVersionMigration } from "../migration/session";
import { ArenaData } from "../records/arena-data";
import { ChallengeData } from "../records/challenge-data";
import { ModifierData } from "../records/modifier-data";
import { repairSession } from "../records/session-repair";
import type { SessionSaveData } from "../records/session-save-data";
import { TrainerData } from "../records/trainer-data";

export function getSessionSaveData(): SessionSaveData {
  const scene = globalScene;
  const { arena, gameMode } = scene;
  const battle = scene.currentBattle!;
  const save: SessionSaveData = {
    seed: scene.seed,
    gameMode: gameMode.modeId,
    party: scene
      .getPlayerParty()
      .filter((critter) => !critter.customCritterData.isGuest || isNeededGuest(critter))
      .map((critter) => new CritterData(critter)),
    enemyParty: scene.getEnemyParty().map((critter) => new CritterData(critter)),
    modifiers: scene.modifiers.map((modifier) => new ModifierData(modifier, true)),
    enemyModifiers: scene.enemyModifiers.map((modifier) => new ModifierData(modifier, false)),
    arena: new ArenaData(arena),
    snareballCounts: scene.snareballCounts,
    money: Math.floor(scene.money),
    waveIndex: battle.waveIndex,
    battleType: battle.battleType,
    trainer: battle.battleType === BattleType.TRAINER ? new TrainerData(battle.trainer!) : null,
    gameVersion: appVersion,
    timestamp: scene.player.now(),
    challenges: gameMode.challenges.map((challenge) => new ChallengeData(challenge)),
    mysteryEncounterType: battle.mysteryEncounter?.encounterType ?? -1,
    mysteryEncounterSaveData: scene.mysteryEncounterSaveData,
    playerFaints: arena.playerFaints,
    ...(scene.eryouSession ? { eryouSession: scene.eryouSession } : {}),
    ...(gameMode.isDaily ? { waveCycleOffset: scene.waveCycleOffset } : {}),
    ...(gameMode.earnsPt ? getPtModeFields() : {}),
    ...storeFields(scene.run, !!gameMode.earnsPt),
  };
  tell("runStored", { save });
  return save;
}

function getPtModeFields(): Partial<SessionSaveData> {
  const scene = globalScene;
  return {
    ptSoudacheStartingItems: Object.entries(scene.ptSoudacheStartingItems),
    dynamicBalanceEnabled: scene.gameMode.hasDynamicBalance,
  };
}

type StoredItem = ConstructorParameters<typeof ModifierData>[0] & { className: string; stackCount: number };

const items = (stored: StoredItem[] | null, player: boolean): ModifierData[] =>
  (stored ?? []).map((item) => {
    if (item.className === "ExpBalanceModifier") {
      item.stackCount = Math.min(item.stackCount, 4);
    }
    return new ModifierData(item, player);
  });

const revivers: Record<string, (value: never) => unknown> = {
  party: (party: CritterData[] | null) => (party ?? []).map((critter) => new CritterData(critter)),
  enemyParty: (party: CritterData[] | null) => (party ?? []).map((critter) => new CritterData(critter)),
  trainer: (trainer) => (trainer ? new TrainerData(trainer) : null),
  modifiers: (stored) => items(stored, true),
  enemyModifiers: (stored) => items(stored, false),
  arena: (arena) => new ArenaData(arena),
  challenges: (challenges: ChallengeData[] | null) => (challenges ?? []).map((data) => new ChallengeData(data)),
  mysteryEncounterSaveData: (data) => new MysteryEncounterSaveData(data),
};

/** Beyond its last wave a run would go on for ever, or pass for a victory. */
function isWaveOf({ waveIndex, gameMode, dynamicBalanceEnabled }: SessionSaveData): boolean {
  const modeId = gameMode ?? GameModes.CLASSIC;
  if (!(modeId in GameModes)) {
    // Whoever loads it says what is wrong.
    return true;
  }
  const mode = getGameMode(modeId);
  mode.hasDynamicBalance ||= !!dynamicBalanceEnabled;
  return typeof waveIndex === "number" && waveIndex <= getLastWave(mode);
}

/** Throws also when nobody could go on with the run. */
export function parseRun(gameData: GameData, text: string): SessionSaveData {
  const session = gameData.parseSessionData(text);
  if (!session.party.length) {
    throw new Error("A run without a party would be lost at once");
  }
  if (session.battleType !== BattleType.MYSTERY_ENCOUNTER && !session.enemyParty.length) {
    throw new Error("A wave without an enemy could never be won");
  }
  return session;
}

/** Throws when the text is no session save. */
export function parseSessionData(text: string): SessionSaveData {
  const session = JSON.parse(text, (key, value: unknown) =>
    Object.hasOwn(revivers, key) ? revivers[key]!(value as never) : value,
  ) as SessionSaveData;
  if (!session.party || !session.arena || !isWaveOf(session)) {
    throw new Error("Not a session save");
  }
  repairSession(session);
  applySessionVersionMigration(session);
  return session;
}
