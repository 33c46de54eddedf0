import type { Build, Places, Spot } from "../creature/kit";
import { DIM, Ink, type Look, type Paint, type Sculpt, Skin } from "../sculpt";
import { add, dot, Joint, len, lerp, mix, mul, norm, sub, type V3 } from "../vec";
import { BELOW, CLOTH, LEGS, SECOND, SKIN, THIRD, TOPS } from "./clothes";
import { addHair } from "./hair";
import { type Grip, takePose } from "./poses";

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

/** Where the knee of a leg of this length is: it gives way forwards and outwards. */
function kneeOf(hip: V3, ankle: V3, length: number, side: number): V3 {
  const span = sub(ankle, hip);
  const way: V3 = [side * 0.8, 0.2, 0.7];
  const aside = norm(sub(way, mul(norm(span), dot(way, norm(span)))));
  return add(mix(hip, ankle, 0.5), mul(aside, Math.sqrt(Math.max(0.2, (length ** 2 - len(span) ** 2) / 4))));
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
  const pose = takePose(p.pose, now.phase);
  const top = TOPS[p.top]!;
  const below = BELOW[p.legs]!;
  const skirted = top.hem ?? below.skirt?.[0];
  // In a long skirt the feet stay together, and on the ground.
  const isHobbled = !!skirted && skirted > 0.6;
  const hips = add([0, leg, 0], mul(pose.hips, leg * (isHobbled ? 0.2 : 1)));
  const [turned, bowed, leaning] = pose.trunk;
  // All above the hips is built as if the person stood straight.
  const upper = root.move(hips).turn(turned, -bowed, -leaning).move([0, -leg, 0]);
  const chest: V3 = [0, leg + body * 0.78 + breath, 0.3];
  const shoes = p.shoes;
  for (const x of [1, -1]) {
    const [out, lifted, forward] = isHobbled ? [0.14, 0, 0] : x > 0 ? pose.left : pose.right;
    const hip = add(hips, [x * hipW * 0.5, 0, 0]);
    const foot: V3 = [x * (out * leg + (w - 6.2) * 0.5), lifted * leg, forward * leg];
    const ankle: V3 = [foot[0], foot[1] + 3, foot[2] - 0.4];
    const knee = kneeOf(hip, ankle, isHobbled ? 0 : leg - 3, x);
    const group = s.newGroup();
    const thick = (below.wide ?? 1) * p.wide;
    const ink = below.ink ?? LEGS;
    const cloth =
      (from: number, to: number): Paint =>
      (_u, _v, q) =>
        below.to === 1 || lerp(from, to, (q + 1) / 2) < below.to ? ink : SKIN;
    s.limb(root, hip, knee, 3.5 * thick, 2.7 * thick, { ink, group, melt: 1, paint: cloth(0, 0.5) });
    s.limb(root, knee, ankle, 2.7 * thick, (below.wide ?? 1) > 1.1 ? 2.7 : 1.9 * p.wide ** 0.5, {
      ink,
      group,
      melt: 1,
      paint: cloth(0.5, 1),
    });
    const sole = s.newGroup();
    const shoe: Look = { ink: shoes === "bare" || shoes === "sandals" ? SKIN : THIRD, group: sole, melt: 0.8 };
    const heel = shoes === "heels" ? 1.3 : 0;
    s.ball(
      root.move(foot).turn(x * (12 + out * 60), lifted > 0.2 ? Math.sign(forward) * 45 : 0),
      [x * 0.2, 1.6 + heel * 0.3, 1.7],
      [2.2, 1.6, 3.7],
      {
        ...shoe,
        paint: (_u, v) =>
          shoes === "sneakers" && v < -0.35 ? Ink.BONE : shoes === "sandals" && v > 0 ? THIRD : undefined,
      },
    );
    if (shoes === "boots" || shoes === "high") {
      s.limb(root, ankle, mix(ankle, knee, shoes === "high" ? 0.8 : 0.4), 2.3 * p.wide, 2.75 * p.wide, shoe);
    } else if (heel) {
      s.limb(root, add(foot, [0, 2.4, -1]), add(foot, [0, 0.3, -1.2]), 0.7, 0.5, shoe);
    }
  }

  const trunk = s.newGroup();
  const skin = top.skin ?? Skin.SOFT;
  const cloth: Look = { ink: top.ink ?? CLOTH, group: trunk, melt: 2.6, paint: top.paint, skin };
  const waist: V3 = [0, leg + body * 0.3, 0.2];
  s.limb(upper, waist, chest, w * (p.woman ? 0.74 : 0.9), chestW * 0.86, cloth);
  s.ball(upper, [0, chest[1] + body * 0.03, 0.2], [chestW * 1.2, 4.2, w * 0.74], {
    ...cloth,
    paint: top.paint && ((u, v, q, _f) => top.paint!(u, v, 0.55 + v * 0.4, q)),
  });
  s.ball(root, add(hips, [0, 0.6, 0]), [hipW * 1.04, 4, w * 0.84], {
    ink: top.hem || p.top === "swimsuit" ? (top.ink ?? CLOTH) : (below.ink ?? LEGS),
    group: top.hem ? trunk : undefined,
    melt: 2,
  });
  if (skirted) {
    const flare = top.hem ? (top.flare ?? 0) : below.skirt![1];
    const ink = top.hem ? CLOTH : LEGS;
    const low = Math.max(1, hips[1] - leg * skirted + 1);
    const g = s.newGroup();
    const wide = hipW * (1.08 + flare * 0.72) + (isHobbled ? 0 : Math.max(0, pose.left[0] + pose.right[0] - 0.6) * 5);
    for (let i = 0; i <= 7; i++) {
      const q = i / 7;
      const r = lerp(wide, hipW * 0.98, q ** 0.8);
      const open = p.top === "coat";
      s.ball(
        root,
        [hips[0] + (1 - q) ** 2 * leaning * 0.3, lerp(low, hips[1] + 1.4, q), hips[2]],
        [r, 1.8 + q * 1.6, r * 0.84],
        {
          ink: i === 0 ? (top.hem ? SECOND : ink) : ink,
          group: g,
          melt: 2.6,
          paint: (u, _v, h) =>
            open && h > 0.5 && Math.abs(u) < 0.2
              ? LEGS + DIM
              : Math.abs(Math.sin(Math.atan2(u, h) * 5)) < 0.13
                ? ink + DIM
                : undefined,
        },
      );
    }
  } else if (p.top !== "bare" && p.top !== "swimsuit") {
    s.ring(upper, [0, leg + 3.2, 0], hipW * 0.82, 1.1, { ink: SECOND });
  }

  const hands: Spot[] = [];
  const reach = 19.5 * lerp(1, 0.72, child);
  for (const [i, [e, h, grip, tip = 0]] of pose.arms.entries()) {
    const x = i === 0 ? 1 : -1;
    const at = (q: V3): V3 =>
      upper.at([
        x * (chestW * 1.08 + q[0] * reach),
        chest[1] + body * 0.06 + q[1] * reach + breath * 0.4,
        q[2] * reach,
      ]);
    const shoulder = at([0, 0, 0]);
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
    hand(s, palm, along, x, grip, lerp(1.18, 1, child), SKIN);
    hands.push({ j: root.move(palm).turn(x * 14, 0, x * tip), r: 5 });
  }

  const r = lerp(8.7, 9.8, child);
  const neckTop: V3 = [0, chest[1] + 4.4, 0.4];
  s.limb(upper, [0, chest[1] + 1, 0], neckTop, 2.5, 2.2, { ink: SKIN });
  const head = upper
    .move([neckTop[0], neckTop[1] + r * 0.82, 0.9])
    .turn(now.look - turned, bowed * 0.85 - 1, pose.tilt + leaning * 0.3);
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
    neck: { j: upper.move([0, chest[1] + 3.4, 0.2]), r: 4.4 * p.wide },
    back: [0.95, 0.6, 0.2, -0.2].map((q) => ({
      j: upper.move([0, lerp(leg, chest[1], q), -w * 0.8]).turn(0, 84),
      r: w,
    })),
    chest: { j: upper.move([0, chest[1] - body * 0.24, w * 0.86]).turn(0, -90), r: w * 0.62 },
    shoulders: [1, -1].map((x) => ({ j: upper.move([x * chestW * 0.8, chest[1] + 2.6, -w * 0.4]), r: w })),
    hands,
    shell: { j: upper.move([0, leg + body * 0.44, -w * 0.9]).turn(0, 84), r: [w * 1.1, w * 0.62, body * 0.5] },
    bulk: w,
  };
}
