import { expect, test } from "vitest";
import { maskPlayerNames, unmaskPlayerNames } from "../../src/core/text/name-masks";

const masks = (...names: string[]): Parameters<typeof maskPlayerNames>[1] => ({
  names,
  placeholders: names.map((_, i) => `\u0001NAME${i + 1}\u0001`),
});

test.each([
  ["a name inside another", ["Bo", "Bob"], "Bob and Bo used Tackle!"],
  ["a name inside a placeholder", ["Bob", "1"], "Bob used Tackle 1 time!"],
  ["a replacement pattern", ["$&", "$1"], "$& met $1."],
  ["a name that is a code", ["@d{9999}"], "@d{9999} fainted!"],
  ["a name that begins with a code", ["@d{9999}x"], "@d{9999}x fainted!"],
  ["the beginning of a code", ["@s{a"], "@s{a fainted! @d{5}"],
])("names come back as they were: %s", (_, names, text) => {
  const record = masks(...names);
  const masked = maskPlayerNames(text, record);
  expect(masked.startsWith(record.placeholders[0]!) || masked.startsWith(record.placeholders[1]!)).toBe(true);
  expect(unmaskPlayerNames(masked, record)).toBe(text);
});

test.each(["@s{fanfare}", "@t{ffd479}"])("a short name leaves the message's own code %s alone", (code) => {
  expect(maskPlayerNames(`${code}f grew!`, masks("f"))).toBe(`${code}\u0001NAME1\u0001 grew!`);
});
