import { AbilityId } from "../core/enums/ability-id";
import { CritterType, Nature } from "../core/enums/creature";
import { amount, first, listOf, memberOf, only, text, type ValueKind } from "../core/records/value-kinds";
import { isRecord } from "../core/records/stored-values";

const UNSAFE_KEYS = new Set(["__proto__", "constructor", "prototype"]);

/** Whether a stored value can stand for the usual one. Where there is none, anything can. */
export function isOfSameKind(value: unknown, usual: unknown): boolean {
  const kindOf = (field: unknown): string => (Array.isArray(field) ? "list" : field === null ? "null" : typeof field);
  return usual === undefined || kindOf(value) === kindOf(usual);
}

/**
 * What stays with one creature beside its species. Saved as it is, with what the systems in play remember of the creature
 * (see system-state.ts).
 */
export class CustomCritterData {
  /** Counts when above 0. */
  spriteScale = -1;
  ability: AbilityId | -1 = -1;
  passive: AbilityId | -1 = -1;
  nature: Nature | -1 = -1;
  /** Up to two; UNKNOWN leaves that place to the species. */
  types: CritterType[] = [];
  /** Hits taken since the biome was entered or a trainer met. */
  hitsRecCount = 0;
  triplePassives?: AbilityId[];
  /** The key of the form that an item has changed. Several may lead to the same one. */
  formBeforeItem?: string;
  jiehuReleaseOnExit?: boolean;
  jiehuShouldRemove?: boolean;

  /** A copy that shares nothing. Whatever else the source carries is kept: newer games may have written it. */
  constructor(source?: object | null) {
    for (const [key, value] of Object.entries(source ?? {})) {
      if (value !== undefined && !UNSAFE_KEYS.has(key)) {
        Reflect.set(this, key, typeof value === "object" ? structuredClone(value) : value);
      }
    }
  }

  /** Whether the creature was only called in for the battle. */
  get isGuest(): boolean {
    return !!this.jiehuReleaseOnExit || !!this.jiehuShouldRemove;
  }

  resetHitReceivedCount(): void {
    this.hitsRecCount = 0;
  }
}

const KINDS: Record<string, ValueKind> = {
  nature: memberOf(Nature),
  types: first(2, listOf(memberOf(CritterType))),
  triplePassives: listOf(memberOf(AbilityId)),
  eryouAbyssBuffs: listOf(only({ kind: text, tier: amount }, "kind", "tier")),
};

/** A known field must be of the same kind as its default. Others belong to systems, or to newer games, and are kept. */
export function readCustomData(value: unknown): object | undefined {
  const fresh = new CustomCritterData();
  const read = ([name, field]: [string, unknown]): [string, unknown] => {
    const kept = isOfSameKind(field, Reflect.get(fresh, name)) ? field : undefined;
    return [name, Object.hasOwn(KINDS, name) ? KINDS[name]!(field) : kept];
  };
  return isRecord(value) ? Object.fromEntries(Object.entries(value).map(read)) : undefined;
}
