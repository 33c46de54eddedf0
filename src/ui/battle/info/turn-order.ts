import type { BattleScene } from "../../../battle/battle-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import type { TurnPlace } from "./panel-cues";

/** Numbers the panels. Squad battles have a bar for this. */
export function showTurnOrder(scene: BattleScene): void {
  if (!scene.currentBattle || scene.gameMode.fightsInSquads) {
    return;
  }
  const places = getTurnPlaces(scene);
  for (const critter of scene.getField()) {
    critter?.getBattleInfo()?.cues.showPlace(places.get(critter));
  }
}

/** By a turn's commands, those whose move has begun: they may have left or fallen since. */
const startedMovers = new WeakMap<object, Set<Critter>>();

/**
 * Of those who act or have yet to. It is read from the waiting phases, so it is right whatever has changed their order,
 * and gives nothing away while commands are being chosen.
 */
export function getTurnPlaces(scene: BattleScene): Map<Critter, TurnPlace> {
  const places = new Map<Critter, TurnPlace>();
  // An extra action comes before the turn.
  if (scene.callingCardExtraTurn || !scene.getEnemyField().some((foe) => foe.isActive())) {
    return places;
  }
  const { turnCommands } = scene.currentBattle!;
  const started = startedMovers.get(turnCommands) ?? new Set();
  startedMovers.set(turnCommands, started);
  const movers = new Map<Critter, boolean>();
  for (const phase of [scene.currentPhase, ...scene.phaseQueuePrepend, ...scene.phaseQueue]) {
    if (phases.is(phase, "MoveEndPhase")) {
      const critter = phase.getCritter();
      if (critter && !critter.turnData.switchedInThisTurn) {
        started.add(critter);
      }
      if (critter?.turnData.acted && critter.isActive(true)) {
        movers.set(critter, true);
      }
    } else if (phases.is(phase, "MovePhase") && phase.use.rules.takesTurn && phase.critter.isActive(true)) {
      movers.set(phase.critter, movers.get(phase.critter) ?? phase === scene.currentPhase);
    }
  }
  const done = [...started].filter((critter) => !movers.has(critter)).length;
  movers.forEach((isActing, critter) => places.set(critter, { place: done + places.size + 1, isActing }));
  return places;
}
