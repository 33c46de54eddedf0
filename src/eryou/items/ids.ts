import { FormChangeItem } from "../../core/enums/form-change-item";
import type { ModifierType } from "../../items/modifier-type";

// The texts under which held items are counted and carried:
//   LEFTOVERS                   a key of `modifierTypes`
//   eryou-item:BERRY:%5B3%5D    the same with the arguments that make one of a family, as URI-encoded JSON
//   eryou_form_amber_heart      a form-change item
//   BERRY:3                     what older saves have for the second

export const COMPOSED_PREFIX = "eryou-item:";
const FORM_PREFIX = "eryou_form_";

export interface ParsedHeldItemId {
  baseId: string;
  pregenArgs: unknown[] | null;
}

export function eryouHeldItemId(type: ModifierType & { getPregenArgs?(): unknown[] }): string {
  return composeEryouHeldItemId(type.id, type.getPregenArgs?.());
}

export function composeEryouHeldItemId(baseId: string, args?: unknown[] | null): string {
  if (!Array.isArray(args) || args.length === 0) {
    return baseId;
  }
  return orElse(baseId, () => `${COMPOSED_PREFIX}${baseId}:${encodeURIComponent(JSON.stringify(args))}`);
}

export function parseEryouHeldItemId(id: string | null | undefined): ParsedHeldItemId {
  const text = typeof id === "string" ? id : "";
  const isComposed = text.startsWith(COMPOSED_PREFIX);
  const rest = isComposed ? text.slice(COMPOSED_PREFIX.length) : text;
  const colon = rest.indexOf(":");
  if (colon <= 0) {
    return { baseId: rest || text, pregenArgs: null };
  }
  const pregenArgs = parsePregenArgs(rest.slice(colon + 1));
  return { baseId: isComposed || pregenArgs ? rest.slice(0, colon) : text, pregenArgs };
}

/** Never an empty list. */
export function parsePregenArgs(text: string): unknown[] | null {
  const json = orElse(text, () => decodeURIComponent(text));
  const value = orElse<unknown>(null, () => JSON.parse(json));
  const args = Array.isArray(value) ? value : value === null ? [] : [value];
  return args.length > 0 ? args : null;
}

export const eryouHeldItemBaseIdOf = (id: string | null | undefined): string => parseEryouHeldItemId(id).baseId;

export const eryouFormItemId = (item: FormChangeItem): string => FORM_PREFIX + FormChangeItem[item].toLowerCase();

export const hasFormItemPrefix = (id: string): boolean => id.startsWith(FORM_PREFIX);

export const isEryouFormItemId = (id: string): boolean => formChangeItemFromEryouId(id) !== null;

export function formChangeItemFromEryouId(id: string | null | undefined): FormChangeItem | null {
  const baseId = typeof id === "string" && hasFormItemPrefix(id) ? id : eryouHeldItemBaseIdOf(id);
  return hasFormItemPrefix(baseId) ? formChangeItemOfName(baseId.slice(FORM_PREFIX.length)) : null;
}

export function formChangeItemOfName(name: string): FormChangeItem | null {
  // The enumeration also answers numbers, with names.
  const item: unknown = FormChangeItem[name.toUpperCase() as keyof typeof FormChangeItem];
  return typeof item === "number" ? item : null;
}

function orElse<T>(fallback: T, attempt: () => T): T {
  try {
    return attempt();
  } catch {
    return fallback;
  }
}
