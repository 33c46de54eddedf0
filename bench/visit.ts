import type { Browser, BrowserContextOptions, CDPSession, Page } from "playwright-core";
import type { GameHost, Host } from "./hosts";

export interface Pages {
  browser: Browser;
  game: GameHost;
  bare: Host;
}

/** What a browser keeps of somebody who has been there before. */
type Player = BrowserContextOptions["storageState"];

export const BARE_READY = "[data-ready]";

export const showing = (mode: string): string => `#touchControls[data-ui-mode="${mode}"]`;

const PATIENCE_MS = 240_000;
/** A new window loads hundreds of files of the browser's own. A player's is open already. */
const SETTLING_MS = 2000;

/** One load of a page in a browser without a cache, and what it cost. */
export class Visit {
  readonly page: Page;
  readonly devtools: CDPSession;

  private constructor(page: Page, devtools: CDPSession) {
    this.page = page;
    this.devtools = devtools;
    page.on("pageerror", (error) => console.error(error.stack));
    page.on("console", (message) => message.type() === "error" && console.error(message.text()));
  }

  /** `awaited` is the element whose coming `arrival` tells. */
  static async start(
    browser: Browser,
    address: string,
    awaited: string,
    player?: Player,
    locale = "en",
  ): Promise<Visit> {
    const context = await browser.newContext({ viewport: { width: 1920, height: 1080 }, storageState: player, locale });
    const page = await context.newPage();
    await page.addInitScript(noteArrival, awaited);
    const devtools = await context.newCDPSession(page);
    await devtools.send("Performance.enable", { timeDomain: "threadTicks" });
    const visit = new Visit(page, devtools);
    await page.waitForTimeout(SETTLING_MS);
    await page.goto(address, { waitUntil: "commit" });
    return visit;
  }

  /** From the start of the navigation: the milliseconds until the awaited element was drawn, and the bytes come by then. */
  arrival(): Promise<Arrival> {
    return this.page.evaluate(() => window.arrival);
  }

  /**
   * Accepts whatever is offered until the awaited element has come, but never changes who leads a battle. The last press may
   * have led on from it already.
   */
  async pressUntilArrival(): Promise<void> {
    const patience = performance.now() + PATIENCE_MS;
    while (!(await this.#hasArrived())) {
      if (performance.now() > patience) {
        throw new Error("What was awaited never came");
      }
      const isAskedToSwitch = await this.page.evaluate(() =>
        ["CheckSwitchPhase", "SwitchPhase"].includes(
          window.__qorinGame?.scene.keys.battle?.currentPhase?.phaseName ?? "",
        ),
      );
      await this.page.keyboard.press(isAskedToSwitch ? "KeyX" : "Space", { delay: 50 });
      await this.page.waitForTimeout(200);
    }
  }

  #hasArrived(): Promise<boolean> {
    return this.page.evaluate(() =>
      Promise.race([window.arrival.then(() => true), new Promise<boolean>((resolve) => setTimeout(resolve, 0, false))]),
    );
  }

  async metric(wanted: string): Promise<number> {
    const { metrics } = await this.devtools.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === wanted)!.value;
  }

  async end(): Promise<void> {
    await this.page.context().close();
  }
}

/** Somebody who has come as far as the title, and whose save is the same on his device and with his account. */
export async function newPlayer({ browser, game }: Pages): Promise<Player> {
  await game.forgetVisitor();
  let player: Player;
  // The last press of the first visit may have led on, and something may still be saved when it ends.
  for (let i = 0; i < 2; i++) {
    const visit = await Visit.start(browser, game.address, showing("TITLE"), player);
    await visit.pressUntilArrival();
    await visit.page.waitForTimeout(2500);
    player = await visit.page.context().storageState();
    await visit.end();
  }
  return player;
}

export interface Arrival {
  ms: number;
  bytes: number;
}

/** Runs in the page, before all else. */
function noteArrival(selector: string): void {
  performance.setResourceTimingBufferSize(10_000);
  window.arrival = new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector(selector)) {
        return;
      }
      observer.disconnect();
      const files = [...performance.getEntriesByType("navigation"), ...performance.getEntriesByType("resource")];
      const bytes = (files as PerformanceResourceTiming[]).reduce((sum, file) => sum + file.transferSize, 0);
      // A frame is paid for when the next one begins. The bare page has drawn its own; the game has only asked for it.
      const tell = (): void => resolve({ ms: performance.now(), bytes });
      requestAnimationFrame(document.body.dataset.ready ? tell : () => requestAnimationFrame(tell));
    });
    observer.observe(document, { subtree: true, attributeFilter: ["data-ui-mode", "data-ready"] });
  });
}

declare global {
  interface Window {
    arrival: Promise<Arrival>;
    __qorinGame?: { scene: { keys: { battle?: { currentPhase?: { phaseName: string } } } } };
  }
}
