import { expect } from "vitest";
import { installPhone } from "../shell/memory-phone";
import { PHONE, story } from "./story";

story(
  "only within the app its code is fetched, and it asks once before the game starts",
  async (player) => {
    const { page } = player;
    const fetchedForApp = (): Promise<string[]> =>
      page.evaluate(() =>
        performance.getEntriesByType("resource").flatMap(({ name }) => (/\/app-|\.shell\./.test(name) ? name : [])),
      );
    await player.see("MESSAGE");
    expect(await fetchedForApp()).toEqual([]);

    // The app has been started before: else it would now restart.
    await page.addInitScript(`(${installPhone})().stored.set("data:boot-restart-done", "1")`);
    await page.reload();
    await page.locator("#permission-dialog").waitFor();
    expect([await page.locator("canvas").count(), (await fetchedForApp()).length]).toEqual([0, 2]);
    await player.tap("permission-allow");
    await player.see("MESSAGE");
    await player.open();
    expect(await page.locator("#permission-dialog").count()).toBe(0);
  },
  PHONE,
);
