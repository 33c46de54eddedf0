// What a publisher may set: the file .env lists it all.
const environment: Record<string, string | undefined> = import.meta.env ?? {};

/** Address of the account and save server; by default the one that serves the page. */
export const API_BASE_URL = environment.VITE_API_BASE_URL ?? "";

/** The game's own web domain. A session cookie set for it counts on every host below it. */
export const SITE_COOKIE_DOMAIN = environment.VITE_SITE_COOKIE_DOMAIN ?? "vantrel.example";

/** Hides saves and exported files from a casual look. Games with another one can't read each other's. */
export const SAVE_CIPHER_PASSPHRASE = environment.VITE_SAVE_CIPHER_PASSPHRASE ?? "Qm7vRt2LxK9pWd4N";

/** What the outside services know this game by; players sign in through them. Empty where it isn't offered. */
export const DISCORD_CLIENT_ID = environment.VITE_DISCORD_CLIENT_ID ?? "";
export const GOOGLE_CLIENT_ID = environment.VITE_GOOGLE_CLIENT_ID ?? "";
export const DISCORD_SIGN_IN_PAGE = environment.VITE_DISCORD_SIGN_IN_PAGE ?? "https://discord.com/oauth2/authorize";
export const GOOGLE_SIGN_IN_PAGE =
  environment.VITE_GOOGLE_SIGN_IN_PAGE ?? "https://accounts.google.com/o/oauth2/v2/auth";

/**
 * The server's path for a code, good for one use, by which it knows the account that a service shall be linked to. A
 * server without one is told the session token itself.
 */
export const LINK_CODE_PATH = environment.VITE_LINK_CODE_PATH ?? "/auth/linkcode";

/** Where the app's players look for a newer one. */
export const UPDATE_PAGE = environment.VITE_UPDATE_PAGE ?? "";

/** The video channel that announces updates. With a page, a card invites to it after the start. */
export const updatesChannel = {
  owner: environment.VITE_CHANNEL_OWNER ?? "Vantrel",
  page: environment.VITE_CHANNEL_PAGE ?? "",
};

/** Pages of the game's community. The menu leaves out those without an address. */
export const communityPages = {
  wiki: environment.VITE_WIKI_PAGE ?? "",
  /** By the first two letters of the language; the others read the general one. */
  wikiByLanguage: {
    de: environment.VITE_WIKI_PAGE_DE,
    fr: environment.VITE_WIKI_PAGE_FR,
    ko: environment.VITE_WIKI_PAGE_KO,
    zh: environment.VITE_WIKI_PAGE_ZH,
  } as Record<string, string | undefined>,
  chat: environment.VITE_CHAT_PAGE ?? "",
  repository: environment.VITE_REPOSITORY_PAGE ?? "",
  forum: environment.VITE_FORUM_PAGE ?? "",
  sponsoring: environment.VITE_SPONSORING_PAGE ?? "",
  battleSimulator: environment.VITE_BATTLE_SIMULATOR_PAGE ?? "",
};
