import type { BattleScene } from "../../../battle/battle-scene";
import type { BattlerIndex } from "../../../core/enums/battle";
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

/** By a turn's commands, the places on the field whose move has begun: who stood there may have left or fallen since. */
const begunSlots = new WeakMap<object, Set<BattlerIndex>>();

/**
 * Of those who act or have yet to. It is read from the waiting phases, so it is right whatever has changed their order,
 * and gives nothing away while commands are being chosen.
 */
export function getTurnPlaces(scene: BattleScene): Map<Critter, TurnPlace> {
  const places = new Map<Critter, TurnPlace>();
  if (!scene.getEnemyField().some((foe) => foe.isActive())) {
    return places;
  }
  const { turnCommands } = scene.currentBattle!;
  const begun = begunSlots.get(turnCommands) ?? new Set();
  begunSlots.set(turnCommands, begun);
  const field = scene.getField();
  const movers = new Map<Critter, boolean>();
  for (const phase of [scene.currentPhase, ...scene.phaseQueuePrepend, ...scene.phaseQueue]) {
    if (phases.is(phase, "MoveEndPhase")) {
      const critter = phase.getCritter();
      begun.add(field.indexOf(critter!));
      if (critter?.turnData.acted && critter.isActive(true)) {
        movers.set(critter, true);
      }
    } else if (phases.is(phase, "MovePhase") && phase.use.rules.takesTurn && phase.critter.isActive(true)) {
      movers.set(phase.critter, movers.get(phase.critter) ?? phase === scene.currentPhase);
    }
  }
  const done = [...begun].filter((slot) => !movers.has(field[slot]!)).length;
  movers.forEach((isActing, critter) => places.set(critter, { place: done + places.size + 1, isActing }));
  return places;
}
