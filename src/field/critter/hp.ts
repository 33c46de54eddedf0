import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { StatusEffect } from "../../core/enums/creature";
import { HitResult } from "../../core/enums/move";
import { debugLog } from "../../core/debug-log";
import { globalScene } from "../../core/global-scene";
import { ask, tell } from "../../battle/moments";
import { phases } from "../../core/phase";
import type { MoveUse } from "../../moves/move-use";
import type { BattlerTag } from "../../moves/tags/battler-tag";
import type { Critter } from "../critter";

// The one road by which HP go down or up.

export function isFainted(critter: Critter, checkStatus: boolean): boolean {
  return critter.hp <= 0 && (!checkStatus || critter.status?.effect === StatusEffect.FAINT);
}

export function getHpRatio(critter: Critter, precise: boolean): number {
  const ratio = critter.hp / critter.getMaxHp();
  return precise ? ratio : Math.round(ratio * 100) / 100;
}

/** Where a loss of HP comes from, and what it passes. */
export interface Damage {
  result?: HitResult;
  isCritical?: boolean;
  isSecondCritical?: boolean;
  /** Goes past the segments of a boss. */
  ignoresSegments?: boolean;
  /** Nothing keeps the creature at its last HP. */
  isCertain?: boolean;
  /** As what a creature pays for its own move: no shield and nothing that lessens damage holds it up. */
  isInevitable?: boolean;
  /** Whoever deals the damage sees to the faint. */
  isFaintQueued?: boolean;
  source?: Critter;
  /** The move that hit. */
  use?: MoveUse;
}

/** Shows the damage, lets shields and the like take their share, and answers what the creature really lost. */
export function damageAndUpdate(critter: Critter, amount: number, damage: Damage): number {
  const { result = HitResult.EFFECTIVE, isCritical = false, isSecondCritical = false, source, use } = damage;
  const slot = critter.getBattlerIndex();
  const animation = phases.create("DamageAnimPhase", slot, amount, result, isCritical, isSecondCritical);
  globalScene.unshiftPhase(animation);
  const due = critter.switchOutStatus && source ? 0 : amount;
  const remaining = damage.isInevitable ? due : absorb(critter, ask("hpLoss", { critter }, due));
  if (source && remaining > 0) {
    critter.lastAttacker = source;
  }
  debugLog("battle", `${critter.name} 最后攻击者:`, critter.lastAttacker?.name, remaining);

  const wasAlive = !critter.isFainted();
  const taken = critter.damage(remaining, damage);
  animation.updateAmount(taken);
  if (wasAlive && taken > 0) {
    reactToDamage(critter, taken, source, use);
  }
  if (!use || use.strikes <= 1) {
    tell("damageTaken", { critter, damage: taken, source });
  }
  return taken;
}

/** What lessens damage comes first, then the shield that stands in front of the HP. */
function absorb(critter: Critter, damage: number): number {
  const amount = ask("incomingDamage", { critter }, damage);
  const absorbed = Math.min(critter.getJiemingShield(), Math.max(amount, 0));
  if (absorbed > 0) {
    critter.setJiemingShield(critter.getJiemingShield() - absorbed);
    if (critter.getJiemingShield() === 0) {
      tell("shieldBroken", { critter });
    }
    debugLog("battle", `[解明护盾] ${critter.name} 吸收 ${absorbed}，剩余护盾 ${critter.getJiemingShield()}`);
  }
  return amount - absorbed;
}

function reactToDamage(critter: Critter, damage: number, source: Critter | undefined, use: MoveUse | undefined): void {
  if (source?.isPlayer() && !critter.isPlayer()) {
    tell("enemyHurt", { attacker: source, target: critter, use });
  }
  if (!critter.isPlayer()) {
    return;
  }
  if (!critter.isFainted()) {
    tell("allyHurt", { critter });
  }
  if (source?.isOpponent(critter)) {
    tell("allyStruck", { critter, attacker: source, damage });
  }
}

export function damage(critter: Critter, amount: number, details: Damage): number {
  const isCertain = details.isCertain || details.isInevitable;
  if (critter.isFainted() || (!details.isInevitable && ask("isGuarded", { critter }))) {
    return 0;
  }
  let taken = amount;
  if (!isCertain && critter.hp - taken <= 0) {
    if (tell("lethalHit", { critter })) {
      return amount;
    }
    if (survives(critter)) {
      taken = critter.hp - 1;
    } else if (tell("lastBreath", { critter })) {
      return amount;
    }
  }

  taken = Math.min(taken, critter.hp);
  critter.hp -= taken;
  debugLog("battle", `${critter.name} HP ${critter.hp + taken} -> ${critter.hp}`, critter.lastAttacker?.name);
  if (critter.isFainted()) {
    const { lastAttacker } = critter;
    if (critter.isPlayer() && lastAttacker?.isOpponent(critter) && lastAttacker.isActive(true)) {
      tell("allyFelled", { critter, attacker: lastAttacker });
    }
    if (!details.isFaintQueued) {
      faint(critter, !!isCertain, { source: lastAttacker ?? undefined });
    }
  }
  return taken;
}

const SAVING_TAGS: [tagType: BattlerTagType, leastHp: number][] = [
  [BattlerTagType.ENDURING, 1],
  [BattlerTagType.STURDY, 2],
  [BattlerTagType.ENDURE_TOKEN, 1],
];

/** What can keep a creature at 1 HP, in the order in which it is used up. */
function survives(critter: Critter): boolean {
  const tag = SAVING_TAGS.find(([tagType, leastHp]) => critter.hp >= leastHp && critter.getTag(tagType));
  if (tag) {
    critter.lapseTag(tag[0]);
    return true;
  }
  return !!tell("lethalDamage", { critter });
}

/** Queues the faint behind the damage that is still to be shown; what the creature had on it is gone at once. */
export function faint(
  critter: Critter,
  preventEndure: boolean,
  { destinyTag, grudgeTag, source }: { destinyTag?: BattlerTag; grudgeTag?: BattlerTag; source?: Critter },
): void {
  // A pursuit may fell the target of the strike that called it, before that strike is through.
  if (globalScene.phaseQueuePrepend.some((phase) => phases.is(phase, "FaintPhase") && phase.getCritter() === critter)) {
    return;
  }
  globalScene.setPhaseQueueSplice();
  globalScene.unshiftPhase(
    phases.create("FaintPhase", critter.getBattlerIndex(), preventEndure, destinyTag, grudgeTag, source),
  );
  if (!globalScene.findPhase((phase) => phases.is(phase, "AftermathPhase"))) {
    // Behind whatever the present phase still puts in front of the queue.
    globalScene.phaseQueue.unshift(phases.create("AftermathPhase"));
  }
  critter.destroySubstitute();
  critter.lapseTag(BattlerTagType.COMMANDED);
  critter.resetSummonData();
}

/** Something may hold a creature's HP down, so that no medicine would do it any good. */
export function isHealable(critter: Critter): boolean {
  return ask("healing", { critter }, critter.getInverseHp()) > 0;
}

/** Answers the HP added: below 0 when a lost maximum had left too many. */
export function heal(critter: Critter, amount: number): number {
  const allowed = ask("healing", { critter }, amount);
  const added = Math.min(allowed, critter.getInverseHp());
  critter.hp += added;
  tell("healOverflow", { critter, overflow: allowed - added });
  return added;
}
