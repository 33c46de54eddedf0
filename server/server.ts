import type { IncomingMessage, ServerResponse } from "node:http";
import { Accounts } from "./accounts.ts";
import { Refusal } from "./refusal.ts";
import { Call, readBody } from "./requests.ts";
import { type Answer, routes } from "./routes.ts";
import { SaveStore } from "./saves.ts";

const SESSION_COOKIE = "vantrel_sessionId";
const LARGEST_FORM = 16 * 1024;
const LARGEST_SAVE = 32 * 1024 * 1024;

const LOCAL_ADDRESS = /^(127\.|::1$|::ffff:127\.)/;
const LOCAL_NAME = /^(localhost|127\.\d+\.\d+\.\d+|\[::1\])(:\d+)?$/;

/** The account and save server for the players of this machine. */
export class LocalServer {
  readonly #accounts: Accounts;
  readonly #routes: ReturnType<typeof routes>;
  #last: Promise<unknown> = Promise.resolve();

  constructor(folder: string) {
    this.#accounts = new Accounts(folder);
    this.#routes = routes(this.#accounts, new SaveStore(folder));
  }

  async handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
    response.setHeader("Cache-Control", "no-store");
    try {
      const answer = await this.#answer(request);
      const plain = typeof answer === "string" || answer === undefined;
      response.setHeader("Content-Type", plain ? "text/plain; charset=utf-8" : "application/json");
      response.end(plain ? answer : JSON.stringify(answer));
    } catch (error) {
      const known = error instanceof Refusal;
      if (!known) {
        console.error(`[server] ${request.method} ${request.url?.replace(/\?.*/s, "")} failed:`, error);
      }
      response.writeHead(known ? error.status : 500, { "Content-Type": "text/plain; charset=utf-8" });
      response.end(known ? error.message : "the server has failed");
    }
  }

  /** Signs in who opens the page without a session, with the cookie in which the game keeps its token. */
  async greet(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (!isLocal(request)) {
      return;
    }
    const cookies = (request.headers.cookie ?? "").split(/; */).map((cookie) => cookie.split("="));
    const token = cookies.find(([name]) => name === SESSION_COOKIE)?.[1];
    await this.#inTurn(async () => {
      const known = token && (await this.#accounts.signedIn(token));
      const welcome = known ? undefined : await this.#accounts.welcome();
      if (welcome) {
        response.setHeader("Set-Cookie", `${SESSION_COOKIE}=${welcome}; Path=/; SameSite=Strict; Max-Age=7776000`);
      }
    });
  }

  async #answer(request: IncomingMessage): Promise<Answer> {
    if (!isLocal(request)) {
      throw new Refusal("this server is for the machine it runs on", 403);
    }
    const call = new Call(
      request,
      await readBody(request, request.headers.authorization ? LARGEST_SAVE : LARGEST_FORM),
    );
    const { anyone, player, admin } = this.#routes;
    return this.#inTurn(async () => {
      if (Object.hasOwn(anyone, call.name)) {
        return anyone[call.name]!(call);
      }
      const account = await this.#accounts.signedIn(call.token);
      if (!account) {
        throw call.token === "" ? new Refusal("not signed in") : new Refusal("the session has ended", 401);
      }
      if (Object.hasOwn(player, call.name)) {
        return player[call.name]!(call, account);
      }
      if (Object.hasOwn(admin, call.name) && account.admin) {
        return admin[call.name]!(call);
      }
      throw new Refusal("there is no such request", 404);
    });
  }

  /** One after the other: each reads records, changes them and writes them back. */
  #inTurn<T>(task: () => Promise<T>): Promise<T> {
    const turn = this.#last.then(task);
    this.#last = turn.catch(() => {});
    return turn;
  }
}

/** A page of another site may reach this machine as well, under its own name or from its own origin. */
function isLocal({ socket, headers: { host = "", origin } }: IncomingMessage): boolean {
  return (
    LOCAL_ADDRESS.test(socket.remoteAddress ?? "") &&
    LOCAL_NAME.test(host) &&
    (origin === undefined || LOCAL_NAME.test(origin.replace(/^https?:\/\//, "")))
  );
}
