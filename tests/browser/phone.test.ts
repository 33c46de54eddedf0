import { expect } from "vitest";
import { PHONE, type Player, story } from "./story";

const stored = (player: Player, key: string): Promise<unknown> =>
  player.page.evaluate((key) => JSON.parse(localStorage.getItem(key) ?? "null") as unknown, key);

async function tapUntil(player: Player, mode: string, x: number, y: number): Promise<void> {
  while ((await player.mode()) !== mode) {
    await player.tap(x, y);
    await player.page.waitForTimeout(150);
  }
}

/** Without a graphics card drawing takes most of the time. A tap needs one picture, to know what lies on top. */
async function drawOnlyForTaps({ page }: Player): Promise<void> {
  await page.waitForFunction(() => (window as { __qorinGame?: Phaser.Game }).__qorinGame?.loop.started);
  await page.evaluate(() => {
    const game = (window as { __qorinGame?: Phaser.Game }).__qorinGame!;
    game.loop.callback = (time, delta) => game.headlessStep(time, delta);
    const draw = (): void => game.step(game.loop.time, 0);
    document.querySelector("canvas")!.addEventListener("touchstart", draw, true);
  });
}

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

story(
  "a player with a phone taps through the menu and the settings, upright and lying",
  async (player) => {
    const { page } = player;
    await drawOnlyForTaps(player);
    // The welcome, and then "as a boy".
    await tapUntil(player, "OPTION_SELECT", 100, 60);
    await tapUntil(player, "TITLE", 290, 100);
    await player.tap("apadMenu");
    await player.see("MENU");
    // Through the menu's explanation into its first entry.
    await tapUntil(player, "SETTINGS", 270, 14);
    await player.tap(300, 37);
    await expect.poll(() => stored(player, "settings")).toMatchObject({ GAME_SPEED: 7 });
    expect(await covering(player)).toEqual([]);

    await page.setViewportSize({ width: 844, height: 390 });
    await expect
      .poll(async () => (await page.locator("canvas").boundingBox())!.width, { timeout: 5000 })
      .toBeGreaterThan(500);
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
