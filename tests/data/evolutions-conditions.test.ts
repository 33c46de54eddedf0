import { beforeEach, expect, test } from "vitest";
import { MoveId } from "../../src/core/enums/move-id";
import { TimeOfDay } from "../../src/core/enums/world";
import {
  HollickEvolutionCondition,
  LorritEvolutionCondition,
  NimbrelEvolutionCondition,
  type SpeciesEvolutionCondition,
  TimeOfDayEvolutionCondition,
  TreasureEvolutionCondition,
  yuanguiEvolutionCondition,
} from "../../src/data/evolutions/conditions";
import { setScene } from "./scene";

beforeEach(() => setScene());

/**
 * The cast lets an incomplete critter through the type check; a field the case leaves out reads as
 * undefined.
 */
const holds = (condition: SpeciesEvolutionCondition, critter: object = {}): boolean =>
  condition.predicate(critter as never);

test("an apprentice becomes what it practised first", () => {
  const moveset = [MoveId.TACKLE, MoveId.MACH_PUNCH, MoveId.LOW_SWEEP].map((moveId) => ({ moveId }));
  const trades = [MoveId.LOW_SWEEP, MoveId.MACH_PUNCH, MoveId.RAPID_SPIN];
  // The order of the moveset decides: LOW_SWEEP is known as well, but MACH_PUNCH stands before it,
  // and TACKLE is no trade and is passed over.
  expect(trades.map((move) => holds(new HollickEvolutionCondition(move), { moveset }))).toEqual([false, true, false]);
});

test("one in four is rare, and stays so", () => {
  const rare = (id: number): boolean => holds(new LorritEvolutionCondition(), { id });
  const ids = Array.from({ length: 400 }, (_, id) => id);
  // One decimal place allows a difference below 0.05, so more than 80 and fewer than 120 of the
  // 400 ids must be rare.
  expect(ids.filter(rare).length / 400).toBeCloseTo(0.25, 1);
  // Each call builds a new condition, so the answer may depend only on the id.
  expect(ids.map(rare)).toEqual(ids.map(rare));
});

test.each([
  [false, 1, 1, true, true],
  [true, 1, 1, false, false],
  [false, 1, 0, true, false],
])(
  "in a full party (%s) with %i balls and %i of the best, room is %s and %s",
  (isFull, balls, best, nimbrel, yuangui) => {
    setScene({ isPartyFull: () => isFull, snareballCounts: { 0: balls, 4: best } });
    expect([new NimbrelEvolutionCondition(), new yuanguiEvolutionCondition()].map((c) => holds(c))).toEqual([
      nimbrel,
      yuangui,
    ]);
  },
);

// Ten is the goal. A stack of one lifts 9 to it, yet a stack of five does not lift 8, so stacks do
// not add up one by one. The last item belongs to critter 2 and does not help critter 1.
test.each([
  [10, {}, true],
  [8, { MoneyMultiplierModifier: [{ stackCount: 5 }] }, false],
  [9, { MoneyMultiplierModifier: [{ stackCount: 1 }] }, true],
  [9, { DamageMoneyRewardModifier: [{ critterId: 2 }] }, false],
])("%i coins and the items %o make a treasure: %s", (evoCounter, items: Record<string, object[]>, isEnough) => {
  setScene({ getModifiers: (name: string) => items[name] ?? [] });
  expect(holds(new TreasureEvolutionCondition(), { id: 1, evoCounter })).toBe(isEnough);
});

test("dawn belongs to the day and dusk to the night", () => {
  const answers = [TimeOfDay.DAWN, TimeOfDay.DAY, TimeOfDay.DUSK, TimeOfDay.NIGHT].map((time) => {
    setScene({ arena: { getTimeOfDay: () => time } });
    return holds(new TimeOfDayEvolutionCondition("day"));
  });
  expect(answers).toEqual([true, true, false, false]);
});
