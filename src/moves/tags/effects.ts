import { ask } from "../../battle/moments";
import type { CommonAnim } from "../../core/enums/battle-anim";
import { HitResult } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import { phases } from "../../core/phase";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";

// What tags do in many places.

/** Queues a text about a creature. `delay` holds up what comes next, in milliseconds. */
export function announce(key: string, critter: Critter | null, values: object = {}, delay?: number): void {
  globalScene.queueMessage(t(key, { critterNameWithAffix: getCritterNameWithAffix(critter), ...values }), {
    callbackDelay: delay,
  });
}

/** Queues an animation on a creature, or one from it to another. */
export function queueAnim(anim: CommonAnim, critter: Critter, target = critter): void {
  globalScene.unshiftPhase(
    phases.create("CommonAnimPhase", {
      battlerIndex: critter.getBattlerIndex(),
      targetIndex: target.getBattlerIndex(),
      anim,
    }),
  );
}

/** Takes one of so many parts of the maximum HP, and answers what was lost. */
export function loseShare(critter: Critter, parts: number, result?: HitResult): number {
  const amount = ask("shareTaken", { critter }, toDamageValue(critter.getMaxHp() / parts));
  return critter.damageAndUpdate(amount, { result });
}

/** Takes all HP at once, whatever guards them. */
export function fell(critter: Critter): void {
  critter.damageAndUpdate(critter.hp, { result: HitResult.ONE_HIT_KO, isInevitable: true });
}

/** Stops the creature in front of the move it is about to use. */
export function cancelMove(): void {
  const phase = globalScene.getCurrentPhase();
  if (phases.is(phase, "MovePhase")) {
    phase.cancel();
  }
}

/** The strike under way, for tags that answer a hit. */
export function getMoveEffectPhaseData() {
  const phase = globalScene.getCurrentPhase();
  return phases.is(phase, "MoveEffectPhase")
    ? { use: phase.use, attacker: phase.use.user, move: phase.use.move }
    : null;
}
