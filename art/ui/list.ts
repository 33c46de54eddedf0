import * as badges from "./badges";
import { ballSheet } from "./balls";
import * as bars from "./bars";
import { countFontPicture } from "./count-font";
import * as eggs from "./eggs";
import * as hud from "./hud";
import { itemIcon, itemIcons } from "./item-icons";
import * as keys from "./keys";
import { logo, pageIcon } from "./logo";
import * as marks from "./marks";
import * as party from "./party";
import type { Picture } from "./picture";
import * as screens from "./screens";
import type { Frames } from "./sheet";
import * as sparkles from "./sparkles";
import { EVENING, type Theme } from "./theme";
import { languagesWithOwnPanels } from "../../src/core/text/localized-sprites";
import { translatedLanguages } from "./labels";
import * as types from "./types";
import * as windows from "./windows";

type Pictures = Readonly<Record<string, (theme: Theme) => Picture>>;
type Sheets = Readonly<Record<string, (theme: Theme) => Frames>>;

const numbered = <T>(names: readonly string[], draw: (name: string, i: number) => T): Record<string, T> =>
  Object.fromEntries(names.map((name, i) => [name, draw(name, i)]));

const inEachLanguage = <T>(
  draw: (file: (name: string) => string, language?: string) => Record<string, T>,
): Record<string, T> =>
  Object.assign(
    draw((name) => name),
    ...languagesWithOwnPanels.map((language) => draw((name) => `${name}_${language}`, language)),
  ) as Record<string, T>;

