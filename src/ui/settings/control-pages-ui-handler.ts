import type Phaser from "phaser";
import { InputDevice } from "../../core/enums/button";
import { SettingGamepad, SettingKeyboard } from "../../core/enums/setting-keys";
import { UiMode } from "../../core/enums/ui-mode";
import { truncateString } from "../../core/format";
import { globalScene } from "../../core/global-scene";
import {
  keyboardBindingBlacklist,
  keyboardBindingDefaults,
  keyboardBindingOptions,
  setSettingKeyboard,
} from "../../core/settings/keyboard";
import { deleteBind } from "../input/device-config";
import { getPadConfig } from "../input/gamepads";
import { keyboard } from "../input/keyboard";
import { registerScreen } from "../screens";
import { AbstractControlSettingsUiHandler } from "./control-settings-ui-handler";
import { setSettingGamepad, settingGamepadDefaults, settingGamepadOptions } from "./gamepad-settings";
import type { PageAction } from "./settings-page-ui-handler";

export class SettingsGamepadUiHandler extends AbstractControlSettingsUiHandler {
  constructor(mode: UiMode) {
    super(mode, {
      device: InputDevice.GAMEPAD,
      setting: SettingGamepad,
      options: settingGamepadOptions,
      defaults: settingGamepadDefaults,
      // One for each kind of picture.
      configs: [getPadConfig("xbox 360"), getPadConfig("054c")],
      common: [SettingGamepad.Controller, SettingGamepad.Gamepad_Support],
      locked: [
        SettingGamepad.Button_Up,
        SettingGamepad.Button_Down,
        SettingGamepad.Button_Left,
        SettingGamepad.Button_Right,
      ],
      storageKey: "settingsGamepad",
      placeholder: "gamepadPleasePlug",
      setSetting: (key, index) => setSettingGamepad(key as SettingGamepad, index),
    });
  }

  protected override showRows(): void {
    super.showRows();
    const id = globalScene.inputController.selectedDevice[InputDevice.GAMEPAD];
    if (id) {
      (this.rows[0]?.getOption(0) as Phaser.GameObjects.Text | undefined)?.setText(truncateString(id, 20));
    }
  }

  updateChosenGamepadDisplay(): void {
    if (this.active) {
      this.updateBindings();
      this.resetScroll();
    }
  }
}

export class SettingsKeyboardUiHandler extends AbstractControlSettingsUiHandler {
  constructor(mode: UiMode) {
    super(mode, {
      device: InputDevice.KEYBOARD,
      setting: SettingKeyboard,
      options: keyboardBindingOptions,
      defaults: keyboardBindingDefaults,
      configs: [keyboard],
      common: [],
      locked: keyboardBindingBlacklist,
      storageKey: "settingsKeyboard",
      placeholder: "keyboardPleasePress",
      setSetting: (key, index) => setSettingKeyboard(key as SettingKeyboard, index),
    });
  }

  protected override getActions(): PageAction[] {
    return [...super.getActions(), ["BUTTON_DELETE", "delete", () => this.#deleteBinding()]];
  }

  updateChosenKeyboardDisplay(): void {
    if (this.active) {
      this.updateBindings();
    }
  }

  protected override listen(how: "on" | "off"): void {
    super.listen(how);
    globalScene.input.keyboard?.[how]("keyup-DELETE", this.#deleteBinding, this);
  }

  #deleteBinding(): void {
    const config = this.getActiveConfig();
    if (!this.isOnTop || !config) {
      return;
    }
    const { inputController, gameData } = globalScene;
    inputController.deactivatePressedKey();
    if (deleteBind(config, this.rows[this.row]!.key)) {
      gameData.saveMappingConfigs(inputController.selectedDevice[InputDevice.KEYBOARD]!, config);
      this.updateBindings();
    }
  }
}

registerScreen(UiMode.SETTINGS_GAMEPAD, () => new SettingsGamepadUiHandler(UiMode.SETTINGS_GAMEPAD), {
  uses: ["cycle"],
});
registerScreen(UiMode.SETTINGS_KEYBOARD, () => new SettingsKeyboardUiHandler(UiMode.SETTINGS_KEYBOARD), {
  uses: ["cycle"],
});
