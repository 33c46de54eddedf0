import { DIM, Ink, type Look, type Paint } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { addEars, addHorns } from "../ears";
import { addFace, addHead } from "../heads";
import { both, type Build, fromBehind, type Places, type Spot } from "../kit";
import { coat, type MarksName } from "../marks";
import { addTail } from "../tails";

const { BODY, ACCENT, DARK, TRIM } = Ink;

/** Half width, half height and half depth, full grown. */
const SHAPES = {
  locker: [9.4, 16, 7.6],
  chest: [13, 8, 9],
  can: [9.6, 10.5, 9.6],
  slab: [10, 14, 2.6],
  wheel: [12.5, 12.5, 4],
  envelope: [13, 8.6, 1.8],
  pillow: [12.5, 9, 5],
  mitten: [9, 11, 5.4],
  hive: [11, 12, 11],
  post: [6, 17, 6],
  ball: [11, 11, 11],
} satisfies Record<string, V3>;

export type ObjectName = keyof typeof SHAPES;

/** Lids, doors and borders of what would else be a bare block. */
const FITTINGS: Partial<Record<ObjectName, Paint>> = {
  chest: (u, v) => (Math.abs(Math.abs(u) - 0.78) < 0.09 ? TRIM : v > 0.62 ? ACCENT : undefined),
  locker: (u, v, w) =>
    v > 0.82
      ? ACCENT
      : Math.abs(v + 0.22) < 0.03
        ? DARK
        : w > 0.8 && Math.abs(u - 0.6) < 0.1 && v < -0.32 && v > -0.62
          ? TRIM
          : undefined,
  slab: (u, v) => (Math.abs(u) > 0.8 || Math.abs(v) > 0.86 ? ACCENT : undefined),
};

