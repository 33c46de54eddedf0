import { debugLog } from "../../../core/debug-log";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import { constellationLevel, NODES, nodesOf, registerConstellation, seriesNodeActive } from "../../nodes";
import { applyQorvaEffect, resistId } from "../../qorva-effects";
import { livingParty } from "../../sides";

// In an Eryou run a lit healer hurts nobody: its attacks heal. In every other mode it fights like anybody else.

export const HEALER_TEXTS = "constellations/healer";
export const HEALER_NODE = { CHANT: 1, OVERFLOW: 2, CLEANSE: 3, BOND: 4, WISH: 5, RESONANCE: 6 };

const SPECIES = [SpeciesId.PEBBLY, SpeciesId.BESSOMA, SpeciesId.LELLOW, SpeciesId.ATTENDLE];
const DAMAGE_CUT = 0.15;

for (const root of SPECIES) {
  registerConstellation(root, nodesOf(HEALER_TEXTS), { exclusiveNodes: NODES, seriesTag: "guard" });
}

export const logHealer = (line: string): void => debugLog("battle", `[生命的余响] ${line}`);

export const healerNodeActive = (critter: Critter, node: number): boolean => seriesNodeActive(SPECIES, critter, node);

/** How many nodes are lit; 0 for whoever is no healer. */
export function healerLevelOf(critter: Critter): number {
  const root = critter.species.getRootSpeciesId();
  return SPECIES.includes(root) ? constellationLevel(globalScene.gameData.ptSoudacheData, root) : 0;
}

/** Whether it is at work as a healer. */
export function healerResourceAvailable(critter: Critter): boolean {
  return (
    !!globalScene.gameMode.isEryou &&
    critter.isPlayer() &&
    !critter.isFainted() &&
    critter.isOnField() &&
    healerNodeActive(critter, HEALER_NODE.CHANT)
  );
}

export const findHealerWithNode = (node: number): Critter | undefined =>
  livingParty().find((member) => healerNodeActive(member, node));

/** Both badges stand for the same cut in damage, which counts once. */
export function protect(critter: Critter, badge: "healer:cleanse" | "healer:guard", turns: number): void {
  applyQorvaEffect(critter, badge, { turns });
  applyQorvaEffect(critter, resistId(DAMAGE_CUT), { turns });
}
