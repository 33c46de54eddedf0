import type { BattlerIndex } from "../../core/enums/battle";

export interface TargetCandidate {
  battlerIndex: BattlerIndex;
  isAlly: boolean;
  score: number;
}

/** Nobody hurts an ally while there is an opponent. What helps an ally is for no opponent whom it would help as well. */
export function dropHarmfulAllyCandidates(
  candidates: TargetCandidate[],
  keepPositiveAllies: boolean,
): TargetCandidate[] {
  if (candidates.every(({ isAlly }) => isAlly)) {
    return candidates;
  }
  const isHelped = ({ isAlly, score }: TargetCandidate): boolean => isAlly && Number.isFinite(score) && score > 0;
  const helped = keepPositiveAllies ? candidates.filter(isHelped) : [];
  const opponents = candidates.filter(({ isAlly, score }) => !isAlly && (helped.length === 0 || score >= 0));
  return [...opponents, ...helped];
}
