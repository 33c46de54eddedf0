/*
 * Plays the three ways past a guarded item: beating the guard, stealing, and walking on. The item
 * is drawn when the encounter is met and kept in its `misc`, so the tests compare the later offers
 * with it.
 */
import { expect, test } from "vitest";
import { ModifierTier } from "../../../src/core/enums/item";
import type { ModifierTypeOption } from "../../../src/items/rolls/pools";
import { meet, type Meeting } from "../../headless/meet";

/**
 * `misc` has no type of its own, so the cast names the one field needed here.
 */
const treasureOf = ({ encounter }: Meeting) => (encounter.misc as { treasure: ModifierTypeOption }).treasure.type;

test("the guard that was shown fights as a boss with one stat raised, and leaves its item", async () => {
  const guarded = await meet("FIGHT_OR_FLIGHT", { wave: 39 });
  expect(treasureOf(guarded).tier).toBe(ModifierTier.GREAT);
  await guarded.choose(1);
  const guard = guarded.scene.getEnemyCritter()!;
  expect(guard.name).toBe(guarded.encounter.dialogueTokens.enemyCritter);
  expect(guard.isBoss()).toBe(true);
  // One of the first four stat stages must stand at 2, whichever it is.
  expect(guard.getStatStages().slice(0, 4)).toContain(2);
  await guarded.win();
  expect(guarded.offers).toEqual([treasureOf(guarded).id]);
});

test("a thief gets the item and experience without a battle", async () => {
  const guarded = await meet("FIGHT_OR_FLIGHT", {
    wave: 41,
    party: [
      ["SHELLIP", 20],
      ["SOOTKIN", 20, { moves: ["TACKLE", "THIEF"] }],
    ],
  });
  // Two waves later than in the first test, the item is already a tier higher.
  expect(treasureOf(guarded).tier).toBe(ModifierTier.ULTRA);
  const before = guarded.party.map(({ exp }) => exp);
  await guarded.choose(2);
  await guarded.playUntil("MODIFIER_SELECT");
  expect(guarded.texts).toContainEqual(expect.stringMatching(/^Sootkin .* uses Pilfer/));
  expect(guarded.offers).toEqual([treasureOf(guarded).id]);
  // Only the thief gains experience; the member who stood by gets none.
  expect(guarded.party.map(({ exp }, i) => exp > before[i]!)).toEqual([false, true]);
});

test("a thief who has fainted is no help, and walking on leads to the shop alone", async () => {
  const guarded = await meet("FIGHT_OR_FLIGHT", {
    party: [
      ["SHELLIP", 30],
      ["SOOTKIN", 30, { moves: ["THIEF"], hp: 0 }],
    ],
  });
  expect(guarded.openOptions).toEqual([1, 3]);
  await guarded.choose(3);
  expect(guarded.offers).toEqual([]);
});
