import type { SettingsKeyboardUiHandler } from "../../ui/settings/control-pages-ui-handler";
import { Button } from "../enums/button";
import { SettingKeyboard } from "../enums/setting-keys";
import { UiMode } from "../enums/ui-mode";
import { globalScene } from "../global-scene";
import { option, literal, type SettingOption } from "./options";

const keys = Object.values(SettingKeyboard);

/** Each key shows the button that it stands for, and can be asked to take another key. */
export const keyboardBindingOptions = Object.fromEntries(
  keys.map((key) => [key, [literal(`KEY ${buttonOf(key)}`), option("Press", "pressToBind")]]),
) as Record<SettingKeyboard, SettingOption[]>;

export const keyboardBindingDefaults = Object.fromEntries(keys.map((key) => [key, 0])) as Record<
  SettingKeyboard,
  number
>;

/** Without these the player could lock himself out; their second keys are free. */
export const keyboardBindingBlacklist: SettingKeyboard[] = [
  SettingKeyboard.Button_Submit,
  SettingKeyboard.Button_Menu,
  SettingKeyboard.Button_Action,
  SettingKeyboard.Button_Cancel,
  SettingKeyboard.Button_Up,
  SettingKeyboard.Button_Down,
  SettingKeyboard.Button_Left,
  SettingKeyboard.Button_Right,
];

/** Any option but the first asks for the key that the binding shall have. */
export function setSettingKeyboard(key: SettingKeyboard, value: number): boolean {
  if (value !== 0 && globalScene.ui) {
    const cancelHandler = (success = false): boolean => {
      void globalScene.ui
        .revertMode()
        .then(() => globalScene.ui.getHandler<SettingsKeyboardUiHandler>().updateBindings());
      return success;
    };
    void globalScene.ui.setOverlayMode(UiMode.KEYBOARD_BINDING, { target: key, cancelHandler });
  }
  return true;
}

function buttonOf(key: SettingKeyboard): Button {
  return Button[key.replace(/^(ALT_)?BUTTON_/, "") as keyof typeof Button];
}
