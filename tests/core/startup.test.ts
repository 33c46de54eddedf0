import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { boot } from "../../src/core/startup/boot";
import { restartOnFirstStart } from "../../src/core/startup/first-start";
import { bareShell, type Shell } from "../../src/core/startup/shell";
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
