// How much a healer gives.

const CHANT = { ofSpecialDefense: 0.35, perStack: 0.12, perStackWithSix: 0.2, spread: 0.5 };
const LOSS = { step: 0.1, perStep: 0.08, most: 0.4 };
const CONVERSION = { single: 0.65, spread: 0.3 };
/** Keeps a product that should be whole from falling just short of it. */
const NUDGE = 1e-9;

export function healerHealValue(
  specialDefense: number,
  stacks: number,
  { six = false, hpRatio = 1, spread = false } = {},
): number {
  const stackFactor = 1 + (six ? CHANT.perStackWithSix : CHANT.perStack) * stacks;
  const value = specialDefense * CHANT.ofSpecialDefense * stackFactor * (1 + healerLossBonus(hpRatio));
  return Math.max(Math.round(value * (spread ? CHANT.spread : 1)), 1);
}

export function healerConvertHealValue(maxHp: number, power: number, spread: boolean, multiplier: number): number {
  const value = ((maxHp * power) / 100) * (spread ? CONVERSION.spread : CONVERSION.single) * multiplier;
  return value > 0 ? Math.max(Math.floor(value + NUDGE), 1) : 0;
}

export function healerLossBonus(hpRatio: number): number {
  const missing = Math.max(1 - hpRatio, 0) || 0;
  return Math.min(Math.floor(missing / LOSS.step + NUDGE) * LOSS.perStep, LOSS.most);
}
