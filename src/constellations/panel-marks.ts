import type { Critter } from "../field/critter";
import type { BattleInfo } from "../ui/battle/info/battle-info";

// What constellations hang on a creature's panel. None can be lit yet, so there is nothing to draw.

/** The pips of calling cards, Chi Xin, Nian Li and a healer's vigor. */
export function updateResourceGauges(_panel: BattleInfo, _critter: Critter): void {}

/** The shield line, the badges of guards and the row of a squad's effects. */
export function updateSquadMarks(_panel: BattleInfo, _critter: Critter): void {}
