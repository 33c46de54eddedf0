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
