/*
 * Plays the training pages, the card warehouse, the fusing pages and the shop through keys and
 * taps, and checks the account's data, the texts on show and the count of saves. A fresh account
 * with a mocked save is put into the standing game before each test; the helpers open a page for
 * one line, work its buttons and rows, and read the topmost screen back. Much here turns on time:
 * a press or tap that follows too soon must not buy, spend or reset, so the lengths of the waits
 * are part of what is tested.
 */
import Phaser from "phaser";
import { afterEach, beforeEach, describe, expect, type Mock, test, vi } from "vitest";
import { Button } from "../../src/core/enums/button";
import { Nature } from "../../src/core/enums/creature";
import { RevelationRarity, RevelationSlot, RevelationSpecialSet } from "../../src/core/enums/eryou";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import { i18n, type t } from "../../src/core/text/i18n";
import { critterEvolutions } from "../../src/data/evolutions/critter-evolutions";
import { allSpecies, getCritterSpecies } from "../../src/data/species/all-species";
import { heldItemLabel } from "../../src/eryou/items/held-items";
import { type FormChangeItemOption, formChangeItemOptionsFor } from "../../src/eryou/items/tickets";
import { loadEryou } from "../../src/eryou/load";
import { emptyRevelationFilter, getSharedRevelationFilter } from "../../src/eryou/revelations/filter";
import { speciesTypesOf } from "../../src/eryou/roster/costs";
import { addGenes, evolutionOptions } from "../../src/eryou/roster/evolutions";
import { eryouPanelStats } from "../../src/eryou/roster/panel-stats";
import { getOrCreateProgress } from "../../src/eryou/roster/progress";
import type { EryouData } from "../../src/eryou/save/eryou-data";
import { EryouButton } from "../../src/eryou/screens/kit/button";
import { EryouList } from "../../src/eryou/screens/kit/list";
import type { WayBack } from "../../src/eryou/screens/screen";
import type { EryouSubScreenRequest } from "../../src/eryou/screens/sub-screen";
import { getGameMode } from "../../src/run/game-mode/modes";
import type { GameData } from "../../src/save/game-data";
import type { RequestOf } from "../../src/ui/screens";
import type { UiHandler } from "../../src/ui/ui-handler";
import { createGameData } from "../headless/battlefield";
import { tapOn } from "../headless/tap-on";
import { useStandingUi } from "../ui/standing-ui";
import { addCard, subs, wear } from "./fixtures";

const { UP, DOWN, LEFT, ACTION, SUBMIT, CANCEL, STATS } = Button;
const { SHELLIP: LINE, ORVESK: OTHER } = SpeciesId;

const standing = useStandingUi();
let gameData: GameData;
let data: EryouData;
let save: Mock<() => Promise<boolean>>;

beforeEach(async () => {
  // The expected texts are Chinese and one test switches to English, so the language is set again
  // each time, before loadEryou as in that test.
  await i18n.changeLanguage("zh-CN");
  await loadEryou();
  save = vi.fn<() => Promise<boolean>>(async () => true);
  // Scene and test share this one object, so what a screen spends can be read here. The mocked
  // save resolves to true and counts its calls.
  gameData = standing.game.scene.gameData = Object.assign(createGameData(), { pt: 1_000_000, saveSystem: save });
  data = gameData.getEryouData();
});
afterEach(() => {
  vi.restoreAllMocks();
  // A test that fails inside hold would leave its key down. The filter below is one shared object,
  // so it is reset in place rather than replaced.
  standing.game.scene.uiInputs.held.clear();
  Object.assign(getSharedRevelationFilter(), emptyRevelationFilter());
});

/**
 * Maps each mode to itself if its request is that of a sub-screen or carries a way back, otherwise
 * to never; indexing by UiMode leaves the union of the fitting modes. open() thus refuses other
 * modes at compile time.
 */
type Page = { [M in UiMode]: RequestOf<M> extends EryouSubScreenRequest | WayBack ? M : never }[UiMode];

const open = (mode: Page, startCursor = 0): Promise<UiHandler<unknown>> =>
  standing.open(mode, { rootId: LINE, startCursor, onBack: () => {} });
const press = (...buttons: Button[]): boolean => standing.press(...buttons);

/** The key goes down and repeats once, which undoes whatever a second press would. */
function hold(button: Button): void {
  // The entry in held is all that tells this from two presses: with it, the second counts as the
  // key's repeat. It is removed afterwards, or the next press would be a repeat too.
  const { held } = standing.game.scene.uiInputs;
  held.set(button, { button, controller_type: "keyboard" });
  press(button, button);
  held.delete(button);
}

const FINGER = { id: 1, x: 300, y: 200 };

/** A finger comes down, and leaves again so many pixels further to the left, wherever that is. */
function tap(zone: Phaser.GameObjects.GameObject, distance = 0): void {
  // The press goes to the zone but the release to the scene's input, as a finger may lift off
  // outside the zone. distance shifts only the release, so tap(row, 200) is a swipe.
  zone.emit("pointerdown", FINGER);
  standing.game.scene.input.emit("pointerup", { ...FINGER, x: FINGER.x - distance });
}

function getRow(mode: UiMode, index: number): Phaser.GameObjects.GameObject {
  // The zone is looked up at each call, so a tap after a redraw meets the zone that is there now.
  // Index 0 is the page's first row.
  const screen = standing.ui.getByName<Phaser.GameObjects.Container>(`eryou-screen-${mode}`);
  const list = screen.list.find((part) => part instanceof EryouList)!;
  return list.getAll<Phaser.GameObjects.Container>("type", "Container")[0]!.getAll("type", "Zone")[index]!;
}

