import { MoveId } from "../../core/enums/move-id";
import {
  AT_TARGET,
  BEHIND,
  type Cell,
  graphic,
  ON_SCREEN,
  ON_THE_WAY,
  type Point,
  Reel,
  SHINING,
  toHalf,
  zoom,
} from "./reel";

// The records of the skills that soothe and shield.

// prettier-ignore
const TWO_LOOPS: readonly Point[] = [
  [-2.5, -21], [-8, -16], [-8, -8.5], [-4, -1], [4, 2.5], [12, -2], [16, -2.5], [20, -7], [20, -11.5], [16, -20],
  [8, -28], [0, -24], [-3, -19], [-8, -14], [-4, -9], [0, -4], [12, 1], [20, -4], [20, -9], [20, -13.5],
  [16, -17.5], [12, -21], [8, -16.5], [4, -11], [4, -3], [8, -3],
];

/** A light circles twice behind the anchor, and settles. */
export function spotlight(): Reel {
  return new Reel(MoveId.FOLLOW_ME, "VNAS- Follow Me", 31, 2)
    .sound(0, "VNSFX- Follow Me.wav", { pitch: 88 })
    .draw(0, 30, (age) => {
      const opacity = [125, 190][age] ?? [191, 127, 63, 0][age - 27] ?? 255;
      return graphic(1, ...(TWO_LOOPS[age] ?? [12, -3]), { ...BEHIND, opacity });
    });
}

// prettier-ignore
const GLINTS = [
  [1, -12, -11], [1, 0, 12.5], [1, 8, -15.5], [2, 24, 3], [2, -24, 8], [2, 20, 28.5], [3, -15, 26],
] as const;

/** Seven glints come and go on the body. */
export function soothing(): Reel {
  const reel = new Reel(MoveId.LIFE_DEW, "VNAS- Recovery", 19, 2).sound(0, "VNSFX- Recover.wav").user((frame) => {
    const blush = [51, 102, 153][frame] ?? [153, 102, 51, 25, 0][frame - 14] ?? 204;
    return { tone: [blush, 0, blush, 0] };
  });
  for (const [first, x, y] of GLINTS) {
    reel.draw(first, first + 6, (age) => graphic(age, x, y));
  }
  return reel;
}

const tile = (x: number, y: number, opacity: number, yellow: number, more?: Partial<Cell>): Cell =>
  graphic(0, x, y, { ...BEHIND, opacity, tone: [yellow, yellow, 0, 0], ...more });

/** Pairs of columns that slide outward: their first frame, and how strong they are as they come in. */
const COLUMN_PAIRS = [
  [1, [80, 80]],
  [4, [40, 80]],
  [7, [40, 80]],
] as const;

/** A wall of tiles spreads from the anchor and fades; another forms high above the field, and falls. */
export function barrier(): Reel {
  const reel = new Reel(MoveId.CRAFTY_SHIELD, "VNAS- Crafty Shield", 38, 4)
    .sound(0, "VNSFX- Crafty Shield.wav")
    .sound(20, "VNSFX- Crafty Shield.wav", { pitch: 110 });
  const strength = (frame: number): number => Math.min(120, 24 * (19 - frame));
  reel.draw(0, 19, (frame) => [-32, -51, -12].map((y) => tile(0, y, frame === 0 ? 80 : strength(frame), 0)));
  for (const [pair, [first, comingIn]] of COLUMN_PAIRS.entries()) {
    reel.draw(first, 19, (age, frame) => {
      const out = 16 * pair + Math.min(16, 4 * (age + 1));
      const column = (x: number) =>
        [-51, -32, -12].map((y) => tile(x, y, comingIn[age] ?? strength(frame), 48 * (pair + 1)));
      return [...column(out), ...column(-out)];
    });
  }
  for (const row of [0, 1, 2]) {
    reel.draw(20 + row, 36, (_age, frame) => {
      const y = -86.5 + 16 * row + 8 * Math.max(0, frame - 22);
      const yellow = frame < 23 ? 144 : Math.floor((144 * (36 - frame)) / (row === 0 ? 16 : 14));
      const columns = [-48.5, -28.5, -8, row === 0 ? 12 : 12.5, 32, 52, 72];
      return columns.map((x) => tile(x, y, 40 * (row + 1), yellow, ON_SCREEN));
    });
  }
  return reel;
}

