import { expect, test } from "vitest";
import { Button } from "../../src/core/enums/button";
import { UiMode } from "../../src/core/enums/ui-mode";
import { useStandingUi } from "./standing-ui";

const screen = useStandingUi();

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
