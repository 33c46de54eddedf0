import { globalScene } from "../core/global-scene";
import { isRecord } from "../core/records/stored-values";
import type { SystemSaveData } from "./records/system-save-data";

// What a wave brings is saved with the next one, together with the run. So whoever has to play a wave again has nothing of it
// yet, and gets it once.

/**
 * For what the player changes in a menu, which is saved at once. To be called before; the answer saves all that has been
 * changed since, and in a wave nothing else.
 */
export function beginChange(): () => Promise<boolean> {
  const { gameData, currentBattle } = globalScene;
  if (!currentBattle) {
    return () => gameData.saveSystem();
  }
  const before = structuredClone(gameData.getSystemSaveData());
  const update = (saved: SystemSaveData): SystemSaveData => {
    const changed = carryOver(saved, before, gameData.getSystemSaveData()) as SystemSaveData;
    // Paid with what the wave has brought, it waits for the next one too.
    return isOwing(changed) ? saved : { ...changed, timestamp: gameData.player.now() };
  };
  return () => gameData.saveAll({ skipAccountCheck: true, sync: true, storedSession: true, storedSystem: update });
}

/** Makes the same change to what is saved as has been made to the live value. */
function carryOver(saved: unknown, before: unknown, after: unknown): unknown {
  if (typeof saved === "number" && typeof before === "number" && typeof after === "number") {
    return saved + after - before;
  }
  if (Array.isArray(saved) && Array.isArray(before) && Array.isArray(after)) {
    const changed = saved.map((entry, i) => (i < before.length ? carryOver(entry, before[i], after[i]) : entry));
    return [...changed, ...after.slice(before.length)];
  }
  if (isRecord(saved) && isRecord(before) && isRecord(after)) {
    const changed = Object.keys(after).map((key) => [key, carryOver(saved[key], before[key], after[key])]);
    return { ...saved, ...Object.fromEntries(changed) };
  }
  return before === after ? saved : after;
}

const isOwing = ({ voucherCounts, starterData }: SystemSaveData): boolean =>
  [...Object.values(voucherCounts), ...Object.values(starterData!).map(({ candyCount }) => candyCount)].some(
    (count) => count < 0,
  );
