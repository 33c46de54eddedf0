import { expect, test } from "vitest";
import { HANZI } from "../../art/ui/hanzi";
import { labelsOf } from "../../art/ui/labels";
import { textWidth } from "../../art/ui/picture";
import { TINY } from "../../art/ui/tiny";
import { languageCodes } from "../../src/core/text/languages";

const ROOM = 30;

test.each(languageCodes)(
  "the short names of types and values in %s can be drawn, and fit their pictures",
  (language) => {
    const tooWide = Object.values(labelsOf(language).type).filter(
      (label) => !HANZI[label] && textWidth(TINY, label) > ROOM,
    );
    expect(tooWide).toEqual([]);
    const { panel } = labelsOf(language);
    expect(
      Object.values(panel).filter((label) => textWidth(TINY, label) > 11 || label !== label.normalize("NFD")),
    ).toEqual([]);
  },
);
