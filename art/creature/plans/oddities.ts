import { DIM, Ink, type Look, type Paint } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { addFlame, type Build, flatPart, type Places, ring, toViewer } from "../parts";

/** Eyes and mouth straight on a body. */
function bareFace(b: Build, j: Joint, r: V3, up: number, group: number, eye: number, style?: string): void {
  const { s, t, stage, youth } = b;
  const y = r[1] * up;
  const wide = 0.42;
  const z = r[2] * Math.sqrt(Math.max(0.05, 1 - wide * wide - up * up));
  for (const x of [-1, 1]) {
    s.eye(j, [x * r[0] * wide, y, z], [x * 0.38, 0.05, 0.92], x, eye * t.eyeSize, style ?? t.eyes[stage - 1], group);
  }
  s.mark(
    j,
    [0, y - eye * 0.95, r[2] * Math.sqrt(Math.max(0.05, 1 - (up - 0.3) ** 2))],
    [0, 0, 1],
    youth < 0.3 && t.mouth === "smile" ? "grin" : t.mouth,
    group,
  );
}

/** Soft and simple: a drop, a heap or a cluster. */
export function blob(b: Build): Places {
  const { s, t, pose, youth, stage } = b;
  const r = lerp(16, 10, youth) * t.bulk;
  const squash = 1 + pose.breath * 0.035;
  const tall = r * [1.02, 0.82, 0.92][t.kind] * squash;
  const wide = r / squash;
  const root = new Joint([0, tall * 0.82, 0]);
  const face = root.turn(pose.look);
  const g = s.newGroup();
  const skin: Paint = (u, v, w) =>
    v < -0.45
      ? Ink.PALE
      : t.coat === "spots" && Math.sin(u * 6 + 2) * Math.sin(w * 6 + v * 4) > 0.6
        ? Ink.ACCENT
        : t.coat === "saddle" && v > 0.55
          ? Ink.ACCENT
          : undefined;
  const look: Look = { group: g, melt: r * 0.35, paint: skin };
  s.ball(face, [0, 0, 0], [wide, tall, wide * 0.94], look);
  if (t.kind === 0) {
    s.limb(root, [0, tall * 0.5, 0], [r * 0.1, tall * lerp(1.55, 1.35, youth), -r * 0.25], r * 0.5, r * 0.1, look);
  }
  ring(t.kind === 1 ? 7 : 5, (a, i) => {
    const k = r * (0.36 + (i % 3) * 0.08);
    s.ball(
      root,
      [Math.cos(a) * wide * 0.9, -tall * 0.82 + k * 0.8, Math.sin(a) * wide * 0.85],
      [k * 1.2, k * 0.85, k * 1.2],
      { group: g, melt: r * 0.3, ink: Ink.BODY },
    );
  });
  if (t.kind === 2 || stage === 3) {
    for (const x of [-1, 1]) {
      s.limb(
        face,
        [x * wide * 0.8, -tall * 0.05, r * 0.2],
        [x * wide * 1.38, tall * (0.25 + 0.06 * pose.breath), r * 0.5],
        r * 0.24,
        r * 0.2,
        { group: g, melt: r * 0.25 },
      );
    }
  }
  bareFace(b, face, [wide, tall, wide * 0.94], 0.12, g, r * lerp(0.42, 0.5, youth));
  return {
    head: root,
    crown: root.move([0, tall * 0.96, 0]),
    headSize: r * 0.72,
    spine: [0.75, 0.4, 0.05, -0.3].map((k, i) =>
      root
        .move([0, tall * Math.sqrt(1 - Math.min(0.9, (1 - k) ** 2 * 0.5)), -r * (0.1 + i * 0.25)])
        .turn(0, 15 + i * 18),
    ),
    shoulders: [root.move([wide * 0.7, tall * 0.3, -r * 0.3]), root.move([-wide * 0.7, tall * 0.3, -r * 0.3])],
    neck: null,
    neckSize: wide,
    tail: null,
    bulk: r * 0.62,
    back: { at: root.move([0, tall * 0.2, -r * 0.25]), r: [wide * 0.98, tall * 0.86, wide * 0.85] },
  };
}

