import { DIM, Ink, type Look, type Paint } from "../sculpt";
import { Joint, lerp, type V2, type V3 } from "../vec";
import { addFlame, addSpark, type Build, flatPart, type Places, ring, sideOf, toViewer, veins } from "./parts";
import type { SignName } from "./traits";

/** Size of the sign by stage: a hint on the young, the whole idea on the old. */
const growth = (b: Build): number => lerp(1.3, 0.85, b.youth);
const deg = (a: number): number => (a * 180) / Math.PI;

type Adorn = (b: Build, p: Places, grow: number) => void;

/** Calls back all the way round the neck, if there is one. */
const collar = (p: Places, n: number, f: (neck: Joint, a: number, i: number) => void): void => {
  const { neck } = p;
  if (neck) {
    ring(n, (a, i) => f(neck, a, i));
  }
};

const SIGNS: Record<SignName, Adorn> = {
  flames(b, p, grow) {
    const { t, stage } = b;
    const head = p.headSize;
    if (t.twist === 0 || stage === 1) {
      addFlame(b, p.crown.move([0, -head * 0.2, -head * 0.25]), head * 1.05 * grow, head * 1.25 * grow, 0.2);
    } else if (t.twist === 1) {
      // A burning mane behind the face.
      const o = p.head.at([0, head * 0.1, -head * 0.55]);
      for (let i = -3; i <= 3; i++) {
        b.s.blade(
          toViewer(b, o, i * 34),
          [
            [-0.42, 0.2],
            [0.42, 0.2],
            [0.36, 1.0],
            [0.16 * Math.sin(b.pose.phase * 6.28 + i), 1.75],
            [-0.3, 1.15],
          ].map(([x, y]) => [x * head, y * head * lerp(1.12, 0.95, b.youth)] as const),
          0.8,
          { ink: Ink.GLOW },
        );
      }
    }
    if (stage > 1 && t.twist !== 1) {
      p.spine.forEach((j, i) =>
        addFlame(b, j.move([0, -p.bulk * 0.25, 0]), p.bulk * 1.05 * grow, p.bulk * (1.35 - i * 0.15) * grow, i * 0.3),
      );
    }
  },

  leaves(b, p, grow) {
    const { t, pose, stage } = b;
    const head = p.headSize;
    if (t.twist !== 2 || stage === 1) {
      const fan = t.twist === 1 ? [-28, 28] : [-58, 0, 58];
      for (const a of fan) {
        flatPart(
          b,
          toViewer(b, p.crown.at([0, -head * 0.1, 0]), a + pose.breath * 3),
          "leaf",
          head * 1.25 * grow,
          head * (a === 0 ? 1.35 : 1.15) * grow,
          { ink: Ink.ACCENT, paint: veins },
          1,
          head * 0.12,
        );
      }
    }
    if (stage > 1) {
      collar(p, 7, (neck, a) =>
        flatPart(
          b,
          neck.turn(deg(a), -66).move([0, p.neckSize * 0.5, 0]),
          "leaf",
          p.neckSize * 1.05,
          p.neckSize * 1.05 * grow,
          { ink: Ink.ACCENT, paint: veins },
          1,
          0.9,
        ),
      );
    }
    if (stage === 3 && t.twist === 2) {
      p.spine
        .slice(1)
        .forEach((j, i) =>
          flatPart(
            b,
            toViewer(b, j.o, sideOf(b, [0, 0, -1]) * (12 + i * 22)),
            "leaf",
            p.bulk * 1.5,
            p.bulk * (2.3 - i * 0.3),
            { ink: Ink.ACCENT, paint: veins },
            1,
            1,
          ),
        );
    }
  },

  flower(b, p) {
    const { s, t, stage } = b;
    const head = p.headSize;
    if (stage === 1) {
      s.limb(p.crown, [0, -1, 0], [0, head * 0.35, 0], 0.9, 0.7, { ink: Ink.DARK });
      s.ball(p.crown, [0, head * 0.62, 0], [head * 0.34, head * 0.42, head * 0.34], {
        ink: Ink.ACCENT,
        paint: (u) => (Math.abs(Math.sin(u * 4)) < 0.2 ? Ink.ACCENT + DIM : undefined),
      });
      return;
    }
    // Worn like a bonnet, to one side or full on top.
    const side = [-1, 0, 1][t.twist];
    const at = p.crown.move([side * head * 0.3, -head * 0.05, head * 0.1]).turn(0, side ? -40 : -24, side * 16);
    const r = head * (stage === 3 ? 1.3 : 0.95);
    for (const [n, tilt, k, ink] of [
      [7, 66, 1, Ink.ACCENT],
      [5, 34, 0.74, Ink.PALE],
    ] as const) {
      ring(n, (a) =>
        flatPart(
          b,
          at.turn(deg(a) + tilt).turn(0, -tilt),
          "petal",
          r * k,
          r * k,
          { ink, paint: (u, v) => (Math.abs(u) < 0.05 && v < 0.6 ? ink + DIM : undefined) },
          1,
          0.9,
        ),
      );
    }
    s.ball(at, [0, r * 0.16, 0], r * 0.24, { ink: Ink.BONE });
  },

  mushroom(b, p) {
    const head = p.headSize;
    const r = head * lerp(1.75, 1.3, b.youth);
    const spots: Paint = (u, v, w) =>
      v < -0.1
        ? Ink.PALE + (Math.sin(Math.atan2(u, w) * 14) > 0.5 ? DIM : 0)
        : Math.sin(u * 6 + 1) * Math.sin(w * 6) * (1 - v * 0.3) > 0.38
          ? Ink.PALE
          : undefined;
    b.s.ball(p.crown, [0, head * 0.2, -head * 0.12], [r, r * 0.6, r], { ink: Ink.ACCENT, paint: spots });
    if (b.stage > 1 && b.t.twist > 0) {
      p.spine.slice(1).forEach((j, i) => {
        const k = p.bulk * (0.62 - i * 0.1);
        b.s.limb(j, [0, -1, 0], [0, k * 1.1, 0], k * 0.3, k * 0.3, { ink: Ink.PALE });
        b.s.ball(j, [0, k * 1.3, 0], [k, k * 0.62, k], { ink: Ink.ACCENT, paint: spots });
      });
    }
  },

  crystals(b, p, grow) {
    const { s, t, stage } = b;
    const big = p.bulk * 0.4 * grow;
    if (t.twist !== 1 || !p.shoulders) {
      p.spine.forEach((j, i) => {
        const tall = p.bulk * [1.25, 1.6, 1.2, 0.8][i] * grow;
        s.gem(j.turn(0, -10 + i * 14, i % 2 ? 18 : -16), [0, tall * 0.42, 0], [big, tall, big], { ink: Ink.ACCENT });
      });
    } else {
      p.shoulders.forEach((j, i) => {
        const x = i ? -1 : 1;
        for (const [a, k] of [
          [16, 1],
          [50, 0.75],
          [-14, 0.6],
        ]) {
          s.gem(
            new Joint(j.o).turn(0, -8, x * a),
            [0, p.bulk * 0.8 * k * grow, 0],
            [big * 0.85, p.bulk * 1.5 * k * grow, big * 0.85],
            { ink: Ink.ACCENT },
          );
        }
      });
    }
    if (stage > 1) {
      s.gem(
        p.crown.turn(0, 8),
        [0, p.headSize * 0.12, p.headSize * 0.42],
        [p.headSize * 0.22, p.headSize * 0.55 * grow, p.headSize * 0.22],
        { ink: Ink.ACCENT },
      );
    }
  },

  fins(b, p, grow) {
    const { t, pose, stage } = b;
    const head = p.headSize;
    const rays: Paint = (u, v) =>
      v > 0.14 && Math.abs(Math.sin((u / (v + 0.1)) * 6)) < 0.22 ? Ink.ACCENT + DIM : undefined;
    if (t.twist !== 1) {
      for (const x of [-1, 1]) {
        const j = p.head.move([x * head * 0.92, head * 0.05, -head * 0.2]).turn(x * -24, 0, x * (66 + pose.breath * 5));
        flatPart(b, j, "fan", head * 1.05 * grow, head * 1.05 * grow, { ink: Ink.ACCENT, paint: rays }, x, 0.9);
      }
    }
    if (t.twist > 0 || stage > 1) {
      // A sail from brow to tail.
      const k = p.bulk * grow;
      p.spine.forEach((j, i) =>
        flatPart(
          b,
          j.turn(90).move([0, -1.2, 0]),
          "fin",
          k * 1.5,
          k * [1.15, 1.5, 1.2, 0.8][i],
          { ink: Ink.ACCENT, paint: rays },
          -1,
          0.9,
        ),
      );
    }
  },

  shell(b, p) {
    const { s, t, stage } = b;
    const head = p.headSize;
    if (!p.back) {
      s.ball(p.crown, [0, 0, -head * 0.1], [head * 1.12, head * 0.7, head * 1.1], {
        ink: Ink.ACCENT,
        paint: (_u, v) => (v < 0 ? Ink.DARK : undefined),
      });
      return;
    }
    const { at, r } = p.back;
    const plates: Paint = (u, v, w) =>
      v < 0.02
        ? Ink.PALE
        : Math.abs(Math.abs(u) - 0.34) < 0.05 || Math.abs(Math.sin(w * 4.2 + (Math.abs(u) > 0.34 ? 1.6 : 0))) < 0.13
          ? Ink.ACCENT + DIM
          : undefined;
    s.ball(at, [0, r[1] * 0.14, 0], [r[0] * 1.14, r[1] * 1.16, r[2] * 1.04], { ink: Ink.ACCENT, paint: plates });
    if (stage === 3) {
      const spots: readonly (readonly [number, number])[] =
        t.twist === 0
          ? [[0, 0]]
          : [
              [0, 0.45],
              [0, -0.35],
              [0.52, 0.05],
              [-0.52, 0.05],
            ];
      for (const [x, z] of spots) {
        const k = spots.length === 1 ? 1.5 : 1;
        s.spike(
          at,
          [x * r[0], r[1] * 0.95, z * r[2]],
          [x * r[0] * 1.7, r[1] * (1.5 + 0.5 * k), z * r[2] * 1.5],
          r[1] * 0.28 * k,
          { ink: Ink.BONE },
        );
      }
    }
  },

  spikes(b, p, grow) {
    const { s, stage } = b;
    p.spine.forEach((j, i) => {
      const k = p.bulk * [0.95, 1.25, 1.05, 0.7][i] * grow;
      s.spike(j, [0, -1, 0], [0, k, -k * 0.4], p.bulk * 0.3, { ink: Ink.ACCENT });
      if (stage > 1) {
        for (const x of [-1, 1]) {
          s.spike(j, [x * p.bulk * 0.45, -1.5, 0], [x * p.bulk * 0.95, k * 0.66, -k * 0.35], p.bulk * 0.24, {
            ink: Ink.ACCENT,
          });
        }
      }
    });
  },

  wings(b, p) {
    addWings(b, p, b.t.twist === 0 ? "batWing" : "birdWing", lerp(2.7, 1.25, b.youth));
  },

  mane(b, p, grow) {
    const { s, t, stage, pose } = b;
    const head = p.headSize;
    const ink = t.twist === 0 ? Ink.PALE : Ink.ACCENT;
    if (stage === 1) {
      for (const a of [-24, 0, 24]) {
        s.spike(
          p.crown.turn(0, 0, a),
          [0, -head * 0.25, head * 0.1],
          [0, head * (a ? 0.32 : 0.5), -head * 0.1],
          head * 0.28,
          { ink },
        );
      }
      return;
    }
    // Locks of hair around the face, longest below the chin.
    const group = s.newGroup();
    const n = 13;
    for (let i = 0; i < n; i++) {
      const a = (i / n) * Math.PI * 2;
      const down = 1 + 0.25 * Math.max(0, -Math.sin(a));
      const k = head * (i % 2 ? 1.5 : 1.75) * lerp(1.05, 0.86, b.youth) * down;
      const sway = pose.breath * 0.3;
      s.limb(
        p.head,
        [Math.cos(a) * head * 0.6, Math.sin(a) * head * 0.6 - head * 0.1, -head * 0.35],
        [Math.cos(a) * k, Math.sin(a) * k - head * 0.1 + sway, -head * 0.75],
        head * 0.46,
        head * 0.06,
        { ink, group, melt: 0.6 },
      );
    }
    if (stage === 3 && t.twist === 2) {
      p.spine.forEach((j) =>
        s.spike(j, [0, -2, 0], [0, p.bulk * 0.7 * grow, -p.bulk * 0.7], p.bulk * 0.42, { ink, group }),
      );
    }
  },

  gem(b, p) {
    const { s, pose, stage } = b;
    const head = p.headSize;
    s.gem(p.crown, [0, -head * 0.36, head * 0.84], [head * 0.22, head * 0.36, head * 0.2], {
      ink: Ink.ACCENT,
      light: 0.2,
    });
    if (stage > 1) {
      ring(stage === 3 ? 6 : 3, (a) => {
        const q = a + pose.phase * 0.5;
        s.gem(
          p.crown,
          [
            Math.cos(q) * head * 1.75,
            head * (0.05 + 0.16 * Math.sin(q * 2 + pose.phase * 6)),
            Math.sin(q) * head * 1.6,
          ],
          [head * 0.2, head * 0.42, head * 0.2],
          { ink: Ink.ACCENT, light: 0.15 },
        );
      });
    }
  },

  cloud(b, p, grow) {
    const { s, stage } = b;
    const group = s.newGroup();
    const r = p.neckSize * 0.56 * grow;
    collar(p, 9, (neck, a, i) =>
      s.ball(
        neck,
        [Math.cos(a) * p.neckSize * 0.88, (i % 2) * r * 0.35, Math.sin(a) * p.neckSize * 0.88],
        r * (i % 2 ? 0.86 : 1.05),
        { ink: Ink.PALE, group, melt: 1, light: 0.1 },
      ),
    );
    if (stage > 1) {
      const top = s.newGroup();
      for (const [x, y, k] of [
        [0, 0.3, 0.55],
        [-0.5, 0.02, 0.42],
        [0.5, 0.02, 0.42],
        [0.1, 0.75, 0.36],
      ]) {
        s.ball(p.crown, [x * p.headSize, y * p.headSize * grow, -p.headSize * 0.1], p.headSize * k, {
          ink: Ink.PALE,
          group: top,
          melt: 1,
          light: 0.1,
        });
      }
    }
  },

  plates(b, p, grow) {
    p.spine.forEach((j, i) => {
      const k = p.bulk * [1.0, 1.4, 1.2, 0.8][i] * grow;
      flatPart(
        b,
        j.turn(90).move([0, -1.2, 0]),
        "leaf",
        k * 1.6,
        k,
        { ink: Ink.ACCENT, paint: (u, v) => (Math.abs(u) < 0.1 && v < 0.5 ? Ink.ACCENT + DIM : undefined) },
        1,
        1.4,
      );
    });
    if (b.stage === 3 && p.shoulders) {
      p.shoulders.forEach((j, i) =>
        b.s.ball(
          new Joint(j.o).turn(0, 0, (i ? -1 : 1) * -24),
          [(i ? -1 : 1) * p.bulk * 0.35, -p.bulk * 0.2, 0],
          [p.bulk * 0.55, p.bulk * 0.42, p.bulk * 0.62],
          { ink: Ink.ACCENT, paint: (_u, v) => (v < -0.1 ? Ink.ACCENT + DIM : undefined) },
        ),
      );
    }
  },

  sparks(b, p, grow) {
    const { s, t, stage, pose } = b;
    const head = p.headSize;
    // Feelers that carry a charge.
    for (const x of [-1, 1]) {
      const k = head * lerp(1.25, 0.8, b.youth);
      const tip: V3 = [
        x * k * (t.twist === 0 ? 1.05 : 0.55),
        k * (t.twist === 0 ? 0.62 : 1.05) + pose.breath * 0.5,
        head * 0.2,
      ];
      s.tube(
        p.crown,
        [[x * head * 0.2, -head * 0.15, head * 0.3], [x * k * 0.55, k * 0.5, head * 0.1], tip],
        head * 0.12,
        head * 0.07,
        { ink: Ink.DARK },
      );
      addSpark(b, p.crown.at(tip), head * 0.3 * grow);
    }
    if (stage > 1) {
      p.spine.forEach((j, i) => {
        s.spike(j, [0, -2, 0], [0, p.bulk * (0.95 - i * 0.12) * grow, -p.bulk * 0.65], p.bulk * 0.4, {
          ink: Ink.ACCENT,
        });
      });
    }
    if (stage === 3 && t.twist === 2) {
      for (const a of [-78, 78]) {
        addSpark(b, toViewer(b, p.head.o, a + pose.breath * 8).at([0, head * 2.1, 0]), head * 0.26);
      }
    }
  },

  scarf(b, p, grow) {
    const { s, pose } = b;
    const r = p.neckSize * 0.74;
    const group = s.newGroup();
    collar(p, 12, (neck, a) =>
      s.ball(neck, [Math.cos(a) * r, 0, Math.sin(a) * r], [r * 0.36, r * 0.34, r * 0.36], {
        ink: Ink.ACCENT,
        group,
        melt: 1.5,
      }),
    );
    const side = sideOf(b, [0, 0, -1]);
    const knot = (p.neck ?? p.head).at([0, 0, -r]);
    for (const k of [0, 1]) {
      const flow = side * (64 + k * 36 + pose.breath * 7);
      flatPart(
        b,
        toViewer(b, knot, flow),
        "ribbon",
        r * 1.35,
        r * (2.9 - k * 0.8) * grow,
        { ink: Ink.ACCENT, paint: (_u, v) => (v > 0.7 && v < 0.8 ? Ink.PALE : undefined) },
        side,
        0.8,
      );
    }
  },

  wisps(b, p, grow) {
    const { pose, stage } = b;
    const head = p.headSize;
    ring(stage + 2, (a) => {
      const q = a + pose.phase * 0.6;
      addFlame(
        b,
        p.crown.move([
          Math.cos(q) * head * 1.8,
          head * (0.05 + 0.5 * Math.max(0, Math.sin(q))) + Math.sin(a * 3) * head * 0.2,
          Math.sin(q) * head * 1.2,
        ]),
        head * 0.62,
        head * 0.85 * grow,
        a,
      );
    });
  },

  fruit(b, p, grow) {
    const { s, stage } = b;
    const head = p.headSize;
    s.limb(p.crown, [0, -1, 0], [head * 0.12, head * 0.42, 0], head * 0.1, head * 0.07, { ink: Ink.DARK });
    for (const a of stage > 1 ? [68, -62] : [64]) {
      flatPart(
        b,
        toViewer(b, p.crown.at([0, head * 0.28, 0]), a),
        "leaf",
        head * 1.05,
        head * 1.05 * grow,
        { ink: Ink.ACCENT, paint: veins },
        1,
        0.9,
      );
    }
    if (stage > 1) {
      collar(p, 6, (neck, a) =>
        s.ball(neck, [Math.cos(a) * p.neckSize, 0, Math.sin(a) * p.neckSize], p.neckSize * 0.38, { ink: Ink.ACCENT }),
      );
    }
  },
};

