import { expect, test } from "vitest";
import { removeCookie, sessionIdKey, setCookie } from "../../src/core/platform/cookies";
import { decrypt } from "../../src/save/encoding";
import { logOut } from "../../src/ui/menu/leaving";
import type { MenuUiHandler } from "../../src/ui/menu/menu-ui-handler";
import { Page, stored } from "./page";

const page = new Page();

/** Whose progress lies under that name, on the device and at the server. */
function owners(name: string): (number | undefined)[] {
  const device = stored()[`data_${name}`];
  const texts = [device && decrypt(device, false), page.server.accounts[name.toLowerCase()]?.system];
  return texts.map((text) => text && JSON.parse(text).trainerId);
}

const trainer = (): number => page.scene.gameData.trainerId;
const battles = (): number => page.scene.gameData.gameStats.battles;
const logOutNow = (): void => void logOut({ ask: (_: string, go: () => void) => go() } as unknown as MenuUiHandler);

/** Fills the form that stands there in, and sends it. */
function sendForm(...texts: string[]): void {
  const form = page.scene.ui.getHandler() as unknown as {
    inputs: { setText(text: string): void }[];
    submitAction(): void;
  };
  texts.forEach((text, i) => form.inputs[i]!.setText(text));
  form.submitAction();
}

async function register(name: string): Promise<void> {
  await page.waitFor("LOGIN_FORM");
  page.press("RIGHT", "RIGHT", "ACTION");
  await page.waitFor("REGISTRATION_FORM");
  sendForm(name, "secret", "secret");
  await page.playUntil(() => page.shows("TITLE"));
}

test("who signs in on another tab takes this page over, and neither player's progress reaches the other", async () => {
  await page.begin(2);
  const first = trainer();
  // In the other tab.
  page.server.signIn("Bo");
  setCookie(sessionIdKey, "bo");
  await page.playUntil(() => page.mode === "SESSION_RELOAD" || page.shows("TITLE"));
  await page.playUntil(() => page.shows("TITLE"));
  await page.playToWave(1);
  expect([battles(), trainer()]).not.toEqual([2, first]);
  expect([owners("Player"), owners("Bo")]).toEqual([
    [first, first],
    [trainer(), trainer()],
  ]);

  setCookie(sessionIdKey, "player");
  await page.open();
  expect([trainer(), await page.continue(), battles()]).toEqual([first, 3, 2]);
});

test.each([
  ["in this browser", () => removeCookie(sessionIdKey)],
  ["at the server", () => page.server.signOut("player")],
])(
  "whoever registers where a session has ended %s begins with nothing, and who was there loses nothing",
  async (_, end) => {
    await page.begin(2);
    const first = trainer();
    end();
    // The server is told of a run only every few waves.
    let reached = 2;
    await page.playUntil(() => {
      reached = page.wave ?? reached;
      return page.mode === "LOGIN_FORM";
    });
    await register("Bo");
    expect([battles(), page.options]).toEqual([0, expect.not.arrayContaining(["Continue"])]);
    await page.playToWave(1);
    expect(trainer()).not.toBe(first);
    expect(owners("Bo")).toEqual([trainer(), trainer()]);

    page.server.signIn("Player");
    setCookie(sessionIdKey, "player");
    await page.open();
    expect([trainer(), await page.continue(), battles()]).toEqual([first, reached, reached - 1]);
  },
);

test("progress from before a new login is not written any more, whoever has signed in", async () => {
  await page.begin(1);
  const { gameData } = page.scene;
  page.scene.reset({ rebuildDisplay: true });
  await page.waitFor("TITLE");
  const before = stored();
  expect([await gameData.saveSystem(), stored()]).toEqual([false, before]);
});

test.each([
  ["a slow line", 1000, true],
  ["a dead one", 60_000, false],
])("logging out on %s waits for the save on its way, but not for ever", async (_, delay, arrives) => {
  await page.begin(1);
  Object.assign(page.server, { fault: { delay }, faultyPaths: /savedata/ });
  page.server.served.length = 0;
  void page.scene.gameData.saveAll({ skipAccountCheck: true, sync: true });
  await page.wait(100);
  const began = page.now;
  logOutNow();
  await page.waitFor("LOGIN_FORM");
  expect(page.now - began).toBeLessThan(5000);
  const order = page.server.served.filter((path) => /updateall|logout/.test(path));
  expect(order).toEqual(arrives ? ["/savedata/updateall", "/account/logout"] : ["/account/logout"]);
});

test("a run deleted while its last save is on the way stays deleted for who signs out and in again", async () => {
  await page.begin(4);
  await page.open();
  Object.assign(page.server, { fault: { delay: 25_000 }, faultyPaths: /updateall/ });
  void page.scene.gameData.saveSystem();
  void page.scene.gameData.deleteSession(0);
  await page.wait(16_000);
  logOutNow();
  await page.waitFor("LOGIN_FORM");
  page.server.signIn("Player");
  setCookie(sessionIdKey, "player");
  page.scene.reset({ rebuildDisplay: true });
  await page.waitFor("TITLE");
  await page.wait(30_000);
  await page.open();
  await page.wait(1000);
  expect([page.options.includes("Continue"), page.server.sessions]).toEqual([false, {}]);
});

test("whoever signs in next waits for none of the saves of who was there", async () => {
  await page.begin(1);
  Object.assign(page.server, { fault: "silent", faultyPaths: /update/ });
  void page.scene.gameData.saveSystem();
  logOutNow();
  await page.waitFor("LOGIN_FORM");
  page.server.fault = null;
  await register("Bo");
  const began = page.now;
  let isDeleted = false;
  void page.scene.gameData.deleteSession(0).then((success) => (isDeleted = success));
  await page.until(() => isDeleted);
  expect(page.now - began).toBeLessThan(1000);
});
