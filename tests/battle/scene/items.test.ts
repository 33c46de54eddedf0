import { expect, test } from "vitest";
import type { BattleScene } from "../../../src/battle/battle-scene";
import { GameModes } from "../../../src/core/enums/run";
import { SpeciesId } from "../../../src/core/enums/species-id";
import type { Critter } from "../../../src/field/critter";
import { addHeldItem, makeHeldItem } from "../../../src/items/give";
import { type CritterHeldItemModifier, getTransferableItems } from "../../../src/items/held-item";
import { meet, queuedPhases, sendOut, setUpBattle } from "../../field/stage";
import { fight, use, wait } from "../../headless/fight";

/** Four of them are all that one can hold. */
function giveLeftovers(holder: Critter, count: number): CritterHeldItemModifier {
  Array.from({ length: count }, () => addHeldItem(holder, "LEFTOVERS"));
  return holder.getHeldItems()[0]!;
}

const stacksOf = (holder: Critter): number[] => holder.getHeldItems().map(({ stackCount }) => stackCount);

async function meetEachOther(mode = GameModes.CLASSIC): Promise<[BattleScene, Critter, Critter]> {
  const scene = await setUpBattle(11, mode);
  return [scene, sendOut(scene, SpeciesId.HEDLIN, 50), meet(scene, SpeciesId.SHELLIP, 50)];
}

// oxfmt-ignore
test.each([
  ["a part of a stack",         GameModes.CLASSIC, 3, 0, true,  [1], [2]],
  ["the last of a stack",       GameModes.CLASSIC, 1, 1, true,  [],  [2]],
  ["as many as there is room",  GameModes.CLASSIC, 3, 3, true,  [2], [4]],
  ["none onto a full stack",    GameModes.CLASSIC, 3, 4, false, [3], [4]],
  ["in squads, they are lost",  GameModes.QORVA,   3, 0, true,  [1], []],
  ["in squads, the last too",   GameModes.QORVA,   2, 0, true,  [],  []],
])("two items are taken from an enemy: %s", async (_, mode, theirs, own, isDone, left, held) => {
  const [scene, critter, enemy] = await meetEachOther(mode);
  const item = giveLeftovers(enemy, theirs);
  giveLeftovers(critter, own);
  expect(scene.canTransferHeldItemModifier(item, critter, 2)).toBe(isDone);
  expect(scene.tryTransferHeldItemModifier(item, critter, { quantity: 2 })).toBe(isDone);
  expect([stacksOf(enemy), stacksOf(critter)]).toEqual([left, held]);
});

test("a called legend's copies don't come along with what it was lent", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50, { items: ["LEFTOVERS"] }]], foes: [["TATTLET", 50]] });
  await battle.turn(use("JIEHU"));
  const [caller, legend] = battle.scene.party;
  battle.scene.tryTransferHeldItemModifier(caller!.getHeldItems()[0]!, legend!);
  expect([stacksOf(caller!), getTransferableItems(legend!)]).toEqual([[1], []]);
});

test("a called legend keeps its copy of the baton when it passes on the rest", async () => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50, { items: ["BATON"] }],
      ["EBBIN", 50],
    ],
    foes: [["TATTLET", 50]],
    double: false,
  });
  await battle.turn(use("JIEHU"));
  await battle.turn(wait(), use("BATON_PASS"));
  expect(battle.scene.party.map((member) => [member.isOnField(), stacksOf(member)])).toEqual([
    [true, [1]],
    [true, []],
  ]);
});

test("for an item too many the player gets another and is told so; an enemy gets nothing", async () => {
  const [scene, critter, enemy] = await meetEachOther();
  [critter, enemy].forEach((holder) => giveLeftovers(holder, 4));
  await scene.addEnemyModifier(makeHeldItem(enemy, "LEFTOVERS")!);
  expect([stacksOf(enemy), queuedPhases(scene)]).toEqual([[4], []]);
  scene.snareballCounts = { 0: 0, 1: 0, 2: 0, 3: 0, 4: 0 };
  scene.addModifier(makeHeldItem(critter, "LEFTOVERS"));
  expect([stacksOf(critter), queuedPhases(scene)]).toEqual([[4], ["MessagePhase"]]);
  expect(Object.values(scene.snareballCounts).some(Boolean)).toBe(true);
});

test("looking over the items heals nobody, and drops those whose holder is gone", async () => {
  const [scene, critter, enemy] = await meetEachOther();
  [critter, enemy].forEach((holder) => giveLeftovers(holder, 1));
  enemy.hp = 37;
  scene.party = [];
  [true, false, false].forEach((side) => scene.updateModifiers(side));
  expect([enemy.hp, scene.modifiers.length, scene.enemyModifiers.length]).toEqual([37, 0, 1]);
});
