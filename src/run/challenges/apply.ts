import { ChallengeType } from "../../core/enums/run";
import type { GameMode } from "../game-mode";
import type { Challenge } from "./challenge";

const HOOKS = {
  [ChallengeType.STARTER_CHOICE]: "applyStarterChoice",
  [ChallengeType.STARTER_POINTS]: "applyStarterPoints",
  [ChallengeType.STARTER_COST]: "applyStarterCost",
  [ChallengeType.STARTER_MODIFY]: "applyStarterModify",
  [ChallengeType.CRITTER_IN_BATTLE]: "applyCritterInBattle",
  [ChallengeType.FIXED_BATTLES]: "applyFixedBattle",
  [ChallengeType.TYPE_EFFECTIVENESS]: "applyTypeEffectiveness",
  [ChallengeType.FLIP_STAT]: "applyFlipStat",
  [ChallengeType.PARTY_HEAL]: "applyPartyHeal",
  [ChallengeType.SHOP]: "applyShop",
  [ChallengeType.CRITTER_ADD_TO_PARTY]: "applyCritterAddToParty",
  [ChallengeType.SHOP_ITEM]: "applyShopItem",
  [ChallengeType.PREVENT_REVIVE]: "applyPreventRevive",
} as const;

type Question = keyof typeof HOOKS;
type ArgsOf<Q extends Question> = Parameters<NonNullable<Challenge[(typeof HOOKS)[Q]]>>;

/** Puts a question to the run's challenges in their order, until one acts. Answers whether one did. */
export function applyChallenges<Q extends Question>(gameMode: GameMode, type: Q, ...args: ArgsOf<Q>): boolean {
  return gameMode.challenges.some((challenge) => {
    const hook = challenge[HOOKS[type]] as ((...args: ArgsOf<Q>) => boolean) | undefined;
    return challenge.value !== 0 && hook?.apply(challenge, args);
  });
}
