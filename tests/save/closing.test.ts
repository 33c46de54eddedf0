import { describe, expect, test } from "vitest";
import { AbilityId } from "../../src/core/enums/ability-id";
import { ArenaTagType } from "../../src/core/enums/arena-tag-type";
import { BattlerIndex, BattleType } from "../../src/core/enums/battle";
import { GachaType } from "../../src/core/enums/egg";
import { VoucherType } from "../../src/core/enums/item";
import { PositionalTagType } from "../../src/core/enums/positional-tag-type";
import { GameModes } from "../../src/core/enums/run";
import { Unlockables } from "../../src/core/enums/save";
import { BattleStyle } from "../../src/core/enums/settings";
import { TrainerVariant } from "../../src/core/enums/trainer";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { UiMode } from "../../src/core/enums/ui-mode";
import { phases } from "../../src/core/phase";
import { t } from "../../src/core/text/i18n";
import { addHeldItem } from "../../src/items/give";
import { getGameMode } from "../../src/run/game-mode/modes";
import { Egg } from "../../src/eggs/egg";
import { pullEggs, PULLS } from "../../src/eggs/pulls";
import { beginChange } from "../../src/save/save-change";
import { Trainer } from "../../src/trainers/trainer";
import { saveAndQuit } from "../../src/ui/menu/leaving";
import type { MenuUiHandler } from "../../src/ui/menu/menu-ui-handler";
import { Page } from "./page";

const page = new Page();
const data = () => page.scene.gameData;
const hasRun = (): boolean => page.options.includes(t("menu:continue"));
const isAt = (phase: string) => (): boolean => page.scene.currentPhase?.phaseName === phase;

/** The saved run is of that mode and at that wave. */
async function beginAt(mode: GameModes, waveIndex: number, prepare?: () => void): Promise<void> {
  await page.begin(1);
  page.scene.gameMode = getGameMode(mode);
  Object.assign(page.scene.currentBattle!, { waveIndex });
  prepare?.();
  await data().saveAll({ skipAccountCheck: true, sync: true });
}

describe("a PT run whose page is closed", () => {
  /** With 1000 PT earned and 200 saved, an insured member and two whose uses cost 100 each. */
  async function reach(phase: () => Parameters<typeof page.scene.pushPhase>[0]): Promise<() => number[]> {
    await beginAt(GameModes.PT_SOUDACHE, 19, () => {
      page.scene.ptSoudacheEarned = 1000;
      addHeldItem(page.scene.getPlayerParty()[0]!, "BAOXIAN");
      data().pt = 200;
      data().achvUnlocks.CLASSIC_VICTORY = 1;
      data().initPtSoudacheData();
    });
    const roots = page.scene.getPlayerParty().map(({ species }) => species.getRootSpeciesId());
    await page.scene.ui.setMode(UiMode.MESSAGE);
    page.scene.phaseQueue = [phase()];
    page.scene.shiftPhase();
    return () => [data().pt, ...roots.map((root) => data().ptSoudacheData!.critterInventory[root]!)];
  }

  async function saveUses(): Promise<void> {
    await page.waitFor("CONFIRM");
    page.choose("menu:yes");
    await page.wait(100);
  }

  test.each([
    ["at the retreat question", () => phases.create("PtSoudacheRetreatPhase"), true],
    ["at a victory's question", () => phases.create("GameOverPhase", true), false],
  ])("%s goes on, and has paid and cost nothing", async (_, phase, savesUses) => {
    const belongings = await reach(phase);
    if (savesUses) {
      await saveUses();
    }
    await page.waitFor("CONFIRM");
    await page.open();
    expect([hasRun(), belongings()]).toEqual([true, [200, 0, 0, 0]]);
  });

  test.each(["closed", "left open"])("is over once its victory has paid, with all that it brings (%s)", async (how) => {
    const belongings = await reach(() => {
      const trainer = new Trainer(TrainerType.KESTREL_SHADOW, TrainerVariant.DEFAULT);
      Object.assign(page.scene.currentBattle!, { battleType: BattleType.CLEAR, trainer });
      return phases.create("GameOverPhase", true);
    });
    await saveUses();
    await page.until(() => data().pt > 0);
    if (how === "left open") {
      await page.playToTitle();
    }
    expect(page.told.filter((text) => text.includes("Voucher"))).toHaveLength(how === "closed" ? 0 : 1);
    await page.open();
    const { gameStats, voucherCounts } = data();
    expect([hasRun(), belongings()]).toEqual([false, [1000, 2, 1, 1]]);
    expect([gameStats.ptSoudacheSessionsWon, gameStats.ribbonsOwned, voucherCounts[VoucherType.PREMIUM]]).toEqual([
      1, 3, 1,
    ]);
    expect(Object.values(await data().getRunHistoryData())).toMatchObject([
      { isVictory: true, entry: { trainer: { trainerType: TrainerType.KESTREL_SHADOW } } },
    ]);
  });

  test("has paid for no use where its player only hurries through the victory's texts", async () => {
    const belongings = await reach(() => phases.create("GameOverPhase", true));
    await page.waitFor("CONFIRM");
    while (page.mode === "CONFIRM") {
      page.press("ACTION");
      await page.wait(240);
    }
    await page.until(() => data().pt !== 200);
    expect(belongings()).toEqual([1200, 1, 0, 0]);
  });

  test("is over once its defeat has given the insured their use back", async () => {
    const belongings = await reach(() => phases.create("GameOverPhase"));
    await page.until(() => belongings()[1] === 1);
    await page.open();
    expect([hasRun(), belongings()]).toEqual([false, [200, 1, 0, 0]]);
    expect(Object.values(await data().getRunHistoryData())).toMatchObject([{ entry: { ptSoudacheEarned: 0 } }]);
  });
});

