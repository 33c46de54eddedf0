import { ApiBase, ERR_GENERIC, orElse, toUrlSearchParams } from "./api-base";

export interface AdminAccountRecord {
  username: string;
  discordId: string;
  googleId: string;
  lastLoggedIn: string;
  registered: string;
}

export class VantrelAdminApi extends ApiBase {
  static readonly ERR_USERNAME_NOT_FOUND = "Username not found!";

  linkAccountToDiscord(query: { discordId: string; username: string }): Promise<string | null> {
    return this.#change("discordLink", query, "Could not link account with discord!");
  }

  unlinkAccountFromDiscord(query: { discordId: string; username: string }): Promise<string | null> {
    return this.#change("discordUnlink", query, "Could not unlink account from discord!");
  }

  linkAccountToGoogleId(query: { googleId: string; username: string }): Promise<string | null> {
    return this.#change("googleLink", query, "Could not link account with google!");
  }

  unlinkAccountFromGoogleId(query: { googleId: string; username: string }): Promise<string | null> {
    return this.#change("googleUnlink", query, "Could not unlink account from google!");
  }

  /** The account, or what went wrong. */
  searchAccount(query: { username: string }): Promise<[record?: AdminAccountRecord, error?: string]> {
    const warning = "Could not find account!";
    return orElse<[AdminAccountRecord?, string?]>([undefined, ERR_GENERIC], warning, async () => {
      const response = await this.doGet(`/admin/account/adminSearch?${toUrlSearchParams(query)}`);
      if (response.ok) {
        return [(await response.json()) as AdminAccountRecord];
      }
      return [undefined, refusal(response, warning)];
    });
  }

  #change(path: string, query: object, warning: string): Promise<string | null> {
    return orElse<string | null>(ERR_GENERIC, warning, async () => {
      const response = await this.doPost(`/admin/account/${path}`, query, "form-urlencoded");
      return response.ok ? null : refusal(response, warning);
    });
  }
}

function refusal(response: Response, warning: string): string {
  console.warn(warning, response.status, response.statusText);
  return response.status === 404 ? VantrelAdminApi.ERR_USERNAME_NOT_FOUND : ERR_GENERIC;
}
