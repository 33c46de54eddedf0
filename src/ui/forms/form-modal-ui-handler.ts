import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import { WindowVariant } from "../../core/enums/ui";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { t } from "../../core/text/i18n";
import { addTextInputObject, addTextObject, colorAs, colorInWindow } from "../text/text";
import type { TextInput } from "../text-input";
import { addWindow } from "../window";
import { type ModalConfig, ModalUiHandler } from "./modal-ui-handler";

export interface InputFieldConfig {
  label: string;
  isPassword?: boolean;
  isReadOnly?: boolean;
}

/** The keypress that opens a form must not be written into it. */
const FOCUS_DELAY_MS = 50;

/** In characters. A longer text would be too small to read. */
const LONGEST_ERROR = 60;

const ROW_HEIGHT = 20;
const FIELD_X = 70;
const titleHeight = (hasTitle: boolean): number => (hasTitle ? 26 : 0);

/** A modal with text fields and a line for what went wrong. */
export abstract class FormModalUiHandler<Request extends ModalConfig = ModalConfig> extends ModalUiHandler<Request> {
  protected inputs: TextInput[] = [];
  protected inputContainers: Phaser.GameObjects.Container[] = [];
  protected formLabels: Phaser.GameObjects.Text[] = [];
  protected errorMessage!: Phaser.GameObjects.Text;
  /** Of the submit button and of the first button of the form. False refuses the press. */
  protected submitAction: (() => boolean | void) | null = null;
  #opening?: Phaser.Tweens.Tween;
  /** Chosen with the arrows, among the buttons and then the pictures; -1 while none is. */
  #chosenButton = -1;
  #cursorObject!: Phaser.GameObjects.Image;
  #errorScale = 1;

  abstract getInputFieldConfigs(): InputFieldConfig[];

  override getHeight(config?: ModalConfig): number {
    const fields = ROW_HEIGHT * this.getInputFieldConfigs().length;
    const error = config?.errorMessage ? 12 : 0;
    return fields + titleHeight(!!this.getModalTitle(config)) + error + this.getButtonTopMargin() + 28;
  }

  getReadableErrorMessage(error: string): string {
    return error.includes("connection refused") ? t("menu:noConnection") : error;
  }

