import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { SaveSlotUiMode } from "../../core/enums/menus";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { t } from "../../core/text/i18n";
import { leaveAfterFailedSave } from "../../save/notices";
import { SESSION_SLOTS } from "../../save/storage-keys";
import { addZone, onTap, takesPointer } from "../battle/pointing";
import { MessageUiHandler } from "../message/message-ui-handler";
import type { OptionSelectItem } from "../options/option-select-item";
import { registerScreen } from "../screens";
import { squeezeToFit } from "../text/fit";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";
import { createHeaderHints, HEADER_HEIGHT } from "./records/page";
import { SessionSlot, SLOT_PITCH, SLOT_SIZE } from "./session-slot";

const VISIBLE = 2;
const LAST_SCROLL = SESSION_SLOTS.length - VISIBLE;
const ASK_DELAY_MS = 2000;
/** Of the list. Two slots stand whole between a message and the screen's upper edge, and nothing shows of the one above. */
const TOP = 6;
const BOX_HEIGHT = 28;
const MESSAGE_WIDTH = 302;

interface SaveSlotRequest {
  purpose: SaveSlotUiMode;
  /** -1 when the player leaves without a choice. */
  choose: (slot: number) => void;
}

/** Picks a run to go on with, or a place for a new one. */
export class SaveSlotSelectUiHandler extends MessageUiHandler<SaveSlotRequest> {
  #uiMode = SaveSlotUiMode.LOAD;
  #callback: ((slot: number) => void) | null = null;
  #slots: SessionSlot[] = [];
  #scroll = 0;
  /** A question about a slot is being asked: the choice must not move under it. */
  #isAsking = false;
  /** From then on the highlight stays where the player has put it. */
  #hasMoved = false;
  #container!: Phaser.GameObjects.Container;
  #list!: Phaser.GameObjects.Container;
  #messageBox!: Phaser.GameObjects.Container;
  #messageWindow!: Phaser.GameObjects.NineSlice;
  /** Up, down and back, for a finger too. */
  #keys?: Phaser.GameObjects.Container;
  #highlight: Phaser.GameObjects.Container | null = null;

  override setup(): void {
    const { width, height } = globalScene.scaledCanvas;
    const background = globalScene.add.rectangle(0, 0, width, height, 0x006860).setOrigin(0);
    this.#list = globalScene.add.container(8, TOP);
    this.#messageWindow = addWindow(1, 0, 318, BOX_HEIGHT).setOrigin(0, 1);
    this.message = addTextObject(8, -7, "", TextStyle.WINDOW, { maxLines: 2 }).setOrigin(0, 1);
    this.#messageBox = globalScene.add.container(0, height, [this.#messageWindow, this.message]).setVisible(false);
    this.#container = globalScene.add
      .container(0, -height, [background, this.#list, this.#messageBox])
      .setVisible(false);
    this.getUi().add(this.#container);
  }

  override show(request: SaveSlotRequest): boolean {
    super.show(request);
    this.#uiMode = request.purpose;
    this.#callback = request.choose;
    this.#isAsking = false;
    this.#hasMoved = false;
    this.#keys?.destroy();
    this.#keys = createHeaderHints(UiMode.SAVE_SLOT, [Button.UP, ""], [Button.DOWN, ""]);
    this.#messageBox.add(this.#keys.setY(-(BOX_HEIGHT + HEADER_HEIGHT) / 2));
    this.getUi().bringToTop(this.#container);
    this.#container.setVisible(true);
    this.#rebuild();
    return true;
  }

  get #slot(): SessionSlot {
    return this.#slots[this.#scroll + this.cursor]!;
  }

  #rebuild(): void {
    this.#slots.forEach((slot) => slot.destroy());
    this.#slots = SESSION_SLOTS.map((id) => {
      const slot = new SessionSlot(id);
      const zone = globalScene.add.zone(0, 0, SLOT_SIZE.width, SLOT_SIZE.height).setOrigin(0);
      zone.setInteractive({ useHandCursor: true }).on("pointerdown", () => this.#touch(id));
      slot.add(zone);
      this.#list.add(slot);
      return slot;
    });
    this.#setScroll(0, false);
    this.setCursor(0);
    this.#showPurpose();
    this.#slots.forEach((slot) => this.#load(slot));
  }

  #load(slot: SessionSlot): void {
    void slot.load().then(() => {
      this.#markFree();
      if (slot === this.#slot) {
        this.setCursor(this.cursor);
      }
    });
  }

