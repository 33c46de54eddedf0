import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import type { MoveId } from "../../../core/enums/move-id";
import { type BattlerTag, battlerTags } from "../../../moves/tags/battler-tag";
import type { Critter } from "../../critter";

const isMark = (tag: BattlerTag): boolean =>
  tag.tagType === BattlerTagType.CHARGING ||
  tag.tagType === BattlerTagType.FRENZY ||
  battlerTags.is(tag, "SemiInvulnerableTag");

/** The creature gives up what it is in the middle of, or only that move. A rest stays due. */
export function breakOff(critter: Critter, move?: MoveId): void {
  for (const tag of critter.findTags((other) => isMark(other) && (move ?? other.sourceMove) === other.sourceMove)) {
    critter.removeTag(tag.tagType);
  }
}