/** Every single picture of the interface by its file name, once for each theme. */
export const PICTURES: Pictures = {
  // Windows: frame 1 to 5, in three strengths
  ...Object.fromEntries(
    windows.WINDOW_TYPES.flatMap((type) =>
      windows.VARIANTS.map((variant) => [
        `windows/window_${type}${variant}`,
        (theme: Theme) => windows.windowPicture(theme, type, variant),
      ]),
    ),
  ),

  // Cursors
  cursor: marks.cursor,
  cursor_reverse: (theme) => marks.cursor(theme).flipped(),
  cursor_lucara: marks.lucaraCursor,
  select_cursor: () => bars.selection(0xe85848),
  select_cursor_highlight: () => bars.selection(0xf0c040),
  select_cursor_highlight_thick: () => bars.selection(0xf0c040, true),
  select_cursor_mirevax: () => bars.selection(0xb060d0),
  select_gen_cursor: () => bars.selection(0x58c0b8),
  select_gen_cursor_highlight: () => bars.selection(0xf8f0dc),

  // Battlers' panels
  ...inEachLanguage((file, language) => ({
    ...numbered(
      hud.PANEL_NAMES.map((name) => file(`pbinfo_${name}`)),
      (_, i) => (theme: Theme) => hud.battlePanel(theme, hud.PANEL_NAMES[i]!, language),
    ),
    [file("overlay_lv")]: (theme: Theme) => hud.levelMark(theme, language),
    [file("party_slot_overlay_lv")]: () => party.slotLevel(language),
    [file("party_slot_hp_bar")]: (theme: Theme) => party.slotHpBar(theme, language),
  })),
  ...numbered(
    hud.PANEL_NAMES.map((name) => `pbinfo_${name}_stats`),
    (_, i) => (theme: Theme) => hud.statsPanel(theme, hud.PANEL_NAMES[i]!),
  ),
  overlay_exp: () => hud.fill(85, 2, 0x58a8f0),
  ability_bar_left: (theme) => bars.abilityBar(theme, "left"),
  ability_bar_right: (theme) => bars.abilityBar(theme, "right"),
  snb_tray_overlay_player: () => bars.trayLine("player"),
  snb_tray_overlay_enemy: () => bars.trayLine("enemy"),

  // Bars that slide in
  bgm_bar: bars.musicBar,
  party_exp_bar: bars.gainBar,
  ...numbered(
    ["achv_bar", "achv_bar_2", "achv_bar_3", "achv_bar_4", "achv_bar_5"],
    (_, i) => (theme: Theme) => bars.achievementBar(theme, i),
  ),
  scroll_bar: bars.scrollBar,
  scroll_bar_handle: bars.scrollHandle,

  // Marks of creatures
  candy: marks.candy,
  candy_overlay: marks.candyOverlay,
  friendship: marks.heart,
  friendship_overlay: marks.heartShine,
  shiny: marks.star,
  shiny_1: marks.star,
  shiny_2: marks.starFront,
  shiny_small: marks.smallStar,
  shiny_small_1: marks.smallStar,
  shiny_small_2: marks.smallStarFront,
  icon_owned: marks.owned,
  icon_egg_move: marks.eggMove,
  favorite: marks.favorite,
  passive_bg: marks.passiveGlow,
  ha_capsule: marks.capsule,
  champion_ribbon: () => marks.ribbon(0xe0a838),
  champion_ribbon_virelle: () => marks.ribbon(0x58a8e0),
  icon_spliced: marks.spliced,
  icon_lock: marks.lock,
  icon_stop: marks.stop,
  icon_lucara: marks.lucaraMark,
  type_lucara: marks.lucaraMark,
  seaguard_orb: marks.orb,

  // Times of day, in three layers
  ...Object.fromEntries(
    (["dawn", "day", "dusk", "night"] as const).flatMap((time) =>
      (["bg", "mg", "fg"] as const).map((layer) => [`${time}_icon_${layer}`, () => bars.dayIcon(time, layer)]),
    ),
  ),

  // Party
  party_bg: (theme) => party.partyGround(theme, false),
  party_bg_double: (theme) => party.partyGround(theme, true),

  // Summary
  summary_bg: screens.summaryGround,
  summary_overlay_shiny: screens.rareLight,
  summary_profile: screens.profilePage,
  summary_stats: screens.statsPage,
  summary_moves: screens.movesPage,
  summary_profile_prompt_z: () => marks.keyPrompt("Z"),
  summary_profile_prompt_a: () => marks.keyPrompt("A"),
  summary_profile_ability: () => screens.abilityLabel(false),
  summary_profile_passive: () => screens.abilityLabel(true),
  summary_status: (theme) => screens.sidePanel(theme, 16),
  summary_stats_overlay_exp: () => hud.fill(64, 3, 0x58a8f0),
  summary_moves_effect: (theme) => screens.sidePanel(theme, 50),
  summary_moves_overlay_row: screens.moveRow,
  summary_moves_overlay_pp: screens.ppLabel,
  ...numbered(
    ["summary_tabs_1", "summary_tabs_2", "summary_tabs_3"],
    (_, i) => (theme: Theme) => screens.tabs(theme, i),
  ),

  // Other screens
  starter_container_bg: screens.gridGround,
  starter_select_bg: screens.starterGround,
  bestiary_summary_bg: screens.bestiaryPageGround,
  egg_list_bg: screens.eggListGround,
  egg_summary_bg: screens.eggSummaryGround,
  hall_of_fame_red: (theme) => bars.hallOfFame(theme, 0xb04858),
  hall_of_fame_blue: (theme) => bars.hallOfFame(theme, 0x4870b0),

  // Account
  saving_icon: marks.saving,
  settings_icon: marks.gear,
  link_icon: marks.link,
  unlink_icon: marks.unlink,
  discord: () => marks.provider("discord"),
  google: () => marks.provider("google"),
};

/** Every sheet of frames of the interface by its file name, once for each theme. */
export const SHEETS: Sheets = {
  bg: windows.messageWindow,
  namebox: windows.nameBox,
  prompt: marks.prompt,

  pbinfo_player_type: () => types.panelTypes(true),
  pbinfo_player_type1: () => types.panelTypes(false),
  pbinfo_player_type2: () => types.panelTypes(false),
  pbinfo_enemy_type: () => types.panelTypes(true),
  pbinfo_enemy_type1: () => types.panelTypes(false),
  pbinfo_enemy_type2: () => types.panelTypes(false),
  ...inEachLanguage((file, language) => ({
    [file("pbinfo_stat")]: (theme: Theme) => hud.statLabels(theme, language),
  })),
  pbinfo_stat_numbers: hud.statStages,
  numbers: (theme) => hud.numbers(theme, false),
  numbers_red: (theme) => hud.numbers(theme, true),
  overlay_hp: () => hud.hpFills(48, 4),
  overlay_hp_boss: () => hud.hpFills(86, 4),
  pbinfo_cues: hud.cues,
  snb_tray_ball: bars.trayBalls,

  shiny_icons: marks.rareIcons,
  type_bgs: types.typeBars,
  button_lucara: types.gems,

  party_slot_main: party.fieldSlots,
  party_slot: party.benchSlots,
  party_slot_hp_overlay: party.slotHpFills,
  party_snb: party.slotBalls,
  party_cancel: party.cancelButton,
  party_discard: () => party.modeButton(0xb05868),
  party_transfer: () => party.modeButton(0x5878b8),

  summary_moves_cursor: bars.rowCursors,
};

