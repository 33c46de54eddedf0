import { typeColor } from "../ui/types";
import { ease, type Place, Score } from "./score";
import type { Element } from "./sheet";

/** What a figure is played with: the element's colours, and how mighty the move is (1 is usual). */
export interface Cast {
  readonly element: Element;
  readonly might: number;
}

export type Figure = (cast: Cast) => Score;

/** The slope of the way between the two creatures, in degrees. */
export const SLOPE = 26.6;

/** The element as the sounds are named by it. */
export function matter({ element }: Cast): string {
  const heard = element === "stellar" ? "fairy" : element === "cs" ? "normal" : element;
  return heard[0]!.toUpperCase() + heard.slice(1);
}

/** The element's colour as a tone laid on a creature. */
export function glow({ element }: Cast, strength: number): [number, number, number, number] {
  const color = typeColor(element);
  return [16, 8, 0].map((by) => Math.round((((color >> by) & 255) - 96) * strength)).concat(0) as [
    number,
    number,
    number,
    number,
  ];
}

/** Places around a middle, spread evenly but not in order. */
export const around = (i: number, reach: number, flat = 0.7): [number, number] => {
  const a = i * 2.4;
  return [Math.cos(a) * reach, Math.sin(a) * reach * flat];
};

/** Draws back and crouches before what comes. */
export function windUp(s: Score, count: number, back = 0.1): void {
  s.actor(0, count, (k) => ({ along: -back * ease.out(k), wide: 1 + 0.08 * k, tall: 1 - 0.08 * k }));
}

/** Light gathers at the one who acts. */
export function gather(s: Score, cast: Cast, count: number): void {
  for (let i = 0; i < 5; i++) {
    s.draw(i, count - i, (k) => {
      const [x, y] = around(i, 52 * (1 - ease.in(k)) + 4);
      return [
        { actor: [x, y] },
        { drawing: "piece", frame: i & 1, size: 0.6 + 0.3 * (1 - k), cover: 0.4 + 0.6 * k, turn: k * 200 },
      ];
    });
  }
  s.draw(2, count - 2, (k) => [
    { actor: [0, 0] },
    { drawing: "orb", frame: Math.round(k * 8), size: 0.2 + 0.6 * k, cover: 0.75, light: true },
  ]);
  s.actor(0, count, (k) => ({ tone: glow(cast, 0.5 * k) }));
}

/** The target is struck: a flash, a shake that dies down, a burst, and pieces that sail off in the element's colour. */
export function hit(s: Score, cast: Cast, at: number, size = 1): void {
  const might = cast.might * size;
  s.sound(at, `${matter(cast)} ${might > 1.3 ? "Blast" : "Hit"}`);
  s.target(at, 11, (k, i) => ({
    x: (i % 2 ? -1 : 1) * 7 * might * (1 - k) ** 1.5,
    wide: i < 2 ? 0.9 : 1,
    tone: i < 2 ? [150, 150, 150, 0] : glow(cast, 0.8 * (1 - k)),
  }));
  s.draw(at, 7, (k) => [
    { target: [0, 0] },
    { drawing: "burst", k: Math.min(0.99, k), size: 0.85 * might, light: true },
  ]);
  s.draw(at + 1, 5, (k) => [
    { target: [0, 0] },
    { drawing: "ring", frame: 1 + Math.floor(k * 3.9), size: 1.05 * might, cover: 0.8 },
  ]);
  for (let i = 0; i < Math.round(4 + might * 2); i++) {
    s.draw(at + 2, 9, (k) => {
      const [x, y] = around(i + 1, 14 + 40 * might * ease.out(k));
      return [
        { target: [x, y + 26 * k * k] },
        { drawing: "piece", frame: i & 1, size: 0.85 - 0.35 * k, turn: i * 60 + k * 160, cover: 1 - k * 0.7 },
      ];
    });
  }
}

/** Dashes at the target, and back when it is over. */
export function dash(s: Score, from: number, count: number, reach = 0.7): void {
  s.actor(from, count, (k) => ({ along: -0.1 + (reach + 0.1) * ease.in(k), wide: 1 - 0.06 * k, tall: 1 + 0.04 * k }));
  s.actor(from + count, 3, () => ({ along: reach - 0.04 }));
  s.actor(from + count + 3, 7, (k) => ({ along: (reach - 0.04) * (1 - ease.both(k)) }));
}

/** Where a drawing that stands on the ground must be for its foot to be at the target's. */
export const standing = (x: number, size: number): Place => ({ target: [x, 30 - 47 * size] });

export const rest = (s: Score, count: number): Score => s.actor(s.length, count, () => ({}));

/** A single heavy blow with hand or foot. */
export function limb(cast: Cast, drawing: "fist" | "foot"): Score {
  const s = new Score().sound(0, "Agility");
  windUp(s, 5);
  dash(s, 5, 3, 0.55);
  s.draw(6, 6, (k, i) => [
    { target: [-34 + 34 * ease.in(Math.min(1, k * 1.7)), 16 - 16 * Math.min(1, k * 1.7)] },
    { drawing, size: (0.75 + 0.35 * Math.min(1, k * 1.7)) * cast.might, cover: i > 4 ? 0.5 : 1 },
  ]);
  hit(s, cast, 9, 1.05);
  return rest(s, 2);
}
