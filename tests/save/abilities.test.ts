import { expect, test } from "vitest";
import { AbilityId } from "../../src/core/enums/ability-id";
import { Stat } from "../../src/core/enums/creature";
import { Page } from "./page";

const page = new Page();

test.each([
  ["stays with a creature that stays on the field", 0, true],
  ["leaves one for which the new battle has no place", 1, false],
])("after a reload, an ability that turns the stats over %s", async (_, slot, stays) => {
  await page.begin(1);
  const member = () => page.scene.getPlayerParty()[slot]!;
  const state = () => [member().getAbility().id, [...member().stats]];
  const own = state();
  page.scene.field.add(member());
  member().forcedAbility = AbilityId.FANZHUAN;
  member().calculateStats();
  const flipped = state();
  expect(flipped[1]).not.toEqual(own[1]);
  await page.scene.gameData.saveAll({ skipAccountCheck: true });
  await page.open();
  page.choose("menu:continue");
  await page.playUntil(() => page.scene.currentPhase?.phaseName === "CheckSwitchPhase");
  expect(state()).toEqual(stays ? flipped : own);
});

test("after a reload, the enemies' abilities greet also one who has nobody to change with", async () => {
  await page.begin(1);
  const { party, gameData } = page.scene;
  party.splice(1).forEach((member) => member.destroy());
  page.scene.getEnemyParty().forEach((enemy) => (enemy.customCritterData.ability = AbilityId.INTIMIDATE));
  await gameData.saveAll({ skipAccountCheck: true });
  await page.open();
  page.choose("menu:continue");
  await page.playUntil(() => page.shows("COMMAND"));
  expect(page.scene.party[0]!.getStatStage(Stat.ATK)).toBe(-1);
});