/** Each one's frame of the sheet; when and where it sets out; when and where it bursts. */
const BUBBLES: readonly (readonly [number, number, Point, number, Point])[] = [
  [1, 0, [32.5, -24], 11, [128, -64]],
  [3, 2, [40, 8], 14, [144, -40]],
  [2, 5, [12, -32], 17, [116, -80]],
  [4, 8, [8, -4], 20, [112, -52]],
  [0, 11, [32, -36], 23, [136, -84]],
  [5, 14, [24, -16], 26, [128, -64]],
];

/** Eight sparkles on their way out, from the top to the bottom. */
function ring([x, y]: Point, age: number): Cell[] {
  const [far, near] = [12 + 6 * age, 8 + 5 * age];
  // prettier-ignore
  const offsets: Point[] = [
    [0, -far], [-near, -near], [near, -near], [-far, 0], [far, 0], [-near, near], [near, near], [0, far],
  ];
  const look = { ...AT_TARGET, ...SHINING, opacity: 255 - 85 * age };
  return offsets.map(([dx, dy]) => graphic(14 - age, x + dx, y + dy, look));
}

/** Six bubbles drift over and burst one after the other, and the target shakes. */
export function dawnBubble(): Reel {
  const reel = new Reel(MoveId.SPARKLING_ARIA, "VNAS- Sparkling Aria", 32, 1)
    .sound(0, "VNSFX- Sparkling Aria1.wav")
    .sound([12, 15, 18, 21, 24, 24], "VNSFX- Sparkling Aria2.wav")
    .target((frame) => {
      const x = frame >= 12 && frame <= 27 ? [124, 123, 127, 128][frame % 4]! : 128;
      const wet = [0, 66, 133][frame - 11] ?? Math.min(200, 50 * (31 - frame));
      return { x, locked: x === 128, ...(frame >= 11 && { color: [0, 200, 255, wet] }) };
    });
  for (const [i, [look, launch, [x, y], burst, end]] of BUBBLES.entries()) {
    const focus = i < 3 ? AT_TARGET : ON_THE_WAY;
    const height = (age: number): number => Math.max(end[1], y - 8 * Math.round(age * 0.55));
    reel
      .draw(launch, burst - 1, (age) => graphic(look, x + toHalf((age * 26) / 3), height(age), ON_THE_WAY))
      .draw(burst, burst, () => graphic(look, ...end, { ...focus, opacity: 128 }))
      .draw(burst + 1, burst + 4, (age) => graphic(7 + age, ...end, focus));
  }
  for (const [, , , burst, end] of BUBBLES) {
    reel.draw(burst, burst, () => graphic(6, ...end, { ...AT_TARGET, opacity: 128 }));
    reel.draw(burst + 1, burst + 3, (age) => ring(end, age));
  }
  // The lower right sparkle of the second ring flies farther than the others.
  Object.assign(reel.frames[17]!.at(-3)!, { x: 144 + 24 });
  return reel;
}

/** A heart swells while two small ones fall beside it. */
export function dawnBonus(): Reel {
  return new Reel(MoveId.TAKE_HEART, "VNAS- Love", 19, 2)
    .sound(0, "VNSFX- Heart Stamp1.wav")
    .sound(7, "Saint6.m4a")
    .draw(0, 16, (age) => {
      const opacity = [185, 100][age - 15] ?? 255;
      return graphic(Math.min(5, 2 + age), 0, 0, { ...zoom(100 + 15 * Math.max(0, age - 11)), opacity });
    })
    .draw(5, 13, (age) => {
      const x = age < 5 ? 23.5 : age === 5 ? 19.5 : 11.5;
      const y = Math.min(4, -36 + 8 * age);
      const opacity = [100, 185][Math.min(age, 8 - age)] ?? 255;
      return [graphic(0, x, y, { opacity }), graphic(0, -x, y, { opacity, mirror: true })];
    });
}
