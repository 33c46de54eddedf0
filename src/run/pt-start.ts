import type { SpeciesId } from "../core/enums/species-id";

/** What the player has chosen and bought for a PT run. It is paid for when one begins. */
export class PtStart {
  ptSoudachePreStartConfigured = false;
  ptSoudachePendingNoRetreatMode = false;
  ptSoudachePendingTalentMode = false;
  ptSoudachePendingSpent = 0;
  ptSoudachePendingPassiveService = false;
  ptSoudachePendingGlobalPassiveUnlocks: SpeciesId[] = [];
  ptSoudachePendingUsageCritter: SpeciesId[] = [];
  ptSoudachePendingStartingItems: Record<string, number> = {};
}
