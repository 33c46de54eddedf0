/*
 * Builds objects that are gripped by a handle, with the same kind of entries as the other things:
 * a build, a spot and sometimes an index. Most call `shaft` first, which draws the handle and
 * returns a joint at its upper end, and then shape the head from that joint. The others take a
 * joint from `faced`, some with a tilt, and draw handle and head in one frame, while the last two
 * stand directly on the spot's own joint. Heights below zero reach under the fist.
 */
import { DIM, Ink, type Look, Skin } from "../../sculpt";
import type { V2 } from "../../vec";
import { addFlame, type Build, faced, flat, poly, round, type Spot } from "../kit";
import type { Thing } from "./grown";

const { PALE, ACCENT, BONE, DARK, GLOW, TRIM } = Ink;

/**
 * Shared by many tools, so it must not be changed in place; an entry that needs more spreads it
 * into a new object.
 */
const steel: Look = { ink: TRIM, skin: Skin.METAL };

/** A shaft held in the fist, from `low` to `high`, and the joint at its upper end. */
const shaft = (b: Build, { j, r }: Spot, low: number, high: number, ink = DARK) => {
  const o = faced(b, j);
  b.s.limb(o, [0, low * r, 0], [0, high * r, 0], r * 0.1, r * 0.1, { ink });
  // Heads are written from zero at the top of the handle. With r = 10 and high = 1.1 the new
  // origin is 11 above the fist, and a spade tip at 0.9 ends at 20. Changing `high` moves the head
  // along.
  return o.move([0, high * r, 0]);
};

