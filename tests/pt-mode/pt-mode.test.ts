import { expect, test } from "vitest";
import { AbilityId } from "../../src/core/enums/ability-id";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { Unlockables } from "../../src/core/enums/save";
import { SpeciesId } from "../../src/core/enums/species-id";
import { type PhaseOf, phases } from "../../src/core/phase";
import { MAX_SNAREBALLS_PER_KIND } from "../../src/core/rules/snareballs";
import { t } from "../../src/core/text/i18n";
import { CritterMove } from "../../src/field/critter-move";
import type { EnemyCritter } from "../../src/field/enemy-critter";
import { addHeldItem, makeModifierType } from "../../src/items/give";
import { getGameMode } from "../../src/run/game-mode/modes";
import { loadStarterPreferences } from "../../src/save/starter-preferences";
import { setDynamicBalance } from "../../src/pt-mode/balance";
import { buildGuardianTalentIds, getGuardianBossConfig } from "../../src/pt-mode/guardians";
import { loadTalents } from "../../src/talents/initialize";
import { getTalentRegistry } from "../../src/talents/registry";
import { getEnemyTalentManager } from "../../src/talents/sides";
import { givePtStartingItems } from "../../src/pt-mode/starting-items";
import { PT_STOCK } from "../../src/pt-mode/stock";
import type { ConfirmUiHandler } from "../../src/ui/options/confirm-ui-handler";
import type { OptionSelectUiHandler } from "../../src/ui/options/option-select-ui-handler";
import type { StarterSelectUiHandler } from "../../src/ui/run/starters/starter-select-ui-handler";
import { getCandyRows } from "../../src/ui/species-grid/candy-menu";
import { Page, SESSION_KEY, stored } from "../save/page";

const page = new Page();
const data = () => page.scene.gameData;
const uses = (species: SpeciesId): number | undefined => data().ptSoudacheData!.critterInventory[species];

/** Takes the row of the next list that holds the text. */
async function pick(text: string): Promise<void> {
  await page.until(() => page.shows("OPTION_SELECT") || readOn());
  const { options } = page.scene.ui.getHandler<OptionSelectUiHandler>().shownWith!;
  const row = options.filter(({ skip }) => !skip).findIndex(({ label }) => label.includes(text));
  expect(row, `"${text}" among ${page.options.join()}`).not.toBe(-1);
  page.scene.ui.setCursor(row);
  page.press("ACTION");
}

function readOn(): false {
  if ((page.scene.ui.getHandler() as { awaitingActionInput?: boolean }).awaitingActionInput) {
    page.press("ACTION");
  }
  return false;
}

async function answer(...answers: ("yes" | "no")[]): Promise<void> {
  for (const word of answers) {
    await page.waitFor("CONFIRM");
    page.choose(`menu:${word}`);
    await page.wait(50);
  }
}

/** Whoever hurries through the texts before with the cancel button has not answered. */
async function hurryPast(screen = "CONFIRM"): Promise<void> {
  await page.until(() => page.mode === screen);
  for (let presses = 0; presses < 3; presses++) {
    page.press("CANCEL");
    await page.wait(240);
  }
  await page.wait(600);
}

/** A new game in this mode, with so many PT to spend. */
async function openExpedition(pt = 0): Promise<void> {
  await page.open();
  data().unlocks[Unlockables.ENDLESS_MODE] = true;
  data().pt = pt;
  page.choose("menu:newGame");
  await pick("PT Expedition");
}

async function takeStartRow(row: number): Promise<void> {
  await page.waitFor("PT_SOUDACHE_START");
  page.scene.ui.setCursor(row);
  page.press("ACTION");
}