/** Everyday things that woke up: a shape with a face, and limbs if it has feet. */
export function object(b: Build, name: ObjectName): Places {
  const { s, d, now, youth } = b;
  const small = lerp(1, 0.74, youth);
  const [w, h, z] = SHAPES[name].map(
    (v, i) => v * (i === 1 ? lerp(1, 0.66, youth) : small) * (i === 1 ? 1 : d.girth),
  ) as unknown as V3;
  const hover = d.feet === "none";
  const leg = hover ? 5 + now.breath * 1.1 : name === "post" ? 0 : lerp(5.5, 3, youth);
  const root = new Joint([0, leg + h + now.breath * 0.3, 0]).turn(fromBehind(b) ? 10 : now.look + 4);
  const g = s.newGroup();
  const fur = coat(d.marks as MarksName, "trunk", "none");
  const look: Look = { group: g, paint: fur };
  let front: V3 = [w, h, z];
  switch (name) {
    case "can":
      s.drum(root, [0, 0, 0], w, h, w, h * 0.1, look);
      both((y) => s.ring(root, [0, y * h * 0.9, 0], w * 0.96, 1.1, { ink: TRIM }));
      break;
    case "wheel":
      s.drum(root.turn(0, 90), [0, 0, 0], w, z, w, 1, {
        ...look,
        paint: (u, v, q, f) => (Math.abs(v) < 0.86 && Math.hypot(u, q) > 0.95 ? TRIM : fur(u, q, v, f)),
      });
      front = [w * 1.4, h * 1.4, z * 1.05];
      break;
    case "pillow":
      s.ball(root, [0, 0, 0], [w * 0.94, h * 0.9, z * 1.15], { ...look, melt: 2 });
      for (const [x, y] of [
        [-1, -1],
        [1, -1],
        [-1, 1],
        [1, 1],
      ]) {
        s.limb(root, [x * w * 0.5, y * h * 0.5, 0], [x * w * 1.02, y * h * 1.0, 0], z * 0.8, z * 0.2, {
          ...look,
          melt: 2,
        });
      }
      break;
    case "mitten":
      s.ball(root, [0, h * 0.2, 0], [w, h * 0.8, z], { ...look, melt: 3 });
      s.limb(root, [w * 0.5, -h * 0.1, 0], [w * 1.3, h * 0.45, 0], w * 0.36, w * 0.32, { ...look, melt: 2 });
      s.drum(root, [0, -h * 0.72, 0], w * 0.86, h * 0.26, w * 0.82, 1.2, {
        ink: ACCENT,
        paint: (u) => (Math.sin(u * 12) > 0.4 ? ACCENT + DIM : undefined),
      });
      break;
    case "hive":
      for (let i = 0; i < 6; i++) {
        const k = [0.86, 1, 0.98, 0.84, 0.62, 0.34][i];
        s.ring(root, [0, h * (-0.78 + i * 0.34), 0], w * k * 0.74, h * 0.21, {
          ...look,
          paint: (u, _v, q) => (Math.sin(Math.atan2(u, q) * 22) > 0.7 ? BODY + DIM : undefined),
        });
      }
      s.ball(root, [0, -h * 0.1, 0], [w * 0.74, h * 0.8, w * 0.74], {});
      front = [w * 1.04, h, w * 1.04];
      break;
    case "envelope":
      s.block(root, [0, 0, 0], [w, h, z], 0.5, {
        ...look,
        paint: (u, v) =>
          v > 0 && Math.abs(v - 1 + (1 - Math.abs(u)) * 0.9) < 0.1
            ? BODY + DIM
            : Math.abs(u) > 0.94 || Math.abs(v) > 0.92
              ? ACCENT
              : undefined,
      });
      s.ball(root, [0, h * 0.14, z], [h * 0.24, h * 0.24, 0.8], { ink: TRIM });
      front = [w * 1.5, h * 1.5, z * 1.04];
      break;
    case "post":
      s.drum(root, [0, 0, 0], w * 1.05, h, w * 0.9, 0.6, {
        group: g,
        paint: (u, v, q, f) =>
          fur(u, v, q, f) ?? (Math.abs(Math.sin(u * 5 + Math.sin(v * 4))) < 0.16 ? BODY + DIM : undefined),
      });
      front = [w * 1.35, h, w];
      break;
    case "ball":
      s.ball(root, [0, 0, 0], [w, h, z], look);
      break;
    default:
      s.block(root, [0, 0, 0], [w, h, z], name === "slab" ? 0.8 : Math.min(w, h, z) * 0.24, {
        ...look,
        paint: (u, v, q, f) =>
          FITTINGS[name]?.(u, v, q, f) ?? (q > 0.8 && Math.abs(u) < 0.7 && v > -0.4 ? undefined : fur(u, v, q, f)),
      });
      front = [w * 1.5, h * 1.5, z * 1.04];
  }
  const up = name === "post" ? 0.62 : name === "locker" || name === "slab" ? 0.3 : name === "envelope" ? -0.3 : 0.1;
  const eye = Math.min(w, h, 10) * (name === "post" ? 0.7 : 0.62);
  let crown = root.move([0, h, 0]);
  let faceAt = root.move([0, h * up, 0]);
  if (d.head === "orb" || d.head === "cyclops") {
    addFace(b, faceAt, front, 0, eye, undefined, name === "post" ? 0.34 : front[0] > w * 1.2 ? 0.28 : 0.38);
    addEars(b, crown.move([0, -w * 0.6, 0]), w * 0.7);
    addHorns(b, crown.move([0, -w * 0.6, 0]), w * 0.7, 0.9);
  } else {
    // Somebody lives in it and looks out at the top.
    const r = Math.max(7, Math.min(w, 9) * 0.92);
    const made = addHead(b, root.move([0, h + r * 0.55, 0]).turn(fromBehind(b) ? now.look - 10 : 0, -3), r);
    addEars(b, made.j, made.r);
    addHorns(b, made.j, made.r, made.skull[1]);
    crown = made.crown;
    faceAt = made.j;
  }
  const feet: Spot[] = [];
  const hands: Spot[] = [];
  const limb = 1.7 * Math.sqrt(small);
  if (!hover && name !== "post") {
    both((x) => {
      const f: V3 = [x * w * 0.5, 0, z * 0.1];
      s.limb(new Joint(), [f[0], leg + 1, f[2]], [f[0], 1.6, f[2]], limb, limb, { ink: DARK });
      s.ball(new Joint(), [f[0], 1.5, f[2] + 1.2], [limb * 1.5, 1.6, limb * 2], { ink: ACCENT });
      feet.push({ j: new Joint(f), r: 3.4 });
    });
  }
  if (d.pose !== "plain") {
    both((x) => {
      const lift = { cheer: 0.8, wave: x > 0 ? 0.85 : -0.3, ready: x > 0 ? 0.4 : -0.25, hold: 0 }[d.pose] ?? -0.35;
      const out = d.pose === "hold" ? 0.9 : 1.35;
      const hand: V3 = [
        x * (w * out + 1.5),
        Math.min(h, 12) * lift + now.breath * 0.5 * x,
        z * (d.pose === "hold" ? 1.2 : 0.2) + 1,
      ];
      s.flow(
        root,
        [
          [x * w * 0.9, Math.min(h, 12) * 0.15, 0, limb],
          [x * (w * 1.1 + 1.6), Math.min(h, 12) * (lift * 0.4), z * 0.4, limb * 0.9],
          [...hand, limb * 0.9],
        ],
        { ink: name === "post" ? BODY : DARK },
        2,
      );
      s.ball(root, hand, limb * 1.5, { ink: name === "post" ? BODY : ACCENT });
      hands.push({ j: root.move(hand).turn(x * 20, 0, x * 10), r: 5 });
    });
  }
  const tail =
    d.tail === "none" ? undefined : addTail(b, new Joint(root.at([0, -h * 0.6, -z])).turn(140), Math.min(w, 8));
  return {
    head: { j: faceAt, r: Math.min(w, 9) },
    crown: { j: crown, r: Math.min(w, 8) },
    neck: { j: root.move([0, d.head === "orb" ? -h * 0.55 : h, 0]), r: Math.max(w, z) * 1.05 },
    back: [0.8, 0.4, 0, -0.4].map((q) => ({ j: root.move([0, h * q, -z]).turn(0, 85), r: Math.min(w, 8) })),
    chest: { j: root.move([0, -h * 0.62, z]).turn(0, -90), r: w * 0.5 },
    shoulders: [1, -1].map((x) => ({ j: root.move([x * w * 0.8, h * 0.6, -z * 0.5]), r: Math.min(w, 9) })),
    ...(hands.length > 0 ? { hands } : {}),
    ...(feet.length > 0 ? { feet } : {}),
    ...(tail ? { tail: { j: tail, r: 5 } } : {}),
    shell: { j: root, r: [w, h, z] },
    bulk: Math.min(w, 9),
  };
}
