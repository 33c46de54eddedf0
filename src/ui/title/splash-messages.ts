export const BATTLES_WON = "splashMessages:battlesWon";

/** The number of battles comes more often than any other line. */
const BATTLES_WON_ENTRIES = 10;

/** Lines beside the title, all in the texts as "line1" and so on; the first has a second place in the hat. */
const LINES = 123;

export function getSplashMessages(): string[] {
  const lines = Array.from({ length: LINES }, (_, i) => `splashMessages:line${i + 1}`);
  return [...Array<string>(BATTLES_WON_ENTRIES).fill(BATTLES_WON), ...lines, lines[0]!];
}
