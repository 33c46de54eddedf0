import { guarded } from "../core/guarded";
import { randomString } from "../core/random";
import { bypassLogin } from "../core/platform/standalone";
import { GameDataType } from "../core/enums/save";
import { getCookie, sessionIdKey } from "../core/platform/cookies";
import type { UserInfo } from "./api/account-api";
import type { Player } from "./player";
import { getDataTypeKey, SESSION_SLOTS } from "./storage-keys";

/** Tells this open page from others of the same account. */
export const clientSessionId = randomString(32);

/** Asks anew what the server knows of the player's account: whether that succeeded, and the server's status. */
export async function updateUserInfo(player: Player): Promise<[success: boolean, status: number]> {
  const [info, status] = bypassLogin ? [guestInfo(), 200] : await player.api.account.getInfo();
  player.user = info ?? player.user;
  return [!!info, status];
}

/** Whether the browser still holds the player's session. Otherwise somebody has signed out or in on another page. */
export const isStillSignedIn = ({ user, token }: Player): boolean =>
  bypassLogin || !user || getCookie(sessionIdKey) === token;

/** Whoever plays without an account. */
export function guestInfo(): UserInfo {
  const username = localStorage.getItem("customTrainerName") || "Guest";
  const hasSession = (slot: number): boolean =>
    localStorage.getItem(`${getDataTypeKey(GameDataType.SESSION, slot)}_${username}`) !== null;
  const lastSessionSlot = SESSION_SLOTS.find(hasSession) ?? -1;
  guarded("Early saves stay where they are:", () => adoptNamelessSaves(username), undefined);
  return { username, lastSessionSlot, discordId: "", googleId: "", hasAdminRole: false };
}

/** Early games stored their saves without the player's name. */
function adoptNamelessSaves(username: string): void {
  const keys = [
    getDataTypeKey(GameDataType.SYSTEM),
    ...SESSION_SLOTS.map((slot) => getDataTypeKey(GameDataType.SESSION, slot)),
  ];
  for (const key of keys) {
    const old = localStorage.getItem(key);
    if (!old) {
      continue;
    }
    const own = `${key}_${username}`;
    const present = localStorage.getItem(own);
    if (present !== null) {
      localStorage.setItem(`${own}_bak`, present);
    }
    localStorage.setItem(own, old);
    localStorage.removeItem(key);
  }
}
