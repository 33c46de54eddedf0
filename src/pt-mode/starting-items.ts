/*
 * Ties the key of each ware to the modifier type that makes it, and turns the counts noted for a
 * PT run into real items. `givePtStartingItems` looks each key up in `PT_WARES` and has `give`
 * build and add the copies one at a time. Updates are held back for each copy and made up for by
 * one call at the end. An unknown key is logged and passed over, so the rest still arrive.
 */
import { CritterType } from "../core/enums/creature";
import { BerryType } from "../core/enums/item";
import { globalScene } from "../core/global-scene";
import { guarded } from "../core/guarded";
import type { PlayerCritter } from "../field/player-critter";
import { makeModifierType } from "../items/give";
import type { ModifierTypeId } from "../items/modifier-types";

/**
 * Not held by a creature: these are made without a party member, and the key is the modifier
 * type's own id.
 */
const FOR_THE_RUN: ModifierTypeId[] = [
  "SHINY_CHARM",
  "CATCHING_CHARM",
  "HEALING_CHARM",
  "CANDY_JAR",
  "BERRY_POUCH",
  "EXP_CHARM",
  "SUPER_EXP_CHARM",
  "AMULET_COIN",
  "ABILITY_CHARM",
  "SNAREBALL",
  "MASTER_BALL",
  "ULTRA_BALL",
  "GREAT_BALL",
  "OUTLAW_BALL",
  "EXP_SHARE",
  "MEGA_BRACELET",
  "TOWERIZE_BAND",
  "IV_SCANNER",
];

/**
 * Held items: `give` passes them the first party member as their holder.
 */
const HELD: ModifierTypeId[] = [
  "WIDE_LENS",
  "GOLDEN_PUNCH",
  "LEFTOVERS",
  "SOOTHE_BELL",
  "SCOPE_LENS",
  "SHELL_BELL",
  "QUICK_CLAW",
  "SOUL_DEW",
  "GRIP_CLAW",
  "LEEK",
  "TOXIC_ORB",
  "FLAME_ORB",
  "EVIOLITE",
  "REVIVER_SEED",
  "MULTI_LENS",
  "FOCUS_BAND",
  "KINGS_ROCK",
  "BATON",
  "MINI_BLACK_HOLE",
  "MYSTICAL_ROCK",
  "BAOXIAN",
];

/**
 * These share one modifier type, `SPECIES_STAT_BOOSTER`, and the key itself tells it which item to
 * make.
 */
const SPECIES_BOOSTERS = ["LIGHT_BALL", "THICK_CLUB", "METAL_POWDER", "QUICK_POWDER"];

/**
 * Noted with a prefix, as in `BERRY_SITRUS`. `as const` keeps the exact names, so that they can
 * index `BerryType`.
 */
const BERRIES = [
  "SITRUS",
  "LUM",
  "ENIGMA",
  "LIECHI",
  "GANLON",
  "PETAYA",
  "APICOT",
  "SALAC",
  "LANSAT",
  "STARF",
  "LEPPA",
] as const;

/**
 * Maps each item to the type it boosts, which becomes the `member` of its ware: `CHARCOAL` is made
 * as an `ATTACK_TYPE_BOOSTER` for `CritterType.FIRE`.
 */
const TYPE_BOOSTERS = {
  CHARCOAL: CritterType.FIRE,
  MYSTIC_WATER: CritterType.WATER,
  MIRACLE_SEED: CritterType.GRASS,
  MAGNET: CritterType.ELECTRIC,
  NEVER_MELT_ICE: CritterType.ICE,
  BLACK_BELT: CritterType.FIGHTING,
  POISON_BARB: CritterType.POISON,
  SOFT_SAND: CritterType.GROUND,
  SHARP_BEAK: CritterType.FLYING,
  TWISTED_SPOON: CritterType.PSYCHIC,
  SILVER_POWDER: CritterType.BUG,
  HARD_STONE: CritterType.ROCK,
  SPELL_TAG: CritterType.GHOST,
  DRAGON_FANG: CritterType.DRAGON,
  BLACK_GLASSES: CritterType.DARK,
  METAL_COAT: CritterType.STEEL,
  FAIRY_FEATHER: CritterType.FAIRY,
  SILK_SCARF: CritterType.NORMAL,
};

/** `member`: which of a family of items. */
type Ware = [key: string, id: ModifierTypeId, isHeld: boolean, member?: unknown];

/** Everything that may be bought before a run, by the key under which it is noted. */
export const PT_WARES: Ware[] = [
  ...FOR_THE_RUN.map((id): Ware => [id, id, false]),
  ["SNARE_BALL", "SNAREBALL", false],
  ...HELD.map((id): Ware => [id, id, true]),
  ...SPECIES_BOOSTERS.map((key): Ware => [key, "SPECIES_STAT_BOOSTER", true, key]),
  ...BERRIES.map((berry): Ware => [`BERRY_${berry}`, "BERRY", true, BerryType[berry]]),
  ...Object.entries(TYPE_BOOSTERS).map(([key, type]): Ware => [key, "ATTACK_TYPE_BOOSTER", true, type]),
];

/** Hands over what was bought for a PT run. The first member holds all that is held. */
export function givePtStartingItems(party: PlayerCritter[]): void {
  // In other modes nothing is given and no update is triggered.
  if (!globalScene.gameMode.isPtSoudache) {
    return;
  }
  for (const [key, count] of Object.entries(globalScene.ptSoudacheStartingItems)) {
    // Compares the full key. `SNAREBALL` and `SNARE_BALL` are both listed and lead to the same
    // item.
    const ware = PT_WARES.find(([known]) => known === key);
    if (!ware) {
      console.warn(`PT搜打撤模式：未找到道具类型映射: ${key}`);
      continue;
    }
    // Adds one modifier per copy: a count of 3 calls `give` three times, and a count of 0 gives
    // nothing.
    for (let i = 0; i < count; i++) {
      guarded(`PT搜打撤模式：添加道具失败 ${key}:`, () => give(ware, party), undefined);
    }
  }
  // Needed because `give` adds everything with `ignoreUpdate`; one update then covers the whole
  // purchase.
  globalScene.updateModifiers(true, { instant: true });
}

function give([key, id, isHeld, member]: Ware, party: PlayerCritter[]): void {
  // Compared with undefined rather than tested for truth, because a member may be an enum value of
  // 0, which must still be passed on.
  const type = makeModifierType(id, party, member === undefined ? undefined : [member]);
  if (type) {
    globalScene.addModifier(isHeld ? type.newModifier(party[0]) : type.newModifier(), {
      ignoreUpdate: true,
      instant: true,
    });
  } else {
    console.warn(`PT搜打撤模式：ModifierType生成失败: ${key}`);
  }
}
