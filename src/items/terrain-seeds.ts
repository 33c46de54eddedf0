import { phases } from "../battle/phase";
import { Stat } from "../core/enums/creature";
import { TerrainType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import type { ModifierTypeId } from "./modifier-types";
import { getMaxStatStage } from "../talents/sides";

// Seeds sprout on a terrain of their own, and make their holder tougher. They are asked whenever somebody comes in or is
// hit, and when the terrain changes.

interface Seed {
  kindId: ModifierTypeId;
  terrain: TerrainType;
  stat: Stat.DEF | Stat.SPDEF;
}

/** Answers whether a seed was used. */
const sprouts =
  ({ kindId, terrain, stat }: Seed) =>
  (critter: Critter): boolean => {
    const seed = critter.battleSummonData && critter.getActiveItem(kindId);
    if (
      !seed ||
      globalScene.arena.getTerrainType() !== terrain ||
      critter.getStatStage(stat) >= getMaxStatStage(critter, stat) ||
      !critter.loseHeldItem(seed)
    ) {
      return false;
    }
    globalScene.unshiftPhase(phases.create("StatStageChangePhase", critter.getBattlerIndex(), true, [stat], 1));
    globalScene.updateModifiers(critter.isPlayer());
    return true;
  };

export const queueElectricSeedCheck = sprouts({
  kindId: "ELECTRIC_SEED",
  terrain: TerrainType.ELECTRIC,
  stat: Stat.DEF,
});
export const queueGrassySeedCheck = sprouts({ kindId: "GRASSY_SEED", terrain: TerrainType.GRASSY, stat: Stat.DEF });
export const queueMistySeedCheck = sprouts({ kindId: "MISTY_SEED", terrain: TerrainType.MISTY, stat: Stat.SPDEF });
export const queuePsychicSeedCheck = sprouts({
  kindId: "PSYCHIC_SEED",
  terrain: TerrainType.PSYCHIC,
  stat: Stat.SPDEF,
});
