/*
 * Gathers the requests to the account and save server behind one object. The base address and
 * token given to the constructor go to its own requests and to four part objects, one for each
 * area of the server. Its own requests run through orElse, which holds the value to answer when
 * something goes wrong, so callers check the result and need no catch.
 */
import { API_BASE_URL } from "../../core/build-options";
import { VantrelAccountApi } from "./account-api";
import { VantrelAdminApi } from "./admin-api";
import { ApiBase, orElse } from "./api-base";
import { VantrelDailyApi } from "./daily-api";
import { VantrelSavedataApi } from "./savedata-api";

export interface TitleStats {
  playerCount: number;
  battleCount: number;
}

/** Everything that the game asks of its account and save server. No request rejects: each has an answer for failure. */
export class VantrelApi extends ApiBase {
  readonly account: VantrelAccountApi;
  readonly daily: VantrelDailyApi;
  readonly admin: VantrelAdminApi;
  readonly savedata: VantrelSavedataApi;

  constructor(base: string, token?: string) {
    super(base, token);
    this.account = new VantrelAccountApi(base, token);
    this.daily = new VantrelDailyApi(base, token);
    this.admin = new VantrelAdminApi(base, token);
    this.savedata = new VantrelSavedataApi(base, token);
  }

  getGameTitleStats(): Promise<TitleStats | null> {
    // The callback is async, so a body that is not valid JSON fails inside orElse too.
    return orElse<TitleStats | null>(null, "Could not get game title stats!", async () =>
      (await this.doGet("/game/titlestats")).json(),
    );
  }

  unlinkDiscord(): Promise<boolean> {
    return this.#unlink("/auth/discord/logout", "Discord");
  }

  unlinkGoogle(): Promise<boolean> {
    return this.#unlink("/auth/google/logout", "Google");
  }

  #unlink(path: string, provider: string): Promise<boolean> {
    return orElse(false, `Could not unlink ${provider}!`, async () => {
      const response = await this.doPost(path);
      // A refusal by the server does not throw, so it is logged here with its status, and the
      // caller gets false just as for a failed request.
      if (!response.ok) {
        console.warn(`${provider} unlink failed (${response.status}: ${response.statusText})`);
      }
      return response.ok;
    });
  }
}

/** For what anybody may ask. A player's own requests go through the player. */
export const vantrelApi = new VantrelApi(API_BASE_URL);
