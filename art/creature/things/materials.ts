/*
 * Builds, once at load, a lookup from the name of a thing to its ink.
 */
import { Ink } from "../../sculpt";

/**
 * Names are split at single spaces, so a double space would add an empty name. A name listed twice
 * would take the ink of its later row, since a Map keeps the last value.
 */
const MADE_OF: readonly (readonly [Ink, string])[] = [
  [Ink.WATER, "pool surf drop wave"],
  [Ink.LEAF, "leaf leaves sprout grass fern clover palm pad pine tree moss vines leafcollar hedge leafwings cactus"],
  [Ink.GOLD, "crown coin key bell bugle trumpet star moon harp gong bolt"],
  [Ink.STRAW, "straw hay wheat basket rope knot broom"],
  [Ink.WOOD, "millwheel barrel tub crate oar board fence door guitar violin acorn cork"],
  [Ink.STEEL, "drill anvil hammer spade pick axe wrench saw anchor chain screw fork spoon bars armour plough"],
  [Ink.STONE, "rock tower battlement"],
  [Ink.ICE, "snow icicle floe"],
];

/** The ink of things that are known by their colour, unless a description gives them another. */
export const MATERIALS: ReadonlyMap<string, Ink> = new Map(
  MADE_OF.flatMap(([ink, things]) => things.split(" ").map((thing) => [thing, ink] as const)),
);