/** All that can be read on the topmost screen. */
function shown(): string {
  // An invisible container hides its children even if they are marked visible themselves, so the
  // search stops there. Texts come in the order of the display list, which lets a test expect
  // neighbouring ones in a single string.
  const textsIn = (object: Phaser.GameObjects.GameObject): string[] => {
    if (object instanceof Phaser.GameObjects.Text) {
      return object.visible ? [object.text] : [];
    }
    return object instanceof Phaser.GameObjects.Container && object.visible ? object.list.flatMap(textsIn) : [];
  };
  return textsIn(standing.ui.list.findLast((part) => part.name.startsWith("eryou-") && textsIn(part).length > 0)!).join(
    "|",
  );
}

describe("levels", () => {
  test("stop at the cap, where the breakthrough is due", async () => {
    // The cap of 30 is three levels away. Without candy the press only sounds the error and saves
    // nothing; the six candies then pay for exactly those three levels in a single save.
    const progress = Object.assign(getOrCreateProgress(data, LINE), { level: 27 });
    await open(UiMode.ERYOU_LEVELUP, 1);
    expect(shown()).toContain("升级 +3（到上限）");
    press(ACTION);
    expect([progress.level, standing.sounds[0], save.mock.calls.length]).toEqual([27, "ui/error", 0]);
    data.candy = 6;
    press(ACTION, DOWN);
    expect([progress.level, data.candy, save.mock.calls.length]).toEqual([30, 0, 1]);
    expect(shown()).toContain("等级上限 30 → 40");
  });

  test.each([UiMode.ERYOU_TRAINING, UiMode.ERYOU_LEVELUP] as const)(
    "call for a breakthrough until all are done (%d)",
    async (mode) => {
      // The cap is 30 plus 10 for each breakthrough: six make 90, where a line of level 90 waits
      // for the seventh, and seven make 100, after which none is due.
      const progress = Object.assign(getOrCreateProgress(data, LINE), { level: 90, breakthroughs: 6 });
      await open(mode);
      expect(shown()).toContain("先突破");
      Object.assign(progress, { level: 100, breakthroughs: 7 });
      await open(mode);
      expect(shown()).not.toContain("先突破");
    },
  );

  test("are reset only by two presses in a row", async () => {
    const progress = Object.assign(getOrCreateProgress(data, LINE), { level: 20 });
    await open(UiMode.ERYOU_LEVELUP, 4);
    // The first ACTION only arms the reset. Neither the key's repeat, nor a press after moving
    // away and back, nor one on a reopened page may confirm it; two separate presses on the same
    // row do.
    hold(ACTION);
    press(UP, DOWN, ACTION);
    await open(UiMode.ERYOU_LEVELUP, 4);
    press(ACTION);
    expect(progress.level).toBe(20);
    press(ACTION);
    expect(progress.level).toBe(5);
  });

  test("are bought one after the other by a key that is held, but not by one from the page before", async () => {
    const progress = Object.assign(getOrCreateProgress(data, LINE), { level: 5 });
    data.candy = 100;
    await open(UiMode.ERYOU_TRAINING);
    const { held } = standing.game.scene.uiInputs;
    // In the first round ACTION opens the level page, and the repeats of that same key must not
    // buy there. After the release, a new press and its two repeats buy a level each: 5 to 8.
    const levels = [1, 2].map(() => {
      held.set(ACTION, { button: ACTION, controller_type: "keyboard" });
      press(ACTION, ACTION, ACTION);
      held.delete(ACTION);
      return progress.level;
    });
    expect(levels).toEqual([5, 8]);
  });

  test("are told after growing as far as the stock lasts, however long the key is held", async () => {
    data.candy = 7;
    await open(UiMode.ERYOU_LEVELUP, 3);
    hold(ACTION);
    expect(shown()).toContain("Lv.5 → 8");
  });

  test("are previewed with the stats that a creature gets, cards included within the mode", () => {
    const { scene } = standing.game;
    wear(data, LINE, { main: "defFlat", subs: subs({ defPct: 5, hpFlat: 9 }) });
    // The worn card counts in one mode only, so the two creatures must differ while the preview
    // equals each of them. The preview reckons with IVs of 15, hence the fill.
    const previews = [GameModes.ERYOU, GameModes.CLASSIC].map((mode) => {
      scene.gameMode = getGameMode(mode);
      const critter = scene.addPlayerCritter(getCritterSpecies(LINE)!, 50);
      critter.ivs.fill(15);
      critter.setNature(Nature.BOLD);
      expect(eryouPanelStats(LINE, 50, Nature.BOLD, LINE)).toEqual(critter.stats);
      return critter.stats;
    });
    expect(previews[0]).not.toEqual(previews[1]);
  });

  test("are previewed in the form that the line's item gives it", () => {
    const { SPANDREL } = SpeciesId;
    const species = getCritterSpecies(SPANDREL)!;
    const [{ source, target }] = formChangeItemOptionsFor(species) as [FormChangeItemOption];
    const preview = (): number[] => eryouPanelStats(SPANDREL, 50, Nature.BOLD, SPANDREL);
    const usual = preview();
    data.heldItemAssignments[SPANDREL] = source.id;
    getOrCreateProgress(data, SPANDREL).selectedFormKey = target.formKey;
    const critter = standing.game.scene.addPlayerCritter(species, 50, { formIndex: target.formIndex });
    critter.ivs.fill(15);
    critter.setNature(Nature.BOLD);
    expect(preview()).toEqual(critter.stats);
    expect(preview()).not.toEqual(usual);
  });
});

