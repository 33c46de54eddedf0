import { middle, report } from "./report";
import { type Arrival, BARE_READY, newPlayer, type Pages, showing, Visit } from "./visit";

const VISITS = 7;

export async function measureLoading(pages: Pages): Promise<void> {
  await measureTitle(pages);
  await measureFirstBattle(pages, "en");
  await measureFirstBattle(pages, "zh-CN");
}

/** All that has come by then counts, also what nobody waited for. */
async function measureFirstBattle({ browser, game }: Pages, language: string): Promise<void> {
  await game.forgetVisitor();
  const visit = await Visit.start(browser, game.address, showing("COMMAND"), undefined, language);
  await visit.pressUntilArrival();
  report(`Download until a first battle, ${language}, KB`, (await visit.arrival()).bytes / 1000);
  await visit.end();
}

/** For somebody who has an account, and nothing in his browser's cache. */
async function measureTitle(pages: Pages): Promise<void> {
  const { browser, game, bare } = pages;
  const player = await newPlayer(pages);
  const load = async (address: string, awaited: string): Promise<Arrival & { tablesMs: number }> => {
    const visit = await Visit.start(browser, address, awaited, player);
    const arrival = await visit.arrival();
    const tablesMs = await visit.page.evaluate(() => performance.getEntriesByName("tables")[0]?.duration);
    await visit.end();
    return { ...arrival, tablesMs };
  };
  const visits: Record<"title" | "sprite", Awaited<ReturnType<typeof load>>>[] = [];
  for (let i = 0; i < VISITS; i++) {
    visits.push({ sprite: await load(bare.address, BARE_READY), title: await load(game.address, showing("TITLE")) });
  }
  const both = (figure: (arrival: Arrival) => number): number[] =>
    (["title", "sprite"] as const).map((page) => middle(visits.map((visit) => figure(visit[page]))));
  report("Until the title answers, ms", ...both(({ ms }) => ms));
  report("Download until then, KB", ...both(({ bytes }) => bytes / 1000));
  report("Building the tables, ms", middle(visits.map(({ title }) => title.tablesMs)));
}
