import type { Critter } from "../field/critter";
import type { BattlerIndex } from "./enums/battle";
import type { MoveId } from "./enums/move-id";

// Three places in which the series of squad battles bend a move. Each holds one rule, or none until one is set.

interface MoveTargets {
  targets: BattlerIndex[];
  multiple: boolean;
}

/** Other targets for a healer's attack, or none to leave them as they are. */
export type HealerConversionTargetProvider = (user: Critter, move: MoveId) => MoveTargets | null | undefined;

/** Other stages for a change of stats, or none to leave them as they are. */
export type LingStatInvertProvider = (
  user: Critter,
  target: Critter,
  move: { readonly id: MoveId },
  stages: number,
) => number | null | undefined;

/** Whether this use of a move costs no PP. */
export type LingPpSkipProvider = (user: Critter, move: { readonly id: MoveId }, targets: Critter[]) => boolean;

let healerConversionTarget: HealerConversionTargetProvider | undefined;
let lingStatInvert: LingStatInvertProvider | undefined;
let lingPpSkip: LingPpSkipProvider | undefined;

export function setHealerConversionTargetProvider(provider: HealerConversionTargetProvider): void {
  healerConversionTarget = provider;
}

export function getHealerConversionTargetProvider(): HealerConversionTargetProvider | undefined {
  return healerConversionTarget;
}

export function setLingStatInvertProvider(provider: LingStatInvertProvider): void {
  lingStatInvert = provider;
}

export function getLingStatInvertProvider(): LingStatInvertProvider | undefined {
  return lingStatInvert;
}

export function setLingPpSkipProvider(provider: LingPpSkipProvider): void {
  lingPpSkip = provider;
}

export function getLingPpSkipProvider(): LingPpSkipProvider | undefined {
  return lingPpSkip;
}
