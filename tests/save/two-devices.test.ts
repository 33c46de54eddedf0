import { expect, test, vi } from "vitest";
import { type PhaseOf, phases } from "../../src/core/phase";
import { t } from "../../src/core/text/i18n";
import { initDailyRun } from "../../src/run/phases/daily-run";
import { decrypt } from "../../src/save/encoding";
import { changePlayer } from "../../src/save/player";
import { saveAndQuit as saveAndQuitRun } from "../../src/ui/menu/leaving";
import type { MenuUiHandler } from "../../src/ui/menu/menu-ui-handler";
import { fillStorage, Page, restore, SESSION_KEY, stored, SYSTEM_KEY } from "./page";

const page = new Page();

const battles = (): number => page.scene.gameData.gameStats.battles;

/** The battles of the progress and the wave of the run that were kept aside. */
function keptAside(): (number | undefined)[] {
  const [system, session] = [SYSTEM_KEY, SESSION_KEY].map((key) => {
    const text = stored()[`${key}_replaced`];
    return text && JSON.parse(decrypt(text, false));
  });
  return [system?.gameStats.battles, session?.waveIndex];
}

const NOTICES = ["ownSaveReplaced", "otherSaveReplaced", "ownRunReplaced", "otherRunReplaced", "runSetBack"];
const notices = (): string[] =>
  NOTICES.filter((name) => page.told.includes(t(`menu:${name}`, { slot: 1 }))).map((name) =>
    name.replace("Replaced", ""),
  );

/** Closes the page, and opens one on a device with that storage. Answers the storage of the one that was left. */
async function changeTo(device: Record<string, string> = { settings: stored().settings! }) {
  await page.close();
  const left = stored();
  restore(device);
  page.told.length = 0;
  await page.open();
  return left;
}

/** Another device saves progress of its own, and the player comes back to this one. */
async function buyElsewhere(): Promise<void> {
  const device = await changeTo();
  await page.scene.gameData.saveSystem();
  await changeTo(device);
}

async function playOnTo(wave: number): Promise<void> {
  await page.continue();
  await page.playToWave(wave);
}

const saveAndQuit = (): Promise<boolean> =>
  page.scene.gameData.saveAll({ skipAccountCheck: true, sync: true, storedSession: true, storedSystem: true });

test.each([
  ["another device", 0],
  ["one whose clock is behind", 3_600_000],
])("who saves before changing to %s and back goes on without a word", async (_, behind) => {
  await page.begin(2);
  await saveAndQuit();
  const { now } = Date;
  const clock = vi.spyOn(Date, "now").mockImplementation(() => now() - behind);
  const desk = await changeTo();
  await playOnTo(3);
  await saveAndQuit();
  clock.mockRestore();
  await changeTo(desk);
  expect([await page.continue(), battles(), notices(), keptAside()]).toEqual([3, 2, [], [undefined, undefined]]);
});

test("a wave that was left unsaved where the clock is ahead does not replace what was saved elsewhere since", async () => {
  await page.begin(2);
  await saveAndQuit();
  const { now } = Date;
  const runAhead = () => vi.spyOn(Date, "now").mockImplementation(() => now() + 3_600_000);
  const clock = runAhead();
  const desk = await changeTo();
  await playOnTo(3);
  clock.mockRestore();
  const phone = await changeTo(desk);
  await playOnTo(8);
  await saveAndQuit();
  runAhead();
  await changeTo(phone);
  expect([await page.continue(), battles(), notices()]).toEqual([8, 7, ["ownSave", "ownRun"]]);
});

test("where the clock is behind, too, the player goes on with the run that was played last", async () => {
  await page.begin(2);
  const { now } = Date;
  vi.spyOn(Date, "now").mockImplementation(() => now() - 3_600_000);
  await changeTo();
  await playOnTo(5);
  await page.open();
  page.choose("menu:newGame");
  await page.playToWave(1);
  await page.open();
  expect(await page.continue()).toBe(1);
});

