import type { AnimFrameRow } from "../../src/anims/anim-config";
import { BOUNDLESS, duck, HEADROOM, lowLeap, OUT_OF_SIGHT, type Rim } from "./headroom";
import type { Prop } from "./props";
import { DRAWN, type Drawing, SHEET_FRAMES } from "./sheet";

/** What the game plays at a frame: a sound, or a change of the background. */
export interface Cue {
  frameIndex: number;
  resourceName: string;
  eventType: "AnimTimedSoundEvent" | "AnimTimedAddBgEvent" | "AnimTimedUpdateBgEvent";
  volume?: number;
  pitch?: number;
  bgX?: number;
  bgY?: number;
  opacity?: number;
  duration?: number;
}

export interface AnimationRecord {
  graphic: string;
  frames: AnimFrameRow[][];
  frameTimedEvents: Record<string, Cue[]>;
  position: number;
  hue: number;
}

/** How a creature stands in a frame, where that differs from standing still. */
export interface Pose {
  /** Share of the way to the other creature. */
  along?: number;
  x?: number;
  y?: number;
  turn?: number;
  /** 1 is its own size. */
  wide?: number;
  tall?: number;
  /** Added red, green and blue, then how grey it is. */
  tone?: readonly [number, number, number, number];
  cover?: number;
}

/** Where a drawing is: so far from the one who acts, from the one who is hit, or on the way between the two. */
export type Place =
  | { actor: readonly [number, number] }
  | { target: readonly [number, number] }
  | { way: number; side?: number }
  | { screen: readonly [number, number] };

export interface Ink {
  drawing: Drawing | Prop;
  /** Which of its frames, counted from 0; a share of its length from 0 to 1 with `k`. */
  frame?: number;
  k?: number;
  size?: number;
  wide?: number;
  turn?: number;
  mirror?: boolean;
  /** 0 to 1. */
  cover?: number;
  /** Adds its light to what lies below. */
  light?: boolean;
  behind?: boolean;
  /**
   * What becomes of it on the way from the foe. Unless told, it is taken to point right: it keeps its slope and points
   * left. Away from the way, all is mirrored.
   */
  fromFoe?: "mirrored" | "turned round";
}

/** The edge of each frame of the sheet. */
export type Rims = (frame: number) => Rim;

const USER = -1;
const TARGET = -2;
/** Without creatures a priority is a place in the field's list, and this one is past its end. */
const FOREMOST = 99;

const easeOut = (k: number): number => 1 - (1 - k) ** 2;
const easeIn = (k: number): number => k * k;
export const ease = {
  in: easeIn,
  out: easeOut,
  both: (k: number) => (k < 0.5 ? 2 * k * k : 1 - 2 * (1 - k) ** 2),
  there: (k: number) => Math.sin(k * Math.PI),
};

/** A little play for two creatures and what flies between them, written down frame by frame (20 a second). */
export class Score {
  readonly #actor: Pose[] = [];
  readonly #target: Pose[] = [];
  readonly #inks: [Place, Ink][][] = [];
  readonly #cues: Cue[] = [];
  readonly #holds: number[] = [];
  /** Set when things rise or fall on their way, which would turn upside down if the foe's turn only swapped the ends. */
  sided: boolean;

  /**
   * `self`: the one who acts is its own target; the game then draws only the target. `charge`: the target is the
   * player's creature, whoever acts. `nobody`: only drawings.
   */
  constructor(private readonly aim: "other" | "self" | "charge" | "nobody" = "other") {
    this.sided = aim === "charge";
  }

  get length(): number {
    return this.#inks.length;
  }

  /** Runs over `count` frames from `from`; k goes from 0 to 1. */
  #over(from: number, count: number, step: (frame: number, k: number, i: number) => void): void {
    for (let i = 0; i < count; i++) {
      const frame = Math.round(from) + i;
      while (this.#inks.length <= frame) this.#inks.push([]);
      step(frame, count === 1 ? 1 : i / (count - 1), i);
    }
  }

