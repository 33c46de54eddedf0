import Phaser from "phaser";
import type { BattleScene } from "../../src/battle/battle-scene";
import { timers } from "./timers";

export const FRAME = 1000 / 60;

interface ClockInternals {
  _active: Phaser.Time.TimerEvent[];
  _pendingInsertion: Phaser.Time.TimerEvent[];
}

/**
 * Drives a scene in virtual time: each step jumps to the moment when the next timer or tween ends (never less than a
 * frame), so nothing waits and everything ends in the order it would.
 */
export class VirtualClock {
  now = 0;
  steps = 0;
  readonly #scene: BattleScene;
  #delta = FRAME;

  constructor(scene: BattleScene) {
    this.#scene = scene;
    scene.tweens.getDelta = () => this.#delta;
  }

  step(delta: number): void {
    this.#delta = delta;
    this.now += delta;
    this.steps++;
    this.#scene.game.headlessStep(this.now, delta);
    timers.advance(delta);
  }

  /** Plays until `done`. Fails when one phase lasts longer than `patience`, in virtual milliseconds. */
  async until(done: () => boolean, patience = 60_000): Promise<void> {
    let phase = this.#scene.currentPhase;
    let since = this.now;
    while (!done()) {
      if (this.#scene.currentPhase !== phase) {
        phase = this.#scene.currentPhase;
        since = this.now;
      } else if (this.now - since > patience) {
        throw new Error(`${phase?.phaseName} has not ended after ${patience} ms`);
      }
      const due = this.#nextDue();
      this.step(due === Infinity ? FRAME : Math.max(due, FRAME));
      // Lets promises settle, however long their chains are.
      await new Promise(setImmediate);
    }
  }

  #nextDue(): number {
    let due = timers.nextDue();
    const clock = this.#scene.time as unknown as ClockInternals;
    for (const event of [...clock._active, ...clock._pendingInsertion]) {
      if (!event.paused) {
        due = Math.min(due, (event.delay - event.elapsed) / event.timeScale);
      }
    }
    // The engine drops what is left of the step in which a tween starts or one of its delays ends: stop at each of these.
    for (let tween of this.#scene.tweens.getTweens() as (Phaser.Tweens.Tween | Phaser.Tweens.TweenChain)[]) {
      if (tween instanceof Phaser.Tweens.TweenChain && tween.hasStarted && tween.currentTween) {
        tween = tween.currentTween;
      }
      if (tween.paused || tween.isDestroyed()) {
        continue;
      }
      if (!tween.hasStarted) {
        due = Math.min(due, tween.startDelay - FRAME);
      } else if (tween.countdown > 0) {
        due = Math.min(due, tween.countdown);
      } else if (tween instanceof Phaser.Tweens.Tween) {
        for (const part of tween.data as Phaser.Tweens.TweenData[]) {
          due = Math.min(
            due,
            part.isCountdown ? part.elapsed : part.isPendingRender() ? 0 : part.duration - part.elapsed,
          );
        }
      }
    }
    return due;
  }
}
