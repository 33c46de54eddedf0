import { DIM, Ink, type Paint } from "../sculpt";

/** What part of a body a coat is asked for. */
export type Zone = "trunk" | "head" | "leg" | "tail" | "arm" | "neck";

type Pattern = (zone: Zone, u: number, v: number, w: number, front: number) => Ink | undefined;

const { PALE, ACCENT, TRIM } = Ink;
const wavy = (a: number, b: number): number => Math.sin(a) * Math.cos(b);

/**
 * Coat patterns. u runs to the sides, v up, w forward or along a limb, each from -1 to 1; `front`
 * is a limb's forward side. What a pattern leaves open shows the body's own colour, and a pale belly.
 */
const MARKS = {
  plain: () => undefined,
  stripes: (zone, u, v, w) =>
    zone === "trunk"
      ? v > -0.15 && Math.sin(w * 9 + Math.abs(u) * 1.8) > 0.45
        ? ACCENT
        : undefined
      : zone === "head"
        ? v > 0.4 && Math.abs(Math.sin(u * 6)) < 0.38
          ? ACCENT
          : undefined
        : zone === "tail" && Math.sin(w * 9) > 0.3
          ? ACCENT
          : undefined,
  spots: (zone, u, v, w) =>
    zone === "trunk" && v > -0.2 ? (wavy(w * 6.2 + 1, u * 6 + v * 3) > 0.55 ? ACCENT : undefined) : undefined,
  rosettes: (zone, u, v, w) => {
    const a = zone === "trunk" && v > -0.25 ? wavy(w * 6 + 0.6, u * 6 + v * 3) : 0;
    return a > 0.8 ? TRIM : a > 0.4 ? ACCENT : undefined;
  },
  speckle: (zone, u, v, w) =>
    zone !== "leg" && v > -0.1 && wavy(w * 13 + 2, u * 13 + v * 6) > 0.74 ? PALE : undefined,
  patches: (zone, u, v, w) =>
    zone !== "leg" && Math.sin(u * 2.6 + w * 1.7 + 0.7) + Math.sin(v * 2.8 - w * 3.1 + 1.2) > 0.75 ? ACCENT : undefined,
  saddle: (zone, _u, v, w) =>
    (zone === "trunk" && v > 0.25 && w < 0.55) || (zone === "head" && v > 0.55) || (zone === "tail" && w < 0.4)
      ? ACCENT
      : undefined,
  ridge: (zone, u, v, w) =>
    ((zone === "trunk" || zone === "head") && v > 0.1 && Math.abs(u) < 0.2) || (zone === "tail" && w > 0.6)
      ? ACCENT
      : undefined,
  mask: (zone, u, v, w) =>
    zone === "head"
      ? w > 0.1 && v < 0.42 && v > -0.28 && Math.abs(u) > 0.12
        ? ACCENT
        : undefined
      : (zone === "leg" || zone === "arm") && w > -0.1
        ? ACCENT
        : zone === "tail" && Math.sin(w * 8) > 0
          ? ACCENT
          : undefined,
  socks: (zone, _u, _v, w) =>
    ((zone === "leg" || zone === "arm") && w > 0) || (zone === "tail" && w > 0.35) ? ACCENT : undefined,
  // A dark fore part, or the other way round.
  cape: (zone, _u, v, w) =>
    zone === "trunk"
      ? w > 0.15
        ? ACCENT
        : undefined
      : zone === "head" && v > 0.1
        ? ACCENT
        : zone === "neck"
          ? ACCENT
          : undefined,
  panda: (zone, _u, v, w) =>
    zone === "leg" || zone === "arm" || (zone === "trunk" && w > 0.45)
      ? ACCENT
      : zone === "head"
        ? v < 0.4 && v > -0.2 && w > 0.2 && Math.abs(_u) > 0.2 && Math.abs(_u) < 0.75
          ? ACCENT
          : PALE
        : undefined,
  bands: (zone, _u, v, w) =>
    zone === "head" || zone === "leg" || zone === "arm"
      ? undefined
      : Math.sin(w * 11) > 0.35 && v > -0.4
        ? ACCENT
        : undefined,
  blaze: (zone, u, v, w) =>
    zone === "head"
      ? Math.abs(u) < 0.26 && w > -0.2 && v > -0.4
        ? PALE
        : undefined
      : (zone === "leg" || zone === "arm") && w > 0.25
        ? PALE
        : undefined,
  // Mended with gold.
  cracks: (_zone, u, v, w) =>
    Math.abs(Math.sin(u * 3.4 + v * 2.2 + Math.sin(w * 4) * 0.7)) < 0.09 ||
    Math.abs(Math.sin(v * 3 - w * 2.6 + Math.sin(u * 5) * 0.5)) < 0.07
      ? TRIM
      : undefined,
  // Raked sand, grooves of a record, rings of a tree.
  grooves: (zone, u, v, w) =>
    zone !== "leg" && zone !== "head" && Math.sin(v * 15 + Math.sin(u * 3) * 1.6 + w) > 0.62 ? ACCENT : undefined,
  // The walls of a gorge, with the river at its foot.
  strata: (zone, u, v, w) =>
    zone === "head"
      ? undefined
      : zone === "trunk" && v > 0.4 && Math.abs(u + Math.sin(w * 5) * 0.15) < 0.34
        ? Ink.WATER
        : Math.sin((zone === "trunk" ? v * 7 : w * 9) + Math.sin(w * 4 + u) * 0.5) > 0.25
          ? ACCENT
          : undefined,
  checks: (zone, u, v, w) =>
    zone === "head"
      ? undefined
      : Math.abs(Math.sin(u * 5)) < 0.22 || Math.abs(Math.sin(v * 6 + w * 2)) < 0.22
        ? Math.abs(Math.sin(u * 5)) < 0.22 && Math.abs(Math.sin(v * 6 + w * 2)) < 0.22
          ? TRIM
          : ACCENT
        : undefined,
  diamonds: (zone, u, v, w) => {
    const a = Math.sin(u * 5 + v * 5 + w) * Math.sin(u * 5 - v * 5 + w);
    return zone === "head" || a < 0.1 ? undefined : a > 0.1 && Math.sin(u * 2.5 + 0.8) > 0 ? ACCENT : TRIM;
  },
  // Written all over.
  letters: (zone, u, v, w) =>
    zone !== "head" &&
    Math.sin(v * 16) > 0.3 &&
    Math.sin(u * 17 + Math.floor(v * 5) * 2 + w * 9) > -0.1 &&
    Math.abs(v) < 0.9
      ? ACCENT
      : undefined,
  bricks: (zone, u, v, w) => {
    if (zone === "head") {
      return undefined;
    }
    const row = Math.floor(v * 4.5);
    return Math.abs(Math.sin(v * 4.5 * Math.PI)) < 0.2 || Math.abs(Math.sin((u + w) * 4.5 + row * 1.57)) < 0.13
      ? TRIM
      : undefined;
  },
  // The hind part in another colour, whichever side is seen.
  halves: (zone, _u, _v, w) => (zone === "tail" || (zone === "trunk" && w < -0.05) ? ACCENT : undefined),
  tears: (zone, u, v, w) =>
    zone === "head"
      ? w > 0.2 && v < 0.08 && Math.abs(Math.abs(u) - 0.44) < 0.13
        ? ACCENT
        : undefined
      : zone === "tail" && w > 0.3
        ? ACCENT
        : undefined,
  dusk: (zone, u, v, w) => {
    const up = zone === "leg" || zone === "arm" ? -w : zone === "tail" ? -w : v;
    const edge = Math.sin(u * 9) * 0.07;
    return up < -0.15 + edge
      ? zone === "trunk" || zone === "head"
        ? undefined
        : ACCENT
      : up > 0.42 + edge
        ? ACCENT
        : undefined;
  },
} satisfies Record<string, Pattern>;

export type MarksName = keyof typeof MARKS;
export const MARKS_NAMES = Object.keys(MARKS);

/** The paint of one part: the line's marks over a pale underside. */
export function coat(marks: MarksName, zone: Zone, belly: "soft" | "plated" | "none" = "soft"): Paint {
  const pattern: Pattern = MARKS[marks];
  return (u, v, w, front) => {
    const own = pattern(zone, u, v, w, front);
    if (own !== undefined) {
      return own;
    }
    if (belly !== "none" && zone === "trunk" && v < -0.12 - Math.abs(u) * 0.5 && w > -0.75) {
      return PALE + (belly === "plated" && Math.sin(v * 17) > 0.6 ? DIM : 0);
    }
    // A coat without marks is barred a little darker along the spine, which is what its owner sees of it.
    const barred = marks === "plain" && belly !== "none" && zone === "trunk" && v > 0.3;
    return barred && Math.sin(w * 7) > 1.3 - v * 1.2 ? Ink.BODY + DIM : undefined;
  };
}
