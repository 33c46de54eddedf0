import { Button } from "../../../../core/enums/button";
import { UiMode } from "../../../../core/enums/ui-mode";
import { globalScene } from "../../../../core/global-scene";
import { calcStarterPosition, CELL_WIDTH, COLUMNS } from "../../../species-grid/grid-layout";
import { doneIf, type Outcome, sound } from "../../../species-grid/outcome";
import { say } from "../catches";
import { Area } from "./area";
import type { BestiaryUiHandler as Screen } from "./bestiary-ui-handler";

const { UP, DOWN, LEFT, RIGHT } = Button;
const LAST_COLUMN = COLUMNS - 1;

export function press(screen: Screen, button: Button): Outcome {
  const { area, tray } = screen;
  switch (button) {
    case Button.SUBMIT:
      return "refused";
    case Button.CANCEL:
      cancel(screen);
      return "done";
    case Button.ACTION:
      confirm(screen);
      return "done";
    case Button.STATS:
      return doneIf(!tray && area !== Area.FILTERS && screen.focusFilters(0));
    case Button.CYCLE_LUCARA:
      return doneIf(!tray && area !== Area.SEARCH && screen.focusSearch(0));
    case Button.CYCLE_SHINY:
      return doneIf(!tray && screen.toggleDecorations());
    case Button.CYCLE_FORM:
      return doneIf(tray ? screen.focus(Area.GRID) : screen.openFormTray(), "ignored");
    case UP:
    case DOWN:
    case LEFT:
    case RIGHT:
      return doneIf(moveCursor(screen, button), "ignored");
    default:
      return "ignored";
  }
}

function confirm(screen: Screen): void {
  const { area, filterBar, selected, tray } = screen;
  if (area === Area.SEARCH) {
    screen.filterText.startSearch();
  } else if (area === Area.FILTERS && filterBar.openDropDown) {
    filterBar.toggleOptionState();
  } else if (area === Area.FILTERS) {
    filterBar.toggleDropDown();
  } else if (selected) {
    const wish = tray && { form: tray.formIndex };
    const list = screen.grid.species.map(({ speciesId }) => speciesId);
    void globalScene.ui.setOverlayMode(UiMode.BESTIARY_PAGE, {
      species: selected,
      formIndex: tray?.formIndex,
      wish,
      list,
    });
  }
}

/** Takes back the nearest thing there is, and at last the screen itself. */
function cancel(screen: Screen): void {
  const { area, filterBar, filterText } = screen;
  const column = filterBar.getColumn(filterBar.lastCursor);
  if (area === Area.FILTERS && filterBar.openDropDown) {
    filterBar.hideDropDowns();
  } else if (area === Area.FILTERS && !filterBar.getFilter(column)!.hasDefaultValues()) {
    filterBar.resetSelection(column);
  } else if (area === Area.SEARCH && filterText.values[filterText.lastCursor]) {
    filterText.setValue(filterText.lastCursor, "");
  } else if (area === Area.TRAY) {
    screen.focus(Area.GRID);
  } else {
    tryExit(screen);
  }
}

function tryExit(screen: Screen): void {
  const { ui } = globalScene;
  const stay = (): void => {
    void ui.returnTo(UiMode.BESTIARY);
    screen.clearText();
  };
  const leave = (): void => {
    stay();
    void ui.revertMode();
  };
  screen.showText(say("confirmExit"), { delay: 0 });
  void ui.setModeWithoutClear(UiMode.CONFIRM, { yes: leave, no: stay, yOffset: 19 });
}

function moveCursor(screen: Screen, direction: Button): boolean {
  switch (screen.area) {
    case Area.GRID:
      return leaveCell(screen, direction);
    case Area.FILTERS:
      return leaveFilter(screen, direction);
    case Area.SEARCH:
      return leaveSearch(screen, direction);
    default:
      return screen.tray!.moveCursor(direction) && screen.focus(Area.TRAY);
  }
}

