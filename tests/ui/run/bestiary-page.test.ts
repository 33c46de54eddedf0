import { beforeEach, expect, onTestFinished, test } from "vitest";
import { BestiaryAttr } from "../../../src/core/bestiary-attr";
import { Button } from "../../../src/core/enums/button";
import { BestiaryPageMenu } from "../../../src/core/enums/menus";
import { SpeciesId } from "../../../src/core/enums/species-id";
import { UiMode } from "../../../src/core/enums/ui-mode";
import { phases } from "../../../src/core/phase";
import { variantData } from "../../../src/core/rules/variants";
import { allSpecies, getCritterSpecies } from "../../../src/data/species/all-species";
import { Egg, MAX_EGGS } from "../../../src/eggs/egg";
import { GameData } from "../../../src/save/game-data";
import type { BestiaryPageUiHandler } from "../../../src/ui/run/bestiary/page/bestiary-page-ui-handler";
import { Subject } from "../../../src/ui/run/bestiary/page/subject";
import { TABS } from "../../../src/ui/run/bestiary/page/tabs";
import type { RequestOf } from "../../../src/ui/screens";
import { getUpgradePrices } from "../../../src/ui/species-grid/candy-upgrades";
import { hasFemaleForm } from "../../../src/ui/species-grid/unlocks";
import { useStandingUi } from "../standing-ui";
import { textsIn } from "./shown";

const screen = useStandingUi();
const { DOWN, LEFT, RIGHT, ACTION, CANCEL, STATS, CYCLE_SHINY, CYCLE_GENDER, CYCLE_FORM } = Button;
const { NON_SHINY, SHINY, MALE, FEMALE, DEFAULT_VARIANT, VARIANT_3, DEFAULT_FORM } = BestiaryAttr;
const { SHELLIP, WIMBLE, TOVEL, ZEPLIT, ATTENDLE } = SpeciesId;

function open(id: SpeciesId, more: Partial<RequestOf<UiMode.BESTIARY_PAGE>> = {}): Promise<BestiaryPageUiHandler> {
  return screen.open(UiMode.BESTIARY_PAGE, { species: getCritterSpecies(id)!, ...more });
}

const read = (): string[] => textsIn(screen.ui.getByName("bestiary-page")!);

beforeEach(() => {
  screen.game.scene.gameData = new GameData(screen.game.scene.player);
});

test.each([
  ["left of the first is the last", SHELLIP, LEFT, TOVEL],
  ["right of the last is the first", TOVEL, RIGHT, SHELLIP],
  ["left of a stranger is the last", WIMBLE, LEFT, TOVEL],
  ["right of a stranger is the first", WIMBLE, RIGHT, SHELLIP],
])("in a list, %s", async (_, from, button, to) => {
  const page = await open(from, { wish: {}, list: [SHELLIP, TOVEL] });
  screen.press(button);
  expect(page.subject.species.speciesId).toBe(to);
});

test("every tab of every form has a text for each of its rows", async () => {
  const page = await open(SHELLIP);
  const labels = allSpecies.flatMap((species) =>
    Array.from({ length: species.forms.length || 1 }).flatMap((_, form) => {
      page.subject = new Subject(species, form, {});
      return Object.values(TABS).flatMap(({ getRows }) => getRows?.(page).map(({ label }) => label) ?? []);
    }),
  );
  expect(labels.filter((label) => !label || /undefined|[a-z]:[A-Za-z]|[A-Z]_[A-Z]/.test(label))).toEqual([]);
});

test("an unknown species keeps its name to itself and sells nothing", async () => {
  await open(TOVEL);
  expect(read()).toEqual(expect.arrayContaining(["???", "Not caught yet"]));
  screen.press(STATS);
  expect(screen.sounds).toEqual(["ui/error"]);
});

test("the base stats close with the step to the next tab", async () => {
  const page = await open(SHELLIP);
  screen.press(ACTION);
  expect(read()).toContain(`Total: ${page.subject.form.baseTotal}`);
  expect(screen.press(RIGHT)).toBe(false);
  screen.press(DOWN);
  expect([page.baseStats.visible, page.getCursor()]).toEqual([false, BestiaryPageMenu.ABILITIES]);
});

test("a tap on 'Back' closes a list, and not the page with it", async () => {
  const page = await open(SHELLIP);
  const back = screen.ui
    .getByName<Phaser.GameObjects.Container>("bestiary-page")!
    .list.find((part) => textsIn(part as Phaser.GameObjects.Container)[0] === "Back") as Phaser.GameObjects.Container;
  page.setCursor(BestiaryPageMenu.TM_MOVES);
  screen.press(ACTION);
  expect(screen.ui.getMode()).toBe(UiMode.OPTION_SELECT);
  back.list.at(-1)!.emit("pointerdown");
  expect(screen.ui.getMode()).toBe(UiMode.BESTIARY_PAGE);
});

test("an evolution leads to its own page, and from there all species are in reach", async () => {
  const page = await open(SHELLIP, { wish: {}, list: [SHELLIP] });
  page.setCursor(BestiaryPageMenu.EVOLUTIONS);
  screen.press(ACTION, ACTION);
  const evolved = page.subject.species;
  expect([screen.ui.getMode(), evolved.getRootSpeciesId()]).toEqual([UiMode.BESTIARY_PAGE, SHELLIP]);
  screen.press(RIGHT);
  expect(page.subject.species).toBe(allSpecies[allSpecies.indexOf(evolved) + 1]);
});

