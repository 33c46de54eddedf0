import { PartyOption, PartyUiMode } from "../../../core/enums/menus";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { type CritterHeldItemModifier, getTransferableItems } from "../../../items/held-item";
import type { PartyUiHandler } from "./party-ui-handler";

/** What was taken up and waits for a second member: an item, all items, or the member itself for a splice. */
export interface Transfer {
  slotIndex: number;
  /** Its place in `getTransferableItems`. */
  itemIndex: number;
  all: boolean;
  quantity: number;
}

export function startTransfer(screen: PartyUiHandler): void {
  const { rows, quantities } = screen.menu;
  const slotIndex = screen.getCursor();
  const all = rows.selected === PartyOption.ALL;
  screen.transfer = { slotIndex, itemIndex: rows.index, all, quantity: quantities[rows.index] ?? 1 };
  markTransfer(screen);
  screen.showText("", { delay: 0 });
}

/** Shows where it comes from, and who can take it. */
export function markTransfer(screen: PartyUiHandler): void {
  screen.slots[screen.transfer!.slotIndex]!.setTransfer(true);
  if (screen.partyUiMode !== PartyUiMode.MODIFIER_TRANSFER) {
    return;
  }
  const chosen = getTransferredItem(screen);
  for (const slot of screen.slots) {
    const verdict = screen.selectFilter(slot.critter, chosen) ? "notAble" : "able";
    slot.showDescription(slot.transfer ? "" : verdict);
  }
}

/** Nothing when all items go at once. */
export function getTransferredItem({ transfer, slots }: PartyUiHandler): CritterHeldItemModifier | undefined {
  return transfer && !transfer.all
    ? getTransferableItems(slots[transfer.slotIndex]!.critter)[transfer.itemIndex]
    : undefined;
}

export function clearTransfer(screen: PartyUiHandler): void {
  screen.transfer = null;
  for (const slot of screen.slots) {
    slot.setTransfer(false);
    slot.showDescription(null);
  }
  screen.showText("", { delay: 0 });
}

/** The last item first: an item that leaves whole must not change the places of those still to come. */
export function handOver(screen: PartyUiHandler, target: number): void {
  const { slotIndex, itemIndex, all, quantity } = screen.transfer!;
  if (slotIndex !== target) {
    const items = getTransferableItems(screen.slots[slotIndex]!.critter);
    const gifts = all ? items.map((item, i) => [i, item.getStackCount()]).toReversed() : [[itemIndex, quantity]];
    for (const [item, count] of gifts) {
      screen.selectCallback?.(slotIndex, item!, count!, target);
    }
  }
  clearTransfer(screen);
}

/** Wraps around at both ends of the stack. */
export function changeQuantity(screen: PartyUiHandler, step: 1 | -1): boolean {
  const { quantities, rows } = screen.menu;
  const stack = getSelectedStack(screen);
  if (!stack) {
    return false;
  }
  quantities[rows.index] = ((quantities[rows.index]! - 1 + step + stack) % stack) + 1;
  return true;
}

export function resetQuantity(screen: PartyUiHandler): void {
  const stack = getSelectedStack(screen);
  if (stack) {
    screen.menu.quantities[screen.menu.rows.index] = stack;
  }
}

/** How many there are of the item under the cursor; nothing on other rows. */
export function getSelectedStack({ menu, critter }: PartyUiHandler): number | undefined {
  const { rows } = menu;
  const isItem = rows.selected !== PartyOption.ALL && rows.selected !== PartyOption.CANCEL;
  return isItem ? getTransferableItems(critter)[rows.index]?.getStackCount() : undefined;
}

/** Throws away the row's item, or all of them, after a question. */
export function processDiscardMenuInput(screen: PartyUiHandler): void {
  const { menu, critter } = screen;
  const { rows, quantities } = menu;
  const items = getTransferableItems(critter).map((item, i) => ({ item, quantity: quantities[i]! }));
  // The row behind the items means all of them.
  const one = items[rows.index];
  const chosen = one ? [one] : items;
  const what = one ? `${one.item.type.name} (${one.quantity})` : t("partyUiHandler:ALL");
  screen.clearOptions();
  // A finger may have missed the row that was meant, and the rows are gone.
  screen.ask(
    `${what}\n${t("partyUiHandler:discardConfirmation")}`,
    () => {
      for (const { item, quantity } of chosen) {
        globalScene.tryDiscardHeldItemModifier(item, quantity);
      }
      globalScene.updateModifiers();
      screen.showText("", { delay: 0 });
    },
    () => screen.showPartyText(),
  );
}
