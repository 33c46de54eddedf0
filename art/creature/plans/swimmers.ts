import { DIM, Ink, type Look, type Paint } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { addHead, type Build, coatPaint, flatPart, type Places } from "../parts";

const finRays: Paint = (u, v) => (v > 0.16 && Math.abs(Math.sin((u / (v + 0.1)) * 7)) < 0.28 ? Ink.PALE : undefined);

/** Coiled on the ground, the front of the body raised. */
export function serpent(b: Build): Places {
  const { s, t, pose, youth } = b;
  const fat = lerp(5.4, 4.6, youth) * t.bulk;
  const wide = lerp(12, 6.4, youth);
  const high = lerp(20, 9, youth);
  const headR = lerp(7.6, 8.6, youth);
  const sway = Math.sin(pose.phase * Math.PI * 2);
  const root = new Joint();
  const bands: Paint = (_u, v, w) =>
    v > -0.2 && t.coat !== "plain" && Math.sin(w * (t.coat === "spots" ? 30 : 17)) > 0.45
      ? Ink.ACCENT
      : v < -0.6
        ? Ink.PALE
        : undefined;
  // Two loops, the smaller one lying on the larger.
  const loop = (r: number, y0: number, y1: number, from: number, to: number, thin: number, thick: number): V3 => {
    const path: V3[] = [];
    for (let i = 0; i <= 12; i++) {
      const a = lerp(from, to, i / 12);
      path.push([Math.cos(a) * r, lerp(y0, y1, i / 12), Math.sin(a) * r * 0.9]);
    }
    s.tube(root, path, thin, thick, { paint: bands, melt: 1 });
    return path[path.length - 1];
  };
  const tail: V3 = [Math.cos(-0.5) * wide, fat * 0.7, Math.sin(-0.5) * wide * 0.9];
  s.tube(
    root,
    [
      tail,
      [tail[0] + 4, fat * 0.8, tail[2] - 3],
      [tail[0] + 8 + sway, fat * 1.7, tail[2] - 3],
      [tail[0] + 9 + sway * 2, fat * 3, tail[2] - 2],
    ],
    fat * 0.62,
    0.5,
    { ink: Ink.BODY, paint: (_u, _v, w) => (w > 0.7 ? Ink.ACCENT : undefined) },
  );
  loop(wide, fat * 0.8, fat, -0.5, Math.PI * 2 - 0.9, fat * 0.7, fat * 1.02);
  const last =
    b.stage === 1
      ? ([0, fat * 1.2, -wide * 0.5] as V3)
      : loop(wide * 0.56, fat * 1.9, fat * 2.5, -1.4, Math.PI * 1.5, fat * 0.95, fat);
  const base = last[1];
  const neck: V3[] = [
    last,
    [0, base + high * 0.25, -wide * 0.35 - 1],
    [sway * 0.4, base + high * 0.55, -2.6],
    [sway * 0.7, base + high * 0.85, 0],
    [sway, base + high * 1.05, 3],
  ];
  s.tube(root, neck, fat, fat * 0.8, {
    melt: 1,
    paint: (u, v, w, front) =>
      front > 0.3
        ? Ink.PALE + (Math.sin(w * 34) > 0.62 ? DIM : 0)
        : t.coat === "stripes" && Math.sin(w * 17) > 0.45
          ? Ink.ACCENT
          : undefined,
  });
  const headAt: V3 = [sway, base + high * 1.05 + headR * 0.35, 4.6];
  if (t.kind === 1) {
    for (const x of [-1, 1]) {
      s.ball(
        root.turn(0, 0, x * 8),
        [sway + x * fat * 1.1, base + high * 0.68, -1.4],
        [fat * 1.25, high * 0.36, fat * 0.42],
        { paint: (u, v, w) => (w > 0 ? (Math.hypot(u, v) < 0.45 ? Ink.ACCENT : Ink.PALE) : undefined) },
      );
    }
  }
  const head = addHead(b, root.move(headAt).turn(pose.look, -4), headR);
  return {
    head: head.middle,
    crown: head.crown,
    headSize: head.size,
    spine: [0.95, 0.72, 0.48, 0.24].map((k) =>
      root.move([0, base + high * k, -fat * 0.7 - (k > 0.8 ? 0 : 2.4)]).turn(0, 65),
    ),
    shoulders: [root.move([fat * 0.7, base + high * 0.7, -2]), root.move([-fat * 0.7, base + high * 0.7, -2])],
    neck: root.move([sway * 0.8, base + high * 0.86, 0]),
    neckSize: fat * 1.25,
    tail: null,
    bulk: fat * 1.35,
  };
}

