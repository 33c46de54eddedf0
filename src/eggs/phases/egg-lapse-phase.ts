import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { Overrides } from "../../core/overrides";
import { Phase, phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import { EggSkip } from "../../core/enums/egg";
import { queueEggSounds } from "../../loading/shared-assets";
import type { Egg } from "../egg";
import { EggHatchData } from "../egg-hatch-data";

const MIN_EGGS_TO_SKIP = 2;
/** So long the question takes no answer: the player is still pressing through the battle's last words. */
const THINKING_MS = 1000;

/** Eggs come one wave nearer to hatching, and those that are due hatch. */
export class EggLapsePhase extends Phase {
  readonly eggHatchData: EggHatchData[] = [];

  override start(): void {
    const due = globalScene.gameData.eggs.filter(
      (egg) => Overrides.EGG_IMMEDIATE_HATCH_OVERRIDE || --egg.hatchWaves < 1,
    );
    const skip = due.length >= MIN_EGGS_TO_SKIP ? globalScene.eggSkipPreference : EggSkip.NEVER;
    if (due.length === 0) {
      this.end();
      return;
    }
    queueEggSounds(globalScene);
    if (skip === EggSkip.ASK) {
      this.endAfter(askToSkip(due.length).then((isSkipped) => this.#hatch(due, isSkipped)));
    } else {
      globalScene.queueMessage(t("battle:eggHatching"));
      this.#hatch(due, skip === EggSkip.ALWAYS);
      this.end();
    }
  }

  #hatch(eggs: Egg[], isSkipped: boolean): void {
    if (isSkipped) {
      eggs.forEach((egg) => this.open(egg)?.validateAchvs());
      globalScene.unshiftPhase(phases.create("EggSummaryPhase", this.eggHatchData));
    } else {
      eggs.forEach((egg, i) => globalScene.unshiftPhase(phases.create("EggHatchPhase", this, egg, eggs.length - i)));
    }
  }

  /** Lets the egg hatch, if it is still held. Nothing is recorded yet. */
  open(egg: Egg): EggHatchData | null {
    if (!globalScene.gameData.eggs.includes(egg)) {
      return null;
    }
    const hatch = new EggHatchData(egg.generatePlayerCritter(), egg);
    if (hatch.critter.isFusion()) {
      hatch.critter.clearFusionSpecies();
    }
    hatch.setBestiary();
    this.eggHatchData.push(hatch);
    return hatch;
  }
}
phases.register("EggLapsePhase", EggLapsePhase);

async function askToSkip(eggsToHatch: number): Promise<boolean> {
  const { ui } = globalScene;
  await new Promise<void>((resolve) =>
    ui.showText(t("battle:eggHatching"), { delay: 0, callback: resolve, callbackDelay: 100, prompt: true }),
  );
  ui.showText(t("battle:eggSkipPrompt", { eggsToHatch }), { delay: 0 });
  const isSkipped = await new Promise<boolean>((resolve) => {
    const answers = { yes: () => resolve(true), no: () => resolve(false) };
    void ui.setModeWithoutClear(UiMode.CONFIRM, { ...answers, delay: THINKING_MS, noCancel: true });
  });
  await ui.setMode(UiMode.MESSAGE);
  ui.clearText();
  return isSkipped;
}

declare module "../../core/phase" {
  interface PhaseClasses {
    EggLapsePhase: typeof EggLapsePhase;
  }
}
