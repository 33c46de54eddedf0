import type Phaser from "phaser";

/** Fits the picture again once the window has its new size. Some phones report the final size only a little later. */
export function keepPictureFitted(game: Phaser.Game): void {
  const fit = (): void => {
    try {
      game.scale.refresh();
    } catch (error) {
      console.warn("刷新缩放失败:", error);
    }
  };
  let pending: ReturnType<typeof setTimeout> | undefined;
  window.addEventListener("resize", () => {
    clearTimeout(pending);
    pending = setTimeout(() => {
      fit();
      setTimeout(fit, 200);
    }, 150);
  });
}
