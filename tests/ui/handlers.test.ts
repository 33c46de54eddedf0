import { expect, test } from "vitest";
import { UiMode } from "../../src/core/enums/ui-mode";
import { useStandingUi } from "./standing-ui";

const screen = useStandingUi();

test("screens are built when they are needed, and lie in the order of their modes all the same", () => {
  const { ui } = screen;
  expect([...ui.builtHandlers.keys()]).toEqual([UiMode.MESSAGE]);
  const [party, command] = [UiMode.PARTY, UiMode.COMMAND].map((mode) => {
    const before = [...ui.list];
    expect(ui.handlers[mode]).toBe(ui.handlers[mode]);
    return ui.list.find((object) => !before.includes(object))!;
  });
  const places = [ui.getMessageHandler().bg, command!, party!].map((object) => ui.getIndex(object));
  expect(places).toEqual(places.toSorted((a, b) => a - b));
});
