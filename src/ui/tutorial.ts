/*
 * Plays an explanation the first time the player reaches something and notes in the save data that
 * it was played. `handleTutorial` looks up the script, disables the menu, dims the current screen
 * if that has an overlay, waits for the script and puts the state back. Scripts are texts awaited
 * in turn, some with the field covered.
 */
import { Tutorial } from "../core/enums/ui";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { Overrides } from "../core/overrides";
import { t } from "../core/text/i18n";
import { AwaitableUiHandler } from "./awaitable-ui-handler";

type Script = () => Promise<void>;

const say = (key: string): Promise<void> => globalScene.ui.showTextPromise(t(key));
const sayAndClear = async (key: string): Promise<void> => {
  await say(key);
  globalScene.ui.showText("");
};

const scripts: Partial<Record<Tutorial, Script>> = {
  [Tutorial.Intro]: () => say("tutorial:intro"),
  [Tutorial.Access_Menu]: async () => {
    if (globalScene.enableTouchControls) {
      // Nothing is said with touch controls, yet the script counts as played: its flag is saved
      // and the caller gets true.
      return;
    }
    await globalScene.showFieldOverlay(1000);
    await say("tutorial:accessMenu");
    await globalScene.hideFieldOverlay(1000);
  },
  [Tutorial.Menu]: async () => {
    // Whoever has got into the menu no longer needs to be told how to open it.
    globalScene.gameData.saveTutorialFlag(Tutorial.Access_Menu, true);
    await sayAndClear("tutorial:menu");
  },
  [Tutorial.Starter_Select]: () => sayAndClear("tutorial:starterSelect"),
  [Tutorial.Mirevax]: () => sayAndClear("tutorial:mirevax"),
  [Tutorial.Stat_Change]: async () => {
    await globalScene.showFieldOverlay(1000);
    await sayAndClear("tutorial:statChange");
    await globalScene.hideFieldOverlay(1000);
  },
  [Tutorial.Select_Item]: async () => {
    // The text needs the message screen; going there without clearing lets `returnTo` find the
    // item choice as it stood.
    await globalScene.ui.setModeWithoutClear(UiMode.MESSAGE);
    await sayAndClear("tutorial:selectItem");
    await globalScene.ui.returnTo(UiMode.MODIFIER_SELECT);
  },
  [Tutorial.Egg_Gacha]: () => sayAndClear("tutorial:eggGacha"),
};

/** Explains something the first time the player gets there; answers whether it did. */
export async function handleTutorial(tutorial: Tutorial): Promise<boolean> {
  const script = scripts[tutorial];
  const isWanted = globalScene.enableTutorials && !globalScene.gameData.getTutorialFlags()[tutorial];
  if (!script || (!isWanted && !Overrides.BYPASS_TUTORIAL_SKIP_OVERRIDE)) {
    return false;
  }
  // Taken before the script runs: Select_Item changes modes midway, and `getHandler` answers for
  // the current one.
  const handler = globalScene.ui.getHandler();
  const waits = handler instanceof AwaitableUiHandler ? handler : null;
  // The menu may be disabled already, so the old value is put back afterwards, not simply false.
  const { disableMenu } = globalScene;
  globalScene.disableMenu = true;
  if (waits) {
    waits.tutorialActive = true;
  }
  fadeOverlay(waits, 0.5, 750);
  await script();
  fadeOverlay(waits, 0, 500);
  globalScene.disableMenu = disableMenu;
  globalScene.gameData.saveTutorialFlag(tutorial, true);
  if (waits) {
    waits.tutorialActive = false;
  }
  return true;
}

function fadeOverlay(handler: AwaitableUiHandler | null, alpha: number, duration: number): void {
  if (handler?.tutorialOverlay) {
    globalScene.tweens.add({ targets: handler.tutorialOverlay, alpha, duration, ease: "Sine.easeOut" });
  }
}
