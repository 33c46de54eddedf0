import { loadFirstAnimations } from "../../anims/first-animations";
import { UiMode } from "../../core/enums/ui-mode";
import { ANIMS_PACK, LATER_PACK } from "../../core/startup/pack-format";
import { loggedInUser } from "../../save/account";
import { buildHandler } from "../../ui/root/handlers";
import type { BattleScene } from "../battle-scene";
import { reportFailedFile } from "./failed-files";
import { isOnOffer } from "./offered-pictures";
import { addToPacks, openPack } from "./packs";
import { LARGE_ATLASES, queueFirstSounds, queueFurtherSounds } from "./shared-assets";
import { untilPlayerThinks } from "./thinking-time";

/**
 * Fetches, while the player is at the title, what the way into a battle shows and sounds like; and the rest while he thinks
 * about his first turn. Nobody waits for any of it.
 */
export async function loadInBackground(scene: BattleScene): Promise<void> {
  if (!scene.sys.renderer) {
    return;
  }
  const isFirstTurn = untilPlayerThinks(scene);
  void isFirstTurn.then(() => queueFurtherSounds(scene));
  await untilPlayerIsAsked(scene);
  queueFirstSounds(scene);
  // A new run begins in a place that the first pack holds; one that goes on may be anywhere.
  const hasRun = (loggedInUser?.lastSessionSlot ?? -1) > -1;
  void (hasRun ? Promise.resolve() : isFirstTurn).then(() => fetchPack(scene, LATER_PACK));
  await fetchPack(scene, ANIMS_PACK);
  void loadFirstAnimations(isFirstTurn);
  await isFirstTurn;
  await Promise.all([buildScreens(scene), ...LARGE_ATLASES.map((key) => fetchAtlas(scene, key))]);
}

async function fetchPack(scene: BattleScene, path: string): Promise<void> {
  const pack = await fetchFile(scene, path);
  if (pack) {
    openPack(path, pack);
  }
}

/** One that has been looked up has fetched itself. */
async function fetchAtlas(scene: BattleScene, key: string): Promise<void> {
  const path = `images/${key}.png`;
  const picture = isOnOffer(scene.textures, key) && (await fetchFile(scene, path));
  if (picture) {
    addToPacks(path, picture);
  }
}

/** One a frame, so that the press that opens it need not wait. */
async function buildScreens(scene: BattleScene): Promise<void> {
  for (const mode of [UiMode.FIGHT, UiMode.PARTY, UiMode.MODIFIER_SELECT, UiMode.MENU]) {
    await new Promise(requestAnimationFrame);
    if (!scene.ui.builtHandlers.has(mode)) {
      buildHandler(scene.ui, mode);
    }
  }
}

/** Until then the line and the processor belong to the login. */
async function untilPlayerIsAsked(scene: BattleScene): Promise<void> {
  const isSilent = (): boolean => scene.ui.getMode() === UiMode.MESSAGE && !scene.ui.getMessageHandler().pendingPrompt;
  while (scene.ui.getMode() === UiMode.LOADING || isSilent()) {
    await new Promise(requestAnimationFrame);
  }
}

async function fetchFile(scene: BattleScene, path: string): Promise<ArrayBuffer | undefined> {
  const response = await fetch(scene.getCachedUrl(path)).catch(() => undefined);
  const content = response?.ok ? await response.arrayBuffer().catch(() => undefined) : undefined;
  if (!content) {
    reportFailedFile(path);
  }
  return content;
}
