import { DIM, Ink, type Look, type Paint } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { addHead, addTail, type Build, coatPaint, type Places } from "../parts";
import { addWings } from "../signs";

/** A leg from hip to ground with the foot the family has. `back` bends it like a hind leg. */
function addLeg(b: Build, root: Joint, hip: V3, foot: V3, r: number, back: boolean): void {
  const { s, t, youth } = b;
  const group = s.newGroup();
  const look: Look = { group, melt: r * 0.8 };
  const slim = lerp(0.62, 0.92, youth) * (t.feet === "hoof" ? 0.82 : t.feet === "claw" ? 1.15 : 1);
  const sock = t.coat === "socks" ? Ink.ACCENT : t.coat === "mask" ? Ink.DARK : undefined;
  const bend = (1 - youth * 0.8) * (hip[1] - foot[1]) * (back ? -0.2 : 0.07);
  const knee: V3 = [lerp(hip[0], foot[0], 0.6), foot[1] + (hip[1] - foot[1]) * 0.42, lerp(hip[2], foot[2], 0.6) + bend];
  const ankle: V3 = [foot[0], foot[1] + r * 0.8, foot[2]];
  s.limb(root, hip, knee, r * (back ? 1.65 : 1.25), r * slim * 1.12, look);
  s.limb(root, knee, ankle, r * slim * 1.05, r * slim, { ...look, ink: sock });
  if (t.feet === "hoof") {
    s.limb(root, ankle, [foot[0], foot[1] + r * 0.35, foot[2] + r * 0.3], r * slim * 1.05, r * slim * 1.25, {
      ink: Ink.DARK,
      group,
    });
    return;
  }
  const toes: Paint = (u, v, w) =>
    w > 0.45 && v < 0.55 && Math.abs(Math.abs(u) - 0.32) < 0.13 ? (sock ?? Ink.BODY) + DIM : undefined;
  s.ball(root, [foot[0], foot[1] + r * 0.62, foot[2] + r * 0.5], [r * 1.1, r * 0.72, r * 1.35], {
    ...look,
    ink: sock ?? Ink.BODY,
    paint: toes,
  });
  if (t.feet === "claw" && b.stage > 1) {
    for (const d of [-0.62, 0, 0.62]) {
      s.spike(
        root,
        [foot[0] + d * r, foot[1] + r * 0.5, foot[2] + r * 1.3],
        [foot[0] + d * r * 1.2, foot[1] + r * 0.15, foot[2] + r * 2.3],
        r * 0.34,
        { ink: Ink.BONE },
      );
    }
  }
}

