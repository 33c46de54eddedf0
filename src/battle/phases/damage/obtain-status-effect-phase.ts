import { CommonBattleAnim } from "../../../anims/battle-anim";
import type { BattlerIndex } from "../../../core/enums/battle";
import type { StatusEffect } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getStatusEffectObtainText, getStatusEffectOverlapText } from "../../../core/rules/status";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { tell } from "../../moments";
import { getStatusAnimation } from "../animations/status-animation";
import { CritterPhase } from "../bases/critter-phase";

/** Gives a creature a status condition, if it can still have one. */
export class ObtainStatusEffectPhase extends CritterPhase {
  readonly #effect: StatusEffect;
  readonly #turnsRemaining?: number;
  readonly #sourceText?: string | null;
  readonly #source: Critter | null;

  constructor(
    battlerIndex: BattlerIndex,
    statusEffect: StatusEffect,
    turnsRemaining?: number,
    sourceText?: string | null,
    sourceCritter: Critter | null = null,
  ) {
    super(battlerIndex);
    this.#effect = statusEffect;
    this.#turnsRemaining = turnsRemaining;
    this.#sourceText = sourceText;
    this.#source = sourceCritter;
  }

  override start(): void {
    const critter = this.getCritter();
    if (!critter) {
      this.end();
    } else if (critter.status) {
      if (critter.status.effect === this.#effect) {
        globalScene.queueMessage(getStatusEffectOverlapText(this.#effect, getCritterNameWithAffix(critter)));
      }
      this.end();
    } else if (critter.trySetStatus(this.#effect, { source: this.#source })) {
      this.#take(critter);
    } else {
      this.end();
    }
  }

  #take(critter: Critter): void {
    if (this.#turnsRemaining) {
      critter.status!.sleepTurnsRemaining = this.#turnsRemaining;
    }
    tell("statusSet", { critter });
    tell("statusObtained", { critter, effect: this.#effect, sleepTurns: this.#turnsRemaining });
    void critter.updateInfo();
    new CommonBattleAnim(getStatusAnimation(this.#effect), critter).play(false, () => {
      const name = getCritterNameWithAffix(critter);
      globalScene.queueMessage(getStatusEffectObtainText(this.#effect, name, this.#sourceText));
      this.end();
    });
  }
}
phases.register("ObtainStatusEffectPhase", ObtainStatusEffectPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    ObtainStatusEffectPhase: typeof ObtainStatusEffectPhase;
  }
}
