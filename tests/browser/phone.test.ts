import { expect } from "vitest";
import { PHONE, type Player, story } from "./story";

const stored = (player: Player, key: string): Promise<unknown> =>
  player.page.evaluate((key) => JSON.parse(localStorage.getItem(key) ?? "null") as unknown, key);

/** Those of the on-screen buttons that lie on the picture. */
const covering = (player: Player): Promise<string[]> =>
  player.page.evaluate(() => {
    const picture = document.querySelector("canvas")!.getBoundingClientRect();
    return [...document.querySelectorAll("#dpad, .apad-button, .virtual-keys-toggle")]
      .filter((button) => {
        const { left, right, top, bottom } = button.getBoundingClientRect();
        return left < picture.right && right > picture.left && top < picture.bottom && bottom > picture.top;
      })
      .map(({ id, className }) => id || className);
  });

/** Two fingers of the hand that holds the phone, which stay there. */
const rest = (player: Player): Promise<unknown> =>
  player.page.evaluate(() => {
    const target = document.getElementById("app")!;
    for (const identifier of [8, 9]) {
      const touch = new Touch({ identifier, target, clientX: 5, clientY: 380 });
      target.dispatchEvent(new TouchEvent("touchstart", { changedTouches: [touch], cancelable: true, bubbles: true }));
    }
  });

story(
  "a player with a phone taps through the menu and the settings, upright and lying",
  async (player) => {
    const { page } = player;
    // The welcome, and then "as a boy".
    await player.until("OPTION_SELECT", () => player.tap(100, 60));
    await rest(player);
    await player.until("TITLE", () => player.tap(290, 100));
    await player.tap("apadMenu");
    await player.see("MENU");
    // Through the menu's explanation into its first entry.
    await player.until("SETTINGS", () => player.tap(270, 14));
    await player.tap(300, 37);
    await expect.poll(() => stored(player, "settings")).toMatchObject({ GAME_SPEED: 7 });
    expect(await covering(player)).toEqual([]);

    await page.setViewportSize({ width: 844, height: 390 });
    await expect.poll(async () => (await page.locator("canvas").boundingBox())!.width).toBeGreaterThan(500);
    expect(await covering(player)).toEqual([]);
    await player.tap("apadNextTab");
    await player.see("SETTINGS_DISPLAY");
    await player.tap(125, 12);
    await player.see("SETTINGS_AUDIO");
    await player.tap("dpadLeft");
    await expect.poll(() => stored(player, "settings")).toMatchObject({ MASTER_VOLUME: 4 });
    await player.tap(210, 168);
    await player.see("MENU");
    await player.tap(100, 90);
    await player.see("TITLE");
  },
  PHONE,
);
