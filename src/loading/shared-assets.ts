import { getEnumValues } from "../core/enumerations";
import { GachaType } from "../core/enums/egg";
import { BiomeId } from "../core/enums/world";
import { i18n } from "../core/text/i18n";
import { getPanelFile, hasAllLocalizedSprites } from "../core/text/localized-sprites";
import { JINGLES } from "../data/music/jingles";
import { getBiomeHasProps, getBiomeKey } from "../field/arena-base";
import type { SceneBase } from "../ui/scene-base";

const range = (from: number, to: number, name: (n: number) => string): string[] =>
  Array.from({ length: to - from + 1 }, (_, i) => name(from + i));

const words = (list: string): string[] => list.trim().split(/\s+/);

/** Images by folder. A file whose name is not its key's follows after a colon. */
const IMAGES: Record<string, string[]> = {
  ui: [
    ...words(`
      candy candy_overlay friendship friendship_overlay cursor cursor_reverse
      pbinfo_player pbinfo_player_stats pbinfo_player_mini pbinfo_player_mini_stats
      pbinfo_enemy_mini pbinfo_enemy_mini_stats pbinfo_enemy_boss pbinfo_enemy_boss_stats
      overlay_lv seaguard_orb overlay_exp icon_owned icon_egg_move ability_bar_left ability_bar_right
      bgm_bar party_exp_bar achv_bar achv_bar_2 achv_bar_3 achv_bar_4 achv_bar_5
      shiny_star:shiny shiny_star_1:shiny_1 shiny_star_2:shiny_2
      shiny_star_small:shiny_small shiny_star_small_1:shiny_small_1 shiny_star_small_2:shiny_small_2
      favorite passive_bg ha_capsule champion_ribbon champion_ribbon_virelle
      icon_spliced icon_lock icon_stop icon_lucara cursor_lucara type_lucara mystery_egg normal_memory
      dawn_icon_fg dawn_icon_mg dawn_icon_bg day_icon_fg day_icon_mg day_icon_bg
      dusk_icon_fg dusk_icon_mg dusk_icon_bg night_icon_fg night_icon_mg night_icon_bg
      snb_tray_overlay_player snb_tray_overlay_enemy
      party_bg party_bg_double party_slot_overlay_lv party_slot_hp_bar
      summary_bg summary_overlay_shiny summary_profile summary_profile_prompt_z summary_profile_prompt_a
      summary_profile_ability summary_profile_passive summary_status summary_stats summary_stats_overlay_exp
      summary_moves summary_moves_effect summary_moves_overlay_row summary_moves_overlay_pp
      summary_tabs_1 summary_tabs_2 summary_tabs_3 scroll_bar scroll_bar_handle
      starter_container_bg starter_select_bg bestiary_summary_bg
      select_cursor select_cursor_highlight select_cursor_highlight_thick select_cursor_mirevax
      select_gen_cursor select_gen_cursor_highlight saving_icon
      discord google settings_icon link_icon unlink_icon egg_list_bg egg_summary_bg`),
  ],
  "ui/windows": range(1, 5, (n) => `window_${n}`).flatMap((key) => [key, `${key}_thin`, `${key}_xthin`]),
  "qorva-buffs/png48": words(`
    qorva_shock:shock qorva_spatk_up:spatk-up qorva_atk_up:atk-up qorva_def_down:def-down qorva_spdef_down:spdef-down
    qorva_crit_up:crit-up qorva_def_up:def-up qorva_eva_up:eva-up qorva_atk_down:atk-down qorva_spatk_down:spatk-down
    qorva_dmg_down:down qorva_aoe_down:windswept qorva_buffs:highlight qorva_one_more:one-more
    qorva_weak_hint:weak-hint qorva_percent_guard:shield`),
  mingzuo: words("hat flame vigor wish chant guard cleanse allout").map((name) => `constellation_${name}:${name}`),
  eryou: words("player enemy boss").map((kind) => `eryou_panel_${kind}:panel-${kind}`),
  "eryou-revelation": ["eryou_card_normal:card-normal", "eryou_card_space:card-space"],
  "critter/back": ["critter__back__sub:sub"],
  critter: ["critter__sub:sub"],
  effects: ["lucara", "evo_sparkle"],
  egg: ["gacha_glass", "gacha_eggs", "gacha_knob"],
  cg: ["end_m", "end_f"],
  "mystery-encounters": ["encounter_radar"],
};

const ATLASES: Record<string, string[]> = {
  ui: words(`
    bg prompt namebox pbinfo_player_type pbinfo_player_type1 pbinfo_player_type2
    pbinfo_enemy_type pbinfo_enemy_type1 pbinfo_enemy_type2 pbinfo_stat pbinfo_stat_numbers pbinfo_cues
    numbers numbers_red overlay_hp overlay_hp_boss shiny_icons type_bgs button_lucara snb_tray_ball
    party_slot_main party_slot party_slot_hp_overlay party_snb party_cancel party_discard party_transfer
    summary_moves_cursor`),
  trainer: words("trainer_m_back trainer_m_back_snb trainer_f_back trainer_f_back_snb"),
  character: ["c_rival_m:rival_m", "c_rival_f:rival_f"],
  effects: words("battle_stats shiny shiny_2 shiny_3 snb_particles lucara_sparkle"),
  "": words("snb items types statuses categories"),
  egg: words("egg egg_crack egg_icons egg_shard egg_lightrays gacha_hatch"),
  inputs: words("dualshock xbox keyboard"),
};

