import { loadMoveAnimAssets } from "../../../anims/anim-assets";
import { initMoveAnim } from "../../../anims/anim-records";
import { LearnMoveUseType } from "../../../core/enums/move";
import { UiMode as Mode } from "../../../core/enums/ui-mode";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import { Phase, phases } from "../../../core/phase";
import { hasFixedMoves } from "../../../field/critter/moveset/moves";
import type { PlayerCritter } from "../../../field/player-critter";
import { allMoves } from "../../../moves/all-moves";
import { pay } from "../../../rewards/prices";

const MAX_MOVES = 4;

/** Teaches a move; for a full set the player says which one makes room, or gives it up. */
export class LearnMovePhase extends Phase {
  readonly critter: PlayerCritter;
  readonly moveId: MoveId;
  readonly #type: LearnMoveUseType;
  /** In money; -1 for none. */
  readonly #cost: number;
  #messageMode: Mode.MESSAGE | Mode.EVOLUTION_SCENE = Mode.MESSAGE;

  constructor(critter: PlayerCritter, moveId: MoveId, type = LearnMoveUseType.LEARN_MOVE, cost = -1) {
    super();
    this.critter = critter;
    this.moveId = moveId;
    this.#type = type;
    this.#cost = cost;
  }

  /** Whoever has been fused or released since then learns nothing. */
  override start(): void {
    const canLearn = globalScene.getPlayerParty().includes(this.critter) && !hasFixedMoves(this.critter);
    this.endAfter(canLearn ? this.#teach() : Promise.resolve());
  }

  async #teach(): Promise<void> {
    const { critter } = this;
    // Its own moves, not those that it has borrowed for the battle.
    const moveset = critter.getMoveset(true);
    if (this.moveId !== MoveId.SKETCH && moveset.some((move) => move?.moveId === this.moveId)) {
      return;
    }
    const { ui } = globalScene;
    this.#messageMode = ui.getMode() === Mode.EVOLUTION_SCENE ? Mode.EVOLUTION_SCENE : Mode.MESSAGE;
    await ui.setMode(this.#messageMode);
    if (moveset.length < MAX_MOVES) {
      await this.#learn(moveset.length, []);
    } else {
      await this.#replace();
    }
  }

  get #names(): { critterName: string; moveName: string } {
    return {
      critterName: getCritterNameWithAffix(this.critter),
      moveName: allMoves[this.moveId]!.name,
    };
  }

  async #replace(): Promise<void> {
    const names = this.#names;
    const { ui } = globalScene;
    for (;;) {
      await ui.showTextPromise(t("battle:learnMovePrompt", names));
      await ui.showTextPromise(t("battle:learnMoveLimitReached", names));
      if (await this.#ask("battle:learnMoveReplaceQuestion")) {
        await ui.showTextPromise(t("battle:learnMoveForgetQuestion", names));
        const slot = await this.#chooseSlot();
        if (slot < MAX_MOVES) {
          const forgotten = { ...names, moveName: this.critter.getMoveset(true)[slot]!.getName() };
          await this.#learn(slot, [
            t("battle:countdownPoof"),
            t("battle:learnMoveForgetSuccess", forgotten),
            t("battle:learnMoveAnd"),
          ]);
          return;
        }
      }
      if (await this.#ask("battle:learnMoveStopTeaching", true)) {
        await ui.showTextPromise(t("battle:learnMoveNotLearned", names));
        return;
      }
    }
  }

  async #ask(key: string, isYesFinal = false): Promise<boolean> {
    const { ui } = globalScene;
    await ui.showTextPromise(t(key, this.#names), 0, false);
    const answer = await new Promise<boolean>((resolve) => {
      void ui.setModeWithoutClear(Mode.CONFIRM, { yes: () => resolve(true), no: () => resolve(false), isYesFinal });
    });
    await ui.setMode(this.#messageMode);
    return answer;
  }

  async #chooseSlot(): Promise<number> {
    const { ui } = globalScene;
    const slot = await new Promise<number>((choose) => {
      const lesson = { move: allMoves[this.moveId]!, choose };
      void ui.setModeWithoutClear(Mode.SUMMARY, { critter: this.critter, lesson });
    });
    await ui.setMode(this.#messageMode);
    return slot;
  }

  async #learn(slot: number, pages: string[]): Promise<void> {
    const { critter } = this;
    const { ui } = globalScene;
    this.#pay();
    critter.setMove(slot, this.moveId);
    void initMoveAnim(this.moveId).then(() => loadMoveAnimAssets([this.moveId], true));
    await ui.setMode(this.#messageMode);
    for (const page of pages) {
      await ui.showTextPromise(page);
    }
    globalScene.playSound("level_up_fanfare");
    const delay = this.#messageMode === Mode.EVOLUTION_SCENE ? 1000 : 0;
    await ui.showTextPromise(t("battle:learnMove", this.#names), delay);
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeMoveLearnedTrigger", { delayed: true });
  }

  /** A free lesson uses up the reward that is still open behind it. */
  #pay(): void {
    if (this.#type === LearnMoveUseType.TM) {
      this.critter.usedTMs.push(this.moveId);
    }
    if (this.#type === LearnMoveUseType.MEMORY && this.#cost !== -1) {
      pay(this.#cost);
    } else if (this.#type !== LearnMoveUseType.LEARN_MOVE) {
      globalScene.tryRemovePhase((phase) => phases.is(phase, "SelectModifierPhase"));
    }
  }
}
phases.register("LearnMovePhase", LearnMovePhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    LearnMovePhase: typeof LearnMovePhase;
  }
}
