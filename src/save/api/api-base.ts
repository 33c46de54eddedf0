export const ERR_GENERIC = "There was an error";

/**
 * As long as a slow start takes. Should another device play meanwhile, the server refuses what this page writes until it
 * has asked anew.
 */
const FRESH_MS = 30_000;

/** No answer that was waited for takes so long that its time would pass for a wrong clock. */
const LEAST_LEAD_MS = 60_000;

/** Answers that were asked for before anybody needed them, by address and token. Each is good for one use. */
const askedAhead = new Map<string, { at: number; answer: Promise<Response> }>();

/** Sends requests to the account server, in the session of that token. */
export class ApiBase {
  static readonly REQUEST_TIMEOUT_MS = 30_000;
  /** How far this device's clock is ahead of the server's, where that tells the time; negative when it is behind. */
  static clockLead = 0;

  protected readonly base: string;

  constructor(
    base: string,
    protected readonly token = "",
  ) {
    this.base = base;
  }

  /** The next request for this path, if it comes soon, finds its answer there or on its way. */
  askAhead(path: string): void {
    const answer = this.doGet(path);
    answer.catch(() => {});
    askedAhead.set(`${this.token} ${path}`, { at: performance.now(), answer });
    // Another tab has written: its save would pass for a rival of the older one that was asked for.
    window.addEventListener("storage", () => askedAhead.clear(), { once: true });
  }

  protected doGet(path: string): Promise<Response> {
    const key = `${this.token} ${path}`;
    const ahead = askedAhead.get(key);
    askedAhead.delete(key);
    return ahead && performance.now() - ahead.at < FRESH_MS ? ahead.answer : this.doFetch(path, { method: "GET" });
  }

  protected doPost(path: string, body?: unknown, kind: "json" | "form-urlencoded" = "json"): Promise<Response> {
    const init: RequestInit = { method: "POST" };
    if (body === undefined) {
      return this.doFetch(path, init);
    }
    if (kind === "json") {
      init.body = typeof body === "string" ? body : JSON.stringify(body);
      init.headers = { "Content-Type": "application/json" };
    } else {
      if (typeof body === "object" && body) {
        init.body = toUrlSearchParams(body);
      } else {
        console.warn("Could not add body data to form-urlencoded!");
      }
      init.headers = { "Content-Type": "application/x-www-form-urlencoded" };
    }
    return this.doFetch(path, init);
  }

  protected async doFetch(path: string, init: RequestInit): Promise<Response> {
    const headers = { "Content-Type": "application/json", ...init.headers, Authorization: this.token };
    const abort = new AbortController();
    if (!init.signal) {
      // Left to run out: an answer that has begun may still stall halfway.
      setTimeout(() => abort.abort(), ApiBase.REQUEST_TIMEOUT_MS);
    }
    const response = await fetch(this.base + path, { signal: abort.signal, ...init, headers });
    const lead = Date.now() - Date.parse(response.headers.get("Date") ?? "");
    ApiBase.clockLead = Math.abs(lead) > LEAST_LEAD_MS ? lead : 0;
    return response;
  }
}

/** Values that are absent or empty are not sent at all. */
export function toUrlSearchParams(query: object): URLSearchParams {
  const pairs = Object.entries(query)
    .map(([key, value]) => [key, value === undefined || value === null ? "" : String(value)])
    .filter(([, value]) => value !== "");
  return new URLSearchParams(pairs);
}

/** Throws where something else has answered in the server's place, such as a gateway or a hotspot's sign-in page. */
export async function serverText(response: Response): Promise<string> {
  const text = await response.text();
  if (response.status >= 502 || /^\s*</.test(text) || (!response.ok && !text)) {
    throw new Error(`The answer is not the server's (${response.status})`);
  }
  return text;
}

/** What the request gives, or a fixed answer when no answer came. */
export async function orElse<T>(failure: T, warning: string, request: () => Promise<T>): Promise<T> {
  try {
    return await request();
  } catch (error) {
    console.warn(warning, error);
    return failure;
  }
}
