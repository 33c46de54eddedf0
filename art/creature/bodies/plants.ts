import { DIM, Ink, type Paint } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { addFace } from "../heads";
import {
  both,
  type Build,
  degrees,
  flat,
  fromBehind,
  type Places,
  round,
  sideOf,
  toViewer,
  veined,
  wave,
} from "../kit";
import { coat, type MarksName } from "../marks";

const { BODY, PALE, ACCENT, BONE, DARK, TRIM } = Ink;

const headOnly = (j: Joint, r: number, crown: Joint, extra: Partial<Places> = {}): Places => ({
  head: { j, r: r * 0.8 },
  crown: { j: crown, r: r * 0.7 },
  back: [0, 1, 2, 3].map((i) => ({
    j: j.move([0, r * (0.9 - i * 0.35), -r * (0.45 + i * 0.18)]).turn(0, 35 + i * 18),
    r: r * 0.6,
  })),
  bulk: r * 0.6,
  ...extra,
});

/** Width and height of a bulb by pose, and how long its legs are. */
const BULBS: Readonly<Record<string, V3 | undefined>> = {
  squat: [1.3, 0.82, 0.4],
  root: [0.8, 1.3, 0.7],
  stilts: [0.95, 0.9, 3.2],
};

/** A bulb on two feet, leaves for arms. */
export function bulb(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(11, 9, youth) * d.girth;
  const [wide, high, legs] = BULBS[d.pose] ?? [1.02, 0.96, 1];
  const leg = lerp(6, 3.2, youth) * legs;
  const root = new Joint();
  const g = s.newGroup();
  const y = leg + r * high + now.breath * 0.5;
  const fur = coat(d.marks as MarksName, "trunk", "none");
  both((x) => {
    s.limb(root, [x * r * 0.42, leg + 2, 0], [x * r * 0.5, 1.3, 0.6], legs > 1 ? 1.3 : 2.3, legs > 1 ? 1.1 : 2.1, {
      ink: PALE,
    });
    s.ball(root, [x * r * 0.52, 1.5, 1.6], [2.6, 1.6, 3.2], { ink: PALE });
    flat(
      b,
      toViewer(
        b,
        root.at([x * r * wide * 0.8, y - r * 0.1, 0]),
        sideOf(b, [x, 0, 0]) * ((d.pose === "cheer" ? 34 : 62) - now.breath * 3),
      ),
      "leaf",
      r * 1.2,
      r * lerp(1.7, 0.95, youth),
      { ink: ACCENT, paint: veined(ACCENT) },
    );
  });
  const head = root.move([0, y, 0]).turn(now.look, -3);
  s.ball(head, [0, 0, 0], [r * wide, r * high, r * wide * 0.94], {
    group: g,
    melt: 3,
    paint: (u, v, w, f) => fur(u, v, w, f) ?? (v < -0.35 && w > 0 ? PALE : undefined),
  });
  s.limb(head, [0, r * 0.5, 0], [0, r * (high + 0.3), 0], r * 0.55, r * 0.12, { group: g, melt: 3 });
  addFace(b, head, [r * wide, r * high, r * wide * 0.94], 0.06, r * 0.56);
  return headOnly(head, r, head.move([0, r * (high + 0.2), 0]));
}

