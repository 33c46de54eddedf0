import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ArenaTagSide, ArenaTagType } from "../../../src/core/enums/arena-tag-type";
import { BiomeId, TerrainType, WeatherType } from "../../../src/core/enums/world";
import { TurnEndEvent } from "../../../src/core/scene-events";
import { ArenaFlyout } from "../../../src/ui/battle/hud/arena-flyout";
import { type Fight, fight } from "../../headless/fight";

let battle: Fight;
let flyout: ArenaFlyout;

beforeEach(async () => {
  battle = await fight({ mine: [["SHELLIP", 5]], foes: [["WIMBLE", 5]] });
  flyout = new ArenaFlyout();
  battle.scene.newArena(BiomeId.PLAINS);
});
afterEach(() => {
  flyout.destroy();
  vi.restoreAllMocks();
});

/** The three columns. */
const list = (): string[] => {
  const texts = flyout.flyoutParent.list.slice(-3) as Phaser.GameObjects.Text[];
  return texts.map(({ text }) => text);
};
const endTurn = (): void => void battle.scene.eventTarget.dispatchEvent(new TurnEndEvent(1));

test("what lies on the field is listed by side, and counts down", () => {
  const { arena } = battle.scene;
  arena.addTag(ArenaTagType.SPIKES, 0, { sourceId: 0, side: ArenaTagSide.ENEMY, quiet: true });
  arena.addTag(ArenaTagType.SPIKES, 0, { sourceId: 0, side: ArenaTagSide.ENEMY, quiet: true });
  arena.addTag(ArenaTagType.REFLECT, 5, { sourceId: 0, side: ArenaTagSide.PLAYER, quiet: true });
  arena.addTag(ArenaTagType.REFLECT, 2, { sourceId: 0, side: ArenaTagSide.ENEMY, quiet: true });
  arena.trySetTerrain(TerrainType.GRASSY, false);
  arena.trySetWeather(WeatherType.RAIN, false);
  expect(list()).toEqual(["Reflect  5/5", "Grassy Ground\nRain", "Spikes (2)\nReflect  2/2"]);

  arena.removeTagOnSide(ArenaTagType.REFLECT, ArenaTagSide.PLAYER, true);
  arena.trySetWeather(WeatherType.NONE, false);
  endTurn();
  expect(list()).toEqual(["", "Grassy Ground", "Spikes (2)\nReflect  1/2"]);

  endTurn();
  expect(list()[2]).toBe("Spikes (2)");
  battle.scene.newArena(BiomeId.CAVE);
  expect(list()).toEqual(["", "", ""]);
});
