import Phaser from "phaser";
import { CritterType, Stat } from "../src/core/enums/creature";
import { MoveId } from "../src/core/enums/move-id";
import { allMoves } from "../src/moves/all-moves";
import { type Fight, fight, foe, mine, use } from "../tests/headless/fight";
import { playRun } from "../tests/headless/play-run";
import { Watch } from "../tests/headless/watch";

/** What was measured, and the bare engine's figure where there is one. */
export type HeadlessFigures = [what: string, game: number, bare?: number][];

/** Measures play without a screen. Needs the stand-in for a browser. */
export async function measureHeadless(): Promise<HeadlessFigures> {
  const barePhases = await measureBarePhases();
  return [...(await measureRules()), ...(await measureRun(barePhases))];
}

/** The rules with all their phases, timers and tweens, but without panels and windows. */
export async function measureRules(): Promise<HeadlessFigures> {
  Watch.compares = "nothing";
  const battle = await fight({
    mine: [["SHELLIP", 50, { ability: "HIGH_TIDE", moves: ["SURF"], items: ["LEFTOVERS", "SCOPE_LENS"] }]],
    foes: [
      [
        "WIMBLE",
        50,
        { ability: "BLAZE", moves: ["TACKLE", "FLAMETHROWER", "QUICK_ATTACK", "GROWL"], items: ["LEFTOVERS"] },
      ],
    ],
  });
  const turn = await bestOf(10, () => timeTurns(battle));
  const [user, target] = [battle.critter(mine(0)), battle.critter(foe(0))];
  const surf = allMoves[MoveId.SURF]!;
  const hit = (): number => target.getAttackDamage(user, surf).damage;
  const ask = (): number => user.getStat(Stat.SPD, false) + Number(user.isOfType(CritterType.FIRE));
  return [
    ["A turn of two creatures, ms", turn],
    ["A hit with all multipliers, µs", 1000 * (await bestOf(10, () => timeCalls(hit)))],
    ["getStat and isOfType, bytes a call", await bestOf(10, () => weighCalls(ask))],
  ];
}

/** With every screen, reward and save; each wave has its share of these, and takes some five turns. */
async function measureRun(barePhases: number): Promise<HeadlessFigures> {
  const options = { mode: "classic", sturdy: true, reload: false };
  await playRun({ ...options, seed: "warm up" });
  const { phases, turns, progress } = await playRun({ ...options, seed: "bench" });
  const seconds = progress.at(-1)!.ms / 1000;
  const perPhase = (from: number, to: number): number =>
    (progress.at(to)!.ms - progress.at(from)!.ms) / (progress.at(to)!.phases - progress.at(from)!.phases);
  return [
    [`A run of ${progress.length} waves, s`, seconds],
    ["  its phases a second", phases / seconds, barePhases],
    ["  its turns a second", turns / seconds],
    ["  a phase in the first 50 waves, ms", perPhase(0, 49)],
    ["  a phase in the last 50 waves, ms", perPhase(-50, -1)],
  ];
}

/** The early rounds warm the code up, and whatever else the machine does can only add to a figure. */
async function bestOf(rounds: number, measure: () => number | Promise<number>): Promise<number> {
  let best = Infinity;
  for (let i = 0; i < rounds; i++) {
    best = Math.min(best, await measure());
  }
  return best;
}

/** The enemy makes its own choice, and both act. */
async function timeTurns(battle: Fight, count = 300): Promise<number> {
  const from = performance.now();
  for (let i = 0; i < count; i++) {
    for (const critter of battle.scene.getField(true)) {
      critter.hp = critter.getMaxHp();
      critter.resetStatus();
      critter.getMoveset().forEach((slot) => (slot!.ppUsed = 0));
    }
    await battle.turnAgainstWill(use("SURF"));
  }
  return (performance.now() - from) / count;
}

function timeCalls(call: () => unknown, count = 5000): number {
  const from = performance.now();
  for (let i = 0; i < count; i++) {
    call();
  }
  return (performance.now() - from) / count;
}

/** So few calls that a collection seldom falls among them; a round in which the heap shrank does not count. */
function weighCalls(call: () => unknown, count = 5000): number {
  const from = process.memoryUsage().heapUsed;
  timeCalls(call, count);
  const grown = process.memoryUsage().heapUsed - from;
  return grown < 0 ? Infinity : grown / count;
}

/** Steps a second that each end one delayed call and start the next, as the plainest phase would. */
async function measureBarePhases(): Promise<number> {
  const scene = new Phaser.Scene("bare");
  const game = new Phaser.Game({
    type: Phaser.HEADLESS,
    banner: false,
    audio: { noAudio: true },
    callbacks: { postBoot: ({ loop }) => loop.stop() },
    scene,
  });
  await new Promise<void>((resolve) => (game.isRunning ? resolve() : game.events.once("ready", resolve)));
  let now = 0;
  game.headlessStep(now, 16);
  scene.add.sprite(0, 0, "none");
  let phases = 0;
  const phase = (): void => {
    phases++;
    scene.time.delayedCall(300, phase);
  };
  phase();
  const from = performance.now();
  while (performance.now() - from < 1000) {
    game.headlessStep((now += 300), 300);
  }
  game.destroy(true);
  return phases;
}