test("who closes the page over a run and buys something at the title wins none of its waves again elsewhere", async () => {
  await page.begin(4);
  await page.open();
  await page.scene.gameData.saveSystem();
  const desk = await changeTo();
  await playOnTo(5);
  expect(battles()).toBe(4);
  await saveAndQuit();
  await changeTo(desk);
  expect([await page.continue(), battles(), notices()]).toEqual([5, 4, []]);
});

test("a name for a run that went on unheard takes none of its waves' gains from another device", async () => {
  await page.begin(4);
  await page.open();
  expect(await page.scene.gameData.renameSession(0, "Mine")).toEqual([true]);
  const desk = await changeTo();
  expect(battles()).toBe(page.waveOnServer! - 1);
  await changeTo(desk);
  await page.scene.gameData.saveSystem();
  expect(JSON.parse(page.server.sessions[0]!)).toMatchObject({ waveIndex: 4, name: "Mine" });
});

async function buy(): Promise<void> {
  void page.scene.gameData.saveSystem();
}

async function quit(): Promise<void> {
  saveAndQuitRun({} as MenuUiHandler);
  await page.waitFor("TITLE");
}

test.each([
  ["bought something", buy, 3000],
  ["bought something, on a line that is slower than anybody waits,", buy, 20_000],
  ["left the run", quit, 9000],
])("a run deleted by who has just %s does not come back with the save on its way", async (_, save, delay) => {
  await page.begin(4);
  if (save === buy) {
    await page.open();
  }
  Object.assign(page.server, { fault: { delay }, faultyPaths: /updateall/ });
  await save();
  void page.scene.gameData.deleteSession(0);
  await page.wait(30_000);
  await page.open();
  await page.wait(1000);
  expect([page.options.includes(t("menu:continue")), page.server.sessions]).toEqual([false, {}]);
});

/** Like a player, from the list of runs. */
async function deleteRun(): Promise<void> {
  page.choose("menu:loadGame");
  await page.waitFor("SAVE_SLOT");
  await page.wait(1000);
  page.press("ACTION");
  await page.waitFor("MENU_OPTION_SELECT");
  page.choose("saveSlotSelectUiHandler:deleteRun");
  await page.waitFor("CONFIRM");
  page.choose("menu:yes");
  await page.wait(1000);
}

test("who deletes the first wave of a run on one device keeps the twelve that another has won without the server", async () => {
  await page.begin(1);
  page.server.fault = "dead";
  await page.playToWave(12);
  page.server.fault = null;
  const desk = await changeTo();
  await deleteRun();
  await changeTo(desk);
  expect([notices(), await page.continue()]).toEqual([[], 12]);
});

test("a run deleted at once after the page was loaded anew does not come back with what the old one had sent", async () => {
  await page.begin(1);
  await page.open();
  const late = { ...page.server.sessions };
  await page.scene.gameData.deleteSession(0);
  page.server.sessions = late;
  await page.open();
  await page.wait(1000);
  expect([page.options.includes(t("menu:continue")), page.server.sessions]).toEqual([false, {}]);
});

test("a run that another device brings from a file into the slot of a deleted one is not taken for that", async () => {
  await page.begin(1);
  await page.open();
  const run = JSON.parse(page.server.sessions[0]!);
  await page.scene.gameData.deleteSession(0);
  page.server.sessions[0] = JSON.stringify({ ...run, timestamp: run.timestamp - 1 });
  await page.open();
  await page.wait(1000);
  await page.open();
  expect([page.options.includes(t("menu:continue")), page.waveOnServer]).toEqual([true, 1]);
});

test("a run begun where another has ended stays, though the server never heard of it", async () => {
  await page.begin(1);
  Object.assign(page.server, { fault: "dead", faultyPaths: /session.get/ });
  await page.playToTitle(true);
  page.server.faultyPaths = /./;
  await page.playToWave(3);
  page.server.fault = null;
  await buyElsewhere();
  expect([await page.continue(), notices()]).toEqual([3, ["ownSave"]]);
});

