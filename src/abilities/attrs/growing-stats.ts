import { Stat } from "../../core/enums/creature";
import type { BattleStat } from "../../core/rules/stats";
import { abAttrs, type AbilityUse } from "../ab-attr";
import { queueStatChange } from "../effects";
import { PostTurnAbAttr } from "../hooks";
import { foughtThroughTurn } from "./turn-end";

/** Two stats grow with every turn that the owner spends in battle. */
class GrowingStatsAbAttr extends PostTurnAbAttr {
  readonly #stats: BattleStat[];

  constructor(...stats: BattleStat[]) {
    super();
    this.#stats = stats;
  }

  override apply({ critter }: AbilityUse): void {
    if (foughtThroughTurn(critter)) {
      for (const stat of this.#stats) {
        queueStatChange(critter, [stat], 1);
      }
    }
  }
}

export class CSSW15 extends GrowingStatsAbAttr {
  constructor() {
    super(Stat.DEF, Stat.SPDEF);
  }
}
abAttrs.register("CSSW15", CSSW15);

export class CSSW16 extends GrowingStatsAbAttr {
  constructor() {
    super(Stat.SPD, Stat.ATK);
  }
}
abAttrs.register("CSSW16", CSSW16);

export class KJX extends GrowingStatsAbAttr {
  constructor() {
    super(Stat.ATK, Stat.DEF);
  }
}
abAttrs.register("KJX", KJX);

export class KJY extends GrowingStatsAbAttr {
  constructor() {
    super(Stat.SPATK, Stat.SPDEF);
  }
}
abAttrs.register("KJY", KJY);

declare module "../ab-attr" {
  interface AbAttrClasses {
    CSSW15: typeof CSSW15;
    CSSW16: typeof CSSW16;
    KJX: typeof KJX;
    KJY: typeof KJY;
  }
}
