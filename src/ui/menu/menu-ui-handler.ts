import Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { MenuOptions } from "../../core/enums/menus";
import { TextStyle } from "../../core/enums/text-style";
import { Tutorial, WindowVariant } from "../../core/enums/ui";
import { UiMode } from "../../core/enums/ui-mode";
import { getEnumValues } from "../../core/enumerations";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { bypassLogin } from "../../core/platform/standalone";
import { t } from "../../core/text/i18n";
import { hasUnsavedGains } from "../../run/settlement/wave-outcome";
import { getTalentManager } from "../../talents/manager";
import { BgmBar } from "../bgm-bar";
import { MessageUiHandler } from "../message/message-ui-handler";
import type { OptionSelectConfig } from "../options/option-select-item";
import { type RowPosition, ScrolledRows } from "../options/scrolled-rows";
import { type Opening, type PlainMode, registerScreen } from "../screens";
import { getTextStyleOptions } from "../text/styles";
import { addTextObject } from "../text/text";
import { handleTutorial } from "../tutorial";
import { addWindow } from "../window";
import { getCommunityOptions } from "./community-list";
import { logOut, saveAndQuit } from "./leaving";
import { getSaveDataOptions } from "./save-data-list";

interface Entry {
  isShown?: () => boolean;
  /** False refuses. */
  open: (menu: MenuUiHandler) => boolean;
}

const over = (mode: PlainMode): Entry => ({
  open: () => {
    void globalScene.ui.setOverlayMode(mode);
    return true;
  },
});

const instead = (mode: PlainMode, isShown?: () => boolean): Entry => ({
  isShown,
  open: (menu) => menu.openInstead(mode),
});

const isInWave = (): boolean => !!globalScene.currentBattle;

const entries: Record<MenuOptions, Entry> = {
  [MenuOptions.GAME_SETTINGS]: over(UiMode.SETTINGS),
  [MenuOptions.ACHIEVEMENTS]: over(UiMode.ACHIEVEMENTS),
  [MenuOptions.STATS]: over(UiMode.GAME_STATS),
  [MenuOptions.CURRENT_TALENTS]: {
    isShown: isInWave,
    open: (menu) =>
      isInWave() &&
      menu.openInstead(UiMode.TALENT_VIEWER, { talents: [...getTalentManager().getAcquiredTalents().values()] }),
  },
  [MenuOptions.TALENT_CODEX]: instead(UiMode.TALENT_CODEX),
  [MenuOptions.EGG_LIST]: {
    open: (menu) => {
      if (globalScene.gameData.eggs.length) {
        return menu.openInstead(UiMode.EGG_LIST);
      }
      menu.showText(t("menuUiHandler:noEggs"), { callback: () => menu.showText(""), callbackDelay: fixedInt(1500) });
      return false;
    },
  },
  // Pulls that the wave's own vouchers pay for would wait for the next save with them: until then a reload would draw anew.
  [MenuOptions.EGG_GACHA]: instead(UiMode.EGG_GACHA, () => !hasUnsavedGains()),
  [MenuOptions.BESTIARY]: instead(UiMode.BESTIARY),
  [MenuOptions.MANAGE_DATA]: { open: (menu) => menu.openList({ options: getSaveDataOptions(menu) }) },
  [MenuOptions.COMMUNITY]: {
    // The last row only leads back.
    isShown: () => getCommunityOptions().length > 1,
    open: (menu) => menu.openList({ options: getCommunityOptions() }),
  },
  [MenuOptions.SAVE_AND_QUIT]: { open: (menu) => isInWave() && saveAndQuit(menu) },
  [MenuOptions.LOG_OUT]: { isShown: () => !bypassLogin, open: (menu) => logOut(menu) },
};

const getShownEntries = (): MenuOptions[] =>
  getEnumValues(MenuOptions).filter((option) => entries[option].isShown?.() ?? true);

const labelOf = (option: MenuOptions): string => t(`menuUiHandler:${MenuOptions[option]}`);

const MAX_VISIBLE = 9;
/** Lists beside the column. */
const LIST_OFFSET = 98;
/** As many as fit above the message box. */
const LIST_ROWS = 7;

/** Text units: the usual message box, and the wide one of the battle, in which dialogues can be tried. */
const WRAP_WIDTH = 1224;
const DIALOGUE_WRAP_WIDTH = 1780;

interface MenuRequest {
  /** Opened for a question, it has no room for its explanation. */
  withoutTutorial?: boolean;
}

