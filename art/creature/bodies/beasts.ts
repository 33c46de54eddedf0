import { Ink, type Look, Skin } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { addEars, addHorns } from "../ears";
import { addHead } from "../heads";
import { both, type Build, fromBehind, type Places, type Spot } from "../kit";
import { addBentLeg, addLeg } from "../limbs";
import { coat, type MarksName } from "../marks";
import { addTail } from "../tails";
import { ON_FOUR, type Posture, reached } from "./postures";

/** Proportions of a four-legged body, full grown. */
interface Beast {
  leg: number;
  hip: number;
  waist: number;
  chest: number;
  long: number;
  neck: number;
  head: number;
  /** Thickness of the legs. */
  limb: number;
  /** How much higher the shoulders stand than the hips. */
  rise?: number;
  /** How far the neck stands up: 1 upright, 0 straight ahead. */
  up?: number;
  /** Legs that stand out to the sides, as a lizard's. */
  sprawl?: number;
}

const BEASTS = {
  cat: { leg: 12, hip: 6.2, waist: 5.4, chest: 6.6, long: 13, neck: 5.5, head: 9.2, limb: 2.5 },
  hound: { leg: 15, hip: 5.8, waist: 4.8, chest: 7.4, long: 13, neck: 8, head: 8.6, limb: 2.3, rise: 1 },
  wolf: { leg: 15.5, hip: 6.2, waist: 5.8, chest: 8.6, long: 14, neck: 7, head: 9, limb: 2.8, rise: 1.5 },
  lion: { leg: 14, hip: 7, waist: 6.4, chest: 9.4, long: 15, neck: 6, head: 9.8, limb: 3.5, rise: 1.5 },
  bear: { leg: 9.5, hip: 10, waist: 10.6, chest: 10, long: 13, neck: 5, head: 9.6, limb: 4.4, up: 0.45 },
  boar: { leg: 8, hip: 7.4, waist: 8.6, chest: 11, long: 13, neck: 3, head: 9.6, limb: 2.9, rise: 3, up: 0.1 },
  bull: { leg: 12, hip: 8, waist: 8.8, chest: 12.4, long: 16, neck: 4, head: 9.4, limb: 3.4, rise: 3.5, up: 0.2 },
  deer: { leg: 21, hip: 6.2, waist: 5.4, chest: 7, long: 13, neck: 14, head: 7.4, limb: 1.9, up: 0.85 },
  horse: { leg: 21, hip: 7.4, waist: 6.8, chest: 8.2, long: 16, neck: 15, head: 7.8, limb: 2.3, up: 0.75 },
  llama: { leg: 17, hip: 8, waist: 8, chest: 8.4, long: 11, neck: 19, head: 7, limb: 2.4, up: 1 },
  sheep: { leg: 9, hip: 8.8, waist: 9.6, chest: 9, long: 10, neck: 4, head: 7.6, limb: 2.1, up: 0.6 },
  titan: { leg: 17, hip: 11.4, waist: 13, chest: 13.4, long: 17, neck: 3, head: 11, limb: 5.4, rise: 2, up: 0.35 },
  sauropod: { leg: 14, hip: 10.4, waist: 11.4, chest: 10, long: 16, neck: 21, head: 8.6, limb: 4.2, up: 0.72 },
  weasel: { leg: 6, hip: 5, waist: 4.6, chest: 5.2, long: 23, neck: 8, head: 7.4, limb: 2.1, up: 0.7 },
  mouse: { leg: 4.6, hip: 8, waist: 7.4, chest: 6, long: 8, neck: 2.4, head: 8.8, limb: 1.9, up: 0.2 },
  ball: { leg: 4.2, hip: 10, waist: 11, chest: 9.6, long: 5, neck: 1, head: 8, limb: 2.2, up: 0 },
  lizard: { leg: 6, hip: 5.4, waist: 5.8, chest: 5.8, long: 18, neck: 6, head: 8, limb: 2.3, up: 0.3, sprawl: 1 },
  croc: { leg: 5, hip: 7, waist: 8.4, chest: 7.4, long: 21, neck: 5, head: 8.4, limb: 2.9, up: 0.1, sprawl: 1 },
  newt: { leg: 4.4, hip: 5.8, waist: 6.8, chest: 6.2, long: 12, neck: 3, head: 10.4, limb: 1.9, up: 0.2, sprawl: 0.9 },
  tortoise: { leg: 6, hip: 8, waist: 10, chest: 8, long: 12, neck: 8, head: 7, limb: 3.2, up: 0.3, sprawl: 0.5 },
} satisfies Record<string, Beast>;

