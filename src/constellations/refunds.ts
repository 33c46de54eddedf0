import type { SpeciesId } from "../core/enums/species-id";
import type { PtSoudacheData } from "../pt/records";
import { constellationRefund } from "./awakening";
import { constellationLevel, hasExclusiveNode, NODES } from "./nodes";

export interface ConstellationRefundNotice {
  rootSpeciesId: SpeciesId;
  keptLevel: number;
  refundedStones: number;
}

/** Older saves could light a series' own node as a generic one. It goes out with all behind it, for its stones. */
export function migrateGenericExclusiveConstellations(data: PtSoudacheData): ConstellationRefundNotice[] {
  const roots = Object.keys(data.constellations).map(Number);
  return roots.filter((root) => Number.isInteger(root) && root > 0).flatMap((root) => refund(data, root) ?? []);
}

function refund(data: PtSoudacheData, root: SpeciesId): ConstellationRefundNotice | undefined {
  const level = constellationLevel(data, root);
  const keptLevel = NODES.slice(0, level).findIndex(
    (node) => hasExclusiveNode(root, node) && data.constellationModes[root]?.[node] === "generic",
  );
  if (keptLevel === -1) {
    return undefined;
  }
  const refundedStones = constellationRefund(level) - constellationRefund(keptLevel);
  data.juexingStoneCount += refundedStones;
  if (keptLevel > 0) {
    data.constellations[root] = keptLevel;
  } else {
    delete data.constellations[root];
  }
  for (const node of NODES.slice(keptLevel)) {
    delete data.constellationModes[root]?.[node];
    delete data.constellationChoices[root]?.[node];
  }
  return { rootSpeciesId: root, keptLevel, refundedStones };
}
