import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import { WindowVariant } from "../../core/enums/ui";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/holders";
import { addTextInputObject, addTextObject } from "../text/text";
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

const ROW_HEIGHT = 20;
const FIELD_X = 70;
const titleHeight = (hasTitle: boolean): number => (hasTitle ? 26 : 0);

/** A modal with text fields and a line for what went wrong. */
export abstract class FormModalUiHandler extends ModalUiHandler {
  protected inputs: TextInput[] = [];
  protected inputContainers: Phaser.GameObjects.Container[] = [];
  protected formLabels: Phaser.GameObjects.Text[] = [];
  protected errorMessage!: Phaser.GameObjects.Text;
  /** Of the submit button and of the first button of the form. False refuses the press. */
  protected submitAction: (() => boolean | void) | null = null;
  #opening?: Phaser.Tweens.Tween;
  /** Chosen with the arrows; -1 while none is. */
  #chosenButton = -1;
  #errorScale = 1;

  abstract getInputFieldConfigs(): InputFieldConfig[];

  override getHeight(config?: ModalConfig): number {
    const fields = ROW_HEIGHT * this.getInputFieldConfigs().length;
    const error = config?.errorMessage ? 12 : 0;
    return fields + titleHeight(!!this.getModalTitle(config)) + error + this.getButtonTopMargin() + 28;
  }

  getReadableErrorMessage(error: string): string {
    return error.includes("connection refused") ? "Could not connect to the server" : error;
  }

  protected override build(): void {
    super.build();
    const hasTitle = !!this.getModalTitle();
    const fields = this.getInputFieldConfigs();
    if (fields.length) {
      this.updateFields(fields, hasTitle);
    }
    const y = 5 + titleHeight(hasTitle) + ROW_HEIGHT * (fields.length - 1) + 16 + this.getButtonTopMargin();
    this.errorMessage = addTextObject(10, y, "", TextStyle.TOOLTIP_CONTENT)
      .setColor(this.getTextColor(TextStyle.SUMMARY_PINK))
      .setShadowColor(this.getTextColor(TextStyle.SUMMARY_PINK, true))
      .setVisible(false);
    this.#errorScale = this.errorMessage.scale;
    this.modalContainer.add(this.errorMessage);
  }

  /** Builds the rows of fields, in place of those that were there. */
  updateFields(fields: InputFieldConfig[], hasTitle: boolean): void {
    [...this.formLabels, ...this.inputContainers].forEach((object) => object.destroy());
    const top = titleHeight(hasTitle);
    this.formLabels = fields.map(({ label }, i) => {
      const text = addTextObject(10, 5 + top + ROW_HEIGHT * i, label, TextStyle.TOOLTIP_CONTENT);
      return fitWidth(text, FIELD_X - 12).setName(`formLabel${i}`);
    });
    this.inputs = fields.map((field, i) => this.#createInput(field, i));
    this.inputContainers = this.inputs.map((input, i) => {
      const frame = addWindow(0, 0, 80, 16, false, false, 0, 0, WindowVariant.XTHIN);
      return globalScene.add.container(FIELD_X, 2 + top + ROW_HEIGHT * i, [frame, input]).setVisible(false);
    });
    this.modalContainer.add([...this.formLabels, ...this.inputContainers]);
  }

  #createInput({ isPassword = false, isReadOnly = false }: InputFieldConfig, i: number): TextInput {
    const input = addTextInputObject(4, -2, 440, 116, TextStyle.TOOLTIP_CONTENT).asPassword(isPassword);
    input.maxLength = isPassword ? 64 : 20;
    input.readonly = isReadOnly;
    input.on("enter", () => this.getUi().processInput(Button.SUBMIT));
    input.on("next", () => {
      const next = this.inputs.find((other, at) => at > i && !other.readonly);
      input.blur();
      if (next) {
        next.focus();
      } else {
        this.#choose(0);
      }
    });
    input.on("focus", () => this.#choose(-1));
    return input;
  }

  override show(args: any[]): boolean {
    if (!super.show(args)) {
      return false;
    }
    const { buttonActions } = args[0] as ModalConfig;
    this.inputContainers.forEach((container) => container.setVisible(true));
    this.submitAction = buttonActions[0] ?? null;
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
      setTimeout(() => this.active && this.inputs.find(({ readonly }) => !readonly)?.focus(), FOCUS_DELAY_MS);
    }
    return true;
  }

  override updateContainer(config?: ModalConfig): void {
    super.updateContainer(config);
    const error = config?.errorMessage ? this.getReadableErrorMessage(config.errorMessage) : "";
    this.errorMessage.setScale(this.#errorScale).setText(error).setVisible(!!error);
    fitWidth(this.errorMessage, this.getWidth(config) - 20);
  }

  /** While no field is being written in, the arrows choose among the buttons, so that pads and keys can leave the form. */
  override processInput(button: Button): boolean {
    const last = this.buttonContainers.length - 1;
    switch (button) {
      case Button.SUBMIT:
        return this.pressButton(Math.max(this.#chosenButton, 0));
      case Button.ACTION:
        return this.pressButton(this.#chosenButton);
      case Button.CANCEL:
        return this.pressButton(last);
      case Button.LEFT:
        this.#choose(this.#chosenButton <= 0 ? last : this.#chosenButton - 1);
        break;
      case Button.RIGHT:
        this.#choose(this.#chosenButton === last ? 0 : this.#chosenButton + 1);
        break;
      default:
        return false;
    }
    this.getUi().playSelect();
    return true;
  }

  protected override pressButton(place: number): boolean {
    if (place > 0) {
      return super.pressButton(place);
    }
    return place === 0 && this.isOnTop && !!this.submitAction && this.submitAction() !== false;
  }

  #choose(chosen: number): void {
    this.#chosenButton = chosen;
    this.buttonContainers.forEach((button, i) => this.setPointedAt(button, i === chosen));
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
