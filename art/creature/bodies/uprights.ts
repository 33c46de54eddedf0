/*
 * Models a body that stands on two legs and hands back the spots where other things can be
 * fastened to it. Proportions come from a table, are scaled by youth and by the creature's own
 * measures, and fix the hips and the top of the back. Trunk, limbs, neck, head and tail are then
 * placed from these. A pose found among the postures supplies its own legs, arms and lean, while
 * other poses use the arm and footing tables here. Shoulders need the trunk's joint, and ears and
 * horns need the finished head, so the order of building matters.
 */
import { DIM, Ink, type Look } from "../../sculpt";
import { Joint, lerp, type V2, type V3 } from "../../vec";
import { addEars, addHorns } from "../ears";
import { addHead } from "../heads";
import { type Build, flat, fromBehind, type Places, sideOf, type Spot, toViewer } from "../kit";
import { addArm, addBentLeg, addLeg } from "../limbs";
import { coat, type MarksName } from "../marks";
import { addTail } from "../tails";
import { ON_TWO, type Posture, reached } from "./postures";

/** Proportions of a body on two legs, full grown. */
interface Upright {
  leg: number;
  hip: number;
  belly: number;
  chest: number;
  /** From the hips to the shoulders. */
  tall: number;
  arm: number;
  /**
   * Radius of the head. Youth does not scale it but moves it towards a fixed size, 10.6, or 9.6 in
   * a posture.
   */
  head: number;
  /** Thickness of legs and arms. */
  limb: number;
  /**
   * Multiplies the limb's thickness at the hand. Above 1.1 the hand becomes a fist unless the feet
   * are claws, and setting it at all also lifts the head higher off the chest.
   */
  fist?: number;
  neck?: number;
  /** How far the back leans forward, in degrees. */
  lean?: number;
  /** Flat wings for arms. */
  flipper?: boolean;
  /** Long feet and strong thighs. */
  hop?: boolean;
}

/**
 * The brute's lean of 24 also selects hanging arms for poses without an entry in ARMS, so changing
 * that number changes its arms too.
 */
const UPRIGHTS = {
  cub: { leg: 7.5, hip: 8.4, belly: 9.2, chest: 8, tall: 10, arm: 9.5, head: 9.6, limb: 3.1 },
  imp: { leg: 4.6, hip: 5.2, belly: 5.6, chest: 5, tall: 6, arm: 7, head: 10.4, limb: 2 },
  fighter: { leg: 14, hip: 5.2, belly: 4.8, chest: 6.8, tall: 11, arm: 14, head: 8, limb: 2.4, neck: 1 },
  brute: { leg: 9, hip: 7.4, belly: 9.4, chest: 12.6, tall: 14, arm: 18, head: 9, limb: 4, fist: 1.35, lean: 24 },
  ogre: { leg: 9, hip: 10, belly: 13.4, chest: 11, tall: 15, arm: 15, head: 9.6, limb: 3.8, fist: 1.12 },
  hopper: { leg: 10, hip: 8.2, belly: 7.4, chest: 5.6, tall: 13, arm: 8.5, head: 8.4, limb: 2.2, hop: true, lean: 8 },
  raptor: { leg: 14, hip: 7.2, belly: 7, chest: 6.4, tall: 14, arm: 8, head: 8, limb: 2.9, neck: 5, lean: 58 },
  saurian: { leg: 8, hip: 11, belly: 12, chest: 8.6, tall: 17, arm: 11, head: 9.4, limb: 3.6, neck: 3 },
  penguin: { leg: 2.4, hip: 9.4, belly: 10.6, chest: 8.2, tall: 15, arm: 13, head: 8.4, limb: 2.2, flipper: true },
  dancer: { leg: 18, hip: 4.4, belly: 3.4, chest: 4.6, tall: 11, arm: 13.5, head: 8, limb: 1.7, neck: 2 },
  monkey: { leg: 8, hip: 5.4, belly: 5.8, chest: 5.8, tall: 9, arm: 15, head: 9, limb: 2.1 },
  otter: { leg: 4.6, hip: 6.8, belly: 6.4, chest: 5.6, tall: 15, arm: 9.5, head: 8, limb: 2.3 },
  fairy: { leg: 9, hip: 3.6, belly: 3.4, chest: 3.8, tall: 7, arm: 8.5, head: 9.8, limb: 1.5 },
} satisfies Record<string, Upright>;

