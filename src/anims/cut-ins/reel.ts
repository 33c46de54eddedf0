import { AnimFrameTarget } from "../../core/enums/battle-anim";
import type { MoveId } from "../../core/enums/move-id";
import { AnimBlendType, AnimFocus, type AnimFrameSource, type AnimSource } from "../anim-config";

export type Cell = AnimFrameSource;
export type Point = readonly [x: number, y: number];

export const AT_TARGET = { focus: AnimFocus.TARGET };
export const ON_THE_WAY = { focus: AnimFocus.USER_TARGET };
export const ON_SCREEN = { focus: AnimFocus.SCREEN };
export const SHINING = { blendType: AnimBlendType.ADD };
/** Drawn behind the first enemy, and so behind all creatures. */
export const BEHIND = { priority: 0 };

const PLAIN = { zoomX: 100, zoomY: 100, visible: true, opacity: 255, priority: 1 };

/** A frame of the sheet. Its place counts from the user's middle, unless `more` has another focus. */
export function graphic(graphicFrame: number, x: number, y: number, more?: Partial<Cell>): Cell {
  return { ...PLAIN, target: AnimFrameTarget.GRAPHIC, graphicFrame, x, y, focus: AnimFocus.USER, ...more };
}

const userCell = (): Cell => graphic(0, 0, 0, { target: AnimFrameTarget.USER, locked: true });
export const targetCell = (): Cell =>
  graphic(0, 128, -64, { ...AT_TARGET, target: AnimFrameTarget.TARGET, locked: true });

export const zoom = (percent = 100): Partial<Cell> => ({ zoomX: percent, zoomY: percent });

/** Places are kept to half pixels. */
export const toHalf = (value: number): number => Math.floor(value * 2 + 1e-6) / 2;

/** Where something is after `step` of `steps` even steps; before the first and after the last it stands still. */
export function between([x0, y0]: Point, [x1, y1]: Point, step: number, steps: number): Point {
  const share = Math.max(0, Math.min(1, step / steps));
  return [toHalf(x0 + (x1 - x0) * share), toHalf(y0 + (y1 - y0) * share)];
}

/**
 * A record that is written one drawn thing at a time, each through all the frames of its life. Within a frame, cells
 * stand in the order of writing, after those of the two creatures.
 */
export class Reel implements AnimSource {
  readonly id: MoveId;
  readonly graphic: string;
  readonly frames: Cell[][];
  readonly frameTimedEvents: AnimSource["frameTimedEvents"] = {};
  readonly position: number;
  readonly hue: number;

  constructor(id: MoveId, sheet: string, length: number, position: number, hue = 0) {
    this.id = id;
    this.graphic = sheet;
    this.frames = Array.from({ length }, () => [userCell(), targetCell()]);
    this.position = position;
    this.hue = hue;
  }

  /** Both frames are included; `age` counts from 0 in the first. */
  draw(first: number, last: number, cells: (age: number, frame: number) => Cell | Cell[]): this {
    for (let frame = first; frame <= last; frame++) {
      this.frames[frame]!.push(...[cells(frame - first, frame)].flat());
    }
    return this;
  }

  user(pose: (frame: number) => Partial<Cell>): this {
    this.frames.forEach(([user], frame) => Object.assign(user!, pose(frame)));
    return this;
  }

  target(pose: (frame: number) => Partial<Cell>): this {
    this.frames.forEach(([, target], frame) => Object.assign(target!, pose(frame)));
    return this;
  }

  sound(frames: number | number[], resourceName: string, { volume = 100, pitch = 100 } = {}): this {
    for (const frameIndex of [frames].flat()) {
      const event = { frameIndex, resourceName, volume, pitch, eventType: "AnimTimedSoundEvent" };
      (this.frameTimedEvents[frameIndex] ??= []).push(event);
    }
    return this;
  }
}
