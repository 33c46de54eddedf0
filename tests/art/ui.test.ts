import { expect, test } from "vitest";
import type { Made } from "../../art/assets";
import { itemIcons } from "../../art/ui/item-icons";
import { paths, routes } from "../../art/ui/routes";
import { typeIcons } from "../../art/ui/types";
import { CritterType } from "../../src/core/enums/creature";
import { EvolutionItem } from "../../src/core/enums/evolution-item";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { AttackTypeBoosterItem, BerryType } from "../../src/core/enums/item";

const names = (enumeration: Readonly<Record<string, string | number>>): string[] =>
  Object.keys(enumeration)
    .filter((name) => Number.isNaN(Number(name)) && name !== "NONE")
    .map((name) => name.toLowerCase());

async function make(path: string): Promise<Made> {
  for (const [pattern, route] of routes) {
    const found = pattern.exec(path);
    const made = found && (await route(...found.slice(1)));
    if (made) {
      return made;
    }
  }
  return undefined;
}

test("every item and type that the game can name has its picture", () => {
  const icons = itemIcons();
  const wanted = [
    ...names(EvolutionItem),
    ...names(FormChangeItem),
    ...names(AttackTypeBoosterItem),
    ...names(BerryType).map((name) => `${name}_berry`),
    ...names(CritterType).flatMap((type) => [`tm_${type}`, `${type}_lucara_shard`]),
  ];
  expect(wanted.filter((name) => !icons[name])).toEqual([]);
  const types = typeIcons();
  expect(names(CritterType).filter((type) => !types[type])).toEqual([]);
});

test("every listed file is made, and every frame lies within its picture", async () => {
  const wrong: string[] = [];
  for (const path of paths()) {
    const made = await make(path);
    if (!made) {
      wrong.push(path);
    } else if (path.endsWith(".json")) {
      const sheet = (await make(path.replace(".json", ".png"))) as Buffer;
      const [width, height] = [sheet.readUInt32BE(16), sheet.readUInt32BE(20)];
      const { frames } = JSON.parse(made as string) as {
        frames: Record<string, { frame: { x: number; y: number; w: number; h: number } }>;
      };
      for (const [name, { frame }] of Object.entries(frames)) {
        if (frame.x + frame.w > width || frame.y + frame.h > height) {
          wrong.push(`${path}: ${name}`);
        }
      }
    }
  }
  expect(wrong).toEqual([]);
});
