import { getCookie, removeCookie, sessionIdKey, setCookie } from "../../core/platform/cookies";
import { ApiBase, orElse, serverText } from "./api-base";

/** The player's account, as the server tells it. */
export interface UserInfo {
  username: string;
  /** Of the run played last; -1 for none. */
  lastSessionSlot: number;
  discordId: string;
  googleId: string;
  hasAdminRole: boolean;
}

const INFO = "/account/info";

export class VantrelAccountApi extends ApiBase {
  getInfoAhead(): void {
    this.askAhead(INFO);
  }

  /** The account with the answer's status; 500 when no answer came. */
  getInfo(): Promise<[info: UserInfo | null, status: number]> {
    return orElse<[UserInfo | null, number]>([null, 500], "Could not get account info!", async () => {
      const response = await this.doGet(INFO);
      if (response.ok) {
        const info = (await response.json()) as UserInfo;
        if (!info.username) {
          // Saves are stored under this name.
          throw new Error("The answer names no account");
        }
        return [info, response.status];
      }
      console.warn("Could not get account info!", response.status, response.statusText);
      return [null, response.status];
    });
  }

  /** Nothing on success, else what went wrong. */
  register(username: string, password: string): Promise<string | null> {
    return orElse<string | null>("Unknown error!", "Register failed!", async () => {
      const response = await this.doPost("/account/register", { username, password }, "form-urlencoded");
      return response.ok ? null : refusal(response);
    });
  }

  /** Nothing on success, else what went wrong. */
  login(username: string, password: string): Promise<string | null> {
    return orElse<string | null>("Unknown error!", "Login failed!", async () => {
      const response = await this.doPost("/account/login", { username, password }, "form-urlencoded");
      if (response.ok) {
        const { token } = (await response.json()) as { token: string };
        setCookie(sessionIdKey, token);
        return null;
      }
      console.warn("Login failed!", response.status, response.statusText);
      return refusal(response);
    });
  }

  async logout(): Promise<void> {
    await orElse(undefined, "Log out failed!", async () => {
      const response = await this.doGet("/account/logout");
      if (!response.ok) {
        throw new Error(`${response.status}: ${response.statusText}`);
      }
    });
    // Somebody else may have signed in on another page.
    if (getCookie(sessionIdKey) === this.token) {
      removeCookie(sessionIdKey);
    }
  }
}

/** Why the server refuses. One that has failed says nothing to a player, and counts as no answer. */
function refusal(response: Response): Promise<string> {
  if (response.status >= 500) {
    throw new Error(`The server has failed (${response.status})`);
  }
  return serverText(response);
}
