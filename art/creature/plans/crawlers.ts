import { Ink, type Paint } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { type Build, type Places, ring } from "../parts";

/** Broad shell, eyes on stalks and two great claws. */
export function crab(b: Build): Places {
  const { s, t, pose, youth, stage } = b;
  const root = new Joint();
  const wide = lerp(14, 9.5, youth) * t.bulk;
  const high = wide * 0.62;
  const y = lerp(9, 6, youth) + pose.breath * 0.5;
  const face = root.move([0, y, 0]).turn(pose.look * 0.6);
  const trunk = s.newGroup();
  const shell: Paint = (u, v, w) =>
    v < -0.2
      ? Ink.PALE
      : t.coat === "spots" && Math.sin(u * 6) * Math.sin(w * 6) > 0.5
        ? Ink.ACCENT
        : t.coat === "stripes" && Math.sin(w * 8 + u * u * 3) > 0.45
          ? Ink.ACCENT
          : undefined;
  s.ball(face, [0, 0, 0], [wide, high, wide * 0.78], { group: trunk, paint: shell });
  for (const x of [-1, 1]) {
    [0.5, -0.1, -0.7].forEach((z, i) => {
      const knee: V3 = [x * wide * (1.38 - i * 0.05), y + 2.5 - i, z * wide];
      const group = s.newGroup();
      s.limb(root, [x * wide * 0.7, y - 1, z * wide * 0.8], knee, 2, 1.6, { group });
      s.limb(root, knee, [x * wide * (1.62 - i * 0.08), 0.8, z * wide * 1.15], 1.6, 0.5, { ink: Ink.ACCENT, group });
    });
    // One claw always outgrows the other.
    const k = wide * lerp(0.46, 0.36, youth) * (x > 0 && t.kind !== 0 ? 0.72 : 1.08);
    const wrist: V3 = [x * wide * 1.28, y + high * 0.55 + x * pose.breath * 0.7, wide * 0.72];
    const arm = s.newGroup();
    s.limb(root, [x * wide * 0.75, y, wide * 0.4], wrist, 2.2, 2.4, { group: arm });
    const claw = s.newGroup();
    const hand = root.move(wrist).turn(x * -12, 30, x * -12);
    s.ball(hand, [0, k * 0.5, 0], [k * 0.95, k, k * 0.7], { ink: Ink.ACCENT, group: claw, melt: 2 });
    s.tube(
      hand,
      [
        [x * k * 0.5, k, 0],
        [x * k * 0.75, k * 1.8, 0],
        [x * k * 0.05, k * 2.4, 0],
      ],
      k * 0.46,
      k * 0.1,
      { ink: Ink.ACCENT, group: claw, melt: 1 },
    );
    s.tube(
      hand,
      [
        [-x * k * 0.5, k * 0.9, 0],
        [-x * k * 0.7, k * 1.5, 0],
        [-x * k * 0.3, k * 2, 0],
      ],
      k * 0.3,
      k * 0.1,
      { ink: Ink.PALE },
    );
    // Eyes on stalks.
    const stalk: V3 = [x * wide * 0.34, high * lerp(1.5, 1.28, youth), wide * 0.5];
    const ball = s.newGroup();
    const r = wide * lerp(0.2, 0.26, youth);
    s.limb(face, [x * wide * 0.28, high * 0.6, wide * 0.4], stalk, r * 0.6, r * 0.6, {});
    s.ball(face, stalk, r * 1.25, { group: ball, ink: Ink.BODY });
    s.eye(face, [stalk[0], stalk[1], stalk[2] + r], [x * 0.2, 0, 1], x, r * 1.65 * t.eyeSize, t.eyes[stage - 1], ball);
  }
  s.mark(face, [0, -high * 0.05, wide * 0.78], [0, 0, 1], t.mouth, trunk);
  if (stage === 3) {
    ring(7, (a) => {
      if (Math.sin(a) < 0.5) {
        s.spike(
          face,
          [Math.cos(a) * wide * 0.8, high * 0.3, Math.sin(a) * wide * 0.6],
          [Math.cos(a) * wide * 1.15, high * 1.05, Math.sin(a) * wide * 0.95],
          wide * 0.13,
          { ink: Ink.BONE },
        );
      }
    });
  }
  return {
    head: face,
    crown: face.move([0, high * 0.95, -wide * 0.1]),
    headSize: wide * 0.55,
    spine: [0.15, -0.15, -0.42, -0.66].map((k) =>
      face.move([0, high * Math.sqrt(1 - k * k * 1.3), wide * k]).turn(0, 10),
    ),
    shoulders: null,
    neck: null,
    neckSize: wide * 0.6,
    tail: null,
    bulk: wide * 0.55,
    back: { at: face.move([0, high * 0.2, -wide * 0.15]), r: [wide * 0.95, high * 1.1, wide * 0.72] },
  };
}

