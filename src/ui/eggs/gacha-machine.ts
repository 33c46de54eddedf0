import Phaser from "phaser";
import { GachaType } from "../../core/enums/egg";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { tween, wait } from "../../core/rendering/tween";
import { t } from "../../core/text/i18n";
import { getCritterSpecies } from "../../data/species/all-species";
import type { Egg } from "../../eggs/egg";
import { getLegendaryGachaSpeciesForTimestamp } from "../../eggs/egg-species";
import { whenPainted } from "../../loading/offered-pictures";
import { drawSpeciesIcon } from "../species-grid/species-icon";
import { squeezeToFit } from "../text/fit";
import { addTextObject } from "../text/text";

/** What becomes of a duration: the player may be in a hurry. */
export type Pace = (milliseconds: number) => number;

const RUNNING = "se/gacha_running";
const [SIGN_X, SIGN_Y, SIGN_WIDTH] = [160, 46, 96];
const FEATURED_WIDTH = 22;

/** One of the three egg machines. */
export class GachaMachine extends Phaser.GameObjects.Container {
  readonly #eggs = globalScene.add.image(0, 0, "gacha_eggs").setOrigin(0);
  readonly #knob = globalScene.add.image(191, 89, "gacha_knob");
  readonly #hatch = globalScene.add.sprite(115, 73, "gacha_hatch", "1.png").setOrigin(0).setAlpha(0.9);
  readonly #body: Phaser.GameObjects.Image;
  readonly #featured?: Phaser.GameObjects.Image;

  constructor(kind: GachaType) {
    super(globalScene, 0, 18);
    createAnimations();
    const name = GachaType[kind].toLowerCase();
    const underlay = globalScene.add.image(115, 73, `gacha_underlay_${name}`, "default").setOrigin(0);
    this.#body = globalScene.add.image(0, 0, `gacha_${name}`).setOrigin(0);
    const glass = globalScene.add.image(0, 0, "gacha_glass").setOrigin(0).setAlpha(0.5);
    const caption = writeCaption(t(`egg:${name}UPGacha`));
    this.add([this.#eggs, underlay, this.#body, glass, this.#knob, this.#hatch, squeezeToFit(caption, SIGN_WIDTH)]);
    if (kind === GachaType.LEGENDARY) {
      squeezeToFit(caption, SIGN_WIDTH - FEATURED_WIDTH).x += FEATURED_WIDTH / 2;
      const x = caption.x - (caption.displayWidth + FEATURED_WIDTH) / 2;
      this.#featured = globalScene.add.image(x, SIGN_Y, "critter_icons_0").setScale(0.5);
      this.add(this.#featured);
    }
    const sign = [caption, this.#featured ?? []].flat();
    sign.forEach((part) => part.setVisible(false));
    whenPainted(globalScene.textures, `gacha_${name}`, () => sign.forEach((part) => part.setVisible(true)));
    const { ANIMATION_START, ANIMATION_UPDATE } = Phaser.Animations.Events;
    for (const event of [ANIMATION_START, ANIMATION_UPDATE]) {
      this.#hatch.on(event, () => underlay.setFrame(this.#hatch.frame.name === "4.png" ? "open_hatch" : "default"));
    }
    // Looking it up fetches it, in time for the first egg.
    globalScene.textures.get("egg");
  }

  /** The day may have changed. */
  updateFeatured(): void {
    if (this.#featured) {
      const species = getCritterSpecies(getLegendaryGachaSpeciesForTimestamp(Date.now()))!;
      drawSpeciesIcon(this.#featured, species, { female: false, formIndex: 0, shiny: false, variant: 0 });
    }
  }

  async turnKnob(pace: Pace): Promise<void> {
    globalScene.playSound("se/gacha_dial");
    await tween({ targets: this.#knob, angle: 90, duration: pace(350), ease: "Cubic.easeInOut" });
    await tween({ targets: this.#knob, angle: 0, duration: pace(350), ease: "Sine.easeInOut" });
  }

  /** The eggs tumble in the dome until one drops; the hatch opens, and it rolls out. */
  async dispense(egg: Egg, tumbleMs: number, pace: Pace): Promise<void> {
    const sprite = globalScene.add.image(127, 55, "egg", `egg_${egg.getKey()}`).setScale(0.5).setVisible(false);
    this.addAt(sprite, this.getIndex(this.#body));
    globalScene.playSound(RUNNING, { loop: true });
    const tumbling = globalScene.time.addEvent({
      delay: fixedInt(70),
      loop: true,
      callback: () => this.#eggs.setPosition(Phaser.Math.Between(-1, 1), this.#eggs.y ? 0 : -1),
    });
    await wait(pace(tumbleMs));
    globalScene.playSound("se/gacha_dispense");
    await wait(pace(750));
    globalScene.sound.removeByKey(RUNNING);
    tumbling.remove();
    this.#eggs.setPosition(0, 0);
    await tween({ targets: sprite.setVisible(true), y: 89, duration: pace(350), ease: "Bounce.easeOut" });
    await wait(pace(125));

    globalScene.playSound("se/snb_catch");
    this.#hatch.play("open");
    void wait(pace(150)).then(() => this.bringToTop(sprite));
    void tween({ targets: sprite, scale: 0.75, duration: pace(350), ease: "Sine.easeIn" });
    await tween({ targets: sprite, y: 110, duration: pace(350), ease: "Back.easeOut" });
    this.#hatch.play("close");
    await tween({ targets: sprite, y: 200, duration: pace(350), ease: "Cubic.easeIn" });
    sprite.destroy();
  }
}

/** In small letters where it is too long for the sign. */
function writeCaption(text: string): Phaser.GameObjects.Text {
  const write = (style: TextStyle): Phaser.GameObjects.Text =>
    addTextObject(SIGN_X, SIGN_Y, text, style)
      .setOrigin(0.5)
      .setScale(1 / 6);
  const caption = write(TextStyle.WINDOW_ALT);
  if (caption.displayWidth <= SIGN_WIDTH) {
    return caption;
  }
  caption.destroy();
  return write(TextStyle.SMALLER_WINDOW_ALT);
}

function createAnimations(): void {
  const { anims } = globalScene;
  if (!anims.exists("open")) {
    const frames = anims.generateFrameNames("gacha_hatch", { suffix: ".png", start: 1, end: 4 });
    anims.create({ key: "open", frames, frameRate: 12 });
    anims.create({ key: "close", frames: frames.toReversed(), frameRate: 12 });
  }
}
