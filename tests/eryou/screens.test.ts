import Phaser from "phaser";
import { afterAll, beforeEach, describe, expect, test, vi } from "vitest";
import { PAPER } from "../../art/ui/theme";
import { Button } from "../../src/core/enums/button";
import { CritterType } from "../../src/core/enums/creature";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TextStyle } from "../../src/core/enums/text-style";
import { UiTheme } from "../../src/core/enums/ui";
import { UiMode } from "../../src/core/enums/ui-mode";
import { i18n } from "../../src/core/text/i18n";
import { loadEryou } from "../../src/eryou/load";
import type { EryouData } from "../../src/eryou/save/eryou-data";
import type { EryouGuideUiHandler } from "../../src/eryou/screens/guide/eryou-guide-ui-handler";
import { EryouBattlePanel } from "../../src/eryou/screens/kit/battle-panel";
import { EryouList, type EryouListRow } from "../../src/eryou/screens/kit/list";
import { eryouText } from "../../src/eryou/screens/kit/text";
import type { EryouLobbyUiHandler } from "../../src/eryou/screens/lobby/eryou-lobby-ui-handler";
import type { EryouRewardUiHandler } from "../../src/eryou/screens/reward/eryou-reward-ui-handler";
import type { EryouProgressionUiHandler } from "../../src/eryou/screens/roster/eryou-progression-ui-handler";
import type { EryouSpeciesSearchUiHandler } from "../../src/eryou/screens/search/eryou-species-search-ui-handler";
import { createGameData } from "../headless/battlefield";
import { useStandingUi } from "../ui/standing-ui";
import { addCard } from "./fixtures";
import { tapOn } from "../headless/tap-on";

const { UP, DOWN, LEFT, RIGHT, ACTION, SUBMIT, CANCEL, MENU } = Button;

const spy = () => vi.fn<(...args: unknown[]) => void>();

const screen = useStandingUi();
let data: EryouData;

beforeEach(async () => {
  await i18n.changeLanguage("zh-CN");
  await loadEryou();
  const gameData = Object.assign(createGameData(), { saveSystem: () => Promise.resolve(true) });
  screen.game.scene.gameData = gameData;
  data = gameData.getEryouData();
});
afterAll(() => i18n.changeLanguage("en"));

/** The way a real key goes; a second "input_down" is its repeat. */
function key(event: "input_down" | "input_up", button: Button): void {
  screen.game.scene.inputController.events.emit(event, { controller_type: "keyboard", button });
}

describe("the widgets", () => {
  test("a list keeps its cursor in sight, skips what is no row, and never shows a short page from its middle", () => {
    const kinds = { h: "header", r: "row", g: "gap" } as const;
    const rows = (plan: string): EryouListRow[] =>
      [...plan].map((letter) => ({ kind: kinds[letter as "h"], label: "" }));
    const list = new EryouList(0, 0, 106, 148).setRows(rows("hrrrrrrrrhrrrrrrrhrrhrgr"), 0);
    const way = Array.from({ length: 19 }, () => list.move(1) && `${list.getCursor()}@${list.scrollTop}`);
    expect(way.slice(6).join(" ")).toBe("8@0 10@0 11@0 12@1 13@2 14@3 15@4 16@5 18@7 19@8 21@10 23@12 1@0");
    list.setCursor(16);
    expect(list.setRows(rows("rrrrrrrgr"), 6).scrollTop).toBe(0);
    expect([list.setRows(rows("hg")).move(1), list.setRows([]).move(1)]).toEqual([false, false]);

    const { input } = screen.game.scene;
    const listeners = input.listenerCount("pointermove");
    list.destroy();
    expect(input.listenerCount("pointermove")).toBe(listeners - 2);
  });

  test("texts of any colour can be read on the legacy theme's cream", () => {
    const { scene } = screen.game;
    const luminance = (color: number): number => {
      const { r, g, b } = Phaser.Display.Color.IntegerToRGB(color);
      const [red, green, blue] = [r, g, b].map((part) => ((part / 255 + 0.055) / 1.055) ** 2.4) as [
        number,
        number,
        number,
      ];
      return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
    };
    scene.uiTheme = UiTheme.LEGACY;
    const { MONEY, SUMMARY_GOLD, SUMMARY_GRAY, SUMMARY_GREEN, SUMMARY_BLUE, SUMMARY_PINK, SUMMARY_PURPLE } = TextStyle;
    const labels = [TextStyle.SETTINGS_LABEL, TextStyle.SETTINGS_SELECTED, TextStyle.SUMMARY_RED];
    const styles = [
      MONEY,
      SUMMARY_GOLD,
      SUMMARY_GRAY,
      SUMMARY_GREEN,
      SUMMARY_BLUE,
      SUMMARY_PINK,
      SUMMARY_PURPLE,
      ...labels,
    ];
    const contrasts = styles.map((style) => {
      const color = Number.parseInt(String(eryouText(0, 0, "", { style }).style.color).slice(1), 16);
      return (luminance(PAPER.fill) + 0.05) / (luminance(color) + 0.05);
    });
    scene.uiTheme = UiTheme.DEFAULT;
    expect(Math.min(...contrasts)).toBeGreaterThan(4.5);
  });

  test("a battle panel tells where its trough is", () => {
    const panel = new EryouBattlePanel("player", 60, 24, 1, 0.64);
    expect(panel.trough()).toEqual({ x: 24, y: 19, width: 23, height: 2 });
    expect(panel.trough(true)).toMatchObject({ y: 18, height: 4 });
    expect([panel.resize(1, 1).panelWidth(), panel.panelHeight()]).toEqual([26, 18]);
  });
});

