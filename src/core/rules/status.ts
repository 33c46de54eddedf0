import { StatusEffect } from "../enums/creature";
import { randIntRange } from "../random";
import { t } from "../text/i18n";

/** A creature's lasting condition. */
export class Status {
  /** Burns pile up in squad battles. */
  burnStacks = 1;

  constructor(
    public effect: StatusEffect,
    /** Turns so far; bad poison hurts more with each. */
    public toxicTurnCount = 0,
    public sleepTurnsRemaining?: number,
  ) {}

  incrementTurn(): void {
    this.toxicTurnCount++;
    if (this.sleepTurnsRemaining) {
      this.sleepTurnsRemaining--;
    }
  }

  /** Whether the condition acts at the end of each turn. */
  isPostTurn(): boolean {
    return [StatusEffect.POISON, StatusEffect.TOXIC, StatusEffect.BURN].includes(this.effect);
  }
}

const nonVolatileStatusEffects = [
  StatusEffect.POISON,
  StatusEffect.TOXIC,
  StatusEffect.PARALYSIS,
  StatusEffect.SLEEP,
  StatusEffect.FREEZE,
  StatusEffect.BURN,
];

export function getNonVolatileStatusEffects(): StatusEffect[] {
  return [...nonVolatileStatusEffects];
}

export function isNonVolatileStatusEffect(effect: StatusEffect): boolean {
  return nonVolatileStatusEffects.includes(effect);
}

/** The condition of a fusion whose parts had one each: either, by the toss of a coin. */
export function getRandomStatus(statusA?: Status | null, statusB?: Status | null): Status | null | undefined {
  if (!isLasting(statusA)) {
    return statusB;
  }
  if (!isLasting(statusB)) {
    return statusA;
  }
  return randIntRange(0, 2) ? statusA : statusB;
}

function isLasting(status?: Status | null): boolean {
  return !!status && status.effect !== StatusEffect.NONE && status.effect !== StatusEffect.FAINT;
}

export function getStatusEffectCatchRateMultiplier(effect: StatusEffect): number {
  switch (effect) {
    case StatusEffect.POISON:
    case StatusEffect.TOXIC:
    case StatusEffect.PARALYSIS:
    case StatusEffect.BURN:
      return 1.5;
    case StatusEffect.SLEEP:
    case StatusEffect.FREEZE:
      return 2.5;
    default:
      return 1;
  }
}

export function getStatusEffectMessageKey(effect: StatusEffect): string {
  return `statusEffect:${isNonVolatileStatusEffect(effect) ? StatusEffect[effect].toLowerCase() : "none"}`;
}

/** With a source, the message also names the item or ability that caused the condition. */
export function getStatusEffectObtainText(
  effect: StatusEffect,
  critterNameWithAffix: string,
  sourceText?: string | null,
): string {
  return sourceText
    ? message(effect, "obtainSource", { critterNameWithAffix, sourceText })
    : message(effect, "obtain", { critterNameWithAffix });
}

export function getStatusEffectActivationText(effect: StatusEffect, critterNameWithAffix: string): string {
  return message(effect, "activation", { critterNameWithAffix });
}

export function getStatusEffectOverlapText(effect: StatusEffect, critterNameWithAffix: string): string {
  return message(effect, "overlap", { critterNameWithAffix });
}

export function getStatusEffectHealText(effect: StatusEffect, critterNameWithAffix: string): string {
  return message(effect, "heal", { critterNameWithAffix });
}

export function getStatusEffectDescriptor(effect: StatusEffect): string {
  return message(effect, "description");
}

function message(effect: StatusEffect, kind: string, values?: Record<string, string>): string {
  return effect === StatusEffect.NONE ? "" : t(`${getStatusEffectMessageKey(effect)}.${kind}`, values);
}
