import { shape } from "../creature/shapes";
import { Ink, type Sculpt } from "../sculpt";
import type { Joint } from "../vec";
import type { Build } from "./solid";
import { hoop } from "./things";

/** A polished stone in the shape of a heart, its middle at `y`. */
function stone(s: Sculpt, j: Joint, y: number, size: number): void {
  const group = s.newGroup();
  for (const x of [-1, 1]) {
    s.limb(j, [x * 4.7 * size, y + 3.8 * size, 0], [0, y - 8.6 * size, 0], 5.4 * size, 1, { group, melt: 0.6 });
  }
  s.ball(j, [-5.6 * size, y + 5.4 * size, 5 * size], 1.3, { ink: Ink.BONE, light: 0.5 });
}

export const bareHeart: Build = (s, j) => stone(s, j, 0, 1.08);

/** There are more hearts than colours that can be told apart, so each also has one of these settings. */
export const SET_HEARTS = {
  wingedHeart(s, j) {
    for (const x of [-1, 1]) {
      for (const [angle, long] of [
        [38, 11],
        [66, 9.6],
        [98, 7.6],
      ] as const) {
        s.blade(j.move([x * 4.4, 0, -3]).turn(0, 0, x * angle), shape("leaf", 6, long), 1, { ink: Ink.ACCENT });
      }
    }
    stone(s, j, -2.6, 0.8);
  },
  crownedHeart(s, j) {
    const crown = { ink: Ink.ACCENT, group: s.newGroup(), melt: 0.4 };
    s.block(j, [0, 5.6, 0], [6, 1.4, 3], 0.6, crown);
    for (const x of [-4.4, 0, 4.4]) s.spike(j, [x, 6, 0], [x * 1.5, 13, 0], 2.1, crown);
    stone(s, j, -3.8, 0.88);
  },
  ringedHeart(s, j) {
    hoop(s, j, [0, 0, -4], 10.8, 10.8, 1.7, Ink.ACCENT);
    stone(s, j, -0.6, 0.8);
  },
  burningHeart(s, j) {
    const flame = { ink: Ink.GLOW, group: s.newGroup(), melt: 1.6 };
    for (const [x, top] of [
      [-5, 10],
      [0, 13.6],
      [5, 9],
    ] as const) {
      s.spike(j, [x * 0.8, 2, -4], [x * 1.3 + 1, top, -4], 4, flame);
    }
    stone(s, j, -3.6, 0.9);
  },
  rayedHeart(s, j) {
    for (let i = 0; i < 8; i++) {
      s.spike(j.turn(0, 0, i * 45), [0, 4, -5], [0, 14, -5], 3.4, { ink: Ink.ACCENT });
    }
    stone(s, j, -0.6, 0.78);
  },
  jewelledHeart(s, j) {
    stone(s, j, 0, 1.08);
    s.gem(j, [0, 0, 6], [4, 5.6, 3], { ink: Ink.ACCENT });
  },
  piercedHeart(s, j) {
    const arrow = j.turn(0, 0, 48);
    s.limb(arrow, [0, -15, 0], [0, 13, 0], 0.7, 0.7, { ink: Ink.ACCENT });
    s.spike(arrow, [0, 13, 0], [0, 17, 0], 2.2, { ink: Ink.ACCENT });
    s.block(arrow, [0, -14, 0], [1.8, 1.8, 1], 0.6, { ink: Ink.ACCENT });
    stone(s, j, -0.6, 0.8);
  },
} satisfies Record<string, Build>;