test("of several runs that went on unheard each leaves until it has arrived, and none holds up the progress", async () => {
  await page.begin(4);
  await page.open();
  localStorage.setItem("sessionData1_Player", stored()[SESSION_KEY]!);
  const sent = page.server.requests.length;
  const paths = (): string[] => page.server.requests.slice(sent).filter((path) => /update/.test(path));
  Object.assign(page.server, { fault: { nonsense: "refused", status: 400 }, faultyPaths: /session.update/ });
  expect(await page.scene.gameData.saveSystem()).toBe(true);
  expect(paths()).toEqual(["/savedata/updateall", "/savedata/session/update"]);
  await page.scene.gameData.saveSystem();
  await page.scene.gameData.saveSystem();
  expect(paths().slice(2)).toEqual(["/savedata/updateall", "/savedata/system/update"]);
});

test("a run that is played on while the progress is on its way is not set back by what was to follow it", async () => {
  await page.begin(4);
  await page.open();
  localStorage.setItem("sessionData1_Player", stored()[SESSION_KEY]!);
  Object.assign(page.server, { fault: { delay: 12_000 }, faultyPaths: /update/ });
  await buy();
  await page.scene.gameData.loadSession((page.scene.sessionSlotId = 1));
  await page.wait(8000);
  Object.assign(page.scene.currentBattle!, { waveIndex: 6 });
  void page.scene.gameData.saveAll({ skipAccountCheck: true, sync: true });
  await page.wait(50_000);
  expect(JSON.parse(page.server.sessions[1]!).waveIndex).toBe(6);
});

test("a look from another device costs no wave, be the page closed or open", async () => {
  await page.begin(3);
  await changeTo(await changeTo());
  expect(await page.continue()).toBe(3);
  page.server.playElsewhere();
  await page.playUntil(() => page.mode === "SESSION_RELOAD");
  await page.playToTitle();
  expect([await page.continue(), battles(), notices()]).toEqual([4, 3, []]);
});

test("a mere look elsewhere costs no victory; one of a run that went on elsewhere is neither told nor noted", async () => {
  const win = (): void => page.scene.unshiftPhase(phases.create("GameOverPhase", true));
  const outcome = (): unknown[] => [
    page.told.includes(t("battle:runWon", { wave: 2 })),
    page.scene.gameData.gameStats.sessionsWon,
    page.options.includes(t("menu:continue")),
    !!stored().runHistoryData_Player,
  ];
  await page.begin(2);
  const early = { system: page.server.system, sessions: { ...page.server.sessions } };
  const device = stored();
  await fetch("/savedata/system/get?clientSessionId=phone", { headers: { Authorization: "player" } });
  win();
  await page.playToTitle();
  expect(outcome()).toEqual([true, 1, false, true]);

  Object.assign(page.server, early);
  await changeTo(device);
  await page.continue();
  page.server.playElsewhere();
  win();
  await page.playUntil(() => page.mode === "SESSION_RELOAD");
  await page.playToTitle();
  expect(outcome()).toEqual([false, 0, true, false]);
});

test("waves that the server never heard of give way to another device's later ones, and are kept", async () => {
  await page.begin(3);
  const desk = await changeTo();
  await playOnTo(2);
  await saveAndQuit();
  await changeTo(desk);
  expect([notices(), keptAside()]).toEqual([
    ["ownSave", "ownRun"],
    [2, 3],
  ]);
  expect([await page.continue(), battles()]).toEqual([2, 1]);
});

