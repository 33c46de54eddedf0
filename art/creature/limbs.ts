import { DIM, Ink, type Look, type Paint, Skin } from "../sculpt";
import { Joint, lerp, sub, type V3 } from "../vec";
import { type Build, degrees, flat, toViewer } from "./kit";
import { coat, type MarksName } from "./marks";

const { BODY, PALE, ACCENT, BONE, DARK, TRIM } = Ink;

/** How a foot stands on the ground. `f` is the ankle's place on the floor, z to the toes. */
const FEET: Record<string, (b: Build, root: Joint, f: V3, r: number, look: Look, sock: Ink) => void> = {
  paw({ s }, root, f, r, look, sock) {
    const toes: Paint = (u, v, w) =>
      w > 0.45 && v < 0.55 && Math.abs(Math.abs(u) - 0.32) < 0.13 ? sock + DIM : undefined;
    s.ball(root, [f[0], f[1] + r * 0.66, f[2] + r * 0.5], [r * 1.2, r * 0.78, r * 1.5], {
      ...look,
      ink: sock,
      paint: toes,
    });
  },
  claw(b, root, f, r, look, sock) {
    FEET.paw(b, root, f, r, look, sock);
    if (b.youth < 0.8) {
      for (const d of [-0.66, 0, 0.66]) {
        b.s.spike(
          root,
          [f[0] + d * r, f[1] + r * 0.55, f[2] + r * 1.4],
          [f[0] + d * r * 1.25, f[1] + r * 0.1, f[2] + r * 2.4],
          r * 0.36,
          { ink: BONE },
        );
      }
    }
  },
  hoof({ s }, root, f, r, look) {
    s.drum(root, [f[0], f[1] + r * 0.62, f[2] + r * 0.1], r * 1.28, r * 0.62, r * 0.95, r * 0.2, {
      ...look,
      melt: 0,
      ink: DARK,
      group: s.newGroup(),
      skin: Skin.SOFT,
    });
  },
  pillar({ s }, root, f, r, look) {
    s.drum(root, [f[0], f[1] + r * 0.7, f[2] + r * 0.1], r * 1.16, r * 0.7, r * 1.05, r * 0.3, look);
    for (const d of [-0.6, 0, 0.6]) {
      s.ball(
        root,
        [f[0] + d * r, f[1] + r * 0.3, f[2] + r * (1.18 - Math.abs(d) * 0.3)],
        [r * 0.3, r * 0.32, r * 0.2],
        { ink: BONE },
      );
    }
  },
  web({ s }, root, f, r, _look, sock) {
    s.ball(root, [f[0], f[1] + r * 0.3, f[2] + r * 1.1], [r * 1.6, r * 0.4, r * 1.9], {
      ink: sock === BODY ? ACCENT : sock,
      paint: (u, _v, w) => (w > 0 && Math.abs(Math.abs(u) - 0.34) < 0.1 ? ACCENT + DIM : undefined),
    });
  },
  boot({ s }, root, f, r) {
    const g = s.newGroup();
    s.drum(root, [f[0], f[1] + r * 1.5, f[2]], r * 1.2, r * 1.3, r * 1.45, r * 0.2, {
      ink: ACCENT,
      group: g,
      melt: r * 0.5,
    });
    s.ball(root, [f[0], f[1] + r * 0.75, f[2] + r * 0.9], [r * 1.35, r * 0.8, r * 2], {
      ink: ACCENT,
      group: g,
      melt: r * 0.5,
      paint: (_u, v) => (v < -0.45 ? DARK : undefined),
    });
  },
  stub({ s }, root, f, r, look, sock) {
    s.ball(root, [f[0], f[1] + r * 0.8, f[2] + r * 0.1], [r * 1.05, r * 0.8, r * 1.1], { ...look, ink: sock });
  },
};

export const FOOT_NAMES = ["none", ...Object.keys(FEET)];

export interface LegLook {
  /** Thickness at the ankle. */
  r: number;
  /** How much thicker the thigh is. */
  thigh?: number;
  /** Hind legs bend back at the hock. */
  hind?: boolean;
  /** Bend of the knee, as a share of the leg. */
  bend?: number;
}

/** A leg from hip to the ground, with the foot its family has. */
export function addLeg(
  b: Build,
  root: Joint,
  hip: V3,
  foot: V3,
  { r, thigh = 1.6, hind = false, bend }: LegLook,
): void {
  const { s, d, youth } = b;
  const group = s.newGroup();
  const look: Look = { group, melt: r * 0.8, paint: coat(d.marks as MarksName, "leg") };
  const sock = coat(d.marks as MarksName, "leg")(0, 0, 1, 0) as Ink | undefined;
  const high = hip[1] - foot[1];
  const out = high * (bend ?? (hind ? 0.16 : 0.05)) * (1 - youth * 0.7);
  const at = (k: number, z: number): V3 => [lerp(hip[0], foot[0], k), hip[1] - high * k, lerp(hip[2], foot[2], k) + z];
  const ankle: V3 = [foot[0], foot[1] + r * 0.9, foot[2]];
  const knee = at(0.48, hind ? out * 0.5 : -out);
  const hock = at(0.74, hind ? -out : 0);
  s.flow(
    root,
    [
      [...hip, r * thigh],
      [...knee, r * lerp(1.05, 1.15, youth)],
      [...hock, r * lerp(0.78, 0.95, youth)],
      [...ankle, r * 0.85],
    ],
    look,
    2,
  );
  (FEET[d.feet] ?? FEET.paw)(b, root, foot, r, { group, melt: r * 0.5 }, sock ?? BODY);
}

