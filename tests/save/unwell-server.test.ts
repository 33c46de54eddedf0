import { describe, expect, test } from "vitest";
import { VoucherType } from "../../src/core/enums/item";
import { phases } from "../../src/core/phase";
import { t } from "../../src/core/text/i18n";
import type { Fault } from "../headless/account-server";
import { Page, SESSION_KEY, stored } from "./page";

const page = new Page();

const GATEWAY = { nonsense: "Bad Gateway", status: 502 };
const HOTSPOT = { nonsense: "<html>Please sign in</html>", status: 200 };
const CUT_SHORT = { nonsense: '{"trainerId":4711,"bestiaryData":{"1":', status: 200 };
const EMPTY_RECORD = { nonsense: "{}", status: 200 };

describe("a server that is not well", () => {
  test.each<[string, Fault]>([
    ["dead", "dead"],
    ["silent", "silent"],
    ["late", "late"],
    ["behind a failing gateway", GATEWAY],
    ["behind a hotspot's page", HOTSPOT],
  ])("%s: play goes on without a pause or a word, and nothing is lost", async (_, fault) => {
    await page.begin(5);
    page.server.fault = fault;
    // One wave is sent to the server, the other only checked with it.
    for (const wave of [6, 7]) {
      await page.playUntil(() => page.wave === wave);
      const began = page.now;
      await page.playUntil(() => page.scene.currentPhase?.phaseName !== "NextEncounterPhase");
      expect(page.now - began).toBeLessThan(10_000);
    }
    await page.playToWave(7);
    await page.wait(40_000);
    expect([page.mode, page.wave]).toEqual(["COMMAND", 7]);
    page.server.fault = null;
    await page.open();
    expect([await page.continue(), page.battles]).toEqual([7, 6]);
  });

  test.each<Fault>(["dead", "silent", "late"])("(%s) holds up no run's end, and hears of it later", async (fault) => {
    await page.begin(2);
    page.server.fault = fault;
    const isEnding = (): boolean => page.scene.currentPhase?.phaseName === "GameOverPhase";
    await page.playUntil(isEnding, true);
    await page.until(() => !isEnding());
    const began = page.now;
    await page.waitFor("TITLE");
    expect(page.now - began).toBeLessThan(2000);
    expect(page.options).not.toContain(t("menu:continue"));
    page.server.fault = null;
    await page.open();
    expect(page.options).not.toContain(t("menu:continue"));
    await page.scene.gameData.saveSystem();
    await page.wait(1000);
    expect([page.waveOnServer, stored()[SESSION_KEY], page.battles]).toEqual([undefined, undefined, 1]);
  });

  test.each<[Fault | null, number]>([
    [null, 1],
    ["silent", 0],
  ])("(%s) costs a victory nothing but the voucher that only it can grant", async (fault, vouchers) => {
    await page.begin(1);
    page.scene.gameData.achvUnlocks.CLASSIC_VICTORY = 1;
    page.scene.unshiftPhase(phases.create("GameOverPhase", true));
    page.server.fault = fault;
    await page.playToTitle();
    page.server.fault = null;
    await page.open();
    const { gameStats, voucherCounts } = page.scene.gameData;
    expect([gameStats.sessionsWon, voucherCounts[VoucherType.PREMIUM]]).toEqual([1, vouchers]);
    expect(page.options).not.toContain(t("menu:continue"));
  });

  test("and misses a run's end hears of it with the next progress: no other device can win it again", async () => {
    await page.begin(1);
    Object.assign(page.server, { fault: "dead", faultyPaths: /clear/ });
    page.scene.unshiftPhase(phases.create("GameOverPhase", true));
    await page.playToTitle();
    page.server.fault = null;
    await page.scene.gameData.saveSystem();
    await page.wait(1000);
    expect(page.server.sessions).toEqual({});
  });

  test("and hears late of a run's end leaves the next run in that slot alone", async () => {
    await page.begin(1);
    Object.assign(page.server, { fault: "late", faultyPaths: /clear/ });
    await page.playToTitle(true);
    await page.playToWave(1);
    const run = stored()[SESSION_KEY];
    await page.wait(25_000);
    expect([page.waveOnServer, stored()[SESSION_KEY]]).toEqual([1, run]);
  });

  test("and says nothing of the last run does not keep the title shut", async () => {
    await page.begin(1);
    localStorage.removeItem(SESSION_KEY);
    Object.assign(page.server, { fault: "silent", faultyPaths: /session\/get/ });
    await page.open();
    expect(page.now).toBeLessThan(10_000);
    page.server.fault = null;
    expect(await page.continue()).toBe(1);
  });

  test("and does not hand out the last run lets the player go on with it as soon as it does", async () => {
    await page.begin(1);
    localStorage.removeItem(SESSION_KEY);
    Object.assign(page.server, { fault: "dead", faultyPaths: /session\/get/ });
    await page.open();
    page.choose("menu:continue");
    await page.playToTitle();
    expect(page.told).toContain(t("menu:failedToLoadSession"));
    page.server.fault = null;
    expect(await page.continue()).toBe(1);
  });

  test("that refuses a save says so, and the run goes on from the device", async () => {
    await page.begin(5);
    Object.assign(page.server, { fault: { nonsense: "the server has failed", status: 500 }, faultyPaths: /updateall/ });
    await page.playUntil(() => page.shows("TITLE") || (page.shows("COMMAND") && page.wave === 6));
    expect(page.told).toContain(t("menu:saveRefused"));
    expect(await page.continue()).toBe(6);
  });

  test.each<[string, Fault]>([
    ["nothing", "dead"],
    ["a beginning and no end", "stalling"],
    ["a hotspot's page", HOTSPOT],
    ["half a save", CUT_SHORT],
    ["an empty record", EMPTY_RECORD],
  ])("and sends %s for the save replaces nothing, and is asked again", async (_, fault) => {
    await page.begin(3);
    const before = stored();
    Object.assign(page.server, { fault, faultyPaths: /system\/get/ });
    await page.open(() => page.told.includes(t("menu:failedToLoadSaveData")));
    expect(stored()).toEqual(before);
    page.server.fault = null;
    await page.playToTitle();
    expect([await page.continue(), page.battles]).toEqual([3, 2]);
  });

  test.each<[string, Fault]>([
    ["dead", "dead"],
    ["an empty record", EMPTY_RECORD],
  ])("at the start (%s) is waited for", async (_, fault) => {
    await page.begin(2);
    page.server.fault = fault;
    await page.open(() => page.mode === "UNAVAILABLE");
    page.server.fault = null;
    await page.playToTitle();
    expect(await page.continue()).toBe(2);
  });

  test.each<[string, Fault]>([
    ["dead", "dead"],
    ["half a save", CUT_SHORT],
  ])("(%s) does not make a run on it pass for an empty slot", async (_, fault) => {
    await page.begin(1);
    const run = page.server.sessions[0];
    localStorage.removeItem(SESSION_KEY);
    Object.assign(page.server, { fault, faultyPaths: /session\/get/ });
    await page.open();
    page.choose("menu:newGame");
    await page.playUntil(() => page.shows("SAVE_SLOT"));
    await page.wait(1000);
    page.press("ACTION");
    await page.wait(10_000);
    expect([page.server.sessions[0], stored()[SESSION_KEY]]).toEqual([run, undefined]);
  });

  test("and has no run of the player's keeps nobody from beginning one, nor later from a second", async () => {
    await page.open();
    page.server.fault = "dead";
    await page.playToWave(1);
    page.server.fault = null;
    await page.playToWave(2);
    await page.scene.gameData.saveAll({ skipAccountCheck: true, sync: true });
    await page.open();
    page.server.fault = "dead";
    page.choose("menu:newGame");
    await page.playToWave(1);
    expect(page.scene.sessionSlotId).toBe(1);
  });

  test("and is back is asked again for a slot that is pressed", async () => {
    await page.begin(1);
    localStorage.removeItem(SESSION_KEY);
    localStorage.removeItem("serverCopies_Player");
    await page.open();
    localStorage.removeItem("serverCopies_Player");
    Object.assign(page.server, { fault: "dead", faultyPaths: /session\/get/ });
    page.choose("menu:newGame");
    await page.playUntil(() => page.shows("SAVE_SLOT"));
    await page.wait(1000);
    page.server.fault = null;
    page.press("DOWN", "ACTION");
    await page.wait(1000);
    page.press("ACTION");
    await page.playToWave(1);
    expect(page.scene.sessionSlotId).toBe(1);
  });

  test("and answers a renaming late does not bring an earlier wave back", async () => {
    await page.begin(1);
    Object.assign(page.server, { fault: "late", faultyPaths: /session\/update/ });
    const renamed = page.scene.gameData.renameSession(0, "Slow");
    await page.wait(100);
    page.scene.money = 4711;
    await page.scene.gameData.saveAll({ skipAccountCheck: true });
    await page.wait(25_000);
    await renamed;
    expect((await page.scene.gameData.getSession(0))!.money).toBe(4711);
  });

  test("and has lost the account gets progress and run back from the device", async () => {
    await page.begin(1);
    Object.assign(page.server, { system: undefined, sessions: {} });
    await page.open();
    await page.scene.gameData.saveSystem();
    expect(page.waveOnServer).toBe(1);
    await page.open();
    expect(await page.continue()).toBe(1);
  });

  test.each([
    ["a backup", 0, "closed"],
    ["a backup", 0, "open"],
    ["a backup older than anybody remembers", 1, "closed"],
    ["a backup older than anybody remembers", 1, "open"],
  ])("and goes on from %s takes no progress and no run back", async (_, age, state) => {
    await page.open();
    await page.scene.gameData.saveSystem();
    const backup = JSON.parse(page.server.system!);
    await page.playToWave(3);
    Object.assign(page.server, {
      system: JSON.stringify({ ...backup, timestamp: backup.timestamp - age }),
      sessions: {},
    });
    if (state === "closed") {
      await page.open();
    } else {
      page.server.playElsewhere();
      await page.playUntil(() => page.mode === "SESSION_RELOAD");
      await page.playToTitle();
    }
    expect(page.told.includes(t("menu:otherSaveReplaced"))).toBe(age > 0);
    const wave = await page.continue();
    expect([wave >= 3, page.battles]).toEqual([true, wave - 1]);
  });
});
