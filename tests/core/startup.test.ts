import { readFileSync } from "node:fs";
import { expect, onTestFinished, test, vi } from "vitest";
import { boot } from "../../src/core/startup/boot";
import { restartOnFirstStart } from "../../src/core/startup/first-start";
import { bareShell, type Shell } from "../../src/core/startup/shell";
import { startGame } from "../../src/core/startup/start-game";
import { timers } from "../headless/timers";

test("after new program files were installed, the old ones start nothing more", async () => {
  let started = false;
  const shell: Shell = { ...bareShell, handleIncomingPkgFile: async () => true };
  await boot(shell, async () => {
    started = true;
    return {};
  });
  expect(started).toBe(false);
});

test.each([
  [["de-AT", "en"], null, "de"],
  [["tlh", "pt"], null, "pt-BR"],
  [["tlh"], null, "en"],
  [["en"], "zh-TW", "zh-TW"],
])(
  "a browser that can't draw says so: one set to %s, with %s chosen in the game, in %s",
  async (languages, chosen, own) => {
    const page = { replaceChildren: vi.fn<(text: string) => void>() };
    vi.spyOn(document, "getElementById").mockReturnValue(page as never);
    vi.spyOn(localStorage, "getItem").mockReturnValue(chosen);
    vi.stubGlobal("navigator", { languages });
    onTestFinished(() => {
      vi.restoreAllMocks();
      vi.unstubAllGlobals();
    });
    // No text can be fetched here, and no canvas has a drawing context.
    vi.stubGlobal("fetch", () => new Promise(() => {}));
    await startGame(bareShell, () => Promise.reject(new Error("Nothing can show it")), Promise.resolve(undefined));
    const { noWebgl } = JSON.parse(readFileSync(`locales/${own}/page.json`, "utf8")) as { noWebgl: string };
    expect(page.replaceChildren).toHaveBeenCalledExactlyOnceWith(noWebgl);
  },
);

test("the file of a publisher's settings lists each that the program reads", () => {
  const namesIn = (file: string): string[] => [...new Set(readFileSync(file, "utf8").match(/VITE_\w+/g))].toSorted();
  expect(namesIn(".env")).toEqual(namesIn("src/core/build-options.ts"));
});

test("only the app's very first start is followed by another", async () => {
  timers.install();
  const files = new Set<string>();
  let restarts = 0;
  const shell: Shell = {
    ...bareShell,
    fileExists: async (path) => files.has(path),
    writeFile: async (path) => void files.add(path),
    restartApp: async () => {
      restarts++;
    },
  };
  await restartOnFirstStart(shell);
  await restartOnFirstStart(shell);
  timers.advance(2000);
  expect(restarts).toBe(1);
  timers.clear();
});
