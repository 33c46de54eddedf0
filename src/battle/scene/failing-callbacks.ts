import Phaser from "phaser";
import type { BattleScene } from "../battle-scene";

const CALLBACKS = [
  "callback",
  "onActive",
  "onStart",
  "onUpdate",
  "onYoyo",
  "onRepeat",
  "onLoop",
  "onComplete",
  "onStop",
] as const;

type Callback = (...args: unknown[]) => unknown;

/**
 * The engine stops for good when a timer's or a tween's callback throws. With this the failure is reported, and everything
 * else on the screen goes on.
 */
export function surviveFailingCallbacks({ sys, time, tweens }: BattleScene): void {
  const step = sys.step.bind(sys);
  sys.step = (now, delta) => {
    try {
      step(now, delta);
    } catch (error) {
      // Whatever else failed, such as a tween whose target is gone, costs no more than this frame.
      reportError(error);
    }
  };
  for (const [maker, name] of [
    [time, "addEvent"],
    [tweens, "add"],
    [tweens, "addCounter"],
  ] as const) {
    const owner = maker as unknown as Record<string, Callback>;
    const make = owner[name]!.bind(maker);
    owner[name] = (config: unknown) => make(guard(config));
  }
}

function guard(config: unknown): unknown {
  const isBuilt =
    config instanceof Phaser.Time.TimerEvent ||
    config instanceof Phaser.Tweens.Tween ||
    config instanceof Phaser.Tweens.TweenChain;
  if (!isBuilt) {
    const callbacks = config as Partial<Record<string, Callback>>;
    for (const name of CALLBACKS) {
      const callback = callbacks[name];
      if (typeof callback === "function") {
        callbacks[name] = function (this: unknown, ...args) {
          try {
            return callback.apply(this, args);
          } catch (error) {
            reportError(error);
            return undefined;
          }
        };
      }
    }
  }
  return config;
}
