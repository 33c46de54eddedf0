import { phases } from "../battle/phase";
import { Stat } from "../core/enums/creature";
import { TerrainType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import type { EffectiveStat } from "../core/rules/stats";
import type { Critter } from "../field/critter";

// Seeds that sprout on their own terrain and strengthen their holder: when it enters, when it is hit and when the terrain
// comes. Each check answers whether the seed did.

export const queueElectricSeedCheck = (critter: Critter): boolean =>
  trySprout(critter, "ELECTRIC_SEED", TerrainType.ELECTRIC, Stat.DEF);
export const queueGrassySeedCheck = (critter: Critter): boolean =>
  trySprout(critter, "GRASSY_SEED", TerrainType.GRASSY, Stat.DEF);
export const queueMistySeedCheck = (critter: Critter): boolean =>
  trySprout(critter, "MISTY_SEED", TerrainType.MISTY, Stat.SPDEF);
export const queuePsychicSeedCheck = (critter: Critter): boolean =>
  trySprout(critter, "PSYCHIC_SEED", TerrainType.PSYCHIC, Stat.SPDEF);

function trySprout(critter: Critter, kindId: string, terrain: TerrainType, stat: EffectiveStat): boolean {
  const seed = critter.getHeldItems().find(({ type }) => type.id === kindId);
  if (
    !seed ||
    !critter.battleSummonData ||
    globalScene.arena.getTerrainType() !== terrain ||
    critter.isHeldItemEffectSuppressed() ||
    critter.getStatStage(stat) >= 6 ||
    !critter.loseHeldItem(seed)
  ) {
    return false;
  }
  globalScene.unshiftPhase(phases.create("StatStageChangePhase", critter.getBattlerIndex(), true, [stat], 1));
  globalScene.updateModifiers(critter.isPlayer());
  return true;
}