/** A face amid petals on a stalk. */
export function bloom(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(9.6, 9, youth) * d.girth;
  const stem = lerp(17, 6, youth);
  const root = new Joint();
  const y = stem + r * 0.95 + now.breath * 0.5;
  s.flow(
    root,
    [
      [0, 1, -1, 2],
      [0.8, stem * 0.5, -2, 2.1],
      [0, stem + 2, -0.5, 2.4],
    ],
    {},
  );
  round(5, (a) =>
    flat(b, root.move([0, 1.2, 0]).turn(degrees(a), -64), "leaf", r * 0.95, r * 1.3, { paint: veined(BODY) }),
  );
  both((x) =>
    flat(
      b,
      toViewer(b, root.at([x, stem * 0.65, 0]), x * (62 + now.breath * 3)),
      "leaf",
      r * 1.15,
      r * lerp(1.8, 1, youth),
      { paint: veined(BODY) },
    ),
  );
  const head = root.move([0, y, 0]).turn(now.look, -3);
  const shape = d.marks === "bands" ? "blade" : d.marks === "socks" ? "leaf" : "petal";
  const n = youth > 0.8 ? 6 : shape === "blade" ? 13 : 9;
  round(n, (a, i) =>
    flat(
      b,
      head
        .turn(fromBehind(b) ? 74 : 0)
        .move([0, 0, -r * 0.1])
        .turn(0, 0, degrees(a))
        .move([0, r * 0.6, 0]),
      shape,
      r * lerp(1.3, 1, youth),
      r * lerp(1.3, 0.75, youth),
      { ink: i % 2 && d.marks === "stripes" ? TRIM : ACCENT },
    ),
  );
  s.ball(head, [0, 0, 0], [r * 1.02, r * 0.96, r * 0.9], { ink: PALE });
  addFace(b, head, [r, r * 0.96, r * 0.9], 0.04, r * 0.56);
  return headOnly(head, r, head.move([0, r * 1.5, 0]), { neck: { j: root.move([0, stem * 0.9, 0]), r: r * 0.6 } });
}

/** A stem under a broad hat. */
export function mushroom(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(8.6, 7.4, youth) * d.girth;
  const tall = lerp(18, 13, youth);
  const root = new Joint();
  const g = s.newGroup();
  const face = root.move([0, tall * 0.52, 0]).turn(now.look);
  s.limb(root, [0, r * 0.8, 0], [0, tall, 0], r, r * 0.74, { ink: PALE, group: g, melt: 3 });
  round(5, (a) =>
    s.ball(root, [Math.cos(a) * r * 0.8, 1.6, Math.sin(a) * r * 0.8], [r * 0.46, 1.8, r * 0.46], {
      ink: PALE,
      group: g,
      melt: 2,
    }),
  );
  addFace(b, face, [r * 0.96, r, r * 0.96], 0.02, r * 0.56);
  const R = r * lerp(2.1, 1.7, youth);
  const cap = root.move([0, tall + r * 0.1 + now.breath * 0.4, 0]).turn(0, -5);
  const high = d.pose === "proud" ? 1.05 : 0.66;
  s.ball(cap, [0, 0, 0], [R, R * high, R], {
    cut: -0.12,
    paint: (u, v, w) =>
      v < -0.02
        ? PALE + (Math.sin(Math.atan2(u, w) * 16) > 0.3 ? DIM : 0)
        : d.marks === "plain"
          ? undefined
          : d.marks === "bands"
            ? Math.sin(v * 9) > 0.4
              ? ACCENT
              : undefined
            : Math.sin(u * 6 + 1) * Math.sin(w * 6) * (1 - v * 0.3) > 0.36
              ? ACCENT
              : undefined,
  });
  if (youth < 0.8) {
    both((x) =>
      s.flow(
        root,
        [
          [x * r * 0.7, tall * 0.5, 1, 2],
          [x * r * 1.35, tall * 0.42, 3, 1.8],
          [x * r * 1.5, tall * 0.52 + x * wave(b) * 0.6, 6, 2.1],
        ],
        { ink: PALE },
        2,
      ),
    );
  }
  return headOnly(face, r, cap.move([0, R * high, 0]), {
    shell: { j: cap, r: [R, R * high, R] },
    back: [0.5, 0.1, -0.35, -0.7].map((q) => ({
      j: cap.move([0, R * high * Math.sqrt(1 - q * q), R * q]).turn(0, q * -40),
      r: R * 0.34,
    })),
  });
}

