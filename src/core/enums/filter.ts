/**
 * Numbers the states, kinds and columns of filter menus and their sorting criteria.
 */
export enum DropDownState {
  ON = 0,
  OFF = 1,
  EXCLUDE = 2,
  UNLOCKABLE = 3,
  /**
   * The names don't match the numbers: `ONE` is 4.
   */
  ONE = 4,
  TWO = 5,
}

export enum DropDownType {
  SINGLE = 0,
  MULTI = 1,
  HYBRID = 2,
  RADIAL = 3,
}

export enum DropDownColumn {
  GEN = 0,
  TYPES = 1,
  BIOME = 2,
  CAUGHT = 3,
  UNLOCKS = 4,
  MISC = 5,
  SORT = 6,
}

export enum SortCriteria {
  NUMBER = 0,
  COST = 1,
  CANDY = 2,
  IV = 3,
  NAME = 4,
  CAUGHT = 5,
  HATCHED = 6,
}
