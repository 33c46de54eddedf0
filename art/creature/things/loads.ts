import { DIM, Ink, type Look, type Paint, seenBounds, Skin } from "../../sculpt";
import { Joint, lerp, type V2, type V3 } from "../../vec";
import { degrees, flat, fromBehind, type Places, round, sideOf, toViewer, veined, wave } from "../kit";
import type { Garment } from "./garments";

const { BODY, PALE, ACCENT, BONE, DARK, TRIM } = Ink;

/** Points spread evenly over the upper part of the round that a body offers. */
function over(p: Places, n: number, lowest: number, f: (at: V3, out: V3, i: number) => void): void {
  if (!p.shell) {
    return;
  }
  const { r } = p.shell;
  for (let i = 0; i < n; i++) {
    const y = 1 - ((1 - lowest) * (i + 0.5)) / n;
    const q = Math.sqrt(Math.max(0, 1 - y * y));
    const a = i * 2.39996;
    const out: V3 = [Math.cos(a) * q, y, Math.sin(a) * q];
    f([out[0] * r[0], out[1] * r[1], out[2] * r[2]], out, i);
  }
}

/** What lies on, hangs from or covers a whole body. */
export const LOADS = {
  // Clipped green, in bloom here and there.
  hedge(b, p, k) {
    if (!p.shell) {
      return;
    }
    const { j, r } = p.shell;
    const grown = 0.95 + k * 0.18;
    const bush: Look = { ink: ACCENT, skin: Skin.FUR, light: 0.1 };
    b.s.ball(j, [0, r[1] * 0.3, -r[2] * 0.1], [r[0] * grown, r[1] * grown, r[2] * grown], { ...bush, cut: -0.3 });
    over(p, 15, -0.05, (at, out, i) => {
      const clump = j.move([at[0] * grown, at[1] * grown + r[1] * 0.25, at[2] * grown * 0.9 - r[2] * 0.15]);
      b.s.ball(clump, [0, 0, 0], r[0] * 0.4, bush);
      const tip = clump.at([out[0] * r[0] * 0.38, out[1] * r[0] * 0.38, out[2] * r[0] * 0.38]);
      if (i % 3 === 1) {
        b.s.ball(new Joint(tip), [0, 0, 0], r[0] * 0.17, { ink: TRIM, light: 0.3 });
      } else {
        flat(
          b,
          toViewer(b, tip, sideOf(b, [0, 0, -1]) * (10 + (1 - out[1]) * 70)),
          "leaf",
          r[0] * 0.7,
          r[0] * 0.6,
          bush,
        );
      }
    });
  },
  leafpile(b, p, k) {
    over(p, 22, -0.2, (at, out, i) => {
      const j = p.shell!.j.move(at);
      const tilt = 40 + (i % 4) * 12;
      flat(
        b,
        new Joint(j.o).turn(degrees(Math.atan2(out[0], out[2])), tilt - 90 * (1 - out[1])),
        "leaf",
        p.bulk * 0.95 * k,
        p.bulk * 0.95 * k,
        { ink: [ACCENT, TRIM, BODY][i % 3], paint: (u) => (Math.abs(u) < 0.05 ? DARK : undefined) },
      );
    });
  },
  // Straw hanging down all round.
  hay(b, p, k) {
    const group = b.s.newGroup();
    over(p, 24, 0.05, (at, out, i) => {
      const { j } = p.shell!;
      const end: V3 = [
        at[0] * (1.1 + 0.25 * k) + out[0],
        at[1] - p.bulk * (0.55 + (i % 3) * 0.15) * k,
        at[2] * (1.1 + 0.2 * k) + out[2],
      ];
      b.s.limb(j, [at[0] * 0.8, at[1] * 0.96, at[2] * 0.8], end, p.bulk * 0.34, 0.4, {
        ink: ACCENT,
        group,
        light: i % 3 ? 0.1 : -0.3,
      });
    });
  },
  feathercoat(b, p, k) {
    over(p, 26, -0.3, (at, out, i) => {
      const { j } = p.shell!;
      b.s.limb(
        j,
        [at[0] * 0.9, at[1] * 0.95, at[2] * 0.9],
        [at[0] * 1.12 * k + out[0], at[1] - p.bulk * 0.75, at[2] * 1.12 * k - p.bulk * 0.2],
        p.bulk * 0.32,
        p.bulk * 0.08,
        { ink: i % 2 ? ACCENT : BODY },
      );
    });
  },
  // A round cheese for a back.
  cheese(b, p, k) {
    if (p.shell) {
      const { j, r } = p.shell;
      b.s.drum(
        j.turn(0, 0, 90),
        [r[1] * 0.2, 0, 0],
        Math.max(r[1], r[2]) * 1.02 * k,
        r[0] * 0.86,
        Math.max(r[1], r[2]) * 1.02 * k,
        r[0] * 0.2,
        {
          ink: ACCENT,
          paint: (u, v, w) =>
            Math.sin(u * 7 + 1) * Math.sin(w * 7) > 0.66 && Math.abs(v) > 0.6
              ? ACCENT + DIM
              : Math.abs(v) < 0.8
                ? TRIM
                : undefined,
        },
      );
    }
  },
  // Sitting in a small boat.
  boat(b, p, k) {
    const wide = Math.max(p.shell?.r[0] ?? 0, 7) * 1.35 * k;
    const long = Math.max((p.shell?.r[2] ?? 0) * 1.5, wide * 1.6);
    const high = Math.max(7, (p.shell?.j.o[1] ?? 8) * 0.7);
    // Its side is to the viewer, and it is deep enough to hide the feet.
    const deck = toViewer(b, [0, high, p.shell?.j.o[2] ?? 0], wave(b) * 2);
    const group = b.s.newGroup();
    b.s.ball(deck.turn(0, 0, 180), [0, 0, 0], [long, high + 5, wide * 1.15], {
      ink: ACCENT,
      group,
      cut: 0,
      light: 0.45,
      paint: (_u, v) =>
        v < 0.03 ? ACCENT + DIM : v < 0.22 ? BONE : Math.abs(v - 0.56) < 0.05 ? ACCENT + DIM : undefined,
    });
    for (const x of [-1, 1]) {
      b.s.limb(deck, [x * long * 0.8, -high * 0.4, 0], [x * long * 1.08, high * 0.45, 0], wide * 0.26, wide * 0.12, {
        ink: ACCENT,
        group,
        melt: 2,
        light: 0.3,
      });
    }
  },
  // Red and white, to be thrown to someone in need.
  buoy(b, p, k) {
    const n = p.neck ?? { j: p.head.j.move([0, -p.head.r, 0]), r: p.head.r };
    b.s.ring(n.j, [0, -n.r * 0.25, 0], n.r * 1.2, n.r * 0.36 * k, {
      ink: ACCENT,
      light: 0.2,
      paint: (u, _v, w) => (Math.sin(Math.atan2(u, w) * 4) > 0.3 ? BONE : undefined),
    });
  },
  rope(b, p, k) {
    const n = p.neck ?? { j: p.head.j.move([0, -p.head.r, 0]), r: p.head.r };
    const twist: Paint = (u, v, w) => (Math.sin(Math.atan2(u, w) * 16 + v * 8) > 0.2 ? TRIM + DIM : undefined);
    for (const i of [0, 1]) {
      b.s.ring(n.j, [0, (i - 0.6) * n.r * 0.36, 0], n.r * 1.02, n.r * 0.2 * k, { ink: TRIM, paint: twist });
    }
    const side = sideOf(b, [0, 0, -1]);
    const o = toViewer(b, n.j.at([0, 0, -n.r]));
    b.s.flow(
      o,
      [
        [0, 0, 0, n.r * 0.18],
        [side * n.r * 0.9, n.r * 0.2, 0, n.r * 0.17],
        [side * n.r * 1.6, -n.r * 0.5 + wave(b) * 0.6, 0, n.r * 0.16],
        [side * n.r * 2.4, -n.r * 0.1 + wave(b) * 1.2, 0, n.r * 0.15],
      ],
      { ink: TRIM, paint: (u, _v, w) => (Math.sin(w * 14 + u * 3) > 0.2 ? TRIM + DIM : undefined) },
    );
  },
  chain(b, p, k) {
    const n = p.neck ?? { j: p.head.j.move([0, -p.head.r, 0]), r: p.head.r };
    round(9, (a, i) =>
      b.s.ring(
        n.j.turn(degrees(a)).turn(0, i % 2 ? 80 : 10),
        [0, i % 2 ? -n.r : 0, i % 2 ? 0 : n.r],
        n.r * 0.22 * k,
        n.r * 0.08,
        { ink: TRIM, skin: Skin.METAL },
      ),
    );
  },
  // Bags on both sides and a roll on top.
  packs(b, p, k) {
    if (!p.shell) {
      return;
    }
    const { j, r } = p.shell;
    for (const x of [-1, 1]) {
      b.s.block(j, [x * r[0] * 1.05, -r[1] * 0.05, 0], [r[0] * 0.34 * k, r[1] * 0.52 * k, r[2] * 0.45], 1, {
        ink: TRIM,
        paint: (_u, v) => (v > 0.35 ? TRIM + DIM : Math.abs(v - 0.1) < 0.1 ? BONE : undefined),
      });
    }
    b.s.limb(j, [-r[0] * 0.8, r[1] * 1.2, 0], [r[0] * 0.8, r[1] * 1.2, 0], r[1] * 0.3 * k, r[1] * 0.3 * k, {
      ink: ACCENT,
      paint: (_u, _v, w) => (Math.abs(Math.abs(w) - 0.5) < 0.1 ? DARK : undefined),
    });
    if (k > 1) {
      b.s.ball(j, [r[0] * 0.2, r[1] * 1.7, 0], [r[0] * 0.55, r[1] * 0.42, r[2] * 0.4], { ink: PALE });
      b.s.block(j, [-r[0] * 0.35, r[1] * 1.66, -r[2] * 0.1], [r[0] * 0.3, r[1] * 0.34, r[2] * 0.26], 0.4, {
        ink: TRIM,
      });
    }
  },
  saddle(b, p, k) {
    if (p.shell) {
      const { j, r } = p.shell;
      b.s.ball(j, [0, r[1] * 0.1, 0], [r[0] * 1.06, r[1] * 1.02, r[2] * 0.5 * k], {
        ink: ACCENT,
        paint: (_u, v, w) => (v < -0.2 ? TRIM : Math.abs(w) > 0.8 ? TRIM : undefined),
      });
    }
  },
  // An arch with a road on top.
  bridge(b, p, k) {
    if (p.shell) {
      const { j, r } = p.shell;
      for (let i = 0; i < 9; i++) {
        const a = ((i / 8) * 2 - 1) * 1.1;
        b.s.block(
          j.turn(0, degrees(a) * 0.5),
          [0, r[1] * (1.12 + 0.12 * k), a * r[2] * 0.4],
          [r[0] * 0.92, r[1] * 0.16, r[2] * 0.16],
          0.4,
          { ink: TRIM, skin: Skin.STONE },
        );
        for (const x of [-1, 1]) {
          b.s.block(
            j.turn(0, degrees(a) * 0.5),
            [x * r[0] * 0.86, r[1] * (1.36 + 0.12 * k), a * r[2] * 0.4],
            [r[0] * 0.12, r[1] * 0.14, r[2] * 0.13],
            0.4,
            { ink: ACCENT, skin: Skin.STONE },
          );
        }
      }
    }
  },
  // Ribbons that fly from the crown.
  ribbons(b, p, k) {
    const { j, r } = p.head;
    const side = sideOf(b, [0, 0, -1]);
    const knot = toViewer(b, j.o).move([side * r * 0.4, r * 0.3, -r * 1.2]);
    [ACCENT, TRIM, ACCENT].forEach((ink, i) => {
      const edge = (down: number): V2[] =>
        Array.from({ length: 7 }, (_, n): V2 => [
          side * n * r * 0.42 * k,
          wave(b, n * 0.2 + i * 0.3) * n * r * 0.045 - down * r,
        ]);
      b.s.blade(knot.turn(0, 0, side * (i * 30 - 16)), [...edge(0), ...edge(0.32).reverse()], 0.6, {
        ink,
        skin: Skin.SOFT,
        light: 0.1,
      });
    });
  },
  fog(b, p, k) {
    const g = b.s.newGroup();
    const look: Look = { ink: PALE, group: g, melt: 1.2, light: 0.12 };
    const r = p.bulk * k;
    for (let i = 0; i < 9; i++) {
      const a = (i / 9) * Math.PI * 2;
      b.s.ball(
        new Joint(),
        [Math.cos(a) * r * 1.7 + wave(b, i * 0.11) * 0.5, r * 0.3, Math.sin(a) * r * 2.1],
        [r * 0.66, r * 0.36, r * 0.66],
        look,
      );
    }
  },
  // Houses and firs at its feet, which tell how large it is.
  hamlet(b) {
    const view = toViewer(b, [0, 0, 0]);
    const { x0, x1, y0, y1 } = seenBounds(b.s.parts, view.x, view.y);
    const r = (y1 - y0) / 22;
    for (const [along, fir] of [
      [0.04, true],
      [0.15, false],
      [0.76, false],
      [0.87, false],
      [0.97, true],
    ] as const) {
      const j = view.move([lerp(x0, x1, along), y0 + r * 1.2, r * 8]);
      if (!fir) {
        b.s.block(j, [0, r * 0.7, 0], [r, r * 0.7, r * 0.6], 0.2, { ink: BONE, light: 0.3 });
      }
      const half = r * (fir ? 1.5 : 0.6);
      b.s.drum(j, [0, half + (fir ? 0 : r * 1.4), 0], r * (fir ? 1 : 1.4), half, 0.4, 0.2, {
        ink: fir ? Ink.LEAF : Ink.WOOD,
      });
    }
  },
  // Standing in water that it brought along.
  pool(b, p, k) {
    const r = p.bulk * 1.8 * k;
    b.s.drum(new Joint([0, 0.8, 0]), [0, 0, 0], r, 1, r, 0.4, {
      ink: TRIM,
      skin: Skin.GLOSS,
      paint: (u, _v, w) =>
        Math.abs(Math.sin(Math.hypot(u, w) * 9 - b.now.phase * 6.28)) < 0.24 ? TRIM + DIM : undefined,
    });
  },
  // Breakers on both sides of the feet.
  surf(b, p, k) {
    const r = Math.max(p.bulk, 8) * k;
    LOADS.pool(b, { ...p, bulk: r }, 1);
    for (const x of [1, -1] as const) {
      const crest = toViewer(b, [0, 1, 0]).move([x * r * 1.4, 0, 0]);
      const rise = 1 + wave(b, x * 0.25) * 0.08;
      b.s.flow(
        crest,
        [
          [0, r * 0.2, 0, r * 0.36],
          [x * r * 0.2, r * 0.7 * rise, 0, r * 0.26],
          [x * r * 0.55, r * 0.95 * rise, 0, r * 0.2],
          [x * r * 0.8, r * 0.7 * rise, 0, r * 0.08],
        ],
        { ink: TRIM, skin: Skin.SOFT, paint: (_u, _v, w) => (w > 0.1 ? Ink.ICE : undefined) },
        2,
      );
    }
  },
  stripesash(b, p, k) {
    if (p.shell) {
      const { j, r } = p.shell;
      b.s.ring(j.turn(0, 0, 44), [0, 0, 0], Math.max(r[0], r[2]) * 1.02, r[1] * 0.14 * k, {
        ink: ACCENT,
        paint: (_u, v) => (Math.abs(v) < 0.3 ? TRIM : undefined),
      });
    }
  },
  apron(b, p, k) {
    if (p.chest && p.neck) {
      const w = Math.min(p.bulk * 0.9, p.chest.j.o[1] * 0.3) * k;
      const o = new Joint(p.chest.j.o).move([0, p.bulk * 0.1, 0.8]);
      b.s.blade(
        o.turn(0, -4, 180),
        (
          [
            [-0.55, -0.5],
            [0.55, -0.5],
            [0.85, 0.5],
            [0.95, 2.2],
            [-0.95, 2.2],
            [-0.85, 0.5],
          ] as const
        ).map(([x, y]): V2 => [x * w, y * w]),
        1.2,
        { ink: ACCENT, paint: (u, v) => (v > 0.86 || (Math.abs(u) < 0.24 && v > 0.2 && v < 0.26) ? TRIM : undefined) },
      );
      b.s.ring(new Joint(o.o).move([0, -p.bulk * 0.5, -p.bulk * 1.0]), [0, 0, 0], p.bulk * 1.05, p.bulk * 0.09, {
        ink: TRIM,
      });
    }
  },
  waistcoat(b, p, k) {
    const o = p.back[1].j.o;
    b.s.ball(
      new Joint([0, o[1] - p.bulk * 0.2, p.hands ? o[2] + p.bulk * 0.85 : 0]),
      [0, 0, 0],
      [p.bulk * 1.12 * k, p.bulk * 1.1, p.bulk * 1.02 * k],
      {
        ink: ACCENT,
        paint: (u, v, w) =>
          w > 0.5 && Math.abs(u) < 0.16 + Math.max(0, v) * 0.3
            ? Math.abs(u) < 0.07 && Math.sin(v * 9) > 0.6
              ? TRIM
              : BONE
            : undefined,
      },
    );
  },
  glasses(b, p, k) {
    const { r } = p.head;
    // From behind they go round to the near side with the eye.
    const j = p.head.j.turn(fromBehind(b) ? -26 : 0);
    for (const x of [-1, 1]) {
      b.s.ring(j.turn(x * 16).turn(0, 90), [x * r * 0.2, -r * 1.02, r * 0.12], r * 0.38 * k, r * 0.055, { ink: TRIM });
    }
  },
  collarbow(b, p, k) {
    const n = p.neck ?? { j: p.head.j.move([0, -p.head.r, 0]), r: p.head.r };
    const o = n.j.move([0, 0, n.r * 1.05]);
    for (const x of [1, -1] as const) {
      flat(b, o.turn(0, 0, x * 84), "fan", n.r * 0.8 * k, n.r * 0.8 * k, { ink: ACCENT }, x, 1.2);
    }
    b.s.ball(o, [0, 0, 0.8], n.r * 0.2, { ink: TRIM });
  },
  tie(b, p, k) {
    const n = p.neck ?? { j: p.head.j.move([0, -p.head.r, 0]), r: p.head.r };
    b.s.blade(
      n.j.move([0, 0, n.r * 1.06]).turn(0, 0, 180),
      (
        [
          [-0.2, -0.1],
          [0.2, -0.1],
          [0.12, 0.2],
          [0.3, 1.3],
          [0, 1.6],
          [-0.3, 1.3],
          [-0.12, 0.2],
        ] as const
      ).map(([x, y]): V2 => [x * n.r * k, y * n.r * k]),
      1.1,
      { ink: ACCENT, paint: (u, v) => (Math.sin((u + v) * 12) > 0.5 ? TRIM : undefined) },
    );
  },
  vines(b, p, k) {
    if (p.shell) {
      const { j, r } = p.shell;
      for (const [tilt, roll] of [
        [14, 24],
        [-20, -30],
      ]) {
        b.s.ring(j.turn(0, tilt, roll), [0, 0, 0], Math.max(r[0], r[1]) * 1.0, r[0] * 0.1 * k, { ink: ACCENT });
      }
      over(p, 7, -0.2, (at, _o, i) =>
        flat(
          b,
          toViewer(b, j.at([at[0] * 1.05, at[1] * 1.05, at[2] * 1.05]), i * 51),
          "leaf",
          r[0] * 0.5 * k,
          r[0] * 0.55 * k,
          { ink: ACCENT, paint: veined(ACCENT) },
        ),
      );
    }
  },
} satisfies Record<string, Garment>;
