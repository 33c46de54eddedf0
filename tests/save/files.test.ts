/*
 * Exports, imports and erases progress, runs and the history through the page, and checks what is
 * left in local storage and on the server. A test usually takes the text of a file from
 * download(), may alter it with changed(), offers it with pick() and answers the question with
 * agree(), which tells whether a reload was asked for. After a reload the page has to be opened
 * again before the result can be seen; after a failure said() has the reason. Another device is
 * played by closing the page and exchanging its storage with stored() and restore().
 */
import { expect, test, vi } from "vitest";
import { GameModes } from "../../src/core/enums/run";
import { GameDataType } from "../../src/core/enums/save";
import { UiMode } from "../../src/core/enums/ui-mode";
import { t } from "../../src/core/text/i18n";
import { decrypt, encrypt } from "../../src/save/encoding";
import { processImportedFile } from "../../src/save/game-data/files";
import { convertSystemDataStr } from "../../src/save/save-file";
import { MenuUiHandler } from "../../src/ui/menu/menu-ui-handler";
import { getSaveDataOptions } from "../../src/ui/menu/save-data-list";
import { fillStorage, Page, restore, stored } from "./page";

const page = new Page();
const { SYSTEM, SESSION, RUN_HISTORY } = GameDataType;

/** The name and the text of what is offered for download. */
async function download(type: GameDataType): Promise<[name: string, text: string]> {
  // A plain object takes the place of the link, so that its click does nothing and the file name
  // can be read from it. Only the very next createElement gets it, so the export has to follow at
  // once.
  const link = { download: "", click: () => {} };
  const urls = vi.spyOn(URL, "createObjectURL");
  vi.spyOn(document, "createElement").mockReturnValueOnce(link as never);
  const exported = page.scene.gameData.tryExportData(type);
  await page.until(() => link.download !== "");
  await exported;
  return [link.download, await (urls.mock.lastCall![0] as Blob).text()];
}

/**
 * A field changed to undefined is dropped by JSON.stringify, so { modifiers: undefined } gives a
 * file without modifiers.
 */
const changed = (file: string, change: object): string =>
  encrypt(JSON.stringify({ ...JSON.parse(decrypt(file, false)), ...change }), false);

async function pick(type: GameDataType, file: string, slot = 0): Promise<void> {
  // Spying again on a spied method gives the same spy. Its earlier calls are cleared, so that
  // said() can't find words from before this import.
  vi.spyOn(MenuUiHandler.prototype, "showText").mockClear();
  await page.scene.ui.setOverlayMode(UiMode.MENU, {});
  processImportedFile(page.scene.gameData, type, slot, file);
  await page.wait(2000);
}

/** Answers whether the page is reloaded for it. */
async function agree(): Promise<boolean> {
  // The reload is only counted. To see its effect, a test has to open the page again itself.
  const reload = vi.fn<() => void>();
  Object.assign(window.location, { reload });
  await page.waitFor("CONFIRM");
  await page.wait(1100);
  page.press("UP", "ACTION");
  // Being back in the menu without a reload means that it failed. Both ends are waited for, or a
  // failure would never be answered with false.
  await page.until(() => reload.mock.calls.length > 0 || page.mode === "MENU");
  return reload.mock.calls.length > 0;
}

/**
 * Calls with an empty text are passed over. showText has to be spied on before, by pick() or by
 * the test itself.
 */
const said = (): string => vi.mocked(MenuUiHandler.prototype.showText).mock.calls.findLast(([text]) => text)![0];

test("keys are shortened inside longer ones too, and come back", async () => {
  await page.open();
  // "$s" is also the beginning of "$sa": replaced blindly, "$sa" would come back as "seenCounta".
  // And "eggMoves" has to become "$em" although the key goes on after it.
  const long = '{"seenAttr":1,"seenCount":2,"caughtCount":3,"caughtAttr":4,"passiveAttr":6,"eggMovesUnlocked":{}}';
  const short = '{"$sa":1,"$s":2,"$c":3,"$ca":4,"$pa":6,"$emUnlocked":{}}';
  expect(convertSystemDataStr(page.scene.gameData, long, true)).toBe(short);
  expect(convertSystemDataStr(page.scene.gameData, short.replace("$pa", "$pAttr"))).toBe(long);
});

test("earlier progress comes back from its file under the player's own ids, but only after a yes", async () => {
  await page.begin(1);
  const { trainerId, gameStats } = page.scene.gameData;
  // A number of its own, so it stays at the count of the export while the play goes on.
  const { battles } = gameStats;
  const [name, file] = await download(SYSTEM);
  expect(name).toBe("data_Player.vnsv");
  await page.playToWave(3);
  const before = stored();
  await pick(SYSTEM, file);
  await page.waitFor("CONFIRM");
  await page.wait(1100);
  page.press("CANCEL");
  expect([page.mode, stored()]).toEqual(["MENU", before]);
  // The file now bears another trainerId, which must not take the place of the player's.
  await pick(SYSTEM, changed(file, { trainerId: trainerId + 1 }));
  expect(await agree()).toBe(true);
  await page.open();
  expect(page.scene.gameData).toMatchObject({ trainerId, gameStats: { battles } });
});

