import { expect, test } from "vitest";
import { activateConstellation, resetConstellation, saveAwakeningChange } from "../../src/constellations/awakening";
import { constellationBaseStatBonus, constellationTypeMultiplier } from "../../src/constellations/generic-nodes";
import { applyGainMultiplier, partyConstellationGainMultiplier } from "../../src/constellations/party-gains";
import { migrateGenericExclusiveConstellations } from "../../src/constellations/refunds";
import { CritterType } from "../../src/core/enums/creature";
import { SpeciesId } from "../../src/core/enums/species-id";
import { fight } from "../headless/fight";

const { WIMBLE, NIVVO } = SpeciesId;

async function withStones(juexingStoneCount: number) {
  const { scene } = await fight({ mine: [["WIMBLE", 5]], foes: [["WIMBLE", 5]], lit: { NIVVO: 5 } });
  return Object.assign(scene.gameData.ptSoudacheData!, { juexingStoneCount });
}

test("six generic nodes cost 33 stones, do what was chosen, and are refunded in full", async () => {
  const data = await withStones(33);
  expect(() => activateConstellation(data, WIMBLE)).toThrow("star 1");
  ["atk", "atk", CritterType.NORMAL, "money", "spd"].forEach((choice) => activateConstellation(data, WIMBLE, choice));
  expect(constellationBaseStatBonus(WIMBLE, data)).toEqual([0, 35, 0, 0, 0, 25]);
  activateConstellation(data, WIMBLE);
  expect(constellationBaseStatBonus(WIMBLE, data)).toEqual([0, 70, 0, 0, 0, 50]);
  expect(constellationTypeMultiplier(CritterType.NORMAL, WIMBLE, data)).toBe(1.2);
  const gain = partyConstellationGainMultiplier("money", [WIMBLE, WIMBLE], data);
  expect([100, 7, 10].map((amount) => applyGainMultiplier(amount, gain))).toEqual([115, 8, 11]);
  expect([data.juexingStoneCount, resetConstellation(data, WIMBLE)]).toEqual([0, 33]);
});

test("a change that can't be saved is taken back, and none begins meanwhile", async () => {
  const data = await withStones(0);
  const steps: string[] = [];
  const change = () =>
    saveAwakeningChange(
      data,
      () => steps.push("apply"),
      () => steps.push("rollback"),
      async () => !steps.push("save"),
    );
  const [first, second] = await Promise.allSettled([change(), change()]);
  expect([first.status, second.status, ...steps]).toEqual([
    "rejected",
    "rejected",
    "apply",
    "save",
    "rollback",
    "save",
  ]);
});

test("a series' node that was lit as a generic one goes out with those behind it", async () => {
  const data = await withStones(0);
  data.constellationModes[NIVVO] = { 3: "generic" };
  expect(migrateGenericExclusiveConstellations(data)).toEqual([
    { rootSpeciesId: NIVVO, keptLevel: 2, refundedStones: 18 },
  ]);
});
