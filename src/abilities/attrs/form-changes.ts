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
  globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeAbilityTrigger");
}

// The same change at different moments.

export class PostBattleInitFormChangeAbAttr extends PostBattleInitAbAttr {
  readonly #getForm: FormChoice;

  constructor(getForm: FormChoice) {
    super(false);
    this.#getForm = getForm;
  }

  override canApply({ critter }: AbilityUse): boolean {
    return this.#getForm(critter) !== critter.formIndex;
  }

  override apply({ critter }: AbilityUse): void {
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

  override canApply({ critter }: AbilityUse): boolean {
    return this.#getForm(critter) !== critter.formIndex;
  }

  override apply({ critter }: AbilityUse): void {
    changeForm(critter);
  }
}
abAttrs.register("PostSummonFormChangeAbAttr", PostSummonFormChangeAbAttr);

export class PostTurnFormChangeAbAttr extends PostTurnAbAttr {
  readonly #getForm: FormChoice;

  constructor(getForm: FormChoice) {
    super();
    this.#getForm = getForm;
  }

  override canApply({ critter }: AbilityUse): boolean {
    return this.#getForm(critter) !== critter.formIndex;
  }

  override apply({ critter }: AbilityUse): void {
    changeForm(critter);
  }
}
abAttrs.register("PostTurnFormChangeAbAttr", PostTurnFormChangeAbAttr);

export class PostVictoryFormChangeAbAttr extends PostVictoryAbAttr {
  readonly #getForm: FormChoice;

  constructor(getForm: FormChoice) {
    super();
    this.#getForm = getForm;
  }

  override canApply({ critter }: AbilityUse): boolean {
    return this.#getForm(critter) !== critter.formIndex;
  }

  override apply({ critter }: AbilityUse): void {
    changeForm(critter);
  }
}
abAttrs.register("PostVictoryFormChangeAbAttr", PostVictoryFormChangeAbAttr);

export class PreSwitchOutFormChangeAbAttr extends PreSwitchOutAbAttr {
  readonly #getForm: FormChoice;

  constructor(getForm: FormChoice) {
    super();
    this.#getForm = getForm;
  }

  override canApply({ critter }: AbilityUse): boolean {
    return this.#getForm(critter) !== critter.formIndex;
  }

  override apply({ critter }: AbilityUse): void {
    changeForm(critter);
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
