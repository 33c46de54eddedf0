import { CommonAnim } from "../../../core/enums/battle-anim";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { BerryUsedEvent } from "../../../core/scene-events";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { qorvaTryUseConsumableThisWave } from "../../../items/squad-consumables";
import { decide, tell } from "../../moments";
import { FieldPhase } from "../bases/field-phase";

/** Everybody eats the berries whose moment has come. */
export class BerryPhase extends FieldPhase {
  override start(): void {
    this.executeForAll(eatBerries);
    this.end();
  }
}
phases.register("BerryPhase", BerryPhase);

function eatBerries(critter: Critter): void {
  const isPlayer = critter.isPlayer();
  if (!globalScene.getModifiers("BerryModifier", isPlayer).some((berry) => berry.shouldApply({ critter }))) {
    return;
  }
  if (isKeptFromEating(critter)) {
    if (!critter.turnData.staysHungry) {
      critter.turnData.staysHungry = true;
      const critterNameWithAffix = getCritterNameWithAffix(critter);
      globalScene.queueMessage(t("abilityTriggers:preventBerryUse", { critterNameWithAffix }));
    }
    return;
  }
  const slot = critter.getBattlerIndex();
  globalScene.unshiftPhase(
    phases.create("CommonAnimPhase", { battlerIndex: slot, targetIndex: slot, anim: CommonAnim.USE_ITEM }),
  );
  for (const eaten of tell("mealtime", { critter })) {
    // One that was kept is used up for the wave as well.
    qorvaTryUseConsumableThisWave(critter, eaten);
    if (eaten.consumed) {
      eaten.consumed = false;
      critter.loseHeldItem(eaten);
    }
    globalScene.eventTarget.dispatchEvent(new BerryUsedEvent(eaten));
  }
  globalScene.updateModifiers(isPlayer);
  tell("berryEaten", { critter });
}

function isKeptFromEating(critter: Critter): boolean {
  return critter.getOpponents().some((opponent) => decide("blocksBerries", { critter: opponent }));
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    BerryPhase: typeof BerryPhase;
  }
}
