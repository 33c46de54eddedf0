/*
 * Plays runs in a headless game up to the end of a wave and watches due eggs hatch, whether shown,
 * skipped or failing on screen. Each test starts a new game with cleared storage and plays it to
 * the first command menu; winWith then puts eggs in the bag and wins the wave. From there the
 * tests wait for a phase or a UI mode and look at the save, the summary and the state of the run.
 * Time is measured on the game's own clock.
 */
import Phaser from "phaser";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { sessionIdKey, setCookie } from "../../src/core/platform/cookies";
import { Button } from "../../src/core/enums/button";
import { EggSkip } from "../../src/core/enums/egg";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import { HatchScene } from "../../src/eggs/phases/hatch-scene";
import { Egg, type EggCreateOptions } from "../../src/eggs/egg";
import { EggSummaryUiHandler } from "../../src/ui/eggs/egg-summary-ui-handler";
import type { MenuUiHandler } from "../../src/ui/menu/menu-ui-handler";
import { HeadlessGame } from "../headless/game";
import { SimplePlayer } from "../headless/simple-player";
import { Surroundings } from "../headless/surroundings";

let game: HeadlessGame;
let scene: BattleScene;
let player: SimplePlayer;
let surroundings: Surroundings;

beforeEach(async () => {
  // Settings and session cookie have to be in place before the game starts, as it is started with
  // them already stored.
  localStorage.clear();
  localStorage.setItem("settings", JSON.stringify({ TUTORIALS: 0, MOVE_ANIMATIONS: 0 }));
  setCookie(sessionIdKey, "player");
  surroundings = new Surroundings();
  surroundings.sow("eggs");
  game = await HeadlessGame.start({ plays: true });
  ({ scene } = game);
  player = new SimplePlayer(scene, "Classic");
  await playUntil(() => scene.ui.getMode() === UiMode.COMMAND);
});

afterEach(async () => {
  vi.restoreAllMocks();
  await game.stop();
  surroundings.leave();
});

/**
 * The condition is tested before each action, so the player does nothing more once it holds. The
 * comma expression acts and then yields false, which keeps the waiting going.
 */
const playUntil = (isDone: () => boolean): Promise<void> => game.until(() => isDone() || (player.act(), false));
const isIn = (name: string) => (): boolean => scene.currentPhase?.phaseName === name;
/**
 * While an overlay is active the mode does not count as reached.
 */
const isOn = (mode: UiMode) => (): boolean => scene.ui.getMode() === mode && !scene.ui.overlayActive;

/** Wins the wave with these eggs in the bag. */
async function winWith(skip: EggSkip, ...eggs: EggCreateOptions[]): Promise<void> {
  scene.eggSkipPreference = skip;
  // The options come last in the spread, so a test can override the defaults, as with an egg that
  // has three waves to go.
  eggs.forEach((options) => new Egg({ hatchWaves: 1, isShiny: false, ...options }).addEggToGameData());
  // With 1 HP left, the enemies fall to nearly any hit and the wave ends quickly.
  scene.getEnemyParty().forEach((enemy) => (enemy.hp = 1));
  // Stops at the first message with an egg due, or, if that moment has passed, as soon as fewer
  // eggs are left than were put in.
  await playUntil(
    () =>
      (scene.ui.getMode() === UiMode.MESSAGE && scene.gameData.eggs.some((egg) => !egg.hatchWaves)) ||
      scene.gameData.eggs.length < eggs.length,
  );
}

test("a due egg hatches into the bestiary, and the run goes on as it was", async () => {
  await winWith(EggSkip.ALWAYS, { species: SpeciesId.TOVEL, eggMoveIndex: 3 }, { hatchWaves: 3 });
  // Hatching must not use up the run's random draws or change the party, so these values are
  // compared before and after.
  const run = (): unknown[] => [Phaser.Math.RND.state(), scene.currentBattle!.battleSeedState, scene.party.length];
  const before = run();
  await playUntil(isOn(UiMode.EGG_HATCH_SCENE));
  // Any of these signs ends the wait, so that the state is compared before the run goes on and
  // draws again.
  await playUntil(
    () =>
      scene.ui.getMode() === UiMode.MESSAGE ||
      !isIn("EggHatchPhase")() ||
      !!scene.gameData.starterData[SpeciesId.TOVEL]!.eggMoves,
  );
  expect(run()).toEqual(before);
  await playUntil(isOn(UiMode.MODIFIER_SELECT));
  const { eggs, bestiaryData, starterData } = scene.gameData;
  // The due egg is gone, and the other has counted down from 3 to 2.
  expect(eggs.map(({ hatchWaves }) => hatchWaves)).toEqual([2]);
  expect(bestiaryData[SpeciesId.TOVEL]!.hatchedCount).toBe(1);
  // Egg moves are kept as bits: index 3 gives 1 << 3, which is 8.
  expect(starterData[SpeciesId.TOVEL]).toMatchObject({ eggMoves: 8, candyCount: 2 });
  expect(scene.modifierBar.visible).toBe(true);
});

