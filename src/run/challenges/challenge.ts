import type { Hooks } from "../../battle/moments";
import { ChallengeId } from "../../core/enums/run";
import { toCamelCaseString } from "../../core/format";
import { t } from "../../core/text/i18n";

export type ChallengeRecord = Pick<Challenge, "id" | "value" | "severity">;

/** A rule that the player may add to a run: what it is called, which values it has, and when it does what. */
export abstract class Challenge {
  abstract readonly id: ChallengeId;
  readonly maxValue: number = Number.MAX_SAFE_INTEGER;
  readonly maxSeverity = 0;
  /** 0 is off. */
  value = 0;
  severity = 0;
  /** What it does at which moment, in a run that has it. */
  readonly hooks: Hooks = {};

  geti18nKey(): string {
    return toCamelCaseString(ChallengeId[this.id]);
  }

  getName(): string {
    return t(`challenges:${this.geti18nKey()}.name`);
  }

  /** Beside others in one line. */
  getShortName(): string {
    return this.getName();
  }

  getValue(value = this.value): string {
    return t(`challenges:${this.geti18nKey()}.value.${value}`);
  }

  getDescription(value = this.value): string {
    const key = `challenges:${this.geti18nKey()}.desc`;
    return t([`${key}.${value}`, key]);
  }

  increaseValue(): boolean {
    const canRise = this.value < this.maxValue;
    this.value += Number(canRise);
    return canRise;
  }

  decreaseValue(): boolean {
    const canFall = this.value > 0;
    this.value -= Number(canFall);
    return canFall;
  }
}
