import type Phaser from "phaser";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import type { MoveUse } from "../moves/move-use";
import { heldItemIcon } from "./icons";
import {
  areEqual,
  isSameClass,
  type ItemQuestion,
  modifierClasses,
  type ModifierName,
  type ModifierOf,
  PersistentModifier,
} from "./modifier";
import type { ModifierType } from "./modifier-type";

/** What a held item always knows of a question or a moment. */
export interface HolderUse {
  critter: Critter;
}

/** The holder's move is over. */
export interface MoveUsed extends HolderUse {
  use: MoveUse;
}

export interface HolderQuestion<Value> extends HolderUse, ItemQuestion<Value> {}

/** An item that one creature holds. It knows its holder by id only, so that it outlives switches and reloads. */
export abstract class CritterHeldItemModifier extends PersistentModifier {
  /** -1 stands for anybody. */
  critterId: number;
  isTransferable = true;
  /** Whether it has no effect while its holder can't use items. Most work by themselves. */
  readonly isHandled: boolean = false;
  /** Whether it is gone when it has done its work. In squad battles its kind works once a wave instead. */
  readonly isUsedUp: boolean = false;

  constructor(type: ModifierType, critterId: number, stackCount?: number) {
    super(type, stackCount);
    this.critterId = critterId;
  }

  /** How many of them one creature can hold. */
  abstract getMaxHeldItemCount(holder: Critter): number;

  /** Whether the other is the same kind of item, whoever holds it. */
  matchType(other: PersistentModifier): boolean {
    return isSameClass(this, other) && areEqual(this.getArgs().slice(1), other.getArgs().slice(1));
  }

  override match(other: PersistentModifier): boolean {
    return this.matchType(other) && (other as CritterHeldItemModifier).critterId === this.critterId;
  }

  override getArgs(): unknown[] {
    return [this.critterId];
  }

  override shouldApply({ critter }: HolderUse): boolean {
    return this.worksFor(critter);
  }

  /** Whether the creature holds it, can use it, and has not spent it for this wave. */
  worksFor(critter: Critter): boolean {
    return (
      (this.critterId === critter.id || this.critterId === -1) &&
      !critter.battleData?.qorvaUsedConsumableIds.includes(this.type.id) &&
      !(this.isHandled && critter.isHeldItemEffectSuppressed())
    );
  }

  override isIconVisible(): boolean {
    return !!this.getCritter()?.isOnField();
  }

  override getIcon(forSummary?: boolean): Phaser.GameObjects.Container {
    const holder = this.getCritter();
    return forSummary || !holder ? super.getIcon().setScale(0.5) : heldItemIcon(this, holder);
  }

  getCritter(): Critter | null {
    return this.critterId ? globalScene.getCritterById(this.critterId) : null;
  }

  /** A factor for the score that a beaten holder is worth. */
  getScoreMultiplier(): number {
    return 1;
  }

  /** For the reward pools what counts is whether anybody in the party has room for one more. */
  getMaxStackCount(forThreshold?: boolean): number {
    const holder = this.getCritter();
    if (!holder) {
      return 0;
    }
    const holders = forThreshold && holder.isPlayer() ? globalScene.getPlayerParty() : [holder];
    return Math.max(...holders.map((critter) => this.getMaxHeldItemCount(critter)));
  }
}
modifierClasses.register("CritterHeldItemModifier", CritterHeldItemModifier);

/** What a creature holds that can change hands. */
export function getTransferableItems(critter: Critter): CritterHeldItemModifier[] {
  return critter.getHeldItems().filter((item) => item.isTransferable);
}

export function getHeldBerries(critter: Critter): ModifierOf<"BerryModifier">[] {
  return critter.getHeldItems().filter((item) => modifierClasses.is(item, "BerryModifier"));
}

export type HeldItemName = {
  [K in ModifierName]: ModifierOf<K> extends CritterHeldItemModifier ? K : never;
}[ModifierName];

declare module "./modifier" {
  interface ModifierClasses {
    CritterHeldItemModifier: typeof CritterHeldItemModifier;
  }
}
