import { ramp } from "../color";
import { BerryType } from "../../src/core/enums/item";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { BALLS } from "./balls";
import { candy, candyOverlay, enlarged } from "./marks";
import type { Picture } from "./picture";
import type { Frames } from "./sheet";
import { solid } from "./solid";
import { type ThingKind, THINGS } from "./things";
import { TINY } from "./tiny";
import { TYPE_NAMES, typeColor, type TypeName, typeSign } from "./types";

/** What an item is, its colour, a second colour, and what is written or drawn on it. */
type Row = readonly [kind: ThingKind, body: number, accent: number, sign?: string];

const GOLD = 0xf0c040;
const SILVER = 0xc0c8d8;

/** Items with a look of their own, by the name of their frame. */
const ITEMS: Readonly<Record<string, Row>> = {
  // Balls
  ...Object.fromEntries(
    Object.entries(BALLS).map(([name, [body, band]]): [string, Row] => [name, ["ball", body, band]]),
  ),

  // Medicine
  potion: ["spray", 0x9868c8, 0xe0b0e8],
  super_potion: ["spray", 0xe87840, 0xf8d068],
  hyper_potion: ["spray", 0xe05890, 0xf8c8d8],
  max_potion: ["spray", 0x4878d0, 0xa8d8f8],
  full_restore: ["spray", 0x48a868, 0xf8e878],
  full_heal: ["spray", 0xe8c040, 0xf8f0c0],
  revive: ["prism", 0xf0d048, 0xc89020],
  max_revive: ["flower", 0xf8d860, 0xe06880],
  beidong: ["capsule", 0xa858c8, 0xe0b0f0],
  sacred_ash: ["pouch", 0xd89048, 0xf8e070],
  ether: ["potion", 0x58a0e0, 0xe0b040],
  max_ether: ["potion", 0x3868c8, 0xe85868],
  elixir: ["potion", 0x58c088, 0xe0b040],
  max_elixir: ["potion", 0x289868, 0xe85868],
  pp_up: ["jar", 0x58a8d8, 0x7860c0],
  pp_max: ["jar", 0xe0a030, 0xd04858],
  rare_candy: ["sweet", 0x5898e0, 0xa8d0f8],
  rarer_candy: ["sweet", 0xe0a030, 0xf8e090],
  juexing: ["heart", 0xb868e0, 0xf8e070],
  berry_juice: ["bottle", 0xd85878, 0x68a848],

  // Growth
  hp_up: ["jar", 0xe87898, 0xc84868],
  protein: ["jar", 0xe86848, 0xb83838],
  iron: ["jar", 0x98a0b0, 0x687088],
  calcium: ["jar", 0x7088e0, 0x4858b0],
  zinc: ["jar", 0xc8b868, 0x988038],
  carbos: ["jar", 0x58b8a8, 0x308878],
  mint_atk: ["mint", 0xd86858, 0xf8b0a0],
  mint_def: ["mint", 0xd8a840, 0xf8e0a0],
  mint_spatk: ["mint", 0x6888e0, 0xb8c8f8],
  mint_spdef: ["mint", 0x58b880, 0xb0f0c8],
  mint_spd: ["mint", 0xd878b8, 0xf8c8e8],
  mint_neutral: ["mint", 0x90a098, 0xd8e0d8],
  macho_brace: ["band", 0x787080, 0xd85048],
  old_gateau: ["cake", 0x986848, 0xd89858],
  exp_share: ["scanner", 0x5888d0, GOLD],
  exp_balance: ["scanner", 0x48a888, GOLD],
  exp_charm: ["charm", 0x58a0e0, SILVER],
  super_exp_charm: ["charm", 0xe06890, SILVER],
  golden_exp_charm: ["charm", 0xf8e070, GOLD],
  lucky_egg: ["egg", 0xf0e8d0, 0xf0a0b0],
  golden_egg: ["egg", 0xf0c040, 0xf8f0a8],
  mystery_egg: ["egg", 0xe8ecd8, 0x58a878],
  soothe_bell: ["bell", 0xe0b848, 0xd86878],

  // Battles ahead
  lure: ["potion", 0xb078d0, 0x80c068],
  super_lure: ["potion", 0x5888d0, 0x80c068],
  max_lure: ["potion", 0xe0b038, 0x80c068],
  x_attack: ["capsule", 0xe05848, 0xf8f0e0],
  x_defense: ["capsule", 0x4878d0, 0xf8f0e0],
  x_sp_atk: ["capsule", 0x8858c8, 0xf8f0e0],
  x_sp_def: ["capsule", 0x48a870, 0xf8f0e0],
  x_speed: ["capsule", 0x48b8d0, 0xf8f0e0],
  x_accuracy: ["capsule", 0xe0b038, 0xf8f0e0],
  dire_hit: ["capsule", 0xd84880, 0xf8f0e0],

  // Held
  light_ball: ["bulb", GOLD, 0x807888],
  thick_club: ["club", 0xe8dcc0, 0xa08868],
  metal_powder: ["powder", 0x98a8c0, 0xe8f0f8],
  quick_powder: ["powder", 0xe0b858, 0xf8f0b0],
  soul_dew: ["orb", 0x58a0c8, 0xc8e8f0],
  soul_dew1: ["orb", 0xb070b8, 0xf0c8e0],
  mystical_rock: ["rock", 0x9878b8, 0x68e0d0],
  damp_rock: ["rock", 0x5888c0, 0xa8e0f8],
  heat_rock: ["rock", 0xc86048, 0xf8c050],
  smooth_rock: ["rock", 0xc8a878, 0x886848],
  icy_rock: ["rock", 0x90c8e0, 0xf0fcff],
  terrain_extender: ["map", 0x78b868, 0xe05848],
  light_clay: ["nugget", 0xd8c8a8, 0x988060],
  focus_sash: ["scarf", 0xd85050, 0xf8e0a0],
  focus_band: ["belt", 0xe0e0e8, 0xd84848],
  black_sludge: ["powder", 0x584868, 0x98d048],
  air_balloon: ["balloon", 0xe05868, 0xf0e8e0],
  heavy_duty_boots: ["boots", 0x88583c, 0xd8a858],
  life_orb: ["orb", 0x9850b8, 0xf070a0],
  safety_goggles: ["goggles", 0x78c0d8, 0xd89840],
  rocky_helmet: ["helmet", 0xa89070, 0x685848],
  loaded_dice: ["dice", 0xd04848, 0x484858],
  white_herb: ["herb", 0xe8ece0, 0xa8b898],
  mental_herb: ["herb", 0xe080b0, 0xa85888],
  mirror_herb: ["herb", 0x88c0d0, 0x5890a8],
  power_herb: ["herb", 0xd85848, 0xa03838],
  metronome: ["metronome", 0x58a0a8, 0xe0b848],
  assault_vest: ["vest", 0xc85048, 0x585868],
  choice_band: ["belt", 0xe06848, 0xf0d070],
  choice_scarf: ["scarf", 0x4898d0, 0xe8f0f8],
  choice_specs: ["specs", 0xf0a0b8, 0x785890],
  blunder_policy: ["paper", 0xd8a038, 0xc84848],
  weakness_policy: ["paper", 0x5878c0, 0x48a868],
  throat_spray: ["spray", 0xe8a0c0, 0xd84878],
  booster_energy: ["drive", 0xf0d048, 0x50b8d8],
  electric_seed: ["seed", 0xe8c038, 0x68a848],
  grassy_seed: ["seed", 0x68b048, 0xa8d868],
  misty_seed: ["seed", 0xe898c0, 0x68a848],
  psychic_seed: ["seed", 0xa068d0, 0x68a848],
  reviver_seed: ["seed", 0xe0a050, 0xe05878],
  red_card: ["card", 0xd84040, 0xf8d8a0],
  scope_lens: ["scope", 0x5878a8, 0xe0b848],
  wide_lens: ["lens", 0x98d0e0, 0xb88848],
  zoom_lens: ["lens", 0xe0a0d0, 0x6878b0],
  leek: ["stalk", 0x58a848, 0x98d868],
  eviolite: ["stone", 0xa078d0, 0xf0a8d0],
  grip_claw: ["claws", 0x9878b0, 0xe0c048],
  quick_claw: ["claw", 0xf0e8d0, 0xd8a848],
  kings_rock: ["crown", 0xb8b0a0, 0xd85858],
  leftovers: ["apple", 0xd85848, 0x68a848],
  shell_bell: ["tile", 0x78b8d0, 0xf0e8d8],
  toxic_orb: ["orb", 0x9048a8, 0x90d048],
  flame_orb: ["orb", 0xd85030, 0xf8c050],
  baton: ["stick", 0xe8e0d0, 0xe05888],
  golden_punch: ["glove", 0xf0c038, 0xc88828],
  mini_black_hole: ["hole", 0x382848, 0xb068e0],
  baoxian: ["shield", 0x4898b8, 0xf0d068],

  // For the whole journey
  map: ["map", 0xe8d8a8, 0xd84840],
  mega_bracelet: ["ring", 0xd868a8, 0x687090],
  towerize_band: ["band", 0xd85058, 0xf0e8e0],
  lucara_orb: ["orb", 0x58c8c0, 0xe8fcf0],
  relic_gold: ["coin", 0xe8b028, 0xa87018],
  nugget: ["nugget", 0xf0c030, 0xb88018],
  big_nugget: ["nuggets", 0xf0c030, 0xb88018],
  amulet_coin: ["charm", 0xf0c030, 0xc84858],
  coin_case: ["lockbox", 0xa86840, 0xf0c848],
  lock_capsule: ["lockbox", 0x6878c0, 0xc8d0e8],
  healing_charm: ["charm", 0xe86888, 0x68b868],
  candy_jar: ["jar", 0xe07098, 0x58a8d8],
  berry_pouch: ["pouch", 0x78a858, 0xd85868],
  shiny_charm: ["charm", 0xf8e058, 0x5888d8],
  ability_charm: ["charm", 0xa868d8, 0x48a0a8],
  oval_charm: ["charm", 0xf0a0b8, 0xb08858],
  catching_charm: ["charm", 0xe05048, 0xb0b8c8],
  scanner: ["scanner", 0xd85858, 0x68d0a0],
  dna_splicers: ["splicers", 0x5898d8, 0xe07048],
  golden_net: ["net", 0xf0c040, 0xb88838],
  big_mushroom: ["mushroom", 0xd86848, 0xf8e0b0],
  smart_form_change_item: ["question", 0xb070d8, 0xf0d060],
  coupon: ["ticket", 0xe88058, 0xf8e8c0],
  pair_of_tickets: ["tickets", 0x58a0d8, 0xf0f0e0],
  mystic_ticket: ["ticket", 0xa060d0, 0xf8d868],
  golden_mystic_ticket: ["ticket", 0xf0b828, 0xfff4b8],
  wl_item_drop: ["sword", 0xd85050, 0xe0b848],
  wl_guard_spec: ["shield", 0x5078c0, 0xe0e8f0],

  // Achievements
  lucky_punch: ["glove", 0xd84848, 0xf0e8e0],
  lucky_punch_great: ["glove", 0x4878c8, 0xf0e8e0],
  lucky_punch_ultra: ["glove", 0xe0b028, 0x404050],
  lucky_punch_master: ["glove", 0x8848c0, 0xf8a0c0],
  oval_stone: ["egg", 0xc8c8c0, 0x989890],
  relic_crown: ["crown", 0xe8b028, 0x48a8a0],
  moon_stone: ["shard", 0x485078, 0xf0f0c8],
  inverse: ["pair", 0xe05858, 0x5888d8],
  dubious_disc: ["disc", 0x68b888, 0xd8f0e0],
  cracked_pot: ["urn", 0xb07850, 0x70503c],
  unknown: ["question", 0xb8a8c8, 0x887898],

  // Evolution
  linking_cord: ["ring", 0x58a0d0, 0xb08050],
  sun_drop: ["prism", 0xf8a030, 0xf8e070],
  moon_drop: ["prism", 0x6878b8, 0xe8e8c8],
  leaf_shard: ["shard", 0x68a850, 0xc8f080],
  ember_shard: ["shard", 0xd05838, 0xf8c848],
  tide_shard: ["shard", 0x4080c8, 0xa0e0f8],
  spark_shard: ["shard", 0xd8a828, 0xfff098],
  frost_shard: ["shard", 0x80c0d8, 0xf0fcff],
  dusk_shard: ["shard", 0x584870, 0xc080e8],
  dawn_shard: ["shard", 0x58b0a8, 0xf8b8c8],
  gleam_shard: ["shard", 0xe8c870, 0xfffce0],
  royal_seal: ["crown", 0xd8a030, 0x6888d0],
  iron_jacket: ["coat", 0x8898a8, 0xd0d8e0],
  deep_pearl: ["tile", 0xe8a0b8, 0xfff0f4],
  deep_fang: ["fang", 0x4878a8, 0xf0f0e8],
  wyrm_scale: ["tile", 0x4880b0, 0x98d0e8],
  opal_scale: ["tile", 0xb088d0, 0xf8c8e8],
  granite_slab: ["plate", 0x908880, 0x686058],
  cloud_sachet: ["pouch", 0xf0c8d8, 0x90c0e0],
  meringue_puff: ["cake", 0xf8e0c8, 0xe05878],
  copper_coil: ["magnet", 0xc87848, 0xe8c080],
  magma_vial: ["potion", 0xe85828, 0x584048],
  shade_shroud: ["cloth", 0x504860, 0x807098],
  keen_talon: ["claw", 0x584868, 0xd84858],
  keen_tooth: ["fang", 0xa04848, 0xf0e8d8],
  round_pebble: ["egg", 0xb8b0a8, 0x888078],
  glass_circuit: ["memory", 0x68c0c8, 0xe8b848],
  odd_circuit: ["memory", 0xc05898, 0x98d058],
  red_apple: ["apple", 0xd84038, 0x68a848],
  golden_apple: ["apple", 0xf0c038, 0x68a848],
  sugar_star: ["starberry", 0xf8d058, 0xfffce8],
  sugar_berry: ["berry", 0xe05878, 0x68b858],
  sugar_clover: ["flower", 0x68b858, 0xf8f0b8],
  sugar_heart: ["heart", 0xf07898, 0xffe0e8],
  clay_kettle: ["kettle", 0xb07850, 0xd8a878],
  gilded_kettle: ["kettle", 0x58788c, 0xf0c048],
  bog_peat: ["rock", 0x684c38, 0x98a048],
  onyx_axehead: ["axe", 0x484858, 0xa07850],
  blessed_mail: ["armour", 0xe0a838, 0xf8f0d8],
  cursed_mail: ["armour", 0x685098, 0x302838],
  storm_tablet: ["paper", 0xe0b830, 0x5878c0],
  abyss_tablet: ["paper", 0x584880, 0x58b0a8],
  leaders_crest: ["medal", 0xc84848, 0xf0c048],

  // Other shapes
  ocean_orb: ["orb", 0x3068c0, 0x98d8f8],
  magma_orb: ["orb", 0xc83828, 0xf8b048],
  sky_mirror: ["mirror", 0xa8d8f0, 0xd8a848],
  rift_crystal: ["prism", 0x9090a8, 0xe85868],
  time_crystal: ["prism", 0x5078d0, 0xa8c8f8],
  void_crystal: ["prism", 0xd070a8, 0xf8d0e8],
  max_mushrooms: ["mushrooms", 0xd85068, 0xf8e8d8],
  dark_stone: ["egg", 0x383848, 0x6878b8],
  light_stone: ["egg", 0xf0f0e8, 0xf0b0a0],
  sealed_urn: ["urn", 0x9868b8, 0xe0b848],
  wolfs_blade: ["sword", 0x58a0e0, 0xf0c040],
  wolfs_shield: ["shield", 0xd84858, 0xf0c040],
  frozen_reins: ["reins", 0xa8d0e8, 0x5888c0],
  shadow_reins: ["reins", 0x605080, 0xb070d0],
  sunburst_prism: ["prism", 0xf8d048, 0xf89048],
  blank_plate: ["plate", 0xd0d0d0, 0x989898],
  legend_plate: ["plate", 0xe8b838, 0xfff8d8],
  meteor_core: ["meteor", 0xb85888, 0x68d0c8],
  meteor_shell: ["meteor", 0x787898, 0x68d0c8],
  meteor_tail: ["meteor", 0x5888b0, 0x68d0c8],
  sky_blossom: ["flower", 0xf098b8, 0xf8f0b0],
  surge_drive: ["drive", 0xf0c838, 0xd8d8e0],
  deluge_drive: ["drive", 0x4888d8, 0xd8d8e0],
  kindle_drive: ["drive", 0xe86038, 0xd8d8e0],
  rime_drive: ["drive", 0x98d8e8, 0xd8d8e0],
  dawn_prism: ["prism", 0xf0a058, 0xf8e8a0],
  dusk_prism: ["prism", 0x5860b0, 0xc0a8e8],
  brazier_mask: ["mask", 0xd85838, 0xf0c048],
  rill_mask: ["mask", 0x4888c8, 0xa8e0f0],
  boulder_mask: ["mask", 0x989080, 0xd8d0b8],
  ice_stone: ["shard", 0x98d0e8, 0xffffff],
  black_eyes: ["specs", 0x383848, 0xd84858],

  // What strengthens a type
  silk_scarf: ["scarf", 0xf0ece0, 0xd8a8b8],
  black_belt: ["belt", 0x484050, 0xd8b050],
  sharp_beak: ["beak", 0xe8b048, 0xb87830],
  poison_barb: ["claw", 0xa858b8, 0x684088],
  soft_sand: ["powder", 0xe0c080, 0xf8e8b8],
  hard_stone: ["rock", 0x908878, 0xc8c0b0],
  silver_powder: ["powder", 0xc8d0d8, 0xa8c858],
  spell_tag: ["paper", 0x685898, 0xd84858],
  metal_coat: ["coat", 0x90a0b0, 0xd8e0e8],
  charcoal: ["nuggets", 0x504848, 0xe86838],
  mystic_water: ["charm", 0x58a8e8, 0x9090a8],
  miracle_seed: ["seed", 0x90b048, 0x58a048],
  magnet: ["magnet", 0xd84848, 0xd8d8e0],
  twisted_spoon: ["spoon", 0xc0c0d0, 0xf0a0c0],
  never_melt_ice: ["stone", 0x90d0e8, 0xe0f8ff],
  dragon_fang: ["fang", 0x5868b8, 0xf0ece0],
  black_glasses: ["specs", 0x484050, 0x302838],
  fairy_feather: ["feather", 0xf0a8c8, 0xf8e0a0],
};

