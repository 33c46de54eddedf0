import { DIM, Ink, type Look, type Paint, type Sculpt, Skin } from "../sculpt";
import { Joint, lerp, type V3 } from "../vec";
import type { Build, Places, Spot } from "../creature/kit";
import { addHair } from "./hair";

/** Main cloth, skin, second and third colour, legs and hair, in the inks that things are drawn in as well. */
const CLOTH = Ink.BODY;
const SKIN = Ink.PALE;
const SECOND = Ink.ACCENT;
const THIRD = Ink.TRIM;
const LEGS = Ink.DARK;

/** One person's look, in words. */
export interface Person {
  /** Height from 0.55 for a small child to 1.05. */
  tall: number;
  wide: number;
  woman: boolean;
  pose: string;
  hair: string;
  top: string;
  legs: string;
  shoes: string;
  eyes: string;
  mouth: string;
}

type Grip = "fist" | "open" | "point" | "flat";
/** Elbow and hand from the shoulder, in arm lengths: out, up, forward; then what the hand does. */
type Arm = readonly [elbow: V3, hand: V3, grip: Grip];
const REST: Arm = [[0.2, -0.48, -0.06], [0.24, -0.94, 0.16], "flat"];
const LOOSE: Arm = [[0.3, -0.42, 0.02], [0.36, -0.78, 0.38], "open"];
const HIP: Arm = [[0.56, -0.36, -0.16], [0.12, -0.66, 0.12], "fist"];
const UP: Arm = [[0.5, 0.06, 0.1], [0.72, 0.6, 0.2], "open"];
const RAISED: Arm = [[0.46, -0.06, 0.16], [0.5, 0.42, 0.34], "fist"];
const FORTH: Arm = [[0.34, -0.2, 0.3], [0.42, 0.02, 0.82], "point"];
const OUT: Arm = [[0.46, -0.16, 0.1], [0.92, -0.02, 0.26], "open"];
const CHIN: Arm = [[0.26, -0.5, 0.28], [-0.16, 0.1, 0.52], "fist"];
const FOLD: Arm = [[0.34, -0.42, 0.22], [-0.4, -0.3, 0.5], "flat"];
const UNDER: Arm = [[0.34, -0.44, 0.18], [-0.36, -0.42, 0.42], "flat"];
const HOLD: Arm = [[0.3, -0.46, 0.14], [0.04, -0.36, 0.66], "fist"];
const GUARD: Arm = [[0.32, -0.4, 0.26], [0.1, 0.02, 0.6], "fist"];
const BEHIND: Arm = [[0.3, -0.46, -0.24], [0.0, -0.72, -0.4], "fist"];
const POCKET: Arm = [[0.4, -0.44, -0.1], [0.12, -0.84, 0.14], "fist"];
const TIP: Arm = [[0.52, 0.06, 0.14], [0.06, 0.52, 0.3], "flat"];

/** The person's left arm, then the right; how far the weight rests on one leg; how far the head is tilted. */
const POSES: Record<string, readonly [Arm, Arm, sway?: number, tilt?: number]> = {
  stand: [REST, LOOSE, 0.6],
  ready: [LOOSE, RAISED, 1],
  hip: [HIP, LOOSE, 1.2, 5],
  hips: [HIP, HIP, 0.5],
  point: [HIP, FORTH, 1],
  wave: [REST, UP, 1, 6],
  cheer: [UP, UP, 0.4],
  crossed: [FOLD, UNDER, 0.7, -3],
  think: [UNDER, CHIN, 1, 5],
  hold: [REST, HOLD, 0.8],
  both: [HOLD, HOLD, 0.3],
  guard: [GUARD, RAISED, 0.9],
  show: [HIP, OUT, 1.2, -4],
  welcome: [OUT, OUT, 0.4],
  behind: [BEHIND, BEHIND, 0.4],
  pocket: [POCKET, POCKET, 0.9, 4],
  cool: [POCKET, RAISED, 1.2, 6],
  hat: [HIP, TIP, 1.1, 4],
  shy: [HOLD, HOLD, 0.2, 8],
  // The throw, seen from behind.
  wait: [REST, [[0.46, -0.3, 0.06], [0.62, 0.16, 0.4], "fist"], 0.6],
  swing: [FORTH, [[0.42, 0.16, -0.42], [0.78, 0.52, -0.62], "fist"], 1.6, 6],
  throw: [BEHIND, [[0.3, 0.16, 0.4], [0.34, 0.44, 0.92], "open"], 1.4, -6],
  after: [BEHIND, [[0.16, -0.24, 0.42], [-0.24, -0.42, 0.86], "open"], 1, -8],
};

