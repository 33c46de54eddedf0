import type { Critter } from "../field/critter";
import { ModifierType } from "./modifier-type";

/** Turns itself into a kind that suits the party. */
export class ModifierTypeGenerator extends ModifierType {
  readonly genTypeFunc: (party: Critter[], pregenArgs?: unknown[]) => ModifierType | null;

  constructor(genTypeFunc: ModifierTypeGenerator["genTypeFunc"]) {
    super("", "");
    this.genTypeFunc = genTypeFunc;
  }

  generateType(party: Critter[], pregenArgs?: unknown[]): ModifierType | null {
    const type = this.genTypeFunc(party, pregenArgs);
    if (type) {
      type.id = this.id;
      type.tier = this.tier;
    }
    return type;
  }
}

/** Every kind of item by its id. */
export const modifierTypes: Record<string, () => ModifierType> = {};

export function getModifierTypeFuncById(id: string): (() => ModifierType) | undefined {
  return Object.hasOwn(modifierTypes, id) ? modifierTypes[id] : undefined;
}
