/*
 * Walks through the settings pages as a player would and checks what a choice does to the scene,
 * to the stored settings and to the page itself. Choices that would cost a running battle or the
 * touch buttons have to pass a confirm screen, so those tests answer it with both no and yes or
 * with no alone. All tests share one game and one localStorage, which is why several put back at
 * their end what they have replaced. Functions that would restart the game or reload the window
 * are replaced where a test goes as far as calling them.
 */
import { expect, test, vi } from "vitest";
import { Battle } from "../../src/battle/battle";
import { BattleType } from "../../src/core/enums/battle";
import { Button } from "../../src/core/enums/button";
import { SettingKeys } from "../../src/core/enums/setting-keys";
import { PlayerGender } from "../../src/core/enums/settings";
import { UiTheme } from "../../src/core/enums/ui";
import { UiMode } from "../../src/core/enums/ui-mode";
import { LANGUAGE_KEY } from "../../src/core/text/i18n";
import { settingIndex, settingsList } from "../../src/core/settings/table";
import type { SettingsUiHandler } from "../../src/ui/settings/settings-ui-handler";
import { useStandingUi } from "./standing-ui";

const KEY_RIGHT = 39;
const KEY_Z = 90;

const screen = useStandingUi();

test("the tabs lead round all pages", async () => {
  await screen.open(UiMode.SETTINGS);
  // One step back from the first page leads round to the keyboard page, and the next step forward
  // returns from there.
  const modes = [Button.CYCLE_FORM, Button.CYCLE_SHINY, Button.CYCLE_SHINY].map((button) => {
    screen.press(button);
    return screen.ui.getMode();
  });
  expect(modes).toEqual([UiMode.SETTINGS_KEYBOARD, UiMode.SETTINGS, UiMode.SETTINGS_DISPLAY]);
  expect(screen.sounds).toEqual(["ui/select", "ui/select", "ui/select"]);
});

test("up from the first row shows the end of the list, and is silent where the list doesn't scroll", async () => {
  const general: SettingsUiHandler = await screen.open(UiMode.SETTINGS);
  expect(screen.press(Button.UP)).toBe(true);
  expect(general.getCursor()).toBe(7);
  // On this page the cursor still goes to the last row, but the press reports false and makes no
  // sound.
  await screen.open(UiMode.SETTINGS_AUDIO);
  expect(screen.press(Button.UP)).toBe(false);
  expect(screen.ui.getHandler().getCursor()).toBe(5);
  expect(screen.sounds).toEqual([]);
});

test("a finger that rests on the rows, and trembles, keeps no other from tapping one", async () => {
  const page: SettingsUiHandler = await screen.open(UiMode.SETTINGS);
  const { settingsContainer } = page as unknown as { settingsContainer: Phaser.GameObjects.Container };
  const rows = settingsContainer.list.find(({ type }) => type === "Zone")!;
  // Two fingers with ids of their own. The resting one moves by a pixel between the other's down
  // and up, so a page that followed just one pointer would lose the tap.
  const [resting, tapping] = [1, 2].map((id) => ({ id, isDown: true }));
  rows.emit("pointerdown", resting, 10, 100);
  rows.emit("pointerdown", tapping, 10, 40);
  rows.emit("pointermove", resting, 11, 101);
  rows.emit("pointerup", tapping, 10, 40);
  expect(page.getCursor()).toBe(2);
});

test("a choice takes effect and is stored at once, but not past the last option", async () => {
  await screen.open(UiMode.SETTINGS);
  screen.press(Button.RIGHT);
  expect(screen.game.scene.gameSpeed).toBe(5);
  // What is stored is the index of the option, not its value: index 4 stands for a speed of 5.
  expect(JSON.parse(localStorage.getItem("settings")!)).toMatchObject({ [SettingKeys.Game_Speed]: 4 });
  // Three more presses are enough to reach the last option, so the next one is refused and the
  // speed stays at 50.
  screen.press(Button.RIGHT, Button.RIGHT, Button.RIGHT);
  expect(screen.press(Button.RIGHT)).toBe(false);
  expect(screen.game.scene.gameSpeed).toBe(50);
});

