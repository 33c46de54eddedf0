import { BLOWS } from "./blows";
import { FAMOUS } from "./famous";
import { SHOTS } from "./shots";
import { WORKINGS } from "./workings";

/** All the ways in which a move can be shown. */
export const FIGURES = { ...BLOWS, ...SHOTS, ...WORKINGS, ...FAMOUS };
export type FigureName = keyof typeof FIGURES;
