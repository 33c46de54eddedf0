import { randInt } from "../core/random";

/** Without the run's seed. Unlike the core's function of this name, it includes `max`. */
export const randIntRange = (min: number, max: number): number => randInt(max - min + 1, min);
