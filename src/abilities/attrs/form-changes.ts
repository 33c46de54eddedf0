import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import { abAttrs, type AbilityUse } from "../ab-attr";
import {
  PostBattleInitAbAttr,
  PostSummonAbAttr,
  PostTurnAbAttr,
  PostVictoryAbAttr,
  PreSwitchOutAbAttr,
} from "../hooks";

/** Gives the form the owner should have now. */
export type FormChoice = (critter: Critter) => number;

function changeForm(critter: Critter): void {
  globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeAbilityTrigger", false);
}

// The same change at different moments.

export class PostBattleInitFormChangeAbAttr extends PostBattleInitAbAttr {
  readonly #getForm: FormChoice;

  constructor(getForm: FormChoice) {
    super(false);
    this.#getForm = getForm;
  }

  override canApplyPostBattleInit({ critter, simulated }: AbilityUse): boolean {
    return !simulated && this.#getForm(critter) !== critter.formIndex;
  }

  override applyPostBattleInit({ critter }: AbilityUse): void {
    changeForm(critter);
  }
}
abAttrs.register("PostBattleInitFormChangeAbAttr", PostBattleInitFormChangeAbAttr);

export class PostSummonFormChangeAbAttr extends PostSummonAbAttr {
  readonly #getForm: FormChoice;

  constructor(getForm: FormChoice) {
    super();
    this.#getForm = getForm;
  }

  override canApplyPostSummon({ critter }: AbilityUse): boolean {
    return this.#getForm(critter) !== critter.formIndex;
  }

  override applyPostSummon({ critter, simulated }: AbilityUse): void {
    if (!simulated) {
      changeForm(critter);
    }
  }
}
abAttrs.register("PostSummonFormChangeAbAttr", PostSummonFormChangeAbAttr);

export class PostTurnFormChangeAbAttr extends PostTurnAbAttr {
  readonly #getForm: FormChoice;

  constructor(getForm: FormChoice) {
    super();
    this.#getForm = getForm;
  }

  override canApplyPostTurn({ critter }: AbilityUse): boolean {
    return this.#getForm(critter) !== critter.formIndex;
  }

  override applyPostTurn({ critter, simulated }: AbilityUse): void {
    if (!simulated) {
      changeForm(critter);
    }
  }
}
abAttrs.register("PostTurnFormChangeAbAttr", PostTurnFormChangeAbAttr);

export class PostVictoryFormChangeAbAttr extends PostVictoryAbAttr {
  readonly #getForm: FormChoice;

  constructor(getForm: FormChoice) {
    super();
    this.#getForm = getForm;
  }

  override canApplyPostVictory({ critter }: AbilityUse): boolean {
    return this.#getForm(critter) !== critter.formIndex;
  }

  override applyPostVictory({ critter, simulated }: AbilityUse): void {
    if (!simulated) {
      changeForm(critter);
    }
  }
}
abAttrs.register("PostVictoryFormChangeAbAttr", PostVictoryFormChangeAbAttr);

export class PreSwitchOutFormChangeAbAttr extends PreSwitchOutAbAttr {
  readonly #getForm: FormChoice;

  constructor(getForm: FormChoice) {
    super();
    this.#getForm = getForm;
  }

  override canApplyPreSwitchOut({ critter }: AbilityUse): boolean {
    return this.#getForm(critter) !== critter.formIndex;
  }

  override applyPreSwitchOut({ critter, simulated }: AbilityUse): void {
    if (!simulated) {
      changeForm(critter);
    }
  }
}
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
