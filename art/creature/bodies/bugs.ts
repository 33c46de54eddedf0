import { DIM, Ink, type Look, type Paint } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { napeOf } from "../behind";
import { addEars, addHorns } from "../ears";
import { addHead } from "../heads";
import { both, type Build, flat, fromBehind, type Places, round, type Spot, wave } from "../kit";
import { coat, type MarksName } from "../marks";
import { addWings, type WingName } from "../wings";
import { addClaw } from "./shellfish";

const { BODY, PALE, ACCENT, BONE, DARK } = Ink;

/** A bug's head with feelers, unless it wears horns or ears there. */
export function bugHead(b: Build, j: Joint, r: number) {
  const { s, d, now, youth } = b;
  const head = addHead(b, j, r);
  addEars(b, head.j, head.r);
  addHorns(b, head.j, head.r, head.skull[1]);
  if (d.horns === "none" && d.ears === "none") {
    const root = napeOf(b, j);
    both((x) => {
      const k = head.r * lerp(1.5, 0.9, youth);
      const tip: V3 = [x * (head.r * 0.5 + k * 0.5), head.r * 0.8 + k * 0.8 + now.breath * 0.6, head.r * 0.4 + k * 0.5];
      s.flow(
        root,
        [
          [x * head.r * 0.3, head.r * 0.8, head.r * 0.3, head.r * 0.11],
          [x * (head.r * 0.5 + k * 0.2), head.r * 0.8 + k * 0.5, head.r * 0.4 + k * 0.3, head.r * 0.1],
          [...tip, head.r * 0.09],
        ],
        { ink: DARK },
        2,
      );
      s.ball(root, tip, head.r * 0.2, { ink: ACCENT });
    });
  }
  return head;
}

const at = (head: { j: Joint; crown: Joint; r: number }): { head: Spot; crown: Spot } => ({
  head: { j: head.j, r: head.r },
  crown: { j: head.crown, r: head.r },
});

/** Thin jointed legs in pairs along a body; feet stand on the ground. */
function legs(b: Build, zs: readonly number[], hip: V3, out: number, thick = 1.5): void {
  const { s } = b;
  const root = new Joint();
  const ink = b.d.marks === "socks" ? ACCENT : DARK;
  both((x) =>
    zs.forEach((z, i) => {
      const g = s.newGroup();
      const knee: V3 = [x * out * 0.82, hip[1] + 0.6, z * 1.2];
      s.limb(root, [x * hip[0], hip[1], z * 0.7], knee, thick, thick * 1.1, { group: g });
      s.limb(root, knee, [x * out, 0.7, z * 1.5 + (i === 0 ? 2 : 0)], thick * 1.15, thick * 0.45, { ink, group: g });
    }),
  );
}

export function grub(b: Build): Places {
  const { s, d, now, youth } = b;
  const root = new Joint();
  const r = lerp(6.4, 5.4, youth) * d.girth;
  const n = youth > 0.5 ? 5 : 7;
  const fur = coat(d.marks as MarksName, "trunk", "none");
  const back: Spot[] = [];
  for (let i = n - 1; i >= 1; i--) {
    const z = 5 - i * r * 1.08;
    const y = r * (0.95 + (i === 2 || i === 3 ? 0.3 + now.breath * 0.12 : 0) + (i === n - 1 ? 0.15 : 0));
    const k = r * (i === n - 1 ? 0.8 : 1.02);
    s.ball(root, [0, y, z], [k, k * 0.98, k * 0.82], {
      paint: (u, v, w, f) =>
        v < -0.35 ? PALE : (fur(u, v, i * 0.4 - 1, f) ?? (i % 2 && d.marks === "bands" ? ACCENT : undefined)),
    });
    both((x) => s.ball(root, [x * k * 0.62, 1.1, z], [1.5, 1.2, 1.5], { ink: DARK }));
    back.unshift({ j: root.move([0, y + k * 0.9, z]), r: r * 0.8 });
  }
  const rear = d.pose === "rear" ? r * 1.5 : 0;
  if (rear) {
    s.limb(root, [0, r, 5 - r], [0, r * 1.5 + rear * 0.6, 6], r, r * 0.9, {
      paint: (_u, _v, _w, f) => (f > 0.3 ? PALE : undefined),
    });
  }
  const head = bugHead(b, root.move([0, r * 1.45 + rear + now.breath * 0.4, 8.4]).turn(now.look, -4), r * 1.32);
  return {
    ...at(head),
    neck: { j: root.move([0, r * 1.1, 4]).turn(0, -70), r },
    back: back.slice(0, 4),
    tail: { j: root.move([0, r, 5 - n * r * 1.05]).turn(180), r: r * 0.8 },
    shell: { j: root.move([0, r * 1.3, -r * 1.4]), r: [r * 1.1, r, r * 1.9] },
    bulk: r * 0.95,
  };
}

