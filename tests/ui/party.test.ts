import type Phaser from "phaser";
import { afterEach, describe, expect, test, vi } from "vitest";
import { findPlace } from "../../src/battle/phases/capture/caught";
import { Button } from "../../src/core/enums/button";
import { CritterType, Stat } from "../../src/core/enums/creature";
import { Command } from "../../src/core/enums/command";
import { PartyOption, PartyUiMode } from "../../src/core/enums/menus";
import { ChallengeId, GameModes } from "../../src/core/enums/run";
import { UiMode } from "../../src/core/enums/ui-mode";
import { globalScene } from "../../src/core/global-scene";
import { phases } from "../../src/core/phase";
import type { PlayerCritter } from "../../src/field/player-critter";
import { addHeldItem, makeModifierType } from "../../src/items/give";
import { type CritterHeldItemModifier, getTransferableItems } from "../../src/items/held-item";
import type { CritterModifierType } from "../../src/items/kinds/bases";
import { copyChallenge } from "../../src/run/challenges/copy-challenge";
import { getDirectionalCursorTarget } from "../../src/ui/battle/party/cursor-targets";
import { type CritterSelectFilter, filterItemMaxStacks, filterNonFainted } from "../../src/ui/battle/party/filters";
import { OptionRows } from "../../src/ui/battle/party/option-rows";
import type { PartyUiHandler } from "../../src/ui/battle/party/party-ui-handler";
import { getBattlefield } from "../headless/battlefield";
import { type Fighter, fight } from "../headless/fight";
import "../../src/ui/battle/party/party-ui-handler";
import { tapOn } from "../headless/tap-on";
import { Screens } from "./screens";

const { UP, DOWN, LEFT, RIGHT, ACTION, CANCEL } = Button;

describe("the cursor among the members", () => {
  const [cancel, manage] = [6, 7];
  const at = (cursor: number, lastCursor = 0, isItemMode = false) => ({
    cursor,
    lastCursor,
    cancelCursor: cancel,
    isItemMode,
  });

  test.each([
    ["alone in front, up to the way out", at(0), UP, 3, 1, cancel],
    ["down from the last", at(2), DOWN, 3, 1, cancel],
    ["back from the bench to the front", at(2), LEFT, 3, 1, 0],
    ["and to the bench again where it was", at(0, 2), RIGHT, 3, 1, 2],
    ["never to the partner on the field", at(0, 1), RIGHT, 4, 2, 2],
    ["one creature where two could stand", at(0), RIGHT, 1, 2, cancel],
    ["items: from the last to the other mode", at(2, 0, true), DOWN, 3, 1, manage],
    ["items: from the way out to the last", at(cancel, 0, true), UP, 3, 1, 2],
    ["items: first place, up", at(0, 0, true), UP, 3, 1, manage],
  ])("%s", (_, from, button, slots, battlers, target) => {
    expect(getDirectionalCursorTarget(from, button, slots, battlers)).toBe(target);
  });

  test("a squad stands in two columns with its reserve below", () => {
    const go = (cursor: number, button: Button, slots: number): number | null =>
      getDirectionalCursorTarget({ ...at(cursor), cancelCursor: 5 }, button, slots, 4);
    expect([go(2, DOWN, 5), go(3, RIGHT, 5), go(4, RIGHT, 5), go(4, UP, 5)]).toEqual([4, 4, 3, 2]);
    expect([go(1, DOWN, 3), go(5, UP, 3), go(5, DOWN, 3), go(5, RIGHT, 3)]).toEqual([5, 2, 0, null]);
  });
});

describe("a long list of choices", () => {
  test.each([9, 10, 11, 12, 20])("%i rows are passed one by one, in both directions", (count) => {
    const rows = new OptionRows(Array.from({ length: count }, (_, i) => i));
    const round = [...Array(count).keys(), PartyOption.CANCEL];
    const walk = (step: 1 | -1): number[] =>
      round.map(() => {
        const { selected } = rows;
        rows.move(step);
        return selected;
      });
    expect(walk(1)).toEqual(round);
    expect(walk(-1)).toEqual([0, ...round.slice(1).toReversed()]);
  });

  test("arrows stand for what is out of sight, and are never chosen", () => {
    const rows = new OptionRows(Array.from({ length: 12 }, (_, i) => i));
    for (let i = 0; i < 8; i++) {
      rows.move(1);
    }
    const { SCROLL_UP, SCROLL_DOWN, CANCEL: LEAVE } = PartyOption;
    expect(rows.rows).toEqual([SCROLL_UP, 2, 3, 4, 5, 6, 7, 8, SCROLL_DOWN, LEAVE]);
    expect([rows.selected, rows.index]).toEqual([8, 8]);
    rows.cursor = 9;
    rows.move(-1);
    expect(rows.selected).toBe(8);
  });
});

