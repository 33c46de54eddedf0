import { expect, test, vi } from "vitest";
import { eryouLobbyController } from "../../src/title/eryou-lobby";
import type { EryouRun } from "../../src/run/eryou-run";
import { AbilityId } from "../../src/core/enums/ability-id";
import { Stat } from "../../src/core/enums/creature";
import { EryouDungeonKind } from "../../src/core/enums/eryou";
import { GameModes } from "../../src/core/enums/run";
import { VoucherType } from "../../src/core/enums/item";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import type { PhaseOf } from "../../src/core/phase";
import { t } from "../../src/core/text/i18n";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { loadEryou } from "../../src/eryou/load";
import { evolutionOptions } from "../../src/eryou/roster/evolutions";
import { getOrCreateProgress } from "../../src/eryou/roster/progress";
import type { EryouData } from "../../src/eryou/save/eryou-data";
import { startEvolution } from "../../src/eryou/screens/training/start-evolution";
import { CritterMove } from "../../src/field/critter-move";
import { focusEryouSpecies } from "../../src/ui/run/starters/preset-team";
import type { StarterSelectUiHandler } from "../../src/ui/run/starters/starter-select-ui-handler";
import { qorvaEffectsOn } from "../../src/constellations/qorva-effects";
import { Page } from "../save/page";
import { wear } from "./fixtures";

const { SHELLIP, SOOTKIN } = SpeciesId;
const CANDY_RUN: EryouRun = { kind: "dungeon", level: 1, dungeonType: EryouDungeonKind.EXP };
/** The reward screen takes no answer before. */
const LOCK_MS = 2100;

const page = new Page();
let launches = 0;
const data = (): EryouData => page.scene.gameData.getEryouData();
const hasSlot = (): boolean => Object.keys(page.server.sessions).length > 0;

async function launch(run: EryouRun, prepare = (): unknown => undefined): Promise<void> {
  await page.open();
  await loadEryou();
  data().presetTeam = [SHELLIP, SOOTKIN];
  prepare();
  // The page's clock and draws begin alike in every test, and the game remembers which reward ids it has shown.
  Array.from({ length: ++launches }, Math.random);
  (page.scene.currentPhase as PhaseOf<"TitlePhase">).launchEryouRun(run);
}

/** The team outspeeds and outlasts everybody: a squad's enemies may strike before the first command. */
function winUntil(done: () => boolean): Promise<void> {
  return page.playUntil(() => {
    page.scene.getPlayerParty().forEach((member) => (member.hp = member.stats.fill(50_000)[0]!));
    return done();
  });
}

const playToRewards = (): Promise<void> => winUntil(() => page.shows("ERYOU_REWARD"));

test("an evolution leads back to the team as it was being put together, and whoever splits off stays away", async () => {
  const { BURRLET } = SpeciesId;
  await page.open();
  await loadEryou();
  getOrCreateProgress(data(), BURRLET).level = 30;
  const [option] = evolutionOptions(data(), BURRLET);
  eryouLobbyController(page.scene.currentPhase as PhaseOf<"TitlePhase">).openTraining(0);
  await page.waitFor("STARTER_SELECT");
  const screen = page.scene.ui.getHandler<StarterSelectUiHandler>();
  for (const species of [BURRLET, SOOTKIN]) {
    focusEryouSpecies(screen, species);
    screen.addToParty();
  }
  focusEryouSpecies(screen, BURRLET);
  void page.scene.ui.setOverlayMode(UiMode.ERYOU_EVOLVE, { rootId: BURRLET });
  await page.waitFor("ERYOU_EVOLVE");
  startEvolution(BURRLET, { ...option!, geneCost: [], pt: 0 });
  await page.playUntil(() => page.told.includes(t("eryou/training:evolve.evolved", { name: option!.evoName })));
  page.press("CANCEL");
  await page.waitFor("STARTER_SELECT");
  page.press("CANCEL");
  expect(page.scene.getPlayerParty()).toEqual([]);
  expect([screen.party.species.map(({ speciesId }) => speciesId), data().presetTeam]).toEqual([[BURRLET, SOOTKIN], []]);
  expect(screen.selected?.species.speciesId, "who evolves twice need not be looked for").toBe(BURRLET);
  page.press("ACTION");
  expect(page.mode, "nor is anybody held up who trains on").toBe("OPTION_SELECT");
  page.press("CANCEL");

  void page.scene.ui.setOverlayMode(UiMode.BESTIARY_PAGE, { species: getCritterSpecies(SpeciesId.BUDDLET)! });
  await page.waitFor("BESTIARY_PAGE");
  page.press("STATS");
  expect(page.options, "the bestiary takes candies again").not.toEqual([]);
});