/** Ribbed, with arms that bend up. */
export function cactus(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(8.6, 8.4, youth) * d.girth;
  const tall = lerp(22, 12, youth);
  const root = new Joint();
  const ribs: Paint = (u, _v, w, front) =>
    Math.abs(Math.sin(Math.atan2(u, front) * 4)) < 0.14 ? (Math.sin(w * 22) > 0.2 ? BONE : BODY + DIM) : undefined;
  const g = s.newGroup();
  s.limb(root, [0, r * 0.9, 0], [0, tall + r * 0.6, 0], r, r * 0.92, { paint: ribs, group: g });
  both((x) => {
    const h = tall * (x > 0 ? 0.62 : 0.42);
    const k = lerp(1, 0.5, youth);
    s.flow(
      root,
      [
        [x * r * 0.8, h, 0, r * 0.4],
        [x * r * 1.75, h + 1, 0, r * 0.42],
        [x * r * 1.95, h + r * 1.5 * k + now.breath * 0.5, 0, r * 0.4],
      ],
      { paint: (u, v, w) => (Math.abs(Math.sin(u * 5)) < 0.14 && Math.sin(w * 20 + v) > 0 ? BONE : undefined) },
      3,
    );
    s.ball(root, [x * r * 0.5, 1.2, r * 0.5], [r * 0.4, 1.4, r * 0.6], { ink: DARK });
  });
  const face = root.move([0, tall * 0.78 + r * 0.2, 0]).turn(now.look);
  addFace(b, face, [r * 0.96, r, r * 0.96], 0.1, r * 0.54);
  return headOnly(face, r, root.move([0, tall + r * 1.5, 0]));
}

/** A heap of vines with eyes inside. */
export function tangle(b: Build): Places {
  const { s, now, d, youth } = b;
  const r = lerp(14, 10, youth) * d.girth;
  const root = new Joint([0, r * 0.86, 0]).turn(fromBehind(b) ? now.look - 26 : now.look * 0.6);
  s.ball(root, [0, 0, r * 0.1], [r * 0.82, r * 0.8, r * 0.8], { ink: DARK });
  for (let i = 0; i < 13; i++) {
    const y = -0.7 + (i / 12) * 1.65;
    const q = Math.sqrt(Math.max(0.08, 1 - y * y));
    const a = i * 1.9;
    const p = (t: number, k: number): readonly [number, number, number, number] => [
      Math.cos(a + t) * q * r * k,
      y * r + Math.sin(t * 3 + i) * 1.2,
      Math.sin(a + t) * q * r * k,
      r * 0.16,
    ];
    if (Math.abs(y - 0.05) < 0.2) {
      // Leaves the face free.
      s.flow(
        root,
        [
          [r * 0.75, y * r, r * 0.5, r * 0.16],
          [r, y * r, -r * 0.2, r * 0.16],
          [0, y * r, -r, r * 0.16],
          [-r, y * r, -r * 0.2, r * 0.16],
          [-r * 0.75, y * r, r * 0.5, r * 0.14],
        ],
        { ink: BODY },
        2,
      );
    } else {
      s.flow(
        root,
        [p(0, 1), p(1.1, 1), p(2.2, 1), p(3.3, 1.02), p(4.2, 1.05)],
        { ink: i % 3 === 1 && d.marks !== "plain" ? ACCENT : BODY },
        2,
      );
    }
  }
  both((x) => s.ball(root, [x * r * 0.42, -r * 0.9, r * 0.4], [r * 0.28, r * 0.16, r * 0.4], { ink: TRIM }));
  // The dark gap that it looks out of.
  const gap = root.move([0, r * 0.06, r * 0.62]);
  s.ball(gap, [0, 0, 0], [r * 0.68, r * 0.42, r * 0.6], { ink: DARK });
  both((x) =>
    s.eye(
      gap,
      [x * r * 0.3, 0, r * 0.5],
      [x * 0.3, 0, 0.95],
      x,
      r * 0.55 * d.eyeSize,
      youth > 0.8 ? "round" : "glow",
      -1,
    ),
  );
  return headOnly(root, r, root.move([0, r * 0.95, 0]), { shell: { j: root, r: [r, r, r] } });
}
