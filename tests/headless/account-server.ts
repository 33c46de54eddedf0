/** What a server does that is not well. */
export type Fault = "dead" | "silent" | "stalling" | "late" | { delay: number } | { nonsense: string; status: number };

/** Longer than a save waits, shorter than a request does. */
const LATE_MS = 20_000;

const OUT_OF_DATE = "session out of date: the account was opened elsewhere";

interface Account {
  username: string;
  system?: string;
  sessions: Record<string, string>;
  /** The page that plays. */
  client?: string;
  /** Others that have read what is saved now. */
  readers?: string[];
}

/** The account and save server as an open page knows it, in memory. "Player" is signed in with the token "player". */
export class AccountServer {
  readonly #player: Account = { username: "Player", sessions: {} };
  /** By the token of their session, which is the name in small letters. */
  readonly accounts: Record<string, Account> = { player: this.#player };
  readonly #signedOut = new Set<string>();
  fault: Fault | null = null;
  /** The requests that the fault strikes. */
  faultyPaths = /./;
  /** What was asked for, in order. */
  readonly requests: string[] = [];
  /** Those that the server has dealt with, in order. */
  readonly served: string[] = [];

  /** What the player has there. */
  get system(): string | undefined {
    return this.#player.system;
  }

  set system(text: string | undefined) {
    this.#player.system = text;
  }

  get sessions(): Record<string, string> {
    return this.#player.sessions;
  }

  set sessions(sessions: Record<string, string>) {
    this.#player.sessions = sessions;
  }

  /** Opens a session, and an account to whom has none. */
  signIn(username: string): Account {
    this.#signedOut.delete(username.toLowerCase());
    return (this.accounts[username.toLowerCase()] ??= { username, sessions: {} });
  }

  /** Answers the page's requests from now on; all others go on as before. */
  listen(): void {
    const { fetch } = globalThis;
    globalThis.fetch = (input, init) => {
      const url = new URL(String(input), "http://localhost");
      return /^\/(account|savedata|game)\//.test(url.pathname) ? this.#answer(url, init) : fetch(input, init);
    };
  }

  /** The session ends, wherever that was asked for. */
  signOut(token: string): void {
    this.#signedOut.add(token);
  }

  /** The player goes on with a run on another page, which takes the saves over. */
  playElsewhere(): void {
    Object.assign(this.#player, { client: "another page", readers: [] });
  }

  async #answer({ pathname, searchParams }: URL, init?: RequestInit): Promise<Response> {
    this.requests.push(pathname);
    const fault = this.faultyPaths.test(pathname) ? this.fault : null;
    if (fault === "dead") {
      throw new TypeError("fetch failed");
    }
    if (fault === "silent") {
      return new Promise((_, reject) => {
        init?.signal?.addEventListener("abort", () => reject(new DOMException("Aborted", "AbortError")));
      });
    }
    if (fault === "stalling") {
      const start = (body: ReadableStreamDefaultController): void =>
        init?.signal?.addEventListener("abort", () => body.error(new DOMException("Aborted", "AbortError")));
      return new Response(new ReadableStream({ start }));
    }
    if (fault === "late" || (fault && "delay" in fault)) {
      await new Promise((resolve) => setTimeout(resolve, fault === "late" ? LATE_MS : fault.delay));
    } else if (fault) {
      return new Response(fault.nonsense, { status: fault.status });
    }
    this.served.push(pathname);
    const token = new Headers(init?.headers).get("Authorization") ?? "";
    const account = this.#signedOut.has(token) ? undefined : this.accounts[token];
    const body = String(init?.body ?? "");
    if (!account && !/titlestats|register|login/.test(pathname)) {
      return new Response("not signed in", { status: token ? 401 : 400 });
    }
    const answer = this.#serve(pathname, searchParams, body, account!, token);
    const status = answer === OUT_OF_DATE ? 409 : 200;
    const headers = { Date: new Date().toUTCString() };
    return new Response(typeof answer === "string" ? answer : JSON.stringify(answer), { status, headers });
  }

  #serve(
    path: string,
    query: URLSearchParams,
    body: string,
    account: Account,
    token: string,
  ): string | object | boolean {
    const client = query.get("clientSessionId") ?? (body.startsWith("{") ? JSON.parse(body).clientSessionId : "");
    const slot = query.get("slot") ?? "";
    switch (path) {
      case "/account/info":
        return {
          username: account.username,
          lastSessionSlot: lastSlot(account),
          discordId: "",
          googleId: "",
          hasAdminRole: false,
        };
      case "/account/register":
        return "";
      case "/account/login": {
        const username = new URLSearchParams(body).get("username")!;
        this.signIn(username);
        return { token: username.toLowerCase() };
      }
      case "/account/logout":
        this.signOut(token);
        return "";
      case "/game/titlestats":
        return { playerCount: 1, battleCount: 0 };
      case "/savedata/system/get":
        (account.readers ??= []).push(client);
        return account.system ?? "sql: no rows in result set";
      case "/savedata/system/verify":
        if (isCurrent(account, client)) {
          if (query.get("plays") === "true") {
            Object.assign(account, { client, readers: account.readers?.filter((reader) => reader !== client) });
          }
          return { valid: true };
        }
        return { valid: false, systemData: JSON.parse(account.system!) as object };
      case "/savedata/session/get":
        return account.sessions[slot] ?? "";
      case "/savedata/session/newclear":
        return query.get("isVictory") === "true";
    }
    if (!isCurrent(account, client)) {
      return OUT_OF_DATE;
    }
    if (/system|updateall|delete/.test(path)) {
      Object.assign(account, { client, readers: [] });
    }
    switch (path) {
      case "/savedata/system/update":
        account.system = body;
        return "";
      case "/savedata/updateall": {
        const { system, session, sessionSlotId } = JSON.parse(body);
        account.system = JSON.stringify(system);
        account.sessions[sessionSlotId] = JSON.stringify(session);
        return "";
      }
      case "/savedata/session/update":
        account.sessions[slot] = body;
        return "";
      case "/savedata/session/delete":
        delete account.sessions[slot];
        return "";
      case "/savedata/session/clear":
        if (JSON.parse(account.sessions[slot] ?? "{}").timestamp <= JSON.parse(body).timestamp) {
          delete account.sessions[slot];
        }
        return { success: true, error: "" };
      default:
        throw new Error(`The server does not know ${path}`);
    }
  }
}

const isCurrent = ({ client, readers, system }: Account, asking: string): boolean =>
  client === asking || !!readers?.includes(asking) || system === undefined;

function lastSlot({ sessions }: Account): number {
  const times = Object.entries(sessions).map(([slot, text]) => [JSON.parse(text).timestamp, Number(slot)]);
  return times.toSorted(([a], [b]) => b - a)[0]?.[1] ?? -1;
}
