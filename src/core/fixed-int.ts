/** Milliseconds that the game speed leaves alone. */
export class FixedInt {
  constructor(readonly value: number) {}
}

/** Typed as a number, so that it fits wherever the engine takes a duration; the scene unwraps it before the engine sees it. */
export function fixedInt(milliseconds: number): number {
  return new FixedInt(milliseconds) as unknown as number;
}