describe("the lobby", () => {
  async function openLobby(focus?: string) {
    const openGuide = (): void => void screen.ui.setOverlayMode(UiMode.ERYOU_GUIDE);
    const controller = {
      startRun: spy(),
      startTrial: spy(),
      openTraining: spy(),
      openHeldItemSynthesis: spy(),
      openRevelationUpgrade: spy(),
      openRevelationSynthesis: spy(),
      openShop: spy(),
      openLanRoom: spy(),
      openGuide,
      back: spy(),
    };
    const lobby: EryouLobbyUiHandler = await screen.open(UiMode.ERYOU_LOBBY, { controller, focus });
    return { controller, lobby };
  }

  test("every row of every page has a panel, with no text missing", async () => {
    Object.assign(data, { presetTeam: [SpeciesId.SHELLIP], dungeonUnlocks: { exp: 7 }, heldItems: { LEFTOVERS: 2 } });
    const { lobby } = await openLobby();
    const panel = screen.ui.getByName<Phaser.GameObjects.Container>("eryou-lobby")!
      .list[6] as Phaser.GameObjects.Container;
    const walk = (visit?: () => void): void => {
      for (const _ of lobby.entries.filter(({ kind }) => !kind)) {
        const texts = panel.list.flatMap((object) => (object as Phaser.GameObjects.Text).text ?? []);
        expect(texts.join("\n")).toMatch(/^(?!.*(\{\{|undefined|NaN|[a-z]\.[a-z])).+$/s);
        visit?.();
        screen.press(DOWN);
      }
    };
    walk(() => {
      if (["material", "heldItem", "revelation", "abyss"].includes(lobby.row.id!)) {
        screen.press(ACTION);
        walk();
        screen.press(CANCEL);
      }
    });
  });

  test("a run needs an open difficulty and a team in use that has a fighter", async () => {
    data.extraPresetTeams[0] = [SpeciesId.SHELLIP];
    data.dungeonUnlocks[`revelation:${CritterType.WATER}`] = 3;
    const { lobby, controller } = await openLobby("revelation");
    screen.press(RIGHT, DOWN, ACTION, ACTION);
    expect(lobby.message).toContain("没有出战灵兽");
    screen.press(DOWN, ACTION);
    expect(lobby.message).toContain("这个难度还没解锁");

    await openLobby("team1");
    screen.press(SUBMIT, DOWN, ACTION);
    expect([data.presetTeamIndex, lobby.row.label]).toEqual([1, "队伍 2 ★"]);
    const next = await openLobby("revelation");
    screen.press(ACTION, ACTION, ACTION);
    expect(controller.startRun).not.toHaveBeenCalled();
    expect(next.controller.startRun.mock.calls).toEqual([
      [{ kind: "dungeon", dungeonType: "revelation", attribute: CritterType.WATER, level: 3 }],
    ]);
  });

  test("a tap too many on a team does not close the question that it has opened", async () => {
    await openLobby();
    screen.press(ACTION);
    const lobby = screen.ui.getByName<Phaser.GameObjects.Container>("eryou-lobby");
    const prompt = lobby.list.at(-1) as Phaser.GameObjects.Container;
    const tapBeside = (): void => tapOn(prompt.list[0]!);
    tapBeside();
    expect(prompt.visible).toBe(true);
    await screen.wait(500);
    tapBeside();
    expect(prompt.visible).toBe(false);
  });

  test("whoever only confirms comes to a team first, and with a full one to a run", async () => {
    await openLobby();
    screen.press(ACTION);
    data.presetTeam = [SpeciesId.SHELLIP, SpeciesId.SOOTKIN, SpeciesId.HEDLIN, SpeciesId.CULMIT];
    const { controller } = await openLobby("team0");
    screen.press(ACTION, ACTION);
    expect(controller.startRun).toHaveBeenCalledWith({ kind: "dungeon", dungeonType: "pt", level: 1 });
    data.dungeonUnlocks.pt = 2;
    expect((await openLobby("team0")).lobby.row.team).toBe(0);
  });

  test("the abyss opens with difficulty 4 cleared, on its deepest open floor", async () => {
    Object.assign(data, { presetTeam: [SpeciesId.SHELLIP], abyssUnlocked: 8, dungeonUnlocks: { exp: 4 } });
    const { lobby } = await openLobby("abyss");
    screen.press(ACTION);
    expect(lobby.message).toContain("深渊未解锁");
    data.dungeonUnlocks.exp = 5;
    const { controller } = await openLobby("abyss");
    screen.press(ACTION, ACTION);
    expect(controller.startRun).toHaveBeenCalledWith({ kind: "abyss", level: 8 });
  });

  test("the guide lies over it, and a held Escape closes only that", async () => {
    const { controller } = await openLobby("guide");
    screen.press(ACTION, LEFT, RIGHT, ACTION);
    expect(screen.ui.getHandler<EryouGuideUiHandler>().page).toBe(2);
    expect(screen.sounds).toContain("ui/error");
    key("input_down", MENU);
    await screen.wait(250);
    key("input_down", MENU);
    expect([screen.ui.getMode(), controller.back.mock.calls.length]).toEqual([UiMode.ERYOU_LOBBY, 0]);
    key("input_up", MENU);
    key("input_down", MENU);
    key("input_up", MENU);
    expect(controller.back).toHaveBeenCalledOnce();
  });
});

test("a page of the hub reports its changes through it, and only an owned skin can be put on", async () => {
  const [onChanged, onClosed] = [spy(), spy()];
  await screen.open(UiMode.ERYOU_TRAINING, { rootId: SpeciesId.AMOREL, startCursor: 99, onChanged, onClosed });
  screen.press(ACTION, DOWN, ACTION);
  expect([screen.ui.getMode(), data.equippedSkins]).toEqual([UiMode.ERYOU_SKIN, {}]);
  data.ownedSkins.push("summer-amorel");
  screen.press(UP, DOWN, ACTION, UP, ACTION);
  expect(onChanged.mock.calls.flat()).toEqual(["已穿上“夏日 · 海滨假日”", "已换回默认外观"]);
  screen.press(CANCEL, CANCEL);
  await screen.wait(1);
  expect([screen.ui.getMode(), onClosed.mock.calls.length]).toEqual([UiMode.ERYOU_TRAINING, 0]);
  screen.press(CANCEL, CANCEL);
  await screen.wait(1);
  expect(onClosed).toHaveBeenCalledOnce();
});

test("the rewards may be looked at during the lock, and one choice counts after it", async () => {
  const [onClose, onRetry] = [spy(), spy()];
  const items = [{ kind: "revelation" as const, name: "", count: 1, card: addCard(data) }];
  const rewards: EryouRewardUiHandler = await screen.open(UiMode.ERYOU_REWARD, {
    title: "",
    firstClear: false,
    nextLabel: "",
    items,
    warnings: [],
    onClose,
    onRetry,
  });
  screen.press(ACTION, CANCEL, DOWN, SUBMIT);
  expect(rewards.detailOpen).toBe(true);
  screen.press(CANCEL);
  await screen.wait(2100);
  // The next difficulty is not offered: two steps lead round.
  screen.press(RIGHT, RIGHT, ACTION);
  rewards.processInput(CANCEL);
  await screen.wait(1);
  expect([onRetry.mock.calls.length, onClose.mock.calls.length, screen.ui.getMode()]).toEqual([1, 0, UiMode.MESSAGE]);
});

test("the search filters as one types, and hands back a restricted one too", async () => {
  const onPick = spy();
  const blank = { name: "", key: "", iconKey: "", iconFrame: "", state: "" };
  const candidates = [1, 20, 21, 30].map((speciesId) => ({ ...blank, speciesId, restricted: true }));
  const search: EryouSpeciesSearchUiHandler = await screen.open(UiMode.ERYOU_SEARCH, { candidates, onPick });
  const type = (text: string): boolean => search.input.setText(text).emit("textchange");
  type("nobody");
  search.input.emit("enter");
  search.input.emit("escape");
  expect([search.isOpen(), search.matches.length]).toEqual([true, 4]);
  type("2");
  // The buttons beside a phone's picture leave the focus where it is.
  vi.spyOn(search.input, "isFocused", "get").mockReturnValue(true);
  screen.press(UP, ACTION);
  await screen.wait(1);
  expect(onPick.mock.calls).toEqual([[21]]);
});

test("the roster screen levels a line up, and puts a fighter ahead of the Jieming member", async () => {
  Object.assign(data, { candy: 2, presetTeam: [SpeciesId.SHELLIP, SpeciesId.SORENNE] });
  screen.game.scene.gameData.pt = 100;
  const roster: EryouProgressionUiHandler = await screen.open(UiMode.ERYOU_PROGRESSION);
  const [root] = roster.roots;
  screen.press(ACTION, ACTION, ACTION);
  expect([data.critter[root]!.level, roster.message]).toEqual([6, "资源不足（需糖2单位 / PT100）"]);
  screen.press(UP, UP, ACTION);
  expect(data.presetTeam).toEqual([SpeciesId.SHELLIP, root, SpeciesId.SORENNE]);
  expect(roster.message).toBe("已加入队伍 1（出战 2/4）");
});