/** Pictures that look the same in both themes, by their whole path. */
export const OTHER_PICTURES: Readonly<Record<string, () => Picture>> = {
  "images/logo": logo,
  logo512: () => pageIcon(),
  "fonts/item-count": countFontPicture,

  // Items that are shown by themselves
  "images/ui/mystery_egg": () => itemIcon("mystery_egg"),
  "images/ui/legacy/mystery_egg": () => itemIcon("mystery_egg"),
  "images/ui/normal_memory": () => itemIcon("normal_memory"),
  "images/ui/legacy/normal_memory": () => itemIcon("normal_memory"),

  // Egg machines
  "images/egg/gacha_glass": eggs.glass,
  "images/egg/gacha_eggs": eggs.machineEggs,
  "images/egg/gacha_knob": eggs.knob,
  ...numbered(
    eggs.MACHINE_NAMES.map((name) => `images/egg/gacha_${name}`),
    (_, i) => () => eggs.machine(eggs.MACHINE_NAMES[i]!),
  ),

  // Squad battles and constellations
  ...numbered(
    badges.BUFF_NAMES.map((name) => `images/qorva-buffs/png48/${name}`),
    (_, i) => () => badges.buff(badges.BUFF_NAMES[i]!),
  ),
  ...numbered(
    badges.EMBLEM_NAMES.map((name) => `images/mingzuo/${name}`),
    (_, i) => () => badges.emblem(badges.EMBLEM_NAMES[i]!),
  ),
  "images/eryou-revelation/card-normal": () => badges.card(false),
  "images/eryou-revelation/card-space": () => badges.card(true),
  "images/eryou/panel-player": () => hud.stretchedPanel(EVENING, "player"),
  "images/eryou/panel-enemy": () => hud.stretchedPanel(EVENING, "enemy"),
  "images/eryou/panel-boss": () => hud.stretchedPanel(EVENING, "boss"),

  // Encounters
  "images/mystery-encounters/encounter_radar": badges.radar,
  "images/mystery-encounters/encounter_exclaim": badges.exclaim,

  // Light
  "images/effects/lucara": sparkles.facets,
  "images/effects/evo_sparkle": sparkles.evolutionSparkle,
};

/** Sheets that look the same in both themes, by their whole path. */
export const OTHER_SHEETS: Readonly<Record<string, () => Frames>> = {
  "images/items": itemIcons,
  "images/snb": ballSheet,
  "images/types": () => types.typeIcons(),
  "images/statuses": () => types.statusIcons(),
  ...Object.fromEntries(
    translatedLanguages.flatMap((language) => [
      [`images/types_${language}`, () => types.typeIcons(language)],
      [`images/statuses_${language}`, () => types.statusIcons(language)],
    ]),
  ),
  "images/categories": types.categoryIcons,

  "images/egg/egg": eggs.eggs,
  "images/egg/egg_icons": eggs.eggIcons,
  "images/egg/egg_crack": eggs.cracks,
  "images/egg/egg_shard": eggs.shards,
  "images/egg/egg_lightrays": eggs.lightRays,
  "images/egg/gacha_hatch": eggs.hatch,
  ...numbered(
    eggs.MACHINE_NAMES.map((name) => `images/egg/gacha_underlay_${name}`),
    (_, i) => () => eggs.underlay(eggs.MACHINE_NAMES[i]!),
  ),

  "images/inputs/keyboard": keys.keyboard,
  "images/inputs/xbox": keys.letterPad,
  "images/inputs/dualshock": keys.shapePad,

  "images/effects/battle_stats": sparkles.statArrows,
  "images/effects/shiny": () => sparkles.rareSparkle(0),
  "images/effects/shiny_2": () => sparkles.rareSparkle(1),
  "images/effects/shiny_3": () => sparkles.rareSparkle(2),
  "images/effects/snb_particles": sparkles.ballParticles,
  "images/effects/lucara_sparkle": sparkles.facetSparkle,
};
