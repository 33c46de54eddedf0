/*
 * Checks in each supported language that the texts asked for by species, evolutions, form changes,
 * natures, balls and trainers exist in that language itself. findMissing switches the language,
 * records the keys passed to i18n.t while a callback runs, and returns those without an entry. The
 * language and the trainer tables are shared state, so they are set back to English after the last
 * test, the language first.
 */
import { afterAll, afterEach, describe, expect, test, vi } from "vitest";
import { getEnumValues } from "../../src/core/enumerations";
import { Nature } from "../../src/core/enums/creature";
import { SnareballType } from "../../src/core/enums/item";
import { TrainerSlot, TrainerVariant } from "../../src/core/enums/trainer";
import { getNatureName } from "../../src/core/rules/natures";
import { getSnareballName } from "../../src/core/rules/snareballs";
import { i18n, t } from "../../src/core/text/i18n";
import { languageCodes } from "../../src/core/text/languages";
import { critterEvolutions } from "../../src/data/evolutions/critter-evolutions";
import { critterFormChanges } from "../../src/data/forms/critter-form-changes";
import { allSpecies } from "../../src/data/species/all-species";
import { Trainer } from "../../src/trainers/trainer";
import { initTrainerTypeDialogue } from "../../src/trainers/dialogue";
import { initTrainerConfigs, trainerConfigs } from "../../src/trainers/trainer-configs";
import { openRoad } from "../trainers/stage";

afterEach(() => vi.restoreAllMocks());
afterAll(async () => {
  await i18n.changeLanguage("en");
  initTrainerConfigs();
  initTrainerTypeDialogue();
});

/** The keys asked for meanwhile that the language itself has no text for. */
async function findMissing(language: string, ask: () => unknown): Promise<string[]> {
  await openRoad();
  await i18n.changeLanguage(language);
  // The spy still calls the real t, so the callback gets its texts as usual while the keys are
  // recorded.
  const asked = vi.spyOn(i18n, "t");
  // Without it no text is found by the short way, past the catalogue.
  Object.assign(i18n, { resolvedLanguage: undefined });
  ask();
  Object.assign(i18n, { resolvedLanguage: language });
  const keys = new Set(asked.mock.calls.map(([key]) => String(key)));
  // With no keys recorded, the filter below would also return an empty list and the caller would
  // pass without having checked anything.
  expect(keys.size).toBeGreaterThan(0);
  // An empty fallbackLng keeps an English text from standing in for a missing one.
  return [...keys].filter((key) => !i18n.exists(key, { fallbackLng: [] }));
}

// Tests the helper itself: of two keys, one is in English only and must be reported, the other is
// in Chinese too and must not.
test("English does not count for a text that Chinese lacks", async () => {
  await openRoad();
  i18n.addResource("en", "menu", "onlyInEnglish", "Hello");
  expect(await findMissing("zh-CN", () => [t("menu:onlyInEnglish"), t("menu:cancel")])).toEqual(["menu:onlyInEnglish"]);
});

describe.each(languageCodes)("in %s", (language) => {
  test("every species has a description, and every form a name", async () => {
    const unnamed: string[] = [];
    const missing = await findMissing(language, () => {
      for (const species of allSpecies) {
        species.getDescription();
        species.getExpandedSpeciesName();
        for (const { formIndex, formKey } of species.forms.filter((form) => form.formKey)) {
          // findMissing has its spy in place before this callback runs, so i18n.t is already a
          // mock here and its call count can be compared before and after.
          const asked = vi.mocked(i18n.t).mock.calls.length;
          species.getFormNameToDisplay(formIndex);
          // Without a text, the key itself is shown.
          if (vi.mocked(i18n.t).mock.calls.length === asked) {
            unnamed.push(`${species.name} ${formKey}`);
          }
          species.getFormNameToDisplay(formIndex, true);
          species.getName(formIndex);
        }
      }
    });
    expect([...missing, ...unnamed]).toEqual([]);
  });

  test("evolutions, changes of form, natures and balls are told", async () => {
    // The callback's result is ignored; only the keys asked for while it runs count.
    const missing = await findMissing(language, () => [
      Object.values(critterEvolutions).flatMap((list) => list.map(({ condition }) => condition?.description)),
      Object.values(critterFormChanges).flatMap((list) => list.map(({ trigger }) => trigger.description)),
      getEnumValues(Nature).map((nature) => getNatureName(nature, { includeStatEffects: true })),
      getEnumValues(SnareballType).map(getSnareballName),
    ]);
    expect(missing).toEqual([]);
  });

  test("every trainer has a name and a title", async () => {
    const missing = await findMissing(language, () => {
      // The tables are built again inside the callback, so that texts asked for during the
      // building are recorded in this language too.
      initTrainerConfigs();
      for (const { trainerType, hasDouble, doubleOnly, isBoss } of Object.values(trainerConfigs)) {
        // A boss is tried as a pair only if it has a double and is not doubleOnly; for other
        // trainers either flag is enough. A doubleOnly boss is therefore tried as DEFAULT and
        // FEMALE alone.
        const isPair = isBoss ? hasDouble && !doubleOnly : hasDouble || doubleOnly;
        for (const variant of [
          TrainerVariant.DEFAULT,
          TrainerVariant.FEMALE,
          ...(isPair ? [TrainerVariant.DOUBLE] : []),
        ]) {
          const trainer = new Trainer(trainerType, variant);
          getEnumValues(TrainerSlot).forEach((slot) => trainer.getName(slot, true));
          trainer.destroy();
        }
      }
    });
    // By now the missing keys are gathered, so texts asked for here do not affect the result.
    initTrainerTypeDialogue();
    expect(missing).toEqual([]);
  });
});