test("a run's ticket, purchases and uses are paid at once, and only when its slot is chosen", async () => {
  await openExpedition(6899);
  await takeStartRow(2);
  await takeStartRow(3);
  // The second thing for 6000 is refused.
  for (const ware of ["6000 PT", "Punch", "- 200 PT", "- 200 PT", "- 200 PT"]) {
    await pick(ware);
    await answer("yes");
  }
  // Presses that go on from the last purchase's text lead out of the shop, but do not empty the cart.
  while (page.mode !== "PT_SOUDACHE_START") {
    page.press("CANCEL");
    await page.wait(240);
  }
  await hurryPast("PT_SOUDACHE_START");
  await takeStartRow(4);
  await page.waitFor("STARTER_SELECT");
  // Whoever turns back there finds all of it again.
  (page.scene.currentPhase as PhaseOf<"SelectStarterPhase">).backOut();
  await page.waitFor("TITLE");
  page.choose("menu:newGame");
  await pick("PT Expedition");
  await takeStartRow(4);
  await page.waitFor("STARTER_SELECT");

  const screen = page.scene.ui.getHandler<StarterSelectUiHandler>();
  const { speciesId } = screen.selected!.species;
  data().ptSoudacheData!.critterInventory[speciesId] = 2;
  screen.addToParty();
  page.press("SUBMIT");
  await page.until(() => !screen.tutorialActive || readOn());
  expect(page.mode).toBe("STARTER_SELECT");
  data().pt++;
  page.press("SUBMIT");
  await page.waitFor("CONFIRM");
  // Whoever goes on pressing from the refusal has not set out.
  page.press("ACTION");
  expect(page.mode).toBe("CONFIRM");
  await page.wait(500);
  await answer("yes");
  await page.waitFor("SAVE_SLOT");
  expect([data().pt, uses(speciesId)]).toEqual([6900, 2]);

  await page.playToWave(1);
  const { modifiers, snareballCounts, gameMode, ptSoudacheRetreatFloors: floors } = page.scene;
  expect([data().pt, uses(speciesId), snareballCounts[0], gameMode.isPtTalentMode]).toEqual([0, 1, 20, true]);
  expect(modifiers.map(({ type }) => type.id)).toEqual(["AMULET_COIN"]);
  expect(floors.map((wave) => (wave % 10 ? Math.floor(wave / 30) : -1))).toEqual([0, 1, 2, 3, 4, 5, 6]);
  expect([floors[0], floors[3], floors[6]]).toEqual([19, 109, 197]);
});

test("staying takes every saved use back; a retreat pays what it says, keeps them and ends the run", async () => {
  await page.begin(1);
  const { scene } = page;
  await loadTalents();
  scene.gameMode = getGameMode(GameModes.PT_SOUDACHE);
  Object.assign(scene.currentBattle!, { waveIndex: 61 });
  Object.assign(scene, { ptSoudacheEarned: 1000, ptSoudacheStartingItems: { AMULET_COIN: 2 } });
  givePtStartingItems(scene.getPlayerParty());
  addHeldItem(scene.getPlayerParty()[0]!, "BAOXIAN");
  data().pt = 800;
  data().initPtSoudacheData();
  const roots = scene.getPlayerParty().map(({ species }) => species.getRootSpeciesId());
  const [lit] = roots as [SpeciesId];
  Object.assign(data().ptSoudacheData!, {
    constellations: { [lit]: 4 },
    constellationChoices: { [lit]: { 4: "ptSettle" } },
  });
  scene.phaseQueue = [phases.create("PtSoudacheRetreatPhase"), phases.create("PtSoudacheRetreatPhase")];
  scene.shiftPhase();

  await hurryPast();
  await answer("yes");
  expect([data().pt, roots.map(uses)]).toEqual([0, [1, 1, 1]]);
  await hurryPast();
  await answer("no");
  expect([data().pt, roots.map(uses)]).toEqual([800, [0, 0, 0]]);
  await answer("yes", "yes");
  await page.until(() => data().pt > 0);
  expect(stored()[SESSION_KEY]).toBeUndefined();
  await page.waitFor("TITLE");
  await page.open();
  expect([data().pt, roots.map(uses), page.options[0]]).toEqual([1610, [2, 1, 1], "New Game"]);
  expect(page.told).toContain(t("partyUiHandler:ptSoudacheRetreatSuccess", { earned: 1610 }));
  const history = Object.values(await data().getRunHistoryData());
  expect(history).toMatchObject([{ isVictory: true, entry: { ptSoudacheEarned: 1400, ptSoudacheRetreated: true } }]);
});

