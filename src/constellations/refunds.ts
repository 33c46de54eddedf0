import type { SpeciesId } from "../core/enums/species-id";
import type { PtSoudacheData } from "../save/pt/records";

// Constellations can't be bought yet, so none is ever given back.

export interface RefundNotice {
  rootSpeciesId: SpeciesId;
  keptLevel: number;
  refundedStones: number;
}

export function migrateGenericExclusiveConstellations(_data: PtSoudacheData): RefundNotice[] {
  return [];
}

let pending: RefundNotice[] = [];

export function setPendingConstellationRefundNotices(notices: RefundNotice[]): void {
  pending = [...notices];
}

export const takePendingConstellationRefundNotices = (): RefundNotice[] => pending.splice(0);
