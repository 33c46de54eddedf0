import type Phaser from "phaser";
import { pageFonts } from "../text/fonts";
import { initI18n } from "../text/i18n";
import { pressEscape, pressEscapeOnBack } from "./back-navigation";
import type { LoadGameConfig } from "./boot";
import { openCanvas } from "./canvas";
import { restartOnFirstStart } from "./first-start";
import { followVisibility, handleAppBackground, handleAppForeground, requestWakeLock } from "./page-life";
import { keepPictureFitted } from "./resize";
import type { Shell } from "./shell";
import { showArrivals, tellOnPage } from "./start-screen";

/** Builds the game as soon as its texts are there, and then sets up what goes on around it. */
export async function startGame(
  shell: Shell,
  loadGameConfig: LoadGameConfig,
  manifest: Promise<Record<string, string> | undefined>,
): Promise<void> {
  console.log("[boot] startGame begin");
  if (shell.PermissionDialog.shouldShow()) {
    await shell.PermissionDialog.show();
  }
  const canvas = openCanvas();
  if (!canvas) {
    tellOnPage("noWebgl");
    return;
  }
  const buildGame = await loadProgram(loadGameConfig).catch((error: unknown) => {
    tellOnPage("notCome");
    throw error;
  });
  const game = buildGame(canvas);
  console.log("[boot] engine constructed");

  game.manifestComes = manifest.then((hashes) => {
    game.manifest = hashes;
  });
  game.sound.pauseOnBlur = true;
  Object.assign(window, { __qorinGame: game });

  if (shell.isNativePlatform()) {
    await restartOnFirstStart(shell);
    shell.patchMobileSaveIo();
  }
  startServices(shell, game);
  keepPictureFitted(game);
  await requestWakeLock();
  followVisibility();
  pressEscapeOnBack();
  if (shell.isNativePlatform()) {
    followApp(shell);
  }
}

/** All that must have come before there can be a game. */
async function loadProgram(
  loadGameConfig: LoadGameConfig,
): Promise<(canvas: Phaser.Types.Core.GameConfig) => Phaser.Game> {
  // A quick start shows no bar, and should not be kept busy with one.
  setTimeout(showArrivals, 500);
  // A text that is drawn before its font has come keeps the wrong letters.
  const [{ createEngine }] = await Promise.all([import("./engine"), initI18n(), pageFonts()]);
  console.log("[boot] i18n ready");
  const config = await loadGameConfig();
  console.log("[boot] scenes imported");
  return (canvas) => createEngine({ ...config, ...canvas });
}

/** None of these is needed to play, so each waits for its turn and may fail alone. */
function startServices(shell: Shell, game: Phaser.Game): void {
  const later = (delay: number, start: () => unknown, done: string, failed: string): void => {
    setTimeout(async () => {
      try {
        await start();
        console.log(done);
      } catch (error) {
        console.warn(failed, error);
      }
    }, delay);
  };

  later(
    300,
    () => shell.screenOrientationHandler.initialize(game),
    "✅ 屏幕方向处理器已启用",
    "屏幕方向处理器初始化失败:",
  );
  try {
    shell.initSoftKeyboardAdapt();
  } catch (error) {
    console.warn("软键盘适配初始化失败（不影响游戏）:", error);
  }
  if (shell.isNativePlatform()) {
    later(500, () => shell.mobileInitializer.initialize(), "✅ 移动端功能已初始化", "移动端初始化失败:");
  }
  later(2000, () => shell.splashPopup.show(), "✅ B站关注弹窗已显示", "B站弹窗显示失败:");
}

function followApp(shell: Shell): void {
  shell.onBackButton(pressEscape).catch(() => {});
  shell.onAppStateChange((isActive) => (isActive ? handleAppForeground() : handleAppBackground())).catch(() => {});
}
