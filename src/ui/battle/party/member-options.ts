import { hasPlace } from "../../../battle/line-up";
import { PartyOption, PartyUiMode } from "../../../core/enums/menus";
import { MoveResult } from "../../../core/enums/move";
import { ChallengeId } from "../../../core/enums/run";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { t } from "../../../core/text/i18n";
import { critterEvolutions } from "../../../data/evolutions/critter-evolutions";
import type { PlayerCritter } from "../../../field/player-critter";
import { getTransferableItems } from "../../../items/held-item";
import { allMoves } from "../../../moves/all-moves";
import { getBBCodeFrag, markupInWindow } from "../../text/markup";
import { getFormChangeItemsModifiers } from "./form-change-items";
import type { Transfer } from "./held-items";

const { SUMMARY, BESTIARY, RENAME, UNPAUSE_EVOLUTION, UNSPLICE, RELEASE, ALL, MOVE_1, FORM_CHANGE_ITEM } = PartyOption;

/** For whom the rows are. */
export interface MemberContext {
  partyUiMode: PartyUiMode;
  fieldIndex: number;
  slotIndex: number;
  critter: PlayerCritter;
  transfer: Transfer | null;
  showMovePp: boolean;
}

/** The rows name what they hold by number: items of the member and moves it can remember. */
export function listsItems({ partyUiMode, transfer }: Pick<MemberContext, "partyUiMode" | "transfer">): boolean {
  return partyUiMode === PartyUiMode.DISCARD || (partyUiMode === PartyUiMode.MODIFIER_TRANSFER && !transfer);
}

/** What can be done with a member, from top to bottom. */
export function getMemberOptions(context: MemberContext): number[] {
  const { partyUiMode, critter, transfer, slotIndex } = context;
  if (listsItems(context)) {
    const items = getTransferableItems(critter).map((_, i) => i);
    return items.length > 1 ? [...items, ALL] : items;
  }
  const common = getCommonOptions(critter);
  const unsplice = critter.isFusion() ? [UNSPLICE] : [];
  switch (partyUiMode) {
    case PartyUiMode.SWITCH:
      return [...getSwitchOptions(context), ...common, ...unsplice, RELEASE];
    case PartyUiMode.FAINT_SWITCH:
    case PartyUiMode.POST_BATTLE_SWITCH:
      return [...getSwitchOptions(context), ...common];
    case PartyUiMode.REVIVAL_BLESSING:
      return [PartyOption.REVIVE, ...common];
    case PartyUiMode.MODIFIER:
      return [PartyOption.APPLY, ...common];
    case PartyUiMode.MOVE_MODIFIER:
      return critter.moveset.flatMap((move, i) => (move ? [MOVE_1 + i] : []));
    case PartyUiMode.TM_MODIFIER:
      return [PartyOption.TEACH, ...common];
    case PartyUiMode.REMEMBER_MOVE_MODIFIER:
      return critter.getLearnableLevelMoves().map((_, i) => i);
    case PartyUiMode.MODIFIER_TRANSFER:
      return [PartyOption.TRANSFER, ...common];
    case PartyUiMode.SPLICE: {
      const splice = transfer ? (transfer.slotIndex === slotIndex ? [] : [PartyOption.SPLICE]) : [PartyOption.APPLY];
      return [...splice, ...common, ...unsplice];
    }
    case PartyUiMode.RELEASE:
      return [RELEASE, ...common];
    case PartyUiMode.SELECT:
      return [PartyOption.SELECT, ...common];
    default:
      return isChoosingReward()
        ? [...common, RELEASE, ...getFormChangeItemsModifiers(critter).map((_, i) => FORM_CHANGE_ITEM + i)]
        : common;
  }
}

export const isChoosingReward = (): boolean => phases.is(globalScene.getCurrentPhase(), "SelectModifierPhase");

function getCommonOptions(critter: PlayerCritter): PartyOption[] {
  const canEvolve = [critter.species, critter.fusionSpecies].some(
    (species) => species && species.speciesId in critterEvolutions,
  );
  const evolvesAtRandom = globalScene.gameMode.hasChallenge(ChallengeId.SUIJI);
  return [SUMMARY, BESTIARY, RENAME, ...(canEvolve && !evolvesAtRandom ? [UNPAUSE_EVOLUTION] : [])];
}

