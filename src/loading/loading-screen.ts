import Phaser from "phaser";
import { isMobileDevice } from "../core/platform/device";
import { START_PACK } from "../core/startup/pack-format";
import { t } from "../core/text/i18n";
import type { SceneBase } from "../ui/scene-base";

const CENTRE_X = 960;
const INTRO = "intro_dark";

/** How far the loading has come, and before it an intro film from the moment on that it really plays. */
export function showLoadingScreen(scene: SceneBase): void {
  const text = (y: number, size: number, words: string, color = "#ffffff"): Phaser.GameObjects.Text =>
    scene.add.text(CENTRE_X, y, words, { font: `${size}px virelle`, color, align: "center" }).setOrigin(0.5);

  const background = scene.add.image(0, 0, "").setOrigin(0).setScale(6).setVisible(false);
  const bar = scene.add.graphics();
  const logo = scene.add.image(CENTRE_X, 240, "").setScale(4).setVisible(false);
  const percentage = text(516, 72, "0%");
  const file = text(588, 48, "");
  text(740, 72, t("menu:disclaimer"), "#DA3838");
  text(860, 48, t("menu:disclaimerDescription"));

  // It fills the screen. Until its first picture is there, it covers nothing.
  const film = scene.add.video(0, 0).setOrigin(0).setScale(3);
  const endFilm = (): void => {
    scene.tweens.add({
      targets: film,
      alpha: 0,
      duration: 500,
      ease: "Sine.easeIn",
      onComplete: () => film.destroy(),
    });
  };
  // A browser that can't play it must not leave the player in the dark.
  for (const end of ["complete", "error", "unsupported"]) {
    film.once(end, endFilm);
  }

  film.loadURL(scene.getCachedUrl(`images/${INTRO}.mp4`), true);
  if (isMobileDevice()) {
    film.video?.setAttribute("webkit-playsinline", "webkit-playsinline");
    film.video?.setAttribute("playsinline", "playsinline");
  }
  film.play();

  const drawProgress = (progress: number): void => {
    percentage.setText(`${Math.floor(progress * 100)}%`);
    bar
      .clear()
      .fillStyle(0xffffff, 0.8)
      .fillRect(640, 360, 640 * progress, 64);
  };
  const { PROGRESS, FILE_PROGRESS, FILE_COMPLETE } = Phaser.Loader.Events;
  // The pack is nearly all there is to wait for. Without it, files are counted.
  scene.load.on(FILE_PROGRESS, ({ key }: Phaser.Loader.File, part: number) => key === START_PACK && drawProgress(part));
  scene.load.on(PROGRESS, (part: number) => scene.sys.isActive() && drawProgress(part));
  scene.load.on(FILE_COMPLETE, (key: string) => {
    file.setText(t("menu:loadingAsset", { assetName: key }));
    const image = { loading_bg: background, logo }[key];
    image?.setTexture(key).setVisible(true);
  });
}
