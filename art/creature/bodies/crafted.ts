import { DIM, Ink, type Paint, Skin } from "../../sculpt";
import { Joint, lerp, type V2, type V3 } from "../../vec";
import { addEars, addHorns } from "../ears";
import { addFace, addHead } from "../heads";
import { both, type Build, flat, fromBehind, type Places, round, type Spot, toViewer, wave } from "../kit";
import { coat, type MarksName } from "../marks";
import { addTail } from "../tails";

const { BODY, PALE, ACCENT, BONE, DARK, TRIM } = Ink;

const topped = (b: Build, j: Joint, r: number) => {
  const head = addHead(b, j, r);
  addEars(b, head.j, head.r);
  addHorns(b, head.j, head.r, head.skull[1]);
  return head;
};

export const around = (j: Joint, r: number, tall: number, extra: Partial<Places> = {}): Places => ({
  head: { j, r: r * 0.8 },
  crown: { j: j.move([0, tall, 0]), r: r * 0.7 },
  back: [0.8, 0.4, 0, -0.4].map((q) => ({ j: j.move([0, tall * q, -r * 0.9]).turn(0, 80), r: r * 0.6 })),
  shoulders: [1, -1].map((x) => ({ j: j.move([x * r * 0.85, tall * 0.3, 0]), r: r * 0.8 })),
  neck: { j: j.move([0, -tall * 0.6, 0]), r: r * 0.9 },
  chest: { j: j.move([0, -tall * 0.3, r]).turn(0, -90), r: r * 0.5 },
  bulk: r * 0.62,
  ...extra,
});

/** An umbrella on its handle: open, `shut`, blown `up` the wrong way, or `wide` enough for two. */
export function brolly(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(14, 9.6, youth) * d.girth;
  const k = lerp(1, 0.7, youth);
  const root = new Joint([0, 15 * k + 4 + now.breath, 0]).turn(
    0,
    -4,
    wave(b) * 4 + (d.pose === "up" && !b.icon ? 20 : 0),
  );
  const ribs: Paint = (u, v, w) =>
    v < 0.02
      ? DARK
      : Math.abs(Math.sin(Math.atan2(u, w) * 4)) < 0.1
        ? BODY + DIM
        : d.marks !== "plain" && Math.sin(Math.atan2(u, w) * 4) > 0
          ? ACCENT
          : undefined;
  const face = root.turn(now.look);
  s.limb(root, [0, r * 0.9, 0], [0, -13 * k, 0], 1.3, 1.3, { ink: TRIM });
  s.flow(
    root,
    [
      [0, -12 * k, 0, 1.4],
      [0, -16 * k, 0, 1.5],
      [-3.4 * k, -17 * k, 0, 1.5],
      [-4.4 * k, -13.5 * k, 0, 1.4],
    ],
    { ink: TRIM },
  );
  const panels: Paint = (u, _v, w) => (Math.sin(Math.atan2(u, w) * 4) > 0 ? ACCENT : undefined);
  if (d.pose === "shut" || d.pose === "up") {
    const [low, high, rim] = d.pose === "up" ? [0.3, 1, 1] : [0.72, 0.3, -1];
    const wide = Math.max(low, high) * r;
    s.drum(face, [0, r * 0.4, 0], r * low, r * (0.62 - rim * 0.14), r * high, 0.5, {
      paint: rim > 0 ? undefined : panels,
    });
    round(b.icon ? 4 : 8, (a) => {
      const rib = (out: number, y: number): V3 => [
        Math.cos(a) * wide * out,
        r * (0.4 + rim * y),
        Math.sin(a) * wide * out,
      ];
      s.spike(face, rib(0.8, 0.5), rib(1.25, 1.1), r * 0.14, { ink: ACCENT });
    });
    addFace(b, face.move([0, r * 0.45, 0]), [r * 0.66, r * 0.5, r * 0.68], 0.1, r * 0.4);
    addEars(b, face.move([0, r * 0.8, 0]), r * 0.45);
    return around(face, r * 0.6, r * 1.1);
  }
  if (d.pose === "wide") {
    both((x) => s.ball(face, [x * r * 0.85, 0, -r * 0.1], [r * 0.75, r * 0.55, r * 0.7], { cut: 0, paint: panels }));
  }
  s.ball(face, [0, 0, 0], [r, r * 0.82, r], { cut: 0, paint: ribs });
  round(8, (a) =>
    s.spike(
      face,
      [Math.cos(a) * r * 0.92, r * 0.06, Math.sin(a) * r * 0.92],
      [Math.cos(a) * r * 1.06, -r * 0.12, Math.sin(a) * r * 1.06],
      r * 0.07,
      { ink: TRIM },
    ),
  );
  s.spike(face, [0, r * 0.78, 0], [0, r * 1.08, 0], r * 0.08, { ink: TRIM });
  addFace(b, face, [r, r * 0.82, r], 0.42, r * 0.42);
  return around(face, r * 0.9, r * 0.82, { crown: { j: face.move([0, r * 0.84, 0]), r: r * 0.5 } });
}

