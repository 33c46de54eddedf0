import { hasPlace } from "../../../battle/line-up";
import { Button } from "../../../core/enums/button";
import { Command } from "../../../core/enums/command";
import { PartyOption, PartyUiMode } from "../../../core/enums/menus";
import { MoveId } from "../../../core/enums/move-id";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { t } from "../../../core/text/i18n";
import type { PlayerCritter } from "../../../field/player-critter";
import { CritterIconAnimHandler } from "../../critter-icons";
import { MessageUiHandler, type TextFlow } from "../../message/message-ui-handler";
import { registerScreen } from "../../screens";
import { addTextObject } from "../../text/text";
import { addWindow } from "../../window";
import { type Choice, offerToPointer } from "../pointing";
import { PartyCancelButton, PartyDiscardModeButton } from "./buttons";
import { getDirectionalCursorTarget } from "./cursor-targets";
import {
  type CritterMoveSelectFilter,
  type CritterSelectFilter,
  filterAll,
  filterAllMoves,
  filterChallengeLegal,
  filterQorvaBattleLegal,
} from "./filters";
import { clearTransfer, markTransfer, type Transfer } from "./held-items";
import { MemberMenu } from "./member-menu";
import { PartySlot } from "./party-slot";
import { isSquadGrid } from "./slot-positions";

/** What the screen hands back: a slot and an option, or what the mode asks for. */
export type PartySelectCallback = (slot: number, option: number, ...rest: number[]) => void;

interface PartyRequest {
  purpose: PartyUiMode;
  /** Of the creature that is to leave, when somebody is to take its place. */
  fieldIndex?: number;
  /** The first member that may be picked, unless told otherwise. */
  startCursor?: number;
  choose?: PartySelectCallback;
  /** Whom it names a reason for can't be picked. */
  refuse?: CritterSelectFilter;
  refuseMove?: CritterMoveSelectFilter;
  /** The move that is taught, for the members to say whether they can learn it. */
  tmMove?: MoveId;
  /** Beside the moves. */
  showsPp?: boolean;
  /** Neither can the choice be taken back, nor the refusal to make one. */
  isForGood?: boolean;
}

/** Stands for nobody when the screen is left. Beside a guest the party may reach beyond it. */
const NO_SLOT = 6;
const BOX_WIDTH = 262;

/** The player's party: one member is picked for whatever the screen was opened for. */
export class PartyUiHandler extends MessageUiHandler<PartyRequest> {
  partyUiMode = PartyUiMode.SWITCH;
  /** Of the creature that is to leave, when somebody is to take its place. */
  fieldIndex = -1;
  selectCallback: PartySelectCallback | null = null;
  selectFilter = filterAll;
  moveSelectFilter = filterAllMoves;
  tmMoveId = MoveId.NONE;
  showMovePp = false;

  #lastCursor = 0;
  slots: PartySlot[] = [];
  menu!: MemberMenu;
  transfer: Transfer | null = null;
  /** A question is being written. */
  blockInput = false;

  #container!: Phaser.GameObjects.Container;
  #bg!: Phaser.GameObjects.Image;
  #plainBg!: Phaser.GameObjects.Image;
  #slotsContainer!: Phaser.GameObjects.Container;
  #messageBox!: Phaser.GameObjects.NineSlice;
  #cancelButton!: PartyCancelButton;
  #discardModeButton!: PartyDiscardModeButton;
  readonly #iconAnimHandler = new CritterIconAnimHandler();

