import { globalScene } from "../../core/global-scene";
import type { EryouSession } from "../../run/eryou-run";

/** The scene keeps the session of a finished run, so only the game mode tells whether one is being played. */
export function currentEryouSession(): EryouSession | null {
  return globalScene.gameMode?.isEryou ? globalScene.eryouSession : null;
}

export const currentDungeon = (): EryouSession | null => ofKind("dungeon");
export const currentAbyss = (): EryouSession | null => ofKind("abyss");

function ofKind(kind: EryouSession["kind"]): EryouSession | null {
  const session = currentEryouSession();
  return session?.kind === kind ? session : null;
}
