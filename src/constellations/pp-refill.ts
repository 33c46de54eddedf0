import type { Critter } from "../field/critter";

/** Shares out so many PP in all, the emptiest move first. Answers how many found room. */
export function refillPp(critter: Critter, amount: number): number {
  const slots = critter.getMoveset().filter((slot) => !!slot);
  let restored = 0;
  for (const slot of slots.toSorted((a, b) => a.getPpRatio() - b.getPpRatio())) {
    const share = Math.min(amount - restored, slot.ppUsed);
    slot.ppUsed -= share;
    restored += share;
  }
  if (restored > 0) {
    void critter.updateInfo();
  }
  return restored;
}
