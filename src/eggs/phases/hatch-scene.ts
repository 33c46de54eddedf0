import Phaser from "phaser";
import { doShinySparkleAnim } from "../../anims/shiny-sparkle";
import { Button } from "../../core/enums/button";
import { EggTier } from "../../core/enums/egg";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { randInt } from "../../core/random";
import { tween, wait } from "../../core/rendering/tween";
import type { Variant } from "../../core/rules/variants";
import { getFrameMs } from "../../core/time";
import type { Critter } from "../../field/critter";
import { CritterInfoContainer } from "../../ui/critter-info/critter-info-container";
import { onTap } from "../../ui/battle/pointing";
import { EggCounterContainer } from "../../ui/eggs/egg-counter-container";
import type { EggHatchSceneHandler } from "../../ui/eggs/egg-hatch-scene-handler";
import { addPortrait, showPortrait } from "../../ui/eggs/portrait";
import type { Egg } from "../egg";

const [X, Y] = [160, 90];
/** A shard flies until its arc has come so far, of 256 for a whole circle. */
const ARC_END = 160;

/** How the shell gives way. `from` is where the shards leave, in heights of the egg below its middle. */
const CRACKS = [
  { frames: ["0"], shards: 1, from: -0.5, shake: 2, shakes: 1 },
  { frames: ["1", "2"], shards: 2, from: -0.25, shake: 4, shakes: 1 },
  { frames: ["3", "4"], shards: 4, from: 0, shake: 8, shakes: 2, sound: "se/egg_crack" },
];

/** The pictures and noises of one hatching. */
export class HatchScene {
  /** Shards that still fly make haste. */
  isHurried = false;
  readonly info = new CritterInfoContainer();
  readonly #shardKind: EggTier;
  readonly #shell: Phaser.GameObjects.Sprite;
  readonly #cracks = globalScene.add.sprite(0, 0, "egg_crack", "0").setVisible(false);
  readonly #rays = globalScene.add
    .sprite(4 - X, -Y, "egg_lightrays", "3")
    .setOrigin(0)
    .setVisible(false);
  readonly #egg: Phaser.GameObjects.Container;
  readonly #shards = globalScene.add.container(X, Y);
  readonly #critter = addPortrait(X, Y);
  readonly #sparkle = globalScene.add.sprite(X, Y, "shiny").setVisible(false);
  readonly #white = globalScene.add.rectangle(0, 0, 320, 180, 0xffffff).setOrigin(0).setAlpha(0);

  constructor({ eggHatchContainer, eventTarget }: EggHatchSceneHandler, egg: Egg, eggCount: number) {
    this.#shardKind = egg.isTullowEgg() ? EggTier.RARE : egg.tier;
    this.#shell = globalScene.add.sprite(0, 0, "egg", `egg_${egg.getKey()}`);
    this.#egg = globalScene.add.container(X, Y, [this.#shell, this.#cracks, this.#rays]);
    const room = globalScene.add.image(0, 0, "default_bg").setOrigin(0).setInteractive();
    onTap(room, UiMode.EGG_HATCH_SCENE, () => globalScene.ui.processInput(Button.ACTION));
    this.info.setup();
    const counter = new EggCounterContainer(eggCount, eventTarget);
    eggHatchContainer.add([
      room,
      this.#egg,
      this.#shards,
      counter,
      this.#critter,
      this.#sparkle,
      this.info,
      this.#white,
    ]);
    // Looking it up fetches it, in time for the first crack.
    globalScene.textures.get("egg_shard");
  }

  async crack(stage: number): Promise<void> {
    const { frames, shards, from, shake, shakes, sound } = CRACKS[stage]!;
    if (sound) {
      globalScene.playSound(sound);
    }
    this.#cracks.setVisible(true).setFrame(frames[0]!);
    void wait(125).then(() => this.#cracks.scene && this.#cracks.setFrame(frames.at(-1)!));
    globalScene.time.addEvent({
      delay: getFrameMs(1),
      repeat: shards - 1,
      callback: () => this.#throwShard(randInt(8), from * this.#shell.height),
    });
    await this.#shake(shake, shakes);
  }

  async #shake(reach: number, times: number): Promise<void> {
    const swing = (offset: number, duration: number, ease: string): Promise<void> =>
      tween({ targets: this.#egg, x: X + offset, duration, ease });
    for (let i = 0; i < times; i++) {
      globalScene.playSound("se/snb_move");
      await swing(-reach / 2, 125, "Sine.easeInOut");
      await swing(reach / 2, 250, "Sine.easeInOut");
    }
    await swing(0, 125, "Sine.easeInOut");
  }

  #throwShard(start: number, top: number): void {
    const shard = globalScene.add.image(0, top, "egg_shard", `${this.#shardKind}_${Math.floor(start / 2)}`);
    this.#shards.add(shard);
    const speed = 3 - randInt(8);
    const height = randInt(32, 24);
    let frame = 0;
    const fly = (): void => {
      const arc = start + 2 * frame;
      if (arc >= ARC_END) {
        shard.destroy();
        return;
      }
      shard.setPosition((speed * frame) / 3, top + frame - height * Math.sin((arc * Math.PI) / 128));
      frame += this.isHurried ? 6 : 1;
    };
    const flight = globalScene.time.addEvent({ delay: getFrameMs(1), loop: true, callback: fly });
    shard.once(Phaser.GameObjects.Events.DESTROY, () => flight.remove());
  }

  /** Settles when all is white. */
  flash(): Promise<void> {
    for (let echo = 0; echo < 5; echo++) {
      void wait(fixedInt(375 * echo)).then(() => globalScene.playSound("se/egg_hatch", { volume: 1 - echo / 5 }));
    }
    this.#rays.setVisible(true).play("egg_lightrays");
    return tween({ targets: this.#white, alpha: 1, duration: fixedInt(125), ease: "Cubic.easeIn" });
  }

  reveal(critter: Critter, fadeMs: number): void {
    this.#egg.setVisible(false);
    showPortrait(this.#critter, critter);
    void tween({ targets: this.#white, alpha: 0, duration: fixedInt(fadeMs), ease: "Cubic.easeOut" });
  }

  sparkle(variant: Variant): void {
    doShinySparkleAnim(this.#sparkle, variant);
  }
}
