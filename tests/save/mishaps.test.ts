import { describe, expect, test } from "vitest";
import { type PhaseOf, phases } from "../../src/battle/phase";
import { VoucherType } from "../../src/core/enums/item";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import { t } from "../../src/core/text/i18n";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { encrypt } from "../../src/save/encoding";
import type { StarterSelectUiHandler } from "../../src/ui/run/starters/starter-select-ui-handler";
import { ensurePtShopUpToDate } from "../../src/save/pt/shop";
import type { Fault } from "../headless/account-server";
import { fillStorage, Page, restore, SESSION_KEY, stored, SYSTEM_KEY } from "./page";

const page = new Page();

const battles = (): number => page.scene.gameData.gameStats.battles;
const waveOnServer = (): number | undefined => JSON.parse(page.server.sessions[0] ?? "{}").waveIndex;

const GATEWAY = { nonsense: "Bad Gateway", status: 502 };
const HOTSPOT = { nonsense: "<html>Please sign in</html>", status: 200 };
const CUT_SHORT = { nonsense: '{"trainerId":4711,"bestiaryData":{"1":', status: 200 };
const EMPTY_RECORD = { nonsense: "{}", status: 200 };

describe("a page that is closed", () => {
  test("goes on at the wave it was in, which the server has not heard of", async () => {
    await page.begin(3);
    expect(waveOnServer()).toBe(1);
    await page.open();
    expect([await page.continue(), battles()]).toEqual([3, 2]);
  });

  test("while its very first saves are on their way loses nothing", async () => {
    Object.assign(page.server, { fault: "silent", faultyPaths: /update/ });
    await page.begin(2);
    const { trainerId } = page.scene.gameData;
    page.server.fault = null;
    expect(page.server.system).toBeUndefined();
    await page.open();
    expect(page.scene.gameData.trainerId).toBe(trainerId);
    expect([await page.continue(), battles()]).toEqual([2, 1]);
  });

  test("between the two writes of a save goes on at the wave before", async () => {
    await page.begin(2);
    const session = stored()[SESSION_KEY]!;
    await page.playToWave(3);
    localStorage.setItem(SESSION_KEY, session);
    await page.open();
    expect(await page.continue()).toBe(2);
  });

  test("right after the progress alone was saved keeps the run's newer waves", async () => {
    await page.begin(3);
    await page.scene.gameData.saveSystem();
    await page.open();
    expect(await page.continue()).toBe(3);
  });
});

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
    expect([await page.continue(), battles()]).toEqual([7, 6]);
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
    await page.wait(1000);
    expect([waveOnServer(), stored()[SESSION_KEY], battles()]).toEqual([undefined, undefined, 1]);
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

  test("and hears late of a run's end leaves the next run in that slot alone", async () => {
    await page.begin(1);
    Object.assign(page.server, { fault: "late", faultyPaths: /clear/ });
    await page.playToTitle(true);
    await page.playToWave(1);
    const run = stored()[SESSION_KEY];
    await page.wait(25_000);
    expect([waveOnServer(), stored()[SESSION_KEY]]).toEqual([1, run]);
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
    expect([await page.continue(), battles()]).toEqual([3, 2]);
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
    expect([page.wave, page.server.sessions[0], stored()[SESSION_KEY]]).toEqual([undefined, run, undefined]);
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
});

describe("a full storage", () => {
  test("gives up backups and histories before it gives up", async () => {
    await page.begin(1);
    localStorage.setItem("runHistoryData_Other", "runs");
    localStorage.setItem("data_Other_bak", "old");
    localStorage.setItem("data_Other_damaged", "precious");
    fillStorage(() => "runHistoryData_Other" in stored());
    await page.playToWave(2);
    expect(Object.keys(stored()).filter((key) => key.includes("Other"))).toEqual(["data_Other_damaged"]);
  });

  test.each([
    ["nothing", /./, SYSTEM_KEY],
    ["only half of a save", /^sessionData/, SESSION_KEY],
  ])("with room for %s is reported, and leaves the last save whole", async (_, refused, key) => {
    await page.begin(2);
    const before = stored();
    const makeRoom = fillStorage((written) => refused.test(written));
    await page.playToTitle();
    expect(page.told).toContain(t("menu:storageFull", { key }));
    expect(stored()).toMatchObject({ [SYSTEM_KEY]: before[SYSTEM_KEY], [SESSION_KEY]: before[SESSION_KEY] });
    makeRoom();
    expect([await page.continue(), battles()]).toEqual([2, 1]);
    await page.playToWave(3);
  });
});

