type NumericEnum = Record<string, string | number>;

/** The names of a numeric enumeration: from 0 upwards, then those of negative values. */
export function getEnumKeys<E extends NumericEnum>(enumeration: E): (keyof E & string)[] {
  return Object.values(enumeration).filter((value) => typeof value === "string");
}

/** The numbers of a numeric enumeration, as they are declared. */
export function getEnumValues<E extends NumericEnum>(enumeration: E): Extract<E[keyof E], number>[] {
  return Object.values(enumeration).filter((value) => typeof value === "number") as Extract<E[keyof E], number>[];
}
