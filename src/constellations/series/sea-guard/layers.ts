import type { Stat } from "../../../core/enums/creature";
import { SpeciesId } from "../../../core/enums/species-id";
import { isAttackingStat, isDefendingStat } from "../../../core/rules/stats";
import type { Critter } from "../../../field/critter";
import { stayState } from "../../../field/system-state";
import { addHooks } from "../../../battle/moments";
import { getJiemingCritter } from "../../jieming/supporter";
import { type OfSpecies, seriesNodeActive } from "../../nodes";

// Layers of the sea's guard harden an ally for as long as it stays on the field, and four of them strengthen it too.

export const SEA_GUARD_SPECIES = [SpeciesId.TULLOW, SpeciesId.TIDRIN];
export const SEA_GUARD_NODE = { GUARD: 1, PUPPETEER: 2, LIGHTING: 3, POISE: 4, CHASE: 5, FINALE: 6 };

export const MOST_LAYERS = 6;
const STRONG_FROM = 4;
const DEFENSE_PER_LAYER = 0.04;
const ATTACK_PER_LAYER = 0.03;
const SHIELD_COST = 2;

/** The shares by which the layers raise its stats stand beside them in the save. */
export const seaGuard = stayState("seaGuard", { layers: 0, defRatio: 0, atkRatio: 0 });

export const jiemingNodeActive = (critter: OfSpecies | undefined, node: number): boolean =>
  seriesNodeActive(SEA_GUARD_SPECIES, critter, node);

export function addSeaGuard(critter: Critter, change: number): void {
  seaGuard(critter).layers = Math.min(Math.max(seaGuard(critter).layers + change, 0), MOST_LAYERS);
  applySeaGuardBonuses(critter);
  void critter.updateInfo();
}

export function removeSeaGuard(critter: Critter, count: number): void {
  addSeaGuard(critter, -count);
}

export function applySeaGuardBonuses(critter: Critter): void {
  const { layers } = seaGuard(critter);
  seaGuard(critter).defRatio = layers * DEFENSE_PER_LAYER;
  seaGuard(critter).atkRatio = layers >= STRONG_FROM ? layers * ATTACK_PER_LAYER : 0;
}

/** The layers that a shield given now takes with it when it runs out. */
export function seaGuardShieldCost(target: Critter): number {
  return seaGuard(target).layers >= STRONG_FROM && !jiemingNodeActive(getJiemingCritter(), SEA_GUARD_NODE.FINALE)
    ? SHIELD_COST
    : 0;
}

function layerFactor(critter: Critter, stat: Stat): number {
  if (isDefendingStat(stat)) {
    return 1 + seaGuard(critter).defRatio;
  }
  return isAttackingStat(stat) ? 1 + seaGuard(critter).atkRatio : 1;
}

addHooks("seaGuard", { statFactor: ({ critter, stat }) => layerFactor(critter, stat) });
