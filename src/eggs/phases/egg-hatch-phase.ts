/*
 * Plays one hatch from the shaking egg to the creature's introduction, then writes the result to
 * the records. #play() opens the egg through the lapse phase, runs #show() and updates the records
 * even if the show failed. Within the show, #unlessSkipped() races a wait against trySkip(), and
 * its answers set the pace of what follows. #burst() sets #hatched, which stops the cracking that
 * a skip has left running.
 */
import { type AnySound, fadeSound } from "../../battle/scene/sounds";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { Phase, phases } from "../../core/phase";
import { wait } from "../../core/rendering/tween";
import { t } from "../../core/text/i18n";
import { EggCountChangedEvent } from "../../ui/eggs/egg-counter-container";
import type { EggHatchSceneHandler } from "../../ui/eggs/egg-hatch-scene-handler";
import { loadPortrait } from "../../ui/eggs/portrait";
import type { Egg } from "../egg";
import type { EggHatchData } from "../egg-hatch-data";
import type { EggLapsePhase } from "./egg-lapse-phase";
import { HatchScene } from "./hatch-scene";
import { leaveHatching } from "./leaving";

const WHITE_MS = 1500;
const FANFARE_MS = 3000;

/** One egg shakes, cracks and bursts; then the player meets who was in it. */
export class EggHatchPhase extends Phase {
  readonly #lapse: EggLapsePhase;
  readonly #egg: Egg;
  /** This one included. */
  readonly eggsToHatchCount: number;
  #hatched = false;
  #music?: AnySound;
  /** Cuts short what is being waited for, while that may be skipped. */
  #skip?: () => void;

  constructor(lapse: EggLapsePhase, egg: Egg, eggsToHatchCount: number) {
    super();
    this.#lapse = lapse;
    this.#egg = egg;
    this.eggsToHatchCount = eggsToHatchCount;
  }

  override start(): void {
    // finally() makes the leaving part of the same promise, after success and failure alike.
    this.endAfter(this.#play().finally(() => this.#leave()));
  }

  /** One press skips the shaking, another the white screen. */
  trySkip(): boolean {
    // Cleared before the call, so that one press counts once; with nothing to skip, the answer is
    // false.
    const skip = this.#skip;
    this.#skip = undefined;
    skip?.();
    return !!skip;
  }

  async #play(): Promise<void> {
    const { ui } = globalScene;
    await ui.setModeForceTransition(UiMode.EGG_HATCH_SCENE);
    const hatch = this.#lapse.open(this.#egg);
    if (!hatch) {
      return;
    }
    // The egg is gone: whatever becomes of the show, the player gets who was in it.
    await this.#show(hatch).catch((error: unknown) => console.error("The hatching can't be shown:", error));
    await hatch.updateCritter(true);
    ui.showText("", { delay: 0 });
    // Only now, since updateCritter() still reads its species and IVs.
    hatch.critter.destroy();
  }

  async #show(hatch: EggHatchData): Promise<void> {
    globalScene.fadeOutBgm(undefined, { destroy: false });
    const handler = globalScene.ui.getHandler<EggHatchSceneHandler>();
    // The egg before this one has stayed until the screen was black.
    handler.clearStage();
    const scene = new HatchScene(handler, this.#egg, this.eggsToHatchCount);
    await loadPortrait(hatch.critter);
    scene.isHurried = await this.#unlessSkipped(this.#crack(scene));
    const isSkipped = await this.#burst(scene);
    await this.#reveal(scene, hatch, isSkipped);
    handler.eventTarget.dispatchEvent(new EggCountChangedEvent(this.eggsToHatchCount - 1));
    await this.#introduce(scene, hatch, isSkipped);
  }

  /** Answers whether the player has skipped it. */
  async #unlessSkipped(work: Promise<void>): Promise<boolean> {
    const skipped = new Promise<boolean>((resolve) => (this.#skip = () => resolve(true)));
    // Losing the race doesn't stop the work: it runs on in the background, so #crack() has to
    // check for itself whether to go on.
    const isSkipped = await Promise.race([skipped, work.then(() => false)]);
    this.#skip = undefined;
    return isSkipped;
  }

  async #crack(scene: HatchScene): Promise<void> {
    const steps = [
      () => wait(1000),
      () => {
        this.#music = globalScene.playSoundWithoutBgm("evolution");
        return wait(1000);
      },
      () => scene.crack(0),
      () => wait(1000),
      () => scene.crack(1),
      () => wait(1000),
      () => scene.crack(2),
    ];
    for (const step of steps) {
      // After a skip the running step still ends, but no further crack starts, nor the music if it
      // hadn't begun.
      if (this.#hatched) {
        return;
      }
      await step();
    }
  }

  async #burst(scene: HatchScene): Promise<boolean> {
    this.#hatched = true;
    const music = this.#music;
    if (music) {
      fadeSound(globalScene, music, 0, fixedInt(100), () => music.destroy());
    }
    // Started before the flash, so the 1500 ms include it. A press counts again only once the
    // flash is over.
    const white = wait(fixedInt(WHITE_MS));
    await scene.flash();
    // The hurry from the first skip ends with the flash; the white screen takes a skip of its own.
    scene.isHurried = false;
    return this.#unlessSkipped(white);
  }

  async #reveal(scene: HatchScene, hatch: EggHatchData, isSkipped: boolean): Promise<void> {
    hatch.validateAchvs();
    scene.reveal(hatch.critter, isSkipped ? 500 : 3000);
    await wait(fixedInt(250));
  }

  async #introduce(scene: HatchScene, { critter }: EggHatchData, isSkipped: boolean): Promise<void> {
    const isShiny = critter.isShiny();
    critter.cry();
    if (isShiny) {
      await wait(fixedInt(500));
      scene.sparkle(critter.variant);
    }
    await wait(fixedInt(isSkipped ? 250 : 1250));
    // Not awaited, so that the fanfare and the text start while it is still appearing.
    void scene.info.show(critter, { speedMultiplier: isSkipped ? 2 : 1 });
    globalScene.playSoundWithoutBgm("evolution_fanfare");
    const text = t("egg:hatchFromTheEgg", { critterName: critter.species.getExpandedSpeciesName() });
    await globalScene.ui.showTextPromise(text, 0, true, FANFARE_MS);
  }

  async #leave(): Promise<void> {
    // The hatching is left only once findPhase() finds no EggHatchPhase, so the screen stays for
    // the next egg.
    if (!globalScene.findPhase((phase) => phases.is(phase, "EggHatchPhase"))) {
      await leaveHatching();
    }
  }
}
phases.register("EggHatchPhase", EggHatchPhase);

/**
 * Adds the class to PhaseClasses for the type checker alone; the register() call above is what
 * counts at run time.
 */
declare module "../../core/phase" {
  interface PhaseClasses {
    EggHatchPhase: typeof EggHatchPhase;
  }
}
