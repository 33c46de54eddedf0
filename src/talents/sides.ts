import { perRun } from "../core/per-run";
import type { Critter } from "../field/critter";
import { type AcquiredTalent, getTalentManager } from "./manager";

/** Whether the creature's side holds the talent. */
export function hasTalentFor(critter: Critter | null | undefined, id: string): boolean {
  return getTalentStacksFor(critter, id) > 0;
}

export function getTalentStacksFor(critter: Critter | null | undefined, id: string): number {
  if (!critter) {
    return 0;
  }
  return critter.isPlayer() ? getTalentManager().getTalentStacks(id) : getEnemyTalentManager().getStacks(id);
}

export const getPlayerTalentStacks = (id: string): number => getTalentManager().getTalentStacks(id);

/** The talents of the enemy's side, for one wave. Only guardians have any. */
export class EnemyTalentManager {
  readonly #stacks = new Map<string, number>();

  /** An id that is listed twice has two stacks. */
  setTalents(ids: string[]): void {
    this.reset();
    ids.forEach((id) => this.#stacks.set(id, this.getStacks(id) + 1));
  }

  hasTalent(id: string): boolean {
    return this.#stacks.has(id);
  }

  getStacks(id: string): number {
    return this.#stacks.get(id) ?? 0;
  }

  getTalents(): Map<string, number> {
    return this.#stacks;
  }

  /** In the shape of the player's, for code that reads both sides alike. */
  getAcquiredTalents(): Map<string, AcquiredTalent> {
    return new Map(
      [...this.#stacks].map(([talentId, stacks]) => [
        talentId,
        { talentId, stacks, acquiredWave: 0, refreshPtSpent: 0 },
      ]),
    );
  }

  reset(): void {
    this.#stacks.clear();
  }
}

export const getEnemyTalentManager = perRun("enemyTalents", () => new EnemyTalentManager());
