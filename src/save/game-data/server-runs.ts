import { GameDataType } from "../../core/enums/save";
import { guarded } from "../../core/guarded";
import { clientSessionId } from "../account";
import { type ClearAnswer, isUnanswered } from "../api/savedata-api";
import type { GameData } from "../game-data";
import { noteRefusal } from "../out-of-date";
import type { Player } from "../player";
import {
  type Copy,
  countBattles,
  getSavesUnderWay,
  isOwnState,
  keepUnderWay,
  noteHeld,
  noteOn,
  type SaveState,
  sendStates,
  toCopy,
} from "../server-copies";
import { readStored, slotKey, userKey } from "../storage";
import { SESSION_SLOTS } from "../storage-keys";
import { parseRun } from "./session-record";

// What the account server has of the runs, and what it is sent. Progress and runs must not grow apart there: another device
// would win waves again whose gains it has, or go on from waves that have brought nothing.

/** Nobody knows what is in the slot, so it must not pass for an empty one. */
export class SlotUnreachableError extends Error {}

type RunCopy = [slot: number, run: Copy];

/** The text of the server's run; nothing when the slot is empty. Rejects when the server does not say. */
export async function askForSession({ api }: Player, slotId: number): Promise<string | null> {
  const answer = await api.savedata.session.get({ slot: slotId, clientSessionId });
  if (answer === null) {
    throw new SlotUnreachableError(`The server does not say what is in slot ${slotId}`);
  }
  if (!answer.startsWith("{")) {
    console.log(`Slot ${slotId} holds no session:`, answer);
    return null;
  }
  return answer;
}

/**
 * Brings the server the progress, and with it every run that has gone on or ended since the server heard of it. The run that
 * is `played` comes along in any case. The answer is that to the progress: the other runs follow by themselves.
 */
export function sendProgress(gameData: GameData, system: Copy, played?: RunCopy): Promise<string> {
  const { player } = gameData;
  const { savedata } = player.api;
  const [first, ...others] = new Map([...(played ? [played] : []), ...findNewRuns(gameData)]);
  const states: SaveState[] = [[userKey(player, GameDataType.SYSTEM), system.timestamp, countBattles(system)]];
  if (first) {
    states.push([slotKey(player, first[0]), first[1].timestamp]);
  }
  const sent = sendStates(player, states, () =>
    first ? savedata.updateAll(writeBody(system, first)) : savedata.system.update({ clientSessionId }, system.text),
  );
  const sendOthers = others.map((run) => prepareRun(gameData, run));
  const followUp = async (): Promise<void> => {
    if (!(await sent)) {
      await Promise.all(sendOthers.map((send) => send()));
      finishClearing(gameData);
    }
  };
  void keepUnderWay(player, followUp());
  return sent;
}

/** Both are JSON already. */
function writeBody(system: Copy, [sessionSlotId, session]: RunCopy): string {
  const others = JSON.stringify({ sessionSlotId, clientSessionId });
  return `{"system":${system.text},"session":${session.text},${others.slice(1)}`;
}

/** Should the run have gone on by then, or be over, it waits for the next progress, or would overtake it. */
function prepareRun(gameData: GameData, [slot, run]: RunCopy): () => Promise<unknown> {
  const key = slotKey(gameData.player, slot);
  const stored = localStorage.getItem(key);
  return async () => localStorage.getItem(key) === stored && sendRun(gameData, slot, run);
}

export function sendRun(gameData: GameData, slot: number, { text, timestamp }: Copy): Promise<string> {
  const { player, trainerId, secretId } = gameData;
  const query = { slot, trainerId, secretId, clientSessionId };
  const update = (): Promise<string> => player.api.savedata.session.update(query, text);
  return sendStates(player, [[slotKey(player, slot), timestamp]], update);
}

/** Without those that nobody could go on with: the server may have a sound copy. */
function findNewRuns(gameData: GameData): RunCopy[] {
  const { player, failedRuns } = gameData;
  return SESSION_SLOTS.flatMap((slot): RunCopy[] => {
    const key = slotKey(player, slot);
    const stored = localStorage.getItem(key);
    if (!stored || failedRuns.get(slot) === stored) {
      return [];
    }
    const read = (): RunCopy[] => {
      const run = toCopy(readStored(key))!;
      if (run.timestamp === noteOn(player, key).held) {
        return [];
      }
      parseRun(gameData, run.text);
      return [[slot, run]];
    };
    return guarded(`The run in slot ${slot} stays on the device:`, read, []);
  });
}

export function isEnded(player: Player, slotId: number): boolean {
  const key = slotKey(player, slotId);
  return !localStorage.getItem(key) && !!noteOn(player, key).isEnded;
}

/** Nothing when the server does not answer. */
export async function clearOnServer(
  gameData: GameData,
  slotId: number,
  session: string,
): Promise<ClearAnswer | undefined> {
  const query = { slot: slotId, trainerId: gameData.trainerId, clientSessionId };
  const answer = await gameData.player.api.savedata.session.clear(query, session);
  if (answer.error && isUnanswered(answer.error)) {
    return undefined;
  }
  if (answer.error) {
    noteRefusal(gameData, answer.error);
  }
  return answer;
}

/** Sees to it that the server no longer has the runs that were ended on this device. */
export function finishClearing(gameData: GameData): void {
  const { player } = gameData;
  SESSION_SLOTS.filter((slot) => isEnded(player, slot)).forEach((slot) => void finishClearingSlot(gameData, slot));
}

async function finishClearingSlot(gameData: GameData, slotId: number): Promise<void> {
  const { player } = gameData;
  const key = slotKey(player, slotId);
  const left = await askForSession(player, slotId)
    .then(toCopy)
    .catch(() => undefined);
  if (left === undefined || !isEnded(player, slotId)) {
    return;
  }
  if (left && !isOwnState(player, key, left.timestamp)) {
    // Another device has put a run there since.
    noteHeld(player, key, left.timestamp);
    return;
  }
  const isGone = !left || (await clearOnServer(gameData, slotId, left.text))?.success;
  // A save that is still on its way may bring the run back.
  if (isGone && isEnded(player, slotId) && !getSavesUnderWay(player).length) {
    noteHeld(player, key, undefined);
  }
}
