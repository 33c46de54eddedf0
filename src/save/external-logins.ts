import {
  API_BASE_URL,
  DISCORD_CLIENT_ID,
  DISCORD_SIGN_IN_PAGE,
  GOOGLE_CLIENT_ID,
  GOOGLE_SIGN_IN_PAGE,
  LINK_CODE_PATH,
} from "../core/build-options";
import type { Player } from "./player";

export type LoginService = "discord" | "google";

const services = {
  discord: { page: DISCORD_SIGN_IN_PAGE, values: { client_id: DISCORD_CLIENT_ID, scope: "identify", prompt: "none" } },
  google: { page: GOOGLE_SIGN_IN_PAGE, values: { client_id: GOOGLE_CLIENT_ID, scope: "openid" } },
};

/** The services that this game is known to. */
export const loginServices = (Object.keys(services) as LoginService[]).filter(
  (service) => services[service].values.client_id,
);

/** Leaves the page for a service that knows the player. It leads back through the account server. */
export function signInWith(service: LoginService, state?: string): void {
  const { page, values } = services[service];
  const server = new URL(API_BASE_URL, window.location.href).href.replace(/\/$/, "");
  const query = new URLSearchParams({
    ...values,
    response_type: "code",
    redirect_uri: `${server}/auth/${service}/callback`,
    ...(state !== undefined && { state }),
  });
  window.open(`${page}?${query}`, "_self");
}

/** As signing in, but the account that is open remembers the service. */
export async function linkWith(service: LoginService, player: Player): Promise<void> {
  signInWith(service, await getLinkState(player));
}

/** By this the server knows whose account it is when the service leads back. The session token stays here if it can. */
async function getLinkState({ token }: Player): Promise<string> {
  if (!LINK_CODE_PATH) {
    return token;
  }
  const response = await fetch(API_BASE_URL + LINK_CODE_PATH, { method: "POST", headers: { Authorization: token } });
  if (!response.ok) {
    throw new Error(`The server gives no code for linking (${response.status})`);
  }
  return response.text();
}
