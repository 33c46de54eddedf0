import { PassiveAttr } from "../core/enums/creature";
import type { SpeciesId } from "../core/enums/species-id";
import { globalScene } from "../core/global-scene";
import { Overrides } from "../core/overrides";
import { t } from "../core/text/i18n";
import { UNLIMITED_USES } from "../pt/records";
import { PtStart } from "../run/pt-start";
import { generatePtSoudacheRetreatFloors } from "./retreat";

export const TICKET_PRICE = 300;
const MOST_OVERRIDDEN_PT = 100_000;

/** The party is chosen. `limited`: the root species of the members that will spend a use. */
export function startPtSoudacheRun(limited: SpeciesId[]): void {
  const scene = globalScene;
  scene.run.ptStart.ptSoudachePendingUsageCritter = limited;
  scene.money = scene.gameMode.getStartingMoney();
  scene.ptSoudacheEarned = getHeadStart();
  scene.ptSoudacheRetreatFloors = generatePtSoudacheRetreatFloors();
  delete scene.gameData.initPtSoudacheData().intervalChallenge;
}

function getHeadStart(): number {
  const points = Overrides.PT_SESSION_POINTS_OVERRIDE;
  if (points > MOST_OVERRIDDEN_PT) {
    console.warn(`[PT系统] PT_SESSION_POINTS_OVERRIDE值异常: ${points}（最大允许${MOST_OVERRIDDEN_PT}），已忽略`);
    return 0;
  }
  return points > 0 ? points : 0;
}

const getCost = (): number => TICKET_PRICE + globalScene.run.ptStart.ptSoudachePendingSpent;

/** Why a PT run can't begin. */
export function getStartRefusal(): string | undefined {
  const { gameMode, gameData } = globalScene;
  const isAffordable = !gameMode.isPtSoudache || gameData.pt >= getCost();
  return isAffordable ? undefined : t("ptMode:ticket.refused", { total: getCost(), balance: gameData.pt });
}

/**
 * Pays for a PT run, all at once, and hands over what was bought. It is saved with the first wave: whoever closes the page
 * before has neither paid nor a run.
 */
export function commitPendingPtSoudacheStartState(): void {
  const { gameMode, gameData, run } = globalScene;
  if (gameMode.isPtSoudache) {
    gameData.addPt(-getCost());
    handOver();
    run.ptStart = new PtStart();
  }
}

function handOver(): void {
  const scene = globalScene;
  const { ptStart } = scene.run;
  const { critterInventory } = scene.gameData.initPtSoudacheData();
  for (const species of ptStart.ptSoudachePendingUsageCritter) {
    if (critterInventory[species] !== UNLIMITED_USES) {
      critterInventory[species] = Math.max((critterInventory[species] ?? 0) - 1, 0);
    }
  }
  for (const species of ptStart.ptSoudachePendingGlobalPassiveUnlocks) {
    scene.gameData.starterData[species]!.passiveAttr |= PassiveAttr.UNLOCKED | PassiveAttr.ENABLED;
  }
  scene.ptSoudachePassiveEnabled = ptStart.ptSoudachePendingPassiveService;
  scene.ptSoudacheNoRetreatMode = ptStart.ptSoudachePendingNoRetreatMode;
  scene.gameMode.hasDynamicBalance = ptStart.ptSoudachePendingTalentMode;
  scene.ptSoudacheStartingItems = { ...ptStart.ptSoudachePendingStartingItems };
}
