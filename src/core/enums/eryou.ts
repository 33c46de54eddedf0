/**
 * Holds the fixed choices of the Eryou mode: rarities, card slots, special sets, filter tabs and
 * dungeon kinds. Rarities are numbers that rise from white to gold, the rest are texts.
 */
export enum EryouMaterialRarity {
  WHITE = 0,
  BLUE = 1,
  PURPLE = 2,
  GOLD = 3,
}

/**
 * Numbered like `EryouMaterialRarity`, yet TypeScript doesn't accept one for the other.
 */
export enum RevelationRarity {
  WHITE = 0,
  BLUE = 1,
  PURPLE = 2,
  GOLD = 3,
}

export enum RevelationSlot {
  SPACE = "space",
  SUN = "sun",
  MOON = "moon",
  STAR = "star",
  SKY = "sky",
}

export enum RevelationSpecialSet {
  BULWARK = "bulwark",
  EDGE = "edge",
  AEGIS = "aegis",
}

/** The tabs of the cards' filter, in their order. */
export enum RevelationDimension {
  SLOT = "slot",
  RARITY = "rarity",
  SET = "set",
  MAIN = "main",
}

export enum EryouDungeonKind {
  MATERIAL = "material",
  EXP = "exp",
  HELD_ITEM = "heldItem",
  PT = "pt",
  REVELATION = "revelation",
  REVELATION_SPACE = "revelationSpace",
  REVELATION_SPECIAL = "revelationSpecial",
}
