import { CritterType } from "../../core/enums/creature";
import { RevelationSpecialSet } from "../../core/enums/eryou";

/** The space card that a line wears decides what its sets give. */
export const REVELATION_SPACE_KINDS = ["atk", "def", "spd", "hp"] as const;
export type RevelationSpaceKind = (typeof REVELATION_SPACE_KINDS)[number];

/** A card dungeon drops the three sets of one group. */
// oxfmt-ignore
export const REVELATION_ATTR_GROUPS: readonly (readonly CritterType[])[] = [
  [CritterType.FIRE,     CritterType.GRASS,   CritterType.BUG],
  [CritterType.WATER,    CritterType.ICE,     CritterType.ELECTRIC],
  [CritterType.DRAGON,   CritterType.NORMAL,  CritterType.FLYING],
  [CritterType.STEEL,    CritterType.ROCK,    CritterType.GROUND],
  [CritterType.FAIRY,    CritterType.PSYCHIC, CritterType.DARK],
  [CritterType.FIGHTING, CritterType.POISON,  CritterType.GHOST],
];

export const REVELATION_TYPE_SETS: readonly CritterType[] = REVELATION_ATTR_GROUPS.flat();
export const REVELATION_SPECIAL_SETS: readonly RevelationSpecialSet[] = Object.values(RevelationSpecialSet);

/** A number for a type set, a text for a special one. */
export type RevelationSetKey = CritterType | RevelationSpecialSet;
export const REVELATION_SET_KEYS: readonly RevelationSetKey[] = [...REVELATION_TYPE_SETS, ...REVELATION_SPECIAL_SETS];

/** -1 for a type without a set. */
export function revelationAttrGroupOf(type: CritterType): number {
  return REVELATION_ATTR_GROUPS.findIndex((group) => group.includes(type));
}
