import { BattleType } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getDefaultFieldPosition } from "../../../field/field-positions";
import { getBench, hasPlace, lineUp } from "../../line-up";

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
    if (!battle.double && globalScene.getPlayerParty()[1]?.isOnField()) {
      globalScene.pushPhase(phases.create("ReturnPhase", 1));
    }
    globalScene.pushPhase(phases.create("ToggleDoublePositionPhase", battle.double));
    summon(1);
  }
  if (mayChoose) {
    offerSwitches(places);
  }
}

/** The wave was saved before anybody had come out. */
export function sendOutLoadedParty(isRetry = false): void {
  const battle = globalScene.currentBattle!;
  const places = lineUp();
  for (const place of places) {
    globalScene.pushPhase(phases.create("SummonPhase", place, true, { loaded: true }));
  }
  // This battle may have fewer places than the one before.
  const party = globalScene.getPlayerParty();
  for (const critter of party.filter((member) => member.battleSummonDataPrimer && !hasPlace(member))) {
    globalScene.pushPhase(phases.create("LoadedReturnPhase", critter));
  }
  const mayChoose =
    battle.battleType !== BattleType.TRAINER && (battle.waveIndex > 1 || (!isRetry && !globalScene.gameMode.isDaily));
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

/** Offers to show a wild enemy's IVs. It comes last: who has no place in this battle is called back before. */
export function offerScans(): void {
  if (globalScene.getModifiers("IvScannerModifier").length > 0) {
    for (const enemy of globalScene.getEnemyField()) {
      globalScene.pushPhase(phases.create("ScanIvsPhase", enemy.getBattlerIndex()));
    }
  }
}

/** Before the wave anybody may make way for somebody behind the field. */
export function offerSwitches(places: number[]): void {
  const useName = globalScene.currentBattle!.getBattlerCount() > 1;
  for (const place of getBench().length > 0 ? places : []) {
    globalScene.pushPhase(phases.create("CheckSwitchPhase", place, useName));
  }
}