  actor(from: number, count: number, pose: (k: number, i: number) => Pose): this {
    this.#over(from, count, (frame, k, i) => (this.#actor[frame] = { ...this.#actor[frame], ...pose(k, i) }));
    return this;
  }

  target(from: number, count: number, pose: (k: number, i: number) => Pose): this {
    this.#over(from, count, (frame, k, i) => (this.#target[frame] = { ...this.#target[frame], ...pose(k, i) }));
    return this;
  }

  draw(from: number, count: number, at: (k: number, i: number) => readonly [Place, Ink] | undefined): this {
    this.#over(from, count, (frame, k, i) => {
      const drawn = at(k, i);
      if (drawn) this.#inks[frame]!.push([drawn[0], drawn[1]]);
    });
    return this;
  }

  sound(frame: number, title: string, volume = 100, pitch = 100): this {
    this.#cues.push({
      frameIndex: frame,
      resourceName: `VNSFX- ${title}.wav`,
      eventType: "AnimTimedSoundEvent",
      volume,
      pitch,
    });
    return this;
  }

  /** Everything stands still at a frame. At the usual speed a single frame may never reach the screen. */
  hold(frame: number, count: number): this {
    this.#holds[frame] = count;
    return this;
  }

  /** Lets the field grow dark behind the creatures, and light again. */
  dusk(from: number, until: number, depth = 0.6): this {
    const common = { resourceName: "", bgX: 0, bgY: 0 };
    this.#cues.push(
      { frameIndex: from, ...common, eventType: "AnimTimedAddBgEvent", opacity: 1, duration: 0 },
      {
        frameIndex: from + 1,
        ...common,
        eventType: "AnimTimedUpdateBgEvent",
        opacity: Math.round(255 * depth),
        duration: 3,
      },
      { frameIndex: until, ...common, eventType: "AnimTimedUpdateBgEvent", opacity: 1, duration: 3 },
    );
    return this;
  }

  /** The frames in the order of playing: held ones several times, and none at either end in which nothing is seen. */
  #shown(): number[] {
    const isBusy = (inks: [Place, Ink][], i: number): boolean =>
      inks.some(([, { cover = 1, size = 1 }]) => cover * size > 0.02) ||
      [this.#actor[i], this.#target[i]].some((pose) => pose && !isAtRest(pose));
    const [first, last] = [this.#inks.findIndex(isBusy), this.#inks.findLastIndex(isBusy)];
    return this.#inks.flatMap((_, i) => (i < first || i > last ? [] : Array(1 + (this.#holds[i] ?? 0)).fill(i)));
  }

  /** The drawing as it has to be to stay below the top of the screen, if that is otherwise than it was written. */
  #ducked([place, ink]: [Place, Ink], props: readonly Prop[], byFoe: boolean, rims: Rims): [Place, Ink] | undefined {
    if ("screen" in place || this.aim === "nobody" || BOUNDLESS.has(ink.drawing)) {
      return undefined;
    }
    const [along, y] =
      "way" in place ? [place.way, -(place.side ?? 0)] : "actor" in place ? [0, place.actor[1]] : [1, place.target[1]];
    // What one does to oneself has one record for both sides.
    const nearFoe = this.aim === "self" ? 1 : byFoe ? 1 - along : along;
    const room = HEADROOM.own + (HEADROOM.foe - HEADROOM.own) * nearFoe + y;
    const [frame, , , , across = 100, , turn = 0, down = across] = drawing(
      place,
      ink,
      framesOf(ink.drawing, props),
      byFoe,
      1,
    ) as number[];
    // What falls on the target waits in the sky; what the one who attacks holds up must be seen.
    const isHeld = "actor" in place || (byFoe && Math.abs(along) < 0.3);
    const mayHide = this.aim === "charge" || (this.aim === "other" && !isHeld);
    const fit = duck(rims(frame!), room, { across: across / 100, down: down / 100, turn }, mayHide);
    if (!fit) {
      return undefined;
    }
    const lower: Place =
      "way" in place
        ? { way: along, side: -y - fit.sink }
        : "actor" in place
          ? { actor: [place.actor[0], y + fit.sink] }
          : { target: [place.target[0], y + fit.sink] };
    return [lower, { ...ink, size: (ink.size ?? 1) * fit.shrink }];
  }

  /** The poses of one of the two, with its leaps as low as the screen has them. */
  #lowered(poses: readonly Pose[], isFoe: boolean): readonly Pose[] {
    if (poses.some(({ y = 0 }) => -y >= OUT_OF_SIGHT)) {
      return poses;
    }
    return poses.map((pose) => {
      const { along = 0, y = 0 } = pose;
      return { ...pose, y: -lowLeap(-y, isFoe ? 1 - along : along) };
    });
  }

  /** The record of the player's side, or that of the foe's, in which the two ends have changed places. */
  #record(graphic: string, props: readonly Prop[], swapped: boolean, rims?: Rims): AnimationRecord {
    const self = this.aim === "self";
    const actor = rims ? this.#lowered(this.#actor, swapped) : this.#actor;
    const target = rims ? this.#lowered(this.#target, !swapped) : this.#target;
    const creatures = (i: number): AnimFrameRow[] => [
      creature((self ? undefined : actor[i]) ?? {}, true, swapped),
      creature((self || (this.aim === "charge" && !swapped) ? actor[i] : target[i]) ?? {}, false, swapped),
    ];
    const front = this.aim === "nobody" ? FOREMOST : 1;
    const shown = this.#shown();
    const frames = shown.map((i) => [
      ...(this.aim === "nobody" ? [] : creatures(i)),
      ...this.#inks[i]!.map((drawn) => (rims && this.#ducked(drawn, props, swapped, rims)) ?? drawn).map(
        ([place, ink]) =>
          drawing(
            self && "actor" in place ? { target: place.actor } : place,
            ink,
            framesOf(ink.drawing, props),
            swapped,
            front,
          ),
      ),
    ]);
    const frameTimedEvents: Record<string, Cue[]> = {};
    for (const cue of this.#cues) {
      const frameIndex = shown.indexOf(Math.max(shown[0]!, Math.min(cue.frameIndex, shown.at(-1)!)));
      (frameTimedEvents[frameIndex] ??= []).push({ ...cue, frameIndex });
    }
    return { graphic, frames, frameTimedEvents, position: 2, hue: 0 };
  }

  /** The foe has less room above it. A record of its own doubles the file: that is for what would be plainly cut. */
  #crampsFoe(props: readonly Prop[], rims: Rims): boolean {
    const cut = this.#inks.filter((inks) =>
      inks.some(([place, ink]) => {
        const { size = 1 } = ink;
        const ducked = "target" in place ? undefined : this.#ducked([place, ink], props, true, rims);
        return !!ducked && ducked[1].size! < size * 0.85;
      }),
    );
    return this.aim === "other" && cut.length >= 4;
  }

  /** What it draws beside the drawings that every sheet has. */
  get props(): Prop[] {
    return this.#inks.flat().flatMap(([, ink]) => (ink.drawing in DRAWN ? [] : (ink.drawing as Prop)));
  }

  /** `props` are those at the end of the sheet. With `rims`, tall drawings are kept on the screen. */
  write(graphic: string, props: readonly Prop[], rims?: Rims): AnimationRecord | [AnimationRecord, AnimationRecord] {
    const own = this.#record(graphic, props, false, rims);
    const sided = this.sided || (!!rims && this.#crampsFoe(props, rims));
    return sided ? [own, this.#record(graphic, props, true, rims)] : own;
  }
}

function isAtRest({ along = 0, x = 0, y = 0, turn = 0, wide = 1, tall = 1, tone, cover = 1 }: Pose): boolean {
  const [red = 0, green = 0, blue = 0, grey = 0] = tone ?? ([] as (number | undefined)[]);
  const changes = [along * 128, x, y, turn, (wide - 1) * 50, (tall - 1) * 50, (cover - 1) * 50, grey * 50];
  return [...changes, red / 5, green / 5, blue / 5].every((change) => Math.abs(change) < 0.5);
}

/** Whole numbers, without those at the end that the game fills in by itself. */
function row(numbers: readonly number[], tone?: Pose["tone"]): AnimFrameRow {
  const whole = numbers.map((value) => Math.round(value));
  if (tone?.some((part) => part !== 0)) {
    return [...whole, tone.map((part, i) => (i < 3 ? Math.round(part) : Number(part.toFixed(2))))] as never;
  }
  const usual = [NaN, NaN, NaN, 1, 100, 255, 0, whole[4], 0, 1];
  return whole.slice(0, whole.findLastIndex((value, i) => value !== usual[i]) + 1) as AnimFrameRow;
}

/** Both creatures are drawn anew in every frame. `swapped`: the one who acts is the record's target. */
function creature(pose: Pose, acts: boolean, swapped: boolean): AnimFrameRow {
  const { along = 0, x = 0, y = 0, turn = 0, wide = 1, tall = 1, tone, cover = 1 } = pose;
  const atUser = acts !== swapped;
  // From the user's end of the line between the two to the target's.
  const t = atUser ? along : 1 - along;
  const flip = swapped ? -1 : 1;
  const place =
    along === 0
      ? atUser
        ? { x: x * flip, y, focus: 2 }
        : { x: 128 + x * flip, y: -64 + y, focus: 1 }
      : { x: 128 * t + x * flip, y: -64 * t + y, focus: 3 };
  const who = atUser ? USER : TARGET;
  return row([who, place.x, place.y, place.focus, wide * 100, cover * 255, turn * flip, tall * 100, 0, 1], tone);
}

type Span = readonly [first: number, count: number];

const framesOf = (name: Drawing | Prop, props: readonly Prop[]): Span =>
  DRAWN[name as Drawing] ?? [SHEET_FRAMES + props.indexOf(name as Prop), 1];

function drawing(place: Place, ink: Ink, [first, count]: Span, swapped: boolean, front: number): AnimFrameRow {
  const flip = swapped ? -1 : 1;
  const frame = ink.k === undefined ? (ink.frame ?? 0) : Math.min(count - 1, Math.floor(ink.k * count));
  let at: { x: number; y: number; focus: number };
  if ("screen" in place) {
    at = { x: place.screen[0], y: place.screen[1], focus: 4 };
  } else if ("way" in place) {
    const t = swapped ? 1 - place.way : place.way;
    at = { x: 128 * t, y: -64 * t - (place.side ?? 0), focus: 3 };
  } else {
    const acts = "actor" in place;
    const [x, y] = acts ? place.actor : place.target;
    at = acts !== swapped ? { x: x * flip, y, focus: 2 } : { x: 128 + x * flip, y: -64 + y, focus: 1 };
  }
  const { size = 1, wide = 1, cover = 1, turn = 0, mirror = false, light = false, behind = false } = ink;
  const fromFoe = "way" in place ? ink.fromFoe : "mirrored";
  const zoomX = size * 100 * wide * (mirror === (swapped && fromFoe !== "turned round") ? 1 : -1);
  const angle = !swapped || !fromFoe ? turn : fromFoe === "mirrored" ? -turn : turn + 180;
  const opacity = 255 * Math.min(1, cover);
  return row([
    first + (frame % count),
    at.x,
    at.y,
    at.focus,
    zoomX,
    opacity,
    angle,
    size * 100,
    +light,
    behind ? 2 : front,
  ]);
}
