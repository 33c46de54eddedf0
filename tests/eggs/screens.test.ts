/*
 * Drives the egg screens by presses and taps on a standing UI: the gacha with its machines, the
 * egg list and its grid, and the panel for a new creature. Each test gets a fresh GameData with
 * tutorials off, while the scene itself is shared, so changes to its inputs or textures are undone
 * by hand. Screens are opened over the menu, and leaving them has to bring the menu back. Saving
 * is mocked in the tests that pull eggs, and atRest waits until the gacha has finished moving.
 */
import { deflateSync } from "fflate";
import Phaser from "phaser";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { offerPicture } from "../../src/loading/offered-pictures";
import { openPack } from "../../src/loading/packs";
import { BestiaryAttr } from "../../src/core/bestiary-attr";
import { Button } from "../../src/core/enums/button";
import { Gender } from "../../src/core/enums/creature";
import { EggSourceType, GachaType } from "../../src/core/enums/egg";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TextStyle } from "../../src/core/enums/text-style";
import { UiMode } from "../../src/core/enums/ui-mode";
import { PNG_HEAD_BYTES } from "../../src/core/startup/pack-format";
import { Egg } from "../../src/eggs/egg";
import { GameData } from "../../src/save/game-data";
import type { EggGachaUiHandler } from "../../src/ui/eggs/egg-gacha-ui-handler";
import { LeaveButton } from "../../src/ui/eggs/egg-grid";
import { GachaMachine } from "../../src/ui/eggs/gacha-machine";
import { GachaOptions } from "../../src/ui/eggs/gacha-options";
import type { PlainMode } from "../../src/ui/screens";
import { ScrollableGridUiHandler } from "../../src/ui/scrollable-grid";
import { getTextColor } from "../../src/ui/text/styles";
import { useStandingUi } from "../ui/standing-ui";

const { UP, DOWN, LEFT, RIGHT, ACTION, CANCEL } = Button;
const screen = useStandingUi();
let save: GameData;

beforeEach(() => {
  save = screen.game.scene.gameData = new GameData(screen.game.scene.player);
  screen.game.scene.enableTutorials = false;
});

afterEach(() => vi.restoreAllMocks());

/**
 * Replaces the whole list at once, so no voucher is spent.
 */
const hold = (count: number): void => {
  save.eggs = Array.from({ length: count }, () => new Egg({ sourceType: EggSourceType.EVENT }));
};

/** Over the menu, to which it leads back. */
async function open(mode: PlainMode): Promise<void> {
  await screen.open(UiMode.MENU, {});
  // The call is not awaited; the next line waits until the mode is set and no overlay is active
  // any more, since input is meant for the finished screen.
  void screen.ui.setOverlayMode(mode);
  await screen.game.until(() => screen.ui.getMode() === mode && !screen.ui.overlayActive);
}

/**
 * Returns whichever handler is current, so the type holds only while the gacha is open.
 */
const gacha = (): EggGachaUiHandler => screen.ui.getHandler();
/** Twenty-five eggs take their time. */
const atRest = (): Promise<void> => screen.game.until(() => !gacha().transitioning, 90_000);

test("a machine's sign waits for the machine", async () => {
  const { textures } = screen.game.scene;
  const url = "images/egg/gacha_legendary.png";
  // A pack is a four-byte length, then a JSON table of names and sizes, then the bytes themselves,
  // all deflated. This one holds just the head of a single picture, filled with ones.
  const table = new TextEncoder().encode(JSON.stringify([[url, PNG_HEAD_BYTES]]));
  const length = new Uint8Array(new Uint32Array([table.length]).buffer);
  await openPack("pack", deflateSync(Uint8Array.of(...length, ...table, ...Buffer.alloc(PNG_HEAD_BYTES, 1))).buffer);
  let arrive!: (picture: Response) => void;
  // The request stays open until arrive is called, so the sign can be looked at while the picture
  // is certain not to be there.
  vi.spyOn(globalThis, "fetch").mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  vi.stubGlobal("createImageBitmap", async () => ({}));
  // There is no card to hand the picture to.
  vi.spyOn(Phaser.Textures.TextureSource.prototype, "update").mockReturnValue();
  offerPicture(textures, "gacha_legendary", url);
  const machine = new GachaMachine(GachaType.LEGENDARY);
  const seesSign = (): boolean => machine.list.some((part) => part instanceof Phaser.GameObjects.Text && part.visible);
  const before = seesSign();
  arrive(new Response("picture"));
  await vi.waitUntil(seesSign, { interval: 1 });
  // The listeners for this texture's removal go first, so that none of them reacts when it is
  // removed.
  textures.removeAllListeners(`${Phaser.Textures.Events.REMOVE_KEY}gacha_legendary`).remove("gacha_legendary");
  vi.unstubAllGlobals();
  // Checked only after the cleanup, so a failure here leaves no stubs or texture behind for other
  // tests.
  expect(before).toBe(false);
});