describe("what a wave brings", () => {
  const gains = (): unknown[] => {
    const { pt, eggs, gameStats, voucherCounts, starterData } = data();
    const friendship = Object.values(starterData).reduce((sum, starter) => sum + starter.friendship, 0);
    return [pt, eggs.length, gameStats.battles, gameStats.critterHatched, { ...voucherCounts }, friendship];
  };

  test.each([
    [GameModes.ENDLESS, 50],
    [GameModes.DAILY, 45],
  ])(
    "comes once where the page is closed over its rewards and it is won again (mode %i, wave %i)",
    async (mode, wave) => {
      await beginAt(mode, wave, () => data().eggs.push(new Egg({ hatchWaves: 1 })));
      // The reward itself may be one that befriends.
      const isWon = (): boolean => isAt("SelectModifierPhase")() || page.wave! > wave;
      await page.playUntil(isWon);
      const earned = gains();
      expect(earned.slice(1, 4)).toEqual([0, 1, 1]);
      await page.open();
      await page.playToWave(wave);
      expect(gains().slice(0, 4)).toEqual([0, 1, 0, 0]);
      await page.playUntil(isWon);
      expect(gains()).toEqual(earned);
    },
  );

  test("comes once where it is lost and played again, whose time counts twice", async () => {
    await page.begin(2);
    data().gameStats.playTime = 3600;
    const saved = structuredClone(gains());
    const [enemy] = page.scene.getEnemyParty();
    const getCatches = (): number => data().bestiaryData[enemy!.species.speciesId]!.caughtCount;
    await data().setCritterCaught(enemy!, { showMessage: false });
    data().gameStats.critterDefeated++;
    page.scene.enableRetries = true;
    await page.playUntil(() => page.told.includes(t("battle:retryBattle")) && page.shows("CONFIRM"), true);
    page.choose("menu:yes");
    await page.until(isAt("EncounterPhase"));
    expect(page.scene.ui.getMessageHandler().text.text).toBe("");
    await page.playToWave(2);
    expect([gains(), getCatches()]).toEqual([saved, 0]);
    expect(data().gameStats.playTime).toBeGreaterThan(3600);
  });

  test("is not saved with what the player buys meanwhile, unless that is paid with it", async () => {
    await beginAt(GameModes.CLASSIC, 2, () => (data().voucherCounts[VoucherType.REGULAR] = 1));
    const pull = async (): Promise<void> => {
      const save = beginChange();
      pullEggs(PULLS[0]!, GachaType.MOVE);
      await save();
    };
    data().gameStats.battles++;
    data().voucherCounts[VoucherType.REGULAR]!++;
    await pull();
    await pull();
    await page.open();
    const { eggs, gameStats, voucherCounts } = data();
    expect([eggs.length, gameStats.eggsPulled, gameStats.battles, voucherCounts[VoucherType.REGULAR]]).toEqual([
      1, 1, 0, 0,
    ]);
  });
});

test.each(["GameOverPhase", "EndCardPhase", "RibbonModifierRewardPhase"])(
  "a won run whose page is closed in its %s is over, with all that it brings",
  async (phase) => {
    await page.begin(1);
    const party = page.scene.getPlayerParty().length;
    page.scene.unshiftPhase(phases.create("GameOverPhase", true));
    await page.playUntil(isAt(phase));
    await page.wait(100);
    await page.open();
    const { gameStats, voucherCounts, unlocks, pt } = data();
    expect([hasRun(), pt, gameStats.sessionsWon, unlocks[Unlockables.ENDLESS_MODE]]).toEqual([false, 200, 1, true]);
    expect([gameStats.ribbonsOwned, voucherCounts[VoucherType.PLUS]]).toEqual([party, party]);
    expect(Object.values(await data().getRunHistoryData())).toMatchObject([{ isVictory: true }]);
  },
);

