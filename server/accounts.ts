import { createHash, randomBytes } from "node:crypto";
import { readdir, rm, stat } from "node:fs/promises";
import { join } from "node:path";
import { looksLikeKeptCopy } from "../src/save/storage-keys.ts";
import { hashPassword, matches, type PasswordHash } from "./passwords.ts";
import type { ProviderName } from "./providers.ts";
import { readRecord, writeRecord } from "./records.ts";
import { Refusal } from "./refusal.ts";

const SESSION_LASTS = 90 * 24 * 60 * 60 * 1000;
const LINK_CODE_LASTS = 10 * 60 * 1000;

/** No "_": the browser's storage puts it between what is stored and whose it is. */
const NAME = /^[\p{L}\p{M}\p{N}]{1,16}$/u;
const SHORTEST_PASSWORD = 6;
const LONGEST_PASSWORD = 256;

export interface Account {
  /** The account's file name: a hash of the user name, which may be written in any script. */
  id: string;
  username: string;
  /** The account of the first visit has none, and is signed in to without one. */
  password?: PasswordHash;
  discordId: string;
  googleId: string;
  /** Set by hand, in the account's file. */
  admin: boolean;
  lastLoggedIn: string;
  registered: string;
}

/** Whoever opens the page on this machine without a session. */
interface Visitor {
  account?: string;
  /** False from signing out until somebody signs in again. */
  welcome: boolean;
}

interface Session {
  account: string;
  until: number;
}

/** Runs a task when all before it are done. */
type InTurn = <T>(task: () => Promise<T>) => Promise<T>;

/** To be called in turn, but for `register` and `signIn`: these take turns themselves, since a password takes long to check. */
export class Accounts {
  readonly #folder: string;
  readonly #inTurn: InTurn;
  readonly #passwordCost: number;
  readonly #linkCodes = new Map<string, { account: string; until: number }>();
  /** By name, what the disk had no room for. It ends with the server. */
  readonly #unwritten = new Map<string, object>();

  constructor(folder: string, inTurn: InTurn, passwordCost: number) {
    this.#folder = folder;
    this.#inTurn = inTurn;
    this.#passwordCost = passwordCost;
  }

