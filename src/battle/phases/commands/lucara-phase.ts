import { CommonBattleAnim } from "../../../anims/battle-anim";
import { CommonAnim } from "../../../core/enums/battle-anim";
import { CritterType } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getTypeName } from "../../../core/rules/type-chart";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { achvs } from "../../../save/achvs";
import { BattlePhase } from "../bases/battle-phase";

/** A creature takes on its Lucara type. It keeps its old look until the picture has been shown. */
export class LucaraPhase extends BattlePhase {
  readonly critter: Critter;

  constructor(critter: Critter) {
    super();
    this.critter = critter;
  }

  override start(): void {
    const { critter } = this;
    // A ball may have caught it since it was told to.
    if (!critter.isActive(true)) {
      super.end();
      return;
    }
    globalScene.queueMessage(
      t("battle:critterLucaralized", {
        critterNameWithAffix: getCritterNameWithAffix(critter),
        type: getTypeName(critter.getLucaraType()),
      }),
    );
    new CommonBattleAnim(CommonAnim.LUCARALIZE, critter).play(false, () => this.end());
  }

  override end(): void {
    const { critter } = this;
    critter.isLucaralized = true;
    critter.updateSpritePipelineData();
    const isPlayer = critter.isPlayer();
    if (isPlayer) {
      globalScene.arena.playerLucarasUsed++;
    }
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeLucaraTrigger");
    if (isPlayer) {
      globalScene.validateAchv(achvs.LUCARALIZE);
      if (critter.getLucaraType() === CritterType.STELLAR) {
        globalScene.validateAchv(achvs.STELLAR_LUCARALIZE);
      }
    }
    super.end();
  }
}
phases.register("LucaraPhase", LucaraPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    LucaraPhase: typeof LucaraPhase;
  }
}
