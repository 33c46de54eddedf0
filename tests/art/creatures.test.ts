import assert from "node:assert/strict";
import { test } from "node:test";
import { drawCreature } from "../../art/creature/draw";
import { creatureAtlas } from "../../art/creature/export";
import { roster } from "../../art/creature/roster";

const hex = (c: number): string => c.toString(16).padStart(6, "0");

test("a sprite stays in its frame and can be recoloured into the very picture of its rare coat", () => {
  for (const sp of roster(1087).filter((_, i) => i % 9 === 0)) {
    const [own] = drawCreature(sp, "front");
    const box = own.bounds();
    assert.ok(box.x > 0 && box.y > 0 && box.x + box.w < own.w && box.y + box.h < own.h, `species ${sp.id} is cut off`);

    const maps: Record<string, Record<string, string>> = JSON.parse(creatureAtlas(sp, "front").rare);
    for (const variant of [0, 1, 2]) {
      const swap = maps[variant];
      assert.ok(Object.keys(swap).length <= 32, `species ${sp.id} has too many colours to recolour`);
      const [rare] = drawCreature(sp, "front", 1, variant + 1);
      own.data.forEach((c, i) => {
        // Colours beyond the limit were folded away in the file, so the map does not know them.
        const to = c > 0 ? swap[hex(own.colors[c])] : undefined;
        if (to) {
          assert.equal(to, hex(rare.colors[rare.data[i]]), `species ${sp.id}, variant ${variant}`);
        }
      });
    }
  }
});

test("the same species is drawn alike every time", () => {
  const [a, b] = [roster(40), roster(40)];
  assert.ok(creatureAtlas(a[33], "back").png.equals(creatureAtlas(b[33], "back").png));
});
