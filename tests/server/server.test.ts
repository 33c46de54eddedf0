import crypto, { randomUUID } from "node:crypto";
import { once } from "node:events";
import { mkdir, mkdtemp, readdir, readFile, rename, rm, truncate, utimes, writeFile } from "node:fs/promises";
import { createServer, request, type Server } from "node:http";
import { syncBuiltinESMExports } from "node:module";
import type { AddressInfo } from "node:net";
import { tmpdir } from "node:os";
import { basename, join } from "node:path";
import { buffer } from "node:stream/consumers";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { LocalServer } from "../../server/server";
import { GameModes } from "../../src/core/enums/run";

const provider = { clientId: "game", clientSecret: "secret", tokenAddress: "", userAddress: "", idField: "id" };
const providers = { discord: provider, google: { ...provider, clientSecret: undefined } };

let folder: string;
let http: Server;
let address: string;
let server: LocalServer;

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), "vantrel-"));
  // Most of these sign somebody in, and a real hash takes longer than all else that they do.
  server = new LocalServer(folder, providers, 16);
  http = createServer((message, response) => {
    if (message.url!.startsWith("/provider/")) {
      // Knows everybody by the code they bring.
      response.end(JSON.stringify({ access_token: "token", id: "user 7" }));
      return;
    }
    void (message.url === "/"
      ? server.greet(message, response, () => response.end("page"))
      : server.handle(message, response));
  });
  // On a busy machine a page may rest so long between two requests that the connection would just then be closed.
  http.keepAliveTimeout = 0;
  await new Promise<void>((resolve) => http.listen(0, "127.0.0.1", resolve));
  address = `http://127.0.0.1:${(http.address() as AddressInfo).port}`;
  Object.assign(providers.discord, {
    tokenAddress: `${address}/provider/token`,
    userAddress: `${address}/provider/user`,
  });
});

afterEach(async () => {
  vi.restoreAllMocks();
  syncBuiltinESMExports();
  http.closeAllConnections();
  http.close();
  await rm(folder, { recursive: true });
});

interface Asked {
  method?: string;
  body?: string;
  headers?: Record<string, string>;
}

interface Reply {
  status: number;
  text: string;
}

/** An open page of the game, signed in or not. */
class Page {
  token = "";

  constructor(readonly client = "page") {}

  async get(path: string): Promise<string> {
    return (await this.ask(path)).text;
  }

  async ask(path: string, init: Asked = {}): Promise<Reply> {
    const joined = `${address}${path}${path.includes("?") ? "&" : "?"}clientSessionId=${this.client}`;
    const response = await fetch(joined, { ...init, headers: { Authorization: this.token, ...init.headers } });
    return { status: response.status, text: await response.text() };
  }

  async post(path: string, body: unknown): Promise<string> {
    return (await this.ask(path, { method: "POST", body: typeof body === "string" ? body : JSON.stringify(body) }))
      .text;
  }

  async form(path: string, fields: Record<string, string>): Promise<string> {
    const headers = { "Content-Type": "application/x-www-form-urlencoded" };
    return (await this.ask(path, { method: "POST", body: new URLSearchParams(fields).toString(), headers })).text;
  }

  async signIn(username: string, password = "secret words"): Promise<this> {
    this.token = JSON.parse(await this.form("/account/login", { username, password })).token;
    return this;
  }

  static async ofNewPlayer(username = "Ebbin"): Promise<Page> {
    const page = new Page();
    await page.form("/account/register", { username, password: "secret words" });
    return page.signIn(username);
  }
}

/** Opens the page: the token of the session that comes with it, if any does. */
const visit = async (cookie = ""): Promise<string | undefined> => {
  const response = await fetch(`${address}/`, { headers: { Cookie: cookie } });
  return /^vantrel_sessionId=([\w-]{43});/.exec(response.headers.get("set-cookie") ?? "")?.[1];
};