  async register(username: string, password: string): Promise<void> {
    if (!NAME.test(username) || looksLikeKeptCopy(username)) {
      throw new Refusal("invalid username: it takes 1 to 16 letters and digits");
    }
    if (password.length < SHORTEST_PASSWORD || password.length > LONGEST_PASSWORD) {
      throw new Refusal(`invalid password: it takes at least ${SHORTEST_PASSWORD} characters`);
    }
    const hash = await hashPassword(password, this.#passwordCost);
    await this.#inTurn(async () => {
      if (await this.find(username)) {
        throw new Refusal("failed to add account record: the name is taken");
      }
      await this.#create(username, hash);
    });
  }

  /** Gives the token of a new session. */
  async signIn(username: string, password: string): Promise<string> {
    const before = await this.#inTurn(() => this.find(username));
    const isRight = before?.password ? await matches(password, before.password) : password === "";
    return this.#inTurn(async () => {
      // Meanwhile it may have got another password, or be gone.
      const account = await this.find(username);
      if (!account) {
        throw new Refusal("account doesn't exist", 401);
      }
      if (!isRight || account.password?.hash !== before?.password?.hash) {
        throw new Refusal("password doesn't match", 401);
      }
      return this.openSession(account);
    });
  }

  /**
   * Signs a visitor in, the first time to a new account. Gives nothing when the last player has signed out, or when anybody
   * here has a password: without its cookie, that player's browser looks like a newcomer's.
   */
  async welcome(): Promise<string | undefined> {
    const visitor = await this.#visitor();
    if (!visitor.welcome || (await this.#findWhere(({ password }) => !!password))) {
      return undefined;
    }
    let account = visitor.account === undefined ? undefined : await this.#read(visitor.account);
    for (let i = 1; !account; i++) {
      const name = i === 1 ? "Player" : `Player${i}`;
      account = (await this.find(name)) ? undefined : await this.#create(name);
    }
    await this.#note("visitor", { ...visitor, account: account.id } satisfies Visitor);
    return this.openSession(account);
  }

  async openSession(account: Account): Promise<string> {
    const token = randomBytes(32).toString("base64url");
    const session: Session = { account: account.id, until: Date.now() + SESSION_LASTS };
    await this.#note(sessionName(token), session);
    await tryToWrite(this.#file(`accounts/${account.id}`), { ...account, lastLoggedIn: new Date().toISOString() });
    await this.#note("visitor", { ...(await this.#visitor()), welcome: true } satisfies Visitor);
    return token;
  }

  async signOut(token: string): Promise<void> {
    const name = sessionName(token);
    if (!this.#unwritten.delete(name)) {
      await rm(this.#file(name), { force: true });
    }
    await this.#note("visitor", { ...(await this.#visitor()), welcome: false } satisfies Visitor);
  }

  async signedIn(token: string): Promise<Account | undefined> {
    const session = await this.#session(token);
    return session && session.until > Date.now() ? this.#read(session.account) : undefined;
  }

  find(username: string): Promise<Account | undefined> {
    return this.#read(digest(username.normalize("NFKC").toLowerCase()));
  }

  findLinked(provider: ProviderName, id: string): Promise<Account | undefined> {
    return this.#findWhere((account) => account[`${provider}Id`] === id);
  }

  /** Answers the account to which this user of the provider led until now. Its own name and password still open it. */
  async link(account: Account, provider: ProviderName, id: string): Promise<Account | undefined> {
    const former = await this.findLinked(provider, id);
    if (former?.id === account.id) {
      return undefined;
    }
    if (former) {
      await this.save({ ...former, [`${provider}Id`]: "" });
    }
    await this.save({ ...account, [`${provider}Id`]: id });
    return former;
  }

  async save(account: Account): Promise<void> {
    await writeRecord(this.#file(`accounts/${account.id}`), account);
  }

  /** A code that stands for the account once, on the way to a provider and back. */
  linkCode(account: Account): string {
    const code = randomBytes(24).toString("base64url");
    this.#linkCodes.set(code, { account: account.id, until: Date.now() + LINK_CODE_LASTS });
    return code;
  }

  async redeem(code: string): Promise<Account | undefined> {
    const link = this.#linkCodes.get(code);
    this.#linkCodes.delete(code);
    return link && link.until > Date.now() ? this.#read(link.account) : undefined;
  }

  async #create(username: string, password?: PasswordHash): Promise<Account> {
    const now = new Date().toISOString();
    const account: Account = {
      id: digest(username.normalize("NFKC").toLowerCase()),
      username,
      password,
      discordId: "",
      googleId: "",
      admin: false,
      lastLoggedIn: now,
      registered: now,
    };
    await this.save(account);
    return account;
  }

  async #findWhere(isWanted: (account: Account) => boolean): Promise<Account | undefined> {
    const names = await readdir(join(this.#folder, "accounts")).catch(() => []);
    for (const name of names.filter((name) => name.endsWith(".json"))) {
      const account = await this.#read(name.slice(0, -".json".length));
      if (account && isWanted(account)) {
        return account;
      }
    }
    return undefined;
  }

  async dropOldSessions(): Promise<void> {
    const folder = join(this.#folder, "sessions");
    for (const name of await readdir(folder).catch(() => [])) {
      const file = join(folder, name);
      if (Date.now() - (await stat(file)).mtimeMs > SESSION_LASTS) {
        await rm(file);
      }
    }
  }

  /** One that can't be read is none: the player signs in again, and gets another. */
  async #session(token: string): Promise<Session | undefined> {
    try {
      return await this.#recall(sessionName(token));
    } catch (error) {
      console.warn("[server] A session can't be read:", error);
      return undefined;
    }
  }

  async #visitor(): Promise<Visitor> {
    try {
      return (await this.#recall("visitor")) ?? { welcome: true };
    } catch (error) {
      // Asked for a name, the player comes back to the account that was forgotten here.
      console.warn("[server] Who was here last can't be read:", error);
      return { welcome: false };
    }
  }

  #read(id: string): Promise<Account | undefined> {
    return readRecord(this.#file(`accounts/${id}`));
  }

  /** Writes what must hold even on a full disk. */
  async #note(name: string, record: object): Promise<void> {
    if (await tryToWrite(this.#file(name), record)) {
      this.#unwritten.delete(name);
    } else {
      this.#unwritten.set(name, record);
    }
  }

  async #recall<T extends object>(name: string): Promise<T | undefined> {
    return (this.#unwritten.get(name) as T | undefined) ?? readRecord(this.#file(name));
  }

  #file(name: string): string {
    return join(this.#folder, `${name}.json`);
  }
}

/** For what nobody must be kept from playing by: a full disk is only logged. Answers whether it is written. */
async function tryToWrite(file: string, record: object): Promise<boolean> {
  try {
    await writeRecord(file, record);
    return true;
  } catch (error) {
    console.warn(`[server] ${file} can't be written:`, error);
    return false;
  }
}

/** Holds a hash of the token: who reads the folder can't take over a session. */
function sessionName(token: string): string {
  return `sessions/${digest(token)}`;
}

function digest(text: string): string {
  return createHash("sha256").update(text).digest("hex").slice(0, 40);
}
