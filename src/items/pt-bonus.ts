const BONUSES: Record<number, number> = { 1: 500, 2.5: 3000, 10: 8000 };

/** The PT that a reward of money brings in the PT mode, by its size. */
export function getPtBonus(moneyMultiplier: number): number {
  return BONUSES[moneyMultiplier] ?? 0;
}
