import { BattlerIndex } from "../../core/enums/battle";
import { phases } from "../../core/phase";
import { PLAYER_PARTY_MAX_SIZE, QORVA_PARTY_SIZE } from "../../core/rules/party-sizes";
import type { Critter } from "../../field/critter";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { PlayerCritter } from "../../field/player-critter";
import type { BattleScene } from "../battle-scene";
import { ask } from "../moments";

const EMPTY_FIELD: readonly undefined[] = Array.from({ length: 10 });

export function getPlayerField(scene: BattleScene): PlayerCritter[] {
  const count = scene.currentBattle?.getBattlerCount() ?? 1;
  const fieldable = scene.gameMode?.fightsInSquads
    ? scene.party.filter((critter) => !ask("isBarredFromField", { critter }))
    : scene.party;
  return fieldable.slice(0, count);
}

export function getEnemyField(scene: BattleScene): EnemyCritter[] {
  return scene.getEnemyParty().slice(0, scene.currentBattle?.getEnemyBattlerCount() ?? 1);
}

export function getField(scene: BattleScene, activeOnly: boolean): (Critter | undefined)[] {
  if (activeOnly) {
    const field: Critter[] = [...scene.getPlayerField(), ...scene.getEnemyField()];
    return field.filter((critter) => critter.isActive() && !critter.hasFled());
  }
  const slots: (Critter | undefined)[] = EMPTY_FIELD.slice();
  scene.getPlayerField().forEach((critter, i) => (slots[BattlerIndex.PLAYER + i] = critter));
  scene.getEnemyField().forEach((critter, i) => (slots[BattlerIndex.ENEMY + i] = critter));
  return slots;
}

export function firstActive<C extends Critter>(side: C[], includeSwitching: boolean): C | undefined {
  return side.find((critter) => critter.isActive() && (includeSwitching || !critter.switchOutStatus));
}

export function getCritterById(scene: BattleScene, id: number | undefined): Critter | null {
  const hasId = (critter: Critter): boolean => critter.id === id;
  return scene.party.find(hasId) ?? scene.getEnemyParty().find(hasId) ?? null;
}

export function getPartyMaxSize(scene: BattleScene): number {
  return scene.gameMode?.fightsInSquads ? QORVA_PARTY_SIZE : PLAYER_PARTY_MAX_SIZE;
}

export function removeCritterFromPlayerParty(scene: BattleScene, critter: PlayerCritter, destroy: boolean): void {
  if (!critter) {
    return;
  }
  const index = scene.party.indexOf(critter);
  if (index !== -1) {
    scene.party.splice(index, 1);
    if (destroy) {
      scene.field.remove(critter);
      critter.destroy();
    }
  }
  scene.updateModifiers(true);
}

/** In a double battle, moves aimed at one that has left go at its partner instead. */
export function redirectCritterMoves(scene: BattleScene, left: Critter, replacement: Critter): void {
  if (!scene.currentBattle?.double || !replacement?.isActive(true)) {
    return;
  }
  const leftSlot = left.getBattlerIndex();
  const aims = [
    ...phases
      .filter(scene.phaseQueue, "MovePhase")
      .map(({ critter, targets }) => [critter.isPlayer(), targets] as const),
    // An extra action comes before the turn for which the others have their orders.
    ...Object.entries(scene.currentBattle.turnCommands).map(
      ([slot, command]) =>
        [Number(slot) < BattlerIndex.ENEMY, command?.targets ?? command?.move?.targets ?? []] as const,
    ),
  ];
  for (const [isPlayer, targets] of aims) {
    if (targets.length === 1 && targets[0] === leftSlot && isPlayer !== replacement.isPlayer()) {
      targets[0] = replacement.getBattlerIndex();
    }
  }
}
