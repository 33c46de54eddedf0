import { DIM, Ink, type Look, type Paint } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { addEars, addHorns } from "../ears";
import { addHead } from "../heads";
import { type Build, flat, fromBehind, type Places, toViewer, wave } from "../kit";
import { coat, type MarksName } from "../marks";
import { addWing, addWings } from "../wings";
import { BEARINGS } from "./bearings";

interface Bird {
  leg: number;
  /** Half width, half height and half length of the body. */
  body: V3;
  neck: number;
  head: number;
  /** How far the body is raised, in degrees. */
  tilt: number;
  /** Tail feathers: how many and how long. */
  tail: readonly [number, number];
  shank: number;
  /** Degrees that the tail is cocked, and that lie between two of its feathers. */
  lift?: number;
  fan?: number;
  /** How far the head is thrust forward. */
  reach?: number;
}

const BIRDS = {
  sparrow: { leg: 5, body: [7.6, 7.4, 9], neck: 0, head: 8.2, tilt: 30, tail: [3, 8], shank: 1.1 },
  hawk: { leg: 6, body: [7.6, 8, 12], neck: 2, head: 7, tilt: 44, tail: [5, 12], shank: 1.9 },
  heron: { leg: 19, body: [6, 6.2, 10], neck: 15, head: 5.6, tilt: 20, tail: [3, 8], shank: 1.1 },
  duck: { leg: 4, body: [9, 7.6, 12], neck: 5, head: 7.4, tilt: 10, tail: [3, 6], shank: 1.4 },
  goose: { leg: 6, body: [8.6, 8, 12], neck: 14, head: 6, tilt: 12, tail: [3, 7], shank: 1.6 },
  owl: { leg: 3.4, body: [9, 8.4, 11], neck: -2, head: 9.4, tilt: 64, tail: [3, 7], shank: 1.7 },
  ostrich: { leg: 19, body: [9, 8.6, 11], neck: 18, head: 6, tilt: 8, tail: [7, 9], shank: 2.3 },
  hen: { leg: 6, body: [10, 9.6, 11.5], neck: 4, head: 7, tilt: 16, tail: [7, 14], shank: 1.5, lift: 56 },
  vulture: { leg: 7, body: [9, 9, 12], neck: 7, head: 5.8, tilt: 40, tail: [5, 9], shank: 2 },
  chick: { leg: 3, body: [9.4, 8.6, 8.8], neck: -4, head: 8.6, tilt: 30, tail: [0, 0], shank: 1.2 },
} satisfies Record<string, Bird>;

/** Small birds whose build is their own from the egg on: youth does not round it off. */
const FLEDGLINGS = {
  wren: { leg: 5, body: [7.6, 7, 8.4], neck: -3, head: 7.4, tilt: 4, tail: [3, 17], shank: 1, lift: 72, fan: 16 },
  wagtail: { leg: 7, body: [5.6, 5.4, 9], neck: -1, head: 7, tilt: 8, tail: [2, 22], shank: 1, lift: 18, fan: 8 },
  stilt: { leg: 19, body: [5.6, 5.4, 7], neck: -1, head: 7.4, tilt: 16, tail: [3, 6], shank: 1 },
  gawk: { leg: 11, body: [6.4, 6, 7.6], neck: 11, head: 7, tilt: 8, tail: [3, 6], shank: 1.3, lift: 40 },
  cygnet: { leg: 0, body: [8, 6.4, 12], neck: 11, head: 6.8, tilt: 0, tail: [3, 8], shank: 1, lift: 50 },
  dumpling: { leg: 2, body: [13, 12, 12], neck: -9, head: 8, tilt: 20, tail: [3, 6], shank: 1.1, lift: 50, reach: 1 },
  auk: { leg: 11, body: [6.6, 6.4, 14], neck: 1, head: 7, tilt: 80, tail: [2, 6], shank: 1.4, lift: 50, reach: 2 },
  pecker: {
    leg: 10,
    body: [6.6, 6.4, 9],
    neck: -8,
    head: 7.4,
    tilt: -26,
    tail: [3, 11],
    shank: 1.1,
    lift: 14,
    reach: 5,
  },
  runner: {
    leg: 13,
    body: [5.4, 5.2, 10],
    neck: 0,
    head: 6.8,
    tilt: -4,
    tail: [3, 15],
    shank: 1.5,
    lift: 24,
    fan: 10,
    reach: 8,
  },
  swift: { leg: 2, body: [5, 4.8, 11], neck: -5, head: 6.8, tilt: 6, tail: [2, 19], shank: 0.8, fan: 44, reach: 3 },
  skulker: { leg: 5, body: [9, 9.6, 12], neck: -12, head: 7.2, tilt: 34, tail: [3, 8], shank: 1.4, reach: 8 },
  bobble: { leg: 5, body: [4.8, 4.6, 5.6], neck: -1, head: 10.5, tilt: 30, tail: [3, 6], shank: 1 },
} satisfies Record<string, Bird>;

