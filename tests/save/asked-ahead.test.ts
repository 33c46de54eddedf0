import { afterEach, expect, test, vi } from "vitest";
import { VantrelApi } from "../../src/save/api/vantrel-api";

afterEach(() => void vi.restoreAllMocks());

test("a save that was asked for ahead is fetched once, and anew when it has grown old or another tab has written", async () => {
  const listen = vi.spyOn(window, "addEventListener");
  let requests = 0;
  vi.spyOn(globalThis, "fetch").mockImplementation(async () => new Response(`{"request":${++requests}}`));
  const { system } = new VantrelApi("", "token").savedata;
  const query = { clientSessionId: "page" };
  system.getAhead(query);
  expect(await system.get(query)).toBe('{"request":1}');
  expect(await system.get(query)).toBe('{"request":2}');
  system.getAhead(query);
  const [, tellOfWrite] = listen.mock.lastCall as unknown as [type: "storage", listener: () => void];
  tellOfWrite();
  expect(await system.get(query)).toBe('{"request":4}');
  system.getAhead(query);
  const later = performance.now() + 60_000;
  vi.spyOn(performance, "now").mockReturnValue(later);
  expect(await system.get(query)).toBe('{"request":6}');
});

test("an answer is for the session that asked for it", async () => {
  vi.spyOn(globalThis, "fetch").mockImplementation(
    async (_path, init) => new Response(new Headers(init?.headers).get("Authorization")),
  );
  const query = { clientSessionId: "page" };
  new VantrelApi("", "first").savedata.system.getAhead(query);
  expect(await new VantrelApi("", "second").savedata.system.get(query)).toBe("second");
});
