/*
 * Checks that a tooltip opened by hovering over a modifier's icon is hidden again after the
 * modifier bar is updated.
 */
import { expect, test } from "vitest";
import type { PersistentModifier } from "../../src/items/modifier";
import { makeModifierType } from "../../src/items/give";
import { useStandingUi } from "./standing-ui";

const standing = useStandingUi();

test("what an item does isn't told any longer once its icon has gone from under the pointer", () => {
  const { ui, modifierBar } = standing.game.scene;
  const items = [makeModifierType("MAP", [])!.newModifier() as PersistentModifier];
  modifierBar.updateModifiers(items);
  modifierBar.last!.emit("pointerover");
  ui.update();
  expect(ui.tooltipContainer.visible).toBe(true);
  // No pointerout is emitted, so hiding must come from this repeat update or the ui.update() after
  // it.
  modifierBar.updateModifiers(items);
  ui.update();
  expect(ui.tooltipContainer.visible).toBe(false);
});
