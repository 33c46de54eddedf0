/*
 * Builds small hand-made objects out of simple solids. An entry takes the build, a spot made of a
 * joint `j` and a size `r`, and in some cases an index `i`, then issues drawing calls on the
 * sculptor `s` and keeps nothing between calls. Lengths are mostly multiples of `r`, so an object
 * grows with its spot, while bare numbers stay the same at any size. Flat objects first pass their
 * joint through `faced` or `toViewer`, and moving ones read `now.breath` or `now.phase`. Paint
 * callbacks return an ink for a place on the surface, or undefined to keep the ink of the look.
 */
import { DIM, Ink, type Paint, Skin } from "../../sculpt";
import type { V2 } from "../../vec";
import { addFlame, faced, flat, poly, round, toViewer } from "../kit";
import type { Thing } from "./grown";

const { PALE, ACCENT, BONE, DARK, GLOW, TRIM } = Ink;

/**
 * Angles are in degrees, measured from straight up towards positive x, and `from` may be larger
 * than `to` to walk backwards. Both ends are included, so `n` must be at least 2, or the division
 * by `n - 1` gives NaN. With r = 1, from -90 to 90, the points start at (-1, 0), rise over the top
 * in steps of 20 degrees and end at (1, 0).
 */
const arc = (r: number, from: number, to: number, n = 10): V2[] =>
  Array.from({ length: n }, (_, i): V2 => {
    const a = ((from + ((to - from) * i) / (n - 1)) * Math.PI) / 180;
    return [Math.sin(a) * r, Math.cos(a) * r];
  });
const striped: Paint = (_u, v) => (Math.sin(v * 9) > 0.2 ? PALE : undefined);

