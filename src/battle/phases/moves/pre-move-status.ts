import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { StatusEffect } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { Overrides } from "../../../core/overrides";
import { phases } from "../../../core/phase";
import { getStatusEffectActivationText, getStatusEffectHealText, type Status } from "../../../core/rules/status";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../../moves/move";
import { ask, tell } from "../../moments";
import { getStatusAnimation } from "../animations/status-animation";

type Outcome = "acts" | "healed" | "held";

/** Lets a paralysed, sleeping or frozen creature try to move; answers whether it can. */
export function passesStatus(critter: Critter, move: Move): boolean {
  const { status } = critter;
  if (!status || status.isPostTurn()) {
    return true;
  }
  status.incrementTurn();
  const outcome = tryToAct(critter, status, move);
  const name = getCritterNameWithAffix(critter);
  if (outcome === "held") {
    globalScene.queueMessage(getStatusEffectActivationText(status.effect, name));
    const anim = getStatusAnimation(status.effect);
    globalScene.unshiftPhase(phases.create("CommonAnimPhase", { battlerIndex: critter.getBattlerIndex(), anim }));
  } else if (outcome === "healed") {
    globalScene.queueMessage(getStatusEffectHealText(status.effect, name));
    critter.resetStatus();
    void critter.updateInfo();
  }
  return outcome !== "held";
}

function tryToAct(critter: Critter, status: Status, move: Move): Outcome {
  const override = Overrides.STATUS_ACTIVATION_OVERRIDE;
  switch (status.effect) {
    case StatusEffect.PARALYSIS:
      return (override ?? critter.randSeedInt(4) === 0) ? "held" : "acts";
    case StatusEffect.SLEEP:
      return tryToWake(critter, status, move);
    case StatusEffect.FREEZE:
      return thaws(critter, status, move, override) ? "healed" : "held";
    default:
      return "acts";
  }
}

function tryToWake(critter: Critter, status: Status, move: Move): Outcome {
  tell("triedAsleep", { user: critter, move });
  const turns = ask("statusTurns", { critter, effect: status.effect }, status.sleepTurnsRemaining ?? 0);
  status.sleepTurnsRemaining = turns;
  if (turns <= 0) {
    return "healed";
  }
  return critter.getTag(BattlerTagType.BYPASS_SLEEP) || ask("actsAsleep", { critter }) ? "acts" : "held";
}

function thaws(critter: Critter, status: Status, move: Move, override: boolean | null): boolean {
  const isWarming = move
    .getAttrs("HealStatusEffectAttr")
    .some((attr) => attr.selfTarget && attr.isOfEffect(StatusEffect.FREEZE));
  if (isWarming || override === false) {
    return true;
  }
  if (override) {
    return false;
  }
  const turns = ask("freezeTurns", { critter });
  return turns === undefined ? critter.randSeedInt(5) === 0 : status.toxicTurnCount >= turns;
}
