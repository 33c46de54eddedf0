import { addHooks, ask } from "../../battle/moments";
import { Stat } from "../../core/enums/creature";
import { toDamageValue } from "../../core/numbers";
import type { Critter } from "../../field/critter";
import type { QorvaEffect } from "../../field/critter/records";
import { stayState } from "../../field/system-state";
import { applyQorvaEffect, forgetQorvaEffect, registerQorvaEffectExpireHandler } from "../qorva-effects";
import { removeSeaGuard, seaGuardShieldCost } from "../series/sea-guard/layers";

// What the skills of several supporters give: shields that run out, and PP.

export const JIEMING_SHIELD = "jieming:shield";

/** The layers of the sea's guard that go with the shield. */
export const jiemingShield = stayState("jiemingShield", { seaGuardCost: 0 });

// A timer that outlived the shield would empty the next one.
addHooks("supporter", { fieldLeft: ({ critter }) => forgetQorvaEffect(critter, JIEMING_SHIELD) });

export function shieldAmountFrom(source: Critter, ratio: number): number {
  return toDamageValue(source.getEffectiveStat(Stat.DEF) * ratio);
}

/** `ratio` is of the source's Defence. */
export function addShield(source: Critter, target: Critter, ratio: number, rounds: number): void {
  grantShield(target, shieldAmountFrom(source, ratio), { rounds });
  jiemingShield(target).seaGuardCost = seaGuardShieldCost(target);
}

export function grantShield(target: Critter, points: number, duration: QorvaEffect): void {
  target.addJiemingShield(points);
  void target.updateInfo();
  if (!ask("keepsShield", { critter: target })) {
    applyQorvaEffect(target, JIEMING_SHIELD, duration);
  }
}

/** All points go, whoever gave them. */
function dropShield(critter: Critter): void {
  critter.setJiemingShield(0);
  const { seaGuardCost } = jiemingShield(critter);
  if (seaGuardCost > 0) {
    removeSeaGuard(critter, seaGuardCost);
    jiemingShield(critter).seaGuardCost = 0;
  }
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
