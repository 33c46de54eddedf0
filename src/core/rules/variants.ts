import { VariantTier } from "../enums/creature";

/** The colouring of a shiny creature. */
export type Variant = 0 | 1 | 2;

/** For each variant 0 where there is none, 1 for a palette over the ordinary picture, 2 for a picture of its own. */
export type VariantSet = number[];

export interface VariantTree {
  [step: string]: VariantSet | VariantTree;
}

/** The variants of every sprite, by species and form. It is refilled from time to time but stays the same object. */
export const variantData: VariantTree = {};

/** By sprite key and variant: which colour takes the place of which, both as six hexadecimal digits. */
export const variantColorCache: Record<string, Record<number, Record<string, string>>> = {};

export function getVariantTint(variant: Variant): number | undefined {
  return [0xf8c020, 0x20f8f0, 0xe81048][variant];
}

/** Of a figure on dark ground, where the red of the stars would be too dark. */
export function getLuckTint(luck: number): number | undefined {
  return [0xf8c020, 0x20f8f0, 0xf8a0b8][Math.min(luck, 3) - 1];
}

export function getVariantIcon(variant: Variant): VariantTier {
  return [VariantTier.STANDARD, VariantTier.RARE, VariantTier.EPIC][variant]!;
}