test("the touch buttons go only after a yes", async () => {
  const page: SettingsUiHandler = await screen.open(UiMode.SETTINGS);
  const stored = localStorage.getItem("settings");
  // The row is only there on devices with a touch screen.
  const { settings } = page;
  const touch = settingsList[settingIndex(SettingKeys.Touch_Controls)]!;
  // The touch setting takes the place of the first row for this test. The same list serves later
  // tests, so the replaced row is put back at the end.
  const replaced = settings.splice(0, 1, touch);
  page.setOptionCursor(0, 1, true);
  // The choice has been made but the question isn't there yet; in between the page takes no other
  // press.
  expect(screen.press(Button.LEFT)).toBe(false);
  await screen.game.until(() => screen.ui.getMode() === UiMode.CONFIRM);
  screen.press(Button.CANCEL);
  expect(screen.ui.getMode()).toBe(UiMode.SETTINGS);
  // The stored text is compared as a whole, so a no must not leave any trace in it.
  expect(localStorage.getItem("settings")).toBe(stored);
  settings.splice(0, 1, ...replaced);
});

test("a key that takes over a binding leaves its own, and stops repeating", async () => {
  const { inputController } = screen.game.scene;
  await screen.open(UiMode.SETTINGS_KEYBOARD);
  screen.press(Button.DOWN, Button.ACTION);
  await screen.wait(200);
  const popUp = screen.ui.getHandler() as unknown as { capture(code: number): void };
  popUp.capture(KEY_Z);
  inputController.keyboardKeyDown({ keyCode: KEY_RIGHT });
  inputController.keyboardKeyUp({ keyCode: KEY_RIGHT });
  // Z is pressed and not let go here. Its binding changes while it is down, so its button has to
  // leave buttonLock without a key-up, or it would go on repeating.
  inputController.keyboardKeyDown({ keyCode: KEY_Z });
  expect(screen.ui.getMode()).toBe(UiMode.SETTINGS_KEYBOARD);
  // Z now serves the second row, and W, which served it before, is left without a button, written
  // as -1.
  expect(inputController.configs.default!.custom).toMatchObject({ KEY_Z: "ALT_BUTTON_UP", KEY_W: -1 });
  expect(inputController.buttonLock).toEqual([]);
});

test("a battle that has begun is given up for another look only after a yes", async () => {
  const { scene } = screen.game;
  // A real reset would tear down the scene that the other tests go on using.
  const reset = vi.spyOn(scene, "reset").mockReturnValue();
  // The battle is at its second turn, so there is something to lose and the page has to ask.
  scene.currentBattle = Object.assign(new Battle(scene.gameMode, 5, BattleType.WILD), { turn: 2 });
  const page: SettingsUiHandler = await screen.open(UiMode.SETTINGS_DISPLAY);
  const place = page.settings.findIndex(({ key }) => key === SettingKeys.UI_Theme);
  const choose = async (answer: Button[]): Promise<void> => {
    page.setOptionCursor(place, UiTheme.LEGACY, true);
    await screen.game.until(() => screen.ui.getMode() === UiMode.CONFIRM);
    await screen.wait(1000);
    screen.press(...answer);
  };
  // The question opens on no, so ACTION alone declines; UP comes first where the answer is yes.
  await choose([Button.ACTION]);
  // The new look is applied on leaving the page, so whether a reset follows shows only after this
  // call.
  page.clear();
  expect(reset).not.toHaveBeenCalled();
  page.show();
  await choose([Button.UP, Button.ACTION]);
  page.clear();
  expect(reset).toHaveBeenCalledOnce();
  reset.mockRestore();
  // The game is shared, and a battle left here would make later tests meet the same question.
  scene.currentBattle = null;
  localStorage.clear();
});

