/*
 * Describes the settings as data: a row joins a key, its options, a default index and the effect
 * that carries a choice out. `setSetting` finds the row through `settingIndex`, falls back to the
 * default if the index has no option, and hands the index and the option's value to the effect.
 * Some effects go by the index and others by the value, so both the order of an option list and
 * the spelling of its values matter. Rows share option lists, so a change to one list reaches each
 * row that uses it.
 */
import { isTouchCapable } from "../platform/device";
import { SettingKeys as K } from "../enums/setting-keys";
import { SettingType } from "../enums/settings";
import { isLocal } from "../platform/server";
import { t } from "../text/i18n";
import {
  changeCandyNotification,
  changeGameSpeed,
  changeLanguage,
  changeMoneyFormat,
  changePlayerGender,
  changeShopCursor,
  changeShopOverlay,
  changeSpriteSet,
  changeTimeOfDayAnimation,
  changeTouchControls,
  changeVibration,
  changeWindowType,
  isOpenedByItsPage,
  measures,
  type SettingEffect,
  takes,
  turns,
} from "./effects";
import { literal, option, type SettingOption } from "./options";

/** A row of the settings pages. What is stored of a setting is the index of its option. */
export interface Setting {
  key: K;
  label: string;
  /**
   * Since the index is stored, a new option is best added at the end: inserted earlier, it shifts
   * what players have already chosen.
   */
  options: SettingOption[];
  /** The index of an option, too. */
  default: number;
  /** The page on which the row stands. */
  type: SettingType;
  requireReload?: boolean;
  /** It belongs to the player's progress, from which it is read at the next start. */
  isProgress?: boolean;
  /**
   * A function, so that the answer is worked out when asked for and not when the table is built.
   */
  isHidden?: () => boolean;
  /** The row is an action, not a choice. */
  activatable?: boolean;
  /**
   * Returning false refuses the choice; returning nothing counts as true in `setSetting`.
   */
  effect: SettingEffect;
}

const { GENERAL, DISPLAY, AUDIO } = SettingType;

/**
 * `turns` compares the value with "On", so that spelling must stay; the defaults 0 and 1 in the
 * rows mean off and on.
 */
const offOn = [option("Off", "off"), option("On", "on")];
const autoDisabled = [option("Auto", "auto"), option("Disabled", "disabled")];
/**
 * Differs from `autoDisabled` by the third argument alone, which makes the player confirm before
 * the touch controls go.
 */
const touchControls = [option("Auto", "auto"), option("Disabled", "disabled", "confirmDisableTouch")];
const configure = [option("Configure", "change")];
/**
 * Index 0 is the resting state. Index 1 opens the list of languages once the scene has its `ui`,
 * and the effect then returns false, so "Change" does not stand as a choice.
 */
const languages = [literal("English"), option("Change", "change")];
const speeds = [option("Normal", "normal"), option("Fast", "fast"), option("Faster", "faster"), option("Skip", "skip")];
/**
 * The effect reads the value, not the index: the default index 3 picks "4", shown as "4x", and
 * sets the speed to 4.
 */
const gameSpeeds = [1, 2, 3, 4, 5, 8, 15, 50].map((speed) => literal(`${speed}`, `${speed}x`));
const windowTypes = [1, 2, 3, 4, 5].map((type) => literal(`${type}`));
/**
 * Percentages, turned into a fraction by `changeShopOverlay`: the default index 7 is "80", which
 * gives an opacity of 0.8.
 */
const opacities = [10, 20, 30, 40, 50, 60, 70, 80, 90].map((percent) => literal(`${percent}`));
/**
 * Eleven steps whose index is the volume in tenths, as `measures` divides the index by 10 and
 * ignores the value. Index 0 is mute, 5 is "50" and gives 0.5, 10 is "100" and gives 1. A step
 * added or left out would put the labels out of line with the loudness.
 */
const volumes = [option("Mute", "mute"), ...opacities, literal("100")];
/**
 * Must keep the order of `SHOP_CURSORS` in effects.ts, which is read by the same index.
 */
const shopCursors = [
  option("Rewards", "rewards"),
  option("Shop", "shop"),
  option("Reroll", "reroll"),
  option("Check Team", "checkTeam"),
];
const partyDisplays = [
  option("Normal", "normal"),
  option("Level Up Notification", "levelUpNotifications"),
  option("Skip", "skip"),
];
/**
 * `takes` writes the bare index into the scene's field, so the position is the meaning there: 0
 * never, 1 ask, 2 always.
 */
