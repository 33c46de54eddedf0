import { Button } from "../../core/enums/button";

/** The rows of the reward screen from the bottom up; those of the shop follow. */
export enum RewardRow {
  BUTTONS = 0,
  REWARDS = 1,
  SHOP = 2,
}

/** What can be pressed in the lowest row. */
export enum RewardButton {
  REROLL = 0,
  MANAGE_ITEMS = 1,
  CHECK_TEAM = 2,
  /** Below the reroll, in the same corner. */
  LOCK_TIERS = 3,
}

export interface RewardPlace {
  row: number;
  cursor: number;
}

/** What there is to choose from. */
export interface RewardRows {
  rewards: number;
  /** The wares of each shelf, from the top. */
  shop: number[];
  canManageItems: boolean;
  canLockTiers: boolean;
}

const { BUTTONS, REWARDS } = RewardRow;
const { REROLL, MANAGE_ITEMS, CHECK_TEAM, LOCK_TIERS } = RewardButton;

/** The corner with two buttons counts as one. */
const BUTTON_COUNT = 3;

export function getRowItems({ rewards, shop }: RewardRows, row: number): number {
  if (row === BUTTONS) {
    return BUTTON_COUNT;
  }
  return row === REWARDS ? rewards : getShelf(shop, row);
}

/** The first shelf is the uppermost row. */
export function getShelf<T>(shelves: T[], row: number): T {
  return shelves[shelves.length - 1 - (row - RewardRow.SHOP)]!;
}

/** Goes to another row, as far to the right as before. */
export function changeRow(rows: RewardRows, from: RewardPlace, row: number): RewardPlace {
  const last = Math.max(getRowItems(rows, row) - 1, 0);
  const share = from.cursor / Math.max(getRowItems(rows, from.row) - 1, 1);
  const cursor = from.row === BUTTONS && from.cursor === LOCK_TIERS ? 0 : Math.round(share * last);
  return { row, cursor: row === BUTTONS ? findButton(rows, from.row, cursor) : cursor };
}

function findButton(rows: RewardRows, fromRow: number, cursor: number): RewardButton {
  const button = rows.rewards === 0 ? MANAGE_ITEMS : cursor;
  if (button === MANAGE_ITEMS && !rows.canManageItems) {
    return CHECK_TEAM;
  }
  return button === REROLL && fromRow > REWARDS && rows.canLockTiers ? LOCK_TIERS : button;
}

/** Where a direction leads; nowhere is null. */
export function moveInRewards(rows: RewardRows, from: RewardPlace, direction: Button): RewardPlace | null {
  const { row, cursor } = from;
  const top = rows.shop.length + REWARDS;
  switch (direction) {
    case Button.UP:
      return row === BUTTONS && cursor === LOCK_TIERS
        ? { row, cursor: REROLL }
        : changeRow(rows, from, row < top ? row + 1 : BUTTONS);
    case Button.DOWN:
      if (row === BUTTONS) {
        return cursor === REROLL && rows.canLockTiers ? { row, cursor: LOCK_TIERS } : changeRow(rows, from, top);
      }
      return changeRow(rows, from, row - 1);
    case Button.LEFT:
    case Button.RIGHT:
      return row === BUTTONS
        ? { row, cursor: getNextButton(rows, cursor, direction) }
        : moveInRow(rows, from, direction);
    default:
      return null;
  }
}

function moveInRow(rows: RewardRows, from: RewardPlace, direction: Button): RewardPlace | null {
  const count = getRowItems(rows, from.row);
  if (count === 0) {
    return direction === Button.RIGHT ? changeRow(rows, from, BUTTONS) : null;
  }
  return { row: from.row, cursor: (from.cursor + (direction === Button.LEFT ? count - 1 : 1)) % count };
}

function getNextButton(rows: RewardRows, button: RewardButton, direction: Button): RewardButton {
  const middle = rows.canManageItems ? MANAGE_ITEMS : null;
  if (direction === Button.LEFT) {
    switch (button) {
      case MANAGE_ITEMS:
        return rows.canLockTiers ? LOCK_TIERS : REROLL;
      case CHECK_TEAM:
        return middle ?? REROLL;
      default:
        return CHECK_TEAM;
    }
  }
  switch (button) {
    case MANAGE_ITEMS:
      return CHECK_TEAM;
    case CHECK_TEAM:
      return REROLL;
    default:
      return middle ?? CHECK_TEAM;
  }
}
