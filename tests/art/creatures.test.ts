import { expect, test } from "vitest";
import { FEMALES } from "../../art/creature/cast/females";
import { formsOf, withForm } from "../../art/creature/cast/forms";
import { CAST } from "../../art/creature/cast/index";
import { drawCreature, frame, ON_EYES, sculpt } from "../../art/creature/draw";
import { creatureAtlas } from "../../art/creature/export";
import { BODIES, PLANS } from "../../art/creature/bodies/index";
import { FIGURE_TABLES } from "../../art/creature/figures/index";
import { DRAWINGS, gaitOf } from "../../art/creature/idle";
import { SLOT } from "../../art/creature/slots";
import { DRESS } from "../../art/creature/things/index";
import { cameraAxes, render } from "../../art/render";
import { Ink } from "../../art/sculpt";
import { dot } from "../../art/vec";
import { CritterType } from "../../src/core/enums/creature";
import type { Species } from "../../art/creature/species";
import { defaultStarterSpecies } from "../../src/data/evolutions/default-starters";
import type { FormRow, SpeciesRow } from "../../src/data/species/row";

const tables = import.meta.glob<Record<string, unknown[][]>>("../../src/data/species/table/*.ts", { eager: true });
const rows = (name: string): unknown[][] =>
  Object.values(tables).flatMap((table) =>
    Object.entries(table).flatMap(([key, all]) => (key.startsWith(name) ? all : [])),
  );

/** Column of a species row that says whether females look different. */
const GENDER_DIFFS = 21;

const hex = (c: number): string => c.toString(16).padStart(6, "0");

test("every creature of the game is drawn, in its types and in all its forms", () => {
  const species = rows("species") as SpeciesRow[];
  expect(species.map(([id]) => id).filter((id) => !CAST.has(id))).toEqual([]);
  const types = ({ types: all }: { types: readonly (string | undefined)[] }) => all.filter(Boolean).join("/");
  const known = (type: CritterType | null): boolean => type !== null && type !== CritterType.STELLAR;
  expect(
    species
      .map(
        ([id, , , first, second]) =>
          [
            id,
            [first, second]
              .filter(known)
              .map((type) => CritterType[type!]!.toLowerCase())
              .join("/"),
          ] as const,
      )
      .filter(([id, own]) => types(CAST.get(id)!) !== own),
  ).toEqual([]);
  const missing = (rows("forms") as FormRow[])
    .map((row) => [row[0], row[17] ?? row[2]] as const)
    .filter(([id, key]) => key && !formsOf(id).includes(key));
  expect(missing).toEqual([]);
  // Words that nobody knows are an error.
  [...CAST.values()].forEach((sp) => formsOf(sp.id).forEach((form) => withForm(sp, form, true)));
  expect([...FEMALES.keys()]).toEqual(species.filter((row) => row[GENDER_DIFFS]).map(([id]) => id));
});

test("a sprite is whole and its rare colours are those of the rare coat", () => {
  for (const sp of [...CAST.values()].filter((_, i) => i % 120 === 0)) {
    const [own] = drawCreature(sp, "front");
    const box = own!.bounds();
    expect(box.x > 0 && box.y > 0 && box.x + box.w < own!.w && box.y + box.h < own!.h, `${sp.id} is cut off`).toBe(
      true,
    );

    const maps: Record<string, Record<string, string>> = JSON.parse(creatureAtlas(sp, "front").rare);
    for (const variant of [0, 1, 2]) {
      const swap = maps[variant]!;
      expect(Object.keys(swap).length, `colours of ${sp.id}`).toBeLessThanOrEqual(32);
      const [rare] = drawCreature(sp, "front", 1, variant + 1);
      // Colours beyond the limit were folded away in the file, so the map does not know them.
      const wrong = own!.data.findIndex((c, i) => {
        const to = c > 0 ? swap[hex(own!.colors[c]!)] : undefined;
        return to !== undefined && to !== hex(rare!.colors[rare!.data[i]!]!);
      });
      expect(wrong, `${sp.id} in coat ${variant}`).toBe(-1);
    }
  }
});

test.each(["front", "back"] as const)("every starter shows an eye from the %s", (view) => {
  const blind = defaultStarterSpecies.filter((id) => {
    const [open, , shut] = drawCreature(CAST.get(id)!, view, 2);
    return open!.data.filter((c, i) => c !== shut!.data[i]).length < 10;
  });
  expect(blind).toEqual([]);
});

test.each([
  ["a head", 4],
  ["a face on a box", 87],
  ["a face on a plant", 39],
])("%s shows only one eye from behind, on the side of the foe", (_, id) => {
  const [open, , shut] = drawCreature(CAST.get(id)!, "back", 2);
  const columns = [...open!.data.keys()].filter((i) => open!.data[i] !== shut!.data[i]).map((i) => i % open!.w);
  const { x, w } = open!.bounds();
  expect(columns.length).toBeGreaterThan(0);
  expect(Math.max(...columns) - Math.min(...columns)).toBeLessThan(9);
  expect(Math.min(...columns)).toBeGreaterThan(x + w / 2);
});

