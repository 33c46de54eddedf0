import { loadFirstAnimations } from "../../anims/first-animations";
import { BattleSceneEventType } from "../../core/enums/battle";
import { UiMode } from "../../core/enums/ui-mode";
import { LATER_PACK } from "../../core/startup/pack-format";
import type { BattleScene } from "../battle-scene";
import { reportFailedFile } from "./failed-files";
import { openPack } from "./packs";
import { LARGE_ATLASES, queueFirstSounds, queueFurtherSounds } from "./shared-assets";

/**
 * Fetches, while the player is at the title, what the way into a battle shows and sounds like; and the rest while he thinks
 * about his first turn. Nobody waits for any of it.
 */
export async function loadInBackground(scene: BattleScene): Promise<void> {
  if (!scene.sys.renderer) {
    return;
  }
  const isFirstTurn = nextTurn(scene);
  void isFirstTurn.then(() => queueFurtherSounds(scene));
  await untilPlayerIsAsked(scene);
  queueFirstSounds(scene);
  await fetchLaterPack(scene);
  void loadFirstAnimations(isFirstTurn);
  await isFirstTurn;
  for (const key of LARGE_ATLASES) {
    // Looking one up fetches it. One a frame, as each is a large texture.
    scene.textures.get(key);
    await new Promise(requestAnimationFrame);
  }
}

/** While the player thinks, the line is free. */
function nextTurn(scene: BattleScene): Promise<unknown> {
  return new Promise((resolve) => {
    scene.eventTarget.addEventListener(BattleSceneEventType.TURN_INIT, resolve, { once: true });
  });
}

/** Until then the line and the processor belong to the login. */
async function untilPlayerIsAsked(scene: BattleScene): Promise<void> {
  const isSilent = (): boolean => scene.ui.getMode() === UiMode.MESSAGE && !scene.ui.getMessageHandler().pendingPrompt;
  while (scene.ui.getMode() === UiMode.LOADING || isSilent()) {
    await new Promise(requestAnimationFrame);
  }
}

async function fetchLaterPack(scene: BattleScene): Promise<void> {
  const response = await scene.cachedFetch(`./${LATER_PACK}`).catch(() => undefined);
  const pack = response?.ok && (await response.arrayBuffer().catch(() => undefined));
  if (pack) {
    openPack(LATER_PACK, pack);
  } else {
    reportFailedFile(LATER_PACK);
  }
}
