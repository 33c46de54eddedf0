import { expect, test } from "vitest";
import { untilPlayerThinks } from "../../src/loading/thinking-time";
import { SettingKeys } from "../../src/core/enums/setting-keys";
import { Page } from "../save/page";

const page = new Page();

test("what the first battle does not show is fetched once its commands are on show", async () => {
  localStorage.setItem("settings", JSON.stringify({ [SettingKeys.Tutorials]: 1 }));
  await page.open();
  let shown = "";
  void untilPlayerThinks(page.scene).then(() => (shown = page.mode));
  await page.playUntil(() => page.mode === "COMMAND");
  expect(shown).toBe("");
  await page.until(() => shown !== "");
  expect(shown).toBe("COMMAND");
});
