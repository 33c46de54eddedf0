import { type BattlerIndex, BattleType, FixedBattleWave } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { Phase, phases } from "../../../core/phase";
import { handleMysteryEncounterVictory } from "../../../encounters/battle/flow";
import type { CustomModifierSettings } from "../../../items/rolls/rewards";
import { rewardsOfTenthWave } from "../../../rewards/tenth-wave-rewards";
import { isWaveSettled, settleWave } from "../../../run/settlement/wave-outcome";
import { isEnemyPartyWipedOut } from "../../line-up";
import { ask, tell } from "../../moments";
import { CritterPhase } from "../bases/critter-phase";
import { skipActions } from "../turn/queueing";

interface DefeatedEnemy {
  /** Its place, or its id where it has none. */
  battlerIndex: BattlerIndex | number;
  /** Of one whose place another one takes before the victory. */
  expValue?: number;
  /** The wave goes on, whoever is left. */
  isExpOnly?: boolean;
}

/**
 * An enemy is defeated or caught. It counts at once, and so does whoever took part: the same strike may yet fell them all.
 * What the victory brings waits until everything about the strike has been told.
 */
export class DefeatPhase extends Phase {
  readonly #enemy: DefeatedEnemy;

  constructor(enemy: DefeatedEnemy) {
    super();
    this.#enemy = enemy;
  }

  override start(): void {
    const { mysteryEncounter, playerParticipantIds } = globalScene.currentBattle!;
    if (!mysteryEncounter?.preventGameStatsUpdates) {
      globalScene.gameData.gameStats.critterDefeated++;
    }
    const victory = phases.create("VictoryPhase", this.#enemy, new Set(playerParticipantIds));
    globalScene.prependToPhase(victory, "AftermathPhase");
    this.end();
  }
}
phases.register("DefeatPhase", DefeatPhase);

/** A defeated enemy gives experience, and the last of a wave settles the wave. */
export class VictoryPhase extends CritterPhase {
  readonly #enemy: DefeatedEnemy;
  readonly #victorIds: Set<number>;

  constructor(enemy: DefeatedEnemy, victorIds: Set<number>) {
    super(enemy.battlerIndex as BattlerIndex);
    this.#enemy = enemy;
    this.#victorIds = victorIds;
  }

  override start(): void {
    const battle = globalScene.currentBattle!;
    const { gameMode } = globalScene;
    if (!gameMode.settlesAtEnd) {
      globalScene.applyPartyExp(this.#enemy.expValue ?? this.getCritter()!.getExpValue(), true, this.#victorIds);
    }
    if (battle.isBattleMysteryEncounter()) {
      handleMysteryEncounterVictory(false, this.#enemy.isExpOnly);
    } else if (battle.battleType === BattleType.CLEAR || isWaveSettled()) {
      console.log(`${gameMode.settlesAtEnd ? "[ERYOU]" : "[波次结算]"} 第 ${battle.waveIndex} 波已结算`);
    } else if (isEnemyPartyWipedOut() && settleWave("won")) {
      this.#settle();
    }
    this.end();
  }

  getFixedBattleCustomModifiers(): CustomModifierSettings | undefined {
    return globalScene.gameMode.getFixedBattle(globalScene.currentBattle!.waveIndex)?.customModifierRewardSettings;
  }

  #settle(): void {
    const battle = globalScene.currentBattle!;
    const { gameMode } = globalScene;
    const { waveIndex } = battle;
    skipActions();
    globalScene.pushPhase(phases.create("BattleEndPhase", true));
    if (battle.battleType === BattleType.TRAINER) {
      globalScene.pushPhase(phases.create("TrainerVictoryPhase"));
    }
    if (!gameMode.isEndless && gameMode.isWaveFinal(waveIndex)) {
      battle.battleType = BattleType.CLEAR;
      globalScene.score += gameMode.getClearScoreBonus();
      globalScene.updateScoreText();
      tell("lastWaveWon");
      globalScene.pushPhase(phases.create("GameOverPhase", true));
      return;
    }
    if (!gameMode.settlesAtEnd) {
      this.#payForWave(waveIndex);
    }
    globalScene.pushPhase(phases.create("NewBattlePhase"));
  }

  #payForWave(waveIndex: number): void {
    globalScene.pushPhase(phases.create("EggLapsePhase"));
    tell("waveWon", { wave: waveIndex });
    if (globalScene.gameMode.daoguan && waveIndex === FixedBattleWave.EVIL_BOSS_2) {
      globalScene.pushPhase(phases.create("ModifierRewardPhase", "LOCK_CAPSULE"));
    }
    this.#queueRewards(waveIndex);
    tell("rewardsQueued", { wave: waveIndex });
  }

  #queueRewards(waveIndex: number): void {
    const { gameMode } = globalScene;
    if (waveIndex % 10 !== 0 || ask("offerInstead", {})) {
      const custom = this.getFixedBattleCustomModifiers();
      globalScene.pushPhase(phases.create("SelectModifierPhase", 0, { custom }));
      return;
    }
    for (const reward of rewardsOfTenthWave(gameMode, waveIndex, globalScene.offsetGym)) {
      globalScene.pushPhase(phases.create("ModifierRewardPhase", reward));
    }
    if (gameMode.isEndless && waveIndex % 50 === 0) {
      globalScene.pushPhase(phases.create("AddEnemyBuffModifierPhase"));
    }
  }
}
phases.register("VictoryPhase", VictoryPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    DefeatPhase: typeof DefeatPhase;
    VictoryPhase: typeof VictoryPhase;
  }
}
