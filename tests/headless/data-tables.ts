import { initPlayTables } from "../../src/battle/loading/play-tables";
import { initTitleTables } from "../../src/battle/loading/title-tables";

/** Fills every table of the game. The texts must be there. */
export function initDataTables(): void {
  initTitleTables();
  initPlayTables();
}
