import type { Critter } from "../../field/critter";
import { globalScene } from "../global-scene";

// Players name themselves and their creatures as they like, and messages use "$" and "@" codes as markup. While a message
// is taken apart, placeholders stand in for the names.

export interface NamePlaceholders {
  names: string[];
  placeholders: string[];
}

/** No text holds this character otherwise. */
const MARK = "\u0001";

export function getPlayerNamePlaceholders(
  critters: readonly Critter[] = globalScene.getPlayerField(),
): NamePlaceholders {
  const names = [...critters.map((critter) => critter.getNameToRender()), globalScene.player?.name ?? ""];
  return { names, placeholders: names.map((_, i) => `${MARK}NAME${i + 1}${MARK}`) };
}

/** What the letter of a message's code stands for is told where the codes are read. */
export const CODE_LETTERS = "cdsft";
const CODE = String.raw`@[${CODE_LETTERS}]\{[^{}@]*\}`;

/**
 * The message's own codes are passed over, as a name may stand inside one. Longer names come first, because a shorter
 * one may be part of them.
 */
export function maskPlayerNames(text: string, { names, placeholders }: NamePlaceholders): string {
  const known = names.filter(Boolean).toSorted((a, b) => b.length - a.length);
  const beginsWithCode = new RegExp(`^${CODE}`);
  const patterns = [
    ...known.filter((name) => beginsWithCode.test(name)).map(escape),
    CODE,
    ...known.filter((name) => !beginsWithCode.test(name)).map(escape),
  ];
  return text.replace(new RegExp(patterns.join("|"), "g"), (found) => placeholders[names.indexOf(found)] ?? found);
}

export function unmaskPlayerNames(text: string, { names, placeholders }: NamePlaceholders): string {
  return text.replace(
    new RegExp(`${MARK}NAME\\d+${MARK}`, "g"),
    (found) => names[placeholders.indexOf(found)] ?? found,
  );
}

function escape(name: string): string {
  return name.replace(/[$()*+.?[\\\]^{|}]/g, String.raw`\$&`);
}
