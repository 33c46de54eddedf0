import { ChallengeId } from "../../core/enums/run";
import { FlipStatChallenge, InverseBattleChallenge, WuChallenge } from "./battle-rules";
import type { Challenge, ChallengeRecord } from "./challenge";
import { HardcoreChallenge, LimitedCatchChallenge, LimitedSupportChallenge } from "./hardships";
import { SuijiChallenge, TriplePassiveChallenge } from "./random-abilities";
import { FreshStartChallenge, LowerStarterMaxCostChallenge, LowerStarterPointsChallenge } from "./starters";
import { SameCritterChallenge, SingleGenerationChallenge, SingleTypeChallenge } from "./team-limits";

/** In the order in which they are listed and asked. */
const OFFERED = [
  [ChallengeId.FRESH_START, FreshStartChallenge],
  [ChallengeId.HARDCORE, HardcoreChallenge],
  [ChallengeId.LIMITED_CATCH, LimitedCatchChallenge],
  [ChallengeId.LIMITED_SUPPORT, LimitedSupportChallenge],
  [ChallengeId.SINGLE_GENERATION, SingleGenerationChallenge],
  [ChallengeId.SINGLE_TYPE, SingleTypeChallenge],
  [ChallengeId.INVERSE_BATTLE, InverseBattleChallenge],
  [ChallengeId.FLIP_STAT, FlipStatChallenge],
  [ChallengeId.WU, WuChallenge],
  [ChallengeId.SAME_CRITTER, SameCritterChallenge],
  [ChallengeId.SUIJI, SuijiChallenge],
  [ChallengeId.TRIPLE_PASSIVE, TriplePassiveChallenge],
] as const;

/** The last two come into a run only from a save. */
const KNOWN = [
  ...OFFERED,
  [ChallengeId.LOWER_MAX_STARTER_COST, LowerStarterMaxCostChallenge],
  [ChallengeId.LOWER_STARTER_POINTS, LowerStarterPointsChallenge],
] as const;

const allChallenges: Challenge[] = [];

export function initChallenges(): void {
  allChallenges.splice(0, Infinity, ...OFFERED.map(([, Kind]) => new Kind()));
}

/** Every challenge on offer, switched off. */
export function copyChallenges(): Challenge[] {
  return allChallenges.map(copyChallenge);
}

/** The live challenge of a saved one. */
export function copyChallenge(source: ChallengeRecord): Challenge {
  const Kind = KNOWN.find(([id]) => id === source.id)?.[1];
  if (!Kind) {
    throw new Error("Unknown challenge copied");
  }
  return Kind.loadChallenge(source);
}
