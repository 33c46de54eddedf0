import { ask } from "../../battle/moments";
import { StatusEffect } from "../../core/enums/creature";
import { HitResult } from "../../core/enums/move";
import { TalentId } from "../../core/enums/talent";
import { globalScene } from "../../core/global-scene";
import { getStatusEffectObtainText } from "../../core/rules/status";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import { clampEryouAbyssSleepTurns } from "../../eryou/battle/abyss-effects";
import type { Critter } from "../../field/critter";
import { savedState } from "../../field/system-state";
import { figuresOf } from "../catalogue/figures";
import { getEnemyTalentManager, getPlayerTalentStacks, getTalentStacksFor, hasTalentFor } from "../sides";
import { keyOfTalentText } from "../texts";
import { healAndShow } from "./battle";

// Talents that make a tool of sleep and other conditions. They act for whichever side has them.

const wall = figuresOf(TalentId.MENGJING_HUBI);
const { damageFraction } = figuresOf(TalentId.SHIMENG);
const { berryTriggerBlock } = figuresOf(TalentId.TONGXING);

const tongxing = savedState("tongxing", {
  /** A condition that the talent has given. */
  syncedStatus: undefined as StatusEffect | undefined,
});

const isAsleep = (critter: Critter): boolean => critter.status?.effect === StatusEffect.SLEEP;

/** Its sleep runs out as usual meanwhile. */
export function canSleepActFreely(critter: Critter): boolean {
  return isAsleep(critter) && hasTalentFor(critter, TalentId.MENGXING);
}

const countDreamWalls = (critter: Critter): number =>
  isAsleep(critter) ? getTalentStacksFor(critter, TalentId.MENGJING_HUBI) : 0;

export function getSleepDamageReductionMultiplier(target: Critter): number {
  return Math.max(1 - wall.damageReduction * countDreamWalls(target), 0.1);
}

export function applySleepTurnEndRecovery(critter: Critter): void {
  const walls = countDreamWalls(critter);
  if (walls > 0) {
    healAndShow(critter, Math.max(Math.floor(critter.getMaxHp() * walls * wall.healFraction), 1));
  }
}

/** Nothing lets the sleeper hang on. */
export function applyBadDreamsTalentDamage(critter: Critter): void {
  const opposingStacks = critter.isPlayer()
    ? getEnemyTalentManager().getStacks(TalentId.SHIMENG)
    : getPlayerTalentStacks(TalentId.SHIMENG);
  if (opposingStacks > 0 && isAsleep(critter) && !critter.isFainted()) {
    const damage = ask("shareTaken", { critter }, Math.max(Math.floor(critter.getMaxHp() * damageFraction), 1));
    critter.damageAndUpdate(damage, { result: HitResult.OTHER, isCertain: true });
  }
}

export const hasStatusSyncTalent = (critter: Critter): boolean => hasTalentFor(critter, TalentId.TONGXING);

/** A guardian does it too. The copies are set without a phase, and so are never copied back. */
export function syncPlayerStatusToEnemies(critter: Critter, effect: StatusEffect, sleepTurns?: number): void {
  if (!hasStatusSyncTalent(critter) || !effect || effect === StatusEffect.FAINT) {
    return;
  }
  for (const opponent of critter.getOpponents()) {
    if (!opponent.isActive(true) || opponent.status || !opponent.trySetStatus(effect, { source: critter })) {
      continue;
    }
    if (effect === StatusEffect.SLEEP && sleepTurns) {
      opponent.status!.sleepTurnsRemaining = sleepTurns;
    }
    clampEryouAbyssSleepTurns(opponent);
    markTongxingSyncedStatus(opponent, effect);
    void opponent.updateInfo(true);
    const source = t(keyOfTalentText(TalentId.TONGXING, "name"));
    globalScene.queueMessage(getStatusEffectObtainText(effect, getCritterNameWithAffix(opponent), source));
  }
}

export function markTongxingSyncedStatus(critter: Critter, effect: StatusEffect): void {
  tongxing(critter).syncedStatus = effect;
}

export function forgetTongxingSyncedStatus(critter: Critter): void {
  if (tongxing(critter).syncedStatus !== undefined) {
    tongxing(critter).syncedStatus = undefined;
  }
}

/** The berry that cures everything leaves such a condition alone. */
export function isTongxingSyncedStatus(critter: Critter): boolean {
  return berryTriggerBlock && !!critter.status && tongxing(critter).syncedStatus === critter.status.effect;
}
