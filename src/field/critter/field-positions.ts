import { FieldPosition } from "../../core/enums/battle";

const ENEMY_PLACES = 6;

/** Where a slot stands; from three battlers a side on, each has a place of its own. */
export function getDefaultFieldPosition(isPlayer: boolean, fieldIndex: number, battlerCount: number): FieldPosition {
  if (battlerCount <= 2) {
    return battlerCount === 1 ? FieldPosition.CENTER : fieldIndex === 0 ? FieldPosition.LEFT : FieldPosition.RIGHT;
  }
  if (isPlayer) {
    return fieldIndex < 4 ? FieldPosition.PLAYER_SLOT_1 + fieldIndex : FieldPosition.PLAYER_SLOT_1;
  }
  // Small groups stand in the middle.
  const place = Math.floor((ENEMY_PLACES - battlerCount) / 2) + fieldIndex;
  return place < ENEMY_PLACES ? FieldPosition.ENEMY_FRONT_1 + place : FieldPosition.ENEMY_FRONT_2;
}
