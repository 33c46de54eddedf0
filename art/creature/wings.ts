import { DIM, Ink, type Look, type Paint } from "../sculpt";
import type { Build, Side, Spot } from "./kit";
import { flat, fromBehind, toViewer } from "./kit";
import { QUILLS, type ShapeName } from "./shapes";
import { TEMPERS } from "./tempers";

const { BODY, PALE, ACCENT, BONE, DARK, TRIM } = Ink;

/** Coverts at the root, then long quills that fan out from it. */
const feathered =
  (root: Ink, quills: Ink, tips: Ink): Paint =>
  (u, v) => {
    const ray = (Math.atan2(v, Math.abs(u)) - QUILLS.from) / QUILLS.step;
    const between = Math.abs(ray - Math.floor(ray) - 0.5);
    const out = Math.hypot(u, v) / (0.52 + Math.max(0, ray) * 0.075);
    const covert = 0.42 - between * 0.2;
    const ink = out > 0.72 - between * 0.15 ? tips : out > covert ? quills : root;

    return (out > covert ? between > 0.38 : out > covert - 0.05) ? ink + DIM : ink;
  };
/** An arm along the upper edge, and fingers that spread the skin from its wrist. */
const skin: Paint = (u, v) => {
  const [x, y] = [Math.abs(u) - 0.29, v - 0.58];
  const finger = (angle: number): boolean => Math.abs(Math.atan2(y, x) - angle) * Math.hypot(x, y) < 0.018;
  const arm = x < 0 ? y > x * 1.7 - 0.06 : y > -0.02 - x * x * 0.45;
  return arm ? BODY : finger(-0.82) || finger(-1.36) ? ACCENT + DIM : undefined;
};
const eyed: Paint = (u, v) => {
  const eye = Math.hypot(Math.abs(u) - 0.5, v - 0.42);
  const small = Math.hypot(Math.abs(u) - 0.38, v + 0.22);
  return eye < 0.09 || small < 0.06
    ? DARK
    : eye < 0.17 || small < 0.12
      ? PALE
      : Math.abs(u) + Math.abs(v) * 0.5 > 0.83 || Math.hypot(u, v) < 0.2
        ? ACCENT
        : undefined;
};
const paned: Paint = (u, v) =>
  Math.abs(Math.sin(Math.atan2(v, Math.abs(u)) * 4)) < 0.14
    ? ACCENT + DIM
    : Math.hypot(u, v) > 0.84
      ? DARK
      : Math.hypot(u, v) > 0.68
        ? TRIM
        : Math.hypot(Math.abs(u) - 0.38, v - 0.34) < 0.09
          ? PALE
          : undefined;

interface Wing {
  shape: ShapeName;
  look: Look;
  /** What takes the place of a fine pattern in an icon. */
  broad?: Paint;
  size?: number;
  /** Degrees the wing rises more than others. */
  lift?: number;
}

const WINGS = {
  bird: { shape: "birdWing", look: { ink: BODY, paint: feathered(BODY, BODY, ACCENT) } },
  angel: {
    shape: "birdWing",
    look: { ink: PALE, paint: feathered(BONE, PALE, PALE) },
  },
  bat: { shape: "batWing", look: { ink: ACCENT, paint: skin } },
  moth: { shape: "mothWing", look: { ink: BODY, paint: eyed } },
  butterfly: {
    shape: "mothWing",
    look: { ink: ACCENT, paint: paned },
    broad: (u, v) => (Math.hypot(u, v) > 0.7 ? TRIM : undefined),
  },
  glass: {
    shape: "glassWing",
    look: {
      ink: PALE,
      light: 0.15,
      paint: (u, v) => (Math.abs(Math.sin(v * 14 + u * 9)) < 0.16 ? PALE + DIM : undefined),
    },
  },
  leaf: {
    shape: "leafWing",
    look: {
      ink: ACCENT,
      paint: (u, v) =>
        Math.abs(v - Math.abs(u) * 0.55) < 0.03 || Math.abs(Math.sin((Math.abs(u) - v * 0.3) * 16)) < 0.14
          ? ACCENT + DIM
          : undefined,
    },
  },
  fin: {
    shape: "finWing",
    look: {
      ink: ACCENT,
      paint: (u, v) => (Math.abs(Math.sin(Math.atan2(v, Math.abs(u)) * 9)) < 0.2 ? ACCENT + DIM : undefined),
    },
  },
  kite: {
    shape: "kiteWing",
    look: {
      ink: ACCENT,
      paint: (u, v) => (Math.abs(v - Math.abs(u) * 0.62) < 0.035 ? DARK : v > Math.abs(u) * 0.62 ? TRIM : undefined),
    },
  },
  blade: { shape: "bladeWing", look: { ink: TRIM } },
} satisfies Record<string, Wing>;

export type WingName = keyof typeof WINGS;

const flapOf = ({ now }: Build): number => now.breath * (now.beat ?? 5);

/** One feathered wing held out to a side of the picture; from behind, as any other, it sweeps back clear of the face. */
export function addWing(b: Build, { j, r }: Spot, size: number, side: Side, lift: number): void {
  const { shape, look } = WINGS.bird;
  const [x, raised] = fromBehind(b) ? ([-1, lift * 0.6] as const) : [side, lift];
  const root = toViewer(b, j.o, -x * (raised + flapOf(b)));
  flat(b, root, shape, r * size, r * size, { light: 0.1, ...look }, x);
}

/** A pair of wings at the shoulders; `size` is their length in the shoulders' own measure. */
export function addWings(b: Build, shoulders: readonly Spot[], name: WingName, size: number, lift = 0): void {
  const wing: Wing = WINGS[name];
  const flap = flapOf(b) + lift + TEMPERS[b.d.temper].wings;
  shoulders.forEach(({ j, r }, i) => {
    const x: Side = i === 0 ? 1 : -1;
    const root = toViewer(b, j.o);
    const look = { light: 0.1, ...wing.look, ...(b.icon && wing.broad ? { paint: wing.broad } : {}) };
    if (fromBehind(b)) {
      // Both sweep back, clear of the face; the far one stands higher.
      flat(b, root.turn(0, 0, x > 0 ? 34 + flap : flap - 6), wing.shape, r * size, r * size, look, -1);
    } else {
      flat(b, root.move([0, 0, -r * 0.9]).turn(x > 0 ? 0 : -24, 0, -x * flap), wing.shape, r * size, r * size, look, x);
    }
  });
}
