import Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import type { TimedEvent } from "../../run/events/timed-events";

/** An event's banner and countdown on the title. No event has a banner picture, so there is nothing to draw. */
export class TimedEventDisplay extends Phaser.GameObjects.Container {
  constructor(
    x: number,
    y: number,
    readonly event: TimedEvent,
  ) {
    super(globalScene, x, y);
  }

  setup(): void {}

  setWidth(_width: number): void {}

  show(): void {}

  clear(): void {}
}
