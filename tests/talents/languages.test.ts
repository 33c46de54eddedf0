import { afterAll, expect, test } from "vitest";
import { i18n, loadLateTexts } from "../../src/core/text/i18n";
import { languageCodes } from "../../src/core/text/languages";
import { initializeTalentSystem } from "../../src/talents/initialize";
import { getTalentRegistry } from "../../src/talents/registry";
import { loadTexts } from "../core/texts";

afterAll(() => loadTexts("en"));

test("every language has the same talents", async () => {
  const counts: Record<string, number> = {};
  for (const language of languageCodes) {
    await loadTexts(language);
    await loadLateTexts("talents");
    getTalentRegistry().clear();
    initializeTalentSystem();
    counts[language] = getTalentRegistry().getCount();
  }
  expect(i18n.language).toBe(languageCodes.at(-1));
  expect(counts).toEqual(Object.fromEntries(languageCodes.map((language) => [language, counts["zh-CN"]])));
});
