import { afterAll, beforeAll, expect, test, vi } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { SettingKeys } from "../../src/core/enums/setting-keys";
import { ShopCursorTarget } from "../../src/core/enums/settings";
import { setSetting } from "../../src/core/settings/apply";
import { enterEryouSpeedCap, exitEryouSpeedCap } from "../../src/core/settings/eryou-speed";
import { HeadlessGame } from "../headless/game";

let game: HeadlessGame;
beforeAll(async () => {
  game = await HeadlessGame.start();
});
afterAll(() => game.stop());

test.each<[SettingKeys, number, keyof BattleScene, unknown]>([
  [SettingKeys.Game_Speed, 3, "gameSpeed", 4],
  [SettingKeys.Game_Speed, 7, "gameSpeed", 50],
  [SettingKeys.Game_Speed, 99, "gameSpeed", 4],
  [SettingKeys.Game_Speed, 1.5, "gameSpeed", 4],
  [SettingKeys.UI_Volume, 0, "uiVolume", 0],
  [SettingKeys.UI_Volume, 7, "uiVolume", 0.7],
  [SettingKeys.Shop_Cursor_Target, 0, "shopCursorTarget", ShopCursorTarget.REWARDS],
  [SettingKeys.Shop_Cursor_Target, 1, "shopCursorTarget", ShopCursorTarget.SHOP],
  [SettingKeys.Shop_Cursor_Target, 2, "shopCursorTarget", ShopCursorTarget.REROLL],
  [SettingKeys.Shop_Cursor_Target, 3, "shopCursorTarget", ShopCursorTarget.CHECK_TEAM],
  [SettingKeys.Tutorials, 1, "enableTutorials", true],
  [SettingKeys.Hide_IVs, 0, "hideIvs", false],
  [SettingKeys.Touch_Controls, 0, "enableTouchControls", false],
])("%s at option %s sets %s to %s", (key, index, field, expected) => {
  expect(setSetting(key, index)).toBe(true);
  expect(game.scene[field]).toBe(expected);
});

test("the click of a press stays as loud as it was while the screens' volume is being changed", () => {
  const click = { key: "ui/select", setVolume: vi.fn<(volume: number) => void>() };
  const playing = vi.spyOn(game.scene.sound, "getAllPlaying").mockReturnValue([click] as never);
  setSetting(SettingKeys.UI_Volume, 2);
  expect(click.setVolume).not.toHaveBeenCalled();
  playing.mockRestore();
});

test("Eryou runs are held at speed 8, and the title brings the old speed back", () => {
  const { scene } = game;
  setSetting(SettingKeys.Game_Speed, 6);
  Object.assign(scene, { gameMode: { isEryou: true } });
  enterEryouSpeedCap();
  expect(scene.gameSpeed).toBe(8);
  setSetting(SettingKeys.Game_Speed, 7);
  expect(scene.gameSpeed).toBe(8);
  exitEryouSpeedCap();
  expect(scene.gameSpeed).toBe(15);
  Object.assign(scene, { gameMode: undefined });
});

test.each(["{not JSON", "[7]", "null"])("stored settings that read %s leave the defaults, and say so", (text) => {
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  setSetting(SettingKeys.Game_Speed, 7);
  localStorage.setItem("settings", text);
  game.scene.gameData.loadSettings();
  expect(game.scene.gameSpeed).toBe(4);
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
});
