import { globalScene } from "../core/global-scene";
import type { CritterMove } from "../field/critter-move";
import type { PlayerCritter } from "../field/player-critter";
import { ConsumableModifier, modifierClasses } from "./modifier";
import type { ModifierType } from "./modifier-type";

export interface UseOnMember {
  critter: PlayerCritter;
  /** Falls due only when the item has really been of use. */
  cost?: number;
}

/** Used on one member of the player's party, or on each of them. */
export abstract class ConsumableCritterModifier extends ConsumableModifier {
  /** -1 stands for the whole party. */
  readonly critterId: number;

  constructor(type: ModifierType, critterId: number) {
    super(type);
    this.critterId = critterId;
  }

  override shouldApply({ critter }: UseOnMember): boolean {
    return this.critterId === -1 || this.critterId === critter.id;
  }

  getCritter(): PlayerCritter | undefined {
    return globalScene.getPlayerParty().find(({ id }) => id === this.critterId);
  }
}
modifierClasses.register("ConsumableCritterModifier", ConsumableCritterModifier);

/** Used on one of a creature's moves. */
export abstract class ConsumableCritterMoveModifier extends ConsumableCritterModifier {
  readonly moveIndex: number;

  constructor(type: ModifierType, critterId: number, moveIndex: number) {
    super(type, critterId);
    this.moveIndex = moveIndex;
  }

  /** Of its own moves, among which the player chooses, whatever it has borrowed. */
  protected getSlot(critter: PlayerCritter): CritterMove | null | undefined {
    return critter.getMoveset(true)[this.moveIndex];
  }
}
modifierClasses.register("ConsumableCritterMoveModifier", ConsumableCritterMoveModifier);

declare module "./modifier" {
  interface ModifierClasses {
    ConsumableCritterModifier: typeof ConsumableCritterModifier;
    ConsumableCritterMoveModifier: typeof ConsumableCritterMoveModifier;
  }
}
