import { getEventListeners } from "node:events";
import Phaser from "phaser";
import type { BattleScene } from "../../../src/battle/battle-scene";
import { BattleSceneEventType } from "../../../src/core/enums/battle";
import { getEnumValues } from "../../../src/core/enumerations";
import { timers } from "../timers";
import type { Complaint } from "./inspector";

/** Whatever is made once and kept shows in one stretch only, and chance goes up and down. */
const STRETCH = 10;
const STRETCHES = 4;
const LEFT_BEHIND = STRETCH / 2;

type Counts = Record<string, number>;

/** What there is of everything at the first command of each wave: no work may grow with the length of the run. */
export class Growth {
  readonly #waves: Counts[] = [];
  #screens = 0;
  #shown = { objects: 0, textures: 0 };
  /** What the screens are made of. Each is built when it is first opened, maybe late in the run, and stays. */
  readonly #built = { objects: 0, textures: 0 };

  note(scene: BattleScene): Complaint[] {
    const { builtHandlers, length } = scene.ui;
    const shown = { objects: length, textures: countTexts(scene.ui) };
    if (builtHandlers.size > this.#screens) {
      this.#built.objects += shown.objects - this.#shown.objects;
      this.#built.textures += shown.textures - this.#shown.textures;
    }
    this.#screens = builtHandlers.size;
    this.#shown = shown;
    const counts = count(scene);
    counts.objects! -= this.#built.objects;
    counts.textures! -= this.#built.textures;
    this.#waves.push(counts);
    if (this.#waves.length < STRETCH * STRETCHES) {
      return [];
    }
    const recent = [...this.#waves];
    this.#waves.splice(0, STRETCH);
    return Object.keys(recent[0]!).map((kind) => {
      const least = Array.from({ length: STRETCHES }, (_, i) =>
        Math.min(...recent.slice(i * STRETCH, (i + 1) * STRETCH).map((counts) => counts[kind]!)),
      );
      const grows = least.slice(1).every((number, i) => number - least[i]! >= LEFT_BEHIND);
      return grows && `there are ever more ${kind}: ${least}, each over ${STRETCH} waves`;
    });
  }
}

function count(scene: BattleScene): Counts {
  const emitters = [scene.events, scene.game.events, scene.scale, scene.input, scene.textures, scene.load];
  const events = getEnumValues(BattleSceneEventType);
  // How many enemies there are differs from wave to wave, and so do their panels.
  const panels = scene.getEnemyParty().flatMap((enemy) => enemy.getBattleInfo() ?? []);
  return {
    objects: [scene.children, scene.ui, scene.field, scene.fieldUI].reduce((sum, { length }) => sum + length, 0),
    tweens: scene.tweens.getTweens().length,
    timers: timers.size,
    listeners:
      emitters.reduce((sum, emitter) => sum + countListeners(emitter), 0) +
      events.reduce((sum, event) => sum + getEventListeners(scene.eventTarget, event).length, 0),
    textures: Object.keys(scene.textures.list).length - panels.reduce((sum, panel) => sum + countTexts(panel), 0),
  };
}

/** Each has a texture of its own. */
function countTexts(container: Phaser.GameObjects.Container): number {
  return container.list.reduce(
    (sum, object) =>
      sum +
      (object instanceof Phaser.GameObjects.Container
        ? countTexts(object)
        : Number(object instanceof Phaser.GameObjects.Text)),
    0,
  );
}

const countListeners = (emitter: Phaser.Events.EventEmitter): number =>
  emitter.eventNames().reduce((sum, event) => sum + emitter.listenerCount(event), 0);