test("a run is exported as far as it has been played, and goes on from another slot, also out of an early file", async () => {
  await page.begin(3);
  const [, file] = await download(SESSION);
  // In an early file the text is written as hex digits before it is encrypted.
  await pick(SESSION, encrypt(Buffer.from(decrypt(file, false)).toString("hex"), false), 3);
  expect(await agree()).toBe(true);
  localStorage.removeItem("sessionData3_Player");
  await page.open();
  const session = page.scene.gameData.getSession(3);
  await page.wait(1000);
  expect((await session)?.waveIndex).toBe(3);
});

test("a run from a file is offered a free slot", async () => {
  await page.begin(1);
  await page.scene.ui.setOverlayMode(UiMode.MENU, {});
  const menu = page.scene.ui.getHandler<MenuUiHandler>();
  menu.openList({ options: getSaveDataOptions(menu) });
  await page.waitFor("MENU_OPTION_SELECT");
  page.choose("menuUiHandler:importSession");
  await page.until(() => page.options[0] === "Slot 1");
  // The run begun above fills the first slot, index 0, so the cursor has to stand on index 1.
  expect(page.scene.ui.getHandler().getCursor()).toBe(1);
});

test("a run comes back from its file on another device, and stays when the one that deleted it is opened again", async () => {
  await page.begin(1);
  await page.open();
  const [, file] = await download(SESSION);
  await page.scene.gameData.deleteSession(0);
  await page.close();
  // What the first device remembers, after the deletion. With nothing but the settings put back,
  // the page starts like one on another device.
  const desk = stored();
  restore({ settings: desk.settings! });
  await page.open();
  await pick(SESSION, file);
  expect(await agree()).toBe(true);
  await page.close();
  restore(desk);
  // The first opening gives the old device time to act on what it remembers, the second shows
  // whether the run has outlasted that.
  await page.open();
  await page.wait(1000);
  await page.open();
  expect([await page.continue(), page.waveOnServer]).toEqual([1, 1]);
});

test("earlier progress that is brought back on another device stays, however much more had been won here", async () => {
  await page.begin(1);
  const [, file] = await download(SYSTEM);
  // This device now has more battles than the file, and yet the 0 of the file must hold when it is
  // opened again.
  await page.playToWave(13);
  await page.close();
  const desk = stored();
  restore({ settings: desk.settings! });
  await page.open();
  await pick(SYSTEM, file);
  expect(await agree()).toBe(true);
  await page.close();
  restore(desk);
  await page.open();
  expect(page.battles).toBe(0);
});

test("the history comes back whole from its file, in place of the one there is", async () => {
  await page.begin(1);
  expect(await page.scene.gameData.tryExportData(RUN_HISTORY)).toBe(false);
  await page.playToTitle(true);
  const history = await page.scene.gameData.getRunHistoryData();
  const [name, file] = await download(RUN_HISTORY);
  expect([name, Object.keys(history).length]).toEqual(["runHistoryData_Player.vnsv", 1]);
  // A second entry under another timestamp: if the file were merged in instead of replacing the
  // history, both would be left.
  await page.scene.gameData.saveRunHistory({ ...Object.values(history)[0]!.entry, timestamp: 1 }, true);
  await pick(RUN_HISTORY, file);
  expect(await agree()).toBe(true);
  await page.open();
  expect(await page.scene.gameData.getRunHistoryData()).toEqual(history);
  page.choose("menu:runHistory");
  await page.waitFor("RUN_HISTORY");
  page.press("ACTION");
  expect(page.mode).toBe("RUN_INFO");
  page.scene.gameData.clearLocalRunHistory();
  expect(page.scene.gameData.getLocalStorageUsage().runHistory).toBe(0);
});

test("a page that another device has overtaken exports that one's progress, and still may not write over it", async () => {
  await page.begin(1);
  page.server.playElsewhere();
  // The 7 is set on the server alone, so finding it in the file shows that the export did not just
  // take the page's own progress.
  const later = JSON.stringify({ ...JSON.parse(page.server.system!), timestamp: Date.now(), pt: 7 });
  page.server.system = later;
  const [, file] = await download(SYSTEM);
  expect(JSON.parse(decrypt(file, false)).pt).toBe(7);
  await pick(SYSTEM, file);
  expect(await agree()).toBe(false);
  await page.wait(1500);
  expect([said(), page.server.system]).toEqual([expect.stringContaining("open elsewhere"), later]);
});

