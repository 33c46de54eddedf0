import { afterAll, expect, test } from "vitest";
import { SpeciesId } from "../../src/core/enums/species-id";
import { i18n, loadLateTexts, t } from "../../src/core/text/i18n";
import { languageCodes } from "../../src/core/text/languages";
import { ERAS } from "../../src/talents/effects/era-table";
import { initializeTalentSystem } from "../../src/talents/initialize";
import { getTalentRegistry } from "../../src/talents/registry";
import { writeFigures } from "../../src/talents/texts";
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

test("a talent's texts tell the figures of its row, and no others", async () => {
  await loadTexts("en");
  await loadLateTexts("talents");
  const tell = (id: string): string => getTalentRegistry().getTalent(id)!.fullDescription;
  expect(["shixuekuangbao", "xuezqiyue", "shimeng", "jinqian_gongshi", "binsifanji"].map(tell)).toEqual([
    expect.stringContaining("heals 15% of"),
    expect.stringContaining("loses 30% of"),
    expect.stringContaining("lose 1/8 of"),
    expect.stringContaining("every 20,000 money"),
    expect.stringContaining("Below 25% HP"),
  ]);
  const { talents } = i18n.getResourceBundle("en", "talent") as { talents: Record<string, object> };
  for (const { id, effectValue } of getTalentRegistry().getAllTalents()) {
    const told = Array.from(JSON.stringify(talents[id] ?? {}).matchAll(/\{\{(\w+)/g), ([, name]) => name);
    expect([id, told.filter((name) => !(name! in writeFigures(effectValue)))]).toEqual([id, []]);
  }
});

test("an era's card names whom its blast takes: the shop tells no more", async () => {
  await loadTexts("en");
  await loadLateTexts("talents");
  for (const { talent, species } of ERAS) {
    const name = t(`critter:${SpeciesId[species].toLowerCase()}`);
    expect(getTalentRegistry().getTalent(talent)!.shortDescription).toContain(name);
  }
});
