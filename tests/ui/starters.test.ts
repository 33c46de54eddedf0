/*
 * Plays through the choice of starters in its game modes: building a party, buying with candies or
 * stones, moving the cursor, filtering the grid and remembering preferences. A test first writes
 * what the player owns into the game data, then opens the screen, presses buttons and looks at the
 * party, the grid or the records handed over at the start. The order matters, because the screen
 * is filled from that data when it opens. One game serves all tests, so the collection, the eggs,
 * the storage and the spies are set anew before each of them. Several tests are about time, such
 * as presses that come too soon after a menu has opened.
 */
import Phaser from "phaser";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { allAbilities } from "../../src/abilities/ability";
import { Button } from "../../src/core/enums/button";
import { Nature, PassiveAttr } from "../../src/core/enums/creature";
import { DropDownColumn, SortCriteria } from "../../src/core/enums/filter";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import { getNatureName } from "../../src/core/rules/natures";
import { t } from "../../src/core/text/i18n";
import { getCritterSpecies } from "../../src/data/species/all-species";
import type { CritterSpecies } from "../../src/data/species/critter-species";
import { getStarterSpeciesIds, speciesStarterCosts } from "../../src/data/starters/starter-costs";
import { getGameMode } from "../../src/run/game-mode/modes";
import type { StarterRecord } from "../../src/run/starter-record";
import { initStarterData } from "../../src/save/collection/starters";
import { getStarterIvs, loadStarterPreferences, saveStarterPreferences } from "../../src/save/starter-preferences";
import type { RenameFormUiHandler } from "../../src/ui/forms/rename-forms-ui-handler";
import type { OptionSelectUiHandler } from "../../src/ui/options/option-select-ui-handler";
import { KeyHints } from "../../src/ui/run/starters/key-hints";
import { Area } from "../../src/ui/run/starters/layout";
import type { StarterSelectUiHandler } from "../../src/ui/run/starters/starter-select-ui-handler";
import type { RequestOf } from "../../src/ui/screens";
import { getCurrentBestiaryProps } from "../../src/ui/species-grid/unlocks";
import { tapOn } from "../headless/tap-on";
import { useStandingUi } from "./standing-ui";

const { UP, DOWN, LEFT, RIGHT, ACTION, CANCEL, SUBMIT, STATS } = Button;
const PLAIN = 157n;
const standing = useStandingUi();
const press = (...buttons: Button[]): boolean => standing.press(...buttons);
/**
 * A function rather than a constant, because the game is only started in a hook that runs after
 * this module has been read.
 */
const data = () => standing.game.scene.gameData;

/**
 * Set by open on each visit; before the first one it is undefined, which the hook below allows
 * for.
 */
let screen: StarterSelectUiHandler;
/**
 * One entry for each time a party is handed over, so its length also tells whether that happened
 * twice.
 */
let started: StarterRecord[][];

const starters = (): CritterSpecies[] => getStarterSpeciesIds().map((id) => getCritterSpecies(id)!);
const costing = (cost: number): CritterSpecies[] =>
  starters().filter(({ speciesId }) => speciesStarterCosts[speciesId] === cost);

/**
 * Has to run before the screen is opened. The three nature bits let the tests cycle to Lonely and
 * then to Brave, and the values, 31 and then 20 five times, are the best ones caught, which the
 * last test counts down from. The same species are returned, so that a test can name them at once.
 */
function own(species: CritterSpecies[], caughtAttr = PLAIN): CritterSpecies[] {
  for (const { speciesId } of species) {
    const ivs = [31, 20, 20, 20, 20, 20];
    Object.assign(data().bestiaryData[speciesId]!, { caughtAttr, seenAttr: caughtAttr, natureAttr: 0b1110, ivs });
    data().starterData[speciesId]!.abilityAttr = 1;
  }
  return species;
}

