/*
 * Asks the player, through the party screen, for whom an item is, and turns the picked slot and
 * option into what the item is made with. `chooseTarget` branches by the kind of item: a fusion
 * needs two members, a move item a move, a form-change item a second menu. `askParty` wraps the
 * screen's callback in a promise, and what its `option` means depends on the purpose the screen
 * was opened with. Backing out of either menu gives null.
 */
import { bringWithinReach } from "../battle/line-up";
import { FormChangeItem } from "../core/enums/form-change-item";
import { PartyOption, PartyUiMode } from "../core/enums/menus";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { t } from "../core/text/i18n";
import type { PlayerCritter } from "../field/player-critter";
import { getAvailableFormChangeItems, refuseFormOf } from "../items/species/form-items";
import { type CritterModifierType, CritterMoveModifierType } from "../items/kinds/bases";
import { EvolutionItemModifierType, SmartFormChangeItemModifierType } from "../items/kinds/forms";
import { CritterPpRestoreModifierType, CritterPpUpModifierType } from "../items/kinds/medicine";
import {
  CritterNatureChangeModifierType,
  FuseCritterModifierType,
  LucaralizeModifierType,
  RememberMoveModifierType,
  TmModifierType,
} from "../items/kinds/training";
import type { ItemChoice, ModifierType } from "../items/modifier-type";
import { filterIdleGuests } from "../ui/battle/party/filters";

/** Two members, a nature, a type or a stage make way for what they bring. */
const REPLACES_FOR_GOOD = [
  FuseCritterModifierType,
  CritterNatureChangeModifierType,
  LucaralizeModifierType,
  EvolutionItemModifierType,
];

/** What a kind makes its item for. */
export type ItemTarget = [member: PlayerCritter, choice?: ItemChoice];

/** Asks for whom an item is. Nobody is null. */
export async function chooseTarget(type: ModifierType): Promise<ItemTarget | null> {
  if (type instanceof FuseCritterModifierType) {
    const { member, partner } = await askParty(PartyUiMode.SPLICE, type);
    // Picking the same member twice counts as picking nobody.
    return member && partner && member !== partner ? [member, { partner }] : null;
  }
  const { member, option } = await askParty(getPurpose(type), type);
  if (!member) {
    return null;
  }
  if (type instanceof SmartFormChangeItemModifierType) {
    return chooseFormChangeItem(member);
  }
  if (type instanceof CritterMoveModifierType) {
    // Here the option is an entry of the party menu, so MOVE_1 is subtracted to get index 0 for
    // the first move. For a remembered move, below, the option is the index already.
    return [member, { moveIndex: option - PartyOption.MOVE_1 }];
  }
  return type instanceof RememberMoveModifierType ? [member, { moveIndex: option }] : [member];
}

function getPurpose(type: ModifierType): PartyUiMode {
  if (type instanceof CritterMoveModifierType) {
    return PartyUiMode.MOVE_MODIFIER;
  }
  if (type instanceof TmModifierType) {
    return PartyUiMode.TM_MODIFIER;
  }
  return type instanceof RememberMoveModifierType ? PartyUiMode.REMEMBER_MOVE_MODIFIER : PartyUiMode.MODIFIER;
}

interface Answer {
  member?: PlayerCritter;
  option: number;
  /** Where two are picked, there is no option. */
  partner?: PlayerCritter;
}

/** A slot beyond the party stands for nobody. */
function askParty(purpose: PartyUiMode, type: ModifierType): Promise<Answer> {
  const { isRemedy, selectFilter } = type as CritterModifierType;
  // The first reason found stands, and null means that the member is accepted. A remedy skips the
  // check on idle guests, and a kind without a `selectFilter` has nothing more to object.
  const refuse = (member: PlayerCritter): string | null =>
    (isRemedy ? null : filterIdleGuests(member)) ?? selectFilter?.(member) ?? null;
  // The same refusal decides who is brought within reach and whom the screen turns down, so the
  // two agree.
  const putBack = bringWithinReach((member) => !refuse(member), true);
  return new Promise((resolve) => {
    void globalScene.ui.setModeWithoutClear(UiMode.PARTY, {
      purpose,
      // The members are looked up before `putBack` runs and handed on as objects, so their slots
      // no longer matter afterwards. `partner` is looked up whatever the purpose, but only the
      // fusion reads it.
      choose: (slot, option) => {
        const party = globalScene.getPlayerParty();
        const answer = { member: party[slot], option, partner: party[option] };
        putBack();
        resolve(answer);
      },
      refuse,
      refuseMove: type instanceof CritterMoveModifierType ? type.moveSelectFilter : undefined,
      tmMove: type instanceof TmModifierType ? type.moveId : undefined,
      showsPp: type instanceof CritterPpRestoreModifierType || type instanceof CritterPpUpModifierType,
      isForGood: REPLACES_FOR_GOOD.some((kind) => type instanceof kind),
    });
  });
}

async function chooseFormChangeItem(member: PlayerCritter): Promise<ItemTarget | null> {
  const items = getAvailableFormChangeItems(member).filter((item) => !refuseFormOf(item, member));
  // A member was picked, but no item would work on it: the error sound says so, and the caller
  // gets the same null as for a cancel.
  if (items.length === 0) {
    globalScene.ui.playError();
    return null;
  }
  const item = await showFormChangeItemSelection(items);
  return item === null ? null : [member, { formItem: item }];
}

function showFormChangeItemSelection(items: FormChangeItem[]): Promise<FormChangeItem | null> {
  return new Promise((resolve) => {
    const row = (key: string, answer: FormChangeItem | null) => ({
      label: t(key),
      isFinal: answer !== null,
      handler: () => {
        resolve(answer);
        return true;
      },
    });
    // Cancel comes last and answers null, so choosing it settles the promise as well.
    const options = [
      ...items.map((item) => row(`modifierType:FormChangeItem.${FormChangeItem[item]}`, item)),
      row("battle:cancel", null),
    ];
    void globalScene.ui.setMode(UiMode.OPTION_SELECT, { options, maxOptions: 6, supportHover: true });
  });
}