/** Hanging in its own silk, only the eyes awake. */
export function cocoon(b: Build): Places {
  const { s, d, now } = b;
  const r = 9 * d.girth;
  const root = new Joint([0, 16, 0]).turn(0, 0, wave(b) * 3);
  const g = s.newGroup();
  const wound: Paint = (u, v, w) =>
    Math.abs(Math.sin(v * 9 + u * 1.6 + (w > 0 ? 0 : 1))) < 0.2
      ? BODY + DIM
      : d.marks !== "plain" && Math.abs(Math.sin(v * 4.5 - u)) < 0.2
        ? ACCENT
        : undefined;
  s.ball(root, [0, 0, 0], [r, r * 1.5, r * 0.92], { group: g, melt: 3, paint: wound });
  s.limb(root, [0, -r, 0], [0, -r * 1.76, 0], r * 0.6, r * 0.1, { group: g, melt: 3 });
  s.limb(root, [0, r, 0], [r * 0.2, r * 1.8, -r * 0.2], r * 0.55, r * 0.12, { group: g, melt: 3 });
  const face = root.turn(now.look - (fromBehind(b) ? 20 : 0));
  s.ball(face, [0, r * 0.35, r * 0.36], [r * 0.8, r * 0.48, r * 0.66], { ink: DARK });
  for (const x of [-1, 1]) {
    s.eye(face, [x * r * 0.34, r * 0.36, r * 0.96], [x * 0.36, 0, 0.93], x, r * 0.52, d.eyes, -1);
  }
  return {
    head: { j: face.move([0, r * 0.3, 0]), r: r * 0.8 },
    crown: { j: root.move([0, r * 1.5, 0]), r: r * 0.6 },
    back: [1, 0.5, 0, -0.5].map((q) => ({ j: root.move([0, r * q, -r * 0.85]).turn(0, 80), r: r * 0.6 })),
    shoulders: [1, -1].map((x) => ({ j: root.move([x * r * 0.6, r * 0.6, -r * 0.4]), r })),
    bulk: r * 0.6,
  };
}

/** A domed back on six legs. */
export function beetle(b: Build): Places {
  const { s, d, now, youth } = b;
  const root = new Joint();
  const fat = lerp(10.5, 8, youth) * d.girth;
  const y = lerp(8, 6, youth) + now.breath * 0.4;
  const fur = coat(d.marks as MarksName, "trunk", "none");
  const shell: Paint = (u, v, w, f) => (Math.abs(u) < 0.045 || v < -0.1 ? DARK : fur(Math.abs(u), v, w, f));
  s.ball(root, [0, y + fat * 0.3, -fat * 0.62], [fat, fat * 0.84, fat * 1.2], { paint: shell });
  s.ball(root, [0, y + fat * 0.24, fat * 0.52], [fat * 0.8, fat * 0.66, fat * 0.55], {
    ink: d.marks === "plain" ? BODY : ACCENT,
  });
  legs(b, [fat * 0.75, 0, -fat * 0.85], [fat * 0.5, y, 0], fat * 1.42, 1.7);
  const r = fat * lerp(0.66, 0.9, youth);
  const head = bugHead(b, root.move([0, y + fat * 0.4 + r * 0.2, fat * 1.25]).turn(now.look, 0), r);
  return {
    ...at(head),
    neck: { j: root.move([0, y + fat * 0.3, fat * 0.75]).turn(0, -80), r: fat * 0.75 },
    back: [0.35, -0.2, -0.75, -1.3].map((k) => ({
      j: root.move([0, y + fat * (1.1 - Math.abs(k + 0.5) * 0.3), fat * k]),
      r: fat * 0.7,
    })),
    shoulders: [1, -1].map((x) => ({ j: root.move([x * fat * 0.3, y + fat * 0.95, -fat * 0.1]), r: fat * 0.8 })),
    tail: { j: root.move([0, y + fat * 0.3, -fat * 1.75]).turn(180), r: fat * 0.5 },
    shell: { j: root.move([0, y + fat * 0.34, -fat * 0.6]), r: [fat * 1.02, fat * 0.86, fat * 1.2] },
    bulk: fat * 0.8,
  };
}