function getSwitchOptions({ partyUiMode, fieldIndex, critter }: MemberContext): PartyOption[] {
  if (hasPlace(critter)) {
    return [];
  }
  const leaver = globalScene.getPlayerField()[fieldIndex];
  if (partyUiMode === PartyUiMode.FAINT_SWITCH) {
    return [leaver && hasPassedBaton(leaver) ? PartyOption.PASS_BATON : PartyOption.SEND_OUT];
  }
  return leaver?.getActiveItem("SwitchEffectTransferModifier")
    ? [PartyOption.SEND_OUT, PartyOption.PASS_BATON]
    : [PartyOption.SEND_OUT];
}

function hasPassedBaton(critter: PlayerCritter): boolean {
  const last = critter.getMoveHistory().at(-1);
  return (
    last?.result === MoveResult.SUCCESS &&
    !!allMoves[last.move]?.getAttrs("ForceSwitchOutAttr").some((attr) => attr.isBatonPass())
  );
}

/** A row's text, with its colours. `quantities` are those chosen of each item. */
export function getOptionLabel(context: MemberContext, option: number, quantities: number[]): string {
  const style = isForeignMove(context, option) ? TextStyle.SUMMARY_BLUE : TextStyle.WINDOW;
  return markupInWindow(getBBCodeFrag(getOptionText(context, option, quantities), style, globalScene.uiTheme));
}

function getOptionText(context: MemberContext, option: number, quantities: number[]): string {
  const { partyUiMode, critter, showMovePp } = context;
  if (option === PartyOption.SCROLL_UP || option === PartyOption.SCROLL_DOWN) {
    return option === PartyOption.SCROLL_UP ? "↑" : "↓";
  }
  if (option === PartyOption.CANCEL || option === ALL) {
    return t(`partyUiHandler:${PartyOption[option]}`);
  }
  if (partyUiMode === PartyUiMode.REMEMBER_MOVE_MODIFIER) {
    return allMoves[critter.getLearnableLevelMoves()[option]!]!.name;
  }
  if (listsItems(context)) {
    return getItemText(critter, option, quantities[option]);
  }
  if (option >= MOVE_1) {
    const move = critter.moveset[option - MOVE_1]!;
    const maxPp = move.getMovePp();
    return showMovePp ? `${move.getName()} ${maxPp - move.ppUsed}/${maxPp}` : move.getName();
  }
  if (option >= FORM_CHANGE_ITEM) {
    const item = getFormChangeItemsModifiers(critter)[option - FORM_CHANGE_ITEM]!;
    return `${t(`partyUiHandler:${item.active ? "DEACTIVATE" : "ACTIVATE"}`)} ${item.type.name}`;
  }
  const isEvolving = option === UNPAUSE_EVOLUTION && !critter.pauseEvolutions;
  return t(`partyUiHandler:${isEvolving ? "PAUSE_EVOLUTION" : PartyOption[option]}`);
}

/** More than one of an item can be divided; a full stack stands out. */
function getItemText(critter: PlayerCritter, index: number, quantity = 1): string {
  const item = getTransferableItems(critter)[index]!;
  const stack = item.getStackCount();
  if (stack <= 1) {
    return item.type.name;
  }
  const count = `(${quantity})`;
  const isFull = stack === item.getMaxHeldItemCount(critter);
  return `${item.type.name} ${isFull ? getBBCodeFrag(count, TextStyle.SUMMARY_RED, globalScene.uiTheme) : count}`;
}

/** What can be remembered, but is not learned by growing. */
function isForeignMove({ partyUiMode, critter }: MemberContext, option: number): boolean {
  if (partyUiMode !== PartyUiMode.REMEMBER_MOVE_MODIFIER || option < 0 || option >= PartyOption.SCROLL_UP) {
    return false;
  }
  const move = critter.getLearnableLevelMoves()[option];
  return !critter
    .getSpeciesForm()
    .getLevelMoves()
    .some(([, levelMove]) => levelMove === move);
}
