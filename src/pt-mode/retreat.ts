import { globalScene } from "../core/global-scene";
import { randItem } from "../core/random";
import { getDynamicBalanceManager } from "./balance";

const LAST_LISTED_FLOOR = 200;
const FIRST_FLOOR = 19;
const FIXED_FLOORS = [109, 197];
const WINDOW = 30;

/** Whether the player of a PT run may leave after this wave with what has been earned. */
export function isRetreatPoint(waveIndex: number): boolean {
  const { gameMode, ptSoudacheNoRetreatMode, ptSoudacheRetreatFloors } = globalScene;
  if (!gameMode.isPtSoudache || ptSoudacheNoRetreatMode) {
    return false;
  }
  return (
    (waveIndex <= LAST_LISTED_FLOOR && ptSoudacheRetreatFloors.includes(waveIndex)) ||
    (gameMode.isPtTalentMode && getDynamicBalanceManager().isRetreatPoint(waveIndex))
  );
}

/** One in every thirty waves, in rising order. The run's seed does not give them away. */
export function generatePtSoudacheRetreatFloors(): number[] {
  const last = Math.min(globalScene.gameMode.getMaxWaves(), LAST_LISTED_FLOOR);
  const floors = [FIRST_FLOOR];
  for (let first = WINDOW + 1; first <= last; first += WINDOW) {
    const waves = Array.from({ length: WINDOW }, (_, i) => first + i).filter((wave) => wave <= last && wave % 10 !== 0);
    floors.push(FIXED_FLOORS.find((wave) => waves.includes(wave)) ?? randItem(waves));
  }
  return floors;
}