test("whoever only reads on at a retreat point pays for no saved uses, nor does a finger's first tap", async () => {
  await page.begin(1);
  const { scene } = page;
  scene.gameMode = getGameMode(GameModes.PT_SOUDACHE);
  Object.assign(scene.currentBattle!, { waveIndex: 61 });
  data().initPtSoudacheData();
  data().pt = 100_000;
  scene.phaseQueue = [phases.create("PtSoudacheRetreatPhase")];
  scene.shiftPhase();
  await page.waitFor("CONFIRM");
  const [yes] = scene.ui.getHandler<ConfirmUiHandler>()["config"]!.options;
  expect(yes!.isFinal).toBe(true);
  page.press("ACTION");
  await page.until(() => page.told.some((text) => text.startsWith(t("ptMode:retreat.ask"))));
  expect(data().pt).toBe(100_000);
});

test("the first member can hold all that the shop sells, and guardians have only talents that exist", async () => {
  await page.begin(1);
  const { scene } = page;
  scene.gameMode = getGameMode(GameModes.PT_SOUDACHE);
  const lasting = Object.values(PT_STOCK)
    .flat()
    .filter(([key]) => !key.endsWith("BALL"));
  scene.ptSoudacheStartingItems = Object.fromEntries(lasting.map(([key, , most]) => [key, most]));
  givePtStartingItems(scene.getPlayerParty());
  expect(Object.fromEntries(scene.modifiers.map((item) => [item.type.id, item.stackCount]))).toEqual(
    scene.ptSoudacheStartingItems,
  );

  await loadTalents();
  const guardians = [100, 150, 190].map((wave) => getGuardianBossConfig(wave)!);
  const ids = guardians.flatMap((guardian) =>
    guardian.speciesPool.flatMap((species) => buildGuardianTalentIds(guardian, species)),
  );
  expect(ids.filter((id) => !getTalentRegistry().getTalent(id))).toEqual([]);
  const atWave150 = Array.from(
    { length: 40 },
    () => new Set(buildGuardianTalentIds(guardians[1]!, SpeciesId.OSTREL)).size,
  );
  expect(new Set(atWave150)).toEqual(new Set([2, 3]));
});

test("what earns PT or saves a use says so in a PT run, also where it does something in every run", async () => {
  await page.begin(1);
  const telling = () =>
    Object.values(PT_STOCK)
      .flat()
      .flatMap(([key]) => (/PT/.test(makeModifierType(key, [])!.getDescription()) ? key : []));
  const inOtherRuns = telling();
  page.scene.gameMode = getGameMode(GameModes.PT_SOUDACHE);
  expect([inOtherRuns, telling()]).toEqual([["BAOXIAN"], ["AMULET_COIN", "GOLDEN_PUNCH", "BAOXIAN"]]);
});

/** A new player's run, made one of the talent mode, right before its first guardian. */
async function reachGuardian(): Promise<void> {
  await page.begin(1);
  await loadTalents();
  const { scene } = page;
  scene.gameMode = getGameMode(GameModes.PT_SOUDACHE);
  scene.gameMode.hasDynamicBalance = true;
  setDynamicBalance(true);
  Object.assign(scene.currentBattle!, { waveIndex: 99 });
  await page.playToWave(100);
}