describe("forms", () => {
  test("an evolution is paid and unlocked in one save, before its scene begins", async () => {
    const progress = Object.assign(getOrCreateProgress(data, LINE), { level: 20 });
    const { evoSpeciesId, geneCost } = evolutionOptions(data, LINE)[0]!;
    const screen = await open(UiMode.ERYOU_EVOLVE);
    press(ACTION);
    expect(shown()).toContain("基因不足");
    geneCost.forEach(({ type, count }) => addGenes(data, type, count));
    const shiftPhase = vi.spyOn(standing.game.scene, "shiftPhase").mockImplementation(() => {});
    // The mock notes the state at the moment of saving; push returns the new length, so > 0
    // resolves to true as a good save does. A single entry with 997,000 PT and the new form shows
    // that price and unlock went in together, and that the second ACTION paid nothing.
    const saved: unknown[] = [];
    save.mockImplementation(async () => saved.push([gameData.pt, progress.selectedForm]) > 0);
    press(ACTION, ACTION);
    expect(saved).toEqual([[997_000, evoSpeciesId]]);
    expect([screen.active, standing.ui.getMode(), shiftPhase.mock.calls.length]).toEqual([false, UiMode.MESSAGE, 1]);
  });

  test("an evolution into what may not fight says so before it is paid", async () => {
    const progress = Object.assign(getOrCreateProgress(data, LINE), { level: 50 });
    await open(UiMode.ERYOU_EVOLVE);
    expect(shown()).not.toContain("出战位未解锁");
    progress.unlockedForms = [SpeciesId.WIMBLES];
    await open(UiMode.ERYOU_EVOLVE);
    expect(shown()).toContain("⚠ 出战位未解锁");
  });

  test("a press too many on a grown line's page keeps the stage that takes the field", async () => {
    const progress = getOrCreateProgress(data, LINE);
    // Follows the first evolution of each stage to the end of the line, unlocking and selecting as
    // it goes, until next is undefined.
    for (let next; (next = critterEvolutions[progress.selectedForm]?.[0]);) {
      progress.unlockedForms.push((progress.selectedForm = next.speciesId));
    }
    const last = progress.selectedForm;
    await open(UiMode.ERYOU_TRAINING, 2);
    press(ACTION);
    await standing.wait(100);
    // This ACTION, 100 ms after the one that opened the page, must leave the stage alone. After UP
    // the same key does select another, so the page isn't merely deaf.
    press(ACTION);
    expect([standing.ui.getMode(), progress.selectedForm]).toEqual([UiMode.ERYOU_EVOLVE, last]);
    press(UP, ACTION);
    expect(progress.selectedForm).not.toBe(last);
  });

  test("an item's form takes the item, and ends without giving it up", async () => {
    // Exactly one form item and no evolution keep the page short, so that the item's form is what
    // the first ACTION meets.
    const species = allSpecies.find(
      (candidate) => formChangeItemOptionsFor(candidate).length === 1 && !critterEvolutions[candidate.speciesId],
    )!;
    const { source, target } = formChangeItemOptionsFor(species)[0]!;
    const progress = Object.assign(getOrCreateProgress(data, LINE), {
      selectedForm: species.speciesId,
      unlockedForms: [species.speciesId],
    });
    data.heldItems[source.id] = 1;
    data.heldItemAssignments[OTHER] = source.id;
    await open(UiMode.ERYOU_EVOLVE);
    expect(shown()).toContain("都被别的灵兽携带了");
    delete data.heldItemAssignments[OTHER];
    await open(UiMode.ERYOU_EVOLVE);
    press(ACTION);
    expect(progress.selectedFormKey).toBe(target.formKey);
    press(DOWN, ACTION);
    expect([progress.selectedFormKey, data.heldItemAssignments[LINE]]).toEqual([undefined, source.id]);
  });
});

test("a held key hands out one item, of those that are free, and a second press takes back the same", async () => {
  // QUICK_CLAW is in stock but carried, so it isn't offered. The single save shows that the key's
  // repeat didn't take the item back; the separate press does, leaving only OTHER's entry.
  data.heldItems = { LEFTOVERS: 1, SHELL_BELL: 1, QUICK_CLAW: 1 };
  data.heldItemAssignments[OTHER] = "QUICK_CLAW";
  await open(UiMode.ERYOU_HELD_ITEM, 2);
  expect(shown()).not.toContain(heldItemLabel("QUICK_CLAW"));
  hold(ACTION);
  expect(save).toHaveBeenCalledOnce();
  press(ACTION);
  expect(data.heldItemAssignments).toEqual({ [OTHER]: "QUICK_CLAW" });
});

test.each([
  [ACTION, 0],
  [CANCEL, 0],
  [DOWN, 1],
])("a button beside a phone's picture leads out of the filter for items (%d)", async (button, cursor) => {
  data.heldItems = { LEFTOVERS: 1 };
  const list = await open(UiMode.ERYOU_HELD_ITEM);
  // The first row is the filter, and ACTION starts typing in it. CANCEL must end only the typing
  // and not the page, and DOWN goes on to the next row.
  press(ACTION);
  expect(shown()).toContain("输入中");
  press(button);
  expect(shown()).not.toContain("输入中");
  expect([standing.ui.getMode(), list.getCursor()]).toEqual([UiMode.ERYOU_HELD_ITEM, cursor]);
});

