import { CritterAnimType } from "../../../core/enums/battle-anim";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { BattlePhase } from "../bases/battle-phase";
import { joinAlly, leaveAlly } from "./commander";
import { addSubstitute, removeSubstitute, stepBehindSubstitute, stepOutOfSubstitute } from "./substitute";

/** Moves a creature's own picture about: behind a substitute and out again, or into an ally and back. */
export class CritterAnimPhase extends BattlePhase {
  readonly #key: CritterAnimType;
  readonly #critter: Critter;
  readonly #fieldAssets: Phaser.GameObjects.Sprite[];
  readonly #source?: Critter;

  constructor(
    key: CritterAnimType,
    critter: Critter,
    fieldAssets: Phaser.GameObjects.Sprite[] = [],
    sourceCritter?: Critter,
  ) {
    super();
    this.#key = key;
    this.#critter = critter;
    this.#fieldAssets = fieldAssets;
    this.#source = sourceCritter;
  }

  override start(): void {
    this.endAfter(this.#play());
  }

  async #play(): Promise<void> {
    const critter = this.#critter;
    const doll = this.#fieldAssets.length === 1 ? this.#fieldAssets[0] : undefined;
    switch (this.#key) {
      case CritterAnimType.SUBSTITUTE_ADD:
        return addSubstitute(critter);
      case CritterAnimType.SUBSTITUTE_PRE_MOVE:
        return doll && stepOutOfSubstitute(critter, doll);
      case CritterAnimType.SUBSTITUTE_POST_MOVE:
        return doll && stepBehindSubstitute(critter, doll);
      case CritterAnimType.SUBSTITUTE_REMOVE:
        return doll && removeSubstitute(critter, doll);
      case CritterAnimType.COMMANDER_APPLY:
        return joinAlly(critter, this.#source);
      case CritterAnimType.COMMANDER_REMOVE:
        return leaveAlly(critter, this.#source);
    }
  }
}
phases.register("CritterAnimPhase", CritterAnimPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    CritterAnimPhase: typeof CritterAnimPhase;
  }
}