test("a guardian keeps its talents, stats and items over a reload", async () => {
  await reachGuardian();
  const describe = () => {
    const [{ species, stats, hp, bossSegments }] = page.scene.getEnemyParty() as [EnemyCritter];
    const items = page.scene.enemyModifiers.map(({ type, stackCount }) => [type.id, stackCount]);
    return {
      species: species.speciesId,
      stats,
      hp,
      bossSegments,
      items,
      talents: getEnemyTalentManager().getTalents(),
    };
  };
  const before = describe();
  expect([before.talents.size, before.bossSegments]).toEqual([1, 8]);
  await page.open();
  await page.continue();
  expect(describe()).toEqual(before);
});

test.each([
  ["falls together with the last of the party", "BRAVE_BIRD", true],
  ["falls to one that has fallen first", "SELF_DESTRUCT", true],
  ["survives the last of the party", "MEMENTO", false],
] as const)("a guardian that %s", async (_, move, isWon) => {
  await reachGuardian();
  const { scene } = page;
  const [battle, earned] = [scene.currentBattle!, scene.ptSoudacheEarned];
  const [last, ...others] = scene.getPlayerParty();
  others.forEach((member) => (member.hp = 0));
  Object.assign(last!, { hp: 1, moveset: [new CritterMove(MoveId[move])], stats: last!.stats.map(() => 5000) });
  Object.assign(scene.getEnemyParty()[0]!, { hp: 1, bossSegmentIndex: 0 });
  const seen = new Set<string>();
  const isAsked = (): boolean => (seen.add(scene.currentPhase!.phaseName), page.shows("COMMAND"));
  await page.until(() => {
    if (isAsked() || page.shows("FIGHT")) {
      page.press("ACTION");
    }
    return !!battle.outcome || readOn();
  });
  await page.playUntil(() => isAsked() && page.wave === 101);
  const told = (key: string): boolean =>
    page.told.includes(t(`ptMode:guardian.${key}`, { reward: battle.guardianBoss!.rewardPt }));
  expect([told("beaten"), told("lost"), scene.ptSoudacheEarned > earned]).toEqual([isWon, !isWon, isWon]);
  expect([seen.has("SelectModifierPhase"), seen.has("PtSoudacheRetreatPhase")]).toEqual([isWon, isWon]);
  expect(scene.getPlayerParty().filter((member) => !member.isFullHp() || member.status)).toEqual([]);
});

test("the shop sells balls until the bag is full, and no further", async () => {
  await page.begin(1);
  const { scene } = page;
  scene.gameMode = getGameMode(GameModes.PT_SOUDACHE);
  const balls = Object.values(PT_STOCK)
    .flat()
    .filter(([key]) => key.endsWith("BALL"));
  const buy = (count: (most: number) => number): boolean[] => {
    scene.ptSoudacheStartingItems = Object.fromEntries(balls.map(([key, , most]) => [key, count(most)]));
    givePtStartingItems(scene.getPlayerParty());
    return Object.values(scene.snareballCounts).map((owned) => owned === MAX_SNAREBALLS_PER_KIND);
  };
  expect(buy((most) => most - 1)).not.toContain(true);
  expect(buy(() => 1).filter(Boolean)).toHaveLength(balls.length);
});

test("the shop sells a charm for critical captures only to who has caught enough to make any", async () => {
  await openExpedition();
  const isSold = async (speciesCaught: number): Promise<boolean> => {
    data().getSpeciesCount = () => speciesCaught;
    await takeStartRow(3);
    await page.waitFor("OPTION_SELECT");
    const isListed = page.options.some((label) => label.includes("Catching Charm"));
    await pick("Close");
    return isListed;
  };
  expect([await isSold(100), await isSold(101)]).toEqual([false, true]);
});

test("presses that go on after a purchase don't buy the same ware again", async () => {
  await openExpedition(10_000);
  await takeStartRow(3);
  await pick("Snareball");
  await answer("yes");
  const { ptStart } = page.scene.run;
  const spent = ptStart.ptSoudachePendingSpent;
  for (let asked = 0; asked < 4; asked += page.mode === "CONFIRM" ? 1 : 0) {
    await page.wait(150);
    page.press("ACTION");
  }
  await page.wait(50);
  expect([spent > 0, ptStart.ptSoudachePendingSpent]).toEqual([true, spent]);
  await page.wait(600);
  page.press("ACTION");
  await page.wait(50);
  expect(ptStart.ptSoudachePendingSpent).toBe(2 * spent);
});

