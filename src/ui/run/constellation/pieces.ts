import Phaser from "phaser";
import type { ConstellationPortrait, PieceStage } from "../../../constellations/portraits";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { critterFx, useCritterPipeline } from "../../../core/rendering/sprite-fx";
import { getCritterSpecies } from "../../../data/species/all-species";
import { CENTRE } from "./star-map";

const BOX = 64;
const { Rectangle } = Phaser.Geom;

/** Where the drawing lies within the untrimmed picture. */
const artworkOf = ({ x, y, cutWidth, cutHeight }: Phaser.Textures.Frame): Phaser.Geom.Rectangle =>
  new Rectangle(x, y, cutWidth, cutHeight);

/** A line's portrait in three upright strips, which come to light one by one. */
export class Pieces extends Phaser.GameObjects.Container {
  readonly #sprites = [0, 1, 2].map(() => globalScene.add.sprite(0, 0, "critter__sub").setOrigin(0));
  #stages: PieceStage[] = [];
  /** A load that ends under an older one is dropped. */
  #token = 0;

  constructor() {
    super(globalScene);
    this.#sprites.forEach((sprite, i) => {
      useCritterPipeline(sprite, {
        tone: [0, 0, 0, 0],
        hasShadow: false,
        ignoreOverride: false,
        lucaraColor: null,
        isLucaralized: false,
        ignoreTimeTint: true,
      });
      sprite.on("animationupdate", () => this.#crop(sprite, i));
    });
    this.add(this.#sprites).setVisible(false);
  }

  async load({ speciesId, formIndex }: ConstellationPortrait, stages: PieceStage[]): Promise<void> {
    this.hide();
    this.#stages = stages;
    const token = this.#token;
    const species = getCritterSpecies(speciesId)!;
    await species.loadAssets({ formIndex, variant: 0, startLoad: true });
    const spriteKey = species.getSpriteKey({ formIndex, variant: 0 });
    // A picture that could not be had leaves an animation without frames.
    const frames = globalScene.anims.exists(spriteKey) ? globalScene.anims.get(spriteKey)!.frames : [];
    if (token !== this.#token || frames.length === 0) {
      return;
    }
    const { width, height } = frames
      .map(({ frame }) => artworkOf(frame))
      .reduce((all, one) => Rectangle.Union(all, one));
    this.#sprites.forEach((sprite, i) => {
      Object.assign(critterFx(sprite), { spriteKey, shiny: false, variant: 0 });
      sprite
        .play(spriteKey)
        .setScale(Math.min(1, BOX / width, BOX / height))
        .setAlpha(1);
      this.#crop(sprite, i);
      this.#dress(i);
    });
    this.setVisible(true);
  }

  /** The strips overlap by a pixel, or seams would show. */
  #crop(sprite: Phaser.GameObjects.Sprite, i: number): void {
    const { left, top, right, width, height, centerX, centerY } = artworkOf(sprite.frame);
    const snap = (value: number): number => Math.round(value * 6) / 6;
    const from = Math.max(left + Math.round((width * i) / 3) - 1, left);
    const to = Math.min(left + Math.round((width * (i + 1)) / 3) + 1, right);
    sprite.setOrigin(0).setPosition(snap(CENTRE.x - centerX * sprite.scale), snap(CENTRE.y - centerY * sprite.scale));
    sprite.setCrop(from, top, Math.max(to - from, 1), height);
  }

  #dress(i: number): void {
    const shade = this.#stages[i] === "silhouette" ? -255 : 0;
    critterFx(this.#sprites[i]!).tone = [shade, shade, shade, this.#stages[i] === "grayscale" ? 1 : 0];
  }

  /** Those that change flash. */
  setStages(stages: PieceStage[]): void {
    const before = this.#stages;
    this.#stages = stages;
    this.#sprites.forEach((sprite, i) => {
      if (stages[i] !== before[i]) {
        const dress = (): void => this.#dress(i);
        critterFx(sprite).tone = [255, 255, 255, 0];
        globalScene.tweens.add({
          targets: sprite,
          alpha: { from: 1, to: 0.4 },
          duration: fixedInt(160),
          yoyo: true,
          onYoyo: dress,
          onComplete: dress,
        });
      }
    });
  }

  /** Lets go of the picture, which a run may throw out. */
  hide(): void {
    this.#token++;
    this.#sprites.forEach((sprite) => sprite.stop().setCrop().setTexture("critter__sub"));
    this.setVisible(false);
  }
}
