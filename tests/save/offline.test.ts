import { expect, test, vi } from "vitest";
import { UiMode } from "../../src/core/enums/ui-mode";
import { t } from "../../src/core/text/i18n";
import type { MenuUiHandler } from "../../src/ui/menu/menu-ui-handler";
import { moveSaves } from "../../src/ui/menu/rename-trainer";
import { getSaveDataOptions } from "../../src/ui/menu/save-data-list";
import { fillStorage, Page, restore, stored } from "./page";

// Before any module looks: the page runs in an app's shell, without an account.
vi.hoisted(() => Object.assign(globalThis, { vantrelShell: {} }));

const page = new Page();

test("a run is kept and deleted on the device alone", async () => {
  await page.begin(2);
  await page.open();
  expect(await page.continue()).toBe(2);
  await page.scene.gameData.deleteSession(0);
  page.scene.reset({ rebuildDisplay: true });
  await page.waitFor("TITLE");
  expect(page.options).not.toContain(t("menu:continue"));
  expect(page.server.requests).toEqual([]);
});

test("whoever has erased all saves can take the same name again", async () => {
  await page.begin(1);
  moveSaves("Guest", "Mika");
  localStorage.setItem("customTrainerName", "Mika");
  await page.open();
  await page.scene.ui.setOverlayMode(UiMode.MENU, {});
  const menu = page.scene.ui.getHandler<MenuUiHandler>();
  menu.openList({ options: getSaveDataOptions(menu) });
  await page.waitFor("MENU_OPTION_SELECT");
  page.choose("menuUiHandler:clearAll");
  await page.waitFor("CONFIRM");
  await page.wait(1100);
  const reload = vi.fn<() => void>();
  Object.assign(window.location, { reload });
  page.press("UP", "ACTION");
  await page.until(() => reload.mock.calls.length > 0);
  expect(moveSaves("Guest", "Mika")).toBe(true);
});

test("saves from before they had names are adopted, and what stood there is backed up", async () => {
  await page.begin(1);
  const { trainerId } = page.scene.gameData;
  restore({ ...stored(), data: stored().data_Guest!, data_Guest: "other" });
  await page.open();
  expect([page.scene.gameData.trainerId, stored().data, stored().data_Guest_bak]).toEqual([
    trainerId,
    undefined,
    "other",
  ]);
});

test("damaged progress is kept aside and reported before the game begins anew, and not at all without room", async () => {
  localStorage.setItem("data_Guest", "damaged");
  const makeRoom = fillStorage((key) => key.endsWith("_damaged"));
  await page.open(() => page.told.filter((text) => text === t("menu:failedToLoadSaveData")).length > 1);
  expect(stored().data_Guest).toBe("damaged");
  makeRoom();
  await page.playToWave(1);
  expect(page.told).toContain(t("menu:saveKeptAside"));
  expect(stored().data_Guest_damaged).toBe("damaged");
});
