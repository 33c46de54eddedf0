/*
 * Merges the stroke tables into one typed list of names, and draws a named sketch for a given
 * build.
 */
import type { Build, Places } from "../kit";
import { CRAWLERS } from "./crawlers";
import { FAUNA } from "./fauna";
import { GREENS } from "./greens";
import { sketch } from "./pen";
import { SERPENTS } from "./serpents";
import { SPOOKS } from "./spooks";
import { STONES } from "./stones";
import { readStrokes, type Stroke } from "./strokes";
import { SWIMMERS } from "./swimmers";
import { WARES } from "./wares";

const SKETCHES = { ...CRAWLERS, ...FAUNA, ...GREENS, ...SERPENTS, ...SPOOKS, ...STONES, ...SWIMMERS, ...WARES };

export type SketchName = keyof typeof SKETCHES;
export const SKETCH_NAMES = Object.keys(SKETCHES) as SketchName[];

const read: Partial<Record<SketchName, Stroke[]>> = {};

/**
 * The text is parsed on the first use of a name; later drawings share that same stroke array.
 */
export const sketched = (b: Build, name: SketchName): Places => sketch(b, (read[name] ??= readStrokes(SKETCHES[name])));
