import { beforeAll, expect, test } from "vitest";
import { coatsOf, iconsOf } from "../../art/creature/icons";
import { paths, routes } from "../../art/creature/routes";
import { paths as cryPaths } from "../../art/cries/routes";
import { toFrameList } from "../../src/loading/reels";
import { type Variant, variantData } from "../../src/core/rules/variants";
import { allSpecies, getCritterSpeciesForm } from "../../src/data/species/all-species";
import type { CritterSpeciesForm } from "../../src/data/species/critter-species";
import { loadSpecies } from "../data/world";

function make(path: string): string {
  const [pattern, route] = routes.find(([pattern]) => pattern.test(path))!;
  return String(route(...pattern.exec(path)!.slice(1)) as string);
}

beforeAll(async () => {
  await loadSpecies();
  Object.assign(variantData, JSON.parse(make("images/critter/variant/_masterlist.json")));
});

interface Look {
  record: CritterSpeciesForm;
  form: number;
  female: boolean;
  shiny: boolean;
  variant: Variant;
}

/** Every way a creature can look, asked of its species and of its form alike, as the game does both. */
function* looks(): Generator<Look> {
  for (const species of allSpecies) {
    for (let form = 0; form < Math.max(1, species.forms.length); form++) {
      for (const record of [species, getCritterSpeciesForm(species.speciesId, form)]) {
        for (const female of [false, true]) {
          yield { record, form, female, shiny: false, variant: 0 };
          yield* ([0, 1, 2] as const).map((variant) => ({ record, form, female, shiny: true, variant }));
        }
      }
    }
  }
}

const missing = (asked: string[], made: Set<string>): string[] => [...new Set(asked)].filter((name) => !made.has(name));

test("every sprite, palette and cry that the game can ask for is made", () => {
  const asked = [...looks()].flatMap(({ record, form, female, shiny, variant }) => [
    `audio/${record.getCryKey(form)}.m4a`,
    ...[false, true].flatMap((back) => {
      const path = record.getSpriteAtlasPath({ female, formIndex: form, shiny, variant, back });
      const palette = shiny ? [`images/critter/variant/${path}.json`] : [];
      return [`images/critter/${path}.png`, `images/critter/${path}.json`, ...palette];
    }),
  ]);
  expect(missing(asked, new Set([...paths(), ...cryPaths()]))).toEqual([]);
});

test("every icon that the game can ask for is in the atlas where it looks for it", () => {
  const asked = [...looks()].map(
    ({ record, form, female, shiny, variant }) =>
      `${record.getIconAtlasKey({ formIndex: form, shiny, variant })} ${record.getIconId({ female, formIndex: form, shiny, variant })}`,
  );
  const made = paths().flatMap((path) => {
    const [, atlas, generation, rare] = /^images\/(critter_icons_(\d)(v?))\.png$/.exec(path) ?? [];
    const names = atlas ? [...iconsOf(Number(generation)).keys()] : [];
    return names.flatMap((name) => coatsOf(rare === "v").map(([, ending]) => `${atlas} ${name}${ending}`));
  });
  expect(missing(asked, new Set(made))).toEqual([]);
});

test("the frames of an idle movement are numbered from 1 without a gap, and it moves", () => {
  const { frames } = toFrameList(JSON.parse(make("images/critter/back/4.json")));
  const names = Object.keys(frames);
  expect(names).toEqual(names.map((_, i) => `${String(i + 1).padStart(4, "0")}.png`));
  expect(new Set(Object.values(frames).map(({ frame }) => frame.x)).size).toBeGreaterThan(3);
});
