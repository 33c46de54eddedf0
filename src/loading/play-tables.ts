import { initAbilities } from "../abilities/table/init-abilities";
import { initMysteryEncounters } from "../encounters/registry";
import { initMoves } from "../moves/init-moves";
import { initTrainerTypeDialogue } from "../trainers/dialogue";

/** Fills the tables that only a run needs. Those of the title must be there. */
export function initPlayTables(): void {
  initTrainerTypeDialogue();
  initMoves();
  initAbilities();
  initMysteryEncounters();
}
