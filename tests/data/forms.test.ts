/*
 * Checks the table of form changes against the species, items, evolutions and form rules it refers
 * to. Loading runs once before the tests and fills two lists: `all` has every change, while
 * `written` lacks those whose item trigger is inactive. Tests that need a way back or both ends of
 * a change read `all`; those about triggers and duplicates start from `written`. Several tests
 * gather the offenders by name and expect an empty list, so a failure names the species to look
 * at.
 */
import { beforeAll, expect, test } from "vitest";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { SpeciesId } from "../../src/core/enums/species-id";
import { critterEvolutions, critterPrevolutions } from "../../src/data/evolutions/critter-evolutions";
import { critterFormChanges, initCritterForms } from "../../src/data/forms/critter-form-changes";
import type { SpeciesFormChange } from "../../src/data/forms/form-change";
import { ARENA_FORM_SPECIES, formRules } from "../../src/data/forms/form-rules";
import { SpeciesFormChangeItemTrigger } from "../../src/data/forms/triggers";
import { allSpecies, getCritterSpecies } from "../../src/data/species/all-species";
import type { CritterForm } from "../../src/data/species/critter-species";
import { setScene } from "./scene";
import { loadSpecies } from "./world";

let all: SpeciesFormChange[];
/** Without the ways back that loading adds. */
let written: SpeciesFormChange[];
beforeAll(async () => {
  await loadSpecies();
  all = Object.values(critterFormChanges).flat();
  written = all.filter(({ trigger }) => !(trigger instanceof SpeciesFormChangeItemTrigger && !trigger.active));
});

const between = (name: keyof typeof SpeciesId): string[] =>
  critterFormChanges[SpeciesId[name]]!.map(({ preFormKey, formKey }) => `${preFormKey}>${formKey}`);

test("loading twice adds nothing, and no change stands twice", () => {
  // `all` is a flat copy made after the first load, so its length stays put if this second call
  // adds to the table, and the comparison below would notice.
  initCritterForms();
  expect(Object.values(critterFormChanges).flat()).toHaveLength(all.length);
  // A change is known by its species, both form keys, the trigger's class and the trigger's data.
  // JSON leaves functions out, so two triggers that differ only in a predicate function count as
  // the same here.
  const ways = written.map(({ speciesId, preFormKey, formKey, trigger }) =>
    [SpeciesId[speciesId], `${preFormKey}>${formKey}`, trigger.constructor.name, JSON.stringify(trigger)].join(" "),
  );
  expect(ways.filter((way, i) => ways.indexOf(way) !== i)).toEqual([]);
});

test("whoever changes with an item changes back without it", () => {
  const changes = written.filter(({ trigger }) => trigger instanceof SpeciesFormChangeItemTrigger);
  // The way back has to be sought in `all`, because `written` has lost the inactive item triggers.
  // A change of any kind that starts from the form is enough.
  const stuck = changes.filter(
    ({ speciesId, formKey }) => !all.some((change) => change.speciesId === speciesId && change.preFormKey === formKey),
  );
  expect(stuck.map(({ speciesId, formKey }) => `${SpeciesId[speciesId]} ${formKey}`)).toEqual([]);
});

test("every item but three serves somebody", () => {
  const used = new Set(written.map((change) => change.findTrigger("SpeciesFormChangeItemTrigger")?.item));
  // A numeric enum lists its names among its values too, hence the check for numbers. Changes
  // without an item trigger put undefined into `used`, which matches no item.
  const idle = Object.values(FormChangeItem).filter((item) => typeof item === "number" && !used.has(item));
  expect(idle.map((item) => FormChangeItem[item as FormChangeItem])).toEqual([
    "NONE",
    "NORMAL_MEMORY",
    "BLACK_EYES",
    "WINGED_HEART",
  ]);
});

test("both ends of every change exist", () => {
  const broken = all.filter(({ speciesId, preFormKey, formKey }) => {
    const keys = getCritterSpecies(speciesId)!.forms.map((form) => form.formKey);
    return !keys.includes(preFormKey) || !keys.includes(formKey);
  });
  expect(broken.map(({ speciesId, formKey }) => `${SpeciesId[speciesId]} ${formKey}`)).toEqual([]);
});

test("every form can be met: it is drawn, comes with the place, or is changed or evolved into", () => {
  setScene();
  const evolutions = Object.values(critterEvolutions).flat();
  const circumstances = { isTrainerWave: false, isEarlyTrainerWave: false, hasMysteryEncounters: false };
  const unmet = allSpecies.flatMap(({ speciesId, forms }) => {
    // A hundred draws go through the 50 pairs of gender and nature twice, since 2 and 25 share no
    // divisor. A species without a rule yields only undefined, which equals no form index.
    const drawn = Array.from({ length: 100 }, (_, i) =>
      formRules[speciesId]?.({ ...circumstances, formCount: forms.length, gender: i % 2, nature: i % 25 }),
    );
    // Without an earlier stage the lookup gives undefined, which is no key of the rules, so
    // nothing is inherited. Inherited forms are compared by key and not by index, as the two
    // species may number theirs differently.
    const inherited =
      critterPrevolutions[speciesId]! in formRules ? getCritterSpecies(critterPrevolutions[speciesId]!)!.forms : [];
    // The first form needs no proof. A change from a form into itself doesn't count as a way to
    // reach it.
    const isMet = ({ formKey, formIndex }: CritterForm): boolean =>
      formIndex === 0 ||
      ARENA_FORM_SPECIES.has(speciesId) ||
      drawn.includes(formIndex) ||
      inherited.some((form) => form.formKey === formKey) ||
      all.some(
        (change) => change.speciesId === speciesId && change.formKey === formKey && change.preFormKey !== formKey,
      ) ||
      evolutions.some((evolution) => evolution.speciesId === speciesId && evolution.evoFormKey === formKey);
    return forms.every(isMet) ? [] : SpeciesId[speciesId];
  });
  // Only the bosses of the crews drive these.
  expect(unmet).toEqual(["TROLLEYOTE"]);
});

test("who takes the blank plate off is plain again", () => {
  const way = between("VEYRITH");
  expect(way).not.toContain("poison>hj");
  // `find` stops at the first match, so the order of the changes matters: apart from `hj>cs`, the
  // first one that leaves `hj` has to lead to `normal`.
  expect(way.find((change) => change.startsWith("hj>") && change !== "hj>cs")).toBe("hj>normal");
  expect(between("SHELLIP")).toEqual([">mojing", "mojing>"]);
});

test("a form that another species lends is told with that species", () => {
  expect(critterFormChanges[SpeciesId.LUMNAR]![0]!.description).toBe("Holding Dusk Prism, once Halvorn is caught");
});
