import { Stat, StatusEffect } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { Status } from "../../../core/rules/status";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { endInFlight } from "../../flight";
import { decide } from "../../moments";
import { CritterPhase } from "../bases/critter-phase";

const MIN_CHANCE = 5;
const LIMITS = { speedCap: 4, maxChance: 95, perAttempt: 10 };
const BOSS_LIMITS = { speedCap: 6, maxChance: 25, perAttempt: 2 };

/** The player's side tries to get away. */
export class AttemptRunPhase extends CritterPhase {
  override start(): void {
    if (globalScene.getEnemyField().every((enemy) => enemy.isFainted())) {
      // They fell before the flight's turn.
      this.end();
      return;
    }
    const runner = this.getCritter()!;
    const chance = this.attemptRunAway(globalScene.getPlayerField(), globalScene.getEnemyField());
    if (runner.randSeedInt(100) < decide("escapeChance", { critter: runner }, chance)) {
      leaveBattle();
    } else {
      runner.turnData.failedRunAway = true;
      globalScene.queueMessage(t("battle:runAwayCannotEscape"), { prompt: true, promptDelay: 500 });
    }
    this.end();
  }

  /** In percent; each attempt in the same battle makes the next one likelier. */
  attemptRunAway(playerField: Critter[], enemyField: Critter[]): number {
    const speedOf = (field: Critter[]): number => field.reduce((sum, critter) => sum + critter.getStat(Stat.SPD), 0);
    const { speedCap, maxChance, perAttempt } = enemyField.some((enemy) => enemy.isBoss()) ? BOSS_LIMITS : LIMITS;
    const speedRatio = speedOf(playerField) / speedOf(enemyField);
    const attempts = globalScene.currentBattle!.escapeAttempts++;
    const chance = Math.round(((maxChance - MIN_CHANCE) / speedCap) * speedRatio + MIN_CHANCE + perAttempt * attempts);
    return Math.min(Math.max(chance, MIN_CHANCE), maxChance);
  }
}
phases.register("AttemptRunPhase", AttemptRunPhase);

function leaveBattle(): void {
  const enemies = globalScene.getEnemyField();
  globalScene.playSound("se/flee");
  globalScene.queueMessage(t("battle:runAwaySuccess"), { prompt: true, promptDelay: 500 });
  globalScene.tweens.add({
    targets: [globalScene.arenaEnemy, ...enemies],
    alpha: 0,
    duration: 250,
    ease: "Sine.easeIn",
    onComplete: () => {
      for (const enemy of enemies) {
        enemy.destroy();
      }
    },
  });
  globalScene.clearEnemyHeldItemModifiers();
  for (const enemy of enemies) {
    void enemy.hideInfo().then(() => enemy.destroyBattleUI());
    enemy.hp = 0;
    enemy.status = new Status(StatusEffect.FAINT);
  }
  endInFlight();
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    AttemptRunPhase: typeof AttemptRunPhase;
  }
}
