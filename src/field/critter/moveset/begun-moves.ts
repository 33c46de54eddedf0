import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MoveId } from "../../../core/enums/move-id";
import { isOwnUse } from "../../../moves/move-use";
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

/** Whoever can't go on with what it has begun is free to choose again. Answers whether that is so. */
export function breakOffBarred(critter: Critter): boolean {
  const [plan] = critter.getMoveQueue();
  // A move that was called is none of its own: it goes on, if only to fail.
  const slot = plan && isOwnUse(plan) && critter.getMoveset().find((known) => known?.moveId === plan.move);
  if (!slot || ((plan.ignorePP || slot.hasPp()) && !critter.isMoveRestricted(plan.move, critter))) {
    return false;
  }
  breakOff(critter, plan.move);
  return true;
}

/** A record that was tampered with may hold one without the other. */
export function dropLooseEnds(data: Pick<CritterSummonData, "moveQueue" | "tags">): void {
  const begun = data.tags.filter(isMark).map(getBegun);
  data.moveQueue = data.moveQueue.filter(({ move }) => begun.includes(move));
  data.tags = data.tags.filter((tag) => !isMark(tag) || data.moveQueue.some(({ move }) => move === getBegun(tag)));
}
