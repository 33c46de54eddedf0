import { TONES } from "../color";
import { DIM, Ink } from "../sculpt";

const INKS = 16;

/** Fixed places in every creature's palette, so that one palette can be put in another's stead. */
export const SLOT = {
  ink: (ink: Ink, tone: number) => 1 + (ink < Ink.WATER ? ink : ink - DIM) * TONES + tone,
  white: 1 + INKS * TONES,
  black: 2 + INKS * TONES,
  iris: 3 + INKS * TONES,
  irisDark: 4 + INKS * TONES,
  tongue: 5 + INKS * TONES,
  /** A line drawn on the coat: dark on a light one, light on a dark one. */
  stroke: 6 + INKS * TONES,
  count: 7 + INKS * TONES,
};