  /** A new run is offered the first free slot, as soon as all before it are known. */
  #markFree(): void {
    const at = this.#slots.findIndex((slot) => !slot.hasData && !slot.isUnreachable);
    if (
      this.#uiMode === SaveSlotUiMode.SAVE &&
      !this.#hasMoved &&
      !this.#isAsking &&
      this.#slots[at]?.hasData === false
    ) {
      this.#select(at, false);
    }
  }

  /** Five empty frames would not tell a new player what is wanted. */
  #showPurpose(): void {
    this.showText(this.#uiMode === SaveSlotUiMode.SAVE ? t("saveSlotSelectUiHandler:chooseSlot") : "", { delay: 0 });
  }

  #touch(id: number): void {
    const row = id - this.#scroll;
    const isInSight = row >= 0 && row < VISIBLE;
    if (this.#isAsking || !takesPointer(UiMode.SAVE_SLOT) || !isInSight) {
      return;
    }
    if (row === this.cursor) {
      this.processInput(Button.ACTION);
    } else {
      this.#hasMoved = true;
      this.setCursor(row);
      this.getUi().playSelect();
    }
  }

  override showText(...args: Parameters<MessageUiHandler["showText"]>): void {
    super.showText(...args);
    const [text] = args;
    this.#messageWindow.setSize(318, text.includes("\n") ? 42 : BOX_HEIGHT);
    this.#messageBox.setVisible(true);
    this.#keys?.setVisible(!this.#isAsking);
    const leftmost = this.#keys?.list.at(-1) as Phaser.GameObjects.Container | undefined;
    squeezeToFit(this.message, this.#isAsking || !leftmost ? MESSAGE_WIDTH : leftmost.x - 12);
  }

  override processInput(button: Button): boolean {
    if (this.#isAsking) {
      return false;
    }
    const ui = this.getUi();
    const last = SESSION_SLOTS.length - 1;
    const at = this.#scroll + this.cursor;
    switch (button) {
      case Button.UP:
        this.#hasMoved = true;
        this.#select(at === 0 ? last : at - 1);
        break;
      case Button.DOWN:
        this.#hasMoved = true;
        this.#select(at === last ? 0 : at + 1);
        break;
      case Button.RIGHT:
        if (!this.#slot.isReadable) {
          return false;
        }
        void ui.setOverlayMode(UiMode.RUN_INFO, { session: this.#slot.saveData! });
        break;
      case Button.ACTION:
        if (this.#slot.isUnreachable) {
          this.#load(this.#slot);
          break;
        }
        if (this.#uiMode === SaveSlotUiMode.LOAD && !this.#slot.hasData) {
          ui.playError();
          return true;
        }
        if (this.#slot.hasData === undefined) {
          return false;
        }
        if (this.#uiMode === SaveSlotUiMode.LOAD) {
          this.#openMenu(this.#slot);
        } else {
          this.#choose(this.#slot);
        }
        break;
      case Button.CANCEL:
        this.#answer(-1);
        break;
      default:
        return false;
    }
    ui.playSelect();
    return true;
  }

  #answer(slot: number): void {
    const callback = this.#callback;
    this.#callback = null;
    callback?.(slot);
  }

  #select(at: number, isSmooth = true): void {
    if (at < this.#scroll) {
      this.#setScroll(at, isSmooth);
    } else if (at >= this.#scroll + VISIBLE) {
      this.#setScroll(at - VISIBLE + 1, isSmooth);
    }
    this.setCursor(at - this.#scroll);
  }

  #setScroll(scroll: number, isSmooth = true): void {
    this.#scroll = Math.min(scroll, LAST_SCROLL);
    const y = TOP - SLOT_PITCH * this.#scroll;
    globalScene.tweens.killTweensOf(this.#list);
    if (isSmooth) {
      globalScene.tweens.add({ targets: this.#list, y, duration: fixedInt(325), ease: "Sine.easeInOut" });
    } else {
      this.#list.setY(y);
    }
  }

  /** A run that can be looked into stands a little to the left, with an arrow beside it. */
  override setCursor(row: number): boolean {
    const moved = super.setCursor(row);
    const slot = this.#slot;
    const hasPreview = slot.isReadable;
    this.#slots.forEach((other) => other.setX(other === slot && hasPreview ? -6 : 0));
    this.#highlight ??= this.#createHighlight();
    this.#highlight.setPosition(hasPreview ? 145 : 151, 35 + slot.slotId * SLOT_PITCH);
    (this.#highlight.getByName("rightArrow") as Phaser.GameObjects.Image).setVisible(hasPreview);
    this.#list.bringToTop(this.#highlight);
    return moved;
  }

  #createHighlight(): Phaser.GameObjects.Container {
    const frame = globalScene.add.nineslice(0, 0, "select_cursor_highlight_thick", undefined, 304, 70, 6, 6, 6, 6);
    const arrow = globalScene.add.image(159, 0, "cursor").setName("rightArrow");
    const zone = addZone(150, -35, 20, 70);
    onTap(zone, UiMode.SAVE_SLOT, () => this.processInput(Button.RIGHT));
    const highlight = globalScene.add.container(0, 0, [frame, arrow, zone]);
    this.#list.add(highlight);
    return highlight;
  }

  #openMenu(slot: SessionSlot): void {
    const ui = this.getUi();
    const row = (key: string, act: () => void): OptionSelectItem => ({
      label: t(key),
      keepOpen: true,
      handler: () => {
        void ui.revertMode().then(act);
        return true;
      },
    });
    const readable = slot.isReadable
      ? [
          row("menu:loadGame", () => this.#answer(slot.slotId)),
          row("saveSlotSelectUiHandler:renameRun", () => this.#rename(slot)),
        ]
      : [];
    const options = [
      ...readable,
      row("saveSlotSelectUiHandler:deleteRun", () =>
        this.#ask("saveSlotSelectUiHandler:deleteData", slot, () => this.#rebuild()),
      ),
      row("menuUiHandler:cancel", () => {}),
    ];
    void ui.setOverlayMode(UiMode.MENU_OPTION_SELECT, {
      options,
      maxOptions: 4,
      xOffset: 0,
      yOffset: 48,
      touchRows: true,
    });
  }

  #rename(slot: SessionSlot): void {
    const ui = this.getUi();
    const rename = async (encoded: string): Promise<void> => {
      const name = decodeURIComponent(atob(encoded));
      const [success] = await globalScene.gameData.renameSession(slot.slotId, name);
      if (!success) {
        return this.#fail();
      }
      await ui.revertMode();
      this.#rebuild();
    };
    const buttonActions = [(name: string) => void rename(name), () => void ui.revertMode()];
    void ui.setOverlayMode(UiMode.RENAME_RUN, { buttonActions });
  }

  async #fail(): Promise<void> {
    const { gameData } = globalScene;
    if (!gameData.isOutOfDate) {
      gameData.notices.add(t("saveSlotSelectUiHandler:unchanged"));
    }
    await this.getUi().revertMode();
    await leaveAfterFailedSave();
  }

  #choose(slot: SessionSlot): void {
    const handOver = (): void => {
      const callback = this.#callback;
      this.#callback = null;
      this.showText("", { delay: 0 });
      void this.getUi()
        .setMode(UiMode.MESSAGE)
        .then(() => callback?.(slot.slotId));
    };
    if (slot.hasData) {
      this.#ask("saveSlotSelectUiHandler:overwriteData", slot, handOver);
    } else {
      handOver();
    }
  }

  /** Asks before a run is deleted; then `goOn` follows. */
  #ask(question: string, { slotId }: SessionSlot, goOn: () => void): void {
    const ui = this.getUi();
    const close = async (): Promise<void> => {
      await ui.revertMode();
      this.#isAsking = false;
      this.#showPurpose();
      this.#markFree();
    };
    const remove = async (): Promise<void> => {
      if (await globalScene.gameData.deleteSession(slotId)) {
        await close();
        goOn();
      } else {
        await this.#fail();
      }
    };
    this.#isAsking = true;
    this.showText(t(question), {
      callback: () => {
        const answers = { yes: () => void remove(), no: () => void close() };
        const look = { yOffset: 19, delay: ASK_DELAY_MS, startsOnNo: true };
        void ui.setOverlayMode(UiMode.CONFIRM, { ...answers, ...look });
      },
    });
  }

  override clear(): void {
    super.clear();
    this.clearText();
    this.#messageBox.setVisible(false);
    this.#container.setVisible(false);
    this.#setScroll(0, false);
    this.#highlight?.destroy();
    this.#highlight = null;
    this.#callback = null;
    this.#slots.forEach((slot) => slot.destroy());
    this.#slots = [];
  }
}
registerScreen(UiMode.SAVE_SLOT, () => new SaveSlotSelectUiHandler(UiMode.SAVE_SLOT), { fade: "own" });

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.SAVE_SLOT]: SaveSlotRequest;
  }
}
