import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getDefaultFieldPosition } from "../../../field/field-positions";
import { getBench, lineUp } from "../../line-up";

const MOVE_UP_MS = 500;

export function sendOutEnemyParty(): void {
  const party = globalScene.getEnemyParty();
  const standing = party.filter((enemy) => !enemy.isFainted()).length;
  const count = Math.min(globalScene.currentBattle!.getEnemyBattlerCount(), standing);
  for (let slot = 0; slot < count; slot++) {
    globalScene.unshiftPhase(phases.create("SummonPhase", slot, false));
  }
}

/** Brings the player's side to the size of this battle. With `mayChoose` others may be sent in their place. */
export function sendOutParty(mayChoose: boolean): void {
  const battle = globalScene.currentBattle!;
  const places = lineUp();
  const summon = (place: number): void => {
    if (places.includes(place) && !globalScene.getPlayerField()[place]!.isOnField()) {
      globalScene.pushPhase(phases.create("SummonPhase", place));
    }
  };
  if (battle.getBattlerCount() > 2) {
    closeRanks(places);
    places.forEach(summon);
  } else {
    summon(0);
    if (!battle.double) {
      if (globalScene.getPlayerParty()[1]?.isOnField()) {
        globalScene.pushPhase(phases.create("ReturnPhase", 1));
      }
      globalScene.pushPhase(phases.create("ToggleDoublePositionPhase", false));
    } else if (places.includes(1)) {
      globalScene.pushPhase(phases.create("ToggleDoublePositionPhase", true));
      summon(1);
    }
  }
  if (mayChoose) {
    offerSwitches(places);
  }
}

/** Since the last wave a member of the squad may have left the party, and those behind it have its place and the next. */
function closeRanks(places: number[]): void {
  const count = globalScene.currentBattle!.getBattlerCount();
  const field = globalScene.getPlayerField();
  for (const place of places.filter((place) => field[place]!.isOnField())) {
    void field[place]!.setFieldPosition(getDefaultFieldPosition(true, place, count), MOVE_UP_MS);
  }
}

/** Before the wave anybody may make way for somebody behind the field. */
export function offerSwitches(places: number[]): void {
  const useName = globalScene.currentBattle!.getBattlerCount() > 1;
  for (const place of getBench().length > 0 ? places : []) {
    globalScene.pushPhase(phases.create("CheckSwitchPhase", place, useName));
  }
}
