import { ramp } from "../color";
import { finish, SLOT } from "../creature/finish";
import { shape } from "../creature/shapes";
import { Pixels } from "../pixels";
import { cameraAxes, render } from "../render";
import { DIM, Ink, type Look, Sculpt, seenBounds } from "../sculpt";
import { Joint, type V3 } from "../vec";

export type HairName = "short" | "spiky" | "bob" | "long" | "tail" | "buns" | "bald" | "curls";
export type HatName = "none" | "cap" | "hood" | "wide" | "band" | "helmet" | "beanie" | "crown";
export type CutName = "jacket" | "coat" | "dress" | "vest" | "robe" | "armour";

/** A trainer: who they are, in clothes. */
export interface Person {
  name: string;
  skin: number;
  hairColor: number;
  hair: HairName;
  hat: HatName;
  cut: CutName;
  main: number;
  second: number;
  legs: number;
  eyes: string;
  /** 1 for a grown-up; less for a child. */
  tall: number;
  wide: number;
  pose: "ready" | "throw" | "crossed" | "proud";
}

/** The inks of a creature's palette put to use on a person. */
const CLOTH = Ink.BODY;
const SKIN = Ink.PALE;
const TRIM = Ink.ACCENT;
const TROUSER = Ink.DARK;
const HAIR = Ink.GLOW + 0;

function sculptPerson(p: Person, facing: number, back: boolean, phase: number): Sculpt {
  const s = new Sculpt();
  const root = new Joint();
  const breath = Math.sin(phase * Math.PI * 2) * 0.35;
  const leg = 25 * p.tall;
  const body = 17 * (0.4 + 0.6 * p.tall);
  const w = 6.6 * p.wide;
  const skirt = p.cut === "dress" || p.cut === "robe" || p.cut === "coat";
  for (const x of [-1, 1]) {
    const g = s.newGroup();
    const step = x * 1.2;
    s.limb(root, [x * w * 0.5, leg, 0], [x * w * 0.72, leg * 0.45, step * 0.6], 3.7 * p.wide, 3, {
      ink: TROUSER,
      group: g,
    });
    s.limb(root, [x * w * 0.72, leg * 0.45, step * 0.6], [x * w * 0.8, 3, step], 3, 2.6, { ink: TROUSER, group: g });
    s.ball(root, [x * w * 0.84, 1.9, step + 1.9], [2.9, 2.1, 4.6], { ink: TRIM });
  }
  const trunk = s.newGroup();
  const y = leg + breath;
  const opening: Look["paint"] = (u, v, _w, front) =>
    p.cut === "jacket" || p.cut === "coat"
      ? front > 0.55 && Math.abs(u) < 0.3
        ? Ink.BONE
        : undefined
      : p.cut === "vest"
        ? Math.abs(u) > 0.62
          ? Ink.BONE
          : undefined
        : p.cut === "armour"
          ? Math.abs(Math.sin(v * 4)) < 0.12
            ? CLOTH + DIM
            : undefined
          : undefined;
  s.limb(root, [0, y + 5.5, 0], [0, y + body * 0.72, 0], w * 0.86, w * 0.98, {
    ink: CLOTH,
    group: trunk,
    melt: 3,
    paint: opening,
  });
  s.ball(root, [0, y + body * 0.82, 0], [w * 1.28, 4.6, w * 0.78], { ink: CLOTH, group: trunk, melt: 3 });
  s.ball(root, [0, y - 0.5, 0], [w * 1.02, 3.6, w * 0.82], { ink: TROUSER });
  if (skirt) {
    // Stacked rounds that widen to a flat hem.
    const low = p.cut === "robe" ? 3 : p.cut === "coat" ? leg * 0.4 : leg * 0.5;
    const wide = p.cut === "coat" ? 1.35 : 1.75;
    const cloth = s.newGroup();
    const rounds = 7;
    for (let i = 0; i <= rounds; i++) {
      const k = i / rounds;
      const r = w * (wide + (0.92 - wide) * k ** 0.8);
      const at = low + (y + 2 - low) * k;
      const folds: Look["paint"] = (u, _v, h) =>
        p.cut === "coat" && h > 0.55 && Math.abs(u) < 0.16
          ? TROUSER
          : Math.abs(Math.sin(Math.atan2(u, h) * 4.5)) < 0.11
            ? (i === 0 ? TRIM : CLOTH) + DIM
            : undefined;
      s.ball(root, [0, at, 0], [r, 1.9 + k * 2, r * 0.84], {
        ink: i === 0 ? TRIM : CLOTH,
        group: cloth,
        melt: 3,
        paint: folds,
      });
    }
  } else {
    s.ball(root, [0, y + 2.2, 0], [w * 1.03, 1.1, w * 0.86], { ink: TRIM });
  }
  const arms: Record<Person["pose"], readonly [V3, V3, V3, V3]> = {
    ready: [
      [-w * 1.9, 0.32, 2],
      [-w * 1.6, -0.06, 6],
      [w * 1.9, 0.32, 2],
      [w * 1.8, -0.1, 5],
    ],
    throw: [
      [-w * 2.2, 0.95, 3],
      [-w * 2.5, 1.55, 6],
      [w * 1.9, 0.3, 0],
      [w * 2.3, -0.05, -2],
    ],
    crossed: [
      [-w * 1.8, 0.36, 3],
      [w * 0.35, 0.42, 9],
      [w * 1.8, 0.36, 3],
      [-w * 0.45, 0.5, 8.4],
    ],
    proud: [
      [-w * 2.25, 0.38, -1],
      [-w * 1.1, 0.06, 2.5],
      [w * 2.2, 0.85, 2],
      [w * 2.6, 1.45, 5],
    ],
  };
  const [elbowR, handR, elbowL, handL] = arms[p.pose];
  for (const [x, elbow, hand] of [
    [-1, elbowR, handR],
    [1, elbowL, handL],
  ] as const) {
    const at = (q: V3): V3 => [q[0], y + body * q[1], q[2]];
    const g = s.newGroup();
    s.limb(root, [x * w * 1.12, y + body * 0.82, 0], at(elbow), 3.1, 2.6, {
      ink: p.cut === "vest" ? SKIN : CLOTH,
      group: g,
    });
    s.limb(root, at(elbow), at(hand), 2.6, 2.2, {
      ink: p.cut === "vest" ? SKIN : CLOTH,
      group: g,
      paint: (_u, _v, h) => (h > 0.55 ? TRIM : undefined),
    });
    s.ball(root, at(hand), 2.7, { ink: SKIN });
  }

  const r = 8.6 + (1 - p.tall) * 2;
  const head = root.move([0, y + body + r * 0.95, 0.6]).turn(facing);
  s.limb(root, [0, y + body * 0.9, 0], [0, y + body + 3, 0.3], 2.6, 2.4, { ink: SKIN });
  const skull = s.newGroup();
  s.ball(head, [0, 0, 0], [r * 0.94, r, r * 0.94], { ink: SKIN, group: skull });
  for (const x of [-1, 1]) {
    s.ball(head, [x * r * 0.93, -r * 0.12, 0], [1.3, 1.9, 1.5], { ink: SKIN });
    s.eye(head, [x * r * 0.4, -r * 0.08, r * 0.85], [x * 0.38, 0, 0.92], x, r * 0.58, p.eyes, skull);
  }
  s.mark(head, [0, -r * 0.55, r * 0.82], [0, 0, 1], "tiny", skull);
  addHair(s, p, head, r);
  addHat(s, p, head, r);
  if (back && p.pose === "throw") {
    s.ball(root, [-w * 2.5, y + body * 1.72, 6], 3, { ink: TRIM });
  }
  return s;
}

