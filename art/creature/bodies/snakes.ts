import { DIM, Ink, type Paint, Skin } from "../../sculpt";
import { Joint, lerp, type V3, type V4 } from "../../vec";
import { addEars, addHorns } from "../ears";
import { addHead } from "../heads";
import { type Build, type Places, wave } from "../kit";
import { coat, type MarksName } from "../marks";
import { addTail } from "../tails";

const scaled =
  (marks: string, belly: "front" | "below"): Paint =>
  (u, v, w, front) => {
    const under = belly === "front" ? front > 0.3 : v < -0.3;
    return under
      ? Ink.PALE + (Math.sin(w * 30) > 0.6 ? DIM : 0)
      : coat(marks as MarksName, "tail")(u, v, w * 1.7, front);
  };

function withHead(b: Build, root: Joint, at: V3, r: number, pitch = -4) {
  const head = addHead(b, root.move(at).turn(b.now.look, pitch), r);
  addEars(b, head.j, head.r);
  addHorns(b, head.j, head.r, head.skull[1]);
  return head;
}

/** Coiled on the ground, the front of the body raised. */
export function coil(b: Build): Places {
  const { s, d, youth } = b;
  const fat = lerp(5.4, 4.8, youth) * d.girth;
  const wide = lerp(12, 6.4, youth);
  const high = lerp(20, 9, youth);
  const headR = lerp(7.6, 8.8, youth);
  const sway = wave(b);
  const root = new Joint();
  const skin = scaled(d.marks, "below");
  const loop = (r: number, y0: number, y1: number, from: number, to: number, thin: number, thick: number): V3 => {
    const path: V4[] = [];
    for (let i = 0; i <= 8; i++) {
      const a = lerp(from, to, i / 8);
      path.push([Math.cos(a) * r, lerp(y0, y1, i / 8), Math.sin(a) * r * 0.9, lerp(thin, thick, i / 8)]);
    }
    s.flow(root, path, { paint: skin }, 2);
    return [path[8][0], path[8][1], path[8][2]];
  };
  const end: V3 = [Math.cos(-0.5) * wide, fat * 0.7, Math.sin(-0.5) * wide * 0.9];
  const tail = addTail(
    b,
    root.move([end[0] + 1, end[1], end[2]]).turn(110),
    fat * 1.3,
    d.tail === "none" ? "whip" : d.tail,
  );
  loop(wide, fat * 0.8, fat, -0.5, Math.PI * 2 - 0.9, fat * 0.7, fat * 1.02);
  const last =
    youth > 0.8
      ? ([0, fat * 1.2, -wide * 0.5] as V3)
      : loop(wide * 0.56, fat * 1.9, fat * 2.5, -1.4, Math.PI * 1.5, fat * 0.95, fat);
  const base = last[1];
  s.flow(
    root,
    [
      [...last, fat],
      [0, base + high * 0.25, -wide * 0.35 - 1, fat],
      [sway * 0.4, base + high * 0.55, -2.6, fat * 0.95],
      [sway * 0.7, base + high * 0.85, 0, fat * 0.88],
      [sway, base + high * 1.05, 3, fat * 0.8],
    ],
    { melt: 1, paint: scaled(d.marks, "front") },
  );
  const head = withHead(b, root, [sway, base + high * 1.05 + headR * 0.35, 4.6], headR);
  return {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: { j: root.move([sway * 0.8, base + high * 0.82, 0]), r: fat * 1.15 },
    back: [0.95, 0.72, 0.48, 0.24].map((k) => ({
      j: root.move([0, base + high * k, -fat * 0.7 - (k > 0.8 ? 0 : 2.4)]).turn(0, 65),
      r: fat,
    })),
    chest: { j: root.move([0, base + high * 0.5, fat * 0.4]).turn(0, -80), r: fat * 0.9 },
    shoulders: [1, -1].map((x) => ({ j: root.move([x * fat * 0.7, base + high * 0.7, -2]), r: fat * 1.5 })),
    tail: { j: tail, r: fat },
    bulk: fat * 1.35,
  };
}

