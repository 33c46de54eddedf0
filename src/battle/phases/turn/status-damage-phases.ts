import { CommonBattleAnim } from "../../../anims/battle-anim";
import type { BattlerIndex } from "../../../core/enums/battle";
import { StatusEffect } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { Phase, phases } from "../../../core/phase";
import { getStatusEffectActivationText, type Status } from "../../../core/rules/status";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { ask, tell } from "../../moments";
import { getStatusAnimation } from "../animations/status-animation";
import { CritterPhase } from "../bases/critter-phase";

/** Queues the damage of poison and burns, in the order in which the creatures acted. */
export class CheckStatusEffectPhase extends Phase {
  readonly #order: BattlerIndex[];

  constructor(order: BattlerIndex[]) {
    super();
    this.#order = order;
  }

  override start(): void {
    const field = globalScene.getField();
    for (const slot of this.#order) {
      if (field[slot]?.status?.isPostTurn()) {
        globalScene.unshiftPhase(phases.create("PostTurnStatusEffectPhase", slot));
      }
    }
    this.end();
  }
}
phases.register("CheckStatusEffectPhase", CheckStatusEffectPhase);

export class PostTurnStatusEffectPhase extends CritterPhase {
  override start(): void {
    const critter = this.getCritter();
    const status = critter?.status;
    if (!critter?.isActive(true) || critter.getSwitchOutStatus() || !status?.isPostTurn()) {
      this.end();
      return;
    }
    status.incrementTurn();
    if (ask("blocksIndirectDamage", { critter }) || ask("blocksStatusDamage", { critter })) {
      this.end();
      return;
    }
    globalScene.queueMessage(getStatusEffectActivationText(status.effect, getCritterNameWithAffix(critter)));
    const share = ask("shareTaken", { critter }, getStatusDamage(critter, status));
    const damage = ask("hpLoss", { critter }, share);
    if (damage > 0) {
      // Nothing that lets a creature survive a hit helps here.
      globalScene.damageNumberHandler.add(critter, critter.damage(damage, { isCertain: true }));
      void critter.updateInfo();
      tell("damageTaken", { critter, damage });
    }
    new CommonBattleAnim(getStatusAnimation(status.effect), critter).play(false, () => this.end());
  }

  override end(): void {
    this.endAndRaiseFinalBoss();
  }
}
phases.register("PostTurnStatusEffectPhase", PostTurnStatusEffectPhase);

function getStatusDamage(critter: Critter, status: Status): number {
  const maxHp = critter.getMaxHp();
  switch (status.effect) {
    case StatusEffect.POISON:
      return toDamageValue(maxHp / 8);
    case StatusEffect.TOXIC:
      return toDamageValue((maxHp / 16) * status.toxicTurnCount);
    default:
      return ask("burnDamage", { critter }, toDamageValue(maxHp / 16));
  }
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    CheckStatusEffectPhase: typeof CheckStatusEffectPhase;
    PostTurnStatusEffectPhase: typeof PostTurnStatusEffectPhase;
  }
}
