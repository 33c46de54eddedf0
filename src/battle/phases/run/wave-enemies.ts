import { tell } from "../../../abilities/apply";
import { BattleSpec, BattleType } from "../../../core/enums/battle";
import { Nature, Stat } from "../../../core/enums/creature";
import { ModifierPoolType } from "../../../core/enums/item";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { TrainerSlot } from "../../../core/enums/trainer";
import { TrainerType } from "../../../core/enums/trainer-type";
import { BiomeId } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { Overrides } from "../../../core/overrides";
import { randSeedInt, randSeedItem } from "../../../core/random";
import { getLevelTotalExp } from "../../../core/rules/growth";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { getCritterSpecies } from "../../../data/species/all-species";
import { getGoldenBugNetSpecies } from "../../../encounters/tools/golden-bug-net";
import { applyEryouAbyssBuffs, restoreEryouAbyssSummonBuffs } from "../../../eryou/battle/abyss-effects";
import { applyEryouDungeonPanelBuffs } from "../../../eryou/battle/enemy-stats";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { modifierClasses, type PersistentModifier } from "../../../items/modifier";
import type { ModifierType } from "../../../items/modifier-type";
import { overrideHeldItems, overrideModifiers } from "../../../items/overrides";
import { getEnemyModifierTypesForWave, regenerateModifierPoolThresholds } from "../../../items/rolls/pools";
import { getTrainerScaling } from "../../../talents/pt/balance";
import { buildGuardianTalentIds } from "../../../talents/pt/guardians";
import { getEnemyTalentManager } from "../../../talents/sides";
import { copyPlayerItems } from "../../../trainers/config/copied-party";

/** Makes the creature of a slot, unless a save has brought it, and gets it ready to appear. */
export function prepareEnemy(level: number, slot: number, isLoaded: boolean): void {
  const battle = globalScene.currentBattle!;
  const isTrainer = battle.battleType === BattleType.TRAINER;
  if (!isLoaded) {
    const make = isTrainer ? makeTrained : battle.guardianBoss ? makeGuardian : makeWild;
    battle.enemyParty[slot] = make(level, slot);
  }
  const enemy = battle.enemyParty[slot]!;
  if (isLoaded && battle.guardianBoss) {
    restoreGuardian(enemy);
  }
  if (slot < battle.getEnemyBattlerCount()) {
    enemy.setPosition(-66 + enemy.getFieldPositionOffset()[0], enemy.y);
    enemy.resetSummonData();
    if (isLoaded) {
      restoreEryouAbyssSummonBuffs(enemy);
    } else if (!isTrainer) {
      applyEryouAbyssBuffs(enemy, slot);
      applyEryouDungeonPanelBuffs(enemy);
    }
  }
  if (!isLoaded) {
    globalScene.gameData.setCritterSeen(enemy, true, isTrainer);
  }
  if (enemy.species.speciesId === SpeciesId.VORLAXIS) {
    dressVorlaxis(enemy);
  }
  console.debug(describe(enemy));
}

function makeTrained(_level: number, slot: number): EnemyCritter {
  globalScene.getPlayerParty().forEach((critter) => (critter.customCritterData.hitsRecCount = 0));
  const enemy = globalScene.currentBattle!.trainer!.genPartyMember(slot);
  const scaling = getTrainerScaling();
  if (scaling) {
    enemy.level += Math.max(scaling.levelBonus, 0);
    enemy.exp = getLevelTotalExp(enemy.level, enemy.species.growthRate);
    enemy.levelExp = 0;
    enemy.calculateStats();
    enemy.hp = enemy.getMaxHp();
  }
  return enemy;
}