// The cases lie on either side of what is allowed. Nine vouchers of the first kind do not pay for
// row 1, whatever else is there, but ten do. 74 + 25 = 99 eggs still fit, while at 95 eggs row 2
// is refused and a single egg is not. A refused pull takes no vouchers.
test.each([
  { row: 1, vouchers: [9, 1, 1, 1], held: 0, left: [9, 1, 1, 1], eggs: 0 },
  { row: 1, vouchers: [10, 0, 0, 0], held: 0, left: [0, 0, 0, 0], eggs: 10 },
  { row: 2, vouchers: [0, 1, 0, 0], held: 95, left: [0, 1, 0, 0], eggs: 95 },
  { row: 0, vouchers: [2, 0, 0, 0], held: 95, left: [1, 0, 0, 0], eggs: 96 },
  { row: 4, vouchers: [0, 0, 0, 1], held: 74, left: [0, 0, 0, 0], eggs: 99 },
])("row $row with $vouchers vouchers and $held eggs ends with $eggs", async ({ row, vouchers, held, left, eggs }) => {
  const saved = vi.spyOn(save, "saveSystem").mockResolvedValue(true);
  Object.assign(save.voucherCounts, vouchers);
  hold(held);
  await open(UiMode.EGG_GACHA);
  screen.ui.setCursor(row);
  screen.press(ACTION);
  await atRest();
  expect([Object.values(save.voucherCounts), save.eggs.length]).toEqual([left, eggs]);
  // One sound is played for each egg when the pull runs its full course.
  expect(screen.sounds.filter((sound) => sound === "se/gacha_dispense")).toHaveLength(eggs - held);
  // A pull that works saves once and plays no error sound; a refused one plays the error and saves
  // nothing.
  expect([saved.mock.calls.length, screen.sounds.includes("ui/error")]).toEqual(eggs > held ? [1, false] : [0, true]);
  // After a pull its summary stands open and has to be closed before CANCEL can leave the gacha.
  if (eggs > held) {
    screen.press(ACTION);
    await atRest();
  }
  screen.press(CANCEL);
  await screen.game.until(() => screen.ui.getMode() === UiMode.MENU);
});

test("a key that is held on pays for no more eggs than it was pressed for", async () => {
  vi.spyOn(save, "saveSystem").mockResolvedValue(true);
  // Three vouchers leave enough for further pulls, so it is not a lack of them that keeps the
  // count at one.
  save.voucherCounts[0] = 3;
  const { held } = screen.game.scene.uiInputs;
  // Marked as held before the gacha opens, as if the key that led here had not been let go; the
  // press below therefore buys nothing.
  held.set(ACTION, { button: ACTION, controller_type: "keyboard" });
  await open(UiMode.EGG_GACHA);
  gacha().setCursor(0);
  screen.press(ACTION);
  expect(save.eggs).toHaveLength(0);
  held.clear();
  // Pressed with the key free, this one pays for a pull. The key then counts as held again, so the
  // next press closes the summary, but the last one starts no second pull.
  screen.press(ACTION);
  held.set(ACTION, { button: ACTION, controller_type: "keyboard" });
  await atRest();
  screen.press(ACTION);
  await atRest();
  screen.press(ACTION);
  expect(save.eggs).toHaveLength(1);
  held.clear();
  screen.press(CANCEL);
  await screen.game.until(() => screen.ui.getMode() === UiMode.MENU);
});

test("a finger that misses the way out pays for no further golden pull", async () => {
  vi.spyOn(save, "saveSystem").mockResolvedValue(true);
  save.voucherCounts[3] = 1;
  await open(UiMode.EGG_GACHA);
  // The first visit leaves the cursor on the row of 25 eggs before the screen is closed and opened
  // again.
  gacha().setCursor(4);
  screen.press(CANCEL);
  await open(UiMode.EGG_GACHA);
  await screen.wait(500);
  screen.game.scene.inputMethod = "touch";
  const { list } = screen.ui.getByName<Phaser.GameObjects.Container>("egg-gacha");
  const options = list.find((part) => part instanceof GachaOptions)!;
  // The tap goes to the fifth touch zone, that of the same row.
  const tap = (): unknown => options.getAll("type", "Zone")[4]!.emit("pointerdown");
  tap();
  // A tap about half a second after the opening pays for nothing; the one 400 ms later does.
  expect(save.eggs).toHaveLength(0);
  await screen.wait(400);
  tap();
  expect(save.eggs).toHaveLength(25);
  // The scene outlives the test, so the input method has to be set back.
  screen.game.scene.inputMethod = "";
  await atRest();
  screen.press(ACTION);
  await atRest();
  screen.press(CANCEL);
  await screen.game.until(() => screen.ui.getMode() === UiMode.MENU);
});