/** Afloat, seen well from the side. */
export function fish(b: Build): Places {
  const { s, t, pose, youth, stage } = b;
  const round = t.kind === 0;
  const ray = t.kind === 2;
  const long = lerp(round ? 14 : 20, round ? 9.5 : 11, youth);
  const high = (ray ? lerp(5.5, 5, youth) : lerp(round ? 12.5 : 8.5, round ? 9 : 7.4, youth)) * t.bulk;
  const wide = ray ? high * 2 : high * (round ? 0.92 : 0.8);
  const up = 15 + high * 0.5 + pose.breath * 0.9;
  const wave = Math.sin(pose.phase * Math.PI * 2) * 8;
  const root = new Joint([0, up, 0]).turn(-18, 8);
  const trunk = s.newGroup();
  const skin: Look = { group: trunk, melt: 5, paint: coatPaint(t.coat) };
  s.ball(root, [0, 0, long * 0.18], [wide, high, long * 0.85], skin);
  s.limb(root, [0, 0, -long * 0.2], [0, high * 0.1, -long * 1.02], high * 0.72, high * 0.2, {
    ...skin,
    paint: undefined,
  });
  const tailJ = root.move([0, high * 0.1, -long * 1.0]).turn(wave);
  // The tail fin stands upright and opens backwards.
  for (const f of [1, -1]) {
    const j = tailJ.turn(90, 0, 0).turn(0, 0, f > 0 ? 48 : 132);
    flatPart(
      b,
      j,
      f > 0 ? "fin" : "leaf",
      high * 1.7,
      high * lerp(2, 1.4, youth) * (f > 0 ? 1 : 0.8),
      { ink: Ink.ACCENT, paint: finRays },
      1,
      0.9,
    );
  }
  flatPart(
    b,
    root.move([0, high * 0.82, long * 0.2]).turn(90, 0, 24),
    stage > 1 ? "fin" : "leaf",
    high * 1.5,
    high * lerp(1.5, 0.85, youth),
    { ink: Ink.ACCENT, paint: finRays },
    1,
    0.9,
  );
  for (const x of [-1, 1]) {
    const j = root.move([x * wide * 0.86, -high * 0.2, long * 0.25]).turn(x * 30, -20, x * (112 + pose.breath * 8));
    flatPart(
      b,
      j,
      "fan",
      high * (ray ? 2.4 : 1.25),
      high * lerp(ray ? 3.4 : 1.5, ray ? 2 : 1, youth),
      { ink: ray ? Ink.BODY : Ink.ACCENT, paint: finRays },
      x,
      0.9,
    );
    const style = t.eyes[stage - 1];
    const ez = long * 0.66;
    const ex = wide * 0.74;
    s.eye(
      root,
      [x * ex, high * 0.22, ez],
      [x * 0.7, 0.1, 0.6],
      x,
      high * lerp(0.55, 0.62, youth) * t.eyeSize,
      style,
      trunk,
    );
  }
  s.mark(root, [0, -high * 0.3, long * 0.98], [0, 0, 1], stage === 3 ? "fang" : t.mouth, trunk);
  return {
    head: root.move([0, 0, long * 0.3]),
    crown: root.move([0, high * 0.86, long * 0.45]),
    headSize: high * 0.72,
    spine: [0.55, 0.2, -0.2, -0.55].map((k) => root.move([0, high * (0.95 - Math.abs(k) * 0.35), long * k])),
    shoulders: null,
    neck: root.move([0, 0, long * 0.1]).turn(0, -90),
    neckSize: high * 0.95,
    tail: null,
    bulk: high * 0.8,
    back: { at: root.move([0, high * 0.2, -long * 0.05]), r: [wide * 1.05, high * 0.95, long * 0.72] },
  };
}