test("a dungeon is played with the roster's team, pays, and leads to the next difficulty on the same slot", async () => {
  await launch(CANDY_RUN, () => {
    Object.assign(getOrCreateProgress(data(), SHELLIP), { level: 30, selectedForm: SOOTKIN });
    Object.assign(data(), { heldItems: { LEFTOVERS: 1 }, heldItemAssignments: { [SOOTKIN]: "LEFTOVERS" } });
    wear(data(), SOOTKIN, { level: 25 });
  });
  await page.playToWave(1);
  const party = page.scene.getPlayerParty();
  expect(party.map(({ species, level }) => [species.speciesId, level])).toEqual([
    [SHELLIP, 30],
    [SOOTKIN, 5],
  ]);
  expect(party[1]!.getHeldItems().map(({ type }) => type.id)).toEqual(["LEFTOVERS"]);
  expect(party[1]!.hp).toBeGreaterThan(120);
  const { rewardId } = page.scene.eryouSession!;

  await playToRewards();
  expect([data().candy, data().dungeonUnlocks]).toEqual([8, { exp: 2 }]);
  await page.wait(LOCK_MS);
  page.press("LEFT", "ACTION");
  const seen = new Set<string>();
  await page.playUntil(() => (seen.add(page.mode), page.shows("COMMAND")));
  expect([seen.has("TITLE"), seen.has("SAVE_SLOT"), page.wave]).toEqual([false, false, 1]);
  expect([page.scene.eryouSession!.level, page.scene.getPlayerParty().length]).toEqual([2, 2]);
  expect(page.scene.eryouSession!.rewardId).not.toBe(rewardId);
});

test("the last floor's bosses come back from a save as they were, and a page closed over the rewards pays once", async () => {
  const bosses = (): unknown[] =>
    page.scene
      .getEnemyParty()
      .map((boss) => [boss.stats, boss.bossSegments, boss.getStatStage(Stat.EVA), Object.keys(qorvaEffectsOn(boss))]);
  await launch({ kind: "abyss", level: 11 }, () => {
    [SHELLIP, SOOTKIN].forEach((line) => (getOrCreateProgress(data(), line).level = 100));
  });
  await winUntil(() => page.wave === 3 && page.shows("COMMAND"));
  const before = structuredClone(bosses());
  expect(
    page.told.filter((text) => text.startsWith(t("eryou/runs:start.mechanism", { rule: "|" }).split("|")[0]!)),
  ).toHaveLength(3);
  await page.open();
  page.choose("menu:continue");
  await winUntil(() => page.shows("COMMAND"));
  expect(bosses()).toEqual(before);

  await playToRewards();
  await page.open();
  page.choose("menu:continue");
  await page.playUntil(() => page.shows("TITLE") && !hasSlot());
  const { ptSoudacheData, voucherCounts } = page.scene.gameData;
  expect([ptSoudacheData!.juexingStoneCount, voucherCounts[VoucherType.PREMIUM]]).toEqual([7, 1]);
});

test("a dungeon asked for where the account was played elsewhere meanwhile does not follow the next run", async () => {
  await launch(CANDY_RUN);
  await playToRewards();
  await page.wait(LOCK_MS);
  page.server.playElsewhere();
  page.press("LEFT", "ACTION");
  await page.waitFor("TITLE");
  page.choose("menu:newGame");
  await page.playToWave(1);
  const modes = new Set<GameModes>();
  await page.playUntil(() => (modes.add(page.scene.gameMode.modeId), page.shows("TITLE")), true);
  expect([...modes]).toEqual([GameModes.CLASSIC]);
});

test("the menu, through which a run can be left, opens once the run has been saved", async () => {
  const openMenu = (): string => {
    page.scene.uiInputs.buttonMenu();
    return page.mode;
  };
  await launch({ kind: "abyss", level: 9 });
  const isTellingRules = (): boolean => page.scene.currentPhase?.phaseName === "MessagePhase";
  await page.playUntil(() => isTellingRules() && page.scene.ui.getHandler().isReady);
  expect([openMenu(), hasSlot()]).toEqual(["MESSAGE", false]);
  await winUntil(() => page.shows("COMMAND"));
  expect([openMenu(), hasSlot()]).toEqual(["MENU", true]);
});

