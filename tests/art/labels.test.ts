import { expect, test } from "vitest";
import { HANZI } from "../../art/ui/hanzi";
import { labelsOf } from "../../art/ui/labels";
import { textWidth } from "../../art/ui/picture";
import { TINY } from "../../art/ui/tiny";
import { languageCodes } from "../../src/core/text/languages";

const ROOM = 30;
const isInWideLetters = (label: string): boolean =>
  /^.{1,2}$/.test(label) && [...label].every((letter) => HANZI[letter]);

test.each(languageCodes)(
  "the short names of types and values in %s can be drawn, and fit their pictures",
  (language) => {
    const tooWide = Object.values(labelsOf(language).type).filter(
      (label) => !isInWideLetters(label) && textWidth(TINY, label) > ROOM,
    );
    expect(tooWide).toEqual([]);
    // An accent would stand above the picture.
    const isBad = (label: string): boolean => textWidth(TINY, label) > 14 || label !== label.normalize("NFD");
    expect(Object.values(labelsOf(language).panel).filter(isBad)).toEqual([]);
  },
);