const firstFile = async (kind: string): Promise<string> => {
  const names = await readdir(join(folder, kind));
  return join(
    folder,
    kind,
    names.find((name) => name.endsWith(".json"))!,
  );
};

test("a player registers, signs in, saves a run and finds it again", async () => {
  const first = await Page.ofNewPlayer();
  expect(await first.get("/savedata/system/get")).toMatch(/^sql: no rows in result set/);
  const session = { timestamp: 5, seed: "a" };
  expect(
    await first.post("/savedata/updateall", {
      system: { trainerId: 1, gameStats: { battles: 7 } },
      session,
      sessionSlotId: 3,
      clientSessionId: first.client,
    }),
  ).toBe("");
  expect(await first.post("/savedata/session/update?slot=0", { timestamp: 4 })).toBe("");

  const later = await new Page("later").signIn("EBBIN");
  expect(JSON.parse(await later.get("/account/info"))).toEqual({
    username: "Ebbin",
    lastSessionSlot: 3,
    discordId: "",
    googleId: "",
    hasAdminRole: false,
  });
  expect(JSON.parse(await later.get("/savedata/system/get"))).toMatchObject({ trainerId: 1 });
  expect(JSON.parse(await later.get("/savedata/session/get?slot=3"))).toEqual(session);
  expect(JSON.parse(await later.get("/game/titlestats"))).toMatchObject({ battleCount: 7 });
  expect(await later.get("/savedata/session/delete?slot=3")).toBe("");
  expect(await later.get("/savedata/session/get?slot=3")).toBe("");
  expect(JSON.parse(await later.get("/account/info")).lastSessionSlot).toBe(0);
});

test("a long answer is sent compressed to whoever can read it so", async () => {
  const page = await Page.ofNewPlayer();
  const save = JSON.stringify({ text: "é".repeat(10_000) });
  await page.post("/savedata/system/update", save);
  const ask = async (path: string, encodings: string): Promise<[encoding: string | undefined, size: number]> => {
    const headers = { Authorization: page.token, "Accept-Encoding": encodings };
    const [reply] = await once(request(`${address}${path}?clientSessionId=page`, { headers }).end(), "response");
    return [reply.headers["content-encoding"], (await buffer(reply)).length];
  };
  expect(await page.get("/savedata/system/get")).toBe(save);
  expect(await ask("/savedata/system/get", "gzip, br")).toEqual(["gzip", expect.toSatisfy((size) => size < 1000)]);
  expect(await ask("/savedata/system/get", "identity")).toEqual([undefined, Buffer.byteLength(save)]);
  expect(await ask("/account/info", "gzip")).toEqual([undefined, expect.any(Number)]);
});

test("a name is taken or refused, and never becomes a path", async () => {
  const page = await Page.ofNewPlayer();
  for (const [username, password, answer] of [
    ["../../escaped", "long enough", /: invalid username/],
    ["a/b", "long enough", /: invalid username/],
    ["a\0b", "long enough", /: invalid username/],
    ["Ebbin_damaged", "long enough", /: invalid username/],
    ["bak", "long enough", /: invalid username/],
    ["damaged2", "long enough", /: invalid username/],
    ["x".repeat(17), "long enough", /: invalid username/],
    ["", "long enough", /: invalid username/],
    ["Wimble", "short", /: invalid password/],
    ["ebbin", "long enough", /: failed to add account record/],
    ["constructor", "long enough", /: $/],
    ["小明", "long enough", /: $/],
  ] as const) {
    expect(`${username}: ${await page.form("/account/register", { username, password })}`).toMatch(answer);
  }
  expect((await readdir(join(folder, "accounts"))).every((name) => /^[0-9a-f]{40}\.json/.test(name))).toBe(true);
});

