import { DIM, Ink, type Look, type Paint, Skin } from "../../sculpt";
import { Joint, lerp, type V2, type V4 } from "../../vec";
import { addEars, addHorns } from "../ears";
import { addFace, addHead } from "../heads";
import { both, type Build, flat, fromBehind, type Places, rayed, round, toViewer, wave } from "../kit";
import { coat, type MarksName } from "../marks";

const { BODY, PALE, ACCENT } = Ink;

interface Fish {
  long: number;
  high: number;
  /** Width as a share of the height. */
  wide: number;
  /** Fins: back, sides, tail, each in heights of the body. */
  fins: readonly [number, number, number];
  /** How much the tail end thins. */
  taper: number;
  turn?: number;
}

const FISH = {
  minnow: { long: 17, high: 7.6, wide: 0.8, fins: [1.1, 1.1, 1.7], taper: 0.3 },
  puffer: { long: 13.5, high: 12.6, wide: 0.96, fins: [0.6, 0.66, 0.9], taper: 0.3, turn: 6 },
  pike: { long: 26, high: 5.6, wide: 0.86, fins: [0.9, 1, 1.8], taper: 0.5 },
  eel: { long: 27, high: 4.6, wide: 0.9, fins: [0.7, 0.8, 1.1], taper: 0.8 },
  whale: { long: 24, high: 14, wide: 0.95, fins: [0, 0.9, 1.0], taper: 0.32 },
  koi: { long: 18, high: 7.4, wide: 0.86, fins: [1.2, 1.9, 2.9], taper: 0.3 },
} satisfies Record<string, Fish>;

export type FishName = keyof typeof FISH;

/** Afloat, seen well from the side. */
export function fish(b: Build, name: FishName): Places {
  const { s, d, now, youth } = b;
  const k: Fish = FISH[name];
  const long = lerp(k.long, 7.5 + k.long * 0.18, youth);
  const high = lerp(k.high, k.high * 0.4 + 5, youth) * d.girth;
  const wide = high * k.wide;
  const root = new Joint([0, 13 + high * 0.6 + now.breath * 0.9, 0]).turn(
    (fromBehind(b) ? -34 : -16) + (k.turn ?? 0),
    d.pose === "leap" ? 32 : 6,
  );
  const trunk = s.newGroup();
  const fur = coat(d.marks as MarksName, "trunk", "none");
  const skin: Look = {
    group: trunk,
    melt: high * 0.5,
    paint: (u, v, w, f) => fur(u, v, w, f) ?? (v < -0.16 ? PALE : undefined),
  };
  s.ball(root, [0, 0, long * 0.16], [wide, high, long * 0.84], skin);
  s.limb(root, [0, 0, -long * 0.2], [0, high * 0.1, -long * 1.04], Math.min(high, wide) * 0.7, high * k.taper * 0.6, {
    ...skin,
    paint: fur,
  });
  const fin = (ink: Ink): Look => ({ ink, paint: rayed(ink, 7) });
  const [top, side, end] = k.fins;
  const tail = root.move([0, high * 0.1, -long]).turn(wave(b) * 9);
  if (end > 0) {
    if (name === "whale") {
      both((x) => flat(b, tail.turn(0, -78, -x * 46), "leaf", high * 0.8, high * 1.15, { ink: BODY }, x, 1.6));
    } else {
      for (const f of [1, -1]) {
        flat(
          b,
          tail.turn(90).turn(0, 0, f > 0 ? 48 : 132),
          name === "koi" ? "petal" : f > 0 ? "fin" : "leaf",
          high * end * 0.9,
          high * end * lerp(1.1, 0.8, youth) * (f > 0 ? 1 : 0.8),
          fin(ACCENT),
        );
      }
    }
  } else {
    s.flow(
      tail,
      [
        [0, 0, 0, high * 0.34],
        [0, high * 0.3, -long * 0.5, high * 0.2],
        [0, -high * 0.1, -long * 1.1, 0.5],
      ],
      { ink: ACCENT },
    );
  }
  if (top > 0) {
    flat(
      b,
      root.move([0, high * 0.82, long * 0.2]).turn(90, 0, 24),
      youth < 0.8 ? "fin" : "leaf",
      high * 1.4,
      high * lerp(top, top * 0.7, youth),
      fin(ACCENT),
    );
  }
  both((x) => {
    const hip = root.move([x * wide * 0.86, -high * 0.2, long * 0.22]);
    const j = hip.turn(x * 30, -20, x * (112 + now.breath * 8));
    flat(b, j, name === "whale" ? "leaf" : "fan", high * 1.2, high * lerp(side, side * 0.7, youth), fin(ACCENT), x);
    s.eye(
      root,
      [x * wide * 0.74, high * 0.2, long * (name === "whale" ? 0.6 : 0.66)],
      [x * 0.7, 0.1, 0.6],
      x,
      Math.min(high, 10) * lerp(0.66, 0.74, youth) * d.eyeSize,
      d.eyes,
      trunk,
    );
  });
  s.mark(root, [0, -high * 0.3, long * 0.98], [0, 0, 1], youth < 0.3 ? "wide" : d.mouth, trunk);
  return {
    head: { j: root.move([0, 0, long * 0.3]), r: high * 0.72 },
    crown: { j: root.move([0, high * 0.86, long * 0.45]), r: high * 0.72 },
    neck: { j: root.move([0, 0, long * 0.1]).turn(0, -90), r: Math.max(high, wide) * 0.95 },
    back: [0.55, 0.2, -0.2, -0.55].map((q) => ({
      j: root.move([0, high * (0.96 - Math.abs(q) * 0.35), long * q]),
      r: high * 0.8,
    })),
    shoulders: [1, -1].map((x) => ({ j: root.move([x * wide * 0.5, high * 0.6, long * 0.1]), r: high })),
    // At the tips of the fins.
    hands: [1, -1].map((x) => ({
      j: toViewer(b, root.at([x * (wide + high * 0.75), -high * 0.4, long * 0.3])),
      r: high * 0.42,
    })),
    tail: { j: tail, r: high * 0.6 },
    shell: { j: root.move([0, high * 0.2, -long * 0.05]), r: [wide * 1.05, high * 0.98, long * 0.72] },
    bulk: high * 0.8,
  };
}

