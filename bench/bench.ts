import { once } from "node:events";
import { fileURLToPath } from "node:url";
import { parseArgs } from "node:util";
import { isMainThread, parentPort, Worker } from "node:worker_threads";
import { chromium } from "playwright-core";
import { findChromium } from "../scripts/chromium";
import { measureFrames } from "./frames";
import type { HeadlessFigures } from "./headless";
import { hostBarePage, hostGame } from "./hosts";
import { measureLoading } from "./loading";
import { measureMemory } from "./memory";
import { report, reportTitles } from "./report";

// Measures the game beside the bare engine, in one run on one machine: npm run bench
//   headless loading frames   names the measures to take; without a name, these three
//   memory --waves 1000       plays so many waves in the browser, and prints what the page holds on the way
//   --pictures dist           takes pictures and sounds from a finished build instead of making them

if (isMainThread) {
  await measure();
} else {
  // The game tells of every seed and phase.
  console.log = () => {};
  // The engine looks for a browser as soon as it loads.
  await import("../tests/headless/dom");
  const { measureHeadless } = await import("./headless");
  parentPort!.postMessage(await measureHeadless());
}

async function measure(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: { waves: { type: "string", default: "1000" }, pictures: { type: "string" } },
  });
  const wanted = new Set(positionals.length > 0 ? positionals : ["headless", "loading", "frames"]);
  if (!wanted.has("memory") || wanted.size > 1) {
    reportTitles();
  }
  if (wanted.delete("headless")) {
    const worker = new Worker(fileURLToPath(import.meta.url));
    const [figures] = (await once(worker, "message")) as [HeadlessFigures];
    await worker.terminate();
    figures.forEach((figure) => report(...figure));
  }
  if (wanted.size > 0) {
    await measurePages(wanted, Number(values.waves), values.pictures);
  }
}

async function measurePages(wanted: Set<string>, waves: number, pictures?: string): Promise<void> {
  const executablePath = findChromium();
  if (!executablePath) {
    console.log("No Chromium here: the page is not measured.");
    return;
  }
  const game = await hostGame(pictures);
  const bare = await hostBarePage();
  const browser = await chromium.launch({ executablePath });
  try {
    const pages = { browser, game, bare };
    if (wanted.has("loading")) {
      await measureLoading(pages);
    }
    if (wanted.has("frames")) {
      await measureFrames(pages);
    }
    if (wanted.has("memory")) {
      await measureMemory(pages, waves);
    }
  } finally {
    await browser.close();
    await game.stop();
    await bare.stop();
  }
}
