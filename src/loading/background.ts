import { loadFirstAnimations } from "../anims/first-animations";
import type { BattleScene } from "../battle/battle-scene";
import { fetchFile } from "../core/platform/requests";
import { playProgramSometime } from "../core/play-program";
import { reportFailedFile } from "../core/rendering/failed-files";
import { ANIMS_PACK, LATER_PACK } from "../core/startup/pack-format";
import { loadLateTexts } from "../core/text/i18n";
import { openPack } from "./packs";
import { LARGE_ATLASES, queueFirstSounds, queueFurtherSounds } from "./shared-assets";
import { untilIdle, untilPlayerIsAsked, untilPlayerThinks } from "./thinking-time";

/**
 * Fetches, while the player is at the title, what the way into a battle shows and sounds like; and the rest while he thinks
 * about his first turn. Nobody waits for any of it.
 */
export async function loadInBackground(scene: BattleScene): Promise<void> {
  if (!scene.sys.renderer) {
    return;
  }
  const isFirstTurn = untilPlayerThinks(scene);
  void isFirstTurn.then(() => {
    queueFurtherSounds(scene);
    // Should the line go, an encounter would have nothing to say.
    void loadLateTexts("mystery-encounters");
  });
  await untilPlayerIsAsked(scene);
  queueFirstSounds(scene);
  await playProgramSometime();
  // A new run begins in a place that the first pack holds; one that goes on may be anywhere.
  const hasRun = (scene.player.user?.lastSessionSlot ?? -1) > -1;
  void (hasRun ? Promise.resolve() : isFirstTurn).then(() => fetchPack(scene, LATER_PACK));
  await fetchPack(scene, ANIMS_PACK);
  void loadFirstAnimations(isFirstTurn);
  await lookUpAtlases(scene);
}

async function fetchPack(scene: BattleScene, path: string): Promise<void> {
  const response = await fetchFile(scene.getCachedUrl(path)).catch(() => undefined);
  if (response?.ok) {
    await openPack(path, await response.arrayBuffer());
  } else {
    reportFailedFile(path);
  }
}

/** One that is looked up fetches itself. */
async function lookUpAtlases(scene: BattleScene): Promise<void> {
  for (const key of LARGE_ATLASES) {
    await untilIdle();
    scene.textures.get(key);
  }
}