/** Four legs: the young are all head, the old are long and tall. */
export function quadruped(b: Build, neck = 1): Places {
  const { s, t, pose, youth } = b;
  // Lithe, low and long, or heavy.
  const [legs, girth, length] =
    neck > 1 || t.feet === "hoof"
      ? [1, 1, 1]
      : [
          [1, 1, 1],
          [0.62, 0.92, 1.35],
          [0.84, 1.32, 1.05],
        ][t.kind];
  const leg = lerp((t.feet === "hoof" ? 17 : 13.5) * legs, 6.6 * Math.sqrt(legs), youth);
  const fat = lerp(7.6 * girth, 7.3 * Math.sqrt(girth), youth) * t.bulk;
  const long = lerp(12 * length, 6 * length, youth);
  const headR = lerp(9.6, 10.8, youth) * (neck > 1 ? 0.86 : 1);
  const rise = pose.breath * 0.5;
  const y = leg + fat * 0.7 + rise;
  const grown = 1 - youth;
  if (b.stage === 1 && t.stance === "plain" && t.feet !== "hoof") {
    return sitting(b, fat, headR);
  }
  const tilt = t.stance === "proud" ? 0.3 : t.stance === "prowl" ? -0.24 : 0.05;
  const chestY = y + leg * tilt * (0.4 + grown * 0.6);
  const root = new Joint();
  const trunk = s.newGroup();
  const skin: Look = { group: trunk, melt: 6, paint: coatPaint(t.coat, true, t.feet === "claw") };
  s.ball(root, [0, y, -long * 0.66], [fat * 0.96, fat * 0.96, fat * 1.08], skin);
  s.ball(root, [0, chestY + fat * 0.12, long * 0.55], [fat * 1.02, fat * 1.14, fat * 1.06], skin);
  s.limb(root, [0, y + fat * 0.1, -long * 0.6], [0, chestY + fat * 0.2, long * 0.5], fat * 0.76, fat * 0.8, {
    ...skin,
    paint: undefined,
  });

  const paw = 3.1 * Math.sqrt(t.bulk);
  for (const x of [-1, 1]) {
    // The near and far legs stand apart, as in a step.
    const step = x * (1 + grown * 2.2) * (t.stance === "prowl" ? 1.25 : 0.8);
    const frontHip: V3 = [x * fat * 0.56, chestY - fat * 0.1, long * 0.66];
    const lifted = t.stance === "proud" && x > 0 && b.stage > 1;
    addLeg(
      b,
      root,
      frontHip,
      lifted ? [x * fat * 0.7, leg * 0.34 + rise, long * 0.66 + 6] : [x * fat * 0.7, 0, long * 0.72 + step],
      paw,
      false,
    );
    addLeg(
      b,
      root,
      [x * fat * 0.56, y - fat * 0.1, -long * 0.72],
      [x * fat * 0.72, 0, -long * 0.78 - step * 0.8],
      paw,
      true,
    );
  }

  const reach = (t.stance === "prowl" ? 1.2 : 0.8) * grown;
  const headAt: V3 = [
    0,
    chestY + lerp(fat * (t.stance === "prowl" ? 1.1 : 1.75), fat * 0.95, youth) * neck + rise * 0.6,
    long * 0.6 + fat * (0.7 + reach * 0.6),
  ];
  const neckFrom: V3 = [0, chestY + fat * 0.35, long * 0.5];
  s.limb(root, neckFrom, headAt, fat * 0.74, headR * 0.46, {
    group: trunk,
    melt: 4,
    paint: (_u, _v, _w, front) => (front > 0.3 && neck > 1 ? Ink.PALE : undefined),
  });
  const head = addHead(b, root.move(headAt).turn(pose.look, t.stance === "prowl" ? -2 : -5), headR);
  const tail = addTail(b, root.move([0, y + fat * 0.4, -long * 0.66 - fat * 0.82]).turn(180), fat * 1.4);
  return {
    head: head.middle,
    crown: head.crown,
    headSize: head.size,
    spine: [0.75, 0.28, -0.22, -0.72].map((k) =>
      root.move([0, lerp(y, chestY, (k + 1) / 2) + fat * lerp(1.02, 0.84, Math.abs(k)), long * k]),
    ),
    shoulders: [
      root.move([fat * 0.6, chestY + fat * 0.75, long * 0.3]),
      root.move([-fat * 0.6, chestY + fat * 0.75, long * 0.3]),
    ],
    neck: root.move([0, lerp(neckFrom[1], headAt[1], 0.42), lerp(neckFrom[2], headAt[2], 0.42)]).turn(0, -32),
    neckSize: fat,
    tail,
    bulk: fat,
    back: { at: root.move([0, y + fat * 0.35, -long * 0.15]), r: [fat * 1.15, fat * 1.05, long * 0.85 + fat * 0.5] },
  };
}

/** A young one on its haunches, looking up. */
function sitting(b: Build, fat: number, headR: number): Places {
  const { s, t, pose } = b;
  const root = new Joint();
  const rise = pose.breath * 0.4;
  const chestY = fat * 1.75 + rise;
  const trunk = s.newGroup();
  const skin: Look = { group: trunk, melt: 5, paint: coatPaint(t.coat, false) };
  s.ball(root, [0, fat * 0.95, -3.4], [fat * 1.06, fat * 0.95, fat], skin);
  s.ball(root, [0, chestY, 1.6], [fat * 0.86, fat * 0.98, fat * 0.8], {
    ...skin,
    paint: (u, v, w) => (w > 0.25 && Math.abs(u) < 0.62 && v < 0.7 ? Ink.PALE : undefined),
  });
  const paw = 3 * Math.sqrt(t.bulk);
  for (const x of [-1, 1]) {
    addLeg(b, root, [x * fat * 0.42, chestY - fat * 0.2, 3.6], [x * fat * 0.42, 0, 5.2], paw * 0.9, false);
    const haunch = s.newGroup();
    const sock = t.coat === "socks" ? Ink.ACCENT : t.coat === "mask" ? Ink.DARK : Ink.BODY;
    s.ball(root, [x * fat * 0.88, fat * 0.68, -1.6], [fat * 0.42, fat * 0.66, fat * 0.72], { group: haunch, melt: 2 });
    s.ball(root, [x * fat * 1.0, paw * 0.6, 3.2], [paw * 0.9, paw * 0.62, paw * 1.5], {
      group: haunch,
      melt: 1,
      ink: sock,
    });
  }
  const headAt: V3 = [0, chestY + fat * 0.5 + headR * 0.72 + rise * 0.5, 3];
  const head = addHead(b, root.move(headAt).turn(pose.look, 4), headR);
  const tail = addTail(b, root.move([0, fat * 0.55, -3.4 - fat * 0.85]).turn(180), fat * 1.35);
  return {
    head: head.middle,
    crown: head.crown,
    headSize: head.size,
    spine: [0.9, 0.6, 0.3, 0].map((k) =>
      root.move([0, lerp(fat * 1.1, chestY + fat * 0.6, k), lerp(-3.4 - fat * 0.85, 1 - fat * 0.6, k)]).turn(0, 52),
    ),
    shoulders: [root.move([fat * 0.45, chestY + fat * 0.3, -1]), root.move([-fat * 0.45, chestY + fat * 0.3, -1])],
    neck: root.move([0, chestY + fat * 0.62, 1.8]),
    neckSize: fat * 0.9,
    tail,
    bulk: fat * 0.92,
    back: { at: root.move([0, fat * 1.3, -3]).turn(0, 52), r: [fat * 1.1, fat * 0.8, fat * 1.15] },
  };
}

