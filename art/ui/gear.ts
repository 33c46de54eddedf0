import { shape } from "../creature/shapes";
import { DIM, Ink, type Paint, type Sculpt } from "../sculpt";
import type { Joint } from "../vec";
import type { Build } from "./solid";
import { hoop } from "./things";

/** A glass full nearly to its neck, with a glint. */
const liquid: Paint = (u, v) => (v > 0.62 ? Ink.BONE : Math.hypot(u + 0.5, v - 0.2) < 0.2 ? Ink.PALE : undefined);

function stopper(s: Sculpt, j: Joint, y: number, wide: number): void {
  s.block(j, [0, y - 2.6, 0], [wide, 2.6, wide], 1, { ink: Ink.BONE });
  s.block(j, [0, y + 1, 0], [wide + 1, 1.8, wide + 1], 1, { ink: Ink.ACCENT });
}

/** Bottles whose size tells their strength, and things of the kitchen, the school and the workshop. */
export const GEAR = {
  smallFlask(s, j) {
    s.ball(j, [0, -4, 0], 6.8, { paint: liquid });
    stopper(s, j, 6, 2.4);
  },
  flask(s, j) {
    s.ball(j, [0, -3.4, 0], 8.6, { paint: liquid });
    stopper(s, j, 8.6, 2.6);
  },
  jug(s, j) {
    for (const x of [-8, 8]) hoop(s, j, [x, 2.4, -2], 3.6, 4.4, 1.1, Ink.ACCENT);
    s.ball(j, [0, -3, 0], [9.6, 9.4, 9], { paint: liquid });
    stopper(s, j, 9.6, 3);
  },
  phial(s, j) {
    const tilted = j.turn(0, 0, 28);
    s.limb(tilted, [0, -8, 0], [0, 5, 0], 3.8, 3.8, {
      paint: (u, _v, w) => (w > 0.8 ? Ink.BONE : Math.abs(u + 0.4) < 0.18 ? Ink.PALE : undefined),
    });
    s.block(tilted, [0, 9, 0], [4.2, 2.2, 4.2], 1, { ink: Ink.ACCENT });
  },
  beaker(s, j) {
    s.drum(j, [0, -3.4, 0], 10, 8, 3, 1.4, { paint: (_, v) => (v > 0.45 ? Ink.BONE : undefined) });
    stopper(s, j, 8.6, 2.6);
  },
  /** These two have room for a sign. */
  tonic(s, j) {
    s.block(j, [0, -3, 0], [7, 9, 5], 3, {});
    stopper(s, j, 9.6, 2.6);
  },
  tub(s, j) {
    const tipped = j.turn(0, 10);
    s.drum(tipped, [0, -2.6, 0], 8.4, 8, 9.4, 3, {});
    s.drum(tipped, [0, 7, 0], 8.6, 2.4, 8.6, 1, { ink: Ink.BONE });
  },
  amulet(s, j) {
    for (const x of [-6.4, 6.4]) s.limb(j, [0, 3, -2], [x, 11, -2], 1.8, 1.8, {});
    s.ball(j, [0, -3.6, 0], [8.6, 8.6, 2.6], { paint: (u, v) => (Math.hypot(u, v) > 0.8 ? Ink.ACCENT : undefined) });
  },
  censer(s, j) {
    s.drum(j, [0, -6.6, 0], 5, 4, 9, 1.6, { paint: (_, v) => (v > 0.5 ? Ink.ACCENT : undefined) });
    s.drum(j, [0, -0.6, 0], 6.6, 2, 2, 1, {});
    for (const [x, y, r] of [
      [0, 4, 1.8],
      [2.6, 6.6, 2.4],
      [-0.6, 10, 3],
    ] as const)
      s.ball(j, [x, y, 0], r, { ink: Ink.PALE, group: 801, melt: 2 });
  },
  book(s, j) {
    const turned = j.turn(-20, 10, 6);
    s.block(turned, [0.8, 0, 0], [8, 9.4, 2.6], 0.4, { ink: Ink.BONE });
    for (const z of [-3, 3])
      s.block(turned, [0, 0, z], [8.6, 10.6, 0.9], 0.6, {
        paint: (u, v) =>
          u < -0.7 ? Ink.BODY + DIM : u > -0.5 && u < 0.7 && v > 0.6 && v < 0.76 ? Ink.ACCENT : undefined,
      });
  },
  scroll(s, j) {
    s.block(j, [0, 0, 0], [8.4, 9, 1], 0.4, {});
    for (const y of [-9, 9]) {
      s.limb(j, [-11, y, 1], [11, y, 1], 1.2, 1.2, { ink: Ink.DARK });
      s.block(j, [0, y, 1], [9.4, 2.4, 2.4], 2, { ink: Ink.ACCENT });
    }
  },
  patch(s, j) {
    s.block(j.turn(0, 0, 10), [0, 0, 0], [10, 10, 1.6], 1.4, {
      paint: (u, v) =>
        Math.abs(Math.max(Math.abs(u), Math.abs(v)) - 0.78) < 0.07 && Math.sin((u + v) * 12) > -0.2
          ? Ink.BONE
          : undefined,
    });
  },
  cap(s, j) {
    s.drum(j, [0, -3.6, 0], 7, 4, 7, 1.4, { paint: () => Ink.BODY + DIM });
    s.block(j.turn(0, 26, 0).turn(45), [0, 3, 0], [9.4, 1, 9.4], 0.6, {});
    s.limb(j, [0, 4, 4], [9, 0, 9], 0.8, 0.8, { ink: Ink.ACCENT });
    s.limb(j, [9, 0, 9], [9.4, -7, 9], 0.8, 1.8, { ink: Ink.ACCENT });
  },
  scales(s, j) {
    s.limb(j, [0, -9, 0], [0, 10, 0], 1.4, 1.2, { ink: Ink.ACCENT });
    s.block(j, [0, -10, 0], [5, 1.4, 3], 0.8, { ink: Ink.ACCENT });
    s.limb(j, [-8.4, 7, 1], [8.4, 7, 1], 1.1, 1.1, { ink: Ink.ACCENT });
    for (const x of [-8.4, 8.4]) {
      s.limb(j, [x, 7, 0], [x, -1, 0], 0.7, 0.7, { ink: Ink.BONE });
      s.drum(j, [x, -3, 0], 2.6, 2, 4.6, 0.8, {});
    }
  },
  lunch(s, j) {
    hoop(s, j, [0, 4.6, 0], 5, 5, 1.2, Ink.DARK, 0, 0.5);
    s.block(j.turn(14), [0, -3, 0], [11, 7.4, 5], 2, {
      paint: (u, v) => (Math.abs(u) < 0.2 && Math.abs(v - 0.2) < 0.3 ? Ink.ACCENT : v > 0.3 ? Ink.BONE : undefined),
    });
  },
  tin(s, j) {
    s.drum(j.turn(0, 24), [0, -1, 0], 10.6, 5, 10.6, 1.4, {
      paint: (u, v) => (v > 0.55 ? Ink.ACCENT : Math.sin(u * 9) > 0.3 ? Ink.PALE : undefined),
    });
  },
  pistol(s, j) {
    s.block(j, [1, 4, 0], [10, 3, 2.4], 1, { paint: (u) => (u > 0.7 ? Ink.ACCENT : undefined) });
    s.block(j.turn(0, 0, 14), [-5, -4.6, 0], [3.2, 6.4, 2.2], 1.4, { ink: Ink.ACCENT });
    hoop(s, j, [0, 0, 0], 3.4, 3.6, 0.8, Ink.DARK, 0.5, 1);
    s.limb(j, [-8, 6, 0], [-10, 9, 0], 1.2, 1.2, { ink: Ink.DARK });
  },
  hook(s, j) {
    hoop(s, j, [0, -3.6, 0], 6.4, 6.4, 1.8, Ink.BODY, 0.5, 1.25);
    s.limb(j, [-6.4, -3.6, 0], [-5.4, 2, 0], 1.8, 0.3, {});
    s.limb(j, [0, 3, 0], [0, 7, 0], 1.8, 1.8, {});
    s.block(j, [0, 8.6, 0], [5, 2.8, 3], 1.4, { ink: Ink.ACCENT });
  },
  knife(s, j) {
    const turned = j.turn(0, 0, 42);
    s.block(turned, [0, -7.6, 0], [2.6, 6, 2], 1.6, { ink: Ink.ACCENT });
    s.blade(turned.move([0, -2.6, 0]), shape("petal", 8, 17), 1.2, { paint: (u) => (u > 0 ? Ink.PALE : undefined) });
  },
  peg(s, j) {
    const turned = j.turn(0, 0, 24);
    s.limb(turned, [0, 7, 0], [0, -12, 0], 3.6, 0.6, { ink: Ink.ACCENT });
    s.block(turned, [0, 8, 0], [6, 2.4, 4], 1.2, {});
  },
  weights(s, j) {
    const turned = j.turn(0, 0, -24);
    s.limb(turned, [-11, 0, 0], [11, 0, 0], 1.6, 1.6, { ink: Ink.ACCENT });
    for (const x of [-7, 7]) s.block(turned, [x, 0, 0], [2.8, 6.6, 5], 1.8, {});
  },
  conch(s, j) {
    const turned = j.turn(0, 0, 50);
    for (const [y, r] of [
      [-3, 7.6],
      [3.6, 5.6],
      [8, 3.6],
      [11.4, 2],
    ] as const)
      s.ball(turned, [0, y, 0], [r, r * 0.75, r], { paint: (_, v) => (v < -0.2 ? Ink.PALE : undefined) });
    s.ball(j, [-3, -5.4, 5.4], [5.4, 4.4, 2], { paint: (u, v) => (Math.hypot(u, v) < 0.72 ? Ink.ACCENT : Ink.PALE) });
  },
  candle(s, j) {
    s.drum(j, [0, -10, 0], 6, 1.6, 8.6, 1, { ink: Ink.DARK });
    s.drum(j, [0, -3, 0], 4, 6.4, 4, 1, { paint: (u, v) => (v > 0.6 + Math.sin(u * 7) * 0.25 ? Ink.PALE : undefined) });
    s.limb(j, [0, 6.4, 0], [0.6, 12, 0], 2.8, 0.4, { ink: Ink.GLOW });
  },
  lamp(s, j) {
    hoop(s, j, [-8.4, -2.6, 0], 3.2, 3.6, 1, Ink.ACCENT);
    s.ball(j, [-1, -4.4, 0], [7.6, 5, 6], { ink: Ink.ACCENT });
    s.limb(j, [3, -4.4, 0], [9, -0.6, 0], 3, 1.6, { ink: Ink.ACCENT });
    s.limb(j, [9, 4, 0], [8.4, 10.6, 0], 3, 0.4, { ink: Ink.GLOW });
  },
  soap(s, j) {
    s.block(j.turn(20, 24, 6), [0, -4, 0], [10, 3.8, 6.4], 3, {});
    for (const [x, y, r] of [
      [-5, 6, 2.6],
      [2, 9, 1.8],
      [6.4, 5, 3],
    ] as const)
      s.ball(j, [x, y, 4], r, { ink: Ink.ACCENT });
  },
  tooth(s, j) {
    const look = { group: s.newGroup(), melt: 3 };
    for (const x of [-4, 4]) {
      s.ball(j, [x, 4, 0], [5.4, 5.6, 5], look);
      s.limb(j, [x, 0, 0], [x * 1.2, -9, 0], 3.8, 1.4, look);
    }
  },
  shoe(s, j) {
    const look = { group: s.newGroup(), melt: 3 };
    s.limb(j, [-6.4, -2, 0], [8, -3, 0], 4.6, 3.2, look);
    s.limb(j, [-6, -1, 0], [-5.4, 3.6, 0], 4.4, 4, look);
    s.block(j, [0.4, -7, 1], [11.6, 1.6, 4.6], 1.2, { ink: Ink.BONE });
    for (const x of [-1.6, 2]) s.limb(j, [x + 1, 1 - x * 0.5, 4], [x - 2, -4, 5], 0.8, 0.8, { ink: Ink.ACCENT });
  },
  drop(s, j) {
    const look = { group: s.newGroup(), melt: 3 };
    s.ball(j, [0, -3.6, 0], 7.8, look);
    s.limb(j, [0, 0, 0], [0, 11, 0], 5.4, 0.4, look);
    s.ball(j, [-3.4, -1, 6.4], [1.4, 2.2, 1.4], { ink: Ink.BONE, light: 0.5 });
  },
  bead(s, j) {
    hoop(s, j, [0, 3, -2], 9, 8, 0.8, Ink.DARK);
    for (const x of [-7.4, 7.4]) s.ball(j, [x, -2, 0], 2.6, { ink: Ink.ACCENT });
    s.ball(j, [0, -5, 2], 6.4, {});
    s.ball(j, [-2.4, -2.6, 7], 1.2, { ink: Ink.BONE, light: 0.5 });
  },
  globe(s, j) {
    s.drum(j, [0, -9, 0], 8, 2.6, 5.4, 1, { ink: Ink.ACCENT });
    s.ball(j, [0, 2, 0], 9, {
      paint: (u, v) => (Math.abs(v + Math.sin(u * 4) * 0.25 + 0.2) < 0.12 ? Ink.PALE : undefined),
    });
    s.ball(j, [-3.6, 6, 7], 1.5, { ink: Ink.BONE, light: 0.5 });
  },
  thimble(s, j) {
    s.drum(j, [0, 0, 0], 7.6, 8.6, 5.6, 3, {
      paint: (u, v) => (Math.sin(u * 9) * Math.sin(v * 10) > 0.55 ? Ink.BODY + DIM : undefined),
    });
    s.drum(j, [0, -8, 0], 8.8, 1.8, 8.8, 1, { ink: Ink.ACCENT });
  },
  onion(s, j) {
    s.ball(j, [0, -5, 0], [8, 7, 7], { paint: (u) => (Math.abs(Math.abs(u) - 0.4) < 0.08 ? Ink.PALE : undefined) });
    for (const x of [-4.6, 0, 4.6]) s.limb(j, [0, 1, 0], [x, x ? 9 : 12, 0], 2, 0.8, { ink: Ink.ACCENT });
  },
  sprig(s, j) {
    const turned = j.turn(0, 0, 24);
    s.limb(turned, [0, -12, 0], [0, 4, 0], 1, 0.8, { ink: Ink.ACCENT });
    for (const [y, angle] of [
      [-6, 58],
      [-6, -58],
      [0, 48],
      [0, -48],
      [3, 0],
    ] as const)
      s.blade(turned.move([0, y, 1]).turn(0, 0, angle), shape("leaf", 7, 10), 1.2, {});
  },
  seedling(s, j) {
    s.drum(j, [0, -6.6, 0], 5, 5, 7.4, 1, { ink: Ink.ACCENT });
    s.limb(j, [0, -2, 0], [0, 4, 0], 1, 1, {});
    for (const angle of [-55, 55]) s.blade(j.move([0, 3, 1]).turn(0, 0, angle), shape("leaf", 9, 12), 1.2, {});
  },
  wings(s, j) {
    for (const x of [-1, 1])
      s.ball(j.turn(0, 0, x * 16), [x * 4.4, 0, 0], [4.8, 10.6, 3], {
        paint: (u) => (Math.abs(u) < 0.16 ? Ink.ACCENT : undefined),
      });
  },
} satisfies Readonly<Record<string, Build>>;
