import { expect, test } from "vitest";
import { UiMode } from "../../src/core/enums/ui-mode";
import { useStandingUi } from "./standing-ui";

const screen = useStandingUi();

test("a line whose last word does not fit leaves the next line whole", async () => {
  await screen.ui.setMode(UiMode.MESSAGE);
  screen.ui.showText("Acorsair beat Classic for the first time!\nYou received an egg!", 0);
  const { message } = screen.ui.getMessageHandler() as unknown as { message: { text: string } };
  expect(message.text.split("\n").at(-1)).toBe("You received an egg!");
});
