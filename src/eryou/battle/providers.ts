import type { Critter } from "../../field/critter";

// Where other mechanics add to the crit rate, the crit damage and the penetration of an attacker, in any mode.

/** Answers a fraction. */
export type BonusProvider = (critter: Critter) => number;

/** Of the one provider that is set without a key. */
const SINGLE_KEY = "legacy";

class Providers {
  readonly #byKey = new Map<string, BonusProvider>();
  readonly #logLabel: string;

  constructor(logLabel: string) {
    this.#logLabel = logLabel;
  }

  set(key: string, provider: BonusProvider | null | undefined): void {
    if (provider) {
      this.#byKey.set(key, provider);
    } else {
      this.#byKey.delete(key);
    }
  }

  /** Nobody can take away, and one that fails costs only its own share. */
  sum(critter: Critter): number {
    let total = 0;
    for (const [key, provider] of this.#byKey) {
      try {
        const bonus = provider(critter);
        total += Number.isFinite(bonus) && bonus > 0 ? bonus : 0;
      } catch (error) {
        console.error(`[ERYOU] ${this.#logLabel}加成读取失败（${key}）:`, error);
      }
    }
    return total;
  }
}

const critRate = new Providers("暴击率");
const critDamage = new Providers("暴击伤害");
const penetration = new Providers("穿透");

export const registerEryouCritRateBonus = (key: string, provider: BonusProvider): void => critRate.set(key, provider);
export const registerEryouCritDmgBonus = (key: string, provider: BonusProvider): void => critDamage.set(key, provider);

export function registerEryouPenetrationBonus(key: string, provider: BonusProvider): void {
  penetration.set(key, provider);
}

export function setEryouCritRateBonusProvider(provider?: BonusProvider | null): void {
  critRate.set(SINGLE_KEY, provider);
}

export function setEryouPenetrationBonusProvider(provider?: BonusProvider | null): void {
  penetration.set(SINGLE_KEY, provider);
}

export const getEryouCritRateBonus = (critter: Critter): number => critRate.sum(critter);
export const getEryouCritDmgBonus = (critter: Critter): number => critDamage.sum(critter);
export const getEryouPenetrationBonus = (critter: Critter): number => penetration.sum(critter);
