import { phases } from "../battle/phase";
import { Stat } from "../core/enums/creature";
import { TerrainType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import { MOST_STAGES } from "../core/rules/stats";
import type { Critter } from "../field/critter";
import type { HeldItemName } from "./held-item";

// Seeds sprout on a terrain of their own, and make their holder tougher. They are asked whenever somebody comes in or is
// hit, and when the terrain changes.

interface Seed {
  seed: HeldItemName;
  terrain: TerrainType;
  stat: Stat.DEF | Stat.SPDEF;
}

/** Answers whether a seed was used. */
const sprouts =
  ({ seed: name, terrain, stat }: Seed) =>
  (critter: Critter): boolean => {
    const seed = critter.battleSummonData && critter.getActiveItem(name);
    if (
      !seed ||
      globalScene.arena.getTerrainType() !== terrain ||
      critter.getStatStage(stat) >= MOST_STAGES ||
      !critter.loseHeldItem(seed)
    ) {
      return false;
    }
    globalScene.unshiftPhase(phases.create("StatStageChangePhase", critter.getBattlerIndex(), true, [stat], 1));
    globalScene.updateModifiers(critter.isPlayer());
    return true;
  };

export const queueElectricSeedCheck = sprouts({
  seed: "ElectricSeedModifier",
  terrain: TerrainType.ELECTRIC,
  stat: Stat.DEF,
});
export const queueGrassySeedCheck = sprouts({
  seed: "GrassySeedModifier",
  terrain: TerrainType.GRASSY,
  stat: Stat.DEF,
});
export const queueMistySeedCheck = sprouts({ seed: "MistySeedModifier", terrain: TerrainType.MISTY, stat: Stat.SPDEF });
export const queuePsychicSeedCheck = sprouts({
  seed: "PsychicSeedModifier",
  terrain: TerrainType.PSYCHIC,
  stat: Stat.SPDEF,
});