test("a device that played on unaware of the other wins, and keeps the other's saves and says so once", async () => {
  await page.begin(1);
  const early = { items: stored(), account: { system: page.server.system, sessions: { ...page.server.sessions } } };
  await page.playToWave(4);
  await saveAndQuit();
  const others = { system: page.server.system, sessions: { ...page.server.sessions } };
  Object.assign(page.server, early.account);
  await changeTo(early.items);
  await playOnTo(2);
  Object.assign(page.server, others);

  await page.open();
  expect([notices(), keptAside()]).toEqual([
    ["otherSave", "otherRun"],
    [3, 4],
  ]);
  await changeTo(stored());
  expect([await page.continue(), battles(), notices()]).toEqual([2, 1, []]);
});

/**
 * Two devices play on from wave 1, up to a wave or the run's end, or buy something. The first has no server until it is back.
 * Answers the second's storage.
 */
async function playApart(...steps: [device: 0 | 1, wave?: number][]): Promise<Record<string, string>> {
  await page.begin(1);
  const account = () => ({ system: page.server.system, sessions: { ...page.server.sessions } });
  const devices = [
    { items: stored(), account: account(), fault: "dead" },
    { items: { settings: stored().settings! }, account: account(), fault: null },
  ];
  for (const [index, wave] of steps) {
    const device = devices[index]!;
    Object.assign(page.server, device.account, { fault: device.fault, faultyPaths: /update|verify/ });
    await changeTo(device.items);
    if (wave === Infinity) {
      await page.continue();
      await page.playToTitle(true);
    } else if (wave) {
      await playOnTo(wave);
      await saveAndQuit();
    } else {
      await page.scene.gameData.saveSystem();
    }
    await page.close();
    Object.assign(device, { items: stored(), account: account() });
  }
  Object.assign(page.server, devices[1]!.account, { fault: null });
  await changeTo(devices[0]!.items);
  return devices[1]!.items;
}

test.each<[string, Parameters<typeof playApart>, wave: number, string?]>([
  ["which was less far there", [[0, 6], [1, 3], [0]], 6, "otherRun"],
  ["which was further there", [[0, 3], [1, 6], [0]], 3, "otherRun"],
  ["which was further there, and had bought something", [[1, 6], [0, 3], [1]], 6, "ownRun"],
  ["which has only gone on there", [[1, 3], [0]], 1, "runSetBack"],
  [
    "which was lost there",
    [
      [1, Infinity],
      [0, 3],
    ],
    3,
  ],
])("a run goes with the progress that counts, %s", async (_, steps, wave, notice) => {
  await playApart(...steps);
  expect([notices()[1], await page.continue(), battles()]).toEqual([notice, wave, wave - 1]);
});

test("a run that another device has only named is not called set back, and keeps the name", async () => {
  await page.begin(1);
  await page.open();
  const run = JSON.parse(page.server.sessions[0]!);
  page.server.sessions[0] = JSON.stringify({ ...run, name: "Mine", timestamp: run.timestamp + 1 });
  page.server.system = JSON.stringify({ ...JSON.parse(page.server.system!), timestamp: Date.now() });
  page.server.fault = "dead";
  await page.scene.gameData.saveSystem();
  page.server.fault = null;
  await changeTo(stored());
  const session = page.scene.gameData.getSession(0);
  await page.wait(1000);
  expect([notices(), (await session)!.name]).toEqual([["otherSave"], "Mine"]);
});

test("a device whose further run gave way follows the other", async () => {
  const loser = await playApart([0, 3], [1, 6], [0]);
  await page.scene.gameData.saveSystem();
  await changeTo(loser);
  expect([notices(), await page.continue(), battles()]).toEqual([[], 3, 2]);
});

/** Another device saves progress, and the server has a run again that this one has saved there before. */
function goBackElsewhere(system: string, run: string, more = 0): void {
  const { gameStats, ...others } = JSON.parse(system);
  gameStats.battles += more;
  page.server.system = JSON.stringify({ ...others, gameStats, timestamp: Date.now() });
  page.server.sessions[0] = run;
}