const eggSkips = [option("Never", "never"), option("Ask", "ask"), option("Always", "always")];
const battleStyles = [option("Switch", "switch"), option("Set", "set")];
const themes = [option("Default", "default"), option("Legacy", "legacy")];
const moneyFormats = [option("Normal", "normal"), option("Abbreviated", "abbreviated")];
const damageNumbers = [option("Off", "off"), option("Simple", "simple"), option("Fancy", "fancy")];
const candyNotifications = [option("Off", "off"), option("Passives Only", "passivesOnly"), option("On", "on")];
const candyDisplays = [option("Icon", "icon"), option("Animation", "animation")];
/**
 * The effect looks for the value "Bounce" and takes anything else as the other easing.
 */
const timeOfDayAnimations = [option("Bounce", "bounce"), option("Back", "timeOfDay_back")];
const spriteSets = [option("Consistent", "consistent"), option("Experimental", "experimental")];
const genders = [option("Boy", "boy"), option("Girl", "girl")];
const fontSizes = [
  option("Small", "fontSizeSmall"),
  option("Medium", "fontSizeMedium"),
  option("Large", "fontSizeLarge"),
];
const battleMusics = [option("Gen V", "musicGenFive"), option("All Gens", "musicAllGens")];

const reload = { requireReload: true };
const touchOnly = { isHidden: () => !isTouchCapable() };
/**
 * Copies the `isHidden` of `touchOnly`, so the row is also hidden on devices without touch.
 */
const touchAction = { ...touchOnly, activatable: true };