/** What hands have made: tools, treasure, finery. */
export const MADE = {
  bell: ({ s, now }, { j, r }) => {
    // Body and clapper both hang from this turned joint, so they swing as one.
    const hang = j.turn(0, 0, now.breath * 5);
    s.drum(hang, [0, -r * 0.1, 0], r * 0.62, r * 0.4, r * 0.34, r * 0.12, { ink: TRIM, skin: Skin.METAL });
    s.ball(hang, [0, -r * 0.56, 0], r * 0.17, { ink: DARK });
  },
  lantern: (b, { j, r }) => {
    const { s } = b;
    s.limb(j, [0, r * 0.7, 0], [0, r * 1.2, 0], r * 0.08, r * 0.08, { ink: DARK });
    s.ball(j, [0, r * 0.1, 0], [r * 0.52, r * 0.56, r * 0.52], { ink: GLOW });
    // The two caps sit on the ends of the glowing ball: 0.1 + 0.56 = 0.66 and 0.1 - 0.56 = -0.46.
    // Change the ball's centre or height and both caps must move too.
    s.drum(j, [0, r * 0.66, 0], r * 0.46, r * 0.12, r * 0.3, r * 0.05, { ink: DARK });
    s.drum(j, [0, -r * 0.46, 0], r * 0.36, r * 0.1, r * 0.42, r * 0.04, { ink: DARK });
  },
  candle: (b, { j, r }, i) => {
    b.s.drum(j, [0, r * 0.5, 0], r * 0.3, r * 0.55, r * 0.26, r * 0.08, { ink: BONE });
    // The index shifts the last argument by 0.4 per candle, so neighbours don't pass the flame the
    // same value.
    addFlame(b, j.at([0, r * 1.0, 0]), r * 0.55, r * 0.8, i * 0.4);
  },
  key: (b, { j, r }) => {
    const o = faced(b, j);
    // After the quarter turn, local z runs along the shaft, so the ring is placed by its third
    // coordinate. Its near edge lies at 1.3 - 0.36 = 0.94 of `r`, just meeting the shaft, which
    // ends at 0.95.
    b.s.ring(o.turn(0, 90), [0, 0, r * 1.3], r * 0.36, r * 0.1, { ink: TRIM, skin: Skin.METAL });
    b.s.limb(o, [0, 0, 0], [0, r * 0.95, 0], r * 0.09, r * 0.09, { ink: TRIM, skin: Skin.METAL });
    b.s.limb(o, [0, r * 0.12, 0], [r * 0.32, r * 0.12, 0], r * 0.09, r * 0.09, { ink: TRIM, skin: Skin.METAL });
  },
  gear: (b, { j, r }) => {
    // The teeth are 45 degrees apart, so a whole step of phase brings each tooth to where its
    // neighbour was and the motion repeats without a jump.
    const o = faced(b, j.move([0, r * 0.35, 0]), b.now.phase * 45);
    const teeth: V2[] = Array.from({ length: 32 }, (_, i): V2 => {
      const a = (i / 32) * Math.PI * 2;
      // Of every four points two lie on the rim and two at 0.74 of it, so 32 points make eight
      // teeth. The point count must stay a multiple of four, or the last tooth won't match the
      // first.
      const k = i % 4 < 2 ? 1 : 0.74;
      return [Math.cos(a) * r * k * 0.85, Math.sin(a) * r * k * 0.85];
    });
    b.s.blade(o, teeth, 1.3, {
      ink: TRIM,
      skin: Skin.METAL,
      paint: (u, v) => (Math.hypot(u, v) < 0.3 ? DARK : undefined),
    });
  },
  screw: ({ s }, { j, r }) => {
    s.drum(j, [0, r * 0.2, 0], r * 0.2, r * 0.35, r * 0.2, 0.1, { ink: TRIM, skin: Skin.METAL });
    s.drum(j, [0, r * 0.6, 0], r * 0.42, r * 0.14, r * 0.42, r * 0.06, { ink: TRIM, skin: Skin.METAL });
  },
  anvil: ({ s }, { j, r }) => {
    // All four parts share one look and so one group, which makes them a single body. The group is
    // requested inside the call, so that a second anvil gets its own.
    const look = { ink: TRIM, skin: Skin.METAL, group: s.newGroup(), melt: 0.6 };
    s.block(j, [0, r * 0.72, 0], [r * 1.0, r * 0.26, r * 0.5], r * 0.08, look);
    s.limb(j, [r * 0.8, r * 0.8, 0], [r * 1.9, r * 0.86, 0], r * 0.26, r * 0.05, look);
    s.drum(j, [0, r * 0.3, 0], r * 0.62, r * 0.3, r * 0.4, r * 0.06, look);
    s.block(j, [0, r * 0.02, 0], [r * 0.75, r * 0.1, r * 0.5], r * 0.05, look);
  },
  nozzle: ({ s }, { j, r }) => {
    s.drum(j, [0, r * 0.05, 0], r * 0.66, r * 0.26, r * 0.56, r * 0.08, { ink: TRIM, skin: Skin.METAL });
    s.drum(j, [0, r * 0.5, 0], r * 0.42, r * 0.3, r * 0.26, r * 0.06, {
      ink: TRIM,
      skin: Skin.METAL,
      // On a drum `v` runs along the axis and `u`, `w` across it. The test picks the middle of the
      // upper end and leaves a metal lip around it, so the opening is painted, not cut.
      paint: (u, v, w) => (v > 0.86 && Math.hypot(u, w) < 0.7 ? DARK : undefined),
    });
  },
  tap: ({ s }, { j, r }) => {
    // A flow point is x, y, z and thickness. The pipe rises, bends forward along z and then drops
    // to form the spout.
    s.flow(
      j,
      [
        [0, 0, 0, r * 0.2],
        [0, r * 0.5, 0, r * 0.2],
        [0, r * 0.6, r * 0.45, r * 0.2],
        [0, r * 0.25, r * 0.6, r * 0.2],
      ],
      { ink: TRIM, skin: Skin.METAL },
    );
    s.limb(j, [-r * 0.42, r * 0.95, 0], [r * 0.42, r * 0.95, 0], r * 0.13, r * 0.13, { ink: ACCENT });
    s.limb(j, [0, r * 0.6, 0], [0, r * 0.95, 0], r * 0.1, r * 0.1, { ink: TRIM });
  },
  // A drum stands on its flat end, so it is tipped by 80 degrees to show its face. Stopping short
  // of 90 leaves a little of the edge in view.
  coin: (b, { j, r }) =>
    b.s.drum(faced(b, j).turn(0, 80), [0, 0, r * 0.3], r * 0.5, r * 0.12, r * 0.5, 0.3, {
      ink: TRIM,
      skin: Skin.METAL,
      // Darkens a raised-looking ring between 0.52 and 0.72 of the face's radius.
      paint: (u, _v, w) => (Math.abs(Math.hypot(u, w) - 0.62) < 0.1 ? TRIM + DIM : undefined),
    }),
  straw: ({ s }, { j, r }) => {
    // The pattern depends only on the distance from the axis, which gives concentric rings about
    // 0.39 apart (2π / 16). Brim and crown share it.
    const weave: Paint = (u, _v, w) => (Math.sin(Math.hypot(u, w) * 16) > 0.5 ? TRIM + DIM : undefined);
    s.drum(j, [0, r * 0.02, 0], r * 1.45, r * 0.09, r * 1.3, r * 0.07, { ink: TRIM, paint: weave });
    s.drum(j, [0, r * 0.34, 0], r * 0.72, r * 0.34, r * 0.52, r * 0.2, {
      ink: TRIM,
      // The band is tested first and covers the lower part of the crown; above it the arguments go
      // on to the weave unchanged.
      paint: (u, v, w, f) => (v < -0.2 ? ACCENT : weave(u, v, w, f)),
    });
  },
  hat: ({ s }, { j, r }) => {
    s.drum(j, [0, r * 0.02, 0], r * 1.45, r * 0.1, r * 1.4, r * 0.08, { ink: ACCENT });
    // Along a flow `w` follows the length from -1 at the first point, so the painted range from
    // -0.85 to -0.6 is a band just above the brim.
    s.flow(
      j,
      [
        [0, 0, 0, r * 0.82],
        [r * 0.05, r * 0.7, -r * 0.05, r * 0.5],
        [r * 0.3, r * 1.35, -r * 0.2, r * 0.24],
        [r * 0.75, r * 1.5, -r * 0.3, r * 0.07],
      ],
      { ink: ACCENT, paint: (_u, _v, w) => (w > -0.85 && w < -0.6 ? TRIM : undefined) },
    );
  },
  tophat: ({ s }, { j, r }) => {
    s.drum(j, [0, 0, 0], r * 0.95, r * 0.09, r * 0.95, r * 0.07, { ink: ACCENT });
    s.drum(j, [0, r * 0.46, 0], r * 0.52, r * 0.46, r * 0.62, r * 0.08, {
      ink: ACCENT,
      // The crown spans 0 to 0.92 of `r`, so this band ends at about 0.46 - 0.45 * 0.46 = 0.25.
      paint: (_u, v) => (v < -0.45 ? TRIM : undefined),
    });
  },
  cap: ({ s }, { j, r }) => {
    s.ball(j, [0, -r * 0.22, 0], [r * 0.9, r * 0.62, r * 0.9], { ink: ACCENT, cut: 0 });
    s.ball(j.turn(0, 6), [0, -r * 0.24, r * 0.82], [r * 0.62, r * 0.09, r * 0.46], { ink: TRIM });
  },
  crown: ({ s }, { j, r }) => {
    s.drum(j, [0, r * 0.12, 0], r * 0.62, r * 0.18, r * 0.68, r * 0.05, { ink: TRIM, skin: Skin.METAL });
    // `a` is in radians, as Math.cos needs. The tips stand at 0.74 of `r` and the feet at 0.6, so
    // the points lean outwards.
    round(6, (a) =>
      s.spike(
        j,
        [Math.cos(a) * r * 0.6, r * 0.25, Math.sin(a) * r * 0.6],
        [Math.cos(a) * r * 0.74, r * 0.85, Math.sin(a) * r * 0.74],
        r * 0.2,
        { ink: TRIM, skin: Skin.METAL },
      ),
    );
  },
  bow: (b, { j, r }) => {
    const o = faced(b, j.move([0, r * 0.1, 0]));
    // `as const` keeps `x` typed as 1 or -1 instead of number. It mirrors the angles and is also
    // passed on to `flat`, so one pass makes a loop and a tail for one side.
    for (const x of [1, -1] as const) {
      flat(b, o.turn(0, 0, x * 78), "fan", r * 0.95, r * 0.95, { ink: ACCENT }, x, 1.3);
      flat(b, o.turn(0, 0, x * 152), "ribbon", r * 0.7, r * 0.9, { ink: ACCENT }, x);
    }
    // Moved forward by one unit so that the knot lies over the place where loops and tails meet.
    b.s.ball(o, [0, 0, 1], r * 0.22, { ink: TRIM });
  },
  umbrella: ({ s }, { j, r }) => {
    s.limb(j, [0, 0, 0], [0, r * 1.5, 0], r * 0.08, r * 0.08, { ink: DARK });
    s.ball(j, [0, r * 1.2, 0], [r * 1.55, r * 0.8, r * 1.55], {
      ink: ACCENT,
      cut: 0.02,
      // Four sine waves fit round the circle, which gives eight panels of 45 degrees, alternately
      // pale and in the accent ink.
      paint: (u, _v, w) => (Math.sin(Math.atan2(u, w) * 4) > 0 ? PALE : undefined),
    });
  },
  shield: (b, { j, r }) =>
    b.s.blade(
      faced(b, j.move([0, r * 0.1, r * 0.3])),
      poly(r * 0.95, [
        [0, -1.1],
        [0.7, -0.45],
        [0.82, 0.55],
        [0.4, 0.72],
        [0, 0.95],
        [-0.4, 0.72],
        [-0.82, 0.55],
        [-0.7, -0.45],
      ]),
      1.6,
      {
        ink: TRIM,
        skin: Skin.METAL,
        // The boss is tested before the cross; in the other order the bars would run over it.
        paint: (u, v) =>
          Math.hypot(u, v) < 0.24 ? ACCENT : Math.abs(u) < 0.06 || Math.abs(v - 0.1) < 0.06 ? TRIM + DIM : undefined,
      },
    ),
  sword: (b, { j, r }) => {
    const o = faced(b, j);
    b.s.blade(
      o,
      poly(r, [
        [-0.17, 0.1],
        [0.17, 0.1],
        [0.15, 1.7],
        [0, 2.1],
        [-0.15, 1.7],
      ]),
      0.9,
      { ink: BONE, skin: Skin.METAL },
    );
    // The guard is centred at 0.08 of `r` with a thickness of 0.1, so it hides the blade's lower
    // edge at 0.1.
    b.s.limb(o, [-r * 0.42, r * 0.08, 0], [r * 0.42, r * 0.08, 0], r * 0.1, r * 0.1, { ink: TRIM });
    b.s.limb(o, [0, -r * 0.4, 0], [0, r * 0.05, 0], r * 0.1, r * 0.1, { ink: DARK });
  },
  lance: ({ s }, { j, r }) =>
    s.limb(j, [0, -r * 0.8, 0], [0, r * 2.6, 0], r * 0.34, 0.1, {
      ink: BONE,
      skin: Skin.METAL,
      paint: (_u, _v, w) => (Math.sin(w * 14) > 0.75 ? BONE + DIM : undefined),
    }),
  drill: ({ s }, { j, r }) =>
    s.limb(j, [0, -r * 0.1, 0], [0, r * 1.6, 0], r * 0.5, 0.1, {
      ink: TRIM,
      skin: Skin.METAL,
      // Adding `u` to the position along the length slants the rings, which makes them read as a
      // thread. Without that term they would be straight bands, as on the lance.
      paint: (u, _v, w) => (Math.sin(w * 13 + u * 2.4) > 0.6 ? TRIM + DIM : undefined),
    }),
  axe: (b, { j, r }) => {
    const o = faced(b, j);
    b.s.limb(o, [0, -r * 0.7, 0], [0, r * 1.4, 0], r * 0.1, r * 0.1, { ink: DARK });
    // The head is moved forward by half a unit to lie in front of the shaft, and its inner edge
    // reaches past the shaft's centre line so that no gap shows.
    b.s.blade(
      o.move([0, r * 1.0, 0.5]),
      poly(r, [
        [-0.08, -0.2],
        [0.5, -0.55],
        [0.72, 0],
        [0.5, 0.55],
        [-0.08, 0.2],
      ]),
      1,
      { ink: TRIM, skin: Skin.METAL },
    );
  },
  hammer: ({ s }, { j, r }) => {
    s.limb(j, [0, -r * 0.5, 0], [0, r * 1.2, 0], r * 0.13, r * 0.13, { ink: DARK });
    s.block(j, [0, r * 1.25, 0], [r * 0.8, r * 0.44, r * 0.46], r * 0.12, { ink: TRIM, skin: Skin.METAL });
  },
  drum: ({ s }, { j, r }) =>
    s.drum(j, [0, r * 0.4, 0], r * 0.7, r * 0.44, r * 0.7, r * 0.06, {
      ink: ACCENT,
      // The order matters: the skin takes the top end first, then the second test gives hoops at
      // both ends.
      paint: (_u, v) => (v > 0.86 ? PALE : Math.abs(v) > 0.6 ? TRIM : undefined),
    }),
  harp: (b, { j, r }) => {
    const o = faced(b, j);
    const g = b.s.newGroup();
    b.s.flow(
      o,
      [
        [0, 0, 0, r * 0.13],
        [-r * 0.5, r * 0.7, 0, r * 0.12],
        [-r * 0.1, r * 1.5, 0, r * 0.12],
        [r * 0.8, r * 1.35, 0, r * 0.12],
      ],
      { ink: TRIM, group: g },
    );
    b.s.limb(o, [0, 0, 0], [r * 0.8, r * 1.35, 0], r * 0.1, r * 0.1, { ink: TRIM, group: g });
    // Each string starts on the straight side at the fraction `k` and runs up and back by 0.35 of
    // `r`. For k = 0.35 it goes from (0.28, 0.47) to (-0.07, 0.82). The strings stay out of the
    // frame's group, so they remain separate threads.
    for (const k of [0.35, 0.65]) {
      b.s.limb(o, [r * 0.8 * k, r * 1.35 * k, 0], [r * (0.8 * k - 0.35), r * (1.35 * k + 0.35), 0], 0.4, 0.4, {
        ink: BONE,
      });
    }
  },
  bugle: ({ s }, { j, r }) =>
    s.flow(
      j,
      [
        [0, 0, 0, r * 0.12],
        [0, r * 0.7, 0, r * 0.16],
        [0, r * 1.2, r * 0.4, r * 0.3],
        [0, r * 1.25, r * 0.95, r * 0.6],
      ],
      { ink: TRIM, skin: Skin.METAL },
    ),
  book: (b, { j, r }) => {
    const o = faced(b, j.move([0, r * 0.3, 0]));
    for (const x of [-1, 1]) {
      b.s.block(o.turn(x * 20), [x * r * 0.45, 0, 0], [r * 0.46, r * 0.58, r * 0.1], 0.4, {
        ink: ACCENT,
        // Pages appear only on the front, and the 0.86 limits leave a border of cover around them.
        paint: (u, v, w) =>
          w > 0.2 && Math.abs(u) < 0.86 && Math.abs(v) < 0.86
            ? Math.sin(v * 12) > 0.5
              ? BONE + DIM
              : BONE
            : undefined,
      });
    }
  },
  clock: (b, { j, r }) => {
    const o = faced(b, j.move([0, r * 0.1, r * 0.35]));
    b.s.drum(o.turn(0, 90), [0, 0, 0], r * 0.66, r * 0.16, r * 0.66, r * 0.05, {
      ink: TRIM,
      skin: Skin.METAL,
      // Outside 0.78 the metal rim shows. Inside, one hand runs from the dial's edge to just past
      // the centre and a shorter one crosses it there; the rest is the pale dial.
      paint: (u, _v, w) =>
        Math.hypot(u, w) < 0.78
          ? Math.abs(u) < 0.09 && w < 0.1
            ? DARK
            : Math.abs(w) < 0.09 && u > -0.1 && u < 0.5
              ? DARK
              : BONE
          : undefined,
    });
  },
  glass: ({ s }, { j, r }) => {
    // The bulbs reach from 0 to 0.8 and from 0.7 to 1.5 of `r`, so their necks overlap by 0.1, and
    // the end plates sit at 0 and 1.5.
    s.drum(j, [0, r * 0.4, 0], r * 0.5, r * 0.4, r * 0.08, 0.2, { ink: PALE, skin: Skin.GLOSS });
    s.drum(j, [0, r * 1.1, 0], r * 0.08, r * 0.4, r * 0.5, 0.2, { ink: ACCENT, skin: Skin.GLOSS });
    for (const y of [0, 1.5]) {
      s.drum(j, [0, r * y, 0], r * 0.62, r * 0.1, r * 0.62, 0.2, { ink: TRIM });
    }
  },
  pot: ({ s }, { j, r }) => {
    s.ball(j, [0, r * 0.45, 0], [r * 0.8, r * 0.66, r * 0.8], {
      ink: TRIM,
      cut: -0.8,
      paint: (_u, v) => (Math.abs(v - 0.1) < 0.1 ? PALE : undefined),
    });
    s.ring(j, [0, r * 1.0, 0], r * 0.5, r * 0.14, { ink: TRIM });
  },
  chimney: (b, { j, r }, i) => {
    b.s.drum(j, [0, r * 0.55, 0], r * 0.36, r * 0.65, r * 0.36, 0.3, { ink: DARK, skin: Skin.METAL });
    b.s.drum(j, [0, r * 1.2, 0], r * 0.46, r * 0.12, r * 0.46, 0.2, { ink: TRIM });
    const g = b.s.newGroup();
    for (const q of [0, 1]) {
      // The two puffs are half a cycle apart, and `up` climbs from 0 to 1 and starts again. With
      // phase 0.5 and i = 1 the values are 0.55 and 0.05: one puff high and wide, the other just
      // leaving the pipe. After one whole phase they have swapped places, so the smoke repeats. A
      // negative phase would break this, because % keeps the sign.
      const up = (q / 2 + b.now.phase / 2 + i * 0.3) % 1;
      b.s.ball(j, [up * r * 0.3, r * (1.45 + up * 0.8), 0], r * (0.2 + up * 0.2), {
        ink: BONE,
        skin: Skin.SOFT,
        group: g,
        melt: 1,
      });
    }
  },
  cannon: ({ s }, { j, r }) =>
    s.drum(j.turn(0, -62), [0, r * 0.7, 0], r * 0.42, r * 0.95, r * 0.38, 0.4, {
      ink: TRIM,
      skin: Skin.METAL,
      // The bore is tested first; what is left of the muzzle's end then falls into the accent
      // band.
      paint: (u, v, w) => (v > 0.9 && Math.hypot(u, w) < 0.7 ? DARK : v > 0.72 ? ACCENT : undefined),
    }),
  flag: (b, { j, r }) => {
    b.s.limb(j, [0, 0, 0], [0, r * 2, 0], r * 0.08, r * 0.08, { ink: DARK });
    // Only the two outer corners follow the breath, and by the same amount, so the tips wave while
    // the edge at the pole and the notch stay still.
    b.s.blade(
      faced(b, j),
      poly(r, [
        [0.05, 1],
        [1.1, 1.1 + b.now.breath * 0.08],
        [0.8, 1.5],
        [1.1, 1.9 + b.now.breath * 0.08],
        [0.05, 1.95],
      ]),
      0.8,
      { ink: ACCENT, paint: striped },
    );
  },
  balloon: ({ s, now }, { j, r }) => {
    // The string's upper end uses the same sideways drift as the balloon. It stops at 1.4 of `r`,
    // inside the balloon, whose underside is at 1.22.
    s.limb(j, [0, 0, 0], [now.breath * r * 0.1, r * 1.4, 0], 0.4, 0.4, { ink: DARK });
    s.ball(j, [now.breath * r * 0.1, r * 2, 0], [r * 0.66, r * 0.78, r * 0.66], { ink: ACCENT, skin: Skin.GLOSS });
  },
  wheel: (b, { j, r }) => {
    // The spokes painted below repeat every 60 degrees, so a whole phase turns the wheel onto
    // itself.
    const o = toViewer(b, j.at([0, r * 0.3, 0]), b.now.phase * 60).turn(0, 90);
    b.s.ring(o, [0, 0, 0], r * 0.72, r * 0.2, { ink: DARK });
    b.s.drum(o, [0, 0, 0], r * 0.6, r * 0.12, r * 0.6, 0.2, {
      ink: TRIM,
      skin: Skin.SOFT,
      paint: (u, _v, w) =>
        Math.hypot(u, w) < 0.28 ? PALE : Math.sin(Math.atan2(u, w) * 6) > 0.3 ? TRIM + DIM : undefined,
    });
  },
  millwheel: (b, { j, r }) => {
    const o = toViewer(b, j.at([0, r * 0.3, 0]), b.now.phase * 45);
    const wood = { ink: TRIM, skin: Skin.SOFT };
    b.s.ring(o.turn(0, 90), [0, 0, 0], r * 0.7, r * 0.1, wood);
    // The index is used and not the angle, because `turn` takes degrees while `round` hands out
    // radians. Eight paddles at 45 degrees match the 45 degrees turned per phase.
    round(8, (_a, i) => {
      b.s.limb(o.turn(0, 0, i * 45), [0, 0, -1], [0, r * 0.7, -1], r * 0.06, r * 0.06, wood);
      b.s.block(o.turn(0, 0, i * 45), [0, r * 0.88, 0], [r * 0.13, r * 0.17, r * 0.12], 0.2, wood);
    });
  },
  // One closed outline: over the outer arc, down one leg, back along the inner arc and down the
  // other. The inner arc must run from 90 to -90, or the outline would cross itself.
  magnet: (b, { j, r }) =>
    b.s.blade(
      faced(b, j),
      [
        ...arc(r * 0.95, -90, 90),
        [r * 0.95, -r * 0.6],
        [r * 0.45, -r * 0.6],
        ...arc(r * 0.45, 90, -90),
        [-r * 0.45, -r * 0.6],
        [-r * 0.95, -r * 0.6],
      ],
      1.5,
      { ink: ACCENT, paint: (_u, v) => (v < -0.25 ? BONE : undefined) },
    ),
  antenna: (b, { j, r }) => {
    b.s.limb(j, [0, 0, 0], [0, r * 1.1, 0], r * 0.08, r * 0.06, { ink: DARK });
    b.s.ball(j, [0, r * 1.25, 0], r * 0.22, { ink: GLOW });
  },
  dish: ({ s }, { j, r }) => {
    s.limb(j, [0, 0, 0], [0, r * 0.5, 0], r * 0.14, r * 0.1, { ink: DARK });
    s.ball(j.move([0, r * 0.6, 0]).turn(0, -40), [0, 0, 0], [r * 0.9, r * 0.4, r * 0.9], {
      ink: TRIM,
      skin: Skin.METAL,
      cut: -1.5,
    });
  },
  bone: ({ s }, { j, r }) => {
    const g = s.newGroup();
    s.limb(j, [0, -r * 0.6, 0], [0, r * 0.9, 0], r * 0.15, r * 0.15, { ink: BONE, group: g });
    // The knobs lie 0.1 of `r` beyond the shaft's ends at 0.9 and -0.6, and share its group so the
    // bone is one piece.
    for (const [x, y] of [
      [-1, 1],
      [1, 1],
      [-1, -0.7],
      [1, -0.7],
    ]) {
      s.ball(j, [x * r * 0.2, y * r, 0], r * 0.23, { ink: BONE, group: g });
    }
  },
  scroll: (b, { j, r }) => {
    const o = faced(b, j);
    b.s.block(o, [0, 0, 0], [r * 0.5, r * 0.66, 0.5], 0.3, {
      ink: BONE,
      paint: (u, v) => (Math.abs(u) < 0.6 && Math.sin(v * 11) > 0.4 ? DARK : undefined),
    });
    for (const y of [-0.72, 0.72]) {
      b.s.limb(o, [-r * 0.62, y * r, 0], [r * 0.62, y * r, 0], r * 0.13, r * 0.13, { ink: TRIM });
    }
  },
  mirror: (b, { j, r }) => {
    const o = faced(b, j.move([0, r * 0.3, r * 0.2]));
    // The arc stops at 345 degrees because the blade closes the outline; going on to 360 would
    // repeat the first point.
    b.s.blade(
      o,
      arc(r * 0.8, 0, 345, 20).map(([x, y]): V2 => [x * 0.8, y]),
      1.1,
      {
        ink: TRIM,
        // 1.25 undoes the 0.8 squeeze of the outline, so the rim stays even all round. The slanted
        // stripe is a glint.
        paint: (u, v) => (Math.hypot(u * 1.25, v) < 0.74 ? (Math.abs(u + v * 0.7) < 0.12 ? BONE : PALE) : undefined),
      },
    );
  },
  anchor: (b, { j, r }) => {
    const o = faced(b, j);
    // Shank, bar and arms share this look and its group, so they form one body.
    const look = { ink: TRIM, skin: Skin.METAL, group: b.s.newGroup() };
    b.s.limb(o, [0, -r * 0.8, 0], [0, r * 0.9, 0], r * 0.13, r * 0.13, look);
    b.s.limb(o, [-r * 0.5, r * 0.5, 0], [r * 0.5, r * 0.5, 0], r * 0.11, r * 0.11, look);
    b.s.flow(
      o,
      [
        [-r * 0.9, -r * 0.25, 0, r * 0.05],
        [-r * 0.55, -r * 0.75, 0, r * 0.14],
        [0, -r * 0.9, 0, r * 0.15],
        [r * 0.55, -r * 0.75, 0, r * 0.14],
        [r * 0.9, -r * 0.25, 0, r * 0.05],
      ],
      look,
    );
  },
} satisfies Record<string, Thing>;
