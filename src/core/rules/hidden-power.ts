import { CritterType, Stat } from "../enums/creature";

/** From the lowest bit of its sum */
const STATS = [Stat.HP, Stat.ATK, Stat.DEF, Stat.SPD, Stat.SPATK, Stat.SPDEF];

/** The type that lies in a creature's individual values: any but normal and fairy. */
export function getHiddenPowerType(ivs: readonly number[]): CritterType {
  const sum = STATS.reduce((total, stat, bit) => total + (ivs[stat]! & 1) * 2 ** bit, 0);
  return CritterType.FIGHTING + Math.floor((sum * 15) / 63);
}
