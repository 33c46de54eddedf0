import { guarded } from "../../core/guarded";
import { t } from "../../core/text/i18n";
import { clientSessionId } from "../account";
import { type ClearAnswer, isUnanswered } from "../api/savedata-api";
import type { GameData } from "../game-data";
import { noteRefusal, stampSaves } from "../out-of-date";
import type { Player } from "../player";
import {
  type Copy,
  countBattles,
  getSavesUnderWay,
  hasArrived,
  keepUnderWay,
  noteHeld,
  noteOn,
  type SaveState,
  sendStates,
  toCopy,
} from "../server-copies";
import { keepReplacedCopy, readStored, retireStored, slotKey, systemKey, watchStored } from "../storage";
import { SESSION_SLOTS } from "../storage-keys";
import { chooseRun, isBack, type Side } from "../which-copy";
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
  const states: SaveState[] = [[systemKey(player), system.timestamp, countBattles(system)]];
  if (first) {
    states.push([slotKey(player, first[0]), first[1].timestamp]);
  }
  const sent = sendStates(player, states, () =>
    first ? savedata.updateAll(writeBody(system, first)) : savedata.system.update({ clientSessionId }, system.text),
  );
  // Should one have gone on by then, or be over, it waits for the next progress, or would overtake it.
  const sendOthers = others.map(([slot, run]) => {
    const isUntouched = watchStored(slotKey(player, slot));
    return async () => isUntouched() && sendRun(gameData, slot, run);
  });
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
      if (hasArrived(player, key, run.timestamp)) {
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

/** What the server has in each slot of which the device has its own idea. Rejects when it does not say. */
export function fetchRivalRuns(player: Player): Promise<[slot: number, copy: Copy | null][]> {
  const slots = SESSION_SLOTS.filter((slot) => localStorage.getItem(slotKey(player, slot)) || isEnded(player, slot));
  return Promise.all(slots.map(async (slot) => [slot, toCopy(await askForSession(player, slot))]));
}

/** Another device has played. `progress`: whose counts, if the other's was lost. */
export function settleRun(gameData: GameData, slot: number, server: Copy | null, progress?: Side): void {
  const { player } = gameData;
  const key = slotKey(player, slot);
  if (!localStorage.getItem(key)) {
    if (!server || isBack(player, key, server, progress)) {
      noteHeld(player, key, server?.timestamp);
    }
    return;
  }
  // A damaged one is dealt with when the slot is read.
  const device = guarded(`The run in slot ${slot} can't be compared:`, () => toCopy(readStored(key)), null);
  if (!device) {
    return;
  }
  const { winner, hasLoss, isSetBack } = chooseRun(player, key, device, server, progress);
  const loser = winner === "device" ? server : device;
  if (loser && (hasLoss || isSetBack)) {
    keepReplacedCopy(key, loser.text);
    const replaced = winner === "device" ? "menu:otherRunReplaced" : "menu:ownRunReplaced";
    gameData.notices.add(t(hasLoss ? replaced : "menu:runSetBack", { slot: slot + 1 }));
  }
  if (winner === "server" && device.timestamp !== server?.timestamp) {
    retireStored(key);
    stampSaves(player);
  }
  noteHeld(player, key, server?.timestamp);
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
  if (left && isBack(player, key, left)) {
    noteHeld(player, key, left.timestamp);
    return;
  }
  const isGone = !left || (await clearOnServer(gameData, slotId, left.text))?.success;
  // A save that is still on its way may bring the run back.
  if (isGone && isEnded(player, slotId) && !getSavesUnderWay(player).length) {
    noteHeld(player, key, undefined);
  }
}
