/*
 * Gives each trait its own bit in a 32-bit number, so that traits can be joined with | and
 * compared with &.
 */
import { CritterType } from "../../core/enums/creature";

// What a creature brings along for learning from machines, one bit each: first the types, then its build.

export const NORMAL = 1 << CritterType.NORMAL;
export const FIGHTING = 1 << CritterType.FIGHTING;
export const FLYING = 1 << CritterType.FLYING;
export const POISON = 1 << CritterType.POISON;
export const GROUND = 1 << CritterType.GROUND;
export const ROCK = 1 << CritterType.ROCK;
export const BUG = 1 << CritterType.BUG;
export const GHOST = 1 << CritterType.GHOST;
export const STEEL = 1 << CritterType.STEEL;
export const FIRE = 1 << CritterType.FIRE;
export const WATER = 1 << CritterType.WATER;
export const GRASS = 1 << CritterType.GRASS;
export const ELECTRIC = 1 << CritterType.ELECTRIC;
export const PSYCHIC = 1 << CritterType.PSYCHIC;
export const ICE = 1 << CritterType.ICE;
export const DRAGON = 1 << CritterType.DRAGON;
export const DARK = 1 << CritterType.DARK;
export const FAIRY = 1 << CritterType.FAIRY;
/**
 * One less than the next bit up sets all bits below it: if FAIRY were 3, (1 << 4) - 1 would be 15,
 * bits 0 to 3.
 */
export const ANY_TYPE = (1 << (CritterType.FAIRY + 1)) - 1;

export const HANDS = 1 << 20;
export const LEGS = 1 << 21;
export const JAWS = 1 << 22;
/** Or blades. */
export const CLAWS = 1 << 23;
export const HORNS = 1 << 24;
export const WINGS = 1 << 25;
export const FINS = 1 << 26;
export const TAIL = 1 << 27;
/** Or a body that rolls. */
export const SHELL = 1 << 28;
export const VOICE = 1 << 29;
export const SPINES = 1 << 30;
/**
 * The sign bit, so masks that hold it are negative; test them with !== 0.
 */
export const HEAVY = 1 << 31;

/**
 * All 32 bits are set, so this matches whatever has at least one knack.
 */
export const ANYBODY = -1;