test("whoever wants to watch sees each egg hatch once, however often he presses", async () => {
  await winWith(EggSkip.ASK, { species: SpeciesId.TOVEL }, { species: SpeciesId.HAYLET });
  await playUntil(isOn(UiMode.CONFIRM));
  // The second answer is the one that leads to the hatching scene.
  scene.ui.getHandler().setCursor(1);
  await game.until(() => (scene.ui.processInput(Button.ACTION), isIn("EggHatchPhase")()));
  const began = game.clock.now;
  // ACTION is pressed at each check until the phase is over, which would show if extra presses
  // skipped an egg or hatched one twice.
  await game.until(() => (scene.ui.processInput(Button.ACTION), !isIn("EggHatchPhase")()));
  expect(scene.gameData.gameStats.critterHatched).toBe(2);
  expect(game.clock.now - began).toBeLessThan(16_000);
  expect(scene.ui.getMode()).not.toBe(UiMode.EGG_HATCH_SCENE);
});

test("the summary sorts by tier, and credits what is new to the first of a kind", async () => {
  const haylet = { species: SpeciesId.HAYLET, eggMoveIndex: 1 };
  await winWith(EggSkip.ALWAYS, haylet, haylet, { species: SpeciesId.SERICOT });
  await playUntil(isOn(UiMode.EGG_HATCH_SUMMARY));
  const summary = scene.ui.getHandler<EggSummaryUiHandler>();
  const eggMove = (): string => summary.infoContainer.eggMoves[1]!.label.text;
  expect(summary.eggHatchData.map(({ critter }) => critter.species.name)).toEqual(["Sericot", "Haylet", "Haylet"]);
  // The first entry is the Sericot, which slice leaves out. Of the two Haylets, only the first is
  // marked as newly caught and as bringing a new egg move.
  const marks = summary.critterContainers.map((cell) => [cell.caughtMark.visible, cell.eggMoveMark.visible]);
  expect(marks.slice(1)).toEqual([
    [true, true],
    [false, false],
  ]);
  scene.ui.processInput(Button.RIGHT);
  // Read before the cursor moves on, because eggMove looks at the panel as it stands. The first
  // Haylet must show "(+) " before the same name that the second shows without it.
  const first = eggMove();
  scene.ui.processInput(Button.RIGHT);
  expect([first, summary.infoContainer.eggMoves[0]!.label.text]).toEqual([`(+) ${eggMove()}`, "???"]);

  const opened = game.clock.now;
  // Even with CANCEL pressed at each check, the summary stays for more than two seconds of game
  // time.
  await game.until(() => (scene.ui.processInput(Button.CANCEL), !isIn("EggSummaryPhase")()));
  expect(game.clock.now - opened).toBeGreaterThan(2000);
  await playUntil(isOn(UiMode.MODIFIER_SELECT));
});

test.each([EggSkip.NEVER, EggSkip.ALWAYS])(
  "a show that fails costs neither creature nor run (skip %i)",
  async (skip) => {
    // The failures are expected, so the log is silenced but still checked for having been called.
    const logged = vi.spyOn(console, "error").mockImplementation(() => {});
    // Both the hatching scene and the summary throw, so that a failure is met under either
    // setting.
    vi.spyOn(HatchScene.prototype, "reveal").mockImplementation(fail);
    vi.spyOn(EggSummaryUiHandler.prototype, "show").mockImplementation(fail);
    await winWith(skip, { species: SpeciesId.TOVEL }, { species: SpeciesId.HAYLET });
    await playUntil(isOn(UiMode.MODIFIER_SELECT));
    expect(logged).toHaveBeenCalled();
    expect(scene.gameData.gameStats.critterHatched).toBe(2);
  },
);

/**
 * Returning never lets it replace methods of any return type.
 */
function fail(): never {
  throw new Error("No picture");
}

test("no eggs are pulled between a victory and the next wave's save", async () => {
  const offersGacha = async (): Promise<boolean> => {
    // The menu is opened as an overlay only to read its rows, then closed again, so the game is
    // left in the mode it was in.
    await scene.ui.setOverlayMode(UiMode.MENU, {});
    const rows = scene.ui.getHandler<MenuUiHandler>().getVisibleMenuOptions();
    await scene.ui.revertMode();
    return rows.includes("Egg Gacha");
  };
  expect(await offersGacha()).toBe(true);
  // winWith stops while the due eggs are still waiting, which is the stretch in which the gacha
  // must be missing from the menu.
  await winWith(EggSkip.ASK, {}, {});
  expect(await offersGacha()).toBe(false);
});