  override setup(): void {
    this.#bg = globalScene.add.image(0, 0, "party_bg").setOrigin(0, 1);
    // A squad's cards don't stand on the platforms: the empty half of the picture covers them.
    this.#plainBg = globalScene.add.image(-160, 0, "party_bg").setOrigin(0, 1).setCrop(160, 0, 160, 180);
    this.#slotsContainer = globalScene.add.container(0, 0);
    this.#messageBox = addWindow(1, 31, BOX_WIDTH, 30).setOrigin(0, 1);
    this.message = addTextObject(10, 8, "", TextStyle.WINDOW, { maxLines: 2 });
    const messageContainer = globalScene.add.container(0, -32, [this.#messageBox, this.message]);
    this.initPromptSprite(messageContainer);
    this.#cancelButton = new PartyCancelButton(
      291,
      -16,
      this.#choiceOf(() => this.cancelCursor, true),
    );
    this.#discardModeButton = new PartyDiscardModeButton(
      60,
      -73,
      this,
      this.#choiceOf(() => this.manageCursor, true),
    );
    this.menu = new MemberMenu(this);
    this.#container = globalScene.add
      .container(0, 0, [
        this.#bg,
        this.#plainBg,
        this.#slotsContainer,
        messageContainer,
        this.#cancelButton,
        this.#discardModeButton,
        this.menu.container,
      ])
      .setName("party")
      .setVisible(false);
    this.#iconAnimHandler.setup();
    this.getUi().add([this.#container, this.menu.moveInfo]);
  }

  override show(request: PartyRequest): boolean {
    if (this.active) {
      return false;
    }
    super.show(request);
    this.partyUiMode = request.purpose;
    this.fieldIndex = request.fieldIndex ?? -1;
    this.selectCallback = request.choose ?? null;
    this.selectFilter = request.refuse ?? filterAll;
    this.moveSelectFilter = request.refuseMove ?? filterAllMoves;
    this.tmMoveId = request.tmMove ?? MoveId.NONE;
    this.showMovePp = !!request.showsPp;

    this.transfer = null;
    this.blockInput = false;
    this.clearOptions();
    this.getUi().bringToTop(this.#container).bringToTop(this.menu.moveInfo);
    this.#container.setVisible(true);
    this.#bg.setTexture(globalScene.currentBattle?.double ? "party_bg_double" : "party_bg");
    this.#plainBg.setVisible(isSquadGrid());
    this.populatePartySlots();
    if (this.isItemMode) {
      this.#discardModeButton.toggleIcon(this.partyUiMode);
      this.setCursor(this.manageCursor);
    } else {
      this.setCursor(request.startCursor ?? this.#findFirstChoice(request));
    }
    return true;
  }

  /** Whoever only confirms gets on: the highlight starts on a member that the choice is for, if there is one. */
  #findFirstChoice({ choose, refuse }: PartyRequest): number {
    const party = globalScene.getPlayerParty().slice(0, this.cancelCursor);
    return choose && refuse
      ? Math.max(
          party.findIndex((member) => !refuse(member)),
          0,
        )
      : 0;
  }

  /** Items are handed from one member to another, or thrown away. */
  get isItemMode(): boolean {
    return this.partyUiMode === PartyUiMode.MODIFIER_TRANSFER || this.partyUiMode === PartyUiMode.DISCARD;
  }

  get cancelCursor(): number {
    return globalScene.getPartyMaxSize();
  }

  /** The button that switches between the item modes. */
  get manageCursor(): number {
    return this.cancelCursor + 1;
  }

  /** The member under the cursor. */
  get critter(): PlayerCritter {
    return globalScene.getPlayerParty()[this.cursor]!;
  }

  // Messages

  override showText(text: string, flow?: TextFlow): void {
    const isSplicing = this.partyUiMode === PartyUiMode.SPLICE && this.transfer;
    const shown = text || t(`partyUiHandler:${isSplicing ? "selectAnotherCritterToSplice" : "chooseCritter"}`);
    // The rows of a member need room beside the box.
    const width = this.optionsMode ? Math.min(BOX_WIDTH, BOX_WIDTH + 56 - this.menu.width) : BOX_WIDTH;
    this.message.setWordWrapWidth((width - 20) * 6, true);
    const hasTwoLines = this.message.getWrappedText(shown).length > 1;
    this.#messageBox.setSize(width, hasTwoLines ? 42 : 30);
    this.message.setY(hasTwoLines ? -5 : 10);
    super.showText(shown, flow);
  }

  /** The screen always says what it waits for. */
  override clearText(): void {
    super.clearText();
    this.showText("", { delay: 0 });
  }

  /** What the screen asks for while nothing else is said. */
  showPartyText(): void {
    const prompts: Partial<Record<PartyUiMode, string>> = {
      [PartyUiMode.MODIFIER_TRANSFER]: "partyTransfer",
      [PartyUiMode.DISCARD]: "partyDiscard",
    };
    this.showText(t(`partyUiHandler:${prompts[this.partyUiMode] ?? "chooseCritter"}`), { delay: 0 });
  }

  setMessageVisible(visible: boolean): void {
    this.message.parentContainer.setVisible(visible);
  }

  /** Says something that the player has to answer before going on. */
  notify(text: string): void {
    this.showText(text, { callback: () => this.showText("", { delay: 0 }), prompt: true });
  }

  /** A question over the screen, before a member or what it holds is lost for good. */
  ask(question: string, onYes: () => void, onNo: () => void): void {
    const ui = this.getUi();
    const answer = (action: () => void) => () => {
      void ui.returnTo(UiMode.PARTY);
      action();
    };
    this.blockInput = true;
    this.showText(question, {
      callback: () => {
        this.blockInput = false;
        void ui.setModeWithoutClear(UiMode.CONFIRM, { yes: answer(onYes), no: answer(onNo), startsOnNo: true });
      },
    });
  }

  // Input

  override isFinal(button: Button): boolean {
    return this.optionsMode
      ? button === Button.ACTION && this.menu.isFinal
      : !!this.shownWith?.isForGood && (button === Button.ACTION || button === Button.CANCEL);
  }

  /** The key that has opened the party, or a member's menu, uses no item on anybody. */
  override repeats(button: Button): boolean {
    return button !== Button.ACTION && super.repeats(button);
  }

  override processInput(button: Button): boolean {
    if (this.pendingPrompt || this.blockInput) {
      return false;
    }
    if (this.awaitingActionInput) {
      return (button === Button.ACTION || button === Button.CANCEL) && this.answerWait();
    }
    return this.optionsMode ? this.menu.processInput(button) : this.#processSlotInput(button);
  }

  #processSlotInput(button: Button): boolean {
    const ui = this.getUi();
    if (button === Button.CANCEL || (button === Button.ACTION && this.cursor === this.cancelCursor)) {
      return this.#leave(button === Button.ACTION);
    }
    if (button === Button.ACTION) {
      if (this.cursor === this.manageCursor) {
        this.#switchItemMode();
      } else {
        this.showOptions();
        ui.playSelect();
      }
      return true;
    }
    const { cursor, cancelCursor, isItemMode, slots } = this;
    const target = getDirectionalCursorTarget(
      { cursor, lastCursor: this.#lastCursor, cancelCursor, isItemMode },
      button,
      slots.length,
      globalScene.currentBattle!.getBattlerCount(),
    );
    const moved = target !== null && this.setCursor(target);
    if (moved) {
      ui.playSelect();
    }
    return moved;
  }

  #switchItemMode(): void {
    if (this.transfer) {
      return;
    }
    this.partyUiMode = this.partyUiMode === PartyUiMode.DISCARD ? PartyUiMode.MODIFIER_TRANSFER : PartyUiMode.DISCARD;
    this.#discardModeButton.toggleIcon(this.partyUiMode);
    this.getUi().playSelect();
  }

  /** Somebody must be picked where a place is empty. */
  #leave(isButton: boolean): boolean {
    const ui = this.getUi();
    if (this.transfer) {
      clearTransfer(this);
      ui.playSelect();
      return true;
    }
    const isForced =
      (this.partyUiMode === PartyUiMode.REVIVAL_BLESSING && this.#hasChoice()) ||
      (this.partyUiMode === PartyUiMode.FAINT_SWITCH && !this.canEscapeQorvaFaintSwitch());
    if (isForced) {
      if (isButton) {
        ui.playError();
      }
      return true;
    }
    ui.playSelect();
    const callback = this.takeCallback();
    if (callback) {
      callback(Math.max(NO_SLOT, globalScene.getPlayerParty().length), PartyOption.CANCEL);
    } else if (!this.shownWith?.choose) {
      void ui.setMode(UiMode.COMMAND, { fieldIndex: this.fieldIndex });
    }
    return true;
  }

  /** A second choice can't reach a callback that has been taken. */
  takeCallback(): PartySelectCallback | null {
    const callback = this.selectCallback;
    this.selectCallback = null;
    return callback;
  }

  getSendOutRefusal(critter: PlayerCritter): string | null {
    return this.selectFilter(critter) ?? filterChallengeLegal(critter) ?? filterQorvaBattleLegal(critter);
  }

  hasQorvaSelectableSwitchIn(): boolean {
    return globalScene.getPlayerParty().some((member) => !hasPlace(member) && !this.getSendOutRefusal(member));
  }

  #hasChoice(): boolean {
    return globalScene
      .getPlayerParty()
      .slice(0, this.cancelCursor)
      .some((member) => !this.selectFilter(member));
  }

  /** A squad may have nobody left who can come in. */
  canEscapeQorvaFaintSwitch(): boolean {
    return (
      !!globalScene.gameMode.fightsInSquads &&
      this.partyUiMode === PartyUiMode.FAINT_SWITCH &&
      !this.hasQorvaSelectableSwitchIn()
    );
  }

  /** Hands a switch to whoever waits for the creature's command. */
  commandSwitch(partyIndex: number, isBatonPass: boolean): void {
    const phase = globalScene.getCurrentPhase();
    if (partyIndex > 0 && phases.is(phase, "CommandPhase")) {
      phase.handleCommand({ command: Command.CRITTER, partyIndex, isBatonPass });
    }
  }

  // Cursor and slots

  override setCursor(cursor: number): boolean {
    if (this.cursor === cursor) {
      return false;
    }
    this.#getTarget(this.cursor)?.deselect();
    this.#lastCursor = this.cursor;
    this.cursor = cursor;
    this.#getTarget(cursor)?.select();
    return true;
  }

  #getTarget(cursor: number): PartySlot | PartyCancelButton | PartyDiscardModeButton | undefined {
    return cursor === this.cancelCursor
      ? this.#cancelButton
      : cursor === this.manageCursor
        ? this.#discardModeButton
        : this.slots[cursor];
  }