test("a floor is called lost when all have been seen to fall, also at one blow", async () => {
  await launch({ kind: "abyss", level: 1 });
  await winUntil(() => page.shows("COMMAND"));
  const party = page.scene.getPlayerParty();
  party.forEach((member) => Object.assign(member, { hp: 1, moveset: [new CritterMove(MoveId.SPLASH)] }));
  page.scene.getEnemyParty().forEach((enemy) => (enemy.moveset = [new CritterMove(MoveId.DAZZLING_GLEAM)]));
  await page.playToTitle(true);
  const falls = party.map(({ name }) => t("battle:fainted", { critterNameWithAffix: name }));
  expect(page.told).toEqual(expect.arrayContaining(falls));
  expect(page.told.at(-1)).toBe(t("battle:runOver", { wave: 1 }));
});

test("every enemy of every wave makes its entry, also against a short team", async () => {
  await launch(CANDY_RUN);
  for (const wave of [1, 2]) {
    await winUntil(() => page.wave === wave && page.scene.getEnemyParty().length === 6);
    page.scene.getEnemyParty().forEach((enemy) => (enemy.customCritterData.ability = AbilityId.INTIMIDATE));
    await winUntil(() => page.shows("COMMAND"));
    expect(page.scene.getEnemyParty().filter(({ battleData }) => battleData!.abilityRevealed)).toHaveLength(6);
  }
});

test("a dungeon whose last enemies flee is cleared, and has no fourth wave", async () => {
  await launch(CANDY_RUN);
  await winUntil(() => page.wave === 3 && page.shows("COMMAND"));
  page.scene.getPlayerParty().forEach((member) => (member.moveset = [new CritterMove(MoveId.SPLASH)]));
  page.scene.getEnemyParty().forEach((enemy) => (enemy.moveset = [new CritterMove(MoveId.TELEPORT)]));
  await winUntil(() => page.wave !== 3 || page.shows("ERYOU_REWARD"));
  expect([page.wave, data().candy]).toEqual([3, 8]);
  expect(page.scene.getEnemyParty().some((enemy) => enemy.hp > 0)).toBe(true);
});

test.each([
  [1, { candy: 8, hasSlot: false }],
  [Infinity, { candy: 0, hasSlot: true }],
])("when the rewards' save fails %d times", async (failures, expected) => {
  await launch(CANDY_RUN);
  await winUntil(() => page.wave === 3 && page.shows("COMMAND"));
  const { gameData } = page.scene;
  let attempts = 0;
  vi.spyOn(gameData, "saveSystem").mockImplementation(() => Promise.resolve(++attempts > failures));
  await winUntil(() => page.shows("TITLE"));
  expect({ candy: data().candy, hasSlot: hasSlot() }).toEqual(expected);
});

test.each([
  ["emptyTeam", [SpeciesId.TULLOW]],
  ["failed", [SHELLIP, 99_999]],
])("a start that ends in %s leads back to a clean title", async (reason, presetTeam) => {
  vi.spyOn(console, "error").mockReturnValue();
  await launch(CANDY_RUN, () => Object.assign(data(), { presetTeam }));
  await page.playUntil(() => page.told.includes(t(`eryou/runs:start.${reason}`)));
  await page.playToTitle();
  expect([page.scene.getPlayerParty(), page.scene.gameMode.isEryou, hasSlot()]).toEqual([[], undefined, false]);
});

test("the rules of a challenge that was given up at its screen don't reach the teams", async () => {
  await page.open();
  (page.scene.currentPhase as PhaseOf<"TitlePhase">).startSelectedMode(GameModes.CHALLENGE);
  await page.waitFor("CHALLENGE_SELECT");
  page.scene.gameMode.challenges.forEach((challenge) => (challenge.value = 1));
  page.press("CANCEL");
  await page.waitFor("TITLE");
  data().presetTeam = [SHELLIP, SOOTKIN];
  page.choose("menu:eryouMode");
  await loadEryou();
  await page.waitFor("ERYOU_LOBBY");
  eryouLobbyController(page.scene.currentPhase as PhaseOf<"TitlePhase">).openTraining(0);
  await page.waitFor("STARTER_SELECT");
  const { party } = page.scene.ui.getHandler<StarterSelectUiHandler>();
  expect(party.species.map(({ speciesId }) => speciesId)).toEqual([SHELLIP, SOOTKIN]);
});
