/*
 * Follows held items from their id strings to items, texts and forms, and back. Ids are parsed and
 * composed first, since stored records name items by them; descriptions are then compared with
 * those of the ordinary game, and form items with the forms they open. The last test walks one
 * copy of an item through assignment, form change and replacement, each step building on the state
 * left by the one before.
 */
import { expect, test } from "vitest";
import { getEnumValues } from "../../src/core/enumerations";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { BerryType, ModifierTier } from "../../src/core/enums/item";
import { SpeciesId } from "../../src/core/enums/species-id";
import { i18n } from "../../src/core/text/i18n";
import { allSpecies, getCritterSpecies } from "../../src/data/species/all-species";
import { eryouFormItemPool, formChangeItemLabel, tierOfFormChangeItem } from "../../src/eryou/items/form-items";
import {
  assignHeldItem,
  heldItemAvailable,
  heldItemDescription,
  heldItemLabel,
  resolveEryouHeldItem,
} from "../../src/eryou/items/held-items";
import { composeEryouHeldItemId, eryouHeldItemId, parseEryouHeldItemId } from "../../src/eryou/items/ids";
import { eryouDisplayFormOf, formChangeItemOptionsFor, isEryouFormChangeActive } from "../../src/eryou/items/tickets";
import { getOrCreateProgress } from "../../src/eryou/roster/progress";
import type { EryouData } from "../../src/eryou/save/eryou-data";
import { newAccount } from "./fixtures";

const { SHELLIP, TOVEL } = SpeciesId;
const GLASSES = "eryou_form_black_glasses";
let data: EryouData;
newAccount((given) => (data = given));

// Arguments are a JSON array in URI encoding, so %5B3%5D reads as [3]. An empty list or a broken
// escape gives null but still yields the base id. Without the prefix, a number after the colon is
// taken as the argument, as in BERRY:0, while ABC:def remains one id. Where no base would be left,
// the text is kept: "eryou-item::1" gives ":1".
test.each([
  ["eryou-item:BERRY", "BERRY", null],
  ["eryou-item:BERRY:%5B3%5D", "BERRY", [3]],
  ["eryou-item:X:[]", "X", null],
  ["eryou-item:X:%", "X", null],
  ["eryou-item::1", ":1", null],
  ["eryou-item:", "eryou-item:", null],
  ["BERRY:0", "BERRY", [0]],
  ["ABC:", "ABC:", null],
  ["ABC:def", "ABC:def", null],
])("the id %s", (id, baseId, pregenArgs) => {
  expect(parseEryouHeldItemId(id)).toEqual({ baseId, pregenArgs });
});

test("an item is found again under its id, and nothing else is", () => {
  const berry = composeEryouHeldItemId("BERRY", [BerryType.LUM]);
  // Goes from id to item and back, so both the plain form and the one with arguments must survive
  // the trip unchanged.
  expect(["LEFTOVERS", berry].map((id) => eryouHeldItemId(resolveEryouHeldItem(id)!))).toEqual(["LEFTOVERS", berry]);
  expect(resolveEryouHeldItem("BERRY")).toMatchObject({ berryType: BerryType.SITRUS });
  expect(resolveEryouHeldItem(`eryou-item:${GLASSES}`)).toMatchObject({ id: GLASSES });
  // The first is a name that every plain object inherits, so a careless table lookup would find
  // something. The others have the prefix of form items without a known name behind it.
  const strangers = ["constructor", "eryou_form_1", "eryou_form_"];
  expect(strangers.map((id) => resolveEryouHeldItem(id))).toEqual([null, null, null]);
  // An unknown id is its own label, so a screen has something to show for it.
  expect(strangers.map(heldItemLabel)).toEqual(strangers);
});

test("what works again in each wave is not called used up", () => {
  const [here, elsewhere] = [heldItemDescription("FOCUS_SASH"), resolveEryouHeldItem("FOCUS_SASH")!.getDescription()];
  // Six characters are just enough to hold the closing sentence of either text.
  expect([here, elsewhere].map((text) => text.slice(-6))).toEqual(["每一波一次。", "。用后消失。"]);
});

test.each([
  ["GRIP_CLAW", "打落"],
  ["MINI_BLACK_HOLE", "打落"],
  ["RED_CARD", "下一轮最后"],
])("%s is said to do what it does in squads: %s", (id, effect) => {
  // Both halves are needed: the effect must be in the squad text and missing from the item's own,
  // or the row would prove nothing about the difference.
  const [here, elsewhere] = [heldItemDescription(id), resolveEryouHeldItem(id)!.getDescription()];
  expect([here.includes(effect), elsewhere.includes(effect)]).toEqual([true, false]);
});