  populatePartySlots(): void {
    const party = globalScene.getPlayerParty().slice(0, this.cancelCursor);
    const last = party.length - 1;
    if (this.cursor < this.cancelCursor) {
      this.cursor = Math.min(this.cursor, last);
    } else if (this.cursor === this.cancelCursor) {
      this.#cancelButton.select();
    }
    this.#lastCursor = this.#lastCursor < this.cancelCursor ? Math.min(this.#lastCursor, last) : this.#lastCursor;
    this.slots = party.map((critter, i) => {
      const slot = new PartySlot(i, critter, this.#iconAnimHandler, this);
      offerToPointer(
        slot.zone,
        this.#choiceOf(() => i),
      );
      return slot;
    });
    this.#slotsContainer.add(this.slots);
    this.slots[this.cursor]?.select();
    if (this.transfer) {
      markTransfer(this);
    }
  }

  clearPartySlots(): void {
    this.#iconAnimHandler.removeAll();
    this.#slotsContainer.removeAll(true);
    this.slots = [];
  }

  /** A card shows what a member was when the card was made. */
  rebuildPartySlots(): void {
    this.clearPartySlots();
    this.populatePartySlots();
  }

  #choiceOf(getCursor: () => number, atOnce = false): Choice {
    return {
      mode: UiMode.PARTY,
      isOpen: () => !this.blockInput && !this.optionsMode && !this.awaitingActionInput && !this.pendingPrompt,
      select: () => this.setCursor(getCursor()),
      atOnce,
      opensMenu: true,
    };
  }

  get optionsMode(): boolean {
    return this.menu.isOpen;
  }

  showOptions(): void {
    this.menu.open();
  }

  clearOptions(): void {
    this.menu.close();
    this.setMessageVisible(true);
    this.showText("", { delay: 0 });
  }

  override clear(): void {
    super.clear();
    this.menu.moveInfo.clear();
    this.#container.setVisible(false);
    this.setCursor(0);
    this.#discardModeButton.clear();
    this.clearPartySlots();
  }

  override destroy(): void {
    super.destroy();
    this.#iconAnimHandler.destroy();
  }
}
registerScreen(UiMode.PARTY, () => new PartyUiHandler(UiMode.PARTY), { fade: "own" });

declare module "../../screens" {
  interface ScreenRequests {
    [UiMode.PARTY]: PartyRequest;
  }
}
