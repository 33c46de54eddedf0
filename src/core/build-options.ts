// What whoever builds the game may set, as VITE_… variables of the build's environment.
const environment: Record<string, string | undefined> = import.meta.env ?? {};

/** Address of the account and save server; by default the one that serves the page. */
export const API_BASE_URL = environment.VITE_API_BASE_URL ?? "";

/** The game's own web domain. A session cookie set for it counts on every host below it. */
export const SITE_COOKIE_DOMAIN = environment.VITE_SITE_COOKIE_DOMAIN ?? "vantrel.example";

export const USE_SEASONAL_SPLASH_MESSAGES = false;

/** Hides saves and exported files from a casual look. Games with another one can't read each other's. */
export const SAVE_CIPHER_PASSPHRASE = environment.VITE_SAVE_CIPHER_PASSPHRASE ?? "Qm7vRt2LxK9pWd4N";

/** What the outside services know this game by; players sign in through them. */
export const DISCORD_CLIENT_ID = environment.VITE_DISCORD_CLIENT_ID ?? "";
export const GOOGLE_CLIENT_ID = environment.VITE_GOOGLE_CLIENT_ID ?? "";