test("refining is previewed without touching the stock", async () => {
  const [type] = speciesTypesOf(LINE);
  // Five of one colour make one of the next. Of 12 white ten go, leaving 2, and give 2 blue; 4 + 2
  // = 6 blue then give one purple and leave 1, a net loss of 3.
  data.breakthroughMaterials = { [`${type}:0`]: 12, [`${type}:1`]: 4 };
  await open(UiMode.ERYOU_SYNTHESIS);
  expect(shown()).toContain("白色|12 → 2|-10|蓝色|4 → 1|-3|紫色|0 → 1|+1|金色|0");
  // The row below refines only once: 12 - 5 = 7 white and 4 + 1 = 5 blue.
  press(DOWN, ACTION);
  expect(Object.values(data.breakthroughMaterials)).toEqual([7, 5]);
});

test("a second quick press does not refine the whole stock on the page that the first has opened", async () => {
  const [type] = speciesTypesOf(LINE);
  data.breakthroughMaterials = { [`${type}:0`]: 12 };
  await open(UiMode.ERYOU_SYNTHESIS);
  // 250 ms after opening is too soon, so the next press does nothing; the one 500 ms later turns
  // 12 white into 2 blue with 2 left over.
  await standing.wait(250);
  press(ACTION);
  expect(Object.values(data.breakthroughMaterials)).toEqual([12]);
  await standing.wait(500);
  press(ACTION);
  expect(Object.values(data.breakthroughMaterials)).toEqual([2, 2]);
});

test("a first tap on the row that refines the whole stock only explains it", async () => {
  const [type] = speciesTypesOf(LINE);
  data.breakthroughMaterials = { [`${type}:0`]: 12 };
  await open(UiMode.ERYOU_TRAINING, 3);
  press(ACTION);
  await standing.wait(500);
  const tapAll = (): void => tap(getRow(UiMode.ERYOU_SYNTHESIS, 0));
  tapAll();
  expect(Object.values(data.breakthroughMaterials)).toEqual([12]);
  tapAll();
  expect(Object.values(data.breakthroughMaterials)).toEqual([2, 2]);
});

test.each([
  ["a finger that slips takes after a pause only", "touch", [50, 2]],
  ["a mouse takes at once", "keyboard", [0, 2, 2]],
])("while one row is refined again and again, the row for the whole stock is what %s", async (_name, device, stock) => {
  vi.spyOn(standing.game.scene, "inputMethod", "get").mockReturnValue(device);
  const [type] = speciesTypesOf(LINE);
  // Two single steps turn 60 white into 50 and 2 blue. Refining all of that makes 10 more blue,
  // and of the 12 blue ten become 2 purple: 0, 2, 2. The finger gets there only with the tap after
  // 900 ms.
  data.breakthroughMaterials = { [`${type}:0`]: 60 };
  await open(UiMode.ERYOU_SYNTHESIS, 1);
  const tapAt = async (row: number, pause: number): Promise<void> => {
    await standing.wait(pause);
    tap(getRow(UiMode.ERYOU_SYNTHESIS, row));
  };
  for (const row of [1, 1, 0, 0, 0]) {
    await tapAt(row, 300);
  }
  expect(Object.values(data.breakthroughMaterials)).toEqual(stock);
  await tapAt(0, 900);
  expect(Object.values(data.breakthroughMaterials)).toEqual([0, 2, 2]);
});

test("no swipe that begins or ends on the row under the cursor refines anything", async () => {
  const [type] = speciesTypesOf(LINE);
  data.breakthroughMaterials = { [`${type}:0`]: 12 };
  await open(UiMode.ERYOU_SYNTHESIS);
  await standing.wait(500);
  const row = getRow(UiMode.ERYOU_SYNTHESIS, 0);
  tap(row, 200);
  // The finger's id is the same, but the differing downTime makes this release belong to another
  // press, so the pair is no tap.
  row.emit("pointerdown", { id: 1, x: 300, y: 200, downTime: 1 });
  standing.game.scene.input.emit("pointerup", { id: 1, x: 300, y: 200, downTime: 2 });
  expect(Object.values(data.breakthroughMaterials)).toEqual([12]);
  // No finger lifts quite where it came down.
  tap(row, 20);
  expect(Object.values(data.breakthroughMaterials)).toEqual([2, 2]);
});