function addHair(s: Sculpt, p: Person, j: Joint, r: number): void {
  if (p.hair === "bald") {
    return;
  }
  const group = s.newGroup();
  const look: Look = { ink: HAIR, group, melt: 1.5 };
  // A cap of hair set back from the face, and a fringe.
  s.ball(j, [0, r * 0.2, -r * 0.24], [r * 1.06, r * 0.98, r * 0.98], look);
  for (const [a, b] of [
    [-0.75, -0.5],
    [-0.35, -0.05],
    [0.1, 0.35],
    [0.55, 0.7],
  ]) {
    s.limb(j, [a * r * 0.7, r * 0.78, r * 0.42], [b * r, r * 0.3, r * 0.86], r * 0.28, r * 0.08, look);
  }
  switch (p.hair) {
    case "spiky":
      for (const [x, y, z] of [
        [-0.9, 1.15, 0.2],
        [-0.3, 1.6, 0],
        [0.4, 1.5, -0.1],
        [0.95, 1.05, -0.2],
        [0, 1.2, -1.1],
        [-0.8, 0.5, -1.1],
        [0.8, 0.4, -1.15],
      ]) {
        s.spike(j, [x * r * 0.5, y * r * 0.5, z * r * 0.5], [x * r, y * r, z * r], r * 0.42, look);
      }
      break;
    case "bob":
      for (const x of [-1, 1]) {
        s.ball(j, [x * r * 0.84, -r * 0.28, -r * 0.12], [r * 0.36, r * 0.72, r * 0.6], look);
      }
      s.ball(j, [0, -r * 0.2, -r * 0.62], [r * 0.85, r * 0.75, r * 0.45], look);
      break;
    case "long":
      s.limb(j, [0, 0, -r * 0.6], [0, -r * 2.3, -r * 0.95], r * 0.85, r * 0.6, look);
      for (const x of [-1, 1]) {
        s.limb(j, [x * r * 0.85, r * 0.1, 0], [x * r * 0.95, -r * 1.25, r * 0.1], r * 0.3, r * 0.14, look);
      }
      break;
    case "tail":
      s.tube(
        j,
        [
          [0, r * 0.6, -r * 0.9],
          [r * 0.3, r * 0.5, -r * 1.7],
          [r * 0.7, -r * 0.6, -r * 2.1],
          [r * 0.6, -r * 1.6, -r * 1.7],
        ],
        r * 0.42,
        r * 0.12,
        look,
      );
      break;
    case "buns":
      for (const x of [-1, 1]) {
        s.ball(j, [x * r * 0.82, r * 0.95, -r * 0.2], r * 0.46, { ink: HAIR });
      }
      break;
    case "curls":
      for (let i = 0; i < 12; i++) {
        const a = (i / 12) * Math.PI * 2;
        s.ball(
          j,
          [Math.cos(a) * r * 0.95, r * 0.35 + Math.sin(a * 2) * r * 0.3, -r * 0.25 + Math.sin(a) * r * 0.72],
          r * 0.42,
          look,
        );
      }
      break;
    default:
  }
}