/** Upright on two legs, with arms: stout, lean, or a hopper on big hind feet. */
export function biped(b: Build, neck = 1): Places {
  const { s, t, pose, youth } = b;
  const grown = 1 - youth;
  const hopper = t.kind === 2;
  const lean = t.kind === 1;
  const leg = lerp(lean ? 15 : hopper ? 11 : 9.5, 5, youth);
  const fat = lerp(lean ? 6.9 : hopper ? 8 : 9.8, 7.3, youth) * t.bulk;
  const tall = lerp(lean ? 11 : 11.5, 7.4, youth);
  const headR = lerp(9.8, 11, youth) * (neck > 1 ? 0.86 : 1);
  const rise = pose.breath * 0.55;
  const root = new Joint();
  const y = leg + tall * 0.72 + rise;
  const trunk = s.newGroup();
  const coat = coatPaint(t.coat, false);
  const chest = lerp(lean ? 1.12 : hopper ? 0.78 : 1.08, 0.84, youth);
  const stoop = (t.stance === "prowl" ? 3 : 0.6) * grown;
  const belly =
    (limit: number): Paint =>
    (u, v, w) =>
      w > 0.3 && Math.abs(u) < limit
        ? Ink.PALE + (t.feet === "claw" && Math.sin(v * 12) > 0.72 ? DIM : 0)
        : coat(u, v, w, 0);
  s.ball(root, [0, y - tall * 0.25, 0], [fat * (lean ? 0.84 : 1.05), tall * 0.72, fat * (lean ? 0.82 : 0.98)], {
    group: trunk,
    melt: 5,
    paint: belly(0.72),
  });
  s.ball(root, [0, y + tall * 0.42, stoop * 0.6], [fat * chest, tall * 0.54, fat * 0.8], {
    group: trunk,
    melt: 5,
    paint: belly(0.56),
  });

  const paw = lerp(3.5, 3, youth) * Math.sqrt(t.bulk);
  const sock = t.coat === "socks" ? Ink.ACCENT : t.coat === "mask" ? Ink.DARK : undefined;
  const spread = lerp(0.92, 0.72, youth);
  const hands: Joint[] = [];
  for (const x of [-1, 1]) {
    const hip: V3 = [x * fat * 0.55, leg + tall * 0.14, 0];
    const foot: V3 = [x * fat * spread, 0, x * grown * -1.6 + (hopper ? 1.5 : 0)];
    if (hopper) {
      const g = s.newGroup();
      const look: Look = { group: g, melt: 3 };
      s.ball(root, [hip[0] * 1.1, leg * 0.92, 0.8], [paw * 1.6, leg * 0.62 + 1.5, paw * 2], look);
      s.ball(root, [foot[0], 1.9, foot[2] + paw], [paw * 1.05, 1.9, paw * 2.5], {
        ...look,
        ink: sock ?? Ink.BODY,
        paint: (_u, v, w) => (v < -0.2 && w > 0.2 ? Ink.PALE : undefined),
      });
    } else {
      addLeg(b, root, hip, foot, paw * 1.05, false);
    }

    // One arm up, one down, so that no two creatures stand like dolls.
    const up = t.stance === "proud" ? (x > 0 ? 0.95 : -0.25) : t.stance === "prowl" ? 0.3 : x > 0 ? 0.25 : -0.2;
    const size = lerp(lean ? 0.95 : 1.15, 0.92, youth) * (hopper ? 0.78 : 1);
    const arm = s.newGroup();
    const shoulder: V3 = [x * fat * chest * 0.92, y + tall * 0.5, stoop * 0.5];
    const elbow: V3 = [x * fat * (chest + 0.62), y + tall * (0.2 + up * 0.25), 0.6 + stoop];
    const hand: V3 = [
      x * fat * (chest + 0.55 + up * 0.2),
      y + tall * (0.02 + up * 0.9) + rise,
      lerp(6.5, 4.6, youth) + stoop,
    ];
    const al: Look = { group: arm, melt: 2 };
    s.limb(root, shoulder, elbow, paw * size * 1.05, paw * size * 0.8, al);
    s.limb(root, elbow, hand, paw * size * 0.8, paw * size * 0.85, { ...al, ink: sock });
    s.ball(root, hand, paw * size * lerp(1.32, 1.02, youth), { ...al, ink: sock });
    hands.push(root.move(hand).turn(x * 24, up > 0.5 ? 50 : -10));
    if (t.feet === "claw" && b.stage > 1) {
      for (const d of [-0.6, 0, 0.6]) {
        s.spike(
          root,
          [hand[0] + d * paw, hand[1], hand[2] + paw * 0.6],
          [hand[0] + d * paw * 1.3, hand[1] + paw * (up > 0.5 ? 0.9 : -0.6), hand[2] + paw * 1.7],
          paw * 0.32,
          { ink: Ink.BONE },
        );
      }
    }
  }
  const headAt: V3 = [
    0,
    y + tall * 0.85 + headR * lerp(0.6, 0.72, youth) * (neck > 1 ? neck * 1.35 : 1) + rise * 0.5,
    1.2 + stoop * 1.4 + (neck > 1 ? 3 * grown : 0),
  ];
  s.limb(root, [0, y + tall * 0.45, stoop * 0.4], headAt, fat * 0.6, headR * 0.46, {
    group: trunk,
    melt: 3,
    paint: (_u, _v, _w, front) => (front > 0.3 && neck > 1 ? Ink.PALE : undefined),
  });
  const head = addHead(b, root.move(headAt).turn(pose.look, -3), headR);
  const tail = addTail(b, root.move([0, leg + tall * 0.25, -fat * 0.75]).turn(180), fat * 1.3);
  return {
    head: head.middle,
    crown: head.crown,
    headSize: head.size,
    spine: [0.9, 0.45, 0, -0.45].map((k) =>
      root.move([0, y + tall * k, -fat * lerp(0.95, 0.72, Math.abs(k))]).turn(0, 80),
    ),
    shoulders: [
      root.move([fat * 0.45, y + tall * 0.6, -fat * 0.6]),
      root.move([-fat * 0.45, y + tall * 0.6, -fat * 0.6]),
    ],
    hands,
    neck: root.move([0, y + tall * 0.82, 0.5 + stoop * 0.7]),
    neckSize: fat * 0.9,
    tail,
    bulk: fat,
    back: { at: root.move([0, y, -fat * 0.45]).turn(0, 80), r: [fat * 1.2, fat * 0.85, tall * 1.05] },
  };
}

