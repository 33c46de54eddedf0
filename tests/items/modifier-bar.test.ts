/*
 * Checks how modifiers are sorted, how many icons a bar shows, and what the scene's bar holds
 * while a shop is open. The items are real ones made through makeModifierType, and the bars are
 * either made alone or put in the scene's place.
 */
import { beforeEach, expect, test } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { addHeldItem, makeModifierType } from "../../src/items/give";
import type { PersistentModifier } from "../../src/items/modifier";
import { ModifierBar, modifierSortFunc } from "../../src/items/modifier-bar";
import type { ModifierTypeId } from "../../src/items/modifier-types";
import { sendOut, setUpBattle } from "../field/stage";

let scene: BattleScene;

beforeEach(async () => {
  scene = await setUpBattle();
});

const make = (id: ModifierTypeId): PersistentModifier => makeModifierType(id, [])!.newModifier() as PersistentModifier;

test("the side's own items come first, then those of each creature", () => {
  const [first, second] = [1, 2].map(() => sendOut(scene, SpeciesId.WIMBLE, 20, MoveId.TACKLE));
  // Fixed ids settle the order of the holders: the items of 7 are expected before those of 5, and
  // FOCUS_SASH before SHELL_BELL although it was given later.
  [first!.id, second!.id] = [5, 7];
  scene.modifiers = [make("MAP"), make("AMULET_COIN")];
  addHeldItem(first!, "LEFTOVERS");
  addHeldItem(second!, "SHELL_BELL");
  addHeldItem(second!, "FOCUS_SASH");
  const order = scene.modifiers.toSorted(modifierSortFunc).map(({ type }) => type.id);
  expect(order).toEqual(["MAP", "AMULET_COIN", "FOCUS_SASH", "SHELL_BELL", "LEFTOVERS"]);
});

test("a bar shows two rows, and the rest while it is pointed at", () => {
  const bars = [new ModifierBar(), new ModifierBar(true)];
  const shown: string[] = [];
  // Showing and hiding both leave an entry, so one visit of the pointer to each of two bars makes
  // four.
  Object.assign(scene.ui, { showTooltip: (title: string) => shown.push(title), hideTooltip: () => shown.push("") });
  for (const bar of bars) {
    bar.updateModifiers(Array.from({ length: 25 }, () => make("MAP")));
    const countVisible = (): number => bar.count("visible", true);
    // Of 25 items, the last has no icon in the bar until the pointer comes; afterwards it stays
    // there, hidden, which is why icons[24] can be read below.
    expect([bar.length, countVisible()]).toEqual([24, 24]);
    bar.last!.emit("pointerover");
    expect(countVisible()).toBe(25);
    bar.last!.emit("pointerout");
    expect(countVisible()).toBe(24);
    const icons = bar.getAll<Phaser.GameObjects.Container>().toReversed();
    // Twelve fit in a row: icon 13 is second in the second row, at 26 and 20, and icon 24 opens
    // the third at 40. The other side's bar runs to the left.
    expect([icons[13]!.x, icons[13]!.y, icons[24]!.y]).toEqual([bar.player ? 26 : -26, 20, 40]);
  }
  expect(shown).toHaveLength(4);
});

test("what is held stays hidden above a shop's shelves when items change there", () => {
  const holder = sendOut(scene, SpeciesId.WIMBLE, 20, MoveId.TACKLE);
  scene.modifiers = [make("MAP")];
  addHeldItem(holder, "LEFTOVERS");
  // The font of its count is not loaded here.
  scene.modifiers[1]!.getIcon = () => make("MAP").getIcon();
  const { modifierBar } = scene;
  scene.modifierBar = new ModifierBar();
  const countAfter = (change: () => unknown): number => {
    change();
    return scene.modifierBar.length;
  };
  const changeItems = (): void => scene.updateModifiers();
  const counts = [
    changeItems,
    () => scene.showShopOverlay(0),
    changeItems,
    () => scene.hideShopOverlay(0),
    changeItems,
  ].map(countAfter);
  Object.assign(scene, { modifierBar });
  // Both items show at first; the overlay leaves only MAP, an update meanwhile must not bring
  // LEFTOVERS back, and hiding the overlay does.
  expect(counts).toEqual([2, 1, 1, 2, 2]);
});
