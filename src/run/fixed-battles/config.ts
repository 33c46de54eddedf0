import type { BattleType } from "../../core/enums/battle";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { CustomModifierSettings } from "../../items/rolls/rewards";
import type { Trainer } from "../../trainers/trainer";

/** A wave of a mode's script: whom the player meets, and what it gives. */
export class FixedBattleConfig {
  battleType?: BattleType;
  double?: boolean;
  getTrainer?: () => Trainer | null;
  getEnemyParty?: () => EnemyCritter[];
  /** The wave whose seed the trainer is drawn from; waves that share one meet the same team. */
  seedOffsetWaveIndex?: number;
  customModifierRewardSettings?: CustomModifierSettings;

  setBattleType(battleType: BattleType): this {
    this.battleType = battleType;
    return this;
  }

  setDouble(double: boolean): this {
    this.double = double;
    return this;
  }

  setGetTrainerFunc(getTrainer: () => Trainer | null): this {
    this.getTrainer = getTrainer;
    return this;
  }

  setGetEnemyPartyFunc(getEnemyParty: () => EnemyCritter[]): this {
    this.getEnemyParty = getEnemyParty;
    return this;
  }

  setSeedOffsetWave(waveIndex: number): this {
    this.seedOffsetWaveIndex = waveIndex;
    return this;
  }

  setCustomModifierRewards(settings: CustomModifierSettings): this {
    this.customModifierRewardSettings = settings;
    return this;
  }
}
