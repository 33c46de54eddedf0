/** What a server does that is not well. */
export type Fault = "dead" | "silent" | "stalling" | "late" | { nonsense: string; status: number };

/** Longer than a save waits, shorter than a request does. */
const LATE_MS = 20_000;

const OUT_OF_DATE = "session out of date: the account was opened elsewhere";

/** The account and save server as an open page knows it, with one player on it, in memory. */
export class AccountServer {
  /** What the player has there. */
  system?: string;
  sessions: Record<string, string> = {};
  fault: Fault | null = null;
  /** The requests that the fault strikes. */
  faultyPaths = /./;
  /** What was asked for, in order. */
  readonly requests: string[] = [];
  /** The page that may write. */
  #client?: string;

  /** Answers the page's requests from now on; all others go on as before. */
  listen(): void {
    const { fetch } = globalThis;
    globalThis.fetch = (input, init) => {
      const url = new URL(String(input), "http://localhost");
      return /^\/(account|savedata|game)\//.test(url.pathname) ? this.#answer(url, init) : fetch(input, init);
    };
  }

  /** The player opens the game on another page, which takes the save over. */
  openElsewhere(): void {
    this.#client = "another page";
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
    if (fault === "late") {
      await new Promise((resolve) => setTimeout(resolve, LATE_MS));
    } else if (fault) {
      return new Response(fault.nonsense, { status: fault.status });
    }
    const answer = this.#serve(pathname, searchParams, String(init?.body ?? ""));
    const status = answer === OUT_OF_DATE ? 409 : 200;
    return new Response(typeof answer === "string" ? answer : JSON.stringify(answer), { status });
  }

  #serve(path: string, query: URLSearchParams, body: string): string | object | boolean {
    const client = query.get("clientSessionId") ?? (body.startsWith("{") ? JSON.parse(body).clientSessionId : "");
    const slot = query.get("slot") ?? "";
    switch (path) {
      case "/account/info":
        return {
          username: "Player",
          lastSessionSlot: this.#lastSlot,
          discordId: "",
          googleId: "",
          hasAdminRole: false,
        };
      case "/account/logout":
        return "";
      case "/game/titlestats":
        return { playerCount: 1, battleCount: 0 };
      case "/savedata/system/get":
        this.#client = client;
        return this.system ?? "sql: no rows in result set";
      case "/savedata/system/verify":
        if (this.#isCurrent(client)) {
          return { valid: true };
        }
        return { valid: false, systemData: JSON.parse(this.system!) as object };
      case "/savedata/session/get":
        return this.sessions[slot] ?? "";
      case "/savedata/session/newclear":
        return query.get("isVictory") === "true";
    }
    if (!this.#isCurrent(client)) {
      return OUT_OF_DATE;
    }
    this.#client = client;
    switch (path) {
      case "/savedata/system/update":
        this.system = body;
        return "";
      case "/savedata/updateall": {
        const { system, session, sessionSlotId } = JSON.parse(body);
        this.system = JSON.stringify(system);
        this.sessions[sessionSlotId] = JSON.stringify(session);
        return "";
      }
      case "/savedata/session/update":
        this.sessions[slot] = body;
        return "";
      case "/savedata/session/delete":
        delete this.sessions[slot];
        return "";
      case "/savedata/session/clear":
        if (JSON.parse(this.sessions[slot] ?? "{}").timestamp <= JSON.parse(body).timestamp) {
          delete this.sessions[slot];
        }
        return { success: true, error: "" };
      default:
        throw new Error(`The server does not know ${path}`);
    }
  }

  #isCurrent(client: string): boolean {
    return this.#client === client || this.system === undefined;
  }

  get #lastSlot(): number {
    const times = Object.entries(this.sessions).map(([slot, text]) => [JSON.parse(text).timestamp, Number(slot)]);
    return times.toSorted(([a], [b]) => b - a)[0]?.[1] ?? -1;
  }
}
