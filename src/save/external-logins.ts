import { API_BASE_URL, DISCORD_CLIENT_ID, GOOGLE_CLIENT_ID } from "../core/build-options";

const services = {
  discord: {
    address: "https://discord.com/oauth2/authorize",
    values: { client_id: DISCORD_CLIENT_ID, scope: "identify", prompt: "none" },
  },
  google: {
    address: "https://accounts.google.com/o/oauth2/v2/auth",
    values: { client_id: GOOGLE_CLIENT_ID, scope: "openid" },
  },
};

/** Leaves the page for a service that knows the player. It leads back through the account server. */
export function signInWith(service: keyof typeof services): void {
  const { address, values } = services[service];
  const server = new URL(API_BASE_URL, window.location.href).href.replace(/\/$/, "");
  const query = new URLSearchParams({
    ...values,
    response_type: "code",
    redirect_uri: `${server}/auth/${service}/callback`,
  });
  window.open(`${address}?${query}`, "_self");
}
