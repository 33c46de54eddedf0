import { Stat } from "../../core/enums/creature";

/** Products such as 110 x 1.1 miss their whole number by a hair: rounding must not make a point of it. */
const HAIR = 1e-6;

/** A stat as species, individual value, level and nature give it, before anything that is won, held or bought. */
export function calculateStat(stat: Stat, base: number, iv: number, level: number, natureMultiplier = 1): number {
  const grown = Math.floor(((2 * base + iv) * level) / 100);
  if (stat === Stat.HP) {
    return grown + level + 10;
  }
  const value = (grown + 5) * natureMultiplier;
  return Math.max(natureMultiplier > 1 ? Math.ceil(value - HAIR) : Math.floor(value + HAIR), 1);
}
