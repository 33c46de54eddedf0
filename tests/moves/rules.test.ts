import { expect, test, vi } from "vitest";
import { ask } from "../../src/battle/moments";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { CritterType, Stat } from "../../src/core/enums/creature";
import { MoveResult, MoveTarget } from "../../src/core/enums/move";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { globalScene } from "../../src/core/global-scene";
import type { EnemyCritter } from "../../src/field/enemy-critter";
import type { PlayerCritter } from "../../src/field/player-critter";
import { allMoves } from "../../src/moves/all-moves";
import { act } from "../../src/moves/apply";
import { getMoveTargets } from "../../src/moves/targets";
import { meet, queuedPhases, sendOut, setUpBattle } from "../field/stage";
import { CritterMove } from "../../src/field/critter-move";
import { MoveUse } from "../../src/moves/move-use";

async function faceOff(double = false, mode = GameModes.CLASSIC): Promise<[PlayerCritter, EnemyCritter]> {
  const scene = await setUpBattle(11, mode);
  scene.currentBattle!.double = double;
  const [user] = Array.from({ length: mode === GameModes.ERYOU ? 4 : 2 }, () => sendOut(scene, SpeciesId.SHELLIP, 50));
  const [target] = Array.from({ length: 2 }, () => meet(scene, SpeciesId.TATTLET, 50));
  return [user!, target!];
}

function getPower(id: MoveId, user: PlayerCritter, target: EnemyCritter): number {
  const move = allMoves[id]!;
  return ask("ownPower", { user, target, move }, move.power);
}

function useEffects(id: MoveId, user: PlayerCritter, target: EnemyCritter): void {
  const use = new MoveUse(user, new CritterMove(id), [target.getBattlerIndex()], "commanded");
  for (const attr of use.move.getAttrs("MoveEffectAttr")) {
    act(attr, { use, user, target, move: use.move });
  }
}

test("who a move can be aimed at", async () => {
  const [user] = await faceOff(true);
  expect(getMoveTargets(user, MoveId.TACKLE)).toEqual({ targets: [4, 5, 1], multiple: false });
  expect(getMoveTargets(user, MoveId.SURF)).toEqual({ targets: [4, 5, 1], multiple: true });
  expect(getMoveTargets(user, MoveId.TACKLE, MoveTarget.ALL)).toEqual({ targets: [0, 1, 4, 5], multiple: true });
});

test("a move whose reach depends on its targets does not turn on its user when none is left", async () => {
  const [user, target] = await faceOff();
  target.hp = 0;
  expect(getMoveTargets(user, MoveId.EXPANDING_FORCE).targets).toEqual([]);
});

test.each([CritterType.DARK, CritterType.WATER])("goggles keep powder from type %i", async (type) => {
  const [user, target] = await faceOff();
  const isImmune = (): boolean => allMoves[MoveId.SPORE]!.isTypeImmune(user, target, type);
  expect(isImmune()).toBe(false);
  vi.spyOn(target, "hasActiveSafetyGoggles").mockReturnValue(true);
  expect(isImmune()).toBe(true);
});

test("in an Eryou run a creature may strengthen a friend instead of itself", async () => {
  const [user] = await faceOff(true, GameModes.ERYOU);
  const [friend] = user.getAllies();
  expect(getMoveTargets(friend!, MoveId.SWORDS_DANCE)).toEqual({ targets: [1, 0, 2, 3], multiple: false });
});

test("two to five strikes, mostly two or three", async () => {
  const [user] = await faceOff();
  const move = allMoves[MoveId.SEED_VOLLEY]!;
  const roll = vi.spyOn(user, "randSeedInt");
  const strikes = Array.from({ length: 20 }, (_, drawn) => {
    roll.mockReturnValueOnce(drawn);
    return move.getAttrs("MultiHitAttr")[0]!.getHitCount({ user, move });
  });
  expect(strikes.join("")).toBe("55544433333332222222");
});

test("ten strikes that each have to hit are worth less than six", () => {
  const [strikes] = allMoves[MoveId.POPULATION_BOMB]!.getAttrs("MultiHitAttr");
  expect(strikes!.calculateExpectedHitCount(allMoves[MoveId.POPULATION_BOMB]!)).toBeCloseTo(5.862, 3);
});

test("an effect is drawn for only when its outcome is open", async () => {
  const [user, target] = await faceOff();
  const roll = vi.spyOn(user, "randSeedInt").mockReturnValue(99);
  useEffects(MoveId.NUZZLE, user, target);
  expect(roll).not.toHaveBeenCalled();
  useEffects(MoveId.FLAMETHROWER, user, target);
  expect(roll).toHaveBeenCalledExactlyOnceWith(100);
});

test.each([
  [1, 3],
  [2, 9],
  [3, 27],
])("after %i protections in a row the next one works once in %i", async (streak, odds) => {
  const [user, target] = await faceOff();
  const protect = allMoves[MoveId.PROTECT]!;
  for (let i = 0; i < streak; i++) {
    user.pushMoveHistory({ move: MoveId.PROTECT, targets: [0], result: MoveResult.SUCCESS });
  }
  const roll = vi.spyOn(user, "randSeedInt").mockReturnValue(1);
  expect(protect.applyConditions(user, target)).toBe(false);
  expect(roll).toHaveBeenCalledExactlyOnceWith(odds);
});

test("some moves draw their power from the two who meet", async () => {
  const [user, target] = await faceOff();
  const stats = (spd: number) => (stat: number) => (stat === Stat.SPD ? spd : 100);
  vi.spyOn(user, "getEffectiveStat").mockImplementation(stats(200));
  vi.spyOn(target, "getEffectiveStat").mockImplementation(stats(100));
  expect(getPower(MoveId.COUNTERSPIN, user, target)).toBe(13);
  expect(getPower(MoveId.RACING_ORB, user, target)).toBe(80);

  target.hp = Math.floor(target.getMaxHp() / 3);
  expect(getPower(MoveId.BRINE, user, target)).toBe(140);
});

test("a move changes stats, types and what binds a creature", async () => {
  const [user, target] = await faceOff();
  useEffects(MoveId.SWORDS_DANCE, user, target);
  expect(queuedPhases(globalScene)).toEqual(["StatStageChangePhase"]);
  useEffects(MoveId.SOAK, user, target);
  expect(target.getTypes()).toEqual([CritterType.WATER]);
  useEffects(MoveId.BLOCK, user, target);
  expect(target.getTag(BattlerTagType.TRAPPED)).toBeDefined();
});