test.each([
  ["with the ordinary one", NON_SHINY, ["plain", 0, 2, "plain"]],
  ["without it", 0n, [0, 2, 0, 2]],
])("the coats that are caught come in turn, %s", async (_, ordinary, coats) => {
  variantData[WIMBLE] = [0, 1, 1];
  onTestFinished(() => {
    delete variantData[WIMBLE];
  });
  const caught = ordinary | SHINY | MALE | DEFAULT_VARIANT | VARIANT_3 | DEFAULT_FORM;
  screen.game.scene.gameData.bestiaryData[WIMBLE]!.caughtAttr = caught;
  const { subject } = await open(WIMBLE);
  for (const coat of coats) {
    expect(subject.look.shiny ? subject.look.variant : "plain").toBe(coat);
    screen.press(CYCLE_SHINY);
  }
});

test("where the forms are the genders, either button changes both", async () => {
  const species = allSpecies.find((one) => hasFemaleForm(one) && one.forms[1]!.isStarterSelectable)!;
  for (const id of [species.speciesId, species.getRootSpeciesId()]) {
    screen.game.scene.gameData.bestiaryData[id]!.caughtAttr = NON_SHINY | MALE | FEMALE | (DEFAULT_FORM * 3n);
  }
  const { subject } = await open(species.speciesId, { wish: { form: 0 } });
  screen.press(CYCLE_GENDER);
  expect(subject.look).toMatchObject({ female: true, formIndex: 1 });
  screen.press(CYCLE_FORM);
  expect(subject.look).toMatchObject({ female: false, formIndex: 0 });
});

test("exactly its price buys the passive, and then nothing more is affordable", async () => {
  const starter = screen.game.scene.gameData.starterData[SHELLIP]!;
  starter.candyCount = getUpgradePrices(SHELLIP).passive!;
  await open(SHELLIP);
  screen.press(STATS);
  expect(screen.sounds, "outside the phases that allow it").toEqual(["ui/error"]);
  screen.game.scene.currentPhase = phases.create("TitlePhase");
  screen.press(STATS);
  await screen.wait(400);
  screen.press(ACTION);
  expect(starter).toMatchObject({ candyCount: 0, passiveAttr: 3 });
  expect(read()).toContain("x0");
  screen.press(STATS, ACTION);
  expect([screen.sounds.at(-1), starter.valueReduction]).toEqual(["ui/error", 0]);
  screen.press(CANCEL);
  expect(screen.ui.getMode()).toBe(UiMode.BESTIARY_PAGE);
});

test("a form beyond the two genders has its own page, and keeps it when the gender changes", async () => {
  screen.game.scene.gameData.bestiaryData[ATTENDLE]!.caughtAttr = NON_SHINY | MALE | FEMALE | (DEFAULT_FORM * 7n);
  const page = await open(ATTENDLE, { formIndex: 2 });
  expect(page.subject.formKey).toBe("mega");
  screen.press(CYCLE_GENDER);
  expect(page.subject.look).toMatchObject({ female: false, formIndex: 2 });
});

/** Opens the page of a caught starter where candies may be spent. */
async function openShop(id: SpeciesId, candyCount: number): Promise<void> {
  const { scene } = screen.game;
  scene.gameData.bestiaryData[id]!.caughtAttr = NON_SHINY | MALE | DEFAULT_VARIANT | DEFAULT_FORM;
  scene.gameData.starterData[id]!.candyCount = candyCount;
  scene.currentPhase = phases.create("TitlePhase");
  await open(id);
}

test("Tovel's page shows and spends its own candies", async () => {
  const { starterData } = screen.game.scene.gameData;
  const price = getUpgradePrices(TOVEL).passive!;
  starterData[ZEPLIT]!.candyCount = 500;
  await openShop(TOVEL, price + 3);
  screen.press(STATS);
  await screen.wait(400);
  screen.press(ACTION);
  expect(read()).toContain("x3");
  expect(starterData[TOVEL]).toMatchObject({ candyCount: 3, passiveAttr: 3 });
  expect(starterData[ZEPLIT]).toMatchObject({ candyCount: 500, passiveAttr: 0 });
});

test("the last egg there is room for is paid, and one more is refused for nothing", async () => {
  const { gameData } = screen.game.scene;
  const price = getUpgradePrices(SHELLIP).egg!;
  gameData.eggs = Array.from({ length: MAX_EGGS - 1 }, () => new Egg({ species: WIMBLE }));
  await openShop(SHELLIP, 2 * price);
  screen.press(STATS, DOWN, DOWN, ACTION, STATS, DOWN, DOWN, ACTION);
  expect([gameData.eggs.length, gameData.eggs.at(-1)!.species]).toEqual([MAX_EGGS, SHELLIP]);
  expect([screen.sounds.at(-1), gameData.starterData[SHELLIP]!.candyCount]).toEqual(["ui/error", price]);
  screen.press(CANCEL);
  expect(screen.ui.getMode()).toBe(UiMode.BESTIARY_PAGE);
});
