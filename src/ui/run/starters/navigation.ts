import { Button } from "../../../core/enums/button";
import { calcStarterPosition, COLUMNS } from "../../species-grid/grid-layout";
import { Area, findClosestStarterIndex, findClosestStarterRow } from "./layout";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

const { UP, DOWN, LEFT, RIGHT } = Button;
const LAST_COLUMN = COLUMNS - 1;
/** The rows in sight from here on lie beside the start button. */
const START_ROW = 7;
/** The filter bar spans so many cells: those of the grid and the party's two. */
const BAR_CELLS = 11;
const ICON_MIDDLE = 10;

/** Takes the cursor one step, within its area or into the next. Answers whether it went anywhere. */
export function moveCursor(screen: Screen, direction: Button): boolean {
  switch (screen.area) {
    case Area.GRID:
      return screen.grid.total > 0 ? leaveCell(screen, direction) : screen.focusFilters();
    case Area.FILTERS:
      return leaveFilter(screen, direction);
    default:
      return direction === UP || direction === DOWN ? climbColumn(screen, direction) : leaveColumn(screen, direction);
  }
}

function leaveCell(screen: Screen, direction: Button): boolean {
  const { grid } = screen;
  const cursor = screen.getCursor();
  const row = Math.floor(cursor / COLUMNS);
  const column = cursor % COLUMNS;
  const toFilters = (): boolean =>
    screen.focusFilters(screen.filterBar.getNearestFilter(calcStarterPosition(cursor).x + ICON_MIDDLE));
  switch (direction) {
    case UP:
      return row > 0 ? screen.setCursor(cursor - COLUMNS) : toFilters();
    case DOWN:
      return grid.rows === 1 ? toFilters() : screen.setCursor(row < grid.rows - 1 ? cursor + COLUMNS : column);
    case LEFT:
      return column > 0 ? screen.setCursor(cursor - 1) : leaveRow(screen, cursor + LAST_COLUMN);
    default:
      return column < LAST_COLUMN && cursor < grid.total - 1
        ? screen.setCursor(cursor + 1)
        : leaveRow(screen, cursor - column);
  }
}

/** Either end of a row leads to what stands beside it in the party's column, or round to its other end. */
function leaveRow(screen: Screen, otherEnd: number): boolean {
  const { party } = screen;
  const row = Math.floor((screen.getCursor() - screen.grid.firstInSight) / COLUMNS);
  if (row === 0) {
    return screen.focus(Area.RANDOM);
  }
  if (party.members.length === 0) {
    return party.isEryouTeam ? screen.focus(Area.START) : screen.setCursor(otherEnd);
  }
  const slots = party.members.map((_, i) => party.slotOf(i));
  return row < START_ROW ? screen.focusMember(findClosestStarterIndex(row, slots)) : screen.focus(Area.START);
}

function leaveFilter(screen: Screen, direction: Button): boolean {
  const { filterBar: bar, grid } = screen;
  const { lastCursor: column, numFilters } = bar;
  if (direction === LEFT || direction === RIGHT) {
    return screen.focusFilters((column + (direction === LEFT ? -1 : 1) + numFilters) % numFilters);
  }
  if (bar.openDropDown) {
    return direction === UP ? bar.decDropDownCursor() : bar.incDropDownCursor();
  }
  if (column === numFilters - 1) {
    return screen.focus(direction === UP && screen.party.members.length > 0 ? Area.START : Area.RANDOM);
  }
  if (grid.total === 0) {
    return false;
  }
  const columnAt = (share: number): number => Math.min(LAST_COLUMN, Math.floor(share * BAR_CELLS));
  if (direction === DOWN) {
    return screen.setCursor(columnAt(column / (numFilters - 1)));
  }
  const inLastRow = grid.total - (grid.total % COLUMNS) + columnAt((column + 0.5) / numFilters);
  grid.scrollTo(grid.rows);
  return screen.setCursor(inLastRow < grid.total ? inLastRow : inLastRow - COLUMNS);
}

/** Up and down the party's column, which ends in the filter bar either way. */
function climbColumn(screen: Screen, direction: Button): boolean {
  const { party, memberCursor } = screen;
  const size = party.members.length;
  const toFilters = (): boolean => screen.focusFilters(screen.filterBar.numFilters - 1);
  const toMember = (index: number): boolean =>
    party.members[index] ? screen.focusMember(index) : screen.focus(index < 0 ? Area.RANDOM : Area.START);
  switch (screen.area) {
    case Area.RANDOM:
      return direction === DOWN && size > 0 ? toMember(0) : toFilters();
    case Area.PARTY:
      return toMember(memberCursor + (direction === UP ? -1 : 1));
    case Area.START:
      return direction === UP ? toMember(size - 1) : party.isEryouTeam ? screen.focus(Area.EXIT) : toFilters();
    default:
      return direction === UP ? screen.focus(Area.START) : toFilters();
  }
}

/** Sideways back into the grid, at the row that is level with the cursor. */
function leaveColumn(screen: Screen, direction: Button): boolean {
  const { grid, area } = screen;
  if (grid.total === 0) {
    return false;
  }
  const besideMember = findClosestStarterRow(screen.party.slotOf(screen.memberCursor), grid.rowsInSight);
  const row = area === Area.PARTY ? besideMember : area === Area.START ? grid.rowsInSight - 1 : 0;
  return screen.setCursor(grid.firstInSight + row * COLUMNS + (direction === LEFT ? LAST_COLUMN : 0));
}
