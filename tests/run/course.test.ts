import { describe, expect, test } from "vitest";
import { BattleType } from "../../src/core/enums/battle";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { SnareballType, VoucherType } from "../../src/core/enums/item";
import { MoveId } from "../../src/core/enums/move-id";
import { ChallengeId, GameModes } from "../../src/core/enums/run";
import { Unlockables } from "../../src/core/enums/save";
import type { PhaseOf } from "../../src/core/phase";
import { setPlayProgram } from "../../src/core/play-program";
import { t } from "../../src/core/text/i18n";
import { CritterMove } from "../../src/field/critter-move";
import { getModifierType, modifierTypes } from "../../src/items/modifier-types";
import { copyChallenge } from "../../src/run/challenges/copy-challenge";
import { SESSION_SLOTS } from "../../src/save/storage-keys";
import type { StarterSelectUiHandler } from "../../src/ui/run/starters/starter-select-ui-handler";
import { Page, SESSION_KEY, stored } from "../save/page";

const page = new Page();

/** What a first wave has, whoever fights it. */
function beginning(): object {
  const { scene } = page;
  return {
    wave: page.wave,
    levels: scene.getPlayerParty().map(({ level }) => level),
    biome: scene.arena.biomeType,
    belongings: [scene.money, scene.score, { ...scene.snareballCounts }, scene.modifiers.length],
    name: scene.run.name,
    onField: scene.field.list.length - scene.getEnemyField().length - scene.getPlayerField().length,
    hidden: [scene.disableMenu, scene.ui.overlay.visible, !scene.arenaEnemy.visible, !scene.biomeWaveText.visible],
    chain: [...scene.ui.modeChain],
  };
}

async function skipTo(wave: number): Promise<void> {
  Object.assign(page.scene.currentBattle!, { waveIndex: wave - 1 });
  await page.playToWave(wave);
}

test("a squad run has its gyms on the same waves before and after loading", async () => {
  await page.open();
  // The title draws its seed for a classic run: one that would move the gyms.
  for (let i = 0; !page.scene.offsetGym; i++) {
    page.scene.setSeed(`run ${i}`);
  }
  (page.scene.currentPhase as PhaseOf<"TitlePhase">).startSelectedMode(GameModes.QORVA);
  await page.playToWave(1);
  const played = page.scene.offsetGym;
  await page.open();
  await page.continue();
  expect([played, page.scene.offsetGym]).toEqual([false, false]);
});

test("the guest of an endless run's thousandth wave comes in its great form, and is called by its name", async () => {
  await page.open();
  (page.scene.currentPhase as PhaseOf<"TitlePhase">).startSelectedMode(GameModes.ENDLESS);
  await page.playToWave(1);
  await skipTo(1000);
  const [guest] = page.scene.getEnemyParty();
  expect([guest!.formIndex, guest!.name]).toEqual([1, guest!.species.getName(1)]);
  expect(page.told.join()).toContain(guest!.species.getName(1));
});

test("whoever a fallen enemy takes along leaves its experience to the others", async () => {
  await page.open();
  (page.scene.currentPhase as PhaseOf<"TitlePhase">).startSelectedMode(GameModes.SHUANGDA);
  await page.playToWave(1);
  page.scene.snareballCounts[SnareballType.SNAREBALL] = 0;
  const [attacker, partner] = page.scene.getPlayerField();
  attacker!.moveset = [new CritterMove(MoveId.DAZZLING_PARADE)];
  partner!.moveset = [new CritterMove(MoveId.SPLASH)];
  const enemies = page.scene.getEnemyField();
  enemies.forEach((enemy) => enemy.addTag(BattlerTagType.DESTINY_BOND, 0, { sourceId: enemy.id }));
  const gain = enemies.reduce((sum, enemy) => sum + Math.floor(enemy.getExpValue()), partner!.exp);
  await page.playUntil(() => page.shows("MODIFIER_SELECT"));
  expect([attacker!.isFainted(), partner!.exp]).toEqual([true, gain]);
});