test("only the right password signs in, and the files hold neither it nor a token", async () => {
  server = new LocalServer(folder, providers);
  const page = await Page.ofNewPlayer();
  const stranger = new Page();
  const wrong = await stranger.form("/account/login", { username: "Ebbin", password: "secret word" });
  expect(wrong).toMatch(/^password doesn't match/);
  expect(await stranger.form("/account/login", { username: "Ebbin" })).toMatch(/^password doesn't match/);
  expect(await stranger.form("/account/login", { username: "Nobody" })).toMatch(/^account doesn't exist/);
  expect((await stranger.ask("/account/info")).status).toBe(400);
  stranger.token = "x".repeat(43);
  expect((await stranger.ask("/account/info")).status).toBe(401);

  for (const name of await readdir(folder, { recursive: true })) {
    const text = name.endsWith(".json") ? name + (await readFile(join(folder, name), "utf8")) : "";
    expect(text).not.toContain("secret words");
    expect(text).not.toContain(page.token);
  }
  await page.get("/account/logout");
  expect((await page.ask("/account/info")).status).toBe(401);
  expect(await visit()).toBeUndefined();
});

/** From now on passwords are checked when the answer is called, and not before. */
function holdChecks(): () => void {
  const { scrypt } = crypto;
  const held: (() => void)[] = [];
  const spy = vi.spyOn(crypto, "scrypt").mockImplementation((...check) => void held.push(() => scrypt(...check)));
  syncBuiltinESMExports();
  return () => {
    spy.mockImplementation(scrypt);
    held.forEach((check) => check());
  };
}

/** A busy machine takes its time to come to the first check. */
const untilHeld = (): Promise<void> => vi.waitFor(() => expect(crypto.scrypt).toHaveBeenCalled(), 20_000);

test("while somebody guesses at a password all others save and sign in, and too many guesses are turned away", async () => {
  const page = await Page.ofNewPlayer();
  await Page.ofNewPlayer("Wimble");
  const checkAll = holdChecks();
  const guess = async (password: string): Promise<number> => {
    const body = `username=Wimble&password=${password}`;
    return (await new Page().ask("/account/login", { method: "POST", body })).status;
  };
  const same = Array.from({ length: 100 }, () => guess("same"));
  await untilHeld();
  const others = Array.from({ length: 100 }, (_, i) => guess(`other${i}`));
  expect(await Promise.race(others)).toBe(503);
  expect(await page.post("/savedata/system/update", { wave: 1 })).toBe("");
  const later = new Page("later").signIn("Ebbin");
  checkAll();
  expect(JSON.parse(await (await later).get("/savedata/system/get"))).toEqual({ wave: 1 });
  expect(new Set(await Promise.all(same))).toEqual(new Set([401]));
  expect(new Set(await Promise.all(others))).toEqual(new Set([401, 503]));
});

test.each(["changed", "deleted"])(
  "a password opens nothing when its account is %s while it is checked",
  async (change) => {
    await Page.ofNewPlayer();
    const file = await firstFile("accounts");
    const account = JSON.parse(await readFile(file, "utf8"));
    const checkAll = holdChecks();
    const login = new Page().form("/account/login", { username: "Ebbin", password: "secret words" });
    await untilHeld();
    await (change === "deleted" ? rm(file) : writeFile(file, JSON.stringify({ ...account, password: undefined })));
    checkAll();
    expect(await login).toMatch(change === "deleted" ? /^account doesn't exist/ : /^password doesn't match/);
  },
);

test("whoever only looks disturbs nobody, and may play on from what is saved until somebody else has", async () => {
  const desk = await Page.ofNewPlayer();
  await desk.get("/savedata/system/get");
  await desk.post("/savedata/system/update", { wave: 1 });
  const phone = await new Page("phone").signIn("Ebbin");
  await phone.get("/savedata/system/get");
  expect(await desk.post("/savedata/system/update", { wave: 1.5 })).toBe("");
  expect(await phone.post("/savedata/system/update", { wave: 2 })).toMatch(/^session out of date/);
  await phone.get("/savedata/system/get");
  expect(JSON.parse(await desk.get("/savedata/system/verify?plays=true"))).toEqual({ valid: true });
  await phone.post("/savedata/system/update", { wave: 2 });

  expect(await desk.post("/savedata/system/update", { wave: 1 })).toMatch(/^session out of date/);
  expect(await desk.post("/savedata/session/update?slot=0", {})).toMatch(/^session out of date/);
  expect(JSON.parse(await desk.post("/savedata/session/clear?slot=0", {})).error).toMatch(/^session out of date/);
  expect(JSON.parse(await desk.get("/savedata/system/verify"))).toEqual({ valid: false, systemData: { wave: 2 } });
  expect(await desk.post("/savedata/system/update", { wave: 1 })).toMatch(/^session out of date/);
  await desk.get("/savedata/system/get");
  expect(JSON.parse(await desk.get("/savedata/system/verify"))).toEqual({ valid: true });
  expect(await desk.post("/savedata/system/update", { wave: 3 })).toBe("");
  expect(await phone.post("/savedata/system/update", { wave: 2 })).toMatch(/^session out of date/);
});

test("word of a run's end that comes late leaves a later run in the slot", async () => {
  const page = await Page.ofNewPlayer();
  await page.post("/savedata/session/update?slot=0", { timestamp: 20 });
  await page.post("/savedata/session/clear?slot=0", { timestamp: 10 });
  expect(JSON.parse(await page.get("/savedata/session/get?slot=0"))).toEqual({ timestamp: 20 });
  await page.post("/savedata/session/clear?slot=0", { timestamp: 20 });
  expect(await page.get("/savedata/session/get?slot=0")).toBe("");
});

test("a daily run's victory counts once, and is confirmed to whoever asks again before the run is put away", async () => {
  const page = await Page.ofNewPlayer();
  const play = (): Promise<string> =>
    page.post("/savedata/session/update?slot=0", { timestamp: 20, gameMode: GameModes.DAILY, seed: "a" });
  const win = (): Promise<string> => page.get("/savedata/session/newclear?slot=0&isVictory=true");
  await play();
  expect([await win(), await win()]).toEqual(["true", "true"]);
  await page.post("/savedata/session/clear?slot=0", { timestamp: 20 });
  await play();
  expect(await win()).toBe("false");
});

test("a damaged file is kept aside and the save before it counts", async () => {
  const page = await Page.ofNewPlayer();
  await page.post("/savedata/system/update", { wave: 1 });
  await page.post("/savedata/system/update", { wave: 2 });
  const file = await firstFile("saves");
  await truncate(file, 20);
  expect(JSON.parse(await page.get("/savedata/system/get"))).toEqual({ wave: 1 });
  expect((await readdir(join(folder, "saves"))).filter((name) => name.includes("damaged"))).toHaveLength(1);

  // With no good copy left, nothing is written over what somebody may still mend.
  await writeFile(file, "{");
  await writeFile(`${file}.before`, "");
  expect((await page.ask("/savedata/system/get")).status).toBe(500);
  expect(await page.post("/savedata/system/update", { wave: 3 })).not.toBe("");
  expect(await readFile(file, "utf8")).toBe("{");
});

test.each(["", "{", "null", "{}"])(
  "a session file that holds %j is no session, and nobody is locked out",
  async (text) => {
    const page = await Page.ofNewPlayer();
    const sessions = join(folder, "sessions");
    for (const file of [
      ...(await readdir(sessions)).map((name) => join(sessions, name)),
      join(folder, "visitor.json"),
    ]) {
      await writeFile(file, text);
      await rm(`${file}.before`, { force: true });
    }
    expect((await page.ask("/account/info")).status).toBe(401);
    expect((await fetch(`${address}/`)).status).toBe(200);
    await page.signIn("Ebbin");
    expect((await page.ask("/account/info")).status).toBe(200);
  },
);

test("a save is handed out when nothing can be written", async () => {
  const desk = await Page.ofNewPlayer();
  const phone = await new Page("phone").signIn("Ebbin");
  await desk.post("/savedata/system/update", { wave: 1 });
  await desk.post("/savedata/system/update", { wave: 2 });
  const file = await firstFile("saves");
  // A folder in the way of the copy that is kept with each write stands for a full disk.
  const before = `${file}.before`;
  await rename(before, `${file}.earlier`);
  await mkdir(before);
  expect(JSON.parse(await phone.get("/savedata/system/get"))).toEqual({ wave: 2 });
  expect(JSON.parse(await phone.get("/savedata/system/verify?plays=true"))).toEqual({ valid: true });
  expect(await desk.post("/savedata/system/update", { wave: 3 })).toMatch(/^session out of date/);
  await rm(before, { recursive: true });
  expect(await phone.post("/savedata/system/update", { wave: 4 })).toBe("");
});

test("a player can sign in and out when nothing can be written", async () => {
  await Page.ofNewPlayer();
  for (const file of [await firstFile("accounts"), join(folder, "visitor.json")]) {
    await rm(`${file}.before`, { force: true });
    await mkdir(`${file}.before`);
  }
  await rm(join(folder, "sessions"), { recursive: true });
  await writeFile(join(folder, "sessions"), "");
  const page = await new Page().signIn("Ebbin");
  expect(JSON.parse(await page.get("/account/info")).username).toBe("Ebbin");
  await page.get("/account/logout");
  expect((await page.ask("/account/info")).status).toBe(401);
  expect(await visit()).toBeUndefined();
});

test("what a killed server has written halfway is gone after the next start", async () => {
  const page = await Page.ofNewPlayer();
  await page.post("/savedata/system/update", { wave: 1 });
  await page.post("/savedata/system/update", { wave: 2 });
  const kept = (await readdir(join(folder, "saves"))).toSorted();
  await writeFile(`${await firstFile("saves")}.${randomUUID()}`, "{");
  server = new LocalServer(folder, providers);
  expect(JSON.parse(await page.get("/savedata/system/get"))).toEqual({ wave: 2 });
  expect((await readdir(join(folder, "saves"))).toSorted()).toEqual(kept);
});

test("what is no save, or too large, replaces nothing", async () => {
  const page = await Page.ofNewPlayer();
  await page.post("/savedata/system/update", { wave: 1 });
  for (const body of ["", "{", "null", "[]", '"text"']) {
    expect(await page.post("/savedata/system/update", body)).toMatch(/can't be read/);
  }
  const huge = await page.ask("/savedata/system/update", { method: "POST", body: `{"a":"${"x".repeat(2 ** 25)}"}` });
  expect(huge.status).toBe(413);
  expect((await new Page().ask("/account/login", { method: "POST", body: "x".repeat(2 ** 16) })).status).toBe(413);
  const stranger = await new Page().ask("/savedata/system/update", { method: "POST", body: "x".repeat(2 ** 16) });
  expect(stranger).toEqual({ status: 400, text: "not signed in" });
  for (const slot of ["5", "-1", "constructor", "../0", ""]) {
    expect(await page.post(`/savedata/session/update?slot=${slot}`, {})).toMatch(/no such slot/);
  }
  expect(JSON.parse(await page.get("/savedata/system/get"))).toEqual({ wave: 1 });
});

test("who has a name of their own is asked for it when the cookies are gone, and Player still comes in by name", async () => {
  const page = new Page();
  page.token = (await visit())!;
  await page.post("/savedata/system/update", { wave: 1 });
  const { token } = await Page.ofNewPlayer();
  for (const cookie of ["", "vantrel_sessionId=forgotten"]) {
    expect(await visit(cookie)).toBeUndefined();
  }
  expect(JSON.parse(await Object.assign(new Page(), { token }).get("/account/info")).username).toBe("Ebbin");
  expect(JSON.parse(await (await page.signIn("player", "")).get("/savedata/system/get"))).toEqual({ wave: 1 });
  expect(await visit()).toBeUndefined();
});

test("sessions that have run out are dropped when the server starts", async () => {
  const page = await Page.ofNewPlayer();
  const session = await firstFile("sessions");
  const longAgo = Date.now() / 1000 - 91 * 24 * 60 * 60;
  await writeFile(join(folder, "sessions", "old.json"), "{}");
  await utimes(join(folder, "sessions", "old.json"), longAgo, longAgo);
  await page.signIn("Ebbin");
  expect(await readdir(join(folder, "sessions"))).toContain("old.json");
  server = new LocalServer(folder, providers, 16);
  expect((await page.ask("/account/info")).status).toBe(200);
  const left = await readdir(join(folder, "sessions"));
  expect([left.includes("old.json"), left.includes(basename(session))]).toEqual([false, true]);
});

test("a visitor is signed in without a word, but not after signing out", async () => {
  const page = new Page();
  page.token = (await visit())!;
  expect(JSON.parse(await page.get("/account/info")).username).toBe("Player");
  expect(await visit(`other=1; vantrel_sessionId=${page.token}`)).toBeUndefined();

  // With its cookies gone, the browser comes back to the same account.
  await page.post("/savedata/system/update", { wave: 1 });
  page.token = (await visit("vantrel_sessionId=forgotten"))!;
  expect(JSON.parse(await page.get("/savedata/system/get"))).toEqual({ wave: 1 });

  await page.get("/account/logout");
  expect(await visit()).toBeUndefined();
  await page.signIn("Player", "");
  expect(JSON.parse(await page.get("/savedata/system/get"))).toEqual({ wave: 1 });
  expect(await visit()).toBeDefined();
});

test("pages of other sites get nothing", async () => {
  const ask = (headers: Record<string, string>): Promise<number | undefined> =>
    new Promise((resolve, reject) =>
      request(`${address}/account/login`, { method: "POST", headers }, (reply) => resolve(reply.resume().statusCode))
        .on("error", reject)
        .end("username=Nobody"),
    );
  expect(await ask({})).toBe(401);
  expect(await ask({ Host: "evil.example" })).toBe(403);
  expect(await ask({ Origin: "https://evil.example" })).toBe(403);
  expect(await ask({ Origin: "null" })).toBe(403);
});

test("a player links a provider with a code that counts once, and signs in through it from then on", async () => {
  const page = await Page.ofNewPlayer();
  const comeBack = async (query: string): Promise<{ status: number; token?: string }> => {
    const response = await fetch(`${address}/auth/${query}`, { redirect: "manual" });
    return { status: response.status, token: /=([\w-]+);/.exec(response.headers.get("set-cookie") ?? "")?.[1] };
  };
  expect((await comeBack("discord/callback?code=a")).status).toBe(403);
  expect((await comeBack(`discord/callback?code=a&state=${page.token}`)).status).toBe(403);

  const code = await page.post("/auth/linkcode", "");
  expect(await comeBack(`discord/callback?code=a&state=${code}`)).toEqual({ status: 302, token: undefined });
  expect(JSON.parse(await page.get("/account/info")).discordId).toBe("user 7");
  expect((await comeBack(`discord/callback?code=a&state=${code}`)).status).toBe(403);

  const later = new Page();
  later.token = (await comeBack("discord/callback?code=b")).token!;
  expect(JSON.parse(await later.get("/account/info")).username).toBe("Ebbin");
  expect((await comeBack("google/callback?code=b")).status).toBe(501);

  // The same user is linked anew, from another account: one login leads to one account, and the player is told.
  const other = await Page.ofNewPlayer("Bo");
  const linked = await fetch(`${address}/auth/discord/callback?code=c&state=${await other.post("/auth/linkcode", "")}`);
  expect(await linked.text()).toMatch(/opens Bo .*Ebbin still opens by its name/);
  expect(JSON.parse(await later.get("/account/info")).discordId).toBe("");
  later.token = (await comeBack("discord/callback?code=b")).token!;
  expect(JSON.parse(await later.get("/account/info")).username).toBe("Bo");

  await later.post("/auth/discord/logout", "");
  expect((await comeBack("discord/callback?code=b")).status).toBe(403);
});
