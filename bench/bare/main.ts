import Phaser from "phaser";

// The least there is to do before anything shows: the engine and one sprite. The game's times are measured against it.
const DOT =
  "data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==";

new Phaser.Game({
  type: Phaser.WEBGL,
  parent: "app",
  width: 1920,
  height: 1080,
  scale: { mode: Phaser.Scale.FIT },
  pixelArt: true,
  banner: false,
  scene: {
    preload(this: Phaser.Scene) {
      this.load.image("dot", DOT);
    },
    create(this: Phaser.Scene) {
      this.add.sprite(960, 540, "dot").setScale(400);
      this.game.events.once("postrender", () => (document.body.dataset.ready = "yes"));
    },
  },
});