test("nor is it given up for another language", async () => {
  const { scene } = screen.game;
  const reload = vi.fn<() => void>();
  Object.assign(window.location, { reload });
  scene.currentBattle = Object.assign(new Battle(scene.gameMode, 5, BattleType.WILD), { turn: 2 });
  await screen.open(UiMode.SETTINGS_DISPLAY);
  const choose = async (...answer: Button[]): Promise<void> => {
    // RIGHT opens the list of languages, DOWN goes past the one in use and ACTION picks the next.
    screen.press(Button.RIGHT, Button.DOWN, Button.ACTION);
    await screen.game.until(() => screen.ui.getMode() === UiMode.CONFIRM);
    await screen.wait(1000);
    screen.press(...answer);
  };
  await choose(Button.ACTION);
  // After a no the window hasn't been reloaded, nor has the language been stored, which would
  // change it at the next start.
  expect([reload.mock.calls, localStorage.getItem(LANGUAGE_KEY)]).toEqual([[], null]);
  await choose(Button.UP, Button.ACTION);
  expect(reload).toHaveBeenCalledOnce();
  scene.currentBattle = null;
  localStorage.clear();
});

test("a look at the list of languages leaves the game as it is", async () => {
  const reset = vi.spyOn(screen.game.scene, "reset");
  const reload = vi.fn<() => void>();
  Object.assign(window.location, { reload });
  await screen.open(UiMode.SETTINGS_DISPLAY);
  screen.press(Button.RIGHT, Button.CANCEL);
  await screen.wait(1);
  // The first is the one that is spoken already.
  screen.press(Button.RIGHT, Button.ACTION);
  await screen.wait(1);
  expect(reload).not.toHaveBeenCalled();
  // Leaving the page is part of the check, as that is when a changed look would reset the scene.
  screen.press(Button.CYCLE_SHINY);
  expect([screen.ui.getMode(), reset.mock.calls]).toEqual([UiMode.SETTINGS_AUDIO, []]);
});

test("nor does the page forget how to open that list when it was closed over it", async () => {
  localStorage.setItem("settings", JSON.stringify({ [SettingKeys.Language]: 1 }));
  await screen.open(UiMode.SETTINGS_DISPLAY);
  screen.press(Button.RIGHT);
  expect(screen.ui.getMode()).toBe(UiMode.OPTION_SELECT);
  screen.press(Button.CANCEL);
  await screen.wait(1);
});

test("who walks through the game stays who the settings say, also after the next start", async () => {
  const { gameData } = screen.game.scene;
  // This save is written before the choice and still holds the former gender. Loading it
  // afterwards must not bring that back.
  await gameData.saveSystem();
  const page: SettingsUiHandler = await screen.open(UiMode.SETTINGS_DISPLAY);
  const place = page.settings.findIndex(({ key }) => key === SettingKeys.Player_Gender);
  page.setOptionCursor(place, 1, true);
  await gameData.loadSystem();
  expect(gameData.gender).toBe(PlayerGender.FEMALE);
});

test("a page opens over damaged settings", async () => {
  // A lone brace isn't valid JSON, so parsing it throws; the page has to open all the same.
  localStorage.setItem("settings", "{");
  await screen.open(UiMode.SETTINGS);
  expect(screen.press(Button.DOWN)).toBe(true);
  localStorage.clear();
});

test("the buttons of the page follow the theme as soon as it is drawn", async () => {
  const colors: Record<string, unknown> = {};
  // Catches the CSS variables that are set on the document, by name, with the last value winning.
  vi.spyOn(document.documentElement.style, "setProperty").mockImplementation((name, color) => {
    colors[name] = color;
  });
  const page: SettingsUiHandler = await screen.open(UiMode.SETTINGS_DISPLAY);
  const place = page.settings.findIndex(({ key }) => key === SettingKeys.UI_Theme);
  page.setOptionCursor(place, UiTheme.LEGACY, true);
  page.clear();
  await screen.game.until(() => screen.game.scene.uiTheme === UiTheme.LEGACY);
  expect(colors).toMatchObject({ "--color-light": "#8888c8" });
});
