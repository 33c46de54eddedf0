import type { SpeciesId } from "../core/enums/species-id";
import { globalScene } from "../core/global-scene";
import { perRun } from "../core/per-run";
import { t } from "../core/text/i18n";
import { UNLIMITED_USES } from "../pt/records";
import { hasLimitedUses, isInsured } from "../pt/settlement";
import { askYesNo, PURCHASE, tell } from "./questions";

/** What was paid and given back at a retreat point. It is undone when the player stays after all. */
const pending = perRun("ptUsageSave", () => ({
  /** The uses added, by root species. */
  uses: new Map<SpeciesId, number>(),
  ptCost: 0,
}));

const WAVES_PER_INTERVAL = 30;
const MESSAGE_MS = 1500;

/** For each creature, by the interval of waves. */
const PRICES = {
  retreat: [100, 200, 400, 800, 1500, 4000, 9000, 18_000, 30_000],
  victory: [100, 200, 400, 800, 1500, 3000, 6000, 8000, 12_000],
};

/**
 * Offers a use of each limited member for PT, the insured for nothing. Answers whether they were saved. Nothing of it is
 * stored before the run ends: closing the page takes it back.
 */
export async function askSaveUsage(occasion: keyof typeof PRICES): Promise<boolean> {
  const { gameData, currentBattle } = globalScene;
  const limited = globalScene.getPlayerParty().filter((member) => hasLimitedUses(gameData, member));
  const count = limited.length;
  if (count === 0) {
    return false;
  }
  const interval = Math.floor((currentBattle!.waveIndex - 1) / WAVES_PER_INTERVAL);
  const price = PRICES[occasion][interval] ?? PRICES[occasion].at(-1)!;
  const free = limited.filter(isInsured).length;
  const cost = (count - free) * price;
  const isPaid = cost > 0;

  const say = (key: string): string =>
    t(`ptMode:usage.${key}`, { count, free, cost, price, interval: interval + 1, pt: gameData.pt });
  const notes = [
    ...(isPaid ? ["price", ...(free > 0 ? ["someInsured"] : [])] : ["allInsured"]),
    "effect",
    ...(occasion === "retreat" ? ["warning"] : []),
  ];
  const layout = {
    notes: notes.map(say).join("\n"),
    delay: PURCHASE.delay,
    isNoFinal: true,
    startsOnNo: isPaid,
  };
  if (!(await askYesNo(say(isPaid ? "ask" : "askFree"), layout))) {
    return false;
  }
  if (gameData.pt < cost) {
    await tell(say("tooDear"), MESSAGE_MS);
    return false;
  }

  gameData.addPt(-cost);
  const { critterInventory } = gameData.initPtSoudacheData();
  const uses = new Map<SpeciesId, number>();
  for (const root of limited.map(({ species }) => species.getRootSpeciesId())) {
    critterInventory[root] = (critterInventory[root] ?? 0) + 1;
    uses.set(root, (uses.get(root) ?? 0) + 1);
  }
  Object.assign(pending(), { uses, ptCost: cost });
  await tell(say("saved"), MESSAGE_MS);
  return true;
}

export function keepSavedUses(): void {
  Object.assign(pending(), { uses: new Map(), ptCost: 0 });
}

export function undoUsageSave(): void {
  const { gameData } = globalScene;
  const { uses, ptCost } = pending();
  if (uses.size === 0) {
    return;
  }
  const { critterInventory } = gameData.initPtSoudacheData();
  for (const [root, count] of uses) {
    if (critterInventory[root] !== UNLIMITED_USES) {
      critterInventory[root] = Math.max((critterInventory[root] ?? 0) - count, 0);
    }
  }
  gameData.addPt(ptCost);
  keepSavedUses();
}
