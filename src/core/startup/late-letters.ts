import Phaser from "phaser";

const BEYOND_LATIN = /[\u0100-\uffff]/;

/** The browser fetches a face when a text first asks for it, and draws that text without: this draws it again. */
export function redrawWhenLettersArrive(game: Phaser.Game): void {
  const redraw = (object: Phaser.GameObjects.GameObject): void => {
    if (object instanceof Phaser.GameObjects.Container) {
      object.list.forEach(redraw);
    } else if (object instanceof Phaser.GameObjects.Text && BEYOND_LATIN.test(object.text)) {
      object.updateText();
    }
  };
  document.fonts.addEventListener("loadingdone", () =>
    game.scene.getScenes().forEach((scene) => scene.children.list.forEach(redraw)),
  );
}
