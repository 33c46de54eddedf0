import Phaser from "phaser";
import type { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import { WindowVariant } from "../../core/enums/ui";
import { globalScene } from "../../core/global-scene";
import { addTextObject } from "../text/text";
import { UiHandler } from "../ui-handler";
import { addWindow } from "../window";

export interface ModalConfig {
  /** One for each button. */
  buttonActions: ((...answer: string[]) => void)[];
  /** Runs once the screen behind the modal is black. */
  fadeOut?: () => void;
  /** Only forms show it. */
  errorMessage?: string;
}

export type Margin = [top: number, right: number, bottom: number, left: number];

/** Leaves the message box free. */
export const ABOVE_MESSAGES: Margin = [0, 0, 48, 0];

const BUTTON_HEIGHT = 16;
const BUTTON_GAP = 3;

type Tinted = Phaser.GameObjects.GameObject & Partial<Phaser.GameObjects.Components.Tint>;

/** A framed box over the game, with a title and a row of buttons. */
export abstract class ModalUiHandler<Request> extends UiHandler<Request> {
  protected modalContainer!: Phaser.GameObjects.Container;
  protected modalBg!: Phaser.GameObjects.NineSlice;
  protected titleText!: Phaser.GameObjects.Text;
  protected buttonContainers: Phaser.GameObjects.Container[] = [];
  /** Pictures that can be pressed, besides the buttons. */
  protected pictureButtons: Phaser.GameObjects.Image[] = [];
  #isBuilt = false;
  #actions: ModalConfig["buttonActions"] = [];

  /** Empty for none. */
  abstract getModalTitle(config?: ModalConfig): string;
  abstract getWidth(config?: ModalConfig): number;
  abstract getHeight(config?: ModalConfig): number;
  abstract getButtonLabels(config?: ModalConfig): string[];

  getMargin(_config?: ModalConfig): Margin {
    return ABOVE_MESSAGES;
  }

  getButtonTopMargin(): number {
    return 0;
  }

  override setup(): void {}

  /** Few of the modals are seen in a game: each is drawn when it is first opened. */
  protected build(): void {
    this.modalBg = addWindow(0, 0, 0, 0);
    this.titleText = addTextObject(0, 4, "", TextStyle.SETTINGS_LABEL).setOrigin(0.5, 0);
    this.modalContainer = globalScene.add
      .container(0, 0, [this.modalBg, this.titleText])
      .setInteractive(new Phaser.Geom.Rectangle(), Phaser.Geom.Rectangle.Contains)
      .setVisible(false);
    this.getUi().add(this.modalContainer);
    this.updateButtons(this.getButtonLabels());
  }

  protected prepare(): void {
    if (!this.#isBuilt) {
      this.#isBuilt = true;
      this.build();
    }
  }

  protected updateButtons(labels: string[]): void {
    this.buttonContainers.forEach((button) => button.destroy());
    this.buttonContainers = [];
    labels.forEach((label) => this.addButton(label));
  }

  addButton(text: string): void {
    const label = addTextObject(0, 8, text, TextStyle.TOOLTIP_CONTENT).setOrigin(0.5);
    const width = 2 * Math.ceil(label.displayWidth / 2) + 8;
    const frame = addWindow(0, 0, width, BUTTON_HEIGHT, { variant: WindowVariant.THIN }).setOrigin(0.5, 0);
    const button = globalScene.add
      .container(0, 0, [frame, label])
      .setInteractive(new Phaser.Geom.Rectangle(-width / 2, 0, width, BUTTON_HEIGHT), Phaser.Geom.Rectangle.Contains);
    const place = this.buttonContainers.push(button) - 1;
    button.on("pointerdown", () => this.pressButton(place));
    this.addInteractionHoverEffect(button);
    this.modalContainer.add(button);
  }

  protected addPictureButton(picture: Phaser.GameObjects.Image, act: () => void): Phaser.GameObjects.Image {
    picture.setInteractive().on("pointerdown", () => this.isOnTop && act());
    this.addInteractionHoverEffect(picture);
    this.pictureButtons.push(picture);
    return picture;
  }

  /** Nothing covers the modal. */
  protected get isOnTop(): boolean {
    return this.active && this.getUi().getMode() === this.mode;
  }

  /** Answers whether the button does anything. */
  protected pressButton(place: number): boolean {
    const action = this.isOnTop && this.#actions[place];
    if (!action) {
      return false;
    }
    action();
    return true;
  }

  protected showModal(config: ModalConfig): boolean {
    this.prepare();
    this.active = true;
    if (config.fadeOut) {
      this.#fadeOut(config, config.fadeOut);
    }
    this.updateContainer(config);
    this.getUi().bringToTop(this.modalContainer);
    this.modalContainer.setVisible(true);
    this.#actions = config.buttonActions;
    return true;
  }

  #fadeOut(config: ModalConfig, onComplete: () => void): void {
    const [top, right, bottom, left] = this.getMargin(config);
    const { width, height } = globalScene.scaledCanvas;
    const x = (this.getWidth(config) + left + right) / 2;
    const y = (this.getHeight(config) + top + bottom) / 2;
    const black = globalScene.add.rectangle(x, y, width, height, 0).setAlpha(0);
    this.modalContainer.addAt(black, 0);
    globalScene.tweens.add({ targets: black, alpha: 1, duration: 250, ease: "Sine.easeOut", onComplete });
  }

  updateContainer(config?: ModalConfig): void {
    const [top, right, bottom, left] = this.getMargin(config);
    const width = this.getWidth(config);
    const height = this.getHeight(config);
    const screen = globalScene.scaledCanvas;
    const x = (screen.width - (width + right - left)) / 2;
    const y = Math.max((-screen.height - (height + bottom - top)) / 2, -screen.height);
    this.modalContainer.setPosition(x, y);
    // The whole screen: what lies beneath takes no presses.
    (this.modalContainer.input!.hitArea as Phaser.Geom.Rectangle).setTo(
      -x,
      -screen.height - y,
      screen.width,
      screen.height,
    );
    this.modalBg.setSize(width, height);
    const title = this.getModalTitle(config);
    this.titleText
      .setText(title)
      .setX(width / 2)
      .setVisible(!!title);
    this.#placeButtons(width, height - BUTTON_HEIGHT - 8);
  }

  /** Evenly, or side by side where long words would run into each other. */
  #placeButtons(width: number, y: number): void {
    const widths = this.buttonContainers.map(({ input }) => (input!.hitArea as Phaser.Geom.Rectangle).width);
    const pitch = width / (widths.length + 1);
    const collide = widths.some((own, i) => i > 0 && (own + widths[i - 1]!) / 2 + BUTTON_GAP > pitch);
    const total = widths.reduce((sum, own) => sum + own + BUTTON_GAP, -BUTTON_GAP);
    let left = (width - total) / 2;
    this.buttonContainers.forEach((button, i) => {
      button.setPosition(collide ? left + widths[i]! / 2 : pitch * (i + 1), y);
      left += widths[i]! + BUTTON_GAP;
    });
  }

  override processInput(_button: Button): boolean {
    return false;
  }

  /** Shows that the pointer can press here. */
  protected addInteractionHoverEffect(object: Phaser.GameObjects.GameObject): void {
    object.on("pointerover", () => {
      this.setMouseCursorStyle("pointer");
      this.#setPointedAt(object, true);
    });
    object.on("pointerout", () => {
      this.setMouseCursorStyle("default");
      this.#setPointedAt(object, false);
    });
  }

  #setPointedAt(object: Phaser.GameObjects.GameObject, isPointedAt: boolean): void {
    const parts = (object instanceof Phaser.GameObjects.Container ? object.list : [object]) as Tinted[];
    parts.forEach((part) => (isPointedAt ? part.setTint?.(0xbbbbbb) : part.clearTint?.()));
  }

  override clear(): void {
    super.clear();
    this.modalContainer?.setVisible(false);
  }
}
