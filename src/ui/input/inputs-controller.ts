/*
 * Listens to the keyboard and the pads, looks up the pressed code in the active configuration of
 * that device, and emits "input_down" and "input_up" on the game's events. HeldButtons keeps what
 * is down and repeats it. Configurations are stored by lower-case device id and become live when a
 * device is set up; bindings injected earlier wait there and are then kept. Whatever changes the
 * pad or the bindings releases the held buttons first, because a later key-up might no longer lead
 * to the same button.
 */
import Phaser from "phaser";
import { type Button, InputDevice } from "../../core/enums/button";
import { deepCopy } from "../../core/deep-copy";
import { globalScene } from "../../core/global-scene";
import { UiMode } from "../../core/enums/ui-mode";
import { splashPopup } from "../../shell/splash-popup";
import {
  assign,
  getButtonWithKeycode,
  getIconForLatestInput,
  swap,
  type DeviceConfig,
  type LiveConfig,
} from "./device-config";
import { getPadConfig } from "./gamepads";
import { HeldButtons } from "./held-buttons";
import { keyboard } from "./keyboard";
import { MoveTouchControlsHandler } from "./move-touch-controls";
import { listenToPointer } from "./pointer-inputs";
import { TouchControl } from "./touch-control";

type Pad = Phaser.Input.Gamepad.Gamepad;
type Source = "keyboard" | "gamepad";

/** What "input_down" and "input_up" carry. */
export interface InputEvent {
  controller_type: Source;
  button: Button;
  /**
   * Left out of the events that this class emits itself.
   */
  isTouch?: boolean;
}

/** What the pages of settings show of the devices. */
interface DevicePage {
  updateChosenGamepadDisplay?(): void;
  updateChosenKeyboardDisplay?(): void;
}

/** Turns keys and pad buttons into the game's own buttons, and announces each press, repetition and release. */
export class InputsController {
  readonly events = globalScene.game.events;
  gamepads: Pad[] = [];
  /**
   * Ids exactly as the pads report them, unlike the lower-case ids in configs and selectedDevice.
   */
  readonly disconnectedGamepads: string[] = [];
  gamepadSupport = true;
  /** By device id in lower case. */
  configs: Record<string, LiveConfig> = {};
  /**
   * Lower-case ids that serve as keys into configs.
   */
  readonly selectedDevice: Record<InputDevice, string | null> = {
    [InputDevice.GAMEPAD]: null,
    [InputDevice.KEYBOARD]: "default",
  };
  /**
   * Decides which device's icons and configuration the getLastSource methods and the icon lookup
   * use.
   */
  lastSource: Source = "keyboard";
  readonly touchControls: TouchControl;
  readonly moveTouchControlsHandler: MoveTouchControlsHandler;
  readonly #held = new HeldButtons<Button>();

  constructor() {
    this.#listen();
    this.touchControls = new TouchControl();
    this.moveTouchControlsHandler = new MoveTouchControlsHandler(this.touchControls);
  }

  /** The buttons held now, in the order in which they were pressed. */
  get buttonLock(): Button[] {
    return this.#held.list;
  }

