import { expect, test } from "vitest";
import { BiomeId } from "../../../src/core/enums/world";
import { getTimeTint } from "../../../src/ui/battle/pipelines/time-tint";
import { fight } from "../../headless/fight";

const DAY = [128, 128, 128];
const DUSK = [113, 88, 101];
const NIGHT = [48, 48, 98];
const DARK_ROOM = [64, 64, 64];
const between = (from: number[], to: number[], share: number): number[] =>
  from.map((channel, i) => channel + (to[i]! - channel) * share);

test.each([
  ["the last of the day", BiomeId.PLAINS, 10, DAY],
  ["towards dusk", BiomeId.PLAINS, 12, between(DAY, DUSK, 0.4)],
  ["towards night", BiomeId.PLAINS, 17, between(DUSK, NIGHT, 0.4)],
  ["night", BiomeId.PLAINS, 25, NIGHT],
  ["dawn", BiomeId.PLAINS, 35, DUSK],
  ["the next day", BiomeId.PLAINS, 41, DAY],
  ["indoors, it only grows darker", BiomeId.CAVE, 12, between(DAY, DARK_ROOM, 0.2)],
  ["indoors, night", BiomeId.CAVE, 20, DARK_ROOM],
])("the field's light: %s", async (_when, biome, wave, tint) => {
  const { scene } = await fight({ mine: [["SHELLIP", 5]], foes: [["WIMBLE", 5]], biome, wave });
  scene.waveCycleOffset = 0;
  getTimeTint().forEach((channel, i) => expect(channel * 255).toBeCloseTo(tint[i]!));
});
