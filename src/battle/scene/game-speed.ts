import Phaser from "phaser";
import { FixedInt } from "../../core/fixed-int";
import type { BattleScene } from "../battle-scene";

type Durations = Record<string, unknown>;

const TWEEN_FIELDS = ["duration", "delay", "repeatDelay", "loopDelay", "hold"] as const;

/**
 * Divides the durations of every timer, tween and sound fade made on the scene by the game speed of that moment. A
 * `FixedInt` keeps its length.
 */
export function initGameSpeed(scene: BattleScene): void {
  const scale = (value: unknown): unknown => scaleDuration(scene, value);
  const scaleFields = (config: Durations, fields: readonly string[]): void => {
    for (const field of fields) {
      if (config[field]) {
        config[field] = scale(config[field]);
      }
    }
  };

  const clock = scene.time;
  const addEvent = clock.addEvent.bind(clock);
  clock.addEvent = (config) => {
    if (!(config instanceof Phaser.Time.TimerEvent)) {
      scaleFields(config as Durations, ["delay"]);
    }
    return addEvent(config);
  };

  const { tweens } = scene;
  const add = tweens.add.bind(tweens);
  tweens.add = ((config: Durations) => {
    const isChain = config instanceof Phaser.Tweens.TweenChain;
    const isBuilt = isChain || config instanceof Phaser.Tweens.Tween;
    scaleFields(config, isBuilt ? (isChain ? ["loopDelay"] : ["loopDelay", "duration"]) : TWEEN_FIELDS);
    return add(config as never);
  }) as typeof tweens.add;

  const chain = tweens.chain.bind(tweens);
  tweens.chain = ((config: { tweens?: Durations[] }) => {
    for (const tween of config.tweens ?? []) {
      scaleFields(tween, TWEEN_FIELDS);
    }
    return chain(config as never);
  }) as typeof tweens.chain;

  const addCounter = tweens.addCounter.bind(tweens);
  tweens.addCounter = ((config: Durations) => {
    scaleFields(config, TWEEN_FIELDS);
    return addCounter(config as never);
  }) as typeof tweens.addCounter;
}

function scaleDuration(scene: BattleScene, value: unknown): unknown {
  if (value instanceof FixedInt) {
    return value.value;
  }
  return typeof value === "number" && scene.gameSpeed !== 1 ? Math.ceil(value / scene.gameSpeed) : value;
}