/** Upright in the water, its tail rolled up. */
export function seahorse(b: Build): Places {
  const { s, d, now, youth } = b;
  const k = lerp(1, 0.6, youth);
  const fat = lerp(5.6, 5, youth) * d.girth;
  const root = new Joint([0, 3 + now.breath, 0]);
  const belly: Paint = (u, v, w, f) =>
    f > 0.25 ? PALE + (Math.sin(w * 30) > 0.6 ? DIM : 0) : coat(d.marks as MarksName, "tail")(u, v, w, f);
  const path: V4[] = [
    [0, 7 * k, 4 * k, 0.6],
    [0, 10 * k, 1 * k, fat * 0.3],
    [0, 5 * k, -2 * k, fat * 0.34],
    [0, 1.5 * k, 3 * k, fat * 0.42],
    [0, 5 * k, 9 * k, fat * 0.5],
    [0, 14 * k, 7 * k, fat * 0.8],
    [0, 24 * k, 3 * k, fat],
    [0, 33 * k, 0, fat * 0.7],
  ];
  s.flow(root, path, { paint: belly });
  flat(b, root.move([0, 24 * k, 1 - fat]).turn(90, 0, 60), "fan", fat * 1.7, fat * 1.7, {
    ink: ACCENT,
    paint: rayed(ACCENT),
  });
  const r = lerp(6.8, 8.4, youth);
  const head = addHead(b, root.move([0, 33 * k + r * 0.7, r * 0.4]).turn(now.look, -4), r);
  addEars(b, head.j, head.r);
  addHorns(b, head.j, head.r, head.skull[1]);
  return {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: { j: root.move([0, 31 * k, 0]), r: fat * 0.95 },
    back: [31, 25, 18, 12].map((y) => ({ j: root.move([0, y * k, 2 - fat]).turn(0, 80), r: fat * 0.9 })),
    shoulders: [1, -1].map((x) => ({ j: root.move([x * fat * 0.6, 27 * k, -1]), r: fat * 1.2 })),
    chest: { j: root.move([0, 24 * k, 3 + fat]).turn(0, -90), r: fat * 0.8 },
    bulk: fat,
  };
}