  /**
   * Runs before touchControls exists. The handlers that it triggers at once must therefore use
   * nothing but the fields initialised above; the blur handler reads touchControls later.
   */
  #listen(): void {
    const { gamepad, keyboard: keys } = globalScene.input;
    globalScene.game.events.on(Phaser.Core.Events.BLUR, () => this.loseFocus());
    if (gamepad) {
      gamepad.on("connected", (pad: Pad | undefined, event?: GamepadEvent) => {
        this.refreshGamepads();
        // The announcement made by hand below carries no browser event, so the pad itself is used
        // then.
        this.onReconnect(event?.gamepad ?? pad!);
        this.setupGamepad();
      });
      // The engine looks the pad up by a number that it may no longer have: the browser's event knows which it was.
      gamepad.on("disconnected", (_pad: Pad | undefined, event: GamepadEvent) => this.onDisconnect(event.gamepad));
      // Has the engine look for pads now, so that total counts those already plugged in. The
      // "connected" handler must be registered by this point, or the announcements below would go
      // unheard.
      (gamepad as typeof gamepad & { refreshPads(): void }).refreshPads();
      if (gamepad.total) {
        this.refreshGamepads();
        // Those that were there before the game have been announced to nobody.
        this.gamepads.forEach((pad) => gamepad.emit("connected", pad));
      }
      gamepad.on("down", (pad: Pad, button: Phaser.Input.Gamepad.Button) => this.gamepadButtonDown(pad, button));
      gamepad.on("up", (pad: Pad, button: Phaser.Input.Gamepad.Button) => this.gamepadButtonUp(pad, button));
    }
    keys?.on("keydown", (event: KeyboardEvent) => this.keyboardKeyDown(event));
    keys?.on("keyup", (event: KeyboardEvent) => this.keyboardKeyUp(event));
    listenToPointer(this.events);
  }

  /**
   * Repetition comes from HeldButtons instead, every 250 ms. After a loss of focus, a key that is
   * still down thus stays silent until it is pressed anew.
   */
  keyboardKeyDown({ keyCode, repeat }: { keyCode: number; repeat?: boolean }): void {
    // The system repeats a held key by itself, also one that the game has let go of.
    if (repeat) {
      return;
    }
    this.lastSource = "keyboard";
    this.ensureKeyboardIsInit();
    this.#press("keyboard", getButtonWithKeycode(this.getActiveConfig(InputDevice.KEYBOARD)!, keyCode));
  }

  /**
   * Needs no setup of the keyboard: without a configuration there is no button to release.
   */
  keyboardKeyUp({ keyCode }: { keyCode: number }): void {
    this.lastSource = "keyboard";
    const config = this.getActiveConfig(InputDevice.KEYBOARD);
    this.#release("keyboard", config && getButtonWithKeycode(config, keyCode));
  }

  gamepadButtonDown(pad: Pad | undefined, button: { index: number }): void {
    this.ensureKeyboardIsInit();
    // The page's card sees keys and taps by itself.
    if (!pad || splashPopup.handleClose()) {
      return;
    }
    this.lastSource = "gamepad";
    const selected = this.selectedDevice[InputDevice.GAMEPAD];
    // Pressing a button on another pad normally selects that pad. While a binding is being chosen
    // the selection stays, and #isInUse then refuses the other pad's press.
    const isBinding = globalScene.ui?.getMode() === UiMode.GAMEPAD_BINDING;
    if (!selected || (!isBinding && selected !== pad.id.toLowerCase())) {
      this.setChosenGamepad(pad.id);
    }
    if (this.#isInUse(pad)) {
      const config = this.getActiveConfig(InputDevice.GAMEPAD);
      // A missing configuration or an unbound key gives undefined, which #press ignores.
      this.#press("gamepad", config && getButtonWithKeycode(config, button.index));
    }
  }

  gamepadButtonUp(pad: Pad | undefined, button: { index: number }): void {
    if (!pad) {
      return;
    }
    this.lastSource = "gamepad";
    if (this.#isInUse(pad)) {
      const config = this.getActiveConfig(InputDevice.GAMEPAD);
      this.#release("gamepad", config && getButtonWithKeycode(config, button.index));
    }
  }

  #isInUse(pad: Pad): boolean {
    return this.gamepadSupport && pad.id.toLowerCase() === this.selectedDevice[InputDevice.GAMEPAD];
  }

  /**
   * hold() needs a free button, and two keys may share one. With SPACE and Z both standing for
   * ACTION, pressing Z while SPACE is down does nothing, and letting go of either ends the hold.
   */
  #press(source: Source, button: Button | undefined): void {
    if (button !== undefined && !this.#held.has(button)) {
      this.#held.hold(button, () => this.#emit("input_down", source, button));
    }
  }

  #release(source: Source, button: Button | undefined): void {
    if (button !== undefined) {
      // Announced before the button is freed, so listeners still find it in buttonLock. This also
      // goes out when the button was not held, for instance after a loss of focus had already
      // released it.
      this.#emit("input_up", source, button);
      this.#held.release(button);
    }
  }

  #emit(event: "input_down" | "input_up", source: Source, button: Button): void {
    this.events.emit(event, { controller_type: source, button } satisfies InputEvent);
  }

  loseFocus(): void {
    this.deactivatePressedKey();
    this.touchControls.deactivatePressedKey();
  }

  /**
   * Works on a copy of the list, so releasing during the loop skips nothing. The events name the
   * keyboard as their source even for a button held on a pad.
   */
  deactivatePressedKey(): void {
    this.#held.list.forEach((button) => this.#release("keyboard", button));
  }

  setGamepadSupport(isOn: boolean): void {
    this.gamepadSupport = isOn;
    if (!isOn) {
      this.deactivatePressedKey();
    }
  }

  setChosenGamepad(id: string): void {
    // Must come before the change: once another pad is selected, #isInUse refuses the former one's
    // releases and its buttons would go on repeating.
    this.deactivatePressedKey();
    this.initChosenGamepad(id);
  }

  /**
   * Without an id the selection stays and the settings page is merely redrawn.
   */
  initChosenGamepad(id?: string | null): void {
    if (id) {
      this.selectedDevice[InputDevice.GAMEPAD] = id.toLowerCase();
    }
    page(UiMode.SETTINGS_GAMEPAD)?.updateChosenGamepadDisplay?.();
  }

  initChosenLayoutKeyboard(id?: string | null): void {
    if (id) {
      this.selectedDevice[InputDevice.KEYBOARD] = id.toLowerCase();
    }
    page(UiMode.SETTINGS_KEYBOARD)?.updateChosenKeyboardDisplay?.();
  }

  getGamepadsName(): string[] {
    // Compares ids, not pads: of two pads with the same id, one being disconnected hides both.
    return this.gamepads.map(({ id }) => id).filter((id) => !this.disconnectedGamepads.includes(id));
  }

  onDisconnect(pad: Pick<Pad, "id">): void {
    this.disconnectedGamepads.push(pad.id);
    if (pad.id.toLowerCase() === this.selectedDevice[InputDevice.GAMEPAD]) {
      // Nobody will release what was held on it.
      this.deactivatePressedKey();
    }
  }

  onReconnect(pad: Pick<Pad, "id">): void {
    // Drops each entry of this id, since a pad may have been noted more than once. The array is
    // changed in place because the field is readonly.
    const others = this.disconnectedGamepads.filter((id) => id !== pad.id);
    this.disconnectedGamepads.splice(0, Infinity, ...others);
  }

  refreshGamepads(): void {
    // The engine's list can have empty slots. The index becomes the place in the filtered list: a
    // lone pad in slot 1 gets index 0.
    this.gamepads = (globalScene.input.gamepad?.gamepads ?? []).filter(Boolean);
    this.gamepads.forEach((pad, i) => (pad.index = i));
  }

  ensureKeyboardIsInit(): void {
    if (!this.getActiveConfig(InputDevice.KEYBOARD)) {
      this.setupKeyboard();
    }
  }

  // Bindings

  getConfig(id: string): DeviceConfig {
    return getPadConfig(id);
  }

  getConfigKeyboard(_id?: string): DeviceConfig {
    return keyboard;
  }

  /**
   * With nothing selected yet, the first connected pad is chosen. The page is updated again at the
   * end, when the configurations exist.
   */
  setupGamepad(): void {
    for (const id of this.getGamepadsName().map((name) => name.toLowerCase())) {
      if (!this.selectedDevice[InputDevice.GAMEPAD]) {
        this.setChosenGamepad(id);
      }
      this.#makeLive(id, this.getConfig(id));
    }
    this.lastSource = "gamepad";
    page(UiMode.SETTINGS_GAMEPAD)?.updateChosenGamepadDisplay?.();
  }

  setupKeyboard(): void {
    const id = this.selectedDevice[InputDevice.KEYBOARD] ?? "default";
    this.#makeLive(id, this.getConfigKeyboard(id));
    this.initChosenLayoutKeyboard(id);
  }

  /**
   * The shipped layouts are shared module objects, so the bindings are written to a copy. Bindings
   * already known for this id, whether live or injected, win over the defaults; a pad that is
   * plugged in again keeps its own.
   */
  #makeLive(id: string, shipped: DeviceConfig): void {
    const config = deepCopy(shipped);
    config.custom = this.configs[id]?.custom ?? { ...config.default };
    this.configs[id] = config as LiveConfig;
    // While the game starts, what is stored has not been read yet and must not be overwritten.
    globalScene.gameData?.saveMappingConfigs(id, config);
  }

  getActiveConfig(device: InputDevice): DeviceConfig | undefined {
    const config = this.configs[this.selectedDevice[device] ?? ""];
    // An entry without padID holds stored bindings alone and cannot be used for lookups yet.
    return config?.padID ? (config as DeviceConfig) : undefined;
  }

  hasButtonForKey(key: string): boolean {
    this.ensureKeyboardIsInit();
    const config = this.getActiveConfig(InputDevice.KEYBOARD)!;
    // An unknown key name has no code and a key bound to -1 has no button; both give false.
    return getButtonWithKeycode(config, config.deviceMapping[key]!) !== undefined;
  }

  /** Takes in the stored bindings of a device, which may not be there yet. */
  injectConfig(id: string, stored: { custom?: Record<string, unknown> }): void {
    // Translates one binding name to the one that the shipped layouts use.
    const bindings = Object.entries(stored.custom ?? {}).map(([key, binding]) => [
      key,
      binding === "BUTTON_CYCLE_VARIANT" ? "BUTTON_CYCLE_LUCARA" : binding,
    ]);
    // Replaces the bindings as a whole but keeps the other fields of a device that is already
    // live.
    this.configs[id] = { ...this.configs[id], custom: Object.fromEntries(bindings) };
  }

  resetConfigs(): void {
    // With the entries gone, #makeLive finds no former bindings and falls back to the defaults. If
    // a pad is connected, setupGamepad also makes it the last source.
    this.configs = {};
    if (this.getGamepadsName().length) {
      this.setupGamepad();
    }
    this.setupKeyboard();
  }

  assignBinding(config: DeviceConfig, binding: string, code: number): boolean {
    // A key held during the change would be looked up by its new binding on release, leaving the
    // old button held.
    this.deactivatePressedKey();
    return (config.padType === "keyboard" ? assign : swap)(config, binding, code);
  }

  getIconForLatestInputRecorded(binding: string): string | undefined {
    if (this.lastSource === "keyboard") {
      this.ensureKeyboardIsInit();
    }
    return getIconForLatestInput(this.configs, this.lastSource, this.selectedDevice, binding);
  }

  getLastSourceDevice(): InputDevice {
    return this.lastSource === "gamepad" ? InputDevice.GAMEPAD : InputDevice.KEYBOARD;
  }

  getLastSourceConfig(): DeviceConfig | undefined {
    if (this.lastSource === "keyboard") {
      this.ensureKeyboardIsInit();
    }
    return this.getActiveConfig(this.getLastSourceDevice());
  }

  getLastSourceType(): string | undefined {
    return this.getLastSourceConfig()?.padType;
  }
}

/**
 * Undefined until the interface exists and that page has been built; callers then skip the update,
 * as there is nothing to redraw.
 */
const page = (mode: UiMode): DevicePage | undefined =>
  globalScene.ui?.builtHandlers.get(mode) as DevicePage | undefined;