test.each([
  ["goes on there", 3, 1, ["runSetBack"]],
  ["stays where it is many waves further", 12, 12, []],
])("a run that is back at its first wave with another device's progress %s", async (_, saved, wave, told) => {
  await page.begin(1);
  const [system, run] = [page.server.system!, page.server.sessions[0]!];
  await page.playToWave(saved);
  await saveAndQuit();
  goBackElsewhere(system, run, 20);
  await page.open();
  expect([notices(), await page.continue(), battles()]).toEqual([told, wave, 20]);
});

test("nor is it called set back where it stays because this device's progress counts", async () => {
  await page.begin(1);
  const [system, run] = [page.server.system!, page.server.sessions[0]!];
  await page.playToWave(3);
  await saveAndQuit();
  await page.open();
  goBackElsewhere(system, run);
  page.server.fault = "dead";
  await page.scene.gameData.saveSystem();
  page.server.fault = null;
  await page.open();
  expect([notices(), await page.continue(), battles()]).toEqual([["otherSave"], 3, 2]);
});

test("a late save of a deleted run does not replace the next one in its slot once another device has played", async () => {
  await page.begin(2);
  await saveAndQuit();
  const late = page.server.sessions[0]!;
  await page.open();
  await deleteRun();
  page.press("CANCEL");
  await page.waitFor("TITLE");
  page.choose("menu:newGame");
  await page.playToWave(3);
  await saveAndQuit();
  goBackElsewhere(page.server.system!, late);
  await page.open();
  expect([notices(), await page.continue()]).toEqual([[], 3]);
});

test("of two runs begun apart in one slot the one stays whose waves count", async () => {
  await page.open();
  const other = await changeTo();
  page.server.fault = "dead";
  await page.playToWave(8);
  page.server.fault = null;
  const device = await changeTo(other);
  await page.playToWave(1);
  await changeTo(device);
  expect([notices(), await page.continue(), battles()]).toEqual([["otherSave", "otherRun"], 8, 7]);
});

test("waves whose gains gave way to a purchase on another device are played again; many outweigh the purchase", async () => {
  await page.begin(3);
  await buyElsewhere();
  expect([notices(), keptAside()]).toEqual([
    ["ownSave", "runSetBack"],
    [2, 3],
  ]);
  expect([await page.continue(), battles()]).toEqual([1, 0]);

  page.server.fault = "dead";
  await page.playToWave(12);
  page.server.fault = null;
  await buyElsewhere();
  expect([notices(), await page.continue(), battles()]).toEqual([["otherSave"], 12, 11]);
});

test("many waves bring nothing back that was cleared on another device", async () => {
  await page.begin(8);
  const device = await changeTo();
  await page.scene.gameData.deleteSession(0);
  changePlayer(page.scene.player);
  await page.scene.gameData.saveSystem();
  await changeTo(device);
  expect([notices(), battles(), page.options.includes(t("menu:continue"))]).toEqual([["ownSave", "ownRun"], 0, false]);
});

test("so are the five waves of a run that learns of the purchase when it is to be synchronised", async () => {
  await page.begin(5);
  const bought = { ...JSON.parse(page.server.system!), timestamp: Date.now() };
  page.server.system = JSON.stringify(bought);
  page.server.playElsewhere();
  await page.playUntil(() => page.mode === "SESSION_RELOAD");
  await page.playToTitle();
  expect([notices(), await page.continue(), battles()]).toEqual([["ownSave", "runSetBack"], 1, 0]);
});

test("so are waves of a daily run, which has another seed in each", async () => {
  await page.open();
  initDailyRun(page.scene.currentPhase as PhaseOf<"TitlePhase">);
  await page.playToWave(3);
  await buyElsewhere();
  expect([await page.continue(), battles()]).toEqual([1, 0]);
});

