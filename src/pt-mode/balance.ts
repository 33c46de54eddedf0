import { BattleType } from "../core/enums/battle";
import { globalScene } from "../core/global-scene";
import { perRun } from "../core/per-run";

/** How much stronger a late trainer of the talent mode is than others. */
export interface TrainerScaling {
  levelBonus: number;
  statsMultiplier: number;
  /** Further held items for each creature. */
  itemCount: number;
}

const USUAL_WAVES = 200;
const RETREAT_POINTS = [205, 215, 218, 219];

/** The talent mode goes on where others end: twenty trainers in a row, each stronger than the last. */
export class DynamicBalanceManager {
  #enabled = false;

  enable(): void {
    this.#enabled = true;
  }

  disable(): void {
    this.#enabled = false;
  }

  isEnabled(): boolean {
    return this.#enabled;
  }

  isTrainerWave(wave: number): boolean {
    return this.#enabled && wave > USUAL_WAVES;
  }

  isRetreatPoint(wave: number): boolean {
    return this.#enabled && RETREAT_POINTS.includes(wave);
  }

  calculateTrainerScaling(wave: number): TrainerScaling {
    const beyond = this.isTrainerWave(wave) ? wave - USUAL_WAVES : 0;
    return { levelBonus: 15 * beyond, statsMultiplier: 1 + 0.09 * beyond, itemCount: 5 * beyond };
  }
}

export const getDynamicBalanceManager = perRun("dynamicBalance", () => new DynamicBalanceManager());

/** When a run begins or is loaded: nobody who asks the manager looks at the mode. */
export function setDynamicBalance(isEnabled: boolean): void {
  const manager = getDynamicBalanceManager();
  if (isEnabled) {
    manager.enable();
  } else {
    manager.disable();
  }
}

/** What the trainer of the present wave has over others; nothing on all but the talent mode's last waves. */
export function getTrainerScaling(): TrainerScaling | undefined {
  const { gameMode, currentBattle: battle } = globalScene;
  const manager = getDynamicBalanceManager();
  const isScaled = battle?.battleType === BattleType.TRAINER && manager.isTrainerWave(battle.waveIndex);
  return isScaled && !gameMode.fightsInSquads ? manager.calculateTrainerScaling(battle.waveIndex) : undefined;
}
