import { DIM, Ink, type Paint } from "../../sculpt";
import { Joint, lerp, type V2, type V3 } from "../../vec";
import { addEars, addHorns } from "../ears";
import { addHead } from "../heads";
import { both, type Build, type Places, round, sideOf, type Spot, toViewer, wave } from "../kit";

const { BODY, PALE, ACCENT, TRIM } = Ink;

const WAIST = 20;
const FLOOR = new Joint();

const folds =
  (ink: Ink, other: number = ink + DIM, n = 5, width = 0.2): Paint =>
  (u, _v, w) =>
    Math.abs(Math.sin(Math.atan2(u, w) * n)) < width ? other : ink;

/** A leg from the hip, over a knee, to a pointed shoe. */
function leg({ s }: Build, j: Joint, knee: V2, toe: V2): void {
  s.limb(j, [0, WAIST - 2, 0], [...knee, 0], 2.4, 1.8, { ink: PALE });
  s.limb(j, [...knee, 0], [...toe, 0], 1.8, 1.3, { ink: PALE });
  s.ball(j, [...toe, 0], 1.9, { ink: TRIM });
}

/** What a figure is below the waist. `j` is the picture's plane on the ground, and `x` the side that lies behind her. */
const SKIRTS = {
  crinoline({ s }) {
    s.drum(FLOOR, [0, 11, 0], 19, 9.5, 9, 4, { paint: folds(ACCENT, PALE, 4, 0.5) });
    round(14, (a) => s.ball(FLOOR, [Math.cos(a) * 19, 2.4, Math.sin(a) * 16], 3.4, { ink: TRIM }));
  },
  tutu(b, j, x) {
    leg(b, j, [0, 9], [0, 0]);
    leg(b, j, [x * 11, 13], [x * 22, 16 + wave(b)]);
    b.s.drum(j.move([0, WAIST, 0]).turn(0, -12), [0, 0, 0], 15, 1.6, 7, 0.6, { paint: folds(ACCENT, PALE) });
  },
  musicbox(b, j, x) {
    b.s.block(FLOOR, [0, 2, 0], [12, 5, 9], 1, { ink: ACCENT, paint: (_u, v) => (v > 0.6 ? TRIM : undefined) });
    b.s.limb(j, [0, 2, 0], [x * 19, 2, 0], 1.1, 1.1, { ink: TRIM });
    both((y) => b.s.ball(j, [x * 20, 2 + y * 3, 0], [2.4, 3, 1], { ink: TRIM }));
    leg(b, j, [0, 13], [0, 8]);
    b.s.drum(FLOOR, [0, WAIST - 1, 0], 10, 2, 4, 0.6, { paint: folds(PALE) });
  },
  train(b, j, x) {
    b.s.limb(j, [0, WAIST, 0], [0, 5, 0], 4, 6);
    for (let i = 0; i < 6; i++) {
      const half = 8 * 0.68 ** i + 1;
      b.s.drum(j, [x * (2 + i * 4), half, -2], 8, half, 4, 0.8, { ink: i % 2 ? ACCENT : PALE });
    }
  },
  hourglass({ s }) {
    both((y) => {
      s.drum(FLOOR, [0, 8 + y * 5, 0], 5.5 - y * 4, 5, 5.5 + y * 4, 0.6, { ink: y > 0 ? Ink.ICE : ACCENT });
      s.drum(FLOOR, [0, 8 + y * 11, 0], 13, 1.2, 13, 0.5, { ink: TRIM });
      s.limb(FLOOR, [y * 11, -3, -y * 4], [y * 11, 19, -y * 4], 1, 1, { ink: TRIM });
    });
  },
  plinth({ s }) {
    s.drum(FLOOR, [0, 9, 0], 6, 9, 5.4, 0.4, { paint: folds(PALE, ACCENT, 6, 0.35) });
    s.block(FLOOR, [0, 18, 0], [9, 1.6, 8], 0.4, { ink: TRIM });
    s.block(FLOOR, [0, 0, 0], [10, 2.2, 9], 0.4, { ink: ACCENT });
  },
  corolla(b, j) {
    both((x) => leg(b, j, [x * 2.6, 8], [x * 3, -1]));
    round(7, (a) => {
      const at = (r: number, y: number) => [Math.cos(a) * r, y, Math.sin(a) * r] as const;
      b.s.flow(
        FLOOR,
        [
          [...at(3, WAIST), 2],
          [...at(8, 14), 4.2],
          [...at(13, 10), 2.6],
          [...at(18, 13), 0.4],
        ],
        { ink: ACCENT },
      );
    });
  },
  briar({ s, icon }) {
    s.ball(FLOOR, [0, 10, 0], [14, 11, 12], { ink: Ink.LEAF });
    round(icon ? 4 : 9, (a, i) => {
      const y = 5 + (i % 3) * 5;
      s.spike(FLOOR, [0, 9, 0], [Math.cos(a) * 22, y * 1.8 - 7, Math.sin(a) * 20], 5, { ink: Ink.WOOD });
      s.ball(FLOOR, [Math.cos(a + 0.35) * 13, y, Math.sin(a + 0.35) * 11.5], 2.8, { ink: ACCENT });
    });
  },
  tatters(b, j, x) {
    for (let i = 0; i < 4; i++) {
      b.s.flow(
        j,
        [
          [0, WAIST, -i, 4],
          [x * (1 + i * 3), 11 + i * 2.4, -i, 4.4],
          [x * (8 + i * 4), 4 + i * 5, -i, 2.6],
          [x * (17 + i * 4), 2 + i * 8 + wave(b, i * 0.2) * 1.5, -i, 0.4],
        ],
        { ink: i % 2 ? ACCENT : BODY },
      );
    }
  },
  proscenium({ s }, j) {
    s.drum(FLOOR, [0, 13, 0], 8, 7, 4, 1, { paint: folds(PALE) });
    s.block(j, [0, 5, 0], [21, 1.6, 7], 0.5, { ink: Ink.WOOD });
    s.limb(j, [-20, 50, -6], [20, 50, -6], 2.2, 2.2, { ink: TRIM });
    both((x) =>
      [0, 1, 2].forEach((i) =>
        s.flow(j, [
          [x * (19 - i * 4), 48, -6, 2.6],
          [x * (20 - i), 24, -6, 1.6],
          [x * (20 - i * 2), 8, -6, 2.2],
        ]),
      ),
    );
  },
  spool({ s }) {
    s.drum(FLOOR, [0, 9, 0], 8.5, 9, 8.5, 0.5, { paint: (_u, v) => (Math.sin(v * 14) > 0.4 ? BODY + DIM : BODY) });
    both((y) => s.drum(FLOOR, [0, 9 + y * 9.5, 0], 12 + y, 1.5, 12 - y, 0.5, { ink: Ink.WOOD }));
  },
  swathe({ s }, j, x) {
    [6, 8, 7.6, 5.6, 3.4, 1.8].forEach((r, i) =>
      s.ball(j.move([x * i * i * 0.2, WAIST - 2 - i * 3.6, 0]).turn(0, 0, 14), [0, 0, 0], [r, 3, r], {
        ink: i % 2 ? PALE : BODY,
      }),
    );
  },
  spinneret({ s }, j) {
    s.ball(FLOOR, [0, 14, -3], [9, 8, 11], { paint: folds(BODY, TRIM, 3) });
    both((x) =>
      [0, 1, 2].forEach((i) => {
        const knee: V3 = [x * (12 + i * 4), 15 + i * 4, 5 - i * 5];
        s.limb(j, [0, 14, 0], knee, 1.6, 1.5, { ink: ACCENT });
        s.limb(j, knee, [x * (11 + i * 7), 0, 5 - i * 5], 1.6, 0.6, { ink: TRIM });
      }),
    );
  },
} satisfies Record<string, (b: Build, j: Joint, x: number) => void>;