/** Rooted things: a bulb with leaf arms, a walking tree, or a face amid petals. */
export function plant(b: Build): Places {
  const { s, t, pose, youth, stage } = b;
  const root = new Joint();
  const sway = pose.breath * 3;
  const g = s.newGroup();
  if (t.kind === 1) {
    // A tree: trunk, root feet, a crown of foliage.
    const r = lerp(7.5, 6.5, youth) * t.bulk;
    const tall = lerp(17, 7.5, youth);
    const bark: Paint = (u, _v, w, front) =>
      Math.abs(Math.sin(Math.atan2(u, front) * 4.5)) < 0.16 && Math.sin(w * 5 + u * 3) > -0.2 && front < 0.75
        ? Ink.BONE + DIM
        : undefined;
    const trunk: Look = { group: g, melt: 4, ink: Ink.BONE, paint: bark };
    s.limb(root, [0, 3, 0], [0, tall + 3, 0], r * 1.05, r * 0.82, trunk);
    ring(4, (a) =>
      s.limb(root, [0, 4, 0], [Math.cos(a + 0.7) * r * 1.6, 1.3, Math.sin(a + 0.7) * r * 1.6], r * 0.6, 1, trunk),
    );
    const face = root.move([0, 3 + tall * 0.62, 0]).turn(pose.look);
    bareFace(b, face, [r * 0.95, r, r * 0.95], 0.15, g, r * lerp(0.66, 0.68, youth));
    const top = root.move([0, tall + r * 1.1, 0]);
    const leaf = s.newGroup();
    const R = lerp(11.5, 8.5, youth);
    s.ball(top, [0, R * 0.5, 0], [R * 0.95, R * 0.85, R * 0.95], { group: leaf, melt: 1.5 });
    ring(7, (a, i) =>
      s.ball(
        top,
        [Math.cos(a) * R * 0.85, R * (0.2 + (i % 2) * 0.35) + pose.breath * 0.4, Math.sin(a) * R * 0.85],
        R * 0.52,
        { group: leaf, melt: 1.5 },
      ),
    );
    if (stage > 1) {
      ring(6, (a, i) =>
        s.ball(top, [Math.cos(a + 0.3) * R * 1.2, R * (0.1 + (i % 3) * 0.3), Math.sin(a + 0.3) * R * 1.2], R * 0.17, {
          ink: Ink.ACCENT,
        }),
      );
      for (const x of [-1, 1]) {
        s.tube(
          root,
          [
            [x * r * 0.7, 3 + tall * 0.7, 0],
            [x * r * 1.9, 3 + tall * 0.75, 2],
            [x * r * 2.4, 3 + tall * 1.05 + sway * 0.2, 4],
          ],
          r * 0.32,
          r * 0.16,
          { ink: Ink.BONE },
        );
        flatPart(
          b,
          toViewer(b, root.at([x * r * 2.4, 3 + tall * 1.05 + sway * 0.2, 4]), x * 25),
          "leaf",
          r * 1.3,
          r * 1.3,
          {},
          1,
          0.9,
        );
      }
    }
    return {
      head: top,
      crown: top.move([0, R * 1.25, 0]),
      headSize: R * 0.6,
      spine: [0, 1, 2, 3].map((i) => top.move([0, R * (1.1 - i * 0.25), -R * (0.3 + i * 0.25)]).turn(0, 20 + i * 20)),
      shoulders: null,
      neck: null,
      neckSize: r,
      tail: null,
      bulk: R * 0.5,
    };
  }
  const r = lerp(10.5, 9, youth) * t.bulk;
  const stem = t.kind === 2 ? lerp(15, 6, youth) : lerp(6, 3.5, youth);
  const y = stem + r * 0.95 + pose.breath * 0.5;
  if (t.kind === 2) {
    s.tube(
      root,
      [
        [0, 1, -1],
        [0.8, stem * 0.5, -2],
        [0, stem + 2, -0.5],
      ],
      2,
      2.4,
      { ink: Ink.ACCENT, paint: () => undefined },
    );
    ring(5, (a) =>
      flatPart(
        b,
        root.move([0, 1.2, 0]).turn((a * 180) / Math.PI, -64),
        "leaf",
        r * 0.95,
        r * 1.25,
        { ink: Ink.BODY },
        1,
        0.9,
      ),
    );
    for (const x of [-1, 1]) {
      flatPart(
        b,
        toViewer(b, root.at([x, stem * 0.65, 0]), x * (62 + sway)),
        "leaf",
        r * 1.15,
        r * lerp(1.7, 1, youth),
        { ink: Ink.BODY, paint: (u) => (Math.abs(u) < 0.03 ? Ink.PALE : undefined) },
        1,
        0.9,
      );
    }
  } else {
    for (const x of [-1, 1]) {
      s.limb(root, [x * r * 0.42, stem + 2, 0], [x * r * 0.5, 1.3, 0.6], 2.3, 2.1, { ink: Ink.PALE });
      s.ball(root, [x * r * 0.52, 1.5, 1.6], [2.6, 1.6, 3.2], { ink: Ink.PALE });
      flatPart(
        b,
        toViewer(b, root.at([x * r * 0.82, y - r * 0.1, 0]), x * (58 - sway)),
        "leaf",
        r * 1.2,
        r * lerp(1.6, 0.95, youth),
        { ink: Ink.ACCENT, paint: (u) => (Math.abs(u) < 0.03 ? Ink.PALE : undefined) },
        1,
        0.9,
      );
    }
  }
  const head = root.move([0, y, 0]).turn(pose.look, -3);
  s.ball(head, [0, 0, 0], [r * 1.02, r * 0.96, r * 0.96], {
    group: g,
    melt: 3,
    ink: t.kind === 2 ? Ink.PALE : Ink.BODY,
    paint:
      t.kind === 0
        ? (u, v, w) =>
            v < -0.2 && w > 0 ? Ink.PALE : Math.abs(Math.sin(u * 4.5)) < 0.1 && v > 0.35 ? Ink.ACCENT : undefined
        : undefined,
  });
  if (t.kind === 0) {
    s.limb(head, [0, r * 0.5, 0], [0, r * 1.35, 0], r * 0.55, r * 0.12, { group: g, melt: 3 });
  } else {
    ring(stage + 6, (a) =>
      flatPart(
        b,
        head
          .move([0, 0, -r * 0.1])
          .turn(0, 0, (a * 180) / Math.PI)
          .move([0, r * 0.6, 0]),
        "petal",
        r * lerp(1.25, 1, youth),
        r * lerp(1.2, 0.75, youth),
        { ink: Ink.ACCENT },
        1,
        0.9,
      ),
    );
  }
  bareFace(b, head, [r, r * 0.96, r * 0.96], 0.02, g, r * lerp(0.58, 0.58, youth));
  return {
    head,
    crown: head.move([0, r * (t.kind === 0 ? 1.2 : 1.5), 0]),
    headSize: r * 0.7,
    spine: [0, 1, 2, 3].map((i) => head.move([0, r * (0.9 - i * 0.35), -r * (0.35 + i * 0.2)]).turn(0, 25 + i * 20)),
    shoulders: null,
    neck: null,
    neckSize: r * 0.75,
    tail: null,
    bulk: r * 0.6,
  };
}

