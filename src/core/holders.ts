/** A number that hooks change in place; whoever asked reads `value` afterwards. */
export class NumberHolder {
  constructor(public value: number) {}
}

/** Milliseconds that the game speed leaves alone. */
export class FixedInt {
  constructor(readonly value: number) {}
}

/** Typed as a number, so that it fits wherever the engine takes a duration; the scene unwraps it before the engine sees it. */
export function fixedInt(milliseconds: number): number {
  return new FixedInt(milliseconds) as unknown as number;
}
