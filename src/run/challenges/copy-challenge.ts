import { addHooks, type MomentName } from "../../battle/moments";
import type { Hook } from "../../battle/moments/kinds";
import type { ChallengeId } from "../../core/enums/run";
import { globalScene } from "../../core/global-scene";
import { FlipStatChallenge, InverseBattleChallenge, WuChallenge } from "./battle-rules";
import type { Challenge, ChallengeRecord } from "./challenge";
import { HardcoreChallenge, LimitedCatchChallenge, LimitedSupportChallenge } from "./hardships";
import { SuijiChallenge, TriplePassiveChallenge } from "./random-abilities";
import { FreshStartChallenge, LowerStarterMaxCostChallenge, LowerStarterPointsChallenge } from "./starters";
import { SameCritterChallenge, SingleGenerationChallenge, SingleTypeChallenge } from "./team-limits";

/** In the order in which they are listed and heard. */
const OFFERED = [
  FreshStartChallenge,
  HardcoreChallenge,
  LimitedCatchChallenge,
  LimitedSupportChallenge,
  SingleGenerationChallenge,
  SingleTypeChallenge,
  InverseBattleChallenge,
  FlipStatChallenge,
  WuChallenge,
  SameCritterChallenge,
  SuijiChallenge,
  TriplePassiveChallenge,
];
/** These come into a run only from a save. */
const STORED = [LowerStarterMaxCostChallenge, LowerStarterPointsChallenge];

const kinds = new Map<ChallengeId, new () => Challenge>();
for (const Kind of [...OFFERED, ...STORED]) {
  const { id, hooks } = new Kind();
  kinds.set(id, Kind);
  for (const name of Object.keys(hooks) as MomentName[]) {
    // Only a run that has it hears it, with the value that it has there.
    const hook = (record: never, value: never): unknown => {
      const act = globalScene.gameMode.getChallenge(id)?.hooks[name] as Hook["act"] | undefined;
      return act?.(record, value);
    };
    addHooks("challenges", { [name]: hook });
  }
}

/** Every challenge on offer, switched off. */
export const makeChallenges = (): Challenge[] => OFFERED.map((Kind) => new Kind());

/** The live challenge of a saved one. */
export function copyChallenge({ id, value, severity }: ChallengeRecord): Challenge {
  const Kind = kinds.get(id);
  if (!Kind) {
    throw new Error("Unknown challenge copied");
  }
  return Object.assign(new Kind(), { value, severity });
}
