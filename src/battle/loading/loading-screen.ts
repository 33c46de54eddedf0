import Phaser from "phaser";
import { isMobileBrowser } from "../../core/device";
import { t } from "../../core/text/i18n";
import type { LoadingScene } from "./loading-scene";

const CENTRE_X = 960;
const INTRO = "intro_dark";

export interface LoadingScreen {
  close(): void;
}

/** An intro film first, then how far the loading has come. A phone shows the progress from the start. */
export function showLoadingScreen(scene: LoadingScene): LoadingScreen {
  const isMobile = isMobileBrowser();
  const text = (y: number, size: number, words: string, color = "#ffffff"): Phaser.GameObjects.Text =>
    scene.add.text(CENTRE_X, y, words, { font: `${size}px virelle`, color, align: "center" }).setOrigin(0.5);

  const background = scene.add.image(0, 0, "").setOrigin(0).setScale(6).setVisible(false);
  const bar = scene.add.graphics();
  const logo = scene.add.image(CENTRE_X, 240, "").setScale(4).setVisible(false);
  const percentage = text(516, 72, "0%");
  const file = text(588, 48, "");
  const shown = [
    bar,
    percentage,
    file,
    text(740, 72, t("menu:disclaimer"), "#DA3838"),
    text(860, 48, t("menu:disclaimerDescription")),
  ];
  shown.forEach((object) => object.setVisible(isMobile));
  const all = [background, logo, ...shown];

  const film = scene.add.video(0, 0).setOrigin(0).setScale(3);
  const showProgress = (): void => {
    scene.tweens.add({
      targets: film,
      alpha: 0,
      duration: 500,
      ease: "Sine.easeIn",
      onComplete: () => film.destroy(),
    });
    all.forEach((object) => object.setVisible(true));
  };
  // A browser that can't play it must not leave the player in the dark.
  for (const end of ["complete", "error", "unsupported"]) {
    film.once(end, showProgress);
  }

  const { START, PROGRESS, FILE_COMPLETE } = Phaser.Loader.Events;
  scene.load.once(START, () => {
    film.loadURL(`images/${INTRO}.mp4`, true);
    if (isMobile) {
      film.video?.setAttribute("webkit-playsinline", "webkit-playsinline");
      film.video?.setAttribute("playsinline", "playsinline");
    }
    film.play();
  });
  scene.load.on(PROGRESS, (progress: number) => {
    percentage.setText(`${Math.floor(progress * 100)}%`);
    bar
      .clear()
      .fillStyle(0xffffff, 0.8)
      .fillRect(640, 360, 640 * progress, 64);
  });
  scene.load.on(FILE_COMPLETE, (key: string) => {
    file.setText(t("menu:loadingAsset", { assetName: key }));
    const image = { loading_bg: background, logo }[key];
    image?.setTexture(key);
    if (isMobile) {
      image?.setVisible(true);
    }
  });
  return {
    close() {
      all.forEach((object) => object.destroy());
      film.destroy();
    },
  };
}
