import { expect, test, vi } from "vitest";
import { getEnumValues } from "../../src/core/enumerations";
import { Button } from "../../src/core/enums/button";
import { UiMode } from "../../src/core/enums/ui-mode";
import { hasScreen } from "../../src/ui/screens";
import { useStandingUi } from "./standing-ui";

const screen = useStandingUi();
const absent = getEnumValues(UiMode).findLast((mode) => !hasScreen(mode))!;

test("a screen that the game lacks is a notice, which leads back to the list that asked for it", async () => {
  const handler = (): boolean => {
    void screen.ui.setMode(absent);
    return true;
  };
  const list = await screen.open(UiMode.OPTION_SELECT, { options: [{ label: "Go", handler }] });
  screen.press(Button.ACTION);
  expect(screen.ui.getMode()).toBe(absent);
  screen.press(Button.CANCEL);
  await screen.wait(1);
  expect([screen.ui.getMode(), list.active, screen.ui.getModeChain()]).toEqual([UiMode.OPTION_SELECT, true, []]);
});

test("whoever waits for the answer of such a screen gets an empty one", async () => {
  const answer = vi.fn<() => void>();
  await screen.open(absent, "anything", answer);
  screen.press(Button.ACTION, Button.ACTION);
  await screen.wait(1);
  expect([screen.ui.getMode(), answer.mock.calls]).toEqual([UiMode.MESSAGE, [[]]]);
});

test("a fade drops presses while it darkens, and takes them from the moment that it lifts", async () => {
  const { ui, game } = screen;
  await screen.open(UiMode.SETTINGS);
  await ui.setMode(UiMode.SETTINGS_AUDIO);
  void ui.fadeOut(250);
  expect(screen.press(Button.DOWN)).toBe(false);
  await game.until(() => ui.overlay.alpha === 1);
  void ui.fadeIn(250);
  expect(screen.press(Button.DOWN)).toBe(true);
});

test("a slow fade-in does not uncover what a later fade has covered", async () => {
  const { ui } = screen;
  void ui.fadeOut(100);
  await screen.wait(200);
  void ui.fadeIn(4000);
  await screen.wait(100);
  void ui.fadeOut(100);
  await screen.wait(5000);
  expect([ui.overlay.visible, ui.overlay.alpha]).toEqual([true, 1]);
  void ui.fadeIn(1);
});