test("the master tier has what Chinese calls an evolution stone, and the mushrooms, in English too", async () => {
  const items = getEnumValues(FormChangeItem);
  // Must run while Chinese is still the language, because the pattern reads Chinese labels. The
  // switch to English comes next and shows that the tier does not hang on the displayed name. The
  // following test gets Chinese back from newAccount.
  const masters = items.filter((item) => /进化石|擎岳菇/.test(formChangeItemLabel(item)));
  await i18n.changeLanguage("en");
  expect(items.filter((item) => tierOfFormChangeItem(item) === ModifierTier.MASTER)).toEqual(masters);
  const pool = eryouFormItemPool(ModifierTier.MASTER).map(({ item }) => item);
  // The pool offers items that some form change asks for, so these three have the tier but can't
  // be drawn.
  expect(masters.filter((item) => !pool.includes(item))).toEqual([
    FormChangeItem.GRIM_HEART,
    // No form change asks for it.
    FormChangeItem.WINGED_HEART,
    FormChangeItem.CHORUS_HEART,
  ]);
});

test("every form that an item opens has a Chinese name, and holds while the item is carried", () => {
  const options = allSpecies.flatMap(formChangeItemOptionsFor);
  // Keeps the two empty lists below from passing just because hardly any options were found.
  expect(options.length).toBeGreaterThan(150);
  expect(options.map(({ target }) => target.name).filter((name) => !/\p{Script=Han}/u.test(name))).toEqual([]);
  const lost = options.filter(({ source, target }) => {
    // Writes the form and the assignment straight into the record, without stocking the item, and
    // overwrites them for the next option of the same species. What is shown must then be exactly
    // the option's target.
    getOrCreateProgress(data, target.speciesId).selectedFormKey = target.formKey;
    data.heldItemAssignments[target.speciesId] = source.id;
    return eryouDisplayFormOf(target.speciesId, getCritterSpecies(target.speciesId)!)?.name !== target.name;
  });
  expect(lost).toEqual([]);
});

test("a plate names only those who may fight", () => {
  const plate = heldItemDescription("eryou_form_stone_plate");
  const names = [SpeciesId.SPANDREL, SpeciesId.OSTRUGAN, SpeciesId.VEYRITH].map((id) => getCritterSpecies(id)!.name);
  // The plate suits all three by the choice of names here, but its text may list the first alone.
  expect(names.filter((name) => plate.includes(name))).toEqual([names[0]]);
});

test("a form goes with the item that backs it, which is then free for another line", () => {
  // One copy of each, so a second wearer can be refused for want of stock.
  data.heldItems = { [GLASSES]: 1, LEFTOVERS: 1 };
  const progress = getOrCreateProgress(data, SHELLIP);
  expect(assignHeldItem(data, SHELLIP, null).message).toBe("这只灵兽没有携带持有物");
  expect(assignHeldItem(data, SHELLIP, GLASSES).message).toBe("已携带 午夜墨镜");
  // This form is backed by the glasses already worn. Wearing them again changes nothing, and the
  // other species can't have them while they are out.
  progress.selectedFormKey = "mojing";
  expect(assignHeldItem(data, SHELLIP, GLASSES).message).toBe("已经携带了 午夜墨镜");
  expect(assignHeldItem(data, TOVEL, GLASSES).message).toBe("午夜墨镜 已全部分给其他灵兽了");
  // Works on a copy in which another member of the line is selected, so the form no longer applies
  // while the real record stays ready for the next steps.
  expect(
    isEryouFormChangeActive({ ...data, critter: { [SHELLIP]: { ...progress, selectedForm: TOVEL } } }, SHELLIP),
  ).toBe(false);

  expect(assignHeldItem(data, SHELLIP, "LEFTOVERS").message).toMatch(/^已携带 .+（变身形态已恢复原形）$/);
  // Replacing the item undoes the form and returns the glasses to stock in the same step;
  // otherwise the form would stay without its backing.
  expect([progress.selectedFormKey, heldItemAvailable(data, GLASSES)]).toEqual([undefined, 1]);
  expect(assignHeldItem(data, SHELLIP, null).message).toBe("已卸下持有物");
});
