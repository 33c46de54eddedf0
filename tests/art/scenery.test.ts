import { expect, test } from "vitest";
import { paths, routes } from "../../art/scenery/routes";
import { toFrameList } from "../../src/loading/reels";
import { BiomeId } from "../../src/core/enums/world";

/** Biomes with things that stand about. */
const WITH_PROPS =
  "METROPOLIS BEACH LAKE SEABED MOUNTAIN BADLANDS CAVE DESERT ICE_CAVE MEADOW POWER_PLANT VOLCANO GRAVEYARD FACTORY " +
  "RUINS WASTELAND ABYSS CONSTRUCTION_SITE JUNGLE FAIRY_CAVE TEMPLE SNOWY_FOREST ISLAND LABORATORY END";

test("every biome has its ground, its two stands and its props", () => {
  const made = new Set(paths());
  const names = Object.keys(BiomeId).filter((name) => Number.isNaN(Number(name)));
  const wanted = names.flatMap((name) => {
    const parts = ["bg", "a", "b", ...(WITH_PROPS.split(" ").includes(name) ? ["b_1", "b_2", "b_3"] : [])];
    return parts.map((part) => `images/arenas/${name.toLowerCase()}_${part}.png`);
  });
  expect(wanted.filter((path) => !made.has(path))).toEqual([]);
  for (const path of ["images/arenas/end_a.json", "images/arenas/end_b_3.json", "images/arenas/town_bg.png"]) {
    const answers = routes.flatMap(([pattern, route]) => {
      const found = pattern.exec(path);
      return found ? [route(...found.slice(1))] : [];
    });
    expect(answers.some((made) => made !== undefined)).toBe(true);
  }
});

test("whatever is met on the way has a first frame to show", async () => {
  const lists = paths().filter((path) => /mystery-encounters.*json$/.test(path));
  expect(lists.length).toBeGreaterThan(0);
  const lacking: string[] = [];
  for (const path of lists) {
    const name = /(\w+)\.json$/.exec(path)![1]!;
    const [, route] = routes.find(([pattern]) => pattern.test(path))!;
    if (!toFrameList(JSON.parse((await route(name, "json")) as string)).frames["0001.png"]) {
      lacking.push(name);
    }
  }
  expect(lacking).toEqual([]);
});
