/*
 * Checks the registry of series as a whole: which species carry one, how many exclusive nodes they
 * hold together, and that every name and description has a finished text.
 */
import { expect, test } from "vitest";
import { constellationSeriesTag, getConstellations, hasExclusiveNode, NODES } from "../../src/constellations/nodes";
import { allSpecies } from "../../src/data/species/all-species";
import { squad } from "../headless/fight";
import { dummy } from "./dummies";

test("every series has loaded itself, on the first stages of its lines and with its texts", async () => {
  await squad({ mine: [dummy("WIMBLE", 1)], foes: [dummy("WIMBLE", 1)] });
  const members = allSpecies.filter(({ speciesId }) => constellationSeriesTag(speciesId));
  const roots = members.map((species) => species.getRootSpeciesId());
  // A carrier has to be its own root, so a series registered on a later stage of a line breaks
  // this equality.
  expect(roots).toEqual(members.map(({ speciesId }) => speciesId));
  expect([roots.length, roots.flatMap((root) => NODES.filter((node) => hasExclusiveNode(root, node))).length]).toEqual([
    31, 163,
  ]);
  const texts = roots.flatMap(getConstellations).map(({ name, description }) => name + description);
  expect(texts.filter((text) => text.includes("nodes."))).toEqual([]);
});
