import { expect, test, vi } from "vitest";
import { ConstellationController } from "../../../src/constellations/controller";
import { constellationChoice } from "../../../src/constellations/nodes";
import { Button } from "../../../src/core/enums/button";
import { SpeciesId } from "../../../src/core/enums/species-id";
import { UiMode } from "../../../src/core/enums/ui-mode";
import { loadLateTexts } from "../../../src/core/text/i18n";
import { getCritterSpecies } from "../../../src/data/species/all-species";
import { getStarterSpeciesIds } from "../../../src/data/starters/starter-costs";
import { type Page, rowsOf } from "../../../src/ui/run/constellation/page";
import { ConstellationView } from "../../../src/ui/run/constellation/view";
import { tapOn } from "../../headless/tap-on";
import { useStandingUi } from "../standing-ui";

const { ACTION } = Button;
const standing = useStandingUi();

test("neither a held key nor a double tap lights a star or resets them all, and no second quick press resets them", async () => {
  const { scene } = standing.game;
  const { gameData } = scene;
  vi.spyOn(gameData, "saveSystem").mockResolvedValue(true);
  const [root] = getStarterSpeciesIds();
  const data = gameData.initPtSoudacheData();
  Object.assign(data, { juexingStoneCount: 50, constellations: {} });
  gameData.pt = 10_000;
  await standing.open(UiMode.PT_CONSTELLATION, new ConstellationController(data, getCritterSpecies(root!)!, () => {}));
  const { held } = scene.uiInputs;
  held.set(ACTION, { button: ACTION, controller_type: "keyboard" });
  standing.press(ACTION, ACTION, ACTION);
  await standing.wait(500);
  expect(data.constellations[root!]).toBeUndefined();
  held.delete(ACTION);
  standing.press(ACTION);
  await standing.wait(500);
  expect(data.constellations[root!]).toBe(1);

  const view = standing.ui.list.find((part) => part instanceof ConstellationView)!;
  const tapReset = (): void => tapOn(view.getAll("type", "Zone")[1]!);
  tapReset();
  tapReset();
  standing.press(ACTION);
  await standing.wait(500);
  expect(data.constellations[root!]).toBe(1);
  tapReset();
  await standing.wait(500);
  expect(data.constellations[root!]).toBeUndefined();
});

test("presses that go on make no choice, a tap on another only marks it, and the next one lights the star with it", async () => {
  const { gameData } = standing.game.scene;
  vi.spyOn(gameData, "saveSystem").mockResolvedValue(true);
  const [root] = getStarterSpeciesIds();
  const data = gameData.initPtSoudacheData();
  Object.assign(data, { juexingStoneCount: 50, constellations: { [root!]: 2 } });
  await standing.open(UiMode.PT_CONSTELLATION, new ConstellationController(data, getCritterSpecies(root!)!, () => {}));
  await standing.wait(500);
  for (let presses = 0; presses < 4; presses++) {
    standing.press(ACTION);
    await standing.wait(300);
  }
  const view = standing.ui.list.find((part) => part instanceof ConstellationView)!;
  standing.game.scene.inputMethod = "touch";
  const tapChoice = async (choice: number): Promise<void> => {
    await standing.wait(500);
    const rows = view.getAll<Phaser.GameObjects.Container>("type", "Container").at(-1)!;
    rows.getAll("type", "Zone")[choice]!.emit("pointerdown");
    await standing.wait(500);
  };
  // The first stands highlighted from the start.
  await tapChoice(0);
  await tapChoice(10);
  expect(data.constellations[root!]).toBe(2);
  await tapChoice(10);
  standing.game.scene.inputMethod = "";
  expect(constellationChoice(data, root!, 3)).toBe(10);
});

test.each([
  ["that leaves no choice", 5, [ACTION, ACTION], undefined],
  ["with the choice that they have gone to", 4, [ACTION, Button.DOWN, ACTION], "atk"],
])("quick keys light a star %s", async (_, level, keys, choice) => {
  const { gameData } = standing.game.scene;
  vi.spyOn(gameData, "saveSystem").mockResolvedValue(true);
  const [root] = getStarterSpeciesIds();
  const data = gameData.initPtSoudacheData();
  Object.assign(data, { juexingStoneCount: 50, constellations: { [root!]: level } });
  await standing.open(UiMode.PT_CONSTELLATION, new ConstellationController(data, getCritterSpecies(root!)!, () => {}));
  await standing.wait(500);
  standing.press(...keys);
  await standing.wait(100);
  expect([data.constellations[root!], constellationChoice(data, root!, level + 1)]).toEqual([level + 1, choice]);
});

test.each([
  [SpeciesId.SORENNE, 1, [6, 8, 12]],
  [SpeciesId.SORENNE, 5, [4, 6, 8]],
  [SpeciesId.OLKA, 5, [4, 4, 8]],
  [SpeciesId.TULLOW, 5, [6, 6, 9]],
])(
  "a supporter's skills (%i) are said to be ready as soon as %i lit stars make them",
  async (root, level, cooldowns) => {
    await loadLateTexts("constellations");
    const data = standing.game.scene.gameData.initPtSoudacheData();
    data.constellations = { [root]: level };
    const controller = new ConstellationController(data, getCritterSpecies(root)!, () => {});
    const rows = rowsOf({ controller, step: "skills" } as Page);
    expect(rows.map((row) => Number(/\d+/.exec(row)))).toEqual(cooldowns);
  },
);
