import Phaser from "phaser";
import { afterEach, describe, expect, test, vi } from "vitest";
import { BattlerIndex, BattleType } from "../../../src/core/enums/battle";
import { Button } from "../../../src/core/enums/button";
import { Command } from "../../../src/core/enums/command";
import { MoveId } from "../../../src/core/enums/move-id";
import { UiMode } from "../../../src/core/enums/ui-mode";
import { globalScene } from "../../../src/core/global-scene";
import { phases } from "../../../src/core/phase";
import { modifierTypes } from "../../../src/items/modifier-types";
import { CommandUiHandler } from "../../../src/ui/battle/command/command-ui-handler";
import {
  type CommandOffer,
  getNeighbour,
  isEmblemShown,
  listSquadCommands,
  MECHANICS,
} from "../../../src/ui/battle/command/offer";
import "../../../src/ui/battle/screens/ball-ui-handler";
import "../../../src/ui/battle/screens/fight-ui-handler";
import { ArenaFlyout } from "../../../src/ui/battle/hud/arena-flyout";
import { EnemyBattleInfo } from "../../../src/ui/battle/info/enemy-battle-info";
import { PlayerBattleInfo } from "../../../src/ui/battle/info/player-battle-info";
import { MoveInfoOverlay } from "../../../src/ui/battle/screens/move-info-overlay";
import type { TargetSelectUiHandler } from "../../../src/ui/battle/screens/target-select-ui-handler";
import "../../../src/ui/battle/screens/target-select-ui-handler";
import { getBattlefield } from "../../headless/battlefield";
import { type Fighter, fight, foe, mine, squad } from "../../headless/fight";
import { tapOn } from "../../headless/tap-on";
import { Screens } from "../screens";

type Container = Phaser.GameObjects.Container;

const { UP, DOWN, LEFT, RIGHT, ACTION, CANCEL } = Button;
const { FIGHT, BALL, CRITTER, RUN, LUCARA, BACKPACK, CALLING_CARD, JIEMING, WISH, ALL_OUT, SWEET } = Command;

describe("what is offered", () => {
  const offer = (...names: (keyof CommandOffer)[]): CommandOffer =>
    Object.fromEntries(names.map((name) => [name, true])) as unknown as CommandOffer;

  test.each([
    [FIGHT, LEFT, offer("canLucara", "hasBackpack"), LUCARA],
    [FIGHT, LEFT, offer("hasBackpack"), BACKPACK],
    [CRITTER, LEFT, offer("hasBackpack"), undefined],
    [LUCARA, LEFT, offer("canLucara", "hasBackpack"), BACKPACK],
    [LUCARA, DOWN, offer("canLucara"), CRITTER],
    [BACKPACK, LEFT, offer("hasBackpack", "hasJieming"), JIEMING],
    [BACKPACK, RIGHT, offer("hasBackpack"), FIGHT],
    [RUN, RIGHT, offer(), undefined],
  ])("the cursor's way from %i with button %i", (from, button, offered, target) => {
    expect(getNeighbour(from, button, offered)).toBe(target);
  });

  test("one emblem shows at a time, but for the wish in its ring; a squad's list names them all", async () => {
    await squad({ mine: [["SHELLIP", 5]], foes: [["SHELLIP", 5]] });
    const offered = offer("canCallingCard", "canWish", "canAllOut", "canSweet", "hasJieming");
    const shown = (hasSquadHud: boolean): Command[] =>
      MECHANICS.filter((id) => isEmblemShown(id, offered, hasSquadHud));
    expect([shown(false), shown(true)]).toEqual([[CALLING_CARD], [CALLING_CARD, WISH]]);
    const list = listSquadCommands(offered, true);
    expect(list.map(({ id }) => id)).toEqual([FIGHT, BALL, CRITTER, RUN, CALLING_CARD, WISH, ALL_OUT, SWEET, JIEMING]);
    expect(list[1]!.label).not.toBe(listSquadCommands(offered, false)[1]!.label);
  });
});