function leaveCell(screen: Screen, direction: Button): boolean {
  const { grid, filterBar, filterText } = screen;
  const cursor = screen.getCursor();
  const column = cursor % COLUMNS;
  const middle = grid.x + calcStarterPosition(cursor).x + CELL_WIDTH / 2;
  const toFilters = (): boolean => screen.focusFilters(filterBar.getNearestFilter(middle - filterBar.x));
  const row = Math.floor(cursor / COLUMNS) - grid.scrollCursor;
  const toSearch = (): boolean => screen.focusSearch(Math.min(row, filterText.values.length - 1));
  switch (direction) {
    case UP:
      return cursor >= COLUMNS ? screen.setCursor(cursor - COLUMNS) : toFilters();
    case DOWN:
      return grid.rows > 1 ? screen.setCursor(cursor + COLUMNS < grid.total ? cursor + COLUMNS : column) : toFilters();
    case LEFT:
      return column > 0 ? screen.setCursor(cursor - 1) : toSearch();
    default:
      return column < LAST_COLUMN && cursor < grid.total - 1 ? screen.setCursor(cursor + 1) : toSearch();
  }
}

function leaveFilter(screen: Screen, direction: Button): boolean {
  const { filterBar: bar, grid } = screen;
  if (direction === LEFT || direction === RIGHT) {
    return screen.focusFilters(wrap(bar.lastCursor, direction === RIGHT, bar.numFilters));
  }
  if (bar.openDropDown) {
    return direction === UP ? bar.decDropDownCursor() : bar.incDropDownCursor();
  }
  const share = bar.lastCursor / (bar.numFilters - 1);
  const column = share < 0.5 ? Math.floor(LAST_COLUMN * share) : Math.ceil(LAST_COLUMN * share);
  const inLastRow = (grid.rows - 1) * COLUMNS + column;
  const lowest = inLastRow < grid.total ? inLastRow : inLastRow - COLUMNS;
  grid.scrollTo(direction === UP ? grid.rows : 0);
  return screen.setCursor(direction === UP ? lowest : column);
}

function leaveSearch(screen: Screen, direction: Button): boolean {
  const { filterText, grid } = screen;
  if (direction === UP || direction === DOWN) {
    return screen.focusSearch(wrap(filterText.lastCursor, direction === DOWN, filterText.values.length));
  }
  const row = Math.min(grid.scrollCursor + filterText.lastCursor, grid.rows - 1);
  return screen.setCursor(row * COLUMNS + (direction === LEFT ? LAST_COLUMN : 0));
}

const wrap = (index: number, forwards: boolean, count: number): number => (index + (forwards ? 1 : count - 1)) % count;

/** The first tap selects and the second opens. Beside an open tray a tap only closes that. */
export function onCellPointer(screen: Screen, index: number): void {
  if (screen.tray) {
    sound(press(screen, Button.CANCEL));
  } else if (index < screen.grid.total) {
    sound(screen.setCursor(index) ? "done" : press(screen, Button.ACTION));
  }
}

export function onTrayPointer(screen: Screen, index: number): void {
  sound(screen.tray!.setCursor(index) && screen.focus(Area.TRAY) ? "done" : press(screen, Button.ACTION));
}

export function onFilterPointer(screen: Screen, column: number): void {
  const { filterBar: bar } = screen;
  const wasOpen = bar.openDropDown && bar.lastCursor === column;
  bar.hideDropDowns();
  screen.focusFilters(column);
  if (!wasOpen) {
    bar.toggleDropDown();
  }
  sound("done");
}

export function onSearchPointer(screen: Screen, row: number): void {
  screen.focusSearch(row);
  sound(press(screen, Button.ACTION));
}

/** The cursor keeps its place on the screen. */
export function onScrollBarPointer(screen: Screen, row: number): void {
  const { grid, area } = screen;
  const before = grid.firstInSight;
  grid.scrollTo(row);
  if (area === Area.GRID || area === Area.TRAY) {
    screen.setCursor(screen.getCursor() + grid.firstInSight - before);
  } else {
    screen.focus(area);
  }
}