/** Built, not born: blocks, boulders or crystal held together by will. */
export function golem(b: Build): Places {
  const { s, t, pose, youth, stage } = b;
  const k = lerp(1.12, 0.82, youth) * Math.sqrt(t.bulk);
  const root = new Joint();
  const lift = pose.breath * 0.6;
  const stone: Paint = (u, v, w) =>
    Math.abs(Math.sin(u * 3.1 + v * 2.3)) < 0.07 || Math.abs(Math.sin(v * 2.7 - w * 2)) < 0.05 ? Ink.DARK : undefined;
  const piece = (j: Joint, at: V3, r: V3, look: Look = {}) => {
    if (t.kind === 0) {
      s.block(j, at, r, Math.min(...r) * 0.32, { paint: stone, ...look });
    } else if (t.kind === 1) {
      s.ball(j, at, [r[0] * 1.15, r[1] * 1.12, r[2] * 1.15], { paint: stone, ...look });
    } else {
      s.gem(j, at, [r[0] * 1.25, r[1] * 1.75, r[2] * 1.25], look);
    }
  };
  const leg = lerp(9, 5.5, youth) * k;
  const wide = lerp(11, 8.5, youth) * k;
  const tall = lerp(9.5, 7, youth) * k;
  const y = leg * 1.7 + tall * 0.7 + lift;
  for (const x of [-1, 1]) {
    piece(root, [x * wide * 0.55, leg * 0.62, 0.5], [wide * 0.36, leg * 0.62, wide * 0.42], { ink: Ink.BODY });
  }
  const torso = root.move([0, y, 0]).turn(4);
  piece(torso, [0, 0, 0], [wide, tall, wide * 0.72]);
  s.gem(torso, [0, tall * 0.05, wide * 0.78], [wide * 0.24, wide * 0.34, wide * 0.2], { ink: Ink.ACCENT, light: 0.25 });
  const big = lerp(1, 0.72, youth);
  for (const x of [-1, 1]) {
    piece(
      torso.turn(0, 0, x * -16),
      [x * wide * 1.32, tall * 0.62, 0],
      [wide * 0.42 * big, wide * 0.42 * big, wide * 0.42 * big],
      { ink: Ink.ACCENT },
    );
    piece(
      torso.turn(0, 0, x * 6),
      [x * wide * 1.55, -tall * 0.45 + lift, 2.4],
      [wide * 0.4 * big, wide * 0.62 * big, wide * 0.44 * big],
    );
  }
  const r = wide * lerp(0.46, 0.62, youth);
  const head = torso.move([0, tall * 1.0 + r * 0.72 + lift * 0.5, wide * 0.22]).turn(pose.look, -3);
  const g = s.newGroup();
  s.block(head, [0, 0, 0], [r * 1.1, r * 0.92, r], r * 0.42, {
    group: g,
    paint: (_u, v, w) => (w > 0.5 && Math.abs(v) < 0.42 ? Ink.DARK : undefined),
  });
  for (const x of [-1, 1]) {
    s.eye(head, [x * r * 0.5, 0, r], [x * 0.3, 0, 0.95], x, r * 0.78, "glow", g);
  }
  if (stage > 1) {
    for (const x of [-1, 1]) {
      s.spike(torso, [x * wide * 1.1, tall * 0.9, -1], [x * wide * 1.5, tall * 2, -2], wide * 0.2, { ink: Ink.ACCENT });
    }
  }
  return {
    head,
    crown: head.move([0, r * 0.92, 0]),
    headSize: r,
    spine: [0.9, 0.4, -0.1, -0.6].map((q) => torso.move([0, tall * q, -wide * 0.7]).turn(0, 75)),
    shoulders: [torso.move([wide * 0.5, tall * 0.5, -wide * 0.7]), torso.move([-wide * 0.5, tall * 0.5, -wide * 0.7])],
    neck: torso.move([0, tall * 1.02, 1]),
    neckSize: wide * 0.72,
    tail: null,
    bulk: wide * 0.6,
    back: undefined,
  };
}