export type UprightName = keyof typeof UPRIGHTS;

/** Elbow and hand from the shoulder, in arm lengths: out, up, forward. */
type Arm = readonly [elbow: V3, hand: V3];
/**
 * Multiplied by the reach and mirrored for the right arm. With a reach of 14 this hand ends 8.68
 * out, 10.36 below and 4.2 in front of the shoulder.
 */
const DOWN: Arm = [
  [0.4, -0.44, 0],
  [0.62, -0.74, 0.3],
];
/**
 * Compared by identity in the arm loop: an arm using this very array stays raised even when its
 * hand holds something.
 */
const HIGH: Arm = [
  [0.56, 0.06, 0.1],
  [0.92, 0.56, 0.2],
];
const GUARD: Arm = [
  [0.5, -0.46, 0.1],
  [0.46, -0.16, 0.62],
];
const AKIMBO: Arm = [
  [0.66, -0.34, -0.12],
  [0.14, -0.66, 0.3],
];
const FRONT: Arm = [
  [0.4, -0.1, 0.4],
  [0.74, 0.02, 0.9],
];
const HELD: Arm = [
  [0.4, -0.44, 0.3],
  [-0.12, -0.46, 0.72],
];
const SPREAD: Arm = [
  [0.55, -0.06, 0.1],
  [1.02, 0.14, 0.2],
];
const CLAWS: Arm = [
  [0.56, -0.24, 0.1],
  [0.9, 0.12, 0.42],
];
const HANG: Arm = [
  [0.3, -0.48, 0.06],
  [0.26, -1, 0.16],
];

/** Out to the side, where what the hand holds is clear of the face. */
const BEARING: Arm = [
  [0.5, -0.36, 0.05],
  [1.0, -0.16, 0.2],
];

/** Where the left foot stands, in lengths of the leg: further out, further forward. The right one does the opposite. */
const FOOTING: Readonly<Record<string, V2>> = {
  guard: [0.3, -0.22],
  punch: [0.36, 0.26],
  claws: [0.32, -0.14],
  point: [0.26, -0.12],
  proud: [0.22, 0],
  ready: [0.18, -0.12],
  cheer: [0.16, 0],
};

/** The creature's left arm, then its right. */
const ARMS: Record<string, readonly [Arm, Arm]> = {
  stand: [DOWN, DOWN],
  ready: [CLAWS, DOWN],
  cheer: [HIGH, HIGH],
  wave: [HIGH, DOWN],
  guard: [GUARD, CLAWS],
  punch: [GUARD, FRONT],
  proud: [AKIMBO, AKIMBO],
  point: [AKIMBO, SPREAD],
  hold: [HELD, HELD],
  spread: [SPREAD, SPREAD],
  claws: [CLAWS, CLAWS],
  hang: [HANG, HANG],
  crane: [SPREAD, SPREAD],
};

/** The height of the hips at which the lowest of feet, knees and seat just touches the ground. */
function hipHeight({ legs, air = 0 }: Posture, stride: number, limb: number, hip: number): number {
  // Each knee and ankle asks for its drop below the hips plus 0.9 of the limb's thickness, and the
  // largest demand wins. With limb 2.4 and stride 16.6, an ankle at -0.5 asks for 10.46. The hip
  // term is the least height, for a seated body.
  return air + Math.max(hip * 0.9, ...legs.flat().map(([, up]) => limb * 0.9 - up * stride));
}

