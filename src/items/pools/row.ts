/*
 * Turns table rows into weighted kinds, looking each id up in modifierTypes and keeping the order
 * of the rows.
 */
import { modifierTypes, type ModifierTypeId } from "../modifier-types";
import { WeightedModifierType, type Weight } from "../rolls/pool-registry";

export type PoolRow = [id: ModifierTypeId, weight: Weight, maxWeight?: number];

export function readRows(rows: PoolRow[]): WeightedModifierType[] {
  return rows.map(([id, weight, maxWeight]) => new WeightedModifierType(modifierTypes[id], weight, maxWeight));
}
