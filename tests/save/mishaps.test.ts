import { describe, expect, test } from "vitest";
import { VoucherType } from "../../src/core/enums/item";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import type { PhaseOf } from "../../src/core/phase";
import { t } from "../../src/core/text/i18n";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { decrypt, encrypt } from "../../src/save/encoding";
import type { StarterSelectUiHandler } from "../../src/ui/run/starters/starter-select-ui-handler";
import { ensurePtShopUpToDate } from "../../src/pt/shop";
import type { Fault } from "../headless/account-server";
import { fillStorage, Page, restore, SESSION_KEY, stored, SYSTEM_KEY } from "./page";

const page = new Page();

describe("a page that is closed", () => {
  test("goes on at the wave it was in, which the server has not heard of", async () => {
    await page.begin(3);
    expect(page.waveOnServer).toBe(1);
    await page.open();
    expect([await page.continue(), page.battles]).toEqual([3, 2]);
  });

  test("while its very first saves are on their way loses nothing", async () => {
    Object.assign(page.server, { fault: "silent", faultyPaths: /update/ });
    await page.begin(2);
    const { trainerId } = page.scene.gameData;
    page.server.fault = null;
    expect(page.server.system).toBeUndefined();
    await page.open();
    expect(page.scene.gameData.trainerId).toBe(trainerId);
    expect([await page.continue(), page.battles]).toEqual([2, 1]);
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

  test("takes nothing back that was bought, and that the account has", async () => {
    await page.open();
    const { gameData } = page.scene;
    await gameData.saveSystem();
    gameData.pt = 4711;
    const makeRoom = fillStorage((key) => key === SYSTEM_KEY);
    expect(await gameData.saveSystem()).toBe(true);
    makeRoom();
    await page.open();
    expect(page.scene.gameData.pt).toBe(4711);
  });

  test("takes no passive from the account that was bought on another device", async () => {
    await page.open();
    await page.scene.gameData.saveSystem();
    const starterPreferences = { 1: { ptPassive: 2 } };
    page.server.system = JSON.stringify({
      ...JSON.parse(page.server.system!),
      starterPreferences,
      timestamp: Date.now(),
    });
    localStorage.setItem("data_Other_bak", "old");
    fillStorage((key) => key.startsWith("starterPrefs") && "data_Other_bak" in stored());
    await page.open();
    await page.scene.gameData.saveSystem();
    expect(JSON.parse(page.server.system!).starterPreferences).toEqual(starterPreferences);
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
    expect([await page.continue(), page.battles]).toEqual([2, 1]);
    await page.playToWave(3);
  });
});

describe("a save that can't be read", () => {
  const DAMAGES: [string, (text: string) => string][] = [
    ["cut short", (text) => text.slice(0, 1001)],
    ["not a save", () => encrypt('{"timestamp":9e15}', false)],
  ];
  const changeRun = (text: string, change: object): string =>
    encrypt(JSON.stringify({ ...JSON.parse(decrypt(text, false)), ...change }), false);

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

  test.each([
    ...DAMAGES,
    ["without a party", (text: string) => changeRun(text, { party: [] })] as const,
    ["without an enemy", (text: string) => changeRun(text, { enemyParty: [] })] as const,
  ])("(run, %s) is kept aside and reported, and the account's counts", async (_, damage) => {
    await page.begin(3);
    const damaged = damage(stored()[SESSION_KEY]!);
    localStorage.setItem(SESSION_KEY, damaged);
    await page.open();
    expect(page.told).toContain(t("menu:sessionKeptAside", { slot: 1 }));
    expect(await page.continue()).toBe(1);
    expect(stored()[`${SESSION_KEY}_damaged`]).toBe(damaged);
  });

  test("is not sent to the server, be it with the progress or by saving and quitting", async () => {
    await page.begin(1);
    localStorage.setItem(SESSION_KEY, encrypt("{}", false));
    await page.scene.gameData.saveSystem();
    expect(
      await page.scene.gameData.saveAll({
        skipAccountCheck: true,
        sync: true,
        storedSession: true,
        storedSystem: true,
      }),
    ).toBe(false);
    expect(page.waveOnServer).toBe(1);
  });

  test("is not what the player goes on with when there is no other copy, and stays where it is", async () => {
    await page.begin(1);
    localStorage.setItem(SESSION_KEY, "damaged");
    page.server.sessions = {};
    await page.open();
    expect([page.options[0], stored()[SESSION_KEY]]).toEqual([t("menu:newGame"), "damaged"]);
  });

  test.each([{ gameMode: 99 }, { arena: { biome: 999, tags: [] } }])(
    "only when it is loaded (%j) leads back to the title, which offers another, and stays",
    async (damage) => {
      await page.begin(1);
      const damaged = changeRun(stored()[SESSION_KEY]!, damage);
      localStorage.setItem(SESSION_KEY, damaged);
      await page.open();
      page.choose("menu:continue");
      await page.playToTitle();
      expect(page.told).toContain(t("menu:failedToLoadSession"));
      expect([page.options[0], stored()[SESSION_KEY]]).toEqual([t("menu:newGame"), damaged]);
      await page.open();
      expect(page.options[0]).toBe(t("menu:continue"));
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
      page.server.playElsewhere();
      Object.assign(page.server, { fault, faultyPaths: /verify|update/ });
      await expectReload();
      expect([await page.continue(), page.battles]).toEqual([5, 4]);
    },
  );

  test("in two tabs: a look at the title and its list of runs takes nothing from the other", async () => {
    await page.begin(2);
    const kept = (): unknown[] => ["openPage_Player", "data_Player"].map((key) => stored()[key]?.slice(0, 200));
    const before = kept();
    await page.open();
    page.choose("menu:loadGame");
    await page.waitFor("SAVE_SLOT");
    await page.wait(2000);
    expect(kept()).toEqual(before);
    expect(before).not.toContain(undefined);
  });

  test("in two tabs: one with an older game, whose writing nobody would notice, may write no more", async () => {
    await page.begin(1);
    const olderPage = "WYLrF1SDyPMmzNTY3pMwgAMf1i6QwOiF";
    localStorage.setItem("openPage_Player", olderPage);
    await page.open();
    expect(stored().openPage_Player).not.toBe(olderPage);
  });

  test.each<[string, Fault | null, number]>([
    ["at a check", null, 0],
    ["at a save", null, 300],
    ["late", "late", 0],
  ])("on two devices: the one left behind hears of it %s, and takes up the other's run", async (_, fault, played) => {
    const { account } = await playAhead(6);
    Object.assign(page.server, account, { fault, faultyPaths: /verify/ });
    page.server.playElsewhere();
    page.scene.run.lastSavePlayTime = played;
    await expectReload();
    expect([await page.continue(), page.battles]).toEqual([6, 5]);
    expect(stored()).toHaveProperty(`${SESSION_KEY}_replaced`);
  });

  const takeOver = {
    tab: () => localStorage.setItem("openPage_Player", "the other tab"),
    device: () => page.server.playElsewhere(),
  };

  async function changeStarter(overtake: () => void): Promise<void> {
    await page.playUntil(() => page.shows("STARTER_SELECT"));
    overtake();
    page.scene.ui.getHandler<StarterSelectUiHandler>().change();
  }

  const changes: Record<string, (overtake: () => void) => Promise<void>> = {
    "a new run is asked for": async (overtake) => {
      overtake();
      page.choose("menu:newGame");
    },
    "a starter is changed": changeStarter,
    "a starter is changed on the way back to the title": async (overtake) => {
      await changeStarter(overtake);
      (page.scene.currentPhase as PhaseOf<"SelectStarterPhase">).backOut();
    },
    "an egg is pulled": async (overtake) => {
      overtake();
      page.scene.gameData.voucherCounts[VoucherType.REGULAR] = 1;
      void page.scene.ui.setOverlayMode(UiMode.EGG_GACHA);
      await page.waitFor("EGG_GACHA");
      page.press("ACTION");
    },
    "a passive is bought in the bestiary": async (overtake) => {
      overtake();
      page.scene.gameData.starterData[SpeciesId.SHELLIP]!.candyCount = 999;
      const species = getCritterSpecies(SpeciesId.SHELLIP)!;
      void page.scene.ui.setOverlayMode(UiMode.BESTIARY_PAGE, { species });
      await page.waitFor("BESTIARY_PAGE");
      // Whoever is quicker may still be hurrying through the texts before.
      await page.wait(1500);
      page.press("STATS");
      await page.wait(400);
      page.press("ACTION");
    },
  };

  test.each(Object.keys(changes).flatMap((change) => (["tab", "device"] as const).map((by) => [change, by] as const)))(
    "outside a run: when %s after another %s took over, the page says so unasked and saves again",
    async (change, by) => {
      await page.open();
      await changes[change]!(takeOver[by]);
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
    page.server.playElsewhere();
    expect(await page.scene.gameData.deleteSession(0)).toBe(false);
    expect(page.waveOnServer).toBe(1);
  });
});
