import { expect, test, vi } from "vitest";
import { t } from "../../src/core/text/i18n";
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
