import { expect, test } from "vitest";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { initBattleWithEnemyConfig } from "../../src/encounters/battle/set-up";
import { loadTalents } from "../../src/talents/initialize";
import { restoreSuperBackpack } from "../../src/talents/save-data";
import { madeUp } from "../encounters/made-up";
import type { Fighter } from "../headless/fight";
import { meet } from "../headless/meet";

test.each([0, 1])("whoever evolves by a candy from the backpack does what it is told then (slot %i)", async (slot) => {
  const wimble = { species: getCritterSpecies(SpeciesId.WIMBLE)! };
  const onOptionPhase = () => initBattleWithEnemyConfig({ doubleBattle: true, critterConfigs: [wimble, wimble] });
  const fighter: Fighter = ["SHELLIP", 40, { moves: ["SPLASH"] }];
  const meeting = await meet(madeUp({ onOptionPhase }), { party: [fighter, fighter] });
  await loadTalents();
  restoreSuperBackpack({ isActive: true, items: [{ modifierTypeId: "RARE_CANDY", id: "", generatedTurn: 1 }] });
  const fight = (): Promise<void> => meeting.press("ACTION").then(() => meeting.press("ACTION"));
  await meeting.choose(1);
  await fight();
  await meeting.scene.ui.setMode(UiMode.SUPER_BACKPACK);
  await meeting.press("ACTION");
  await meeting.pick(slot);
  for (let asked = slot; asked < 2; asked++) {
    await fight();
  }
  const acts = meeting.texts.filter((text) => text.endsWith("Splash!")).sort();
  expect(acts).toEqual(["Shellip used\nSplash!", "Skiffel used\nSplash!"]);
});
