import { beforeAll, expect, test } from "vitest";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { SpeciesId } from "../../src/core/enums/species-id";
import { critterFormChanges, initCritterForms } from "../../src/data/forms/critter-form-changes";
import type { SpeciesFormChange } from "../../src/data/forms/form-change";
import { SpeciesFormChangeItemTrigger } from "../../src/data/forms/triggers";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { countBy, loadSpecies } from "./world";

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

test("the table has its size, and loading twice adds nothing", () => {
  initCritterForms();
  expect([
    Object.keys(critterFormChanges).length,
    written.length,
    Object.values(critterFormChanges).flat().length,
  ]).toEqual([162, 359, 613]);
  expect(written.filter(({ quiet }) => quiet)).toHaveLength(115);
  expect(written.filter(({ conditions }) => conditions.length > 0)).toHaveLength(29);
});

test("each trigger has its share", () => {
  expect(countBy(written, ({ trigger }) => trigger.constructor.name)).toEqual({
    SpeciesFormChangeItemTrigger: 256,
    SpeciesFormChangeAbilityTrigger: 39,
    SpeciesFormChangeActiveTrigger: 17,
    SpeciesFormChangePreMoveTrigger: 14,
    SpeciesFormChangeWeatherTrigger: 10,
    SpeciesFormChangeLucaraTrigger: 5,
    SpeciesFormChangeLapseLucaraTrigger: 5,
    SpeciesFormChangeRevertWeatherFormTrigger: 4,
    SorenneFormChangePostMoveTrigger: 4,
    SpeciesFormChangeMoveLearnedTrigger: 2,
    SpeciesFormChangeCompoundTrigger: 2,
    SpeciesFormChangeManualTrigger: 1,
  });
});

test("every item but three serves somebody", () => {
  const used = new Set(written.map((change) => change.findTrigger("SpeciesFormChangeItemTrigger")?.item));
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

test("who takes the blank plate off is plain again", () => {
  const way = between("VEYRITH");
  expect(way).not.toContain("poison>hj");
  expect(way.find((change) => change.startsWith("hj>") && change !== "hj>cs")).toBe("hj>normal");
  expect(between("SHELLIP")).toEqual([">mojing", "mojing>"]);
});
