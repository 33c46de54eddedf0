import type { MoveId } from "../core/enums/move-id";
import type { Critter } from "../field/critter";

// Talents that turn money into damage and damage into money. None can be taken yet.

/** A factor for the damage; paid for at once, so only real hits may ask. */
export function getScatterCoinsBonus(_attacker: Critter, _move: MoveId): number {
  return 1;
}

export function applyTamblinPayDayGain(_attacker: Critter, _damage: number): void {}

export function applyMoneyTalentsAfterWave(_waveIndex: number): void {}
