import { ease, type Ink, type Place, type Score } from "./score";
import { type Element, flame } from "./sheet";

/** What a figure is played with: the element's colours, and how mighty the move is (1 is usual). */
export interface Cast {
  readonly element: Element;
  readonly might: number;
  /** A famous move has a finish of its own, which the usual shock wave would hide. */
  readonly isFamous?: boolean;
}

export type Figure = (cast: Cast) => Score;

/** The slope of the way between the two creatures, in degrees. */
export const SLOPE = 26.6;

/** The element as the sounds are named by it. */
export const matter = ({ element }: Cast): string => element[0]!.toUpperCase() + element.slice(1);

export type Tone = [red: number, green: number, blue: number, grey: number];

/** The element's colour as a tone laid on a creature. */
export function glow({ element }: Cast, strength: number): Tone {
  const color = flame(element)[2]!;
  return [...[16, 8, 0].map((by) => (((color >> by) & 255) - 110) * strength * 0.8), 0] as Tone;
}

export const white = (strength: number): Tone => [230 * strength, 230 * strength, 230 * strength, 0];

/** Whole for most of its time, and gone at the end. */
export const fading = (k: number): number => Math.min(1, (1.05 - k) * 4);

/** To one side and the other, slowly enough to be seen at the usual speed. */
export const shake = (frame: number): number => (frame & 2 ? -1 : 1);

/** Evenly between -1 and 1, but not in order. */
export const spread = (i: number): number => ((i * 0.618 + 0.5) % 1) * 2 - 1;

/** How far below a creature's middle the ground is. */
export const GROUND = 24;

/** Places around a middle, spread evenly but not in order. */
export const around = (i: number, reach: number, flat = 0.7): [number, number] => {
  const a = i * 2.4;
  return [Math.cos(a) * reach, Math.sin(a) * reach * flat];
};

/** Draws back and crouches before what comes. */
export function windUp(s: Score, count: number, back = 0.1): void {
  s.actor(0, count, (k) => ({ along: -back * ease.out(k), wide: 1 + 0.12 * k, tall: 1 - 0.12 * k, y: 3 * k }));
  s.hold(count - 1, 2);
}

/** Light gathers before the one who acts. */
export function gather(s: Score, cast: Cast, count: number): void {
  for (let i = 0; i < 6; i++) {
    s.draw(i % 3, count - 2, (k) => [
      { actor: around(i, 56 * (1 - ease.in(k)) + 6) },
      { drawing: "spark", size: 0.3 + 0.25 * (i % 2), cover: 0.5 + k },
    ]);
  }
  s.draw(2, count - 2, (k, i) => [
    { actor: [0, 0] },
    { drawing: "orb", frame: i, size: (0.15 + 0.5 * k) * cast.might },
  ]);
  s.actor(0, count, (k) => ({ tone: glow(cast, 0.6 * k), wide: 1 + 0.06 * k, tall: 1 - 0.06 * k }));
  s.hold(count - 1, cast.might > 1 ? 4 : 2);
}

/** Dashes at the target with the air streaming behind, and hops back when it is over. */
export function dash(s: Score, from: number, count: number, reach = 0.7): void {
  s.actor(from, count, (k) => ({ along: -0.08 + (reach + 0.08) * ease.in(k), wide: 1.1, tall: 0.95 }));
  s.actor(from + count, 2, () => ({ along: reach, wide: 0.88, tall: 1.06 }));
  s.actor(from + count + 2, 8, (k) => ({ along: reach * (1 - ease.out(k)) }));
  for (const side of [-14, 2, 16]) {
    s.draw(from + count - 2, 4, (k) => [
      { way: reach * (0.3 + 0.2 * k) + side / 300, side },
      { drawing: "streak", size: 0.6, turn: SLOPE, cover: fading(k) },
    ]);
  }
}

/** Leans towards the target as something is sent off, and is pushed back by it. */
export function recoil(s: Score, from: number, count: number): void {
  s.actor(from, count, (k) => ({ along: 0.07 * Math.cos(k * 4.7) * (1 - k), wide: 1 - 0.06 * (1 - k) }));
}

/** Lays a drawing from end to end along the way, as far as it has come. */
export function stretch(s: Score, from: number, count: number, ink: (k: number, i: number) => Ink): void {
  for (let part = 0; part < 4; part++) {
    s.draw(from + part, count - part, (_k, i) => {
      const { size = 1, frame = 0, ...rest } = ink((i + part) / (count - 1), i + part);
      return [{ way: 0.22 + part * 0.22 }, { ...rest, frame, size, wide: 0.46 / Math.max(size, 0.05), turn: SLOPE }];
    });
  }
}

/** Where a drawing that stands on the ground must be for its foot to be at the target's. */
export const standing = (x: number, size: number): Place => ({ target: [x, GROUND + 6 - 47 * size] });

/** Dust that rolls away to both sides of the target's feet. */
export function dust(s: Score, at: number, size = 1): void {
  for (const side of [-1, 1]) {
    s.draw(at, 10, (k) => [
      { target: [side * (14 + 30 * size * ease.out(k)), GROUND - 6 * k] },
      { drawing: "puff", k, size: 0.45 * size, cover: fading(k) },
    ]);
  }
}
