import { EvolutionItem } from "../../core/enums/evolution-item";
import { FormChangeItem } from "../../core/enums/form-change-item";
import { ModifierTier } from "../../core/enums/item";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { refuseEvolution } from "../../field/critter/life/evolution";
import { canUseFormItem, getAvailableFormChangeItems, refuseFormOf } from "../species/form-items";
import { findItemEvolution } from "../species/item-evolutions";
import { type Modifier, modifierClasses } from "../modifier";
import type { ModifierType } from "../modifier-type";
import { CritterModifierType, noEffectText } from "./bases";

const texts = "modifierType:ModifierType.";

export class EvolutionItemModifierType extends CritterModifierType {
  readonly evolutionItem: EvolutionItem;

  constructor(evolutionItem: EvolutionItem) {
    super(
      "",
      EvolutionItem[evolutionItem].toLowerCase(),
      (type, critter) => modifierClasses.create("EvolutionItemModifier", type as EvolutionItemModifierType, critter.id),
      {
        selectFilter: (critter) => {
          const evolution = findItemEvolution(critter, evolutionItem);
          return evolution ? refuseEvolution(critter, evolution) : noEffectText();
        },
      },
    );
    this.evolutionItem = evolutionItem;
  }

  override get name(): string {
    return t(`modifierType:EvolutionItem.${EvolutionItem[this.evolutionItem]}`);
  }

  override getDescription(): string {
    return t(`${texts}EvolutionItemModifierType.description`);
  }

  getPregenArgs(): unknown[] {
    return [this.evolutionItem];
  }
}

const makeFormItem = (type: ModifierType, critter: Critter, item: FormChangeItem): Modifier =>
  modifierClasses.create("CritterFormChangeItemModifier", type, critter.id, item, true);

export class FormChangeItemModifierType extends CritterModifierType {
  readonly formChangeItem: FormChangeItem;

  constructor(formChangeItem: FormChangeItem) {
    super(
      "",
      FormChangeItem[formChangeItem].toLowerCase(),
      (type, critter) => makeFormItem(type, critter, formChangeItem),
      {
        selectFilter: (critter) =>
          canUseFormItem(critter, formChangeItem) ? refuseFormOf(formChangeItem, critter) : noEffectText(),
      },
    );
    this.formChangeItem = formChangeItem;
  }

  override get name(): string {
    return t(`modifierType:FormChangeItem.${FormChangeItem[this.formChangeItem]}`);
  }

  override getDescription(): string {
    return t(`${texts}FormChangeItemModifierType.description`);
  }

  getPregenArgs(): unknown[] {
    return [this.formChangeItem];
  }
}

export function isRareFormItem(item: FormChangeItem): boolean {
  return item < 100 || item >= 200;
}

/** As its generator would make it, so that a save finds it again. */
function makeFormItemType(item: FormChangeItem): FormChangeItemModifierType {
  const type = new FormChangeItemModifierType(item);
  type.id = isRareFormItem(item) ? "RARE_FORM_CHANGE_ITEM" : "FORM_CHANGE_ITEM";
  type.setTier(isRareFormItem(item) ? ModifierTier.OUTLAW : ModifierTier.ULTRA);
  return type;
}

/** Becomes whichever form item the player chooses for a member. */
export class SmartFormChangeItemModifierType extends CritterModifierType {
  constructor() {
    super(
      `${texts}SMART_FORM_CHANGE_ITEM`,
      "smart_form_change_item",
      (_type, critter, { formItem }) => {
        const item = formItem ?? getAvailableFormChangeItems(critter)[0] ?? FormChangeItem.AMBER_HEART;
        return makeFormItem(makeFormItemType(item), critter, item);
      },
      {
        selectFilter: (critter) => {
          const refusals = getAvailableFormChangeItems(critter).map((item) => refuseFormOf(item, critter));
          return refusals.includes(null) ? null : (refusals[0] ?? noEffectText());
        },
      },
    );
  }
}