/** A bell that drifts, trailing feelers. */
export function jelly(b: Build): Places {
  const { s, t, pose, youth, stage } = b;
  const r = lerp(13, 9.5, youth) * t.bulk;
  const long = lerp(22, 9, youth);
  const root = new Joint([0, long + 4 + pose.breath * 1.2, 0]);
  const squash = 1 + pose.breath * 0.05;
  const face = root.turn(pose.look);
  const trunk = s.newGroup();
  const bell: Paint = (u, v, w) =>
    v < -0.1
      ? Ink.PALE
      : t.coat !== "plain" && v > 0.35 && Math.sin(Math.atan2(w, u) * 5) > 0.2
        ? Ink.ACCENT
        : undefined;
  s.ball(face, [0, r * 0.2, 0], [r / squash, r * 0.86 * squash, r / squash], { group: trunk, melt: 3, paint: bell });
  ring(9, (a, i) =>
    s.ball(root, [Math.cos(a) * r * 0.82, -r * 0.35 + (i % 2) * 0.8, Math.sin(a) * r * 0.82], r * 0.3, {
      group: trunk,
      melt: 2,
      ink: Ink.ACCENT,
    }),
  );
  const arms = stage === 1 ? 5 : 7;
  ring(arms, (a, i) => {
    const w = (k: number) => Math.sin(pose.phase * Math.PI * 2 + i * 1.3 + k) * 1.5;
    const x = Math.cos(a) * r * 0.55;
    const z = Math.sin(a) * r * 0.55;
    const l = long * (i % 2 ? 1 : 0.72);
    s.tube(
      root,
      [
        [x, -r * 0.4, z],
        [x * 1.25 + w(0), -r * 0.4 - l * 0.35, z * 1.25],
        [x * 1.1 + w(1), -r * 0.4 - l * 0.7, z * 1.1],
        [x * 1.7 + w(2), -r * 0.4 - l, z * 1.6],
      ],
      r * (i % 2 ? 0.15 : 0.21),
      r * 0.05,
      { ink: i % 2 ? Ink.ACCENT : Ink.BODY },
    );
  });
  const eye = r * lerp(0.52, 0.56, youth) * t.eyeSize;
  for (const x of [-1, 1]) {
    s.eye(face, [x * r * 0.42, r * 0.34, r * 0.86], [x * 0.38, 0, 0.92], x, eye, t.eyes[stage - 1], trunk);
  }
  return {
    head: face.move([0, r * 0.2, 0]),
    crown: root.move([0, r * 1.02, 0]),
    headSize: r * 0.7,
    spine: [0, 1, 2, 3].map((i) => root.move([0, r * (1.02 - i * 0.16), -r * (0.1 + i * 0.25)]).turn(0, 10 + i * 18)),
    shoulders: null,
    neck: null,
    neckSize: r,
    tail: null,
    bulk: r * 0.55,
  };
}
