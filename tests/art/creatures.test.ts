import { expect, test } from "vitest";
import { CAST } from "../../art/creature/cast/index";
import { drawCreature } from "../../art/creature/draw";
import { creatureAtlas } from "../../art/creature/export";

const hex = (c: number): string => c.toString(16).padStart(6, "0");
const some = [...CAST.values()].filter((_, i) => i % 45 === 0);

test("a sprite is whole and its rare colours are those of the rare coat", () => {
  for (const sp of some) {
    const [own] = drawCreature(sp, "front");
    const box = own.bounds();
    expect(box.x > 0 && box.y > 0 && box.x + box.w < own.w && box.y + box.h < own.h, `${sp.id} is cut off`).toBe(true);

    const maps: Record<string, Record<string, string>> = JSON.parse(creatureAtlas(sp, "front").rare);
    for (const variant of [0, 1, 2]) {
      const swap = maps[variant]!;
      expect(Object.keys(swap).length, `colours of ${sp.id}`).toBeLessThanOrEqual(32);
      const [rare] = drawCreature(sp, "front", 1, variant + 1);
      // Colours beyond the limit were folded away in the file, so the map does not know them.
      const wrong = own.data.findIndex((c, i) => {
        const to = c > 0 ? swap[hex(own.colors[c]!)] : undefined;
        return to !== undefined && to !== hex(rare.colors[rare.data[i]!]!);
      });
      expect(wrong, `${sp.id} in coat ${variant}`).toBe(-1);
    }
  }
});

test("the same species is drawn alike every time", () => {
  const sp = CAST.get(33)!;
  expect(creatureAtlas(sp, "back").png.equals(creatureAtlas(sp, "back").png)).toBe(true);
});
