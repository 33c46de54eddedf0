import { GameDataType } from "../../core/enums/save";
import { guarded } from "../../core/guarded";
import { t } from "../../core/text/i18n";
import type { GameData } from "../game-data";
import { stampSaves } from "../out-of-date";
import type { Player } from "../player";
import type { SessionSaveData } from "../records/session-save-data";
import { type Copy, isOwnState, isSameState, noteHeld, noteOn, SYNC_WAVES, toCopy } from "../server-copies";
import { keepReplacedCopy, readStored, retireStored, slotKey, userKey } from "../storage";
import { SESSION_SLOTS } from "../storage-keys";
import { askForSession } from "./server-runs";

interface Verdict {
  winner: "device" | "server";
  /** The other copy holds play that the winner lacks. It has been kept aside, and the player must be told. */
  hasLoss: boolean;
}

/** Decides which copy of a save counts. Throws when the other has to be kept and there is no room for it. */
export function chooseCopy(player: Player, key: string, device: Copy, server: Copy | null): Verdict {
  if (server && isSameState(device.timestamp, server.timestamp)) {
    return { winner: "server", hasLoss: false };
  }
  const { held } = noteOn(player, key);
  if (server ? isOwnState(player, key, server.timestamp) : held === undefined) {
    return { winner: "device", hasLoss: false };
  }
  const isLater = !!server && device.timestamp > server.timestamp;
  if (device.timestamp === held && !isLater) {
    return { winner: "server", hasLoss: false };
  }
  const isDevice = isLater && !noteOn(player, userKey(player, GameDataType.SYSTEM)).isOvertaken;
  keepReplacedCopy(key, (isDevice ? server : device).text);
  return { winner: isDevice ? "device" : "server", hasLoss: true };
}

/**
 * Whether the device has only those waves more of the same run that the server was yet to hear of. After a longer silence
 * they are worth more than what they have brought.
 */
function hasJustGoneOn(device: Copy, server: Copy): boolean {
  const [later, earlier] = [device, server].map(({ text }) => {
    const { waveIndex = 0, party } = JSON.parse(text) as Partial<SessionSaveData>;
    return { waveIndex, members: (party ?? []).map(({ id }) => id) };
  });
  const waves = later!.waveIndex - earlier!.waveIndex;
  // The seed tells no daily run from another: it has a new one in each wave.
  return waves > 0 && waves <= SYNC_WAVES && later!.members.some((id) => earlier!.members.includes(id));
}

/** What the server has in each slot of which the device has its own idea. Rejects when it does not say. */
export function fetchRivalRuns(player: Player): Promise<[slot: number, copy: Copy | null][]> {
  const slots = SESSION_SLOTS.filter((slot) => {
    const key = slotKey(player, slot);
    return localStorage.getItem(key) || noteOn(player, key).isEnded;
  });
  return Promise.all(slots.map(async (slot) => [slot, toCopy(await askForSession(player, slot))]));
}

/** Another device has played. `isProgressLost`: its progress counts in place of what this one had earned. */
export function settleRun(gameData: GameData, slot: number, server: Copy | null, isProgressLost: boolean): void {
  const { player } = gameData;
  const key = slotKey(player, slot);
  if (!localStorage.getItem(key)) {
    // A run that was ended here is back when it went on elsewhere, or when what its end has brought is gone.
    if (isProgressLost || !server || !isOwnState(player, key, server.timestamp)) {
      noteHeld(player, key, server?.timestamp);
    }
    return;
  }
  // A damaged one is dealt with when the slot is read.
  const device = guarded(`The run in slot ${slot} can't be compared:`, () => toCopy(readStored(key)), null);
  if (!device) {
    return;
  }
  const { winner, hasLoss } = chooseCopy(player, key, device, server);
  const inform = (key: string): unknown => gameData.notices.add(t(key, { slot: slot + 1 }));
  // What its last waves have brought is gone. Played again, they bring it again.
  const isSetBack = isProgressLost && winner === "device" && !!server && hasJustGoneOn(device, server);
  if (isSetBack) {
    keepReplacedCopy(key, device.text);
    inform("menu:runSetBack");
  } else if (hasLoss) {
    inform(winner === "device" ? "menu:otherRunReplaced" : "menu:ownRunReplaced");
  }
  if (isSetBack || (winner === "server" && device.timestamp !== server?.timestamp)) {
    retireStored(key);
    stampSaves(player);
  }
  noteHeld(player, key, server?.timestamp);
}
