import { CAST } from "./cast/index";
import type { Species } from "./species";

/** The first so many of the cast, for trying things out. */
export const roster = (count: number): Species[] => [...CAST.values()].slice(0, count);
