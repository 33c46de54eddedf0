import { Stat } from "../../core/enums/creature";
import { AbAttr, abAttrs, type Asked } from "../ab-attr";

/** Where each base stat of the owner comes from. */
const FLIPPED = [Stat.SPD, Stat.DEF, Stat.ATK, Stat.SPDEF, Stat.SPATK, Stat.HP];

/** Turns the owner's base stats over. */
export class FlipStatAbAttr extends AbAttr {
  constructor() {
    super(false);
  }

  override canApply({ args: [baseStats] }: Asked): boolean {
    return Array.isArray(baseStats);
  }

  override apply({ args: [baseStats] }: Asked<[number[]]>): void {
    if (baseStats.length >= FLIPPED.length) {
      baseStats.splice(0, FLIPPED.length, ...FLIPPED.map((stat) => baseStats[stat]!));
    }
  }
}
abAttrs.register("FlipStatAbAttr", FlipStatAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    FlipStatAbAttr: typeof FlipStatAbAttr;
  }
}
