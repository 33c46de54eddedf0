import { DIM, Ink } from "../sculpt";
import type { Picture } from "./picture";
import type { Frames } from "./sheet";
import { type Build, solid } from "./solid";

/** The capture balls in the order of their worth: shell and bands. */
export const BALLS = {
  snb: [0xd83838, 0xf0c858],
  gb: [0x3878c8, 0xf0f0f8],
  ub: [0xe0b828, 0x383848],
  ozb: [0x484058, 0xe84848],
  mb: [0x8848c0, 0xf890b0],
  lb: [0x2c2c38, 0xf0d068],
  snb_gold: [0xe8b830, 0xfff4b0],
  snb_silver: [0xa8b0c0, 0xf4f8ff],
  strange_ball: [0x48a898, 0xe8f0c0],
} as const satisfies Readonly<Record<string, readonly [number, number]>>;

export type BallState = "" | "_opening" | "_open";

/** The cords of a net, knotted around a ball's clasp; `u` and `v` go from -1 to 1 across the ball. */
export const isOnBand = (u: number, v: number): boolean =>
  [u + v, u - v].some((across) => Math.abs(Math.abs(across) - 0.66) < 0.13);

/** A core of light in four petals, held shut by a net. */
export function ballBuild(state: BallState): Build {
  return (s, j) => {
    if (state === "") {
      s.ball(j, [0, 0, 0], 7.4, {
        ink: Ink.BODY,
        paint: (u, v) => (isOnBand(u, v) ? Ink.ACCENT : Math.hypot(u, v) > 0.86 ? Ink.BODY + DIM : undefined),
      });
      s.gem(j, [0, 0, 6.6], [1.8, 1.8, 1.6], { ink: Ink.BONE, light: 0.2 });
      return;
    }
    const gap = state === "_open" ? 4.4 : 1.6;
    s.ball(j, [0, 0, -1], 4.6, { ink: Ink.GLOW });
    for (const turn of [0, 90, 180, 270]) {
      s.ball(j.turn(0, 0, turn), [0, 3.6 + gap * 0.72, 1.2 - gap * 0.3], [4.1 - gap * 0.25, 3.4, 4 - gap * 0.4], {
        ink: Ink.BODY,
        paint: (u, v) => (Math.abs(u) > 0.62 || v > 0.66 ? Ink.ACCENT : undefined),
      });
    }
  };
}

export function ball(kind: keyof typeof BALLS, state: BallState, size = 24, scale = 1): Picture {
  const [body, accent] = BALLS[kind];
  return solid(size, { body, accent }, ballBuild(state), scale, 0);
}

/** Each ball shut, opening and open. */
export function ballSheet(): Frames {
  return Object.fromEntries(
    (["snb", "gb", "ub", "ozb", "mb", "lb"] as const).flatMap((kind) =>
      (["", "_opening", "_open"] as const).map((state) => [kind + state, ball(kind, state)]),
    ),
  );
}
