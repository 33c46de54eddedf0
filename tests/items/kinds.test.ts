/*
 * Puts each item kind from makeAllKinds through three checks: its texts resolve in both languages,
 * its icon is among the item frames, and its lasting modifier comes back equal from save JSON. For
 * the texts, the translation function is swapped for one that reads the locale files and gathers
 * faults, so the kinds must be made after the swap. Each test gets a fresh scene, and spies are
 * undone afterwards.
 */
import { readFileSync } from "node:fs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { itemIcons } from "../../art/ui/item-icons";
import type { BattleScene } from "../../src/battle/battle-scene";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { i18n } from "../../src/core/text/i18n";
import { fileOf } from "../../src/core/text/namespaces";
import { PersistentModifier } from "../../src/items/modifier";
import { ModifierData } from "../../src/save/records/modifier-data";
import { sendOut, setUpBattle } from "../field/stage";
import { makeAllKinds } from "./all-kinds";

let scene: BattleScene;

beforeEach(async () => {
  scene = await setUpBattle();
});
afterEach(() => vi.restoreAllMocks());

/** Lets the game read from the files of one language, and gathers what isn't there or can't be filled in. */
function read(language: string): string[] {
  const faults: string[] = [];
  const files = new Map<string, object>();
  const look = (key: string, values: Record<string, unknown> = {}): string => {
    const [namespace, path] = key.split(":") as [string, string];
    // Each namespace is parsed once per call of read; later keys find it in the map.
    const file =
      files.get(namespace) ?? JSON.parse(readFileSync(`locales/${language}/${fileOf(namespace)}.json`, "utf8"));
    files.set(namespace, file);
    // A missing step makes the rest of the walk undefined instead of throwing, so it ends up as a
    // fault.
    const text: unknown = path.split(".").reduce<Record<string, never> | undefined>((node, part) => node?.[part], file);
    // Every {{name}} in a text needs a value. A key that leads to no string counts itself as the
    // blank, so it is reported too.
    const blanks = typeof text === "string" ? [...text.matchAll(/{{(\w+)}}/g)].map(([, name]) => name!) : [key];
    faults.push(...blanks.filter((name) => values[name] === undefined).map((name) => `${key} ${name}`));
    return String(text);
  };
  vi.spyOn(i18n, "t").mockImplementation(look as never);
  return faults;
}

test.each(["en", "zh-CN"])("every item has its words in %s", (language) => {
  const faults = read(language);
  const names = makeAllKinds().map((kind) => {
    kind.getDescription();
    return kind.name;
  });
  expect(faults).toEqual([]);
  // An empty list would pass the check above.
  expect(names.length).toBeGreaterThan(700);
});

test("every item has a picture", () => {
  const frames = itemIcons();
  expect(
    makeAllKinds()
      .map(({ iconImage }) => iconImage)
      .filter((icon) => !(icon in frames)),
  ).toEqual([]);
});

test("every item that stays comes back from a save as it was", () => {
  const holder = sendOut(scene, SpeciesId.WIMBLE, 20, MoveId.TACKLE);
  holder.ivs.fill(31);
  const items = makeAllKinds()
    .filter(({ id }) => id !== "DNA_SPLICERS")
    .map((kind) => kind.newModifier(holder))
    .filter((item) => item instanceof PersistentModifier);
  // The constructor is compared too, since two classes with equal fields give the same JSON.
  const describe = (item: PersistentModifier | null): unknown[] => [item?.constructor, JSON.stringify(item)];
  for (const [i, item] of items.entries()) {
    item.type.setTier(i % 5);
    const saved = JSON.parse(JSON.stringify(new ModifierData(item, true)));
    expect(describe(new ModifierData(saved, true).toModifier())).toEqual(describe(item));
  }
  expect(items.length).toBeGreaterThan(300);
});
