import Phaser from "phaser";
import { decide } from "../../battle/moments";
import { ModifierPoolType } from "../../core/enums/item";
import { MoveEffectTrigger } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { getBerryName } from "../../items/berries";
import { type CritterHeldItemModifier, getHeldBerries, getTransferableItems } from "../../items/held-item";
import { modifierClasses } from "../../items/modifier";
import { sayOfTheft } from "../../items/messages";
import { markQorvaConsumableUsedThisWave } from "../../items/squad-consumables";
import { say } from "../effects";
import { type Effect, moveAttrs, MoveEffectAttr } from "../move-attr";

/** Moves that touch held items suit a user whose target holds something. */
abstract class ItemAttr extends MoveEffectAttr {
  override getUserBenefitScore(_user: Critter, target: Critter): number {
    return target.getHeldItems().length > 0 ? 5 : 0;
  }

  override getTargetBenefitScore(_user: Critter, target: Critter): number {
    return target.getHeldItems().length > 0 ? -5 : 0;
  }
}

/** Now and then steals the best of the target's items. */
export class StealHeldItemChanceAttr extends ItemAttr {
  readonly #chance: number;

  constructor(chance: number) {
    super(false, { trigger: MoveEffectTrigger.HIT });
    this.#chance = chance;
  }

  override canApply({ user, target, move }: Effect): boolean {
    return !move.hitsSubstitute(user, target);
  }

  override apply({ user, target }: Effect): void {
    const best = Phaser.Math.RND.realInRange(0, 1) < this.#chance ? getBestItems(target) : [];
    if (best.length === 0) {
      return;
    }
    const item = best[user.randSeedInt(best.length)];
    if (globalScene.tryTransferHeldItemModifier(item, user)) {
      const names = { critterName: getCritterNameWithAffix(user), targetName: getCritterNameWithAffix(target) };
      sayOfTheft(user, target, item.type, t("moveTriggers:stoleItem", { ...names, itemName: item.type.name }));
    }
  }
}

/** An item that no reward pool knows can't be judged, and is never taken. */
function getBestItems(target: Critter): CritterHeldItemModifier[] {
  const pool = target.isPlayer()
    ? ModifierPoolType.PLAYER
    : target.hasTrainer()
      ? ModifierPoolType.TRAINER
      : ModifierPoolType.WILD;
  const tiers = getTransferableItems(target).map((item) => ({ item, tier: item.type.getOrInferTier(pool) ?? -1 }));
  const highest = Math.max(...tiers.map(({ tier }) => tier));
  return highest < 0 ? [] : tiers.filter(({ tier }) => tier === highest).map(({ item }) => item);
}

/** Knocks an item out of the target's hands, or burns a berry. Nothing is ever knocked off the player's side. */
export class RemoveHeldItemAttr extends ItemAttr {
  readonly #berriesOnly: boolean;

  constructor(berriesOnly: boolean) {
    super(false, { trigger: MoveEffectTrigger.HIT });
    this.#berriesOnly = berriesOnly;
  }

  override canApply({ user, target, move }: Effect): boolean {
    return (
      (!!globalScene.gameMode.guardsHeldItems || this.#berriesOnly || !target.isPlayer()) &&
      !move.hitsSubstitute(user, target)
    );
  }

  override apply({ user, target }: Effect): void {
    if (decide("blocksItemTheft", { critter: target })) {
      return;
    }
    if (globalScene.gameMode.guardsHeldItems) {
      this.#spoilBerries(user, target);
    } else {
      this.#removeItem(user, target);
    }
  }

  #removeItem(user: Critter, target: Critter): void {
    const items = getTransferableItems(target).filter(
      (item) => !this.#berriesOnly || modifierClasses.is(item, "BerryModifier"),
    );
    if (items.length === 0) {
      return;
    }
    const item = items[user.randSeedInt(items.length)];
    if (modifierClasses.is(item, "RockyHelmetModifier")) {
      // It still hurts whoever knocked it off.
      target.knockedOffHelmet = item;
    }
    target.loseHeldItem(item, { allowSquadConsumable: false });
    globalScene.updateModifiers(target.isPlayer());
    say(this.#berriesOnly ? "moveTriggers:incineratedItem" : "moveTriggers:knockedOffItem", {
      critterName: getCritterNameWithAffix(user),
      targetName: getCritterNameWithAffix(target),
      itemName: item.type.name,
    });
  }

  /** Berries that nobody can lose can still be kept from acting again in this wave. */
  #spoilBerries(user: Critter, target: Critter): void {
    const berries = getHeldBerries(target);
    if (berries.length === 0) {
      return;
    }
    for (const berry of berries) {
      markQorvaConsumableUsedThisWave(target, berry);
    }
    say(this.#berriesOnly ? "constellations/hud:moves.berriesBurnt" : "constellations/hud:moves.berriesDropped", {
      name: getCritterNameWithAffix(user),
      target: getCritterNameWithAffix(target),
      berries: berries.map((berry) => getBerryName(berry.berryType)).join(t("constellations/hud:moves.between")),
    });
  }
}

moveAttrs.register("StealHeldItemChanceAttr", StealHeldItemChanceAttr);
moveAttrs.register("RemoveHeldItemAttr", RemoveHeldItemAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    StealHeldItemChanceAttr: typeof StealHeldItemChanceAttr;
    RemoveHeldItemAttr: typeof RemoveHeldItemAttr;
  }
}
