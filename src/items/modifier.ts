import type Phaser from "phaser";
import { ClassRegistry, type Member } from "../core/registry";
import { modifierIcon, modifierStackText } from "./icons";
import type { ModifierType } from "./modifier-type";

/**
 * Each item module adds its class here: `interface ModifierClasses { ExpShareModifier: typeof ExpShareModifier }`. Saves
 * name these classes.
 */
export interface ModifierClasses {
  Modifier: typeof Modifier;
  ConsumableModifier: typeof ConsumableModifier;
  PersistentModifier: typeof PersistentModifier;
}
export type ModifierName = keyof ModifierClasses;
export type ModifierOf<K extends ModifierName> = Member<ModifierClasses, K>;

export const modifierClasses = new ClassRegistry<ModifierClasses>();

/** An item in effect: the live object that an item kind makes. */
export abstract class Modifier {
  readonly type: ModifierType;

  constructor(type: ModifierType) {
    this.type = type;
  }

  /** Whether the other is the same stackable item. */
  match(_other: Modifier): boolean {
    return false;
  }

  /** Whether the item has a say in what it is asked, or acts upon what it is told. */
  shouldApply(_use: object): boolean {
    return true;
  }

  /** Acts, and answers whether it took effect. */
  apply(_use: object): boolean {
    return false;
  }
}
modifierClasses.register("Modifier", Modifier);

/** A question. Whoever has a say in it changes the value, and nothing else. */
export interface ItemQuestion<Value = unknown> {
  value: Value;
}

/** Used once, at the moment it is added. */
export abstract class ConsumableModifier extends Modifier {
  add(_modifiers: PersistentModifier[]): boolean {
    return true;
  }
}
modifierClasses.register("ConsumableModifier", ConsumableModifier);

/** Stays in one of the scene's two item lists. */
export abstract class PersistentModifier extends Modifier {
  stackCount: number;
  /** Counts towards the total, but neither saved nor kept over an update. */
  virtualStackCount = 0;

  constructor(type: ModifierType, stackCount = 1) {
    super(type);
    this.stackCount = stackCount;
  }

  /** Joins the first item that matches, whole or not at all; appended when none does. */
  add(modifiers: PersistentModifier[], virtual: boolean): boolean {
    const existing = modifiers.find((modifier) => this.match(modifier));
    if (existing) {
      return existing.incrementStack(this.stackCount, virtual);
    }
    if (virtual) {
      this.virtualStackCount += this.stackCount;
      this.stackCount = 0;
    }
    modifiers.push(this);
    return true;
  }

  override match(other: Modifier): boolean {
    return isSameClass(this, other) && areEqual(this.getArgs(), (other as PersistentModifier).getArgs());
  }

  clone(): this {
    const ownClass = this.constructor as new (type: ModifierType, ...args: unknown[]) => this;
    return new ownClass(this.type, ...this.getArgs(), this.stackCount);
  }

  /** The constructor's arguments between the type and the stack count: saves and copies are rebuilt from them. */
  getArgs(): unknown[] {
    return [];
  }

  incrementStack(amount: number, virtual: boolean): boolean {
    if (this.getStackCount() + amount > this.getMaxStackCount()) {
      return false;
    }
    if (virtual) {
      this.virtualStackCount += amount;
    } else {
      this.stackCount += amount;
    }
    return true;
  }

  getStackCount(): number {
    return this.stackCount + this.virtualStackCount;
  }

  /** Has a say in a question: changes its value, and nothing in the game. */
  answer(_question: ItemQuestion): void {}

  /** With `forThreshold`, the most any member of the party could have. */
  abstract getMaxStackCount(forThreshold?: boolean): number;

  isIconVisible(): boolean {
    return true;
  }

  getIcon(_forSummary?: boolean): Phaser.GameObjects.Container {
    return modifierIcon(this);
  }

  /** Nothing for an item that can't be stacked. */
  getIconStackText(): Phaser.GameObjects.BitmapText | null {
    return this.getMaxStackCount() === 1 ? null : modifierStackText(this);
  }
}
modifierClasses.register("PersistentModifier", PersistentModifier);

export function isSameClass(one: Modifier, other: Modifier): boolean {
  return one.constructor === other.constructor;
}

/** Of arguments as saves hold them: plain values and lists. */
export function areEqual(some: unknown[], others: unknown[]): boolean {
  return JSON.stringify(some) === JSON.stringify(others);
}
