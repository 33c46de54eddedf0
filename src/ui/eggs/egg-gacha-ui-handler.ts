import type Phaser from "phaser";
import { getEnumValues } from "../../core/enumerations";
import { Button } from "../../core/enums/button";
import { GachaType } from "../../core/enums/egg";
import { TextStyle } from "../../core/enums/text-style";
import { Tutorial } from "../../core/enums/ui";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { tween } from "../../core/rendering/tween";
import { t } from "../../core/text/i18n";
import type { Egg } from "../../eggs/egg";
import { findRefusal, type Pull, pullEggs, PULLS } from "../../eggs/pulls";
import { queueEggSounds } from "../../loading/shared-assets";
import { leaveAfterFailedSave } from "../../save/notices";
import { beginChange } from "../../save/save-change";
import { addZone, onTap } from "../battle/pointing";
import { MessageUiHandler } from "../message/message-ui-handler";
import { registerScreen } from "../screens";
import { addTextObject } from "../text/text";
import { handleTutorial } from "../tutorial";
import { addWindow } from "../window";
import { GachaMachine, type Pace } from "./gacha-machine";
import { GachaOptions, VoucherCounts } from "./gacha-options";
import { PullSummary } from "./pull-summary";

const MACHINE_PITCH = 180;
/** Of the window with one line of text. */
const WORDS_HEIGHT = 32;
const HURRY = 5;
const ERROR_MS = 1500;
const CANCEL_ROW = PULLS.length;

