import { ArenaTagSide } from "../core/enums/arena-tag-type";
import { type Stat } from "../core/enums/creature";
import { HitResult, MoveResult } from "../core/enums/move";
import type { TerrainType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import { phases } from "../core/phase";
import { getStatKey } from "../core/rules/stats";
import { t } from "../core/text/i18n";
import type { Critter } from "../field/critter";

/** Queues one of the texts that moves say. */
export function say(key: string, values: Record<string, unknown> = {}): void {
  globalScene.queueMessage(t(key, values));
}

export function queueHeal(
  critter: Critter,
  amount: number,
  message: string | null,
  { showFullHpMessage = true, skipAnimation = false } = {},
): void {
  globalScene.unshiftPhase(
    phases.create("CritterHealPhase", critter.getBattlerIndex(), amount, {
      message,
      showFullHpMessage,
      skipAnim: skipAnimation,
    }),
  );
}

/** Comes by itself, so nothing is said where no HP are missing. It may all the same do some good beyond. */
export function queueGift(critter: Critter, amount: number, message: string, skipAnimation = false): void {
  queueHeal(critter, amount, message, { showFullHpMessage: false, skipAnimation });
}

/** HP that a move costs its user, and what was lost. */
export function payHp(user: Critter, amount: number): number {
  return user.damageAndUpdate(amount, { result: HitResult.OTHER, isInevitable: true });
}

export function getStatName(stat: Stat): string {
  return t(getStatKey(stat));
}

export function getParty(critter: Critter): Critter[] {
  return critter.isPlayer() ? globalScene.getPlayerParty() : globalScene.getEnemyParty();
}

export function getSide(critter: Critter): ArenaTagSide {
  return critter.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY;
}

export function hasSucceeded(user: Critter): boolean {
  return user.getLastXMoves()[0]?.result === MoveResult.SUCCESS;
}

export function isGroundedOn(critter: Critter, terrain: TerrainType): boolean {
  return globalScene.arena.getTerrainType() === terrain && critter.isGrounded();
}