/** A little of the sign at each fist. */
function armHands(b: Build, hands: readonly Joint[], size: number): void {
  const { s, t } = b;
  hands.forEach((j, i) => {
    const x = i ? 1 : -1;
    switch (t.sign) {
      case "flames":
      case "wisps":
        addFlame(b, j.move([0, size * 0.1, 0]), size * 0.9, size * 1.15, i * 0.4);
        break;
      case "sparks":
        addSpark(b, j.at([0, size * 0.55, size * 0.2]), size * 0.32);
        break;
      case "crystals":
      case "gem":
        s.gem(j.turn(0, -70), [0, size * 0.5, 0], [size * 0.24, size * 0.72, size * 0.24], { ink: Ink.ACCENT });
        break;
      case "leaves":
      case "fins":
      case "plates":
      case "spikes":
        flatPart(
          b,
          toViewer(b, j.at([0, 0, -size * 0.1]), x * 58),
          "blade",
          size * 2,
          size * 1.45,
          { ink: Ink.ACCENT },
          1,
          0.9,
        );
        break;
      default:
    }
  });
}

/** Puts the family's sign on the places a body offers. */
export function addSign(b: Build, p: Places): void {
  const { t, stage } = b;
  SIGNS[t.sign](b, p, growth(b));
  if (p.hands && stage === 3 && t.twist !== 0) {
    armHands(b, p.hands, p.bulk);
  }
  if (t.extra && stage === 3) {
    SIGNS[t.extra](b, p, growth(b) * 0.8);
  }
}

