import { ease, type Ink, type Place, type Pose, type Score } from "../score";
import type { Element } from "../sheet";
import { type Cast, fading, glow, GROUND, shake, SLOPE, spread } from "../strokes";

/** Writes one move's own play into an empty score. */
export type Play = (s: Score, cast: Cast) => void;
/** By the move's name. */
export type Plays = Readonly<Record<string, Play>>;
export type Repertoire = Partial<Record<Element, Plays>>;

/** So far from the target's middle, from the actor's, and so far along the way between them and above it. */
export const on = (x = 0, y = 0): Place => ({ target: [x, y] });
export const by = (x = 0, y = 0): Place => ({ actor: [x, y] });
export const way = (share: number, side = 0): Place => ({ way: share, side });
type Middle = (x: number, y: number) => Place;

export const GONE: Pose = { cover: 0 };
export const SHADOW: Pose = { tone: [-170, -170, -140, 0] };

/** From 0 to 1 in the first part of its time, and 1 from then on. */
export const soon = (k: number, speed = 3): number => ease.out(Math.min(1, k * speed));

/** Swells into view, stays, and fades. */
export function show(s: Score, from: number, count: number, place: Place, ink: Ink, spin = 0): void {
  const { size = 1, cover = 1, turn = 0 } = ink;
  s.draw(from, count, (k, i) => [
    place,
    {
      frame: i >> 1,
      ...ink,
      size: size * Math.min(1, 0.4 + i * 0.25),
      turn: turn + spin * k,
      cover: cover * fading(k),
    },
  ]);
}

/** Runs once through a drawing's own frames. */
export function flare(s: Score, from: number, count: number, place: Place, ink: Ink): void {
  s.draw(from, count, (k) => [place, { ...ink, k, cover: (ink.cover ?? 1) * fading(k) }]);
}

interface Flight {
  /** How high its arc is. */
  lift?: number;
  /** How far above the target it ends. */
  side?: number;
  spin?: number;
  start?: number;
  end?: number;
}

export function fly(s: Score, from: number, count: number, ink: Ink, flight: Flight = {}): void {
  const { lift = 0, side = 0, spin, start = 0.12, end = 1 } = flight;
  s.draw(from, count, (k, i) => [
    way(start + (end - start) * k, lift * ease.there(k) + side * k),
    { frame: i, turn: spin === undefined ? SLOPE : spin * k, ...ink },
  ]);
}

/** Comes out of the sky, from `slant` to the side of where it lands. */
export function fall(s: Score, from: number, count: number, x: number, ink: Ink, slant = 0): void {
  s.draw(from, count, (k, i) => [on(x + slant * (1 - ease.in(k)), 6 - 96 * (1 - ease.in(k))), { frame: i, ...ink }]);
}

/** Grows out of the ground at a place, and sinks back. */
export function sprout(s: Score, from: number, count: number, foot: (up: number) => Place, ink: Ink): void {
  s.draw(from, count, (k, i) => {
    const size = (ink.size ?? 1) * Math.min(1, 0.3 + i * 0.3, 0.3 + (count - 1 - i) * 0.3);
    return [foot(GROUND + 4 - 44 * size), { frame: 3, ...ink, size, cover: fading(k) }];
  });
}

export const underTarget = (x: number) => (y: number) => on(x, y);
export const underWay = (share: number) => (y: number) => way(share, -y);

/** An unbroken line from the actor to the target. `thick` is its size at each moment. */
export function ray(s: Score, from: number, count: number, thick: number, ink: Partial<Ink> = {}, side = 0): void {
  for (let part = 0; part < 4; part++) {
    s.draw(from + part, count - part, (k, i) => {
      const size = thick * fading(k) * (1 + 0.1 * shake(i + part));
      const line: Ink = { drawing: "beam", frame: (i + part) >> 1, size, wide: 0.42 / size, turn: SLOPE, ...ink };
      return [way(0.22 + part * 0.22, side), line];
    });
  }
}