describe("a save that can't be read", () => {
  const DAMAGES: [string, (text: string) => string][] = [
    ["cut short", (text) => text.slice(0, 1001)],
    ["not a save", () => encrypt('{"timestamp":9e15}', false)],
  ];

  test.each(DAMAGES)("(progress, %s) is kept aside and reported, and the account's counts", async (_, damage) => {
    await page.begin(2);
    const { trainerId } = page.scene.gameData;
    const damaged = damage(stored()[SYSTEM_KEY]!);
    restore({ ...stored(), [SYSTEM_KEY]: damaged, [`${SYSTEM_KEY}_damaged`]: "an earlier one" });
    await page.open();
    expect(page.told).toContain(t("menu:saveKeptAside"));
    expect(page.scene.gameData.trainerId).toBe(trainerId);
    expect(await page.continue()).toBe(2);
    expect(stored()).toMatchObject({
      [`${SYSTEM_KEY}_damaged`]: "an earlier one",
      [`${SYSTEM_KEY}_damaged2`]: damaged,
    });
  });

  test("stays where it is while there is no room for a copy", async () => {
    await page.begin(1);
    localStorage.setItem(SYSTEM_KEY, "damaged");
    fillStorage((key) => key.includes("_damaged"));
    await page.open(() => page.told.filter((text) => text === t("menu:failedToLoadSaveData")).length > 1);
    expect(stored()[SYSTEM_KEY]).toBe("damaged");
  });

  test.each(DAMAGES)("(run, %s) is kept aside and reported, and the account's counts", async (_, damage) => {
    await page.begin(3);
    const damaged = damage(stored()[SESSION_KEY]!);
    localStorage.setItem(SESSION_KEY, damaged);
    await page.open();
    expect(page.told).toContain(t("menu:sessionKeptAside", { slot: 1 }));
    expect(await page.continue()).toBe(1);
    expect(stored()[`${SESSION_KEY}_damaged`]).toBe(damaged);
  });

  test("is not sent to the server by saving and quitting", async () => {
    await page.begin(1);
    localStorage.setItem(SESSION_KEY, encrypt("{}", false));
    expect(
      await page.scene.gameData.saveAll({
        skipAccountCheck: true,
        sync: true,
        storedSession: true,
        storedSystem: true,
      }),
    ).toBe(false);
    expect(waveOnServer()).toBe(1);
  });

  test.each([{ gameMode: 99 }, { arena: { biome: 999, tags: [] } }, { enemyParty: [] }, { party: [] }])(
    "only when it is loaded (%j) leads back to the title, and stays",
    async (damage) => {
      await page.begin(1);
      const session = JSON.parse(page.server.sessions[0]!);
      const damaged = encrypt(JSON.stringify({ ...session, ...damage }), false);
      localStorage.setItem(SESSION_KEY, damaged);
      await page.open();
      page.choose("menu:continue");
      await page.playToTitle();
      expect(page.told).toContain(t("menu:failedToLoadSession"));
      expect(stored()[SESSION_KEY]).toBe(damaged);
    },
  );
});

