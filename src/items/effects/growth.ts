import { CritterHeldItemModifier, type HolderQuestion } from "../held-item";
import { type ItemQuestion, modifierClasses, PersistentModifier } from "../modifier";
import type { ModifierType } from "../modifier-type";

/** Its holder learns more from every battle. */
export class CritterExpBoosterModifier extends CritterHeldItemModifier {
  readonly boostPercent: number;

  constructor(type: ModifierType, critterId: number, boostPercent: number, stackCount?: number) {
    super(type, critterId, stackCount);
    this.boostPercent = boostPercent;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.boostPercent];
  }

  override answer(exp: HolderQuestion<number>): void {
    exp.value = Math.floor(exp.value * (1 + this.getStackCount() * this.boostPercent * 0.01));
  }

  override getMaxHeldItemCount(): number {
    return 99;
  }
}
modifierClasses.register("CritterExpBoosterModifier", CritterExpBoosterModifier);

/** Its holder makes friends faster. */
export class CritterFriendshipBoosterModifier extends CritterHeldItemModifier {
  override answer(amount: HolderQuestion<number>): void {
    amount.value = Math.floor(amount.value * (1 + 0.5 * this.getStackCount()));
  }

  override getMaxHeldItemCount(): number {
    return 3;
  }
}
modifierClasses.register("CritterFriendshipBoosterModifier", CritterFriendshipBoosterModifier);

/** Everybody learns more; the stronger the charm, the fewer of them count. */
export class ExpBoosterModifier extends PersistentModifier {
  readonly boostPercent: number;

  constructor(type: ModifierType, boostPercent: number, stackCount?: number) {
    super(type, stackCount);
    this.boostPercent = boostPercent;
  }

  get boostMultiplier(): number {
    return this.boostPercent * 0.01;
  }

  override getArgs(): unknown[] {
    return [this.boostPercent];
  }

  override answer(exp: ItemQuestion<number>): void {
    exp.value = Math.floor(exp.value * (1 + this.getStackCount() * this.boostMultiplier));
  }

  override getMaxStackCount(): number {
    if (this.boostPercent < 60) {
      return 99;
    }
    return this.boostPercent < 100 ? 30 : 10;
  }
}
modifierClasses.register("ExpBoosterModifier", ExpBoosterModifier);

// The next three are read where the party's experience is shared out.

/** Those who fought together learn more. */
export class MultipleParticipantExpBonusModifier extends PersistentModifier {
  override getMaxStackCount(): number {
    return 5;
  }
}
modifierClasses.register("MultipleParticipantExpBonusModifier", MultipleParticipantExpBonusModifier);

/** Those who stayed behind learn too. */
export class ExpShareModifier extends PersistentModifier {
  override getMaxStackCount(): number {
    return 5;
  }
}
modifierClasses.register("ExpShareModifier", ExpShareModifier);

/** Experience goes to those who are behind. */
export class ExpBalanceModifier extends PersistentModifier {
  override getMaxStackCount(): number {
    return 4;
  }
}
modifierClasses.register("ExpBalanceModifier", ExpBalanceModifier);

/** More levels from every candy. */
export class LevelIncrementBoosterModifier extends PersistentModifier {
  override answer(levels: ItemQuestion<number>): void {
    levels.value += this.getStackCount();
  }

  override getMaxStackCount(): number {
    return 99;
  }
}
modifierClasses.register("LevelIncrementBoosterModifier", LevelIncrementBoosterModifier);

declare module "../modifier" {
  interface ModifierClasses {
    CritterExpBoosterModifier: typeof CritterExpBoosterModifier;
    CritterFriendshipBoosterModifier: typeof CritterFriendshipBoosterModifier;
    ExpBoosterModifier: typeof ExpBoosterModifier;
    MultipleParticipantExpBonusModifier: typeof MultipleParticipantExpBonusModifier;
    ExpShareModifier: typeof ExpShareModifier;
    ExpBalanceModifier: typeof ExpBalanceModifier;
    LevelIncrementBoosterModifier: typeof LevelIncrementBoosterModifier;
  }
}
