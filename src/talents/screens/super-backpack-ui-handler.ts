import type Phaser from "phaser";
import { debugLog } from "../../core/debug-log";
import { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import { TmModifierType } from "../../items/kinds/training";
import { addChoiceZone } from "../../ui/battle/pointing";
import { registerScreen } from "../../ui/screens";
import { squeezeToFit } from "../../ui/text/fit";
import { addTextObject } from "../../ui/text/text";
import { UiHandler } from "../../ui/ui-handler";
import { addWindow } from "../../ui/window";
import { getSuperBackpackManager, type SuperBackpackItem } from "../backpack";

const ROW_HEIGHT = 14;
const ROW_WIDTH = 126;

/** What the backpack holds, to be used before a command is given. */
export class SuperBackpackUiHandler extends UiHandler {
  #container!: Phaser.GameObjects.Container;
  #rows!: Phaser.GameObjects.Container;
  #arrow!: Phaser.GameObjects.Image;

  override setup(): void {
    const { add } = globalScene;
    this.#rows = add.container(20, 35);
    this.#arrow = add.image(0, 0, "cursor").setOrigin(0);
    this.#container = add.container(0, -180, [
      addWindow(8, 8, 144, 104),
      addTextObject(80, 11, t("superBackpack:title"), TextStyle.WINDOW).setOrigin(0.5, 0),
      addTextObject(80, 27, t("superBackpack:hint"), TextStyle.WINDOW, { fontSize: "42px" }).setOrigin(0.5, 0),
      this.#rows,
      this.#arrow,
    ]);
    this.getUi().add(this.#container.setVisible(false));
  }

  override show(): boolean {
    super.show();
    // Below the scene of a form change, which an item may start over it.
    this.getUi().sendToBack(this.#container.setVisible(true));
    this.getUi().getMessageHandler().useWholeWidth();
    this.cursor = 0;
    this.updateDisplay();
    return true;
  }

  /** A held key would use one item after the other. */
  override repeats(button: Button): boolean {
    return button !== Button.ACTION;
  }

  override processInput(button: Button): boolean {
    const items = getSuperBackpackManager().getItems();
    debugLog("talent", "[SuperBackpackUI] processInput:", Button[button], items.length);
    if (button === Button.CANCEL) {
      debugLog("talent", `[SuperBackpackUI] ${items.length > 0 ? "取消" : "背包为空"}，返回命令界面`);
      const phase = globalScene.currentPhase;
      const fieldIndex = phases.is(phase, "CommandPhase") ? phase.getFieldIndex() : 0;
      void this.getUi().setMode(UiMode.COMMAND, { fieldIndex });
      this.getUi().playSelect();
      return true;
    }
    const step = ({ [Button.UP]: -1, [Button.DOWN]: 1, [Button.ACTION]: 0 } as Partial<Record<Button, number>>)[button];
    const item = step === undefined ? undefined : items[this.cursor + step];
    if (!item) {
      return false;
    }
    if (step) {
      this.setCursor(this.cursor + step);
    } else {
      this.useItem(item);
    }
    this.getUi().playSelect();
    return true;
  }

  useItem({ id }: SuperBackpackItem): void {
    getSuperBackpackManager().useItem(id);
  }

  override setCursor(cursor: number): boolean {
    const moved = super.setCursor(cursor);
    this.updateCursor();
    return moved;
  }

  updateDisplay(): void {
    const rows = this.#rows.removeAll(true);
    const names = getSuperBackpackManager()
      .getItems()
      .map(({ modifierTypeOption }) => modifierTypeOption.type.name);
    names.forEach((name, i) => {
      rows.add([
        squeezeToFit(addTextObject(0, ROW_HEIGHT * i, name, TextStyle.WINDOW), ROW_WIDTH),
        addChoiceZone([-8, ROW_HEIGHT * i, ROW_WIDTH + 8, ROW_HEIGHT], {
          mode: UiMode.SUPER_BACKPACK,
          select: () => this.setCursor(i),
        }),
      ]);
    });
    if (names.length === 0) {
      rows.add(addTextObject(0, 0, t("superBackpack:empty"), TextStyle.WINDOW));
    }
    this.updateCursor();
  }

  updateCursor(): void {
    const item = getSuperBackpackManager().getItems()[this.cursor];
    this.#arrow.setVisible(!!item);
    this.#arrow.setPosition(12, 38 + ROW_HEIGHT * this.cursor);
    this.getUi().showText(item ? describe(item) : "", { delay: 0 });
  }

  override clear(): void {
    super.clear();
    this.getUi().clearText();
    this.#container.setVisible(false);
  }
}

/** A lesson's second line tells of a key that works among the rewards only. */
function describe({ modifierTypeOption: { type } }: SuperBackpackItem): string {
  const text = type.getDescription();
  return type instanceof TmModifierType ? text.split("\n")[0]! : text;
}

registerScreen(UiMode.SUPER_BACKPACK, () => new SuperBackpackUiHandler(UiMode.SUPER_BACKPACK), {
  menuButton: "leaves",
  tapBesideLeaves: true,
});
