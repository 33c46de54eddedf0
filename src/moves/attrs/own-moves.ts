import { allAbilities } from "../../abilities/ability";
import { findPlaceBeside, getFallen, getPartyIndex } from "../../battle/line-up";
import type { AbilityId } from "../../core/enums/ability-id";
import { SwitchType } from "../../core/enums/battle";
import { CritterType } from "../../core/enums/creature";
import { MoveEffectTrigger } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { PlayerCritter } from "../../field/player-critter";
import type { MovePredicate } from "../conditions";
import { say } from "../effects";
import { CheckedEffectAttr, type Effect, moveAttrs, MoveEffectAttr } from "../move-attr";
import { RemoveTypeAttr } from "./changes/type-changes";

/** Revives fallen members of the party at the user's cost. */
export class ravapp extends MoveEffectAttr {
  constructor() {
    super(true);
  }

  override apply({ user }: Effect): void {
    if (user.isPlayer()) {
      globalScene.unshiftPhase(phases.create("ravapp4", user as PlayerCritter));
      return;
    }
    const fainted = getRevivable(user);
    if (fainted.length === 0) {
      return;
    }
    const revived = fainted[user.randSeedInt(fainted.length)];
    revived.resetStatus();
    revived.heal(revived.getMaxHp());
    const message = t("moveTriggers:rav", { critterName: getCritterNameWithAffix(revived) });
    globalScene.unshiftPhase(phases.create("MessagePhase", message, 0, true));
    this.#bringIn(user, revived);
  }

  /** The user stays when a place is free in a double battle. */
  #bringIn(user: Critter, revived: Critter): void {
    const place = findPlaceBeside(user, revived);
    if (place === undefined) {
      void user.hideInfo();
      user.leaveField({ clearEffects: false });
    }
    const fieldIndex = place ?? user.getFieldIndex();
    globalScene.unshiftPhase(
      phases.create("SwitchSummonPhase", SwitchType.SWITCH, fieldIndex, getPartyIndex(revived), { player: false }),
    );
  }

  override getCondition(): MovePredicate {
    return (user) => getRevivable(user).length > 0;
  }

  override getUserBenefitScore(user: Critter): number {
    return user.hasTrainer() && getRevivable(user).length > 0 ? 1 : -20;
  }
}

const getRevivable = (user: Critter): Critter[] => (user.hasTrainer() ? getFallen(user) : []);

/** The user's dragon type turns into a type that hardly anything hurts. */
export class csTypeAttr extends RemoveTypeAttr {
  protected override readonly remains = [CritterType.CS];
}

/** Forces an ability on the user or the target, which also reshapes its stats. */
export class fanzhuan extends CheckedEffectAttr {
  readonly #ability: AbilityId;

  constructor(ability: AbilityId, selfTarget?: boolean) {
    super(selfTarget, { trigger: MoveEffectTrigger.HIT });
    this.#ability = ability;
  }

  override apply({ user, target }: Effect): void {
    const critter = this.selfTarget ? user : target;
    critter.forcedAbility = this.#ability;
    critter.calculateStats();
    void critter.updateInfo();
    say("moveTriggers:acquiredAbility", {
      critterName: getCritterNameWithAffix(critter),
      abilityName: allAbilities[this.#ability].name,
    });
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeRevertWeatherFormTrigger");
  }
}

moveAttrs.register("ravapp", ravapp);
moveAttrs.register("csTypeAttr", csTypeAttr);
moveAttrs.register("fanzhuan", fanzhuan);

declare module "../move-attr" {
  interface MoveAttrClasses {
    ravapp: typeof ravapp;
    csTypeAttr: typeof csTypeAttr;
    fanzhuan: typeof fanzhuan;
  }
}
