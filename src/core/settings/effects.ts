import type { BattleScene } from "../../battle/battle-scene";
import { isTouchCapable } from "../platform/device";
import { MoneyFormat, PlayerGender, ShopCursorTarget } from "../enums/settings";
import { EaseType } from "../enums/ui";
import { look } from "../look";
import { CandyUpgradeNotificationChangedEvent } from "../scene-events";
import { setChosenSpeed } from "./cut-in-speed";
import { enforceEryouSpeedCap } from "./eryou-speed";
import { openLanguageList } from "./language";

/** Lets the option of that number and value take effect. False when the choice may not stand. */
export type SettingEffect = (scene: BattleScene, index: number, value: string) => boolean | void;

/** The scene's own fields of a kind: numbers, and the enumerations that are numbers. */
type FieldOf<T> = keyof { [K in keyof BattleScene as BattleScene[K] extends T ? K : never]: T };

/** Most settings are a field of the scene: a switch, */
export const turns =
  (field: FieldOf<boolean>): SettingEffect =>
  (scene, _index, value) => {
    scene[field] = (value === "On") as never;
  };

/** the number of the option, */
export const takes =
  (field: FieldOf<number>): SettingEffect =>
  (scene, index) => {
    scene[field] = index as never;
  };

/** or a volume in tenths. */
export const measures =
  (field: `${string}Volume` & FieldOf<number>): SettingEffect =>
  (scene, index) => {
    scene[field] = (index / 10) as never;
    // The clicks of a screen are over in a moment, and would end as loud as the game's other sounds.
    if (field !== "uiVolume") {
      scene.updateSoundVolume();
    }
  };

export const changeGameSpeed: SettingEffect = (_scene, _index, value) => {
  setChosenSpeed(Number(value));
  enforceEryouSpeedCap();
};

export const changeVibration: SettingEffect = (scene, _index, value) => {
  scene.enableVibration = value !== "Disabled" && isTouchCapable();
};

export const changeTouchControls: SettingEffect = (scene, _index, value) => {
  scene.enableTouchControls = value !== "Disabled" && isTouchCapable();
  document.getElementById("touchControls")?.classList.toggle("visible", scene.enableTouchControls);
  // The switch on the page brings the buttons back until the next start.
  const hides = document.getElementById("toggleVirtualKeys") as HTMLInputElement | null;
  if (hides && isTouchCapable()) {
    hides.checked = !scene.enableTouchControls;
  }
};

/** The row is an action, which the settings page itself knows. */
export const isOpenedByItsPage: SettingEffect = () => {};

/** A language is only chosen from the list that opens. */
export const changeLanguage: SettingEffect = (scene, index) => {
  if (index > 0 && scene.ui) {
    openLanguageList();
    return false;
  }
  return true;
};

export const changeWindowType: SettingEffect = (_scene, _index, value) => look.updateWindowType(Number(value));

export const changeMoneyFormat: SettingEffect = (scene, index) => {
  scene.moneyFormat = index === 0 ? MoneyFormat.NORMAL : MoneyFormat.ABBREVIATED;
  scene.updateMoneyText(false);
};

export const changeCandyNotification: SettingEffect = (scene, index) => {
  if (scene.candyUpgradeNotification !== index) {
    scene.candyUpgradeNotification = index;
    scene.eventTarget.dispatchEvent(new CandyUpgradeNotificationChangedEvent(index));
  }
};

export const changeTimeOfDayAnimation: SettingEffect = (scene, _index, value) => {
  scene.timeOfDayAnimation = value === "Bounce" ? EaseType.BOUNCE : EaseType.BACK;
};

export const changeSpriteSet: SettingEffect = (scene, index) => {
  scene.experimentalSprites = index !== 0;
  if (scene.experimentalSprites) {
    scene.initExpSprites();
  }
};

/** The player has no figure before there is save data. */
export const changePlayerGender: SettingEffect = (scene, _index, value) => {
  if (!scene.gameData) {
    return false;
  }
  const isGirl = value === "Girl";
  scene.gameData.gender = isGirl ? PlayerGender.FEMALE : PlayerGender.MALE;
  const { key } = scene.trainer.texture;
  scene.trainer.setTexture(isGirl ? key.replace("m", "f") : key.replace("f", "m"));
  return true;
};

const SHOP_CURSORS = [
  ShopCursorTarget.REWARDS,
  ShopCursorTarget.SHOP,
  ShopCursorTarget.REROLL,
  ShopCursorTarget.CHECK_TEAM,
];
export const changeShopCursor: SettingEffect = (scene, index) => {
  scene.shopCursorTarget = SHOP_CURSORS[index]!;
};

export const changeShopOverlay: SettingEffect = (scene, _index, value) =>
  scene.updateShopOverlayOpacity(Number(value) * 0.01);