const BERRIES: readonly Row[] = [
  ["berry", 0xf0c048, 0x68a848],
  ["longberry", 0x78b848, 0x4c8838],
  ["starberry", 0x9878c8, 0xf0d068],
  ["longberry", 0xe07068, 0x68a848],
  ["twinberry", 0x8868b8, 0x68a848],
  ["longberry", 0xe898b8, 0x68a848],
  ["berry", 0x5888c8, 0x68a848],
  ["twinberry", 0x68b090, 0x4c8838],
  ["berry", 0xd85050, 0x4c8838],
  ["starberry", 0xa8c858, 0xf08090],
  ["apple", 0xe88050, 0x68a848],
];

/** Colours that the name of a mega stone promises; the others take the next hue in turn. */
const HEARTS: Readonly<Record<string, readonly [number, number]>> = {
  amber: [0xe8a030, 0xfff0a0],
  ashen: [0xa8a0a0, 0xe85838],
  auburn: [0xa85838, 0xf0c080],
  azure: [0x48a0e8, 0xe0f8ff],
  brazen: [0xc89838, 0x784820],
  briar: [0x588048, 0xd85878],
  bronze: [0xb87840, 0x58a890],
  cinder: [0x604848, 0xf07030],
  cobalt: [0x3058b8, 0x90d0f8],
  coral: [0xf08070, 0x48a8b0],
  crimson: [0xc82840, 0xf8b0a0],
  crystal: [0xb0e0e8, 0xf8a0d0],
  ebony: [0x403840, 0xd8a848],
  emerald: [0x289868, 0xb8f0a8],
  frosted: [0xa0d0e8, 0x5878c0],
  gilded: [0xe8b830, 0xd84858],
  glassy: [0xc0e0d8, 0x8898d0],
  indigo: [0x4840a0, 0xf0a0c0],
  iron: [0x788090, 0xe08040],
  ivory: [0xf0e8d0, 0xb88860],
  jade: [0x58b088, 0xf0f0c0],
  lilac: [0xb890d8, 0xf8e0f0],
  lunar: [0x485890, 0xf8f0c0],
  marble: [0xd8d8d8, 0x707888],
  mossy: [0x78983c, 0x684c38],
  ochre: [0xc89040, 0x704028],
  opal: [0xd8c8e8, 0x58c8b8],
  pearl: [0xf0e0e8, 0x98a8d8],
  quartz: [0xf0b8c8, 0xffffff],
  rosy: [0xe87098, 0xffd8d0],
  ruby: [0xd02848, 0xf8a8b8],
  sable: [0x484058, 0xb070d0],
  saffron: [0xf0b020, 0xd84830],
  scarlet: [0xe03828, 0xf8d060],
  silver: [0xb8c0d0, 0x5870a8],
  solar: [0xf8a020, 0xfff090],
  topaz: [0xe8b858, 0x4890c0],
  violet: [0x8048b8, 0xf0c0f8],
  blazing: [0xe84820, 0xf8d040],
  chrome: [0x98a8b8, 0xe8f0f8],
  deep: [0x204888, 0x48c0c0],
  ember: [0xd84828, 0x402830],
  floral: [0xf088b8, 0x78b850],
  molten: [0xc83820, 0xf8a030],
  misty: [0xb8a8d0, 0xf0f0f8],
  oaken: [0x906038, 0x78a848],
  shaded: [0x383050, 0x8070b8],
  starry: [0x303870, 0xf8e878],
  stormy: [0x505878, 0xf8d848],
  tidal: [0x2880b8, 0xb0f0f0],
  verdant: [0x389848, 0xe8f090],
  radiant: [0xf8d868, 0xffffff],
};

