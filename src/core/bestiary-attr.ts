/** Bits of what the player has seen or caught of a species. Unbounded, as the forms go on from `DEFAULT_FORM`. */
export const BestiaryAttr = {
  NON_SHINY: 1n,
  SHINY: 2n,
  MALE: 4n,
  FEMALE: 8n,
  DEFAULT_VARIANT: 16n,
  VARIANT_2: 32n,
  VARIANT_3: 64n,
  DEFAULT_FORM: 128n,
} as const;
