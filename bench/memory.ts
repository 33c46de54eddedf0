import { PROBE_PAGE } from "./hosts";
import { newPlayer, type Pages, showing, Visit } from "./visit";

const ROWS = 10;

/** Plays an endless run, or as many as it takes, and prints what the page holds after each tenth of the waves. */
export async function measureMemory(pages: Pages, waves: number): Promise<void> {
  const { browser, game } = pages;
  const player = await newPlayer(pages);
  const visit = await Visit.start(browser, `${game.address}${PROBE_PAGE}`, showing("TITLE"), player);
  await visit.arrival();
  // The tools would keep every logged object.
  await visit.page.evaluate(() => void (console.log = () => {}));
  for (let row = 1; row <= ROWS; row++) {
    const held = await visit.page.evaluate((more) => window.probe.playWaves(more), Math.ceil(waves / ROWS));
    await visit.devtools.send("HeapProfiler.collectGarbage");
    const figures = {
      ...held,
      "page listeners": await visit.metric("JSEventListeners"),
      "heap MB": (await visit.metric("JSHeapUsedSize")) / 1e6,
    };
    const print = (cell: (title: string, value: number) => string): void =>
      console.log(
        Object.entries(figures)
          .map(([title, value]) => cell(title, value).padStart(title.length + 2))
          .join(""),
      );
    if (row === 1) {
      print((title) => title);
    }
    print((_title, value) => value.toFixed(0));
  }
  await visit.end();
}
