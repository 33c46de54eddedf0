/*
 * Lets moves eat, steal and bring back berries. Eating draws one held berry, asks for the wave's
 * allowance where the mode spares held items, takes the berry away and then runs its effect;
 * stealing goes the same way, with the user as eater and the target as owner. The restoring
 * classes work on battleData.berriesEaten, the berry types a critter has eaten, and take entries
 * out as they go. Loading the module registers the classes by name.
 */
import { decide, tell } from "../../battle/moments";
import type { BerryType } from "../../core/enums/item";
import { MoveEffectTrigger } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import type { Critter } from "../../field/critter";
import { getBerryEffectFunc, getBerryName } from "../../items/berries";
import { restoreBerry } from "../../items/restore-berry";
import type { BerryModifier } from "../../items/effects/berries";
import { getHeldBerries } from "../../items/held-item";
import { qorvaTryUseConsumableThisWave, resetQorvaConsumableUseThisWave } from "../../items/squad-consumables";
import { say } from "../effects";
import { CheckedEffectAttr, type Effect, moveAttrs } from "../move-attr";

/** Eats one of the berries that the target holds; most often that is the user itself. */
export class EatBerryAttr extends CheckedEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.HIT });
  }

  override apply({ user, target }: Effect): void {
    const berries = getHeldBerries(target);
    // Checked before the draw, so a holder without berries uses up no random number.
    if (berries.length === 0) {
      return;
    }
    const berry = berries[user.randSeedInt(berries.length)];
    // Asked only in a mode that spares held items. A refusal ends the effect before anything is
    // told, lost or eaten.
    if (globalScene.gameMode.sparesHeldItems && !qorvaTryUseConsumableThisWave(target, berry)) {
      return;
    }
    // A listener that answers true keeps the berry in the holder's hands; it is eaten all the
    // same.
    if (!tell("berrySpent", { critter: target })) {
      this.reduceBerryModifier(target, berry);
    }
    this.eatBerry(berry, target);
  }

  protected reduceBerryModifier(holder: Critter, berry: BerryModifier): void {
    holder.loseHeldItem(berry, { triggerAbilities: false });
    // The side to refresh is the holder's. In a theft that is the target's, not the eater's.
    globalScene.updateModifiers(holder.isPlayer());
  }

  protected eatBerry(berry: BerryModifier, eater: Critter, owner = eater): void {
    // The owner differs from the eater only after a theft; otherwise the default makes them one
    // and the same.
    getBerryEffectFunc(berry.berryType)(eater, owner);
    tell("berryEaten", { critter: eater });
  }
}

/** Snatches one of the target's berries and eats it. */
export class StealEatBerryAttr extends EatBerryAttr {
  override canApply({ user, target, move }: Effect): boolean {
    return !move.hitsSubstitute(user, target);
  }

  override apply({ user, target }: Effect): void {
    // Protection from theft is treated as an empty list, so both cases leave by the same early
    // return, without a draw or a message.
    const berries = decide("blocksItemTheft", { critter: target }) ? [] : getHeldBerries(target);
    if (berries.length === 0) {
      return;
    }
    const berry = berries[user.randSeedInt(berries.length)];
    const { sparesHeldItems, guardsHeldItems } = globalScene.gameMode;
    // Where held items are guarded, the use counts against the thief; where they are merely
    // spared, against the target that holds the berry.
    if (sparesHeldItems && !qorvaTryUseConsumableThisWave(guardsHeldItems ? user : target, berry)) {
      return;
    }
    // The loss is told here because reduceBerryModifier removes the berry with triggerAbilities
    // off.
    tell("itemLost", { critter: target });
    say("battle:stealEatBerry", {
      critterName: user.getNameToRender(),
      targetName: target.getNameToRender(),
      berryName: getBerryName(berry.berryType),
    });
    this.reduceBerryModifier(target, berry);
    this.eatBerry(berry, user, target);
  }
}

/** Brings back a berry that the user has eaten in this battle. */
export class RestoreConsumedBerryAttr extends CheckedEffectAttr {
  constructor(selfTarget = true) {
    super(selfTarget, { trigger: MoveEffectTrigger.HIT });
  }

  override apply({ user }: Effect): void {
    this.restoreRandomBerry(user);
  }

