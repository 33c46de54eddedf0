import type { BattleScene } from "../../../battle/battle-scene";
import { phases } from "../../../battle/phase";
import type { Critter } from "../../../field/critter";
import type { TurnPlace } from "./panel-cues";

/** Numbers the panels. Squad battles have a bar for this. */
export function showTurnOrder(scene: BattleScene): void {
  if (!scene.currentBattle || scene.gameMode.isQorva) {
    return;
  }
  const places = getTurnPlaces(scene);
  for (const critter of scene.getField()) {
    critter?.getBattleInfo()?.cues.showPlace(places.get(critter));
  }
}

/**
 * Of those who act or have yet to. It is read from the waiting phases, so it is right whatever has changed their order,
 * and gives nothing away while commands are being chosen.
 */
export function getTurnPlaces(scene: BattleScene): Map<Critter, TurnPlace> {
  const places = new Map<Critter, TurnPlace>();
  if (!scene.getEnemyField().some((foe) => foe.isActive())) {
    return places;
  }
  const movers: [critter: Critter, isActing: boolean][] = [];
  for (const phase of [scene.currentPhase, ...scene.phaseQueuePrepend, ...scene.phaseQueue]) {
    if (phases.is(phase, "MoveEndPhase")) {
      movers.push([phase.getCritter()!, true]);
    } else if (phases.is(phase, "MovePhase") && !phase.isFollowUp()) {
      movers.push([phase.critter, phase === scene.currentPhase]);
    }
  }
  const isMover = (critter: Critter): boolean => movers.some(([mover]) => mover === critter);
  const done = scene.getField().filter((critter) => critter?.turnData.acted && !isMover(critter)).length;
  for (const [critter, isActing] of movers) {
    if (critter?.isActive(true) && !places.has(critter)) {
      places.set(critter, { place: done + places.size + 1, isActing });
    }
  }
  return places;
}
