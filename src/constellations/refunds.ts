import type { PtSoudacheData } from "../save/pt/records";

// Constellations can't be bought yet, so none is ever given back.

export function migrateGenericExclusiveConstellations(_data: PtSoudacheData): string[] {
  return [];
}

export function setPendingConstellationRefundNotices(_notices: string[]): void {}
