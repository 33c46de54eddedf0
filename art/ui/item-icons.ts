import { ramp } from "../color";
import { BerryType } from "../../src/core/enums/item";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { BALLS } from "./balls";
import { GEAR } from "./gear";
import { bareHeart, SET_HEARTS } from "./hearts";
import { itemSign, type Sign } from "./item-signs";
import { candy, candyOverlay, enlarged } from "./marks";
import type { Picture } from "./picture";
import type { Frames } from "./sheet";
import { solid } from "./solid";
import { THINGS } from "./things";
import { TINY } from "./tiny";
import { TYPE_NAMES, typeColor, type TypeName, typeSign } from "./types";

const KINDS = { ...THINGS, ...GEAR, ...SET_HEARTS, heart: bareHeart };
type Kind = keyof typeof KINDS;

/** What an item is, its colour, a second colour, and what is written or drawn on it. */
type Row = readonly [kind: Kind, body: number, accent: number, sign?: Sign];

const GOLD = 0xf0c040;
const SILVER = 0xc0c8d8;

/** Items with a look of their own, by the name of their frame. */
const ITEMS: Readonly<Record<string, Row>> = {
  // Balls
  ...Object.fromEntries(
    Object.entries(BALLS).map(([name, [body, band]]): [string, Row] => [name, ["ball", body, band]]),
  ),

  // Medicine
  potion: ["smallFlask", 0xe05868, 0xb08050, "cross"],
  super_potion: ["flask", 0xf08838, 0xb08050, "cross"],
  hyper_potion: ["jug", 0xe04898, SILVER, "cross"],
  max_potion: ["jug", 0x4878e0, GOLD, "cross"],
  full_restore: ["jug", 0x38a860, GOLD, "star"],
  full_heal: ["tonic", 0xe0b030, 0x48a868, "cross"],
  revive: ["prism", 0xf0d048, 0xc89020],
  max_revive: ["prism", 0xf88850, 0xd84868, "cross"],
  beidong: ["capsule", 0xa858c8, 0xe0b0f0],
  sacred_ash: ["bell", 0xf8c888, 0xe86848],
  ether: ["phial", 0x58a0e0, 0xb08050],
  max_ether: ["beaker", 0x3878d8, GOLD],
  elixir: ["phial", 0x58c088, 0xb08050],
  max_elixir: ["beaker", 0x28a070, GOLD],
  pp_up: ["book", 0x4890d0, 0xf8f0d8, "up"],
  pp_max: ["book", 0xb83858, GOLD, "star"],
  rare_candy: ["sweet", 0x5898e0, 0xa8d0f8],
  rarer_candy: ["tin", 0x5898e0, GOLD],
  juexing: ["gem", 0xb868e0, 0xf8e070, "star"],
  berry_juice: ["bottle", 0xd85878, 0x68a848],

  // Growth
  hp_up: ["tub", 0xe86890, 0xc84868, "hp"],
  protein: ["tub", 0xe05838, 0xb83838, "atk"],
  iron: ["tub", 0xd0a030, 0x687088, "def"],
  calcium: ["tub", 0x6078e0, 0x4858b0, "spatk"],
  zinc: ["tub", 0x48a868, 0x988038, "spdef"],
  carbos: ["tub", 0x38a8c0, 0x308878, "spd"],
  mint_atk: ["mint", 0xe05838, 0xf8b0a0, "atk"],
  mint_def: ["mint", 0xd0a030, 0xf8e0a0, "def"],
  mint_spatk: ["mint", 0x6078e0, 0xb8c8f8, "spatk"],
  mint_spdef: ["mint", 0x48a868, 0xb0f0c8, "spdef"],
  mint_spd: ["mint", 0x38a8c0, 0xf8c8e8, "spd"],
  mint_neutral: ["mint", 0x90a098, 0xd8e0d8],
  macho_brace: ["weights", 0x686880, SILVER],
  old_gateau: ["cake", 0x986848, 0xd89858],
  exp_share: ["paper", 0x5888d0, GOLD],
  exp_balance: ["scales", 0x48a888, GOLD],
  exp_charm: ["amulet", 0x4890d8, SILVER, "up"],
  super_exp_charm: ["amulet", 0xd85888, SILVER, "up"],
  golden_exp_charm: ["amulet", 0xd89820, 0xf8e890, "up"],
  lucky_egg: ["cap", 0x505888, 0xe85858],
  golden_egg: ["cap", 0xe8b030, 0xfff4d0],
  mystery_egg: ["egg", 0xe8ecd8, 0x58a878],
  soothe_bell: ["bell", 0xe0b848, 0xd86878],

  // Battles ahead
  lure: ["censer", 0xb078d0, 0x80c068],
  super_lure: ["censer", 0x5888d0, SILVER],
  max_lure: ["censer", 0xe0b038, 0xd85858],
  x_attack: ["tonic", 0xe05838, 0x585068, "atk"],
  x_defense: ["tonic", 0xd0a030, 0x585068, "def"],
  x_sp_atk: ["tonic", 0x6078e0, 0x585068, "spatk"],
  x_sp_def: ["tonic", 0x48a868, 0x585068, "spdef"],
  x_speed: ["tonic", 0x38a8c0, 0x585068, "spd"],
  x_accuracy: ["tonic", 0x9868c8, 0x585068, "acc"],
  dire_hit: ["tonic", 0xd84880, 0x585068, "crit"],

  // Held
  light_ball: ["lamp", 0xf8c840, 0xb87848],
  thick_club: ["club", 0xe8dcc0, 0xa08868],
  metal_powder: ["soap", 0x98a8c0, 0xe8f0f8],
  quick_powder: ["soap", 0xe8c060, 0xb8e8f8],
  soul_dew: ["drop", 0x58b8c8, 0xc8e8f0],
  soul_dew1: ["drop", 0xb070b8, 0xf0c8e0],
  mystical_rock: ["rock", 0x9878b8, 0x68e0d0],
  damp_rock: ["rock", 0x5888c0, 0xa8e0f8],
  heat_rock: ["rock", 0xc86048, 0xf8c050],
  smooth_rock: ["rock", 0xc8a878, 0x886848],
  icy_rock: ["rock", 0x90c8e0, 0xf0fcff],
  terrain_extender: ["peg", 0x68b058, 0xb88850],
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
  white_herb: ["sprig", 0xe8f0e0, 0x88a878],
  mental_herb: ["sprig", 0xe080b0, 0x68a058],
  mirror_herb: ["sprig", 0x78c8e0, 0x5890a8],
  power_herb: ["sprig", 0xe05848, 0x987048],
  metronome: ["metronome", 0x58a0a8, 0xe0b848],
  assault_vest: ["vest", 0xc85048, 0x585868],
  choice_band: ["belt", 0xe06848, 0xf0d070],
  choice_scarf: ["scarf", 0x4898d0, 0xe8f0f8],
  choice_specs: ["specs", 0xf0a0b8, 0x785890],
  blunder_policy: ["shoe", 0xe86048, 0xf8f0d8],
  weakness_policy: ["book", 0x584878, 0xd85858, "crit"],
  throat_spray: ["sweet", 0x68c098, 0xf0f8e8],
  booster_energy: ["beaker", 0x9860d0, 0x50b8d8],
  electric_seed: ["onion", 0xe8c038, 0x68a848],
  grassy_seed: ["onion", 0x88c058, 0x489848],
  misty_seed: ["onion", 0xe898c0, 0x68a848],
  psychic_seed: ["onion", 0xa068d0, 0x68a848],
  reviver_seed: ["seed", 0xe0a050, 0xe05878],
  red_card: ["card", 0xd84040, 0xf8d8a0],
  scope_lens: ["scope", 0x5878a8, 0xe0b848],
  wide_lens: ["specs", 0xb8e0f0, 0xc89040],
  zoom_lens: ["scope", 0xd868b0, 0x58c8c0],
  leek: ["stalk", 0x58a848, 0x98d868],
  eviolite: ["tooth", 0xf4f0e8, 0xf0a8d0],
  grip_claw: ["hook", 0xb0b8d0, 0x9868b8],
  quick_claw: ["pistol", 0x98a0b8, 0xe87838],
  kings_rock: ["crown", 0xb8b0a0, 0xd85858],
  leftovers: ["lunch", 0xd85848, GOLD],
  shell_bell: ["conch", 0xf0c8a0, 0xd86888],
  toxic_orb: ["bead", 0xa050c0, 0x90d048],
  flame_orb: ["bead", 0xe85830, 0xf8c050],
  baton: ["stick", 0xe8e0d0, 0xe05888],
  golden_punch: ["glove", 0xf0c038, 0xc88828],
  mini_black_hole: ["hole", 0x382848, 0xb068e0],
  baoxian: ["lockbox", 0x4898b8, 0xf0d068],

  // For the whole journey
  map: ["map", 0xe8d8a8, 0xd84840],
  mega_bracelet: ["ring", 0xd868a8, 0x687090],
  towerize_band: ["band", 0xd85058, 0xf0e8e0],
  lucara_orb: ["orb", 0x58c8c0, 0xe8fcf0],
  relic_gold: ["nuggets", 0xf0c030, 0xb88018],
  nugget: ["rock", 0xf0c030, 0xfff4b8],
  big_nugget: ["nugget", 0xf0c030, 0xb88018],
  amulet_coin: ["coin", 0xe09858, 0xb86838],
  coin_case: ["book", 0x389868, GOLD, "coin"],
  lock_capsule: ["lockbox", 0xe0b038, 0xc87828],
  healing_charm: ["amulet", 0x50b068, 0xf0d8e0, "cross"],
  candy_jar: ["tub", 0xe07098, 0x58a8d8, "sweet"],
  berry_pouch: ["pouch", 0x78a858, 0xd85868],
  shiny_charm: ["amulet", 0x4860c0, 0xf8e058, "star"],
  ability_charm: ["amulet", 0xa060d0, 0x68c8c8, "key"],
  oval_charm: ["amulet", 0xe88858, 0xf0e0c0, "pair"],
  catching_charm: ["amulet", 0xd84848, SILVER, "ball"],
  scanner: ["scanner", 0xd85858, 0x68d0a0],
  dna_splicers: ["knife", 0xb0c0d8, 0x68a050],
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
  deep_pearl: ["pearl", 0xe080a0, 0xfff0f4],
  deep_fang: ["fang", 0x4878a8, 0xf0f0e8],
  wyrm_scale: ["scale", 0x4880b0, 0x98d0e8],
  opal_scale: ["scale", 0xb088d0, 0xf8c8e8],
  granite_slab: ["plate", 0x908880, 0x686058],
  cloud_sachet: ["pouch", 0xf0c8d8, 0x90c0e0],
  meringue_puff: ["cake", 0xf8e0c8, 0xe05878],
  copper_coil: ["magnet", 0xc87848, 0xe8c080],
  magma_vial: ["potion", 0xe85828, 0x584048],
  shade_shroud: ["shroud", 0x786898, 0x282038],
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
  sharp_beak: ["feather", 0x88b0e8, 0x4868b8],
  poison_barb: ["sprig", 0xa858b8, 0x58884c],
  soft_sand: ["pouch", 0xc09860, 0x785030],
  hard_stone: ["shard", 0x787480, 0xe0d0b0],
  silver_powder: ["wings", 0x88b038, 0xd0e878],
  spell_tag: ["candle", 0x8870b8, 0x68d8e8],
  metal_coat: ["tin", 0x7888a0, 0xd8e0e8],
  charcoal: ["nuggets", 0x504848, 0xe86838],
  mystic_water: ["drop", 0x4890e8, 0x9090a8],
  miracle_seed: ["seedling", 0x68b848, 0xc87850],
  magnet: ["magnet", 0xd84848, 0xd8d8e0],
  twisted_spoon: ["globe", 0xf088b0, 0xb88848],
  never_melt_ice: ["stone", 0x90d0e8, 0xe0f8ff],
  dragon_fang: ["fang", 0x5868b8, 0xf0ece0],
  black_glasses: ["specs", 0x484050, 0x302838],
  fairy_feather: ["thimble", 0xf0a8c8, 0xf8e0a0],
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

const memory = (name: string): Picture => typed("patch", name.replace("_memory", "") as TypeName, 0xe8b848, 12, 12);

function draw([kind, body, accent, sign]: Row): Picture {
  const scale = kind === "ball" ? 1.4 : 1.1;
  const glow = kind === "lamp" ? body : accent;
  const out = solid(32, { body, accent, glow }, KINDS[kind], scale);
  return sign
    ? inlay(out, (tone) => itemSign(sign, tone), body, 12, ["book", "prism", "gem"].includes(kind) ? 14 : 16)
    : out;
}

/** An item whose type can be read from a sign on it. */
function typed(kind: Kind, type: TypeName, accent: number, x: number, y: number): Picture {
  const color = typeColor(type);
  const out = solid(32, { body: color, accent }, KINDS[kind], 1.05);
  return inlay(out, (tone) => typeSign(type, tone), color, x, y);
}

/** A sign in white, with a shadow in the colour that it lies on. */
function inlay(out: Picture, sign: (tone: number) => Picture, ground: number, x: number, y: number): Picture {
  return out.draw(sign(ramp(ground)[1]!), x + 1, y + 1).draw(sign(0xfffcf0), x, y);
}

/** One picture for every item there is, 32 pixels square; the game shows most at half size. */
export function itemIcons(): Frames {
  const frames: Record<string, Picture> = {};
  for (const [name, row] of Object.entries(ITEMS)) frames[name] = draw(row);
  names(BerryType).forEach((name, i) => (frames[`${name.toLowerCase()}_berry`] = draw(BERRIES[i]!)));

  const settings = Object.keys(SET_HEARTS) as Kind[];
  let hearts = 0;
  for (const item of names(FormChangeItem)) {
    const name = item.toLowerCase();
    const word = name.replace("_heart", "");
    if (name.endsWith("_heart")) {
      const hue = (++hearts * 137.5) % 360;
      const setting = settings[hearts % settings.length]!;
      frames[name] = draw([setting, ...(HEARTS[word] ?? ([hsl(hue, 0.62), hsl((hue + 160) % 360, 0.82)] as const))]);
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
    frames[`tm_${type}`] = typed("scroll", type, 0xf0e4c8, 12, 12);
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