describe("the party on screen", () => {
  let screens: Screens;
  let party: PlayerCritter[];
  let screen: PartyUiHandler;
  let picked: number[][];

  afterEach(() => screens.close());

  async function open(
    mine: Fighter[],
    purpose: PartyUiMode,
    refuse?: CritterSelectFilter,
    mode?: GameModes,
  ): Promise<void> {
    const { scene } = await fight({ mine, foes: [["WIMBLE", 5]], double: mode === GameModes.SHUANGDA, mode });
    party = scene.getPlayerParty();
    screens = await Screens.open(UiMode.PARTY);
    screen = screens.ui.handlers[UiMode.PARTY] as PartyUiHandler;
    picked = [];
    await screens.show(UiMode.PARTY, {
      purpose,
      fieldIndex: 0,
      choose: (...answer) => void picked.push(answer),
      refuse,
    });
  }

  const choose = async (option: number): Promise<void> => {
    for (let i = 0; screen.menu.rows.selected !== option && i < 20; i++) {
      await screens.press(DOWN);
    }
    await screens.press(ACTION);
  };

  test("an empty place has to be filled, by somebody who can fight", async () => {
    const mine: Fighter[] = [
      ["SHELLIP", 5, { hp: 0 }],
      ["EBBIN", 5, { hp: 0 }],
      ["WIMBLE", 5],
    ];
    await open(mine, PartyUiMode.FAINT_SWITCH, filterNonFainted);
    await screens.press(CANCEL, DOWN, ACTION);
    expect(picked).toEqual([]);

    await screens.press(UP, UP, ACTION);
    await choose(PartyOption.SEND_OUT);
    expect(picked).toEqual([]);
    await screens.press(ACTION, DOWN, ACTION);
    await choose(PartyOption.SEND_OUT);
    expect(picked).toEqual([[2, PartyOption.SEND_OUT]]);
  });

  test("a squad that has nobody left to send in may do without", async () => {
    const squad: Fighter[] = [
      ["SHELLIP", 5, { hp: 0 }],
      ["EBBIN", 5],
      ["WIMBLE", 5],
      ["WIMBLE", 5],
    ];
    await open([...squad, ["LUMNAR", 5]], PartyUiMode.FAINT_SWITCH, filterNonFainted, GameModes.QORVA);
    await screens.press(CANCEL);
    expect(picked).toEqual([[6, PartyOption.CANCEL]]);
    screens.close();
    await open([...squad, ["WIMBLE", 5]], PartyUiMode.FAINT_SWITCH, filterNonFainted, GameModes.QORVA);
    await screens.press(CANCEL);
    expect(picked).toEqual([]);
  });

  test("whoever holds the baton can pass it on", async () => {
    await open(
      [
        ["SHELLIP", 5, { items: ["BATON"] }],
        ["EBBIN", 5],
      ],
      PartyUiMode.SWITCH,
    );
    await screens.press(RIGHT, ACTION);
    expect(screen.menu.rows.rows.slice(0, 2)).toEqual([PartyOption.SEND_OUT, PartyOption.PASS_BATON]);
  });

  test("whoever is on the field can't be sent there", async () => {
    await open(
      [
        ["SHELLIP", 5],
        ["EBBIN", 5],
      ],
      PartyUiMode.POST_BATTLE_SWITCH,
    );
    await screens.press(ACTION);
    expect(screen.menu.rows.rows).not.toContain(PartyOption.SEND_OUT);
    await screens.press(CANCEL, CANCEL);
    expect(picked).toEqual([[6, PartyOption.CANCEL]]);
  });

  /** The first member holds one of an item and three of another. */
  async function openWithItems(): Promise<void> {
    await open(
      [
        ["SHELLIP", 5],
        ["EBBIN", 5],
      ],
      PartyUiMode.MODIFIER_TRANSFER,
      filterItemMaxStacks,
    );
    for (const item of ["LEFTOVERS", "SHELL_BELL", "SHELL_BELL", "SHELL_BELL"] as const) {
      addHeldItem(party[0]!, item);
    }
  }
  const getOptions = (): Phaser.GameObjects.Container =>
    screens.ui.getByName<Phaser.GameObjects.Container>("party").getByName("member-options");
  const countItems = (): number[] => getTransferableItems(party[0]!).map((item) => item.stackCount);

  test("how many are handed over can be tapped, where there are several", async () => {
    await openWithItems();
    const arrows = (): Phaser.GameObjects.GameObject[] =>
      getOptions().getByName<Phaser.GameObjects.Container>("stepper")?.getAll("type", "Zone") ?? [];
    await screens.press(DOWN, ACTION);
    expect(arrows()).toEqual([]);

    await screens.press(DOWN);
    for (const arrow of [0, 0, 1]) {
      arrows()[arrow]!.emit("pointerdown");
    }
    await screens.press(ACTION, DOWN, ACTION, ACTION);
    expect(picked).toEqual([[0, 1, 2, 1]]);
  });

  test("some of an item can be handed over, or all items at once, the last first", async () => {
    await openWithItems();
    await screens.press(DOWN, ACTION, DOWN, LEFT, LEFT, LEFT, LEFT, ACTION);
    await screens.press(DOWN, ACTION, ACTION);
    expect(picked).toEqual([[0, 1, 2, 1]]);

    picked = [];
    // With all items there is none to compare what it holds with.
    addHeldItem(party[1]!, "SHELL_BELL");
    await screens.press(UP, ACTION);
    await choose(PartyOption.ALL);
    await screens.press(DOWN, ACTION, ACTION);
    expect(picked).toEqual([
      [0, 1, 3, 1],
      [0, 0, 1, 1],
    ]);
  });

  test("a card says beforehand what the choice of its member would answer", async () => {
    await openWithItems();
    const copy = party[0]!.getHeldItems()[0]!.clone() as CritterHeldItemModifier;
    globalScene.addModifier(Object.assign(copy, { critterId: party[1]!.id, isTransferable: false }));
    const verdict = (): unknown => (screen.slots[1]!.list.at(-1) as Phaser.GameObjects.Text).text;
    await screens.press(DOWN, ACTION, ACTION);
    expect(verdict()).toBe("Not able");
    await screens.press(DOWN, ACTION, ACTION);
    expect([screen["message"].text, picked]).toEqual([expect.stringContaining("too many"), []]);
  });

  test("some of an item can be thrown away, after a question that names it", async () => {
    await openWithItems();
    const ask = vi.spyOn(screen, "ask");
    await screens.press(ACTION, DOWN, ACTION, DOWN, LEFT, ACTION);
    expect(screens.ui.getMode()).toBe(UiMode.CONFIRM);
    expect(ask.mock.lastCall![0]).toMatch(/^Thirsty Conch \(2\)\n/);
    await screens.press(UP, ACTION);
    expect(countItems()).toEqual([1, 1]);
    expect(picked).toEqual([]);
  });

  test("the stats are those without an item as soon as it is thrown away", async () => {
    await open([["SHELLIP", 50]], PartyUiMode.MODIFIER_TRANSFER);
    const plain = party[0]!.getStat(Stat.ATK);
    addHeldItem(party[0]!, "BASE_STAT_BOOSTER", [Stat.ATK]);
    party[0]!.getHeldItems()[0]!.isTransferable = true;
    globalScene.updateModifiers();
    expect(party[0]!.getStat(Stat.ATK)).toBeGreaterThan(plain);
    await screens.press(ACTION, DOWN, ACTION, ACTION, UP, ACTION);
    expect(party[0]!.getStat(Stat.ATK)).toBe(plain);
  });

  test("a tap on an arrow scrolls, however often it comes; a row takes two taps", async () => {
    await open([["SHELLIP", 5]], PartyUiMode.REMEMBER_MOVE_MODIFIER);
    party[0]!.getLearnableLevelMoves = () => Array.from({ length: 14 }, (_, i) => i + 1);
    await screens.press(ACTION);
    const tap = (row: number): unknown => getOptions().getAll("type", "Zone")[row]!.emit("pointerdown");
    [8, 8, 0, 3].forEach(tap);
    expect(picked).toEqual([]);
    (await getBattlefield()).clock.step(500);
    tap(3);
    expect(picked).toEqual([[0, 4]]);
  });

  test("quick taps on an arrow don't take the row that comes to lie in its place", async () => {
    await open([["SHELLIP", 5]], PartyUiMode.REMEMBER_MOVE_MODIFIER);
    party[0]!.getLearnableLevelMoves = () => Array.from({ length: 12 }, (_, i) => i + 1);
    await screens.press(ACTION);
    const { clock } = await getBattlefield();
    for (let i = 0; i < 8; i++) {
      tapOn(getOptions().getAll("type", "Zone")[8]!);
      clock.step(200);
    }
    expect(picked).toEqual([]);
  });

  test("whoever has forgotten nothing says so before anybody reminds it", async () => {
    const morel = makeModifierType("MEMORY_MUSHROOM", []) as CritterModifierType;
    await open([["SHELLIP", 5]], PartyUiMode.REMEMBER_MOVE_MODIFIER, morel.selectFilter);
    const verdict = (moves: number[]): unknown => {
      party[0]!.getLearnableLevelMoves = () => moves;
      screen.rebuildPartySlots();
      return (screen.slots[0]!.list.at(-1) as Phaser.GameObjects.Text).text;
    };
    expect([verdict([]), verdict([1])]).toEqual(["Not able", "Able"]);
  });

  test("cards that are gone no longer bob", async () => {
    await open([["SHELLIP", 5]], PartyUiMode.CHECK);
    const icon = screen.slots[0]!.getFirst("type", "Container") as Phaser.GameObjects.Container;
    screen.rebuildPartySlots();
    const heights = new Set<number>();
    for (let step = 0; step < 10; step++) {
      (await getBattlefield()).clock.step(100);
      heights.add(icon.y);
    }
    expect(heights.size).toBe(1);
  });

  test("the name of somebody on the bench is no code for the message box", async () => {
    const mine: Fighter[] = [
      ["SHELLIP", 5],
      ["EBBIN", 5, { hp: 0 }],
    ];
    await open(mine, PartyUiMode.FAINT_SWITCH, filterNonFainted);
    party[1]!.nickname = btoa("@d{9999}");
    await screens.press(DOWN, ACTION, ACTION);
    expect(screen["message"].text).toContain("@d{9999} has no energy");
  });

  test("a squad tells in the player's language why somebody can't come in", async () => {
    const squad = Array.from({ length: 4 }, (): Fighter => ["WIMBLE", 5]);
    await open([...squad, ["LUMNAR", 5]], PartyUiMode.SWITCH, undefined, GameModes.QORVA);
    expect(screen.getSendOutRefusal(party[4]!)).toMatch(/^Lumnar[ -~\n]+$/);
  });

  test("whoever only confirms gives an item to the first who can use it", async () => {
    const refuse: CritterSelectFilter = (member) => (member === globalScene.getPlayerParty()[0] ? "No effect." : null);
    await open(
      ["SHELLIP", "EBBIN", "WIMBLE"].map((name) => [name, 5] as Fighter),
      PartyUiMode.MODIFIER,
      refuse,
    );
    await screens.press(ACTION, ACTION);
    expect(picked).toEqual([[1, PartyOption.APPLY]]);
  });

  test("beside a guest a seventh member has no card, and whoever leaves the screen doesn't choose them", async () => {
    await open(
      Array.from({ length: 7 }, (): Fighter => ["SHELLIP", 5]),
      PartyUiMode.MODIFIER,
    );
    await screens.press(UP, UP);
    expect(screen.getCursor()).toBe(5);
    await screens.press(CANCEL);
    expect(picked.map(([slot]) => party[slot!])).toEqual([undefined]);
  });

  test("a released member makes room for the one that was caught", async () => {
    await open(
      [
        ["SHELLIP", 5],
        ["EBBIN", 5],
        ["WIMBLE", 5],
      ],
      PartyUiMode.RELEASE,
    );
    await screens.press(RIGHT, DOWN, ACTION, ACTION, ACTION);
    expect(party).toHaveLength(2);
    expect(picked).toEqual([[2, PartyOption.RELEASE]]);
  });

  test.each(["RELEASE", "SWITCH"] as const)(
    "whoever takes items along is not released unread (%s)",
    async (purpose) => {
      const mine: Fighter[] = [
        ["SHELLIP", 5],
        ["EBBIN", 5, { items: ["LEFTOVERS"] }],
        ["WIMBLE", 5],
      ];
      await open(mine, PartyUiMode[purpose]);
      await screens.press(RIGHT, ACTION);
      if (purpose === "SWITCH") {
        await choose(PartyOption.RELEASE);
      }
      expect(screen["message"].text).toMatch(/Ebbin\s+with\s+all\s+that\s+it\s+holds/);
    },
  );

  test("a tap too many on a member releases nobody", async () => {
    await open(
      [
        ["SHELLIP", 5],
        ["EBBIN", 5],
      ],
      PartyUiMode.RELEASE,
    );
    await screens.press(RIGHT, ACTION);
    const tapRelease = (): void => tapOn(getOptions().getAll("type", "Zone")[0]!);
    tapRelease();
    expect(screen.menu.isOpen).toBe(true);
    (await getBattlefield()).clock.step(500);
    tapRelease();
    expect(screen.menu.isOpen).toBe(false);
  });

  test.each(["RELEASE", "SELECT"] as const)("a finger that misses the row below takes nobody (%s)", async (purpose) => {
    await open(
      [
        ["SHELLIP", 5],
        ["EBBIN", 5],
      ],
      PartyUiMode[purpose],
    );
    await screens.press(RIGHT, ACTION);
    (await getBattlefield()).clock.step(500);
    const tap = (): unknown => getOptions().getAll("type", "Zone")[0]!.emit("pointerdown");
    globalScene.inputMethod = "touch";
    tap();
    // Nor does the other half of a double tap.
    (await getBattlefield()).clock.step(100);
    tap();
    expect([screen.menu.isOpen, screen.menu.rows.selected]).toEqual([true, PartyOption[purpose]]);
    (await getBattlefield()).clock.step(500);
    tap();
    globalScene.inputMethod = "";
    expect(screen.menu.isOpen).toBe(false);
  });

  test("a finger opens the marked member's menu by one tap, also where a member is given away", async () => {
    await open(
      [
        ["SHELLIP", 5],
        ["EBBIN", 5],
      ],
      PartyUiMode.SELECT,
    );
    await screens.show(UiMode.MESSAGE);
    await screens.show(UiMode.PARTY, { purpose: PartyUiMode.SELECT, choose: () => {}, isForGood: true });
    await screens.press(RIGHT);
    (await getBattlefield()).clock.step(500);
    globalScene.inputMethod = "touch";
    tapOn(screen.slots[1]!.zone);
    globalScene.inputMethod = "";
    expect(screen.menu.isOpen).toBe(true);
  });

  const { RELEASE, SPLICE, MODIFIER, SELECT } = PartyUiMode;
  test.each([RELEASE, SPLICE, MODIFIER, SELECT])("nor does a key that is held (%i)", async (mode) => {
    const members: Fighter[] = ["SHELLIP", "EBBIN", "WIMBLE"].map((name) => [name, 5] as Fighter);
    await open(members, mode);
    const { held } = globalScene.uiInputs;
    held.set(ACTION, { button: ACTION, controller_type: "keyboard" });
    await screens.press(RIGHT, ACTION, ACTION, ACTION, ACTION, ACTION);
    held.delete(ACTION);
    expect([party.length, picked, screen.menu.isOpen]).toEqual([3, [], true]);
    await screens.press(ACTION);
    expect(screen.menu.isOpen).toBe(false);
  });

  test("nobody is brought back by presses that go on from the texts, but whoever is looked for at once", async () => {
    const mine = ["SHELLIP", "EBBIN", "WIMBLE"].map((name): Fighter => [name as Fighter[0], 5]);
    const { scene } = await fight({ mine, foes: [["WIMBLE", 5]] });
    party = scene.getPlayerParty();
    const reserves = party.slice(1);
    reserves.forEach((member) => (member.hp = 0));
    screens = await Screens.open(UiMode.PARTY);
    await screens.press(ACTION);
    scene.currentPhase = phases.create("RevivalBlessingPhase", party[0]!);
    scene.currentPhase.start();
    await screens.settle();
    for (let presses = 0; presses < 4; presses++) {
      scene.clock.step(300);
      await screens.press(ACTION);
    }
    expect(reserves.map(({ hp }) => hp > 0)).toEqual([false, false]);
    await screens.press(DOWN, ACTION, ACTION);
    expect(reserves.map(({ hp }) => hp > 0)).toEqual([false, true]);
  });

  test("nobody makes room for a catch by presses that go on from the 'Yes', but whoever is looked for", async () => {
    const mine = Array.from({ length: 6 }, (): Fighter => ["SHELLIP", 5]);
    const { scene } = await fight({ mine, foes: [["WIMBLE", 5]] });
    const ids = scene.party.map(({ id }) => id);
    screens = await Screens.open(UiMode.PARTY);
    let place: number | undefined;
    void findPlace(scene.getEnemyParty()[0]!, 0).then((row) => (place = row));
    await scene.clock.until(() => screens.ui.getMode() === UiMode.CONFIRM);
    scene.clock.step(2000);
    await screens.press(DOWN, ACTION);
    for (let presses = 0; presses < 4; presses++) {
      scene.clock.step(300);
      await screens.press(ACTION);
    }
    expect(scene.party.map(({ id }) => id)).toEqual(ids);
    await screens.press(RIGHT, ACTION, ACTION, ACTION);
    await scene.clock.until(() => place !== undefined);
    expect([place, scene.party.map(({ id }) => id)]).toEqual([2, ids.toSpliced(2, 1)]);
  });

  test("a switch that was ordered finds its member after another was released", async () => {
    const members: Fighter[] = ["SHELLIP", "EBBIN", "WIMBLE", "SHELLIP", "EBBIN"].map((name) => [name, 5] as Fighter);
    await open(members, PartyUiMode.SWITCH, undefined, GameModes.SHUANGDA);
    const awaited = party[4];
    globalScene.currentPhase = phases.create("CommandPhase", 1);
    const order = { command: Command.CRITTER, cursor: 4 };
    globalScene.currentBattle!.turnCommands[0] = order;
    await screens.press(UP, UP, ACTION);
    await choose(PartyOption.RELEASE);
    expect(screens.ui.getMode()).toBe(UiMode.PARTY);
    await screens.press(UP, ACTION);
    await choose(PartyOption.RELEASE);
    await screens.press(UP, ACTION, ACTION);
    expect(party).toHaveLength(4);
    expect(party[order.cursor]).toBe(awaited);
  });

  test("two members are named for a splice", async () => {
    await open(
      [
        ["SHELLIP", 5],
        ["EBBIN", 5],
      ],
      PartyUiMode.SPLICE,
    );
    await screens.press(ACTION, ACTION);
    (await getBattlefield()).clock.step(500);
    await screens.press(ACTION, ACTION);
    expect(picked).toEqual([[0, 1]]);
  });

  test("where only fusions are at full strength, the question before one is taken apart says so", async () => {
    await open([["SHELLIP", 50]], PartyUiMode.SWITCH, undefined, GameModes.SPLICED_ENDLESS);
    const ask = vi.spyOn(screen, "ask");
    await screens.press(ACTION);
    await choose(PartyOption.UNSPLICE);
    expect(ask.mock.lastCall![0]).toContain("half its base stats");
  });

  test("the question before a fusion is taken apart says when a challenge bars whoever is left", async () => {
    await open(
      [
        ["SHELLIP", 50],
        ["STRAWK", 50],
      ],
      PartyUiMode.SWITCH,
      undefined,
      GameModes.CHALLENGE,
    );
    const onlyFlying = copyChallenge({ id: ChallengeId.SINGLE_TYPE, value: CritterType.FLYING + 1, severity: 0 });
    globalScene.gameMode.challenges = [onlyFlying];
    party[0]!.fusionSpecies = party[1]!.species;
    const ask = vi.spyOn(screen, "ask");
    await screens.press(ACTION);
    await choose(PartyOption.UNSPLICE);
    expect(ask.mock.lastCall![0]).toContain("can't be used in this\nchallenge");
  });
});
