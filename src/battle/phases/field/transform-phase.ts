import type { BattlerIndex } from "../../../core/enums/battle";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { BATTLE_STATS, EFFECTIVE_STATS } from "../../../core/rules/stats";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { CritterMove } from "../../../field/critter-move";
import { CritterPhase } from "../bases/critter-phase";

/** The PP of a copied move. */
const COPY_PP = 5;

/** Turns a creature into a copy of another for as long as it stays on the field. */
export class CritterTransformPhase extends CritterPhase {
  readonly #targetIndex: BattlerIndex;
  readonly #isByAbility: boolean;

  /** `isByAbility`: a move has its own sound and words. */
  constructor(battlerIndex: BattlerIndex, targetIndex: BattlerIndex, isByAbility = false) {
    super(battlerIndex);
    this.#targetIndex = targetIndex;
    this.#isByAbility = isByAbility;
  }

  override start(): void {
    const critter = this.getCritter();
    const target = globalScene.getField(true).find((other) => other.getBattlerIndex() === this.#targetIndex);
    if (critter?.summonData && target) {
      this.endAfter(this.#transform(critter, target));
    } else {
      this.end();
    }
  }

  async #transform(critter: Critter, target: Critter): Promise<void> {
    copyTraits(critter, target);
    void critter.updateInfo();
    if (this.#isByAbility) {
      globalScene.playSound("battle_anims/VNSFX- Transform");
      const values = { critterNameWithAffix: getCritterNameWithAffix(critter), targetName: target.getNameToRender() };
      globalScene.queueMessage(t("abilityTriggers:postSummonTransform", values));
    }
    await Promise.allSettled([critter.loadAssets(false)]);
    critter.playAnim();
    critter.setTempAbility(target.getAbility());
    await critter.updateInfo();
  }
}
phases.register("CritterTransformPhase", CritterTransformPhase);

function copyTraits(critter: Critter, target: Critter): void {
  const summonData = critter.summonData!;
  summonData.speciesForm = target.getSpeciesForm();
  summonData.gender = target.getGender();
  critter.removeTag(BattlerTagType.POWER_TRICK);
  for (const stat of EFFECTIVE_STATS) {
    critter.setStat(stat, target.getStat(stat, false), false);
  }
  for (const stat of BATTLE_STATS) {
    critter.setStatStage(stat, target.getStatStage(stat));
  }
  summonData.moveset = target.getMoveset().map(copyMove);
  summonData.types = target.getTypes();
}

function copyMove(slot: CritterMove | null): CritterMove {
  if (!slot) {
    console.warn(`Transform: somehow iterating over a ${slot} value when copying moveset!`);
    return new CritterMove(MoveId.NONE);
  }
  return new CritterMove(slot.moveId, 0, 0, Math.min(slot.getMove().pp, COPY_PP));
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    CritterTransformPhase: typeof CritterTransformPhase;
  }
}