test("a slow server hears of a run's end together with what it has brought: no other device can win it again", async () => {
  await page.begin(1);
  page.server.fault = { delay: 3000 };
  page.scene.unshiftPhase(phases.create("GameOverPhase", true));
  await page.playUntil(() => page.server.system!.includes('"sessionsWon":1'));
  await page.wait(100);
  expect(page.server.sessions).toEqual({});
});

test("the second of a pair leaves a single battle and takes its gas along, also after a reload", async () => {
  await page.begin(1);
  const { scene } = page;
  const pair = scene.getPlayerParty().slice(0, 2);
  pair[1]!.customCritterData.ability = AbilityId.NEUTRALIZING_GAS;
  scene.field.add(pair[1]!);
  scene.arena.addTag(ArenaTagType.NEUTRALIZING_GAS, 0, { sourceId: pair[1]!.id });
  const state = () => [
    page.scene.getPlayerParty().map((member) => [member.name, member.isOnField()]),
    page.scene.arena.tags.length,
  ];
  const isAsked = (): boolean => page.wave === 2 && page.shows("COMMAND");
  scene.battleStyle = BattleStyle.SET;
  await page.playUntil(isAsked);
  const played = state();
  expect([pair.map((member) => member.isOnField()), scene.arena.tags]).toEqual([[true, false], []]);
  await page.open();
  page.scene.battleStyle = BattleStyle.SET;
  await page.continue();
  expect(state()).toEqual(played);
});

test("who is left of a pair finds its wish in the next wave, also after a reload", async () => {
  await page.begin(1);
  const { scene } = page;
  const [fallen, left] = scene.party;
  scene.party.splice(2);
  scene.currentBattle!.double = true;
  fallen!.hp = 0;
  fallen!.leaveField();
  left!.resetSummonData();
  scene.field.add(left!);
  const wish = { turnCount: 2, targetIndex: BattlerIndex.PLAYER_2, healHp: 1, critterName: "" };
  scene.arena.positionalTagManager.addTag({ tagType: PositionalTagType.WISH, ...wish });
  await scene.ui.setMode(UiMode.MESSAGE);
  scene.phaseQueue = [phases.create("NewBattlePhase")];
  scene.shiftPhase();
  await page.playToWave(2);
  await page.open();
  await page.continue();
  const [target] = page.scene.arena.positionalTagManager.tags.map((tag) => tag.getTarget());
  expect(target).toMatchObject({ id: left!.id });
});

test("a called legend goes alone into a trainer's wave while nobody else can fight, also after a reload", async () => {
  await page.begin(1);
  const { scene } = page;
  const [legend, ...fallen] = scene.party;
  legend!.customCritterData.jiehuReleaseOnExit = true;
  fallen.forEach((member) => (member.hp = 0));
  addHeldItem(legend!, "LEFTOVERS");
  Object.assign(scene.modifiers.at(-1)!, { isTransferable: false });
  Object.assign(scene.currentBattle!, { waveIndex: 4 });
  await scene.ui.setMode(UiMode.MESSAGE);
  scene.phaseQueue = [phases.create("NewBattlePhase")];
  scene.shiftPhase();
  await page.playToWave(5);
  const state = () => [
    page.scene.party.map((member) => [member.id, member.isOnField()]),
    page.scene.getModifiers("CritterHeldItemModifier").map((item) => [item.critterId, item.isTransferable]),
  ];
  const played = state();
  expect(played).toEqual([[[legend!.id, true], ...fallen.map(({ id }) => [id, false])], [[legend!.id, false]]]);
  await page.open();
  await page.continue();
  expect(state()).toEqual(played);
});

test("leaving over the rewards of a wave asks first: they are not saved yet, however short the battle was", async () => {
  await page.begin(1);
  await page.playUntil(() => page.shows("MODIFIER_SELECT"));
  // As when a squad has won in its first round.
  page.scene.currentBattle!.turn = 1;
  const asked: string[] = [];
  saveAndQuit({ ask: (question: string) => asked.push(question) } as unknown as MenuUiHandler);
  expect(asked).toEqual([t("menuUiHandler:losingProgressionWarning")]);
});

test("saving and quitting does not wait for the server, whose late answer disturbs nothing", async () => {
  await page.begin(2);
  Object.assign(page.server, { fault: "late", faultyPaths: /updateall/ });
  const began = page.now;
  saveAndQuit({} as MenuUiHandler);
  await page.waitFor("TITLE");
  expect(page.now - began).toBeLessThan(5000);
  expect(await page.continue()).toBe(2);
  await page.wait(30_000);
  expect([page.mode, page.wave]).toEqual(["COMMAND", 2]);
});
