import Phaser from "phaser";
import { fadeSound } from "../../scene/sounds";
import { playShape } from "../../../anims/creature-colors";
import { globalScene } from "../../../core/global-scene";
import { tween, wait } from "../../../core/rendering/tween";
import type { Critter } from "../../../field/critter";
import type { AnySound } from "../../scene/sounds";
import { Sparkles } from "./sparkles";

type Sprite = Phaser.GameObjects.Sprite;

/** What the screen of evolutions lends to the scene. */
export interface EvolutionStage {
  evolutionContainer: Phaser.GameObjects.Container;
  /** While set, the player can stop the evolution, which sets `cancelled`. */
  canCancel: boolean;
  cancelled: boolean;
}

export const BACKGROUND_FILM = "evo_bg";
/** Fits the film to the picture. */
export const FILM_SCALE = 0.4359673025;
const LAST_PULSE = 15;

/** One shape of a creature glows, and another comes out of the light. */
export class EvolutionScene {
  readonly #stage: EvolutionStage;
  readonly #critter: Critter;
  readonly #film?: Phaser.GameObjects.Video;
  /** Between the background and the creature. */
  readonly #shade: Phaser.GameObjects.Rectangle;
  /** Over everything. */
  readonly #flash: Phaser.GameObjects.Rectangle;
  readonly #before: Sprite;
  readonly #beforeTint: Sprite;
  readonly #after: Sprite;
  readonly #afterTint: Sprite;
  readonly #sparkles: Sparkles;
  #music: AnySound | null = null;

  constructor(stage: EvolutionStage, critter: Critter) {
    this.#stage = stage;
    this.#critter = critter;
    const { add, game } = globalScene;
    const width = game.canvas.width / 6;
    const height = game.canvas.height / 6;
    const container = stage.evolutionContainer;
    const background = add.image(0, 0, "default_bg").setOrigin(0);
    container.add(background);
    if (globalScene.cache.video.exists(BACKGROUND_FILM)) {
      this.#film = add.video(0, 0, BACKGROUND_FILM).stop().setOrigin(0).setScale(FILM_SCALE).setVisible(false);
      container.add(this.#film);
    }
    this.#shade = add.rectangle(0, 0, width, height, 0x262626).setOrigin(0).setAlpha(0);
    container.add(this.#shade);

    const x = background.displayWidth / 2;
    const y = background.displayHeight / 2;
    const addShape = (): Sprite => {
      const shape = globalScene.addCritterSprite(critter, x, y, "critter__sub");
      container.add(shape);
      playShape(shape, critter);
      return shape;
    };
    const whiten = (shape: Sprite): Sprite => shape.setTint(0xffffff).setTintMode(Phaser.TintModes.FILL);
    this.#before = addShape();
    this.#beforeTint = whiten(addShape()).setAlpha(0);
    this.#after = addShape().setVisible(false);
    this.#afterTint = whiten(addShape()).setVisible(false);
    this.#flash = add
      .rectangle(0, -height, width, height - 48, 0xffffff)
      .setOrigin(0)
      .setAlpha(0);
    globalScene.ui.add(this.#flash);
    this.#sparkles = new Sparkles(container, x, y);
  }

  /** What will come out of the light. */
  setNewShape(shape: Critter): void {
    playShape(this.#after, shape);
    playShape(this.#afterTint, shape);
  }

  startMusic(): void {
    this.#music = globalScene.playSoundWithoutBgm("evolution");
  }

  fadeOutMusic(): void {
    const music = this.#music;
    if (music) {
      fadeSound(globalScene, music, 0, 100, () => music.stop());
    }
  }

  /** The creature turns into light. */
  async glow(): Promise<void> {
    await tween({ targets: this.#shade, alpha: 1, delay: 500, duration: 1500, ease: "Sine.easeOut" });
    void tween({ targets: this.#shade, alpha: 0, delay: 1000, duration: 250 });
    globalScene.time.delayedCall(1000, () => this.#film?.setVisible(true).play());
    globalScene.playSound("se/charge");
    this.#sparkles.spiralUpward();
    await tween({ targets: this.#beforeTint, alpha: 1, duration: 2000 });
    this.#before.setVisible(false);
    await wait(1100);
    globalScene.playSound("se/beam");
    this.#sparkles.arcDownward();
  }

  /** Old and new shape pulse into each other, ever faster. Answers false when the player has stopped it. */
  async pulse(canCancel: boolean, lastPulse = LAST_PULSE): Promise<boolean> {
    this.#afterTint.setScale(0.25).setVisible(true);
    this.#stage.canCancel = canCancel;
    for (let pulse = 1; pulse <= lastPulse; pulse += 0.5) {
      const timing = { ease: "Cubic.easeInOut", duration: 500 / pulse, yoyo: pulse !== lastPulse };
      void tween({ targets: this.#beforeTint, scale: 0.25, ...timing });
      await tween({ targets: this.#afterTint, scale: 1, ...timing });
      if (this.#stage.cancelled) {
        return false;
      }
    }
    this.#beforeTint.setVisible(false);
    return true;
  }

  /** The new shape steps out of the light. `change` makes it true. */
  async reveal(change: () => Promise<void>): Promise<void> {
    globalScene.playSound("se/sparkle");
    this.#after.setVisible(true);
    this.#sparkles.circleInward();
    await wait(900);
    this.#stage.canCancel = false;
    await change();
    globalScene.playSound("se/shine");
    this.#sparkles.spray();
    await tween({ targets: this.#flash, alpha: 1, duration: 250, ease: "Sine.easeIn" });
    this.#shade.setAlpha(1);
    this.#film?.setVisible(false);
    const light = [this.#flash, this.#afterTint];
    await tween({ targets: light, alpha: 0, delay: 150, duration: 2000, ease: "Sine.easeIn" });
    await tween({ targets: this.#shade, alpha: 0, duration: 250 });
    this.fadeOutMusic();
    await wait(250);
    this.#critter.cry();
    await wait(1250);
  }

  /** The light goes out, and the creature is what it was. */
  restore(): void {
    this.#before.setVisible(true);
    this.#beforeTint.setScale(1);
    const film = this.#film;
    const light = [film, this.#beforeTint, this.#after, this.#afterTint].filter(Boolean);
    void tween({ targets: light, alpha: 0, duration: 250 }).then(() => film?.setVisible(false));
    this.fadeOutMusic();
  }

  /** The screen clears what stands on it when it closes, but this lies over the screen. */
  dispose(): void {
    this.#flash.destroy();
  }
}
