import type { BattleScene } from "../../battle/battle-scene";
import { isTouchCapable } from "../platform/device";
import { SettingKeys } from "../enums/setting-keys";
import { MoneyFormat, PlayerGender, ShopCursorTarget } from "../enums/settings";
import { EaseType } from "../enums/ui";
import { globalScene } from "../global-scene";
import { look } from "../look";
import { CandyUpgradeNotificationChangedEvent } from "../scene-events";
import { setChosenSpeed } from "./cut-in-speed";
import { enforceEryouSpeedCap } from "./eryou-speed";
import { openLanguageList } from "./language";
import { settingIndex, settingsList } from "./table";

/** Settings that are on or off. */
const switches: Partial<Record<SettingKeys, (scene: BattleScene, on: boolean) => unknown>> = {
  [SettingKeys.Tutorials]: (scene, on) => (scene.enableTutorials = on),
  [SettingKeys.Move_Info]: (scene, on) => (scene.enableMoveInfo = on),
  [SettingKeys.Enable_Retries]: (scene, on) => (scene.enableRetries = on),
  [SettingKeys.Hide_IVs]: (scene, on) => (scene.hideIvs = on),
  [SettingKeys.Skip_Seen_Dialogues]: (scene, on) => (scene.skipSeenDialogues = on),
  [SettingKeys.Show_BGM_Bar]: (scene, on) => (scene.showBgmBar = on),
  [SettingKeys.Move_Animations]: (scene, on) => (scene.moveAnimations = on),
  [SettingKeys.Show_Moveset_Flyout]: (scene, on) => (scene.showMovesetFlyout = on),
  [SettingKeys.Show_Arena_Flyout]: (scene, on) => (scene.showArenaFlyout = on),
  [SettingKeys.Show_Time_Of_Day_Widget]: (scene, on) => (scene.showTimeOfDayWidget = on),
  [SettingKeys.Show_Stats_on_Level_Up]: (scene, on) => (scene.showLevelUpStats = on),
  [SettingKeys.Command_Cursor_Memory]: (scene, on) => (scene.commandCursorMemory = on),
  [SettingKeys.Bestiary_For_Devs]: (scene, on) => (scene.bestiaryForDevs = on),
  [SettingKeys.Type_Hints]: (scene, on) => (scene.typeHints = on),
  [SettingKeys.Show_Daily_Tasks]: (scene, on) => (scene.showDailyTasks = on),
  [SettingKeys.Disable_Wave_198_Trainer]: (scene, on) => (scene.disableWave198Trainer = on),
};

