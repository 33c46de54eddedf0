import { loadMoveAnimAssets } from "../../anims/anim-assets";
import { initMoveAnim } from "../../anims/anim-records";
import { FieldPosition } from "../../core/enums/battle";
import { MysteryEncounterMode } from "../../core/enums/encounter";
import { ModifierPoolType } from "../../core/enums/item";
import type { MoveId } from "../../core/enums/move-id";
import { TrainerSlot, TrainerVariant } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { randSeedInt } from "../../core/random";
import type { EnemyCritter } from "../../field/enemy-critter";
import { regenerateModifierPoolThresholds } from "../../items/rolls/pools";
import { Trainer } from "../../trainers/trainer";
import type { TrainerConfig } from "../../trainers/trainer-config";
import { trainerConfigs } from "../../trainers/trainer-configs";
import { getEncounter } from "../current";
import { getLevelBonus } from "../tools/species";
import { applyEnemyConfig, type EnemyCritterConfig, type EnemyPartyConfig } from "./enemy-config";

/** An ordinary wave's enemies are made off screen and slide in by so much; these are simply put there. */
export const SLIDE = 300;

/** Replaces the wave's enemies and queues the battle against them. Resolves when they are ready to appear. */
export async function initBattleWithEnemyConfig(config: EnemyPartyConfig): Promise<void> {
  const battle = globalScene.currentBattle!;
  const { trainerType, critterConfigs = [] } = config;
  dismissEnemies();
  // A clone, since the battle may write into it who lucaralizes.
  const trainerConfig =
    config.trainerConfig ?? (trainerType === undefined ? undefined : trainerConfigs[trainerType]!.clone());
  const levels = trainerConfig ? meetTrainer(config, trainerConfig) : meetWildOnes(config);
  // The trainer looks the levels up there, and each enemy its place in the party.
  battle.enemyLevels = levels.map((level) => level + getLevelBonus(config.levelAdditiveModifier));
  battle.enemyLevels.forEach((level, slot) => {
    battle.enemyParty[slot] = createEnemy(level, slot, critterConfigs[slot], !!trainerConfig);
    prepareEnemy(battle.enemyParty[slot], slot, config, !!trainerConfig);
  });
  globalScene.pushPhase(phases.create("MysteryEncounterBattlePhase", config.disableSwitch));

  const trainer = trainerConfig && battle.trainer!;
  await Promise.all([
    trainer?.loadAssets().then(() => trainer.initSprite()),
    ...battle.enemyParty.map((enemy) => enemy.loadAssets()),
  ]);
  globalScene.getEnemyField().forEach((enemy, slot) => {
    enemy.setVisible(false);
    if (battle.double) {
      void enemy.setFieldPosition(slot ? FieldPosition.RIGHT : FieldPosition.LEFT);
    }
    enemy.x += SLIDE;
  });
  regenerateModifierPoolThresholds(globalScene.getEnemyField(), ModifierPoolType.WILD);
  await globalScene.generateEnemyModifiers(
    critterConfigs.map(({ modifierConfigs }) => modifierConfigs).filter((list) => list !== undefined),
  );
}

/** For moves that nobody on the field knows. */
export async function loadCustomMovesForEncounter(moves: MoveId | MoveId[]): Promise<void> {
  const list = [moves].flat();
  await Promise.all(list.map(initMoveAnim));
  await loadMoveAnimAssets(list, true);
}

export function dismissEnemies(): void {
  const battle = globalScene.currentBattle!;
  for (const enemy of battle.enemyParty) {
    if (enemy.isOnField()) {
      enemy.leaveField();
    }
    enemy.destroy();
  }
  battle.enemyParty = [];
}

/** Answers the levels of the party. */
function meetTrainer({ doubleBattle, female }: EnemyPartyConfig, config: TrainerConfig): number[] {
  const battle = globalScene.currentBattle!;
  getEncounter().encounterMode = MysteryEncounterMode.TRAINER_BATTLE;
  battle.trainer?.destroy();
  battle.double = config.doubleOnly || (config.hasDouble && !!doubleBattle);
  const single = (female ?? randSeedInt(2) === 1) ? TrainerVariant.FEMALE : TrainerVariant.DEFAULT;
  const variant = battle.double ? TrainerVariant.DOUBLE : single;
  battle.trainer = new Trainer(config.trainerType, variant, { config });
  battle.trainer.x += SLIDE;
  globalScene.field.add(battle.trainer.setVisible(false));
  return battle.trainer.getPartyLevels(battle.waveIndex);
}

function meetWildOnes({ doubleBattle = false, critterConfigs = [] }: EnemyPartyConfig): number[] {
  const battle = globalScene.currentBattle!;
  const hasBoss = critterConfigs.some(({ isBoss }) => isBoss);
  getEncounter().encounterMode = hasBoss ? MysteryEncounterMode.BOSS_BATTLE : MysteryEncounterMode.WILD_BATTLE;
  battle.double = doubleBattle;
  return Array.from({ length: critterConfigs.length || (doubleBattle ? 2 : 1) }, () => battle.getLevelForWave());
}

function createEnemy(
  level: number,
  slot: number,
  config: EnemyCritterConfig | undefined,
  isTrained: boolean,
): EnemyCritter {
  const { trainer, waveIndex } = globalScene.currentBattle!;
  if (isTrained && !config) {
    return trainer!.genPartyMember(slot);
  }
  const species = config?.species ?? globalScene.randomSpecies(waveIndex, level, { fromArenaPool: true });
  const owner = isTrained ? TrainerSlot.TRAINER : TrainerSlot.NONE;
  return globalScene.addEnemyCritter(species, config?.level || level, owner, {
    isBoss: config?.isBoss,
    dataSource: config?.dataSource,
  });
}

function prepareEnemy(enemy: EnemyCritter, slot: number, party: EnemyPartyConfig, isTrained: boolean): void {
  Object.assign(enemy, { hp: enemy.getMaxHp(), status: null, passive: false });
  if (slot < globalScene.currentBattle!.getEnemyBattlerCount()) {
    enemy.resetSummonData();
    enemy.setX(-66 + enemy.getFieldPositionOffset()[0]);
  }
  if (party.countAsSeen !== false) {
    globalScene.gameData.setCritterSeen(enemy, true, isTrained);
  }
  const config = party.critterConfigs?.[slot];
  if (config) {
    applyEnemyConfig(enemy, config, slot);
  }
}