/** Words of a battler's panel stand on these. */
const PANEL_WORDS =
  /^(pbinfo_(player|player_mini|enemy_mini|enemy_boss|stat)|overlay_lv|party_slot_overlay_lv|party_slot_hp_bar)$/;

const fileOf = (key: string): string => (PANEL_WORDS.test(key) ? getPanelFile(key) : key);

const ICON_ATLASES = range(0, 9, (n) => `critter_icons_${n}`);

const VARIANT_ICON_ATLASES = range(1, 9, (n) => `critter_icons_${n}v`);

/** Each is a file of its own, and every run shows them. */
export const LARGE_ATLASES = [...ICON_ATLASES, "items"];

/** Heard before the first turn. */
const FIRST_SOUNDS: Record<string, string[]> = {
  ui: words("select menu_open error"),
  se: words("snb_rel snb_throw snb_tray_enter snb_tray_ball snb_tray_empty sparkle stat_up stat_down buy achv"),
};

const FURTHER_SOUNDS: Record<string, string[]> = {
  se: words(`
    hit hit_strong hit_weak faint flee low_hp exp level_up restore shine shing charge beam upgrade
    snb_bounce_1 snb_bounce_2 snb_move snb_catch snb_lock crit_throw`),
  // Those that animations play too go by their file's name.
  battle_anims: ["Transform", "Substitute2.wav", "Liquidation1.wav", "Liquidation4.wav"].map(
    (name) => `VNSFX- ${name}`,
  ),
};

const EGG_SOUNDS = {
  se: words("egg_crack egg_hatch gacha_dial gacha_running gacha_dispense snb_catch snb_move"),
};

const ANIMATED_ARENA_IMAGES = new Set(["end_a", "end_b", "end_b_3", "power_plant_b_3"]);

/** Queues the pictures that every run shares. The packs decide when each one comes. */
export function queueSharedPictures(scene: SceneBase): void {
  scene.loadImage("loading_bg", "arenas");
  scene.loadImage("logo", "");
  scene.loadImage("default_bg", "arenas");
  getEnumValues(BiomeId).forEach((biome) => queueBiome(scene, biome));
  each(IMAGES, (key, folder, file) => scene.loadImage(key, folder, `${file ?? fileOf(key)}.png`));
  each(ATLASES, (key, folder, file) => scene.loadAtlas(key, folder, file ?? fileOf(key)));
  for (const kind of getEnumValues(GachaType).map((kind) => GachaType[kind].toLowerCase())) {
    scene.loadAtlas(`gacha_underlay_${kind}`, "egg");
    scene.loadImage(`gacha_${kind}`, "egg");
  }
  queueWords(scene);
  [...ICON_ATLASES, ...VARIANT_ICON_ATLASES].forEach((key) => scene.loadAtlas(key, ""));
  scene.load.bitmapFont("item-count", "fonts/item-count.png", "fonts/item-count.xml");
  // A film is fetched when it plays.
  scene.loadVideo("evo_bg", "effects");
}

export function queueFirstSounds(scene: SceneBase): void {
  queueSounds(scene, FIRST_SOUNDS);
  scene.loadBgm("menu");
}

/** What is there or on its way already is not fetched again. */
export function queueFurtherSounds(scene: SceneBase): void {
  queueSounds(scene, FURTHER_SOUNDS);
  JINGLES.forEach((key) => scene.loadBgm(key));
}

/** For the egg machines and for hatching. */
export function queueEggSounds(scene: SceneBase): void {
  queueSounds(scene, EGG_SOUNDS);
}

export function isFurtherSound(key: string): boolean {
  const [folder, name] = key.split("/");
  return JINGLES.has(key) || !!FURTHER_SOUNDS[folder]?.includes(name);
}

function queueSounds(scene: SceneBase, sounds: Record<string, string[]>): void {
  each(sounds, (key, folder) =>
    scene.loadInBackground(`${folder}/${key}`, `audio/${folder}/${key.replace(".wav", "")}.wav`),
  );
}

function each(
  byFolder: Record<string, string[]>,
  queue: (key: string, folder: string, file: string | undefined) => void,
): void {
  for (const [folder, entries] of Object.entries(byFolder)) {
    for (const entry of entries) {
      const [key, file] = entry.split(":");
      queue(key, folder, file);
    }
  }
}

function queueBiome(scene: SceneBase, biome: BiomeId): void {
  const key = getBiomeKey(biome);
  const props = getBiomeHasProps(biome) ? range(1, 3, (n) => `${key}_b_${n}`) : [];
  for (const image of [`${key}_bg`, `${key}_a`, `${key}_b`, ...props]) {
    if (ANIMATED_ARENA_IMAGES.has(image)) {
      scene.loadAtlas(image, "arenas");
    } else {
      scene.loadImage(image, "arenas");
    }
  }
}

/** Pictures of words. */
function queueWords(scene: SceneBase): void {
  const language = i18n.resolvedLanguage ?? "en";
  if (language !== "en" && hasAllLocalizedSprites(language)) {
    scene.loadAtlas(`statuses_${language}`, "");
    scene.loadAtlas(`types_${language}`, "");
  }
}
