import type { Build } from "../creature/kit";
import { DIM, Ink, type Look, Skin } from "../sculpt";
import type { Joint } from "../vec";

const HAT = Ink.ACCENT;
const BAND = Ink.TRIM;

interface Head {
  b: Build;
  j: Joint;
  r: number;
}

const ball = (
  { b, j, r }: Head,
  at: readonly [number, number, number],
  size: readonly [number, number, number],
  look: Look,
) => b.s.ball(j, [at[0] * r, at[1] * r, at[2] * r], [size[0] * r, size[1] * r, size[2] * r], look);
const drum = ({ b, j, r }: Head, y: number, low: number, half: number, high: number, look: Look) =>
  b.s.drum(j, [0, y * r, -0.14 * r], low * r, half * r, high * r, 0.06 * r, look);
const ring = ({ b, j, r }: Head, y: number, wide: number, thick: number, look: Look) =>
  b.s.ring(j, [0, y * r, -0.14 * r], wide * r, thick * r, look);

/** The upper half of a ball around the hair. */
const dome = (h: Head, cut: number, look: Look, size = 1.17, high = 1.08) =>
  ball(h, [0, 0.26, -0.2], [size, high, size * 0.96], { cut, ...look });

const HATS: Record<string, (h: Head) => void> = {
  cap(h) {
    const group = h.b.s.newGroup();
    dome(h, 0.12, { ink: HAT, group, paint: (u, _v, w) => (w > 0.3 && Math.abs(u) < 0.62 ? BAND : undefined) });
    ball(h, [0, 0.5, 0.96], [0.78, 0.12, 0.62], { ink: BAND });
    ball(h, [0, 1.34, -0.2], [0.14, 0.1, 0.14], { ink: BAND });
  },
  backwards(h) {
    dome(h, 0.16, { ink: HAT });
    ball(h, [0, 0.42, -1.34], [0.72, 0.12, 0.5], { ink: BAND });
  },
  helmet(h) {
    dome(h, -0.02, { ink: HAT, skin: Skin.GLOSS, paint: (u) => (Math.abs(u) < 0.2 ? BAND : undefined) }, 1.24, 1.16);
    ring(h, 0.3, 1.16, 0.1, { ink: BAND });
  },
  hardhat(h) {
    dome(
      h,
      0.14,
      { ink: HAT, skin: Skin.GLOSS, paint: (u) => (Math.abs(u) < 0.13 ? HAT + DIM : undefined) },
      1.2,
      1.14,
    );
    drum(h, 0.5, 1.5, 0.07, 1.32, { ink: HAT, skin: Skin.GLOSS });
  },
  beret(h) {
    ring(h, 0.62, 0.94, 0.16, { ink: BAND });
    ball(h, [0.24, 1.02, -0.3], [1.28, 0.44, 1.16], { ink: HAT });
    ball(h, [0.24, 1.48, -0.3], [0.1, 0.14, 0.1], { ink: HAT });
  },
  chef(h) {
    drum(h, 0.92, 0.98, 0.34, 1.02, { ink: Ink.BONE });
    for (let i = 0; i < 6; i++) {
      ball(h, [Math.cos(i * 1.05) * 0.6, 1.5, -0.14 + Math.sin(i * 1.05) * 0.6], [0.52, 0.46, 0.52], { ink: Ink.BONE });
    }
  },
  headband(h) {
    ring(h, 0.42, 1.04, 0.13, { ink: HAT });
    for (const x of [0.2, 0.5]) {
      h.b.s.flow(
        h.j,
        [
          [x * h.r, 0.4 * h.r, -1.2 * h.r, 0.16 * h.r],
          [(x + 0.3) * h.r, 0.1 * h.r, -1.7 * h.r, 0.18 * h.r],
          [(x + 0.7) * h.r, (x - 0.7) * h.r, -1.9 * h.r, 0.04 * h.r],
        ],
        { ink: HAT },
        2,
      );
    }
  },
  headset(h) {
    const { b, j, r } = h;
    for (const x of [1, -1]) {
      ball(h, [x * 1.1, -0.06, -0.1], [0.22, 0.4, 0.38], { ink: HAT });
    }
    b.s.ring(j.move([0, 0.1 * r, -0.1 * r]).turn(0, 90), [0, 0, 0], 1.16 * r, 0.1 * r, { ink: BAND });
  },
  goggles(h) {
    ring(h, 0.44, 1.06, 0.12, { ink: BAND });
    for (const x of [1, -1]) {
      ball(h, [x * 0.38, 0.58, 0.92], [0.32, 0.26, 0.18], { ink: HAT, skin: Skin.GLOSS });
    }
  },
  hood(h) {
    const { b, j, r } = h;
    ball(h, [0, 0.18, -0.46], [1.26, 1.28, 1.04], { ink: Ink.BODY });
    b.s.ring(j.move([0, 0.2 * r, -0.02 * r]).turn(0, 84), [0, 0, 0], 1.14 * r, 0.17 * r, { ink: HAT });
  },
  turban(h) {
    const paint: Look["paint"] = (u, v) => (Math.sin((u + v * 1.4) * 7) > 0.72 ? HAT + DIM : undefined);
    ball(h, [0, 0.78, -0.2], [1.2, 0.7, 1.14], { ink: HAT, paint });
    ball(h, [0, 1.0, 0.86], [0.2, 0.24, 0.14], { ink: BAND, skin: Skin.GLOSS });
  },
  beanie(h) {
    dome(h, 0.2, { ink: HAT, paint: (_u, v) => (Math.sin(v * 14) > 0.4 ? BAND : undefined) }, 1.15, 1.16);
    ring(h, 0.5, 1.04, 0.2, { ink: BAND });
    ball(h, [0, 1.5, -0.2], [0.3, 0.3, 0.3], { ink: BAND });
  },
  sailor(h) {
    ring(h, 0.64, 0.96, 0.17, { ink: BAND });
    drum(h, 0.98, 1.0, 0.2, 1.24, { ink: Ink.BONE });
  },
  officer(h) {
    ring(h, 0.6, 1.0, 0.16, { ink: BAND });
    drum(h, 0.98, 1.02, 0.26, 1.36, { ink: HAT });
    ball(h, [0, 0.44, 0.96], [0.7, 0.1, 0.42], { ink: Ink.DARK });
    ball(h, [0, 0.96, 1.0], [0.2, 0.22, 0.12], { ink: BAND });
  },
  kerchief(h) {
    dome(h, 0.1, { ink: HAT, paint: (u, v) => (Math.sin(u * 9) * Math.sin(v * 9) > 0.55 ? BAND : undefined) });
    for (const x of [-0.3, 0.35]) {
      ball(h, [x, 0.2, -1.3], [0.3, 0.16, 0.2], { ink: HAT });
    }
  },
  tiara(h) {
    ring(h, 0.56, 1.0, 0.08, { ink: HAT, skin: Skin.METAL });
    for (const [x, y] of [
      [0, 0.42],
      [-0.36, 0.3],
      [0.36, 0.3],
    ] as const) {
      const { b, j, r } = h;
      b.s.limb(j, [x * r, 0.6 * r, 0.9 * r], [x * r * 1.1, (0.62 + y) * r, 0.9 * r], 0.14 * r, 0.06 * r, {
        ink: HAT,
        skin: Skin.METAL,
      });
    }
    ball(h, [0, 0.76, 0.98], [0.14, 0.17, 0.1], { ink: BAND, skin: Skin.GLOSS });
  },
  diadem(h) {
    const { b, j, r } = h;
    ring(h, 0.62, 0.98, 0.13, { ink: HAT, skin: Skin.METAL });
    for (let i = 0; i < 7; i++) {
      const a = (i / 7) * Math.PI * 2 + 0.2;
      const q = (k: number, y: number) => [Math.cos(a) * k * r, y * r, (Math.sin(a) * k - 0.14) * r] as const;
      b.s.limb(j, [...q(0.96, 0.66)], [...q(1.12, 1.26)], 0.2 * r, 0.04 * r, { ink: HAT, skin: Skin.METAL });
    }
  },
  wide(h) {
    drum(h, 0.56, 1.9, 0.07, 1.76, { ink: HAT });
    dome(h, 0.28, { ink: HAT, paint: (_u, v) => (v < 0.5 ? BAND : undefined) }, 1.14, 1.16);
  },
  fedora(h) {
    drum(h, 0.62, 1.56, 0.08, 1.4, { ink: HAT });
    drum(h, 1.0, 1.02, 0.42, 0.8, { ink: HAT, paint: (_u, v) => (v < -0.25 ? BAND : undefined) });
  },
  western(h) {
    const { b, j, r } = h;
    drum(h, 0.6, 1.4, 0.08, 1.3, { ink: HAT });
    for (const x of [1, -1]) {
      b.s.limb(j, [x * 1.5 * r, 0.86 * r, -0.9 * r], [x * 1.5 * r, 0.86 * r, 0.7 * r], 0.2 * r, 0.2 * r, { ink: HAT });
      ball(h, [x * 1.2, 0.68, -0.1], [0.4, 0.12, 1.0], { ink: HAT });
      ball(h, [x * 0.34, 1.14, -0.14], [0.62, 0.56, 0.86], {
        ink: HAT,
        paint: (_u, v) => (v < -0.3 ? BAND : undefined),
      });
    }
  },
  tophat(h) {
    drum(h, 0.66, 1.42, 0.07, 1.42, { ink: HAT });
    drum(h, 1.34, 0.94, 0.66, 1.04, { ink: HAT, paint: (_u, v) => (v < -0.5 ? BAND : undefined) });
  },
  witch(h) {
    const { b, j, r } = h;
    drum(h, 0.56, 1.86, 0.07, 1.74, { ink: HAT });
    b.s.flow(
      j,
      [
        [0, 0.66 * r, -0.14 * r, 1.2 * r],
        [0, 1.56 * r, -0.2 * r, 0.6 * r],
        [0.34 * r, 2.2 * r, -0.3 * r, 0.3 * r],
        [1.0 * r, 2.4 * r, -0.4 * r, 0.05 * r],
      ],
      { ink: HAT },
      2,
    );
    ring(h, 0.72, 0.98, 0.14, { ink: BAND });
  },
  jester(h) {
    const { b, j, r } = h;
    for (const [x, ink] of [
      [1, HAT],
      [-1, BAND],
    ] as const) {
      b.s.flow(
        j,
        [
          [x * 0.2 * r, 0.72 * r, -0.2 * r, 0.92 * r],
          [x * 1.2 * r, 1.5 * r, -0.2 * r, 0.42 * r],
          [x * 1.9 * r, 0.7 * r, -0.1 * r, 0.1 * r],
        ],
        { ink },
        2,
      );
      ball(h, [x * 1.94, 0.6, -0.1], [0.22, 0.22, 0.22], { ink: Ink.BONE });
    }
  },
  nurse(h) {
    drum(h, 0.9, 0.78, 0.26, 0.9, {
      ink: Ink.BONE,
      paint: (u, v, w) => (w > 0.6 && (Math.abs(u) < 0.1 || Math.abs(v) < 0.24) && Math.abs(u) < 0.3 ? HAT : undefined),
    });
  },
  frill(h) {
    for (let i = -4; i <= 4; i++) {
      ball(h, [Math.sin(i * 0.32) * 1.0, 0.4 + Math.cos(i * 0.32) * 0.66, 0.14], [0.19, 0.24, 0.16], { ink: Ink.BONE });
    }
  },
  ribbon(h) {
    const { b, j, r } = h;
    for (const x of [1, -1]) {
      b.s.limb(j, [0, 1.16 * r, -0.2 * r], [x * 0.74 * r, 1.42 * r, -0.2 * r], 0.14 * r, 0.36 * r, { ink: HAT });
    }
    ball(h, [0, 1.18, -0.14], [0.2, 0.2, 0.2], { ink: BAND });
  },
  antennae(h) {
    const { b, j, r } = h;
    ring(h, 0.5, 1.0, 0.08, { ink: Ink.DARK });
    for (const x of [1, -1]) {
      b.s.flow(
        j,
        [
          [x * 0.4 * r, 1.06 * r, 0, 0.08 * r],
          [x * 0.6 * r, 1.7 * r, 0.1 * r, 0.07 * r],
          [x * 1.0 * r, 2.0 * r, 0.2 * r, 0.07 * r],
        ],
        { ink: Ink.DARK },
        2,
      );
      ball(h, [x * 1.04, 2.02, 0.2], [0.22, 0.22, 0.22], { ink: HAT });
    }
  },
  flower(h) {
    for (let i = 0; i < 5; i++) {
      const a = (i / 5) * Math.PI * 2;
      ball(h, [-0.72 + Math.cos(a) * 0.26, 0.72 + Math.sin(a) * 0.26, 0.62], [0.2, 0.2, 0.14], { ink: HAT });
    }
    ball(h, [-0.72, 0.72, 0.76], [0.15, 0.15, 0.12], { ink: BAND });
  },
  feather(h) {
    const { b, j, r } = h;
    b.s.flow(
      j,
      [
        [0.8 * r, 0.5 * r, 0, 0.1 * r],
        [1.1 * r, 1.3 * r, -0.3 * r, 0.24 * r],
        [1.0 * r, 2.1 * r, -0.9 * r, 0.05 * r],
      ],
      { ink: HAT },
      2,
    );
  },
  moustache(h) {
    const { b, j, r } = h;
    const look: Look = { ink: Ink.HAIR, group: b.s.newGroup(), melt: 0.8 };
    for (const x of [1, -1]) {
      b.s.flow(
        j,
        [
          [0, -0.36 * r, 0.95 * r, 0.1 * r],
          [x * 0.34 * r, -0.42 * r, 0.91 * r, 0.11 * r],
          [x * 0.74 * r, -0.22 * r, 0.78 * r, 0.03 * r],
        ],
        look,
        2,
      );
    }
  },
  beard(h) {
    const { b, j, r } = h;
    const look: Look = { ink: Ink.HAIR, group: b.s.newGroup(), melt: 1.2 };
    for (const x of [1, -1]) {
      b.s.flow(
        j,
        [
          [x * 0.92 * r, -0.05 * r, 0.1 * r, 0.17 * r],
          [x * 0.7 * r, -0.62 * r, 0.46 * r, 0.26 * r],
          [x * 0.14 * r, -1.0 * r, 0.78 * r, 0.36 * r],
        ],
        look,
        2,
      );
    }
    b.s.limb(j, [0, -0.98 * r, 0.74 * r], [0, -1.5 * r, 0.72 * r], 0.4 * r, 0.12 * r, look);
  },
  goatee(h) {
    const { b, j, r } = h;
    b.s.limb(j, [0, -0.86 * r, 0.76 * r], [0, -1.2 * r, 0.86 * r], 0.2 * r, 0.05 * r, { ink: Ink.HAIR });
  },
  tricorn(h) {
    dome(h, 0.26, { ink: HAT }, 1.14, 1.2);
    const { b, j, r } = h;
    const look: Look = { ink: HAT, group: b.s.newGroup(), melt: 1.4 };
    const corners = [0.25, 0.25 + 1 / 3, 0.25 + 2 / 3].map(
      (a) => [Math.cos(a * Math.PI * 2) * 1.7 * r, 0.72 * r, (Math.sin(a * Math.PI * 2) * 1.7 - 0.14) * r] as const,
    );
    corners.forEach((from, i) => {
      const to = corners[(i + 1) % 3]!;
      const middle = [(from[0] + to[0]) * 0.62, 1.16 * r, (from[2] + to[2]) * 0.62, 0.2 * r] as const;
      b.s.flow(
        j,
        [[...from, 0.14 * r], middle, [...to, 0.14 * r]],
        { ...look, paint: (_u, v) => (v > 0.6 ? BAND : undefined) },
        2,
      );
    });
  },
  monocle(h) {
    const { b, j, r } = h;
    b.s.ring(j.move([-0.4 * r, -0.06 * r, 1.02 * r]).turn(-16, 90), [0, 0, 0], 0.3 * r, 0.07 * r, { ink: BAND });
    b.s.limb(j, [-0.66 * r, -0.24 * r, 0.9 * r], [-0.86 * r, -0.9 * r, 0.4 * r], 0.05 * r, 0.05 * r, { ink: BAND });
  },
  stargoggles(h) {
    const { b, j, r } = h;
    ring(h, 0.5, 1.05, 0.1, { ink: BAND });
    for (const x of [1, -1]) {
      for (let i = 0; i < 5; i++) {
        const a = (i / 5) * Math.PI * 2 + Math.PI / 2;
        const at = [x * 0.42 * r, 0.64 * r, 0.98 * r] as const;
        b.s.limb(
          j,
          [...at],
          [at[0] + Math.cos(a) * 0.4 * r, at[1] + Math.sin(a) * 0.4 * r, at[2]],
          0.17 * r,
          0.05 * r,
          { ink: HAT, group: 900 + x },
        );
      }
    }
  },
  visor(h) {
    ring(h, 0.46, 1.04, 0.14, { ink: HAT });
    ball(h, [0, 0.46, 1.02], [0.76, 0.1, 0.56], { ink: HAT });
  },
  mortar(h) {
    const { b, j, r } = h;
    drum(h, 0.82, 0.98, 0.24, 0.9, { ink: HAT });
    b.s.block(j.turn(45), [0, 1.14 * r, 0], [1.12 * r, 0.07 * r, 1.12 * r], 0.04 * r, { ink: HAT });
    b.s.limb(j, [0.9 * r, 1.16 * r, 0.5 * r], [1.2 * r, 0.5 * r, 0.5 * r], 0.07 * r, 0.14 * r, { ink: BAND });
  },
  horned(h) {
    const { b, j, r } = h;
    dome(h, 0.0, { ink: HAT, skin: Skin.METAL }, 1.2, 1.14);
    for (const x of [1, -1]) {
      b.s.flow(
        j,
        [
          [x * 0.96 * r, 0.7 * r, -0.1 * r, 0.26 * r],
          [x * 1.6 * r, 0.9 * r, 0, 0.2 * r],
          [x * 1.74 * r, 1.7 * r, 0, 0.04 * r],
        ],
        { ink: Ink.BONE },
        2,
      );
    }
  },
  bubble(h) {
    // A space helmet, open before the face.
    const { b, j, r } = h;
    ball(h, [0, 0.1, -0.5], [1.34, 1.36, 1.04], { ink: Ink.BONE, skin: Skin.GLOSS });
    b.s.ring(j.move([0, 0.1 * r, 0]).turn(0, 84), [0, 0, 0], 1.22 * r, 0.16 * r, { ink: HAT });
  },
};

/** Hats that leave no room for hair that stands up. */
const OPEN = new Set([
  "headband",
  "headset",
  "goggles",
  "tiara",
  "frill",
  "ribbon",
  "visor",
  "antennae",
  "flower",
  "feather",
  "stargoggles",
  "monocle",
  "moustache",
  "beard",
  "goatee",
]);
export const covers = (hat: string): boolean => !OPEN.has(hat);
export const HAT_NAMES = Object.keys(HATS);

export function addHat(b: Build, j: Joint, r: number, name: string): void {
  HATS[name]!({ b, j, r });
}