const BUILDS = { ...BIRDS, ...FLEDGLINGS };

export type BirdName = keyof typeof BUILDS;
export const BIRD_NAMES = Object.keys(BUILDS) as BirdName[];

/** Poses: folded (perch), half open (ready), wide (spread), in the air (fly), tail fanned (show), or a bearing. */
export function bird(b: Build, name: BirdName): Places {
  const { s, d, now } = b;
  const k: Bird = BUILDS[name];
  const youth = name in FLEDGLINGS ? 0 : b.youth;
  const small = (old: number, young: number) => lerp(old, old * young, youth);
  const bearing = BEARINGS[d.pose];
  const leg = bearing?.low ? 0 : Math.max(small(k.leg, 0.55) * d.legs, bearing?.feet ? 7 : 0);
  const [w, h, l] = [small(k.body[0], 0.98) * d.girth, small(k.body[1], 0.98) * d.girth, small(k.body[2], 0.76)];
  // A head sunk between the shoulders comes up to be seen from behind.
  const neck = Math.max(small(k.neck, 0.35) + (d.neck - 1) * 8, fromBehind(b) && name === "dumpling" ? 2 : -Infinity);
  const headR = lerp(k.head, 9, youth);
  const rise = now.breath * 0.5;
  const flying = d.pose === "fly" || bearing?.air;
  const up = (flying ? leg * 0.5 + 9 + now.breath : leg) + h * 0.85 + rise;
  const tilt = bearing?.tilt ?? (flying ? k.tilt * 0.4 : lerp(k.tilt, Math.max(k.tilt, 26), youth));
  const root = new Joint([0, up, 0]).turn(0, tilt);
  const level = new Joint();
  const trunk = s.newGroup();
  const fur = coat(d.marks as MarksName, "trunk", "none");
  const breast: Paint = (u, v, q, f) =>
    fur(u, v, q, f) ?? (v < 0.2 && q > -0.2 && Math.abs(u) < 0.78 ? Ink.PALE : undefined);
  s.ball(root, [0, 0, 0], [w, h, l], { group: trunk, melt: 5, paint: breast });
  s.limb(root, [0, 0, -l * 0.4], [0, h * 0.12, -l * 1.14], w * 0.66, w * 0.24, { group: trunk, melt: 4 });

  for (const x of bearing?.low ? [] : [1, -1]) {
    const [raised, ahead] = bearing?.feet?.[x > 0 ? 0 : 1] ?? [0, 0];
    const hip = root.at([x * w * 0.46, -h * 0.55, -l * 0.1]);
    const foot: V3 = flying
      ? [hip[0], hip[1] - leg * 0.6 - 1, hip[2] - leg * 0.7 - 2]
      : [x * w * 0.52, 0.9 + raised * leg, hip[2] + 0.6 + ahead * (leg + 2)];
    const g = s.newGroup();
    s.limb(
      level,
      [hip[0], hip[1] + 2, hip[2]],
      [lerp(hip[0], foot[0], 0.4), lerp(hip[1], foot[1], 0.34), hip[2] + ahead * leg * 0.34],
      k.shank * 2.3,
      k.shank * 1.15,
      { paint: coat(d.marks as MarksName, "leg") },
    );
    // A leg that is drawn up folds back at the heel.
    const folds = Math.abs(ahead) < 0.3 ? raised * leg * 0.7 : 0;
    const heel: V3 = [foot[0], (hip[1] + foot[1]) / 2 - folds * 0.4, (hip[2] + foot[2]) / 2 - folds];
    s.tube(level, folds ? [hip, heel, foot] : [hip, foot], k.shank, k.shank * 0.85, { ink: Ink.HAIR, group: g });
    const toe = k.shank * 2.5 + 1;
    if (d.feet === "web") {
      s.ball(level, [foot[0], foot[1] - 0.1, foot[2] + toe * 0.5], [toe * 0.72, 0.7, toe * 0.8], {
        ink: Ink.HAIR,
        group: g,
      });
    } else {
      for (const a of [-0.62, 0, 0.62]) {
        s.limb(
          level,
          foot,
          [foot[0] + a * toe, foot[1] - (flying ? 2 : 0.2), foot[2] + toe * (flying ? 0.2 : 1)],
          k.shank * 0.85,
          k.shank * 0.5,
          { ink: Ink.HAIR, group: g },
        );
      }
    }
  }

  // Tail feathers; some raise them like a fan.
  const [plumes, length] = k.tail;
  const show = d.pose === "show";
  if (show) {
    const from = level.at([0, up - h * 0.1, -l * 0.85]);
    const eye: Paint = (u, v) =>
      v > 0.62 && Math.hypot(u, (v - 0.78) * 1.2) < 0.07
        ? Ink.TRIM
        : v > 0.58
          ? Ink.ACCENT
          : Math.abs(u) < 0.03
            ? Ink.BODY + DIM
            : undefined;
    for (let i = 0; i < 9; i++) {
      flat(
        b,
        toViewer(b, from, (fromBehind(b) ? -i * 13 : (i - 4) * 21) + now.breath),
        "plume",
        w * 2.3,
        lerp(l * 2.9, l * 1.5, youth),
        {
          paint: eye,
        },
      );
    }
  } else {
    const n = youth > 0.8 ? Math.min(plumes, 3) : plumes;
    const lift = k.lift ?? 2;
    for (let i = 0; i < n; i++) {
      const a = (i - (n - 1) / 2) * (k.fan ?? 60 / n);
      const long = small(length, 0.75) * 1.2;
      flat(
        b,
        root
          .move([0, h * 0.1, -l * 0.95])
          .turn(a)
          .turn(0, 80 - lift - youth * 30 + wave(b, 0.25) * 6),
        name === "hen" ? "leaf" : "plume",
        Math.max(w * 1.1, long * 0.42),
        long,
        { ink: i % 2 ? Ink.BODY : Ink.ACCENT },
      );
    }
  }

  // The neck bends forward, then up.
  const chest = root.at([0, h * 0.45, l * 0.62]);
  const [higher, further] = (bearing?.head ?? [0, 0]).map((shift) => shift * (1 + Math.max(0, neck) / 12));
  const headAt: V3 = [
    0,
    chest[1] + neck + headR * 0.72 + rise + higher,
    chest[2] + headR * 0.3 + neck * 0.16 + (k.reach ?? 0) + further,
  ];
  const thin = neck > 10 ? 0.36 : 0.62;
  // A head that is sunk into the body leaves no room for a thick neck, which would show through the face.
  const thick = (k: number): number => (neck < -3 ? Math.min(w * k, headR * 0.5) : w * k);
  s.flow(
    level,
    [
      [...chest, thick(0.62)],
      [0, lerp(chest[1], headAt[1], 0.45), lerp(chest[2], headAt[2], 0.3) + neck * 0.14, thick(thin)],
      [0, headAt[1] - headR * 0.3, headAt[2] - headR * 0.2, Math.min(w * thin, headR * 0.72)],
    ],
    {
      group: trunk,
      melt: w * 0.35,
      paint: (u, v, q, f) => coat(d.marks as MarksName, "neck")(u, v, q, f) ?? (f > 0.5 ? Ink.PALE : undefined),
    },
  );
  const head = addHead(b, level.move(headAt).turn(now.look, (fromBehind(b) ? 0 : (bearing?.chin ?? 0)) - 3), headR);
  addEars(b, head.j, head.r);
  addHorns(b, head.j, head.r, head.skull[1]);

  const shoulders = [1, -1].map((x) => ({ j: root.move([x * w * 0.72, h * 0.4, l * 0.3]), r: w }));
  const folded = bearing || show || name === "chick" || d.pose === "perch" || youth > 0.8;
  // An eager chick flaps its stubs.
  const flapping = !bearing && youth > 0.8 && (d.temper === "jolly" || d.temper === "bold");
  if (flapping) {
    addWings(b, shoulders, "bird", 1.5, -24);
  } else if (folded) {
    for (const [i, x] of [1, -1].entries()) {
      const open = bearing?.wings?.[i];
      if (open) {
        addWing(b, shoulders[i], lerp(2.5, 1.8, youth), ...open);
        continue;
      }
      const look: Look = {
        paint: (_u, v, q) =>
          q < -0.4 ? Ink.ACCENT : v < 0 && Math.abs(Math.sin(q * 7)) < 0.2 ? Ink.BODY + DIM : undefined,
      };
      s.ball(
        root.turn(0, 0, x * -12),
        [x * w * 0.94, h * 0.06 + now.breath * 0.5, -l * 0.16],
        [w * 0.3, h * 0.64, l * 0.86],
        look,
      );
    }
  } else {
    const open = d.pose === "spread" || flying;
    addWings(b, shoulders, "bird", open ? 2.6 : 1.9, open ? 4 : -30);
  }
  return {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: { j: level.move([0, chest[1] + neck * 0.2 + 1, chest[2] + 1]).turn(0, -18), r: w * 0.8 },
    back: [0.6, 0.2, -0.22, -0.62].map((q, i) => ({
      j: root.move([0, h * Math.sqrt(1 - q * q) * 0.96, l * q]),
      r: w * [0.7, 0.9, 0.8, 0.6][i],
    })),
    chest: { j: root.move([0, -h * 0.3, l * 0.9]).turn(0, -80), r: w * 0.5 },
    shoulders,
    tail: { j: root.move([0, h * 0.2, -l * 1.1]).turn(180), r: w * 0.6 },
    shell: { j: root.move([0, h * 0.2, -l * 0.1]), r: [w * 1.12, h * 1.05, l * 1.05] },
    bulk: w,
  };
}