  restoreRandomBerry(critter: Critter): void {
    const eaten = critter.battleData?.berriesEaten ?? [];
    if (eaten.length > 0) {
      // splice takes the drawn entry out of the critter's own list before the restoring is tried,
      // so the same meal cannot be drawn again.
      const [berryType] = eaten.splice(critter.randSeedInt(eaten.length), 1);
      if (restoreBerry(critter, berryType)) {
        sayOfBerry("battle:berryRestoredOne", critter, berryType);
      }
      sayOfBerry("battle:recycleRestoreOne", critter, berryType);
    }
  }
}

function sayOfBerry(key: string, critter: Critter, berryType: BerryType): void {
  say(key, { critterNameWithAffix: getCritterNameWithAffix(critter), berryName: getBerryName(berryType) });
}

/** Where no berry is ever lost, lets one act once more in this wave. */
export class RestoreRandomConsumedBerryAttr extends RestoreConsumedBerryAttr {
  constructor() {
    super(true);
  }

  override restoreRandomBerry(critter: Critter): void {
    // In the other modes the inherited way applies, and a real berry is brought back.
    if (!globalScene.gameMode.guardsHeldItems) {
      super.restoreRandomBerry(critter);
      return;
    }
    const eaten = critter.battleData?.berriesEaten ?? [];
    if (eaten.length === 0) {
      return;
    }
    const index = critter.randSeedInt(eaten.length);
    // The name is read before the splice below, which would move another entry to this index.
    const berryName = getBerryName(eaten[index]);
    const held = getHeldBerries(critter).find((berry) => berry.berryType === eaten[index]);
    // Two things must hold: a berry of the drawn kind is still held, and its use in this wave can
    // be reset. If either fails, the entry stays in the list and the message says so.
    const isReset = held !== undefined && resetQorvaConsumableUseThisWave(critter, held.type.id);
    if (isReset) {
      eaten.splice(index, 1);
    }
    const name = getCritterNameWithAffix(critter);
    say(isReset ? "constellations/hud:moves.berryRenewed" : "constellations/hud:moves.berryUnused", {
      name,
      berryName,
    });
  }
}

/** Brings back everything that the user and its allies have eaten. */
export class RestoreAllConsumedBerriesAttr extends CheckedEffectAttr {
  readonly #includeAlly: boolean;

  constructor(includeAlly = true) {
    super(true, { trigger: MoveEffectTrigger.HIT });
    this.#includeAlly = includeAlly;
  }

  override apply({ user }: Effect): void {
    [user, ...(this.#includeAlly ? user.getAllies() : [])].forEach(restoreAll);
  }
}

function restoreAll(critter: Critter): void {
  // splice(0) empties the record and hands over what was in it. Entries that cannot be restored
  // are therefore gone from it too.
  const eaten = critter.battleData?.berriesEaten.splice(0) ?? [];
  // The filter is there for its side effect: restoreBerry runs once for each entry, and the
  // successes are counted. Three eaten and two restored give a count of 2; with 0 no message
  // appears.
  const count = eaten.filter((berryType) => restoreBerry(critter, berryType)).length;
  if (count > 0) {
    say("battle:berriesRestoredCount", { critterNameWithAffix: getCritterNameWithAffix(critter), count });
  }
}

moveAttrs.register("EatBerryAttr", EatBerryAttr);
moveAttrs.register("StealEatBerryAttr", StealEatBerryAttr);
moveAttrs.register("RestoreConsumedBerryAttr", RestoreConsumedBerryAttr);
moveAttrs.register("RestoreRandomConsumedBerryAttr", RestoreRandomConsumedBerryAttr);
moveAttrs.register("RestoreAllConsumedBerriesAttr", RestoreAllConsumedBerriesAttr);

/**
 * Merges the names into the interface of move-attr, so the type checker knows them. A new class
 * needs an entry here as well as its registration above.
 */
declare module "../move-attr" {
  interface MoveAttrClasses {
    EatBerryAttr: typeof EatBerryAttr;
    StealEatBerryAttr: typeof StealEatBerryAttr;
    RestoreConsumedBerryAttr: typeof RestoreConsumedBerryAttr;
    RestoreRandomConsumedBerryAttr: typeof RestoreRandomConsumedBerryAttr;
    RestoreAllConsumedBerriesAttr: typeof RestoreAllConsumedBerriesAttr;
  }
}
