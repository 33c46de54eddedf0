/*
 * Drives the achievements, the statistics and the bar that announces an achievement, all in one
 * headless game that the tests share. Each screen is opened anew, steered with button presses and
 * then judged by the texts a player could see, so that layout doesn't matter. Unlocks and
 * statistics are written straight into the game data before the screen opens, since it reads them
 * from there. The bar is tested against the clock, and once by the sounds it would make.
 */
import { expect, test } from "vitest";
import { BestiaryAttr } from "../../../src/core/bestiary-attr";
import { Button } from "../../../src/core/enums/button";
import { UiMode } from "../../../src/core/enums/ui-mode";
import { achvs } from "../../../src/save/achvs";
import { AchvBar } from "../../../src/ui/run/records/achv-bar";
import { useStandingUi } from "../standing-ui";
import { textsIn } from "./shown";

const screen = useStandingUi();
const { UP, DOWN, LEFT, RIGHT, ACTION } = Button;

/**
 * The screen on top is the last child of the interface, since a container draws its children in
 * list order. The three seconds let texts that come in slowly be complete.
 */
async function read(): Promise<string[]> {
  await screen.wait(3000);
  return textsIn(screen.ui.list.at(-1)!);
}

test("the first classic victory is told, and its voucher once that has slid out", async () => {
  const { scene } = screen.game;
  scene.gameSpeed = 1;
  scene.validateAchv(achvs.CLASSIC_VICTORY);
  await screen.wait(10_300);
  expect(textsIn(screen.ui.achvBar)).toEqual(["The End of the Road", "+150pt", "Win a Classic run."]);
  // The two readings stand half a second apart on either side of the change: the voucher waits for
  // the achievement instead of replacing it.
  await screen.wait(500);
  expect(textsIn(screen.ui.achvBar)).toEqual(["Egg Voucher Gold", "Win a Classic run."]);
  await screen.wait(10_600);
  expect(screen.ui.achvBar.visible).toBe(false);
});

test("a bar keeps beside what is told of a catch", async () => {
  const { critterInfoContainer: facts } = screen.game.scene;
  facts.shown = true;
  const bar = new AchvBar();
  bar.setup();
  bar.showAchv(achvs.SPLICE);
  await screen.wait(600);
  expect(bar.getBounds().right).toBeCloseTo(facts.leftmost);
  bar.destroy();
  facts.shown = false;
});

test("a bar that is destroyed shows nothing of what waited", async () => {
  const bar = new AchvBar();
  bar.showAchv(achvs.SPLICE);
  bar.showAchv(achvs.LV_100);
  bar.destroy();
  // Emptied after the bar is gone, so that what showAchv has already played doesn't count.
  screen.sounds = [];
  await screen.wait(12_000);
  expect(screen.sounds).toEqual([]);
});

test.each([
  ["an unlocked one", [], ["Jingling Pockets", "10pt", "Have 10,000 G at one time."]],
  ["the step after it", [RIGHT], ["???", "25pt", "Locked", "Have 100,000 G at one time."]],
  ["the last row from the first", [UP], ["Win the Flipped Stats and Inverse Battle challenges in one run."]],
  ["the last of all from the start of its row", [UP, LEFT], ["Win Kewa's League."]],
  ["the first row from the last", [UP, DOWN], ["Jingling Pockets"]],
  ["the vouchers from their start", [UP, ACTION], ["Egg Voucher Gold", "Win a Classic run."]],
])("the achievements show %s", async (_, buttons, texts) => {
  screen.game.scene.gameData.achvUnlocks = { _10K_MONEY: 1, FLIP_INVERSE: 1 };
  await screen.open(UiMode.ACHIEVEMENTS);
  buttons.forEach((button) => screen.press(button));
  // Only the listed texts have to be there, in whatever order; the rest of the screen is ignored.
  expect(await read()).toEqual(expect.arrayContaining(texts));
});

test("a hidden achievement tells only its score", async () => {
  await screen.open(UiMode.ACHIEVEMENTS);
  screen.press(RIGHT, RIGHT);
  expect((await read()).toSorted()).toEqual(["50pt", "???", "Achievements", "Back", "Locked", "Vouchers"]);
});

test("the statistics keep a secret while it stands at 0, and scroll to their last line", async () => {
  Object.assign(screen.game.scene.gameData.gameStats, { playTime: 3661, critterFused: 7 });
  await screen.open(UiMode.GAME_STATS);
  expect((await read()).join()).toMatch(/Play Time,00:01:01:\d\d,Battles,0,Starters,\d+ \(\d+(\.\d)?%\)/);
  expect(screen.press(UP)).toBe(false);
  // Of 18 presses the first 17 scroll and the last is refused, so the index of the first false is
  // 17.
  expect(Array.from({ length: 18 }, () => screen.press(DOWN)).indexOf(false)).toBe(17);
  expect((await read()).join()).toContain("???,0,Critters Fused,7,Trainers Defeated,0,???,0");
});

test("a species that has only hatched counts as seen, too", async () => {
  const entries = Object.values(screen.game.scene.gameData.bestiaryData);
  entries.find(({ seenAttr }) => !seenAttr)!.caughtAttr = BestiaryAttr.NON_SHINY;
  await screen.open(UiMode.GAME_STATS);
  // The back reference demands the same number for seen and caught, though the chosen entry has no
  // seenAttr.
  expect((await read()).join()).toMatch(/Species Seen,(\d+) .*Species Caught,\1 /);
});
