import { Refusal } from "./refusal.ts";

/** An outside service that knows who a player is. */
export interface Provider {
  clientId?: string;
  clientSecret?: string;
  /** Gives a token for the code with which the player comes back. */
  tokenAddress: string;
  /** Tells whose token it is. */
  userAddress: string;
  /** The member of its answer that names the user. */
  idField: string;
}

export type ProviderName = "discord" | "google";

export const providers: Record<ProviderName, Provider> = {
  discord: {
    clientId: process.env.VITE_DISCORD_CLIENT_ID,
    clientSecret: process.env.DISCORD_CLIENT_SECRET,
    tokenAddress: "https://discord.com/api/oauth2/token",
    userAddress: "https://discord.com/api/users/@me",
    idField: "id",
  },
  google: {
    clientId: process.env.VITE_GOOGLE_CLIENT_ID,
    clientSecret: process.env.GOOGLE_CLIENT_SECRET,
    tokenAddress: "https://oauth2.googleapis.com/token",
    userAddress: "https://openidconnect.googleapis.com/v1/userinfo",
    idField: "sub",
  },
};

/** Asks the provider who has come back with this code. */
export async function identify(provider: Provider, code: string, redirect: string): Promise<string> {
  const { clientId, clientSecret } = provider;
  if (!clientId || !clientSecret) {
    throw new Refusal("this server is not set up for that provider", 501);
  }
  const body = new URLSearchParams({
    grant_type: "authorization_code",
    client_id: clientId,
    client_secret: clientSecret,
    redirect_uri: redirect,
    code,
  });
  const { access_token: token } = await ask(provider.tokenAddress, { method: "POST", body });
  const user = await ask(provider.userAddress, { headers: { Authorization: `Bearer ${String(token)}` } });
  const id = user[provider.idField];
  if (typeof id !== "string" || id === "") {
    throw new Refusal("the provider did not say who you are", 502);
  }
  return id;
}

async function ask(address: string, init: RequestInit): Promise<Record<string, unknown>> {
  const response = await fetch(address, { ...init, signal: AbortSignal.timeout(10_000) });
  if (!response.ok) {
    throw new Refusal("the provider refused the sign-in", 502);
  }
  return (await response.json()) as Record<string, unknown>;
}