describe("cards", () => {
  test("one that another line wears comes first, and changes over", async () => {
    addCard(data, { level: 20 });
    const { uid } = wear(data, OTHER, { rarity: RevelationRarity.WHITE });
    await open(UiMode.ERYOU_REVELATION, 1);
    press(ACTION, DOWN, DOWN);
    expect(shown()).toContain("⚠️ 这张卡正被");
    hold(ACTION);
    // OTHER's entry is gone altogether: a card is worn by one line at a time. Nor has the key's
    // repeat taken it off again.
    expect(data.revelationEquip).toEqual({ [LINE]: { sun: uid } });
    press(CANCEL);
    expect(shown()).toContain("已装备 1/5 位");
    // The cursor is on that slot again.
    expect(shown()).toContain("可换成别的日卡");
  });

  test("whoever has swiped a slot's cards away begins with all slots the next time", async () => {
    await open(UiMode.ERYOU_REVELATION, 1);
    press(ACTION);
    const { input } = standing.game.scene;
    input.emit("pointerdown", { id: 1, x: 300, y: 200, wasTouch: true }, []);
    input.emit("pointerup", { id: 1, x: 100, y: 200 });
    await open(UiMode.ERYOU_REVELATION);
    expect(shown()).toContain("已装备 0/5 位");
  });

  test("a second press takes off the card that the first has put on, and no other line's", async () => {
    const theirs = [wear(data, OTHER, {}), wear(data, SpeciesId.EBBIN, {})].map(({ uid }) => uid);
    addCard(data);
    await open(UiMode.ERYOU_REVELATION, 1);
    // The two worn cards come first and the free one below them. The first ACTION puts that one
    // on, and the next must find the cursor still on it.
    press(ACTION, DOWN, DOWN, DOWN, DOWN, ACTION);
    expect(data.revelationEquip[LINE]).toBeDefined();
    press(ACTION);
    expect(data.revelationEquip[LINE]).toBeUndefined();
    expect(Object.values(data.revelationEquip).map(({ sun }) => sun)).toEqual(theirs);
  });

  test("the filter narrows the list that it lies over", async () => {
    addCard(data);
    await open(UiMode.ERYOU_REVELATION_UPGRADE);
    // Both ticks go into the one shared filter: ACTION ticks the slot, and after STATS and DOWN
    // the held key ticks a rarity without its repeat clearing it. The only card fits neither
    // choice together, hence 0 of 1.
    press(ACTION, DOWN, DOWN, LEFT, ACTION, STATS, DOWN);
    hold(ACTION);
    expect(getSharedRevelationFilter()).toMatchObject({ slots: new Set(["star"]), rarities: new Set([3]) });
    expect(shown()).toContain("已选 2 项 · 命中 0/1 张");
    press(CANCEL, CANCEL);
    await standing.wait(20);
    expect(shown()).toContain("0/1 张");
  });

  test("an upgrade eats only the ticked rarities, and no held key or press too many resets the card", async () => {
    const { uid } = addCard(data, { level: 24 });
    addCard(data);
    await open(UiMode.ERYOU_REVELATION_UPGRADE, 1);
    // The second card's rarity isn't ticked at first, so nothing may be eaten. Two rows up it gets
    // ticked, and the held key then raises the first card from 24 to 25.
    press(ACTION, ACTION);
    expect(shown()).toContain("素材不够：可用只有 0 点");
    press(UP, UP, ACTION, DOWN, DOWN);
    hold(ACTION);
    hold(ACTION);
    expect(data.revelationCards).toMatchObject([{ uid, level: 25 }]);
    for (let i = 0; i < 2; i++) {
      await standing.wait(500);
      press(ACTION);
    }
    expect(data.revelationCards).toMatchObject([{ uid, level: 25 }]);
    // One row up is the reset. The first ACTION arms it and the quick ones after it are ignored;
    // only a press after a pause sets the card back to level 1.
    press(UP, ACTION, ACTION, ACTION);
    expect(data.revelationCards).toMatchObject([{ uid, level: 25 }]);
    await standing.wait(500);
    press(ACTION);
    expect(data.revelationCards).toMatchObject([{ uid, level: 1 }]);
    expect(shown()).toContain("启示卡仓库 1/500");
  });

  test("a press too many on a card upgrades nothing, and a key held too long one step and no further", async () => {
    Array.from({ length: 30 }, () => addCard(data));
    // New cards have level 1, so an empty list means that nothing was upgraded.
    const raised = (): number[] => data.revelationCards.map(({ level }) => level).filter((level) => level > 1);
    await open(UiMode.ERYOU_REVELATION_UPGRADE, 1);
    press(ACTION, ACTION);
    expect(raised()).toEqual([]);
    await standing.wait(500);
    hold(ACTION);
    expect(raised()).toEqual([2]);
  });

  test("a held key locks a card, and does not unlock it again", async () => {
    const { uid } = addCard(data, { level: 25 });
    await open(UiMode.ERYOU_REVELATION_UPGRADE, 1);
    press(ACTION);
    await standing.wait(500);
    hold(ACTION);
    expect(data.revelationCards).toMatchObject([{ uid, locked: true }]);
    expect(save).toHaveBeenCalledOnce();
  });

  test("a press too many on a grown card in the list does not unlock it", async () => {
    addCard(data, { level: 25, locked: true });
    await open(UiMode.ERYOU_REVELATION_UPGRADE, 1);
    press(ACTION);
    // There is no wait between the two: the first opens the card, where ACTION would work the
    // lock, and the second must not get that far.
    press(ACTION);
    expect(data.revelationCards).toMatchObject([{ locked: true }]);
  });

  test.each<[row: string, place: number, traits: Parameters<typeof addCard>[1]]>([
    ["one level", 0, { slot: RevelationSlot.SPACE, kind: "atk" }],
    ["to the next sub-stat", 1, {}],
    ["to the highest level", 2, {}],
  ])("a press too many on '%s' does not unlock the card that it has grown", async (_row, place, traits) => {
    const { uid } = addCard(data, { level: 24, locked: true, ...traits });
    Array.from({ length: 3 }, () => addCard(data, { rarity: RevelationRarity.BLUE }));
    await open(UiMode.ERYOU_REVELATION_UPGRADE, 1);
    press(ACTION);
    await standing.wait(500);
    // place counts the rows down to the one that is tried. At level 25 the card can't grow
    // further, and ACTION then means the lock.
    press(...Array<Button>(place).fill(DOWN), ACTION, ACTION);
    for (let presses = 0; presses < 3; presses++) {
      // Three presses 300 ms apart span 900 ms and still do nothing, yet one after 500 ms of rest
      // unlocks: the pause is counted from the last press, not from the change of the page.
      await standing.wait(300);
      press(ACTION);
    }
    expect(data.revelationCards).toMatchObject([{ uid, level: 25, locked: true }]);
    await standing.wait(500);
    press(ACTION);
    expect(data.revelationCards).toMatchObject([{ uid, locked: false }]);
  });

  test("a card is raised level by level without a pause as soon as its page can have been seen", async () => {
    const { uid } = addCard(data);
    Array.from({ length: 30 }, () => addCard(data, { rarity: RevelationRarity.BLUE }));
    await open(UiMode.ERYOU_REVELATION_UPGRADE, 1);
    for (let presses = 0; presses < 5; presses++) {
      press(ACTION);
      await standing.wait(350);
    }
    expect(data.revelationCards).toContainEqual(expect.objectContaining({ uid, level: 5 }));
  });

  test("a tap too many does not unlock the card that the one before has locked", async () => {
    addCard(data, { level: 25 });
    await open(UiMode.ERYOU_REVELATION_UPGRADE, 1);
    press(ACTION);
    await standing.wait(500);
    // On a card of the highest level, row 1 is the lock, with the reset above it as row 0.
    const tapLock = (): void => tap(getRow(UiMode.ERYOU_REVELATION_UPGRADE, 1));
    [tapLock, tapLock, tapLock].forEach((act) => act());
    expect(data.revelationCards).toMatchObject([{ locked: true }]);
  });

  test("two taps on the row above the lock do not reset a card", async () => {
    const { uid } = addCard(data, { level: 25 });
    await open(UiMode.ERYOU_REVELATION_UPGRADE, 1);
    press(ACTION);
    for (let i = 0; i < 2; i++) {
      await standing.wait(500);
      tap(getRow(UiMode.ERYOU_REVELATION_UPGRADE, 0));
    }
    expect(data.revelationCards).toMatchObject([{ uid, level: 25 }]);
  });

  test("a finger that goes on tapping after a card's last level does not reset it", async () => {
    vi.spyOn(standing.game.scene, "inputMethod", "get").mockReturnValue("touch");
    // Two steps lead from 23 to 25, fewer than the six taps, so the last ones meet the first row
    // of a card that can't grow further.
    const { uid } = addCard(data, { level: 23 });
    Array.from({ length: 30 }, () => addCard(data, { rarity: RevelationRarity.BLUE }));
    await open(UiMode.ERYOU_REVELATION_UPGRADE, 1);
    press(ACTION);
    for (let i = 0; i < 6; i++) {
      await standing.wait(600);
      tap(getRow(UiMode.ERYOU_REVELATION_UPGRADE, 0));
    }
    expect(data.revelationCards).toContainEqual(expect.objectContaining({ uid, level: 25 }));
  });

  test("whoever leaves a card is back at its place in the list, wherever an upgrade has brought it", async () => {
    [9, 8, 7].forEach((level) => addCard(data, { level }));
    const { uid } = addCard(data, { level: 1 });
    // Row 0 is the filter and the cards follow by falling level: 9, 8, 7 and 1 put this one in row
    // 4.
    const list = await open(UiMode.ERYOU_REVELATION_UPGRADE, 4);
    press(ACTION, CANCEL);
    expect(list.getCursor()).toBe(4);
    // Level 10 now makes it the first card, so the way back must lead to row 1.
    data.revelationCards.find((card) => card.uid === uid)!.level = 10;
    press(ACTION, CANCEL);
    expect(list.getCursor()).toBe(1);
  });

  test("fusing asks first, and spends the lowest five", async () => {
    [9, 1, 2, 3, 4, 5].forEach((level) => addCard(data, { level }));
    await open(UiMode.ERYOU_REVELATION_SYNTHESIS);
    press(DOWN, ACTION, UP);
    hold(ACTION);
    press(DOWN, ACTION);
    expect(data.revelationCards).toHaveLength(6);
    // This quick press on the question is ignored. After 400 ms the first of three fuses, and the
    // other two must not start anything more, as the single save shows.
    press(ACTION);
    await standing.wait(400);
    press(ACTION, ACTION, ACTION);
    expect(data.revelationCards).toMatchObject([{ level: 9 }, { slot: "moon", set: "aegis" }]);
    expect(save).toHaveBeenCalledOnce();
  });

  test("keys pressed on from the lobby or from a fusion fuse nothing, but quick ones do after a look at the sets", async () => {
    Array.from({ length: 10 }, () => addCard(data));
    await open(UiMode.ERYOU_REVELATION_SYNTHESIS);
    // Each fusion takes five cards and gives one: 10 to 6, then 6 to 2. The five presses at 300 ms
    // before it must fuse nothing; after 500 ms of rest, two quick ones choose a set and confirm.
    for (const left of [10, 6]) {
      for (let presses = 0; presses < 5; presses++) {
        press(ACTION);
        await standing.wait(300);
      }
      expect(data.revelationCards).toHaveLength(left);
      await standing.wait(500);
      press(ACTION, ACTION);
    }
    expect(data.revelationCards).toHaveLength(2);
  });

  test("a tap too many on a set does not fuse at once", async () => {
    Array.from({ length: 5 }, () => addCard(data));
    await open(UiMode.ERYOU_REVELATION_SYNTHESIS);
    press(ACTION, DOWN, ACTION);
    const tapYes = (): void => {
      const screen = standing.ui.getByName<Phaser.GameObjects.Container>("eryou-revelation-synthesis");
      const question = screen.getByName<Phaser.GameObjects.Container>("eryou-synthesis-confirm");
      const choices = question.getAll<Phaser.GameObjects.Container>("type", "Container").at(-1)!;
      tap(choices.getFirst("type", "Zone"));
    };
    tapYes();
    expect(data.revelationCards).toHaveLength(5);
    await standing.wait(500);
    vi.spyOn(standing.game.scene, "inputMethod", "get").mockReturnValue("touch");
    // Only marked: "no" lies three millimetres below.
    tapYes();
    expect(data.revelationCards).toHaveLength(5);
    await standing.wait(500);
    tapYes();
    expect(data.revelationCards).toHaveLength(1);
  });
});

