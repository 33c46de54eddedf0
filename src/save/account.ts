import { guarded } from "../core/guarded";
import { randomString } from "../core/random";
import { bypassLogin } from "../core/platform/standalone";
import { GameDataType } from "../core/enums/save";
import type { UserInfo } from "./api/account-api";
import { vantrelApi } from "./api/vantrel-api";
import { getDataTypeKey, SESSION_SLOTS } from "./storage-keys";

/** Who is logged in; nobody before `updateUserInfo` has succeeded. */
export let loggedInUser: UserInfo | null = null;

/** Tells this open page from others of the same account. */
export const clientSessionId = randomString(32);

/** Asks anew who is logged in: whether that succeeded, and the server's status. */
export async function updateUserInfo(): Promise<[success: boolean, status: number]> {
  if (bypassLogin) {
    loggedInUser = guest();
    return [true, 200];
  }
  const [info, status] = await vantrelApi.account.getInfo();
  if (!info) {
    return [false, status];
  }
  loggedInUser = info;
  return [true, 200];
}

function guest(): UserInfo {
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
