import { API_BASE_URL } from "../core/build-options";
import { globalScene } from "../core/global-scene";
import { getCookie, sessionIdKey } from "../core/platform/cookies";
import { bypassLogin } from "../core/platform/standalone";
import { Run } from "../run/run";
import { clientSessionId, guestInfo } from "./account";
import type { UserInfo } from "./api/account-api";
import { ApiBase } from "./api/api-base";
import { VantrelApi } from "./api/vantrel-api";
import { GameData } from "./game-data";

/**
 * Who plays on this page: name, session and progress in one. Login and logout replace the whole, and every request and
 * every storage key takes its name from here, so that nothing of one player can reach another.
 */
export class Player {
  /** As the server last told it; nothing while nobody is signed in. */
  user: UserInfo | null;
  /** When the player signed in, the server had no run. */
  readonly hadNoRuns: boolean;
  /** Of what is stored on the device, as this page last read or wrote it. */
  stamp: string | null = null;
  /** Of the session in which the player signed in, whatever the browser's cookie says since. */
  readonly token: string;
  /** Asks the server in this player's name. */
  readonly api: VantrelApi;
  progress!: GameData;
  run = new Run();
  /** How far this device's clock is behind the account's; negative when it is ahead. */
  #clockLag = 0;
  /** The saves that are on their way to the server, and the name of whose they are. */
  savesUnderWay = new Map<Promise<unknown>, string | undefined>();

  constructor(user: UserInfo | null = null, token = "") {
    this.user = user;
    this.hadNoRuns = user?.lastSessionSlot === -1;
    this.token = token;
    this.api = new VantrelApi(API_BASE_URL, token);
  }

  get name(): string | undefined {
    return this.user?.username;
  }

  /** The account's clock is the server's, but no save may pass for an earlier one than those there are. */
  setClock(...saves: number[]): void {
    const now = Date.now();
    this.#clockLag = Math.max(now - ApiBase.clockLead, ...saves) - now;
  }

  /** The time of a new save, by the account's clock. */
  now(): number {
    return Date.now() + this.#clockLag;
  }
}

/** From now on the page is this player's, whose progress begins empty and has yet to be loaded. */
export function changePlayer(player: Player): void {
  // It has yet to begin, or a reset is about to end it.
  player.run = globalScene.player.run;
  // Signing out and in again does not stop them.
  player.savesUnderWay = globalScene.player.savesUnderWay;
  globalScene.player = player;
  player.progress = new GameData(player);
}

/** Asks for what the first login needs, so that the answers come while the tables are built. */
export function findPlayerAhead(): void {
  const token = getCookie(sessionIdKey);
  if (token) {
    const { account, savedata } = new VantrelApi(API_BASE_URL, token);
    account.getInfoAhead();
    savedata.system.getAhead({ clientSessionId });
  }
}

/** Finds out whose session this browser holds, and the server's status. */
export async function findPlayer(): Promise<[player: Player | null, status: number]> {
  if (bypassLogin) {
    return [new Player(guestInfo()), 200];
  }
  const token = getCookie(sessionIdKey);
  const [user, status] = await new VantrelApi(API_BASE_URL, token).account.getInfo();
  return [user && new Player(user, token), status];
}
