import { SITE_COOKIE_DOMAIN } from "../build-options";

/** The cookie that holds the session token. */
export const sessionIdKey = "vantrel_sessionId";

const DAYS_KEPT = 90;

export function setCookie(name: string, value: string): void {
  const expires = new Date(Date.now() + DAYS_KEPT * 24 * 60 * 60 * 1000).toUTCString();
  document.cookie = `${name}=${value};Secure;SameSite=Strict;Domain=${window.location.hostname};Path=/;Expires=${expires}`;
}

/** Older copies may stand under another domain, so all of them are removed. */
export function removeCookie(name: string): void {
  for (const domain of [`Domain=${SITE_COOKIE_DOMAIN};`, `Domain=${window.location.hostname};`, ""]) {
    document.cookie = `${name}=;Secure;SameSite=Strict;${domain}Path=/;Max-Age=-1`;
  }
}

/** A cookie that stands there twice is removed: nobody can tell which token is the valid one. */
export function getCookie(name: string): string {
  const cookies = document.cookie.split(";");
  if (cookies.filter((cookie) => cookie.includes(name)).length > 1) {
    removeCookie(name);
    return "";
  }
  const own = cookies.map((cookie) => cookie.trimStart()).find((cookie) => cookie.startsWith(`${name}=`));
  return own?.slice(name.length + 1) ?? "";
}
