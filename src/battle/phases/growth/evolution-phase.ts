import Phaser from "phaser";
import { ON_EVOLUTION_LEVEL } from "../../../data/learnsets/level-moves";
import { LearnMoveType } from "../../../core/enums/creature";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { guarded } from "../../../core/guarded";
import { fixedInt } from "../../../core/fixed-int";
import { Phase, phases } from "../../../core/phase";
import { wait } from "../../../core/rendering/tween";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import { critterEvolutions } from "../../../data/evolutions/critter-evolutions";
import { FusionSpeciesFormEvolution, type SpeciesFormEvolution } from "../../../data/evolutions/evolution";
import { refuseEvolution } from "../../../field/critter/life/evolution";
import type { PlayerCritter } from "../../../field/player-critter";
import type { EvolutionSceneHandler } from "../../../ui/battle/evolution-scene-handler";
import { EvolutionScene, type EvolutionStage } from "./evolution-scene";

/** How long the last words stay before they can be dismissed, and how much later the music is back. */
const FANFARE = 4000;
const MUSIC_RETURNS = 250;

/** Shows a member of the party evolving, which the player may stop in battle. */
export class EvolutionPhase extends Phase {
  protected readonly critter: PlayerCritter;
  readonly #evolution: SpeciesFormEvolution | null;
  readonly #lastLevel: number;
  protected preEvolvedCritterName = "";

  constructor(critter: PlayerCritter, evolution: SpeciesFormEvolution | null, lastLevel: number) {
    super();
    this.critter = critter;
    this.#evolution = evolution;
    this.#lastLevel = lastLevel;
  }

  protected validate(): boolean {
    return !!this.#evolution;
  }

  protected setMode(): Promise<void> {
    return globalScene.ui.setModeForceTransition(UiMode.EVOLUTION_SCENE);
  }

  override start(): void {
    this.endAfter(this.#begin());
  }

  /** Whoever has been fused or released since then changes no more. In a run the last who may fight waits for others. */
  async #begin(): Promise<void> {
    const { critter } = this;
    const evolution = this.#evolution;
    if (!globalScene.getPlayerParty().includes(critter)) {
      return;
    }
    const refusal = globalScene.currentBattle && evolution && refuseEvolution(critter, evolution);
    if (!refusal) {
      await this.#play();
    } else if (this.#lastLevel < evolution.level) {
      // When it would have been time, and not again with every level.
      const { ui } = globalScene;
      await ui.showTextPromise(t("menu:stoppedEvolving", { critterName: getCritterNameWithAffix(critter) }));
      await ui.showTextPromise(refusal);
    }
  }