export type BeastName = keyof typeof BEASTS;

/** How a body holds itself: hips and shoulders up from the usual, the head forward, and where the feet go. */
interface Stance {
  hip?: number;
  chest?: number;
  head?: number;
  sit?: boolean;
  lie?: boolean;
  rear?: boolean;
  leap?: boolean;
  stride?: number;
  raise?: boolean;
}

const STANCES: Record<string, Stance> = {
  stand: { stride: 2.2 },
  proud: { chest: 0.14, head: 0.2, raise: true, stride: 1.6 },
  prowl: { chest: -0.26, head: -0.5, stride: 4.4 },
  sit: { sit: true },
  lie: { lie: true },
  rear: { rear: true },
  leap: { leap: true },
};

/** Hips and shoulders of a trunk in a posture, so high that the lowest of feet, knees, seat and chest is on the ground. */
function poised(posture: Posture, long: number, stride: number, [limb, hipR, chestR]: V3): [hip: V3, chest: V3] {
  const lean = ((posture.lean ?? 0) * Math.PI) / 180;
  const [y, z] = [(Math.sin(lean) * long) / 2, (Math.cos(lean) * long) / 2];
  const below = (limbs: Posture["legs"], r: number): number =>
    Math.max(r * 0.92, ...limbs.flat().map(([, up]) => limb * 0.9 - up * stride));
  const high = (posture.air ?? 0) + Math.max(below(posture.legs, hipR) + y, below(posture.arms, chestR) - y);
  return [
    [0, high - y, -z],
    [0, high + y, z],
  ];
}

