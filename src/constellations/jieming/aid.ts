import { systems } from "../../battle/moments";
import { Stat } from "../../core/enums/creature";
import { toDamageValue } from "../../core/numbers";
import type { Critter } from "../../field/critter";
import type { QorvaEffect } from "../../field/critter/records";
import { applyQorvaEffect, registerQorvaEffectExpireHandler } from "../qorva-effects";
import { removeSeaGuard, seaGuardShieldCost } from "../series/sea-guard/layers";

// What the skills of several supporters give: shields that run out, and PP.

export const JIEMING_SHIELD = "jieming:shield";

export function shieldAmountFrom(source: Critter, ratio: number): number {
  return toDamageValue(source.getEffectiveStat(Stat.DEF) * ratio);
}

/** `ratio` is of the source's Defence. */
export function addShield(source: Critter, target: Critter, ratio: number, rounds: number): void {
  grantShield(target, shieldAmountFrom(source, ratio), { rounds });
  target.jiemingShieldSeaGuardCost = seaGuardShieldCost(target);
}

export function grantShield(target: Critter, points: number, duration: QorvaEffect): void {
  target.addJiemingShield(points);
  void target.updateInfo();
  if (!systems.ask("keepsShield", { critter: target })) {
    applyQorvaEffect(target, JIEMING_SHIELD, duration);
  }
}

/** All points go, whoever gave them. */
function dropShield(critter: Critter): void {
  critter.setJiemingShield(0);
  if (critter.jiemingShieldSeaGuardCost > 0) {
    removeSeaGuard(critter, critter.jiemingShieldSeaGuardCost);
  }
  critter.jiemingShieldSeaGuardCost = 0;
  void critter.updateInfo();
}
registerQorvaEffectExpireHandler(JIEMING_SHIELD, dropShield);

/** That many for every move. */
export function restorePp(critter: Critter, amount: number): void {
  for (const slot of critter.getMoveset()) {
    if (slot) {
      slot.ppUsed = Math.max(slot.ppUsed - amount, 0);
    }
  }
}