describe("a game that is open twice", () => {
  /** Plays from wave 2 on to a later one, and answers what that has stored; the open page is back in wave 2. */
  async function playAhead(wave: number): Promise<{ items: Record<string, string>; account: object }> {
    await page.open();
    // Or the next visit would stock the day's shop, and save that.
    ensurePtShopUpToDate(page.scene.gameData, true);
    await page.playToWave(2);
    const snapshot = () => ({
      items: stored(),
      account: { system: page.server.system, sessions: { ...page.server.sessions } },
    });
    const early = snapshot();
    await page.playToWave(wave);
    const late = snapshot();
    restore(early.items);
    Object.assign(page.server, early.account);
    await page.open();
    await page.continue();
    return late;
  }

  async function expectReload(): Promise<void> {
    await page.playUntil(() => page.mode === "SESSION_RELOAD");
    await page.playToTitle();
  }

  test.each<Fault | null>([null, "dead"])(
    "in two tabs: the one left behind writes nothing and takes up the other's run (server: %s)",
    async (fault) => {
      const { items } = await playAhead(5);
      restore({ ...items, openPage_Player: "the other tab" });
      page.server.openElsewhere();
      Object.assign(page.server, { fault, faultyPaths: /verify|update/ });
      await expectReload();
      expect([await page.continue(), battles()]).toEqual([5, 4]);
    },
  );

  test.each<[string, Fault | null, number]>([
    ["at a check", null, 0],
    ["at a save", null, 300],
    ["late", "late", 0],
  ])("on two devices: the one left behind hears of it %s, and takes up the other's run", async (_, fault, played) => {
    const { account } = await playAhead(6);
    Object.assign(page.server, account, { fault, faultyPaths: /verify/ });
    page.server.openElsewhere();
    page.scene.run.lastSavePlayTime = played;
    await expectReload();
    expect([await page.continue(), battles()]).toEqual([6, 5]);
    expect(stored()).toHaveProperty(`${SESSION_KEY}_replaced`);
  });

  const takeOver = {
    tab: () => localStorage.setItem("openPage_Player", "the other tab"),
    device: () => page.server.openElsewhere(),
  };

  async function openStarters(): Promise<void> {
    await page.playUntil(() => page.shows("STARTER_SELECT"));
    page.scene.ui.getHandler<StarterSelectUiHandler>().change();
  }

  async function openOverTitle(mode: "EGG_GACHA" | "BESTIARY_PAGE", ...args: unknown[]): Promise<void> {
    void page.scene.ui.setOverlayMode(UiMode[mode], ...args);
    await page.waitFor(mode);
  }

  const changes: Record<string, () => Promise<void>> = {
    "a starter is changed": openStarters,
    "a starter is changed on the way back to the title": async () => {
      await openStarters();
      (page.scene.currentPhase as PhaseOf<"SelectStarterPhase">).backOut();
    },
    "an egg is pulled": async () => {
      page.scene.gameData.voucherCounts[VoucherType.REGULAR] = 1;
      await openOverTitle("EGG_GACHA");
      page.press("ACTION");
    },
    "a passive is bought in the bestiary": async () => {
      page.scene.gameData.starterData[SpeciesId.SHELLIP]!.candyCount = 999;
      await openOverTitle("BESTIARY_PAGE", getCritterSpecies(SpeciesId.SHELLIP));
      page.press("STATS", "ACTION");
    },
  };

  test.each(Object.keys(changes).flatMap((change) => (["tab", "device"] as const).map((by) => [change, by] as const)))(
    "outside a run: when %s after another %s took over, the page says so unasked and saves again",
    async (change, by) => {
      await page.open();
      takeOver[by]();
      await changes[change]!();
      await page.until(() => page.mode === "SESSION_RELOAD");
      await page.wait(1000);
      expect(page.mode).toBe("SESSION_RELOAD");
      await page.waitFor("TITLE");
      expect(await page.scene.gameData.saveSystem()).toBe(true);
    },
  );

  test("at the title: a run is not deleted from under the other page", async () => {
    await page.begin(1);
    await page.open();
    page.server.openElsewhere();
    expect(await page.scene.gameData.deleteSession(0)).toBe(false);
    expect(waveOnServer()).toBe(1);
  });
});
