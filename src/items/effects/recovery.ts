import { ask } from "../../battle/moments";
import { CritterType, StatusEffect } from "../../core/enums/creature";
import { HitResult } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import type { Critter } from "../../field/critter";
import { queueGift } from "../../moves/effects";
import { CritterHeldItemModifier, type HolderUse, type MoveUsed } from "../held-item";
import { textOfItem } from "../messages";
import { modifierClasses, type PersistentModifier } from "../modifier";

/** A little HP at the end of every turn. */
export class TurnHealModifier extends CritterHeldItemModifier {
  override apply({ critter }: HolderUse): boolean {
    return healSixteenth(critter, this);
  }

  override getMaxHeldItemCount(): number {
    return 4;
  }
}
modifierClasses.register("TurnHealModifier", TurnHealModifier);

function healSixteenth(holder: Critter, item: PersistentModifier): boolean {
  if (!holder.isHealable()) {
    return false;
  }
  const amount = toDamageValue(holder.getMaxHp() / 16) * item.getStackCount();
  queueGift(holder, amount, textOfItem("turnHealApply", holder, item));
  return true;
}

/** Feeds creatures of poison and eats away at all others. */
export class BlackSludgeModifier extends CritterHeldItemModifier {
  override apply({ critter }: HolderUse): boolean {
    if (critter.isOfType(CritterType.POISON)) {
      return healSixteenth(critter, this);
    }
    if (critter.hasAbilityWithAttr("BlockNonDirectDamageAbAttr")) {
      return false;
    }
    const amount = toDamageValue(critter.getMaxHp() / 8) * this.getStackCount();
    globalScene.queueMessage(textOfItem("blackSludgeApply", critter, this));
    critter.damageAndUpdate(ask("shareTaken", { critter }, amount), {
      result: HitResult.OTHER,
      ignoresSegments: true,
    });
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("BlackSludgeModifier", BlackSludgeModifier);

const ORBS: Record<string, StatusEffect> = { TOXIC_ORB: StatusEffect.TOXIC, FLAME_ORB: StatusEffect.BURN };

/** Gives its holder a status that some creatures make good use of. */
export class TurnStatusEffectModifier extends CritterHeldItemModifier {
  getStatusEffect(): StatusEffect {
    return ORBS[this.type.id] ?? StatusEffect.NONE;
  }

  override matchType(other: PersistentModifier): boolean {
    return super.matchType(other) && other.type.id === this.type.id;
  }

  override apply({ critter }: HolderUse): boolean {
    return critter.trySetStatus(this.getStatusEffect(), { asPhase: true, sourceText: this.type.name });
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("TurnStatusEffectModifier", TurnStatusEffectModifier);

/** An eighth of the damage that its holder dealt comes back as HP. */
export class HitHealModifier extends CritterHeldItemModifier {
  override apply({ critter, use: { damageDealt: dealt } }: MoveUsed): boolean {
    if (dealt > 0 && critter.isHealable()) {
      const amount = toDamageValue(dealt / 8) * this.getStackCount();
      queueGift(critter, amount, textOfItem("hitHealApply", critter, this));
    }
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 4;
  }
}
modifierClasses.register("HitHealModifier", HitHealModifier);

declare module "../modifier" {
  interface ModifierClasses {
    TurnHealModifier: typeof TurnHealModifier;
    BlackSludgeModifier: typeof BlackSludgeModifier;
    TurnStatusEffectModifier: typeof TurnStatusEffectModifier;
    HitHealModifier: typeof HitHealModifier;
  }
}
