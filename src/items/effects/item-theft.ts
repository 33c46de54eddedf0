import { ModifierPoolType } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { isDrawnWithin } from "../chance";
import { CritterHeldItemModifier, getTransferableItems, type HolderUse } from "../held-item";
import { sayOfTheft } from "../messages";
import { modifierClasses } from "../modifier";
import type { ModifierType } from "../modifier-type";

/** Takes items from an opponent, the most precious first. */
export abstract class HeldItemTransferModifier extends CritterHeldItemModifier {
  protected abstract getTransferredItemCount(): number;
  protected abstract getTransferMessage(holder: Critter, victim: Critter, item: ModifierType): string;

  /** Takes from one of the targets. */
  protected stealFrom(holder: Critter, targets: Critter[]): boolean {
    const victim = targets[holder.randSeedInt(targets.length)];
    const count = victim ? this.getTransferredItemCount() : 0;
    if (!victim || count === 0) {
      return false;
    }
    const stolen = steal(holder, victim, count);
    for (const type of stolen) {
      sayOfTheft(holder, victim, type, this.getTransferMessage(holder, victim, type));
    }
    return stolen.length > 0;
  }
}
modifierClasses.register("HeldItemTransferModifier", HeldItemTransferModifier);

function steal(thief: Critter, victim: Critter, count: number): ModifierType[] {
  const poolType = getPoolType(thief);
  // An item that no pool knows is worth less than any other.
  const worthOf = (item: CritterHeldItemModifier): number => item.type.getOrInferTier(poolType) ?? -1;
  let left = getTransferableItems(victim);
  const stolen: ModifierType[] = [];
  while (stolen.length < count && left.length > 0) {
    const highest = Math.max(...left.map(worthOf));
    const best = left.filter((item) => worthOf(item) === highest);
    const item = best[thief.randSeedInt(best.length)]!;
    left = left.filter((other) => other !== item);
    // The thief may have no room for it.
    if (globalScene.tryTransferHeldItemModifier(item, thief)) {
      stolen.push(item.type);
    }
  }
  return stolen;
}

function getPoolType(critter: Critter): ModifierPoolType {
  if (critter.isPlayer()) {
    return ModifierPoolType.PLAYER;
  }
  return critter.hasTrainer() ? ModifierPoolType.TRAINER : ModifierPoolType.WILD;
}

/** Draws items towards its holder at the end of every turn. */
export class TurnHeldItemTransferModifier extends HeldItemTransferModifier {
  override apply({ critter }: HolderUse): boolean {
    return this.stealFrom(critter, critter.getOpponents());
  }

  protected override getTransferredItemCount(): number {
    return this.getStackCount();
  }

  protected override getTransferMessage(holder: Critter, victim: Critter, item: ModifierType): string {
    return t("modifier:turnHeldItemTransferApply", {
      critterNameWithAffix: getCritterNameWithAffix(victim),
      itemName: item.name,
      critterName: holder.getNameToRender(),
      typeName: this.type.name,
    });
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("TurnHeldItemTransferModifier", TurnHeldItemTransferModifier);

interface AttackLanded extends HolderUse {
  target: Critter;
}

/** Sometimes snatches an item from whom its holder hits. */
export class ContactHeldItemTransferChanceModifier extends HeldItemTransferModifier {
  readonly chancePercent: number;

  constructor(type: ModifierType, critterId: number, chancePercent: number, stackCount?: number) {
    super(type, critterId, stackCount);
    this.chancePercent = chancePercent;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.chancePercent];
  }

  override apply({ critter, target }: AttackLanded): boolean {
    return this.stealFrom(critter, [target]);
  }

  protected override getTransferredItemCount(): number {
    return isDrawnWithin((this.chancePercent / 100) * this.getStackCount()) ? 1 : 0;
  }

  protected override getTransferMessage(holder: Critter, victim: Critter, item: ModifierType): string {
    return t("modifier:contactHeldItemTransferApply", {
      critterNameWithAffix: getCritterNameWithAffix(victim),
      itemName: item.name,
      critterName: getCritterNameWithAffix(holder),
      typeName: this.type.name,
    });
  }

  override getMaxHeldItemCount(): number {
    return 5;
  }
}
modifierClasses.register("ContactHeldItemTransferChanceModifier", ContactHeldItemTransferChanceModifier);

declare module "../modifier" {
  interface ModifierClasses {
    HeldItemTransferModifier: typeof HeldItemTransferModifier;
    TurnHeldItemTransferModifier: typeof TurnHeldItemTransferModifier;
    ContactHeldItemTransferChanceModifier: typeof ContactHeldItemTransferChanceModifier;
  }
}
