/*
 * Forces an ability on a party member, saves, opens the page again and compares ability and stats
 * once the run goes on.
 */
import { expect, test } from "vitest";
import { AbilityId } from "../../src/core/enums/ability-id";
import { Page } from "./page";

const page = new Page();

test.each([
  ["stays with a creature that stays on the field", 0, true],
  ["leaves one for which the new battle has no place", 1, false],
])("after a reload, an ability that turns the stats over %s", async (_, slot, stays) => {
  await page.begin(1);
  const member = () => page.scene.getPlayerParty()[slot]!;
  // The stats are copied and the member is looked up anew at each call, so an earlier state can't
  // change along with a later one.
  const state = () => [member().getAbility().id, [...member().stats]];
  const own = state();
  page.scene.field.add(member());
  member().forcedAbility = AbilityId.FANZHUAN;
  member().calculateStats();
  const flipped = state();
  // Without a difference here, the last comparison would prove nothing.
  expect(flipped[1]).not.toEqual(own[1]);
  await page.scene.gameData.saveAll({ skipAccountCheck: true });
  await page.open();
  page.choose("menu:continue");
  await page.playUntil(() => page.scene.currentPhase?.phaseName === "CheckSwitchPhase");
  expect(state()).toEqual(stays ? flipped : own);
});
