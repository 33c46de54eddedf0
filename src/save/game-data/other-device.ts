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

type Side = "device" | "server";

interface Verdict {
  winner: Side;
  /** The other copy holds play that the winner lacks. It has to be kept aside, and the player must be told. */
  hasLoss: boolean;
}

/** Whoever is more waves ahead than the server may lag behind. They take longer to win again than a purchase takes. */
const findLeader = (lead: number): Side | undefined =>
  Math.abs(lead) <= SYNC_WAVES ? undefined : lead > 0 ? "device" : "server";

/**
 * Decides which copy of a save counts: the one that has gone on alone, else the one far ahead, else the later. `lead`: how many
 * waves more the device has won.
 */
export function chooseCopy(player: Player, key: string, device: Copy, server: Copy | null, lead = 0): Verdict {
  if (server && isSameState(device.timestamp, server.timestamp)) {
    return { winner: "server", hasLoss: false };
  }
  const { held } = noteOn(player, key);
  if (server ? isOwnState(player, key, server.timestamp) : held === undefined) {
    return { winner: "device", hasLoss: false };
  }
  const isLater = !!server && device.timestamp > server.timestamp;
  if (device.timestamp === held) {
    return { winner: "server", hasLoss: false };
  }
  const isDevice = isLater && !noteOn(player, userKey(player, GameDataType.SYSTEM)).isOvertaken;
  return { winner: findLeader(lead) ?? (isDevice ? "device" : "server"), hasLoss: true };
}

/**
 * Where progress was lost, the run in a slot goes with the progress that counts: no wave brings its gains twice, and those that
 * are gone can be won again. Only who is far ahead in the same run keeps it all the same. `hasLoss`: one of two runs gives way.
 */
function chooseRun(progress: Side, device: Copy, server: Copy | null, hasLoss: boolean): Side | undefined {
  if (!server) {
    // What its end has brought is gone, too.
    return progress === "device" ? "device" : undefined;
  }
  if (isSameState(device.timestamp, server.timestamp)) {
    // Only its name may be newer there.
    return undefined;
  }
  const [own, other] = [device, server].map(({ text }) => {
    const { waveIndex = 0, party } = JSON.parse(text) as Partial<SessionSaveData>;
    return { waveIndex, members: (party ?? []).map(({ id }) => id) };
  });
  // The seed tells no daily run from another: it has a new one in each wave.
  if (own!.members.some((id) => other!.members.includes(id))) {
    return findLeader(own!.waveIndex - other!.waveIndex) ?? progress;
  }
  return hasLoss ? progress : undefined;
}

/** What the server has in each slot of which the device has its own idea. Rejects when it does not say. */
export function fetchRivalRuns(player: Player): Promise<[slot: number, copy: Copy | null][]> {
  const slots = SESSION_SLOTS.filter((slot) => {
    const key = slotKey(player, slot);
    return localStorage.getItem(key) || noteOn(player, key).isEnded;
  });
  return Promise.all(slots.map(async (slot) => [slot, toCopy(await askForSession(player, slot))]));
}

/** Another device has played. `progress`: whose counts, if the other's was lost. */
export function settleRun(gameData: GameData, slot: number, server: Copy | null, progress?: Side): void {
  const { player } = gameData;
  const key = slotKey(player, slot);
  if (!localStorage.getItem(key)) {
    // A run that was ended here is back when it went on elsewhere, or when what its end has brought is gone.
    if (progress === "server" || !server || !isOwnState(player, key, server.timestamp)) {
      noteHeld(player, key, server?.timestamp);
    }
    return;
  }
  // A damaged one is dealt with when the slot is read.
  const device = guarded(`The run in slot ${slot} can't be compared:`, () => toCopy(readStored(key)), null);
  if (!device) {
    return;
  }
  const { winner: newer, hasLoss } = chooseCopy(player, key, device, server);
  // What the server had may have gone back there with the other device's progress, to a state that this one has written.
  const isSetBack = newer === "device" && device.timestamp === noteOn(player, key).held;
  const counting = progress ?? (isSetBack ? "server" : undefined);
  const winner = (counting && chooseRun(counting, device, server, hasLoss)) ?? newer;
  const loser = winner === "device" ? server : device;
  if (loser && (hasLoss || winner !== newer)) {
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
