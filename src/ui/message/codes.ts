import { globalScene } from "../../core/global-scene";
import {
  CODE_LETTERS,
  getPlayerNamePlaceholders,
  maskPlayerNames,
  unmaskPlayerNames,
} from "../../core/text/name-masks";

/** `@c{face}`, `@d{frames}` a pause, `@s{sound}`, `@f{frames}` a fade to black, `@t{rrggbb}` the page's tint. */
export interface MessageCode {
  kind: string;
  value: string;
  /** How many letters stand before it. */
  at: number;
}

const CODE = new RegExp(String.raw`@([${CODE_LETTERS}])\{([^}]*)\}`);

/** Takes the codes out of a text; what looks like one in a creature's name is part of the name. */
export function readMessageCodes(source: string): { text: string; codes: MessageCode[] } {
  const names = getPlayerNamePlaceholders(globalScene.getPlayerParty());
  const codes: MessageCode[] = [];
  let rest = maskPlayerNames(source, names);
  let text = "";
  for (let found = CODE.exec(rest); found; found = CODE.exec(rest)) {
    text += unmaskPlayerNames(rest.slice(0, found.index), names);
    const [code, kind, value] = found as unknown as [string, string, string];
    const at = text.length;
    const same = codes.findIndex((other) => other.at === at && other.kind === kind);
    codes.splice(same === -1 ? codes.length : same, same === -1 ? 0 : 1, { kind, value, at });
    rest = rest.slice(found.index + code.length);
  }
  return { text: text + unmaskPlayerNames(rest, names), codes };
}
