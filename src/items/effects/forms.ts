import type Phaser from "phaser";
import type { FormChangeItem } from "../../core/enums/form-change-item";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { countTreasure } from "../../data/evolutions/conditions";
import { CritterHeldItemModifier, type HolderUse } from "../held-item";
import { modifierStackText } from "../icons";
import { modifierClasses, type PersistentModifier } from "../modifier";
import type { ModifierType } from "../modifier-type";

interface FormItemSwitch extends HolderUse {
  active: boolean;
}

/** Gives its holder another form for as long as it is switched on. */
export class CritterFormChangeItemModifier extends CritterHeldItemModifier {
  override isTransferable = false;
  readonly formChangeItem: FormChangeItem;
  active: boolean;

  constructor(
    type: ModifierType,
    critterId: number,
    formChangeItem: FormChangeItem,
    active: boolean,
    stackCount?: number,
  ) {
    super(type, critterId, stackCount);
    this.formChangeItem = formChangeItem;
    this.active = active;
  }

  override matchType(other: PersistentModifier): boolean {
    return other instanceof CritterFormChangeItemModifier && other.formChangeItem === this.formChangeItem;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.formChangeItem, this.active];
  }

  /** With `active` false the holder leaves the form, although the item stays switched on. */
  override apply({ critter, active }: FormItemSwitch): boolean {
    const wasActive = this.active;
    this.active &&= active;
    const isChanging = globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeItemTrigger");
    this.active = wasActive;
    return isChanging;
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("CritterFormChangeItemModifier", CritterFormChangeItemModifier);

/** Shows how near its holder is to an evolution that treasure brings about. */
export class EvoTrackerModifier extends CritterHeldItemModifier {
  override isTransferable = false;
  readonly species: SpeciesId;
  readonly required: number;

  constructor(type: ModifierType, critterId: number, species: SpeciesId, required: number, stackCount?: number) {
    super(type, critterId, stackCount);
    this.species = species;
    this.required = required;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.species, this.required];
  }

  override apply({ critter }: HolderUse): boolean {
    this.stackCount = countTreasure(critter);
    return true;
  }

  override getIconStackText(): Phaser.GameObjects.BitmapText {
    return modifierStackText(this, this.getStackCount() >= this.required);
  }

  override getMaxHeldItemCount(): number {
    return 999;
  }
}
modifierClasses.register("EvoTrackerModifier", EvoTrackerModifier);

declare module "../modifier" {
  interface ModifierClasses {
    CritterFormChangeItemModifier: typeof CritterFormChangeItemModifier;
    EvoTrackerModifier: typeof EvoTrackerModifier;
  }
}