/** Upright in the air on broad wings: moth, bee and dragonfly, by their wings and waist. */
export function flutter(b: Build, wings: WingName, build: "moth" | "bee" | "needle"): Places {
  const { s, d, now, youth } = b;
  const r = lerp(6, 5.6, youth) * d.girth;
  const bee = build === "bee";
  const needle = build === "needle";
  const root = new Joint([0, 20 + now.breath * 1.2, 0]).turn(0, bee ? 30 : needle ? 12 : 0);
  if (build === "moth") {
    s.ball(root, [0, 1, 0.5], [r * 0.92, r * 0.9, r * 0.9], { ink: PALE });
    round(7, (a, i) =>
      s.spike(
        root,
        [Math.cos(a) * 2, 1.5, Math.sin(a) * 2],
        [Math.cos(a) * r * 1.45, i % 2, Math.sin(a) * r * 1.35],
        r * 0.42,
        { ink: PALE },
      ),
    );
  } else {
    s.ball(root, [0, 0.5, 0], [r * 0.86, r * 0.9, r * 0.86], { ink: bee ? PALE : BODY });
  }
  const n = needle ? 7 : 4;
  for (let i = 0; i < n; i++) {
    const k = bee ? [0.9, 1.12, 0.95, 0.56][i] : needle ? 0.42 : 0.76 - i * 0.13;
    s.ball(
      root,
      [0, -r * (0.8 + i * (bee ? 0.58 : 0.55)), -r * (0.2 + i * (bee ? 0.34 : needle ? 0.3 : 0.2))],
      [r * k, r * (bee ? 0.56 : 0.42), r * k],
      { ink: i % 2 ? ACCENT : BODY },
    );
  }
  if (bee) {
    s.spike(root, [0, -r * 2.6, -r * 1.2], [0, -r * 3.6, -r * 1.5], r * 0.2, { ink: BONE });
  }
  both((x) => {
    for (const q of [0, 1]) {
      s.limb(
        root,
        [x * r * 0.5, -r * (0.1 + q * 0.4), r * 0.6],
        [x * r * (1 + q * 0.2), -r * (0.9 + q * 0.5), r * 1.1],
        r * 0.14,
        r * 0.1,
        { ink: DARK },
      );
    }
  });
  const head = bugHead(b, root.move([0, r * 1.35, 2.2]).turn(now.look, bee ? -28 : -3), r * 1.2);
  const shoulders = [1, -1].map((x) => ({ j: root.move([x * r * 0.4, r * 0.5, -r * 0.5]), r }));
  const size = lerp(wings === "glass" ? 3.6 : 3.4, 2.2, youth);
  addWings(b, shoulders, wings, size, wings === "glass" ? 18 : 0);
  if (needle || bee) {
    addWings(
      b,
      shoulders.map((q) => ({ j: q.j.move([0, -r * 0.5, 0]), r })),
      wings,
      size * 0.8,
      -24,
    );
  }
  return {
    ...at(head),
    neck: { j: root.move([0, r * 0.6, 0]), r: r * 0.95 },
    back: [0.5, 0.1, -0.4, -0.9].map((k) => ({ j: root.move([0, r * k, -r * 0.8]).turn(0, 80), r: r * 0.8 })),
    chest: { j: root.move([0, 0, r * 0.9]).turn(0, -90), r: r * 0.6 },
    shoulders,
    tail: { j: root.move([0, -r * 2.8, -r]).turn(180, -60), r: r * 0.6 },
    bulk: r,
  };
}

