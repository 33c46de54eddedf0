import Phaser from "phaser";
import { BattleSpec, BattleType } from "../../core/enums/battle";
import type { Battle } from "../battle";
import { ask } from "../moments";

export function battleSpecOf({ battleType, gameMode, waveIndex }: Battle): BattleSpec {
  return battleType !== BattleType.TRAINER && gameMode.leadsToSummit && gameMode.isWaveFinal(waveIndex)
    ? BattleSpec.FINAL_BOSS
    : BattleSpec.DEFAULT;
}

export function rollEnemyLevels(battle: Battle): number[] | undefined {
  if (battle.battleType === BattleType.TRAINER) {
    return battle.trainer?.getPartyLevels(battle.waveIndex);
  }
  const given = ask("enemyLevels", { wave: battle.waveIndex });
  return given ?? Array.from({ length: battle.enemyBattlerCount }, () => battle.getLevelForWave());
}

export function getLevelForWave(battle: Battle): number {
  const level = battle.computeLevelForWave();
  return Math.min(level, battle.gameMode.levelCaps?.enemies ?? Infinity);
}

export function computeLevelForWave(battle: Battle): number {
  const { gameMode, waveIndex } = battle;
  const wave = gameMode.getWaveForDifficulty(waveIndex);
  const base = 1 + wave / 2 + (wave / 25) ** 2;
  if (!gameMode.isBoss(waveIndex)) {
    return Math.max(Math.round(base + battle.randSeedGaussForLevel(10 / wave)), 1);
  }
  const level = Math.floor(base * 1.2);
  if (battle.battleSpec === BattleSpec.FINAL_BOSS || waveIndex % 250 === 0) {
    return Math.ceil(level / 25) * 25;
  }
  return gameMode.isWaveFinal(waveIndex)
    ? level
    : level + Math.round(Phaser.Math.RND.realInRange(-1, 1) * Math.floor(wave / 10));
}

/** Late waves spread further: there it is a single draw over a small number. */
export function randSeedGaussForLevel(value: number): number {
  let sum = 0;
  for (let i = value; i > 0; i--) {
    sum += Phaser.Math.RND.realInRange(0, 1);
  }
  return sum / value;
}