/** What is held in a hand and has a handle. */
export const TOOLS = {
  broom: (b, spot) => {
    const top = shaft(b, spot, -1, 1);
    // All bristles start at one point and fan out; the outermost end 0.34 * 1.3 = 0.44 of `r` to
    // the side.
    for (const a of [-0.34, -0.12, 0.12, 0.34]) {
      b.s.limb(top, [0, 0, 0], [a * spot.r * 1.3, spot.r * 0.95, 0], spot.r * 0.16, spot.r * 0.12, { ink: TRIM });
    }
  },
  // Round, on a long rod, for chimneys.
  sweep: (b, spot) => {
    const top = shaft(b, spot, -1.2, 1.1);
    // The bristles spread in x and y only, so the head is a flat star turned to the viewer and not
    // a ball.
    round(9, (a) =>
      b.s.limb(
        top,
        [0, 0, 0],
        [Math.cos(a) * spot.r * 0.62, Math.sin(a) * spot.r * 0.62, 0],
        spot.r * 0.07,
        spot.r * 0.06,
        { ink: DARK },
      ),
    );
  },
  spade: (b, spot) => {
    const top = shaft(b, spot, -0.9, 1.1);
    b.s.blade(
      top,
      poly(spot.r, [
        [-0.34, -0.1],
        [0.34, -0.1],
        [0.36, 0.5],
        [0, 0.9],
        [-0.36, 0.5],
      ]),
      1,
      steel,
    );
  },
  scythe: (b, spot) => {
    const top = shaft(b, spot, -1.2, 1.5);
    // The outline follows the upper edge out to the point at (-1.8, -0.55) and comes back along
    // the lower edge.
    b.s.blade(
      top,
      poly(spot.r, [
        [0.1, 0.1],
        [-0.6, 0.28],
        [-1.3, 0.05],
        [-1.8, -0.55],
        [-1.2, -0.2],
        [-0.6, -0.08],
        [0.1, -0.15],
      ]),
      1,
      { ink: BONE, skin: Skin.METAL },
    );
  },
  pick: (b, spot) => {
    const top = shaft(b, spot, -0.8, 1.1);
    const g = b.s.newGroup();
    // Thick where it meets the handle and drooping to ends of a fixed 0.3, which stay sharp at any
    // size.
    b.s.flow(
      top,
      [
        [-spot.r * 0.85, -spot.r * 0.3, 0, 0.3],
        [0, 0, 0, spot.r * 0.17],
        [spot.r * 0.85, -spot.r * 0.3, 0, 0.3],
      ],
      { ...steel, group: g },
    );
  },
  rake: (b, spot) => {
    const top = shaft(b, spot, -1, 1.1);
    b.s.limb(top, [-spot.r * 0.55, 0, 0], [spot.r * 0.55, 0, 0], spot.r * 0.1, spot.r * 0.1, { ink: TRIM });
    for (const x of [-0.5, -0.17, 0.17, 0.5]) {
      b.s.limb(top, [x * spot.r, 0, 0], [x * spot.r, spot.r * 0.42, 0], spot.r * 0.07, spot.r * 0.05, { ink: TRIM });
    }
  },
  brush: (b, spot) => {
    const top = shaft(b, spot, -0.8, 0.7, TRIM);
    // Starts 0.1 of `r` below the handle's end so the two overlap, swells, then closes to a point.
    b.s.flow(
      top,
      [
        [0, -spot.r * 0.1, 0, spot.r * 0.17],
        [0, spot.r * 0.3, 0, spot.r * 0.26],
        [0, spot.r * 0.9, 0, 0.3],
      ],
      { ink: ACCENT },
    );
  },
  quill: (b, { j, r }) =>
    flat(b, faced(b, j, 14), "petal", r * 1.0, r * 2.1, {
      ink: ACCENT,
      // The first test draws the central rib. The second uses `v` less the distance from the rib,
      // which bends the stripes into barbs slanting away on both sides.
      paint: (u, v) => (Math.abs(u) < 0.04 || Math.sin((v - Math.abs(u)) * 26) > 0.75 ? ACCENT + DIM : undefined),
    }),
  pen: (b, { j, r }) =>
    b.s.limb(faced(b, j, 16), [0, -r * 0.7, 0], [0, r * 1.4, 0], 0.3, r * 0.17, {
      ink: TRIM,
      // `w` runs from -1 to 1 along the limb, so the dark tip takes the first fifth: from -0.7 to
      // -0.28 of `r`.
      paint: (_u, _v, w) => (w < -0.6 ? DARK : undefined),
    }),
  needle: (b, { j, r }) => {
    const o = faced(b, j, 12);
    b.s.limb(o, [0, -r, 0], [0, r * 1.9, 0], 0.25, r * 0.12, { ink: BONE, skin: Skin.METAL });
    // The thread begins at 1.7, a little below the needle's thick end at 1.9, and trails off in a
    // curve of fixed thickness.
    b.s.flow(
      o,
      [
        [0, r * 1.7, 0, 0.5],
        [r * 0.6, r * 1.3, 0, 0.5],
        [r * 0.3, r * 0.6, 0, 0.5],
        [r * 0.9, r * 0.2, 0, 0.4],
      ],
      { ink: ACCENT },
    );
  },
  rapier: (b, spot) => {
    const o = faced(b, spot.j, -10);
    b.s.limb(o, [0, 0, 0], [0, spot.r * 2.7, 0], spot.r * 0.1, 0.3, { ink: BONE, skin: Skin.METAL });
    b.s.ball(o, [0, 0, 0], [spot.r * 0.42, spot.r * 0.24, spot.r * 0.42], { ink: TRIM, skin: Skin.METAL, cut: -0.1 });
  },
  scissors: (b, { j, r }) => {
    const o = faced(b, j);
    // Each blade is turned by 14 degrees to its own side. The handles hang on the unturned joint,
    // where after the quarter turn a negative z means below the blades.
    for (const x of [-1, 1]) {
      b.s.blade(
        o.turn(0, 0, x * 14),
        poly(r, [
          [-0.1, -0.1],
          [0.12, -0.1],
          [0.05, 1.5],
          [-0.06, 1.3],
        ]),
        0.8,
        { ink: BONE, skin: Skin.METAL },
      );
      b.s.ring(o.turn(0, 90), [x * r * 0.32, 0, -r * 0.42], r * 0.24, r * 0.09, { ink: ACCENT });
    }
  },
  fork: (b, spot) => {
    const top = shaft(b, spot, -0.8, 0.8, TRIM);
    for (const x of [-0.26, 0, 0.26]) {
      b.s.limb(top, [x * spot.r, 0, 0], [x * spot.r, spot.r * 0.62, 0], spot.r * 0.08, spot.r * 0.05, steel);
    }
    // The bar reaches 0.28 to each side, just past the outer tines at 0.26, and covers their feet.
    b.s.limb(top, [-spot.r * 0.28, 0, 0], [spot.r * 0.28, 0, 0], spot.r * 0.09, spot.r * 0.09, steel);
  },
  spoon: (b, spot) => {
    const top = shaft(b, spot, -0.8, 0.9, TRIM);
    b.s.ball(top, [0, spot.r * 0.3, 0], [spot.r * 0.32, spot.r * 0.46, spot.r * 0.16], steel);
  },
  torch: (b, spot, i) => {
    const top = shaft(b, spot, -0.8, 0.9);
    b.s.drum(top, [0, 0, 0], spot.r * 0.16, spot.r * 0.18, spot.r * 0.3, 0.2, { ink: TRIM });
    // The flame starts inside the cup, slightly above its centre, and the index gives each torch a
    // different last argument.
    addFlame(b, top.at([0, spot.r * 0.1, 0]), spot.r * 0.8, spot.r * 1.1, i * 0.3);
  },
  // A lamp hung from a crook.
  crook: (b, spot) => {
    const { r } = spot;
    const top = shaft(b, spot, -1.5, 1.5);
    b.s.flow(
      top,
      [
        [0, 0, 0, r * 0.1],
        [-r * 0.1, r * 0.4, 0, r * 0.1],
        [-r * 0.5, r * 0.4, 0, r * 0.1],
        [-r * 0.6, r * 0.02, 0, r * 0.09],
      ],
      { ink: DARK },
    );
    // The lamp hangs at the same x as the crook's end. Its top is at -0.36 + 0.32 = -0.04 and the
    // crook ends at 0.02, and the cap at -0.02 closes the gap, so these three move together.
    b.s.ball(top, [-r * 0.6, -r * 0.36, 0], [r * 0.26, r * 0.32, r * 0.26], { ink: GLOW });
    b.s.drum(top, [-r * 0.6, -r * 0.02, 0], r * 0.3, r * 0.07, r * 0.16, 0.2, { ink: TRIM });
  },
  staff: (b, spot) => {
    const top = shaft(b, spot, -1.5, 1.5, TRIM);
    b.s.ball(top, [0, spot.r * 0.2, 0], spot.r * 0.34, { ink: ACCENT, skin: Skin.GLOSS });
  },
  oar: (b, spot) => {
    const top = shaft(b, spot, -1.1, 1.1, TRIM);
    b.s.blade(
      top,
      poly(spot.r, [
        [-0.12, -0.1],
        [0.12, -0.1],
        [0.3, 0.4],
        [0.26, 1.0],
        [-0.26, 1.0],
        [-0.3, 0.4],
      ]),
      1,
      { ink: TRIM },
    );
  },
  rod: (b, spot) => {
    const { r } = spot;
    const o = faced(b, spot.j, -24);
    b.s.limb(o, [0, -r * 0.6, 0], [0, r * 2.5, 0], r * 0.1, 0.4, { ink: DARK });
    // The line starts exactly at the rod's tip, so both must use 2.5; the ball below covers its
    // other end.
    b.s.limb(o, [0, r * 2.5, 0], [-r * 1.1, r * 1.2, 0], 0.35, 0.35, { ink: BONE });
    b.s.ball(o, [-r * 1.1, r * 1.1, 0], r * 0.2, { ink: ACCENT });
  },
  whip: (b, { j, r }) =>
    b.s.flow(
      faced(b, j),
      [
        [0, -r * 0.4, 0, r * 0.12],
        [0, r * 0.6, 0, r * 0.11],
        [r * 0.7, r * 1.4, 0, r * 0.08],
        [r * 1.5, r * 1.1, 0, r * 0.06],
        [r * 1.9, r * 1.6, 0, 0.3],
      ],
      { ink: ACCENT },
    ),
  net: (b, spot) => {
    const top = shaft(b, spot, -1, 1);
    b.s.ring(top.turn(0, 60), [0, 0, spot.r * 0.5], spot.r * 0.55, spot.r * 0.08, { ink: TRIM });
    b.s.ball(top, [0, spot.r * 0.4, -spot.r * 0.1], [spot.r * 0.52, spot.r * 0.5, spot.r * 0.4], {
      ink: PALE,
      // Two sets of diagonal lines cross to make the mesh. Taking the absolute value draws a line
      // at every zero of the sine, both rising and falling.
      paint: (u, v) =>
        Math.abs(Math.sin(u * 6 + v * 6)) < 0.22 || Math.abs(Math.sin(u * 6 - v * 6)) < 0.22 ? PALE + DIM : undefined,
    });
  },
  wrench: (b, { j, r }) => {
    const o = faced(b, j, 10);
    // The open jaw is part of the single outline: the points at 0.12 to each side drop from 1.6 to
    // 1.15 between the prongs.
    b.s.blade(
      o,
      poly(r, [
        [-0.13, -0.7],
        [0.13, -0.7],
        [0.13, 0.8],
        [0.4, 1.1],
        [0.34, 1.5],
        [0.12, 1.6],
        [0.12, 1.15],
        [-0.12, 1.15],
        [-0.12, 1.6],
        [-0.34, 1.5],
        [-0.4, 1.1],
        [-0.13, 0.8],
      ]),
      1,
      steel,
    );
  },
  saw: (b, { j, r }) => {
    const o = faced(b, j, 6);
    // The back edge is drawn upwards first, so the teeth must come down: from 1.9 to 1.9 - 11 *
    // 0.15 = 0.25, stepping between 0.24 and 0.4 to the side. In rising order the outline would
    // cross itself.
    const teeth: V2[] = Array.from({ length: 12 }, (_, i): V2 => [-(i % 2 ? 0.4 : 0.24), 1.9 - i * 0.15]);
    b.s.blade(o, poly(r, [[0.05, 0.1], [0.1, 1.9], ...teeth]), 0.8, steel);
    b.s.limb(o, [0, -r * 0.5, 0], [0, r * 0.2, 0], r * 0.16, r * 0.14, { ink: DARK });
  },
  stump: ({ s }, { j, r }) =>
    s.drum(j, [0, r * 0.16, 0], r * 0.9, r * 0.2, r * 0.8, 0.4, {
      ink: DARK,
      // Rings appear only on the top end; the sides keep the dark ink as bark.
      paint: (u, v, w) => (v > 0.86 ? (Math.sin(Math.hypot(u, w) * 16) > 0 ? BONE : TRIM) : undefined),
    }),
  bomb: (b, { j, r }) => {
    b.s.ball(j, [0, r * 0.3, r * 0.3], r * 0.62, { ink: DARK, skin: Skin.GLOSS });
    b.s.limb(j, [0, r * 0.85, r * 0.3], [r * 0.2, r * 1.2, r * 0.3], r * 0.08, r * 0.07, { ink: PALE });
    // Sits just below the fuse's end at 1.2, so flame and fuse overlap. Ball, fuse and flame share
    // the forward shift of 0.3.
    addFlame(b, j.at([r * 0.2, r * 1.15, r * 0.3]), r * 0.4, r * 0.5);
  },
} satisfies Record<string, Thing>;
