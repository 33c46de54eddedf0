import type { Player } from "./player";
import type { SessionSaveData } from "./records/session-save-data";
import type { SystemSaveData } from "./records/system-save-data";
import { type Copy, countBattles, hasArrived, isFromElsewhere, isSameState, noteOn, SYNC_WAVES } from "./server-copies";
import { systemKey } from "./storage";

// Which copy of a save counts? Each device plays on from what it has stored, and the account's server hears of that now and
// then. When the progress is loaded, the device's copy is compared with the server's. If another device has saved there since,
// so is each run. What counts depends on who has gone on since the two copies were the same:
//
//   nobody          the server's: a run may have a new name there
//   this device     the device's
//   another device  the server's: no run, if it was deleted there
//   both            the progress that is far ahead, else the later; the later run, or none, if it was deleted there
//
// With "both" something is lost: the copy that gives way is kept aside, and the player is told. If that was progress, the runs
// go with the progress that counts, for no wave may bring its gains twice, and those that are gone can be won again:
//
//   the same run on both       the copy that is far ahead, else that of the progress that counts
//   another run on the server  that of the progress that counts, if both have gone on; else as above
//   none on the server         the device's, if its progress counts; else as above
//   none here, where it ended  it is back if the server's progress counts; else only if another device has gone on with it
//
// A run of which the server has an earlier copy again has come back there with another device's progress, and goes with that.
// The tabs of one browser share what is stored, and have nothing to compare: see out-of-date.ts.

export type Side = "device" | "server";

interface Verdict {
  winner: Side;
  /** The other copy holds play that the winner lacks. */
  hasLoss: boolean;
}

export type ProgressCopy = Copy & { save: SystemSaveData };

/** `before`: how many battles the account had when this device last heard of it. */
export function chooseProgress(player: Player, device: ProgressCopy, server: ProgressCopy, before = 0): Verdict {
  const who = whoWentOn(player, systemKey(player), device, server);
  const [own, other] = [device, server].map(countBattles);
  // Who has begun anew elsewhere, or brought back earlier progress from a file, wants to have fewer.
  const isWanted = device.save.trainerId !== server.save.trainerId || other! < before;
  const leader = isWanted ? undefined : findLeader(own! - other!);
  return { winner: choose(who, leader ?? findLater(player, device, server)), hasLoss: who === "both" };
}

/** `progress`: whose counts, if the other's was lost. */
export function chooseRun(
  player: Player,
  key: string,
  device: Copy,
  server: Copy | null,
  progress?: Side,
): Verdict & { isSetBack: boolean } {
  const who = whoWentOn(player, key, device, server);
  const alone = choose(who, findLater(player, device, server));
  // The server has had the device's copy. The earlier one has come back there with another device's progress.
  const isBackThere = who === "device" && hasArrived(player, key, device.timestamp);
  const counting = progress ?? (isBackThere ? "server" : undefined);
  const winner = counting && who !== "nobody" ? followProgress(counting, who, device, server) : alone;
  return { winner, hasLoss: who === "both", isSetBack: winner !== alone };
}

function followProgress(progress: Side, who: Who, device: Copy, server: Copy | null): Side {
  const [own, other] = [device, server].map((copy) => {
    const { waveIndex = 0, party } = JSON.parse(copy?.text ?? "{}") as Partial<SessionSaveData>;
    return { waveIndex, members: (party ?? []).map(({ id }) => id) };
  });
  // The seed tells no daily run from another: it has a new one in each wave.
  if (own!.members.some((id) => other!.members.includes(id))) {
    return findLeader(own!.waveIndex - other!.waveIndex) ?? progress;
  }
  return !server && progress === "device" ? "device" : choose(who, progress);
}

/** Whether the server's run can be played although one has ended in its slot on this device. */
export const isBack = (player: Player, key: string, server: Copy, progress?: Side): boolean =>
  progress === "server" || isFromElsewhere(player, key, server);

type Who = Side | "nobody" | "both";

/** Since the copies were the same. The server stands for any other device. */
function whoWentOn(player: Player, key: string, device: Copy, server: Copy | null): Who {
  if (server && isSameState(device.timestamp, server.timestamp)) {
    return "nobody";
  }
  if (server ? !isFromElsewhere(player, key, server) : hasArrived(player, key, undefined)) {
    return "device";
  }
  return hasArrived(player, key, device.timestamp) ? "server" : "both";
}

const choose = (who: Who, ifBoth: Side): Side =>
  ({ nobody: "server", device: "device", server: "server", both: ifBoth } as const)[who];

/** Whoever is more waves ahead than the server may lag behind. They take longer to win again than a purchase takes. */
const findLeader = (lead: number): Side | undefined =>
  Math.abs(lead) <= SYNC_WAVES ? undefined : lead > 0 ? "device" : "server";

/** Who has been told that the account is open elsewhere expects to go on from there. */
function findLater(player: Player, device: Copy, server: Copy | null): Side {
  const { isOvertaken } = noteOn(player, systemKey(player));
  return server && device.timestamp > server.timestamp && !isOvertaken ? "device" : "server";
}
