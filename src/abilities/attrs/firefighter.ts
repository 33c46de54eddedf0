import { globalScene } from "../../core/global-scene";
import { EFFECTIVE_STATS } from "../../core/rules/stats";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { abAttrs, type AbilityUse } from "../ab-attr";
import { queueStatChange } from "../effects";
import { firefightersOnCall } from "../firefighters";
import { PostSummonAbAttr } from "../hooks";

/** Called in against a fire, the owner arrives at its best. */
export class FirefighterPostSummonAbAttr extends PostSummonAbAttr {
  override canApply({ critter }: AbilityUse): boolean {
    return firefightersOnCall.has(critter);
  }

  override apply({ critter }: AbilityUse): void {
    firefightersOnCall.delete(critter);
    for (const stat of EFFECTIVE_STATS) {
      queueStatChange(critter, [stat], 3);
    }
    globalScene.queueMessage(this.text("firefighter", critter, { critterName: getCritterNameWithAffix(critter) }));
  }
}
abAttrs.register("FirefighterPostSummonAbAttr", FirefighterPostSummonAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    FirefighterPostSummonAbAttr: typeof FirefighterPostSummonAbAttr;
  }
}