async function open(
  mode = GameModes.CLASSIC,
  request: RequestOf<UiMode.STARTER_SELECT> = { start: (records) => started.push(records) },
): Promise<void> {
  const { ui, game } = standing;
  game.scene.gameMode = getGameMode(mode);
  // Not awaited, because the change of screen fades and the fade needs the game's clock, which the
  // next line moves on.
  void ui.setMode(UiMode.STARTER_SELECT, request);
  await game.until(() => ui.getMode() === UiMode.STARTER_SELECT && !ui.overlayActive);
  // Whoever is quicker may still be hurrying through the last test's texts.
  await standing.wait(1500);
  screen = ui.getHandler();
}

async function close(): Promise<void> {
  const { ui, game } = standing;
  void ui.setMode(UiMode.MESSAGE);
  await game.until(() => ui.getMode() === UiMode.MESSAGE && !ui.overlayActive);
}

const rows = (): string[] =>
  standing.ui.getHandler<OptionSelectUiHandler>().shownWith!.options.map(({ label }) => label);

/**
 * Takes the first row whose label contains the text, so "IVs" finds "Show IVs". If there is none,
 * the check fails with the labels that are there, instead of a press on some other row.
 */
function choose(text: string): void {
  const row = rows().findIndex((label) => label.includes(text));
  expect(row, `"${text}" among ${rows().join()}`).not.toBe(-1);
  standing.ui.setCursor(row);
  press(ACTION);
}

function add(...indices: number[]): void {
  for (const index of indices) {
    screen.setCursor(index);
    // The first press opens the menu of the cell and the second takes its top row, which adds the
    // species to the party. If it is refused, the menu stays open.
    press(ACTION, ACTION);
  }
}

beforeEach(async () => {
  if (screen?.active) {
    screen.comeBack();
  }
  await close();
  // Emptied after the screen is closed, since leaving it can still store what was chosen.
  localStorage.clear();
  started = [];
  standing.game.scene.enableTutorials = false;
  // Notes the sound as before, but returns an object with a stop method for callers that cut a
  // sound short.
  standing.game.scene.playSound = (sound) => (standing.sounds.push(String(sound)), { stop() {} } as never);
  // Nothing is written by the tests; they are told that saving has worked.
  vi.spyOn(data(), "saveSystem").mockResolvedValue(true);
  data().starterData = initStarterData();
  data().eggs = [];
  // Nothing counts as caught or seen until a test says so through own.
  Object.values(data().bestiaryData).forEach((entry) => Object.assign(entry, { caughtAttr: 0n, seenAttr: 0n }));
});