/** A great one's ring of light, turning slowly behind its head. */
export function addHalo(b: Build, p: Places): void {
  const r = p.headSize * 1.75;
  const n = 32;
  const circle = (f: (i: number) => number): V2[] =>
    Array.from({ length: n + 1 }, (_, i): V2 => [
      Math.cos((i / n) * Math.PI * 2) * f(i),
      Math.sin((i / n) * Math.PI * 2) * f(i),
    ]);
  // Out along the rays and back along the hole.
  const outline = [
    ...circle((i) => r * (i % 8 === 0 ? 1.34 : i % 4 === 0 ? 1.16 : 1)),
    ...circle(() => r * 0.86).reverse(),
  ];
  b.s.blade(toViewer(b, p.head.at([0, p.headSize * 0.15, -p.headSize * 1.3]), b.pose.phase * 90), outline, 0.8, {
    ink: Ink.GLOW,
  });
}

export function addWings(b: Build, p: Places, name: "batWing" | "birdWing" | "glassWing", size: number): void {
  if (!p.shoulders) {
    return;
  }
  const flap = b.pose.breath * 6;
  p.shoulders.forEach((j, i) => {
    const x = i === 0 ? 1 : -1;
    const k = p.bulk * size;
    const feathers: Paint = (u, v) => {
      const a = Math.abs(u);
      const tip = a > 0.5 ? Ink.ACCENT : Ink.BODY;
      return v < 0.52 - a * 0.08 && Math.abs(Math.sin((v + a * 0.3) * 13)) < 0.24 && a > 0.16 ? tip + DIM : tip;
    };
    const skin: Paint = (u, v) => {
      const ray = Math.atan2(v + 0.08, Math.abs(u) + 0.02);
      return v > 0.6 - Math.abs(u) * 0.1
        ? Ink.BODY
        : Math.abs(Math.sin(ray * 5.2)) < 0.14
          ? Ink.ACCENT + DIM
          : undefined;
    };
    const look: Look =
      name === "batWing"
        ? { ink: Ink.ACCENT, paint: skin }
        : name === "birdWing"
          ? { ink: Ink.BODY, paint: feathers }
          : {
              ink: Ink.PALE,
              light: 0.15,
              paint: (u, v) => (Math.abs(Math.sin(v * 14 + u * 9)) < 0.16 ? Ink.PALE + DIM : undefined),
            };
    flatPart(b, j.turn(x * 28, 0, x * flap), name, k, k, look, x, 0.9);
  });
}