/** A leg bent over its knee. A foot near the ground stands flat on it, any other goes on as the shin does. */
export function addBentLeg(b: Build, hip: V3, knee: V3, ankle: V3, { r, thigh = 1.6 }: LegLook): Joint {
  const { s, d } = b;
  const group = s.newGroup();
  const paint = coat(d.marks as MarksName, "leg");
  const points = [[...hip, r * thigh] as const, [...knee, r * 1.05] as const, [...ankle, r * 0.85] as const];
  s.flow(new Joint(), points, { group, melt: r * 0.6, paint });
  const [x, y, z] = sub(ankle, knee);
  const planted = ankle[1] < r * 1.7 && y < -Math.hypot(x, z) * 0.4;
  const [pitch, roll] = planted ? [0, 0] : [Math.atan2(z, -y), -Math.atan2(x, Math.hypot(y, z))].map(degrees);
  const foot = new Joint(ankle).turn(0, pitch, roll).move([0, -r * 0.9, 0]);
  const sock = (paint(0, 0, 1, 0) as Ink | undefined) ?? BODY;
  (FEET[d.feet] ?? FEET.paw)(b, foot, [0, 0, 0], r, { group, melt: r * 0.5 }, sock);
  return foot;
}

/** How a hand ends an arm; `h` is the wrist. */
const HANDS: Record<string, (b: Build, root: Joint, h: V3, r: number, look: Look, up: number) => void> = {
  mitt({ s }, root, h, r, look) {
    s.ball(root, h, r * 1.15, look);
  },
  claw({ s }, root, h, r, look, up) {
    s.ball(root, h, r * 1.15, look);
    for (const d of [-0.7, 0, 0.7]) {
      s.spike(
        root,
        [h[0] + d * r, h[1], h[2] + r * 0.7],
        [h[0] + d * r * 1.5, h[1] + r * up * 1.5, h[2] + r * 2],
        r * 0.36,
        { ink: BONE },
      );
    }
  },
  fist({ s }, root, h, r, look) {
    s.block(root, [h[0], h[1], h[2] + r * 0.3], [r * 1.15, r * 1.05, r * 1.15], r * 0.55, {
      ...look,
      paint: (u, v, w) =>
        w > 0.4 && v > -0.5 && Math.abs(Math.abs(u) - 0.35) < 0.1 ? (look.ink ?? BODY) + DIM : undefined,
    });
  },
  wing(b, root, h, r, _look, up) {
    flat(b, toViewer(b, root.at(h), up > 0 ? 20 : 160), "leaf", r * 4, r * 4.5, { ink: ACCENT });
  },
  blade(b, root, h, r, look, up) {
    b.s.ball(root, h, r, look);
    flat(b, toViewer(b, root.at(h), Math.sign(h[0]) * (up > 0 ? 24 : 130)), "blade", r * 7, r * 5.5, {
      ink: TRIM,
      skin: Skin.METAL,
    });
  },
  pincer({ s }, root, h, r) {
    const g = s.newGroup();
    s.ball(root, [h[0], h[1], h[2] + r], [r * 1.5, r * 1.5, r * 1.6], { ink: ACCENT, group: g, melt: 1 });
    s.flow(
      root,
      [
        [h[0] - r, h[1] + r * 0.8, h[2] + r, r],
        [h[0] - r * 0.9, h[1] + r * 2.4, h[2] + r * 1.4, r * 0.6],
        [h[0] + r * 0.5, h[1] + r * 3, h[2] + r * 1.4, r * 0.1],
      ],
      { ink: ACCENT, group: g },
    );
    s.limb(
      root,
      [h[0] + r * 0.9, h[1] + r * 0.8, h[2] + r],
      [h[0] + r * 1.2, h[1] + r * 2.4, h[2] + r],
      r * 0.6,
      r * 0.12,
      { ink: PALE },
    );
  },
};

/** An arm from shoulder over elbow to hand; gives back the fist. */
export function addArm(b: Build, root: Joint, shoulder: V3, elbow: V3, hand: V3, r: number, end = "mitt"): Joint {
  const { s, d } = b;
  const group = s.newGroup();
  const paint = coat(d.marks as MarksName, "arm");
  const sock = (paint(0, 0, 1, 0) as Ink | undefined) ?? BODY;
  s.flow(
    root,
    [
      [...shoulder, r * 1.1],
      [...elbow, r * 0.78],
      [...hand, r * 0.9],
    ],
    { group, paint },
    3,
  );
  const up = hand[1] >= elbow[1] ? 1 : -1;
  HANDS[end](b, root, hand, r, { group, melt: 1, ink: sock }, up);
  return root.move(hand).turn(Math.sign(hand[0]) * 24, up > 0 ? 50 : -10);
}
