import type { Browser, BrowserContextOptions, CDPSession, Page } from "playwright-core";

const SECONDS_WATCHED = 3;

/** One load of a page in a browser without a cache, and what it cost. */
export class Visit {
  readonly page: Page;
  readonly #devtools: CDPSession;
  #download = 0;

  private constructor(page: Page, devtools: CDPSession) {
    this.page = page;
    this.#devtools = devtools;
    devtools.on("Network.loadingFinished", ({ encodedDataLength }) => (this.#download += encodedDataLength));
  }

  static async start(
    browser: Browser,
    address: string,
    storage?: BrowserContextOptions["storageState"],
  ): Promise<Visit> {
    const context = await browser.newContext({ viewport: { width: 1920, height: 1080 }, storageState: storage });
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    await devtools.send("Network.enable");
    await devtools.send("Performance.enable");
    const visit = new Visit(page, devtools);
    await page.goto(address, { waitUntil: "commit" });
    return visit;
  }

  /** Milliseconds from the start of the navigation until the page has such an element. */
  async timeUntil(selector: string): Promise<number> {
    const find = (wanted: string): number | false => document.querySelector(wanted) !== null && performance.now();
    const found = await this.page.waitForFunction(find, selector, { polling: "raf", timeout: 60_000 });
    return (await found.jsonValue()) as number;
  }

  /** Presses the button that accepts whatever is offered, until the page has such an element. */
  async pressUntil(selector: string): Promise<void> {
    const patience = performance.now() + 90_000;
    while ((await this.page.locator(selector).count()) === 0) {
      if (performance.now() > patience) {
        throw new Error(`${selector} never came`);
      }
      await this.page.keyboard.press("Space", { delay: 50 });
      await this.page.waitForTimeout(200);
    }
  }

  /** Bytes received so far, as they were sent. */
  get download(): number {
    return this.#download;
  }

  /** Milliseconds of script for each frame, over the next seconds. */
  async scriptPerFrame(): Promise<number> {
    const before = await this.#scriptSeconds();
    const frames = await this.page.evaluate(async (seconds) => {
      let count = 0;
      for (const from = performance.now(); performance.now() - from < seconds * 1000; count++) {
        await new Promise(requestAnimationFrame);
      }
      return count;
    }, SECONDS_WATCHED);
    return ((await this.#scriptSeconds()) - before) * (1000 / frames);
  }

  async end(): Promise<void> {
    await this.page.context().close();
  }

  async #scriptSeconds(): Promise<number> {
    const { metrics } = await this.#devtools.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "ScriptDuration")!.value;
  }
}
