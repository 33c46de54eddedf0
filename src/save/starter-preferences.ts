import { loggedInUser } from "./account";

/** What the player last chose for a species on the starter screen. */
export interface StarterAttributes {
  [choice: string]: unknown;
}
export type StarterPreferences = Record<number, StarterAttributes | undefined>;

/** Spares the writes that would change nothing. */
let storedText = "";

const key = (): string => `starterPrefs_${loggedInUser?.username}`;

export function loadStarterPreferences(): StarterPreferences {
  storedText = localStorage.getItem(key()) ?? "{}";
  try {
    return (JSON.parse(storedText) as StarterPreferences | null) ?? {};
  } catch {
    return {};
  }
}

export function saveStarterPreferences(preferences: StarterPreferences): void {
  const text = JSON.stringify(preferences);
  if (text === storedText) {
    return;
  }
  try {
    localStorage.setItem(key(), text);
  } catch {
    // Only a convenience: not worth a word to the player.
  }
  storedText = text;
}
