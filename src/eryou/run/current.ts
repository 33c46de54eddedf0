import { globalScene } from "../../core/global-scene";
import type { EryouSession } from "../../run/eryou-run";

export const currentDungeon = (): EryouSession | null => ofKind("dungeon");
export const currentAbyss = (): EryouSession | null => ofKind("abyss");

function ofKind(kind: EryouSession["kind"]): EryouSession | null {
  const session = globalScene.eryouSession;
  return session?.kind === kind ? session : null;
}
