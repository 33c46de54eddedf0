import { expect, test } from "vitest";
import { AbilityId } from "../../../src/core/enums/ability-id";
import { BattleType } from "../../../src/core/enums/battle";
import { GameModes } from "../../../src/core/enums/run";
import { TrainerType } from "../../../src/core/enums/trainer-type";
import { phases } from "../../../src/core/phase";
import type { SessionSaveData } from "../../../src/save/records/session-save-data";
import { KeyHint } from "../../../src/ui/run/records/page";
import type { SaveSlotSelectUiHandler } from "../../../src/ui/run/save-slot-select-ui-handler";
import { SessionSlot } from "../../../src/ui/run/session-slot";
import { Page } from "../../save/page";
import { textsIn, visibleIn } from "./shown";
import { tapOn } from "../../headless/tap-on";

const page = new Page();
const HISTORY_KEY = "runHistoryData_Player";

const shown = (): string => textsIn(page.scene.ui.list.at(-1)!).join("|");
const times = async (): Promise<number[]> => Object.keys(await page.scene.gameData.getRunHistoryData()).map(Number);

/** Leaves the player at the title. */
async function firstWave(): Promise<SessionSaveData> {
  await page.begin(1);
  const run = page.scene.gameData.getSessionSaveData();
  await page.open();
  return run;
}

async function openHistory(): Promise<void> {
  page.choose("menu:runHistory");
  await page.waitFor("RUN_HISTORY");
  await page.wait(500);
}

test("a lost run can be looked at afterwards, even where the earlier history is damaged", async () => {
  await page.begin(2);
  const { name } = page.scene.getPlayerParty()[0]!;
  localStorage.setItem(HISTORY_KEY, "damaged");
  await page.playToTitle(true);
  await openHistory();
  expect(shown()).toMatch(/Defeated by.*Classic - Wave 2/);
  page.press("ACTION", "CYCLE_SHINY");
  expect(shown()).toMatch(new RegExp(`Defeated - Wave 2.*Mode: Classic.*${name}.*HP: \\d+`));
  page.press("CANCEL", "CANCEL");
  await page.waitFor("TITLE");
});

test("a first victory leaves its achievement, its voucher and its entry", async () => {
  await page.begin(1);
  page.scene.pushPhase(phases.create("GameOverPhase", true));
  await page.playToTitle();
  const { achvUnlocks, voucherUnlocks, gameStats } = page.scene.gameData;
  expect(["CLASSIC_VICTORY" in achvUnlocks, "CLASSIC_VICTORY" in voucherUnlocks, gameStats.sessionsWon]).toEqual([
    true,
    true,
    1,
  ]);
  await openHistory();
  expect(shown()).toContain("Victory!");
});

test("the oldest runs make room, by number and by size", async () => {
  const run = await firstWave();
  const keep = (timestamp: number, name = ""): Promise<boolean> =>
    page.scene.gameData.saveRunHistory({ ...run, party: [], timestamp, name }, false);
  for (let time = 1; time <= 26; time++) {
    await keep(time);
  }
  await keep(26);
  expect(await times()).toEqual(Array.from({ length: 25 }, (_, i) => i + 2));
  await keep(27, "x".repeat(330_000));
  expect(await times()).toEqual([27]);
});

test("the list wraps, names who won, and opens what is chosen; a victory has further pages", async () => {
  const run = await firstWave();
  const { gameData } = page.scene;
  const against = (trainerType: TrainerType): object => ({ battleType: BattleType.TRAINER, trainer: { trainerType } });
  const talentSystemData = {
    history: [
      { talentId: "gone", talentName: "Nine signs", wave: 20 },
      { talentId: "bingheqi", talentName: "冰河期", wave: 30 },
    ],
  };
  const retreat = { gameMode: GameModes.PT_SOUDACHE, ptSoudacheRetreated: true, talentSystemData };
  const changes = [retreat, { party: [{}] }, against(TrainerType.RIVAL_3), against(TrainerType.ACE_TRAINER)];
  for (const [timestamp, change] of changes.entries()) {
    await gameData.saveRunHistory({ ...run, ...change, timestamp } as SessionSaveData, change === retreat);
  }
  await openHistory();
  for (const text of ["Defeated by Hotshot", "Defeated by your rival Rafe", "can't be read", "Retreated safely"]) {
    expect(shown()).toContain(text);
  }
  page.press("UP", "UP", "ACTION");
  expect(page.mode).toBe("RUN_HISTORY");
  page.press("DOWN", "ACTION", "CYCLE_SHINY", "CYCLE_FORM");
  expect(shown()).toMatch(/whole road\.$/);
  page.press("CANCEL", "CYCLE_FORM");
  expect(shown()).toMatch(/Congratulations!$/);
  await page.wait(100);
  page.press("CYCLE_FORM", "CYCLE_ABILITY");
  expect(shown()).toContain("Nine signs|Wave 20|Ice Age|Wave 30");
  page.press("LEFT", "ACTION");
  expect(shown()).toMatch(/Victory!.*HP: /);
  expect(shown()).not.toContain("Nine si");
});

