import { Button } from "../../../core/enums/button";

/** Where the cursor of the party screen stands; the buttons' places come behind those of the members. */
export interface PartyCursor {
  cursor: number;
  lastCursor: number;
  cancelCursor: number;
  /** The button that switches between giving and discarding items is there. */
  isItemMode: boolean;
}

type Target = number | null;

/** Where a direction leads, or nothing when it leads nowhere. */
export function getDirectionalCursorTarget(
  at: PartyCursor,
  button: Button,
  slotCount: number,
  battlerCount: number,
): Target {
  if (battlerCount > 2) {
    return getQorvaGridCursorTarget(at, button, slotCount, battlerCount);
  }
  return at.isItemMode ? getItemModeTarget(at, button, slotCount) : getTarget(at, button, slotCount, battlerCount);
}

function getItemModeTarget({ cursor, lastCursor, cancelCursor }: PartyCursor, button: Button, slots: number): Target {
  const manageCursor = cancelCursor + 1;
  const last = slots - 1;
  const isSlot = cursor < cancelCursor;
  switch (button) {
    case Button.UP:
      return isSlot ? (cursor === 0 ? manageCursor : cursor - 1) : last;
    case Button.DOWN:
      return isSlot ? (cursor === last ? manageCursor : cursor + 1) : cursor === cancelCursor ? manageCursor : 0;
    case Button.LEFT:
      return isSlot ? (cursor === 0 ? null : cursor - 1) : lastCursor < slots ? lastCursor : last;
    case Button.RIGHT:
      return isSlot ? (cursor === last ? manageCursor : cursor + 1) : 0;
    default:
      return null;
  }
}

function getTarget(
  { cursor, lastCursor, cancelCursor }: PartyCursor,
  button: Button,
  slots: number,
  battlers: number,
): Target {
  const last = slots - 1;
  const isOnField = cursor < battlers;
  switch (button) {
    case Button.UP:
      return cursor === 0 ? cancelCursor : cursor === cancelCursor ? last : cursor - 1;
    case Button.DOWN:
      return cursor === last ? cancelCursor : cursor === cancelCursor ? 0 : cursor + 1;
    case Button.LEFT:
      return isOnField ? null : 0;
    case Button.RIGHT:
      if (slots <= battlers) {
        return cancelCursor;
      }
      return isOnField ? (lastCursor >= battlers && lastCursor < slots ? lastCursor : battlers) : null;
    default:
      return null;
  }
}

/** A squad stands in two columns, with one member in reserve below. */
export function getQorvaGridCursorTarget(
  { cursor, cancelCursor, isItemMode }: PartyCursor,
  button: Button,
  slotCount: number,
  battlerCount: number,
): Target {
  const manageCursor = cancelCursor + 1;
  const cells = Math.min(battlerCount, slotCount);
  const lastRow = 2 * (Math.ceil(cells / 2) - 1);
  const reserve = slotCount > battlerCount ? battlerCount : null;
  const [up, down, left, right] = ((): Target[] => {
    if (cursor === manageCursor) {
      return [cancelCursor, 0, cancelCursor, null];
    }
    if (cursor === cancelCursor) {
      const above = reserve ?? lastRow;
      return [above, isItemMode ? manageCursor : 0, above, isItemMode ? manageCursor : null];
    }
    if (cursor >= battlerCount) {
      return [lastRow, cancelCursor, lastRow, Math.min(lastRow + 1, cells - 1)];
    }
    const below = reserve ?? cancelCursor;
    const isLeft = cursor % 2 === 0;
    return [
      cursor < 2 ? cancelCursor : cursor - 2,
      cursor + 2 < cells ? cursor + 2 : below,
      isLeft ? null : cursor - 1,
      isLeft && cursor + 1 < cells ? cursor + 1 : below,
    ];
  })();
  return (
    { [Button.UP]: up, [Button.DOWN]: down, [Button.LEFT]: left, [Button.RIGHT]: right }[button as Button.UP] ?? null
  );
}