test("the box takes the free items of the stock, and makes one of five", async () => {
  // One of the six is worn, so five are free and the sixth ACTION finds none left. Items in the
  // box stay in the stock until the fusion, which leaves 6 - 5 + 1 = 2.
  data.heldItems = { LEFTOVERS: 6 };
  data.heldItemAssignments[LINE] = "LEFTOVERS";
  await open(UiMode.ERYOU_HELD_SYNTHESIS);
  press(UP, UP, ...Array<Button>(6).fill(ACTION));
  expect(shown()).toContain("可投入的已经全在合成框里了");
  expect(data.heldItems).toEqual({ LEFTOVERS: 6 });
  press(DOWN, DOWN, ACTION);
  expect(shown()).toContain("持有物 2 件");
  expect(save).toHaveBeenCalledOnce();
});

test("a double tap only marks the row that fuses the five for good", async () => {
  data.heldItems = { LEFTOVERS: 5 };
  await open(UiMode.ERYOU_HELD_SYNTHESIS);
  press(UP, UP, ...Array<Button>(5).fill(ACTION));
  vi.spyOn(standing.game.scene, "inputMethod", "get").mockReturnValue("touch");
  const screen = standing.ui.getByName<Phaser.GameObjects.Container>("eryou-held-synthesis");
  const list = screen.list.find((part) => part instanceof EryouList)!;
  const fusions: number[] = [];
  // The first tap marks the row, the second comes too soon at 100 ms, and the third fuses, as the
  // count of saves after each tap shows.
  for (const pause of [500, 100, 500]) {
    await standing.wait(pause);
    list.scrollBy(-99);
    tapOn(list.getAll<Phaser.GameObjects.Container>("type", "Container")[0]!.getFirst("type", "Zone")!, FINGER);
    standing.game.scene.input.emit("pointerup", FINGER);
    fusions.push(save.mock.calls.length);
  }
  expect(fusions).toEqual([0, 0, 1]);
});