/** Where vouchers are spent on eggs. */
export class EggGachaUiHandler extends MessageUiHandler {
  /** The machine in view. */
  gachaCursor = GachaType.LEGENDARY;
  /** Something moves; all that a press can do is hurry it. */
  transitioning = false;
  #isHurried = false;
  readonly #container = globalScene.add.container(0, -180).setName("egg-gacha").setVisible(false);
  readonly #machines = getEnumValues(GachaType).map((kind) => new GachaMachine(kind));
  readonly #row = globalScene.add.container(0, 0, this.#machines);
  readonly #arrows = [
    globalScene.add.image(107, 64, "cursor_reverse"),
    globalScene.add.image(213, 64, "cursor"),
  ] as const;
  readonly #counts = new VoucherCounts();
  readonly #options = new GachaOptions((row) => ({
    mode: UiMode.EGG_GACHA,
    isOpen: () => !this.transitioning,
    select: () => this.setCursor(row),
    atOnce: row === CANCEL_ROW,
  }));
  readonly #summary = new PullSummary();
  readonly #messageBox = addWindow(0, 180, 320, WORDS_HEIGHT).setOrigin(0, 1);

  readonly #pace: Pace = (milliseconds) => fixedInt(Math.ceil(milliseconds / (this.#isHurried ? HURRY : 1)));

  override setup(): void {
    this.#machines.forEach((machine, kind) => (machine.x = MACHINE_PITCH * kind));
    this.message = addTextObject(8, 0, "", TextStyle.WINDOW, { maxLines: 2, wordWrap: { width: 1780 } });
    this.#container.add([
      globalScene.add.image(0, 0, "default_bg").setOrigin(0),
      this.#row,
      ...this.#arrows,
      this.#addTapZone(0, 320, null),
      this.#addTapZone(0, 125, Button.LEFT),
      this.#addTapZone(195, 125, Button.RIGHT),
      this.#counts,
      this.#options,
      this.#summary,
    ]);
    this.initTutorialOverlay(this.#container);
    this.#container.add([this.#messageBox, this.message]);
    this.initPromptSprite(this.#container);
    this.getUi().add(this.#container);
  }

  /** A tap beside the machine leads to the next, on the words below to none; during a pull, any hurries it or puts its eggs away. */
  #addTapZone(x: number, width: number, button: Button | null): Phaser.GameObjects.Zone {
    const zone = addZone(x, 0, width, 180 - (button === null ? 0 : WORDS_HEIGHT));
    zone.input!.cursor = button === null ? "" : "pointer";
    onTap(zone, UiMode.EGG_GACHA, () => {
      const pressed = this.#options.visible ? button : Button.ACTION;
      return pressed !== null && this.getUi().processInput(pressed);
    });
    return zone;
  }

  override show(): boolean {
    super.show();
    queueEggSounds(globalScene);
    this.showText("", { delay: 0 });
    this.gachaCursor = GachaType.LEGENDARY;
    this.#row.x = -MACHINE_PITCH * this.gachaCursor;
    this.#machines.forEach((machine) => machine.updateFeatured());
    this.#options.pointAt(this.cursor);
    this.#offerPulls();
    this.getUi().bringToTop(this.#container.setVisible(true));
    void handleTutorial(Tutorial.Egg_Gacha);
    return true;
  }

  /** No text stands for the invitation. The box grows to hold a second line. */
  override showText(...[text, ...rest]: Parameters<MessageUiHandler["showText"]>): void {
    const words = text || t("egg:selectMachine");
    const height = this.message.getWrappedText(words).length > 1 ? 46 : 32;
    this.#messageBox.setSize(320, height);
    this.message.y = 180 - height + (height > WORDS_HEIGHT ? 6 : 8);
    super.showText(words, ...rest);
  }

  /** The dearest pull, beside the way out. */
  override isFinal(button: Button): boolean {
    return button === Button.ACTION && this.#options.visible && this.cursor === CANCEL_ROW - 1;
  }

  /** A held key pays for no more eggs than it was pressed for. */
  override repeats(button: Button): boolean {
    return button !== Button.ACTION;
  }

  override processInput(button: Button): boolean {
    const isPress = button === Button.ACTION || button === Button.CANCEL;
    let isUsed = isPress;
    if (this.transitioning) {
      isUsed &&= !this.#isHurried;
      this.#isHurried ||= isPress;
    } else if (this.#summary.visible) {
      if (isPress) {
        void this.#hideSummary();
      }
    } else if (button === Button.ACTION && this.cursor !== CANCEL_ROW) {
      this.#tryPull(PULLS[this.cursor]!);
      return true;
    } else if (isPress) {
      void this.getUi().revertMode();
    } else {
      isUsed = this.#move(button);
    }
    if (isUsed) {
      this.getUi().playSelect();
    }
    return isUsed;
  }

  #move(button: Button): boolean {
    switch (button) {
      case Button.UP:
        return this.setCursor(Math.max(this.cursor - 1, 0));
      case Button.DOWN:
        return this.setCursor(Math.min(this.cursor + 1, CANCEL_ROW));
      case Button.LEFT:
        return this.setGachaCursor(this.gachaCursor - 1);
      case Button.RIGHT:
        return this.setGachaCursor(this.gachaCursor + 1);
      default:
        return false;
    }
  }

  override setCursor(row: number): boolean {
    this.#options.pointAt(row);
    return super.setCursor(row);
  }

  setGachaCursor(machine: GachaType): boolean {
    if (machine === this.gachaCursor || !this.#machines[machine]) {
      return false;
    }
    this.gachaCursor = machine;
    this.#showArrows(false);
    this.#setTransitioning(true);
    void tween({ targets: this.#row, x: -MACHINE_PITCH * machine, duration: 500, ease: "Cubic.easeInOut" }).then(() =>
      this.#setChoosing(true),
    );
    return true;
  }

  #tryPull(pull: Pull): void {
    const refusal = findRefusal(pull);
    if (refusal) {
      this.getUi().playError();
      this.showText(t(refusal), { callback: () => this.showText(""), callbackDelay: fixedInt(ERROR_MS) });
    } else {
      this.getUi().playSelect();
      const save = beginChange();
      void this.#pull(pullEggs(pull, this.gachaCursor), save());
    }
  }

  async #pull(eggs: Egg[], saved: Promise<boolean>): Promise<void> {
    this.#setChoosing(false);
    const isSaved = await saved;
    // The screens may have been built anew meanwhile.
    if (!this.#container.scene) {
      return;
    }
    if (!isSaved) {
      return leaveAfterFailedSave();
    }
    const machine = this.#machines[this.gachaCursor]!;
    for (const [i, egg] of eggs.entries()) {
      if (this.#isHurried) {
        break;
      }
      if (i === 0) {
        await machine.turnKnob(this.#pace);
      }
      await machine.dispense(egg, i === 0 ? 1250 : 500, this.#pace);
    }
    await this.#showSummary(eggs);
  }

  async #showSummary(eggs: Egg[]): Promise<void> {
    const darkening = this.#summary.darken(this.#pace(750));
    // It takes another press to hurry the eggs too.
    this.#setTransitioning(true);
    await darkening;
    await this.#summary.layOut(eggs, this.#pace, this.#isHurried);
    this.#setTransitioning(false);
  }

  async #hideSummary(): Promise<void> {
    this.#setTransitioning(true);
    await this.#summary.fadeAway(this.#pace(250));
    this.#offerPulls();
  }

  #offerPulls(): void {
    this.getUi().gate.turnPage();
    this.#setChoosing(true);
  }

  #setChoosing(isChoosing: boolean): void {
    this.#setTransitioning(!isChoosing);
    this.#showArrows(isChoosing);
    this.#options.setVisible(isChoosing).refresh();
    this.#counts.refresh();
  }

  #setTransitioning(transitioning: boolean): void {
    this.transitioning = transitioning;
    this.#isHurried = false;
  }

  #showArrows(areShown: boolean): void {
    this.#arrows[0].setVisible(areShown && this.gachaCursor > GachaType.MOVE);
    this.#arrows[1].setVisible(areShown && this.gachaCursor < GachaType.SHINY);
  }

  override clear(): void {
    super.clear();
    this.clearText();
    this.getUi().hideTooltip();
    this.#container.setVisible(false);
  }
}
registerScreen(UiMode.EGG_GACHA, () => new EggGachaUiHandler(UiMode.EGG_GACHA), { fade: "own" });