/** How everybody stands before they take their pose. */
const BEFORE: readonly [Arm, Arm] = [REST, [[0.24, -0.47, 0.02], [0.3, -0.9, 0.26], "flat"]];
const mix = (a: V3, b: V3, q: number): V3 => [lerp(a[0], b[0], q), lerp(a[1], b[1], q), lerp(a[2], b[2], q)];
const between = (a: Arm, b: Arm, q: number): Arm => [mix(a[0], b[0], q), mix(a[1], b[1], q), q > 0.4 ? b[2] : a[2]];

interface Top {
  /** How far the sleeves reach, 0 to 1. */
  sleeve: number;
  sleeveInk?: Ink;
  /** Where the cloth ends below the hips: 0 at the belt, 1 at the floor. */
  hem?: number;
  /** How far it flares there. */
  flare?: number;
  paint?: Paint;
  skin?: Skin;
  ink?: Ink;
}

const front = (f: number, u: number, edge: number): boolean => f > 0.5 && Math.abs(u) < edge;
const TOPS: Record<string, Top> = {
  tee: { sleeve: 0.34 },
  jersey: {
    sleeve: 0.36,
    paint: (u, v, w, f) => (Math.abs(w - 0.1) < 0.16 ? SECOND : front(f, u, 0.2) && w > 0.4 ? Ink.BONE : undefined),
  },
  shirt: {
    sleeve: 1,
    paint: (u, _v, w, f) => (front(f, u, 0.07) && Math.sin(w * 11) > 0.3 ? SECOND : w > 0.86 ? Ink.BONE : undefined),
  },
  jacket: {
    sleeve: 1,
    paint: (u, _v, w, f) => (front(f, u, 0.3) ? Ink.BONE : front(f, u, 0.44) && w > 0.2 ? SECOND : undefined),
  },
  hoodie: {
    sleeve: 1,
    paint: (u, _v, w, f) =>
      front(f, u, 0.12) && w > 0.5 ? Ink.BONE : front(f, u, 0.55) && w < -0.45 ? CLOTH + DIM : undefined,
  },
  sweater: { sleeve: 1, paint: (_u, _v, w) => (Math.sin(w * 8) > 0.35 ? SECOND : undefined) },
  suit: {
    sleeve: 1,
    paint: (u, _v, w, f) =>
      w > -0.3 && front(f, u, 0.1 + (w + 0.3) * 0.22)
        ? Math.abs(u) < 0.08
          ? SECOND
          : Ink.BONE
        : front(f, u, 0.05)
          ? CLOTH + DIM
          : undefined,
  },
  vest: {
    sleeve: 1,
    sleeveInk: Ink.BONE,
    paint: (u, _v, w, f) =>
      w > 0.1 && front(f, u, 0.1 + w * 0.22)
        ? Ink.BONE
        : front(f, u, 0.06) && Math.sin(w * 11) > 0.3
          ? SECOND
          : undefined,
  },
  tank: { sleeve: 0, paint: (u, _v, w) => (w > 0.62 && Math.abs(u) > 0.42 ? SKIN : undefined) },
  overalls: {
    sleeve: 1,
    sleeveInk: SECOND,
    paint: (u, _v, w, f) =>
      w > 0.24 && !(front(f, u, 0.5) && w < 0.6) && Math.abs(Math.abs(u) - 0.5) > 0.14 ? SECOND : undefined,
  },
  gi: {
    sleeve: 0.6,
    paint: (u, _v, w, f) =>
      f > 0.2 && Math.abs(u - (w - 0.1) * -0.42) < 0.1
        ? SECOND
        : f > 0.4 && w > 0.35 && Math.abs(u) < w * 0.26
          ? SKIN
          : undefined,
    hem: 0.14,
    flare: 0.2,
  },
  uniform: {
    sleeve: 1,
    paint: (u, _v, w, f) =>
      front(f, Math.abs(u) - 0.3, 0.06) && Math.sin(w * 11) > 0.2 ? SECOND : w > 0.84 ? SECOND : undefined,
  },
  coat: {
    sleeve: 1,
    hem: 0.56,
    flare: 0.5,
    paint: (u, _v, w, f) =>
      front(f, u, 0.14 + Math.max(0, w) * 0.2)
        ? w > 0
          ? Ink.BONE
          : LEGS
        : front(f, u, 0.3) && w > 0.1
          ? CLOTH + DIM
          : undefined,
  },
  blouse: { sleeve: 0.6, paint: (u, _v, w, f) => (front(f, u, 0.3) && w > 0.74 ? SECOND : undefined) },
  dress: { sleeve: 0.28, hem: 0.46, flare: 0.9, paint: (_u, _v, w) => (w > 0.84 ? SECOND : undefined) },
  sundress: {
    sleeve: 0,
    hem: 0.44,
    flare: 0.9,
    paint: (u, _v, w) => (w > 0.5 && Math.abs(u) > 0.2 && !(Math.abs(Math.abs(u) - 0.5) < 0.1) ? SKIN : undefined),
  },
  gown: { sleeve: 0, hem: 0.96, flare: 0.9, paint: (_u, _v, w) => (w > 0.6 ? SKIN : undefined) },
  robe: {
    sleeve: 1,
    hem: 0.94,
    flare: 0.7,
    paint: (u, _v, w, f) => (f > 0.2 && Math.abs(u - (w - 0.1) * -0.42) < 0.1 ? SECOND : undefined),
  },
  armour: {
    sleeve: 1,
    skin: Skin.METAL,
    paint: (u, _v, w, f) => (front(f, u, 0.06) ? CLOTH + DIM : Math.abs(w + 0.2) < 0.07 ? SECOND : undefined),
  },
  bare: { sleeve: 0, ink: SKIN },
  swimsuit: {
    sleeve: 0,
    paint: (u, _v, w) =>
      w > 0.55 && Math.abs(Math.abs(u) - 0.4) > 0.12 ? SKIN : Math.abs(w) < 0.1 ? SECOND : undefined,
  },
  stripes: { sleeve: 0.6, paint: (_u, _v, w) => (Math.sin(w * 13) > 0 ? Ink.BONE : undefined) },
};