describe("the shop", () => {
  beforeEach(async () => {
    gameData.initPtSoudacheData().juexingStoneCount = 50;
    await open(UiMode.ERYOU_SHOP);
    // Stands for a key still being pressed as the page opens. No deal may come of it; the one save
    // so far is that of the new shelf.
    press(ACTION);
  });

  test("saves a new shelf, sells at the second press, and rerolls once for a held key", () => {
    expect(save).toHaveBeenCalledOnce();
    hold(ACTION);
    // The nine offers stand three to a row and the cursor goes round the edges: from offer 0 LEFT
    // leads to 2, and UP from there to 8.
    press(LEFT, UP, ACTION);
    expect(data.shopPurchased).toEqual([]);
    press(ACTION);
    expect(data.shopPurchased).toEqual([8]);
    expect(shown()).toContain("已售罄");
    // The first reroll costs one stone, so 49 left of 50 shows that the repeat made no second one.
    hold(STATS);
    expect([data.shopPurchased, gameData.ptSoudacheData!.juexingStoneCount]).toEqual([[], 49]);
  });

  test("asks a finger before it restocks: the button touches the lowest offer", async () => {
    const shelf = data.shopOffers;
    const tapRestock = async (): Promise<void> => {
      await standing.wait(500);
      const screen = standing.ui.getByName<Phaser.GameObjects.Container>("eryou-shop");
      const panel = screen.getAll<Phaser.GameObjects.Container>("type", "Container").at(-1)!;
      const button = panel.list.findLast((part) => part instanceof EryouButton)!;
      tap(button.getFirst("type", "Zone")!);
    };
    await tapRestock();
    expect(data.shopOffers).toBe(shelf);
    expect(shown()).toContain("再按一次确认刷新");
    await tapRestock();
    expect(data.shopOffers).not.toBe(shelf);
    expect(gameData.ptSoudacheData!.juexingStoneCount).toBe(49);
  });

  test.each([ACTION, SUBMIT])(
    "sells the dearest offer, on which it opens, to nobody who still presses for the list before, but at once to who has paused (%d)",
    async (button) => {
      const bought: number[] = [];
      // Pauses of 300 ms don't get through. The press after 600 ms marks the offer, and the next
      // buys it although only 150 ms have passed, since the buyer has paused once.
      for (const pause of [300, 300, 300, 600, 150]) {
        await standing.wait(pause);
        press(button);
        bought.push(data.shopPurchased!.length);
      }
      expect(bought).toEqual([0, 0, 0, 0, 1]);
    },
  );

  test("buys the first offer from a finger by three taps, as all others: the shelf opens under it", async () => {
    vi.spyOn(standing.game.scene, "inputMethod", "get").mockReturnValue("touch");
    const bought: number[] = [];
    // The taps are 600 ms apart, so it isn't haste that keeps the first two from buying.
    for (let i = 0; i < 3; i++) {
      await standing.wait(600);
      const screen = standing.ui.getByName<Phaser.GameObjects.Container>("eryou-shop");
      const panel = screen.getAll<Phaser.GameObjects.Container>("type", "Container").at(-1)!;
      tap(panel.getAll<Phaser.GameObjects.Container>("type", "Container")[0]!.getFirst("type", "Zone")!);
      bought.push(data.shopPurchased!.length);
    }
    expect(bought).toEqual([0, 0, 1]);
  });

  test.each([
    ["eryou_form_amber_heart", "让Chalmare改变形态。"],
    ["LEFTOVERS", "每回合结束时"],
  ])("says what %s does before it is bought", (itemId, text) => {
    Object.assign(data.shopOffers![2]!, { payload: { kind: "heldItem", itemId, count: 1 } });
    press(LEFT);
    expect(shown()).toContain(text);
  });

  test.each([ACTION, STATS])("makes no deal on a shelf that has come unseen (%d)", (button) => {
    press(LEFT, ACTION);
    // Makes the shelf look like one from another half-day after an offer was marked. The key must
    // then bring neither a purchase nor a paid reroll, only a notice.
    data.shopAnchor!--;
    press(button);
    expect([gameData.pt, gameData.ptSoudacheData!.juexingStoneCount]).toEqual([1_000_000, 50]);
    expect(shown()).toContain("已经过刷新了");
  });
});

