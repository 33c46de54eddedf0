import type { ModifierTypeId } from "../items/modifier-types";

export const PASSIVE_SERVICE_PRICE = 15_000;

/** `most` is never more than fits into the bag, or than the first member, who gets all that is held, can hold. */
export type StockItem = [key: ModifierTypeId, price: number, most: number];

/** What the shop before a PT run sells, by tier. */
export const PT_STOCK: Record<string, StockItem[]> = {
  luxury: [
    ["AMULET_COIN", 6000, 1],
    ["GOLDEN_PUNCH", 6000, 1],
    ["BAOXIAN", 3000, 1],
  ],
  master: [
    ["SHINY_CHARM", 3000, 1],
    ["CATCHING_CHARM", 3000, 1],
    ["HEALING_CHARM", 3000, 1],
    ["CANDY_JAR", 3000, 1],
    ["BERRY_POUCH", 3000, 1],
    ["MASTER_BALL", 3000, 99],
    ["EVIOLITE", 3000, 1],
  ],
  outlaw: [
    ["EXP_CHARM", 1500, 1],
    ["EXP_SHARE", 1500, 1],
    ["WIDE_LENS", 1500, 3],
    ["MEGA_BRACELET", 1500, 1],
    ["TOWERIZE_BAND", 1500, 1],
    ["LEFTOVERS", 1500, 3],
    ["SHELL_BELL", 1500, 3],
    ["SCOPE_LENS", 1500, 1],
    ["QUICK_CLAW", 1500, 3],
    ["SOUL_DEW", 1500, 10],
  ],
  ultra: [
    ["GRIP_CLAW", 1500, 5],
    ["ULTRA_BALL", 800, 20],
    ["OUTLAW_BALL", 800, 20],
  ],
  great: [
    ["GREAT_BALL", 400, 20],
    ["SOOTHE_BELL", 400, 3],
  ],
  common: [["SNAREBALL", 200, 19]],
};