export function upright(b: Build, name: UprightName): Places {
  const { s, d, now, youth } = b;
  const k: Upright = UPRIGHTS[name];
  // At youth 0 a measure is unchanged, at 1 it is multiplied by young: a leg of 14 becomes 7.7, or
  // 10.85 halfway.
  const small = (old: number, young: number) => lerp(old, old * young, youth);
  const leg = small(k.leg, 0.55) * d.legs;
  const hip = small(k.hip, 0.84) * d.girth;
  const belly = small(k.belly, 0.84) * d.girth;
  const chest = small(k.chest, 0.78) * d.girth;
  const tall = small(k.tall, 0.66) * d.trunk;
  const posture = ON_TWO[d.pose];
  // Limbs that are doing something must reach out from under a large head and a round belly.
  const reach = Math.max(small(k.arm, 0.82), posture ? 11.5 : 0);
  // Leg length for postures only. The other two bounds keep bent legs visible on a wide or small
  // body: a grown penguin of plain build offers 7.1, 12.22 and 9.5, so 12.22 is used.
  const stride = Math.max(leg + hip * 0.5, hip * 1.3, 9.5);
  // The square root lets limbs thicken more slowly than the trunk: girth 1.44 widens the hips 1.44
  // times but the limbs 1.2 times.
  const limb = small(k.limb, 0.95) * Math.sqrt(d.girth);
  const headR = lerp(k.head, posture ? 9.6 : 10.6, youth);
  const rise = now.breath * 0.5;
  // A posture's lean is used in full, but the body's own is halved at youth 1, so the raptor's 58
  // degrees becomes 29. The result is in radians.
  const lean = ((posture?.lean ?? (k.lean ?? 0) * (1 - youth * 0.5)) * Math.PI) / 180;
  // Stays level, unlike root, which rolls about the hips and then steps back down so that its
  // heights still count from the ground.
  const ground = new Joint();
  const seat = posture ? hipHeight(posture, stride, limb, hip) : leg + hip * 0.5;
  const hips: V3 = [0, seat + rise * 0.5, 0];
  const top: V3 = [0, hips[1] + Math.cos(lean) * tall + rise, Math.sin(lean) * tall];
  // All above the hips sways over them.
  const root = ground
    .move(hips)
    .turn(0, 0, posture?.roll ?? 0)
    .move([0, -hips[1], 0]);

  const trunk = s.newGroup();
  const plated = d.feet === "claw" || d.feet === "pillar";
  const fur = coat(d.marks as MarksName, "trunk", "none");
  // Marks from the coat win. Where it gives none, the front turns pale within 0.66 of the middle,
  // and plated bodies get dimmed bands across it wherever the sine passes 0.7.
  const skin: Look = {
    group: trunk,
    melt: Math.min(hip, chest) * 0.5,
    // The pale front runs up a standing belly: v is up here, w forward.
    paint: (u, v, w, f) =>
      fur(u, w > 0 ? v * 0.4 - 0.1 : Math.max(v * 0.4, 0.3), v, f) ??
      (w > 0.28 && Math.abs(u) < 0.66 ? Ink.PALE + (plated && Math.sin(v * 12) > 0.7 ? DIM : 0) : undefined),
  };
  const tilt = (lean * 180) / Math.PI;
  // Its upward axis follows the spine, so trunk parts are placed by shares of tall: the hips lie
  // at -0.42 and the top of the back at 0.58, breathing aside.
  const mid = root.move([0, lerp(hips[1], top[1], 0.42), lerp(hips[2], top[2], 0.42)]).turn(0, -tilt);
  s.ball(mid, [0, -tall * 0.42, 0], [hip, hip * 0.92, hip * 0.94], skin);
  s.ball(mid, [0, 0, belly * 0.08], [belly, tall * 0.5 + belly * 0.25, belly * 0.94], skin);
  s.ball(mid, [0, tall * 0.5, 0], [chest * 1.06, chest * 0.9, chest * 0.84], skin);

  // The loop runs left side first, so index 0 is the left foot or hand and index 1 the right.
  const feet: Spot[] = [];
  const hands: Spot[] = [];
  const arms = ARMS[d.pose] ?? (k.lean === 24 ? ARMS.hang : ARMS.ready);
  for (const x of [1, -1] as const) {
    const wide = hip * (k.hop ? 0.72 : 0.58);
    const [apart, ahead] = FOOTING[d.pose] ?? [0.08, -0.08];
    // A grown fighter on guard, of plain build, puts the left foot 8.36 out and 3.08 back, and the
    // right one 8.36 out and 3.08 forward.
    const foot: V3 = [x * (hip * 0.8 + leg * apart), 0, x * leg * ahead + (k.hop ? 1 : 0)];
    let sole = root.move(foot);
    if (posture) {
      const from: V3 = [x * wide, hips[1], 0];
      // Measured from seat, which leaves out the breath, while the leg starts at the breathing
      // hips. The feet therefore stay planted as the body rises.
      const [knee, ankle] = reached([from[0], seat, 0], posture.legs[x > 0 ? 0 : 1], stride, x);
      sole = addBentLeg(b, from, knee, ankle, { r: limb * (k.hop ? 1.15 : 0.92), thigh: k.hop ? 2 : 1.5 });
    } else if (k.hop) {
      const g = s.newGroup();
      const paint = coat(d.marks as MarksName, "leg");
      s.ball(root, [x * wide * 1.1, leg * 0.8 + 1, 0.6], [limb * 1.7, leg * 0.62 + 1.4, limb * 2.2], {
        group: g,
        melt: 3,
        paint,
      });
      // Its centre is as high as its half height, 1.9, so the sole rests on the ground. The
      // forward shift leaves a short heel and long toes.
      s.ball(root, [foot[0], 1.9, foot[2] + limb * 1.4], [limb * 1.15, 1.9, limb * 3.1], {
        group: g,
        melt: 3,
        ink: (paint(0, 0, 1, 0) as Ink) ?? Ink.BODY,
        paint: (_u, v, w) => (v < -0.2 && w > 0.2 ? Ink.PALE : undefined),
      });
    } else if (k.flipper) {
      s.ball(root, [x * hip * 0.5, 1, hip * 0.66], [hip * 0.34, 1.3, hip * 0.5], { ink: Ink.BONE });
    } else {
      const held = d.pose === "crane" && x > 0;
      // In the crane pose the left foot is lifted forward and the right one moves to the middle,
      // under the body's weight.
      const stand: V3 = held ? [x * hip * 0.9, leg * 0.55, leg * 0.6] : d.pose === "crane" ? [0, 0, 0] : foot;
      addLeg(b, root, [x * wide, hips[1], 0], stand, {
        r: limb,
        thigh: k.lean && k.lean > 40 ? 2.1 : 1.5,
        hind: (k.lean ?? 0) > 40,
      });
    }
    feet.push({ j: sole, r: limb * 1.6 });

    const own = arms[x > 0 ? 0 : 1];
    const holds = d.wear.some(({ where }) => where === "hands" || where === (x > 0 ? "left" : "right"));
    // A posture's arms come first. Otherwise a hand that holds something swings out to the side,
    // unless that arm is already raised.
    const [elbow, hand] = posture?.arms[x > 0 ? 0 : 1] ?? (holds && own !== HIGH ? BEARING : own);
    // Already carries the lean and roll of the trunk, so the arm is built on ground; using root
    // would roll it twice. Arm offsets stay upright, which lets a stooping body's arms hang
    // straight down.
    const shoulder = mid.at([x * chest * 0.94, tall * 0.5 + chest * 0.2, 0]);
    const at = (p: V3, up: number): V3 => [
      shoulder[0] + x * p[0] * reach,
      shoulder[1] + p[1] * reach + up,
      shoulder[2] + p[2] * reach,
    ];
    if (k.flipper) {
      // The height of the hand sets how far the flipper opens: 0.56 gives about 75 degrees, while
      // -0.74 falls to the lower bound of 21.6, before breathing.
      const out = Math.max(0.24, 0.5 + hand[1] * 0.6) * 90 + now.breath * 6;
      flat(
        b,
        ground.move([shoulder[0] * 0.9, shoulder[1], shoulder[2]]).turn(0, 0, x * (160 - out)),
        "leaf",
        reach * 0.62,
        reach,
        { ink: Ink.BODY, paint: (_u, v) => (v > 0.84 ? Ink.ACCENT : undefined) },
        x,
        limb * 0.7,
      );
      hands.push({ j: ground.move(at(hand, 0)), r: limb * 2 });
    } else {
      const fist = limb * (k.fist ?? 1);
      const end = d.feet === "claw" ? "claw" : (k.fist ?? 1) > 1.1 ? "fist" : "mitt";
      const { o } = addArm(b, ground, shoulder, at(elbow, 0), at(hand, rise), fist * 0.86, end);
      const outward = sideOf(b, [x, 0, 0]);
      // Only the right hand takes the posture's aim; a missing or zero aim becomes 12. The radius
      // is clamped, so a thin hand of 2.4 still counts as 5.6.
      hands.push({
        j: toViewer(b, o, outward * ((x < 0 && posture?.aim) || 12)).move([0, 0, fist * 0.6]),
        r: Math.min(7.5, Math.max(5.6, fist * 2)),
      });
    }
  }

  // A neck measure of 1 is neutral. A value of 1.5 adds 3 to any body, and youth does not shrink
  // that part.
  const neck = small(k.neck ?? 0, 0.3) + (d.neck - 1) * 6;
  const lift = headR * lerp(0.62, 0.7, youth) + neck;
  const headAt: V3 = [
    0,
    top[1] + (chest * (k.fist ? 0.6 : 0.42) + lift) * (posture ? Math.cos(lean * 0.7) : 1) + rise * 0.5,
    top[2] + headR * 0.14 + Math.sin(lean) * (chest + neck + (posture ? headR * 0.2 : 0)),
  ];
  // Shares the trunk's group so that neck and chest blend. The last point lies inside the head,
  // which hides the open end.
  s.flow(
    root,
    [
      [0, top[1], top[2], chest * 0.7],
      [0, lerp(top[1], headAt[1], 0.55), lerp(top[2], headAt[2], 0.4), Math.min(chest * 0.66, headR * 0.6)],
      [0, headAt[1] - headR * 0.2, headAt[2] - headR * 0.1, headR * 0.5],
    ],
    { group: trunk, melt: chest * 0.3, paint: coat(d.marks as MarksName, "neck") },
  );
  const [chin, cocked] = fromBehind(b) ? [0, 0] : [posture?.chin ?? 0, posture?.tilt ?? 0];
  // A fresh joint takes only the position from root, so the head does not inherit the body's roll.
  const head = addHead(b, new Joint(root.at(headAt)).turn(now.look, chin - 3, cocked), headR);
  addEars(b, head.j, head.r);
  addHorns(b, head.j, head.r, head.skull[1]);
  const tailRoot = mid.at([0, -tall * 0.5, -hip * 0.78]);
  // Hip width is held between 7 and 9 before scaling, so tail sizes stay between 9.1 and 11.7
  // however thin or stout the body.
  const tail = addTail(
    b,
    new Joint(tailRoot).turn(142),
    Math.max(7, Math.min(hip, 9)) * 1.3,
    d.tail,
    fromBehind(b) ? 0 : 0.42,
  );
  // Spots on the trunk hang on mid and so follow its lean and roll. Those along the back run from
  // shoulders to hips, their depth blending from chest to hip to stay near the surface.
  return {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: {
      j: root
        .move([0, lerp(top[1] + chest * 0.4, headAt[1] - headR * 0.9, 0.4), top[2] + Math.sin(lean) * chest * 0.7])
        .turn(0, -tilt * 0.6),
      r: Math.max(Math.min(chest, 9.6) * 0.86, headR * 0.62),
    },
    back: [0.62, 0.3, -0.06, -0.42].map((q, i) => ({
      j: mid.move([0, tall * q, -lerp(hip, chest, (q + 0.5) / 1.1) * 0.92]).turn(0, 82),
      r: chest * [0.8, 1, 0.9, 0.7][i],
    })),
    chest: { j: mid.move([0, tall * 0.36, chest * 0.86]).turn(0, -90), r: chest * 0.6 },
    shoulders: [1, -1].map((x) => ({ j: mid.move([x * chest * 0.5, tall * 0.62, -chest * 0.6]), r: chest })),
    hands,
    feet,
    tail: { j: tail, r: hip * 0.6 },
    shell: { j: mid.move([0, 0, -belly * 0.42]).turn(0, 82), r: [belly * 1.15, belly * 0.86, tall * 0.72] },
    bulk: chest,
  };
}