interface Below {
  /** Cloth down to this share of the leg; skin below it. */
  to: number;
  ink?: Ink;
  wide?: number;
  /** A skirt: how long, and how far it flares. */
  skirt?: readonly [number, number];
}
const BELOW: Record<string, Below> = {
  trousers: { to: 1 },
  baggy: { to: 1, wide: 1.3 },
  tight: { to: 1, wide: 0.88 },
  shorts: { to: 0.42, wide: 1.16 },
  bare: { to: 0.14 },
  skirt: { to: 0.1, skirt: [0.36, 0.9] },
  pleats: { to: 0.1, skirt: [0.3, 1.1] },
  long: { to: 0.3, skirt: [0.86, 0.6] },
  stockings: { to: 1, skirt: [0.34, 0.9], wide: 0.86 },
  second: { to: 1, ink: SECOND },
};

/** Palm, fingers and thumb; `along` points away from the arm. */
function hand(s: Sculpt, at: V3, along: V3, side: number, grip: Grip, k: number, ink: Ink): void {
  const group = s.newGroup();
  const j = new Joint(at);
  const look: Look = { ink, group, melt: 0.5 };
  const tip = (a: number, long: number): V3 => [
    at[0] + along[0] * long + a * 0.62 * side,
    at[1] + along[1] * long + Math.abs(along[0]) * a * 0.5,
    at[2] + along[2] * long,
  ];
  const root = new Joint();
  if (grip === "fist" || grip === "point") {
    s.ball(j, [0, 0, 0], [2.15 * k, 2.1 * k, 2.1 * k], look);
    s.limb(
      root,
      [at[0] - side * 1.2 * k, at[1] + 0.6 * k, at[2] + 1.3 * k],
      [at[0] + side * 0.6 * k, at[1] + 0.9 * k, at[2] + 1.9 * k],
      0.75 * k,
      0.7 * k,
      { ink, group: s.newGroup() },
    );
    if (grip === "point") {
      s.limb(root, at, tip(0, 4.4 * k), 0.85 * k, 0.7 * k, look);
    }
    return;
  }
  s.ball(j, [0, 0, 0], [1.8 * k, 1.9 * k, 1.4 * k], look);
  const spread = grip === "open" ? 1 : 0.45;
  for (const a of [-1.4, 0, 1.4]) {
    s.limb(root, tip(a * 0.6, 1), tip(a * spread * 1.2, 3.6 * k), 0.72 * k, 0.62 * k, look);
  }
  s.limb(
    root,
    at,
    [at[0] - side * 2.3 * k * (grip === "open" ? 1 : 0.5), at[1] + along[1] * 1.2 + 0.7, at[2] + 1.2],
    0.75 * k,
    0.62 * k,
    look,
  );
}

