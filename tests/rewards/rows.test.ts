/*
 * Checks where the cursor lands when a direction is pressed on the rewards screen. Row 0 holds the
 * buttons, row 1 the rewards, and the shelves count upwards from row 2. UP and DOWN go round these
 * rows as a ring, while LEFT and RIGHT go round within a shelf or the buttons.
 */
import { expect, test } from "vitest";
import { Button } from "../../src/core/enums/button";
import { moveInRewards, RewardButton, type RewardRows } from "../../src/ui/rewards/reward-rows";

const { UP, DOWN, LEFT, RIGHT } = Button;
const { REROLL, MANAGE_ITEMS, CHECK_TEAM, LOCK_TIERS } = RewardButton;

const EARLY: RewardRows = { rewards: 3, shop: [6], canManageItems: false, canLockTiers: false };
/**
 * Shelves are listed from the top down: with [7, 3], row 3 has seven places and row 2 has three.
 */
const LATE: RewardRows = { rewards: 3, shop: [7, 3], canManageItems: true, canLockTiers: true };
const SHOP_ONLY: RewardRows = { ...LATE, rewards: 0 };
const NO_SHOP: RewardRows = { ...EARLY, shop: [] };

// A change of row keeps the relative place: the middle of 1 among 3 rewards is half way, which
// among 6 wares is 3.
test.each<[string, RewardRows, from: [row: number, cursor: number], Button, to: [row: number, cursor: number] | null]>([
  ["to the shop, as far to the right", EARLY, [1, 1], UP, [2, 3]],
  ["from the shop to the buttons", EARLY, [2, 5], UP, [0, CHECK_TEAM]],
  ["from the shop to the reroll", EARLY, [2, 0], UP, [0, REROLL]],
  ["from the shop to the lock below the reroll", LATE, [3, 0], UP, [0, LOCK_TIERS]],
  ["past a button that isn't there", EARLY, [1, 1], DOWN, [0, CHECK_TEAM]],
  ["from the lock to the reroll", LATE, [0, LOCK_TIERS], UP, [0, REROLL]],
  ["from the reroll to the lock", LATE, [0, REROLL], DOWN, [0, LOCK_TIERS]],
  ["from the lock to the top shelf", LATE, [0, LOCK_TIERS], DOWN, [3, 0]],
  ["from the reroll to the rewards", LATE, [0, REROLL], UP, [1, 0]],
  ["from the reroll to the shop", EARLY, [0, REROLL], DOWN, [2, 0]],
  ["from the buttons to the rewards when there is no shop", NO_SHOP, [0, CHECK_TEAM], DOWN, [1, 2]],
  ["from shelf to shelf", LATE, [3, 6], DOWN, [2, 2]],
  ["round a shelf", LATE, [2, 2], RIGHT, [2, 0]],
  ["round the buttons, leftwards", LATE, [0, REROLL], LEFT, [0, CHECK_TEAM]],
  ["round the buttons, leftwards to the lock", LATE, [0, MANAGE_ITEMS], LEFT, [0, LOCK_TIERS]],
  ["round the buttons, rightwards", LATE, [0, LOCK_TIERS], RIGHT, [0, MANAGE_ITEMS]],
  ["from the way on to the buttons", SHOP_ONLY, [1, 0], RIGHT, [0, MANAGE_ITEMS]],
  ["nowhere", SHOP_ONLY, [1, 0], LEFT, null],
])("%s", (_, rows, [row, cursor], direction, target) => {
  const place = moveInRewards(rows, { row, cursor }, direction);
  // A null place passes through the && as it is, so it can match a null target.
  expect(place && [place.row, place.cursor]).toEqual(target);
});
