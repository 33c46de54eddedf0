import { Stat } from "../../core/enums/creature";

/** A stat as species, individual value, level and nature give it, before anything that is won, held or bought. */
export function calculateStat(stat: Stat, base: number, iv: number, level: number, natureMultiplier = 1): number {
  const grown = Math.floor(((2 * base + iv) * level) / 100);
  if (stat === Stat.HP) {
    return grown + level + 10;
  }
  // In plain doubles, on purpose: 110 x 1.1 is a hair above 121, and so makes 122.
  const value = (grown + 5) * natureMultiplier;
  return Math.max(natureMultiplier > 1 ? Math.ceil(value) : Math.floor(value), 1);
}
