import type { BiomeId } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { tween } from "../../core/rendering/tween";
import { getBiomeKey } from "../../field/arena-base";

/** The run is in the new biome at once; the picture follows. The enemy's platform should be out of sight. */
export async function fadeToBiome(biome: BiomeId, delay = 0): Promise<void> {
  const { arenaBg, arenaBgTransition, arenaPlayer, arenaPlayerTransition, arenaEnemy, arenaNextEnemy } = globalScene;
  globalScene.newArena(biome);
  const background = `${getBiomeKey(biome)}_bg`;
  arenaBgTransition.setTexture(background).setAlpha(0).setVisible(true);
  arenaPlayerTransition.setBiome(biome);
  arenaPlayerTransition.setAlpha(0).setVisible(true);

  const fade = { delay, duration: 1000, ease: "Sine.easeInOut" };
  void tween({ targets: arenaPlayer, alpha: 0, ...fade });
  await tween({ targets: [arenaBgTransition, arenaPlayerTransition], alpha: 1, ...fade });
  arenaBg.setTexture(background);
  for (const platform of [arenaPlayer, arenaEnemy, arenaNextEnemy]) {
    platform.setBiome(biome);
    platform.setAlpha(1);
  }
  arenaBgTransition.setVisible(false);
  arenaPlayerTransition.setVisible(false);
}
