import { beforeAll, expect, test } from "vitest";
import { paths as pictures } from "../../art/people/routes";
import { PIECES } from "../../art/sound/music/tracks";
import { trainerConfigs } from "../../src/trainers/trainer-configs";
import { openRoad } from "./stage";

beforeAll(openRoad);

test("everybody has been painted, men and women, alone and in pairs", () => {
  const painted = new Set(pictures());
  const missing = Object.values(trainerConfigs)
    .flatMap((config) => [
      config.getSpriteKey(false),
      config.getSpriteKey(config.hasGenders),
      config.getSpriteKey(config.hasDouble && !config.doubleOnly, { isDouble: true }),
    ])
    .filter((key) => !painted.has(`images/trainer/${key}.png`));
  expect([...new Set(missing)]).toEqual([]);
});

test("the music of every trainer has been written", () => {
  const wanted = Object.values(trainerConfigs).flatMap((config) => [
    config.battleBgm,
    config.mixedBattleBgm,
    config.victoryBgm,
    ...[config.encounterBgm, config.femaleEncounterBgm, config.doubleEncounterBgm].flatMap((tune) =>
      // Whoever says nothing has no time for a tune.
      tune && config.encounterMessages.length > 0 ? `encounter_${tune}` : [],
    ),
  ]);
  expect([...new Set(wanted)].filter((key) => !Object.hasOwn(PIECES, key))).toEqual([]);
});
