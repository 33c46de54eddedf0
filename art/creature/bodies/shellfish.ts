import { DIM, Ink, type Look, type Paint, Skin } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { addEars, addHorns } from "../ears";
import { addFace, addHead } from "../heads";
import { both, type Build, fromBehind, flat, type Places } from "../kit";
import { coat, type MarksName } from "../marks";

const { BODY, PALE, ACCENT, TRIM } = Ink;

/** Broad shell, eyes on stalks and two claws, one or both of them great. */
export function crab(b: Build, fiddler = false): Places {
  const { s, d, now, youth } = b;
  const root = new Joint();
  const wide = lerp(14, 9.5, youth) * d.girth;
  const high = wide * 0.62;
  const y = lerp(9, 6, youth) + now.breath * 0.5;
  const face = root.move([0, y, 0]).turn(fromBehind(b) ? now.look - 4 : now.look * 0.6);
  const trunk = s.newGroup();
  const fur = coat(d.marks as MarksName, "trunk", "none");
  s.ball(face, [0, 0, 0], [wide, high, wide * 0.78], {
    group: trunk,
    paint: (u, v, w, f) => (v < -0.2 ? PALE : fur(u, v, w, f)),
  });
  both((x) => {
    [0.5, -0.1, -0.7].forEach((z, i) => {
      const group = s.newGroup();
      const knee: V3 = [x * wide * (1.38 - i * 0.05), y + 2.5 - i, z * wide];
      s.limb(root, [x * wide * 0.7, y - 1, z * wide * 0.8], knee, 2, 1.6, { group });
      s.limb(root, knee, [x * wide * (1.62 - i * 0.08), 0.8, z * wide * 1.15], 1.6, 0.5, { ink: ACCENT, group });
    });
    const k = wide * lerp(0.46, 0.36, youth) * (fiddler ? (x > 0 ? 1.35 : 0.6) : 1);
    const wrist: V3 = [
      x * wide * (fiddler && x > 0 ? 1.62 : 1.28),
      y + high * (fiddler && x > 0 ? 0.8 : 0.4) + x * now.breath * 0.7,
      wide * 0.72,
    ];
    s.limb(root, [x * wide * 0.75, y, wide * 0.4], wrist, 2.2, 2.4);
    addClaw(b, root.move(wrist).turn(x * -12, 30, x * -12), k, x);
    const stalk: V3 = [x * wide * 0.4, high * lerp(1.4, 1.22, youth), wide * 0.5];
    const ball = s.newGroup();
    const r = wide * lerp(0.23, 0.29, youth);
    s.limb(face, [x * wide * 0.28, high * 0.6, wide * 0.4], stalk, r * 0.6, r * 0.6, {});
    s.ball(face, stalk, r * 1.25, { group: ball, ink: BODY });
    s.eye(face, [stalk[0], stalk[1], stalk[2] + r], [x * 0.2, 0, 1], x, r * 1.65 * d.eyeSize, d.eyes, ball);
  });
  s.mark(face, [0, -high * 0.05, wide * 0.78], [0, 0, 1], d.mouth, trunk);
  return {
    head: { j: face, r: wide * 0.55 },
    crown: { j: face.move([0, high * 0.95, -wide * 0.1]), r: wide * 0.5 },
    back: [0.15, -0.15, -0.42, -0.66].map((k) => ({
      j: face.move([0, high * Math.sqrt(1 - k * k * 1.3), wide * k]).turn(0, 10),
      r: wide * 0.5,
    })),
    shell: { j: face.move([0, high * 0.2, -wide * 0.15]), r: [wide * 0.95, high * 1.1, wide * 0.72] },
    bulk: wide * 0.55,
  };
}

/** A pincer from the wrist, opening upwards. */
export function addClaw(b: Build, hand: Joint, k: number, x: number): void {
  const { s } = b;
  const claw = s.newGroup();
  s.ball(hand, [0, k * 0.5, 0], [k * 0.95, k, k * 0.7], { ink: ACCENT, group: claw, melt: 2 });
  s.flow(
    hand,
    [
      [x * k * 0.5, k, 0, k * 0.46],
      [x * k * 0.75, k * 1.8, 0, k * 0.32],
      [x * k * 0.05, k * 2.4, 0, k * 0.08],
    ],
    { ink: ACCENT, group: claw },
    2,
  );
  s.flow(
    hand,
    [
      [-x * k * 0.5, k * 0.9, 0, k * 0.3],
      [-x * k * 0.7, k * 1.5, 0, k * 0.22],
      [-x * k * 0.3, k * 2, 0, k * 0.06],
    ],
    { ink: PALE },
    2,
  );
}