/** A glass ball on a stand. */
export function dome(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(9.6, 8, youth) * d.girth;
  const h = lerp(9, 8, youth);
  const root = new Joint([0, h + (d.feet === "none" ? 5 + now.breath * 1.1 : 2), 0]).turn(now.look);
  s.ball(root, [0, 0, 0], r * 1.1, { skin: Skin.GLOSS, paint: (_u, v) => (v < 0.5 ? BODY : Ink.ICE) });
  s.drum(root, [0, -r, 0], r * 1.12, r * 0.22, r * 0.86, r * 0.06, { ink: ACCENT });
  addFace(b, root, [r * 1.04, h, r * 1.04], 0.1, r * 0.56);
  return around(root, r, r * 1.1, { shell: { j: root, r: [r, h, r] } });
}

/** Folded from one sheet: a bird of flat faces; a cub is still half a boat. */
export function origami(b: Build): Places {
  const { s, d, now, youth } = b;
  const k = lerp(1, 0.68, youth) * d.girth;
  const root = new Joint([0, 12 * k + now.breath * 1.2, 0]);
  const face = (
    at: V3,
    yaw: number,
    pitch: number,
    roll: number,
    outline: readonly V2[],
    ink: Ink,
    fold = true,
  ): void => {
    s.blade(
      root.move(at).turn(yaw, pitch, roll),
      outline.map(([x, y]): V2 => [x * k, y * k]),
      0.7,
      { ink, paint: fold ? (u) => (Math.abs(u) < 0.02 ? ink + DIM : undefined) : undefined },
    );
  };
  // The body is a keel with two flanks.
  both((x) => {
    face(
      [0, 0, 0],
      x * 62,
      0,
      x * 10,
      [
        [-9, 4],
        [9, 4],
        [0, -8],
      ],
      x > 0 ? BODY : PALE,
      false,
    );
    const flap = 46 + now.breath * 10 + (d.pose === "spread" ? -16 : 0);
    s.blade(
      root.move([x * 1.5 * k, 3 * k, 0]).turn(x * 22, 0, x * flap),
      (
        [
          [-6, 0],
          [6, 0],
          [3, 19],
          [-3, 15],
        ] as const
      ).map(([p, q]): V2 => [p * k, q * k]),
      0.7,
      { ink: ACCENT, paint: (u, v) => (Math.abs(u - v * 0.1) < 0.03 ? ACCENT + DIM : u > 0.1 ? BODY : undefined) },
    );
  });
  const beak: V3 = [0, 16 * k, 13 * k];
  s.blade(
    root.move([0, 2 * k, 6 * k]).turn(90, 0, -26),
    (
      [
        [-3.4, 0],
        [3.4, 0],
        [0.8, 16],
        [-0.8, 16],
      ] as const
    ).map(([p, q]): V2 => [p * k, q * k]),
    0.9,
    { ink: BODY },
  );
  s.blade(
    root.move([0, 2 * k, -7 * k]).turn(90, 0, 44),
    (
      [
        [-3, 0],
        [3, 0],
        [0, 17],
      ] as const
    ).map(([p, q]): V2 => [p * k, q * k]),
    0.9,
    { ink: PALE },
  );
  const head = root.move(beak).turn(now.look);
  const g = s.newGroup();
  s.gem(head.turn(0, 80), [0, 0, 0], [3.6 * k, 5.6 * k, 3.4 * k], { ink: BODY, group: g });
  s.limb(head, [0, -0.4 * k, 4 * k], [0, -2 * k, 9 * k], 1.5 * k, 0.3, { ink: ACCENT });
  for (const x of [-1, 1]) {
    s.eye(head, [x * 2.6 * k, 0.6 * k, 2.4 * k], [x * 0.6, 0, 0.8], x, 2.6 * k * d.eyeSize, d.eyes, g);
  }
  return around(root, 8 * k, 4 * k, {
    head: { j: head, r: 4.6 * k },
    crown: { j: head.move([0, 3.4 * k, 0]), r: 4.4 * k },
    neck: { j: root.move([0, 8 * k, 9 * k]), r: 3 * k },
  });
}

