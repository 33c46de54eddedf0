import { expect } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { type GameWindow, type Player, story } from "./story";

story("the page starts", async (player) => {
  await player.shot("start");
});

story("whoever waits for the program sees how much of it has come", async (player) => {
  const { page } = player;
  const bar = page.locator("#startBar");
  let arrive!: () => void;
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  await page.route(/assets\/phaser/, async (route) => {
    await arrival;
    await route.continue();
  });
  await page.reload({ waitUntil: "commit" });
  const part = (): Promise<number> => bar.evaluate((it) => Number(getComputedStyle(it).getPropertyValue("--come")));
  await expect.poll(part).toBeGreaterThan(0.5);
  expect(await part()).toBeLessThan(1);
  await page.screenshot({ path: "screenshots/progress.png" });
  arrive();
  await bar.waitFor({ state: "detached" });
});

/** Loads the page again, and keeps what its console says from then on. */
async function reopen(player: Player): Promise<string[]> {
  const said: string[] = [];
  await player.page.goto("about:blank");
  player.page.on("console", (message) => said.push(message.text()));
  await player.open();
  return said;
}

/** The browser itself complains of each request that fails. */
function forgiveFailedRequests({ problems }: Player): void {
  [...problems].filter((problem) => problem.startsWith("Failed to load resource")).forEach((it) => problems.delete(it));
}

const ABOUT_A_PAGE = { contentType: "text/html", body: "<!doctype html><title>Nothing here</title>" };

story("a broken manifest, language file, setting and creature stop nothing, and each is told once", async (player) => {
  const { page } = player;
  await page.evaluate(() => {
    localStorage.setItem("vnLang", "fr");
    localStorage.setItem("settings", JSON.stringify({ GAME_SPEED: 7, TUTORIALS: 0, WINDOW_TYPE: 99 }));
  });
  await page.route(/manifest\.json|locales\/fr/, (route) => route.fulfill(ABOUT_A_PAGE));
  await page.route(/images\/critter\/(back\/)?\d+\.png/, (route) => route.fulfill({ status: 404 }));
  const said = await reopen(player);
  await player.pressUntil("COMMAND");
  await player.shot("stand-ins");
  for (const trouble of ["manifest missing", `texts of "fr"`, "WINDOW_TYPE has no option 99"]) {
    expect(said.filter((line) => line.includes(trouble))).toHaveLength(1);
  }
  const creatures = said.filter((line) => line.startsWith("Could not load images/critter/"));
  expect(creatures).not.toHaveLength(0);
  expect(creatures).toEqual([...new Set(creatures)]);
  forgiveFailedRequests(player);

  // Whoever is needed again is asked for again.
  await page.unroute(/images\/critter\/(back\/)?\d+\.png/);
  const frames = await page.evaluate(async () => {
    const scene = (window as GameWindow).__qorinGame!.scene.getScene("battle") as BattleScene;
    const [critter] = scene.getPlayerParty();
    const key = critter!.getBattleSpriteKey();
    const count = (): number => scene.anims.get(key)!.frames.length;
    const before = count();
    // Whoever enters the field meanwhile is still a doll, and that is no fault.
    scene.load.on("progress", () => critter!.playAnim());
    await critter!.loadAssets(false);
    return [before, count()];
  });
  expect(frames).toEqual([1, expect.any(Number)]);
  expect(frames[1]).toBeGreaterThan(1);
  await player.shot("no stand-in");
});
