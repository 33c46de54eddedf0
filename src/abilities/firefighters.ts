import type { Critter } from "../field/critter";

/** Party members called in against a fire, until they have arrived. */
export const firefightersOnCall = new WeakSet<Critter>();
