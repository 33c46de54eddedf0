import { BattleSpec, BattleType } from "../../../core/enums/battle";
import { Nature, Stat } from "../../../core/enums/creature";
import { ModifierPoolType } from "../../../core/enums/item";
import { SpeciesId } from "../../../core/enums/species-id";
import { TrainerSlot } from "../../../core/enums/trainer";
import { TrainerType } from "../../../core/enums/trainer-type";
import { BiomeId } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { Overrides } from "../../../core/overrides";
import { randSeedInt } from "../../../core/random";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { getGoldenBugNetSpecies } from "../../../encounters/tools/golden-bug-net";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { modifierClasses, type PersistentModifier } from "../../../items/modifier";
import { overrideHeldItems, overrideModifiers } from "../../../items/overrides";
import { getEnemyModifierTypesForWave, regenerateModifierPoolThresholds } from "../../../items/rolls/pools";
import { copyPlayerItems } from "../../../trainers/config/copied-party";
import { ask, tell } from "../../moments";

/** Makes the creature of a slot, unless a save has brought it, and gets it ready to appear. */
export function prepareEnemy(level: number, slot: number, isLoaded: boolean): void {
  const battle = globalScene.currentBattle!;
  const isTrainer = battle.battleType === BattleType.TRAINER;
  if (!isLoaded) {
    battle.enemyParty[slot] = isTrainer ? makeTrained(slot) : (ask("enemyInstead", { level }) ?? makeWild(level, slot));
  }
  const enemy = battle.enemyParty[slot]!;
  if (slot < battle.getEnemyBattlerCount()) {
    enemy.setPosition(-66 + enemy.getFieldPositionOffset()[0], enemy.y);
    enemy.resetSummonData();
    tell("enemyPlaced", { enemy, slot, isLoaded });
  }
  if (!isLoaded) {
    globalScene.gameData.setCritterSeen(enemy, true, isTrainer);
  }
  if (enemy.species.speciesId === SpeciesId.VORLAXIS) {
    dressVorlaxis(enemy);
  }
  console.debug(describe(enemy));
}

function makeTrained(slot: number): EnemyCritter {
  globalScene.getPlayerParty().forEach((critter) => critter.customCritterData.resetHitReceivedCount());
  const enemy = globalScene.currentBattle!.trainer!.genPartyMember(slot);
  tell("trainedEnemyMade", { enemy });
  return enemy;
}

function makeWild(level: number, slot: number): EnemyCritter {
  const { waveIndex, battleSpec, double } = globalScene.currentBattle!;
  const { gameMode, arena } = globalScene;
  let species = globalScene.randomSpecies(waveIndex, level, { fromArenaPool: true, enemySlot: slot });
  const hasNet = globalScene.findModifier((modifier) => modifierClasses.is(modifier, "BoostBugSpawnModifier"));
  if (hasNet && !gameMode.isBoss(waveIndex) && arena.biomeType !== BiomeId.END && randSeedInt(10) === 0) {
    species = getGoldenBugNetSpecies(level);
  }
  const isForced = ask("allAreBosses", { wave: waveIndex });
  const isBoss = !!globalScene.getEncounterBossSegments(waveIndex, level, species, isForced);
  const enemy = globalScene.addEnemyCritter(species, level, TrainerSlot.NONE, { isBoss });
  if (battleSpec === BattleSpec.FINAL_BOSS) {
    enemy.ivs = [31, 31, 31, 31, 31, 31];
    enemy.calculateStats();
    enemy.hp = enemy.getMaxHp();
  }
  const leaders = globalScene.getPlayerParty().slice(0, double ? 2 : 1);
  for (const leader of leaders.toReversed()) {
    tell("metWild", { critter: leader, met: enemy });
  }
  return enemy;
}

/** The last boss of a run, and in endless runs a guest of each thousandth wave. */
function dressVorlaxis(enemy: EnemyCritter): void {
  const { gameMode, currentBattle } = globalScene;
  const { waveIndex, battleSpec } = currentBattle!;
  const isFinalBoss = battleSpec === BattleSpec.FINAL_BOSS;
  if (gameMode.daoguan && (isFinalBoss || gameMode.isWaveFinal(waveIndex))) {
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
  const isFixed = Overrides.OPP_HEALTH_SEGMENTS_OVERRIDE > 1 || ask("allAreBosses", { wave: waveIndex });
  if (bosses.length < 2 || isFixed) {
    return;
  }
  const total = enemyParty.reduce((sum, enemy) => sum + enemy.getSpeciesForm().baseTotal, 0);
  for (const boss of bosses.filter((enemy) => !enemy.isPopulatedFromDataSource)) {
    boss.setBoss(true, Math.ceil((boss.bossSegments * boss.getSpeciesForm().baseTotal) / total));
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
  const { trainer } = globalScene.currentBattle!;
  regenerateModifierPoolThresholds(globalScene.getEnemyField(), itemPool());
  await globalScene.generateEnemyModifiers();
  overrideModifiers(false);
  globalScene.getEnemyField().forEach((enemy) => overrideHeldItems(enemy, false));
  tell("enemiesEquipped");
  if (trainer?.config.trainerType === TrainerType.KESTREL_SHADOW) {
    await copyPlayerItems();
  }
}

const itemPool = (): ModifierPoolType =>
  globalScene.currentBattle!.battleType === BattleType.TRAINER ? ModifierPoolType.TRAINER : ModifierPoolType.WILD;

/** Each enemy gets so many further items. */
export function handOutItems(count: number): void {
  const { waveIndex, enemyParty } = globalScene.currentBattle!;
  for (const enemy of enemyParty) {
    for (const type of getEnemyModifierTypesForWave(waveIndex, count, enemyParty, itemPool(), 0)) {
      void globalScene.addEnemyModifier(type.newModifier(enemy) as PersistentModifier, {
        ignoreUpdate: true,
        instant: true,
      });
    }
  }
  globalScene.updateModifiers(false);
}