test.each([
  ["a head that sinks between its shoulders", 363],
  ["a face under a brim", 317],
])("the eye of %s shows from behind in every drawing", (_, id) => {
  const dots = drawCreature(CAST.get(id)!, "back", DRAWINGS)
    .slice(0, DRAWINGS)
    .map(({ data }) => data.filter((color) => color >= SLOT.white).length);
  expect(Math.min(...dots)).toBeGreaterThan(Math.max(...dots) * 0.75);
});

/** The least share of an eye that shows once a creature is dressed, of what shows of it undressed. */
function leastSeen(sp: Species): number {
  const dressed = sculpt(sp, "front", 0);
  const wear = sp.design.wear.filter(({ what }) => ON_EYES.has(what));
  const bare = sculpt({ ...sp, design: { ...sp.design, wear } }, "front", 0);
  const { cam } = frame(sp, "front", dressed, 1);
  const { right, up, out } = cameraAxes(cam.yaw, cam.pitch);
  const shares = bare.eyes
    .filter(({ facing, size }) => dot(facing, out) > 0.3 && size * cam.scale > 3)
    .map(({ at, size }) => {
      const side = Math.round(size * cam.scale);
      const [x, y] = [side / 2 - dot(at, right) * cam.scale, side / 2 + dot(at, up) * cam.scale];
      const [before, after] = [bare, dressed].map((figure) => render(figure, { ...cam, x, y }, side, side));
      const own = before!.group[(side >> 1) * (side + 1)];
      const dots = [...before!.group.keys()].filter((i) => before!.group[i] === own);
      return dots.filter((i) => after!.depth[i]! < before!.depth[i]! + 1).length / (dots.length || 1);
    });
  return Math.min(1, ...shares);
}

test("both eyes keep most of their pixels, whatever is worn", () => {
  const all = [...CAST.values()].flatMap((sp) => [sp, ...formsOf(sp.id).map((form) => withForm(sp, form))]);
  const blinded = all.filter((sp) => sp.design.wear.length > 0 && leastSeen(sp) < 0.6);
  expect(blinded.map(({ id, form }) => `${id} ${form ?? ""}`.trim())).toEqual([]);
});

test("an icon that is as tall as can be has its outline on top", () => {
  const [icon] = drawCreature(CAST.get(436)!, "icon");
  const top = [...icon!.data.subarray(icon!.bounds().y * icon!.w).subarray(0, icon!.w)].filter(Boolean);
  expect(Math.max(...top)).toBeLessThanOrEqual(SLOT.ink(Ink.BODY, 1));
});

test("every idle movement starts at rest and shows all its drawings and the blink", () => {
  const scores = [...new Set([...CAST.values()].map((sp) => gaitOf(sp).score))];
  expect(scores.filter((score) => score[0] !== "0" || [...new Set(score)].sort().join("") !== "01234")).toEqual([]);
  // From one extreme straight to the other is a jump.
  expect(scores.filter((score) => /13|31/.test(score))).toEqual([]);
});

test("no two lines cast the same shadow, and no icon is empty", () => {
  const seen = new Map<string, string>();
  for (const sp of [...CAST.values()].filter(({ stage }) => stage === 1)) {
    const [icon] = drawCreature(sp, "icon");
    const shape = icon!.data.map((c) => (c > 0 ? 1 : 0)).join("");
    expect(shape.includes("1"), `icon of ${sp.id}`).toBe(true);
    expect(seen.get(shape) ?? sp.line, `${sp.id} looks like another`).toBe(sp.line);
    seen.set(shape, sp.line);
  }
});

test("no figure takes the name of another body or of a garment, which would be drawn in its place unnoticed", () => {
  const names = FIGURE_TABLES.flatMap((table) => Object.keys(table));
  expect(names.filter((name, i) => names.indexOf(name) < i || name in PLANS || name in DRESS)).toEqual([]);
});

test("every body is somebody's", () => {
  const all = [...CAST.values()].flatMap((sp) => ["", ...formsOf(sp.id)].map((form) => withForm(sp, form)));
  const worn = new Set(all.map(({ design }) => design.body));
  expect(Object.keys(BODIES).filter((body) => !worn.has(body))).toEqual([]);
});

test("the same form is drawn alike every time", () => {
  const sp = withForm(CAST.get(33)!, "mega");
  expect(creatureAtlas(sp, "back").png.equals(creatureAtlas(sp, "back").png)).toBe(true);
});

test("megas and giants have another body than the stage that they outgrow", () => {
  const unchanged = [...CAST.values()].flatMap((sp) =>
    formsOf(sp.id)
      .filter((form) => /^(mega|colossize)/.test(form) && withForm(sp, form).design.body === sp.design.body)
      .map((form) => `${sp.id}-${form}`),
  );
  expect(unchanged).toEqual([]);
});

test.each([25, 486, 493, 789])("the costumes or types of %i differ in outline, even as icons", (id) => {
  const forms = formsOf(id).filter((form) => !["hj", "cs"].includes(form));
  const shapes = forms.map((form) => {
    const [icon] = drawCreature(withForm(CAST.get(id)!, form), "icon");
    return icon!.data.map((c) => (c > 0 ? 1 : 0)).join("");
  });
  expect(forms.filter((_, i) => shapes.indexOf(shapes[i]!) < i)).toEqual([]);
});