test.each(["en", "zh-CN"])("no row of any screen shows a text's key or a gap in it (%s)", async (language) => {
  await i18n.changeLanguage(language);
  await loadEryou();
  wear(data, LINE, { slot: RevelationSlot.SPACE, kind: "hp" });
  addCard(data, { set: RevelationSpecialSet.AEGIS });
  data.heldItems = { LEFTOVERS: 1, MEGA_BRACELET: 1 };
  const { ERYOU_LEVELUP, ERYOU_EVOLVE, ERYOU_HELD_ITEM, ERYOU_REVELATION, ERYOU_REVELATION_UPGRADE } = UiMode;
  const modes = [ERYOU_LEVELUP, ERYOU_EVOLVE, ERYOU_HELD_ITEM, ERYOU_REVELATION, ERYOU_REVELATION_UPGRADE] as const;
  for (const mode of modes) {
    await open(mode);
    for (const button of [DOWN, ACTION, DOWN, DOWN, DOWN, DOWN, DOWN]) {
      // Looks for unfilled placeholders, missing or uncomputed values, and lowercase words joined
      // by a dot without a space, as in "upgrade.title", which is how a bare key would read. It
      // runs before each press, so every page is read in seven states.
      expect(shown()).not.toMatch(/\{\{|undefined|NaN|\b[a-z]{3,}\.[a-z]/);
      press(button);
    }
  }
});

test("the hub counts the materials that its page lists, whichever stage takes the field", async () => {
  // Takes the first evolution that gains a type its species lacked. Five white of that type would
  // be enough for one refining, but the page goes by the root's types, so the hub must say that
  // material is lacking.
  const [root, stage, type] = allSpecies.flatMap(({ speciesId }) =>
    (critterEvolutions[speciesId] ?? []).flatMap((evolution) =>
      speciesTypesOf(evolution.speciesId)
        .filter((gained) => !speciesTypesOf(speciesId).includes(gained))
        .map((gained) => [speciesId, evolution.speciesId, gained] as const),
    ),
  )[0]!;
  Object.assign(getOrCreateProgress(data, root), { unlockedForms: [root, stage], selectedForm: stage });
  data.breakthroughMaterials[`${type}:0`] = 5;
  await standing.open(UiMode.ERYOU_TRAINING, { rootId: root });
  expect(shown()).toContain("材料不足");
});

test("a step through a full warehouse makes only the texts that change, and keeps no more for long", async () => {
  for (let i = 0; i < 500; i++) {
    addCard(data, { level: 1 + (i % 25) });
  }
  await open(UiMode.ERYOU_REVELATION_UPGRADE, 100);
  const { add, textures } = standing.game.scene;
  const before = textures.getTextureKeys().length;
  // Watched only after the page has opened, so just the thirty steps count: fewer than five new
  // texts a step on average. Each Phaser text has a texture of its own, so the count of textures
  // shows whether old ones are let go.
  const made = vi.spyOn(add, "text");
  press(...Array.from({ length: 30 }, () => DOWN));
  expect(made.mock.calls.length).toBeLessThan(30 * 5);
  expect(textures.getTextureKeys().length).toBeLessThan(before + 10);
});

// Keys that are put together while the game runs are out of sight of the test that reads the code.
test.each([
  "ERYOU_TRAINING",
  "ERYOU_LEVELUP",
  "ERYOU_EVOLVE",
  "ERYOU_HELD_ITEM",
  "ERYOU_SYNTHESIS",
  "ERYOU_SKIN",
  "ERYOU_REVELATION",
  "ERYOU_REVELATION_UPGRADE",
  "ERYOU_REVELATION_SYNTHESIS",
  "ERYOU_REVELATION_FILTER",
  "ERYOU_HELD_SYNTHESIS",
  "ERYOU_SHOP",
] as const)("%s asks for no text that is missing, and leaves no value out", async (name) => {
  wear(data, OTHER, { subs: subs({ spdFlat: 2 }) });
  wear(data, LINE, { slot: RevelationSlot.SPACE, kind: "atk" });
  [1, 1, 4, 25, 25].forEach((level) => addCard(data, { level, set: RevelationSpecialSet.EDGE }));
  data.heldItems.LEFTOVERS = 5;
  // Calls are recorded from here on, with the setup already done. A missing key comes back as
  // plain text without an error, so each call is checked afterwards with exists and the same
  // values.
  const asked = vi.spyOn(i18n, "t");
  for (const way of [[], [DOWN, ACTION], [DOWN, DOWN, ACTION]]) {
    await open(UiMode[name]);
    press(...way, ...Array.from({ length: 10 }, () => DOWN));
  }
  const calls = asked.mock.calls as unknown as Parameters<typeof t>[];
  const texts = asked.mock.results.map(({ value }) => String(value));
  expect(calls.filter(([key, values]) => !i18n.exists(key, values as never))).toEqual([]);
  expect(texts.filter((text) => /\{\{|undefined|NaN/.test(text))).toEqual([]);
});