/** A soft head over many arms, which it spreads on the ground. */
export function octopus(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(10.6, 9.4, youth) * d.girth;
  const long = lerp(17, 7, youth);
  const lift = long * 0.42 + 3;
  const root = new Joint([0, lift + r * 0.8 + now.breath * 0.4, 0]);
  const trunk = s.newGroup();
  const fur = coat(d.marks as MarksName, "trunk", "none");
  const face = root.turn(now.look);
  const look: Look = { group: trunk, melt: 4, skin: Skin.GLOSS, paint: fur };
  s.ball(face, [0, 0, 0], [r, r * 0.94, r], look);
  s.limb(face, [0, r * 0.3, -r * 0.1], [0, r * 1.15, -r * 0.7], r * 0.92, r * 0.7, look);
  const n = youth > 0.8 ? 6 : 8;
  round(n, (a, i) => {
    const [x, z] = [Math.cos(a + 0.2), Math.sin(a + 0.2)];
    const w = wave(b, i * 0.17) * 1.2;
    const thick = r * 0.3;
    const under: Paint = (_u, v) => (v < -0.3 ? PALE : undefined);
    const points: V4[] = [
      [x * r * 0.55, -r * 0.5, z * r * 0.55, thick * 1.2],
      [x * r * 1.1, -r * 0.8 - lift * 0.4, z * r * 1.1, thick * 1.05],
      [x * (r + long * 0.6), -r * 0.8 - lift + thick * 1.2, z * (r + long * 0.6), thick * 0.8],
      [x * (r + long) + w, -r * 0.8 - lift + 4 + Math.sin(i * 2.4) * 2, z * (r + long), thick * 0.3],
    ];
    s.flow(root, points, { paint: under, ink: i % 2 && d.marks !== "plain" ? ACCENT : BODY }, 2);
  });
  addFace(b, face, [r, r * 0.94, r], 0.04, r * lerp(0.5, 0.6, youth));
  return {
    head: { j: face, r: r * 0.8 },
    crown: { j: face.move([0, r * 1.3, -r * 0.4]), r: r * 0.7 },
    neck: { j: root.move([0, -r * 0.5, 0]), r: r * 0.9 },
    back: [0, 1, 2, 3].map((i) => ({
      j: root.move([0, r * (1 - i * 0.3), -r * (0.75 + i * 0.1)]).turn(0, 50 + i * 10),
      r: r * 0.6,
    })),
    bulk: r * 0.7,
  };
}

