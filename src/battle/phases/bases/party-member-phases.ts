import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import type { PlayerCritter } from "../../../field/player-critter";
import { FieldPhase } from "./field-phase";

/** A step that concerns one member of a party, on the field or not. */
export class PartyMemberCritterPhase extends FieldPhase {
  protected readonly partyMemberIndex: number;
  protected readonly player: boolean;
  /** -1 for a place in the party that has none on the field. */
  protected readonly fieldIndex: number;

  constructor(partyMemberIndex: number, player: boolean) {
    super();
    this.partyMemberIndex = partyMemberIndex;
    this.player = player;
    this.fieldIndex = partyMemberIndex < globalScene.currentBattle!.getBattlerCount() ? partyMemberIndex : -1;
  }

  getParty(): Critter[] {
    return this.player ? globalScene.getPlayerParty() : globalScene.getEnemyParty();
  }

  getCritter(): Critter {
    return this.getParty()[this.partyMemberIndex]!;
  }
}
phases.register("PartyMemberCritterPhase", PartyMemberCritterPhase);

export class PlayerPartyMemberCritterPhase extends PartyMemberCritterPhase {
  constructor(partyMemberIndex: number) {
    super(partyMemberIndex, true);
  }

  getPlayerCritter(): PlayerCritter {
    return this.getCritter() as PlayerCritter;
  }
}
phases.register("PlayerPartyMemberCritterPhase", PlayerPartyMemberCritterPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    PartyMemberCritterPhase: typeof PartyMemberCritterPhase;
    PlayerPartyMemberCritterPhase: typeof PlayerPartyMemberCritterPhase;
  }
}