function addHat(s: Sculpt, p: Person, j: Joint, r: number): void {
  const cap: Look = { ink: TRIM };
  switch (p.hat) {
    case "cap":
      s.ball(j, [0, r * 0.5, -r * 0.08], [r * 1.12, r * 0.72, r * 1.1], {
        ink: TRIM,
        paint: (_u, v, w) => (v < -0.35 ? TRIM + DIM : w > 0.72 && v > 0 ? Ink.BONE : undefined),
      });
      s.ball(j, [0, r * 0.4, r * 0.95], [r * 0.78, r * 0.14, r * 0.62], cap);
      break;
    case "beanie":
      s.ball(j, [0, r * 0.52, -r * 0.1], [r * 1.14, r * 0.8, r * 1.1], {
        ink: TRIM,
        paint: (_u, v) => (v < -0.1 ? Ink.BONE : undefined),
      });
      s.ball(j, [0, r * 1.42, -r * 0.1], r * 0.26, { ink: Ink.BONE });
      break;
    case "hood":
      s.ball(j, [0, r * 0.14, -r * 0.34], [r * 1.26, r * 1.26, r * 1.12], { ink: CLOTH });
      break;
    case "wide":
      s.ball(j, [0, r * 0.52, 0], [r * 1.9, r * 0.16, r * 1.8], cap);
      s.ball(j, [0, r * 0.72, -r * 0.05], [r * 0.98, r * 0.72, r * 0.95], {
        ink: TRIM,
        paint: (_u, v) => (v < 0.1 ? Ink.BONE : undefined),
      });
      break;
    case "band":
      s.ball(j, [0, r * 0.42, -r * 0.04], [r * 1.12, r * 0.2, r * 1.06], cap);
      break;
    case "helmet":
      s.ball(j, [0, r * 0.3, -r * 0.1], [r * 1.2, r * 1.0, r * 1.14], {
        ink: TRIM,
        paint: (u, v, w) => (w > 0.5 && v < 0.2 ? Ink.DARK : Math.abs(u) < 0.12 ? Ink.BONE : undefined),
      });
      break;
    case "crown":
      for (let i = 0; i < 7; i++) {
        const a = (i / 7) * Math.PI * 2;
        s.blade(
          new Joint(j.at([Math.cos(a) * r * 0.78, r * 0.72, Math.sin(a) * r * 0.78]), j.x, j.y, j.z).turn(
            90 - (a * 180) / Math.PI,
          ),
          shape("leaf", r * 0.7, r * 0.75),
          0.8,
          { ink: TRIM },
        );
      }
      break;
    default:
  }
}

/** The person's colours in the places where a creature keeps its own. */
function wardrobe(p: Person): number[] {
  const colors: number[] = new Array(SLOT.count).fill(0);
  const put = (ink: Ink, color: number, contrast = 1) =>
    ramp(color, contrast).forEach((c, t) => (colors[SLOT.ink(ink, t)] = c));
  put(CLOTH, p.main);
  put(SKIN, p.skin, 0.75);
  put(TRIM, p.second);
  put(TROUSER, p.legs, 0.85);
  put(Ink.BONE, 0xf0ece4);
  put(Ink.GLOW, p.hairColor);
  colors[SLOT.white] = 0xfcfcfa;
  colors[SLOT.black] = 0x1c1824;
  colors[SLOT.iris] = 0x5878a8;
  colors[SLOT.irisDark] = 0x385078;
  return colors;
}

/** Draws a trainer as a foe (`front`) or as the player's own figure (`back`). */
export function drawPerson(p: Person, view: "front" | "back", frames = 1): Pixels[] {
  const yaw = view === "front" ? -24 : 152;
  const axes = cameraAxes(yaw, 6);
  return Array.from({ length: frames }, (_, i) =>
    sculptPerson(p, view === "front" ? 8 : -24, view === "back", i / frames),
  ).map((s, _i, all) => {
    const box = seenBounds(all[0].parts, axes.right, axes.up);
    const scale = Math.min(88 / (box.y1 - box.y0), 90 / (box.x1 - box.x0), 1.42);
    const cam = { yaw, pitch: 6, scale, x: 48 - ((box.x0 + box.x1) / 2) * scale, y: 92 + box.y0 * scale };
    return finish(render(s, cam, 96, 96), s, cam, wardrobe(p), true);
  });
}
