import { AnimFrameTarget } from "../core/enums/battle-anim";
import type { AnimTimedEvent } from "./timed-events";
import { createTimedEvent, type TimedEventSource } from "./timed-events";

/** What the position of a cell counts from. */
export enum AnimFocus {
  TARGET = 1,
  USER = 2,
  /** The line from the user to the target. */
  USER_TARGET = 3,
  SCREEN = 4,
}

export enum AnimBlendType {
  NORMAL = 0,
  ADD = 1,
  SUBTRACT = 2,
}

type FourNumbers = [number, number, number, number];

/** A cell as files have it: what is 0 or false is left out. */
export type AnimFrameSource = Pick<AnimFrame, "x" | "y" | "target" | "graphicFrame"> & Partial<AnimFrame>;

/**
 * A cell: one drawn element of one frame. Positions are field pixels with the user's centre at (0, 0) and the target's at
 * (128, -64).
 */
export class AnimFrame {
  readonly x: number;
  readonly y: number;
  /** Percent. */
  readonly zoomX: number;
  readonly zoomY: number;
  /** Degrees, against the clock. */
  readonly angle: number;
  readonly mirror: boolean;
  readonly visible: boolean;
  readonly blendType: AnimBlendType;
  readonly target: AnimFrameTarget;
  /** Which frame of the record's sheet, for a cell that shows one. */
  readonly graphicFrame: number;
  /** 0 to 255. */
  readonly opacity: number;
  /** Red, green and blue from 0 to 255, and from 0 to 1 how gray a creature becomes. */
  readonly tone: FourNumbers;
  /** Kept, but not drawn. */
  readonly color: FourNumbers;
  readonly flash: FourNumbers;
  /** A creature stays as it is when the next frames no longer show it. */
  readonly locked: boolean;
  readonly priority: number;
  readonly focus: AnimFocus;

  constructor(source: AnimFrameSource) {
    this.x = source.x;
    this.y = source.y;
    this.zoomX = source.zoomX || 0;
    this.zoomY = source.zoomY || 0;
    this.angle = source.angle || 0;
    this.mirror = !!source.mirror;
    this.visible = !!source.visible;
    this.blendType = source.blendType || AnimBlendType.NORMAL;
    this.target = source.target;
    this.graphicFrame = source.graphicFrame;
    this.opacity = source.opacity || 0;
    this.tone = source.tone || [0, 0, 0, 0];
    this.color = source.color || [0, 0, 0, 0];
    this.flash = source.flash || [0, 0, 0, 0];
    this.locked = !!source.locked;
    this.priority = source.priority || 0;
    this.focus = source.focus || AnimFocus.TARGET;
  }
}

/** A visible cell in a fifth of the letters, as the game's own files have them. What is usual is left out at the end. */
export type AnimFrameRow = [
  pattern: number,
  x: number,
  y: number,
  focus?: AnimFocus,
  zoomX?: number,
  opacity?: number,
  angle?: number,
  zoomY?: number,
  blendType?: AnimBlendType,
  priority?: number,
  tone?: FourNumbers,
];

/** A pattern is a frame of the sheet, -1 the user or -2 the target. */
export function fromPattern(pattern: number): Pick<AnimFrame, "target" | "graphicFrame"> {
  const target = [AnimFrameTarget.USER, AnimFrameTarget.TARGET][-1 - pattern] ?? AnimFrameTarget.GRAPHIC;
  return { target, graphicFrame: Math.max(pattern, 0) };
}

function readRow(row: AnimFrameRow): AnimFrameSource {
  const [pattern, x, y, focus, zoomX = 100, opacity = 255, angle, zoomY = zoomX, blendType, priority = 1, tone] = row;
  return {
    ...fromPattern(pattern),
    x,
    y,
    focus,
    zoomX,
    zoomY,
    opacity,
    angle,
    blendType,
    priority,
    tone,
    visible: true,
  };
}

/** One animation as files have it. */
export interface AnimSource {
  id?: number;
  graphic?: string;
  frames: (AnimFrameSource | AnimFrameRow)[][];
  frameTimedEvents: Record<string, TimedEventSource[]>;
  position?: number;
  hue?: number;
}

/** One animation: twenty frames a second, and what is heard and seen behind them. */
export class AnimConfig {
  /** The move it belongs to, if any. */
  id?: number;
  /** The sheet that its cells show; empty for none. */
  graphic = "";
  frames: AnimFrame[][] = [];
  /** By the number of the frame with which they begin. */
  frameTimedEvents = new Map<number, AnimTimedEvent[]>();
  /** Kept, but not read. */
  position?: number;
  hue?: number;

  constructor(source?: AnimSource) {
    if (!source) {
      return;
    }
    const { id, graphic = "", frames, frameTimedEvents, position, hue } = source;
    Object.assign(this, { id, graphic, position, hue });
    this.frames = frames.map((cells) => cells.map((cell) => new AnimFrame(Array.isArray(cell) ? readRow(cell) : cell)));
    for (const [frame, events] of Object.entries(frameTimedEvents)) {
      this.frameTimedEvents.set(Number.parseInt(frame, 10), events.flatMap(createTimedEvent));
    }
  }

  getSoundResourceNames(): string[] {
    return this.#getResourceNames("AnimTimedSoundEvent");
  }

  getBackgroundResourceNames(): string[] {
    return this.#getResourceNames("AnimTimedAddBgEvent");
  }

  #getResourceNames(eventType: string): string[] {
    const events = [...this.frameTimedEvents.values()].flat();
    const names = events.filter((event) => event.getEventType() === eventType).map(({ resourceName }) => resourceName);
    return [...new Set(names)].filter((name) => name !== "");
  }
}
