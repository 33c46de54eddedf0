import { availableParallelism } from "node:os";
import { fileURLToPath } from "node:url";
import { parseArgs } from "node:util";
import { isMainThread, parentPort, Worker } from "node:worker_threads";
import type { RunOptions, RunResult } from "../tests/headless/play-run";

// Plays whole runs without a screen, on all cores: npm run simulate -- --mode classic --runs 200 --seed a
//   --mode     the name of any game mode; "eryou" is any dungeon and "abyss" any floor, with a grown team
//   --sturdy   heals the party and keeps it at the wave's level, so that every wave is played
//   --reload   plays each run a second time, saved and loaded again at every wave; nothing may differ.
//              Not for the daily run, whose waves are drawn anew when they are loaded
//   --with talents,no-retreat,retreat   in the mode pt_soudache: its two options, and to leave at the second chance
//   --with nodes   a party of the constellations' series with lit nodes, and a supporter
//   --with fresh   in the mode eryou: a new account's first dungeon
//   --with hardcore,suiji=3   in a mode with challenges: these, at that value or any; "several" are up to four by chance
//   --with starters   in any mode: all of them are owned, as a run for one type or generation asks
//   --with balls   in any mode: a player who catches everybody, lets anybody go for them and has them evolve early
//   --scramble gives everybody any moves and abilities at every wave
//   --wild     a player who now and then presses anything, opens the menu or closes the page in the middle of a wave
//   --waves 50 stops each run there; without it, an endless one at 300
//   --tell 3   prints the last three waves of each run: place, turns, enemies | party, money
//   --only a7  plays the run of that one seed
//   --fuzz     in place of each run, a thousand short fights of creatures made of any moves, abilities and items

/** A thread that lets no timer have its turn for so long is stuck in a loop. All else is noticed by the run itself. */
const PATIENCE = 60_000;
const ALIVE = "alive";
const FIGHTS = 1000;

interface Job extends RunOptions {
  fuzz?: boolean;
}

interface Outcome {
  result?: RunResult;
  error?: string;
}

/** A thread that plays one run after the other; a run that never comes back ends it. */
class Player {
  #worker?: Worker;

  async play(options: Job): Promise<Outcome> {
    this.#worker ??= new Worker(fileURLToPath(import.meta.url));
    this.#worker.postMessage(options);
    const worker = this.#worker;
    const outcome = await new Promise<Outcome & { isLost?: true }>((resolve) => {
      const giveUp = (error: unknown): void => resolve({ error: String(error), isLost: true });
      const patience = setTimeout(giveUp, PATIENCE, `no sign of life for ${PATIENCE / 1000} s`).unref();
      worker.on("error", giveUp).on("message", (message: Outcome | typeof ALIVE) => {
        if (message === ALIVE) {
          patience.refresh();
        } else {
          resolve(message);
        }
      });
    });
    worker.removeAllListeners("message").removeAllListeners("error");
    if (outcome.isLost) {
      await this.stop();
    }
    return outcome;
  }

  async stop(): Promise<void> {
    await this.#worker?.terminate();
    this.#worker = undefined;
  }
}

async function simulate(): Promise<void> {
  const { values } = parseArgs({
    options: {
      mode: { type: "string", default: "classic" },
      runs: { type: "string", default: "20" },
      seed: { type: "string", default: "a" },
      sturdy: { type: "boolean", default: false },
      reload: { type: "boolean", default: false },
      scramble: { type: "boolean", default: false },
      fuzz: { type: "boolean", default: false },
      wild: { type: "boolean", default: false },
      waves: { type: "string", default: "300" },
      with: { type: "string", default: "" },
      only: { type: "string" },
      tell: { type: "string", default: "0" },
    },
  });
  const { mode, sturdy, reload, scramble, fuzz, wild, only } = values;
  const job = { mode, sturdy, scramble, fuzz, wild, lastWave: Number(values.waves), wishes: values.with.split(",") };
  const seeds = only ? [only] : Array.from({ length: Number(values.runs) }, (_, i) => `${values.seed}${i}`);
  const waiting = seeds.values();
  const waves: number[] = [];
  const failed: string[] = [];
  const from = performance.now();

  const fail = (seed: string, reason: string): void => {
    failed.push(seed);
    console.error(`Seed ${seed}: ${reason}\n`);
  };

  await Promise.all(
    Array.from({ length: Math.min(availableParallelism(), seeds.length) }, async () => {
      const player = new Player();
      for (const seed of waiting) {
        if (wild) {
          // It hangs on when parts of the program are fetched, which happens once in a thread: `only` has to find the same run.
          await player.stop();
        }
        const { result, error } = await player.play({ ...job, seed, reload: false });
        if (error) {
          fail(seed, error);
        }
        if (!result) {
          continue;
        }
        waves.push(result.waves.length);
        for (const wave of result.waves.slice(Math.max(result.waves.length - Number(values.tell), 0))) {
          console.log(`${seed}: ${wave}`);
        }
        if (reload) {
          const again = await player.play({ ...job, seed, reload: true });
          const difference = again.result && firstDifference(result, again.result);
          if (again.error || difference) {
            fail(seed, again.error ?? difference!);
          }
        }
      }
      await player.stop();
    }),
  );

  const seconds = (performance.now() - from) / 1000;
  waves.sort((a, b) => a - b);
  const reached =
    waves.length === 0 ? "none ended" : `waves ${waves[0]} to ${waves.at(-1)}, middle ${waves[waves.length >> 1]}`;
  const errors = failed.length === 0 ? "no errors" : `errors in ${failed.length} (seeds ${failed.join(", ")})`;
  const played = fuzz ? `${seeds.length * FIGHTS} fights` : `${seeds.length} runs, ${reached}`;
  console.log(`${played}, ${errors}, ${seconds.toFixed(1)} s`);
  process.exitCode = failed.length === 0 ? 0 : 1;
}

function firstDifference({ story: played }: RunResult, { story: reloaded }: RunResult): string | undefined {
  const at = [...played, undefined].findIndex((line, i) => line !== reloaded[i]);
  return at < 0
    ? undefined
    : `differs after reloading\n  before:   ${played[at - 1]}\n  played:   ${played[at]}\n  reloaded: ${reloaded[at]}`;
}

if (isMainThread) {
  await simulate();
} else {
  process.setSourceMapsEnabled(true);
  // Before the game's timers take the place of the real ones.
  setInterval(() => parentPort!.postMessage(ALIVE), 1000);
  // The engine looks for a browser as soon as it loads.
  await import("../tests/headless/dom");
  const { playRun } = await import("../tests/headless/play-run");
  const { fuzz } = await import("../tests/headless/fuzz");
  // The game's own log is read while it plays; what it says between two games is of no interest.
  console.log = console.warn = (): void => {};
  parentPort!.on("message", async (options: Job) => {
    const outcome: Outcome = {};
    try {
      if (options.fuzz) {
        await fuzz(options.seed, 0, FIGHTS);
      } else {
        outcome.result = await playRun(options);
      }
    } catch (error) {
      outcome.error = error instanceof Error ? error.message : String(error);
    }
    parentPort!.postMessage(outcome);
  });
}