describe("the end of a run", () => {
  test("lost, against a trainer, leads to the title, and the next run has nothing of it", async () => {
    await page.begin(1);
    const first = beginning();
    await page.playToWave(3);
    await skipTo(8);
    expect(page.scene.currentBattle!.battleType).toBe(BattleType.TRAINER);
    page.scene.run.name = "Old";
    await page.playToTitle(true);
    expect(page.told.slice(-2)).toEqual([t("battle:runOver", { wave: 8 }), t("battle:runOverKept")]);
    expect([page.options.includes(t("menu:continue")), page.server.sessions, stored()[SESSION_KEY]]).toEqual([
      false,
      {},
      undefined,
    ]);
    expect(JSON.parse(page.server.system!).gameStats).toMatchObject({ battles: 3, sessionsWon: 0 });
    await page.playToWave(1);
    expect(beginning()).toEqual(first);
  });

  test("counts an enemy that has fallen together with the last of the party", async () => {
    await page.begin(1);
    page.scene.snareballCounts[SnareballType.SNAREBALL] = 0;
    const [last, ...others] = page.scene.party;
    others.forEach((member) => (member.hp = 0));
    last!.moveset = [new CritterMove(MoveId.EXPLOSION)];
    await page.playToTitle();
    expect(page.told).toContain(t("battle:runOver", { wave: 1 }));
    expect(page.scene.gameData.gameStats.critterDefeated).toBe(1);
  });

  test("by a challenge that allows nobody who still stands is called so", async () => {
    await page.begin(1);
    page.scene.gameMode.challenges = [copyChallenge({ id: ChallengeId.SINGLE_GENERATION, value: 9, severity: 0 })];
    await page.playToTitle(true);
    expect(page.told).toContain(t("battle:runOverBarred", { wave: 1 }));
  });

  test("won brings the ending, unlocks and ribbons, in that order and for good", async () => {
    await page.begin(1);
    const first = beginning();
    await skipTo(200);
    const { bg } = page.scene.ui.getMessageHandler();
    /** Each phase, and whether the message window stands there when it begins. */
    const order = new Map<string, boolean>();
    await page.playUntil(() => {
      const { phaseName } = page.scene.currentPhase!;
      order.set(phaseName, order.get(phaseName) ?? bg.visible);
      return page.shows("TITLE");
    });
    // The first words come two seconds later.
    expect(order.get("UnlockPhase")).toBe(false);
    const names = [...order.keys()];
    const ending = names.slice(names.indexOf("GameOverPhase"));
    expect(ending.slice(1, 4)).toEqual(["EndCardPhase", "UnlockPhase", "RibbonModifierRewardPhase"]);
    await page.playToWave(1);
    expect(beginning()).toEqual(first);

    await page.open();
    const { gameStats, unlocks, voucherCounts } = page.scene.gameData;
    expect([gameStats.sessionsWon, unlocks[Unlockables.ENDLESS_MODE]]).toEqual([1, true]);
    expect(voucherCounts[VoucherType.PLUS]).toBe(gameStats.ribbonsOwned);
    expect(gameStats.ribbonsOwned).toBeGreaterThanOrEqual(3);
  });

  test("won against a trainer lets him speak and pay before the wave does", async () => {
    await page.open();
    (page.scene.currentPhase as PhaseOf<"TitlePhase">).startSelectedMode(GameModes.TOVIK);
    await page.playToWave(1);
    await skipTo(200);
    await page.playToTitle();
    const last = ["for winning!", "Wave 200 reached", "won all 200 waves", "Run cleared"];
    expect(page.told.slice(-4)).toEqual(last.map((words) => expect.stringContaining(words)));
  });

  test("can be taken back where the settings allow it", async () => {
    await page.begin(2);
    const enemies = page.scene.getEnemyParty().map(({ id }) => id);
    page.scene.enableRetries = true;
    await page.playUntil(() => page.told.includes(t("battle:retryBattle")) && page.shows("CONFIRM"), true);
    // Of the ability that has felled the last.
    void page.scene.abilityBar.showAbility("Wimble", "Thorny Hide");
    // Whoever hurries through the texts with this key has not given up the run.
    page.press("CANCEL");
    expect(page.shows("CONFIRM")).toBe(true);
    page.choose("menu:yes");
    await page.playToWave(2);
    expect(page.scene.abilityBar.isVisible()).toBe(false);
    expect([page.wave, page.scene.getEnemyParty().map(({ id }) => id)]).toEqual([2, enemies]);
    expect(page.scene.getPlayerParty().every(({ hp }) => hp > 0)).toBe(true);
  });
});

