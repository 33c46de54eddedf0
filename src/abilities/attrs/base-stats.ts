import { Stat } from "../../core/enums/creature";
import { AbAttr, abAttrs, type Question } from "../ab-attr";

/** Where each base stat of the owner comes from. */
const FLIPPED = [Stat.SPD, Stat.DEF, Stat.ATK, Stat.SPDEF, Stat.SPATK, Stat.HP];

/** Turns the owner's base stats over. */
export class FlipStatAbAttr extends AbAttr {
  constructor() {
    super(false);
  }

  override answer(use: Question<number[]>): void {
    const baseStats = use.value;
    if (baseStats.length >= FLIPPED.length) {
      use.value = [...FLIPPED.map((stat) => baseStats[stat]!), ...baseStats.slice(FLIPPED.length)];
    }
  }
}
abAttrs.register("FlipStatAbAttr", FlipStatAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    FlipStatAbAttr: typeof FlipStatAbAttr;
  }
}
