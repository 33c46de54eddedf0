/*
 * Finds item classes that have their own apply or answer but that no listener in the battle's
 * moments names. Both sides are gathered by loading whole folders, so a new file takes part
 * without being listed here.
 */
import { expect, test } from "vitest";
import type { Row } from "../../src/battle/moments/kinds";
import { modifierClasses, type ModifierName, PersistentModifier } from "../../src/items/modifier";

/** By file and name. */
const lists = import.meta.glob<Record<string, Record<string, Row>>>("../../src/battle/moments/*.ts", { eager: true });
const effects = import.meta.glob<object>("../../src/items/effects/*.ts", { eager: true });

const WITHOUT_MOMENT: ModifierName[] = [
  // The player switches it on and off.
  "CritterFormChangeItemModifier",
  // Only what extends it is ever there.
  "EnemyDamageMultiplierModifier",
];

test("every lasting item that acts or has a say has a moment", () => {
  // The base methods are the yardstick: an item that still has both neither acts nor answers.
  const { apply, answer } = PersistentModifier.prototype;
  const listed = Object.values(lists)
    .flatMap((file) => Object.values(file))
    .flatMap((list) => Object.values(list))
    .flatMap(({ listeners }) => listeners?.flatMap(({ names }) => names) ?? [])
    .concat(WITHOUT_MOMENT)
    .filter((name): name is ModifierName => modifierClasses.has(name));
  // Object.create gives an instance without running the constructor, so no arguments are needed.
  // Exports without a prototype drop out.
  const items = Object.values(effects)
    .flatMap((file) => Object.values(file))
    .flatMap(({ prototype }: { prototype?: object }) => (prototype ? [Object.create(prototype) as object] : []))
    .filter((item): item is PersistentModifier => item instanceof PersistentModifier)
    .filter((item) => item.apply !== apply || item.answer !== answer);
  const forgotten = items.filter((item) => !listed.some((name) => modifierClasses.is(item, name)));
  expect(forgotten.map((item) => modifierClasses.nameOf(item))).toEqual([]);
  expect(items.length).toBeGreaterThan(50);
});
