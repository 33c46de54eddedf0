import { expect } from "vitest";
import { type Player, story } from "./story";

/** Answers with a plain mind: strike first, stay who you are, learn nothing new. */
const ANSWERS: Record<string, string[]> = {
  CONFIRM: ["ArrowDown", "KeyZ"],
  PARTY: ["ArrowDown", "KeyZ", "KeyZ"],
  SUMMARY: ["KeyX"],
};

/** The wave's number, as it stands in the corner of the picture. */
const wave = (player: Player): Promise<number> =>
  player.page.evaluate(() => {
    const { __qorinGame: game } = window as unknown as { __qorinGame: Phaser.Game };
    const scene = game.scene.getScene("battle") as unknown as { biomeWaveText: Phaser.GameObjects.Text };
    return Number(/\d+$/.exec(scene.biomeWaveText.text)?.[0] ?? 0);
  });

async function playUntil(player: Player, isReached: () => Promise<boolean>): Promise<void> {
  while (!(await isReached())) {
    const mode = await player.mode();
    if (mode === "MODIFIER_SELECT") {
      await player.pressUntil("CONFIRM", "KeyX");
      await player.press("KeyZ");
    } else {
      await player.press(...(ANSWERS[mode!] ?? ["KeyZ"]));
    }
    await player.page.waitForTimeout(200);
  }
}

const playUntilWave = (player: Player, goal: number): Promise<void> =>
  playUntil(player, async () => (await wave(player)) >= goal);

story("a new player sets out, closes the page in the second wave and goes on to the third", async (player) => {
  await player.pressUntil("OPTION_SELECT");
  await player.press("KeyZ");
  await player.see("TITLE");
  await player.shot("title");
  // As fast as the game goes.
  await player.press("PageUp", "PageUp", "PageUp", "PageUp");
  await player.pressUntil("STARTER_SELECT");
  await player.press("KeyZ", "ArrowDown", "KeyZ", "ArrowDown", "KeyZ");
  await player.see("SAVE_SLOT");
  await player.pressUntil("MESSAGE");

  await playUntilWave(player, 2);
  await playUntil(player, async () => (await player.mode()) === "COMMAND");
  await player.shot("second wave");
  await player.open();
  await player.see("TITLE");
  await player.press("KeyZ");
  await playUntilWave(player, 2);
  expect(await wave(player)).toBe(2);
  await playUntilWave(player, 3);
  await player.shot("third wave");
});
