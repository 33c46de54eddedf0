import type { SpeciesId } from "../core/enums/species-id";
import { globalScene } from "../core/global-scene";
import type { PtSoudacheData } from "../pt/records";
import { constellationGainMultiplier, type GainKind } from "./generic-nodes";

/** What the party's nodes make of something that the player gains. */
export function raiseGain(kind: GainKind, amount: number): number {
  const multiplier = partyConstellationGainMultiplier(
    kind,
    playerPartyRootSpecies(),
    globalScene.gameData.ptSoudacheData,
  );
  return applyGainMultiplier(amount, multiplier);
}

/** The shares add up, and a line counts once however many of it there are. */
export function partyConstellationGainMultiplier(
  kind: GainKind,
  roots: SpeciesId[],
  data: PtSoudacheData | undefined,
): number {
  return [...new Set(roots)].reduce((sum, root) => sum + (constellationGainMultiplier(kind, root, data) - 1), 1);
}

export function applyGainMultiplier(amount: number, multiplier: number): number {
  return multiplier === 1 ? amount : amount + Math.round(amount * (multiplier - 1));
}

export function playerPartyRootSpecies(): SpeciesId[] {
  return globalScene.getPlayerParty().map(({ species }) => species.getRootSpeciesId());
}