/** Raised forelegs like scythes. */
export function mantis(b: Build): Places {
  const { s, d, now, youth } = b;
  const root = new Joint();
  const r = lerp(5.6, 5, youth) * d.girth;
  const k = lerp(1, 0.6, youth);
  const y = 8 * k + now.breath * 0.4;
  const fur = coat(d.marks as MarksName, "trunk", "none");
  s.flow(
    root,
    [
      [0, y + 5 * k, -22 * k, 1],
      [0, y + 3 * k, -12 * k, r],
      [0, y + 1, -2 * k, r * 0.86],
      [0, y + 8 * k, 5 * k, r * 0.6],
      [0, y + 18 * k, 8 * k, r * 0.62],
    ],
    { paint: (u, v, w, f) => fur(u, v, w, f) ?? (v < -0.35 ? PALE : undefined) },
  );
  legs(b, [1 * k, -9 * k], [r * 0.6, y, 0], r * 2.3 + 3, 1.3);
  both((x) => {
    const elbow: V3 = [x * r * 2, y + 17 * k, 13 * k];
    const wrist: V3 = [x * r * 2.2, y + (24 + now.breath * 0.6) * k, 17 * k];
    s.limb(root, [x * r * 0.6, y + 16 * k, 8 * k], elbow, r * 0.34, r * 0.34, {});
    s.limb(root, elbow, wrist, r * 0.36, r * 0.3, {});
    s.flow(
      root,
      [
        [...wrist, r * 0.36],
        [x * r * 2.1, y + 21 * k, 24 * k, r * 0.34],
        [x * r * 1.8, y + 10 * k, 25 * k, 0.3],
      ],
      { ink: ACCENT },
      3,
    );
    flat(
      b,
      root
        .move([x * 1.5, y + r, -2 * k])
        .turn(x * 8, 0)
        .turn(0, -82, 0),
      "leaf",
      r * 2.4,
      24 * k,
      { ink: ACCENT, paint: (u, v) => (Math.abs(Math.sin((v - Math.abs(u)) * 18)) < 0.16 ? ACCENT + DIM : undefined) },
      x,
    );
  });
  const head = bugHead(b, root.move([0, y + 22 * k + r * 0.4, 10 * k]).turn(now.look, -2), r * 1.28);
  return {
    ...at(head),
    neck: { j: root.move([0, y + 18 * k, 8 * k]), r: r * 0.9 },
    back: [0, 1, 2, 3].map((i) => ({ j: root.move([0, y + r + 2 * k, (2 - i * 6) * k]), r: r * 0.8 })),
    shoulders: [1, -1].map((x) => ({ j: root.move([x * r * 0.3, y + r, 0]), r })),
    bulk: r,
  };
}

/** Eight legs round a fat hind body. */
export function spider(b: Build): Places {
  const { s, d, now, youth } = b;
  const root = new Joint();
  const fat = lerp(9, 7.6, youth) * d.girth;
  const y = lerp(10, 7, youth) + now.breath * 0.5;
  const fur = coat(d.marks as MarksName, "trunk", "none");
  s.ball(root, [0, y + fat * 0.7, -fat * 1.0], [fat * 1.05, fat, fat * 1.15], {
    paint: (u, v, w, f) =>
      fur(u, v, w, f) ?? (v > 0.35 && Math.abs(u) < 0.3 && Math.abs(Math.sin(w * 5)) > 0.5 ? ACCENT : undefined),
  });
  both((x) =>
    [0.9, 0.35, -0.2, -0.8].forEach((z) => {
      const g = s.newGroup();
      const knee: V3 = [x * fat * 1.5, y + fat * 0.3, fat * z * 1.35];
      s.limb(root, [x * fat * 0.4, y, fat * (0.3 + z * 0.3)], knee, 1.3, 1.5, { group: g });
      s.limb(root, knee, [x * fat * 1.85, 0.7, fat * z * 1.9], 1.6, 0.5, { ink: ACCENT, group: g });
    }),
  );
  const r = fat * lerp(0.85, 1, youth);
  const head = bugHead(
    { ...b, d: { ...d, horns: d.horns === "none" ? "crown" : d.horns } },
    root.move([0, y + fat * 0.4, fat * 0.7]).turn(now.look, 0),
    r,
  );
  both((x) =>
    s.limb(head.j, [x * r * 0.3, -r * 0.6, r * 0.7], [x * r * 0.34, -r * 1.05, r * 0.95], r * 0.18, r * 0.04, {
      ink: BONE,
    }),
  );
  return {
    ...at(head),
    back: [-0.4, -0.8, -1.2, -1.6].map((k) => ({
      j: root.move([0, y + fat * (1.67 - Math.abs(k + 1) * 0.4), fat * k]),
      r: fat * 0.6,
    })),
    shell: { j: root.move([0, y + fat * 0.7, -fat]), r: [fat * 1.06, fat, fat * 1.15] },
    tail: { j: root.move([0, y + fat * 0.4, -fat * 2.1]).turn(180), r: fat * 0.5 },
    bulk: fat * 0.8,
  };
}

