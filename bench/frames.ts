import { PROBE_PAGE } from "./hosts";
import { report } from "./report";
import { BARE_READY, newPlayer, type Pages, showing, Visit } from "./visit";

const SECONDS_WATCHED = 5;

interface FrameCost {
  scriptMs: number;
  perSecond: number;
  drawCalls: number;
  /** Of the process that draws: without a graphics card, what decides the frame rate. */
  drawingMs: number;
}

export async function measureFrames(pages: Pages): Promise<void> {
  const { browser, game, bare } = pages;
  const player = await newPlayer(pages);
  const sprite = await Visit.start(browser, bare.address, BARE_READY);
  await sprite.arrival();
  const least = await watchFrames(sprite);
  await sprite.end();

  const visit = await Visit.start(browser, `${game.address}${PROBE_PAGE}`, showing("TITLE"), player);
  const { page } = visit;
  const tell = async (what: string): Promise<void> => {
    const cost = await watchFrames(visit);
    report(`${what}: script a frame, ms`, cost.scriptMs, least.scriptMs);
    report(`${what}: drawing a frame, ms`, cost.drawingMs, least.drawingMs);
    report(`${what}: frames a second`, cost.perSecond, least.perSecond);
    report(`${what}: draw calls`, cost.drawCalls, least.drawCalls);
  };
  await visit.arrival();
  // The invitation to follow would lie over every frame as a layer of the page's own.
  await page.click("#splash-later-btn");
  await page.waitForTimeout(1000);
  await tell("Title");
  await page.evaluate(() => window.probe.stageDoubleBattle());
  await tell("Four creatures");
  for (const [menu, ms] of await page.evaluate(() => window.probe.timeMenus())) {
    report(`Opening ${menu} for the first time, ms`, ms);
  }
  await page.evaluate(() => window.probe.addWeatherAndEffect());
  await tell("With rain and inversion");
  await visit.end();
}

async function watchFrames(visit: Visit): Promise<FrameCost> {
  const system = await visit.page.context().browser()!.newBrowserCDPSession();
  const readSeconds = async (): Promise<[script: number, drawing: number]> => {
    const { processInfo } = await system.send("SystemInfo.getProcessInfo");
    return [await visit.metric("ScriptDuration"), processInfo.find(({ type }) => type === "GPU")?.cpuTime ?? NaN];
  };
  // What is drawn for the first time has its shaders made.
  await visit.page.evaluate(countFrames, 1);
  const before = await readSeconds();
  const { frames, seconds, drawCalls } = await visit.page.evaluate(countFrames, SECONDS_WATCHED);
  const [scriptMs, drawingMs] = (await readSeconds()).map((spent, i) => ((spent - before[i]) * 1000) / frames);
  await system.detach();
  return { scriptMs, drawingMs, perSecond: frames / seconds, drawCalls: drawCalls / frames };
}

/** Runs in the page. */
async function countFrames(wanted: number): Promise<{ frames: number; seconds: number; drawCalls: number }> {
  const gl = WebGLRenderingContext.prototype;
  const { drawArrays, drawElements } = gl;
  let drawCalls = 0;
  for (const draw of [drawArrays, drawElements]) {
    Reflect.set(gl, draw.name, function (this: WebGLRenderingContext, ...args: unknown[]) {
      drawCalls++;
      Reflect.apply(draw, this, args);
    });
  }
  await new Promise(requestAnimationFrame);
  drawCalls = 0;
  const from = performance.now();
  let frames = 0;
  for (; performance.now() - from < wanted * 1000; frames++) {
    await new Promise(requestAnimationFrame);
  }
  Object.assign(gl, { drawArrays, drawElements });
  return { frames, seconds: (performance.now() - from) / 1000, drawCalls };
}
