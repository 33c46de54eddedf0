import { Button } from "../../core/enums/button";
import { SettingGamepad } from "../../core/enums/setting-keys";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { literal, option, type SettingOption } from "../../core/settings/options";
import { truncateString } from "../../core/format";
import { t } from "../../core/text/i18n";
import { escapeRichText } from "../text/markup";
import type { SettingsGamepadUiHandler } from "./control-pages-ui-handler";

const keys = Object.values(SettingGamepad);

/** The page shows the picture of the bound button in place of the first option. */
const bindingOptions = (key: SettingGamepad): SettingOption[] => [
  literal(`KEY ${Button[key.replace("BUTTON_", "") as keyof typeof Button]}`),
  option("Press action to assign", "pressToBind"),
];

export const settingGamepadOptions = {
  ...Object.fromEntries(keys.map((key) => [key, bindingOptions(key)])),
  [SettingGamepad.Controller]: [option("Default", "default"), option("Change", "change")],
  [SettingGamepad.Gamepad_Support]: [option("Auto", "auto"), option("Disabled", "disabled")],
} as Record<SettingGamepad, SettingOption[]>;

export const settingGamepadDefaults = Object.fromEntries(keys.map((key) => [key, 0])) as Record<SettingGamepad, number>;

const currentPage = (): SettingsGamepadUiHandler => globalScene.ui.getHandler<SettingsGamepadUiHandler>();

const DIRECTIONS = new Set([
  SettingGamepad.Button_Up,
  SettingGamepad.Button_Down,
  SettingGamepad.Button_Left,
  SettingGamepad.Button_Right,
]);

/** False only when it asks which controller to take. */
export function setSettingGamepad(key: SettingGamepad, index: number): boolean {
  if (key === SettingGamepad.Gamepad_Support) {
    globalScene.inputController.setGamepadSupport(settingGamepadOptions[key][index]?.value !== "Disabled");
  } else if (index !== 0 && globalScene.ui?.getMode() === UiMode.SETTINGS_GAMEPAD) {
    if (key === SettingGamepad.Controller) {
      chooseController();
      return false;
    }
    if (keys.includes(key) && !DIRECTIONS.has(key)) {
      askForButton(key);
    }
  }
  return true;
}

function askForButton(target: SettingGamepad): void {
  const cancelHandler = (success = false): boolean => {
    void globalScene.ui.revertMode().then(() => currentPage().updateBindings());
    return success;
  };
  void globalScene.ui.setOverlayMode(UiMode.GAMEPAD_BINDING, { target, cancelHandler });
}

function chooseController(): void {
  const close = (): boolean => {
    void globalScene.ui.revertMode().then(() => {
      currentPage().setOptionCursor(keys.indexOf(SettingGamepad.Controller), 0, true);
      currentPage().updateBindings();
    });
    return true;
  };
  const pads = globalScene.inputController.getGamepadsName().map((name) => ({
    label: escapeRichText(truncateString(name, 30)),
    handler: () => {
      globalScene.inputController.setChosenGamepad(name);
      return close();
    },
  }));
  void globalScene.ui.setOverlayMode(UiMode.OPTION_SELECT, {
    options: [...pads, { label: t("menu:cancel"), handler: close }],
  });
}
