import { BattleSpec, BattleType } from "../../../core/enums/battle";
import { BiomeId } from "../../../core/enums/world";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { TrainerSlot } from "../../../core/enums/trainer";
import { applyAbAttrs } from "../../../abilities/apply";
import { globalScene } from "../../../core/global-scene";
import { Overrides } from "../../../core/overrides";
import { randSeedInt, randSeedItem } from "../../../core/random";
import { getCritterSpecies } from "../../../data/species/all-species";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { getGoldenBugNetSpecies } from "../../../encounters/golden-bug-net";

/** Makes the creature of a new wave's slot. */
export function generateEnemy(level: number, slot: number): EnemyCritter {
  const battle = globalScene.currentBattle!;
  if (battle.battleType === BattleType.TRAINER) {
    globalScene.getPlayerParty().forEach((critter) => (critter.customCritterData.hitsRecCount = 0));
    return battle.trainer!.genPartyMember(slot);
  }
  const enemy = battle.guardianBoss ? makeGuardian(level) : makeWild(level, slot);
  if (enemy.species.speciesId === SpeciesId.VORLAXIS) {
    dressVorlaxis(enemy);
  }
  return enemy;
}

function makeGuardian(level: number): EnemyCritter {
  const { speciesPool, segments } = globalScene.currentBattle!.guardianBoss!;
  const id = (Overrides.GUARDIAN_SPECIES_OVERRIDE || randSeedItem(speciesPool)) as SpeciesId;
  const enemy = globalScene.addEnemyCritter(getCritterSpecies(id)!, level, TrainerSlot.NONE, true);
  enemy.setBoss(true, segments);
  enemy.initBattleInfo();
  if (id === SpeciesId.AMOREL && !enemy.getMoveset().some((move) => move?.moveId === MoveId.REST)) {
    enemy.setMove(Math.max(enemy.moveset.length - 1, 0), MoveId.REST);
  }
  return enemy;
}

function makeWild(level: number, slot: number): EnemyCritter {
  const { waveIndex, battleSpec, double } = globalScene.currentBattle!;
  const { gameMode, arena } = globalScene;
  let species = globalScene.randomSpecies(waveIndex, level, true, undefined, undefined, slot);
  const hasNet = globalScene.findModifier((modifier) => modifier.type.id === "GOLDEN_BUG_NET");
  if (hasNet && !gameMode.isBoss(waveIndex) && arena.biomeType !== BiomeId.END && randSeedInt(10) === 0) {
    species = getGoldenBugNetSpecies(level);
  }
  const isAbyssBoss = gameMode.isEryouAbyssBossWave(waveIndex);
  const isBoss = !!globalScene.getEncounterBossSegments(waveIndex, level, species, isAbyssBoss);
  const enemy = globalScene.addEnemyCritter(species, level, TrainerSlot.NONE, isBoss);
  if (battleSpec === BattleSpec.FINAL_BOSS) {
    enemy.ivs = [31, 31, 31, 31, 31, 31];
    enemy.calculateStats();
    enemy.hp = enemy.getMaxHp();
  }
  const leaders = globalScene.getPlayerParty().slice(0, double ? 2 : 1);
  for (const leader of leaders.toReversed()) {
    applyAbAttrs("SyncEncounterNatureAbAttr", leader, null, false, enemy);
  }
  return enemy;
}

/** The last boss of a run, and in endless runs a guest of each thousandth wave. */
function dressVorlaxis(enemy: EnemyCritter): void {
  const { gameMode, currentBattle } = globalScene;
  const { waveIndex, battleSpec } = currentBattle!;
  const isFinalBoss = battleSpec === BattleSpec.FINAL_BOSS;
  if ((gameMode.isClassic || gameMode.daoguan) && (isFinalBoss || gameMode.isWaveFinal(waveIndex))) {
    if (!isFinalBoss) {
      enemy.formIndex = 1;
      enemy.updateScale();
    }
    enemy.setBoss();
  } else if (waveIndex % 1000 === 0) {
    enemy.formIndex = 1;
    enemy.updateScale();
  }
}

/** Several bosses of one wave share their bars by their strength. */
export function shareBossSegments(): void {
  const { enemyParty, waveIndex } = globalScene.currentBattle!;
  const bosses = enemyParty.filter((enemy) => enemy.isBoss());
  const isFixed = Overrides.OPP_HEALTH_SEGMENTS_OVERRIDE > 1 || globalScene.gameMode.isEryouAbyssBossWave(waveIndex);
  if (bosses.length < 2 || isFixed) {
    return;
  }
  const total = enemyParty.reduce((sum, enemy) => sum + enemy.getSpeciesForm().baseTotal, 0);
  for (const boss of bosses.filter((enemy) => !enemy.isPopulatedFromDataSource)) {
    boss.setBoss(true, Math.ceil((boss.bossSegments * boss.getSpeciesForm().baseTotal) / total));
    boss.initBattleInfo();
  }
}
