import { DIM, Ink, type Look, type Paint, Skin } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { addEars, addHorns } from "../ears";
import { addFace, addHead } from "../heads";
import { both, type Build, fromBehind, type Places, type Spot } from "../kit";
import { coat, type MarksName } from "../marks";
import type { TemperName } from "../tempers";

const { BODY, ACCENT, DARK, TRIM } = Ink;

type Make = "block" | "boulder" | "crystal";

/** Proportions by temper: breadth of chest, length of legs, size of fists and head, how far the head sinks. */
const FRAMES: Readonly<
  Record<TemperName, readonly [chest: number, legs: number, fists: number, head: number, sunk: number]>
> = {
  plain: [1, 0.9, 1.05, 1.2, 0.1],
  bold: [1.02, 1.2, 1.1, 1.1, 0],
  grim: [1.2, 0.7, 1.4, 1.05, 0.55],
  sly: [0.82, 1.35, 0.9, 1.25, 0.1],
  curious: [0.82, 0.7, 0.9, 1.65, 0.1],
  jolly: [1.05, 0.6, 1, 1.4, 0.25],
  gentle: [0.92, 0.8, 1.25, 1.35, 0.3],
};

/** Built, not born: pieces held together by will. */
export function golem(b: Build, make: Make): Places {
  const { s, d, now, youth } = b;
  const k = lerp(1.1, 0.82, youth) * Math.sqrt(d.girth);
  const root = new Joint();
  const lift = now.breath * 0.6;
  const fur = coat(d.marks as MarksName, "trunk", "none");
  const seams: Paint = (u, v, w) =>
    Math.abs(Math.sin(u * 3.1 + v * 2.3)) < 0.07 || Math.abs(Math.sin(v * 2.7 - w * 2)) < 0.05 ? BODY + DIM : undefined;
  const skin = Skin.STONE;
  const piece = (j: Joint, at: V3, r: V3, look: Look = {}): void => {
    if (make === "block") {
      s.block(j, at, r, Math.min(...r) * 0.3, {
        paint: (u, v, w, f) => fur(u, v, w, f) ?? seams(u, v, w, f),
        skin,
        ...look,
      });
    } else if (make === "boulder") {
      s.ball(j, at, [r[0] * 1.18, r[1] * 1.14, r[2] * 1.18], { skin, paint: fur, ...look });
    } else {
      s.gem(j, at, [r[0] * 1.25, r[1] * 1.75, r[2] * 1.25], look);
    }
  };
  const [chest, legs, fists, skull, sunk] = FRAMES[d.temper];
  const unit = lerp(11, 8, youth) * k;
  const leg = lerp(9, 5, youth) * k * legs;
  const wide = unit * chest;
  const tall = lerp(8, 5.6, youth) * k;
  const hover = d.feet === "none";
  const y = leg * 1.25 + tall * 1.4 + lift;
  const feet: Spot[] = [];
  if (!hover) {
    both((x) => {
      const foot = root.move([x * unit * 0.66, 0, x * -1.5]).turn(x * 16);
      piece(foot.turn(0, 0, x * -10), [0, leg * 0.9, 0], [unit * 0.27, leg * 0.5, unit * 0.3], { light: -0.15 });
      piece(foot, [0, leg * 0.28, 1.4], [unit * 0.38, leg * 0.3, unit * 0.5]);
      feet.push({ j: foot.move([0, leg * 0.3, unit * 0.4]), r: unit * 0.4 });
    });
  }
  const torso = root.move([0, y, 0]).turn(4, -sunk * 14);
  piece(torso, [0, -tall * 1.05, -0.5], [unit * 0.66, tall * 0.45, unit * 0.52], { ink: ACCENT });
  piece(torso, [0, 0, 0], [wide, tall, unit * 0.72]);
  const big = unit * lerp(1, 0.8, youth);
  const hands: Spot[] = [];
  both((x) => {
    const raised: Readonly<Record<string, number>> = {
      cheer: 1.9,
      guard: 0.7,
      ready: x > 0 ? 1.3 : 0,
      point: x < 0 ? 1.3 : 0,
    };
    const up = raised[d.pose] ?? 0;
    const shoulder: V3 = [x * (wide + big * 0.25), tall * 0.62, 0];
    const fist: V3 = [x * (wide + big * (0.62 + up * 0.2)), tall * (up - 0.95) + lift, 3 + up * 2];
    s.limb(torso, shoulder, fist, big * 0.24, big * 0.24, { ink: DARK, skin: Skin.SOFT });
    piece(torso.move(shoulder).turn(0, 0, x * 22), [0, 0, 0], [big * 0.44, big * 0.36, big * 0.44], { ink: ACCENT });
    const hand = torso.move(fist).turn(0, 0, x * (up > 0.5 ? 14 : -10));
    piece(hand, [0, 0, 0], [big * 0.38 * fists, big * 0.48 * fists, big * 0.42 * fists]);
    hands.push({
      j: hand.move([0, up > 0.5 ? big * 0.4 : 0, big * 0.3]).turn(0, 0, up > 0.5 ? 0 : x * 24),
      r: unit * 0.55,
    });
  });
  const r = unit * lerp(0.48, 0.7, youth) * skull;
  const head = torso
    .move([0, tall + r * (0.74 - sunk) + lift * 0.5, unit * (0.22 + sunk * 0.7)])
    .turn(now.look - (fromBehind(b) ? 16 : 0), sunk * 12);
  const own = d.head !== "orb" && d.head !== "cyclops";
  let crown = head.move([0, r * 0.92, 0]);
  if (own) {
    const made = addHead(b, head.move([0, r * 0.2, 0]), r * 1.16);
    addEars(b, made.j, made.r);
    addHorns(b, made.j, made.r, made.skull[1]);
    crown = made.crown;
  } else {
    const g = s.newGroup();
    const visor = d.temper === "grim" || d.eyes === "glow";
    s.block(head, [0, 0, 0], [r * 1.1, r * 0.92, r], r * (make === "boulder" ? 0.85 : 0.42), {
      group: g,
      skin,
      paint: (u, v, w) => (visor && w > 0.5 && Math.abs(v) < 0.42 && Math.abs(u) < 0.86 ? DARK : undefined),
    });
    addFace(b, head, [r * 1.1, r, r * 1.05], 0.04, r * 0.72, visor ? "glow" : undefined);
    addEars(b, head, r);
    addHorns(b, head, r, 0.95);
  }
  return {
    head: { j: head, r },
    crown: { j: crown, r },
    neck: { j: torso.move([0, tall * (0.95 - sunk * 0.6), 1]), r: Math.max(r * 1.2, unit * 0.74) },
    back: [0.9, 0.4, -0.1, -0.6].map((q) => ({ j: torso.move([0, tall * q, -unit * 0.7]).turn(0, 55), r: unit * 0.6 })),
    chest: { j: torso.move([0, -tall * 0.1, unit * 0.72]).turn(0, -90), r: wide * 0.55 },
    shoulders: [1, -1].map((x) => ({ j: torso.move([x * wide * 1.1, tall * 0.95, -unit * 0.15]), r: unit * 0.8 })),
    hands,
    ...(feet.length > 0 ? { feet } : {}),
    shell: { j: torso.move([0, 0, -wide * 0.3]).turn(0, 80), r: [wide * 1.05, wide * 0.7, tall * 1.1] },
    bulk: wide * 0.62,
  };
}

