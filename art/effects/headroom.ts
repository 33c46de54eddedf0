import type { Picture } from "../ui/picture";
import { FRAME } from "./frames";

/** From the top of the screen to the middle of a tall foe, and to that of one's own creature. */
export const HEADROOM = { foe: 46, own: 116 };

/** How far a creature of the usual size can rise before its head is cut off. */
const LEAP = { foe: 20, own: 90 };

/** Who rises further than this means to leave the picture. */
export const OUT_OF_SIGHT = 84;

/** A rise slows down under the top of the screen, so that the leap keeps its arc. `nearFoe` is 1 at the foe's place. */
export function lowLeap(rise: number, nearFoe: number): number {
  const free = (LEAP.own + (LEAP.foe - LEAP.own) * Math.min(1, nearFoe)) / 2;
  return rise <= free ? rise : free * (1 + Math.tanh(rise / free - 1));
}

/** Weather, rays, shock waves and what flies off a hit: they are meant to run out of the picture. */
export const BOUNDLESS: ReadonlySet<string> = new Set(
  "beam burst flame lightning piece pillar puff ring spark streak".split(" "),
);

/** What has to shrink further than this is lowered instead. */
const SMALLEST = 0.6;

/** Points on the edge of a drawing, measured from the middle of its frame. */
export type Rim = readonly (readonly [x: number, y: number])[];

export function rimOf(drawing: Picture): Rim {
  const steps = Array.from({ length: FRAME }, (_, i) => i);
  return steps.flatMap((y) => {
    const inked = steps.filter((x) => drawing.has(x, y));
    return inked.length > 0 ? [inked[0]!, inked.at(-1)!].map((x) => [x - FRAME / 2, y - FRAME / 2] as const) : [];
  });
}

/**
 * How a drawing whose middle is `room` below the top of the screen comes to be seen whole: it shrinks towards its foot,
 * and sinks if that is not enough. Nothing for one that fits, nor for one out of sight that `mayHide`.
 */
export function duck(
  rim: Rim,
  room: number,
  { across, down, turn }: { across: number; down: number; turn: number },
  mayHide: boolean,
): { shrink: number; sink: number } | undefined {
  const angle = (-turn * Math.PI) / 180;
  const depths = rim.map(([x, y]) => x * across * Math.sin(angle) + y * down * Math.cos(angle));
  const [top, foot] = [Math.min(...depths), Math.max(...depths)];
  if (room + top >= 0 || (mayHide && room + foot <= 0)) {
    return undefined;
  }
  const shrink = Math.max(SMALLEST, (room + foot) / (foot - top));
  return { shrink, sink: -top * shrink - room };
}