  async #play(): Promise<void> {
    await this.setMode();
    if (!this.validate()) {
      return;
    }
    globalScene.fadeOutBgm(undefined, { destroy: false });
    this.preEvolvedCritterName = getCritterNameWithAffix(this.critter);
    const scene = new EvolutionScene(getStage(), this.critter);
    await this.doEvolution(scene).finally(() => scene.dispose());
  }

  protected async doEvolution(scene: EvolutionScene): Promise<void> {
    const { critter } = this;
    const critterName = this.preEvolvedCritterName;
    await globalScene.ui.showTextPromise(t("menu:evolving", { critterName }), 1000, false);
    critter.cry();
    const evolved = await critter.getPossibleEvolution(this.#evolution);
    scene.setNewShape(evolved);
    await wait(1000);
    scene.startMusic();
    await scene.glow();
    await wait(1500);
    // What is paid for outside of battles cannot be stopped any more.
    const isCompleted = await scene.pulse(!!globalScene.currentBattle);
    if (isCompleted) {
      await scene.reveal(() => this.#evolve());
    } else {
      await this.#stop(scene);
    }
    evolved.destroy();
    if (isCompleted) {
      // Of a fused creature, the species may be the half that has stayed as it was.
      const evolvedCritterName = critter.isFusion() ? critter.name : critter.species.getExpandedSpeciesName();
      await celebrate("evolution_fanfare", t("menu:evolutionDone", { critterName, evolvedCritterName }), FANFARE);
    }
  }

  async #evolve(): Promise<void> {
    const { critter } = this;
    await critter.evolve(this.#evolution, critter.species);
    if (globalScene.currentBattle) {
      guarded("[进化] 学招相位排队失败（跳过学招，动画照常收尾）:", () => this.#queueMoves(), undefined);
    }
    globalScene.unshiftPhase(phases.create("EndEvolutionPhase"));
  }

  /** Moves that come with the new shape; in the list of moves by level they stand at 0. */
  #queueMoves(): void {
    const { critter } = this;
    const situation =
      this.#evolution instanceof FusionSpeciesFormEvolution
        ? LearnMoveType.EVOLUTION_FUSED
        : critter.isFusion()
          ? LearnMoveType.EVOLUTION_FUSED_BASE
          : LearnMoveType.EVOLUTION;
    for (const [level, move] of critter.getLevelMoves(this.#lastLevel + 1, {
      includeEvolutionMoves: true,
      learnSituation: situation,
    })) {
      if (level === ON_EVOLUTION_LEVEL) {
        globalScene.unshiftPhase(phases.create("LearnMovePhase", critter, move));
      }
    }
  }

  async #stop(scene: EvolutionScene): Promise<void> {
    const { ui } = globalScene;
    const values = { critterName: this.preEvolvedCritterName };
    scene.restore();
    globalScene.unshiftPhase(phases.create("EndEvolutionPhase"));
    await ui.showTextPromise(t("menu:stoppedEvolving", values));
    if (this.#canBePaused) {
      await this.#offerPause();
    }
    ui.clearText();
    globalScene.playBgm();
  }

  /** What a rule of the run turns a creature into has nothing to do with its line, and comes again in any case. */
  get #canBePaused(): boolean {
    const evolution = this.#evolution!;
    const ownLine = critterEvolutions[this.critter.species.speciesId];
    return evolution instanceof FusionSpeciesFormEvolution || !!ownLine?.includes(evolution);
  }

  async #offerPause(): Promise<void> {
    const { ui } = globalScene;
    const values = { critterName: this.preEvolvedCritterName };
    await ui.showTextPromise(t("menu:pauseEvolutionsQuestion", values), 0, false);
    const isPaused = await new Promise<boolean>((resolve) => {
      void ui.setOverlayMode(UiMode.CONFIRM, { yes: () => resolve(true), no: () => resolve(false) });
    });
    await ui.revertMode();
    if (isPaused) {
      this.critter.pauseEvolutions = true;
      await ui.showTextPromise(t("menu:evolutionsPaused", values), 3000, false);
    } else {
      await wait(3000);
    }
  }
}
phases.register("EvolutionPhase", EvolutionPhase);

/** Without the screen of evolutions the scene plays where nobody sees it. */
function getStage(): EvolutionStage {
  const handler: Partial<EvolutionStage> | undefined = globalScene.ui.getHandler<EvolutionSceneHandler>();
  if (handler?.evolutionContainer) {
    return handler as EvolutionStage;
  }
  return { evolutionContainer: new Phaser.GameObjects.Container(globalScene), canCancel: false, cancelled: false };
}

/** The last words of the scene, with a fanfare in place of the music. */
export async function celebrate(fanfare: string, text: string, promptDelay: number): Promise<void> {
  globalScene.playSoundWithoutBgm(fanfare);
  globalScene.time.delayedCall(fixedInt(promptDelay + MUSIC_RETURNS), () => globalScene.playBgm());
  await globalScene.ui.showTextPromise(text, 0, true, fixedInt(promptDelay));
}

/** Leads back from the evolution's screen. */
export class EndEvolutionPhase extends Phase {
  override start(): void {
    this.endAfter(globalScene.ui.setModeForceTransition(UiMode.MESSAGE));
  }
}
phases.register("EndEvolutionPhase", EndEvolutionPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    EvolutionPhase: typeof EvolutionPhase;
    EndEvolutionPhase: typeof EndEvolutionPhase;
  }
}
