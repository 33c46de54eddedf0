import { beforeEach, expect, test } from "vitest";
import { allAbilities } from "../../../src/abilities/ability";
import { Button } from "../../../src/core/enums/button";
import { DropDownColumn } from "../../../src/core/enums/filter";
import { MoveId } from "../../../src/core/enums/move-id";
import { SpeciesId } from "../../../src/core/enums/species-id";
import { UiMode } from "../../../src/core/enums/ui-mode";
import { BiomeId } from "../../../src/core/enums/world";
import { speciesBiomes } from "../../../src/data/biomes/pools";
import { allSpecies, getCritterSpecies } from "../../../src/data/species/all-species";
import { allMoves } from "../../../src/moves/all-moves";
import { GameData } from "../../../src/save/game-data";
import type { BestiaryScanUiHandler } from "../../../src/ui/run/bestiary/bestiary-scan-ui-handler";
import { getStarterSpeciesId } from "../../../src/ui/run/bestiary/catches";
import { Area } from "../../../src/ui/run/bestiary/grid/area";
import type { BestiaryUiHandler } from "../../../src/ui/run/bestiary/grid/bestiary-ui-handler";
import { getObtainableForms } from "../../../src/ui/run/bestiary/grid/form-tray";
import { matchSearch } from "../../../src/ui/run/bestiary/grid/search";
import type { BestiaryPageUiHandler } from "../../../src/ui/run/bestiary/page/bestiary-page-ui-handler";
import type { TextInput } from "../../../src/ui/text-input";
import { useStandingUi } from "../standing-ui";

const screen = useStandingUi();
const { UP, DOWN, LEFT, RIGHT, ACTION, CANCEL, SUBMIT, STATS, CYCLE_SHINY, CYCLE_FORM, CYCLE_LUCARA } = Button;
const { SHELLIP } = SpeciesId;

let bestiary: BestiaryUiHandler;
beforeEach(async () => {
  screen.game.scene.gameData = new GameData(screen.game.scene.player);
  bestiary = await screen.open(UiMode.BESTIARY);
});

async function search(row: number, typed: string): Promise<void> {
  bestiary.focusSearch(row);
  screen.press(ACTION);
  (screen.ui.getHandler<BestiaryScanUiHandler>() as unknown as { inputs: TextInput[] }).inputs[0]!.setText(typed);
  screen.press(SUBMIT);
  await screen.wait(100);
}

test("it lists every species by number, with cells only for those in sight", () => {
  const ids = allSpecies.map(({ speciesId }) => speciesId).toSorted((a, b) => a - b);
  expect(bestiary.grid.species.map(({ speciesId }) => speciesId)).toEqual(ids);
  screen.press(CYCLE_SHINY);
  for (let index = 0; index < ids.length; index += 81) {
    bestiary.setCursor(index);
  }
  screen.press(CYCLE_SHINY, STATS, UP);
  expect(bestiary.grid.lastInSight).toBe(ids.length - 1);
  expect(bestiary.grid.cells).toHaveLength(81);
});

test("the biome under the cursor filters at once; cancel closes the list, resets it and then asks to leave", () => {
  bestiary.focusFilters(DropDownColumn.BIOME);
  screen.press(ACTION, DOWN);
  const inTown = allSpecies.filter(({ speciesId }) =>
    [speciesId, getStarterSpeciesId(speciesId)].some((id) => speciesBiomes[id]?.some((e) => e.biome === BiomeId.TOWN)),
  );
  expect(new Set(bestiary.grid.species)).toEqual(new Set(inTown));
  screen.press(CANCEL);
  expect(bestiary.grid.total).toBe(inTown.length);
  screen.press(CANCEL);
  expect(bestiary.grid.total).toBe(allSpecies.length);
  screen.press(CANCEL);
  expect(screen.ui.getMode()).toBe(UiMode.CONFIRM);
  screen.press(CANCEL);
  expect([screen.ui.getMode(), bestiary.area]).toEqual([UiMode.BESTIARY, Area.FILTERS]);
});

test.each([
  ["a name between blanks counts", " Shellip ", "Shellip"],
  ["half a name does not", "Shell", ""],
])("in the search form, %s", async (_, typed, value) => {
  await search(0, typed);
  expect([screen.ui.getMode(), bestiary.filterText.values[0]]).toEqual([UiMode.BESTIARY, value]);
  expect(bestiary.grid.total).toBe(value ? 1 : allSpecies.length);
});

test("an empty grid does not take the cursor", async () => {
  await search(0, "Shellip");
  await search(3, allAbilities[getCritterSpecies(SpeciesId.HEDLIN)!.ability1]!.name);
  expect([bestiary.grid.total, screen.press(LEFT), screen.press(STATS, DOWN)]).toEqual([0, false, false]);
  screen.press(CYCLE_LUCARA, CANCEL, RIGHT);
  expect(bestiary.area).toBe(Area.GRID);
});

test("two abilities must be a regular one and the passive", () => {
  const species = getCritterSpecies(SHELLIP)!;
  const [a, h, p] = [species.ability1, species.abilityHidden, species.getPassiveAbility()].map(
    (id) => allAbilities[id]!.name,
  ) as [string, string, string];
  const find = (first: string, second: string) => matchSearch(species, ["", "", "", first, second]);
  expect([find(a, ""), find("", p), find(p, h), find(h, p), find(a, h)].map(Boolean)).toEqual([
    true,
    true,
    true,
    true,
    false,
  ]);
  screen.game.scene.gameData.starterData[SHELLIP]!.passiveAttr = 1;
  expect([find(p, h)!.passive1, find(h, p)!.passive2]).toEqual([true, true]);
});

test("an egg move finds the whole line, and is marked once it is unlocked", () => {
  const { gameData } = screen.game.scene;
  const evolved = getCritterSpecies(SHELLIP + 1)!;
  const { name } = allMoves[gameData.getEffectiveEggMoves(SHELLIP)[3]!]!;
  expect(matchSearch(evolved, ["", "", name, "", ""])).toMatchObject({ eggMove2: false });
  gameData.starterData[SHELLIP]!.eggMoves = 8;
  expect(matchSearch(evolved, ["", "", name, "", ""])).toMatchObject({ eggMove2: true });
});

test("a lesson finds those that can learn it, also who can only once it has evolved", () => {
  const line = [SpeciesId.HEDLIN, SpeciesId.BRIARROW].map((id) => getCritterSpecies(id)!);
  const { name } = allMoves[MoveId.BOUNCE]!;
  expect(line.map((species) => matchSearch(species, ["", name, "", "", ""])?.tmMove1)).toEqual([undefined, true]);
});

test("a form from the tray opens on the page, which leads back to the tray as it was", async () => {
  bestiary.setCursor(bestiary.grid.species.findIndex((species) => getObtainableForms(species).length > 9));
  screen.press(CYCLE_FORM, LEFT, DOWN);
  const { cursor, formIndex, forms } = bestiary.tray!;
  expect(cursor).toBe(Math.min(17, forms.length - 1));
  screen.press(CYCLE_SHINY);
  expect([screen.sounds.at(-1), bestiary.showDecorations]).toEqual(["ui/error", false]);
  screen.press(ACTION);
  await screen.wait(1000);
  expect(screen.ui.getHandler<BestiaryPageUiHandler>().subject.formIndex).toBe(formIndex);
  screen.press(CANCEL);
  await screen.wait(1000);
  expect([screen.ui.getMode(), bestiary.tray?.cursor]).toEqual([UiMode.BESTIARY, cursor]);
});