/** Stones on stones, each smaller than the one below. */
export function cairn(b: Build): Places {
  const { s, d, now, youth } = b;
  const root = new Joint();
  const n = youth > 0.8 ? 2 : youth > 0.4 ? 3 : 4;
  const r = lerp(12, 9, youth) * d.girth;
  let y = 0;
  let face = root;
  let k = r;
  for (let i = 0; i < n; i++) {
    k = r * (1 - i * 0.2);
    const h = k * 0.56;
    const j = root
      .move([Math.sin(i * 2.1) * 1.4 + now.breath * i * 0.35, y + h, 0])
      .turn(i * 40, 0, Math.sin(i * 3) * 4);
    s.ball(j, [0, 0, 0], [k, h, k * 0.9], {
      skin: Skin.STONE,
      ink: i % 2 ? ACCENT : BODY,
      paint: i % 2 ? undefined : coat(d.marks as MarksName, "trunk", "none"),
    });
    face = new Joint(j.o);
    y += h * 1.86;
  }
  const front = face.turn(now.look);
  addFace(b, front, [k, k * 0.56, k * 0.9], 0.16, k * 0.58);
  return around(front, k, k * 0.56, { shell: { j: root.move([0, r * 0.6, 0]), r: [r, r * 0.6, r] } });
}