describe("the screens of a turn", () => {
  let screens: Screens;
  let given: unknown[];
  afterEach(() => screens.close());

  async function open(count = 1): Promise<void> {
    const side = (moves: boolean): Fighter[] =>
      Array.from({ length: count }, () => ["SHELLIP", 5, moves ? { moves: ["TACKLE", "SURF"] } : {}]);
    await fight({ mine: side(true), foes: side(false) });
    screens = await Screens.open();
    given = [];
    await ask(0);
  }

  async function ask(fieldIndex: number): Promise<void> {
    const phase = phases.create("CommandPhase", fieldIndex);
    vi.spyOn(phase, "handleCommand").mockImplementation((order) => !!given.push(order));
    globalScene.currentPhase = phase;
    await screens.show(UiMode.MESSAGE);
    await screens.show(UiMode.COMMAND, { fieldIndex });
  }

  const cursor = (): number => screens.ui.getHandler().getCursor();

  function find(container: string, zone: number): Phaser.GameObjects.Zone {
    const { list } = screens.ui.getByName<Phaser.GameObjects.Container>(container);
    return list.filter((object) => object instanceof Phaser.GameObjects.Zone)[zone]!;
  }

  function tap(container: string, zone: number, button = 0): void {
    find(container, zone).emit("pointerdown", { button });
  }

  test("each place keeps its cursor, and only one of the two may lucaralize", async () => {
    await open(2);
    globalScene.addModifier(modifierTypes.LUCARA_ORB().newModifier(), { ignoreUpdate: true });
    await screens.press(RIGHT);
    await ask(1);
    await screens.press(LEFT, ACTION, RIGHT, ACTION);
    expect(given).toEqual([{ command: LUCARA, moveIndex: 1 }]);

    globalScene.currentBattle!.preTurnCommands[0] = { command: LUCARA };
    await ask(1);
    expect(cursor()).toBe(FIGHT);
    await ask(0);
    expect(cursor()).toBe(BALL);
  });

  test("the emblem and the supporter's button keep clear of all panels of a double battle", async () => {
    const pair = Array<Fighter>(2).fill(["SCOOPLET", 100]);
    const battle = await fight({ mine: [...pair, ["SORENNE", 5]], foes: pair, lit: { SCOOPLET: 6, SORENNE: 1 } });
    battle.critter(mine(0)).setJiemingShield(1_234_567);
    screens = await Screens.open();
    await ask(0);
    const emblems = screens.ui.getByName<Container>("commands").getByName<Container>("emblems").list as Container[];
    const shown = emblems.filter((emblem) => emblem.visible).map((emblem) => emblem.getBounds());
    expect(shown).toHaveLength(2);
    const { Overlaps, Union } = Phaser.Geom.Rectangle;
    for (const index of [0, 1]) {
      const slot = { index, count: 2, isRightSide: index === 1 };
      for (const [panel, place] of [
        [new EnemyBattleInfo(slot), foe(index)],
        [new PlayerBattleInfo(slot), mine(index)],
      ] as const) {
        panel.setMini(true);
        screens.ui.add(panel);
        panel.initInfo(battle.critter(place));
        const [name, level] = ["text_name", "container_level"].map((part) =>
          panel.getByName<Container>(part).getBounds(),
        );
        const words = Union(name!, level!);
        expect(shown.some((button) => Overlaps(words, button))).toBe(false);
      }
    }
  });

  test("the supporter's button makes way for what is in force on the field", async () => {
    const battle = await fight({
      mine: [
        ["SHELLIP", 5],
        ["SORENNE", 5],
      ],
      foes: [["SHELLIP", 5]],
      double: false,
      lit: { SORENNE: 1 },
    });
    screens = await Screens.open();
    await ask(0);
    const emblems = screens.ui.getByName<Container>("commands").getByName<Container>("emblems");
    const { flyoutParent } = (battle.scene.arenaFlyout = new ArenaFlyout());
    const isDrawn = (): boolean => emblems.willRender(battle.scene.cameras.main);
    expect(isDrawn()).toBe(true);
    flyoutParent.setAlpha(1);
    expect(isDrawn()).toBe(false);
  });

  test("a new battle begins on the fight, also after one in which the second place chose last", async () => {
    await open(2);
    await screens.press(RIGHT, DOWN);
    await ask(1);
    await screens.show(UiMode.MESSAGE);
    globalScene.commandCursorMemory = false;
    globalScene.currentPhase = phases.create("CommandPhase", 0);
    globalScene.currentPhase.start();
    await screens.settle();
    expect(cursor()).toBe(FIGHT);
  });

  test("the commands make way for the reason why a ball is refused", async () => {
    await open(2);
    globalScene.currentPhase = phases.create("CommandPhase", 0);
    globalScene.snareballCounts[0] = 1;
    await screens.press(RIGHT, ACTION, ACTION);
    const { ui } = screens;
    const shown = [ui.getByName<Phaser.GameObjects.Container>("commands"), ui.getMessageHandler().commandWindow];
    expect([ui.getMode(), ...shown.map(({ visible }) => visible)]).toEqual([UiMode.MESSAGE, false, false]);

    await screens.settle();
    await screens.press(ACTION);
    expect(ui.getMode()).toBe(UiMode.COMMAND);
  });

  test("a squad's display can give only what is offered, and only while the question stands", async () => {
    await open();
    const screen = screens.ui.getHandler();
    if (!(screen instanceof CommandUiHandler)) {
      throw new Error("Nobody asks for a command");
    }
    expect([screen.activateSquadCommand(WISH), screen.activateSquadCommand(BALL)]).toEqual([false, true]);
    expect(screen.activateSquadCommand(RUN)).toBe(false);
    expect(given).toEqual([]);

    await open();
    expect(screen.activateSquadCommand(FIGHT)).toBe(true);
  });

  test("a tap selects a move and a second one uses it; an empty slot and the other mouse button do nothing", async () => {
    await open();
    tap("commands", FIGHT);
    tap("moves", 3);
    tap("moves", 1);
    tap("moves", 1, 2);
    expect([cursor(), given]).toEqual([1, []]);
    tap("moves", 1);
    expect(given).toEqual([{ command: FIGHT, moveIndex: 1 }]);
  });

  test("a double tap that is to lucaralize does not use the move that lies under it", async () => {
    await open();
    globalScene.addModifier(modifierTypes.LUCARA_ORB().newModifier(), { ignoreUpdate: true });
    const { clock } = await getBattlefield();
    await screens.press(LEFT, ACTION);
    tapOn(find("moves", 0));
    expect([screens.ui.getMode(), given]).toEqual([UiMode.FIGHT, []]);
    clock.step(600);
    tap("moves", 0);
    expect(given).toEqual([{ command: LUCARA, moveIndex: 0 }]);
  });

  test("nobody runs away by one stray tap, nor from under the ball list", async () => {
    await open();
    tap("commands", RUN);
    tap("commands", BALL);
    tap("commands", RUN);
    tap("commands", RUN);
    expect([screens.ui.getMode(), given]).toEqual([UiMode.BALL, []]);
  });

  test("nor does a finger that hurries through the texts before, but one that goes on means it", async () => {
    await open();
    const { clock } = await getBattlefield();
    await ask(0);
    globalScene.inputMethod = "touch";
    // Too early, the first doesn't even mark it: the second would take it.
    for (const pause of [300, 550, 450]) {
      expect(given).toEqual([]);
      clock.step(pause);
      tap("commands", RUN);
    }
    globalScene.inputMethod = "";
    expect(given).toEqual([{ command: RUN }]);
  });

  test("nor by the second half of a double tap that has closed what lay over it", async () => {
    await open();
    const { clock } = await getBattlefield();
    const close = (): void => void screens.ui.revertMode();
    for (let visits = 0; visits < 2; visits++) {
      clock.step(2000);
      await screens.ui.setOverlayMode(UiMode.CONFIRM, { yes: close, no: close });
      clock.step(2000);
      close();
      clock.step(150);
      tapOn(find("commands", RUN));
      expect([screens.ui.getMode(), cursor(), given]).toEqual([UiMode.COMMAND, FIGHT, []]);
    }
  });

  test("nor does a key, where the cursor still stands there from the battle before", async () => {
    await open();
    const { clock } = await getBattlefield();
    screens.ui.setCursor(RUN);
    await screens.show(UiMode.MESSAGE);
    await screens.press(ACTION);
    await ask(0);
    await screens.press(ACTION);
    expect([cursor(), given]).toEqual([RUN, []]);
    clock.step(700);
    await screens.press(ACTION);
    expect(given).toEqual([{ command: RUN }]);
  });

  test("whoever brings the cursor there by keys runs away at once", async () => {
    await open();
    await screens.show(UiMode.MESSAGE);
    await screens.press(ACTION);
    await ask(0);
    await screens.press(DOWN, RIGHT, ACTION);
    expect(given).toEqual([{ command: RUN }]);
  });

  test.each(["finger", "key"])("nor does it spend a turn of a game that opens on the moves (%s)", async (means) => {
    const choose = async (): Promise<void> => (means === "key" ? screens.press(ACTION) : tap("moves", 0));
    await open();
    const { clock } = await getBattlefield();
    clock.step(600);
    const game = { battleType: BattleType.MYSTERY_ENCOUNTER, mysteryEncounter: { skipToFightInput: true } };
    Object.assign(globalScene.currentBattle!, game);
    await screens.show(UiMode.FIGHT, { fieldIndex: 0 });
    for (let times = 0; times < 4; times++) {
      clock.step(300);
      await choose();
    }
    expect(given).toEqual([]);
    clock.step(600);
    await choose();
    expect(given).toEqual([{ command: FIGHT, moveIndex: 0 }]);
  });

  test("one tap leads back from the balls", async () => {
    await open();
    tap("commands", BALL);
    await screens.settle();
    tap("balls", 5);
    await screens.settle();
    expect(screens.ui.getMode()).toBe(UiMode.COMMAND);
  });

  test("a tap during a fade is dropped, as a key is", async () => {
    await open();
    screens.ui.overlayActive = true;
    tap("commands", RUN);
    screens.ui.overlayActive = false;
    expect(cursor()).toBe(FIGHT);
  });

  test("whoever was to lucaralize still is after a move has been refused", async () => {
    await open();
    globalScene.addModifier(modifierTypes.LUCARA_ORB().newModifier(), { ignoreUpdate: true });
    const [spent] = globalScene.getPlayerField()[0]!.moveset;
    spent!.ppUsed = spent!.getMovePp();
    const phase = phases.create("CommandPhase", 0);
    vi.spyOn(phase, "end").mockReturnValue();
    globalScene.currentPhase = phase;
    await screens.press(LEFT, ACTION, ACTION);
    await screens.settle();
    await screens.press(ACTION, RIGHT, ACTION);
    expect(globalScene.currentBattle!.preTurnCommands[0]).toMatchObject({ command: LUCARA, skip: false });
  });

  test("descriptions can be leafed through while the info button is held, and are forgotten with the screens", async () => {
    await open();
    await screens.press(ACTION);
    const overlay = screens.ui.list.find((object) => object instanceof MoveInfoOverlay)!;
    const hold = (isHeld: boolean): void =>
      globalScene.getInfoToggles(true).forEach((toggle) => toggle.toggleInfo(isHeld));
    hold(true);
    await screens.press(RIGHT);
    expect(overlay.visible).toBe(true);
    hold(false);
    await screens.press(LEFT);
    expect(overlay.visible).toBe(false);
    screens.ui.freeUIData();
    expect(globalScene.getInfoToggles()).toEqual([]);
  });

  test("the moves make way for no description that the player has turned off", async () => {
    await open();
    globalScene.enableMoveInfo = false;
    await screens.press(ACTION);
    globalScene.getInfoToggles(true).forEach((toggle) => toggle.toggleInfo(true));
    globalScene.enableMoveInfo = true;
    expect(screens.ui.getByName<Container>("moves").visible).toBe(true);
  });

  test("only a ball that the player has is thrown, and the list wraps around", async () => {
    await open();
    globalScene.snareballCounts = { 0: 0, 1: 0, 2: 0, 3: 0, 4: 1 };
    await screens.press(RIGHT, ACTION, ACTION, UP, UP, ACTION);
    expect([screens.ui.getMode(), given]).toEqual([UiMode.MESSAGE, [{ command: BALL, ball: 4 }]]);
  });

  test("a key that is held fights on with the first move, but never runs away", async () => {
    await open();
    const { held } = globalScene.uiInputs;
    held.set(ACTION, { button: ACTION, controller_type: "keyboard" });
    for (const command of [FIGHT, RUN]) {
      await ask(0);
      screens.ui.setCursor(command);
      await screens.press(ACTION, ACTION);
    }
    held.clear();
    expect(given).toEqual([{ command: FIGHT, moveIndex: 0 }]);
  });

  test("nor is one thrown by the key that is still held from opening the list", async () => {
    await open();
    const { held } = globalScene.uiInputs;
    held.set(ACTION, { button: ACTION, controller_type: "keyboard" });
    globalScene.snareballCounts = { 0: 1, 1: 1, 2: 1, 3: 1, 4: 1 };
    await screens.press(RIGHT, ACTION, ACTION);
    held.clear();
    expect([screens.ui.getMode(), given]).toEqual([UiMode.BALL, []]);
  });

  test("nor a second master ball by presses that go on from the texts, but at once by whoever chooses it", async () => {
    await open();
    const { clock } = await getBattlefield();
    globalScene.snareballCounts = { 0: 1, 1: 1, 2: 1, 3: 1, 4: 2 };
    const throwNext = async (...buttons: Button[]): Promise<number> => {
      await screens.show(UiMode.MESSAGE);
      await screens.press(ACTION);
      await screens.show(UiMode.COMMAND, { fieldIndex: 0 });
      for (const button of buttons) {
        clock.step(300);
        await screens.press(button);
      }
      return given.length;
    };
    expect(await throwNext(RIGHT, ACTION, UP, UP, ACTION)).toBe(1);
    expect(await throwNext(ACTION, ACTION, ACTION)).toBe(1);
    clock.step(600);
    await screens.press(ACTION);
    expect(given.length).toBe(2);
  });

  test("a finger that misses the way back throws no master ball, wherever the cursor was left", async () => {
    await open();
    globalScene.snareballCounts = { 0: 1, 1: 1, 2: 1, 3: 1, 4: 1 };
    await screens.press(RIGHT, ACTION, UP, UP, CANCEL, ACTION);
    globalScene.inputMethod = "touch";
    (await getBattlefield()).clock.step(400);
    tap("balls", 4);
    expect([screens.ui.getMode(), given]).toEqual([UiMode.BALL, []]);
    (await getBattlefield()).clock.step(400);
    tap("balls", 4);
    globalScene.inputMethod = "";
    expect(given).toEqual([{ command: BALL, ball: 4 }]);
  });

  test("a foe that was aimed at is offered again, a partner never; a spread move takes all", async () => {
    await open(2);
    globalScene.getPlayerField()[0]!.battleSummonData!.waveTurnCount = 2;
    const aim = async (move: MoveId, ...buttons: Button[]): Promise<void> => {
      await screens.show(UiMode.MESSAGE);
      await screens.show(UiMode.TARGET_SELECT, { fieldIndex: 0, move, choose: (targets) => given.push(targets) });
      await screens.press(...buttons);
    };
    const { ENEMY, ENEMY_2, PLAYER_2 } = BattlerIndex;
    await aim(MoveId.TACKLE, RIGHT, CANCEL);
    await aim(MoveId.TACKLE, ACTION);
    await aim(MoveId.TACKLE, DOWN, ACTION);
    await aim(MoveId.TACKLE, ACTION);
    await aim(MoveId.GROWL, LEFT, ACTION);
    await aim(MoveId.TACKLE);
    const screen = screens.ui.getHandler<TargetSelectUiHandler>();
    expect(screen.selectSquadTarget(globalScene.getPlayerField()[0]!)).toBe(false);
    screen.selectSquadTarget(globalScene.getEnemyField()[1]!);
    await aim(MoveId.TACKLE);
    const partner = globalScene.getPlayerField()[1]!;
    // Only marked.
    screen.selectSquadTarget(partner);
    expect(given).toEqual([[], [ENEMY_2], [PLAYER_2], [ENEMY], [ENEMY, ENEMY_2], [ENEMY_2]]);
    screen.selectSquadTarget(partner);
    expect(given.at(-1)).toEqual([PLAYER_2]);
    await screens.show(UiMode.MESSAGE);
  });
});