test("a press hurries a pull to its summary; one made while the machines slide does not", async () => {
  vi.spyOn(save, "saveSystem").mockResolvedValue(true);
  // The second voucher makes an unwanted extra pull possible, which would show as more than 25
  // eggs.
  save.voucherCounts[3] = 2;
  await open(UiMode.EGG_GACHA);
  gacha().setCursor(4);
  // ACTION comes while the machines are still sliding to the right, and must neither start a pull
  // nor be remembered for later.
  screen.press(RIGHT, ACTION);
  await atRest();
  screen.press(ACTION);
  await screen.wait(100);
  // The first press cuts the pull short and reports true; the second finds nothing left to hurry
  // and reports false.
  expect([screen.press(ACTION), screen.press(ACTION)]).toEqual([true, false]);
  await atRest();
  // Only the first egg was heard before the pull was cut short, yet all 25 arrive.
  expect(screen.sounds.filter((sound) => sound === "se/gacha_dispense")).toHaveLength(1);
  expect(save.eggs.map(({ sourceType }) => sourceType)).toEqual(Array(25).fill(EggSourceType.GACHA_SHINY));
  // The first CANCEL closes the summary, the second leaves the gacha.
  screen.press(CANCEL);
  await atRest();
  screen.press(CANCEL);
  await screen.game.until(() => screen.ui.getMode() === UiMode.MENU);
});

// Nine rows of eleven. With 25 elements the last row holds 22 to 24: RIGHT from 24 wraps to 22,
// and DOWN from 16 would be 27, so it stops at 24. UP from 3 wraps to the last row, where 25 is
// missing, and so lands a row higher on 14. With 120, UP scrolls two rows, or 22 elements: from 5
// to 115, and from 10, as 120 is missing, to 109.
test.each([
  [25, 24, RIGHT, 22],
  [25, 16, DOWN, 24],
  [25, 3, UP, 14],
  [25, 22, LEFT, 24],
  [25, 11, LEFT, 21],
  [120, 5, UP, 22 + 93],
  [120, 10, UP, 22 + 87],
  [105, 98, DOWN, 104],
])("of %i elements, from %i button %i leads to %i", (total, from, button, to) => {
  let cell = -1;
  const grid = new ScrollableGridUiHandler({ setCursor: (next) => cell !== (cell = next) }, 9, 11);
  grid.setTotalElements(total);
  grid.setCursor(from);
  // The cell counts within the visible part, so the offset has to be added to get the element. The
  // key is handled first, as the array is evaluated from left to right.
  expect([grid.processInput(button), grid.getItemOffset() + cell]).toEqual([true, to]);
});

test("the egg list begins at the first egg each time, however many are left", async () => {
  // The long list leaves the cursor on 24, which does not exist in the list of two that follows.
  for (const count of [25, 2]) {
    hold(count);
    await open(UiMode.EGG_LIST);
    expect(screen.ui.getHandler().getCursor()).toBe(0);
    // From 0, UP goes to the start of the last row and LEFT wraps to its end: 24 of 25 eggs, and 1
    // of 2, where the only row is also the last.
    screen.press(UP, LEFT);
    expect(screen.ui.getHandler().getCursor()).toBe(count - 1);
    screen.press(CANCEL);
    await screen.game.until(() => screen.ui.getMode() === UiMode.MENU);
  }
});

test.each([95, 99])("a tap leads back from a list of %i eggs", async (count) => {
  hold(count);
  await open(UiMode.EGG_LIST);
  const page = screen.ui.getByName<Phaser.GameObjects.Container>("egg-list");
  const button = page.list.find((part) => part instanceof LeaveButton)!;
  expect(button.visible).toBe(true);
  // The button listens through its inner zone, so the tap is sent there.
  button.getFirst("type", "Zone").emit("pointerdown");
  await screen.game.until(() => screen.ui.getMode() === UiMode.MENU);
});

test("the panel of a new creature marks only what the bestiary lacks", async () => {
  const { critterInfoContainer: panel, enemyModifierBar } = screen.game.scene;
  const critter = new Egg({ species: SpeciesId.TOVEL, isShiny: true, variantTier: 2 }).generatePlayerCritter();
  // The gender is fixed, so that the marks do not depend on what the egg happened to draw.
  critter.gender = Gender.MALE;
  const marks = (): boolean[] => {
    // The marks are read right after the call, without waiting for the panel to slide in.
    void panel.show(critter, { showMoves: true });
    const { genderMark, starsMark, ability, nature } = panel.facts;
    const labels = [ability, nature].map(({ label }) => label.style.color === getTextColor(TextStyle.SUMMARY_BLUE));
    return [genderMark.visible, starsMark.visible, ...labels];
  };
  expect(marks()).toEqual([true, true, true, true]);
  await save.setCritterCaught(critter, { fromEgg: true, showMessage: false });
  expect(marks()).toEqual([false, false, false, false]);
  // Clears just the bit for this coat, tier 2 being VARIANT_3, so only the stars count as new
  // again.
  save.bestiaryData[SpeciesId.TOVEL]!.caughtAttr &= ~BestiaryAttr.VARIANT_3;
  expect(marks()).toEqual([false, true, false, false]);

  // A ball may catch the next one while the panel is still on its way out.
  void panel.hide();
  await screen.wait(100);
  marks();
  await screen.wait(1000);
  // The second show has to win over the hide that was still running, which would otherwise leave
  // the panel at 372 and invisible.
  expect([panel.visible, panel.x]).toEqual([true, 268]);
  void panel.hide();
  await screen.wait(1000);
  expect([panel.visible, panel.x, enemyModifierBar.visible]).toEqual([false, 372, true]);
});
