import { expect, test } from "vitest";
import { HANZI } from "../../art/ui/hanzi";
import { labelsOf } from "../../art/ui/labels";
import { textWidth } from "../../art/ui/picture";
import { TINY } from "../../art/ui/tiny";
import { languageCodes } from "../../src/core/text/languages";

const ROOM = 30;

test.each(languageCodes)("the types' short names in %s can be drawn, and fit their pictures", (language) => {
  const tooWide = Object.values(labelsOf(language).type).filter(
    (label) => !HANZI[label] && textWidth(TINY, label) > ROOM,
  );
  expect(tooWide).toEqual([]);
});
