import { Stat } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import type { NumberHolder } from "../../core/holders";
import { LapsingPersistentModifier } from "../lapsing";
import { modifierClasses, type PersistentModifier } from "../modifier";
import type { ModifierType } from "../modifier-type";

/** Draws creatures out in pairs. */
export class DoubleBattleChanceBoosterModifier extends LapsingPersistentModifier {
  override match(other: PersistentModifier): boolean {
    return other instanceof DoubleBattleChanceBoosterModifier && other.maxBattles === this.maxBattles;
  }

  /** One battle in `odds` is a double one. */
  override apply(odds: NumberHolder): boolean {
    odds.value /= 4;
    return true;
  }
}
modifierClasses.register("DoubleBattleChanceBoosterModifier", DoubleBattleChanceBoosterModifier);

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

  override shouldApply(stat: Stat, _boosted: NumberHolder): boolean {
    return stat === this.stat;
  }

  /** Of accuracy it raises the stage, of any other stat the factor that the stage stands for. */
  override apply(stat: Stat, boosted: NumberHolder): boolean {
    boosted.value = stat === Stat.ACC ? Math.min(boosted.value + 1, 6) : Math.min(boosted.value + 0.3, 4);
    return true;
  }
}
modifierClasses.register("TempStatStageBoosterModifier", TempStatStageBoosterModifier);

/** Makes critical hits more likely for everybody. */
export class TempCritBoosterModifier extends LapsingPersistentModifier {
  override match(other: PersistentModifier): boolean {
    return other instanceof TempCritBoosterModifier;
  }

  override apply(stage: NumberHolder): boolean {
    stage.value++;
    return true;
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

  override apply(optionCount: NumberHolder): boolean {
    optionCount.value += this.getStackCount();
    return true;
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