test("a name that another device gives a run arrives, and takes nothing from who plays on for long unheard", async () => {
  const playAndName = (name: string): void => {
    const [system, run] = [page.server.system!, page.server.sessions[0]!].map((text) => JSON.parse(text));
    system.gameStats.battles += 20;
    page.server.system = JSON.stringify({ ...system, timestamp: Date.now() });
    page.server.sessions[0] = JSON.stringify({ ...run, name, timestamp: run.timestamp + 1 });
    page.server.playElsewhere();
  };
  await page.begin(1);
  playAndName("Mine");
  await page.open();
  await page.scene.gameData.saveSystem();
  expect(JSON.parse(page.server.sessions[0]!).name).toBe("Mine");

  await page.continue();
  page.server.fault = "dead";
  await page.playToWave(9);
  page.server.fault = null;
  playAndName("Ours");
  await page.playUntil(() => page.mode === "SESSION_RELOAD");
  await page.playToTitle();
  expect([notices(), await page.continue()]).toEqual([["ownSave"], 10]);
});

test("a run that was ended unheard is back when another device has played it on", async () => {
  await page.begin(1);
  page.server.fault = "dead";
  await page.playToTitle(true);
  page.server.fault = null;
  const desk = await changeTo();
  await playOnTo(2);
  await saveAndQuit();
  await changeTo(desk);
  await page.wait(1000);
  expect([await page.continue(), Object.keys(page.server.sessions)]).toEqual([2, ["0"]]);
});

test("a run won unheard can be won again when its prizes give way to another device's progress", async () => {
  await page.begin(2);
  page.server.fault = "dead";
  page.scene.unshiftPhase(phases.create("GameOverPhase", true));
  await page.playToTitle();
  page.server.fault = null;
  await page.open();
  await page.wait(1000);
  await buyElsewhere();
  expect([notices(), page.scene.gameData.gameStats.sessionsWon, await page.continue()]).toEqual([["ownSave"], 0, 1]);
});

test("a run that only this device has outlives another device's progress", async () => {
  await page.open();
  Object.assign(page.server, { fault: "dead", faultyPaths: /updateall/ });
  await page.playToWave(2);
  await buyElsewhere();
  expect([notices(), await page.continue()]).toEqual([["ownSave"], 2]);
});

test("a save whose answer never came is not taken for another device's", async () => {
  await page.begin(1);
  Object.assign(page.server, { fault: "silent", faultyPaths: /system\/update/ });
  void page.scene.gameData.saveSystem();
  const arrived = decrypt(stored()[SYSTEM_KEY]!, false);
  await page.playToWave(2);
  page.server.system = arrived;
  await page.open();
  expect([await page.continue(), battles(), notices()]).toEqual([2, 1, []]);
});

test("a run that had no room for its copy still goes back with the progress that was lost", async () => {
  await page.begin(3);
  const desk = await changeTo();
  await page.scene.gameData.saveSystem();
  await page.close();
  restore(desk);
  const makeRoom = fillStorage((key) => key === `${SESSION_KEY}_replaced`);
  await page.open(() => page.told.includes(t("menu:failedToLoadSaveData")));
  makeRoom();
  await page.playToTitle();
  expect([notices(), await page.continue(), battles()]).toEqual([["ownSave", "runSetBack"], 1, 0]);
});

test.each<[string, () => () => void]>([
  ["there is no room for a copy", () => fillStorage((key) => key.endsWith("_replaced"))],
  [
    "the server does not tell of the runs",
    () => {
      Object.assign(page.server, { fault: "dead", faultyPaths: /session\/get/ });
      return () => (page.server.fault = null);
    },
  ],
])("nothing is replaced while %s", async (_, hinder) => {
  await page.begin(3);
  const desk = await changeTo();
  await playOnTo(2);
  await saveAndQuit();
  await page.close();
  restore(desk);
  const relent = hinder();
  await page.open(() => page.told.includes(t("menu:failedToLoadSaveData")));
  expect(stored()).toEqual(desk);
  relent();
  await page.playToTitle();
  expect(keptAside()).toEqual([2, 3]);
});
