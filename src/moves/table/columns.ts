/*
 * Unpacks the members of CritterType, MoveCategory and MoveTarget into plain constants that the
 * move tables import as bare column words; an enum member added later can be imported from here
 * only once it is listed.
 */
import { CritterType } from "../../core/enums/creature";
import { MoveCategory, MoveTarget } from "../../core/enums/move";

// Short names, so that a row of the table fits its line.

export const {
  NORMAL,
  FIGHTING,
  FLYING,
  POISON,
  GROUND,
  ROCK,
  BUG,
  GHOST,
  STEEL,
  FIRE,
  WATER,
  GRASS,
  ELECTRIC,
  PSYCHIC,
  ICE,
  DRAGON,
  DARK,
  FAIRY,
} = CritterType;

export const { PHYSICAL, SPECIAL, STATUS } = MoveCategory;

export const {
  USER,
  NEAR_OTHER,
  ALL_NEAR_OTHERS,
  NEAR_ENEMY,
  ALL_NEAR_ENEMIES,
  RANDOM_NEAR_ENEMY,
  ATTACKER,
  NEAR_ALLY,
  USER_OR_NEAR_ALLY,
  USER_AND_ALLIES,
  ALL,
  USER_SIDE,
  ENEMY_SIDE,
  BOTH_SIDES,
  PARTY,
  CURSE,
} = MoveTarget;