function makeGuardian(level: number): EnemyCritter {
  const { speciesPool, segments } = globalScene.currentBattle!.guardianBoss!;
  const id = (Overrides.GUARDIAN_SPECIES_OVERRIDE || randSeedItem(speciesPool)) as SpeciesId;
  giveGuardianTalents(id);
  const enemy = globalScene.addEnemyCritter(getCritterSpecies(id)!, level, TrainerSlot.NONE, true);
  enemy.setBoss(true, segments);
  enemy.initBattleInfo();
  if (id === SpeciesId.AMOREL && !enemy.getMoveset().some((move) => move?.moveId === MoveId.REST)) {
    enemy.setMove(Math.max(enemy.moveset.length - 1, 0), MoveId.REST);
  }
  return enemy;
}

/** With draws of their own: they are not saved, and must come out the same after a load. */
function giveGuardianTalents(species: SpeciesId): void {
  const { guardianBoss, waveIndex } = globalScene.currentBattle!;
  globalScene.executeWithSeedOffset(
    () => getEnemyTalentManager().setTalents(buildGuardianTalentIds(guardianBoss!, species)),
    waveIndex,
  );
}

/** Loading has worked out its stats without its talents. */
function restoreGuardian(enemy: EnemyCritter): void {
  const { hp } = enemy;
  giveGuardianTalents(enemy.species.speciesId);
  enemy.calculateStats();
  enemy.hp = Math.min(hp, enemy.getMaxHp());
}

function makeWild(level: number, slot: number): EnemyCritter {
  const { waveIndex, battleSpec, double } = globalScene.currentBattle!;
  const { gameMode, arena } = globalScene;
  let species = globalScene.randomSpecies(waveIndex, level, true, undefined, undefined, slot);
  const hasNet = globalScene.findModifier((modifier) => modifierClasses.is(modifier, "BoostBugSpawnModifier"));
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
    tell(leader, "metWild", { met: enemy });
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
      enemy.setForm(1);
      enemy.updateScale();
    }
    enemy.setBoss();
  } else if (waveIndex % 1000 === 0) {
    enemy.setForm(1);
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

function describe(enemy: EnemyCritter): string {
  const stats = enemy.stats.map((value, stat) => `${Stat[stat]} ${value} (${enemy.ivs[stat]})`);
  return [
    `${getCritterNameWithAffix(enemy)}, species ${enemy.species.speciesId}, ${Nature[enemy.nature]}`,
    stats.join(", "),
    `${enemy.getAbility().name}${enemy.hasPassive() ? ` and ${enemy.getPassiveAbility().name}` : ""}`,
    `${enemy.bossSegments ?? 0} boss bars`,
    enemy.moveset.map((move) => move?.getName()).join(", "),
  ].join("\n");
}

/** The enemies of a new wave get what they hold. */
export async function equipEnemies(): Promise<void> {
  const { battleType, trainer, guardianBoss, waveIndex, enemyParty } = globalScene.currentBattle!;
  const pool = battleType === BattleType.TRAINER ? ModifierPoolType.TRAINER : ModifierPoolType.WILD;
  const draw = (count: number): ModifierType[] => getEnemyModifierTypesForWave(waveIndex, count, enemyParty, pool, 0);
  regenerateModifierPoolThresholds(globalScene.getEnemyField(), pool);
  await globalScene.generateEnemyModifiers();
  overrideModifiers(false);
  globalScene.getEnemyField().forEach((enemy) => overrideHeldItems(enemy, false));

  const extraItems = getTrainerScaling()?.itemCount ?? 0;
  if (extraItems > 0) {
    await handOut(() => draw(extraItems));
  }
  if (trainer?.config.trainerType === TrainerType.KESTREL_SHADOW) {
    await copyPlayerItems();
  }
  if (guardianBoss) {
    globalScene.clearEnemyHeldItemModifiers();
    const most = Math.max(...globalScene.getPlayerParty().map((critter) => critter.getHeldItems().length));
    const types = draw(most + guardianBoss.itemBonus);
    await handOut(() => types);
  }
}

async function handOut(nextShare: () => ModifierType[]): Promise<void> {
  for (const enemy of globalScene.getEnemyParty()) {
    for (const type of nextShare()) {
      await globalScene.addEnemyModifier(type.newModifier(enemy) as PersistentModifier, true, true);
    }
  }
  globalScene.updateModifiers(false);
}
