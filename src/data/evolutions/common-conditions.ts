import { Gender, Nature } from "../../core/enums/creature";
import { MoveId } from "../../core/enums/move-id";
import { GenderEvolutionCondition, SpeciesEvolutionCondition, TimeOfDayEvolutionCondition } from "./conditions";

// Conditions that many rows share: they remember nothing of a creature.

export const DAY = new TimeOfDayEvolutionCondition("day");
export const NIGHT = new TimeOfDayEvolutionCondition("night");
export const MALE = new GenderEvolutionCondition(Gender.MALE);
export const FEMALE = new GenderEvolutionCondition(Gender.FEMALE);

/** A woodworm that is right about being a dragon. */
export const KNOWS_DRAGON_ASCENT = new SpeciesEvolutionCondition((critter) =>
  critter.moveset.some((slot) => slot?.moveId === MoveId.DRAGON_ASCENT),
);

/** Natures that turn the neon sign off. All others leave it on. */
export const CLOSED_NATURES = [
  Nature.LONELY,
  Nature.BOLD,
  Nature.RELAXED,
  Nature.TIMID,
  Nature.SERIOUS,
  Nature.MODEST,
  Nature.MILD,
  Nature.QUIET,
  Nature.BASHFUL,
  Nature.CALM,
  Nature.GENTLE,
  Nature.CAREFUL,
];
export const OPEN_NATURES = Object.values(Nature).filter(
  (nature): nature is Nature => typeof nature === "number" && !CLOSED_NATURES.includes(nature),
);