/** All settings, in the order in which their pages show them. */
export const settingsList: Setting[] = [
  row(K.Game_Speed, "gameSpeed", GENERAL, gameSpeeds, 3, changeGameSpeed),
  row(K.HP_Bar_Speed, "hpBarSpeed", GENERAL, speeds, 0, takes("hpBarSpeed")),
  row(K.EXP_Gains_Speed, "expGainsSpeed", GENERAL, speeds, 0, takes("expGainsSpeed")),
  row(K.EXP_Party_Display, "expPartyDisplay", GENERAL, partyDisplays, 0, takes("expParty")),
  row(K.Skip_Seen_Dialogues, "skipSeenDialogues", GENERAL, offOn, 0, turns("skipSeenDialogues")),
  row(K.Egg_Skip, "eggSkip", GENERAL, eggSkips, 1, takes("eggSkipPreference")),
  row(K.Battle_Style, "battleStyle", GENERAL, battleStyles, 0, takes("battleStyle")),
  row(K.Command_Cursor_Memory, "commandCursorMemory", GENERAL, offOn, 0, turns("commandCursorMemory")),
  row(K.Enable_Retries, "enableRetries", GENERAL, offOn, 0, turns("enableRetries")),
  row(K.Hide_IVs, "hideIvs", GENERAL, offOn, 0, turns("hideIvs")),
  row(K.Tutorials, "tutorials", GENERAL, offOn, 1, turns("enableTutorials")),
  row(K.Vibration, "vibrations", GENERAL, autoDisabled, 0, changeVibration),
  row(K.Touch_Controls, "touchControls", GENERAL, touchControls, 0, changeTouchControls, touchOnly),
  row(K.Move_Touch_Controls, "moveTouchControls", GENERAL, configure, 0, isOpenedByItsPage, touchAction),
  row(K.Language, "language", DISPLAY, languages, 0, changeLanguage, reload),
  row(K.UI_Theme, "uiTheme", DISPLAY, themes, 0, takes("chosenUiTheme"), reload),
  row(K.Window_Type, "windowType", DISPLAY, windowTypes, 0, changeWindowType),
  row(K.Money_Format, "moneyFormat", DISPLAY, moneyFormats, 0, changeMoneyFormat),
  row(K.Damage_Numbers, "damageNumbers", DISPLAY, damageNumbers, 0, takes("damageNumbersMode")),
  row(K.Move_Animations, "moveAnimations", DISPLAY, offOn, 1, turns("moveAnimations")),
  row(K.Show_Stats_on_Level_Up, "showStatsOnLevelUp", DISPLAY, offOn, 1, turns("showLevelUpStats")),
  row(
    K.Candy_Upgrade_Notification,
    "candyUpgradeNotification",
    DISPLAY,
    candyNotifications,
    0,
    changeCandyNotification,
  ),
  row(K.Candy_Upgrade_Display, "candyUpgradeDisplay", DISPLAY, candyDisplays, 0, takes("candyUpgradeDisplay"), reload),
  row(K.Move_Info, "moveInfo", DISPLAY, offOn, 1, turns("enableMoveInfo")),
  row(K.Show_Moveset_Flyout, "showMovesetFlyout", DISPLAY, offOn, 1, turns("showMovesetFlyout")),
  row(K.Show_Arena_Flyout, "showArenaFlyout", DISPLAY, offOn, 1, turns("showArenaFlyout")),
  row(K.Show_Time_Of_Day_Widget, "showTimeOfDayWidget", DISPLAY, offOn, 1, turns("showTimeOfDayWidget"), reload),
  row(K.Time_Of_Day_Animation, "timeOfDayAnimation", DISPLAY, timeOfDayAnimations, 0, changeTimeOfDayAnimation),
  row(K.Sprite_Set, "spriteSet", DISPLAY, spriteSets, 0, changeSpriteSet, reload),
  row(K.Fusion_Palette_Swaps, "fusionPaletteSwaps", DISPLAY, offOn, 1, turns("fusionPaletteSwaps")),
  row(K.Player_Gender, "playerGender", DISPLAY, genders, 0, changePlayerGender, { isProgress: true }),
  row(K.Type_Hints, "typeHints", DISPLAY, offOn, 0, turns("typeHints")),
  row(K.Font_Size, "fontSize", DISPLAY, fontSizes, 1, takes("fontSizeScale")),
  row(K.Show_BGM_Bar, "showBgmBar", DISPLAY, offOn, 1, turns("showBgmBar")),
  row(K.Master_Volume, "masterVolume", AUDIO, volumes, 5, measures("masterVolume")),
  row(K.BGM_Volume, "bgmVolume", AUDIO, volumes, 10, measures("bgmVolume")),
  row(K.Field_Volume, "fieldVolume", AUDIO, volumes, 10, measures("fieldVolume")),
  row(K.SE_Volume, "seVolume", AUDIO, volumes, 10, measures("seVolume")),
  row(K.UI_Volume, "uiVolume", AUDIO, volumes, 10, measures("uiVolume")),
  row(K.Battle_Music, "battleMusic", AUDIO, battleMusics, 1, takes("musicPreference"), reload),
  row(K.Shop_Cursor_Target, "shopCursorTarget", DISPLAY, shopCursors, 0, changeShopCursor),
  row(K.Shop_Overlay_Opacity, "shopOverlayOpacity", DISPLAY, opacities, 7, changeShopOverlay),
  row(K.Show_Daily_Tasks, "showDailyTasks", DISPLAY, offOn, 1, turns("showDailyTasks")),
  row(K.Disable_Wave_198_Trainer, "disableWave198Trainer", GENERAL, offOn, 0, turns("disableWave198Trainer")),
  ...(isLocal ? [row(K.Bestiary_For_Devs, "bestiaryForDevs", GENERAL, offOn, 0, turns("bestiaryForDevs"))] : []),
];

/** The place of a setting in the list, or -1. */
export function settingIndex(key: string): number {
  // An unknown key gives -1, at which the list holds nothing, so `setSetting` answers false. That
  // includes `K.Bestiary_For_Devs` when `isLocal` is false, as its row is then left out.
  return settingsList.findIndex((setting) => setting.key === key);
}

// oxlint-disable-next-line max-params -- a row of the table above
function row(
  key: K,
  labelKey: string,
  type: SettingType,
  options: SettingOption[],
  defaultIndex: number,
  effect: SettingEffect,
  flags?: Pick<Setting, "requireReload" | "isProgress" | "isHidden" | "activatable">,
): Setting {
  // Being a function declaration, `row` can be called by the list above it. The option lists are
  // constants and have to be declared before that list.
  return {
    key,
    // Translated whenever it is shown.
    get label() {
      // Copying a row with a spread would run this getter once and fix the label in the language
      // of that moment.
      return t(`settings:${labelKey}`);
    },
    options,
    default: defaultIndex,
    type,
    effect,
    ...flags,
  };
}
