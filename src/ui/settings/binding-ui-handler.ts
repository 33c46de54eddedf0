import Phaser from "phaser";
import { Button, InputDevice } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { t } from "../../core/text/i18n";
import { type DeviceConfig, getIconWithKey, getIconWithSettingName, getKeyWithKeycode } from "../input/device-config";
import { registerScreen } from "../screens";
import { addTextObject } from "../text/text";
import { UiHandler } from "../ui-handler";
import { addWindow } from "../window";
import { recolor } from "./setting-row";

const WIDTH = 160;
const LEFT = (320 - WIDTH) / 2;

/** The press that opened the pop-up must not be taken for the answer. */
const LISTEN_AFTER_MS = 100;
const SECONDS = 5;

const BACK = 0;
const CONFIRM = 1;

interface BindingRequest {
  /** The binding that shall get another key. */
  target: string;
  /** Closes the pop-up, and hands its argument back. */
  cancelHandler: (success?: boolean) => boolean;
}

/** Waits for the key or button that a binding shall have, and asks whether it is right. */
abstract class AbstractBindingUiHandler extends UiHandler<BindingRequest> {
  protected readonly device: InputDevice;
  protected target = "";
  protected cancelFn: BindingRequest["cancelHandler"] | null = null;
  protected listening = false;
  /** What was pressed, as the device calls it. */
  protected buttonPressed: number | null = null;
  #countdown?: Phaser.Time.TimerEvent;
  #question!: Phaser.GameObjects.Container;
  #title!: Phaser.GameObjects.Text;
  #answer!: Phaser.GameObjects.Container;
  #labels!: Phaser.GameObjects.Text[];
  protected pressedIcon!: Phaser.GameObjects.Image;

  constructor(mode: UiMode, device: InputDevice) {
    super(mode);
    this.device = device;
  }

  protected abstract getConfirmLabel(): string;
  protected abstract getIconY(): number;

  override setup(): void {
    const top = -globalScene.scaledCanvas.height;
    const centre = WIDTH / 2;
    this.#title = addTextObject(centre, 12, "", TextStyle.WINDOW).setOrigin(0.5);
    this.pressedIcon = this.createIcon(this.getIconY());
    this.#question = globalScene.add
      .container(LEFT, top + 37, [
        addWindow(0, 0, WIDTH, 24),
        addWindow(0, 23, WIDTH, 64),
        this.#title,
        this.pressedIcon,
      ])
      .setVisible(false);
    this.#labels = [t("settings:back"), this.getConfirmLabel()].map((label, i) => {
      const text = addTextObject(i === BACK ? 8 : WIDTH - 8, 12, label, TextStyle.WINDOW).setOrigin(i, 0.5);
      return text.setInteractive({ useHandCursor: true }).on("pointerdown", () => {
        this.setCursor(i);
        this.processInput(Button.ACTION);
      });
    });
    this.#answer = globalScene.add
      .container(LEFT, top + 122, [addWindow(0, 0, WIDTH, 24), ...this.#labels])
      .setVisible(false);
    this.getUi().add([this.#question, this.#answer]);
  }

  /** `y` is measured in the main window. */
  protected createIcon(y: number): Phaser.GameObjects.Image {
    return globalScene.add.image(WIDTH / 2, 23 + y, "keyboard").setVisible(false);
  }

  protected addToQuestion(objects: Phaser.GameObjects.GameObject[]): void {
    this.#question.add(objects);
  }

  override show(request: BindingRequest): boolean {
    super.show(request);
    this.target = request.target;
    this.cancelFn = request.cancelHandler;
    this.buttonPressed = null;
    this.#showSeconds(SECONDS);
    const ui = this.getUi();
    ui.bringToTop(this.#question);
    ui.bringToTop(this.#answer);
    this.#question.setVisible(true);
    this.#countdown = globalScene.time.delayedCall(fixedInt(LISTEN_AFTER_MS), () => {
      this.listening = true;
      this.#countDown();
    });
    return true;
  }

  #countDown(): void {
    let seconds = SECONDS;
    this.#countdown = globalScene.time.addEvent({
      delay: fixedInt(1000),
      loop: true,
      callback: () => {
        seconds--;
        if (seconds < 0) {
          this.cancelFn?.();
        } else {
          this.#showSeconds(seconds);
        }
      },
    });
  }

  #showSeconds(seconds?: number): void {
    this.#title.setText(t("settings:pressButton") + (seconds === undefined ? "" : ` (${seconds})`));
  }

  protected getActiveConfig(): DeviceConfig | undefined {
    return globalScene.inputController.getActiveConfig(this.device);
  }

  /** A press of the device itself; keys that the game has no picture of are not taken. */
  protected capture(code: number): void {
    const config = this.getActiveConfig();
    const key = config && getKeyWithKeycode(config, code);
    const icon = key && getIconWithKey(config, key);
    if (!this.listening || this.buttonPressed !== null || !icon) {
      return;
    }
    // Held on, it would repeat its button and answer the question.
    globalScene.inputController.deactivatePressedKey();
    this.buttonPressed = code;
    this.onInputDown(icon, getIconWithSettingName(config, this.target), config.padType);
  }

  protected onInputDown(icon: string, _targetIcon: string | undefined, imageSet: string): void {
    this.#countdown?.remove();
    this.#showSeconds();
    this.pressedIcon.setTexture(imageSet, icon).setVisible(true);
    this.setCursor(BACK);
    this.#answer.setVisible(true);
  }

  override processInput(button: Button): boolean {
    if (this.buttonPressed === null) {
      return false;
    }
    let handled = false;
    if (button === Button.LEFT || button === Button.RIGHT) {
      handled = this.setCursor(this.cursor === BACK ? CONFIRM : BACK);
    } else if (button === Button.ACTION) {
      handled = this.cursor === CONFIRM && this.#confirm();
      if (this.cursor === BACK) {
        this.cancelFn?.();
      }
    } else if (button === Button.SUBMIT) {
      // Comes again as the action button.
      return false;
    }
    const ui = this.getUi();
    if (handled) {
      ui.playSelect();
    } else {
      ui.playError();
    }
    return handled;
  }

  #confirm(): boolean {
    return this.cancelFn?.(this.swapAction()) ?? false;
  }

  /** Answers whether the binding has its new key. */
  swapAction(): boolean {
    const { inputController, gameData } = globalScene;
    const config = this.getActiveConfig()!;
    if (!inputController.assignBinding(config, this.target, this.buttonPressed!)) {
      return false;
    }
    gameData.saveMappingConfigs(inputController.selectedDevice[this.device]!, config);
    return true;
  }

  override setCursor(cursor: number): boolean {
    this.#labels.forEach((label, i) => recolor(label, i === cursor ? TextStyle.SETTINGS_SELECTED : TextStyle.WINDOW));
    return super.setCursor(cursor);
  }

  override clear(): void {
    super.clear();
    this.#countdown?.remove();
    this.listening = false;
    this.target = "";
    this.cancelFn = null;
    this.buttonPressed = null;
    this.pressedIcon.setVisible(false);
    this.#question.setVisible(false);
    this.#answer.setVisible(false);
  }
}

