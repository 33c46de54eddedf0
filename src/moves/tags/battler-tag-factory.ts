import { BattlerTagLapseType, type BattlerTagType } from "../../core/enums/battler-tag-type";
import type { MoveId } from "../../core/enums/move-id";
import { BattlerTag } from "./battler-tag";

/** The tag of a kind. Kinds without a class of their own only stand there; so far that is all of them. */
export function getBattlerTag(
  tagType: BattlerTagType,
  turnCount: number,
  sourceMove?: MoveId,
  sourceId?: number,
  _extra: unknown = null,
): BattlerTag {
  return new BattlerTag(tagType, BattlerTagLapseType.CUSTOM, turnCount, sourceMove, sourceId);
}

/** Rebuilds a tag from a save. */
export function loadBattlerTag(record: BattlerTag): BattlerTag {
  const tag = getBattlerTag(record.tagType, record.turnCount, record.sourceMove, record.sourceId);
  tag.loadTag(record);
  return tag;
}
