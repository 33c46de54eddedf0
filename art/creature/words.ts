import { Ink, Skin } from "../sculpt";

export const SKINS: Record<string, Skin> = { soft: Skin.SOFT, stone: Skin.STONE, metal: Skin.METAL, gloss: Skin.GLOSS };
export const INKS: Record<string, Ink> = {
  body: Ink.BODY,
  pale: Ink.PALE,
  accent: Ink.ACCENT,
  bone: Ink.BONE,
  dark: Ink.DARK,
  glow: Ink.GLOW,
  trim: Ink.TRIM,
  hair: Ink.HAIR,
  water: Ink.WATER,
  leaf: Ink.LEAF,
  gold: Ink.GOLD,
  straw: Ink.STRAW,
  wood: Ink.WOOD,
  steel: Ink.STEEL,
  stone: Ink.STONE,
  ice: Ink.ICE,
};