test("Enter, pressed on through the text behind an egg move, sets out on no run", async () => {
  await openExpedition(6000);
  await takeStartRow(4);
  await page.waitFor("STARTER_SELECT");
  const screen = page.scene.ui.getHandler<StarterSelectUiHandler>();
  screen.addToParty();
  await page.until(() => !screen.tutorialActive || readOn());
  page.press("ACTION");
  await pick("PT Shop");
  await pick("Egg");
  await pick("Roll");
  await answer("yes");
  await pick("1. ");
  await pick("Slot 1");
  await answer("yes");
  for (let asked = 0; asked < 4; asked += page.mode === "STARTER_SELECT" ? 0 : 1) {
    await page.wait(250);
    page.scene.uiInputs.buttonTouch();
  }
  expect(page.mode).toBe("CONFIRM");
});

test("a starter's bought passive and egg move are kept, and cost what the shops say", async () => {
  await page.open();
  page.choose("menu:newGame");
  await page.waitFor("STARTER_SELECT");
  const screen = page.scene.ui.getHandler<StarterSelectUiHandler>();
  const { speciesId } = screen.selected!.species;
  const enter = async (shop: string): Promise<void> => {
    await page.until(() => (page.shows("STARTER_SELECT") && !screen.tutorialActive) || readOn());
    page.press("ACTION");
    await pick("PT Shop");
    await pick(shop);
  };
  /** Gives neither a passive nor an egg move away, for which the way back is dear. */
  const pressOn = async (): Promise<void> => {
    for (let asked = 0; asked < 5; asked += page.mode === "CONFIRM" ? 1 : 0) {
      await page.wait(250);
      page.press("ACTION");
    }
  };
  data().pt = 10_000;
  const { ptShop } = data();
  const refuse = async (ability: AbilityId): Promise<void> => {
    ptShop.offers.unshift({ abilityId: ability, price: 500, rare: false });
    await enter("Passive");
    page.press("ACTION");
    await pick("Close");
    ptShop.offers.shift();
  };
  await enter("Passive");
  await pick("Close");
  // Another species' bond.
  await refuse(AbilityId.BATTLE_BOND);
  await refuse(screen.selected!.species.getPassiveAbility());
  const abilityId = AbilityId.STURDY;
  const { price } = Object.assign(ptShop.offers[0]!, { abilityId });
  await enter("Passive");
  // After a look at the offers.
  await page.wait(2000);
  await pressOn();
  await answer("no");
  await pick("Sturdy");
  await answer("yes");
  // On another day it may be offered again, but it is sold once.
  await refuse(abilityId);
  const onBought = (): void => {};
  expect(
    getCandyRows(screen.selected!.species, AbilityId.NONE, { screen, onBought, onSaveFailed: onBought })[0]!.label,
  ).toContain("Sturdy");
  await enter("Egg");
  for (const row of ["Roll", "Unlock"]) {
    await pick(row);
    await answer("yes");
  }
  // Through the notice, to the first of the rolled ones.
  await pressOn();
  await answer("no");
  await pick("Back");
  const [, move] = screen.preferences[speciesId]!.eggMoveShop!.offers;
  await pick("2. ");
  await pick("Slot 3");
  await answer("yes");
  await page.wait(1000);

  await page.open();
  expect(loadStarterPreferences(page.scene.player)[speciesId]).toMatchObject({
    ptPassive: abilityId,
    eggMoveShop: { offers: [], refreshCount: 1 },
  });
  expect([data().pt, data().ptShop.offers.length, data().getEffectiveEggMoves(speciesId)[2]]).toEqual([
    5000 - price,
    4,
    move,
  ]);
});