/** The column of entries that the menu button opens over the game. */
export class MenuUiHandler extends MessageUiHandler<MenuRequest> {
  #entries: MenuOptions[] = [];
  #rows = new ScrolledRows(0, []);
  #position: RowPosition = { selected: 0, row: 0, start: 0 };
  #container!: Phaser.GameObjects.Container;
  #column: Phaser.GameObjects.Container | null = null;
  #text!: Phaser.GameObjects.Text;
  #cursorObject!: Phaser.GameObjects.Image;
  #messageBox!: Phaser.GameObjects.Container;
  #messageWindow!: Phaser.GameObjects.NineSlice;
  #dialogueWindow!: Phaser.GameObjects.NineSlice;
  #bgmBar!: BgmBar;

  override setup(): void {
    const ui = this.getUi();
    const { width, height } = globalScene.scaledCanvas;
    const shade = globalScene.add.rectangle(-1, -1, width, height, 0xffffff, 0.3).setOrigin(0);
    this.#bgmBar = new BgmBar();
    this.#bgmBar.setup();
    ui.bgmBar = this.#bgmBar;
    this.#messageWindow = addWindow(0, 0, 222, 48);
    this.#dialogueWindow = addWindow(-8, 0, width + 16, 49, { variant: WindowVariant.THIN });
    this.message = addTextObject(8, 8, "", TextStyle.WINDOW, { maxLines: 2 });
    this.#messageBox = globalScene.add.container(0, 130, [this.#messageWindow, this.#dialogueWindow, this.message]);
    this.initPromptSprite(this.#messageBox);
    this.#container = globalScene.add
      .container(1, 1 - height, [shade, this.#bgmBar])
      .setName("menu")
      .setInteractive(new Phaser.Geom.Rectangle(0, 0, width, height), Phaser.Geom.Rectangle.Contains)
      .on("pointerdown", (_pointer: unknown, x: number) => this.#touchBeside(x))
      .setVisible(false);
    this.initTutorialOverlay(this.#container);
    this.#container.add(this.#messageBox);
    ui.add(this.#container);
    this.setDialogTestMode(false);
  }

  override show(request: MenuRequest): boolean {
    super.show(request);
    this.#entries = getShownEntries();
    this.#rows = new ScrolledRows(this.#entries.length, [...this.#entries.keys()], MAX_VISIBLE);
    this.#position = { selected: 0, row: 0, start: 0 };
    this.#buildColumn();
    this.showText("", { delay: 0 });
    this.#container.setVisible(true);
    const ui = this.getUi();
    ui.bringToTop(this.#container);
    ui.hideTooltip();
    globalScene.playSound("ui/menu_open");
    if (!request.withoutTutorial) {
      void handleTutorial(Tutorial.Menu);
    }
    this.#bgmBar.toggleBgmBar(true);
    return true;
  }

  /** As wide as its longest entry, shown or not. */
  #buildColumn(): void {
    this.#column?.destroy();
    const { scale } = getTextStyleOptions(TextStyle.WINDOW, globalScene.uiTheme);
    const add = (lines: string[]): Phaser.GameObjects.Text =>
      addTextObject(10 + 24 * scale, 6, lines.join("\n"), TextStyle.WINDOW, { lineSpacing: 12 });
    const ruler = add(this.#entries.map(labelOf));
    const width = Math.ceil(ruler.displayWidth);
    ruler.destroy();
    this.#text = add(this.getVisibleMenuOptions());
    this.#text
      .setInteractive({
        hitArea: new Phaser.Geom.Rectangle(-60, 0, (width + 20) / this.#text.scaleX, this.#text.height),
        hitAreaCallback: Phaser.Geom.Rectangle.Contains,
        useHandCursor: true,
      })
      .on("pointerdown", (_pointer: unknown, _x: number, y: number) => this.#touch(y / this.#text.height));
    this.#cursorObject = globalScene.add
      .image(7, 0, "cursor")
      .setOrigin(0)
      .setScale(6 * scale);
    const screen = globalScene.scaledCanvas;
    this.#column = globalScene.add.container(screen.width - (width + 25), 0, [
      addWindow(0, 0, width + 19 + 24 * scale, screen.height - 2),
      this.#text,
      this.#cursorObject,
    ]);
    // Tutorials darken it, and the message box lies over it.
    this.#container.addAt(this.#column, this.#container.getIndex(this.#bgmBar));
    this.#placeCursor();
  }

  #placeCursor(): void {
    const { scale } = getTextStyleOptions(TextStyle.WINDOW, globalScene.uiTheme);
    this.cursor = this.#position.row;
    this.#cursorObject.setY(6 + (18 + this.cursor * 96) * scale);
  }

  getVisibleMenuOptions(): string[] {
    const { from, to, up, down } = this.#rows.window(this.#position.start);
    return [...(up ? ["↑"] : []), ...this.#entries.slice(from, to).map(labelOf), ...(down ? ["↓"] : [])];
  }

  setMenuCursor(entry: number): boolean {
    const moved = entry !== this.#position.selected;
    this.#position = this.#rows.move(this.#position, entry);
    this.#text.setText(this.getVisibleMenuOptions());
    this.#placeCursor();
    return moved;
  }

  #touchBeside(x: number): void {
    if (x < this.#column!.x && this.getUi().getMode() === UiMode.MENU) {
      this.getUi().processInput(Button.CANCEL);
    }
  }

  /** A tap opens the entry; the arrows scroll. */
  #touch(fraction: number): void {
    if (!this.active || this.tutorialActive || this.getUi().getMode() !== UiMode.MENU) {
      return;
    }
    const labels = this.getVisibleMenuOptions();
    const row = Math.min(Math.max(Math.floor(fraction * labels.length), 0), labels.length - 1);
    const { from, up } = this.#rows.window(this.#position.start);
    if (labels[row] === "↑" || labels[row] === "↓") {
      // Only a few entries are ever hidden, so one tap shows the end of the list.
      const last = this.#entries.length - 1;
      this.setMenuCursor(row === 0 ? 0 : last);
      // The way out now lies where the arrow was, and a second tap there must only mark it.
      this.setMenuCursor(row === 0 ? 0 : last - 1);
      this.getUi().playSelect();
      return;
    }
    const entry = from + row - (up ? 1 : 0);
    const hasMoved = this.setMenuCursor(entry);
    // Between waves nobody asks whether that was meant, and newcomers don't know what name leads back to their account.
    if (hasMoved && this.#entries[entry] === MenuOptions.LOG_OUT && !isInWave()) {
      this.getUi().playSelect();
      return;
    }
    this.processInput(Button.ACTION);
  }

  override processInput(button: Button): boolean {
    const ui = this.getUi();
    const last = this.#entries.length - 1;
    const at = this.#position.selected;
    let handled = false;
    switch (button) {
      case Button.UP:
        handled = this.setMenuCursor(at === 0 ? last : at - 1);
        break;
      case Button.DOWN:
        handled = this.setMenuCursor(at === last ? 0 : at + 1);
        break;
      case Button.CANCEL:
        this.#close();
        handled = true;
        break;
      case Button.ACTION:
        this.showText("", { delay: 0 });
        handled = entries[this.#entries[at]!].open(this);
        if (!handled) {
          ui.playError();
        }
        break;
    }
    if (handled) {
      ui.playSelect();
    }
    return handled;
  }

  /** At once: a question that is written out in the same frame would still open over the menu. */
  #close(): void {
    const ui = this.getUi();
    void (ui.getModeChain().length > 0 ? ui.revertMode() : ui.setMode(UiMode.MESSAGE));
  }

  /** Opens a screen in place of the menu. */
  openInstead<M extends UiMode>(mode: M, ...request: Opening<M>): boolean {
    const ui = this.getUi();
    // Over a message nothing is remembered to lead back to: there the menu stays.
    void ui.revertMode().then(() => ui.setOverlayMode(mode, ...request));
    return true;
  }

  openList(config: OptionSelectConfig): boolean {
    const list = { maxOptions: LIST_ROWS, xOffset: LIST_OFFSET, ...config };
    void this.getUi().setOverlayMode(UiMode.MENU_OPTION_SELECT, list);
    return true;
  }

  /** Puts a question under the menu, before something is lost for good. A yes is refused for `delay` milliseconds. */
  ask(question: string, yes: () => void, delay = 0): void {
    const ui = this.getUi();
    // Held a little too long, the button that has asked would answer too.
    globalScene.inputController.loseFocus();
    const no = (): void => {
      void ui.revertMode();
      this.showText("", { delay: 0 });
    };
    this.showText(question, {
      callback: () => {
        if (ui.getMode() === UiMode.MENU) {
          void ui.setOverlayMode(UiMode.CONFIRM, { yes, no, xOffset: -LIST_OFFSET, delay, startsOnNo: true });
        }
      },
    });
  }

  override showText(...args: Parameters<MessageUiHandler["showText"]>): void {
    this.#messageBox.setVisible(!!args[0]);
    super.showText(...args);
  }

  /** Shows texts as dialogues of the battle look. */
  setDialogTestMode(isOn: boolean): void {
    this.#messageWindow.setVisible(!isOn);
    this.#dialogueWindow.setVisible(isOn);
    this.message.setWordWrapWidth(isOn ? DIALOGUE_WRAP_WIDTH : WRAP_WIDTH);
    this.message.setPosition(isOn ? 9 : 8, isOn ? 8.4 : 8);
  }

  override clear(): void {
    super.clear();
    this.showText("", { delay: 0 });
    this.#container.setVisible(false);
    this.#bgmBar.toggleBgmBar(false);
  }
}
registerScreen(UiMode.MENU, () => new MenuUiHandler(UiMode.MENU), { menuButton: "leaves" });

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.MENU]: MenuRequest;
  }
}
