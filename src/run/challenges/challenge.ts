import { ChallengeId } from "../../core/enums/run";
import type { SpeciesId } from "../../core/enums/species-id";
import type { BooleanHolder, NumberHolder } from "../../core/holders";
import { t } from "../../core/text/i18n";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { Critter } from "../../field/critter";
import type { ModifierTypeOption } from "../../items/rolls/pools";
import type { BestiaryAttrProps } from "../../save/game-data/bestiary";
import type { FixedBattleConfig } from "../fixed-battles/config";

export type ChallengeRecord = Pick<Challenge, "id" | "value" | "severity">;

/** A rule that the player may add to a run. */
export abstract class Challenge {
  abstract readonly id: ChallengeId;
  readonly maxValue: number = Number.MAX_SAFE_INTEGER;
  readonly maxSeverity = 0;
  /** 0 is off. */
  value = 0;
  severity = 0;

  static loadChallenge(this: new () => Challenge, { value, severity }: ChallengeRecord): Challenge {
    return Object.assign(new this(), { value, severity });
  }

  geti18nKey(): string {
    return ChallengeId[this.id].toLowerCase().replace(/_(.)/g, (_, letter: string) => letter.toUpperCase());
  }

  getName(): string {
    return t(`challenges:${this.geti18nKey()}.name`);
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

  // A challenge has the hooks that it cares about. Each answers whether it acted.

  /** With `mayEvolve` it is enough that the species can grow into something allowed. */
  applyStarterChoice?(
    species: CritterSpecies,
    isAllowed: BooleanHolder,
    look: BestiaryAttrProps,
    mayEvolve: boolean,
  ): boolean;
  applyStarterPoints?(points: NumberHolder): boolean;
  applyStarterCost?(species: SpeciesId, cost: NumberHolder): boolean;
  applyStarterModify?(critter: Critter): boolean;
  applyCritterInBattle?(critter: Critter, isAllowed: BooleanHolder): boolean;
  applyFixedBattle?(waveIndex: number, config: FixedBattleConfig): boolean;
  /** Of one attacking type against one defending type. */
  applyTypeEffectiveness?(multiplier: NumberHolder): boolean;
  applyFlipStat?(critter: Critter, baseStats: number[]): boolean;
  applyPartyHeal?(isHealed: BooleanHolder): boolean;
  applyShop?(isOpen: BooleanHolder): boolean;
  applyCritterAddToParty?(critter: Critter, isAllowed: BooleanHolder): boolean;
  applyShopItem?(option: ModifierTypeOption, isSold: BooleanHolder): boolean;
  applyPreventRevive?(isPrevented: BooleanHolder): boolean;
}

/** Says no unless `isFine`, and answers whether it did: a challenge that agrees leaves the word to the next. */
export function barUnless(isFine: boolean, isAllowed: BooleanHolder): boolean {
  isAllowed.value &&= isFine;
  return !isFine;
}
