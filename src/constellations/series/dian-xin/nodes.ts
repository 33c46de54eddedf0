import { debugLog } from "../../../core/debug-log";
import { SpeciesId } from "../../../core/enums/species-id";
import type { Critter } from "../../../field/critter";
import { nodesOf, registerConstellation, seriesNodeActive } from "../../nodes";
import { hasQorvaEffect } from "../../qorva-effects";

const SPECIES = [SpeciesId.FERRIT, SpeciesId.SPARNIT, SpeciesId.FLUFFIN, SpeciesId.PINWHISK];
export const DIAN_XIN_NODE = { CHARGE: 1, ECHO: 2, NET: 3, BACKLASH: 5, THUNDER: 6 };
export const ELECTRIFIED = { key: "shock:electrified", turns: 3 };

for (const root of SPECIES) {
  registerConstellation(root, nodesOf("constellations/dianXin"), {
    exclusiveNodes: Object.values(DIAN_XIN_NODE),
    seriesTag: "rebel",
  });
}

export const logDianXin = (line: string): void => debugLog("battle", `[感电] ${line}`);

export const dianXinNodeActive = (critter: Critter, node: number): boolean =>
  critter.isPlayer() && seriesNodeActive(SPECIES, critter, node);

export const isElectrified = (critter: Critter | undefined): boolean => hasQorvaEffect(critter, ELECTRIFIED.key);
