import { fixedInt } from "../../core/fixed-int";
import { Overrides } from "../../core/overrides";
import { phases } from "../../core/phase";
import { randSeedInt } from "../../core/random";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { Critter } from "../../field/critter";
import { EnemyCritter } from "../../field/enemy-critter";
import type { CritterHeldItemModifier } from "../../items/held-item";
import { getModifierType, modifierTypes } from "../../items/modifier-types";
import type { BattleScene } from "../battle-scene";

export function getEncounterBossSegments(
  scene: BattleScene,
  waveIndex: number,
  level: number,
  species: CritterSpecies | undefined,
  forceBoss: boolean,
): number {
  const override = Overrides.OPP_HEALTH_SEGMENTS_OVERRIDE;
  if (override > 0) {
    return override === 1 ? 0 : override;
  }
  if (scene.gameMode.isDaily && scene.gameMode.isWaveFinal(waveIndex)) {
    return 5;
  }
  const isRare = !!species?.isLegend();
  if (!forceBoss && !isRare && !isBossWave(scene, waveIndex)) {
    return 0;
  }
  const isStrong = !!species && species.baseTotal >= 670;
  return 2 + (level >= 100 ? 1 : 0) + (isStrong ? 1 : 0) + Math.floor(waveIndex / 250);
}

function isBossWave(scene: BattleScene, waveIndex: number): boolean {
  let isBoss = waveIndex % 10 === 0;
  if (!isBoss && scene.gameMode.hasRandomBosses) {
    const percent = Math.min(Math.max(Math.ceil((waveIndex - 250) / 50), 0) * 2, 30);
    scene.executeWithSeedOffset(() => (isBoss = randSeedInt(100) < percent), waveIndex << 2);
  }
  return isBoss;
}

/** The final boss rises again, larger, and the player's second creature joins in. */
export function initFinalBossPhaseTwo(scene: BattleScene, critter: Critter): void {
  const isSpent = critter instanceof EnemyCritter && critter.isBoss() && critter.bossSegmentIndex < 1;
  if (!isSpent || critter.formIndex !== 0) {
    scene.shiftPhase();
    return;
  }
  scene.fadeOutBgm(fixedInt(2000), { destroy: false });
  scene.ui.showDialogue("battleSpecDialogue:firstStageWin", critter.species.name, {
    delay: 0,
    callback: () => {
      const item = getModifierType(modifierTypes.MINI_BLACK_HOLE).newModifier(critter) as CritterHeldItemModifier;
      item.isTransferable = false;
      void scene.addEnemyModifier(item, { instant: true });
      critter.generateAndPopulateMoveset(1);
      void scene.setFieldScale(0.75);
      scene.triggerCritterFormChange(critter, "SpeciesFormChangeManualTrigger");
      scene.pushPhase(phases.create("WidenBattlePhase"));
      scene.shiftPhase();
    },
  });
}
