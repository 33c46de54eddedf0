/*
 * Turns key presses and pointer events into actions on the screen. processButton() is the way in
 * for keys, and the pointer functions mostly select first and then go through the same confirm(),
 * so both ways obey the same checks. Helpers report an Outcome, which sound() plays and turns into
 * the answer for the caller. The screen owns the cursor, the party and the filter bar; this code
 * keeps no state.
 */
import { Button } from "../../../core/enums/button";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { randItem } from "../../../core/random";
import { openEryouSearch } from "./preset-team";
import { takesPointer } from "../../battle/pointing";
import { doneIf, type Outcome, sound } from "../../species-grid/outcome";
import { getCaughtAttr } from "../../species-grid/unlocks";
import { Area } from "./layout";
import { tryExit, tryStart } from "./leaving";
import { moveCursor } from "./navigation";
import { openSpeciesMenu } from "./species-menu";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

export function processButton(screen: Screen, button: Button): boolean {
  switch (button) {
    case Button.SUBMIT:
      return sound(doneIf(tryStart(screen)));
    case Button.ACTION:
      return sound(confirm(screen));
    case Button.CANCEL:
      cancel(screen);
      return sound("done");
    case Button.STATS:
      // Opens the first filter column from anywhere else; with the cursor already on the filters
      // it does nothing.
      if (screen.area !== Area.FILTERS) {
        screen.focusFilters(0);
        screen.filterBar.toggleDropDown();
      }
      return false;
    case Button.UP:
    case Button.DOWN:
    case Button.LEFT:
    case Button.RIGHT:
      // A cursor that cannot move counts as ignored rather than refused.
      return sound(doneIf(moveCursor(screen, button), "ignored"));
    default:
      return sound(cycle(screen, button));
  }
}

function confirm(screen: Screen): Outcome {
  const { filterBar: bar, selected } = screen;
  switch (screen.area) {
    case Area.EXIT:
      tryExit(screen);
      return "done";
    case Area.START:
      return doneIf(tryStart(screen));
    case Area.FILTERS:
      // With a list open the press sets the option under the cursor, otherwise it opens the
      // column's list.
      if (bar.openDropDown) {
        bar.toggleOptionState();
      } else {
        bar.toggleDropDown();
      }
      return "done";
    case Area.RANDOM:
      if (screen.party.isEryouTeam) {
        openEryouSearch(screen);
        return "done";
      }
      return doneIf(pickAtRandom(screen));
    default:
      // The grid and the party both end here. An uncaught species gets no menu unless the screen
      // offers such species.
      if (!selected || !(getCaughtAttr(selected.species) || screen.offersUncaught)) {
        return "refused";
      }
      openSpeciesMenu(screen);
      return "done";
  }
}

function pickAtRandom(screen: Screen): boolean {
  // Candidates may include uncaught species, but chance picks among the caught ones only.
  const candidates = screen.getCandidates().filter(getCaughtAttr);
  if (candidates.length === 0) {
    return false;
  }
  // Selected first, because addToParty() takes no species and works on the selection.
  screen.setSpecies(randItem(candidates));
  return screen.addToParty();
}

/** Takes back the latest thing: an open list, a column's filter, a member, and at last the screen. */
function cancel(screen: Screen): void {
  const { filterBar: bar, party } = screen;
  // The column the cursor was last on, whose filter is reset before any member is given up.
  const column = bar.getColumn(bar.lastCursor);
  if (bar.openDropDown) {
    bar.hideDropDowns();
  } else if (screen.area === Area.FILTERS && !bar.getFilter(column)!.hasDefaultValues()) {
    bar.resetSelection(column);
  } else if (party.members.length > 0) {
    // Removes the member that was added last, one per press.
    screen.popStarter(party.members.length - 1);
  } else {
    tryExit(screen);
  }
}

function cycle(screen: Screen, button: Button): Outcome {
  const change = screen.getCycle(button);
  if (!change) {
    return "ignored";
  }
  // Compared before screen.change(), which replaces the selected choice. A change that leaves
  // shiny out, such as a new nature, never sparkles.
  const startsToShine = change.shiny && !screen.selected!.shiny;
  screen.change(change);
  if (startsToShine) {
    globalScene.playSound("se/sparkle");
  }
  // The sparkle has already been played, so the usual sound is left out.
  return doneIf(!startsToShine, "silent");
}

export const canPointerAct = (screen: Screen): boolean =>
  takesPointer(UiMode.STARTER_SELECT) && !screen.blockInput && !screen.tutorialActive && !screen.ivEditor;

/** The first press selects, the second opens the menu. */
export function onStarterGridPointer(screen: Screen, index: number): void {
  if (index < screen.grid.total) {
    // setCursor() answers false when the cursor was already there, which makes this the second
    // press.
    sound(screen.setCursor(index) ? "done" : confirm(screen));
  } else if (screen.area === Area.FILTERS && screen.grid.total > 0) {
    // A press beside an open list closes it.
    screen.setCursor(screen.grid.firstInSight);
  }
}

/** A member is selected first, like a cell; the buttons act at once. */
export function onColumnPointer(screen: Screen, area: Area, slot?: number): void {
  const { party } = screen;
  if (area === Area.PARTY) {
    // Slots are places in the column and need not equal the member's index, so the index is looked
    // up; an empty slot gives -1.
    const index = party.members.findIndex((_, i) => party.slotOf(i) === slot);
    sound(index === -1 ? "ignored" : screen.focusMember(index) ? "done" : confirm(screen));
  } else if (area === Area.START) {
    processButton(screen, Button.SUBMIT);
  } else {
    screen.focus(area);
    sound(confirm(screen));
  }
}

export function onFilterBarPointer(screen: Screen, column: number): void {
  const hasMoved = screen.focusFilters(column);
  // After a move to another column with a list open, that list stays; toggling would shut it. A
  // press on the same column opens or closes its list.
  if (!hasMoved || !screen.filterBar.openDropDown) {
    screen.filterBar.toggleDropDown();
  }
  sound("done");
}

/** The cursor stays in sight. */
export function onScrollBarPointer(screen: Screen, row: number): void {
  const { grid } = screen;
  const before = grid.firstInSight;
  grid.scrollTo(row);
  if (grid.firstInSight !== before) {
    if (screen.area === Area.GRID) {
      // Shifts the cursor by as much as the view: when the first cell in sight goes from 0 to 18,
      // a cursor at 5 goes to 23.
      screen.setCursor(screen.getCursor() + grid.firstInSight - before);
    }
    screen.draw();
  }
}

/** The guide's button spares the way through the menu. */
export function onPickPointer(screen: Screen): void {
  const species = screen.area === Area.GRID || screen.area === Area.PARTY ? screen.selected?.species : undefined;
  // Looked up before anything changes; -1 stands for no selection as well as for no member.
  const index = species ? screen.party.indexOf(species) : -1;
  if (index !== -1) {
    screen.popStarter(index);
  }
  const isOffered = !!species && (!!getCaughtAttr(species) || screen.offersUncaught);
  // A member just put back ends the test early, so it is not added again at once.
  sound(doneIf(index !== -1 || (isOffered && screen.addToParty())));
}