export type SkirtName = keyof typeof SKIRTS;
export const SKIRT_NAMES = Object.keys(SKIRTS) as SkirtName[];

/** How high the left hand and the right are held above the waist. */
const HANDS: Readonly<Record<string, V2>> = { cheer: [15, 15], wave: [15, 3], spread: [8, 8], hold: [3, 5] };

/** A slight figure that grows out of what she stands for. */
export function figure(b: Build, name: SkirtName): Places {
  const { s, d, now, youth } = b;
  SKIRTS[name](b, toViewer(b, [0, 0, 0]), sideOf(b, [0, 0, -1]));
  const root = new Joint([0, WAIST + now.breath * 0.4, 0]);
  s.limb(root, [0, 1, 0], [0, 6, 0], 3.6, 4.6);
  s.ring(root, [0, 0.6, 0], 3.8, 1, { ink: TRIM });
  const hands: Spot[] = [];
  if (d.pose !== "plain") {
    both((x) => {
      const up = (HANDS[d.pose] ?? [1, 1])[x > 0 ? 0 : 1];
      const hand: V3 = [x * 14, up + now.breath * 0.4, 3];
      s.flow(root, [
        [x * 4, 7.4, 0, 2],
        [x * 10, 3.6 + up * 0.3, 1, 1.5],
        [...hand, 1.6],
      ]);
      s.ball(root, hand, 2, { ink: PALE });
      hands.push({ j: root.move(hand).turn(x * 20, 0, x * 12), r: 5 });
    });
  }
  const r = lerp(7.6, 9, youth);
  const head = addHead(b, root.move([0, 9.5 + r * 0.8, 0.6]).turn(now.look, -3), r);
  addEars(b, head.j, head.r);
  addHorns(b, head.j, head.r, head.skull[1]);
  return {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: { j: root.move([0, 9, 0]), r: 4.2 },
    back: [8, 4, 0, -5].map((y) => ({ j: root.move([0, y, -4.4]).turn(0, 75), r: 6 })),
    chest: { j: root.move([0, 4.5, 4.4]).turn(0, -90), r: 4 },
    shoulders: [1, -1].map((x) => ({ j: root.move([x * 2.4, 7, -2.6]), r: 8 })),
    ...(hands.length > 0 ? { hands } : {}),
    bulk: 6.4,
  };
}