test("a run in a slot shows where it stands, and its party", async () => {
  const { party } = await firstWave();
  page.choose("menu:loadGame");
  await page.waitFor("SAVE_SLOT");
  await page.wait(500);
  page.press("RIGHT");
  expect(shown()).toContain(`Wave 1|Town|Mode: Classic`);
  expect(shown().match(/HP: /g)).toHaveLength(party.length);
  page.press("LEFT");
  expect(page.mode).toBe("SAVE_SLOT");
});

test("a finger leaves the history, and comes to the last slot and back", async () => {
  await firstWave();
  const tap = (hint: number): void => {
    const zones = visibleIn(page.scene.ui.list.at(-1)!).filter(
      ({ parentContainer }) => parentContainer instanceof KeyHint,
    );
    zones
      .filter(({ type }) => type === "Zone")
      .at(hint)!
      .emit("pointerdown");
  };
  await openHistory();
  tap(-1);
  await page.waitFor("TITLE");
  page.choose("menu:loadGame");
  await page.waitFor("SAVE_SLOT");
  await page.wait(500);
  const [down, up, back] = [0, 1, 2];
  [down, down, down, down].forEach(tap);
  const slots = page.scene.ui.getHandler<SaveSlotSelectUiHandler>();
  expect(slots.getCursor()).toBe(1);
  [up, up, up, up].forEach(tap);
  expect(slots.getCursor()).toBe(0);
  tap(back);
  await page.waitFor("TITLE");
});

test("a guest beside six stands on the page of a run too", async () => {
  const run = await firstWave();
  const guest = { ...run.party[0]!, customCritterData: { jiehuReleaseOnExit: true } };
  const party = Array.from({ length: 7 }, () => guest);
  await page.scene.gameData.saveRunHistory({ ...run, party, timestamp: 1 } as SessionSaveData, false);
  await openHistory();
  page.press("ACTION");
  const texts = visibleIn(page.scene.ui.list.at(-1)!) as Phaser.GameObjects.Text[];
  const bottoms = texts.filter(({ text }) => text?.includes("HP: ")).map((text) => text.getBounds().bottom);
  expect(bottoms).toHaveLength(7);
  expect(Math.max(...bottoms)).toBeLessThan(page.scene.scale.height);
});

test("passives that the run itself has woken stand on its page", async () => {
  const run = await firstWave();
  const [first, second] = [AbilityId.BLAZE, AbilityId.STURDY];
  const changes = [
    { party: [{ ...run.party[0]!, customCritterData: { triplePassives: [first, second, first] } }] },
    { ptSoudachePassiveEnabled: true, party: [{ ...run.party[0]!, customCritterData: { passive: second } }] },
  ];
  for (const [timestamp, change] of changes.entries()) {
    await page.scene.gameData.saveRunHistory({ ...run, ...change, timestamp } as SessionSaveData, false);
  }
  await openHistory();
  page.press("ACTION");
  expect(shown()).toContain("P: Sturdy|");
  page.press("CANCEL", "DOWN", "ACTION");
  expect(shown()).toContain("P: Blaze / Sturdy / Blaze|");
});

test("the second half of a double click that closes a run's menu doesn't open it again", async () => {
  await firstWave();
  page.choose("menu:loadGame");
  await page.waitFor("SAVE_SLOT");
  await page.wait(500);
  const [slot] = visibleIn(page.scene.ui.list.at(-1)!).filter(
    ({ parentContainer }) => parentContainer instanceof SessionSlot,
  );
  const click = (): void => tapOn(slot!.parentContainer.getFirst("type", "Zone"));
  click();
  await page.waitFor("MENU_OPTION_SELECT");
  page.press("CANCEL");
  await page.waitFor("SAVE_SLOT");
  click();
  await page.wait(450);
  expect(page.mode).toBe("SAVE_SLOT");
  click();
  await page.waitFor("MENU_OPTION_SELECT");
});
