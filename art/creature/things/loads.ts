import { DIM, Ink, type Look, type Paint, Skin } from "../../sculpt";
import { Joint, type V2, type V3 } from "../../vec";
import { degrees, flat, type Places, round, sideOf, toViewer, veined, wave } from "../kit";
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
    const h = r[1] * (0.5 + 0.35 * k);
    const leafy: Paint = (u, v, w) =>
      Math.sin(u * 13 + v * 3) * Math.sin(w * 11 + v * 12) > 0.45 ? ACCENT + DIM : undefined;
    const g = b.s.newGroup();
    b.s.block(j, [0, r[1] * 0.6 + h * 0.4, 0], [r[0] * 0.82, h, r[2] * 0.92], r[0] * 0.22, {
      ink: ACCENT,
      group: g,
      paint: leafy,
    });
    if (k > 1) {
      for (const [x, z] of [
        [-0.42, 0.42],
        [0.42, -0.1],
        [-0.3, -0.55],
      ]) {
        b.s.block(j, [x * r[0], r[1] * 0.6 + h * 1.6, z * r[2]], [r[0] * 0.32, h * 0.5, r[2] * 0.22], r[0] * 0.12, {
          ink: ACCENT,
          paint: leafy,
        });
      }
    }
    over(p, 7, 0.2, (at, _out, i) =>
      b.s.ball(j, [at[0] * 0.92, r[1] * 0.6 + h * (0.6 + (i % 3) * 0.35), at[2] * 0.9], r[0] * 0.12, { ink: TRIM }),
    );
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
    over(p, 30, -0.35, (at, out, i) => {
      const { j } = p.shell!;
      const end: V3 = [at[0] * 1.18 * k + out[0], at[1] - p.bulk * (0.7 + (i % 3) * 0.2), at[2] * 1.18 * k + out[2]];
      b.s.limb(j, [at[0] * 0.85, at[1] * 0.96, at[2] * 0.85], end, p.bulk * 0.24, 0.4, {
        ink: i % 3 ? ACCENT : TRIM,
        group: undefined,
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
    const low = p.shell ? Math.max(p.shell.r[0], 7) : 8;
    const long = (p.shell ? Math.max(p.shell.r[2], low) : low) * 1.5 * k;
    const y = Math.max(4, (p.shell?.j.o[1] ?? 8) * 0.72);
    const hull = new Joint([0, y, p.shell?.j.o[2] ?? 0]).turn(0, 0, 180);
    b.s.ball(hull, [0, 0, 0], [low * 1.42 * k, y, long], {
      ink: ACCENT,
      cut: 0,
      paint: (_u, v) => (v < 0.16 ? TRIM : Math.abs(Math.sin(v * 11)) < 0.2 ? ACCENT + DIM : undefined),
    });
  },
  // Red and white, to be thrown to someone in need.
  buoy(b, p, k) {
    const n = p.neck ?? { j: p.head.j.move([0, -p.head.r, 0]), r: p.head.r };
    b.s.ring(n.j, [0, -n.r * 0.1, 0], n.r * 1.15, n.r * 0.36 * k, {
      ink: ACCENT,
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
    const { j, r } = p.crown;
    const inks = [ACCENT, TRIM, PALE];
    // They are tied behind the head and flutter away from the face.
    [-1, -0.6, -0.2, 0.2, 0.6, 1].forEach((x, i) => {
      const z = -0.75 + Math.abs(x) * 0.4;
      const sway = wave(b, i * 0.16) * r * 0.3;
      b.s.flow(
        j.move([0, -r * 0.2, -r * 0.8]),
        [
          [0, 0, 0, r * 0.13],
          [x * r * 1.3, r * 0.3, z * r * 0.5, r * 0.16],
          [x * r * 2.2 * k + sway, -r * 0.3 + (i % 2) * r * 0.3, z * r * 1.5 * k, r * 0.15],
          [x * r * 2.9 * k, -r * 1.4 - sway, z * r * 2.4 * k, r * 0.08],
        ],
        { ink: inks[i % 3] },
        2,
      );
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
  // Standing in water that it brought along.
  pool(b, p, k) {
    const r = p.bulk * 2 * k;
    b.s.drum(new Joint([0, 0.8, 0]), [0, 0, 0], r, 1, r, 0.4, {
      ink: TRIM,
      skin: Skin.GLOSS,
      paint: (u, _v, w) =>
        Math.abs(Math.sin(Math.hypot(u, w) * 9 - b.now.phase * 6.28)) < 0.24 ? TRIM + DIM : undefined,
    });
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
      const w = p.bulk * 0.95 * k;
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
    b.s.ball(new Joint([0, o[1] - p.bulk * 0.1, 0]), [0, 0, 0], [p.bulk * 1.12 * k, p.bulk * 1.1, p.bulk * 1.02 * k], {
      ink: ACCENT,
      paint: (u, v, w) =>
        w > 0.5 && Math.abs(u) < 0.16 + Math.max(0, v) * 0.3
          ? Math.abs(u) < 0.07 && Math.sin(v * 9) > 0.6
            ? TRIM
            : BONE
          : undefined,
    });
  },
  glasses(b, p, k) {
    const { j, r } = p.head;
    for (const x of [-1, 1]) {
      b.s.ring(j.turn(x * 16).turn(0, 90), [x * r * 0.3, -r * 1.0, r * 0.12], r * 0.3 * k, r * 0.07, { ink: TRIM });
    }
    b.s.limb(j, [-r * 0.14, r * 0.12, r * 1.04], [r * 0.14, r * 0.12, r * 1.04], r * 0.06, r * 0.06, { ink: TRIM });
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
