/** Up to here a save holds a big integer as a number, above as text. */
export const BIGINT_NUMBER_LIMIT = 2 ** 31;

/** Whole points of damage or healing. Callers for whom nothing is a valid outcome pass a minimum of 0. */
export function toDamageValue(value: number, minimum = 1): number {
  return Math.max(Math.floor(value), minimum);
}

/** Takes a factor to whole points that are there; nothing stays nothing. */
export function scaleDamage(value: number, factor: number): number {
  return factor !== 1 && value > 0 ? toDamageValue(value * factor) : value;
}

export function padInt(value: number, length: number, fill = "0"): string {
  let text = value.toString();
  while (text.length < length) {
    text = fill + text;
  }
  return text;
}
