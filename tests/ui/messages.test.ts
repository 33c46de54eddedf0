import { beforeEach, expect, test, vi } from "vitest";
import { Button } from "../../src/core/enums/button";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { breakLines } from "../../src/ui/text/wrap";
import { useStandingUi } from "./standing-ui";

const screen = useStandingUi();
const shown = (): string => screen.ui.getMessageHandler().text.text;

beforeEach(() => screen.ui.setMode(UiMode.MESSAGE));

/** Answers every prompt, and tells what stood in the box at each. */
async function read(text: string): Promise<string[]> {
  const pages: string[] = [];
  let isRead = false;
  screen.ui.showText(text, { callback: () => (isRead = true), prompt: true });
  await screen.game.until(() => {
    if (screen.ui.getMessageHandler().isWaitingForAction) {
      pages.push(shown());
      screen.press(Button.ACTION);
    }
    return isRead;
  });
  return pages;
}

test("a line whose last word does not fit leaves the next line whole", async () => {
  const pages = await read("Acorsair beat Classic for the first time!\nYou received an egg!");
  expect(pages).toEqual(["Acorsair beat Classic for the first\ntime!", "You received an egg!"]);
});

test.each([
  ["words", "word ".repeat(24).trim()],
  ["Chinese", "这是一段很长的话，".repeat(10)],
])("what the box has no room for follows on another page: %s", async (_, text) => {
  const pages = await read(text);
  expect(pages.map((page) => page.split("\n").filter(Boolean).length)).toEqual([2, expect.any(Number)]);
  expect(pages.join("").replace(/\s/g, "")).toBe(text.replace(/\s/g, ""));
});

test.each([
  ["一二三四五六七", ["一二三四五", "六七"]],
  ["一二三四五。六", ["一二三四", "五。六"]],
  ["一二三四（五）", ["一二三四", "（五）"]],
  ["一二三 Mira 四", ["一二三", "Mira", "四"]],
  ["一\n\n二", ["一", "", "二"]],
  ["一二三、四五六", ["一二三、", "四五六"]],
  ["きみの鳥だよ", ["きみの", "鳥だよ"]],
])("%j breaks between letters, at a pause or between words if it can", (text, lines) => {
  expect(breakLines(text, (line) => line.length <= 5)).toEqual(lines);
});

test.each([1, 4, 50])("at speed %i the writing stops exactly at a pause, and ends once", async (speed) => {
  screen.game.scene.gameSpeed = speed;
  const done = vi.fn<() => void>();
  screen.ui.showText("abc@d{600}def", { callback: done });
  await screen.wait(150);
  expect([shown(), done.mock.calls.length]).toEqual(["abc", 0]);
  await screen.wait(11_000);
  expect([shown(), done.mock.calls.length]).toEqual(["abcdef", 1]);
});

test("what looks like a page break or a code in a nickname is shown, also of one who waits on the bench", async () => {
  const { scene } = screen.game;
  const name = "a$@f{9}";
  scene.party = [1, 2].map(() => scene.addPlayerCritter(getCritterSpecies(SpeciesId.HEDLIN)!, 5));
  scene.party[1]!.nickname = btoa(encodeURIComponent(name));
  const pages = await read(`${name} grew!$Well done.`);
  scene.party.splice(0).forEach((critter) => critter.destroy());
  expect(pages).toEqual([`${name} grew!`, "Well done."]);
});

test("a text that another replaces never calls back", async () => {
  const done = vi.fn<() => void>();
  screen.ui.showText("abc@d{60}def", { callback: done });
  screen.ui.showText("other");
  await screen.wait(2000);
  expect([shown(), done.mock.calls.length]).toEqual(["other", 0]);
});

test.each([1, 2])("the arrow stays between the text and the frame when line %i is full", async (lines) => {
  const { text, messageContainer } = screen.ui.getMessageHandler();
  let line = "so it went on ";
  while (text.getWrappedText(`${line}.`).length === 1) {
    line += ".";
  }
  screen.ui.showText(Array.from({ length: lines }, () => line).join("\n"), { delay: 0, prompt: true });
  const arrow = messageContainer.list.find(({ type }) => type === "Sprite") as Phaser.GameObjects.Sprite;
  const [width, pitch, room] = [9 * arrow.scale, 15, 303];
  expect([arrow.x < text.displayWidth, arrow.x + width > room]).toEqual([false, false]);
  expect(Math.floor(arrow.y / pitch)).toBe(lines - 1);
});

test("what a creature did before it evolved is not told once more afterwards", async () => {
  await read("Clepsit learned\nRainmaker!");
  await screen.open(UiMode.EVOLUTION_SCENE);
  expect(shown()).toBe("");
});
