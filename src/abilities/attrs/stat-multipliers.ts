import type { Stat } from "../../core/enums/creature";
import type { BattleStat } from "../../core/rules/stats";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";
import { AbAttr, abAttrs, type Question } from "../ab-attr";

export interface StatQuery extends Question<number> {
  stat: BattleStat;
  /** Known only for accuracy and evasion. */
  move?: Move;
}

/** One of the owner's stats counts for more or less. */
export class StatMultiplierAbAttr extends AbAttr {
  readonly #stat: BattleStat;
  readonly #multiplier: number;
  readonly #condition: ((critter: Critter, target: null, move?: Move) => boolean) | null;

  /** The move is known only for accuracy and evasion. */
  constructor(
    stat: BattleStat,
    multiplier: number,
    condition: ((critter: Critter, target: null, move?: Move) => boolean) | null = null,
  ) {
    super(false);
    this.#stat = stat;
    this.#multiplier = multiplier;
    this.#condition = condition;
  }

  override canApply({ critter, stat, move }: StatQuery): boolean {
    return stat === this.#stat && (this.#condition?.(critter, null, move) ?? true);
  }

  override answer(use: StatQuery): void {
    use.value *= this.#multiplier;
  }
}
abAttrs.register("StatMultiplierAbAttr", StatMultiplierAbAttr);

export interface AllyStatQuery extends Question<number> {
  stat: BattleStat;
  ignoreAbility: boolean;
}

/** A stat of the owner's allies counts for more. */
export class AllyStatMultiplierAbAttr extends AbAttr {
  readonly #stat: BattleStat;
  readonly #multiplier: number;
  readonly #ignorable: boolean;

  constructor(stat: BattleStat, multiplier: number, ignorable = true) {
    super(false);
    this.#stat = stat;
    this.#multiplier = multiplier;
    this.#ignorable = ignorable;
  }

  override canApply({ stat, ignoreAbility }: AllyStatQuery): boolean {
    return stat === this.#stat && !(ignoreAbility && this.#ignorable);
  }

  override answer(use: AllyStatQuery): void {
    use.value *= this.#multiplier;
  }
}
abAttrs.register("AllyStatMultiplierAbAttr", AllyStatMultiplierAbAttr);

export interface FieldStatQuery extends Question<number> {
  stat: Stat;
  /** Whose stat it is. */
  checkedCritter: Critter;
}

/** A stat of every other creature on the field counts for less, but not of one whose presence does the same. */
export class FieldMultiplyStatAbAttr extends AbAttr {
  readonly stat: Stat;
  readonly #multiplier: number;

  constructor(stat: Stat, multiplier: number) {
    super(false);
    this.stat = stat;
    this.#multiplier = multiplier;
  }

  override canApply({ stat, checkedCritter }: FieldStatQuery): boolean {
    return (
      stat === this.stat &&
      !checkedCritter.getAbilityAttrs("FieldMultiplyStatAbAttr").some((attr) => attr.stat === stat)
    );
  }

  override answer(use: FieldStatQuery): void {
    use.value *= this.#multiplier;
  }
}
abAttrs.register("FieldMultiplyStatAbAttr", FieldMultiplyStatAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    StatMultiplierAbAttr: typeof StatMultiplierAbAttr;
    AllyStatMultiplierAbAttr: typeof AllyStatMultiplierAbAttr;
    FieldMultiplyStatAbAttr: typeof FieldMultiplyStatAbAttr;
  }
}