test("an import that was given up stays undone when it reaches the server after all", async () => {
  await page.begin(1);
  const [, file] = await download(SYSTEM);
  Object.assign(page.server, { fault: "late", faultyPaths: /system\/update/ });
  await pick(SYSTEM, changed(file, { pt: 7 }));
  expect(await agree()).toBe(false);
  // The write arrives although the page has already given it up. The next opening must come out at
  // the page's own 0, not at this 7.
  await page.until(() => JSON.parse(page.server.system!).pt === 7);
  page.server.fault = null;
  await page.open();
  expect(page.scene.gameData.pt).toBe(0);
});

test("an import is not undone by a save that was still on its way", async () => {
  await page.begin(1);
  const [, file] = await download(SYSTEM);
  page.server.fault = "late";
  // Not awaited, since the save still has to be under way when the import begins.
  void page.scene.gameData.saveSystem();
  await page.wait(5000);
  page.server.fault = null;
  await pick(SYSTEM, changed(file, { pt: 7 }));
  expect(await agree()).toBe(true);
  await page.wait(20_000);
  expect(JSON.parse(page.server.system!).pt).toBe(7);
});

test("a file that is damaged, of another kind or not allowed is refused without a question", async () => {
  await page.begin(1);
  const [[, system], [, session]] = [await download(SYSTEM), await download(SESSION)];
  const run = { entry: {}, isVictory: false, isFavorite: false };
  const before = stored();
  // The words are given only where they differ: that run is refused for its mode, not as damaged.
  // In the history one bad entry is enough, here the second with a field too many.
  for (const [type, file, words = "couldn't be loaded"] of [
    [SYSTEM, "not a save"],
    [SYSTEM, system.slice(0, 400)],
    [SYSTEM, session],
    [SYSTEM, changed(system, { bestiaryData: { 1: null } })],
    [SYSTEM, changed(system, { eggPity: 5 })],
    [SESSION, system],
    [SESSION, changed(session, { party: [] })],
    [SESSION, changed(session, { enemyParty: [] })],
    [SESSION, changed(session, { gameMode: 99 })],
    [SESSION, changed(session, { arena: { biome: 999 } })],
    [SESSION, changed(session, { modifiers: undefined })],
    [SESSION, changed(session, { gameMode: GameModes.PT_SOUDACHE }), "can't be imported"],
    [RUN_HISTORY, encrypt(JSON.stringify({ 1: run, 2: { ...run, more: 1 } }), false)],
  ] as [GameDataType, string, string?][]) {
    // No agree() follows: if a question had been asked, the mode would not be MENU.
    await pick(type, file);
    expect([page.mode, said()]).toEqual(["MENU", expect.stringContaining(words)]);
  }
  expect(stored()).toEqual(before);
});

test.each([
  ["no space", () => fillStorage((key) => key === "sessionData_Player")],
  ["can't be reached", () => vi.spyOn(globalThis, "fetch").mockRejectedValue(new Error("No line"))],
])("an import that fails with '%s' says so and leaves the run as it was", async (words, breakIt) => {
  await page.begin(1);
  const [, file] = await download(SESSION);
  await page.playToWave(2);
  const before = stored().sessionData_Player;
  await pick(SESSION, file);
  // Broken only after the file has been picked, so that the failure comes with the yes and not
  // with the reading.
  breakIt();
  expect(await agree()).toBe(false);
  await page.wait(1500);
  expect([said(), stored().sessionData_Player]).toEqual([expect.stringContaining(words), before]);
});

// battles also tells the two outcomes apart: 0 where the saves are erased in spite of a slow
// answer, 1 where they are all kept.
test.each([
  [{ delay: 4000 }, "have been erased", "New Game", 0],
  ["silent", "can't be reached", "Continue", 1],
] as const)("all saves are erased, runs too, or none: the server is %j", async (fault, words, first, battles) => {
  await page.begin(2);
  // Stored under another player's name, so it has to outlast the erasing.
  localStorage.setItem("runHistoryData_Anna", "hers");
  await page.scene.ui.setOverlayMode(UiMode.MENU, {});
  const menu = page.scene.ui.getHandler<MenuUiHandler>();
  vi.spyOn(MenuUiHandler.prototype, "showText");
  menu.openList({ options: getSaveDataOptions(menu) });
  await page.waitFor("MENU_OPTION_SELECT");
  page.choose("menuUiHandler:clearAll");
  page.server.fault = fault;
  // The menu does not come back before that: a run that was played on meanwhile would be deleted as well.
  expect(await agree()).toBe(battles === 0);
  expect([said(), localStorage.getItem("runHistoryData_Anna")]).toEqual([expect.stringContaining(words), "hers"]);
  page.server.fault = null;
  await page.open();
  expect([page.options[0], page.battles]).toEqual([first, battles]);
  // Whoever begins anew is asked again who walks through the game.
  expect(page.told.filter((text) => text === t("menu:boyOrGirl"))).toHaveLength(battles === 0 ? 2 : 1);
});
