/** Saves and stored settings carry it, and texts are fetched anew when it changes. */
export const appVersion = "5.2.2";