describe("the way into a run", () => {
  test("can be left at the starters and at the slots", async () => {
    await page.open();
    await page.playUntil(() => page.shows("STARTER_SELECT"));
    page.press("CANCEL");
    page.choose("menu:yes");
    await page.waitFor("TITLE");
    await page.playUntil(() => page.shows("SAVE_SLOT"));
    page.press("CANCEL");
    await page.waitFor("STARTER_SELECT");
    expect(page.scene.ui.getHandler<StarterSelectUiHandler>().party.members).toHaveLength(3);
    await page.playToWave(1);
    expect([page.scene.getPlayerParty().length, page.scene.gameData.gameStats.classicSessionsPlayed]).toEqual([3, 1]);
  });

  test("waits for the program that plays it, and is told of when that can't be had", async () => {
    await page.open();
    let isReachable = false;
    setPlayProgram(() => (isReachable ? Promise.resolve() : Promise.reject(new Error("offline"))));
    page.choose("menu:newGame");
    await page.playToTitle();
    expect(page.told.join()).toContain(t("menu:failedToLoadMode"));
    isReachable = true;
    page.choose("menu:newGame");
    await page.playToWave(1);
  });

  test("a daily run brings its own party and items, and keeps them over a reload", async () => {
    await page.open();
    page.scene.gameData.unlocks[Unlockables.ENDLESS_MODE] = true;
    page.choose("menu:newGame");
    await page.waitFor("OPTION_SELECT");
    page.choose("menu:dailyRun");
    // Creatures draw more of some items than they can hold, too.
    page.scene.addModifier(getModifierType(modifierTypes.MAP).newModifier());
    await page.playToWave(1);
    expect(page.told.join()).not.toContain("is full");
    const kit = (): string[] => page.scene.modifiers.map(({ type, stackCount }) => `${stackCount} ${type.id}`);
    const before = kit();
    expect(before).toEqual(expect.arrayContaining(["3 EXP_SHARE", "4 GOLDEN_EXP_CHARM", "1 LOCK_CAPSULE"]));
    await page.open();
    await page.continue();
    expect([page.scene.gameMode.modeId, page.scene.getPlayerParty().length]).toEqual([GameModes.DAILY, 6]);
    expect(kit().toSorted()).toEqual(before.toSorted());
  });

  test("a daily run keeps its time of day over a reload, though its seed is new at every wave", async () => {
    await page.open();
    page.scene.gameData.unlocks[Unlockables.ENDLESS_MODE] = true;
    page.choose("menu:newGame");
    await page.waitFor("OPTION_SELECT");
    page.choose("menu:dailyRun");
    await page.playToWave(1);
    // One that the seed in the save does not give by chance.
    const offset = (page.scene.waveCycleOffset = (page.scene.getGeneratedWaveCycleOffset() + 20) % 40);
    await page.scene.gameData.saveAll({ skipAccountCheck: true });
    await page.open();
    await page.continue();
    expect(page.scene.waveCycleOffset).toBe(offset);
  });
});

describe("the list of slots", () => {
  /** Begins a new run, and from the slots on only presses the one button. */
  async function pressOn(isEnough: () => boolean): Promise<void> {
    await page.open();
    page.choose("menu:newGame");
    await page.playUntil(() => page.shows("SAVE_SLOT"));
    await page.until(() => isEnough() || (page.press("ACTION"), false));
  }

  test.each([1, 5])("with %i runs loses none to somebody who only presses on", async (count) => {
    await page.begin(1);
    const run = page.server.sessions[0]!;
    const runs = SESSION_SLOTS.slice(0, count).map((slot) => [slot, run]);
    page.server.sessions = Object.fromEntries(runs);
    let end = Infinity;
    await pressOn(() => {
      end = Math.min(end, page.now + 15_000);
      return page.wave === 1 || page.now > end;
    });
    await page.wait(1000);
    expect([page.wave, Object.keys(page.server.sessions).length]).toEqual(count === 1 ? [1, 2] : [undefined, 5]);
  });

  async function openMenuOfFirst(): Promise<void> {
    await page.open();
    page.choose("menu:loadGame");
    await page.waitFor("SAVE_SLOT");
    await page.wait(1000);
    page.press("ACTION");
    await page.waitFor("MENU_OPTION_SELECT");
  }

  test("a name stays with its run from wave to wave", async () => {
    await page.begin(1);
    await page.scene.gameData.renameSession(0, "Far");
    await openMenuOfFirst();
    page.choose("menu:loadGame");
    await page.playToWave(2);
    expect(await page.scene.gameData.getSession(0)).toMatchObject({ name: "Far", waveIndex: 2 });
  });

  test("the run that was marked is deleted, whatever is pressed while the question is written", async () => {
    await page.begin(1);
    page.server.sessions[1] = JSON.stringify({ ...JSON.parse(page.server.sessions[0]!), timestamp: 1, name: "Other" });
    await openMenuOfFirst();
    page.choose("saveSlotSelectUiHandler:deleteRun");
    await page.wait(50);
    page.press("DOWN", "CANCEL");
    await page.waitFor("CONFIRM");
    page.choose("menu:yes");
    await page.waitFor("SAVE_SLOT");
    await page.wait(1000);
    expect(Object.keys(page.server.sessions)).toEqual(["1"]);
    page.press("CANCEL");
    await page.waitFor("TITLE");
    await page.continue();
    expect([page.scene.sessionSlotId, page.scene.run.name]).toEqual([1, "Other"]);
  });
});
