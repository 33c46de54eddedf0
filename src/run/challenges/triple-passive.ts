import type { Critter } from "../../field/critter";
import type { GameMode } from "../game-mode";

/** The challenge of three passives, which cannot be chosen yet, would give the creature its three. */
export function giveTriplePassives(_gameMode: GameMode, _critter: Critter): void {}
