import { tell } from "../../../abilities/apply";
import { AbilityId } from "../../../core/enums/ability-id";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { StatusEffect } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import {
  queueElectricSeedCheck,
  queueGrassySeedCheck,
  queueMistySeedCheck,
  queuePsychicSeedCheck,
} from "../../../items/terrain-seeds";
import { phases } from "../../phase";
import { CritterPhase } from "../bases/critter-phase";

/** All that happens because a creature has entered: what lies on the field, its ability, what it holds. */
export class PostSummonPhase extends CritterPhase {
  override start(): void {
    const critter = this.getCritter();
    if (critter) {
      enter(critter);
    }
    this.end();
  }
}
phases.register("PostSummonPhase", PostSummonPhase);

function enter(critter: Critter): void {
  if (critter.status?.effect === StatusEffect.TOXIC) {
    critter.status.toxicTurnCount = 0;
  }
  for (const trap of globalScene.arena.getTags("ArenaTrapTag")) {
    trap.meet(globalScene.arena, critter);
  }
  if (globalScene.currentBattle!.isBattleMysteryEncounter()) {
    critter.lapseTag(BattlerTagType.MYSTERY_ENCOUNTER_POST_SUMMON);
  }
  tell(critter, "entered");
  useBoosterEnergy(critter);
  queueElectricSeedCheck(critter);
  queueGrassySeedCheck(critter);
  queueMistySeedCheck(critter);
  queuePsychicSeedCheck(critter);
  if (critter.hasActiveAirBalloon() && !critter.isGrounded()) {
    const critterNameWithAffix = getCritterNameWithAffix(critter);
    globalScene.queueMessage(t("abilityTriggers:airBalloonFloat", { critterNameWithAffix }));
  }
  for (const ally of critter.getAlliedField()) {
    tell(ally, "alliesGathered");
  }
}

/** Does what weather or terrain would do for the ability. */
function useBoosterEnergy(critter: Critter): void {
  if (!critter.getActiveItem("BoosterEnergyModifier")) {
    return;
  }
  const tagType = critter.hasAbility(AbilityId.PROTOSYNTHESIS)
    ? BattlerTagType.PROTOSYNTHESIS
    : critter.hasAbility(AbilityId.QUARK_DRIVE)
      ? BattlerTagType.QUARK_DRIVE
      : undefined;
  if (tagType && critter.canAddTag(tagType) && critter.addTag(tagType)) {
    globalScene.updateModifiers(critter.isPlayer());
  }
}

/** Shows everybody that the creature is shiny. */
export class ShinySparklePhase extends CritterPhase {
  override start(): void {
    this.getCritter()?.sparkle();
    globalScene.time.delayedCall(1000, () => this.end());
  }
}
phases.register("ShinySparklePhase", ShinySparklePhase);

declare module "../../phase" {
  interface PhaseClasses {
    PostSummonPhase: typeof PostSummonPhase;
    ShinySparklePhase: typeof ShinySparklePhase;
  }
}