type Pad = Phaser.Input.Gamepad.Gamepad;

const D_PAD = new Set([12, 13, 14, 15]);

/** Two buttons of a pad exchange what they do. */
export class GamepadBindingUiHandler extends AbstractBindingUiHandler {
  #swapLabel!: Phaser.GameObjects.Text;
  #targetIcon!: Phaser.GameObjects.Image;

  constructor(mode: UiMode) {
    super(mode, InputDevice.GAMEPAD);
    globalScene.input.gamepad?.on("down", this.#press, this);
  }

  getConfirmLabel(): string {
    return t("settings:confirmSwap");
  }

  getIconY(): number {
    return 16;
  }

  override setup(): void {
    super.setup();
    this.#swapLabel = addTextObject(WIDTH / 2, 55, t("settings:willSwapWith"), TextStyle.WINDOW)
      .setOrigin(0.5)
      .setVisible(false);
    this.#targetIcon = this.createIcon(48);
    this.addToQuestion([this.#swapLabel, this.#targetIcon]);
  }

  #press(pad: Pad, { index }: Phaser.Input.Gamepad.Button): void {
    const selected = globalScene.inputController.selectedDevice[InputDevice.GAMEPAD];
    if (pad.id.toLowerCase() === selected && !D_PAD.has(index)) {
      this.capture(index);
    }
  }

  protected override onInputDown(icon: string, targetIcon: string | undefined, imageSet: string): void {
    super.onInputDown(icon, targetIcon, imageSet);
    if (targetIcon) {
      this.#swapLabel.setVisible(true);
      this.#targetIcon.setTexture(imageSet, targetIcon).setVisible(true);
    }
  }

  override clear(): void {
    super.clear();
    this.#swapLabel.setVisible(false);
    this.#targetIcon.setVisible(false);
  }

  override destroy(): void {
    globalScene.input.gamepad?.off("down", this.#press, this);
  }
}

const { UP, DOWN, LEFT: ARROW_LEFT, RIGHT, HOME, ENTER, ESC, DELETE } = Phaser.Input.Keyboard.KeyCodes;
const FIXED_KEYS = new Set([UP, DOWN, ARROW_LEFT, RIGHT, HOME, ENTER, ESC, DELETE]);

/** A binding gets another key of the keyboard. */
export class KeyboardBindingUiHandler extends AbstractBindingUiHandler {
  constructor(mode: UiMode) {
    super(mode, InputDevice.KEYBOARD);
    globalScene.input.keyboard?.on("keydown", this.#press, this);
  }

  getConfirmLabel(): string {
    return t("settings:assignButton");
  }

  getIconY(): number {
    return 32;
  }

  #press({ keyCode, repeat }: KeyboardEvent): void {
    // The key that opened the pop-up may still be down.
    if (!repeat && !FIXED_KEYS.has(keyCode)) {
      this.capture(keyCode);
    }
  }

  override destroy(): void {
    globalScene.input.keyboard?.off("keydown", this.#press, this);
  }
}

registerScreen(UiMode.GAMEPAD_BINDING, () => new GamepadBindingUiHandler(UiMode.GAMEPAD_BINDING));
registerScreen(UiMode.KEYBOARD_BINDING, () => new KeyboardBindingUiHandler(UiMode.KEYBOARD_BINDING));

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.GAMEPAD_BINDING]: BindingRequest;
    [UiMode.KEYBOARD_BINDING]: BindingRequest;
  }
}