/** Horned and winged from the first: on all fours, upright, or long and afloat. */
export function dragon(b: Build): Places {
  const { t, youth } = b;
  if (t.kind === 2) {
    return longDragon(b);
  }
  const neck = lerp(1.75, 1.1, youth);
  const places = t.kind === 1 ? biped(b, lerp(1.5, 1, youth)) : quadruped(b, neck);
  addWings(b, places, "batWing", lerp(3.3, 1.45, youth));
  return places;
}

/** A river in the air: a winding body, four small legs, whiskers and a mane. */
function longDragon(b: Build): Places {
  const { s, t, pose, youth, stage } = b;
  const fat = lerp(5.6, 4.8, youth) * Math.sqrt(t.bulk);
  const k = lerp(1, 0.52, youth);
  const root = new Joint([0, lerp(6, 4, youth) + pose.breath, 0]);
  const wave = (i: number): number => Math.sin(pose.phase * Math.PI * 2 + i) * 0.9;
  const path: V3[] = [
    [24, 22 + wave(0), -10],
    [20, 10 + wave(0.6), -15],
    [11, 3 + wave(1.2), -15],
    [3, 6 + wave(1.8), -8],
    [2, 14 + wave(2.4), -3],
    [7, 22 + wave(3), -5],
    [4, 30 + wave(3.6), -4],
    [-3, 33 + wave(4.2), 3],
    [-7, 32 + wave(4.8), 10],
  ].map(([x, y, z]) => [x * k, y * k + fat, z * k] as V3);
  // Smooth the path so that the body flows.
  const flow: V3[] = [];
  for (let i = 0; i < path.length - 1; i++) {
    const [p0, p1, p2, p3] = [path[Math.max(0, i - 1)], path[i], path[i + 1], path[Math.min(path.length - 1, i + 2)]];
    for (let q = 0; q < 3; q++) {
      const u = q / 3;
      const f = (n: 0 | 1 | 2) =>
        0.5 *
        (2 * p1[n] +
          (p2[n] - p0[n]) * u +
          (2 * p0[n] - 5 * p1[n] + 4 * p2[n] - p3[n]) * u * u +
          (3 * p1[n] - p0[n] - 3 * p2[n] + p3[n]) * u * u * u);
      flow.push([f(0), f(1), f(2)]);
    }
  }
  flow.push(path[path.length - 1]);
  const scales: Paint = (_u, v, w) =>
    v < -0.25
      ? Ink.PALE + (Math.sin(w * 70) > 0.6 ? DIM : 0)
      : t.coat !== "plain" && v > 0.2 && Math.sin(w * 32) > 0.4
        ? Ink.ACCENT
        : undefined;
  // Thin at the tail, full in the middle.
  const third = Math.floor(flow.length / 3);
  const group = s.newGroup();
  s.tube(root, flow.slice(0, third + 1), fat * 0.2, fat * 0.95, { paint: scales, melt: 1, group });
  s.tube(root, flow.slice(third), fat * 0.95, fat * 0.82, { paint: scales, melt: 1, group });
  for (const i of [third + 1, flow.length - 6]) {
    for (const x of [-1, 1]) {
      const [px, py, pz] = flow[i];
      const foot: V3 = [px + x * fat * 1.5, py - fat * 1.7, pz + fat * 0.9];
      s.limb(root, [px + x * fat * 0.5, py, pz], foot, fat * 0.5, fat * 0.32, { group: s.newGroup() });
      for (const d of [-0.5, 0, 0.5]) {
        s.spike(root, foot, [foot[0] + d * fat, foot[1] - fat * 0.3, foot[2] + fat * 0.75], fat * 0.2, {
          ink: Ink.BONE,
        });
      }
    }
  }
  for (let i = 2; i < flow.length - 2; i += 2) {
    s.spike(root, flow[i], [flow[i][0], flow[i][1] + fat * 1.75, flow[i][2] - fat * 0.4], fat * 0.42, {
      ink: Ink.ACCENT,
    });
  }
  const end = flow[flow.length - 1];
  const headR = lerp(7.6, 8.4, youth);
  const head = addHead(
    b,
    root.move([end[0], end[1] + headR * 0.3, end[2] + headR * 0.45]).turn(pose.look - 10, -4),
    headR,
  );
  for (const x of [-1, 1]) {
    s.tube(
      head.middle,
      [
        [x * headR * 0.35, -headR * 0.25, headR * 1.3],
        [x * headR * 1.15, -headR * 0.35 + pose.breath, headR * 1.5],
        [x * headR * 1.7, headR * 0.1 + pose.breath, headR * 1.15],
      ],
      headR * 0.09,
      0.4,
      { ink: Ink.BONE },
    );
  }
  for (const a of stage === 1 ? [0] : [-44, -15, 15, 44]) {
    s.spike(head.middle.turn(0, 0, a), [0, headR * 0.3, -headR * 0.5], [0, headR * 1.35, -headR * 1.35], headR * 0.42, {
      ink: Ink.ACCENT,
    });
  }
  return {
    head: head.middle,
    crown: head.crown,
    headSize: headR,
    spine: [0.86, 0.7, 0.5, 0.3].map((q) =>
      root.move(flow[Math.floor(q * (flow.length - 1))]).move([0, fat * 0.85, 0]),
    ),
    shoulders: null,
    neck: root.move(flow[flow.length - 3]).turn(0, -70),
    neckSize: fat,
    tail: null,
    bulk: fat * 0.85,
  };
}
