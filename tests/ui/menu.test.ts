import { afterEach, expect, test, vi } from "vitest";
import type { Battle } from "../../src/battle/battle";
import { Button } from "../../src/core/enums/button";
import { UiMode } from "../../src/core/enums/ui-mode";
import { type Phase, phases } from "../../src/core/phase";
import type { MysteryEncounter } from "../../src/encounters/mystery-encounter";
import type { Critter } from "../../src/field/critter";
import type { OptionSelectUiHandler } from "../../src/ui/options/option-select-ui-handler";
import { moveSaves } from "../../src/ui/menu/rename-trainer";
import type { MenuUiHandler } from "../../src/ui/menu/menu-ui-handler";
import { useStandingUi } from "./standing-ui";

const screen = useStandingUi();

afterEach(() => {
  screen.game.scene.currentBattle = null;
  localStorage.clear();
  vi.restoreAllMocks();
});

async function openMenu(): Promise<MenuUiHandler> {
  screen.game.scene.enableTutorials = false;
  return screen.open(UiMode.MENU, {});
}

async function chooseSaveAndQuit(currentPhase: Phase, battle: Partial<Battle> = {}): Promise<void> {
  Object.assign(screen.game.scene, { currentPhase, currentBattle: { turn: 1, actedThisTurn: new Set(), ...battle } });
  const menu = await openMenu();
  while (menu.getVisibleMenuOptions()[menu.getCursor()] !== "Save and Quit") {
    screen.press(Button.UP);
  }
  screen.press(Button.ACTION);
}

test.each<[when: string, phase: () => Phase, battle?: Partial<Battle>]>([
  ["from the second turn on", () => phases.create("CommandPhase", 0), { turn: 2 }],
  ["when the first one has brought something", () => phases.create("MessagePhase", "")],
  [
    "between the orders of a squad",
    () => phases.create("CommandPhase", 1),
    { actedThisTurn: new Set([{ isPlayer: () => true } as Critter]) },
  ],
  [
    "between the catches of a safari",
    () => phases.create("MysteryEncounterPhase"),
    { mysteryEncounter: { continuousEncounter: true } as MysteryEncounter },
  ],
])("saving and quitting warns of what will be lost %s, and a no leads back to the menu", async (_, phase, battle) => {
  await chooseSaveAndQuit(phase(), battle);
  await screen.game.until(() => screen.ui.getMode() === UiMode.CONFIRM);
  screen.press(Button.CANCEL);
  expect(screen.ui.getMode()).toBe(UiMode.MENU);
});

test("saving and quitting before the first order of a wave loses nothing, and asks nothing", async () => {
  const saveAll = vi.spyOn(screen.game.scene.gameData, "saveAll").mockResolvedValue(true);
  await chooseSaveAndQuit(phases.create("CommandPhase", 0));
  expect(screen.ui.getMode()).toBe(UiMode.LOADING);
  const { ui } = screen;
  await screen.game.until(() => screen.ui !== ui);
  expect(saveAll).toHaveBeenCalledExactlyOnceWith({
    skipAccountCheck: true,
    sync: true,
    storedSession: true,
    storedSystem: true,
  });
});

test("the menu closes over a message as well, before anything else can open", async () => {
  await openMenu();
  screen.press(Button.CANCEL);
  expect(screen.ui.getMode()).toBe(UiMode.MESSAGE);
});

test("a finger or mouse that takes the arrow twice has not logged out", async () => {
  const menu = await openMenu();
  const [, column] = screen.ui.getByName<Phaser.GameObjects.Container>("menu").list as Phaser.GameObjects.Container[];
  const text = column!.list[1] as Phaser.GameObjects.Text;
  const tapLast = (): [string | undefined, UiMode] => {
    text.emit("pointerdown", {}, 0, text.height - 1);
    return [menu.getVisibleMenuOptions()[menu.getCursor()], screen.ui.getMode()];
  };
  expect([tapLast(), tapLast()]).toEqual([
    ["Save and Quit", UiMode.MENU],
    ["Log Out", UiMode.MENU],
  ]);
});

test("a new name takes along all saves of the player, or none", () => {
  const saves = { data_Mira: "a", sessionData2_Mira: "b", data_Old_Mira: "another player's" };
  Object.entries(saves).forEach(([key, value]) => localStorage.setItem(key, value));
  localStorage.setItem("runHistoryData_Taken", "c");
  // The last three would have their saves pass for copies, which go when the storage is full.
  for (const name of ["Taken", "bak", "Nell_bak", "Nell_damaged2"]) {
    expect(moveSaves("Mira", name)).toBe(false);
  }
  expect(localStorage.getItem("data_Mira")).toBe("a");
  expect(moveSaves("Mira", "Nell")).toBe(true);
  const found = ["data_Nell", "sessionData2_Nell", "data_Old_Mira", "data_Mira"].map((key) =>
    localStorage.getItem(key),
  );
  expect(found).toEqual(["a", "b", "another player's", null]);
});

const listed = (): string[] =>
  screen.ui
    .getHandler<OptionSelectUiHandler>()
    .getOptionsWithScroll()
    .map(({ label }) => label);

async function openSaveData(): Promise<void> {
  const menu = await openMenu();
  while (menu.getVisibleMenuOptions()[menu.getCursor()] !== "Manage Data") {
    screen.press(Button.DOWN);
  }
  screen.press(Button.ACTION);
}

test("only the slots that hold a run are offered for export", async () => {
  vi.spyOn(screen.game.scene.gameData, "getSession").mockImplementation(
    async (slot) => (slot === 2 ? {} : null) as never,
  );
  await openSaveData();
  screen.press(Button.DOWN, Button.ACTION);
  await screen.game.until(() => screen.ui.getMode() === UiMode.MENU_OPTION_SELECT);
  expect(listed()).toEqual(["Slot 3", "Cancel"]);
});

test("everything is erased only by a yes that has had time to think, and stays erased", async () => {
  const { scene } = screen.game;
  scene.gameData.gameStats.battles = 7;
  localStorage.setItem("sessionData_Player", "a run");
  await openSaveData();
  screen.press(Button.UP, Button.UP, Button.ACTION);
  await screen.game.until(() => screen.ui.getMode() === UiMode.CONFIRM);
  expect(screen.press(Button.ACTION)).toBe(false);
  await screen.wait(1100);
  screen.press(Button.UP, Button.ACTION);
  await screen.wait(100);
  expect([localStorage.getItem("sessionData_Player"), scene.gameData.gameStats.battles]).toEqual([null, 0]);
});
