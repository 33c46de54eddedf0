import type { TrainerType } from "../core/enums/trainer-type";
import type { TrainerConfig } from "./trainer-config";

/** Everybody who battles for a living. Nobody does yet: each wave is a wild one. */
export const trainerConfigs: Partial<Record<TrainerType, TrainerConfig>> = {};

/** Leaders who fight as a pair. */
export const TWIN_LEADERS = new Set<TrainerType>();
