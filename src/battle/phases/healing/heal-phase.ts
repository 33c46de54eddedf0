import { CommonAnim } from "../../../core/enums/battle-anim";
import type { BattlerIndex } from "../../../core/enums/battle";
import type { StatusEffect } from "../../../core/enums/creature";
import { HitResult } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getStatusEffectHealText } from "../../../core/rules/status";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { showBattleInfoExclusively } from "../../../ui/battle/info/squad-panels";
import { ask, tell } from "../../moments";
import { CommonAnimPhase } from "../animations/common-anim-phase";

interface HealDetails {
  /** Where nobody knows yet who will stand there, it is made for the one who does. */
  message?: string | ((critterName: string) => string) | null;
  showFullHpMessage?: boolean;
  skipAnim?: boolean;
  revive?: boolean;
  healStatus?: boolean;
  preventFullHeal?: boolean;
  fullRestorePP?: boolean;
}

/** Restores HP, and with them whatever else is asked for. Below 0 it takes them. */
export class CritterHealPhase extends CommonAnimPhase {
  readonly #hpHealed: number;
  readonly #message: HealDetails["message"];
  readonly #showFullHpMessage: boolean;
  readonly #skipAnim: boolean;
  readonly #revive: boolean;
  readonly #healStatus: boolean;
  readonly #preventFullHeal: boolean;
  readonly #fullRestorePP: boolean;

  constructor(battlerIndex: BattlerIndex, hpHealed: number, details: HealDetails = {}) {
    super({ battlerIndex, anim: CommonAnim.HEALTH_UP });
    this.#hpHealed = hpHealed;
    this.#message = details.message;
    this.#showFullHpMessage = !!details.showFullHpMessage;
    this.#skipAnim = !!details.skipAnim;
    this.#revive = !!details.revive;
    this.#healStatus = !!details.healStatus;
    this.#preventFullHeal = !!details.preventFullHeal;
    this.#fullRestorePP = !!details.fullRestorePP;
  }

  override start(): void {
    const critter = this.getCritter();
    if (!this.#skipAnim && critter && (this.#revive || critter.hp > 0) && !critter.isFullHp()) {
      super.start();
    } else {
      this.end();
    }
  }

  override end(): void {
    const critter = this.getCritter();
    if (!critter?.isOnField() || (!this.#revive && !critter.isActive())) {
      super.end();
      return;
    }
    const healBlock = critter.getTag("HealBlockTag");
    if (healBlock && this.#hpHealed > 0) {
      globalScene.queueMessage(healBlock.onActivation(critter));
      super.end();
      return;
    }

    const needsHealing = !critter.isFullHp() || this.#hpHealed < 0;
    const isHeldDown = needsHealing && this.#hpHealed > 0 && !critter.isHealable();
    if (needsHealing) {
      this.#heal(critter);
    } else if (!this.#revive && this.#hpHealed > 0) {
      tell("healOverflow", { critter, overflow: this.#hpHealed });
    }
    const curedEffect = this.#cure(critter);
    const hasEffect = needsHealing || curedEffect !== undefined;
    if (isHeldDown && this.#message) {
      globalScene.queueMessage(
        t("battle:battlerTagsHealBlock", { critterNameWithAffix: getCritterNameWithAffix(critter) }),
      );
    } else {
      this.#tell(critter, hasEffect, curedEffect);
    }
    if (hasEffect) {
      showBattleInfoExclusively(critter);
      void critter.updateInfo().then(() => super.end());
    } else {
      super.end();
    }
  }

  #heal(critter: Critter): void {
    const isPlayer = critter.isPlayer();
    const factor = this.#revive ? 1 : ask("healingFactor", { critter }, 1);
    let amount = Math.floor(this.#hpHealed * factor);
    if (amount < 0) {
      critter.damageAndUpdate(-amount, { result: HitResult.HEAL });
      amount = 0;
    }
    if (this.#preventFullHeal) {
      amount = Math.min(amount, critter.getInverseHp() - 1);
    }
    const restored = critter.heal(amount);
    if (restored > 0) {
      globalScene.damageNumberHandler.add(critter, restored, HitResult.HEAL);
    }
    if (isPlayer) {
      const { gameStats } = globalScene.gameData;
      globalScene.validateAchvs("HealAchv", restored);
      gameStats.highestHeal = Math.max(restored, gameStats.highestHeal);
    }
    if (this.#fullRestorePP) {
      for (const slot of critter.getMoveset()) {
        if (slot) {
          slot.ppUsed = 0;
        }
      }
    }
  }

  /** Answers what the creature has been cured of. */
  #cure(critter: Critter): StatusEffect | undefined {
    const effect = this.#healStatus && !this.#revive ? critter.status?.effect : undefined;
    if (effect !== undefined) {
      critter.resetStatus();
    }
    return effect;
  }

  #tell(critter: Critter, hasEffect: boolean, curedEffect: StatusEffect | undefined): void {
    const name = getCritterNameWithAffix(critter);
    const told = typeof this.#message === "function" ? this.#message(name) : this.#message;
    const full = this.#showFullHpMessage ? t("battle:hpIsFull", { critterName: name }) : null;
    const message = hasEffect ? told : full;
    if (message) {
      globalScene.queueMessage(message);
    }
    if (curedEffect !== undefined && !this.#message) {
      globalScene.queueMessage(getStatusEffectHealText(curedEffect, name));
    }
  }
}
phases.register("CritterHealPhase", CritterHealPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    CritterHealPhase: typeof CritterHealPhase;
  }
}