/** A bell that drifts, trailing feelers. */
export function jelly(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(13, 9.5, youth) * d.girth;
  const long = lerp(22, 9, youth);
  const root = new Joint([0, long + 4 + now.breath * 1.2, 0]);
  const squash = 1 + now.breath * 0.05;
  const face = root.turn(now.look);
  const trunk = s.newGroup();
  const bell: Paint = (u, v, w) =>
    v < -0.05 ? PALE : d.marks !== "plain" && v > 0.35 && Math.sin(Math.atan2(w, u) * 5) > 0.2 ? ACCENT : undefined;
  s.ball(face, [0, r * 0.2, 0], [r / squash, r * 0.86 * squash, r / squash], {
    group: trunk,
    melt: 3,
    paint: bell,
    skin: Skin.GLOSS,
  });
  round(9, (a, i) =>
    s.ball(root, [Math.cos(a) * r * 0.82, -r * 0.35 + (i % 2) * 0.8, Math.sin(a) * r * 0.82], r * 0.3, {
      group: trunk,
      melt: 2,
      ink: ACCENT,
    }),
  );
  round(youth > 0.8 ? 5 : 7, (a, i) => {
    const [x, z] = [Math.cos(a) * r * 0.55, Math.sin(a) * r * 0.55];
    const l = long * (i % 2 ? 1 : 0.72);
    const w = (q: number) => wave(b, i * 0.2 + q) * 1.6;
    const t = r * (i % 2 ? 0.14 : 0.22);
    s.flow(
      root,
      [
        [x, -r * 0.4, z, t],
        [x * 1.25 + w(0), -r * 0.4 - l * 0.35, z * 1.25, t],
        [x * 1.1 + w(0.2), -r * 0.4 - l * 0.7, z * 1.1, t * 0.7],
        [x * 1.7 + w(0.4), -r * 0.4 - l, z * 1.6, t * 0.3],
      ],
      { ink: i % 2 ? ACCENT : BODY },
      2,
    );
  });
  addFace(b, face.move([0, r * 0.2, 0]), [r, r * 0.86, r], 0.12, r * lerp(0.44, 0.54, youth));
  return {
    head: { j: face.move([0, r * 0.2, 0]), r: r * 0.7 },
    crown: { j: root.move([0, r * 1.02, 0]), r: r * 0.7 },
    neck: { j: root.move([0, -r * 0.3, 0]), r: r * 0.9 },
    back: [0, 1, 2, 3].map((i) => ({
      j: root.move([0, r * (1.02 - i * 0.16), -r * (0.1 + i * 0.25)]).turn(0, 10 + i * 18),
      r: r * 0.55,
    })),
    bulk: r * 0.55,
  };
}

/** A ray on its flight through the water, its belly and smile to the viewer. */
export function ray(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(13, 10, youth) * d.girth;
  const root = new Joint([0, r * 1.5 + now.breath * 1.2, 0]).turn(now.look * 0.7, 10, -8);
  const flap = wave(b) * 0.16;
  const half: V2[] = [
    [0.16, 0.7],
    [0.3, 0.98],
    [0.5, 0.94],
    [0.5, 0.66],
    [1.1, 0.5 + flap * 0.4],
    [1.95, 0.62 + flap],
    [1.5, 0.02 + flap * 0.6],
    [0.9, -0.28],
    [0.44, -0.72],
  ];
  const outline = [...half, ...half.map(([x, y]): V2 => [-x, y]).reverse()].map(([x, y]): V2 => [x * r, y * r]);
  const g = s.newGroup();
  const fur = coat(d.marks as MarksName, "trunk", "none");
  s.blade(root, outline, r * 0.22, {
    group: g,
    melt: r * 0.3,
    paint: (u, v) => (Math.hypot(u * 1.1, v + 0.1) > 0.86 ? ACCENT : undefined),
  });
  s.ball(root, [0, 0, r * 0.12], [r * 0.62, r * 0.78, r * 0.36], {
    group: g,
    melt: r * 0.3,
    paint: (u, v, w, f) => (w > 0.1 && Math.hypot(u, v + 0.14) < 0.72 ? PALE : fur(u, v, w, f)),
  });
  addFace(b, root.move([0, 0, r * 0.12]), [r * 0.62, r * 0.78, r * 0.4], 0.34, r * 0.36, undefined, 0.56);
  s.flow(
    root,
    [
      [0, -r * 0.6, -r * 0.1, r * 0.17],
      [r * 0.12, -r * 1.2, -r * 0.2, r * 0.1],
      [r * 0.7 + flap * r, -r * 1.5, -r * 0.2, r * 0.08],
      [r * 1.2 + flap * r * 2, -r * 1.16, -r * 0.2, r * 0.03],
    ],
    { ink: ACCENT },
  );
  return {
    head: { j: root, r: r * 0.62 },
    crown: { j: root.move([0, r * 0.72, 0]), r: r * 0.5 },
    back: [0.5, 0.2, -0.1, -0.4].map((q) => ({ j: root.move([0, r * q, -r * 0.24]).turn(0, 90), r: r * 0.5 })),
    bulk: r * 0.6,
  };
}
