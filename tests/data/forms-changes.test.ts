import { beforeAll, expect, test } from "vitest";
import { AbilityId } from "../../src/core/enums/ability-id";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { WeatherType } from "../../src/core/enums/world";
import { critterFormChanges } from "../../src/data/forms/critter-form-changes";
import { getSpeciesFormChangeMessage } from "../../src/data/forms/form-change-message";
import type { FormChangeTriggerName } from "../../src/data/forms/triggers";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { setScene } from "./scene";
import { loadSpecies } from "./world";

beforeAll(() => loadSpecies());

/** The form the creature would take, or none. */
function change(
  name: keyof typeof SpeciesId,
  formKey: string,
  trigger: FormChangeTriggerName,
  critter: object = {},
): string | undefined {
  const species = getCritterSpecies(SpeciesId[name])!;
  const formIndex = species.forms.findIndex((form) => form.formKey === formKey);
  const subject = { id: 1, species, formIndex, ...critter } as never;
  return critterFormChanges[species.speciesId]!.find((entry) => entry.findTrigger(trigger) && entry.canChange(subject))
    ?.formKey;
}

const holding = (item: FormChangeItem, active = true): void =>
  setScene({ getModifiers: () => [{ critterId: 1, formChangeItem: item, active }] });

test("an item works as long as it is switched on", () => {
  holding(FormChangeItem.BLACK_GLASSES);
  expect(change("SHELLIP", "", "SpeciesFormChangeItemTrigger")).toBe("mojing");
  holding(FormChangeItem.BLACK_GLASSES, false);
  expect(change("SHELLIP", "mojing", "SpeciesFormChangeItemTrigger")).toBe("");
  holding(FormChangeItem.BLANK_PLATE);
  expect(["normal", "fire", "poison"].map((key) => change("VEYRITH", key, "SpeciesFormChangeItemTrigger"))).toEqual([
    "hj",
    "hj",
    undefined,
  ]);
});

test("the wolves draw sword or shield with their move, and put it away on leaving", () => {
  const using = (move: MoveId): void => setScene({ currentBattle: { turnCommands: { 0: { move: { move } } } } });
  const wolf = { getBattlerIndex: () => 0, isActive: () => false };
  using(MoveId.DUNWANG);
  expect(change("BLADWOLF", "crowned", "SpeciesFormChangePreMoveTrigger", wolf)).toBe("dun");
  using(MoveId.TACKLE);
  expect(change("BLADWOLF", "crowned", "SpeciesFormChangePreMoveTrigger", wolf)).toBeUndefined();
  expect(change("BLADWOLF", "dun", "SpeciesFormChangeActiveTrigger", wolf)).toBe("crowned");
});

test.each([
  [WeatherType.RIJING, false, "sunny", undefined],
  [WeatherType.SNOW, false, "snowy", undefined],
  [WeatherType.FOG, false, undefined, ""],
  [WeatherType.RAIN, true, undefined, ""],
])("in weather %i, ability suppressed %s, a wardrobe holds %o", (weather, abilitySuppressed, coat, plain) => {
  const arena = { getWeatherType: () => weather, weather: { isEffectSuppressed: () => false } };
  setScene({ arena });
  const hasAbility = (ability: AbilityId): boolean => ability === AbilityId.FORECAST;
  const lamb = { hasAbility, summonData: { abilitySuppressed, ability: AbilityId.NONE } };
  expect(change("WESSEN", "", "SpeciesFormChangeWeatherTrigger", lamb)).toBe(coat);
  expect(change("WESSEN", "rainy", "SpeciesFormChangeRevertWeatherFormTrigger", lamb)).toBe(plain);
});

test.each([
  ["mega-x", "mega-evolved"],
  ["kjy", "mind speak"],
  ["kj", "fists speak"],
  ["", "usual form"],
  ["other", "changed form"],
])("a change to “%s” is told with “%s”", (formKey, words) => {
  const critter = {
    name: "Noethar",
    species: getCritterSpecies(SpeciesId.NOETHAR),
    getAbility: () => ({ id: AbilityId.HEAVY_GAZE }),
    getNameToRender: () => "Noethar",
    isPlayer: () => true,
  };
  expect(getSpeciesFormChangeMessage(critter as never, { formKey } as never, "Noethar")).toContain(words);
});
