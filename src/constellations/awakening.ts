import type { SpeciesId } from "../core/enums/species-id";
import { t } from "../core/text/i18n";
import type { NodeChoice, PtSoudacheData } from "../pt/records";
import { constellationChoiceOptions } from "./generic-nodes";
import { constellationLevel, hasExclusiveNode, NODES } from "./nodes";

// Lighting nodes with awakening stones, and taking them back. What fails throws an error whose message is for the player.

/** In stones, from the first node on. */
export const constellationNodeCosts = [2, 3, 4, 6, 8, 10];
export const constellationResetPtCost = 10_000;

export const awakeningError = (key: string, values?: Record<string, number>): Error =>
  new Error(t(`constellations/nodes:errors.${key}`, values));

/** What that many lit nodes have cost. */
export function constellationRefund(level: number): number {
  return constellationNodeCosts.slice(0, Math.max(level, 0)).reduce((sum, cost) => sum + cost, 0);
}

export function spendAwakeningStones(data: PtSoudacheData, cost: number): void {
  if (!Number.isSafeInteger(data.juexingStoneCount) || data.juexingStoneCount < cost) {
    throw awakeningError("tooFewStones", { cost });
  }
  data.juexingStoneCount -= cost;
}

/** Lights the next node and answers its number. */
export function activateConstellation(data: PtSoudacheData, root: SpeciesId, choice?: NodeChoice): number {
  const node = constellationLevel(data, root) + 1;
  if (node > NODES.length) {
    throw awakeningError("allLit");
  }
  const takesChoice = !!constellationChoiceOptions(root, node);
  if (takesChoice && choice === undefined) {
    throw awakeningError("noChoice", { node });
  }
  spendAwakeningStones(data, constellationNodeCosts[node - 1]!);
  data.constellations[root] = node;
  if (hasExclusiveNode(root, node)) {
    (data.constellationModes[root] ??= {})[node] = "exclusive";
  } else if (takesChoice) {
    (data.constellationChoices[root] ??= {})[node] = choice!;
  }
  return node;
}

/** Answers the stones given back. */
export function resetConstellation(data: PtSoudacheData, root: SpeciesId): number {
  const level = constellationLevel(data, root);
  if (level === 0) {
    throw awakeningError("nothingLit");
  }
  const refund = constellationRefund(level);
  data.juexingStoneCount = (data.juexingStoneCount ?? 0) + refund;
  delete data.constellations[root];
  delete data.constellationChoices[root];
  delete data.constellationModes[root];
  return refund;
}

const beingSaved = new WeakSet<PtSoudacheData>();

/** A change holds only once it is saved. One at a time. */
export async function saveAwakeningChange(
  data: PtSoudacheData,
  apply: () => void,
  rollback: () => void,
  save: () => Promise<boolean>,
): Promise<void> {
  if (beingSaved.has(data)) {
    throw awakeningError("stillSaving");
  }
  beingSaved.add(data);
  try {
    apply();
    if (!(await save())) {
      throw awakeningError("notSaved");
    }
  } catch (error) {
    rollback();
    try {
      // The copy on this device may hold the change already.
      await save();
    } catch {
      // The first error is the one to tell.
    }
    throw error;
  } finally {
    beingSaved.delete(data);
  }
}
