import { afterEach, expect, test } from "vitest";
import { Button } from "../../src/core/enums/button";
import { UiMode } from "../../src/core/enums/ui-mode";
import { moveSaves } from "../../src/ui/menu/rename-trainer";
import type { MenuUiHandler } from "../../src/ui/menu/menu-ui-handler";
import { useStandingUi } from "./standing-ui";

const screen = useStandingUi();

afterEach(() => {
  screen.game.scene.currentBattle = null;
  localStorage.clear();
});

async function openMenu(): Promise<MenuUiHandler> {
  screen.game.scene.enableTutorials = false;
  return screen.open<MenuUiHandler>(UiMode.MENU);
}

async function chooseSaveAndQuit(turn: number): Promise<void> {
  screen.game.scene.currentBattle = { turn } as never;
  const menu = await openMenu();
  while (menu.getVisibleMenuOptions()[menu.getCursor()] !== "Save and Quit") {
    screen.press(Button.UP);
  }
  screen.press(Button.ACTION);
}

test("saving and quitting warns of what will be lost, and a no leads back to the menu", async () => {
  await chooseSaveAndQuit(2);
  await screen.game.until(() => screen.ui.getMode() === UiMode.CONFIRM);
  screen.press(Button.CANCEL);
  expect(screen.ui.getMode()).toBe(UiMode.MENU);
  await chooseSaveAndQuit(1);
  expect(screen.ui.getMode()).toBe(UiMode.LOADING);
});

test("the menu closes over a message as well", async () => {
  await openMenu();
  screen.press(Button.CANCEL);
  await screen.wait(1);
  expect(screen.ui.getMode()).toBe(UiMode.MESSAGE);
});

test("a new name takes along all saves of the player, or none", () => {
  const saves = { data_Mira: "a", sessionData2_Mira: "b", data_Old_Mira: "another player's" };
  Object.entries(saves).forEach(([key, value]) => localStorage.setItem(key, value));
  localStorage.setItem("runHistoryData_Taken", "c");
  expect(moveSaves("Mira", "Taken")).toBe(false);
  expect(localStorage.getItem("data_Mira")).toBe("a");
  expect(moveSaves("Mira", "Nell")).toBe(true);
  const found = ["data_Nell", "sessionData2_Nell", "data_Old_Mira", "data_Mira"].map((key) =>
    localStorage.getItem(key),
  );
  expect(found).toEqual(["a", "b", "another player's", null]);
});
