import { ModifierTier } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { randSeedInt } from "../../core/random";
import { getModifierTierTextTint } from "../../core/rules/tiers";
import type { Critter } from "../../field/critter";

export const MOST_LUCK = 14;
const GRADES = ["D", "C", "C+", "B-", "B", "B+", "A-", "A", "A+", "A++", "S", "S+", "SS", "SS+", "SSS"];

/** From 0 to 14. On a daily run it is the same for everybody, whatever they play with. */
export function getPartyLuckValue(party: Critter[]): number {
  const { eventManager, gameMode, seed } = globalScene;
  if (gameMode.isDaily) {
    let luck = 0;
    globalScene.executeWithSeedOffset(() => (luck = randSeedInt(MOST_LUCK + 1)), 0, seed);
    return luck;
  }
  const favoured = eventManager.getEventLuckBoostedSpecies();
  const luck = party
    .filter((critter) => critter.isAllowedInBattle())
    .reduce((sum, critter) => sum + critter.getLuck() + (favoured.includes(critter.species.speciesId) ? 1 : 0), 0);
  return Math.min(Math.min(Math.max(luck, 0), MOST_LUCK) + eventManager.getEventLuckBoost(), MOST_LUCK);
}

export function getLuckString(luck: number): string {
  return GRADES[luck]!;
}

/** The luck above which a grade has the colour of a tier. */
const TINTS: [above: number, tier: ModifierTier][] = [
  [11, ModifierTier.LUXURY],
  [9, ModifierTier.MASTER],
  [5, ModifierTier.OUTLAW],
  [2, ModifierTier.ULTRA],
  [0, ModifierTier.GREAT],
];

export function getLuckTextTint(luck: number): number {
  return getModifierTierTextTint(TINTS.find(([above]) => luck > above)?.[1] ?? ModifierTier.COMMON);
}

/** A drawn tier rises when a draw below this number is less than 4. */
export function getLuckUpgradeOdds(luck: number): number {
  return Math.floor(128 / ((luck + 4) / 4));
}
