import type { BattlerIndex } from "../../core/enums/battle";

export interface TargetCandidate {
  battlerIndex: BattlerIndex;
  isAlly: boolean;
  score: number;
}

/** Nobody hurts an ally while there is an opponent; a status move may still help one. */
export function dropHarmfulAllyCandidates(
  candidates: TargetCandidate[],
  keepPositiveAllies: boolean,
): TargetCandidate[] {
  if (candidates.every(({ isAlly }) => isAlly)) {
    return candidates;
  }
  const isHelped = ({ score }: TargetCandidate): boolean => Number.isFinite(score) && score > 0;
  return candidates.filter((candidate) => !candidate.isAlly || (keepPositiveAllies && isHelped(candidate)));
}
