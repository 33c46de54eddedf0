import type { IncomingMessage } from "node:http";
import { Refusal } from "./refusal.ts";

const SLOT = /^[0-4]$/;

/** One request of the game. What it lacks is refused where it is read. */
export class Call {
  readonly name: string;
  readonly query: URLSearchParams;
  readonly token: string;
  readonly #sent: string | undefined;

  /** `body` as `readBody` gives it. */
  constructor(request: IncomingMessage, body: string | undefined) {
    const url = new URL(request.url ?? "/", "http://localhost");
    this.name = `${request.method} ${url.pathname}`;
    this.query = url.searchParams;
    this.token = request.headers.authorization ?? "";
    this.#sent = body;
  }

  /** Refused only here: who isn't signed in hears of that first. */
  get #body(): string {
    if (this.#sent === undefined) {
      throw new Refusal("the request is too large", 413);
    }
    return this.#sent;
  }

  /** Which page asks: an account may be open in several. */
  get client(): string {
    return text(this.query.get("clientSessionId"));
  }

  get slot(): string {
    return slot(this.query.get("slot"));
  }

  get form(): Partial<Record<string, string>> {
    return Object.fromEntries(new URLSearchParams(this.#body));
  }

  get json(): Record<string, unknown> {
    const body = this.#body;
    try {
      return record(JSON.parse(body));
    } catch {
      throw new Refusal("the save can't be read");
    }
  }

  /** The body as it was sent, when it is a save. */
  get save(): string {
    return this.json && this.#body;
  }
}

/** Nothing when it is longer than that. */
export async function readBody(request: IncomingMessage, limit: number): Promise<string | undefined> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    // What is too much is taken in without being kept: a browser reads no answer before it has sent everything.
    if (size <= limit) {
      parts.push(part);
    }
  }
  return size > limit ? undefined : Buffer.concat(parts).toString("utf8");
}

export function text(value: unknown): string {
  if (typeof value !== "string" || value === "") {
    throw new Refusal("the request is incomplete");
  }
  return value;
}

export function slot(value: unknown): string {
  if (!SLOT.test(String(value))) {
    throw new Refusal("there is no such slot");
  }
  return String(value);
}

export function record(value: unknown): Record<string, unknown> {
  if (typeof value !== "object" || value === null || Array.isArray(value)) {
    throw new Refusal("the save can't be read");
  }
  return value as Record<string, unknown>;
}
