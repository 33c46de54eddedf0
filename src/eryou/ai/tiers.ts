import { globalScene } from "../../core/global-scene";

/** How much an enemy sees beyond the right moment for a status move. */
export enum EryouAiTier {
  OFF,
  BASIC,
  TACTICAL,
  HUNT,
}

const { OFF } = EryouAiTier;

/** From difficulty or floor 1 on. */
const TIERS = {
  dungeon: [OFF, OFF, OFF, OFF, OFF, OFF, OFF],
  abyss: [OFF, OFF, OFF, OFF, OFF, OFF, OFF, OFF, OFF, OFF, OFF],
};

export function getEryouAiTier(): EryouAiTier {
  const { gameMode, eryouSession } = globalScene;
  return gameMode.isEryou && eryouSession ? tierAt(TIERS[eryouSession.kind], eryouSession.level) : OFF;
}

function tierAt(table: EryouAiTier[], level: number): EryouAiTier {
  return table[Math.min(Math.max(Math.trunc(level), 1), table.length) - 1] ?? OFF;
}
