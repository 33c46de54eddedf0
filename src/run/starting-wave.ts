import { Overrides } from "../core/overrides";

/** The wave with which a run begins. */
export const startingWave = Overrides.STARTING_WAVE_OVERRIDE || 1;