/** A woman's or a man's shape above, a fish's tail below. */
export function mermaid(b: Build): Places {
  const { s, d, now, youth } = b;
  const k = lerp(1, 0.7, youth) * d.girth;
  const root = new Joint([0, 3 + now.breath * 0.8, 0]);
  const scales: Paint = (u, v, w) =>
    w > 0.72 ? PALE : Math.sin(u * 8 + w * 22) * Math.sin(w * 22) > 0.5 ? BODY + DIM : v < -0.6 ? ACCENT : undefined;
  const sway = wave(b);
  s.flow(
    root,
    [
      [13 * k + sway, 8 * k, -8 * k, 1 * k],
      [10 * k + sway * 0.5, 3 * k, -5 * k, 2.2 * k],
      [4 * k, 3 * k, -1, 4.6 * k],
      [0, 9 * k, 1, 5.6 * k],
      [0, 17 * k, 0, 4.2 * k],
      [0, 22 * k, 0, 4.4 * k],
    ],
    { paint: scales },
  );
  const tail = root.move([13 * k + sway, 8 * k, -8 * k]);
  for (const a of [-6, 62]) {
    flat(b, tail.turn(-36, 0, a), "fan", 8 * k, 10 * k, { ink: ACCENT });
  }
  const hands: Spot[] = [];
  both((x) => {
    const up = d.pose === "cheer" ? 13 : d.pose === "hold" ? 1 : x < 0 ? 9 : -1;
    const hand: V3 = [x * (d.pose === "hold" ? 3 : 10) * k, (20 + up) * k, (d.pose === "hold" ? 8 : 4) * k];
    s.flow(
      root,
      [
        [x * 4.4 * k, 22.5 * k, 0, 1.7 * k],
        [x * 8 * k, (18 + up * 0.3) * k, 2 * k, 1.5 * k],
        [...hand, 1.6 * k],
      ],
      { ink: PALE },
    );
    hands.push({ j: root.move(hand).turn(x * 20), r: 3.6 * k });
  });
  const r = lerp(7.4, 8, youth);
  const head = topped(b, root.move([0, 25 * k + r * 0.9, 0.6]).turn(now.look, -3), r);
  return around(head.j, r, r * 0.9, {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: { j: root.move([0, 24 * k, 0]), r: 4 * k },
    back: [22, 17, 11, 6].map((y) => ({ j: root.move([0, y * k, -4 * k]).turn(0, 80), r: 4.4 * k })),
    chest: { j: root.move([0, 19 * k, 4.2 * k]).turn(0, -90), r: 3 * k },
    shoulders: [1, -1].map((x) => ({ j: root.move([x * 3 * k, 22 * k, -2]), r: 5 * k })),
    hands,
    bulk: 5 * k,
  });
}

/** A long-necked body half in the water, with humps behind it. */
export function lurker(b: Build): Places {
  const { s, d, now, youth } = b;
  const k = lerp(1, 0.62, youth);
  const fat = lerp(6.4, 5.6, youth) * d.girth;
  const neck = k * d.neck;
  const root = new Joint([0, now.breath * 0.6, 0]);
  const paint: Paint = (u, v, w, f) => (f > 0.4 ? PALE : coat(d.marks as MarksName, "tail")(u, v, w, f));
  s.drum(new Joint([0, 0.7, -5 * k]), [0, 0, 0], 24 * k, 0.9, 24 * k, 0.4, {
    ink: Ink.WATER,
    skin: Skin.GLOSS,
    paint: (u, _v, w) =>
      Math.abs(Math.sin(Math.hypot(u, w) * 8 - now.phase * 6.28)) < 0.26 ? Ink.WATER + DIM : undefined,
  });
  for (const [z, h] of [
    [-10, lerp(1.5, 1, youth)],
    [lerp(-24, -20, youth), lerp(1.15, 0.66, youth)],
  ]) {
    s.ball(root, [Math.sin(z) * 2, 1, z * k], [fat * 0.9 * h, fat * 1.3 * h, fat * 1.0 * h], {
      cut: -0.1,
      paint: coat(d.marks as MarksName, "trunk", "none"),
    });
  }
  s.flow(
    root,
    [
      [0, fat * 0.7, -1, fat * 1.15],
      [0, 10 * k, 1, fat * 1.05],
      [0, 18 * neck, 2, fat * 0.8],
      [0, 26 * neck, 5, fat * 0.72],
    ],
    { paint },
  );
  const r = lerp(7.4, 8.4, youth);
  const head = topped(b, root.move([0, 26 * neck + r * 0.7, 7]).turn(now.look, -4), r);
  return around(head.j, r, r * 0.9, {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: { j: root.move([0, 20 * neck, 3]), r: fat * 0.9 },
    back: [0, 1, 2, 3].map((i) =>
      i < 2
        ? { j: root.move([0, (22 - i * 10) * neck, -fat * 0.7]).turn(0, 70), r: fat }
        : { j: root.move([0, fat * (i === 2 ? 1.3 : 0.9), (i === 2 ? -10 : -20) * k]), r: fat * 0.9 },
    ),
    bulk: fat,
  });
}