describe("the party", () => {
  test("one button is enough to set out with three, and they are handed over once", async () => {
    const owned = own(costing(3).slice(0, 27));
    await open();
    // Two presses for each of three members, one to start and one to confirm. Three times 3 points
    // is 9 of 10, so a fourth member wouldn't fit.
    press(...Array<Button>(8).fill(ACTION));
    expect(started.map((records) => records.map(({ species }) => species))).toEqual([owned.slice(0, 3)]);
    expect(started[0]![0]).toMatchObject({ bestiaryAttr: 149n, abilityIndex: 0, passive: false });
    // The party has already been handed over, so starting once more must not add a second entry.
    press(SUBMIT, ACTION);
    expect(started).toHaveLength(1);
  });

  test("an empty one can't start, and the refused press opens no menu", async () => {
    own(costing(3).slice(0, 2));
    await open();
    // The press counts as handled, so it returns true, and the error sound is what tells of the
    // refusal.
    expect([press(SUBMIT), standing.sounds.at(-1)]).toEqual([true, "ui/error"]);
  });

  test("what the points don't reach is dimmed and refused; cancel takes the last member back", async () => {
    const [cheap, dear, other] = own([costing(3)[0]!, costing(7)[0]!, costing(4)[0]!]);
    await open();
    const at = (species: CritterSpecies): number => screen.grid.species.indexOf(species);
    // The first costs 7 and leaves 3 points. The second costs 4 and is refused, while the one for
    // 3 would still fit and therefore stays bright.
    add(at(dear), at(other));
    expect([screen.party.species, rows()[0]]).toEqual([[dear], "Add to Party (not enough points)"]);
    expect([cheap, other, dear].map((species) => screen.grid.cells[at(species)]!.icon.alpha)).toEqual([
      1, 0.375, 0.375,
    ]);
    // This one closes the menu that the refused species has left open; the next takes back the
    // only member, and the points are at 0 again.
    press(CANCEL);
    await standing.wait(350);
    press(CANCEL);
    expect(screen.column.valueLimitLabel.text).toBe("0/10");
  });

  test("the second half of a double click on 'Add to Party' doesn't press 'Random', which lies under it", async () => {
    own(costing(1).slice(0, 9));
    await open();
    press(ACTION, ACTION);
    const [random] = screen.column.getAll("type", "Zone");
    // Comes right after the press that added the member and must be ignored; the same tap 450 ms
    // later adds another.
    tapOn(random!);
    expect(screen.party.members).toHaveLength(1);
    await standing.wait(450);
    tapOn(random!);
    expect(screen.party.members).toHaveLength(2);
  });

  test("random picks stop at six, and are all different", async () => {
    // Seven species at 1 point each would fit into 10 points, so it is the size of the party that
    // stops the picks at six.
    own(costing(1).slice(0, 7));
    await open();
    for (let i = 0; i < 8; i++) {
      screen.focus(Area.RANDOM);
      press(ACTION);
    }
    expect([screen.party.members.length, new Set(screen.party.species).size]).toEqual([6, 6]);
  });

  test("a hidden ability and a nature's effect are dark on the panel's pale ground", async () => {
    const [species] = own(costing(3).slice(0, 1));
    // Leaves the species nothing but its hidden ability, whose name has a colour of its own.
    data().starterData[species!.speciesId]!.abilityAttr = 4;
    await open();
    screen.setCursor(0);
    const nature = getNatureName(Nature.LONELY, { includeStatEffects: true, forStarterSelect: true });
    const colors = [String(screen.panel.traits.abilityText.style.color), ...nature.match(/(?<=color=)#\w+/g)!];
    // Each colour is reduced to the V of HSV, its brightness from 0 to 1. The nature text carries
    // its colours as tags, from which the pattern above takes the hex codes.
    const values = [...new Set(colors)].map((color) => Phaser.Display.Color.HexStringToColor(color).v);
    expect(values).toHaveLength(4);
    expect(Math.max(...values)).toBeLessThan(0.8);
  });

  test("a member takes along what is set for it later: name, nature, ability, moves and passive", async () => {
    const [species] = own(costing(3).slice(0, 2));
    // 5 sets the bits for the first and the third ability, so one cycle leads to index 2. 15 sets
    // four bits, one for each egg move.
    const starter = Object.assign(data().starterData[species.speciesId]!, { abilityAttr: 5, eggMoves: 15 });
    // The passive costs 35 of these, which leaves 1. That is too little to reduce the cost, so
    // valueReduction stays at 0.
    starter.candyCount = 36;
    await open();
    // Joins before anything is changed, so the record at the end shows whether the member follows
    // later choices.
    add(0);
    screen.setCursor(0);
    press(Button.CYCLE_NATURE, Button.CYCLE_ABILITY, ACTION);
    choose("Change Moves");
    press(ACTION);
    // Going up from the top wraps to the end of the list, and the second row from the end is the
    // fourth egg move. It replaces the first move.
    press(UP, UP, ACTION, CANCEL, ACTION);
    choose("Use Candies");
    await standing.wait(400);
    choose("Unlock Passive");
    press(ACTION);
    choose("Use Candies");
    choose("Reduce Cost");
    press(CANCEL, ACTION);
    choose(t("menu:rename"));
    // The form hands over the name in base64. The record keeps it like that, while the panel shows
    // it decoded.
    standing.ui.getHandler<RenameFormUiHandler>().shownWith!.buttonActions[0]!(btoa("Pip"));
    expect(screen.panel.nameText.text).toBe("Pip");
    press(SUBMIT, ACTION);
    const [record] = started[0]!;
    expect(record).toMatchObject({ nature: Nature.LONELY, abilityIndex: 2, passive: true, nickname: btoa("Pip") });
    expect(record!.moveset![0]).toBe(data().getEffectiveEggMoves(species.speciesId)[3]);
    expect([starter.candyCount, starter.valueReduction]).toEqual([1, 0]);
  });

  test("neither a double tap on what opens the wares nor a single one on them buys any", async () => {
    const [species] = own(costing(3));
    const starter = Object.assign(data().starterData[species!.speciesId]!, { candyCount: 60 });
    await open();
    screen.setCursor(0);
    press(ACTION);
    choose("Use Candies");
    const tapReduceCost = (): void => {
      const list = standing.ui.getByName<Phaser.GameObjects.Container>("option-select-OPTION_SELECT");
      const [text] = (list.list[1] as Phaser.GameObjects.Container).list as Phaser.GameObjects.Text[];
      // One text holds all rows, so 1.5 row heights down is the middle of the second row.
      text!.emit("pointerdown", standing.game.scene.input.activePointer, 0, (text!.height * 1.5) / rows().length);
    };
    standing.game.scene.inputMethod = "touch";
    // The first tap comes as soon as the list is open and is ignored. The second comes after a
    // pause but only marks the row. The third, after the loop, buys.
    for (let i = 0; i < 2; i++) {
      tapReduceCost();
      expect(starter.candyCount).toBe(60);
      await standing.wait(500);
    }
    tapReduceCost();
    standing.game.scene.inputMethod = "";
    expect(starter.candyCount).toBeLessThan(60);
  });

  test("nor does a key that is held a little too long", async () => {
    const [species] = own(costing(3));
    const starter = Object.assign(data().starterData[species!.speciesId]!, { candyCount: 60 });
    await open();
    screen.setCursor(0);
    press(ACTION);
    const { held } = standing.game.scene.uiInputs;
    // The key that opened the list counts as still held, so the press below must not buy. Once it
    // is let go and a moment has passed, the same press does.
    held.set(ACTION, { button: ACTION, controller_type: "keyboard" });
    choose("Use Candies");
    press(ACTION);
    expect(starter.candyCount).toBe(60);
    held.delete(ACTION);
    await standing.wait(400);
    press(ACTION);
    expect(starter.candyCount).toBeLessThan(60);
  });

  test("a tap leads back from the individual values, and then from the screen", async () => {
    own(costing(3));
    await open();
    const hints = standing.ui
      .getByName<Phaser.GameObjects.Container>("starter-select")
      .list.find((part) => part instanceof KeyHints)!;
    const tapBack = (): boolean => (hints.list.at(-1) as Phaser.GameObjects.Container).list.at(-1)!.emit("pointerdown");
    screen.setCursor(0);
    screen.enableIVEditMode();
    // The first tap just closes the editor; the second, with no editor open, asks whether to
    // leave.
    tapBack();
    expect([screen.ivEditor, standing.ui.getMode()]).toEqual([null, UiMode.STARTER_SELECT]);
    tapBack();
    expect(standing.ui.getMode()).toBe(UiMode.CONFIRM);
  });

  test("a PT run lists by uses left, and turns away a species without any", async () => {
    const [none, few, endless] = own(costing(2).slice(0, 3));
    // -1 stands for uses without end and sorts before any number. The first species has no entry,
    // which counts as 0.
    Object.assign(data().initPtSoudacheData().critterInventory, { [few.speciesId]: 3, [endless.speciesId]: -1 });
    await open(GameModes.PT_SOUDACHE);
    expect(screen.grid.species).toEqual([endless, few, none]);
    expect(screen.grid.cells.slice(0, 3).map(({ label }) => label.text)).toEqual(["∞", "×3", "×0"]);
    add(2);
    // The refusal is told as a message, which has to be finished before a press can dismiss it.
    await standing.game.until(() => !screen.pendingPrompt);
    press(ACTION);
    expect([screen.party.members, screen.tutorialActive]).toEqual([[], false]);
  });

  test.each([
    [GameModes.CLASSIC, true],
    [GameModes.PT_SOUDACHE, false],
    [GameModes.QORVA, false],
  ])("offers individual values only where they count (mode %i)", async (mode, isOffered) => {
    const [{ speciesId }] = own([costing(2)[0]!]);
    // One use is left, so that in a PT run the species isn't turned away for lack of uses, which
    // would hide the real reason.
    data().initPtSoudacheData().critterInventory[speciesId] = 1;
    await open(mode);
    screen.setCursor(0);
    press(ACTION);
    expect(rows().includes("Show IVs")).toBe(isOffered);
  });

  test.each([
    [GameModes.CLASSIC, true],
    [GameModes.PT_SOUDACHE, false],
  ])("offers to switch a passive off only where that counts (mode %i)", async (mode, isOffered) => {
    const [{ speciesId }] = own([costing(2)[0]!]);
    // The passive is both unlocked and switched on; otherwise the row would be missing in every
    // mode.
    data().starterData[speciesId]!.passiveAttr = PassiveAttr.UNLOCKED | PassiveAttr.ENABLED;
    data().initPtSoudacheData().critterInventory[speciesId] = 1;
    await open(mode);
    screen.setCursor(0);
    press(ACTION);
    expect(rows().includes("Disable Passive")).toBe(isOffered);
  });

  test("a squad may take the uncaught, but no legend to fight", async () => {
    await open(GameModes.QORVA);
    // Nothing is owned here, and still all starters are listed.
    expect(screen.grid.total).toBe(570);
    const { uncaughtText, traits } = screen.panel;
    expect([uncaughtText.visible, traits.parentContainer.visible], "what it takes along is shown").toEqual([
      false,
      true,
    ]);
    expect(traits.abilityText.text).toBe(allAbilities[screen.selected!.species.ability1]!.name);
    add(0);
    expect(screen.canJoin(starters().find(({ legendary }) => legendary)!)).toBe(false);
    // Only four lines have a star that lets them support one.
    const refusals = [SpeciesId.CELWYN, SpeciesId.OLKA].map((id) => screen.party.getRejection(getCritterSpecies(id)!));
    expect(refusals.map((refusal) => refusal!.includes("Light its"))).toEqual([false, true]);
    press(SUBMIT, ACTION);
    // The uncaught member is handed over with moves and an ability, though the player has no data
    // of their own for it.
    expect(started).toMatchObject([[{ moveset: expect.arrayContaining([expect.any(Number)]), abilityIndex: 0 }]]);
  });

  test("a squad needs more than a supporter to set out", async () => {
    // The lit star is what lets this species join beside four others, as a supporter.
    data().initPtSoudacheData().constellations[SpeciesId.TIDRIN] = 1;
    await open(GameModes.QORVA);
    const { species } = screen.grid;
    add(0, 1, 2, 3, species.indexOf(getCritterSpecies(SpeciesId.TIDRIN)!));
    expect(screen.party.members).toHaveLength(5);
    // Takes out the four ordinary members directly, so that the supporter is left alone.
    screen.party.members.splice(0, 4);
    press(SUBMIT);
    await standing.game.until(() => !screen.pendingPrompt);
    press(ACTION);
    expect(started).toEqual([]);
  });

  test("one button is enough for a squad, too", async () => {
    await open(GameModes.QORVA);
    // The limit of 20 presses makes the test fail instead of running on if the start is never
    // reached.
    for (let presses = 0; started.length === 0 && presses < 20; presses++) {
      press(ACTION);
    }
    expect(started).toMatchObject([{ length: standing.game.scene.getPartyMaxSize() }]);
  });

  test("an uncaught species that has no males joins a squad as a female", async () => {
    await open(GameModes.QORVA);
    screen.setSpecies(starters().find(({ malePercent }) => malePercent === 0));
    expect(screen.selected!.female).toBe(true);
  });

  test("a preset team is come back to with its number and its way out", async () => {
    const onClose = vi.fn<() => void>();
    await open(GameModes.QORVA, { eryou: { teamIndex: 2, onClose } });
    await close();
    // This request has neither a number nor a way out, so both can only come from the first visit.
    await open(GameModes.QORVA, { eryou: {} });
    expect(screen.eryouContext?.teamIndex).toBe(2);
    press(CANCEL);
    expect(onClose).toHaveBeenCalledOnce();
  });

  test("a preset team leaves the explanations of points and of experience to the first ordinary run", async () => {
    standing.game.scene.enableTutorials = true;
    const [carrier] = own([costing(2)[0]!]);
    await open(GameModes.QORVA, { eryou: {} });
    screen.mirevaxSpecies = [carrier];
    // Clearing the selection first makes the next call a real change, which is when an explanation
    // would appear.
    screen.setSpecies();
    screen.setSpecies(carrier);
    expect(screen.tutorialActive).toBe(false);
    await close();
    await open();
    expect(screen.tutorialActive).toBe(true);
    // Presses on through the explanation until it is over. The comma makes each press count as not
    // yet done, whatever it returns.
    await standing.game.until(() => screen.tutorialActive === false || (press(ACTION), false));
  });
});

describe("purchases", () => {
  test("two stones unlock a species for one PT run", async () => {
    const [{ speciesId }] = own([costing(2)[0]!]);
    // Three stones pay for one unlock at 2, which leaves 1. The second purchase can't be paid, so
    // the uses stay at 1.
    const saved = Object.assign(data().initPtSoudacheData(), { juexingStoneCount: 3 });
    saved.critterInventory[speciesId] = 0;
    await open(GameModes.PT_SOUDACHE);
    for (const ware of ["x2 Unlock", "x2 One more"]) {
      press(ACTION);
      choose("Awaken");
      choose(ware);
    }
    expect([saved.juexingStoneCount, screen.grid.cells[0]!.label.text]).toEqual([1, "×1"]);
  });

  test("an egg of the species costs candies, and none when no more can be carried", async () => {
    const [{ speciesId }] = own([costing(3)[0]!]);
    const starter = Object.assign(data().starterData[speciesId]!, { candyCount: 60 });
    // With 98 eggs there is room for one more. The first purchase takes 25 of 60 candies; the
    // second is refused though 35 are left, so it is the room that decides.
    data().eggs = Array(98).fill(null);
    await open();
    for (let i = 0; i < 2; i++) {
      press(ACTION);
      choose("Use Candies");
      choose("x25 Buy an Egg");
    }
    expect([starter.candyCount, data().eggs.slice(98)]).toMatchObject([35, [{ species: speciesId }]]);
  });
});

describe("the cursor", () => {
  test.each([
    [UP, [18, 11, 13, 15, 17]],
    [DOWN, [0, 2, 4, 6, 8]],
  ])("leaves the filters for the cell in line with them (%i)", async (direction, cells) => {
    own(starters().slice(0, 20));
    await open();
    // Twenty cells in rows of nine leave the last row with cells 18 and 19. Going up from the
    // second filter aims at column 2, where that row has none, so the cursor takes 11 from the row
    // above. Going down always meets the full first row.
    const reached = cells.map((_, column) => {
      screen.focusFilters(column);
      press(direction);
      return screen.getCursor();
    });
    expect(reached).toEqual(cells);
  });

  test("crosses between a row and whatever stands level with it", async () => {
    own([...costing(1), ...costing(2)].slice(0, 100));
    await open(GameModes.ENDLESS);
    add(0, 1, 2, 3, 4, 5);
    // Nine cells make a row, so row * 9 is its first cell, and going left from there leaves the
    // grid for whatever stands at that height.
    const reached = [0, 1, 2, 3, 4, 5, 6, 7, 8].map((row) => {
      screen.setCursor(row * 9);
      press(LEFT);
      return screen.area === Area.PARTY ? screen.memberCursor : Area[screen.area];
    });
    expect(reached).toEqual(["RANDOM", 0, 1, 2, 3, 4, 5, "START", "START"]);
    screen.grid.scrollTo(2);
    // The first member stands level with the second visible row. Scrolled by two, that is row 3,
    // cells 27 to 35: left goes round to its end and right to its beginning.
    expect([LEFT, RIGHT].map((way) => screen.focusMember(0) && press(way) && screen.getCursor())).toEqual([35, 27]);
    screen.focusMember(5);
    // Removes the sixth member, and the selection falls to the one that is now last.
    press(CANCEL);
    expect(screen.selected!.species).toBe(screen.party.species[4]);
  });

  test("scrolls through all starters with the cells of one page", async () => {
    const all = own(starters());
    await open();
    // 63 rows of nine lie above cell 567, the first of the last row. The 81 cells are reused for
    // all 570 species, so the last row has just three visible ones.
    press(...Array<Button>(63).fill(DOWN));
    expect([screen.selected!.species, screen.grid.cells.length]).toEqual([all[567], 81]);
    expect(screen.grid.cells.findLast(({ visible }) => visible)!.species).toBe(all.at(-1));
    press(DOWN);
    expect(screen.grid.cells[0]!.species).toBe(all[0]);
  });
});

describe("the filters", () => {
  test("a species is listed under its rarest coat only", async () => {
    const [plain, rare] = [...own([starters()[0]!]), ...own([starters()[1]!], 183n)];
    await open();
    const caught = screen.filterBar.getFilter(DropDownColumn.CAUGHT)!;
    caught.setAllOptions(1);
    // Each row of the filter is looked at by itself. The rare species shows up in one of them and
    // not again among the plain ones.
    const listed = [1, 2, 3, 4, 5].map((row) => caught.setCursor(row) && screen.grid.species);
    expect(listed).toEqual([[], [rare], [], [plain], starters().slice(2)]);
  });

  test("equals keep their order either way round", async () => {
    const [a, b, c] = own(starters().slice(0, 3));
    data().starterData[b.speciesId]!.candyCount = 5;
    await open();
    const order = screen.filterBar.getFilter(DropDownColumn.SORT)!;
    // The two species without candies keep their order in both directions. Simply reversing the
    // first result would give b, c, a.
    const sorted = [1, 2].map(() => (order.toggleOptionState(SortCriteria.CANDY), screen.grid.species));
    expect(sorted).toEqual([
      [a, c, b],
      [b, a, c],
    ]);
  });

  test("cancel closes the list, then resets its column, then asks to leave", async () => {
    own(starters());
    await open();
    press(STATS, DOWN, CANCEL);
    expect(new Set(screen.grid.species.map(({ generation }) => generation))).toEqual(new Set([1]));
    // The first of these resets the generation, which closing the list had left in force. The last
    // CANCEL, two columns further on, finds nothing to reset and asks to leave.
    press(CANCEL, RIGHT, RIGHT);
    expect(screen.grid.total).toBe(570);
    press(CANCEL);
    expect(standing.ui.getMode()).toBe(UiMode.CONFIRM);
  });
});

describe("what is remembered", () => {
  test.each([
    [{}, 198n],
    [{ shiny: false }, 149n],
    [{ female: true, form: 2 }, 586n],
  ])("%o decides the look", (chosen, attr) => {
    expect(getCurrentBestiaryProps(own([starters()[0]!], 223n)[0]!, chosen)).toBe(attr);
  });

  test("coats go round from the rarest through the plain one", async () => {
    own([starters()[0]!], 223n);
    await open();
    // Gives false for the plain coat and the number of the variant otherwise. The third press is
    // back at the rarest, so the round is complete.
    const coats = [1, 2, 3].map(() => press(Button.CYCLE_SHINY) && screen.selected!.shiny && screen.selected!.variant);
    expect(coats).toEqual([false, 0, 2]);
  });

  test("choices that the player does not own are dropped; names, favourites and what was paid for stay", async () => {
    const [owned, uncaught] = starters();
    own([owned]);
    loadStarterPreferences(standing.game.scene.player);
    saveStarterPreferences(standing.game.scene.player, {
      [owned.speciesId]: { shiny: true, variant: 1, ability: 2, nature: 20, female: true, nickname: "%" },
      [uncaught.speciesId]: { favorite: true, nickname: "%", nature: 20, ptPassive: 7 },
    });
    // The name "%" can't be decoded, which is reported once; the name is kept as it is
    // nevertheless.
    vi.spyOn(console, "error").mockImplementationOnce(() => {});
    await open();
    await close();
    // Of the caught species the coat, ability and nature go, as they aren't owned. The uncaught
    // one loses its nature but keeps the mark, the name and the paid passive.
    expect(Object.values(loadStarterPreferences(standing.game.scene.player))).toEqual([
      { female: true, nickname: "%" },
      { favorite: true, nickname: "%", ptPassive: 7 },
    ]);
  });

  test("changes reach the save after a pause or on leaving, whose older copy would undo them at the next start", async () => {
    const [{ speciesId }] = own([starters()[0]!]);
    const saved: unknown[] = [];
    vi.spyOn(data(), "saveSystem").mockImplementation(
      async () => !!saved.push(data().getSystemSaveData().starterPreferences![speciesId]),
    );
    await open();
    press(Button.CYCLE_NATURE, Button.CYCLE_NATURE);
    await standing.game.until(() => saved.length > 0);
    // Two quick changes lead to one save that holds the second of them.
    expect(saved).toEqual([{ nature: Nature.BRAVE }]);
    press(Button.CYCLE_GENDER);
    await close();
    expect(saved.slice(1)).toEqual([{ nature: Nature.BRAVE, female: true }]);
  });

  test("individual values go down by ten when held, never above the best, and are kept only when confirmed", async () => {
    const [{ speciesId }] = own([starters()[0]!]);
    await open();
    // Opens the editor from the menu, presses the buttons and returns what is stored afterwards,
    // or undefined if nothing is.
    const edit = (...buttons: Button[]): number[] | undefined => {
      press(ACTION);
      choose("IVs");
      press(...buttons);
      return loadStarterPreferences(standing.game.scene.player)[speciesId]?.customIvs;
    };
    const best = data().bestiaryData[speciesId]!;
    const chosen = (): number[] =>
      getStarterIvs(best.ivs, loadStarterPreferences(standing.game.scene.player)[speciesId]);
    expect(edit(LEFT, CANCEL)).toBeUndefined();
    // Four steps of one lead from 31 to 27, and the fifth is a step of ten, to 17. The second
    // value is already at its best of 20, so going right leaves it there.
    edit(LEFT, LEFT, LEFT, LEFT, LEFT, DOWN, RIGHT, ACTION);
    expect(chosen()).toEqual([17, 20, 20, 20, 20, 20]);
    best.ivs = [31, 20, 25, 20, 20, 31];
    // Only the lowered value was a choice. The others stood at their best and follow it when it
    // rises, here to 25 and 31.
    expect(chosen(), "after a better one was caught").toEqual([17, 20, 25, 20, 20, 31]);
    expect(edit(RIGHT, ACTION)![0]).toBe(18);
  });
});
