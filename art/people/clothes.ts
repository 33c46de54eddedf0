import { DIM, Ink, type Paint, Skin } from "../sculpt";

/** Main cloth, skin, second and third colour, legs and hair, in the inks that things are drawn in as well. */
export const CLOTH = Ink.BODY;
export const SKIN = Ink.PALE;
export const SECOND = Ink.ACCENT;
export const THIRD = Ink.TRIM;
export const LEGS = Ink.DARK;

interface Top {
  /** How far the sleeves reach, 0 to 1. */
  sleeve: number;
  sleeveInk?: Ink;
  /** Where the cloth ends below the hips: 0 at the belt, 1 at the floor. */
  hem?: number;
  /** How far it flares there. */
  flare?: number;
  paint?: Paint;
  skin?: Skin;
  ink?: Ink;
}

const front = (f: number, u: number, edge: number): boolean => f > 0.5 && Math.abs(u) < edge;
export const TOPS: Record<string, Top> = {
  tee: { sleeve: 0.34 },
  jersey: {
    sleeve: 0.36,
    paint: (u, v, w, f) => (Math.abs(w - 0.1) < 0.16 ? SECOND : front(f, u, 0.2) && w > 0.4 ? Ink.BONE : undefined),
  },
  shirt: {
    sleeve: 1,
    paint: (u, _v, w, f) => (front(f, u, 0.07) && Math.sin(w * 11) > 0.3 ? SECOND : w > 0.86 ? Ink.BONE : undefined),
  },
  jacket: {
    sleeve: 1,
    paint: (u, _v, w, f) => (front(f, u, 0.3) ? Ink.BONE : front(f, u, 0.44) && w > 0.2 ? SECOND : undefined),
  },
  hoodie: {
    sleeve: 1,
    paint: (u, _v, w, f) =>
      front(f, u, 0.12) && w > 0.5 ? Ink.BONE : front(f, u, 0.55) && w < -0.45 ? CLOTH + DIM : undefined,
  },
  sweater: { sleeve: 1, paint: (_u, _v, w) => (Math.sin(w * 8) > 0.35 ? SECOND : undefined) },
  suit: {
    sleeve: 1,
    paint: (u, _v, w, f) =>
      w > -0.3 && front(f, u, 0.1 + (w + 0.3) * 0.22)
        ? Math.abs(u) < 0.08
          ? SECOND
          : Ink.BONE
        : front(f, u, 0.05)
          ? CLOTH + DIM
          : undefined,
  },
  vest: {
    sleeve: 1,
    sleeveInk: Ink.BONE,
    paint: (u, _v, w, f) =>
      w > 0.1 && front(f, u, 0.1 + w * 0.22)
        ? Ink.BONE
        : front(f, u, 0.06) && Math.sin(w * 11) > 0.3
          ? SECOND
          : undefined,
  },
  tank: { sleeve: 0, paint: (u, _v, w) => (w > 0.62 && Math.abs(u) > 0.42 ? SKIN : undefined) },
  overalls: {
    sleeve: 1,
    sleeveInk: SECOND,
    paint: (u, _v, w, f) =>
      w > 0.24 && !(front(f, u, 0.5) && w < 0.6) && Math.abs(Math.abs(u) - 0.5) > 0.14 ? SECOND : undefined,
  },
  gi: {
    sleeve: 0.6,
    paint: (u, _v, w, f) =>
      f > 0.2 && Math.abs(u - (w - 0.1) * -0.42) < 0.1
        ? SECOND
        : f > 0.4 && w > 0.35 && Math.abs(u) < w * 0.26
          ? SKIN
          : undefined,
    hem: 0.14,
    flare: 0.2,
  },
  uniform: {
    sleeve: 1,
    paint: (u, _v, w, f) =>
      front(f, Math.abs(u) - 0.3, 0.06) && Math.sin(w * 11) > 0.2 ? SECOND : w > 0.84 ? SECOND : undefined,
  },
  coat: {
    sleeve: 1,
    hem: 0.56,
    flare: 0.5,
    paint: (u, _v, w, f) =>
      front(f, u, 0.14 + Math.max(0, w) * 0.2)
        ? w > 0
          ? Ink.BONE
          : LEGS
        : front(f, u, 0.3) && w > 0.1
          ? CLOTH + DIM
          : undefined,
  },
  blouse: { sleeve: 0.6, paint: (u, _v, w, f) => (front(f, u, 0.3) && w > 0.74 ? SECOND : undefined) },
  dress: { sleeve: 0.28, hem: 0.46, flare: 0.9, paint: (_u, _v, w) => (w > 0.84 ? SECOND : undefined) },
  sundress: {
    sleeve: 0,
    hem: 0.44,
    flare: 0.9,
    paint: (u, _v, w) => (w > 0.5 && Math.abs(u) > 0.2 && !(Math.abs(Math.abs(u) - 0.5) < 0.1) ? SKIN : undefined),
  },
  gown: { sleeve: 0, hem: 0.96, flare: 0.9, paint: (_u, _v, w) => (w > 0.6 ? SKIN : undefined) },
  robe: {
    sleeve: 1,
    hem: 0.94,
    flare: 0.7,
    paint: (u, _v, w, f) => (f > 0.2 && Math.abs(u - (w - 0.1) * -0.42) < 0.1 ? SECOND : undefined),
  },
  armour: {
    sleeve: 1,
    skin: Skin.METAL,
    paint: (u, _v, w, f) => (front(f, u, 0.06) ? CLOTH + DIM : Math.abs(w + 0.2) < 0.07 ? SECOND : undefined),
  },
  bare: { sleeve: 0, ink: SKIN },
  swimsuit: {
    sleeve: 0,
    paint: (u, _v, w) =>
      w > 0.55 && Math.abs(Math.abs(u) - 0.4) > 0.12 ? SKIN : Math.abs(w) < 0.1 ? SECOND : undefined,
  },
  stripes: { sleeve: 0.6, paint: (_u, _v, w) => (Math.sin(w * 13) > 0 ? Ink.BONE : undefined) },
};

interface Below {
  /** Cloth down to this share of the leg; skin below it. */
  to: number;
  ink?: Ink;
  wide?: number;
  /** A skirt: how long, and how far it flares. */
  skirt?: readonly [number, number];
}
export const BELOW: Record<string, Below> = {
  trousers: { to: 1 },
  baggy: { to: 1, wide: 1.3 },
  tight: { to: 1, wide: 0.88 },
  shorts: { to: 0.42, wide: 1.16 },
  bare: { to: 0.14 },
  skirt: { to: 0.1, skirt: [0.36, 0.9] },
  pleats: { to: 0.1, skirt: [0.3, 1.1] },
  long: { to: 0.3, skirt: [0.86, 0.6] },
  stockings: { to: 1, skirt: [0.34, 0.9], wide: 0.86 },
  second: { to: 1, ink: SECOND },
};
