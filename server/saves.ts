import { readdir } from "node:fs/promises";
import { join } from "node:path";
import { GameModes } from "../src/core/enums/run.ts";
import { readRecord, writeRecord } from "./records.ts";
import { Refusal } from "./refusal.ts";

/** All saves of an account in one record, so that what belongs together is written together. */
interface Saves {
  /** The page that plays: the last that has written, or gone on with a run. */
  client?: string;
  /** Other pages that have read what is saved now. Each may take over. */
  readers?: string[];
  /** Texts are kept as the game wrote them. */
  system?: string;
  sessions: Record<string, string>;
  /** Seeds of the daily runs won so far. */
  dailyWins: string[];
  /** The slot of the last of them, while that run is still in it: its player may not have had the answer. */
  lastWin?: string;
}

type Pages = Pick<Saves, "client" | "readers">;

const MOST_READERS = 20;

export interface Change {
  system?: string;
  /** The page that makes the change plays from now on. It does in any case when it writes the system save. */
  takesOver?: boolean;
  /** By slot; null empties one. */
  sessions?: Record<string, string | null>;
}

export class SaveStore {
  readonly #folder: string;
  /** What the records can't tell of the pages, since the disk was full. */
  readonly #unnoted = new Map<string, Pages>();
  /** Battles fought by each account, as its system save counts them. */
  #battles?: Map<string, number>;

  constructor(folder: string) {
    this.#folder = folder;
  }

  /** Gives the system save to a page that only looks, so far: whoever plays elsewhere is not disturbed. */
  async readSystem(account: string, client: string): Promise<string | undefined> {
    const saves = await this.#read(account);
    if (!isCurrent(saves, client)) {
      const { readers = [] } = saves;
      await this.#notePages(account, saves, { readers: [...readers, client].slice(-MOST_READERS) });
    }
    return saves.system;
  }

  /** Whether what a page holds is still what counts. One that `plays` takes over then. */
  async isCurrent(account: string, client: string, plays = false): Promise<boolean> {
    const saves = await this.#read(account);
    const isValid = isCurrent(saves, client);
    if (isValid && plays && saves.system !== undefined && saves.client !== client) {
      await this.#notePages(account, saves, { client, readers: saves.readers!.filter((reader) => reader !== client) });
    }
    return isValid;
  }

  async system(account: string): Promise<string | undefined> {
    return (await this.#read(account)).system;
  }

  async session(account: string, slot: string): Promise<string | undefined> {
    return (await this.#read(account)).sessions[slot];
  }

  /** The slot of the most recent run, or -1. */
  async lastSlot(account: string): Promise<number> {
    const { sessions } = await this.#read(account);
    let [last, latest] = [-1, -Infinity];
    for (const [slot, text] of Object.entries(sessions)) {
      const { timestamp = 0 } = JSON.parse(text) as { timestamp?: number };
      if (timestamp > latest) {
        [last, latest] = [Number(slot), timestamp];
      }
    }
    return last;
  }

  async update(account: string, client: string, change: Change): Promise<void> {
    const saves = await this.#read(account);
    if (!isCurrent(saves, client)) {
      throw new Refusal("session out of date: the account was opened elsewhere", 409);
    }
    if (change.system !== undefined) {
      this.#battles?.set(account, battlesIn(change.system));
    }
    const sessions = Object.entries({ ...saves.sessions, ...change.sessions }).filter(([, text]) => text !== null);
    await this.#write(account, {
      ...saves,
      ...((change.system !== undefined || change.takesOver) && { client, readers: [] }),
      system: change.system ?? saves.system,
      lastWin: saves.lastWin && saves.lastWin in { ...change.sessions } ? undefined : saves.lastWin,
      sessions: Object.fromEntries(sessions) as Record<string, string>,
    });
  }

  /** Empties the slot, unless the request is so late that a run begun since then is in it. */
  async endRun(account: string, client: string, slot: string, endedAt: number): Promise<void> {
    const { timestamp = 0 } = JSON.parse((await this.session(account, slot)) ?? "{}") as { timestamp?: number };
    await this.update(account, client, timestamp > endedAt ? {} : { sessions: { [slot]: null } });
  }

  /** Whether winning the run in a slot counts: a daily run does so once for each seed. */
  async countWin(account: string, slot: string): Promise<boolean> {
    const saves = await this.#read(account);
    const { gameMode, seed = "" } = JSON.parse(saves.sessions[slot] ?? "{}") as { gameMode?: GameModes; seed?: string };
    if (gameMode !== GameModes.DAILY) {
      return true;
    }
    if (saves.dailyWins.includes(seed)) {
      return saves.lastWin === slot;
    }
    await this.#write(account, { ...saves, dailyWins: [...saves.dailyWins, seed], lastWin: slot });
    return true;
  }

  async countBattles(): Promise<number> {
    if (!this.#battles) {
      this.#battles = new Map();
      for (const name of await readdir(join(this.#folder, "saves")).catch(() => [])) {
        const account = /^(\w+)\.json$/.exec(name)?.[1];
        if (account) {
          const saves = await this.#read(account).catch(() => undefined);
          this.#battles.set(account, battlesIn(saves?.system));
        }
      }
    }
    return [...this.#battles.values()].reduce((sum, count) => sum + count, 0);
  }

  async #read(account: string): Promise<Saves> {
    const saves = (await readRecord<Saves>(this.#file(account))) ?? { sessions: {}, dailyWins: [] };
    return { ...saves, ...this.#unnoted.get(account) };
  }

  async #notePages(account: string, saves: Saves, pages: Pages): Promise<void> {
    try {
      await this.#write(account, { ...saves, ...pages });
    } catch (error) {
      console.warn("[server] Who has a save open can't be noted:", error);
      this.#unnoted.set(account, { ...this.#unnoted.get(account), ...pages });
    }
  }

  async #write(account: string, saves: Saves): Promise<void> {
    await writeRecord(this.#file(account), saves);
    this.#unnoted.delete(account);
  }

  #file(account: string): string {
    return join(this.#folder, "saves", `${account}.json`);
  }
}

const isCurrent = ({ system, client, readers }: Saves, asking: string): boolean =>
  system === undefined || client === asking || !!readers?.includes(asking);

function battlesIn(system = "{}"): number {
  const { gameStats } = JSON.parse(system) as { gameStats?: { battles?: number } };
  return Number(gameStats?.battles) || 0;
}