/** A body drawn over the ground along a path. */
function winding(b: Build, path: readonly V4[], headAt: V3, headR: number, pitch: number): Places {
  const { s, d } = b;
  const root = new Joint();
  const skin = scaled(d.marks, "below");
  s.flow(root, path, { paint: skin }, 4);
  const fat = Math.max(...path.map((p) => p[3]));
  const [tx, ty, tz] = path[0];
  const [nx, , nz] = path[1];
  const tail = addTail(
    b,
    new Joint([tx, ty, tz]).turn((Math.atan2(tx - nx, tz - nz) * 180) / Math.PI, 0),
    fat * 1.2,
    d.tail === "none" ? "none" : d.tail,
  );
  const head = withHead(b, root, headAt, headR, pitch);
  const at = (k: number): V4 => path[Math.round(k * (path.length - 1))];
  return {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: {
      j: root
        .move(headAt)
        .move([0, -headR * 0.5, -headR * 0.9])
        .turn(0, -60),
      r: fat * 1.05,
    },
    back: [0.46, 0.34, 0.22, 0.1].map((k) => ({
      j: root.move([at(k)[0], at(k)[1] + at(k)[3] * 0.85, at(k)[2]]),
      r: at(k)[3],
    })),
    shoulders: [1, -1].map((x) => ({
      j: root.move([at(0.86)[0] + x * fat * 0.7, at(0.86)[1] + fat * 0.4, at(0.86)[2]]),
      r: fat * 1.5,
    })),
    tail: { j: tail, r: fat },
    bulk: fat,
  };
}

/** Gliding over the ground with a lifted head. */
export function slider(b: Build): Places {
  const { d, youth } = b;
  const fat = lerp(4.6, 3.9, youth) * d.girth;
  const k = lerp(1, 0.8, youth);
  const w = wave(b) * 0.8;
  const path: V4[] = [
    [0, 13 * k + w, -38 * k, fat * 0.25],
    [0, fat * 0.8, -32 * k, fat * 0.55],
    [0, fat, -23 * k, fat * 0.8],
    [0, fat + 8 * k - w, -15 * k, fat * 0.9],
    [0, fat, -6 * k, fat],
    [0, fat, 5 * k, fat],
    [0, fat + 8 * k, 8 * k, fat * 0.92],
    [0, fat + 15 * k, 4 * k, fat * 0.84],
  ];
  const r = lerp(7.6, 8.6, youth);
  return winding(b, path, [0, fat + 15 * k + r * 0.7, 4 * k + r * 0.3], r, -2);
}

/** Breaking out of the ground, a ring of soil round it. */
export function burrower(b: Build): Places {
  const { s, d, youth } = b;
  const fat = lerp(8, 6, youth) * d.girth;
  const high = lerp(22, 14, youth);
  const sway = wave(b);
  const root = new Joint();
  for (let i = 0; i < 9; i++) {
    const a = (i / 9) * Math.PI * 2;
    const r = 2.4 + (i % 3);
    s.ball(root, [Math.cos(a) * fat * 1.45, r * 0.5, Math.sin(a) * fat * 1.35], [r * 1.3, r, r * 1.2], {
      ink: Ink.WOOD,
      skin: Skin.STONE,
    });
  }
  s.flow(
    root,
    [
      [0, fat * 0.8, -2, fat],
      [sway * 0.3, high * 0.35, -3.5, fat],
      [sway * 0.7, high * 0.75, -1.5, fat * 0.95],
      [sway, high, 2, fat * 0.86],
    ],
    {
      paint: (u, v, w, f) =>
        Math.sin(w * 12) > 0.86 ? Ink.BODY + DIM : f > 0.4 ? Ink.PALE : coat(d.marks as MarksName, "tail")(u, v, w, f),
    },
  );
  const r = lerp(8.6, 8.6, youth);
  const head = withHead(b, root, [sway, high + r * 0.5, 4], r, -2);
  return {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: { j: root.move([sway * 0.8, high * 0.8, 0]), r: fat },
    back: [0.95, 0.7, 0.45, 0.2].map((k) => ({
      j: root.move([sway * k, high * k, -fat * 0.9 - 2]).turn(0, 75),
      r: fat * 0.8,
    })),
    shoulders: [1, -1].map((x) => ({ j: root.move([x * fat * 0.8, high * 0.6, -2]), r: fat })),
    bulk: fat,
  };
}
