import { PartyOption, PartyUiMode } from "../../../core/enums/menus";
import { Gender } from "../../../core/enums/creature";
import { UiMode } from "../../../core/enums/ui-mode";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import { refuseFusion } from "../../../field/critter/life/fusion";
import { toggleFormChangeItem } from "./form-change-items";
import { clearTransfer, getTransferredItem, handOver, processDiscardMenuInput, startTransfer } from "./held-items";
import { isChoosingReward, listsItems } from "./member-options";
import type { PartyUiHandler } from "./party-ui-handler";
import { askRelease, doRelease } from "./releasing";
import { unsplice } from "./splicing";

/** Does what the row under the cursor says. */
export function chooseOption(screen: PartyUiHandler): boolean {
  const { partyUiMode, menu } = screen;
  const option = menu.rows.selected;
  if (option === PartyOption.CANCEL) {
    screen.clearOptions();
    screen.getUi().playSelect();
  } else if (listsItems(screen)) {
    chooseItem(screen);
  } else if (partyUiMode === PartyUiMode.REMEMBER_MOVE_MODIFIER) {
    chooseMemory(screen, option);
  } else {
    (LOCAL_ACTIONS[option] ?? pick)(screen);
  }
  return true;
}

function chooseItem(screen: PartyUiHandler): void {
  screen.getUi().playSelect();
  if (screen.partyUiMode === PartyUiMode.DISCARD) {
    processDiscardMenuInput(screen);
  } else {
    startTransfer(screen);
    screen.clearOptions();
  }
}

function chooseMemory(screen: PartyUiHandler, move: number): void {
  const refusal = screen.selectFilter(screen.critter);
  if (refusal) {
    screen.clearOptions();
    screen.notify(refusal);
  } else {
    screen.selectCallback?.(screen.getCursor(), move);
    screen.clearOptions();
  }
  screen.getUi().playSelect();
}

/** What every member offers, whatever the screen is open for. */
const LOCAL_ACTIONS: Record<number, (screen: PartyUiHandler) => void> = {
  [PartyOption.SUMMARY]: showSummary,
  [PartyOption.BESTIARY]: showBestiaryPage,
  [PartyOption.UNPAUSE_EVOLUTION]: toggleEvolutions,
  [PartyOption.RENAME]: rename,
  [PartyOption.UNSPLICE]: (screen) => {
    screen.getUi().playSelect();
    unsplice(screen);
  },
  [PartyOption.RELEASE]: (screen) => {
    if (screen.partyUiMode === PartyUiMode.RELEASE) {
      pick(screen);
    } else {
      screen.getUi().playSelect();
      askRelease(screen);
    }
  },
};

/** The item's own use gives the sound. */
const QUIET_MODES = [PartyUiMode.MODIFIER, PartyUiMode.MOVE_MODIFIER, PartyUiMode.TM_MODIFIER];

function pick(screen: PartyUiHandler): void {
  const option = screen.menu.rows.selected;
  const refusal = getRefusal(screen, option);
  screen.clearOptions();
  if (refusal) {
    screen.notify(refusal);
    return;
  }
  handBack(screen, option);
  if (!QUIET_MODES.includes(screen.partyUiMode)) {
    screen.getUi().playSelect();
  }
}

function getRefusal(screen: PartyUiHandler, option: PartyOption): string | null {
  const { critter, partyUiMode } = screen;
  switch (option) {
    case PartyOption.TRANSFER:
      return screen.selectFilter(critter, getTransferredItem(screen));
    case PartyOption.SEND_OUT:
    case PartyOption.PASS_BATON:
      return screen.getSendOutRefusal(critter);
    case PartyOption.SPLICE:
      return refuseFusion(screen.slots[screen.transfer!.slotIndex]!.critter, [critter]);
    default: {
      const move = partyUiMode === PartyUiMode.MOVE_MODIFIER && critter.moveset[option - PartyOption.MOVE_1];
      return screen.selectFilter(critter) ?? (move ? screen.moveSelectFilter(move) : null);
    }
  }
}

function handBack(screen: PartyUiHandler, option: PartyOption): void {
  const { partyUiMode, critter, transfer } = screen;
  const slot = screen.getCursor();
  if (!screen.selectCallback || partyUiMode === PartyUiMode.CHECK) {
    if (option >= PartyOption.FORM_CHANGE_ITEM && isChoosingReward()) {
      const refusal = toggleFormChangeItem(critter, option - PartyOption.FORM_CHANGE_ITEM);
      if (refusal) {
        screen.notify(refusal);
      }
    } else {
      screen.commandSwitch(slot, option === PartyOption.PASS_BATON);
    }
  } else if (option === PartyOption.TRANSFER) {
    handOver(screen, slot);
  } else if (partyUiMode === PartyUiMode.SPLICE && !transfer) {
    startTransfer(screen);
    // Whoever only confirms comes to a partner, not to the same member again.
    const partner = screen.slots.findIndex(
      (other) => other.critter !== critter && !refuseFusion(critter, [other.critter]),
    );
    screen.setCursor(partner === -1 ? screen.cancelCursor : partner);
    // The second is lost.
    screen.getUi().gate.turnPage();
  } else if (partyUiMode === PartyUiMode.SPLICE) {
    screen.selectCallback(transfer!.slotIndex, slot);
    clearTransfer(screen);
  } else if (partyUiMode === PartyUiMode.RELEASE) {
    doRelease(screen, slot);
  } else {
    screen.takeCallback()?.(slot, option);
  }
}

function showSummary(screen: PartyUiHandler): void {
  const ui = screen.getUi();
  ui.playSelect();
  void ui.setModeWithoutClear(UiMode.SUMMARY, { critter: screen.critter }).then(() => screen.clearOptions());
}

function showBestiaryPage(screen: PartyUiHandler): void {
  const { species, formIndex, shiny, variant, gender } = screen.critter;
  const ui = screen.getUi();
  ui.playSelect();
  const wish = { shiny, variant, form: formIndex, female: gender === Gender.FEMALE };
  void ui.setOverlayMode(UiMode.BESTIARY_PAGE, { species, formIndex, wish }).then(() => screen.clearOptions());
}

function toggleEvolutions(screen: PartyUiHandler): void {
  const { critter } = screen;
  screen.clearOptions();
  screen.getUi().playSelect();
  critter.pauseEvolutions = !critter.pauseEvolutions;
  const key = critter.pauseEvolutions ? "pausedEvolutions" : "unpausedEvolutions";
  screen.notify(t(`partyUiHandler:${key}`, { critterName: getCritterNameWithAffix(critter) }));
}

function rename(screen: PartyUiHandler): void {
  const { critter } = screen;
  const ui = screen.getUi();
  screen.clearOptions();
  ui.playSelect();
  const confirm = (nickname: string): void => {
    ui.playSelect();
    critter.nickname = nickname;
    void critter.updateInfo();
    screen.rebuildPartySlots();
    void ui.returnTo(UiMode.PARTY);
  };
  const cancel = (): void => void ui.returnTo(UiMode.PARTY);
  void ui.setModeWithoutClear(UiMode.RENAME_CRITTER, {
    buttonActions: [confirm, cancel],
    text: critter.getNameToRender(),
  });
}
