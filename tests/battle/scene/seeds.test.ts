import { expect, test } from "vitest";
import { randSeedInt } from "../../../src/core/random";
import { setUpBattle } from "../../field/stage";

const draws = (count: number, draw = randSeedInt): number[] => Array.from({ length: count }, () => draw(1_000_000));

test("draws under an offset repeat, and leave no trace even when they end in an error", async () => {
  const scene = await setUpBattle();
  scene.resetSeed();
  const undisturbed = draws(3);
  scene.resetSeed();
  const inside: number[][] = [];
  const fail = (): never => {
    inside.push(draws(2));
    throw new Error("a fault");
  };
  scene.rngCounter = 7;
  expect(() => scene.executeWithSeedOffset(fail, 5, "other")).toThrow("a fault");
  expect([scene.rngCounter, scene.rngOffset, scene.rngSeedOverride]).toEqual([7, 0, ""]);
  expect(draws(3)).toEqual(undisturbed);
  scene.executeWithSeedOffset(() => inside.push(draws(2)), 5, "other");
  scene.executeWithSeedOffset(() => inside.push(draws(2)), 6, "other");
  expect(inside[1]).toEqual(inside[0]);
  expect(inside[2]).not.toEqual(inside[0]);
});

test("a battle's stream and the shared one leave each other alone, and each turn has its own", async () => {
  let scene = await setUpBattle();
  const own = (range: number): number => scene.randBattleSeedInt(range);
  const [inARow, shared] = [draws(2, own), draws(50)];
  scene.currentBattle!.incrementTurn();
  const nextTurn = draws(2, own);

  scene = await setUpBattle();
  const [first, between, second] = [draws(1, own), draws(50), draws(1, own)];
  expect([[...first, ...second], between]).toEqual([inARow, shared]);
  draws(9, own);
  scene.currentBattle!.incrementTurn();
  expect(draws(2, own)).toEqual(nextTurn);
  expect(nextTurn).not.toEqual(inARow);
});

test("the leaders' waves and the hour of a run come from one draw", async () => {
  const scene = await setUpBattle();
  const offsets = Array.from({ length: 200 }, (_, i) => {
    scene.setSeed(`run ${i}`);
    return `${scene.waveCycleOffset} ${scene.offsetGym}`;
  });
  expect(new Set(offsets)).toEqual(new Set([0, 5, 10, 15, 20, 25, 30, 35].map((hour) => `${hour} ${hour <= 15}`)));
});
