import { ramp } from "../color";
import { finish, SLOT } from "../creature/finish";
import { shape } from "../creature/shapes";
import type { Pixels } from "../pixels";
import { render } from "../render";
import { DIM, Ink, type Paint, Sculpt } from "../sculpt";
import { Joint } from "../vec";

export const ITEM = 32;

/** Kinds of thing; an item is a kind in its own colours. */
type Maker = (s: Sculpt, j: Joint) => void;

const glass: Paint = (u, v) => (v > 0.25 ? Ink.BONE : u < -0.45 && v > -0.4 ? Ink.PALE : undefined);

export const KINDS = {
  potion(s, j) {
    const g = s.newGroup();
    s.ball(j, [0, -3, 0], [8, 7.4, 7], { group: g, melt: 3, paint: glass });
    s.limb(j, [0, 2, 0], [0, 7, 0], 3, 2.8, { ink: Ink.BONE, group: g, melt: 2 });
    s.block(j, [0, 10, 0], [3.2, 2, 3.2], 1, { ink: Ink.ACCENT });
  },
  berry(s, j) {
    s.ball(j, [0, -2.5, 0], [8.4, 8, 8], {
      paint: (u, v) => (Math.sin(u * 9 + 1) * Math.sin(v * 9) > 0.72 ? Ink.PALE : undefined),
    });
    for (const a of [-55, 0, 55]) {
      s.blade(j.move([0, 4, 3]).turn(0, 0, a), shape("leaf", 9, 8), 1, { ink: Ink.ACCENT });
    }
  },
  stone(s, j) {
    s.gem(j.turn(20, 8, 14), [0, 0, 0], [8, 13, 8], {});
    s.gem(j.turn(-10, 0, -30), [5, -5, 3], [4, 7, 4], { ink: Ink.ACCENT });
  },
  charm(s, j) {
    for (let i = 0; i < 18; i++) {
      const a = (i / 18) * Math.PI * 2;
      s.ball(j, [Math.cos(a) * 8.5, 3 + Math.sin(a) * 8, 0], 1.7, { ink: Ink.ACCENT, group: 900, melt: 1 });
    }
    s.gem(j, [0, -8, 2], [4.6, 6.4, 3], {});
  },
  sweet(s, j) {
    s.ball(j, [0, 0, 0], [7, 6.6, 6.6], {
      paint: (u, v) => (Math.sin((u + v * 0.6) * 6.5) > 0.1 ? Ink.PALE : undefined),
    });
    for (const x of [-1, 1]) {
      s.blade(j.move([x * 5.5, 0, 0]).turn(0, 0, x * 90), shape("fan", 9, 8), 1, { ink: Ink.ACCENT });
    }
  },
  feather(s, j) {
    s.blade(j.move([-6, -10, 0]).turn(0, 0, 32), shape("petal", 15, 24), 1.2, {
      paint: (u, v) =>
        Math.abs(u) < 0.04
          ? Ink.BONE
          : v > 0.66
            ? Ink.ACCENT
            : Math.sin((v - Math.abs(u)) * 26) > 0.7
              ? Ink.BODY + DIM
              : undefined,
    });
  },
  coin(s, j) {
    s.ball(j.turn(24, 10), [0, 0, 0], [10, 10, 2.6], {
      paint: (u, v) =>
        Math.hypot(u, v) > 0.76 ? Ink.ACCENT : Math.abs(u) + Math.abs(v) < 0.36 ? Ink.ACCENT : undefined,
    });
  },
  egg(s, j) {
    s.ball(j, [0, -1, 0], [8, 10.5, 8], {
      paint: (u, v) => (Math.sin(u * 5 + 2) * Math.cos(v * 5.2) > 0.5 ? Ink.ACCENT : v < -0.55 ? Ink.PALE : undefined),
    });
  },
} satisfies Record<string, Maker>;

export function drawItem(kind: keyof typeof KINDS, body: number, accent: number): Pixels {
  const s = new Sculpt();
  KINDS[kind](s, new Joint());
  const colors: number[] = new Array(SLOT.count).fill(0);
  for (const [ink, c] of [
    [Ink.BODY, body],
    [Ink.ACCENT, accent],
    [Ink.PALE, ramp(body)[5]],
    [Ink.BONE, 0xe8f0f0],
    [Ink.DARK, 0x404050],
  ] as const) {
    ramp(c).forEach((v, t) => (colors[SLOT.ink(ink, t)] = v));
  }
  const cam = { yaw: 0, pitch: 6, scale: 1.08, x: ITEM / 2, y: ITEM / 2 };
  return finish(render(s, cam, ITEM, ITEM), s, cam, colors);
}
