import { Stat } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import type { HolderQuestion } from "../held-item";
import { LapsingPersistentModifier } from "../lapsing";
import { type ItemQuestion, modifierClasses, type PersistentModifier } from "../modifier";
import type { ModifierType } from "../modifier-type";

/** Draws creatures out in pairs. */
export class DoubleBattleChanceBoosterModifier extends LapsingPersistentModifier {
  override match(other: PersistentModifier): boolean {
    return other instanceof DoubleBattleChanceBoosterModifier && other.maxBattles === this.maxBattles;
  }

  override answer(odds: ItemQuestion<number>): void {
    odds.value /= 4;
  }
}
modifierClasses.register("DoubleBattleChanceBoosterModifier", DoubleBattleChanceBoosterModifier);

interface StatStageQuestion extends HolderQuestion<number> {
  stat: Stat;
}

/** Raises one stat of whoever is sent out. */
export class TempStatStageBoosterModifier extends LapsingPersistentModifier {
  readonly stat: Stat;

  constructor(type: ModifierType, stat: Stat, maxBattles: number, battleCount?: number, stackCount?: number) {
    super(type, maxBattles, battleCount, stackCount);
    this.stat = stat;
  }

  override match(other: PersistentModifier): boolean {
    return other instanceof TempStatStageBoosterModifier && other.stat === this.stat;
  }

  override getArgs(): unknown[] {
    return [this.stat, ...super.getArgs()];
  }

  override answer(boosted: StatStageQuestion): void {
    if (boosted.stat === this.stat) {
      boosted.value = this.stat === Stat.ACC ? Math.min(boosted.value + 1, 6) : Math.min(boosted.value + 0.3, 4);
    }
  }
}
modifierClasses.register("TempStatStageBoosterModifier", TempStatStageBoosterModifier);

/** Makes critical hits more likely for everybody. */
export class TempCritBoosterModifier extends LapsingPersistentModifier {
  override match(other: PersistentModifier): boolean {
    return other instanceof TempCritBoosterModifier;
  }

  override answer(stage: HolderQuestion<number>): void {
    stage.value++;
  }
}
modifierClasses.register("TempCritBoosterModifier", TempCritBoosterModifier);

/** One more reward to choose from. Further ones last on after it. */
export class TempExtraModifierModifier extends LapsingPersistentModifier {
  override match(other: PersistentModifier): boolean {
    return other instanceof TempExtraModifierModifier;
  }

  protected override refill(other: this): boolean {
    this.setNewBattleCount(other.maxBattles + this.battleCount);
    globalScene.playSound("se/restore");
    return true;
  }

  override answer(optionCount: ItemQuestion<number>): void {
    optionCount.value += this.getStackCount();
  }
}
modifierClasses.register("TempExtraModifierModifier", TempExtraModifierModifier);

declare module "../modifier" {
  interface ModifierClasses {
    DoubleBattleChanceBoosterModifier: typeof DoubleBattleChanceBoosterModifier;
    TempStatStageBoosterModifier: typeof TempStatStageBoosterModifier;
    TempCritBoosterModifier: typeof TempCritBoosterModifier;
    TempExtraModifierModifier: typeof TempExtraModifierModifier;
  }
}