/** Claws in front, the sting bent over the back. */
export function scorpion(b: Build): Places {
  const { s, d, now, youth } = b;
  const root = new Joint();
  const fat = lerp(8, 7, youth) * d.girth;
  const y = 6 + now.breath * 0.4;
  const fur = coat(d.marks as MarksName, "trunk", "none");
  const look: Look = { paint: (u, v, w, f) => (v < -0.3 ? PALE : fur(u, v, w, f)) };
  for (const [z, k] of [
    [-1.5, 0.8],
    [-0.8, 0.95],
    [0, 1],
  ]) {
    s.ball(root, [0, y, z * fat], [fat * k, fat * 0.62, fat * 0.62], look);
  }
  const sway = now.breath * 0.5;
  const arc = [
    [2.1, 0.5],
    [2.6, 1.3],
    [2.6, 2.2],
    [2.1, 2.95],
    [1.35, 3.3],
  ];
  arc.forEach(([z, h], i) =>
    s.ball(root, [sway * i * 0.3, y + h * fat, -z * fat], fat * (0.5 - i * 0.04), { ink: i % 2 ? ACCENT : BODY }),
  );
  s.flow(
    root,
    [
      [sway * 1.5, y + 3.35 * fat, -0.95 * fat, fat * 0.42],
      [sway * 1.6, y + 3.1 * fat, -0.4 * fat, fat * 0.26],
      [sway * 1.6, y + 2.5 * fat, -0.2 * fat, 0.3],
    ],
    { ink: BONE },
    3,
  );
  legs(b, [fat * 0.5, -fat * 0.2, -fat], [fat * 0.7, y, 0], fat * 1.9, 1.4);
  both((x) => {
    // The near claw is held low and wide, or it would cover the face.
    const wrist: V3 = x > 0 ? [fat * 2.3, y - 1, fat * 1.3] : [-fat * 1.7, y + fat * 0.5, fat * 1.7];
    s.limb(root, [x * fat * 0.6, y, fat * 0.6], [x * fat * 1.6, y + 1, fat], 1.8, 1.7);
    s.limb(root, [x * fat * 1.6, y + 1, fat], wrist, 1.7, 2);
    addClaw(b, root.move(wrist).turn(x * -8, x > 0 ? -78 : -40, x * -8), fat * lerp(0.6, 0.5, youth), x);
  });
  const r = fat * lerp(0.8, 1, youth);
  const head = bugHead(
    { ...b, d: { ...d, horns: d.horns === "none" ? "crown" : d.horns } },
    root.move([0, y + fat * 0.7, fat * 0.75]).turn(now.look, 0),
    r,
  );
  return {
    ...at(head),
    back: [0, -0.5, -1, -1.5].map((k) => ({ j: root.move([0, y + fat * 0.62, fat * k]), r: fat * 0.6 })),
    tail: { j: root.move([0, y + 3.4 * fat, -fat]), r: fat * 0.6 },
    bulk: fat * 0.7,
  };
}
