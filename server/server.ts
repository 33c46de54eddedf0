import type { IncomingMessage, ServerResponse } from "node:http";
import { gzipSync } from "node:zlib";
import { Accounts } from "./accounts.ts";
import { PASSWORD_COST } from "./passwords.ts";
import { identify, type Provider, type ProviderName, providers } from "./providers.ts";
import { removeParts } from "./records.ts";
import { Refusal } from "./refusal.ts";
import { Call, readBody } from "./requests.ts";
import { type Answer, routes } from "./routes.ts";
import { SaveStore } from "./saves.ts";

const SESSION_COOKIE = "vantrel_sessionId";
const LARGEST_FORM = 16 * 1024;
const LARGEST_SAVE = 32 * 1024 * 1024;
/** What is shorter travels in one packet anyway. */
const WORTH_COMPRESSING = 1400;

const LOCAL_ADDRESS = /^(127\.|::1$|::ffff:127\.)/;
const LOCAL_NAME = /^(localhost|127\.\d+\.\d+\.\d+|\[::1\])(:\d+)?$/;

/** The account and save server for the players of this machine. */
export class LocalServer {
  readonly #providers: Record<ProviderName, Provider>;
  readonly #accounts: Accounts;
  readonly #routes: ReturnType<typeof routes>;
  #last: Promise<unknown>;

  constructor(folder: string, signInProviders = providers, passwordCost = PASSWORD_COST) {
    this.#providers = signInProviders;
    this.#accounts = new Accounts(folder, (task) => this.#inTurn(task), passwordCost);
    this.#last = Promise.all([removeParts(folder), this.#accounts.dropOldSessions()]).catch((error: unknown) =>
      console.warn("[server] Old files stay:", error),
    );
    this.#routes = routes(this.#accounts, new SaveStore(folder));
  }

  async handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
    response.setHeader("Cache-Control", "no-store");
    try {
      const provider = /^\/auth\/(discord|google)\/callback\?/.exec(request.url ?? "")?.[1];
      if (provider) {
        await this.#returnFrom(provider as ProviderName, request, response);
        return;
      }
      const answer = await this.#answer(request);
      const plain = typeof answer === "string" || answer === undefined;
      response.setHeader("Content-Type", plain ? "text/plain; charset=utf-8" : "application/json");
      send(request, response, plain ? (answer ?? "") : JSON.stringify(answer));
    } catch (error) {
      if (request.socket.destroyed) {
        return; // The page was closed while it was sending.
      }
      const known = error instanceof Refusal;
      if (!known) {
        console.error(`[server] ${request.method} ${request.url?.replace(/\?.*/s, "")} failed:`, error);
      }
      response.writeHead(known ? error.status : 500, { "Content-Type": "text/plain; charset=utf-8" });
      response.end(known ? error.message : "the server has failed");
    }
  }

  /** Before the page is sent: signs in who has no session, by the cookie in which the game keeps its token. */
  async greet(request: IncomingMessage, response: ServerResponse, next: () => void): Promise<void> {
    if (request.headers["sec-fetch-site"] === "cross-site") {
      // Coming from another site, a browser keeps the cookie back. It sends it when the page loads itself again.
      response.writeHead(200, { "Content-Type": "text/html" }).end(`<meta http-equiv="refresh" content="0" />`);
      return;
    }
    const cookies = (request.headers.cookie ?? "").split(/; */).map((cookie) => cookie.split("="));
    const token = cookies.find(([name]) => name === SESSION_COOKIE)?.[1];
    try {
      const welcome = await this.#inTurn(async () =>
        isLocal(request) && !(token && (await this.#accounts.signedIn(token))) ? this.#accounts.welcome() : undefined,
      );
      if (welcome) {
        setSession(response, welcome);
      }
    } catch (error) {
      console.error("[server] A visitor could not be signed in:", error);
    }
    next();
  }

  /** A player comes back from a provider, to link the account whose code is in the state, or else to sign in. */
  async #returnFrom(name: ProviderName, request: IncomingMessage, response: ServerResponse): Promise<void> {
    checkLocal(request);
    const url = new URL(request.url!, `http://${request.headers.host}`);
    const id = await identify(this.#providers[name], url.searchParams.get("code") ?? "", url.origin + url.pathname);
    const code = url.searchParams.get("state");
    const notice = await this.#inTurn(async () => {
      const account = await (code ? this.#accounts.redeem(code) : this.#accounts.findLinked(name, id));
      if (!account) {
        throw new Refusal(code ? "the link has run out, please try again" : "no account is linked to this user", 403);
      }
      if (code) {
        const former = await this.#accounts.link(account, name, id);
        return (
          former && `This login opens ${account.username} from now on. ${former.username} still opens by its name.`
        );
      }
      setSession(response, await this.#accounts.openSession(account));
      return undefined;
    });
    if (notice) {
      response.setHeader("Content-Type", "text/html; charset=utf-8");
      response.end(`<!doctype html><title>Vantrel</title><p>${notice}</p><a href="/">Vantrel</a>`);
    } else {
      response.writeHead(302, { Location: "/" }).end();
    }
  }

  async #answer(request: IncomingMessage): Promise<Answer> {
    checkLocal(request);
    const call = new Call(
      request,
      await readBody(request, request.headers.authorization ? LARGEST_SAVE : LARGEST_FORM),
    );
    const { newcomer, anyone, player, admin } = this.#routes;
    if (Object.hasOwn(newcomer, call.name)) {
      return newcomer[call.name]!(call);
    }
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

/** A save shrinks to a thirtieth within a millisecond. */
function send({ headers }: IncomingMessage, response: ServerResponse, text: string): void {
  response.setHeader("Vary", "Accept-Encoding");
  if (text.length < WORTH_COMPRESSING || !/\bgzip\b/.test(String(headers["accept-encoding"]))) {
    response.end(text);
  } else {
    response.setHeader("Content-Encoding", "gzip").end(gzipSync(text));
  }
}

function setSession(response: ServerResponse, token: string): void {
  response.setHeader("Set-Cookie", `${SESSION_COOKIE}=${token}; Path=/; SameSite=Strict; Max-Age=7776000`);
}

function checkLocal(request: IncomingMessage): void {
  if (!isLocal(request)) {
    throw new Refusal("this server is for the machine it runs on", 403);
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
