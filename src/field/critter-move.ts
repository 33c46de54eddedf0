import type { Move } from "../moves/move";
import type { Critter } from "./critter";
import type { MoveId } from "../core/enums/move-id";
import * as slot from "./critter/moveset/move-slot";

/** A move slot: the move, what was used of it, and how it was raised. */
export class CritterMove {
  moveId: MoveId;
  ppUsed: number;
  ppUp: number;
  maxPpOverride?: number;

  constructor(moveId: MoveId, ppUsed = 0, ppUp = 0, maxPpOverride?: number) {
    this.moveId = moveId;
    this.ppUsed = ppUsed;
    this.ppUp = ppUp;
    this.maxPpOverride = maxPpOverride;
  }

  static loadMove(data: CritterMove): CritterMove {
    return new CritterMove(data.moveId, data.ppUsed, data.ppUp, data.maxPpOverride);
  }

  isUsable(critter: Critter, ignorePp = false, ignoreRestrictionTags = false, ignoreAssaultVest = false): boolean {
    return slot.isUsable(this, critter, ignorePp, ignoreRestrictionTags, ignoreAssaultVest);
  }

  getMove(): Move {
    return slot.getMove(this);
  }

  getName(): string {
    return this.getMove().name;
  }

  usePp(count = 1): void {
    // A move that never runs out has -1 PP.
    this.ppUsed = Math.min(this.ppUsed + count, Math.max(this.getMovePp(), 0));
  }

  getMovePp(): number {
    return slot.getMovePp(this);
  }

  hasPp(): boolean {
    return slot.hasPp(this);
  }

  getPpRatio(): number {
    return 1 - this.ppUsed / this.getMovePp();
  }
}
