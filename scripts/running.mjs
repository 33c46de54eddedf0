// Two servers on one folder of accounts would overwrite each other's saves: the first notes down that it runs, and where.
import { mkdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from "node:fs";
import { join } from "node:path";

const BEAT_MS = 10_000;
/** After a power cut another program may soon have the number of the one that ran. */
const SILENT_MS = 60_000;
const PATIENCE_MS = 2000;

const noteIn = (folder) => join(folder, "running.json");

/** Answers the note of another server that runs on the folder: `address`, as soon as it has one. */
export function findOther(folder) {
  try {
    const note = JSON.parse(readFileSync(noteIn(folder), "utf8"));
    const isFresh = Date.now() - statSync(noteIn(folder)).mtimeMs < SILENT_MS;
    return isFresh && note.pid !== process.pid && isAlive(note.pid) ? note : undefined;
  } catch {
    return undefined;
  }
}

function isAlive(pid) {
  try {
    return process.kill(pid, 0);
  } catch (error) {
    // Another user's program can't be signalled, but it is there.
    return error.code === "EPERM";
  }
}

/** A killed process may keep its number for a while: only one that still listens is there. */
export const answers = (address) =>
  fetch(new URL("game/titlestats", address), { signal: AbortSignal.timeout(PATIENCE_MS) }).then(
    () => true,
    (error) => error.cause?.code !== "ECONNREFUSED",
  );

/** Notes that this process runs, until it ends. */
export function noteRunning(folder) {
  mkdirSync(folder, { recursive: true });
  tellAddress(folder);
  const touch = () => {
    try {
      utimesSync(noteIn(folder), new Date(), new Date());
    } catch {
      // Somebody has cleared the folder.
    }
  };
  setInterval(touch, BEAT_MS).unref();
  process.on("exit", () => findOther(folder) || rmSync(noteIn(folder), { force: true }));
}

/** A full disk keeps nobody from playing. */
export function tellAddress(folder, address) {
  try {
    writeFileSync(noteIn(folder), JSON.stringify({ pid: process.pid, address }));
  } catch (error) {
    console.warn("It can't be noted that the game runs:", error.message);
  }
}