export function beast(b: Build, name: BeastName): Places {
  const { s, d, now, youth } = b;
  const k: Beast = BEASTS[name];
  const stance = STANCES[d.pose] ?? STANCES.stand;
  const small = (old: number, young: number) => lerp(old, old * young, youth);
  const leg = Math.max(small(k.leg, 0.58), Math.min(k.leg, 5)) * d.legs;
  const hipR = small(k.hip, 0.96) * d.girth;
  const waist = small(k.waist, 1) * d.girth;
  const chestR = small(k.chest, 0.86) * d.girth;
  const posture = ON_FOUR[d.pose];
  // A cub that is doing something needs body enough to do it with.
  const long = small(k.long, posture ? 0.85 : 0.66) * d.trunk;
  const neck = small(k.neck, 0.36) + (d.neck - 1) * 8;
  const headR = lerp(k.head, posture ? 9.4 : 10.4, youth);
  const limb = small(k.limb, 0.95) * Math.sqrt(d.girth);
  const rise = now.breath * 0.45;
  const sprawl = k.sprawl ?? 0;
  const root = new Joint();

  let hip: V3 = [0, leg + hipR * 0.62 + rise, -long / 2];
  let chest: V3 = [0, leg + chestR * 0.62 + (k.rise ?? 0) * (1 - youth) + rise + leg * (stance.chest ?? 0), long / 2];
  let up = (k.up ?? 0.6) + (stance.head ?? 0);
  const stride = Math.max(leg + chestR * 0.4, chestR * 1.2, hipR * 1.2, 10);
  if (posture) {
    [hip, chest] = poised(posture, long, stride, [limb, hipR, chestR]);
    chest = [0, chest[1] + rise, chest[2]];
    // From behind, a lowered head would be lost beyond the shoulders.
    up = Math.max(posture.up ?? up, fromBehind(b) ? 0.45 : -1);
  } else if (stance.sit) {
    hip = [0, hipR * 0.92, -long * 0.3];
    chest = [0, hipR * 0.9 + long * 0.62 + leg * 0.5 + rise, long * 0.14];
    up = Math.max(up, 0.75);
  } else if (stance.lie) {
    hip = [0, hipR * 0.9 + rise * 0.5, -long / 2];
    chest = [0, chestR * 0.95 + rise, long / 2];
    up = Math.max(up, 0.55);
  } else if (stance.rear) {
    hip = [0, leg * 0.85 + hipR * 0.5, -long * 0.2];
    chest = [0, leg * 0.85 + hipR * 0.6 + long * 0.92 + rise, long * 0.24];
    up = 0.7;
  } else if (stance.leap) {
    hip = [0, leg + hipR + 3 + rise, -long / 2];
    chest = [0, leg + chestR + long * 0.34 + 3 + rise, long / 2];
    up = 0.5;
  }

  const trunk = s.newGroup();
  const skin: Look = {
    group: trunk,
    melt: Math.min(hipR, chestR) * 0.5,
    paint: coat(d.marks as MarksName, "trunk", d.feet === "claw" || sprawl > 0 ? "plated" : "soft"),
  };
  const mid: V3 = [0, (hip[1] + chest[1]) / 2 - (name === "titan" || name === "bear" ? 1 : 0), (hip[2] + chest[2]) / 2];
  // The trunk's own axes, so that marks follow a back that leans.
  const pitch = (Math.atan2(chest[1] - hip[1], chest[2] - hip[2] || 0.1) * 180) / Math.PI;
  const spineJ = root.move(mid).turn(0, pitch, posture?.roll ?? 0);
  const arch = waist * (posture?.arch ?? 0);
  const half = Math.hypot(chest[1] - hip[1], chest[2] - hip[2]) / 2;
  s.ball(spineJ, [0, 0, -half], [hipR * 0.94, hipR, hipR * 1.02], skin);
  s.ball(spineJ, [0, arch, 0], [waist * 0.98, waist, half + waist * 0.5 - arch * 0.4], skin);
  s.ball(spineJ, [0, 0, half], [chestR * 0.96, chestR, chestR], skin);

  const feet: Spot[] = [];
  both((x) => {
    if (posture) {
      const side = x > 0 ? 0 : 1;
      const shoulder: V3 = [x * chestR * 0.6, chest[1], chest[2]];
      const thigh: V3 = [x * hipR * 0.6, hip[1], hip[2]];
      const fore = reached([shoulder[0], chest[1] - rise, chest[2]], posture.arms[side], stride, x);
      feet.push({ j: addBentLeg(b, shoulder, ...fore, { r: limb * 0.95, thigh: 1.45 }), r: limb * 1.6 });
      addBentLeg(b, thigh, ...reached(thigh, posture.legs[side], stride, x), { r: limb * 0.95, thigh: 1.9 });
      return;
    }
    const step = x * (stance.stride ?? 0.5) * (1 - youth * 0.6);
    const wide = hipR * (0.56 + sprawl * 0.5);
    const front = chestR * (0.56 + sprawl * 0.6);
    const outF = chestR * (0.66 + sprawl * 1.0);
    const outH = hipR * (0.74 + sprawl * 1.0);
    const shoulder: V3 = [x * front, chest[1] - chestR * 0.12, chest[2] + chestR * 0.1];
    const thigh: V3 = [x * wide, hip[1] - hipR * 0.1, hip[2] - hipR * 0.1];
    let fore: V3 = [x * outF, 0, chest[2] + chestR * 0.16 + step];
    let hind: V3 = [x * outH, 0, hip[2] - hipR * 0.3 - step * 0.8];
    if (stance.raise && x > 0 && youth < 0.8) {
      fore = [x * outF, leg * 0.34 + rise, chest[2] + chestR * 0.9];
    }
    if (stance.sit) {
      fore = [x * chestR * 0.5, 0, chest[2] + chestR * 0.55];
      const haunch = s.newGroup();
      const fur = coat(d.marks as MarksName, "leg");
      s.ball(root, [x * hipR * 0.86, hipR * 0.7, hip[2] + hipR * 0.16], [hipR * 0.42, hipR * 0.7, hipR * 0.78], {
        group: haunch,
        melt: 2,
        paint: fur,
      });
      s.ball(root, [x * hipR, limb * 0.62, hip[2] + hipR * 0.95], [limb, limb * 0.66, limb * 1.8], {
        group: haunch,
        melt: 1,
        ink: (fur(0, 0, 1, 0) as Ink) ?? Ink.BODY,
      });
    } else if (stance.lie) {
      fore = [x * outF * 0.8, 0, chest[2] + chestR + limb * 1.6];
      const haunch = s.newGroup();
      s.ball(root, [x * hipR * 0.8, hipR * 0.72, hip[2] + hipR * 0.1], [hipR * 0.46, hipR * 0.74, hipR * 0.95], {
        group: haunch,
        melt: 2,
      });
      s.ball(root, [x * hipR * 1.06, limb * 0.6, hip[2] + hipR * 0.9], [limb, limb * 0.64, limb * 1.8], {
        group: haunch,
        melt: 1,
      });
    } else if (stance.rear) {
      fore = [x * outF * 1.1, chest[1] - leg * (x > 0 ? 0.1 : 0.34) + rise, chest[2] + leg * 0.85];
      hind = [x * outH, 0, hip[2] + 2 - x * 2];
    } else if (stance.leap) {
      fore = [x * outF, chest[1] - leg * (x > 0 ? 0.28 : 0.5), chest[2] + leg * 0.95];
      hind = [x * outH, hip[1] - leg * 0.72, hip[2] - leg * (x > 0 ? 0.95 : 0.7)];
    }
    addLeg(b, root, shoulder, fore, { r: limb, thigh: 1.45 });
    feet.push({ j: root.move(fore), r: limb * 1.6 });
    if (!stance.sit && !stance.lie) {
      addLeg(b, root, thigh, hind, { r: limb, thigh: 1.9, hind: sprawl === 0 });
    }
  });

  // Neck and head.
  const lean = up * 72 + 8;
  const a = (lean * Math.PI) / 180;
  const from: V3 = [0, chest[1] + chestR * 0.3, chest[2] + chestR * 0.25];
  const reach = neck + headR * lerp(0.5, 0.62, youth);
  const headAt: V3 = [
    0,
    from[1] + Math.sin(a) * reach + headR * 0.2 + rise * 0.6,
    from[2] + Math.cos(a) * reach + headR * 0.3,
  ];
  const neckR = lerp(Math.min(chestR * 0.66, headR * 0.74), headR * 0.66, youth);
  s.flow(
    root,
    [
      [0, chest[1] + chestR * 0.1, chest[2], chestR * 0.78],
      [0, lerp(from[1], headAt[1], 0.4), lerp(from[2], headAt[2], 0.35) - neck * 0.05, (neckR + chestR * 0.5) / 2],
      [headAt[0], headAt[1] - headR * 0.1, headAt[2] - headR * 0.3, Math.min(neckR, headR * 0.7)],
    ],
    { group: trunk, melt: chestR * 0.3, paint: coat(d.marks as MarksName, "neck") },
  );
  if (s.skin === Skin.FUR && youth < 0.8 && !posture && d.feet !== "hoof") {
    for (const x of [-0.4, 0, 0.4]) {
      const tip: V3 = [x * chestR * 1.2, chest[1] - chestR * (0.62 - Math.abs(x)), chest[2] + chestR * 1.36];
      s.limb(root, [x * chestR * 0.6, chest[1] + chestR * 0.5, chest[2] + chestR * 0.66], tip, chestR * 0.4, 0.2, {
        ink: Ink.PALE,
        group: trunk,
      });
    }
  }
  const [chin, cocked] = fromBehind(b) ? [0, 0] : [posture?.chin ?? 0, posture?.tilt ?? 0];
  const nod = chin + (stance.head && stance.head < 0 ? 4 : -5);
  const head = addHead(b, root.move(headAt).turn(now.look, nod, cocked), headR);
  addEars(b, head.j, head.r);
  addHorns(b, head.j, head.r, head.skull[1]);
  const rear = spineJ.at([0, hipR * 0.3, -half - hipR * 0.86]);
  const tail = addTail(
    b,
    new Joint(rear).turn(stance.sit || stance.rear ? 146 : 170),
    Math.min(hipR, 9) * 1.4,
    d.tail,
    (stance.sit || (posture?.lean ?? 0) > 45) && !fromBehind(b) ? 0.25 : 0,
  );
  return {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: {
      j: root.move([0, lerp(from[1], headAt[1], 0.34), lerp(from[2], headAt[2], 0.34)]).turn(0, lean - 90),
      r: Math.max(neckR, chestR * 0.8),
    },
    back: [0.95, 0.32, -0.32, -1].map((q, i) => ({
      j: spineJ.move([
        0,
        lerp(hipR, chestR, (q + 1) / 2) * (Math.abs(q) < 0.5 ? 1 : 0.94) + arch * (1 - q * q),
        half * q,
      ]),
      r: chestR * [0.8, 1, 0.9, 0.66][i],
    })),
    chest: { j: spineJ.move([0, -chestR * 0.2, half + chestR * 0.9]).turn(0, -90), r: chestR * 0.6 },
    shoulders: [1, -1].map((x) => ({ j: spineJ.move([x * chestR * 0.6, chestR * 0.72, half * 0.7]), r: chestR })),
    feet,
    tail: { j: tail, r: hipR * 0.6 },
    shell: {
      j: spineJ.move([0, waist * 0.2, 0]),
      r: [Math.max(waist, hipR) * 1.12, Math.max(waist, hipR) * 1.05, half + hipR * 0.75],
    },
    bulk: chestR,
  };
}
