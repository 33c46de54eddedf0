import { BattlerTagLapseType, BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MoveId } from "../../../core/enums/move-id";
import { type BattlerTag, battlerTags } from "../../../moves/tags/battler-tag";
import type { Critter } from "../../critter";
import type { CritterSummonData } from "../records";

// Whoever is in the middle of a move, or has to rest, bears a mark, and what is left to do waits in its queue.

const MARKS = new Set([BattlerTagType.CHARGING, BattlerTagType.FRENZY, BattlerTagType.RECHARGING]);

const isMark = (tag: BattlerTag): boolean => MARKS.has(tag.tagType) || battlerTags.is(tag, "SemiInvulnerableTag");

const getBegun = ({ tagType, sourceMove }: BattlerTag): MoveId | undefined =>
  tagType === BattlerTagType.RECHARGING ? MoveId.NONE : sourceMove;

/** The creature gives up what it is in the middle of, or only that move. A rest stays due. */
export function breakOff(critter: Critter, move?: MoveId): void {
  for (const tag of critter.findTags(isMark)) {
    const begun = getBegun(tag);
    if (begun && begun === (move ?? begun)) {
      critter.removeTag(tag.tagType);
    }
  }
}

/** Whoever would be kept from going on with what it has begun is free to choose again. Answers whether that is so. */
export function breakOffBarred(critter: Critter): boolean {
  const move = critter.getMoveQueue()[0]?.move;
  // Some tags, an encore's for one, only narrow the next choice.
  if (!move || !critter.getRestrictingTag(move, critter)?.lapseTypes.includes(BattlerTagLapseType.PRE_MOVE)) {
    return false;
  }
  breakOff(critter, move);
  return critter.getMoveQueue()[0]?.move !== move;
}

/** A record that was tampered with may hold one without the other. */
export function dropLooseEnds(data: Pick<CritterSummonData, "moveQueue" | "tags">): void {
  const begun = data.tags.filter(isMark).map(getBegun);
  data.moveQueue = data.moveQueue.filter(({ move }) => begun.includes(move));
  data.tags = data.tags.filter((tag) => !isMark(tag) || data.moveQueue.some(({ move }) => move === getBegun(tag)));
}