interface Round {
  /** How far out they are at the beginning and at the end. */
  reach: readonly [number, number];
  turns?: number;
  /** Less than 1 lays the circle on its side; its far half is then behind the creature. */
  flat?: number;
  y?: number;
  /** Each one points away from the middle, after being turned by its ink. */
  pointing?: boolean;
}

/** Several alike, evenly on a circle that turns, opens or closes. */
export function circle(
  s: Score,
  from: number,
  count: number,
  middle: Middle,
  many: number,
  ink: Ink,
  round: Round,
): void {
  const { reach, turns = 0, flat = 1, y = 0, pointing } = round;
  for (let n = 0; n < many; n++) {
    s.draw(from, count, (k, i) => {
      const a = (n / many + turns * k) * 2 * Math.PI + 0.5;
      const far = reach[0] + (reach[1] - reach[0]) * (reach[1] > reach[0] ? ease.out(k) : ease.in(k));
      const turn = (ink.turn ?? 0) - (pointing ? (a * 180) / Math.PI : 0);
      const behind = flat < 0.6 && Math.sin(a) < 0;
      return [
        middle(Math.cos(a) * far, y + Math.sin(a) * far * flat),
        { frame: n + (i >> 1), ...ink, turn, behind, cover: fading(k) },
      ];
    });
  }
}

/** Several alike float up about somebody, or sink where `height` is less than 0. */
export function rise(s: Score, from: number, middle: Middle, many: number, ink: Ink, height = 44): void {
  for (let n = 0; n < many; n++) {
    s.draw(from + n, 10, (k, i) => [
      middle(spread(n) * 30, height * (0.4 - k)),
      { frame: n + (i >> 1), ...ink, cover: fading(k) },
    ]);
  }
}

/** Left on the ground by one who passes within `count` frames. */
export function track(s: Score, from: number, count: number, ink: Ink): void {
  for (let n = 0; n < 6; n++) {
    show(s, from + (n * count) / 6, 11, way(0.1 + n * 0.14, -16), ink);
  }
}

export function aglow(s: Score, cast: Cast, from: number, count: number, strength = 1): void {
  s.actor(from, count, (k) => ({ tone: glow(cast, strength * Math.min(1, 0.2 + k * 3)) }));
}

export function crouch(s: Score, from: number, count: number, depth = 0.2): void {
  s.actor(from, count, (k) => ({
    wide: 1 + depth * soon(k, 1.5),
    tall: 1 - depth * soon(k, 1.5),
    y: 22 * depth * soon(k, 1.5),
  }));
}

/** Stands against the push of what it sends off. */
export function brace(s: Score, from: number, count: number, back = 0.06): void {
  s.actor(from, count, (k, i) => ({ along: -back * soon(k) * fading(k), x: shake(i) }));
}

/** The target shudders in the element's colour. */
export function suffer(s: Score, cast: Cast, from: number, count: number, width = 3): void {
  s.target(from, count, (_k, i) => ({ x: width * shake(i), tone: glow(cast, 0.9) }));
}

/** Crosses to the target. `pose` is how it looks on the way. */
export function run(s: Score, from: number, count: number, pose: (k: number, i: number) => Pose = () => ({})): void {
  s.actor(from, count, (k, i) => ({ along: 0.01 + 0.75 * ease.in(k), ...pose(k, i) }));
}

/** What goes with one who runs. */
export function escort(s: Score, from: number, count: number, ink: Ink, ahead = 0, side = 0): void {
  s.draw(from, count, (k, i) => [way(0.75 * ease.in(k) + ahead, side), { frame: i, turn: SLOPE, ...ink }]);
}

/** Stays a moment at the target, and hops back to its place. */
export function home(s: Score, from: number, reach = 0.76, hop = 14): void {
  s.actor(from, 2, () => ({ along: reach }));
  s.actor(from + 2, 8, (k) => ({ along: reach * (1 - ease.both(k)), y: -hop * ease.there(k) }));
}
