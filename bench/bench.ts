import { once } from "node:events";
import { rm } from "node:fs/promises";
import { fileURLToPath } from "node:url";
import { isMainThread, parentPort, Worker } from "node:worker_threads";
import { type Browser, chromium } from "playwright-core";
import { build, preview } from "vite";
import { findChromium } from "../scripts/chromium";
import { type PageServer, startPageServer } from "../scripts/page-server";
import type { HeadlessFigures } from "./headless";
import { Visit } from "./visit";

// Measures the game beside the bare engine, in one run on one machine: npm run bench

const VISITS = 5;
const TITLE = `#touchControls[data-ui-mode="TITLE"]`;
const BATTLE = `#touchControls[data-ui-mode="COMMAND"]`;

if (isMainThread) {
  await measure();
} else {
  // The engine looks for a browser as soon as it loads.
  await import("../tests/headless/dom");
  const { measureHeadless } = await import("./headless");
  parentPort!.postMessage(await measureHeadless());
}

async function measure(): Promise<void> {
  console.log(`${"".padEnd(34)}${["game", "bare engine", "ratio"].map((title) => title.padStart(14)).join("")}`);
  const worker = new Worker(fileURLToPath(import.meta.url));
  const [figures] = (await once(worker, "message")) as [HeadlessFigures];
  await worker.terminate();
  figures.forEach((figure) => report(...figure));

  const executablePath = findChromium();
  if (!executablePath) {
    console.log("No Chromium here: the page is not measured.");
    return;
  }
  const browser = await chromium.launch({ executablePath });
  const game = await startPageServer();
  const bare = await serveBarePage();
  try {
    await measurePages(browser, game, bare);
  } finally {
    await browser.close();
    await game.stop();
    await bare.stop();
  }
}

async function measurePages(browser: Browser, game: PageServer, bare: { address: string }): Promise<void> {
  // The first visit is not measured: it makes the player's account, and the files that are made on demand.
  const first = await Visit.start(browser, game.address);
  await first.pressUntil(TITLE);
  const player = await first.page.context().storageState();
  await first.end();

  const ready: number[] = [];
  const bareReady: number[] = [];
  for (let i = 1; ; i++) {
    const sprite = await Visit.start(browser, bare.address);
    bareReady.push(await sprite.timeUntil("[data-ready]"));
    const title = await Visit.start(browser, game.address, player);
    ready.push(await title.timeUntil(TITLE));
    if (i === VISITS) {
      report("Until the first screen answers, ms", middle(ready), middle(bareReady));
      report("Download until then, KB", title.download / 1000, sprite.download / 1000);
      const bareFrame = await sprite.scriptPerFrame();
      await sprite.end();
      report("Script a frame, title, ms", await title.scriptPerFrame(), bareFrame);
      await title.pressUntil(BATTLE);
      report("Download until the first battle, KB", title.download / 1000, sprite.download / 1000);
      report("Script a frame, battle, ms", await title.scriptPerFrame(), bareFrame);
      return;
    }
    await sprite.end();
    await title.end();
  }
}

async function serveBarePage(): Promise<{ address: string; stop: () => Promise<void> }> {
  const root = fileURLToPath(new URL("../bench/bare/", `file://${process.cwd()}/scripts/`));
  const outDir = `${process.cwd()}/.cache/bare-${process.pid}`;
  await build({ root, configFile: false, logLevel: "warn", build: { outDir, chunkSizeWarningLimit: 4000 } });
  const server = await preview({ root, configFile: false, build: { outDir }, preview: { port: 0 } });
  return {
    address: server.resolvedUrls!.local[0]!,
    async stop() {
      await server.close();
      await rm(outDir, { recursive: true });
    },
  };
}

function middle(values: number[]): number {
  return values.toSorted((a, b) => a - b)[values.length >> 1]!;
}

function report(what: string, game = NaN, bare = NaN): void {
  const figures = [game, bare].map((value) => (value >= 100 ? value.toFixed(0) : value.toPrecision(2)));
  const columns = [...figures, (game / bare).toFixed(2)].map((text) => (text === "NaN" ? "-" : text).padStart(14));
  console.log(`${what.padEnd(34)}${columns.join("")}`);
}
