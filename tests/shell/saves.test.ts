/*
 * Takes one exported run back into the game by two routes: the file picker, and a file left in the
 * phone's storage for the app to find. The two share one page and one export, so the steps must
 * run in this order.
 */
import { expect, test, vi } from "vitest";
import { GameDataType } from "../../src/core/enums/save";
import { UiMode } from "../../src/core/enums/ui-mode";
import { loadShell } from "../../src/shell/load";
import { loadTexts } from "../core/texts";
import { Page, stored } from "../save/page";
import { installPhone } from "./memory-phone";

// Before any module looks: in the app there is no account.
vi.hoisted(() => Object.assign(globalThis, { vantrelShell: {} }));

const page = new Page();

test("an exported run comes back through the picker, or opened with the app when the battle can wait", async () => {
  const phone = installPhone();
  await loadTexts("en");
  const shell = await loadShell();
  const reload = vi.fn<() => void>();
  Object.assign(window.location, { reload });
  const answer = async (...buttons: ("UP" | "ACTION" | "CANCEL")[]): Promise<void> => {
    await page.waitFor("CONFIRM");
    await page.wait(1100);
    page.press(...buttons);
    await page.wait(100);
  };
  await page.begin(1);
  const { gameData, ui } = page.scene;
  await gameData.tryExportData(GameDataType.SESSION);
  await page.wait(100);
  const content = phone.stored.get("shared:Download/vantrel/sessionData_Guest.vnsv")!;

  shell.patchMobileSaveIo();
  const pick = vi.spyOn(phone.OutlawFilePicker, "pickFile").mockResolvedValue({ content });
  await ui.setOverlayMode(UiMode.MENU, {});
  gameData.importData(GameDataType.SESSION, 1);
  // The second request comes while the first is still open, yet the picker may open just once.
  gameData.importData(GameDataType.SESSION, 1);
  await answer("CANCEL");
  expect(pick).toHaveBeenCalledOnce();

  phone.stored.set("data:incoming-save.vnsv", content).set("data:incoming-save.name", " sessionData3_anyone.vnsv\n");
  page.press("CANCEL");
  await page.playUntil(() => page.mode === "MESSAGE");
  await shell.handleIncomingSaveFile();
  // With a battle message showing, nothing is taken in: the export and both incoming entries
  // remain.
  expect([page.mode, phone.stored.size]).toEqual(["MESSAGE", 3]);

  await page.playToWave(2);
  await shell.handleIncomingSaveFile();
  await answer("UP", "ACTION");
  // Once accepted, the incoming pair is gone and the export is left. The slot, 3, came from the
  // file name, but not the user.
  expect([reload.mock.calls.length, phone.stored.size]).toEqual([1, 1]);
  expect(stored()).toHaveProperty("sessionData3_Guest");
});