/** All others, by the number of the option and by its value. */
const choices: Partial<Record<SettingKeys, (scene: BattleScene, index: number, value: string) => unknown>> = {
  [SettingKeys.Egg_Skip]: (scene, index) => (scene.eggSkipPreference = index),
  [SettingKeys.Battle_Style]: (scene, index) => (scene.battleStyle = index),
  [SettingKeys.EXP_Gains_Speed]: (scene, index) => (scene.expGainsSpeed = index),
  [SettingKeys.EXP_Party_Display]: (scene, index) => (scene.expParty = index),
  [SettingKeys.HP_Bar_Speed]: (scene, index) => (scene.hpBarSpeed = index),
  [SettingKeys.UI_Theme]: (scene, index) => (scene.uiTheme = index),
  [SettingKeys.Damage_Numbers]: (scene, index) => (scene.damageNumbersMode = index),
  [SettingKeys.Candy_Upgrade_Display]: (scene, index) => (scene.candyUpgradeDisplay = index),
  [SettingKeys.Font_Size]: (scene, index) => (scene.fontSizeScale = index),
  [SettingKeys.Battle_Music]: (scene, index) => (scene.musicPreference = index),
  [SettingKeys.Fusion_Palette_Swaps]: (scene, index) => (scene.fusionPaletteSwaps = index !== 0),
  [SettingKeys.Vibration]: (scene, _, value) => (scene.enableVibration = value !== "Disabled" && isTouchCapable()),
  [SettingKeys.Window_Type]: (_scene, _index, value) => look.updateWindowType(Number(value)),
  [SettingKeys.Shop_Overlay_Opacity]: (scene, _, value) => scene.updateShopOverlayOpacity(Number(value) * 0.01),
  [SettingKeys.Time_Of_Day_Animation]: (scene, _, value) =>
    (scene.timeOfDayAnimation = value === "Bounce" ? EaseType.BOUNCE : EaseType.BACK),
  [SettingKeys.Shop_Cursor_Target]: (scene, index) =>
    (scene.shopCursorTarget = [
      ShopCursorTarget.REWARDS,
      ShopCursorTarget.SHOP,
      ShopCursorTarget.REROLL,
      ShopCursorTarget.CHECK_TEAM,
    ][index]!),

  [SettingKeys.UI_Volume]: (scene, index) => (scene.uiVolume = index / 10),
  [SettingKeys.Master_Volume]: (scene, index) => {
    scene.masterVolume = index / 10;
    scene.updateSoundVolume();
  },
  [SettingKeys.BGM_Volume]: (scene, index) => {
    scene.bgmVolume = index / 10;
    scene.updateSoundVolume();
  },
  [SettingKeys.Field_Volume]: (scene, index) => {
    scene.fieldVolume = index / 10;
    scene.updateSoundVolume();
  },
  [SettingKeys.SE_Volume]: (scene, index) => {
    scene.seVolume = index / 10;
    scene.updateSoundVolume();
  },

  [SettingKeys.Game_Speed]: (_scene, _index, value) => {
    setChosenSpeed(Number(value));
    enforceEryouSpeedCap();
  },
  [SettingKeys.Money_Format]: (scene, index) => {
    scene.moneyFormat = index === 0 ? MoneyFormat.NORMAL : MoneyFormat.ABBREVIATED;
    scene.updateMoneyText(false);
  },
  [SettingKeys.Sprite_Set]: (scene, index) => {
    scene.experimentalSprites = index !== 0;
    if (scene.experimentalSprites) {
      scene.initExpSprites();
    }
  },
  [SettingKeys.Candy_Upgrade_Notification]: (scene, index) => {
    if (scene.candyUpgradeNotification !== index) {
      scene.candyUpgradeNotification = index;
      scene.eventTarget.dispatchEvent(new CandyUpgradeNotificationChangedEvent(index));
    }
  },
  [SettingKeys.Touch_Controls]: (scene, _, value) => {
    scene.enableTouchControls = value !== "Disabled" && isTouchCapable();
    document.getElementById("touchControls")?.classList.toggle("visible", scene.enableTouchControls);
  },
};

/**
 * Lets an option of a setting take effect. Answers whether it did: a language is only chosen from the list that opens,
 * and the player has no figure before there is save data.
 */
export function setSetting(key: string, index: number): boolean {
  const setting = settingsList[settingIndex(key)];
  if (!setting) {
    return false;
  }
  // A stored index may come from another version or a damaged record.
  const chosen = Number.isInteger(index) && setting.options[index] ? index : setting.default;
  if (chosen !== index) {
    console.warn(`The setting ${key} has no option ${JSON.stringify(index)}; its default holds.`);
  }
  const { value } = setting.options[chosen]!;

  switch (setting.key) {
    case SettingKeys.Player_Gender:
      return setPlayerGender(globalScene, value === "Girl");
    case SettingKeys.Language:
      if (chosen === 0 || !globalScene.ui) {
        return true;
      }
      openLanguageList();
      return false;
    default:
      switches[setting.key]?.(globalScene, value === "On");
      choices[setting.key]?.(globalScene, chosen, value);
      return true;
  }
}

/** Puts every setting back to its default. */
export function resetSettings(): void {
  for (const setting of settingsList) {
    setSetting(setting.key, setting.default);
  }
}

function setPlayerGender(scene: BattleScene, isGirl: boolean): boolean {
  if (!scene.gameData) {
    return false;
  }
  scene.gameData.gender = isGirl ? PlayerGender.FEMALE : PlayerGender.MALE;
  const { key } = scene.trainer.texture;
  scene.trainer.setTexture(isGirl ? key.replace("m", "f") : key.replace("f", "m"));
  return true;
}