/** Builds a person, `now.phase` of the way into their pose, and tells where things can be put on them. */
export function figure(b: Build, p: Person): Places {
  const { s, now } = b;
  const root = new Joint();
  const child = Math.max(0, (1 - p.tall) / 0.45);
  const leg = 25.5 * p.tall;
  const body = 16.6 * lerp(1, 0.72, child);
  const w = 6.2 * p.wide * lerp(1, 0.9, child);
  const chestW = w * (p.woman ? 0.96 : 1.12);
  const hipW = w * (p.woman ? 1.06 : 0.96);
  const breath = now.breath * 0.35;
  // 0 before the pose is taken, 1 when it is.
  const taken = now.phase;
  const [poseLeft, poseRight, poseLean = 0.6, poseTilt = 0] = POSES[p.pose]!;
  const left = between(BEFORE[0], poseLeft, taken);
  const right = between(BEFORE[1], poseRight, taken);
  const lean = lerp(0.4, poseLean, taken);
  const tilt = poseTilt * taken;
  const top = TOPS[p.top]!;
  const below = BELOW[p.legs]!;
  const skirted = top.hem ?? below.skirt?.[0];
  // In a long skirt the feet stay together.
  const sway = skirted && skirted > 0.6 ? lean * 0.3 : lean;

  // The weight rests on the right leg; the hips go there and the chest comes back.
  const hips: V3 = [-sway * 0.9, leg, 0];
  const chest: V3 = [sway * 0.2, leg + body * 0.78 + breath, 0.3];
  const shoes = p.shoes;
  for (const x of [1, -1]) {
    const free = x > 0 ? sway : 0;
    const hip: V3 = [hips[0] + x * hipW * 0.5, leg - x * sway * 0.25, 0];
    const foot: V3 = [
      x * w * ((skirted && skirted > 0.6 ? 0.54 : 0.74) + free * 0.46),
      0,
      free * 3.2 - (x < 0 ? 0.8 : 0),
    ];
    const knee: V3 = [
      lerp(hip[0], foot[0], 0.5) + x * (0.3 + free * 0.7),
      leg * 0.52,
      lerp(hip[2], foot[2], 0.5) + 0.6 + free * 1.5,
    ];
    const ankle: V3 = [foot[0], 3, foot[2] - 0.4];
    const group = s.newGroup();
    const thick = (below.wide ?? 1) * p.wide;
    const ink = below.ink ?? LEGS;
    const cloth =
      (from: number, to: number): Paint =>
      (_u, _v, q) =>
        lerp(from, to, (q + 1) / 2) < below.to ? ink : SKIN;
    s.limb(root, hip, knee, 3.5 * thick, 2.7 * thick, { ink, group, melt: 1, paint: cloth(0, 0.5) });
    s.limb(root, knee, ankle, 2.7 * thick, (below.wide ?? 1) > 1.1 ? 2.5 * thick : 1.9 * p.wide, {
      ink,
      group,
      melt: 1,
      paint: cloth(0.5, 1),
    });
    const sole = s.newGroup();
    const shoe: Look = { ink: shoes === "bare" || shoes === "sandals" ? SKIN : THIRD, group: sole, melt: 0.8 };
    const heel = shoes === "heels" ? 1.3 : 0;
    s.ball(root.move(foot).turn(x * 16), [x * 0.2, 1.6 + heel * 0.3, 1.7], [2.2, 1.6, 3.7], {
      ...shoe,
      paint: (_u, v) =>
        shoes === "sneakers" && v < -0.35 ? Ink.BONE : shoes === "sandals" && v > 0 ? THIRD : undefined,
    });
    if (shoes === "boots" || shoes === "high") {
      const up = leg * (shoes === "high" ? 0.46 : 0.26);
      s.limb(
        root,
        ankle,
        [lerp(foot[0], knee[0], 0.5), up, lerp(foot[2], knee[2], 0.5)],
        2.3 * p.wide,
        2.75 * p.wide,
        shoe,
      );
    } else if (heel) {
      s.limb(root, [foot[0], 2.4, foot[2] - 1], [foot[0], 0.3, foot[2] - 1.2], 0.7, 0.5, shoe);
    }
  }

  const trunk = s.newGroup();
  const skin = top.skin ?? Skin.SOFT;
  const cloth: Look = { ink: top.ink ?? CLOTH, group: trunk, melt: 2.6, paint: top.paint, skin };
  const waist: V3 = [lerp(hips[0], chest[0], 0.35), leg + body * 0.3, 0.2];
  s.limb(root, waist, chest, w * (p.woman ? 0.74 : 0.9), chestW * 0.86, cloth);
  s.ball(root, [chest[0], chest[1] + body * 0.03, 0.2], [chestW * 1.2, 4.2, w * 0.74], {
    ...cloth,
    paint: top.paint && ((u, v, q, _f) => top.paint!(u, v, 0.55 + v * 0.4, q)),
  });
  s.ball(root, [hips[0], leg + 0.6, 0], [hipW * 1.04, 4, w * 0.84], {
    ink: top.hem || p.top === "swimsuit" ? (top.ink ?? CLOTH) : (below.ink ?? LEGS),
    group: top.hem ? trunk : undefined,
    melt: 2,
  });
  if (skirted) {
    const flare = top.hem ? (top.flare ?? 0) : below.skirt![1];
    const ink = top.hem ? CLOTH : LEGS;
    const low = leg * (1 - skirted) + 1;
    const g = s.newGroup();
    const wide = hipW * (1.08 + flare * 0.72);
    for (let i = 0; i <= 7; i++) {
      const q = i / 7;
      const r = lerp(wide, hipW * 0.98, q ** 0.8);
      const open = p.top === "coat";
      s.ball(root, [hips[0] * q, lerp(low, leg + 1.4, q), 0], [r, 1.8 + q * 1.6, r * 0.84], {
        ink: i === 0 ? (top.hem ? SECOND : ink) : ink,
        group: g,
        melt: 2.6,
        paint: (u, _v, h) =>
          open && h > 0.5 && Math.abs(u) < 0.2
            ? LEGS + DIM
            : Math.abs(Math.sin(Math.atan2(u, h) * 5)) < 0.13
              ? ink + DIM
              : undefined,
      });
    }
  } else if (p.top !== "bare" && p.top !== "swimsuit") {
    s.ring(root, [lerp(hips[0], waist[0], 0.4), leg + 3.2, 0], hipW * 0.82, 1.1, { ink: SECOND });
  }

  const hands: Spot[] = [];
  const reach = 19.5 * lerp(1, 0.72, child);
  for (const [x, arm] of [
    [1, left],
    [-1, right],
  ] as const) {
    const [e, h, grip] = arm;
    const shoulder: V3 = [chest[0] + x * chestW * 1.08, chest[1] + body * 0.06, 0];
    const at = (q: V3): V3 => [
      shoulder[0] + x * q[0] * reach,
      shoulder[1] + q[1] * reach + breath * 0.4,
      shoulder[2] + q[2] * reach,
    ];
    const elbow = at(e);
    const wrist = at(h);
    const thick = (p.woman ? 0.88 : 1.04) * lerp(1, 0.92, child) * p.wide ** 0.6;
    const ink = top.sleeveInk ?? top.ink ?? CLOTH;
    const sleeve =
      (from: number, to: number): Paint =>
      (_u, _v, q) => {
        const far = lerp(from, to, (q + 1) / 2);
        return far > top.sleeve ? SKIN : far > top.sleeve - 0.09 ? (top.sleeve > 0.9 ? SECOND : ink + DIM) : undefined;
      };
    const group = s.newGroup();
    const loose = p.top === "robe" || p.top === "gi" ? 1.3 : 1;
    s.limb(root, shoulder, elbow, 2.75 * thick, 2.2 * thick * loose, {
      ink,
      group,
      melt: 1,
      paint: sleeve(0, 0.5),
      skin,
    });
    s.limb(root, elbow, wrist, 2.2 * thick * loose, (p.top === "robe" ? 2.9 : 1.75) * thick, {
      ink,
      group,
      melt: 1,
      paint: sleeve(0.5, 1),
      skin,
    });
    const d: V3 = [wrist[0] - elbow[0], wrist[1] - elbow[1], wrist[2] - elbow[2]];
    const n = Math.hypot(...d) || 1;
    const along: V3 = [d[0] / n, d[1] / n, d[2] / n];
    const palm: V3 = [wrist[0] + along[0] * 1.4, wrist[1] + along[1] * 1.4, wrist[2] + along[2] * 1.4];
    hand(s, palm, along, x, grip, lerp(1, 0.86, child), SKIN);
    hands.push({ j: root.move(palm).turn(x * 14), r: 5 });
  }

  const r = lerp(8.7, 9.8, child);
  const neckTop: V3 = [chest[0], chest[1] + 4.4, 0.4];
  s.limb(root, [chest[0], chest[1] + 1, 0], neckTop, 2.5, 2.2, { ink: SKIN });
  const head = root.move([neckTop[0], neckTop[1] + r * 0.82, 0.9]).turn(now.look, -1, tilt);
  const skull = s.newGroup();
  s.ball(head, [0, 0.3, -0.3], [r * 0.94, r * 0.98, r * 0.94], { ink: SKIN, group: skull, melt: 1.6 });
  // Cheeks and chin.
  s.ball(head, [0, -r * 0.42, r * 0.2], [r * (p.woman || child > 0.3 ? 0.62 : 0.7), r * 0.52, r * 0.66], {
    ink: SKIN,
    group: skull,
    melt: 1.6,
  });
  for (const x of [-1, 1]) {
    s.ball(head, [x * r * 0.92, -r * 0.14, -0.4], [1.2, 1.9, 1.4], { ink: SKIN });
    s.eye(head, [x * r * 0.4, -r * 0.1, r * 0.86], [x * 0.36, 0, 0.93], x, r * lerp(0.56, 0.64, child), p.eyes, skull);
  }
  s.mark(head, [0, -r * 0.56, r * 0.84], [0, 0, 1], p.mouth, skull);
  addHair(b, head, r, p.hair);
  return {
    head: { j: head, r },
    crown: { j: head.move([0, r * 1.02, -r * 0.06]), r: r * 1.02 },
    neck: { j: root.move([chest[0], chest[1] + 3.4, 0.2]), r: 4.4 * p.wide },
    back: [0.95, 0.6, 0.2, -0.2].map((q) => ({
      j: root.move([lerp(hips[0], chest[0], q), lerp(leg, chest[1], q), -w * 0.8]).turn(0, 84),
      r: w,
    })),
    chest: { j: root.move([chest[0], chest[1] - body * 0.24, w * 0.86]).turn(0, -90), r: w * 0.62 },
    shoulders: [1, -1].map((x) => ({ j: root.move([chest[0] + x * chestW * 0.8, chest[1] + 2.6, -w * 0.4]), r: w })),
    hands,
    shell: { j: root.move([chest[0], leg + body * 0.44, -w * 0.9]).turn(0, 84), r: [w * 1.1, w * 0.62, body * 0.5] },
    bulk: w,
  };
}