const names = (enumeration: Readonly<Record<string, string | number>>): string[] =>
  Object.keys(enumeration).filter((name) => Number.isNaN(Number(name)) && name !== "NONE");

/** One item's picture by itself. */
export const itemIcon = (name: string): Picture => (name.endsWith("_memory") ? memory(name) : draw(ITEMS[name]!));

const memory = (name: string): Picture => typed("chip", name.replace("_memory", "") as TypeName, 0xe8b848, 12, 9);

function draw([kind, body, accent]: Row): Picture {
  const scale = kind === "ball" ? 1.4 : 1.05;
  const glow = kind === "bulb" ? body : accent;
  return solid(32, { body, accent, glow }, THINGS[kind], scale);
}

/** An item whose type can be read from a sign on it. */
function typed(kind: ThingKind, type: TypeName, accent: number, x: number, y: number): Picture {
  const color = typeColor(type);
  const out = solid(32, { body: color, accent }, THINGS[kind], 1.05);
  const [, deep] = ramp(color) as [number, number];
  return out.draw(typeSign(type, deep), x + 1, y + 1).draw(typeSign(type, 0xfffcf0), x, y);
}

/** One picture for every item there is, 32 pixels square; the game shows most at half size. */
export function itemIcons(): Frames {
  const frames: Record<string, Picture> = {};
  for (const [name, row] of Object.entries(ITEMS)) frames[name] = draw(row);
  names(BerryType).forEach((name, i) => (frames[`${name.toLowerCase()}_berry`] = draw(BERRIES[i]!)));

  let hue = 0;
  for (const item of names(FormChangeItem)) {
    const name = item.toLowerCase();
    const word = name.replace("_heart", "");
    if (name.endsWith("_heart")) {
      hue = (hue + 137.5) % 360;
      frames[name] = draw(["heart", ...(HEARTS[word] ?? ([hsl(hue, 0.62), hsl((hue + 160) % 360, 0.82)] as const))]);
    } else if (name.endsWith("_zenith")) {
      frames[name] = draw([
        "prism",
        { dawn_zenith: 0xf098a8, noon_zenith: 0xf8d048, dusk_zenith: 0x7858b8 }[name]!,
        0xffffff,
      ]);
    } else if (name.endsWith("_memory")) {
      frames[name] = memory(name);
    }
  }
  // Plates follow the order of the types, from fighting on.
  for (let i = FormChangeItem.FIST_PLATE; i <= FormChangeItem.PIXIE_PLATE; i++) {
    const type = TYPE_NAMES[i - FormChangeItem.FIST_PLATE + 2]!;
    frames[FormChangeItem[i].toLowerCase()] = typed("tablet", type, 0xf8f0d8, 12, 12);
  }
  for (const type of TYPE_NAMES) {
    frames[`tm_${type}`] = typed("disc", type, 0xf0f0f8, 12, 12);
    frames[`${type}_lucara_shard`] = typed("gem", type, 0xffffff, 12, 11);
  }

  for (let generation = 1; generation <= 9; generation++) {
    const body = hsl(generation * 40, 0.6);
    const medal = solid(32, { body, accent: GOLD }, THINGS.medal, 1.05);
    medal.write(TINY, 15, 17, String(generation), 0x484058);
    frames[`ribbon_gen${generation}`] = medal;
  }
  frames.candy = enlarged(candy(), 2);
  frames.candy_overlay = enlarged(candyOverlay(), 2);
  return frames;
}

const hsl = (hue: number, lightness: number): number => {
  const channel = (n: number) => {
    const k = (n + hue / 30) % 12;
    return Math.round(
      255 * (lightness - 0.62 * Math.min(lightness, 1 - lightness) * Math.max(-1, Math.min(k - 3, 9 - k, 1))),
    );
  };
  return (channel(0) << 16) | (channel(8) << 8) | channel(4);
};
