import { FormChangeItem } from "../../core/enums/form-change-item";
import { countOf } from "../../core/records/stored-values";
import type { EryouData } from "../save/eryou-data";
import {
  COMPOSED_PREFIX,
  composeEryouHeldItemId,
  eryouFormItemId,
  hasFormItemPrefix,
  parseEryouHeldItemId,
} from "./ids";

/** The rewards under which older saves kept form items, with the item as their argument. */
const FORM_ITEM_REWARDS = ["FORM_CHANGE_ITEM", "RARE_FORM_CHANGE_ITEM", "SMART_FORM_CHANGE_ITEM"];

/** Ids with arguments get the prefix; form items without any lose it. */
export function normalizeLegacyHeldItemIds(data: EryouData): void {
  rewriteIds(data, (id) => {
    const { baseId, pregenArgs } = parseEryouHeldItemId(id);
    if (id.startsWith(COMPOSED_PREFIX)) {
      return !pregenArgs && hasFormItemPrefix(baseId) ? baseId : id;
    }
    return composeEryouHeldItemId(baseId, pregenArgs);
  });
}

/** Answers how many ids it has rewritten. */
export function migrateLegacyFormItemIds(data: EryouData): number {
  return rewriteIds(data, (id) => {
    const { baseId, pregenArgs } = parseEryouHeldItemId(id);
    const item = FORM_ITEM_REWARDS.includes(baseId) && pregenArgs?.length === 1 ? pregenArgs[0] : null;
    return typeof item === "number" && item > 0 && item in FormChangeItem ? eryouFormItemId(item) : id;
  });
}

/** Counts that meet under one id add up. */
function rewriteIds({ heldItems, heldItemAssignments }: EryouData, rewrite: (id: string) => string): number {
  let rewritten = 0;
  for (const id of Object.keys(heldItems)) {
    const newId = rewrite(id);
    if (newId !== id) {
      heldItems[newId] = countOf(heldItems[newId]) + countOf(heldItems[id]);
      delete heldItems[id];
      rewritten++;
    }
  }
  for (const [line, id] of Object.entries(heldItemAssignments)) {
    const newId = typeof id === "string" ? rewrite(id) : id;
    if (newId !== id) {
      Reflect.set(heldItemAssignments, line, newId);
      rewritten++;
    }
  }
  return rewritten;
}
