import { BiomeId, TimeOfDay } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import type { Arena } from "../arena";

/** Forty waves make a day; each run starts it at an hour of its own. */
export function getTimeOfDay({ biomeType }: Arena): TimeOfDay {
  if (biomeType === BiomeId.ABYSS) {
    return TimeOfDay.NIGHT;
  }
  const hour = ((globalScene.currentBattle?.waveIndex ?? 0) + globalScene.waveCycleOffset) % 40;
  if (hour < 15) {
    return TimeOfDay.DAY;
  }
  if (hour < 20) {
    return TimeOfDay.DUSK;
  }
  return hour < 35 ? TimeOfDay.NIGHT : TimeOfDay.DAWN;
}