/** Long and jointed, claws in front, a fan behind. */
export function lobster(b: Build): Places {
  const { s, d, now, youth } = b;
  const root = new Joint();
  const fat = lerp(6.6, 6, youth) * d.girth;
  const k = lerp(1, 0.62, youth);
  const y = 5 + now.breath * 0.4;
  const fur = coat(d.marks as MarksName, "trunk", "none");
  const plate: Paint = (u, v, w, f) => (v < -0.3 ? PALE : fur(u, v, w, f));
  const back: V3[] = [];
  for (let i = 5; i >= 0; i--) {
    const at: V3 = [0, y + fat * 0.3 + Math.sin(i * 0.55) * 5 * k, 4 - i * 6 * k];
    const r = fat * (1 - i * 0.09);
    s.ball(root, at, [r, r * 0.86, r * 0.8], { paint: plate });
    back.unshift([0, at[1] + r * 0.8, at[2]]);
  }
  const end = root.move([0, y + fat * 0.4 + Math.sin(2.8) * 5 * k, 4 - 33 * k]);
  for (const a of [-50, -18, 18, 50]) {
    flat(b, end.turn(a).turn(0, -96), "petal", fat * 1.3, fat * 1.9, { ink: ACCENT });
  }
  both((x) => {
    for (const z of [2, -3, -8]) {
      const g = s.newGroup();
      s.limb(root, [x * fat * 0.6, y, z * k], [x * fat * 1.5, y + 1.5, z * k + 1], 1.3, 1.1, { ink: ACCENT, group: g });
      s.limb(root, [x * fat * 1.5, y + 1.5, z * k + 1], [x * fat * 1.8, 0.6, z * k + 2], 1.1, 0.4, {
        ink: ACCENT,
        group: g,
      });
    }
    const wrist: V3 = [x * fat * 1.9, y + x * now.breath * 0.6, 11 * k + 5];
    s.limb(root, [x * fat * 0.7, y, 6 * k], wrist, 2, 2.2);
    addClaw(b, root.move(wrist).turn(x * 10, -72, x * -18), fat * lerp(0.72, 0.6, youth), x);
    s.flow(
      root,
      [
        [x * 2, y + fat * 2.8, 8 * k, 0.7],
        [x * 5, y + fat * 4, 10 * k, 0.6],
        [x * 9, y + fat * 4.4 + now.breath, 2, 0.4],
      ],
      { ink: ACCENT },
      3,
    );
  });
  const r = fat * 1.22;
  s.limb(root, [0, y + 2, 3], [0, y + fat * 1.5, 7 * k + 2], fat, fat * 0.8);
  const face = root.move([0, y + fat * 1.9, 7 * k + 2]).turn(now.look, -2);
  s.ball(face, [0, 0, 0], [r, r * 0.9, r], { paint: plate });
  addFace(b, face, [r, r * 0.9, r], 0.16, r * 0.6);
  return {
    head: { j: face, r },
    crown: { j: face.move([0, r * 0.86, 0]), r },
    neck: { j: face.move([0, 0, -r * 0.6]).turn(0, -90), r: r * 1.05 },
    back: [1, 2, 3, 4].map((i) => ({ j: root.move(back[i]), r: fat * 0.8 })),
    bulk: fat,
  };
}

/** A soft foot below, a house above. */
export function snail(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(11.5, 8, youth) * d.girth;
  const k = lerp(1, 0.7, youth);
  const root = new Joint();
  const g = s.newGroup();
  const soft: Look = { group: g, melt: 3, skin: Skin.GLOSS, paint: (_u, v) => (v < -0.35 ? PALE : undefined) };
  s.flow(
    root,
    [
      [0, 1.6, -19 * k, 1],
      [0, 3, -9 * k, 4.4 * k],
      [0, 3.6, 4 * k, 5.2 * k],
      [0, 8 * k, 11 * k, 4.8 * k],
      [0, 14 * k, 12 * k, 4.6 * k],
    ],
    soft,
    3,
  );
  // Without a shell of its own it carries things low on its back.
  const house = root.move([0, d.tail === "none" ? 7 * k - r : r * 0.95 + 3, -6 * k]).turn(0, -8);
  if (d.tail !== "none") {
    s.ball(house, [0, 0, 0], [r * 0.8, r, r], {
      ink: ACCENT,
      paint: (_u, v, w) => {
        const a = Math.atan2(v, w);
        const t = Math.hypot(v, w) * 5.2 + a;
        return Math.abs(Math.sin(t / 2)) < 0.2 ? ACCENT + DIM : Math.hypot(v, w) < 0.24 ? TRIM : undefined;
      },
    });
  }
  const headR = lerp(6.4, 7, youth);
  const head = addHead(b, root.move([0, 15 * k + headR * 0.4, 13.5 * k]).turn(now.look, -3), headR);
  addEars(b, head.j, head.r);
  addHorns(b, head.j, head.r, head.skull[1]);
  both((x) => {
    if (d.horns === "none" && d.ears === "none") {
      const tip: V3 = [x * headR * 0.75, headR * 1.75 + now.breath * 0.3, headR * 0.5];
      s.limb(head.j, [x * headR * 0.4, headR * 0.7, headR * 0.2], tip, 1, 0.8, {});
      s.ball(head.j, tip, 1.7, { ink: ACCENT });
    }
  });
  return {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: { j: root.move([0, 11 * k, 12 * k]), r: 5.4 * k },
    back: [0.7, 0.2, -0.3, -0.75].map((q) => ({
      j: house.move([0, r * Math.sqrt(1 - q * q), r * q]).turn(0, d.tail === "none" ? 0 : q * -50),
      r: r * 0.6,
    })),
    shell: { j: root.move([0, r * 0.7, -7 * k]), r: [r * 0.9, r, r] },
    bulk: r * 0.6,
  };
}
