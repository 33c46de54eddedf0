/** Played once, in place of the music. */
export const FANFARES: ReadonlySet<string> = new Set([
  "level_up_fanfare",
  "item_fanfare",
  "minor_fanfare",
  "heal",
  "evolution",
  "evolution_fanfare",
]);

/** The short pieces that every run needs. They lie in a folder of their own. */
export const JINGLES: ReadonlySet<string> = new Set([
  ...FANFARES,
  "victory_trainer",
  "victory_team_voltaine",
  "victory_gym",
  "victory_champion",
]);