const lone = (j: Joint, r: number, tall: number, extra: Partial<Places> = {}): Places => ({
  head: { j, r: r * 0.8 },
  crown: { j: j.move([0, tall, 0]), r: r * 0.7 },
  back: [0.8, 0.4, 0, -0.4].map((q) => ({ j: j.move([0, tall * q, -r * 0.9]).turn(0, 80), r: r * 0.6 })),
  shoulders: [1, -1].map((x) => ({ j: j.move([x * r * 0.85, tall * 0.3, 0]), r: r * 0.8 })),
  bulk: r * 0.62,
  ...extra,
});

/** A pot with someone in it: handle, spout and lid. */
export function vessel(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(12.5, 9.4, youth) * d.girth;
  const root = new Joint([0, r * 0.84 + (d.feet === "none" ? 5 + now.breath : 0), 0]).turn(now.look);
  const fur = coat(d.marks as MarksName, "trunk", "none");
  const skin = d.marks === "plain" ? Skin.GLOSS : Skin.SOFT;
  s.ball(root, [0, 0, 0], [r, r * 0.84, r], {
    skin,
    paint: (u, v, w, f) => fur(u, v, w, f) ?? (Math.abs(v - 0.5) < 0.07 ? TRIM : undefined),
  });
  const lid = root.move([0, r * 0.78 + Math.max(0, now.breath) * 1.2, 0]);
  s.ring(root, [0, r * 0.76, 0], r * 0.52, r * 0.1, { ink: TRIM });
  if (d.head === "orb") {
    s.ball(lid, [0, 0, 0], [r * 0.56, r * 0.3, r * 0.56], { cut: 0, ink: ACCENT, skin });
    s.ball(lid, [0, r * 0.36, 0], r * 0.13, { ink: TRIM });
  }
  if (d.tail !== "none") {
    s.flow(
      root,
      [
        [-r * 0.75, -r * 0.1, r * 0.3, r * 0.24],
        [-r * 1.25, r * 0.1, r * 0.42, r * 0.18],
        [-r * 1.5, r * 0.55, r * 0.5, r * 0.16],
      ],
      { skin },
    );
    s.flow(
      root,
      [
        [r * 0.84, r * 0.4, -r * 0.2, r * 0.12],
        [r * 1.42, r * 0.42, -r * 0.3, r * 0.12],
        [r * 1.42, -r * 0.2, -r * 0.3, r * 0.12],
        [r * 0.88, -r * 0.34, -r * 0.2, r * 0.12],
      ],
      { ink: TRIM },
    );
  }
  if (d.head !== "orb") {
    // Somebody lives in it and wears the lid.
    const made = addHead(b, root.move([0, r * 1.05, 0]).turn(0, -3), r * 0.72);
    addEars(b, made.j, made.r);
    return lone(made.j, made.r, made.r * 0.9, { chest: { j: root.move([0, 0, r]).turn(0, -90), r: r * 0.5 } });
  }
  addFace(b, root, [r, r * 0.84, r], 0.1, r * 0.52);
  return lone(root, r, r * 1.05, { crown: { j: lid.move([0, r * 0.3, 0]), r: r * 0.5 } });
}
