import { mkdtemp, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, onTestFinished, test, vi } from "vitest";
import { toPng } from "../../art/pixels";
import { makePack } from "../../scripts/packs";
import { findInPacks, openPack, toText } from "../../src/loading/packs";
import { decodePng, readPngSize } from "../../src/loading/png";
import { START_PACK } from "../../src/core/startup/pack-format";

/** Three pixels a row, so that rows of half bytes end in the middle of one. The first colour is clear. */
const picture = (colors: number): Buffer =>
  toPng({
    w: 3,
    h: 2,
    data: Uint8Array.of(0, 1, 2, 2, colors - 1, 0),
    colors: Array.from({ length: colors }, (_, i) => i * 0x010203),
  } as Parameters<typeof toPng>[0]);

test.each([5, 40])("a picture of %i colours is read as it was written", (colors) => {
  const last = colors - 1;
  expect([...decodePng(picture(colors))!]).toEqual(
    [
      [0, 0, 0, 0],
      [1, 2, 3, 255],
      [2, 4, 6, 255],
      [2, 4, 6, 255],
      [last, last * 2, last * 3, 255],
      [0, 0, 0, 0],
    ].flat(),
  );
});

test("the first pack holds what the title shows, and of a later picture its size alone", async () => {
  const folder = await mkdtemp(join(tmpdir(), "vantrel-pack-"));
  onTestFinished(() => rm(folder, { recursive: true }));
  const [png, json] = [join(folder, "png"), join(folder, "json")];
  await writeFile(png, picture(5));
  await writeFile(json, "{}");
  const pack = await makePack(START_PACK, [
    ["images/ui/probe.png", png],
    ["images/egg/probe.png", png],
    ["images/egg/probe.json", json],
  ]);
  await openPack(START_PACK, new Uint8Array(pack).buffer);
  expect(decodePng(findInPacks("images/ui/probe.png?t=hash")!)).toHaveLength(3 * 2 * 4);
  expect(decodePng(findInPacks("images/egg/probe.png")!)).toBeUndefined();
  expect(readPngSize(findInPacks("images/egg/probe.png")!)).toEqual([3, 2]);
  expect(toText(findInPacks("./images/egg/probe.json")!)).toBe("{}");
});

test("a page that a host sends in place of a missing pack is told of, and stops nothing", async () => {
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  onTestFinished(() => warn.mockRestore());
  await openPack(START_PACK, new TextEncoder().encode("<!doctype html><title>Not found</title>").buffer);
  expect(warn).toHaveBeenCalledOnce();
});