  protected override build(): void {
    super.build();
    const hasTitle = !!this.getModalTitle();
    const fields = this.getInputFieldConfigs();
    if (fields.length) {
      this.updateFields(fields, hasTitle);
    }
    const y = 5 + titleHeight(hasTitle) + ROW_HEIGHT * (fields.length - 1) + 16 + this.getButtonTopMargin();
    this.errorMessage = addTextObject(10, y, "", TextStyle.TOOLTIP_CONTENT).setVisible(false);
    colorInWindow(colorAs(this.errorMessage, TextStyle.SUMMARY_PINK));
    this.#errorScale = this.errorMessage.scale;
    this.#cursorObject = globalScene.add.image(0, 0, "cursor").setOrigin(1, 0.5).setVisible(false);
    this.modalContainer.add([this.errorMessage, this.#cursorObject]);
  }

  /** Builds the rows of fields, in place of those that were there. */
  updateFields(fields: InputFieldConfig[], hasTitle: boolean): void {
    [...this.formLabels, ...this.inputContainers].forEach((object) => object.destroy());
    const top = titleHeight(hasTitle);
    this.formLabels = fields.map(({ label }, i) => {
      const text = addTextObject(10, 5 + top + ROW_HEIGHT * i, label, TextStyle.TOOLTIP_CONTENT);
      return fitWidth(text, FIELD_X - 12).setName(`formLabel${i}`);
    });
    this.inputs = fields.map((field) => this.#createInput(field));
    this.inputContainers = this.inputs.map((input, i) => {
      const frame = addWindow(0, 0, 80, 16, { variant: WindowVariant.XTHIN });
      return globalScene.add.container(FIELD_X, 2 + top + ROW_HEIGHT * i, [frame, input]).setVisible(false);
    });
    this.modalContainer.add([...this.formLabels, ...this.inputContainers]);
  }

  #createInput({ isPassword = false, isReadOnly = false }: InputFieldConfig): TextInput {
    const input = addTextInputObject([4, -2, 440, 116], TextStyle.TOOLTIP_CONTENT).asPassword(isPassword);
    input.maxLength = isPassword ? 64 : 20;
    input.readonly = isReadOnly;
    input.on("enter", () => this.getUi().processInput(Button.SUBMIT));
    input.on("next", (step: 1 | -1) => this.#moveFocus(step));
    input.on("escape", () => this.processInput(Button.CANCEL));
    input.on("focus", () => this.#choose(-1));
    return input;
  }

  override show(request: Request): boolean {
    this.showModal(request);
    this.inputContainers.forEach((container) => container.setVisible(true));
    this.submitAction = request.buttonActions[0] ?? null;
    this.#choose(-1);

    const { y } = this.modalContainer;
    this.modalContainer.setY(y + 24).setAlpha(0);
    this.#opening = globalScene.tweens.add({
      targets: this.modalContainer,
      y,
      alpha: 1,
      duration: fixedInt(1000),
      ease: "Sine.easeInOut",
    });
    // A phone's keyboard would cover the form before the player has seen it.
    if (globalScene.inputMethod !== "touch") {
      setTimeout(() => this.isOnTop && this.inputs.find(({ readonly }) => !readonly)?.focus(), FOCUS_DELAY_MS);
    }
    return true;
  }

  override updateContainer(config?: ModalConfig): void {
    super.updateContainer(config);
    const [line = ""] = this.getReadableErrorMessage(config?.errorMessage ?? "").split("\n");
    const error = line.length > LONGEST_ERROR ? `${line.slice(0, LONGEST_ERROR)}…` : line;
    this.errorMessage.setScale(this.#errorScale).setText(error).setVisible(!!error);
    fitWidth(this.errorMessage, this.getWidth(config) - 20);
  }

  /** Up and down lead through the fields to the buttons, left and right along these: keys and pads reach everything. */
  override processInput(button: Button): boolean {
    const count = this.#pressables.length;
    switch (button) {
      case Button.SUBMIT:
        return this.#press(Math.max(this.#chosenButton, 0));
      case Button.ACTION:
        return this.#press(this.#chosenButton);
      case Button.CANCEL:
        return this.cancel();
      case Button.UP:
      case Button.DOWN:
        this.#moveFocus(button === Button.UP ? -1 : 1);
        break;
      case Button.LEFT:
        this.#choose((Math.max(this.#chosenButton, 0) + count - 1) % count);
        break;
      case Button.RIGHT:
        this.#choose((this.#chosenButton + 1) % count);
        break;
      default:
        return false;
    }
    this.getUi().playSelect();
    return true;
  }

  /** By custom the last button leads back. */
  protected cancel(): boolean {
    return this.pressButton(this.buttonContainers.length - 1);
  }

  get #pressables(): (Phaser.GameObjects.Container | Phaser.GameObjects.Image)[] {
    return [...this.buttonContainers, ...this.pictureButtons];
  }

  #press(place: number): boolean {
    const picture = this.pictureButtons[place - this.buttonContainers.length];
    return picture ? picture.emit("pointerdown") : this.pressButton(place);
  }

  /** The row of buttons comes after the last field, and before the first. */
  #moveFocus(step: 1 | -1): void {
    const fields = this.inputs.filter(({ readonly }) => !readonly);
    const stops = fields.length + 1;
    const at = fields.findIndex(({ isFocused }) => isFocused);
    const next = fields[((at === -1 ? fields.length : at) + step + stops) % stops];
    if (next) {
      next.focus();
    } else {
      this.#choose(0);
    }
  }

  protected override pressButton(place: number): boolean {
    if (place > 0) {
      return super.pressButton(place);
    }
    return place === 0 && this.isOnTop && !!this.submitAction && this.submitAction() !== false;
  }

  #choose(chosen: number): void {
    this.#chosenButton = chosen;
    const target = this.#pressables[chosen];
    this.#cursorObject.setVisible(!!target);
    if (target) {
      this.inputs.forEach((input) => input.blur());
      const { left, centerY } = target.getBounds();
      const { x, y } = this.modalContainer.getWorldTransformMatrix().applyInverse(left, centerY);
      this.modalContainer.bringToTop(this.#cursorObject.setPosition(Math.round(x), Math.round(y)));
    }
  }

  protected sanitizeInputs(): void {
    this.inputs.forEach((input) => input.setText(input.text.trim()));
  }

  override clear(): void {
    super.clear();
    this.inputs.forEach((input) => input.blur());
    this.inputContainers.forEach((container) => container.setVisible(false));
    this.submitAction = null;
    this.#opening?.remove();
  }
}

/** Long words of some languages are written smaller. */
export function fitWidth(text: Phaser.GameObjects.Text, width: number): Phaser.GameObjects.Text {
  return text.displayWidth > width ? text.setScale((text.scaleX * width) / text.displayWidth) : text;
}