/** A smile and two eyes in the air; the rest is elsewhere. */
export function grin(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(13, 11, youth) * d.girth;
  const root = new Joint([0, r + 5 + now.breath * 1.2, 0]).turn(now.look * 0.4 + 20);
  const arc = (k: number, up: number): V2[] =>
    Array.from({ length: 15 }, (_, i): V2 => {
      const a = -1.25 + (i / 14) * 2.5;
      return [Math.sin(a) * r * k, (up - Math.cos(a) * k) * r];
    });
  const behind = fromBehind(b);
  s.blade(root, [...arc(1, 0.35), ...arc(0.98, 0.72).reverse()], 1.6, {
    ink: behind ? BODY : BONE,
    paint: behind
      ? undefined
      : (u, v) => (Math.abs(Math.sin(u * 15)) < 0.17 || Math.abs(v + 0.52 - u * u * 0.5) < 0.03 ? DARK : undefined),
  });
  for (const x of [-1, 1]) {
    s.ball(root, [x * r * 0.46, r * 0.62, 0], [r * 0.26, r * 0.3, r * 0.16], { ink: TRIM, light: 0.2 });
    // Turned away, only the rim of a pupil shows.
    const at = root.at([x * r * 0.46, r * 0.62, 0]);
    const pupil = behind ? toViewer(b, at).move([r * 0.22, 0, -r * 0.02]) : root.move([x * r * 0.46, r * 0.62, 0]);
    s.ball(pupil, [0, 0, 0], [r * 0.06, r * 0.2, r * 0.24], { ink: DARK });
  }
  for (const x of [-1, 1]) {
    s.flow(
      root,
      [
        [x * r * 0.98, 0, 0, 1],
        [x * r * 1.3, r * 0.2, 0, 1.2],
        [x * r * 1.36, r * 0.56 + wave(b) * 0.6, 0, 0.4],
      ],
      { ink: ACCENT },
    );
  }
  return around(root, r, r * 0.9);
}

/** Round below, so that it always gets up again. */
export function tumbler(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(11.5, 9, youth) * d.girth;
  const lean = wave(b) * 8;
  const root = new Joint([Math.sin((lean * Math.PI) / 180) * r, r * 0.92, 0]).turn(0, 0, lean);
  const fur = coat(d.marks as MarksName, "trunk", "none");
  s.ball(root, [0, 0, 0], [r, r * 0.92, r], {
    skin: Skin.GLOSS,
    paint: (u, v, w, f) =>
      fur(u, v, w, f) ??
      (w > 0.4 && Math.hypot(u, v + 0.1) < 0.6 ? PALE : Math.abs(v - 0.66) < 0.08 ? TRIM : undefined),
  });
  const headR = r * lerp(0.72, 0.86, youth);
  const head = topped(b, root.move([0, r * 0.86 + headR * 0.6, 0]).turn(now.look, -3), headR);
  const hands: Spot[] = [];
  both((x) => {
    const at = root.at([x * r * 1.02, r * 0.2, r * 0.3]);
    s.ball(new Joint(at), [0, 0, 0], [r * 0.2, r * 0.34, r * 0.26], { ink: ACCENT });
    hands.push({ j: new Joint(at), r: r * 0.36 });
  });
  if (d.tail !== "none") {
    addTail(b, new Joint(root.at([0, -r * 0.2, -r * 0.9])).turn(150), r * 0.7);
  }
  return around(head.j, headR, headR * 0.9, {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: { j: root.move([0, r * 0.8, 0]), r: r * 0.66 },
    chest: { j: root.move([0, 0, r]).turn(0, -90), r: r * 0.5 },
    back: [0.8, 0.4, 0, -0.4].map((q) => ({
      j: root.move([0, r * q, -r * Math.sqrt(1 - q * q)]).turn(0, 80),
      r: r * 0.6,
    })),
    hands,
    shell: { j: root, r: [r, r * 0.92, r] },
    bulk: r * 0.8,
  });
}
