import { initPlayTables } from "../../src/loading/play-tables";
import { initTitleTables } from "../../src/loading/title-tables";

let areFilled = false;

/** Fills every table of the game, once for all pages that a file opens: nothing changes them. The texts must be there. */
export function initDataTables(): void {
  if (!areFilled) {
    initTitleTables();
    initPlayTables();
    areFilled = true;
  }
}