/** Afloat and half there: a wisp, a cloak or a mask. */
export function spirit(b: Build): Places {
  const { s, t, pose, youth, stage } = b;
  const r = lerp(10.5, 9.5, youth) * t.bulk;
  const long = lerp(26, 13, youth);
  const hover = 5 + pose.breath * 1.1;
  const root = new Joint([0, hover, 0]);
  const sway = Math.sin(pose.phase * Math.PI * 2);
  const g = s.newGroup();
  const headAt: V3 = [0, long + r * 0.5, 1];
  const look: Look = { group: g, melt: 5 };
  if (t.kind === 1) {
    // A cloak in rounds that widen downwards, ragged at its hem.
    const hem = r * lerp(1.55, 1.2, youth);
    const folds: Paint = (u, _v, w) => (Math.abs(Math.sin(Math.atan2(u, w) * 4.5)) < 0.12 ? Ink.BODY + DIM : undefined);
    for (let i = 0; i <= 7; i++) {
      const k = i / 7;
      const wide = lerp(hem, r * 0.8, k ** 0.75);
      s.ball(root, [0, lerp(5, headAt[1] - r * 0.4, k), 0], [wide, 2.6 + k * 3, wide * 0.92], {
        ...look,
        melt: 3,
        paint: folds,
      });
    }
    ring(11, (a, i) =>
      s.limb(
        root,
        [Math.cos(a) * hem * 0.86, 5.5, Math.sin(a) * hem * 0.8],
        [Math.cos(a) * hem * 1.08 + sway * 0.8, (i % 2) * 2.5 - 1.5, Math.sin(a) * hem * 1.02],
        hem * 0.22,
        0.4,
        { group: g, melt: 1.5, ink: Ink.ACCENT },
      ),
    );
  } else {
    // A body that thins out into a curling tail.
    const k = lerp(1, 0.62, youth);
    s.tube(
      root,
      [
        headAt,
        [1, long * 0.66, -0.5],
        [4 * k, long * 0.34, -4 * k],
        [11 * k + sway * 0.6, long * 0.14, -8 * k],
        [18 * k + sway, long * 0.24, -9 * k],
        [19 * k + sway * 1.5, long * 0.42, -7 * k],
      ],
      r * 0.9,
      0.5,
      { ...look, melt: 2, paint: (_u, _v, w) => (w > 0.72 ? Ink.ACCENT : undefined) },
    );
  }
  const head = root.move(headAt).turn(pose.look, -3);
  s.ball(head, [0, 0, 0], [r * 1.04, r, r * 0.98], {
    ...look,
    paint: t.kind === 2 ? (u, v, w) => (w > 0.28 && Math.hypot(u, v) < 0.8 ? Ink.BONE : undefined) : undefined,
  });
  if (t.kind === 1) {
    s.ball(head, [0, -r * 0.05, r * 0.36], [r * 0.76, r * 0.72, r * 0.72], { group: g, ink: Ink.DARK });
  }
  bareFace(
    b,
    head,
    [r, r, r * (t.kind === 1 ? 1.08 : 0.98)],
    0.06,
    g,
    r * lerp(0.62, 0.64, youth),
    t.kind === 1 ? "glow" : undefined,
  );
  for (const x of [-1, 1]) {
    if (stage > 1 || t.kind === 0) {
      const hand: V3 = [x * r * lerp(1.9, 1.45, youth), long * 0.72 + x * sway * 0.8, 5];
      s.limb(root, [x * r * 0.6, long * 0.8, 1.5], hand, r * 0.3, r * 0.22, {
        group: t.kind === 0 ? g : undefined,
        melt: 2,
      });
      s.ball(root, hand, r * 0.3, { ink: Ink.ACCENT });
    }
    s.spike(
      head,
      [x * r * 0.55, r * 0.6, 0],
      [x * r * lerp(1.25, 0.95, youth), r * lerp(1.8, 1.35, youth), -r * 0.2],
      r * 0.36,
      { group: g, melt: 1 },
    );
  }
  if (stage === 3 && t.sign !== "flames") {
    for (const x of [-1, 1]) {
      addFlame(b, root.move([x * r * 2, long * 0.85 + x * sway, 5]), r * 0.65, r * 0.8, x * 0.25);
    }
  }
  return {
    head,
    crown: head.move([0, r * 0.95, 0]),
    headSize: r * 0.9,
    spine: [1, 0.75, 0.5, 0.3].map((q) => root.move([0, long * q, -r * 0.75]).turn(0, 75)),
    shoulders: [root.move([r * 0.5, long * 0.8, -r * 0.4]), root.move([-r * 0.5, long * 0.8, -r * 0.4])],
    neck: root.move([0, long * 0.82, 0]),
    neckSize: r * 0.88,
    tail: null,
    bulk: r * 0.6,
  };
}