/** Wings for arms, a furry body and hanging feet, always in the air. */
export function bat(b: Build): Places {
  const { s, d, now, youth } = b;
  const w = lerp(6.6, 6.8, youth) * d.girth;
  const root = new Joint([0, 17 + now.breath * 1.4, 0]);
  const trunk = s.newGroup();
  s.ball(root, [0, 0, 0], [w, w * 1.15, w * 0.92], {
    group: trunk,
    melt: 3,
    paint: (u, v, q, f) =>
      coat(d.marks as MarksName, "trunk", "none")(u, q, v, f) ?? (q > 0.3 && Math.abs(u) < 0.6 ? Ink.PALE : undefined),
  });
  for (const x of [1, -1]) {
    s.limb(root, [x * w * 0.4, -w * 0.9, 0], [x * w * 0.5, -w * 1.5, 1.5], 1.6, 1.1, { ink: Ink.DARK });
  }
  const headR = lerp(7.6, 8.8, youth);
  const head = addHead(b, root.move([0, w * 0.9 + headR * 0.6, 1.4]).turn(now.look, -4), headR);
  addEars(b, head.j, head.r);
  addHorns(b, head.j, head.r, head.skull[1]);
  const shoulders = [1, -1].map((x) => ({ j: root.move([x * w * 0.6, w * 0.45, -w * 0.3]), r: w }));
  addWings(b, shoulders, "bat", lerp(3.4, 1.9, youth));
  return {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: { j: root.move([0, w * 0.85, 0.6]), r: w * 0.9 },
    back: [0.8, 0.4, 0, -0.4].map((q) => ({ j: root.move([0, w * q, -w * 0.85]).turn(0, 80), r: w * 0.8 })),
    chest: { j: root.move([0, 0, w * 0.9]).turn(0, -90), r: w * 0.6 },
    shoulders,
    bulk: w,
  };
}
