import { Button } from "../../../core/enums/button";
import { PartyOption, PartyUiMode } from "../../../core/enums/menus";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import { getTransferableItems } from "../../../items/held-item";
import { allMoves } from "../../../moves/all-moves";
import { offerToPointer, onTap } from "../pointing";
import { MoveInfoOverlay } from "../screens/move-info-overlay";
import { chooseOption } from "./choices";
import { changeQuantity, getSelectedStack, resetQuantity } from "./held-items";
import { getMemberOptions, getOptionLabel, listsItems, type MemberContext } from "./member-options";
import { isArrow, OptionRows } from "./option-rows";
import { OptionWindow } from "./option-window";
import type { PartyUiHandler } from "./party-ui-handler";

/** Where a member is only selected, it may be for good: an encounter takes some away. */
const COSTS_A_MEMBER = [PartyOption.RELEASE, PartyOption.SPLICE, PartyOption.SELECT];

/** The rows beside a member's card: what can be done with it, its items or its moves. */
export class MemberMenu {
  isOpen = false;
  rows = new OptionRows([]);
  /** How many of each of the member's items are meant. */
  quantities: number[] = [];
  /** Covers what the screen says. */
  readonly moveInfo = new MoveInfoOverlay({
    scale: 1,
    top: true,
    x: 1,
    y: -MoveInfoOverlay.getHeight(1) - 1,
    width: 130,
  });
  readonly #window = new OptionWindow();
  readonly #screen: PartyUiHandler;

  constructor(screen: PartyUiHandler) {
    this.#screen = screen;
  }

  get container(): Phaser.GameObjects.Container {
    return this.#window.container;
  }

  get width(): number {
    return this.#window.width;
  }

  get #context(): MemberContext {
    const { partyUiMode, fieldIndex, critter, transfer, showMovePp } = this.#screen;
    return { partyUiMode, fieldIndex, slotIndex: this.#screen.getCursor(), critter, transfer, showMovePp };
  }

  open(): void {
    const context = this.#context;
    this.isOpen = true;
    // Whoever has picked a member has seen the party.
    globalScene.ui.gate.look();
    globalScene.ui.gate.endTap();
    this.quantities = listsItems(context)
      ? getTransferableItems(context.critter).map((item) => item.getStackCount())
      : [];
    this.rows = new OptionRows(getMemberOptions(context));
    this.#draw();
    const critterName = getCritterNameWithAffix(context.critter);
    this.#screen.showText(t(`partyUiHandler:${getPrompt(context)}`, { critterName }), { delay: 0 });
  }

  close(): void {
    this.isOpen = false;
    this.moveInfo.clear();
    this.#window.clear();
  }

  get isFinal(): boolean {
    return COSTS_A_MEMBER.includes(this.rows.selected);
  }

  processInput(button: Button): boolean {
    const screen = this.#screen;
    if (button === Button.ACTION) {
      return chooseOption(screen);
    }
    if (button === Button.CANCEL) {
      screen.clearOptions();
      screen.getUi().playSelect();
      return true;
    }
    const isItemList = listsItems(screen);
    if (button === Button.UP || button === Button.DOWN) {
      if (isItemList) {
        resetQuantity(screen);
      }
      this.rows.move(button === Button.UP ? -1 : 1);
      screen.getUi().playSelect();
    } else if (button === Button.LEFT || button === Button.RIGHT) {
      if (!isItemList || !changeQuantity(screen, button === Button.LEFT ? -1 : 1)) {
        return false;
      }
    } else {
      return false;
    }
    this.#draw();
    return true;
  }

  /** Writes the rows anew, as their texts or the part shown have changed. */
  #draw(): void {
    const context = this.#context;
    const labels = this.rows.rows.map((option) => getOptionLabel(context, option, this.quantities));
    this.#window.draw(labels, (zone, row) => this.#offerRow(zone, row));
    this.#window.setCursor(this.rows.cursor);
    const isDivisible = listsItems(context) && (getSelectedStack(this.#screen) ?? 0) > 1;
    this.#window.setStepper(this.rows.cursor, isDivisible ? offerStep : undefined);
    this.#showMoveInfo(context);
  }

  #showMoveInfo({ partyUiMode, critter }: MemberContext): void {
    const { selected } = this.rows;
    this.moveInfo.clear();
    if (partyUiMode === PartyUiMode.REMEMBER_MOVE_MODIFIER && selected !== PartyOption.CANCEL) {
      this.moveInfo.show(allMoves[critter.getLearnableLevelMoves()[selected]!]!);
    }
    this.#screen.setMessageVisible(!this.moveInfo.visible);
  }

  #offerRow(zone: Phaser.GameObjects.Zone, row: number): void {
    const option = this.rows.rows[row]!;
    if (isArrow(option)) {
      onTap(zone, UiMode.PARTY, () => {
        this.rows.scroll(option === PartyOption.SCROLL_UP ? -1 : 1);
        this.#draw();
        if (this.rows.rows[row] !== option) {
          // Another row has taken the arrow's place.
          globalScene.ui.gate.turnPage();
        }
        globalScene.ui.playSelect();
      });
      return;
    }
    const select = (): boolean => {
      if (row === this.rows.cursor) {
        return false;
      }
      if (listsItems(this.#screen)) {
        resetQuantity(this.#screen);
      }
      this.rows.cursor = row;
      this.#draw();
      return true;
    };
    offerToPointer(zone, { mode: UiMode.PARTY, select });
  }
}

function getPrompt({ partyUiMode, transfer, critter }: MemberContext): string {
  switch (partyUiMode) {
    case PartyUiMode.MOVE_MODIFIER:
      return "selectAMove";
    case PartyUiMode.MODIFIER_TRANSFER:
      return transfer ? "doWhatWithThisCritter" : "changeQuantity";
    case PartyUiMode.DISCARD:
      return "changeQuantityDiscard";
    case PartyUiMode.SPLICE:
      return transfer ? "doWhatWithThisCritter" : "selectAnotherCritterToSplice";
    case PartyUiMode.RELEASE:
      return getTransferableItems(critter).length > 0 ? "releaseWithItems" : "doWhatWithThisCritter";
    default:
      return "doWhatWithThisCritter";
  }
}

function offerStep(zone: Phaser.GameObjects.Zone, step: 1 | -1): void {
  onTap(zone, UiMode.PARTY, () => globalScene.ui.processInput(step < 0 ? Button.LEFT : Button.RIGHT));
}
