import { BLOWS } from "./blows";
import { ODDITIES } from "./oddities";
import { SHOTS } from "./shots";
import { WORKINGS } from "./workings";

/** All the ways in which a move can be shown. */
export const FIGURES = { ...BLOWS, ...SHOTS, ...WORKINGS, ...ODDITIES };
export type FigureName = keyof typeof FIGURES;
