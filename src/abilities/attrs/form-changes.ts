import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import { type AbAttr, abAttrs, type AbilityUse } from "../ab-attr";
import {
  PostBattleInitAbAttr,
  PostSummonAbAttr,
  PostTurnAbAttr,
  PostVictoryAbAttr,
  PreSwitchOutAbAttr,
} from "../hooks";

/** Gives the form the owner should have now. */
export type FormChoice = (critter: Critter) => number;

/** The same change at any moment, which the base class names. */
function changesFormAt(Moment: new (showAbility?: boolean) => AbAttr, showAbility = true) {
  return class extends Moment {
    readonly #getForm: FormChoice;

    constructor(getForm: FormChoice) {
      super(showAbility);
      this.#getForm = getForm;
    }

    override canApply({ critter }: AbilityUse): boolean {
      return this.#getForm(critter) !== critter.formIndex;
    }

    override apply({ critter }: AbilityUse): void {
      globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeAbilityTrigger");
    }
  };
}

export class PostBattleInitFormChangeAbAttr extends changesFormAt(PostBattleInitAbAttr, false) {}
abAttrs.register("PostBattleInitFormChangeAbAttr", PostBattleInitFormChangeAbAttr);

export class PostSummonFormChangeAbAttr extends changesFormAt(PostSummonAbAttr) {}
abAttrs.register("PostSummonFormChangeAbAttr", PostSummonFormChangeAbAttr);

export class PostTurnFormChangeAbAttr extends changesFormAt(PostTurnAbAttr) {}
abAttrs.register("PostTurnFormChangeAbAttr", PostTurnFormChangeAbAttr);

export class PostVictoryFormChangeAbAttr extends changesFormAt(PostVictoryAbAttr) {}
abAttrs.register("PostVictoryFormChangeAbAttr", PostVictoryFormChangeAbAttr);

export class PreSwitchOutFormChangeAbAttr extends changesFormAt(PreSwitchOutAbAttr) {}
abAttrs.register("PreSwitchOutFormChangeAbAttr", PreSwitchOutFormChangeAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    PostBattleInitFormChangeAbAttr: typeof PostBattleInitFormChangeAbAttr;
    PostSummonFormChangeAbAttr: typeof PostSummonFormChangeAbAttr;
    PostTurnFormChangeAbAttr: typeof PostTurnFormChangeAbAttr;
    PostVictoryFormChangeAbAttr: typeof PostVictoryFormChangeAbAttr;
    PreSwitchOutFormChangeAbAttr: typeof PreSwitchOutFormChangeAbAttr;
  }
}
